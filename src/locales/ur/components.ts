/*
 * Supplies the Urdu wording for shared interface pieces: permission prompts, buttons, scanner,
 * rental cards, receipt, vouchers, damage reports, update prompts, map and hardware messages. It
 * holds data and no logic; a text is reached by its key path, such as rental.receipt.tax.
 * Translation is imported as a type, so the import vanishes at compile time and only serves to
 * check the shape of the object. Values that vary at run time appear as named tokens in double
 * braces, which stay plain text here until something substitutes them. Some sentences quote labels
 * defined elsewhere in the same object, so those entries have to be reworded together.
 */
import type { Translation } from '../schema';

/**
 * In the receipt promo texts the dollar sign is a literal currency sign before a token: with
 * amount 5 filled in, couldSave shows $5. These strings must keep ordinary quotes, because inside
 * backticks the same characters would become a JavaScript expression. The trailing spaces in
 * memberPerks and freeHours belong to the values and keep a following fragment from running into
 * them. confirmSubscribeAndRent quotes the exact text of rental.start.rentandsuscribe, so changing
 * that label means changing both. distanceTraveled has kilometres written into it, so the distance
 * filled in must already be in that unit. Keys keep their spelling, including MembershipDiscount,
 * because the type is matched by exact name.
 */
export const components: Translation['components'] = {
  permissions: {
    location: {
      title: 'مقام تک رسائی درکار ہے',
      description:
        'رینٹل جاری رکھنے کے لیے اپنے فون کی سیٹنگز میں Velkaro کو مقام تک رسائی کی اجازت دیں۔',
      openSettings: 'سیٹنگز کھولیں',
      androidStep1: "ایپ کی سیٹنگز میں 'اجازتیں' پر ٹیپ کریں",
      androidStep2: "یہاں 'مقام' منتخب کریں",
      androidStep3: "پھر 'ہر وقت اجازت دیں' منتخب کریں",
      deniedTitle: 'مقام تک رسائی نہیں ملی',
      deniedDescription:
        'اپنا {{device}} رینٹل جاری رکھنے کے لیے براہ کرم سیٹنگز میں مقام تک رسائی کی اجازت دیں۔',
      blockedTitle: 'مقام تک رسائی بند ہے',
      blockedDescription:
        'مقام تک رسائی بند ہے۔ جاری رکھنے کے لیے براہ کرم اپنے فون کی سیٹنگز میں اس کی اجازت دیں۔',
      limitedTitle: 'مقام تک محدود رسائی',
      limitedDescription:
        "ہمیں پورے رینٹل کے دوران آپ کے مقام تک رسائی چاہیے۔ براہ کرم 'ہمیشہ' یا 'ہر وقت اجازت دیں' منتخب کریں۔",
      allow: 'اجازت دیں',
      tryAgain: 'دوبارہ کوشش کریں',
      updateSettings: 'سیٹنگز تبدیل کریں',
      continueWithLimited: 'محدود رسائی کے ساتھ جاری رکھیں',
      iosStep1: 'سیٹنگز ایپ کھولیں',
      iosStep2: "فہرست میں 'Velkaro' منتخب کریں",
      iosStep3: "یہاں 'مقام' کھولیں اور 'ہمیشہ' منتخب کریں",
      androidBackgroundInstructions:
        "ایپ پس منظر میں ہو تب بھی اپنا سفر ٹریک کرنے کے لیے 'ہر وقت اجازت دیں' منتخب کریں۔",
    },
  },
  rentalCard: {
    endRental: 'رینٹل ختم کریں',
  },
  bottomNav: {
    scan: 'اسکین',
    home: 'ہوم',
    map: 'نقشہ',
    account: 'اکاؤنٹ',
  },
  auth: {
    signIn: {
      insertPhone: 'فون نمبر درج کریں',
      smsCodeSent: 'براہ کرم وہ SMS کوڈ درج کریں جو ہم نے آپ کے موبائل پر بھیجا ہے',
      smsCodeReSendIn: 'دوبارہ SMS کوڈ بھیجیں',
      smsCodeReSend: 'دوبارہ SMS کوڈ بھیجیں',
      email: 'ای میل',
      password: 'پاس ورڈ',
      confirmPassword: 'پاس ورڈ کی تصدیق کریں',
      signUp: 'سائن اپ کریں',
      alreadyHaveAccount: 'پہلے سے اکاؤنٹ ہے؟',
      login: 'لاگ ان کریں',
    },
  },
  button: {
    cancel: 'منسوخ کریں',
    continueSMS: 'بذریعہ SMS جاری رکھیں',
    goBack: 'واپس جائیں',
    rateAndFinish: 'ریٹنگ دیں اور مکمل کریں',
    purchase: 'خریدیں',
    learnMore: 'مزید جانیں',
    buyNow: 'ابھی خریدیں',
    continue: 'جاری رکھیں',
    continueApple: 'بذریعہ Apple جاری رکھیں',
    continueGoogle: 'بذریعہ Google جاری رکھیں',
  },
  bottomHeader: {
    back: 'واپس',
    close: 'بند کریں',
  },
  cameraScanner: {
    lastRentalNotCharged: 'آپ کے پچھلے رینٹل کی رقم نہیں لی گئی',
    closed: 'بند ہے',
    systemInHibernation: 'سسٹم اس وقت ہائبرنیشن موڈ میں ہے۔',
    requestingPermission: 'کیمرے کی اجازت مانگی جا رہی ہے...',
    processingCode: 'کوڈ پر کارروائی ہو رہی ہے...',
    cameraAccessRequired: 'کیمرے تک رسائی درکار ہے',
    cameraAccessDescription: 'تصویر یا ویڈیو لینے کے لیے ایپ کو آپ کے کیمرے تک رسائی درکار ہے۔',
    cameraAccessDisabled:
      'کیمرے تک رسائی بند ہے۔ جاری رکھنے کے لیے براہ کرم اسے سیٹنگز میں آن کریں۔',
    openSettings: 'سیٹنگز کھولیں',
    allowCameraAccess: 'کیمرے تک رسائی کی اجازت دیں',
    scanNewKayak: 'نئی کایاک اسکین کریں',
  },
  rentalDetailsLayout: {
    endingRental: 'رینٹل ختم ہو رہا ہے',
    retry: 'دوبارہ کوشش کریں',
    cancel: 'منسوخ کریں',
    noDamage: 'کوئی نقصان نہیں',
    reportDamage: 'نقصان کی اطلاع دیں',
    continue: 'جاری رکھیں',
  },
  rental: {
    start: {
      rentandsuscribe: 'کرائے پر لیں اور رکن بنیں',
      rent: 'کرائے پر لیں',
    },
    card: {
      active: 'جاری',
      completed: 'مکمل',
      duration: 'دورانیہ:',
      startTime: 'آغاز کا وقت:',
      endTime: 'اختتام کا وقت:',
    },
    rating: {
      success: 'ریٹنگ کامیابی سے اپ ڈیٹ ہو گئی',
      error: 'ریٹنگ اپ ڈیٹ نہیں ہو سکی',
      rateAndFinish: 'ریٹنگ دیں اور مکمل کریں',
    },
    receipt: {
      thankYou: 'شکریہ!',
      activity: 'سرگرمی:',
      duration: 'دورانیہ:',
      usageSubtotal: 'استعمال کی رقم:',
      tax: 'ٹیکس:',
      voucher: 'واؤچر:',
      rate: 'نرخ:',
      MembershipDiscount: 'رکنیت:',
      totalAmount: 'کل رقم:',
      startDate: 'آغاز کی تاریخ:',
      endDate: 'اختتام کی تاریخ:',
      membershipPromo: {
        couldSave: 'آپ ${{amount}} بچا سکتے تھے',
        memberPerks: 'رکنیت کے فوائد کے ساتھ: ',
        freeHours: '{{hours}} گھنٹے مفت۔ ',
        learnMore: 'مزید جانیں',
        bonusCredit: 'اضافی گیسٹ پاس شامل ہے',
        lastChance: 'اس رینٹل پر ${{amount}} کی چھوٹ پانے کا آخری موقع',
        applyTowards: 'اس رینٹل کی رقم 1 سالہ رکنیت کی قیمت میں شامل کرائیں',
        purchaseConfirmed: 'رکنیت خرید لی گئی۔ آپ کی بچت: ${{amount}}!',
        buyNow: 'رکنیت ${{price}}/سال کے بجائے ابھی ${{discountedPrice}} میں خریدیں',
      },
    },
    toast: {
      error: {
        unlocking: 'آلے کا لاک نہیں کھل سکا',
        applyingVoucher: 'واؤچر لاگو نہیں ہو سکا',
        ending: 'رینٹل ختم نہیں ہو سکا',
        uploadingPhoto: 'تصویر اپ لوڈ نہیں ہو سکی',
      },
      success: {
        unlocked: 'آلے کا لاک کھل گیا',
        voucherApplied: 'واؤچر لاگو ہو گیا',
        voucherAppliedDesc: 'آپ کا واؤچر کامیابی سے لاگو ہو گیا',
        rentalEnded: 'رینٹل ختم ہو گیا',
      },
    },
  },
  membershipInfo: {
    loadingMemberships: 'رکنیتیں لوڈ ہو رہی ہیں...',
    membership: 'رکنیت:',
    or: 'یا',
  },
  membershipInfoDisplay: {
    free2HoursGuestPass: '2 گھنٹے مفت + گیسٹ پاس',
  },
  receiptHeader: {
    thankYouIconLabel: 'شکریہ',
  },
  voucher: {
    enterVoucherCode: 'واؤچر یا گفٹ کوڈ یہاں درج کریں',
    apply: 'لاگو کریں',
  },
  damageReport: {
    toast: {
      endRental: {
        title: 'اگلے صارف کو محفوظ رکھنے کا شکریہ',
        message: 'آپ کی رپورٹ سے ہمیں اس کایاک کو مرمت کے لیے بھیجنے میں مدد ملتی ہے۔',
      },
      startRental: {
        title: 'خراب کایاک کے لیے ہم معذرت خواہ ہیں',
        message: 'اطلاع دینے اور اگلے صارف کو محفوظ رکھنے کا شکریہ۔',
      },
    },
    camera: {
      confirmButton: 'تصدیق کریں',
      retakeButton: 'دوبارہ لیں',
      notePlaceholder: 'نقصان کی تفصیل لکھیں...',
      instructionText: 'کایاک کو الٹائیں اور پورے ڈھانچے کی تصویر لیں۔',
      confirmationText: 'کیا تصویر میں پورا ڈھانچہ نظر آ رہا ہے؟',
      headerText: 'ڈھانچے کا معائنہ کریں',
    },
  },
  updatePrompt: {
    forceUpdate: {
      title: 'اپ ڈیٹ ضروری ہے',
      description:
        'براہ کرم Velkaro کا استعمال جاری رکھنے کے لیے تازہ ترین ورژن پر اپ ڈیٹ کریں اور نئی خصوصیات اور بہتریوں سے فائدہ اٹھائیں۔',
    },
    recommendedUpdate: {
      title: 'اپ ڈیٹ دستیاب ہے',
      description:
        'تازہ ترین خصوصیات اور بہتریوں کے لیے ابھی اپ ڈیٹ کریں۔ کیا آپ آگے بڑھنا چاہتے ہیں؟',
    },
    buttons: {
      updateNow: 'ابھی اپ ڈیٹ کریں',
      notNow: 'ابھی نہیں',
    },
  },
  rentalPhotoCapture: {
    requestingPermission: 'کیمرے کی اجازت مانگی جا رہی ہے...',
    permissionRequired: 'تصویر لینے کے لیے کیمرے کی اجازت درکار ہے۔',
    grantPermission: 'اجازت دیں',
    frameInstruction: 'پوری کایاک اور بند لاک کو فریم کے اندر رکھیں۔',
    proofText: 'یہ تصویر چیز کی حالت کے ثبوت کے طور پر محفوظ ہو گی۔',
    headerText: 'تصویر لیں',
    buttons: {
      confirm: 'تصدیق کریں',
      retake: 'دوبارہ لیں',
    },
  },
  topHardwareMap: {
    currentLocation: 'موجودہ مقام',
    hardwareNumber: 'آلہ #{{number}}',
    routeStart: 'آغاز: {{name}}',
    routeEnd: 'اختتام: {{name}}',
    routeInfoTitle: 'راستے کی معلومات',
    distanceTraveled: 'طے شدہ فاصلہ: {{distance}} کلومیٹر',
    defaultRouteName: 'راستہ {{number}}',
  },
  hardware: {
    bluetoothRequired: 'بلوٹوتھ کی اجازت درکار ہے',
    bluetoothRequiredMessage:
      'اس رینٹل میں آلے کا لاک کھولنے کے لیے بلوٹوتھ درکار ہے۔ جاری رکھنے کے لیے براہ کرم اپنے فون کی سیٹنگز میں بلوٹوتھ کی اجازت آن کریں۔',
    goToSettings: 'سیٹنگز میں جائیں',
    invalidPaymentMethod: 'ادائیگی کا طریقہ درست نہیں',
    selectValidPaymentMethod: 'براہ کرم ادائیگی کا درست طریقہ منتخب کریں۔',
    useDifferentCard: 'دوسرا کارڈ استعمال کریں',
    selectPaymentMethod: 'ادائیگی کا طریقہ منتخب کریں',
    currentlyInUse: 'اس وقت زیر استعمال ہے',
    membershipSelected: 'رکنیت منتخب ہو گئی۔',
    confirmSubscribeAndRent: "تصدیق کے لیے 'کرائے پر لیں اور رکن بنیں' دبائیں۔",
    failedToStartTracking:
      'مقام کی ٹریکنگ شروع نہیں ہو سکی۔ براہ کرم یقینی بنائیں کہ مقام کی سروسز آن ہیں اور دوبارہ کوشش کریں۔',
  },
};
