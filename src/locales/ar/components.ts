import type { Translation } from '../schema';

export const components: Translation['components'] = {
  permissions: {
    location: {
      title: 'يلزم الوصول إلى الموقع',
      description: 'لمتابعة الإيجار، اسمح لـ Velkaro بالوصول إلى موقعك من إعدادات جهازك.',
      openSettings: 'فتح الإعدادات',
      androidStep1: "اضغط على 'الأذونات' في إعدادات التطبيق",
      androidStep2: "اختر 'الموقع الجغرافي'",
      androidStep3: "اختر 'السماح طوال الوقت'",
      deniedTitle: 'رُفض الوصول إلى الموقع',
      deniedDescription: 'لمتابعة إيجار {{device}}، يُرجى السماح بالوصول إلى الموقع من الإعدادات.',
      blockedTitle: 'الوصول إلى الموقع محظور',
      blockedDescription: 'الوصول إلى الموقع محظور. يُرجى السماح به من إعدادات جهازك للمتابعة.',
      limitedTitle: 'الوصول إلى الموقع محدود',
      limitedDescription:
        "نحتاج إلى الوصول إلى موقعك طوال مدة الإيجار. يُرجى اختيار 'دائمًا' أو 'السماح طوال الوقت'.",
      allow: 'السماح',
      tryAgain: 'حاول مرة أخرى',
      updateSettings: 'تحديث الإعدادات',
      continueWithLimited: 'المتابعة بوصول محدود',
      iosStep1: 'افتح تطبيق الإعدادات',
      iosStep2: "اختر 'Velkaro'",
      iosStep3: "اختر 'الموقع' ثم 'دائمًا'",
      androidBackgroundInstructions:
        "لتتبع رحلتك أثناء عمل التطبيق في الخلفية، اختر 'السماح طوال الوقت'.",
    },
  },
  rentalCard: {
    endRental: 'إنهاء الإيجار',
  },
  bottomNav: {
    scan: 'مسح QR',
    home: 'الرئيسية',
    map: 'الخريطة',
    account: 'الحساب',
  },
  auth: {
    signIn: {
      insertPhone: 'أدخل رقم الهاتف',
      smsCodeSent: 'يُرجى إدخال رمز SMS الذي أرسلناه إلى هاتفك',
      smsCodeReSendIn: 'إعادة إرسال رمز SMS',
      smsCodeReSend: 'إعادة إرسال رمز SMS',
      email: 'البريد الإلكتروني',
      password: 'كلمة المرور',
      confirmPassword: 'تأكيد كلمة المرور',
      signUp: 'إنشاء حساب',
      alreadyHaveAccount: 'لديك حساب بالفعل؟',
      login: 'تسجيل الدخول',
    },
  },
  button: {
    cancel: 'إلغاء',
    continueSMS: 'المتابعة عبر SMS',
    goBack: 'رجوع',
    rateAndFinish: 'قيّم وأنهِ',
    purchase: 'شراء',
    learnMore: 'اعرف المزيد',
    buyNow: 'اشترِ الآن',
    continue: 'متابعة',
    continueApple: 'المتابعة باستخدام Apple',
    continueGoogle: 'المتابعة باستخدام Google',
  },
  bottomHeader: {
    back: 'رجوع',
    close: 'إغلاق',
  },
  cameraScanner: {
    lastRentalNotCharged: 'لم يُخصم منك مبلغ مقابل إيجارك الأخير',
    closed: 'مغلق',
    systemInHibernation: 'النظام في وضع السبات حاليًا.',
    requestingPermission: 'جارٍ طلب إذن الكاميرا...',
    processingCode: 'جارٍ معالجة الرمز...',
    cameraAccessRequired: 'يلزم الوصول إلى الكاميرا',
    cameraAccessDescription:
      'يحتاج التطبيق إلى الوصول إلى الكاميرا لكي تتمكن من التقاط صورة أو فيديو.',
    cameraAccessDisabled: 'تم إيقاف الوصول إلى الكاميرا. يُرجى تفعيله من الإعدادات للمتابعة.',
    openSettings: 'فتح الإعدادات',
    allowCameraAccess: 'السماح بالوصول إلى الكاميرا',
    scanNewKayak: 'امسح رمز كاياك آخر',
  },
  rentalDetailsLayout: {
    endingRental: 'جارٍ إنهاء الإيجار',
    retry: 'إعادة المحاولة',
    cancel: 'إلغاء',
    noDamage: 'لا يوجد ضرر',
    reportDamage: 'الإبلاغ عن ضرر',
    continue: 'متابعة',
  },
  rental: {
    start: {
      rentandsuscribe: 'استأجر واشترك',
      rent: 'استأجر',
    },
    card: {
      active: 'نشط',
      completed: 'مكتمل',
      duration: 'المدة:',
      startTime: 'وقت البدء:',
      endTime: 'وقت الانتهاء:',
    },
    rating: {
      success: 'تم تحديث التقييم بنجاح',
      error: 'تعذر تحديث التقييم',
      rateAndFinish: 'قيّم وأنهِ',
    },
    receipt: {
      thankYou: 'شكرًا لك!',
      activity: 'النشاط:',
      duration: 'المدة:',
      usageSubtotal: 'المجموع الفرعي للاستخدام:',
      tax: 'الضريبة:',
      voucher: 'القسيمة:',
      rate: 'السعر:',
      MembershipDiscount: 'العضوية:',
      totalAmount: 'المبلغ الإجمالي:',
      startDate: 'تاريخ البدء:',
      endDate: 'تاريخ الانتهاء:',
      membershipPromo: {
        couldSave: 'كان بإمكانك توفير ${{amount}}',
        memberPerks: 'مع مزايا الأعضاء: ',
        freeHours: 'عدد الساعات المجانية: {{hours}}. ',
        learnMore: 'اعرف المزيد',
        bonusCredit: 'تشمل بطاقة ضيف إضافية',
        lastChance: 'الفرصة الأخيرة للحصول على خصم ${{amount}} على هذا الإيجار',
        applyTowards: 'احتسب تكلفة هذا الإيجار من ثمن عضوية لمدة سنة واحدة',
        purchaseConfirmed: 'تم شراء العضوية. لقد وفّرت ${{amount}}!',
        buyNow: 'اشترِ العضوية الآن مقابل ${{discountedPrice}} بدلًا من ${{price}}/سنة',
      },
    },
    toast: {
      error: {
        unlocking: 'تعذر فتح قفل الوحدة',
        applyingVoucher: 'تعذر تطبيق القسيمة',
        ending: 'تعذر إنهاء الإيجار',
        uploadingPhoto: 'تعذر رفع الصورة',
      },
      success: {
        unlocked: 'فُتح قفل الوحدة',
        voucherApplied: 'تم تطبيق القسيمة',
        voucherAppliedDesc: 'تم تطبيق قسيمتك بنجاح',
        rentalEnded: 'انتهى الإيجار',
      },
    },
  },
  membershipInfo: {
    loadingMemberships: 'جارٍ تحميل العضويات...',
    membership: 'العضوية:',
    or: 'أو',
  },
  membershipInfoDisplay: {
    free2HoursGuestPass: 'ساعتان مجانًا + بطاقة ضيف',
  },
  receiptHeader: {
    thankYouIconLabel: 'شكرًا لك',
  },
  voucher: {
    enterVoucherCode: 'أدخل رمز القسيمة أو الهدية هنا',
    apply: 'تطبيق',
  },
  damageReport: {
    toast: {
      endRental: {
        title: 'شكرًا لحفاظك على سلامة المستخدم التالي',
        message: 'يساعدنا بلاغك على إرسال هذا الكاياك إلى الصيانة.',
      },
      startRental: {
        title: 'نعتذر عن الكاياك التالف',
        message: 'شكرًا لإبلاغك وحفاظك على سلامة المستأجر التالي.',
      },
    },
    camera: {
      confirmButton: 'تأكيد',
      retakeButton: 'إعادة الالتقاط',
      notePlaceholder: 'صِف الضرر...',
      instructionText: 'اقلب الكاياك وصوّر الهيكل بالكامل.',
      confirmationText: 'هل تُظهر الصورة الهيكل بالكامل؟',
      headerText: 'افحص الهيكل',
    },
  },
  updatePrompt: {
    forceUpdate: {
      title: 'يلزم التحديث',
      description:
        'لمواصلة استخدام Velkaro VEXO، يُرجى التحديث إلى أحدث إصدار والاستمتاع بأحدث الميزات والتحسينات.',
    },
    recommendedUpdate: {
      title: 'يتوفر تحديث',
      description: 'حدّث الآن للحصول على أحدث الميزات والتحسينات. هل تريد المتابعة؟',
    },
    buttons: {
      updateNow: 'التحديث الآن',
      notNow: 'ليس الآن',
    },
  },
  rentalPhotoCapture: {
    requestingPermission: 'جارٍ طلب إذن الكاميرا...',
    permissionRequired: 'يلزم إذن الكاميرا لالتقاط صورة.',
    grantPermission: 'منح الإذن',
    frameInstruction: 'ضع الكاياك بالكامل والقفل المقفل داخل الإطار.',
    proofText: 'ستُحفظ هذه الصورة كإثبات على حالة ما استأجرته.',
    headerText: 'التقط صورة',
    buttons: {
      confirm: 'تأكيد',
      retake: 'إعادة الالتقاط',
    },
  },
  topHardwareMap: {
    currentLocation: 'الموقع الحالي',
    hardwareNumber: 'الوحدة #{{number}}',
    routeStart: 'بداية {{name}}',
    routeEnd: 'نهاية {{name}}',
    routeInfoTitle: 'معلومات المسار',
    distanceTraveled: 'المسافة المقطوعة: {{distance}} كم',
    defaultRouteName: 'المسار {{number}}',
  },
  hardware: {
    bluetoothRequired: 'يلزم إذن البلوتوث',
    bluetoothRequiredMessage:
      'يحتاج هذا الإيجار إلى البلوتوث لفتح قفل الوحدة. يُرجى تفعيل أذونات البلوتوث من إعدادات جهازك للمتابعة.',
    goToSettings: 'الانتقال إلى الإعدادات',
    invalidPaymentMethod: 'طريقة الدفع غير صالحة',
    selectValidPaymentMethod: 'يُرجى اختيار طريقة دفع صالحة.',
    useDifferentCard: 'استخدام بطاقة أخرى',
    selectPaymentMethod: 'اختيار طريقة الدفع',
    currentlyInUse: 'قيد الاستخدام حاليًا',
    membershipSelected: 'تم اختيار العضوية.',
    confirmSubscribeAndRent: "أكّد بالضغط على 'استأجر واشترك'.",
    failedToStartTracking:
      'تعذر بدء تتبع الموقع. يُرجى التأكد من تفعيل خدمات الموقع والمحاولة مرة أخرى.',
  },
};
