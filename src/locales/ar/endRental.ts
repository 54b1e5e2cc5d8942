import type { Translation } from '../schema';

export const endRental: Translation['endRental'] = {
  completeReturnProcess: 'يُرجى إكمال خطوات الإعادة',
  notChargedMessage: 'لن يُخصم منك أي مبلغ. شكرًا لك، ونعتذر عن الإزعاج.',
  checkLocation: 'التحقق من الموقع',
  confirmLocation: 'يُرجى تأكيد موقع الإعادة.',
  returnStation: 'محطة الإعادة',
  atLocation: 'أنا في موقع الإعادة',
  thankYou: 'شكرًا لك!',
  rentalEnded: 'انتهى الإيجار بنجاح',
  rentalSummary: 'ملخص الإيجار',
  activity: 'النشاط',
  duration: 'المدة',
  total: 'الإجمالي',
  rateAndFinish: 'قيّم وأنهِ',
  error: 'خطأ',
  cameraHeader: {
    showsItemsAndDoor: 'هل تظهر كل الأغراض والباب المقفل؟ 3/3',
  },
  steps: {
    returned: {
      title: 'تحقق من إعادة ما يلي:',
      placeAllItems: 'ضع كل الأغراض في الخزانة.',
      allReturned: 'أُعيدت كل الأغراض.',
      allReturnedV2: 'أُعيدت كل الأغراض إلى الخزانة.',
    },
    returnedBikeRoom: {
      title: 'هل أخرجت كل أغراضك؟',
      allReturned: 'أُخرجت كل الأغراض.',
    },
    lockPadlock: {
      title: 'أقفل القفل المعلّق',
      locked: 'القفل المعلّق مقفل',
    },
    lockSwingLock: {
      title: 'أقفل القفل',
      locked: 'القفل مقفل',
    },
    relockPadlock: {
      title: 'أقفله مجددًا قبل المغادرة.',
      locked: 'أُقفل القفل المعلّق مجددًا',
    },
    relockSwing: {
      title: 'أقفله مجددًا قبل المغادرة.',
      locked: 'أُقفل القفل مجددًا',
    },
    unlockPadlock: {
      title: 'جارٍ فتح القفل',
      unlocked: 'فُتح القفل',
    },
    location: {
      title: 'جارٍ التحقق من موقعك',
      confirmed: 'تم تأكيد الموقع',
    },
    ringLock: {
      title: 'أقفل القفل الحلقي',
      connectingLock: 'جارٍ الاتصال بالقفل...',
      locked: 'القفل الحلقي مقفل',
      text: 'ادفع حلقة القفل إلى الأسفل لتأمين الدراجة، وتأكد من أنها ثبتت تمامًا قبل المتابعة.',
      watchTutorial: 'مشاهدة الشرح',
    },
    connection: {
      title: 'جارٍ الاتصال بالقفل',
      locked: 'تم الاتصال بالقفل',
    },
    padLock: {
      title: 'جارٍ البحث عن القفل المعلّق.',
      locked: 'تم تأكيد القفل المعلّق.',
      text: 'اضغط مطولًا على زر القفل المعلّق حتى يتحول الضوء إلى الأخضر.',
    },
    swingLock: {
      title: 'جارٍ البحث عن القفل.',
      text: 'أدر المقبض عكس اتجاه عقارب الساعة، ثم اسحبه.',
      locked: 'تم تأكيد القفل.',
    },
    tHandle: {
      title: 'جارٍ البحث عن القفل.',
      locked: 'تم تأكيد القفل.',
      text: 'أدر القفل عكس اتجاه عقارب الساعة لفتح الخزانة.',
    },
    tHandleLock: {
      title: 'أقفل القفل',
      locked: 'القفل مقفل',
    },
    cableLock: {
      title: 'أدخل قفل الكابل',
      locked: 'قفل الكابل مقفل',
      text: 'أدخل الدبوس الموجود في حامل المحطة حتى يُقفل، ثم جرّب سحبه للتأكد من ثباته.',
      accessibilityButtonCableLock: 'قفل الكابل مقفل',
      watchTutorial: 'مشاهدة الشرح',
    },
    rackLock: {
      title: 'لفّ الكابل حول الحامل وأقفله.',
      text: 'أدخل الدبوس الموجود في السلة في الشوكة الأمامية حتى يُقفل، ثم جرّب سحبه للتأكد من ثباته.',
      locked: 'قفل الحامل مقفل',
      watchTutorial: 'مشاهدة الشرح',
    },
    dockBike: {
      title: 'ثبّت الدراجة في الحامل لإقفالها.',
      locked: 'الدراجة مثبتة ومقفلة.',
      text: 'تأكد من تثبيت الدراجة جيدًا في الحامل لكي تُقفل، ثم جرّب سحبها للتأكد من ثباتها.',
    },
    onBikeLock: {
      title: 'أقفل الدراجة',
      locked: 'الدراجة مقفلة',
      watchTutorial: 'مشاهدة الشرح',
      text: 'أغلق القفل الموجود على الدراجة، ثم جرّب سحبه للتأكد من ثباته.',
    },
    ringLockOmniNoCable: {
      title: 'أقفل القفل الحلقي',
      text: 'أدخل القفل الحلقي بين أسلاك العجلة حتى يستقر في مكانه تمامًا، وسيصدر صفيرًا واحدًا. بعد لحظات، سيصدر صفيرين آخرين لتأكيد الإقفال.',
      connectingLock: 'جارٍ الاتصال بالقفل...',
      locked: 'القفل الحلقي مقفل',
      watchTutorial: 'مشاهدة الشرح',
    },
    doorIsLock: {
      title: 'الباب مقفل.',
      doorOpen: 'أقفل الباب.',
      lockDoor: 'أغلق باب الخزانة بإحكام لإقفاله. ثم أكّد أن الباب مقفل.',
      doorClosed: 'الباب مقفل.',
    },
    damageReport: {
      title: 'افحص هيكل الكاياك بحثًا عن شقوق أو ثقوب أو ملحقات ناقصة أو تالفة:',
      warningText: 'بلاغك يحافظ على سلامة المستأجر التالي.',
    },
    photo: {
      title: 'أرسل صورة لكل الأغراض.',
      cameraTextHeaderBike: 'هل تُظهر الصورة {{itemName}} بالكامل والقفل مقفلًا؟',
      cameraTextHeaderNoke: 'هل تظهر أغراضك داخل الخزانة؟',
      cameraTextTopBike: 'التقط صورة للدراجة بالكامل والقفل مقفلًا.',
      cameraTextTopNoke: 'التقط صورة تظهر فيها أغراضك داخل الخزانة قبل إقفالها.',
      cameraTextTopKayak: 'التقط صورة للكاياك بالكامل والقفل مقفلًا.',
      endCameraTextTopKayak: 'هل تظهر كل الأغراض والباب المقفل؟ (3/3)',
      cameraConfirmationTextKayak: 'تأكد من ظهور الهيكل بالكامل والملحقات.',
      cameraConfirmationTextNoke: 'هل يظهر القفل مقفلًا؟',
      cameraConfirmationTextBike: 'هل تُظهر الصورة الدراجة بالكامل والقفل مقفلًا؟',
      cameraConstraintText: 'ستُحفظ هذه الصورة كإثبات على إعادة {{itemName}} بحالة جيدة.',
      sheetHeaderKayak: 'أغلق باب الخزانة بإحكام لإقفاله. صوّر كل الأغراض والباب المقفل.',
      sheetDescriptionKayak: 'ستُحفظ هذه الصورة كإثبات على إقفال الخزانة وإعادة الكاياك بحالة جيدة.',
      sheetHeaderBike: 'التقط صورة للدراجة بالكامل والقفل مقفلًا',
      sheetDescriptionBike: 'ستُحفظ هذه الصورة كإثبات على إعادة الدراجة بحالة جيدة.',
      sheetHeaderScooter: 'صوّر السكوتر بالكامل والقفل مقفلًا',
      sheetDescriptionScooter: 'ستُحفظ هذه الصورة كإثبات على إعادة السكوتر بحالة جيدة.',
      sheetHeaderLawngame: 'أقفل الباب بإحكام. صوّر كل الأغراض والباب المقفل.',
      sheetDescriptionLawngame: 'ستُحفظ هذه الصورة كإثبات على إعادة كل الأغراض بحالة جيدة.',
      sheetHeaderDefault: 'صوّر ما استأجرته والقفل مقفلًا',
      sheetDescriptionDefault: 'ستُحفظ هذه الصورة كإثبات على إعادة ما استأجرته بحالة جيدة.',
      sheetHeaderKayakDamage: 'اقلب الكاياك وصوّر الهيكل بالكامل والملحقات',
      sheetDescriptionKayakDamage:
        'ستُحفظ هذه الصورة كإثبات على حالة الهيكل. يمكنك الإبلاغ عن أي ضرر في الشاشة التالية.',
      sheetHeaderBikeDamage: 'صوّر الدراجة بالكامل لفحص الأضرار',
      sheetDescriptionBikeDamage:
        'ستُحفظ هذه الصورة كإثبات على حالة الدراجة. يمكنك الإبلاغ عن أي ضرر في الشاشة التالية.',
      sheetHeaderScooterDamage: 'صوّر السكوتر بالكامل لفحص الأضرار',
      sheetDescriptionScooterDamage:
        'ستُحفظ هذه الصورة كإثبات على حالة السكوتر. يمكنك الإبلاغ عن أي ضرر في الشاشة التالية.',
      sheetHeaderLawngameDamage: 'صوّر كل الأغراض لفحص الأضرار',
      sheetDescriptionLawngameDamage:
        'ستُحفظ هذه الصورة كإثبات على حالة الأغراض. يمكنك الإبلاغ عن أي ضرر في الشاشة التالية.',
      sheetHeaderDefaultDamage: 'صوّر ما استأجرته لفحص الأضرار',
      sheetDescriptionDefaultDamage:
        'ستُحفظ هذه الصورة كإثبات على حالة ما استأجرته. يمكنك الإبلاغ عن أي ضرر في الشاشة التالية.',
    },
    voucher: {
      applied: 'تم تطبيق {{code}}',
      title: 'إضافة قسيمة',
    },
    buttons: {
      openDoor: 'افتح الباب',
      ringLockIsLocked: 'القفل الحلقي مقفل',
      doorIsLocked: 'الباب مقفل',
      allItemsReturned: 'أُعيدت كل الأغراض',
      openLocker: 'افتح الخزانة',
    },
  },
  toast: {
    error: {
      ending: 'تعذر إنهاء الإيجار',
      applyingVoucher: 'تعذر تطبيق القسيمة',
      unlocking: 'تعذر فتح قفل الوحدة',
      uploadingPhoto: 'تعذر رفع الصورة',
    },
    success: {
      voucherApplied: 'تم تطبيق القسيمة',
      voucherAppliedDesc: 'تم تطبيق قسيمتك بنجاح',
      unlocked: 'فُتح قفل الوحدة',
      rentalEnded: 'انتهى الإيجار',
    },
  },
  errors: {
    bluetoothPermissionDenied: 'رُفض إذن البلوتوث',
    unableToCommunicate: 'تعذر الاتصال بـ {{hardwareProduct}}. تأكد من أنك قريب وحاول مرة أخرى.',
    userDidNotCloseLock: 'يبدو أنك لم تغلق القفل جيدًا. يُرجى المحاولة مرة أخرى.',
  },
};
