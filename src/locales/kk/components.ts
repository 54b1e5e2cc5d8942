/*
 * Supplies the Kazakh wording for the app's reusable interface pieces, from permission prompts and
 * the scanner to receipts, damage reports and the map. The constant is static data: a component
 * reaches a string through its nested key, and whatever consumes it replaces the double-brace
 * tokens with live values. Groups do not refer to each other in code, yet some strings quote or
 * repeat others, so wording has to be kept consistent by hand. The schema type is imported for
 * compile-time checking alone and leaves nothing behind at run time.
 */
import type { Translation } from '../schema';

/**
 * In the promotion texts the dollar sign is literal and precedes the token: an amount of 5 turns
 * "${{amount}}" into "$5", so the value must arrive without its own sign. These strings must stay
 * in ordinary quotes, because inside backticks "${" would open an expression. memberPerks and
 * freeHours end in a space so that text appended directly does not run into them. androidStep3 and
 * androidBackgroundInstructions quote the same settings option, and confirmSubscribeAndRent quotes
 * the rentandsuscribe label, so edit each pair together. distanceTraveled fixes the unit as км, so
 * 2.4 must already mean kilometres.
 */
export const components: Translation['components'] = {
  permissions: {
    location: {
      title: 'Локацияға рұқсат қажет',
      description:
        'Жалдауды жалғастыру үшін құрылғы параметрлерінде Velkaro үшін локацияңызды пайдалануға рұқсат беріңіз.',
      openSettings: 'Параметрлерді ашу',
      androidStep1: "Қолданба параметрлерінде 'Рұқсаттар' бөлімін түртіңіз",
      androidStep2: "'Локация' тармағын таңдаңыз",
      androidStep3: "'Біржола рұқсат беру' опциясын таңдаңыз",
      deniedTitle: 'Локацияға рұқсат берілмеді',
      deniedDescription:
        '{{device}} жалдауды жалғастыру үшін параметрлерде локацияға рұқсат беріңіз.',
      blockedTitle: 'Локацияға рұқсат бұғатталған',
      blockedDescription:
        'Локацияға рұқсат бұғатталған. Жалғастыру үшін құрылғы параметрлерінде рұқсат беріңіз.',
      limitedTitle: 'Локацияға шектеулі рұқсат',
      limitedDescription:
        "Бізге бүкіл жалдау кезінде локацияңызды білу қажет. 'Әрқашан' немесе 'Әрқашан рұқсат беру' опциясын таңдаңыз.",
      allow: 'Рұқсат беру',
      tryAgain: 'Қайталап көру',
      updateSettings: 'Параметрлерді өзгерту',
      continueWithLimited: 'Шектеулі рұқсатпен жалғастыру',
      iosStep1: 'Параметрлер қолданбасын ашыңыз',
      iosStep2: "'Velkaro' қолданбасын таңдаңыз",
      iosStep3: "'Локация' бөліміне өтіп, 'Әрқашан' опциясын таңдаңыз",
      androidBackgroundInstructions:
        "Қолданба фонда тұрғанда да сапарыңызды бақылау үшін 'Біржола рұқсат беру' опциясын таңдаңыз.",
    },
  },
  rentalCard: {
    endRental: 'Жалдауды аяқтау',
  },
  bottomNav: {
    scan: 'Сканерлеу',
    home: 'Басты бет',
    map: 'Карта',
    account: 'Аккаунт',
  },
  auth: {
    signIn: {
      insertPhone: 'Телефон нөмірін енгізіңіз',
      smsCodeSent: 'Телефоныңызға жіберген SMS кодын енгізіңіз',
      smsCodeReSendIn: 'SMS кодын қайта жіберу',
      smsCodeReSend: 'SMS кодын қайта жіберу',
      email: 'Электрондық пошта',
      password: 'Құпиясөз',
      confirmPassword: 'Құпиясөзді растаңыз',
      signUp: 'Тіркелу',
      alreadyHaveAccount: 'Аккаунтыңыз бар ма?',
      login: 'Кіру',
    },
  },
  button: {
    cancel: 'Бас тарту',
    continueSMS: 'SMS арқылы жалғастыру',
    goBack: 'Артқа қайту',
    rateAndFinish: 'Бағалап, аяқтау',
    purchase: 'Сатып алу',
    learnMore: 'Толығырақ',
    buyNow: 'Қазір сатып алу',
    continue: 'Жалғастыру',
    continueApple: 'Apple арқылы жалғастыру',
    continueGoogle: 'Google арқылы жалғастыру',
  },
  bottomHeader: {
    back: 'Артқа',
    close: 'Жабу',
  },
  cameraScanner: {
    lastRentalNotCharged: 'Соңғы жалдауыңыз үшін ақы алынбады',
    closed: 'Жабық',
    systemInHibernation: 'Жүйе қазір ұйқы режимінде.',
    requestingPermission: 'Камераға рұқсат сұралуда...',
    processingCode: 'Код өңделуде...',
    cameraAccessRequired: 'Камераға рұқсат қажет',
    cameraAccessDescription:
      'Фото не бейне түсіруіңіз үшін қолданбаға камераңызды пайдалануға рұқсат керек.',
    cameraAccessDisabled: 'Камераға рұқсат өшірілген. Жалғастыру үшін оны Параметрлерде қосыңыз.',
    openSettings: 'Параметрлерді ашу',
    allowCameraAccess: 'Камераға рұқсат беру',
    scanNewKayak: 'Жаңа каякты сканерлеңіз',
  },
  rentalDetailsLayout: {
    endingRental: 'Жалдау аяқталуда',
    retry: 'Қайталау',
    cancel: 'Бас тарту',
    noDamage: 'Зақым жоқ',
    reportDamage: 'Зақым туралы хабарлау',
    continue: 'Жалғастыру',
  },
  rental: {
    start: {
      rentandsuscribe: 'Жалға алу және жазылу',
      rent: 'Жалға алу',
    },
    card: {
      active: 'Белсенді',
      completed: 'Аяқталды',
      duration: 'Ұзақтығы:',
      startTime: 'Басталу уақыты:',
      endTime: 'Аяқталу уақыты:',
    },
    rating: {
      success: 'Баға сәтті жаңартылды',
      error: 'Бағаны жаңарту мүмкін болмады',
      rateAndFinish: 'Бағалап, аяқтау',
    },
    receipt: {
      thankYou: 'Рақмет!',
      activity: 'Белсенділік:',
      duration: 'Ұзақтығы:',
      usageSubtotal: 'Пайдалану сомасы:',
      tax: 'Салық:',
      voucher: 'Купон:',
      rate: 'Тариф:',
      MembershipDiscount: 'Мүшелік:',
      totalAmount: 'Жалпы сома:',
      startDate: 'Басталу күні:',
      endDate: 'Аяқталу күні:',
      membershipPromo: {
        couldSave: '${{amount}} үнемдей алар едіңіз',
        memberPerks: 'мүшелік артықшылықтарымен: ',
        freeHours: '{{hours}} сағат ТЕГІН. ',
        learnMore: 'Толығырақ',
        bonusCredit: 'Қосымша қонақ рұқсаты бар',
        lastChance: 'Бұл жалдауға ${{amount}} ЖЕҢІЛДІК алудың соңғы мүмкіндігі',
        applyTowards: 'Бұл жалдаудың құнын 1 жылдық мүшелік төлеміне есептеңіз',
        purchaseConfirmed: 'Мүшелік сатып алынды. Сіз ${{amount}} үнемдедіңіз!',
        buyNow: '${{price}}/жыл мүшелікті қазір ${{discountedPrice}} бағасымен сатып алыңыз',
      },
    },
    toast: {
      error: {
        unlocking: 'Құрылғының құлпын ашу мүмкін болмады',
        applyingVoucher: 'Купонды қолдану мүмкін болмады',
        ending: 'Жалдауды аяқтау мүмкін болмады',
        uploadingPhoto: 'Фотоны жүктеу мүмкін болмады',
      },
      success: {
        unlocked: 'Құрылғының құлпы ашылды',
        voucherApplied: 'Купон қолданылды',
        voucherAppliedDesc: 'Купоныңыз сәтті қолданылды',
        rentalEnded: 'Жалдау аяқталды',
      },
    },
  },
  membershipInfo: {
    loadingMemberships: 'Мүшеліктер жүктелуде...',
    membership: 'МҮШЕЛІК:',
    or: 'НЕМЕСЕ',
  },
  membershipInfoDisplay: {
    free2HoursGuestPass: '2 сағат тегін + қонақ рұқсаты',
  },
  receiptHeader: {
    thankYouIconLabel: 'Рақмет',
  },
  voucher: {
    enterVoucherCode: 'Купон немесе сыйлық кодын осында енгізіңіз',
    apply: 'Қолдану',
  },
  damageReport: {
    toast: {
      endRental: {
        title: 'Келесі пайдаланушыны қорғағаныңыз үшін рақмет',
        message: 'Хабарламаңыз бұл каякты жөндеуге жіберуімізге көмектеседі.',
      },
      startRental: {
        title: 'Зақымдалған каяк үшін кешірім сұраймыз',
        message: 'Хабарлап, келесі жалға алушыны қорғағаныңыз үшін рақмет.',
      },
    },
    camera: {
      confirmButton: 'Растау',
      retakeButton: 'Қайта түсіру',
      notePlaceholder: 'Зақымды сипаттаңыз...',
      instructionText: 'Каякты төңкеріп, бүкіл корпусты түсіріңіз.',
      confirmationText: 'Фотода бүкіл корпус көріне ме?',
      headerText: 'Корпусты тексеріңіз',
    },
  },
  updatePrompt: {
    forceUpdate: {
      title: 'Жаңарту қажет',
      description:
        'Velkaro қолданбасын пайдалануды жалғастыру үшін соңғы нұсқаға жаңартып, жаңа мүмкіндіктер мен жақсартуларды пайдаланыңыз.',
    },
    recommendedUpdate: {
      title: 'Жаңарту бар',
      description: 'Соңғы мүмкіндіктер мен жақсартулар үшін қазір жаңартыңыз. Жалғастырасыз ба?',
    },
    buttons: {
      updateNow: 'Қазір жаңарту',
      notNow: 'Қазір емес',
    },
  },
  rentalPhotoCapture: {
    requestingPermission: 'Камераға рұқсат сұралуда...',
    permissionRequired: 'Фото түсіру үшін камераға рұқсат қажет.',
    grantPermission: 'Рұқсат беру',
    frameInstruction: 'Каякты толығымен және жабық құлыпты жақтаудың ішіне орналастырыңыз.',
    proofText: 'Бұл фото зат күйінің дәлелі ретінде сақталады.',
    headerText: 'Фото түсіріңіз',
    buttons: {
      confirm: 'Растау',
      retake: 'Қайта түсіру',
    },
  },
  topHardwareMap: {
    currentLocation: 'Қазіргі локация',
    hardwareNumber: 'Құрылғы #{{number}}',
    routeStart: '{{name}} Басы',
    routeEnd: '{{name}} Соңы',
    routeInfoTitle: 'Маршрут туралы ақпарат',
    distanceTraveled: 'Жүрілген қашықтық: {{distance}} км',
    defaultRouteName: 'Маршрут {{number}}',
  },
  hardware: {
    bluetoothRequired: 'Bluetooth рұқсаты қажет',
    bluetoothRequiredMessage:
      'Бұл жалдауда құрылғының құлпын ашу үшін Bluetooth қажет. Жалғастыру үшін құрылғы параметрлерінде Bluetooth рұқсаттарын қосыңыз.',
    goToSettings: 'Параметрлерге өту',
    invalidPaymentMethod: 'Төлем әдісі жарамсыз',
    selectValidPaymentMethod: 'Жарамды төлем әдісін таңдаңыз.',
    useDifferentCard: 'Басқа картаны пайдалану',
    selectPaymentMethod: 'Төлем әдісін таңдау',
    currentlyInUse: 'Қазір пайдаланылуда',
    membershipSelected: 'Мүшелік таңдалды.',
    confirmSubscribeAndRent: 'Жалға алу және жазылу түймесімен растаңыз.',
    failedToStartTracking:
      'Локацияны бақылауды бастау мүмкін болмады. Локация қызметтері қосулы екеніне көз жеткізіп, қайталап көріңіз.',
  },
};
