/*
 * Supplies the Persian wording for interface pieces such as permission prompts, sign-in fields,
 * the camera scanner, rental cards and receipts, toasts and update prompts. It holds no logic: the
 * nesting is the address of a text, so a lookup such as rental.receipt.tax ends at one string. The
 * schema import is type-only and is erased when compiled, which leaves a plain object at run time.
 * Names in double braces are slots whose values come from the code that displays the text, so they
 * must stay in Latin letters, spelled as they are, while the words around them may move.
 */
import type { Translation } from '../schema';

/**
 * The indexed type ties this object to the schema's components branch, so an undeclared key or a
 * missing required one fails type checking. Keep the dollar strings in ordinary quotes: with
 * amount 5, '${{amount}}' reads $5, but in backticks the same characters would become a JavaScript
 * template expression. memberPerks and freeHours end in a space so that text placed right after
 * them does not run into them. confirmSubscribeAndRent quotes the label in
 * rental.start.rentandsuscribe, so the two must change together. Many Persian words contain an
 * invisible zero-width non-joiner, which retyping or stripping can lose.
 */
export const components: Translation['components'] = {
  permissions: {
    location: {
      title: 'دسترسی به موقعیت مکانی لازم است',
      description:
        'برای ادامهٔ اجاره، در تنظیمات دستگاه به Velkaro اجازهٔ دسترسی به موقعیت مکانی بدهید.',
      openSettings: 'باز کردن تنظیمات',
      androidStep1: "در تنظیمات برنامه روی 'اجازه‌ها' بزنید",
      androidStep2: "'مکان' را انتخاب کنید",
      androidStep3: "گزینهٔ 'همیشه مجاز' را انتخاب کنید",
      deniedTitle: 'دسترسی به موقعیت مکانی رد شد',
      deniedDescription:
        'برای ادامهٔ اجارهٔ {{device}}، لطفاً در تنظیمات اجازهٔ دسترسی به موقعیت مکانی بدهید.',
      blockedTitle: 'دسترسی به موقعیت مکانی مسدود است',
      blockedDescription:
        'دسترسی به موقعیت مکانی مسدود است. لطفاً برای ادامه، در تنظیمات دستگاه آن را مجاز کنید.',
      limitedTitle: 'دسترسی محدود به موقعیت مکانی',
      limitedDescription:
        "در تمام مدت اجاره به موقعیت مکانی شما نیاز داریم. لطفاً 'همیشه' یا 'همیشه مجاز باشد' را انتخاب کنید.",
      allow: 'اجازه دادن',
      tryAgain: 'تلاش دوباره',
      updateSettings: 'تغییر تنظیمات',
      continueWithLimited: 'ادامه با دسترسی محدود',
      iosStep1: 'برنامهٔ تنظیمات را باز کنید',
      iosStep2: "برنامهٔ 'Velkaro' را انتخاب کنید",
      iosStep3: "وارد 'مکان' شوید و 'همیشه' را انتخاب کنید",
      androidBackgroundInstructions:
        "برای دنبال کردن سفرتان هنگامی که برنامه در پس‌زمینه است، 'همیشه مجاز' را انتخاب کنید.",
    },
  },
  rentalCard: {
    endRental: 'پایان اجاره',
  },
  bottomNav: {
    scan: 'اسکن',
    home: 'خانه',
    map: 'نقشه',
    account: 'حساب',
  },
  auth: {
    signIn: {
      insertPhone: 'شماره تلفن را وارد کنید',
      smsCodeSent: 'لطفاً کد SMS را که به تلفن همراهتان فرستادیم وارد کنید',
      smsCodeReSendIn: 'ارسال دوبارهٔ کد SMS',
      smsCodeReSend: 'ارسال دوبارهٔ کد SMS',
      email: 'ایمیل',
      password: 'گذرواژه',
      confirmPassword: 'تأیید گذرواژه',
      signUp: 'ثبت‌نام',
      alreadyHaveAccount: 'از قبل حساب دارید؟',
      login: 'ورود',
    },
  },
  button: {
    cancel: 'لغو',
    continueSMS: 'ادامه با SMS',
    goBack: 'بازگشت',
    rateAndFinish: 'امتیاز دهید و تمام کنید',
    purchase: 'خرید',
    learnMore: 'بیشتر بدانید',
    buyNow: 'اکنون بخرید',
    continue: 'ادامه',
    continueApple: 'ادامه با Apple',
    continueGoogle: 'ادامه با Google',
  },
  bottomHeader: {
    back: 'بازگشت',
    close: 'بستن',
  },
  cameraScanner: {
    lastRentalNotCharged: 'بابت آخرین اجاره هزینه‌ای از شما دریافت نشد',
    closed: 'بسته است',
    systemInHibernation: 'سیستم در حال حاضر در حالت خواب است.',
    requestingPermission: 'در حال درخواست اجازهٔ دوربین...',
    processingCode: 'در حال پردازش کد...',
    cameraAccessRequired: 'دسترسی به دوربین لازم است',
    cameraAccessDescription:
      'برای اینکه بتوانید عکس یا ویدیو بگیرید، برنامه به دسترسی به دوربین نیاز دارد.',
    cameraAccessDisabled:
      'دسترسی به دوربین غیرفعال است. لطفاً برای ادامه، آن را در تنظیمات فعال کنید.',
    openSettings: 'باز کردن تنظیمات',
    allowCameraAccess: 'اجازهٔ دسترسی به دوربین',
    scanNewKayak: 'کایاک جدیدی اسکن کنید',
  },
  rentalDetailsLayout: {
    endingRental: 'در حال پایان دادن به اجاره',
    retry: 'تلاش دوباره',
    cancel: 'لغو',
    noDamage: 'بدون آسیب',
    reportDamage: 'گزارش آسیب',
    continue: 'ادامه',
  },
  rental: {
    start: {
      rentandsuscribe: 'اجاره و اشتراک',
      rent: 'اجاره',
    },
    card: {
      active: 'فعال',
      completed: 'پایان‌یافته',
      duration: 'مدت:',
      startTime: 'زمان شروع:',
      endTime: 'زمان پایان:',
    },
    rating: {
      success: 'امتیاز با موفقیت به‌روزرسانی شد',
      error: 'به‌روزرسانی امتیاز ممکن نشد',
      rateAndFinish: 'امتیاز دهید و تمام کنید',
    },
    receipt: {
      thankYou: 'سپاسگزاریم!',
      activity: 'فعالیت:',
      duration: 'مدت:',
      usageSubtotal: 'جمع جزء استفاده:',
      tax: 'مالیات:',
      voucher: 'کوپن:',
      rate: 'نرخ:',
      MembershipDiscount: 'عضویت:',
      totalAmount: 'مبلغ کل:',
      startDate: 'تاریخ شروع:',
      endDate: 'تاریخ پایان:',
      membershipPromo: {
        couldSave: 'می‌توانستید ${{amount}} صرفه‌جویی کنید',
        memberPerks: 'با مزایای اعضا: ',
        freeHours: '{{hours}} ساعت رایگان. ',
        learnMore: 'بیشتر بدانید',
        bonusCredit: 'شامل کارت مهمان اضافی',
        lastChance: 'آخرین فرصت برای گرفتن ${{amount}} تخفیف روی این اجاره',
        applyTowards: 'هزینهٔ این اجاره را از بهای عضویت 1 ساله کم کنید',
        purchaseConfirmed: 'عضویت خریداری شد. ${{amount}} صرفه‌جویی کردید!',
        buyNow: 'عضویت ${{price}}/سال را اکنون با ${{discountedPrice}} بخرید',
      },
    },
    toast: {
      error: {
        unlocking: 'باز کردن قفل دستگاه ممکن نشد',
        applyingVoucher: 'اعمال کوپن ممکن نشد',
        ending: 'پایان دادن به اجاره ممکن نشد',
        uploadingPhoto: 'بارگذاری عکس ممکن نشد',
      },
      success: {
        unlocked: 'قفل دستگاه باز شد',
        voucherApplied: 'کوپن اعمال شد',
        voucherAppliedDesc: 'کوپن شما با موفقیت اعمال شد',
        rentalEnded: 'اجاره پایان یافت',
      },
    },
  },
  membershipInfo: {
    loadingMemberships: 'در حال بارگذاری عضویت‌ها...',
    membership: 'عضویت:',
    or: 'یا',
  },
  membershipInfoDisplay: {
    free2HoursGuestPass: '2 ساعت رایگان + کارت مهمان',
  },
  receiptHeader: {
    thankYouIconLabel: 'سپاسگزاریم',
  },
  voucher: {
    enterVoucherCode: 'کد کوپن یا هدیه را اینجا وارد کنید',
    apply: 'اعمال',
  },
  damageReport: {
    toast: {
      endRental: {
        title: 'سپاس که کاربر بعدی را ایمن نگه می‌دارید',
        message: 'گزارش شما به ما کمک می‌کند این کایاک را برای تعمیر بفرستیم.',
      },
      startRental: {
        title: 'بابت کایاک آسیب‌دیده متأسفیم',
        message: 'سپاس که گزارش دادید و اجاره‌کنندهٔ بعدی را ایمن نگه می‌دارید.',
      },
    },
    camera: {
      confirmButton: 'تأیید',
      retakeButton: 'عکس دوباره',
      notePlaceholder: 'آسیب را شرح دهید...',
      instructionText: 'کایاک را برگردانید و از تمام بدنه عکس بگیرید.',
      confirmationText: 'آیا تمام بدنه در عکس دیده می‌شود؟',
      headerText: 'بدنه را بررسی کنید',
    },
  },
  updatePrompt: {
    forceUpdate: {
      title: 'به‌روزرسانی لازم است',
      description:
        'برای ادامهٔ استفاده از Velkaro، لطفاً به آخرین نسخه به‌روزرسانی کنید و از تازه‌ترین ویژگی‌ها و بهبودها بهره ببرید.',
    },
    recommendedUpdate: {
      title: 'به‌روزرسانی موجود است',
      description:
        'برای دسترسی به تازه‌ترین ویژگی‌ها و بهبودها، اکنون به‌روزرسانی کنید. ادامه می‌دهید؟',
    },
    buttons: {
      updateNow: 'به‌روزرسانی',
      notNow: 'اکنون نه',
    },
  },
  rentalPhotoCapture: {
    requestingPermission: 'در حال درخواست اجازهٔ دوربین...',
    permissionRequired: 'برای گرفتن عکس، اجازهٔ دوربین لازم است.',
    grantPermission: 'اجازه دادن',
    frameInstruction: 'تمام کایاک و قفل بسته را داخل کادر قرار دهید.',
    proofText: 'این عکس به‌عنوان مدرک وضعیت وسیله نگهداری می‌شود.',
    headerText: 'عکس بگیرید',
    buttons: {
      confirm: 'تأیید',
      retake: 'عکس دوباره',
    },
  },
  topHardwareMap: {
    currentLocation: 'موقعیت فعلی',
    hardwareNumber: 'دستگاه #{{number}}',
    routeStart: 'شروع {{name}}',
    routeEnd: 'پایان {{name}}',
    routeInfoTitle: 'اطلاعات مسیر',
    distanceTraveled: 'مسافت طی‌شده: {{distance}} کیلومتر',
    defaultRouteName: 'مسیر {{number}}',
  },
  hardware: {
    bluetoothRequired: 'اجازهٔ بلوتوث لازم است',
    bluetoothRequiredMessage:
      'در این اجاره، باز کردن قفل دستگاه به بلوتوث نیاز دارد. لطفاً برای ادامه، مجوزهای بلوتوث را در تنظیمات دستگاه فعال کنید.',
    goToSettings: 'رفتن به تنظیمات',
    invalidPaymentMethod: 'روش پرداخت نامعتبر است',
    selectValidPaymentMethod: 'لطفاً یک روش پرداخت معتبر انتخاب کنید.',
    useDifferentCard: 'استفاده از کارت دیگر',
    selectPaymentMethod: 'انتخاب روش پرداخت',
    currentlyInUse: 'در حال استفاده',
    membershipSelected: 'عضویت انتخاب شد.',
    confirmSubscribeAndRent: 'با دکمهٔ اجاره و اشتراک تأیید کنید.',
    failedToStartTracking:
      'ردیابی موقعیت مکانی شروع نشد. لطفاً مطمئن شوید که خدمات مکان فعال است و دوباره تلاش کنید.',
  },
};
