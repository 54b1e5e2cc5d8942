/*
 * Provides the Scottish Gaelic wording for reusable interface parts: permission prompts,
 * navigation, the scanner, rental cards and receipts, vouchers, damage reports, update prompts,
 * the hardware map and hardware errors. The strings are grouped by the part that shows them, and a
 * lookup follows the nested keys down to one string. Some are complete sentences, while others are
 * fragments or templates that need a value or neighbouring text before they read properly. The
 * object holds no logic or changing state, and the type-only import serves compile-time checking
 * alone.
 */
import type { Translation } from '../schema';

/**
 * In the membershipPromo strings the dollar sign before the double braces is literal currency, so
 * amount 20 turns ${{amount}} into $20. Keep them in ordinary quotes: in backticks, ${ would start
 * a JavaScript expression. The trailing spaces in memberPerks and freeHours separate them from the
 * text that follows, and smsCodeReSendIn stops mid-phrase so that a time can come after it.
 * confirmSubscribeAndRent quotes the label in rental.start.rentandsuscribe, so change both
 * together. distanceTraveled fixes the unit as km, so distance must already be in kilometres.
 * Permission steps quote system setting names, which users must be able to recognise on their
 * device.
 */
export const components: Translation['components'] = {
  permissions: {
    location: {
      title: "Feum air cothrom air d' àite",
      description:
        "Gus leantainn air a' mhàl, thoir cothrom air d' àite dha Velkaro VEXO ann an roghainnean an uidheim agad.",
      openSettings: 'Fosgail na roghainnean',
      androidStep1: "Thoir gnogag air 'Ceadan' ann an roghainnean na h-aplacaid",
      androidStep2: "Tagh 'Àite'",
      androidStep3: "Tagh 'Ceadaich fad na h-ùine'",
      deniedTitle: "Chaidh cothrom air d' àite a dhiùltadh",
      deniedDescription:
        "Gus leantainn air a' mhàl ({{device}}), ceadaich cothrom air d' àite sna roghainnean agad.",
      blockedTitle: "Cothrom air d' àite air a bhacadh",
      blockedDescription:
        "Tha cothrom air d' àite air a bhacadh. Ceadaich e ann an roghainnean an uidheim agad gus leantainn ort.",
      limitedTitle: "Cothrom cuingichte air d' àite",
      limitedDescription:
        "Tha feum againn air cothrom air d' àite fad a' mhàil. Tagh 'An-còmhnaidh' no 'Ceadaich fad na h-ùine'.",
      allow: 'Ceadaich',
      tryAgain: 'Feuch a-rithist',
      updateSettings: 'Atharraich na roghainnean',
      continueWithLimited: 'Lean ort le cothrom cuingichte',
      iosStep1: 'Fosgail aplacaid nan roghainnean',
      iosStep2: "Tagh 'Velkaro VEXO'",
      iosStep3: "Tagh 'Àite' agus an uair sin 'An-còmhnaidh'",
      androidBackgroundInstructions:
        "Gus do thuras a leantainn fhad 's a tha an aplacaid sa chùlaibh, tagh 'Ceadaich fad na h-ùine'.",
    },
  },
  rentalCard: {
    endRental: 'Crìochnaich am màl',
  },
  bottomNav: {
    scan: 'Sganaich',
    home: 'Dachaigh',
    map: 'Mapa',
    account: 'Cunntas',
  },
  auth: {
    signIn: {
      insertPhone: 'Cuir a-steach àireamh fòn',
      smsCodeSent: 'Cuir a-steach an còd SMS a chuir sinn dhan fhòn agad',
      smsCodeReSendIn: 'Cuir an còd SMS a-rithist ann an',
      smsCodeReSend: 'Cuir an còd SMS a-rithist',
      email: 'Post-d',
      password: 'Facal-faire',
      confirmPassword: 'Dearbhaich am facal-faire',
      signUp: 'Clàraich',
      alreadyHaveAccount: 'A bheil cunntas agad mar-thà?',
      login: 'Clàraich a-steach',
    },
  },
  button: {
    cancel: 'Sguir dheth',
    continueSMS: 'Lean ort le SMS',
    goBack: 'Air ais',
    rateAndFinish: 'Rangaich is crìochnaich',
    purchase: 'Ceannaich',
    learnMore: 'Barrachd fiosrachaidh',
    buyNow: 'Ceannaich an-dràsta',
    continue: 'Lean ort',
    continueApple: 'Lean ort le Apple',
    continueGoogle: 'Lean ort le Google',
  },
  bottomHeader: {
    back: 'Air ais',
    close: 'Dùin',
  },
  cameraScanner: {
    lastRentalNotCharged: "Cha robh cosgais air a' mhàl mu dheireadh agad",
    closed: 'Dùinte',
    systemInHibernation: 'Tha an siostam na chadal geamhraidh an-dràsta.',
    requestingPermission: 'Ag iarraidh cead dhan chamara...',
    processingCode: "A' làimhseachadh a' chòd...",
    cameraAccessRequired: "Feum air cothrom air a' chamara",
    cameraAccessDescription:
      "Tha feum aig an aplacaid air cothrom air a' chamara agad gus an tog thu dealbh no video.",
    cameraAccessDisabled:
      "Tha cothrom air a' chamara dheth. Cuir air e sna roghainnean gus leantainn ort.",
    openSettings: 'Fosgail na roghainnean',
    allowCameraAccess: "Ceadaich cothrom air a' chamara",
    scanNewKayak: 'Sganaich caidheag ùr',
  },
  rentalDetailsLayout: {
    endingRental: "A' crìochnachadh a' mhàil",
    retry: 'Feuch a-rithist',
    cancel: 'Sguir dheth',
    noDamage: 'Gun mhilleadh',
    reportDamage: 'Aithris milleadh',
    continue: 'Lean ort',
  },
  rental: {
    start: {
      rentandsuscribe: 'Faigh air mhàl is fo-sgrìobh',
      rent: 'Faigh air mhàl',
    },
    card: {
      active: 'Gnìomhach',
      completed: 'Crìochnaichte',
      duration: 'Faid:',
      startTime: 'Àm tòiseachaidh:',
      endTime: 'Àm crìochnachaidh:',
    },
    rating: {
      success: 'Chaidh an rangachadh ùrachadh',
      error: "Cha b' urrainnear an rangachadh ùrachadh",
      rateAndFinish: 'Rangaich is crìochnaich',
    },
    receipt: {
      thankYou: 'Tapadh leat!',
      activity: 'Gnìomhachd:',
      duration: 'Faid:',
      usageSubtotal: 'Fo-iomlan cleachdaidh:',
      tax: 'Cìs:',
      voucher: 'Bhòtsar:',
      rate: 'Reat:',
      MembershipDiscount: 'Ballrachd:',
      totalAmount: 'Sùim iomlan:',
      startDate: 'Ceann-là tòiseachaidh:',
      endDate: 'Ceann-là crìochnachaidh:',
      membershipPromo: {
        couldSave: "Dh'fhaodadh tu ${{amount}} a shàbhaladh",
        memberPerks: 'le buannachdan nam ball: ',
        freeHours: '{{hours}} uair a thìde AN-ASGAIDH. ',
        learnMore: 'Barrachd fiosrachaidh',
        bonusCredit: 'Pas aoigh na lùib',
        lastChance: "An cothrom mu dheireadh air ${{amount}} DHETH air a' mhàl seo",
        applyTowards: "Cuir cosgais a' mhàil seo ri ballrachd bliadhna",
        purchaseConfirmed: 'Ballrachd air a ceannach. Shàbhail thu ${{amount}}!',
        buyNow: "Ceannaich a' bhallrachd ${{price}}/bliadhna an-dràsta air ${{discountedPrice}}",
      },
    },
    toast: {
      error: {
        unlocking: "Cha b' urrainnear an t-uidheam fhosgladh",
        applyingVoucher: "Mearachd a' cleachdadh a' bhòtsair",
        ending: "Mearachd a' cur crìoch air a' mhàl",
        uploadingPhoto: "Mearachd a' luchdadh suas an deilbh",
      },
      success: {
        unlocked: 'Uidheam fosgailte',
        voucherApplied: 'Bhòtsar air a chleachdadh',
        voucherAppliedDesc: 'Chaidh am bhòtsar agad a chleachdadh',
        rentalEnded: 'Màl crìochnaichte',
      },
    },
  },
  membershipInfo: {
    loadingMemberships: "A' luchdadh nam ballrachdan...",
    membership: 'BALLRACHD:',
    or: 'NO',
  },
  membershipInfoDisplay: {
    free2HoursGuestPass: '2 uair a thìde an-asgaidh + pas aoigh',
  },
  receiptHeader: {
    thankYouIconLabel: 'Tapadh leat',
  },
  voucher: {
    enterVoucherCode: 'Cuir a-steach còd bhòtsair no tiodhlaic an-seo',
    apply: 'Cleachd',
  },
  damageReport: {
    toast: {
      endRental: {
        title: 'Tapadh leat airson an ath neach a chumail sàbhailte',
        message: "Cuidichidh d' aithisg sinn gus a' chaidheag seo a chur gu càradh.",
      },
      startRental: {
        title: "Tha sinn duilich gu bheil a' chaidheag air a milleadh",
        message: 'Tapadh leat airson aithris agus airson an ath neach a chumail sàbhailte.',
      },
    },
    camera: {
      confirmButton: 'Dearbhaich',
      retakeButton: 'Tog a-rithist',
      notePlaceholder: "Thoir tuairisgeul air a' mhilleadh...",
      instructionText: "Tionndaidh a' chaidheag agus tog dealbh den bhodhaig gu lèir.",
      confirmationText: "A bheil a' bhodhaig gu lèir san dealbh?",
      headerText: "Thoir sùil air a' bhodhaig",
    },
  },
  updatePrompt: {
    forceUpdate: {
      title: 'Feum air ùrachadh',
      description:
        'Gus Velkaro VEXO a chleachdadh fhathast, ùraich gun tionndadh as ùire agus faigh na gleusan agus na leasachaidhean as ùire.',
    },
    recommendedUpdate: {
      title: 'Ùrachadh ri fhaighinn',
      description:
        'Ùraich an-dràsta gus na gleusan agus na leasachaidhean as ùire fhaighinn. A bheil thu airson leantainn ort?',
    },
    buttons: {
      updateNow: 'Ùraich an-dràsta',
      notNow: 'Chan ann an-dràsta',
    },
  },
  rentalPhotoCapture: {
    requestingPermission: 'Ag iarraidh cead dhan chamara...',
    permissionRequired: 'Tha feum air cead dhan chamara gus dealbh a thogail.',
    grantPermission: 'Thoir cead seachad',
    frameInstruction: "Cuir a' chaidheag gu lèir agus a' ghlas dùinte am broinn an fhrèam.",
    proofText: 'Thèid an dealbh seo a ghleidheadh mar dhearbhadh air staid an nì.',
    headerText: 'Tog dealbh',
    buttons: {
      confirm: 'Dearbhaich',
      retake: 'Tog a-rithist',
    },
  },
  topHardwareMap: {
    currentLocation: 'An t-àite làithreach',
    hardwareNumber: 'Uidheam #{{number}}',
    routeStart: '{{name}} Toiseach',
    routeEnd: '{{name}} Deireadh',
    routeInfoTitle: 'Fiosrachadh an t-slighe',
    distanceTraveled: 'Astar a shiubhail thu: {{distance}} km',
    defaultRouteName: 'Slighe {{number}}',
  },
  hardware: {
    bluetoothRequired: 'Feum air cead Bluetooth',
    bluetoothRequiredMessage:
      "Tha feum aig a' mhàl seo air Bluetooth gus an t-uidheam fhosgladh. Cuir air ceadan Bluetooth ann an roghainnean an uidheim agad gus leantainn ort.",
    goToSettings: 'Gu na roghainnean',
    invalidPaymentMethod: 'Dòigh pàighidh mì-dhligheach',
    selectValidPaymentMethod: 'Tagh dòigh pàighidh dhligheach.',
    useDifferentCard: 'Cleachd cairt eile',
    selectPaymentMethod: 'Tagh dòigh pàighidh',
    currentlyInUse: 'Ga chleachdadh an-dràsta',
    membershipSelected: 'Ballrachd air a taghadh.',
    confirmSubscribeAndRent: 'Dearbhaich le Faigh air mhàl is fo-sgrìobh.',
    failedToStartTracking:
      "Cha b' urrainnear tòiseachadh air d' àite a leantainn. Dèan cinnteach gu bheil seirbheisean àite air agus feuch a-rithist.",
  },
};
