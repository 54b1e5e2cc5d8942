/*
 * Collects the Welsh text for reusable interface parts such as permission prompts, navigation,
 * buttons, the camera scanner, rental cards, receipts, the map and update prompts. It is a single
 * static object grouped by the part that shows the text, so the same phrase can appear under
 * several groups and each copy is edited separately. Some strings are complete sentences, while
 * others are fragments or labels meant to stand beside a value. Values known only at run time,
 * such as prices, distances and route names, enter through named double-brace placeholders.
 */
import type { Translation } from '../schema';

/**
 * In strings like '${{amount}}' the dollar sign is literal text before a placeholder: amount 10
 * shows as $10. Keep ordinary quotes, because backticks would make JavaScript evaluate the braces
 * itself. The trailing spaces in memberPerks and freeHours separate them from text that follows,
 * and receipt labels already carry their colon. distanceTraveled prints "km" without converting,
 * so its value must be in kilometres. Permission steps quote system setting names; 'Caniatáu bob
 * amser' occurs in androidStep3, limitedDescription and androidBackgroundInstructions and should
 * stay identical. Likewise confirmSubscribeAndRent quotes the label in
 * rental.start.rentandsuscribe, so rename both together.
 */
export const components: Translation['components'] = {
  permissions: {
    location: {
      title: 'Angen mynediad at leoliad',
      description:
        "I barhau â'r llogi, caniatewch fynediad at leoliad i Velkaro VEXO yng ngosodiadau eich dyfais.",
      openSettings: 'Agor Gosodiadau',
      androidStep1: "Tapiwch 'Caniatadau' yng ngosodiadau'r ap",
      androidStep2: "Dewiswch 'Lleoliad'",
      androidStep3: "Dewiswch 'Caniatáu bob amser'",
      deniedTitle: 'Gwrthodwyd Mynediad at Leoliad',
      deniedDescription:
        "I barhau â'r llogi ({{device}}), caniatewch fynediad at leoliad yn eich gosodiadau.",
      blockedTitle: "Mynediad at Leoliad wedi'i Rwystro",
      blockedDescription:
        "Mae mynediad at leoliad wedi'i rwystro. Caniatewch ef yng ngosodiadau eich dyfais i barhau.",
      limitedTitle: 'Mynediad Cyfyngedig at Leoliad',
      limitedDescription:
        "Mae angen mynediad at leoliad arnom drwy gydol y llogi. Dewiswch 'Bob amser' neu 'Caniatáu bob amser'.",
      allow: 'Caniatáu',
      tryAgain: 'Ceisio Eto',
      updateSettings: 'Newid Gosodiadau',
      continueWithLimited: 'Parhau â Mynediad Cyfyngedig',
      iosStep1: 'Agorwch yr ap Gosodiadau',
      iosStep2: "Dewiswch 'Velkaro VEXO'",
      iosStep3: "Dewiswch 'Lleoliad' ac yna 'Bob amser'",
      androidBackgroundInstructions:
        "I olrhain eich taith tra bo'r ap yn y cefndir, dewiswch 'Caniatáu bob amser'.",
    },
  },
  rentalCard: {
    endRental: 'Gorffen llogi',
  },
  bottomNav: {
    scan: 'Sganio',
    home: 'Hafan',
    map: 'Map',
    account: 'Cyfrif',
  },
  auth: {
    signIn: {
      insertPhone: 'Rhowch rif ffôn',
      smsCodeSent: "Rhowch y cod SMS a anfonwyd i'ch ffôn",
      smsCodeReSendIn: 'Ail-anfon y cod SMS ymhen',
      smsCodeReSend: 'Ail-anfon y cod SMS',
      email: 'E-bost',
      password: 'Cyfrinair',
      confirmPassword: "Cadarnhau'r Cyfrinair",
      signUp: 'Cofrestru',
      alreadyHaveAccount: 'Oes gennych gyfrif eisoes?',
      login: 'Mewngofnodi',
    },
  },
  button: {
    cancel: 'Canslo',
    continueSMS: 'Parhau gyda SMS',
    goBack: 'Mynd yn ôl',
    rateAndFinish: 'Sgorio a Gorffen',
    purchase: 'Prynu',
    learnMore: 'Dysgu mwy',
    buyNow: 'Prynu Nawr',
    continue: 'Parhau',
    continueApple: 'Parhau gydag Apple',
    continueGoogle: 'Parhau gyda Google',
  },
  bottomHeader: {
    back: 'Yn ôl',
    close: 'Cau',
  },
  cameraScanner: {
    lastRentalNotCharged: 'Ni chodwyd tâl am eich llogi diwethaf',
    closed: 'Ar gau',
    systemInHibernation: "Mae'r system ar hyn o bryd yn gaeafgysgu.",
    requestingPermission: "Gofyn am ganiatâd i'r camera...",
    processingCode: "Prosesu'r cod...",
    cameraAccessRequired: 'Angen mynediad at y camera',
    cameraAccessDescription:
      'Mae angen mynediad at eich camera ar yr ap er mwyn i chi allu tynnu llun neu fideo.',
    cameraAccessDisabled:
      "Mae mynediad at y camera wedi'i ddiffodd. Trowch ef ymlaen yn y Gosodiadau i barhau.",
    openSettings: 'Agor Gosodiadau',
    allowCameraAccess: 'Caniatáu mynediad at y camera',
    scanNewKayak: 'Sganio caiac newydd',
  },
  rentalDetailsLayout: {
    endingRental: 'Gorffen y llogi',
    retry: 'Ceisio eto',
    cancel: 'Canslo',
    noDamage: 'Dim difrod',
    reportDamage: 'Rhoi gwybod am ddifrod',
    continue: 'Parhau',
  },
  rental: {
    start: {
      rentandsuscribe: 'Llogi a thanysgrifio',
      rent: 'Llogi',
    },
    card: {
      active: 'Yn weithredol',
      completed: 'Wedi gorffen',
      duration: 'Hyd:',
      startTime: 'Amser Dechrau:',
      endTime: 'Amser Gorffen:',
    },
    rating: {
      success: 'Diweddarwyd y sgôr yn llwyddiannus',
      error: "Methwyd â diweddaru'r sgôr",
      rateAndFinish: 'Sgorio a gorffen',
    },
    receipt: {
      thankYou: 'Diolch!',
      activity: 'Gweithgaredd:',
      duration: 'Hyd:',
      usageSubtotal: 'Is-gyfanswm defnydd:',
      tax: 'Treth:',
      voucher: 'Taleb:',
      rate: 'Cyfradd:',
      MembershipDiscount: 'Aelodaeth:',
      totalAmount: 'Cyfanswm:',
      startDate: 'Dyddiad Dechrau:',
      endDate: 'Dyddiad Gorffen:',
      membershipPromo: {
        couldSave: 'Gallech fod wedi arbed ${{amount}}',
        memberPerks: 'gyda manteision aelodau: ',
        freeHours: '{{hours}} awr AM DDIM. ',
        learnMore: 'Dysgu Mwy',
        bonusCredit: "Tocyn gwestai wedi'i gynnwys",
        lastChance: 'Cyfle olaf i gael ${{amount}} ODDI AR y llogi hwn',
        applyTowards: 'Defnyddiwch gost y llogi hwn tuag at aelodaeth blwyddyn',
        purchaseConfirmed: 'Prynwyd yr aelodaeth. Rydych wedi arbed ${{amount}}!',
        buyNow: 'Prynwch yr aelodaeth ${{price}}/blwyddyn nawr am ${{discountedPrice}}',
      },
    },
    toast: {
      error: {
        unlocking: "Methwyd â datgloi'r offer",
        applyingVoucher: "Gwall wrth ddefnyddio'r daleb",
        ending: "Gwall wrth ddod â'r llogi i ben",
        uploadingPhoto: "Gwall wrth uwchlwytho'r llun",
      },
      success: {
        unlocked: "Offer wedi'i ddatgloi",
        voucherApplied: 'Defnyddiwyd y daleb',
        voucherAppliedDesc: 'Defnyddiwyd eich taleb yn llwyddiannus',
        rentalEnded: 'Daeth y llogi i ben',
      },
    },
  },
  membershipInfo: {
    loadingMemberships: 'Llwytho aelodaethau...',
    membership: 'AELODAETH:',
    or: 'NEU',
  },
  membershipInfoDisplay: {
    free2HoursGuestPass: '2 awr am ddim + tocyn gwestai',
  },
  receiptHeader: {
    thankYouIconLabel: 'Diolch',
  },
  voucher: {
    enterVoucherCode: 'Rhowch god taleb neu rodd yma',
    apply: 'Defnyddio',
  },
  damageReport: {
    toast: {
      endRental: {
        title: "Diolch am gadw'r defnyddiwr nesaf yn ddiogel",
        message: "Mae eich adroddiad yn ein helpu i anfon y caiac hwn i'w gynnal a'i gadw.",
      },
      startRental: {
        title: "Mae'n ddrwg gennym am y caiac wedi'i ddifrodi",
        message: "Diolch am roi gwybod a chadw'r llogwr nesaf yn ddiogel.",
      },
    },
    camera: {
      confirmButton: 'Cadarnhau',
      retakeButton: 'Ail-dynnu',
      notePlaceholder: 'Disgrifiwch y difrod...',
      instructionText: "Trowch y caiac drosodd a thynnwch lun o'r corff cyfan.",
      confirmationText: "Ydy'r llun yn dangos y corff cyfan?",
      headerText: 'Archwiliwch y Corff',
    },
  },
  updatePrompt: {
    forceUpdate: {
      title: 'Angen diweddariad',
      description:
        "I ddal i ddefnyddio Velkaro VEXO, diweddarwch i'r fersiwn ddiweddaraf a mwynhewch y nodweddion a'r gwelliannau diweddaraf.",
    },
    recommendedUpdate: {
      title: 'Diweddariad ar gael',
      description:
        "Diweddarwch nawr i gael y nodweddion a'r gwelliannau diweddaraf. Hoffech chi fwrw ymlaen?",
    },
    buttons: {
      updateNow: 'Diweddaru nawr',
      notNow: 'Nid nawr',
    },
  },
  rentalPhotoCapture: {
    requestingPermission: "Gofyn am ganiatâd i'r camera...",
    permissionRequired: "Mae angen caniatâd i'r camera i dynnu llun.",
    grantPermission: 'Rhoi caniatâd',
    frameInstruction: "Rhowch y caiac cyfan a'r clo wedi'i gloi o fewn y ffrâm.",
    proofText: 'Caiff y llun hwn ei gadw fel prawf o gyflwr yr eitem.',
    headerText: 'Tynnu Llun',
    buttons: {
      confirm: 'Cadarnhau',
      retake: 'Ail-dynnu',
    },
  },
  topHardwareMap: {
    currentLocation: 'Lleoliad presennol',
    hardwareNumber: 'Offer #{{number}}',
    routeStart: '{{name}} Dechrau',
    routeEnd: '{{name}} Diwedd',
    routeInfoTitle: 'Gwybodaeth am y llwybr',
    distanceTraveled: 'Pellter a deithiwyd: {{distance}} km',
    defaultRouteName: 'Llwybr {{number}}',
  },
  hardware: {
    bluetoothRequired: 'Angen caniatâd Bluetooth',
    bluetoothRequiredMessage:
      "Mae angen Bluetooth ar y llogi hwn i ddatgloi'r offer. Trowch ganiatadau Bluetooth ymlaen yng ngosodiadau eich dyfais i barhau.",
    goToSettings: "Mynd i'r Gosodiadau",
    invalidPaymentMethod: 'Dull talu annilys',
    selectValidPaymentMethod: 'Dewiswch ddull talu dilys.',
    useDifferentCard: 'Defnyddio cerdyn gwahanol',
    selectPaymentMethod: 'Dewis dull talu',
    currentlyInUse: 'Yn cael ei ddefnyddio',
    membershipSelected: "Aelodaeth wedi'i dewis.",
    confirmSubscribeAndRent: 'Cadarnhewch gyda Llogi a thanysgrifio.',
    failedToStartTracking:
      'Methwyd â dechrau olrhain lleoliad. Gwnewch yn siŵr fod gwasanaethau lleoliad ymlaen a rhowch gynnig arall arni.',
  },
};
