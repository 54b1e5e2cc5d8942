/*
 * Supplies the Serbian Cyrillic wording for reusable interface pieces: permission prompts,
 * navigation, buttons, the camera scanner, receipts, vouchers, damage reports, update prompts, the
 * map and hardware messages. Each top-level group belongs to one piece of interface, and a caller
 * walks the key path to a string and fills its placeholders. Similar labels are repeated across
 * groups instead of shared, so each can be reworded alone, but a change of terminology has to be
 * made in every group that uses it.
 */
import type { Translation } from '../schema';

/**
 * Keep placeholders exactly as spelled: hardwareNumber with number 12 gives "Опрема #12". Units
 * and periods are fixed text, so distance must be passed in kilometres and price as a yearly
 * amount. In membershipPromo, memberPerks and freeHours end in a space because they are fragments
 * meant to be followed by more text; trimming it would join the words. The permission steps quote
 * system menu labels such as "Дозволи увек" and must match what the device shows. Likewise,
 * confirmSubscribeAndRent quotes the label in rental.start.rentandsuscribe, so change both
 * together. Keys such as rentandsuscribe and MembershipDiscount are fixed by the schema type,
 * including their spelling and case.
 */
export const components: Translation['components'] = {
  permissions: {
    location: {
      title: 'Потребан је приступ локацији',
      description:
        'Да бисте наставили изнајмљивање, у подешавањима уређаја дозволите приступ локацији за Velkaro.',
      openSettings: 'Отвори подешавања',
      androidStep1: 'Додирните "Дозволе" у подешавањима апликације',
      androidStep2: 'Изаберите "Локација"',
      androidStep3: 'Изаберите "Дозволи увек"',
      deniedTitle: 'Приступ локацији је одбијен',
      deniedDescription:
        'Да бисте наставили изнајмљивање ({{device}}), дозволите приступ локацији у подешавањима.',
      blockedTitle: 'Приступ локацији је блокиран',
      blockedDescription:
        'Приступ локацији је блокиран. Дозволите га у подешавањима уређаја да бисте наставили.',
      limitedTitle: 'Ограничен приступ локацији',
      limitedDescription:
        'Приступ локацији нам је потребан током целог изнајмљивања. Изаберите "Дозволи увек".',
      allow: 'Дозволи',
      tryAgain: 'Покушај поново',
      updateSettings: 'Промени подешавања',
      continueWithLimited: 'Настави са ограниченим приступом',
      iosStep1: 'Отворите апликацију Подешавања',
      iosStep2: 'Изаберите "Velkaro VEXO"',
      iosStep3: 'Изаберите "Локација", па "Увек"',
      androidBackgroundInstructions:
        'Да бисмо бележили вашу вожњу док је апликација у позадини, изаберите "Дозволи увек".',
    },
  },
  rentalCard: {
    endRental: 'Заврши',
  },
  bottomNav: {
    scan: 'Скенирај',
    home: 'Почетна',
    map: 'Мапа',
    account: 'Налог',
  },
  auth: {
    signIn: {
      insertPhone: 'Унесите број телефона',
      smsCodeSent: 'Унесите СМС код који смо вам послали',
      smsCodeReSendIn: 'Поново пошаљи СМС код',
      smsCodeReSend: 'Поново пошаљи СМС код',
      email: 'Имејл',
      password: 'Лозинка',
      confirmPassword: 'Потврдите лозинку',
      signUp: 'Регистрација',
      alreadyHaveAccount: 'Већ имате налог?',
      login: 'Пријава',
    },
  },
  button: {
    cancel: 'Откажи',
    continueSMS: 'Настави СМС-ом',
    goBack: 'Назад',
    rateAndFinish: 'Оцените и завршите',
    purchase: 'Купи',
    learnMore: 'Сазнајте више',
    buyNow: 'Купи одмах',
    continue: 'Настави',
    continueApple: 'Настави са Apple-ом',
    continueGoogle: 'Настави са Google-ом',
  },
  bottomHeader: {
    back: 'Назад',
    close: 'Затвори',
  },
  cameraScanner: {
    lastRentalNotCharged: 'Ваше последње изнајмљивање није наплаћено',
    closed: 'Затворено',
    systemInHibernation: 'Систем тренутно мирује.',
    requestingPermission: 'Тражимо приступ камери...',
    processingCode: 'Обрада кода...',
    cameraAccessRequired: 'Потребан је приступ камери',
    cameraAccessDescription:
      'Апликацији је потребан приступ камери да бисте могли да снимите фотографију или видео.',
    cameraAccessDisabled:
      'Приступ камери је искључен. Укључите га у апликацији Подешавања да бисте наставили.',
    openSettings: 'Отвори подешавања',
    allowCameraAccess: 'Дозволи приступ камери',
    scanNewKayak: 'Скенирај нови кајак',
  },
  rentalDetailsLayout: {
    endingRental: 'Завршавамо изнајмљивање',
    retry: 'Покушајте поново',
    cancel: 'Откажи',
    noDamage: 'Нема штете',
    reportDamage: 'Пријави штету',
    continue: 'Настави',
  },
  rental: {
    start: {
      rentandsuscribe: 'Изнајми и претплати се',
      rent: 'Изнајми',
    },
    card: {
      active: 'Активно',
      completed: 'Завршено',
      duration: 'Трајање:',
      startTime: 'Почетак:',
      endTime: 'Крај:',
    },
    rating: {
      success: 'Оцена је сачувана',
      error: 'Оцена није сачувана',
      rateAndFinish: 'Оцените и завршите',
    },
    receipt: {
      thankYou: 'Хвала!',
      activity: 'Активност:',
      duration: 'Трајање:',
      usageSubtotal: 'Цена коришћења:',
      tax: 'Порез:',
      voucher: 'Ваучер:',
      rate: 'Тарифа:',
      MembershipDiscount: 'Чланство:',
      totalAmount: 'Укупан износ:',
      startDate: 'Датум почетка:',
      endDate: 'Датум завршетка:',
      membershipPromo: {
        couldSave: 'Могли сте да уштедите {{amount}}',
        memberPerks: 'уз погодности за чланове: ',
        freeHours: 'БЕСПЛАТНИ сати: {{hours}}. ',
        learnMore: 'Сазнајте више',
        bonusCredit: 'Укључена је и пропусница за госта',
        lastChance: 'Последња прилика за {{amount}} ПОПУСТА на ово изнајмљивање',
        applyTowards: 'Урачунајте цену овог изнајмљивања у годишње чланство',
        purchaseConfirmed: 'Чланство је купљено. Уштедели сте {{amount}}!',
        buyNow: 'Купите чланство од {{price}}/годишње сада за {{discountedPrice}}',
      },
    },
    toast: {
      error: {
        unlocking: 'Откључавање није успело',
        applyingVoucher: 'Грешка при примени ваучера',
        ending: 'Грешка при завршетку изнајмљивања',
        uploadingPhoto: 'Грешка при слању фотографије',
      },
      success: {
        unlocked: 'Опрема је откључана',
        voucherApplied: 'Ваучер је примењен',
        voucherAppliedDesc: 'Ваш ваучер је успешно примењен',
        rentalEnded: 'Изнајмљивање је завршено',
      },
    },
  },
  membershipInfo: {
    loadingMemberships: 'Учитавање чланстава...',
    membership: 'ЧЛАНСТВО:',
    or: 'ИЛИ',
  },
  membershipInfoDisplay: {
    free2HoursGuestPass: '2 сата бесплатно + пропусница за госта',
  },
  receiptHeader: {
    thankYouIconLabel: 'Хвала',
  },
  voucher: {
    enterVoucherCode: 'Унесите ваучер или поклон код',
    apply: 'Примени',
  },
  damageReport: {
    toast: {
      endRental: {
        title: 'Хвала што бринете о следећем кориснику',
        message: 'Захваљујући вашој пријави, овај кајак иде на поправку.',
      },
      startRental: {
        title: 'Жао нам је због оштећеног кајака',
        message: 'Хвала на пријави и бризи за следећег корисника.',
      },
    },
    camera: {
      confirmButton: 'Потврди',
      retakeButton: 'Понови',
      notePlaceholder: 'Опишите оштећење...',
      instructionText: 'Окрените кајак и фотографишите цео труп.',
      confirmationText: 'Да ли се на фотографији види цео труп?',
      headerText: 'Прегледајте труп',
    },
  },
  updatePrompt: {
    forceUpdate: {
      title: 'Потребно је ажурирање',
      description:
        'Да бисте наставили да користите Velkaro VEXO, ажурирајте апликацију на најновију верзију и уживајте у новим функцијама и побољшањима.',
    },
    recommendedUpdate: {
      title: 'Доступно је ажурирање',
      description:
        'Ажурирајте сада и испробајте нове функције и побољшања. Желите ли да наставите?',
    },
    buttons: {
      updateNow: 'Ажурирај сада',
      notNow: 'Не сада',
    },
  },
  rentalPhotoCapture: {
    requestingPermission: 'Тражимо приступ камери...',
    permissionRequired: 'За фотографисање је потребан приступ камери.',
    grantPermission: 'Дозволи приступ',
    frameInstruction: 'Сместите цео кајак и закључану браву у оквир.',
    proofText: 'Ова фотографија се чува као доказ о стању опреме.',
    headerText: 'Фотографишите',
    buttons: {
      confirm: 'Потврди',
      retake: 'Понови',
    },
  },
  topHardwareMap: {
    currentLocation: 'Тренутна локација',
    hardwareNumber: 'Опрема #{{number}}',
    routeStart: 'Почетак {{name}}',
    routeEnd: 'Крај {{name}}',
    routeInfoTitle: 'Подаци о рути',
    distanceTraveled: 'Пређена раздаљина: {{distance}} км',
    defaultRouteName: 'Рута {{number}}',
  },
  hardware: {
    bluetoothRequired: 'Потребна је дозвола за Bluetooth',
    bluetoothRequiredMessage:
      'За откључавање опреме у овом изнајмљивању потребан је Bluetooth. Дозволите Bluetooth у подешавањима уређаја да бисте наставили.',
    goToSettings: 'Отвори подешавања',
    invalidPaymentMethod: 'Неважећи начин плаћања',
    selectValidPaymentMethod: 'Изаберите важећи начин плаћања.',
    useDifferentCard: 'Користи другу картицу',
    selectPaymentMethod: 'Изабери начин плаћања',
    currentlyInUse: 'Тренутно се користи',
    membershipSelected: 'Чланство је изабрано.',
    confirmSubscribeAndRent: 'Потврдите дугметом "Изнајми и претплати се."',
    failedToStartTracking:
      'Праћење локације није покренуто. Проверите да ли су услуге локације укључене и покушајте поново.',
  },
};
