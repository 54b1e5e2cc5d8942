/*
 * Supplies the Belarusian wording for shared interface pieces of a kayak rental app: location and
 * camera permission prompts, sign-in, the scanner, receipts, damage photos, update prompts and the
 * map. It is one constant object of nested string groups with no logic, so a text is reached
 * purely by its key path, such as rental.receipt.tax. The schema import is type-only and
 * disappears when compiled, leaving plain data at run time. Values that vary are marked by
 * double-brace tokens, which stay in the strings until a caller's translation step replaces them.
 */
import type { Translation } from '../schema';

/**
 * The annotation makes the compiler reject a missing key that the schema requires. Token names
 * such as {{amount}} must stay untranslated, or the supplied value no longer matches. {{device}}
 * sits in brackets and {{name}} follows a colon, so inserted names need no Belarusian case ending.
 * The abbreviation "гадз." likewise fits any number: hours 2 gives "2 гадз. БЯСПЛАТНА. ". That
 * string and memberPerks end in a space so that text placed after them does not run on. Amounts
 * carry no currency here, so it must come with the value. confirmSubscribeAndRent quotes the
 * rental.start.rentandsuscribe label; change both together.
 */
export const components: Translation['components'] = {
  permissions: {
    location: {
      title: 'Патрэбны доступ да месцазнаходжання',
      description:
        'Каб працягнуць арэнду, дазвольце праграме Velkaro доступ да месцазнаходжання ў наладах прылады.',
      openSettings: 'Адкрыць налады',
      androidStep1: 'Націсніце «Дазволы» ў наладах праграмы',
      androidStep2: 'Выберыце «Месцазнаходжанне»',
      androidStep3: 'Выберыце «Дазваляць заўсёды»',
      deniedTitle: 'У доступе да месцазнаходжання адмоўлена',
      deniedDescription:
        'Каб працягнуць арэнду ({{device}}), дазвольце доступ да месцазнаходжання ў наладах.',
      blockedTitle: 'Доступ да месцазнаходжання заблакіраваны',
      blockedDescription:
        'Доступ да месцазнаходжання заблакіраваны. Каб працягнуць, дазвольце яго ў наладах прылады.',
      limitedTitle: 'Абмежаваны доступ да месцазнаходжання',
      limitedDescription:
        'Доступ да месцазнаходжання патрэбны на працягу ўсёй арэнды. Выберыце «Заўсёды» або «Дазваляць заўсёды».',
      allow: 'Дазволіць',
      tryAgain: 'Паўтарыць',
      updateSettings: 'Змяніць налады',
      continueWithLimited: 'Працягнуць з абмежаваннем',
      iosStep1: 'Адкрыйце праграму «Налады»',
      iosStep2: 'Выберыце «Velkaro»',
      iosStep3: 'Выберыце «Месцазнаходжанне», потым «Заўсёды»',
      androidBackgroundInstructions:
        'Каб запісваць паездку, калі праграма працуе ў фоне, выберыце «Дазваляць заўсёды».',
    },
  },
  rentalCard: {
    endRental: 'Завяршыць',
  },
  bottomNav: {
    scan: 'Сканаваць',
    home: 'Галоўная',
    map: 'Карта',
    account: 'Акаўнт',
  },
  auth: {
    signIn: {
      insertPhone: 'Увядзіце нумар тэлефона',
      smsCodeSent: 'Увядзіце код з SMS, які мы даслалі на ваш тэлефон',
      smsCodeReSendIn: 'Даслаць SMS-код яшчэ раз',
      smsCodeReSend: 'Даслаць SMS-код яшчэ раз',
      email: 'Email',
      password: 'Пароль',
      confirmPassword: 'Пацвердзіце пароль',
      signUp: 'Зарэгістравацца',
      alreadyHaveAccount: 'Ужо ёсць акаўнт?',
      login: 'Увайсці',
    },
  },
  button: {
    cancel: 'Скасаваць',
    continueSMS: 'Працягнуць з SMS',
    goBack: 'Назад',
    rateAndFinish: 'Ацаніць і завяршыць',
    purchase: 'Купіць',
    learnMore: 'Падрабязней',
    buyNow: 'Купіць зараз',
    continue: 'Працягнуць',
    continueApple: 'Працягнуць з Apple',
    continueGoogle: 'Працягнуць з Google',
  },
  bottomHeader: {
    back: 'Назад',
    close: 'Закрыць',
  },
  cameraScanner: {
    lastRentalNotCharged: 'За апошнюю арэнду грошы не спісаны',
    closed: 'Зачынена',
    systemInHibernation: 'Сістэма зараз часова не працуе.',
    requestingPermission: 'Запытваем доступ да камеры...',
    processingCode: 'Апрацоўваем код...',
    cameraAccessRequired: 'Патрэбны доступ да камеры',
    cameraAccessDescription:
      'Праграме патрэбны доступ да камеры, каб вы маглі зняць фота або відэа.',
    cameraAccessDisabled: 'Доступ да камеры выключаны. Каб працягнуць, уключыце яго ў Наладах.',
    openSettings: 'Адкрыць налады',
    allowCameraAccess: 'Дазволіць доступ да камеры',
    scanNewKayak: 'Сканаваць іншы каяк',
  },
  rentalDetailsLayout: {
    endingRental: 'Завяршаем арэнду',
    retry: 'Паўтарыць',
    cancel: 'Скасаваць',
    noDamage: 'Усё цэлае',
    reportDamage: 'Пашкоджана',
    continue: 'Працягнуць',
  },
  rental: {
    start: {
      rentandsuscribe: 'Арандаваць з абанементам',
      rent: 'Арандаваць',
    },
    card: {
      active: 'Актыўная',
      completed: 'Завершана',
      duration: 'Працягласць:',
      startTime: 'Пачатак:',
      endTime: 'Канец:',
    },
    rating: {
      success: 'Ацэнка захавана',
      error: 'Не ўдалося захаваць ацэнку',
      rateAndFinish: 'Ацаніць і завяршыць',
    },
    receipt: {
      thankYou: 'Дзякуй!',
      activity: 'Від арэнды:',
      duration: 'Працягласць:',
      usageSubtotal: 'Кошт карыстання:',
      tax: 'Падатак:',
      voucher: 'Ваўчар:',
      rate: 'Тарыф:',
      MembershipDiscount: 'Абанемент:',
      totalAmount: 'Агульная сума:',
      startDate: 'Дата пачатку:',
      endDate: 'Дата завяршэння:',
      membershipPromo: {
        couldSave: 'Вы маглі зэканоміць {{amount}}',
        memberPerks: 'з перавагамі абанемента: ',
        freeHours: '{{hours}} гадз. БЯСПЛАТНА. ',
        learnMore: 'Падрабязней',
        bonusCredit: 'Гасцявы пропуск у падарунак',
        lastChance: 'Апошні шанц атрымаць ЗНІЖКУ {{amount}} на гэту арэнду',
        applyTowards: 'Залічыце кошт гэтай арэнды ў гадавы абанемент',
        purchaseConfirmed: 'Абанемент куплены. Вы зэканомілі {{amount}}!',
        buyNow: 'Купіць абанемент ({{price}}/год) зараз за {{discountedPrice}}',
      },
    },
    toast: {
      error: {
        unlocking: 'Не ўдалося адкрыць замок',
        applyingVoucher: 'Не ўдалося ўжыць ваўчар',
        ending: 'Не ўдалося завяршыць арэнду',
        uploadingPhoto: 'Не ўдалося запампаваць фота',
      },
      success: {
        unlocked: 'Замок адкрыты',
        voucherApplied: 'Ваўчар ужыты',
        voucherAppliedDesc: 'Ваш ваўчар паспяхова ўжыты',
        rentalEnded: 'Арэнда завершана',
      },
    },
  },
  membershipInfo: {
    loadingMemberships: 'Загружаем абанементы...',
    membership: 'АБАНЕМЕНТ:',
    or: 'АБО',
  },
  membershipInfoDisplay: {
    free2HoursGuestPass: '2 гадзіны бясплатна + гасцявы пропуск',
  },
  receiptHeader: {
    thankYouIconLabel: 'Дзякуй',
  },
  voucher: {
    enterVoucherCode: 'Увядзіце ваўчар або падарункавы код',
    apply: 'Ужыць',
  },
  damageReport: {
    toast: {
      endRental: {
        title: 'Дзякуй, што дбаеце пра бяспеку іншых',
        message: 'Дзякуючы вашаму паведамленню мы адправім гэты каяк на рамонт.',
      },
      startRental: {
        title: 'Прабачце за пашкоджаны каяк',
        message: 'Дзякуй за паведамленне і клопат пра наступнага арандатара.',
      },
    },
    camera: {
      confirmButton: 'Пацвердзіць',
      retakeButton: 'Перазняць',
      notePlaceholder: 'Апішыце пашкоджанне...',
      instructionText: 'Перавярніце каяк і сфатаграфуйце ўвесь корпус.',
      confirmationText: 'Ці відаць на фота ўвесь корпус?',
      headerText: 'Агледзьце корпус',
    },
  },
  updatePrompt: {
    forceUpdate: {
      title: 'Патрэбна абнаўленне',
      description:
        'Каб і далей карыстацца Velkaro Vexo, абнавіце праграму да апошняй версіі з новымі функцыямі і паляпшэннямі.',
    },
    recommendedUpdate: {
      title: 'Даступна абнаўленне',
      description: 'Абнавіце зараз, каб атрымаць новыя функцыі і паляпшэнні. Працягнуць?',
    },
    buttons: {
      updateNow: 'Абнавіць зараз',
      notNow: 'Не зараз',
    },
  },
  rentalPhotoCapture: {
    requestingPermission: 'Запытваем доступ да камеры...',
    permissionRequired: 'Каб зрабіць фота, патрэбны доступ да камеры.',
    grantPermission: 'Даць дазвол',
    frameInstruction: 'Змясціце ў рамку ўвесь каяк і закрыты замок.',
    proofText: 'Гэта фота захаваецца як доказ стану рэчы.',
    headerText: 'Зрабіць фота',
    buttons: {
      confirm: 'Пацвердзіць',
      retake: 'Перазняць',
    },
  },
  topHardwareMap: {
    currentLocation: 'Цяперашняе месцазнаходжанне',
    hardwareNumber: 'Абсталяванне №{{number}}',
    routeStart: 'Пачатак: {{name}}',
    routeEnd: 'Канец: {{name}}',
    routeInfoTitle: 'Звесткі пра маршрут',
    distanceTraveled: 'Пройдзеная адлегласць: {{distance}} км',
    defaultRouteName: 'Маршрут {{number}}',
  },
  hardware: {
    bluetoothRequired: 'Патрэбны доступ да Bluetooth',
    bluetoothRequiredMessage:
      'Каб адкрыць замок у гэтай арэндзе, патрэбны Bluetooth. Каб працягнуць, дазвольце Bluetooth у наладах прылады.',
    goToSettings: 'Перайсці ў налады',
    invalidPaymentMethod: 'Несапраўдны спосаб аплаты',
    selectValidPaymentMethod: 'Выберыце сапраўдны спосаб аплаты.',
    useDifferentCard: 'Іншая картка',
    selectPaymentMethod: 'Выбраць спосаб аплаты',
    currentlyInUse: 'Зараз выкарыстоўваецца',
    membershipSelected: 'Абанемент выбраны.',
    confirmSubscribeAndRent: 'Пацвердзіце кнопкай «Арандаваць з абанементам».',
    failedToStartTracking:
      'Не ўдалося пачаць адсочванне месцазнаходжання. Пераканайцеся, што службы геалакацыі ўключаны, і паспрабуйце яшчэ раз.',
  },
};
