/*
 * Gives the shared interface components their Kyrgyz text, covering the path of a rental from
 * location and camera permission through scanning, payment and photos to the receipt. Every leaf
 * is a plain string found by its nested key, with double-brace tokens marking where the consumer
 * inserts runtime values. The schema type shapes the object during compilation and disappears
 * afterwards. Consistency between related strings, such as an instruction that names a button, is
 * not enforced by any code here and depends on editing them together.
 */
import type { Translation } from '../schema';

/**
 * Strings containing single-quoted setting names use double quotes outside, which avoids escaping.
 * The app name is written out in the location description, iosStep2 and the forced-update text, so
 * a rename touches all three. In buyNow the yearly price comes first and the reduced one second:
 * 100 and 80 yield "$100/жыл" followed by "$80", with both dollar signs coming from the string.
 * free2HoursGuestPass has its 2 built in, unlike freeHours, which takes {{hours}}; a changed
 * benefit means editing the former by hand. Trailing spaces in memberPerks and freeHours separate
 * them from any text that follows.
 */
export const components: Translation['components'] = {
  permissions: {
    location: {
      title: 'Жайгашкан жерге уруксат керек',
      description:
        'Ижараны улантуу үчүн түзмөктүн жөндөөлөрүндө Velkaro VEXO үчүн жайгашкан жериңизди колдонууга уруксат бериңиз.',
      openSettings: 'Жөндөөлөрдү ачуу',
      androidStep1: "Колдонмонун жөндөөлөрүндө 'Уруксаттар' бөлүмүн басыңыз",
      androidStep2: "'Жайгашкан жер' бөлүмүн тандаңыз",
      androidStep3: "'Бардык учурда уруксат берилет' дегенди тандаңыз",
      deniedTitle: 'Жайгашкан жерге уруксат берилген жок',
      deniedDescription:
        '{{device}} ижарасын улантуу үчүн жөндөөлөрдө жайгашкан жерге уруксат бериңиз.',
      blockedTitle: 'Жайгашкан жерге уруксат бөгөттөлгөн',
      blockedDescription:
        'Жайгашкан жерге уруксат бөгөттөлгөн. Улантуу үчүн түзмөктүн жөндөөлөрүндө уруксат бериңиз.',
      limitedTitle: 'Жайгашкан жерге чектелүү уруксат',
      limitedDescription:
        "Ижаранын аягына чейин жайгашкан жериңизди билишибиз керек. 'Дайыма' же 'Дайыма уруксат берүү' дегенди тандаңыз.",
      allow: 'Уруксат берүү',
      tryAgain: 'Кайра аракет кылуу',
      updateSettings: 'Жөндөөлөрдү өзгөртүү',
      continueWithLimited: 'Чектелүү уруксат менен улантуу',
      iosStep1: 'Жөндөөлөр колдонмосун ачыңыз',
      iosStep2: "'Velkaro VEXO' колдонмосун тандаңыз",
      iosStep3: "'Жайгашкан жер' бөлүмүнө өтүп, 'Дайыма' дегенди тандаңыз",
      androidBackgroundInstructions:
        "Колдонмо фондо турганда да сапарыңызга көз салуу үчүн 'Бардык учурда уруксат берилет' дегенди тандаңыз.",
    },
  },
  rentalCard: {
    endRental: 'Ижараны аяктоо',
  },
  bottomNav: {
    scan: 'Скандоо',
    home: 'Башкы бет',
    map: 'Карта',
    account: 'Аккаунт',
  },
  auth: {
    signIn: {
      insertPhone: 'Телефон номерин киргизиңиз',
      smsCodeSent: 'Телефонуңузга жөнөткөн SMS кодду киргизиңиз',
      smsCodeReSendIn: 'SMS кодду кайра жөнөтүү',
      smsCodeReSend: 'SMS кодду кайра жөнөтүү',
      email: 'Электрондук почта',
      password: 'Сырсөз',
      confirmPassword: 'Сырсөздү ырастаңыз',
      signUp: 'Катталуу',
      alreadyHaveAccount: 'Аккаунтуңуз барбы?',
      login: 'Кирүү',
    },
  },
  button: {
    cancel: 'Жокко чыгаруу',
    continueSMS: 'SMS аркылуу улантуу',
    goBack: 'Артка кайтуу',
    rateAndFinish: 'Баалап, аяктоо',
    purchase: 'Сатып алуу',
    learnMore: 'Кененирээк',
    buyNow: 'Азыр сатып алуу',
    continue: 'Улантуу',
    continueApple: 'Apple аркылуу улантуу',
    continueGoogle: 'Google аркылуу улантуу',
  },
  bottomHeader: {
    back: 'Артка',
    close: 'Жабуу',
  },
  cameraScanner: {
    lastRentalNotCharged: 'Акыркы ижараңыз үчүн акы алынган жок',
    closed: 'Жабык',
    systemInHibernation: 'Система азыр уйку режиминде.',
    requestingPermission: 'Камерага уруксат суралууда...',
    processingCode: 'Код иштетилүүдө...',
    cameraAccessRequired: 'Камерага уруксат керек',
    cameraAccessDescription:
      'Сүрөт же видео тарта алышыңыз үчүн колдонмого камераңызды колдонууга уруксат керек.',
    cameraAccessDisabled: 'Камерага уруксат өчүрүлгөн. Улантуу үчүн аны Жөндөөлөрдө күйгүзүңүз.',
    openSettings: 'Жөндөөлөрдү ачуу',
    allowCameraAccess: 'Камерага уруксат берүү',
    scanNewKayak: 'Жаңы каякты скандаңыз',
  },
  rentalDetailsLayout: {
    endingRental: 'Ижара аякталууда',
    retry: 'Кайталоо',
    cancel: 'Жокко чыгаруу',
    noDamage: 'Бузулуу жок',
    reportDamage: 'Бузулууну билдирүү',
    continue: 'Улантуу',
  },
  rental: {
    start: {
      rentandsuscribe: 'Ижарага алуу жана жазылуу',
      rent: 'Ижарага алуу',
    },
    card: {
      active: 'Активдүү',
      completed: 'Аяктаган',
      duration: 'Узактыгы:',
      startTime: 'Башталган убактысы:',
      endTime: 'Аяктаган убактысы:',
    },
    rating: {
      success: 'Баа ийгиликтүү жаңырды',
      error: 'Бааны жаңыртуу мүмкүн болгон жок',
      rateAndFinish: 'Баалап, аяктоо',
    },
    receipt: {
      thankYou: 'Рахмат!',
      activity: 'Иш-аракет:',
      duration: 'Узактыгы:',
      usageSubtotal: 'Колдонуу суммасы:',
      tax: 'Салык:',
      voucher: 'Купон:',
      rate: 'Тариф:',
      MembershipDiscount: 'Мүчөлүк:',
      totalAmount: 'Жалпы сумма:',
      startDate: 'Башталган күнү:',
      endDate: 'Аяктаган күнү:',
      membershipPromo: {
        couldSave: '${{amount}} үнөмдөсөңүз болмок',
        memberPerks: 'мүчөлүк артыкчылыктары менен: ',
        freeHours: '{{hours}} саат АКЫСЫЗ. ',
        learnMore: 'Кененирээк',
        bonusCredit: 'Кошумча конок уруксаты бар',
        lastChance: 'Бул ижарага ${{amount}} АРЗАНДАТУУ алуунун акыркы мүмкүнчүлүгү',
        applyTowards: 'Бул ижаранын баасын 1 жылдык мүчөлүктүн төлөмүнө эсептеңиз',
        purchaseConfirmed: 'Мүчөлүк сатып алынды. Сиз ${{amount}} үнөмдөдүңүз!',
        buyNow: 'Мүчөлүктү ${{price}}/жыл ордуна азыр ${{discountedPrice}} менен сатып алыңыз',
      },
    },
    toast: {
      error: {
        unlocking: 'Жабдуунун кулпусун ачуу мүмкүн болгон жок',
        applyingVoucher: 'Купонду колдонуу мүмкүн болгон жок',
        ending: 'Ижараны аяктоо мүмкүн болгон жок',
        uploadingPhoto: 'Сүрөттү жүктөө мүмкүн болгон жок',
      },
      success: {
        unlocked: 'Жабдуунун кулпусу ачылды',
        voucherApplied: 'Купон колдонулду',
        voucherAppliedDesc: 'Купонуңуз ийгиликтүү колдонулду',
        rentalEnded: 'Ижара аяктады',
      },
    },
  },
  membershipInfo: {
    loadingMemberships: 'Мүчөлүктөр жүктөлүүдө...',
    membership: 'МҮЧӨЛҮК:',
    or: 'ЖЕ',
  },
  membershipInfoDisplay: {
    free2HoursGuestPass: '2 саат акысыз + конок уруксаты',
  },
  receiptHeader: {
    thankYouIconLabel: 'Рахмат',
  },
  voucher: {
    enterVoucherCode: 'Купон же белек кодун бул жерге киргизиңиз',
    apply: 'Колдонуу',
  },
  damageReport: {
    toast: {
      endRental: {
        title: 'Кийинки колдонуучуну коргогонуңуз үчүн рахмат',
        message: 'Билдирүүңүз бул каякты оңдоого жөнөтүүгө жардам берет.',
      },
      startRental: {
        title: 'Бузулган каяк үчүн кечирим сурайбыз',
        message: 'Билдирип, кийинки колдонуучуну коргогонуңуз үчүн рахмат.',
      },
    },
    camera: {
      confirmButton: 'Ырастоо',
      retakeButton: 'Кайра тартуу',
      notePlaceholder: 'Бузулууну сүрөттөп бериңиз...',
      instructionText: 'Каякты оодарып, бүтүндөй корпусту тартыңыз.',
      confirmationText: 'Сүрөттө бүтүндөй корпус көрүнүп турабы?',
      headerText: 'Корпусту текшериңиз',
    },
  },
  updatePrompt: {
    forceUpdate: {
      title: 'Жаңыртуу керек',
      description:
        'Velkaro VEXO колдонмосун колдонууну улантуу үчүн акыркы версияга жаңыртып, жаңы мүмкүнчүлүктөрдөн пайдаланыңыз.',
    },
    recommendedUpdate: {
      title: 'Жаңыртуу бар',
      description: 'Акыркы мүмкүнчүлүктөр жана жакшыртуулар үчүн азыр жаңыртыңыз. Улантасызбы?',
    },
    buttons: {
      updateNow: 'Азыр жаңыртуу',
      notNow: 'Азыр эмес',
    },
  },
  rentalPhotoCapture: {
    requestingPermission: 'Камерага уруксат суралууда...',
    permissionRequired: 'Сүрөт тартуу үчүн камерага уруксат керек.',
    grantPermission: 'Уруксат берүү',
    frameInstruction: 'Бүтүндөй каякты жана жабык кулпуну алкактын ичине жайгаштырыңыз.',
    proofText: 'Бул сүрөт буюмдун абалынын далили катары сакталат.',
    headerText: 'Сүрөткө тартыңыз',
    buttons: {
      confirm: 'Ырастоо',
      retake: 'Кайра тартуу',
    },
  },
  topHardwareMap: {
    currentLocation: 'Учурдагы жер',
    hardwareNumber: 'Жабдуу #{{number}}',
    routeStart: '{{name}} Башы',
    routeEnd: '{{name}} Аягы',
    routeInfoTitle: 'Маршрут тууралуу маалымат',
    distanceTraveled: 'Басып өткөн аралык: {{distance}} км',
    defaultRouteName: 'Маршрут {{number}}',
  },
  hardware: {
    bluetoothRequired: 'Bluetooth уруксаты керек',
    bluetoothRequiredMessage:
      'Бул ижарада жабдуунун кулпусун ачуу үчүн Bluetooth керек. Улантуу үчүн түзмөктүн жөндөөлөрүндө Bluetooth уруксаттарын күйгүзүңүз.',
    goToSettings: 'Жөндөөлөргө өтүү',
    invalidPaymentMethod: 'Төлөм ыкмасы жараксыз',
    selectValidPaymentMethod: 'Жарактуу төлөм ыкмасын тандаңыз.',
    useDifferentCard: 'Башка картаны колдонуу',
    selectPaymentMethod: 'Төлөм ыкмасын тандоо',
    currentlyInUse: 'Азыр колдонулууда',
    membershipSelected: 'Мүчөлүк тандалды.',
    confirmSubscribeAndRent: 'Ижарага алуу жана жазылуу баскычы менен ырастаңыз.',
    failedToStartTracking:
      'Жайгашкан жерге көз салууну баштоо мүмкүн болгон жок. Жайгашкан жер кызматтары күйгүзүлгөнүн текшерип, кайра аракет кылыңыз.',
  },
};
