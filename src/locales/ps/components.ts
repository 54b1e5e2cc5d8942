/*
 * Supplies the Pashto text for the app's reusable interface parts: location, camera and Bluetooth
 * prompts, navigation, QR scanning, the rental card and receipt, damage reports, update prompts
 * and the route map. It is one constant object with no logic, so callers reach a text by its key
 * path, such as rental.receipt.tax. Texts with double-brace names, like {{device}} or
 * {{distance}}, are patterns that need those values filled in before display. The schema import is
 * type-only and vanishes at build time, so loading this module pulls in nothing else. The
 * Portuguese components module uses the same key paths, which lets one lookup serve both
 * languages.
 */
import type { Translation } from '../schema';

/**
 * The annotation checks this literal against the schema, so keys keep their exact spelling,
 * including rentandsuscribe and the capital M in MembershipDiscount. In '${{amount}}' the dollar
 * sign is plain text because the quotes are ordinary: amount 15 reads $15, while backticks would
 * turn it into a JavaScript expression. Keep the trailing spaces in memberPerks and freeHours,
 * which separate them from text placed after them. hardware.confirmSubscribeAndRent quotes the
 * label in rental.start.rentandsuscribe, so change both together. distanceTraveled has the
 * kilometre unit written in, so distance must already be in kilometres. The two free hours in
 * free2HoursGuestPass are fixed text, unlike {{hours}}.
 */
