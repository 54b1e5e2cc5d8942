/*
 * Holds the Bulgarian wording for the same set of interface groups as the Belarusian components
 * object, under the same exported name, so code that imports both must alias one or use
 * namespaces. Everything is static data built once when the module loads; no method picks or
 * formats a text here. Groups follow the part of the interface they serve, and some labels are
 * repeated in several groups instead of being shared. Editing "Оценете и завършете" under button,
 * for example, leaves the copy under rental.rating unchanged.
 */
import type { Translation } from '../schema';

/**
 * Four promo texts write "лв." after their money tokens, so amount 5 in couldSave reads "Можехте
 * да спестите 5 лв.", and a value already holding a currency sign would show two. Distance works
 * the same way: 3 becomes "3 км", so only the number belongs in the value. Bulgarian nouns take no
 * case endings, which lets routeStart put {{name}} straight after "на". The "2" in
 * free2HoursGuestPass is fixed text, unlike {{hours}} in freeHours, so a changed allowance needs
 * an edit here. Inner double quotes need no escaping because the strings are single-quoted;
 * confirmSubscribeAndRent uses them to repeat the rentandsuscribe button label.
 */
export const components: Translation['components'] = {
  permissions: {
    location: {
      title: 'Необходим е достъп до местоположението',
      description:
        'За да продължите наема, разрешете достъп до местоположението за Velkaro в настройките на устройството.',
      openSettings: 'Отвори настройките',
      androidStep1: 'Докоснете "Разрешения" в настройките на приложението',
      androidStep2: 'Изберете "Местоположение"',
      androidStep3: 'Изберете "Разрешаване във всички случаи"',
      deniedTitle: 'Достъпът до местоположението е отказан',
      deniedDescription:
        'За да продължите наема ({{device}}), разрешете достъп до местоположението в настройките.',
      blockedTitle: 'Достъпът до местоположението е блокиран',
      blockedDescription:
        'Достъпът до местоположението е блокиран. Разрешете го в настройките на устройството, за да продължите.',
      limitedTitle: 'Ограничен достъп до местоположението',
      limitedDescription:
        'Нуждаем се от достъп до местоположението през целия наем. Изберете "Винаги".',
      allow: 'Разреши',
      tryAgain: 'Опитай отново',
      updateSettings: 'Промени настройките',
      continueWithLimited: 'Продължи с ограничен достъп',
      iosStep1: 'Отворете приложението Настройки',
      iosStep2: 'Изберете "Velkaro Vexo"',
      iosStep3: 'Изберете "Местоположение" и след това "Винаги"',
      androidBackgroundInstructions:
        'За да следим пътуването ви, докато приложението работи на заден план, изберете "Разрешаване във всички случаи".',
    },
  },
  rentalCard: {
    endRental: 'Приключи наема',
  },
  bottomNav: {
    scan: 'Сканиране',
    home: 'Начало',
    map: 'Карта',
    account: 'Профил',
  },
  auth: {
    signIn: {
      insertPhone: 'Телефонен номер',
      smsCodeSent: 'Въведете SMS кода, който ви изпратихме',
      smsCodeReSendIn: 'Изпрати отново SMS код',
      smsCodeReSend: 'Изпрати отново SMS код',
      email: 'Имейл',
      password: 'Парола',
      confirmPassword: 'Потвърдете паролата',
      signUp: 'Регистрация',
      alreadyHaveAccount: 'Вече имате профил?',
      login: 'Вход',
    },
  },
  button: {
    cancel: 'Отказ',
    continueSMS: 'Продължи със SMS',
    goBack: 'Назад',
    rateAndFinish: 'Оценете и завършете',
    purchase: 'Купи',
    learnMore: 'Научете повече',
    buyNow: 'Купи сега',
    continue: 'Продължи',
    continueApple: 'Продължи с Apple',
    continueGoogle: 'Продължи с Google',
  },
  bottomHeader: {
    back: 'Назад',
    close: 'Затвори',
  },
  cameraScanner: {
    lastRentalNotCharged: 'Последният ви наем не бе таксуван',
    closed: 'Затворено',
    systemInHibernation: 'В момента системата е в режим на хибернация.',
    requestingPermission: 'Искане на разрешение за камерата...',
    processingCode: 'Обработка на кода...',
    cameraAccessRequired: 'Необходим е достъп до камерата',
    cameraAccessDescription:
      'Приложението се нуждае от достъп до камерата, за да можете да направите снимка или видео.',
    cameraAccessDisabled:
      'Достъпът до камерата е изключен. Включете го в Настройки, за да продължите.',
    openSettings: 'Отвори настройките',
    allowCameraAccess: 'Разреши достъп до камерата',
    scanNewKayak: 'Сканирай нов каяк',
  },
  rentalDetailsLayout: {
    endingRental: 'Приключване на наема',
    retry: 'Опитай отново',
    cancel: 'Отказ',
    noDamage: 'Няма повреди',
    reportDamage: 'Има повреди',
    continue: 'Продължи',
  },
  rental: {
    start: {
      rentandsuscribe: 'Наеми и се абонирай',
      rent: 'Наеми',
    },
    card: {
      active: 'Активен',
      completed: 'Приключен',
      duration: 'Продължителност:',
      startTime: 'Начало:',
      endTime: 'Край:',
    },
    rating: {
      success: 'Оценката е запазена успешно',
      error: 'Оценката не бе запазена',
      rateAndFinish: 'Оценете и завършете',
    },
    receipt: {
      thankYou: 'Благодарим ви!',
      activity: 'Активност:',
      duration: 'Продължителност:',
      usageSubtotal: 'Цена за използване:',
      tax: 'ДДС:',
      voucher: 'Ваучер:',
      rate: 'Тарифа:',
      MembershipDiscount: 'Членство:',
      totalAmount: 'Обща сума:',
      startDate: 'Начална дата:',
      endDate: 'Крайна дата:',
      membershipPromo: {
        couldSave: 'Можехте да спестите {{amount}} лв.',
        memberPerks: 'с предимствата за членове: ',
        freeHours: '{{hours}} БЕЗПЛАТНИ часа. ',
        learnMore: 'Научете повече',
        bonusCredit: 'Включен е и пропуск за гост',
        lastChance: 'Последен шанс за {{amount}} лв. ОТСТЪПКА от този наем',
        applyTowards: 'Приспаднете цената на този наем от едногодишно членство',
        purchaseConfirmed: 'Членството е закупено. Спестихте {{amount}} лв.!',
        buyNow: 'Купете членството за {{price}} лв./година сега за {{discountedPrice}} лв.',
      },
    },
    toast: {
      error: {
        unlocking: 'Отключването не бе успешно',
        applyingVoucher: 'Грешка при прилагане на ваучера',
        ending: 'Грешка при приключване на наема',
        uploadingPhoto: 'Грешка при качване на снимката',
      },
      success: {
        unlocked: 'Оборудването е отключено',
        voucherApplied: 'Ваучерът е приложен',
        voucherAppliedDesc: 'Ваучерът ви бе приложен успешно',
        rentalEnded: 'Наемът приключи',
      },
    },
  },
  membershipInfo: {
    loadingMemberships: 'Зареждане на членствата...',
    membership: 'ЧЛЕНСТВО:',
    or: 'ИЛИ',
  },
  membershipInfoDisplay: {
    free2HoursGuestPass: '2 часа безплатно + пропуск за гост',
  },
  receiptHeader: {
    thankYouIconLabel: 'Благодарим ви',
  },
  voucher: {
    enterVoucherCode: 'Въведете ваучер или код за подарък',
    apply: 'Приложи',
  },
  damageReport: {
    toast: {
      endRental: {
        title: 'Благодарим, че пазите следващия наемател',
        message: 'Благодарение на сигнала ви този каяк отива на поправка.',
      },
      startRental: {
        title: 'Съжаляваме за повредения каяк',
        message: 'Благодарим, че съобщихте и пазите следващия наемател.',
      },
    },
    camera: {
      confirmButton: 'Потвърди',
      retakeButton: 'Снимай отново',
      notePlaceholder: 'Опишете повредата...',
      instructionText: 'Обърнете каяка и снимайте целия корпус.',
      confirmationText: 'Вижда ли се целият корпус на снимката?',
      headerText: 'Огледайте корпуса',
    },
  },
  updatePrompt: {
    forceUpdate: {
      title: 'Необходима е актуализация',
      description:
        'За да продължите да използвате Velkaro Vexo, актуализирайте до най-новата версия и се насладете на новите функции и подобрения.',
    },
    recommendedUpdate: {
      title: 'Налице е актуализация',
      description:
        'Актуализирайте сега, за да получите новите функции и подобрения. Искате ли да продължите?',
    },
    buttons: {
      updateNow: 'Актуализирай',
      notNow: 'Не сега',
    },
  },
  rentalPhotoCapture: {
    requestingPermission: 'Искане на разрешение за камерата...',
    permissionRequired: 'За да направите снимка, е необходимо разрешение за камерата.',
    grantPermission: 'Дай разрешение',
    frameInstruction: 'Поставете целия каяк и заключената ключалка в рамката.',
    proofText: 'Тази снимка се пази като доказателство за състоянието на оборудването.',
    headerText: 'Направете снимка',
    buttons: {
      confirm: 'Потвърди',
      retake: 'Снимай отново',
    },
  },
  topHardwareMap: {
    currentLocation: 'Текущо местоположение',
    hardwareNumber: 'Оборудване #{{number}}',
    routeStart: 'Начало на {{name}}',
    routeEnd: 'Край на {{name}}',
    routeInfoTitle: 'Информация за маршрута',
    distanceTraveled: 'Изминато разстояние: {{distance}} км',
    defaultRouteName: 'Маршрут {{number}}',
  },
  hardware: {
    bluetoothRequired: 'Необходимо е разрешение за Bluetooth',
    bluetoothRequiredMessage:
      'За отключване на оборудването при този наем е необходим Bluetooth. Разрешете Bluetooth в настройките на устройството, за да продължите.',
    goToSettings: 'Към настройките',
    invalidPaymentMethod: 'Невалиден начин на плащане',
    selectValidPaymentMethod: 'Изберете валиден начин на плащане.',
    useDifferentCard: 'Използвай друга карта',
    selectPaymentMethod: 'Избери начин на плащане',
    currentlyInUse: 'Използва се в момента',
    membershipSelected: 'Членството е избрано.',
    confirmSubscribeAndRent: 'Потвърдете с "Наеми и се абонирай."',
    failedToStartTracking:
      'Проследяването на местоположението не започна. Уверете се, че услугите за местоположение са включени, и опитайте отново.',
  },
};
