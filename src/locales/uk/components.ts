/*
 * Gives the Ukrainian text for reusable interface parts, from permission prompts, navigation and
 * buttons to the scanner, receipts, damage reports, update prompts and the route map. Strings are
 * grouped by the component that shows them, so the same phrase can occur in several branches and
 * each copy is edited separately. The object contains no logic: components read a string by its
 * path and supply values for its double-brace tokens. Some texts still depend on each other or on
 * things outside the app, such as a message quoting a button label, or steps naming entries in the
 * phone's settings.
 */
import type { Translation } from '../schema';

/**
 * confirmSubscribeAndRent quotes the label stored in rental.start.rentandsuscribe, so the two must
 * change together. The androidStep and iosStep texts name system menu entries, which users must be
 * able to find on their device. In membershipPromo, memberPerks and freeHours end with a space so
 * that text placed right after them does not run on; hours 2 gives "2 год БЕЗКОШТОВНО. ". The
 * abbreviation "год" also avoids Ukrainian plural forms, and the parentheses around {{device}} let
 * a name stand without case endings. distanceTraveled has "км" built in, so the distance must
 * arrive in kilometres. Keys such as MembershipDiscount must keep their exact spelling to match
 * the schema.
 */
export const components: Translation['components'] = {
  permissions: {
    location: {
      title: 'Потрібен доступ до геолокації',
      description:
        'Щоб продовжити оренду, дозвольте Velkaro доступ до геолокації в налаштуваннях пристрою.',
      openSettings: 'Відкрити налаштування',
      androidStep1: 'Натисніть «Дозволи» в налаштуваннях додатка',
      androidStep2: 'Виберіть «Місцезнаходження»',
      androidStep3: 'Виберіть «Дозволяти завжди»',
      deniedTitle: 'Доступ до геолокації заборонено',
      deniedDescription:
        'Щоб продовжити оренду ({{device}}), дозвольте доступ до геолокації в налаштуваннях.',
      blockedTitle: 'Доступ до геолокації заблоковано',
      blockedDescription:
        'Доступ до геолокації заблоковано. Щоб продовжити, дозвольте його в налаштуваннях пристрою.',
      limitedTitle: 'Доступ до геолокації обмежено',
      limitedDescription: 'Доступ до геолокації потрібен протягом усієї оренди. Виберіть «Завжди».',
      allow: 'Дозволити',
      tryAgain: 'Повторити',
      updateSettings: 'Змінити налаштування',
      continueWithLimited: 'Продовжити з обмеженням',
      iosStep1: 'Відкрийте додаток «Налаштування»',
      iosStep2: 'Виберіть «Velkaro»',
      iosStep3: 'Виберіть «Геопозиція», потім «Завжди»',
      androidBackgroundInstructions:
        'Щоб записувати поїздку, поки додаток працює у фоні, виберіть «Дозволяти завжди».',
    },
  },
  rentalCard: {
    endRental: 'Завершити оренду',
  },
  bottomNav: {
    scan: 'Сканувати',
    home: 'Головна',
    map: 'Карта',
    account: 'Акаунт',
  },
  auth: {
    signIn: {
      insertPhone: 'Введіть номер телефону',
      smsCodeSent: 'Введіть код із SMS, який ми надіслали на ваш телефон',
      smsCodeReSendIn: 'Надіслати SMS-код повторно',
      smsCodeReSend: 'Надіслати SMS-код повторно',
      email: 'Email',
      password: 'Пароль',
      confirmPassword: 'Підтвердьте пароль',
      signUp: 'Зареєструватися',
      alreadyHaveAccount: 'Уже є акаунт?',
      login: 'Увійти',
    },
  },
  button: {
    cancel: 'Скасувати',
    continueSMS: 'Продовжити з SMS',
    goBack: 'Назад',
    rateAndFinish: 'Оцінити й завершити',
    purchase: 'Купити',
    learnMore: 'Докладніше',
    buyNow: 'Купити зараз',
    continue: 'Продовжити',
    continueApple: 'Продовжити з Apple',
    continueGoogle: 'Продовжити з Google',
  },
  bottomHeader: {
    back: 'Назад',
    close: 'Закрити',
  },
  cameraScanner: {
    lastRentalNotCharged: 'За останню оренду кошти не списано',
    closed: 'Зачинено',
    systemInHibernation: 'Система зараз зачинена на сезонну перерву.',
    requestingPermission: 'Запитуємо доступ до камери...',
    processingCode: 'Обробляємо код...',
    cameraAccessRequired: 'Потрібен доступ до камери',
    cameraAccessDescription: 'Додатку потрібен доступ до камери, щоб ви могли зняти фото чи відео.',
    cameraAccessDisabled:
      'Доступ до камери вимкнено. Щоб продовжити, увімкніть його в Налаштуваннях.',
    openSettings: 'Відкрити налаштування',
    allowCameraAccess: 'Дозволити доступ до камери',
    scanNewKayak: 'Сканувати інший каяк',
  },
  rentalDetailsLayout: {
    endingRental: 'Завершуємо оренду',
    retry: 'Повторити',
    cancel: 'Скасувати',
    noDamage: 'Усе ціле',
    reportDamage: 'Пошкоджено',
    continue: 'Продовжити',
  },
  rental: {
    start: {
      rentandsuscribe: 'Орендувати з абонементом',
      rent: 'Орендувати',
    },
    card: {
      active: 'Активна',
      completed: 'Завершена',
      duration: 'Тривалість:',
      startTime: 'Початок:',
      endTime: 'Кінець:',
    },
    rating: {
      success: 'Оцінку збережено',
      error: 'Не вдалося зберегти оцінку',
      rateAndFinish: 'Оцінити й завершити',
    },
    receipt: {
      thankYou: 'Дякуємо!',
      activity: 'Вид оренди:',
      duration: 'Тривалість:',
      usageSubtotal: 'Вартість користування:',
      tax: 'Податок:',
      voucher: 'Ваучер:',
      rate: 'Тариф:',
      MembershipDiscount: 'Абонемент:',
      totalAmount: 'Разом:',
      startDate: 'Дата початку:',
      endDate: 'Дата завершення:',
      membershipPromo: {
        couldSave: 'Ви могли заощадити {{amount}}',
        memberPerks: 'з перевагами абонемента: ',
        freeHours: '{{hours}} год БЕЗКОШТОВНО. ',
        learnMore: 'Докладніше',
        bonusCredit: 'Гостьова перепустка в подарунок',
        lastChance: 'Останній шанс отримати ЗНИЖКУ {{amount}} на цю оренду',
        applyTowards: 'Зарахуйте вартість цієї оренди під час купівлі абонемента на 1 рік',
        purchaseConfirmed: 'Абонемент куплено. Ви заощадили {{amount}}!',
        buyNow: 'Купити абонемент ({{price}}/рік) зараз за {{discountedPrice}}',
      },
    },
    toast: {
      error: {
        unlocking: 'Не вдалося відкрити замок',
        applyingVoucher: 'Не вдалося застосувати ваучер',
        ending: 'Не вдалося завершити оренду',
        uploadingPhoto: 'Не вдалося завантажити фото',
      },
      success: {
        unlocked: 'Замок відкрито',
        voucherApplied: 'Ваучер застосовано',
        voucherAppliedDesc: 'Ваш ваучер успішно застосовано',
        rentalEnded: 'Оренду завершено',
      },
    },
  },
  membershipInfo: {
    loadingMemberships: 'Завантажуємо абонементи...',
    membership: 'АБОНЕМЕНТ:',
    or: 'АБО',
  },
  membershipInfoDisplay: {
    free2HoursGuestPass: '2 години безкоштовно + гостьова перепустка',
  },
  receiptHeader: {
    thankYouIconLabel: 'Дякуємо',
  },
  voucher: {
    enterVoucherCode: 'Введіть ваучер або подарунковий код',
    apply: 'Застосувати',
  },
  damageReport: {
    toast: {
      endRental: {
        title: 'Дякуємо, що дбаєте про безпеку інших',
        message: 'Завдяки вашому повідомленню ми відправимо цей каяк на обслуговування.',
      },
      startRental: {
        title: 'Перепрошуємо за пошкоджений каяк',
        message: 'Дякуємо за повідомлення й турботу про наступного орендаря.',
      },
    },
    camera: {
      confirmButton: 'Підтвердити',
      retakeButton: 'Перезняти',
      notePlaceholder: 'Опишіть пошкодження...',
      instructionText: 'Переверніть каяк і сфотографуйте весь корпус.',
      confirmationText: 'Чи видно на фото весь корпус?',
      headerText: 'Огляньте корпус',
    },
  },
  updatePrompt: {
    forceUpdate: {
      title: 'Потрібне оновлення',
      description:
        'Щоб і далі користуватися Velkaro, встановіть останню версію з новими функціями та покращеннями.',
    },
    recommendedUpdate: {
      title: 'Доступне оновлення',
      description: 'Оновіть додаток, щоб отримати нові функції та покращення. Продовжити?',
    },
    buttons: {
      updateNow: 'Оновити',
      notNow: 'Не зараз',
    },
  },
  rentalPhotoCapture: {
    requestingPermission: 'Запитуємо доступ до камери...',
    permissionRequired: 'Щоб зробити фото, потрібен доступ до камери.',
    grantPermission: 'Дозволити доступ до камери',
    frameInstruction: 'Розмістіть у рамці каяк повністю та закритий замок.',
    proofText: 'Це фото буде збережено як підтвердження стану предмета.',
    headerText: 'Зробіть фото',
    buttons: {
      confirm: 'Підтвердити',
      retake: 'Перезняти',
    },
  },
  topHardwareMap: {
    currentLocation: 'Поточне місцезнаходження',
    hardwareNumber: 'Пристрій #{{number}}',
    routeStart: 'Початок: {{name}}',
    routeEnd: 'Кінець: {{name}}',
    routeInfoTitle: 'Про маршрут',
    distanceTraveled: 'Пройдена відстань: {{distance}} км',
    defaultRouteName: 'Маршрут {{number}}',
  },
  hardware: {
    bluetoothRequired: 'Потрібен доступ до Bluetooth',
    bluetoothRequiredMessage:
      'Щоб відкрити замок, потрібен Bluetooth. Дозвольте доступ до Bluetooth у налаштуваннях пристрою.',
    goToSettings: 'Відкрити налаштування',
    invalidPaymentMethod: 'Недійсний спосіб оплати',
    selectValidPaymentMethod: 'Виберіть дійсний спосіб оплати.',
    useDifferentCard: 'Вибрати іншу картку',
    selectPaymentMethod: 'Вибрати спосіб оплати',
    currentlyInUse: 'Зараз використовується',
    membershipSelected: 'Абонемент вибрано.',
    confirmSubscribeAndRent: 'Підтвердьте кнопкою «Орендувати з абонементом».',
    failedToStartTracking:
      'Не вдалося почати запис маршруту. Перевірте, чи увімкнено геолокацію, і спробуйте ще раз.',
  },
};
