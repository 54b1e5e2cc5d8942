/*
 * Supplies the Yiddish text for reusable interface parts: permission prompts, navigation, buttons,
 * the scanner, rental cards and receipts, damage reports, update prompts, the map and hardware
 * messages. Groups follow the part that shows them, so the same phrase can occur in several places
 * and is stored separately in each. Some strings are whole sentences, while others are fragments
 * or labels that need a value beside them. The object contains no logic, and its values are
 * written right to left with Latin tokens embedded, which an editor may display in a different
 * order from the stored one.
 */
import type { Translation } from '../schema';

/**
 * In strings such as ${{amount}} the dollar sign is literal and the token follows it, so amount 5
 * reads $5; switching those quotes to backticks would turn the text into a JavaScript expression.
 * memberPerks and freeHours end in a space that keeps them apart from following text, and
 * smsCodeReSendIn stops at "in", needing a time after it. distanceTraveled has kilometres written
 * in, so its value must be in that unit. Quoted option names must match their targets:
 * confirmSubscribeAndRent repeats the label in rental.start.rentandsuscribe, and
 * limitedDescription names both the iOS and Android choices from the permission steps. Keep token
 * names in Latin letters.
 */
export const components: Translation['components'] = {
  permissions: {
    location: {
      title: 'מע דאַרף צוטריט צום אָרט',
      description:
        'כּדי װײַטער צו דינגען, דערלױבט Velkaro צוטריט צום אָרט אין די אײַנשטעלונגען פֿונעם אַפּאַראַט.',
      openSettings: 'עפֿענען די אײַנשטעלונגען',
      androidStep1: "דריקט אױף 'דערלױבענישן' אין די אײַנשטעלונגען",
      androidStep2: "קלײַבט אױס 'אָרט'",
      androidStep3: "קלײַבט אױס 'אַלע מאָל דערלױבן'",
      deniedTitle: 'צוטריט צום אָרט אָפּגעזאָגט',
      deniedDescription:
        'כּדי װײַטער צו דינגען ({{device}}), דערלױבט צוטריט צום אָרט אין די אײַנשטעלונגען.',
      blockedTitle: 'צוטריט צום אָרט פֿאַרשפּאַרט',
      blockedDescription:
        'צוטריט צום אָרט איז פֿאַרשפּאַרט. דערלױבט אים אין די אײַנשטעלונגען פֿונעם אַפּאַראַט כּדי װײַטערצוגײן.',
      limitedTitle: 'באַגרענעצטער צוטריט צום אָרט',
      limitedDescription:
        "מיר דאַרפֿן צוטריט צום אָרט בעתן גאַנצן דינגען. קלײַבט אױס 'אַלע מאָל' אָדער 'אַלע מאָל דערלױבן'.",
      allow: 'דערלױבן',
      tryAgain: 'פּרוּװט נאָך אַ מאָל',
      updateSettings: 'ענדערן די אײַנשטעלונגען',
      continueWithLimited: 'װײַטער מיט באַגרענעצטן צוטריט',
      iosStep1: "עפֿנט די אַפּ 'אײַנשטעלונגען'",
      iosStep2: "קלײַבט אױס 'Velkaro'",
      iosStep3: "קלײַבט אױס 'אָרט' און דערנאָך 'אַלע מאָל'",
      androidBackgroundInstructions:
        "כּדי נאָכצוגײן אײַער רײַזע װען די אַפּ איז אין הינטערגרונט, קלײַבט אױס 'אַלע מאָל דערלױבן'.",
    },
  },
  rentalCard: {
    endRental: 'ענדיקן דאָס דינגען',
  },
  bottomNav: {
    scan: 'סקאַנירן',
    home: 'הײם',
    map: 'מאַפּע',
    account: 'קאָנטע',
  },
  auth: {
    signIn: {
      insertPhone: 'גיט אַרײַן אַ טעלעפֿאָן־נומער',
      smsCodeSent: 'גיט אַרײַן דעם SMS־קאָד װאָס מיר האָבן געשיקט אױף אײַער טעלעפֿאָן',
      smsCodeReSendIn: 'שיקן דעם SMS־קאָד נאָך אַ מאָל אין',
      smsCodeReSend: 'שיקן דעם SMS־קאָד נאָך אַ מאָל',
      email: 'בליצפּאָסט',
      password: 'פּאַראָל',
      confirmPassword: 'באַשטעטיקט דעם פּאַראָל',
      signUp: 'זיך אײַנשרײַבן',
      alreadyHaveAccount: 'האָט איר שױן אַ קאָנטע?',
      login: 'אַרײַנלאָגירן',
    },
  },
  button: {
    cancel: 'אָפּזאָגן',
    continueSMS: 'װײַטער מיט SMS',
    goBack: 'צוריקגײן',
    rateAndFinish: 'שאַצן און ענדיקן',
    purchase: 'קױפֿן',
    learnMore: 'מער אינפֿאָרמאַציע',
    buyNow: 'קױפֿן איצט',
    continue: 'װײַטער',
    continueApple: 'װײַטער מיט Apple',
    continueGoogle: 'װײַטער מיט Google',
  },
  bottomHeader: {
    back: 'צוריק',
    close: 'פֿאַרמאַכן',
  },
  cameraScanner: {
    lastRentalNotCharged: 'פֿאַרן לעצטן דינגען האָט מען אײַך נישט גערעכנט',
    closed: 'פֿאַרמאַכט',
    systemInHibernation: 'די סיסטעם שלאָפֿט איצט איבערן װינטער.',
    requestingPermission: 'מע בעט אַ דערלױבעניש פֿאַר דער קאַמערע...',
    processingCode: 'מע באַאַרבעט דעם קאָד...',
    cameraAccessRequired: 'מע דאַרף צוטריט צו דער קאַמערע',
    cameraAccessDescription:
      'די אַפּ דאַרף צוטריט צו אײַער קאַמערע כּדי איר זאָלט קענען מאַכן אַ בילד אָדער װידעאָ.',
    cameraAccessDisabled:
      'צוטריט צו דער קאַמערע איז אױסגעלאָשן. צינדט אים אָן אין די אײַנשטעלונגען כּדי װײַטערצוגײן.',
    openSettings: 'עפֿענען די אײַנשטעלונגען',
    allowCameraAccess: 'דערלױבן צוטריט צו דער קאַמערע',
    scanNewKayak: 'סקאַנירט אַ נײַעם קײַאַק',
  },
  rentalDetailsLayout: {
    endingRental: 'דאָס דינגען ענדיקט זיך',
    retry: 'נאָך אַ מאָל',
    cancel: 'אָפּזאָגן',
    noDamage: 'קײן שאָדן',
    reportDamage: 'מעלדן אַ שאָדן',
    continue: 'װײַטער',
  },
  rental: {
    start: {
      rentandsuscribe: 'דינגען און אַבאָנירן',
      rent: 'דינגען',
    },
    card: {
      active: 'אַקטיװ',
      completed: 'געענדיקט',
      duration: 'געדױער:',
      startTime: 'אָנהײב:',
      endTime: 'סוף:',
    },
    rating: {
      success: 'די שאַצונג איז דערנײַט',
      error: 'די שאַצונג האָט זיך נישט געלאָזט דערנײַען',
      rateAndFinish: 'שאַצן און ענדיקן',
    },
    receipt: {
      thankYou: 'אַ דאַנק!',
      activity: 'טעטיקײט:',
      duration: 'געדױער:',
      usageSubtotal: 'צװישנסומע פֿאַרן ניצן:',
      tax: 'שטײַער:',
      voucher: 'קופּאָן:',
      rate: 'טאַריף:',
      MembershipDiscount: 'מיטגלידערשאַפֿט:',
      totalAmount: 'סך־הכּל:',
      startDate: 'אָנהײב־דאַטע:',
      endDate: 'סוף־דאַטע:',
      membershipPromo: {
        couldSave: 'איר װאָלט געקענט אײַנשפּאָרן ${{amount}}',
        memberPerks: 'מיט די מעלות פֿאַר מיטגלידער: ',
        freeHours: '{{hours}} שעה אומזיסט. ',
        learnMore: 'מער אינפֿאָרמאַציע',
        bonusCredit: 'אַ גאַסט־צעטל איז אַרײַנגערעכנט',
        lastChance: 'די לעצטע געלעגנהײט פֿאַר ${{amount}} הנחה אױף דעם דינגען',
        applyTowards: 'רעכנט אַרײַן דעם פּרײַז פֿון דעם דינגען אין אַ מיטגלידערשאַפֿט פֿאַר 1 יאָר',
        purchaseConfirmed: 'די מיטגלידערשאַפֿט איז געקױפֿט. איר האָט אײַנגעשפּאָרט ${{amount}}!',
        buyNow: 'קױפֿט איצט די מיטגלידערשאַפֿט פֿון ${{price}}/יאָר פֿאַר ${{discountedPrice}}',
      },
    },
    toast: {
      error: {
        unlocking: 'מע האָט נישט געקענט עפֿענען',
        applyingVoucher: 'אַ גרײַז בײַם ניצן דעם קופּאָן',
        ending: 'אַ גרײַז בײַם ענדיקן דאָס דינגען',
        uploadingPhoto: 'אַ גרײַז בײַם אַרױפֿלאָדן דאָס בילד',
      },
      success: {
        unlocked: 'געעפֿנט',
        voucherApplied: 'דער קופּאָן איז גענוצט',
        voucherAppliedDesc: 'אײַער קופּאָן איז גענוצט געװאָרן',
        rentalEnded: 'דאָס דינגען איז געענדיקט',
      },
    },
  },
  membershipInfo: {
    loadingMemberships: 'מע לאָדט די מיטגלידערשאַפֿטן...',
    membership: 'מיטגלידערשאַפֿט:',
    or: 'אָדער',
  },
  membershipInfoDisplay: {
    free2HoursGuestPass: '2 שעה אומזיסט + גאַסט־צעטל',
  },
  receiptHeader: {
    thankYouIconLabel: 'אַ דאַנק',
  },
  voucher: {
    enterVoucherCode: 'גיט דאָ אַרײַן אַ קופּאָן־ אָדער מתּנה־קאָד',
    apply: 'ניצן',
  },
  damageReport: {
    toast: {
      endRental: {
        title: 'אַ דאַנק װאָס איר היט אָפּ דעם קומעדיקן ניצער',
        message: 'אײַער מעלדונג העלפֿט אונדז צו שיקן דעם קײַאַק אױף פֿאַרריכטונג.',
      },
      startRental: {
        title: 'עס טוט אונדז באַנג װאָס דער קײַאַק איז צעבראָכן',
        message: 'אַ דאַנק פֿאַרן מעלדן און אָפּהיטן דעם קומעדיקן דינגער.',
      },
    },
    camera: {
      confirmButton: 'באַשטעטיקן',
      retakeButton: 'נאָך אַ מאָל',
      notePlaceholder: 'באַשרײַבט דעם שאָדן...',
      instructionText: 'קערט איבער דעם קײַאַק און מאַכט אַ בילד פֿונעם גאַנצן קאָרפּוס.',
      confirmationText: 'װײַזט דאָס בילד דעם גאַנצן קאָרפּוס?',
      headerText: 'קוקט איבער דעם קאָרפּוס',
    },
  },
  updatePrompt: {
    forceUpdate: {
      title: 'מע דאַרף דערנײַען',
      description:
        'כּדי װײַטער צו ניצן Velkaro, דערנײַט צו דער לעצטער װערסיע און האָט הנאה פֿון די נײַע מעגלעכקײטן און פֿאַרבעסערונגען.',
    },
    recommendedUpdate: {
      title: 'אַ דערנײַונג איז פֿאַראַן',
      description: 'דערנײַט איצט פֿאַר די נײַע מעגלעכקײטן און פֿאַרבעסערונגען. װילט איר װײַטערגײן?',
    },
    buttons: {
      updateNow: 'דערנײַען איצט',
      notNow: 'נישט איצט',
    },
  },
  rentalPhotoCapture: {
    requestingPermission: 'מע בעט אַ דערלױבעניש פֿאַר דער קאַמערע...',
    permissionRequired: 'כּדי צו מאַכן אַ בילד דאַרף מען אַ דערלױבעניש פֿאַר דער קאַמערע.',
    grantPermission: 'געבן אַ דערלױבעניש',
    frameInstruction: 'שטעלט דעם גאַנצן קײַאַק און דעם פֿאַרשלאָסענעם שלאָס אין דער ראַם.',
    proofText: 'דאָס בילד װערט אָפּגעהיט װי אַ באַװײַז פֿונעם צושטאַנד.',
    headerText: 'מאַכט אַ בילד',
    buttons: {
      confirm: 'באַשטעטיקן',
      retake: 'נאָך אַ מאָל',
    },
  },
  topHardwareMap: {
    currentLocation: 'איצטיקער אָרט',
    hardwareNumber: 'אַפּאַראַט #{{number}}',
    routeStart: '{{name}} אָנהײב',
    routeEnd: '{{name}} סוף',
    routeInfoTitle: 'אינפֿאָרמאַציע װעגן דעם װעג',
    distanceTraveled: 'געפֿאָרענער מהלך: {{distance}} ק״מ',
    defaultRouteName: 'װעג {{number}}',
  },
  hardware: {
    bluetoothRequired: 'מע דאַרף אַ דערלױבעניש פֿאַר Bluetooth',
    bluetoothRequiredMessage:
      'דאָס דינגען דאַרף Bluetooth כּדי צו עפֿענען דעם אַפּאַראַט. צינדט אָן די דערלױבענישן פֿאַר Bluetooth אין די אײַנשטעלונגען כּדי װײַטערצוגײן.',
    goToSettings: 'צו די אײַנשטעלונגען',
    invalidPaymentMethod: 'דער צאָל־אופֿן איז נישט גילטיק',
    selectValidPaymentMethod: 'קלײַבט אױס אַ גילטיקן צאָל־אופֿן.',
    useDifferentCard: 'ניצן אַן אַנדער קאַרטל',
    selectPaymentMethod: 'אױסקלײַבן אַ צאָל־אופֿן',
    currentlyInUse: 'איצט אין באַניץ',
    membershipSelected: 'די מיטגלידערשאַפֿט איז אױסגעקליבן.',
    confirmSubscribeAndRent: "באַשטעטיקט מיט 'דינגען און אַבאָנירן'.",
    failedToStartTracking:
      'מע האָט נישט געקענט אָנהײבן נאָכצוגײן דעם אָרט. זיכערט אַז די אָרט־דינסטן זײַנען אָנגעצונדן און פּרוּװט נאָך אַ מאָל.',
  },
};
