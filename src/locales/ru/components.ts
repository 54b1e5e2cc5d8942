/*
 * Holds the Russian wording for the reusable parts of the rental app, from permission prompts,
 * buttons and the camera scanner to receipts, damage reports, the map and hardware errors. The
 * data is a constant tree of texts with no logic: code that shows a text picks it by path and
 * fills in the double-brace placeholders. Several groups carry the same label separately, such as
 * "Отмена" under button and rentalDetailsLayout, so changing one leaves the other as it was. The
 * shape is checked against the English tables through a type-only import, which adds nothing at
 * run time.
 */
import type { Translation } from '../schema';

/**
 * Keys must match the schema letter for letter, including rentandsuscribe and the capital M of
 * MembershipDiscount; a tidied spelling fails the type check. confirmSubscribeAndRent quotes the
 * label in rental.start.rentandsuscribe, so change both together. The permission steps quote names
 * riders look for in the system settings, and androidBackgroundInstructions repeats the choice
 * from androidStep3. Inserted names stand in brackets or before a colon and so need no Russian
 * case ending: a name of "Маршрут 2" makes routeStart "Маршрут 2: начало". The short "ч" in
 * freeHours suits any number, where the full word would change between 1, 2 and 5. memberPerks and
 * freeHours end in a space that separates whatever follows.
 */
