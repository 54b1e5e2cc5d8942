import type { Translation } from '../schema';

export const components: Translation['components'] = {
  permissions: {
    location: {
      title: 'Дастрасӣ ба ҷойгиршавӣ лозим аст',
      description:
        'Барои идомаи иҷора дар танзимоти телефон ба Velkaro дастрасӣ ба ҷойгиршавиро иҷозат диҳед.',
      openSettings: 'Кушодани танзимот',
      androidStep1: "Дар танзимоти барнома 'Иҷозатҳо'-ро пахш кунед",
      androidStep2: "'Ҷойгиршавӣ'-ро интихоб кунед",
      androidStep3: "'Ҳамеша иҷозат додан'-ро интихоб кунед",
      deniedTitle: 'Дастрасӣ ба ҷойгиршавӣ рад шуд',
      deniedDescription:
        'Барои идомаи иҷораи {{device}} лутфан дар танзимот ба ҷойгиршавӣ иҷозат диҳед.',
      blockedTitle: 'Дастрасӣ ба ҷойгиршавӣ баста аст',
      blockedDescription:
        'Дастрасӣ ба ҷойгиршавӣ баста аст. Барои идома лутфан дар танзимоти телефон онро иҷозат диҳед.',
      limitedTitle: 'Дастрасии маҳдуд ба ҷойгиршавӣ',
      limitedDescription:
        "Дар тамоми вақти иҷора ба мо ҷойгиршавии шумо лозим аст. Лутфан 'Ҳамеша' ё 'Ҳамеша иҷозат додан'-ро интихоб кунед.",
      allow: 'Иҷозат додан',
      tryAgain: 'Аз нав кӯшиш кардан',
      updateSettings: 'Тағйири танзимот',
      continueWithLimited: 'Идома бо дастрасии маҳдуд',
      iosStep1: 'Барномаи Танзимотро кушоед',
      iosStep2: "'Velkaro'-ро интихоб кунед",
      iosStep3: "'Ҷойгиршавӣ'-ро кушоед ва 'Ҳамеша'-ро интихоб кунед",
      androidBackgroundInstructions:
        "Барои пайгирии сафар ҳангоми дар замина будани барнома 'Ҳамеша иҷозат додан'-ро интихоб кунед.",
    },
  },
  rentalCard: {
    endRental: 'Анҷоми иҷора',
  },
  bottomNav: {
    scan: 'Скан',
    home: 'Асосӣ',
    map: 'Харита',
    account: 'Ҳисоб',
  },
  auth: {
    signIn: {
      insertPhone: 'Рақами телефонро ворид кунед',
      smsCodeSent: 'Лутфан SMS-кодеро, ки ба телефонатон фиристодем, ворид кунед',
      smsCodeReSendIn: 'Аз нав фиристодани SMS-код',
      smsCodeReSend: 'Аз нав фиристодани SMS-код',
      email: 'Почтаи электронӣ',
      password: 'Рамз',
      confirmPassword: 'Рамзро тасдиқ кунед',
      signUp: 'Сабти ном',
      alreadyHaveAccount: 'Аллакай ҳисоб доред?',
      login: 'Даромадан',
    },
  },
  button: {
    cancel: 'Бекор кардан',
    continueSMS: 'Идома бо SMS',
    goBack: 'Бозгашт',
    rateAndFinish: 'Баҳо додан ва анҷом',
    purchase: 'Харидан',
    learnMore: 'Маълумоти бештар',
    buyNow: 'Ҳозир харидан',
    continue: 'Идома',
    continueApple: 'Идома бо Apple',
    continueGoogle: 'Идома бо Google',
  },
  bottomHeader: {
    back: 'Бозгашт',
    close: 'Пӯшидан',
  },
  cameraScanner: {
    lastRentalNotCharged: 'Барои иҷораи охиринатон маблағ гирифта нашуд',
    closed: 'Баста',
    systemInHibernation: 'Система ҳоло дар ҳолати хоб аст.',
    requestingPermission: 'Иҷозати камера дархост мешавад...',
    processingCode: 'Код коркард мешавад...',
    cameraAccessRequired: 'Дастрасӣ ба камера лозим аст',
    cameraAccessDescription:
      'Барои он ки сурат ё видео гиред, ба барнома дастрасӣ ба камера лозим аст.',
    cameraAccessDisabled:
      'Дастрасӣ ба камера хомӯш аст. Барои идома лутфан онро дар Танзимот фаъол кунед.',
    openSettings: 'Кушодани танзимот',
    allowCameraAccess: 'Иҷозат додан ба камера',
    scanNewKayak: 'Каяки навро скан кунед',
  },
  rentalDetailsLayout: {
    endingRental: 'Иҷора анҷом дода мешавад',
    retry: 'Такрор',
    cancel: 'Бекор кардан',
    noDamage: 'Осеб нест',
    reportDamage: 'Хабар аз осеб',
    continue: 'Идома',
  },
  rental: {
    start: {
      rentandsuscribe: 'Иҷора ва обуна',
      rent: 'Иҷора гирифтан',
    },
    card: {
      active: 'Фаъол',
      completed: 'Анҷомёфта',
      duration: 'Давомнокӣ:',
      startTime: 'Вақти оғоз:',
      endTime: 'Вақти анҷом:',
    },
    rating: {
      success: 'Баҳо бомуваффақият навсозӣ шуд',
      error: 'Баҳо навсозӣ нашуд',
      rateAndFinish: 'Баҳо додан ва анҷом',
    },
    receipt: {
      thankYou: 'Ташаккур!',
      activity: 'Фаъолият:',
      duration: 'Давомнокӣ:',
      usageSubtotal: 'Маблағи истифода:',
      tax: 'Андоз:',
      voucher: 'Купон:',
      rate: 'Тариф:',
      MembershipDiscount: 'Узвият:',
      totalAmount: 'Маблағи умумӣ:',
      startDate: 'Санаи оғоз:',
      endDate: 'Санаи анҷом:',
      membershipPromo: {
        couldSave: 'Шумо метавонистед ${{amount}} сарфа кунед',
        memberPerks: 'бо имтиёзҳои узвият: ',
        freeHours: '{{hours}} соат РОЙГОН. ',
        learnMore: 'Маълумоти бештар',
        bonusCredit: 'Роҳхати иловагии меҳмон дохил аст',
        lastChance: 'Имкони охирин барои ТАХФИФИ ${{amount}} дар ин иҷора',
        applyTowards: 'Маблағи ин иҷораро ба ҳисоби узвияти 1-сола гузаронед',
        purchaseConfirmed: 'Узвият харида шуд. Шумо ${{amount}} сарфа кардед!',
        buyNow: 'Узвиятро ҳоло бо ${{discountedPrice}} ба ҷойи ${{price}}/сол харед',
      },
    },
    toast: {
      error: {
        unlocking: 'Қулфи дастгоҳ кушода нашуд',
        applyingVoucher: 'Купон истифода нашуд',
        ending: 'Иҷора анҷом наёфт',
        uploadingPhoto: 'Сурат бор нашуд',
      },
      success: {
        unlocked: 'Қулфи дастгоҳ кушода шуд',
        voucherApplied: 'Купон истифода шуд',
        voucherAppliedDesc: 'Купони шумо бомуваффақият истифода шуд',
        rentalEnded: 'Иҷора анҷом ёфт',
      },
    },
  },
  membershipInfo: {
    loadingMemberships: 'Узвиятҳо бор мешаванд...',
    membership: 'УЗВИЯТ:',
    or: 'Ё',
  },
  membershipInfoDisplay: {
    free2HoursGuestPass: '2 соати ройгон + роҳхати меҳмон',
  },
  receiptHeader: {
    thankYouIconLabel: 'Ташаккур',
  },
  voucher: {
    enterVoucherCode: 'Купон ё коди тӯҳфаро ин ҷо ворид кунед',
    apply: 'Истифода',
  },
  damageReport: {
    toast: {
      endRental: {
        title: 'Ташаккур, ки истифодабарандаи навбатиро эмин нигоҳ доштед',
        message: 'Хабари шумо ба мо барои таъмири ин каяк кӯмак мекунад.',
      },
      startRental: {
        title: 'Барои каяки осебдида узр мехоҳем',
        message: 'Ташаккур, ки хабар додед ва иҷорагири навбатиро эмин нигоҳ доштед.',
      },
    },
    camera: {
      confirmButton: 'Тасдиқ',
      retakeButton: 'Аз нав гирифтан',
      notePlaceholder: 'Осебро тасвир кунед...',
      instructionText: 'Каякро чаппа кунед ва тамоми баданаро сурат гиред.',
      confirmationText: 'Дар сурат тамоми бадана намоён аст?',
      headerText: 'Баданаро санҷед',
    },
  },
  updatePrompt: {
    forceUpdate: {
      title: 'Навсозӣ лозим аст',
      description:
        'Барои идомаи истифодаи Velkaro лутфан версияи охиринро насб кунед ва аз имконоти нав баҳра баред.',
    },
    recommendedUpdate: {
      title: 'Навсозӣ дастрас аст',
      description: 'Барои имконоти нав ва беҳбудиҳо ҳоло навсозӣ кунед. Идома медиҳед?',
    },
    buttons: {
      updateNow: 'Ҳоло навсозӣ кардан',
      notNow: 'Ҳоло не',
    },
  },
  rentalPhotoCapture: {
    requestingPermission: 'Иҷозати камера дархост мешавад...',
    permissionRequired: 'Барои гирифтани сурат иҷозати камера лозим аст.',
    grantPermission: 'Додани иҷозат',
    frameInstruction: 'Каякро пурра бо қулфи баста дар дохили чорчӯба ҷойгир кунед.',
    proofText: 'Ин сурат ҳамчун далели ҳолати ашё нигоҳ дошта мешавад.',
    headerText: 'Сурат гиред',
    buttons: {
      confirm: 'Тасдиқ',
      retake: 'Аз нав гирифтан',
    },
  },
  topHardwareMap: {
    currentLocation: 'Ҷойгиршавии ҳозира',
    hardwareNumber: 'Дастгоҳи #{{number}}',
    routeStart: 'Оғози {{name}}',
    routeEnd: 'Анҷоми {{name}}',
    routeInfoTitle: 'Маълумот дар бораи масир',
    distanceTraveled: 'Масофаи тайшуда: {{distance}} км',
    defaultRouteName: 'Масири {{number}}',
  },
  hardware: {
    bluetoothRequired: 'Иҷозати Bluetooth лозим аст',
    bluetoothRequiredMessage:
      'Дар ин иҷора барои кушодани қулфи дастгоҳ Bluetooth лозим аст. Барои идома лутфан дар танзимоти телефон иҷозатҳои Bluetooth-ро фаъол кунед.',
    goToSettings: 'Гузаштан ба танзимот',
    invalidPaymentMethod: 'Усули пардохт нодуруст аст',
    selectValidPaymentMethod: 'Лутфан усули дурусти пардохтро интихоб кунед.',
    useDifferentCard: 'Истифодаи корти дигар',
    selectPaymentMethod: 'Интихоби усули пардохт',
    currentlyInUse: 'Ҳоло истифода мешавад',
    membershipSelected: 'Узвият интихоб шуд.',
    confirmSubscribeAndRent: 'Бо тугмаи Иҷора ва обуна тасдиқ кунед.',
    failedToStartTracking:
      'Пайгирии ҷойгиршавӣ оғоз нашуд. Лутфан боварӣ ҳосил кунед, ки хидматҳои ҷойгиршавӣ фаъоланд ва аз нав кӯшиш кунед.',
  },
};
