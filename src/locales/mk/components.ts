/*
 * Gathers the Macedonian text used by the app's reusable interface parts, from permission prompts
 * and the camera scanner to receipts, damage reports, update prompts and the hardware map. It is
 * one constant tree of strings, grouped by the component or situation that reads them, with no
 * functions and no state. Some texts depend on one another: messages quote button or system
 * setting labels, and several receipt fragments are worded to be read in sequence. Double-brace
 * tokens receive prices, names, distances and similar values from the reader. The schema type
 * checks keys at compile time, but it cannot see whether quoted labels or tokens still match.
 */
import type { Translation } from '../schema';

/**
 * Texts that quote a label must change with it: confirmSubscribeAndRent repeats
 * rental.start.rentandsuscribe, and 'Дозволи цело време' recurs in the Android steps and in
 * limitedDescription. The trailing spaces in memberPerks and freeHours separate joined fragments;
 * trimming them would run the words together. Units differ by string: distanceTraveled already
 * contains 'км', so a distance of 5 gives 'Помината далечина: 5 км', whereas amount, price and
 * discountedPrice need their currency inside the value. free2HoursGuestPass states 2 hours as
 * fixed text, unlike freeHours, which takes {{hours}}. forceUpdate makes continued use depend on
 * updating, while recommendedUpdate asks, so their texts are not interchangeable.
 */