export const components: Translation['components'] = {
  permissions: {
    location: {
      title: 'موقعیت ته لاسرسی اړین دی',
      description: 'د کرایې د دوام لپاره د وسیلې په امستنو کې Velkaro ته د موقعیت اجازه ورکړئ.',
      openSettings: 'امستنې پرانیزئ',
      androidStep1: "د اپ په امستنو کې 'اجازې' کېکاږئ",
      androidStep2: "'موقعیت' وټاکئ",
      androidStep3: "'تل اجازه ورکړئ' وټاکئ",
      deniedTitle: 'موقعیت ته لاسرسی رد شو',
      deniedDescription:
        'د خپلې کرایې ({{device}}) د دوام لپاره په امستنو کې موقعیت ته اجازه ورکړئ.',
      blockedTitle: 'موقعیت ته لاسرسی بند دی',
      blockedDescription:
        'موقعیت ته لاسرسی بند دی. د دوام لپاره یې د وسیلې په امستنو کې اجازه ورکړئ.',
      limitedTitle: 'موقعیت ته محدود لاسرسی',
      limitedDescription:
        "موږ د ټولې کرایې پر مهال موقعیت ته اړتیا لرو. 'تل' یا 'تل اجازه ورکړئ' وټاکئ.",
      allow: 'اجازه ورکړئ',
      tryAgain: 'بیا هڅه وکړئ',
      updateSettings: 'امستنې بدلې کړئ',
      continueWithLimited: 'له محدود لاسرسي سره دوام ورکړئ',
      iosStep1: 'د امستنو اپ پرانیزئ',
      iosStep2: "'Velkaro' وټاکئ",
      iosStep3: "'موقعیت' وټاکئ او بیا 'تل' غوره کړئ",
      androidBackgroundInstructions:
        "د دې لپاره چې سفر مو د اپ په شالید کې هم ثبت شي، 'تل اجازه ورکړئ' وټاکئ.",
    },
  },
  rentalCard: {
    endRental: 'کرایه پای ته ورسوئ',
  },
  bottomNav: {
    scan: 'سکن',
    home: 'کور',
    map: 'نقشه',
    account: 'حساب',
  },
  auth: {
    signIn: {
      insertPhone: 'د ټلیفون شمېره ولیکئ',
      smsCodeSent: 'هغه SMS کوډ ولیکئ چې ستاسو موبایل ته مو درولېږه',
      smsCodeReSendIn: 'SMS کوډ بیا لېږل کېږي',
      smsCodeReSend: 'SMS کوډ بیا ولېږئ',
      email: 'برېښنالیک',
      password: 'پټنوم',
      confirmPassword: 'پټنوم تایید کړئ',
      signUp: 'نوم لیکنه',
      alreadyHaveAccount: 'مخکې حساب لرئ؟',
      login: 'ننوتل',
    },
  },
  button: {
    cancel: 'لغوه',
    continueSMS: 'له SMS سره دوام ورکړئ',
    goBack: 'بېرته لاړ شئ',
    rateAndFinish: 'نمره ورکړئ او پای',
    purchase: 'پېرل',
    learnMore: 'نور معلومات',
    buyNow: 'اوس یې وپېرئ',
    continue: 'دوام ورکړئ',
    continueApple: 'له Apple سره دوام ورکړئ',
    continueGoogle: 'له Google سره دوام ورکړئ',
  },
  bottomHeader: {
    back: 'شاته',
    close: 'تړل',
  },
  cameraScanner: {
    lastRentalNotCharged: 'ستاسو د وروستۍ کرایې پیسې وا نه خیستل شوې',
    closed: 'تړلی',
    systemInHibernation: 'سیستم اوس د ژمني خوب په حالت کې دی.',
    requestingPermission: 'د کمرې اجازه غوښتل کېږي...',
    processingCode: 'کوډ پروسس کېږي...',
    cameraAccessRequired: 'کمرې ته لاسرسی اړین دی',
    cameraAccessDescription: 'اپ ستاسو کمرې ته اړتیا لري چې عکس یا ویډیو واخیستلای شئ.',
    cameraAccessDisabled: 'کمرې ته لاسرسی بند دی. د دوام لپاره یې په امستنو کې فعال کړئ.',
    openSettings: 'امستنې پرانیزئ',
    allowCameraAccess: 'کمرې ته اجازه ورکړئ',
    scanNewKayak: 'نوی کایاک سکن کړئ',
  },
  rentalDetailsLayout: {
    endingRental: 'کرایه پای ته رسېږي',
    retry: 'بیا هڅه وکړئ',
    cancel: 'لغوه',
    noDamage: 'زیان نشته',
    reportDamage: 'زیان راپور کړئ',
    continue: 'دوام ورکړئ',
  },
  rental: {
    start: {
      rentandsuscribe: 'کرایه او غړیتوب',
      rent: 'کرایه کړئ',
    },
    card: {
      active: 'فعاله',
      completed: 'بشپړه شوې',
      duration: 'موده:',
      startTime: 'د پیل وخت:',
      endTime: 'د پای وخت:',
    },
    rating: {
      success: 'نمره په بریالیتوب تازه شوه',
      error: 'نمره تازه نه شوه',
      rateAndFinish: 'نمره ورکړئ او پای',
    },
    receipt: {
      thankYou: 'مننه!',
      activity: 'فعالیت:',
      duration: 'موده:',
      usageSubtotal: 'د کارونې فرعي مجموعه:',
      tax: 'مالیه:',
      voucher: 'تخفیفي کوډ:',
      rate: 'بیه:',
      MembershipDiscount: 'غړیتوب:',
      totalAmount: 'ټوله اندازه:',
      startDate: 'د پیل نېټه:',
      endDate: 'د پای نېټه:',
      membershipPromo: {
        couldSave: 'تاسو به ${{amount}} سپمولي وای',
        memberPerks: 'د غړو له ګټو سره: ',
        freeHours: '{{hours}} ساعته وړیا. ',
        learnMore: 'نور معلومات',
        bonusCredit: 'د مېلمه پاس هم شامل دی',
        lastChance: 'په دې کرایه کې د ${{amount}} تخفیف وروستی فرصت',
        applyTowards: 'د دې کرایې لګښت د ۱ کال غړیتوب ته واړوئ',
        purchaseConfirmed: 'غړیتوب وپېرل شو. تاسو ${{amount}} وسپمول!',
        buyNow: 'د ${{price}}/کال غړیتوب اوس په ${{discountedPrice}} وپېرئ',
      },
    },
    toast: {
      error: {
        unlocking: 'سامان خلاص نه شو',
        applyingVoucher: 'د تخفیفي کوډ په پلي کولو کې تېروتنه',
        ending: 'د کرایې په پای ته رسولو کې تېروتنه',
        uploadingPhoto: 'د عکس په پورته کولو کې تېروتنه',
      },
      success: {
        unlocked: 'سامان خلاص شو',
        voucherApplied: 'تخفیفي کوډ پلي شو',
        voucherAppliedDesc: 'ستاسو تخفیفي کوډ په بریالیتوب پلي شو',
        rentalEnded: 'کرایه پای ته ورسېده',
      },
    },
  },
  membershipInfo: {
    loadingMemberships: 'غړیتوبونه پورته کېږي...',
    membership: 'غړیتوب:',
    or: 'یا',
  },
  membershipInfoDisplay: {
    free2HoursGuestPass: '۲ ساعته وړیا + د مېلمه پاس',
  },
  receiptHeader: {
    thankYouIconLabel: 'مننه',
  },
  voucher: {
    enterVoucherCode: 'دلته تخفیفي یا ډالۍ کوډ ولیکئ',
    apply: 'پلي کړئ',
  },
  damageReport: {
    toast: {
      endRental: {
        title: 'د بل کاروونکي د ساتنې لپاره مننه',
        message: 'ستاسو راپور له موږ سره مرسته کوي چې دا کایاک ترمیم ته ولېږو.',
      },
      startRental: {
        title: 'د زیانمن کایاک له امله بښنه غواړو',
        message: 'د راپور او د بل کرایه کوونکي د ساتنې لپاره مننه.',
      },
    },
    camera: {
      confirmButton: 'تایید',
      retakeButton: 'بیا واخلئ',
      notePlaceholder: 'زیان تشریح کړئ...',
      instructionText: 'کایاک واړوئ او د ټول بدن عکس یې واخلئ.',
      confirmationText: 'ایا په عکس کې ټول بدن ښکاري؟',
      headerText: 'بدن وګورئ',
    },
  },
  updatePrompt: {
    forceUpdate: {
      title: 'تازه کول اړین دي',
      description:
        'د Velkaro د کارولو د دوام لپاره وروستۍ نسخې ته تازه کړئ او له نویو ځانګړنو ګټه واخلئ.',
    },
    recommendedUpdate: {
      title: 'تازه نسخه شته',
      description: 'د نویو ځانګړنو او ښه والي لپاره اوس تازه کړئ. غواړئ دوام ورکړئ؟',
    },
    buttons: {
      updateNow: 'اوس تازه کړئ',
      notNow: 'اوس نه',
    },
  },
  rentalPhotoCapture: {
    requestingPermission: 'د کمرې اجازه غوښتل کېږي...',
    permissionRequired: 'د عکس اخیستو لپاره د کمرې اجازه اړینه ده.',
    grantPermission: 'اجازه ورکړئ',
    frameInstruction: 'ټول کایاک او تړلی قلف په چوکاټ کې راولئ.',
    proofText: 'دا عکس به د توکي د حالت د ثبوت په توګه وساتل شي.',
    headerText: 'عکس واخلئ',
    buttons: {
      confirm: 'تایید',
      retake: 'بیا واخلئ',
    },
  },
  topHardwareMap: {
    currentLocation: 'اوسنی موقعیت',
    hardwareNumber: 'سامان #{{number}}',
    routeStart: '{{name}} پیل',
    routeEnd: '{{name}} پای',
    routeInfoTitle: 'د لارې معلومات',
    distanceTraveled: 'وهل شوی واټن: {{distance}} کیلومتره',
    defaultRouteName: 'لاره {{number}}',
  },
  hardware: {
    bluetoothRequired: 'د بلوتوث اجازه اړینه ده',
    bluetoothRequiredMessage:
      'دا کرایه د سامان د خلاصولو لپاره بلوتوث ته اړتیا لري. د دوام لپاره د وسیلې په امستنو کې د بلوتوث اجازه فعاله کړئ.',
    goToSettings: 'امستنو ته لاړ شئ',
    invalidPaymentMethod: 'د تادیې لاره سمه نه ده',
    selectValidPaymentMethod: 'د تادیې سمه لاره وټاکئ.',
    useDifferentCard: 'بل کارډ وکاروئ',
    selectPaymentMethod: 'د تادیې لاره وټاکئ',
    currentlyInUse: 'اوس په کارونه کې',
    membershipSelected: 'غړیتوب وټاکل شو.',
    confirmSubscribeAndRent: "په 'کرایه او غړیتوب' یې تایید کړئ.",
    failedToStartTracking:
      'د موقعیت څارنه پیل نه شوه. ډاډ ترلاسه کړئ چې د موقعیت خدمتونه فعال دي او بیا هڅه وکړئ.',
  },
};