export const components: Translation['components'] = {
  permissions: {
    location: {
      title: 'Нужен доступ к геолокации',
      description:
        'Чтобы продолжить аренду, разрешите Velkaro доступ к геолокации в настройках устройства.',
      openSettings: 'Открыть настройки',
      androidStep1: 'Нажмите «Разрешения» в настройках приложения',
      androidStep2: 'Выберите «Местоположение»',
      androidStep3: 'Выберите «Разрешить в любом режиме»',
      deniedTitle: 'Доступ к геолокации запрещён',
      deniedDescription:
        'Чтобы продолжить аренду ({{device}}), разрешите доступ к геолокации в настройках.',
      blockedTitle: 'Доступ к геолокации заблокирован',
      blockedDescription:
        'Доступ к геолокации заблокирован. Чтобы продолжить, разрешите его в настройках устройства.',
      limitedTitle: 'Доступ к геолокации ограничен',
      limitedDescription: 'Доступ к геолокации нужен в течение всей аренды. Выберите «Всегда».',
      allow: 'Разрешить',
      tryAgain: 'Повторить',
      updateSettings: 'Изменить настройки',
      continueWithLimited: 'Продолжить с ограничением',
      iosStep1: 'Откройте приложение «Настройки»',
      iosStep2: 'Выберите «Velkaro VEXO»',
      iosStep3: 'Выберите «Геопозиция», затем «Всегда»',
      androidBackgroundInstructions:
        'Чтобы записывать поездку, пока приложение работает в фоне, выберите «Разрешить в любом режиме».',
    },
  },
  rentalCard: {
    endRental: 'Завершить аренду',
  },
  bottomNav: {
    scan: 'Сканировать',
    home: 'Главная',
    map: 'Карта',
    account: 'Аккаунт',
  },
  auth: {
    signIn: {
      insertPhone: 'Введите номер телефона',
      smsCodeSent: 'Введите код из SMS, который мы отправили на ваш телефон',
      smsCodeReSendIn: 'Отправить SMS-код повторно',
      smsCodeReSend: 'Отправить SMS-код повторно',
      email: 'Email',
      password: 'Пароль',
      confirmPassword: 'Подтвердите пароль',
      signUp: 'Зарегистрироваться',
      alreadyHaveAccount: 'Уже есть аккаунт?',
      login: 'Войти',
    },
  },
  button: {
    cancel: 'Отмена',
    continueSMS: 'Продолжить с SMS',
    goBack: 'Назад',
    rateAndFinish: 'Оценить и завершить',
    purchase: 'Купить',
    learnMore: 'Подробнее',
    buyNow: 'Купить сейчас',
    continue: 'Продолжить',
    continueApple: 'Продолжить с Apple',
    continueGoogle: 'Продолжить с Google',
  },
  bottomHeader: {
    back: 'Назад',
    close: 'Закрыть',
  },
  cameraScanner: {
    lastRentalNotCharged: 'За последнюю аренду деньги не списаны',
    closed: 'Закрыто',
    systemInHibernation: 'Система сейчас закрыта на сезонный перерыв.',
    requestingPermission: 'Запрашиваем доступ к камере...',
    processingCode: 'Обрабатываем код...',
    cameraAccessRequired: 'Нужен доступ к камере',
    cameraAccessDescription:
      'Приложению нужен доступ к камере, чтобы вы могли снять фото или видео.',
    cameraAccessDisabled: 'Доступ к камере отключён. Чтобы продолжить, включите его в Настройках.',
    openSettings: 'Открыть настройки',
    allowCameraAccess: 'Разрешить доступ к камере',
    scanNewKayak: 'Сканировать другой каяк',
  },
  rentalDetailsLayout: {
    endingRental: 'Завершаем аренду',
    retry: 'Повторить',
    cancel: 'Отмена',
    noDamage: 'Всё цело',
    reportDamage: 'Повреждено',
    continue: 'Продолжить',
  },
  rental: {
    start: {
      rentandsuscribe: 'Арендовать с абонементом',
      rent: 'Арендовать',
    },
    card: {
      active: 'Активна',
      completed: 'Завершена',
      duration: 'Длительность:',
      startTime: 'Начало:',
      endTime: 'Конец:',
    },
    rating: {
      success: 'Оценка сохранена',
      error: 'Не удалось сохранить оценку',
      rateAndFinish: 'Оценить и завершить',
    },
    receipt: {
      thankYou: 'Спасибо!',
      activity: 'Вид аренды:',
      duration: 'Длительность:',
      usageSubtotal: 'Стоимость использования:',
      tax: 'Налог:',
      voucher: 'Ваучер:',
      rate: 'Тариф:',
      MembershipDiscount: 'Абонемент:',
      totalAmount: 'Итого:',
      startDate: 'Дата начала:',
      endDate: 'Дата окончания:',
      membershipPromo: {
        couldSave: 'Вы могли сэкономить {{amount}}',
        memberPerks: 'с преимуществами абонемента: ',
        freeHours: '{{hours}} ч БЕСПЛАТНО. ',
        learnMore: 'Подробнее',
        bonusCredit: 'Гостевой пропуск в подарок',
        lastChance: 'Последний шанс получить СКИДКУ {{amount}} на эту аренду',
        applyTowards: 'Зачтите стоимость этой аренды при покупке абонемента на 1 год',
        purchaseConfirmed: 'Абонемент куплен. Вы сэкономили {{amount}}!',
        buyNow: 'Купить абонемент ({{price}}/год) сейчас за {{discountedPrice}}',
      },
    },
    toast: {
      error: {
        unlocking: 'Не удалось открыть замок',
        applyingVoucher: 'Не удалось применить ваучер',
        ending: 'Не удалось завершить аренду',
        uploadingPhoto: 'Не удалось загрузить фото',
      },
      success: {
        unlocked: 'Замок открыт',
        voucherApplied: 'Ваучер применён',
        voucherAppliedDesc: 'Ваш ваучер успешно применён',
        rentalEnded: 'Аренда завершена',
      },
    },
  },
  membershipInfo: {
    loadingMemberships: 'Загружаем абонементы...',
    membership: 'АБОНЕМЕНТ:',
    or: 'ИЛИ',
  },
  membershipInfoDisplay: {
    free2HoursGuestPass: '2 часа бесплатно + гостевой пропуск',
  },
  receiptHeader: {
    thankYouIconLabel: 'Спасибо',
  },
  voucher: {
    enterVoucherCode: 'Введите ваучер или подарочный код',
    apply: 'Применить',
  },
  damageReport: {
    toast: {
      endRental: {
        title: 'Спасибо, что заботитесь о безопасности других',
        message: 'Благодаря вашему сообщению мы отправим этот каяк на обслуживание.',
      },
      startRental: {
        title: 'Извините за повреждённый каяк',
        message: 'Спасибо за сообщение и заботу о следующем арендаторе.',
      },
    },
    camera: {
      confirmButton: 'Подтвердить',
      retakeButton: 'Переснять',
      notePlaceholder: 'Опишите повреждение...',
      instructionText: 'Переверните каяк и сфотографируйте весь корпус.',
      confirmationText: 'Виден ли на фото весь корпус?',
      headerText: 'Осмотрите корпус',
    },
  },
  updatePrompt: {
    forceUpdate: {
      title: 'Требуется обновление',
      description:
        'Чтобы и дальше пользоваться Velkaro VEXO, установите последнюю версию с новыми функциями и улучшениями.',
    },
    recommendedUpdate: {
      title: 'Доступно обновление',
      description: 'Обновите приложение, чтобы получить новые функции и улучшения. Продолжить?',
    },
    buttons: {
      updateNow: 'Обновить',
      notNow: 'Не сейчас',
    },
  },
  rentalPhotoCapture: {
    requestingPermission: 'Запрашиваем доступ к камере...',
    permissionRequired: 'Чтобы сделать фото, нужен доступ к камере.',
    grantPermission: 'Разрешить доступ к камере',
    frameInstruction: 'Поместите в рамку каяк целиком и закрытый замок.',
    proofText: 'Это фото сохранится как подтверждение состояния предмета.',
    headerText: 'Сделайте фото',
    buttons: {
      confirm: 'Подтвердить',
      retake: 'Переснять',
    },
  },
  topHardwareMap: {
    currentLocation: 'Текущее местоположение',
    hardwareNumber: 'Устройство #{{number}}',
    routeStart: '{{name}}: начало',
    routeEnd: '{{name}}: конец',
    routeInfoTitle: 'О маршруте',
    distanceTraveled: 'Пройденное расстояние: {{distance}} км',
    defaultRouteName: 'Маршрут {{number}}',
  },
  hardware: {
    bluetoothRequired: 'Нужен доступ к Bluetooth',
    bluetoothRequiredMessage:
      'Чтобы открыть замок, нужен Bluetooth. Разрешите доступ к Bluetooth в настройках устройства.',
    goToSettings: 'Открыть настройки',
    invalidPaymentMethod: 'Недействительный способ оплаты',
    selectValidPaymentMethod: 'Выберите действительный способ оплаты.',
    useDifferentCard: 'Выбрать другую карту',
    selectPaymentMethod: 'Выбрать способ оплаты',
    currentlyInUse: 'Сейчас используется',
    membershipSelected: 'Абонемент выбран.',
    confirmSubscribeAndRent: 'Подтвердите кнопкой «Арендовать с абонементом».',
    failedToStartTracking:
      'Не удалось начать запись маршрута. Проверьте, что геолокация включена, и попробуйте ещё раз.',
  },
};