export const components: Translation['components'] = {
  permissions: {
    location: {
      title: 'Потребен е пристап до локацијата',
      description:
        'За да го продолжите изнајмувањето, дозволете пристап до локацијата за Velkaro во поставките на уредот.',
      openSettings: 'Отвори поставки',
      androidStep1: 'Допрете "Дозволи" во поставките на апликацијата',
      androidStep2: 'Изберете "Локација"',
      androidStep3: 'Изберете "Дозволи цело време"',
      deniedTitle: 'Пристапот до локацијата е одбиен',
      deniedDescription:
        'За да го продолжите изнајмувањето ({{device}}), дозволете пристап до локацијата во поставките.',
      blockedTitle: 'Пристапот до локацијата е блокиран',
      blockedDescription:
        'Пристапот до локацијата е блокиран. Дозволете го во поставките на уредот за да продолжите.',
      limitedTitle: 'Ограничен пристап до локацијата',
      limitedDescription:
        'Пристапот до локацијата ни е потребен во текот на целото изнајмување. Изберете "Секогаш" или "Дозволи цело време".',
      allow: 'Дозволи',
      tryAgain: 'Обидете се повторно',
      updateSettings: 'Промени поставки',
      continueWithLimited: 'Продолжи со ограничен пристап',
      iosStep1: 'Отворете ја апликацијата Поставки',
      iosStep2: 'Изберете "Velkaro"',
      iosStep3: 'Изберете "Локација", па "Секогаш"',
      androidBackgroundInstructions:
        'За да го следиме вашето возење додека апликацијата е во заднина, изберете "Дозволи цело време".',
    },
  },
  rentalCard: {
    endRental: 'Заврши',
  },
  bottomNav: {
    scan: 'Скенирај',
    home: 'Почетна',
    map: 'Мапа',
    account: 'Сметка',
  },
  auth: {
    signIn: {
      insertPhone: 'Внесете телефонски број',
      smsCodeSent: 'Внесете го SMS-кодот што ви го испративме',
      smsCodeReSendIn: 'Испрати SMS-код повторно',
      smsCodeReSend: 'Испрати SMS-код повторно',
      email: 'Е-пошта',
      password: 'Лозинка',
      confirmPassword: 'Потврдете ја лозинката',
      signUp: 'Регистрација',
      alreadyHaveAccount: 'Веќе имате сметка?',
      login: 'Најава',
    },
  },
  button: {
    cancel: 'Откажи',
    continueSMS: 'Продолжи со SMS',
    goBack: 'Назад',
    rateAndFinish: 'Оценете и завршете',
    purchase: 'Купи',
    learnMore: 'Дознајте повеќе',
    buyNow: 'Купи веднаш',
    continue: 'Продолжи',
    continueApple: 'Продолжи со Apple',
    continueGoogle: 'Продолжи со Google',
  },
  bottomHeader: {
    back: 'Назад',
    close: 'Затвори',
  },
  cameraScanner: {
    lastRentalNotCharged: 'Вашето последно изнајмување не е наплатено',
    closed: 'Затворено',
    systemInHibernation: 'Системот моментално мирува.',
    requestingPermission: 'Бараме пристап до камерата...',
    processingCode: 'Се обработува кодот...',
    cameraAccessRequired: 'Потребен е пристап до камерата',
    cameraAccessDescription:
      'На апликацијата ѝ е потребен пристап до камерата за да може да снимите фотографија или видео.',
    cameraAccessDisabled:
      'Пристапот до камерата е исклучен. Вклучете го во Поставки за да продолжите.',
    openSettings: 'Отвори поставки',
    allowCameraAccess: 'Дозволи пристап до камерата',
    scanNewKayak: 'Скенирај нов кајак',
  },
  rentalDetailsLayout: {
    endingRental: 'Го завршуваме изнајмувањето',
    retry: 'Обидете се повторно',
    cancel: 'Откажи',
    noDamage: 'Нема штета',
    reportDamage: 'Пријави штета',
    continue: 'Продолжи',
  },
  rental: {
    start: {
      rentandsuscribe: 'Изнајми и претплати се',
      rent: 'Изнајми',
    },
    card: {
      active: 'Активно',
      completed: 'Завршено',
      duration: 'Траење:',
      startTime: 'Почеток:',
      endTime: 'Крај:',
    },
    rating: {
      success: 'Оценката е зачувана',
      error: 'Оценката не е зачувана',
      rateAndFinish: 'Оценете и завршете',
    },
    receipt: {
      thankYou: 'Ви благодариме!',
      activity: 'Активност:',
      duration: 'Траење:',
      usageSubtotal: 'Цена за користење:',
      tax: 'Данок:',
      voucher: 'Ваучер:',
      rate: 'Тарифа:',
      MembershipDiscount: 'Членство:',
      totalAmount: 'Вкупен износ:',
      startDate: 'Датум на почеток:',
      endDate: 'Датум на завршување:',
      membershipPromo: {
        couldSave: 'Можевте да заштедите {{amount}}',
        memberPerks: 'со погодности за членови: ',
        freeHours: 'БЕСПЛАТНИ часови: {{hours}}. ',
        learnMore: 'Дознајте повеќе',
        bonusCredit: 'Вклучена е и пропусница за гостин',
        lastChance: 'Последна можност за {{amount}} ПОПУСТ на ова изнајмување',
        applyTowards: 'Пресметајте ја цената на ова изнајмување во годишно членство',
        purchaseConfirmed: 'Членството е купено. Заштедивте {{amount}}!',
        buyNow: 'Купете го членството од {{price}}/годишно сега за {{discountedPrice}}',
      },
    },
    toast: {
      error: {
        unlocking: 'Отклучувањето не успеа',
        applyingVoucher: 'Грешка при примена на ваучерот',
        ending: 'Грешка при завршување на изнајмувањето',
        uploadingPhoto: 'Грешка при испраќање на фотографијата',
      },
      success: {
        unlocked: 'Опремата е отклучена',
        voucherApplied: 'Ваучерот е применет',
        voucherAppliedDesc: 'Вашиот ваучер е успешно применет',
        rentalEnded: 'Изнајмувањето е завршено',
      },
    },
  },
  membershipInfo: {
    loadingMemberships: 'Се вчитуваат членствата...',
    membership: 'ЧЛЕНСТВО:',
    or: 'ИЛИ',
  },
  membershipInfoDisplay: {
    free2HoursGuestPass: '2 часа бесплатно + пропусница за гостин',
  },
  receiptHeader: {
    thankYouIconLabel: 'Ви благодариме',
  },
  voucher: {
    enterVoucherCode: 'Внесете ваучер или код за подарок',
    apply: 'Примени',
  },
  damageReport: {
    toast: {
      endRental: {
        title: 'Ви благодариме што се грижите за следниот корисник',
        message: 'Благодарение на вашата пријава, овој кајак оди на поправка.',
      },
      startRental: {
        title: 'Жал ни е за оштетениот кајак',
        message: 'Ви благодариме за пријавата и за грижата за следниот корисник.',
      },
    },
    camera: {
      confirmButton: 'Потврди',
      retakeButton: 'Повторете',
      notePlaceholder: 'Опишете го оштетувањето...',
      instructionText: 'Превртете го кајакот и фотографирајте го целиот труп.',
      confirmationText: 'Се гледа ли целиот труп на фотографијата?',
      headerText: 'Прегледајте го трупот',
    },
  },
  updatePrompt: {
    forceUpdate: {
      title: 'Потребно е ажурирање',
      description:
        'За да продолжите да користите Velkaro, ажурирајте ја апликацијата на најновата верзија и уживајте во новите функции и подобрувања.',
    },
    recommendedUpdate: {
      title: 'Достапно е ажурирање',
      description:
        'Ажурирајте сега и испробајте ги новите функции и подобрувања. Дали сакате да продолжите?',
    },
    buttons: {
      updateNow: 'Ажурирај сега',
      notNow: 'Не сега',
    },
  },
  rentalPhotoCapture: {
    requestingPermission: 'Бараме пристап до камерата...',
    permissionRequired: 'За фотографирање е потребен пристап до камерата.',
    grantPermission: 'Дозволете пристап',
    frameInstruction: 'Сместете ги целиот кајак и заклучената брава во рамката.',
    proofText: 'Оваа фотографија се чува како доказ за состојбата на опремата.',
    headerText: 'Фотографирајте',
    buttons: {
      confirm: 'Потврди',
      retake: 'Повторете',
    },
  },
  topHardwareMap: {
    currentLocation: 'Моментална локација',
    hardwareNumber: 'Опрема #{{number}}',
    routeStart: 'Почеток {{name}}',
    routeEnd: 'Крај {{name}}',
    routeInfoTitle: 'Податоци за рутата',
    distanceTraveled: 'Помината далечина: {{distance}} км',
    defaultRouteName: 'Рута {{number}}',
  },
  hardware: {
    bluetoothRequired: 'Потребна е дозвола за Bluetooth',
    bluetoothRequiredMessage:
      'За отклучување на опремата во ова изнајмување е потребен Bluetooth. Дозволете Bluetooth во поставките на уредот за да продолжите.',
    goToSettings: 'Отвори поставки',
    invalidPaymentMethod: 'Неважечки начин на плаќање',
    selectValidPaymentMethod: 'Изберете важечки начин на плаќање.',
    useDifferentCard: 'Користи друга картичка',
    selectPaymentMethod: 'Избери начин на плаќање',
    currentlyInUse: 'Моментално се користи',
    membershipSelected: 'Членството е избрано.',
    confirmSubscribeAndRent: 'Потврдете со "Изнајми и претплати се."',
    failedToStartTracking:
      'Следењето на локацијата не започна. Проверете дали се вклучени услугите за локација и обидете се повторно.',
  },
};
