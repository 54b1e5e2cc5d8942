/*
 * Holds the Irish text for interface pieces used around a rental: permission prompts, navigation,
 * the scanner, rental cards and receipts, vouchers, damage reports, update prompts and the map.
 * Strings are grouped by the piece that shows them, so some wording, such as the camera permission
 * request, appears in more than one group and has to be edited in each. Values known only at run
 * time enter through named double-brace placeholders, which the caller must supply under exactly
 * those names. Nothing here runs or changes; the schema type makes the compiler check that the
 * groups and keys fit the shared structure.
 */
import type { Translation } from '../schema';

/**
 * In "${{amount}}" the dollar sign is literal and the braces are the placeholder, so amount 12
 * gives "$12"; these must stay ordinary quoted strings, because backticks would turn the same
 * characters into a JavaScript expression. The trailing spaces in memberPerks and freeHours
 * separate them from text placed after them. smsCodeReSendIn stops just before the waiting time,
 * which has to follow it. distanceTraveled fixes the unit, so distance must already be in
 * kilometres. confirmSubscribeAndRent quotes the label in rental.start.rentandsuscribe, so change
 * both together. The iOS and Android steps quote differently worded settings options and shouldn't
 * be merged.
 */
export const components: Translation['components'] = {
  permissions: {
    location: {
      title: 'Rochtain ar Shuíomh de Dhíth',
      description:
        'Chun leanúint leis an gcíos, tabhair rochtain ar shuíomh do Velkaro i socruithe do ghléis.',
      openSettings: 'Oscail na Socruithe',
      androidStep1: "Tapáil 'Ceadanna' i socruithe na haipe",
      androidStep2: "Roghnaigh 'Suíomh'",
      androidStep3: "Roghnaigh 'Ceadaigh i gcónaí'",
      deniedTitle: 'Diúltaíodh Rochtain ar Shuíomh',
      deniedDescription:
        'Chun leanúint leis an gcíos ({{device}}), ceadaigh rochtain ar shuíomh i do shocruithe.',
      blockedTitle: 'Rochtain ar Shuíomh Blocáilte',
      blockedDescription:
        'Tá rochtain ar shuíomh blocáilte. Ceadaigh í i socruithe do ghléis chun leanúint ar aghaidh.',
      limitedTitle: 'Rochtain Theoranta ar Shuíomh',
      limitedDescription:
        "Tá rochtain ar shuíomh de dhíth orainn ar feadh an chíosa ar fad. Roghnaigh 'I gcónaí' nó 'Ceadaigh i gcónaí'.",
      allow: 'Ceadaigh',
      tryAgain: 'Bain Triail Eile As',
      updateSettings: 'Athraigh na Socruithe',
      continueWithLimited: 'Lean le Rochtain Theoranta',
      iosStep1: 'Oscail an aip Socruithe',
      iosStep2: "Roghnaigh 'Velkaro'",
      iosStep3: "Roghnaigh 'Suíomh' agus ansin 'I gcónaí'",
      androidBackgroundInstructions:
        "Chun do thuras a rianú agus an aip sa chúlra, roghnaigh 'Ceadaigh i gcónaí'.",
    },
  },
  rentalCard: {
    endRental: 'Críochnaigh an Cíos',
  },
  bottomNav: {
    scan: 'Scan',
    home: 'Baile',
    map: 'Léarscáil',
    account: 'Cuntas',
  },
  auth: {
    signIn: {
      insertPhone: 'Cuir isteach uimhir ghutháin',
      smsCodeSent: 'Cuir isteach an cód SMS a seoladh chuig do ghuthán',
      smsCodeReSendIn: 'Seol an cód SMS arís i gceann',
      smsCodeReSend: 'Seol an cód SMS arís',
      email: 'Ríomhphost',
      password: 'Pasfhocal',
      confirmPassword: 'Deimhnigh an Pasfhocal',
      signUp: 'Cláraigh',
      alreadyHaveAccount: 'An bhfuil cuntas agat cheana?',
      login: 'Logáil Isteach',
    },
  },
  button: {
    cancel: 'Cealaigh',
    continueSMS: 'Lean ar aghaidh le SMS',
    goBack: 'Téigh ar Ais',
    rateAndFinish: 'Rátáil agus Críochnaigh',
    purchase: 'Ceannaigh',
    learnMore: 'Tuilleadh Eolais',
    buyNow: 'Ceannaigh Anois',
    continue: 'Lean ar aghaidh',
    continueApple: 'Lean ar aghaidh le Apple',
    continueGoogle: 'Lean ar aghaidh le Google',
  },
  bottomHeader: {
    back: 'Ar ais',
    close: 'Dún',
  },
  cameraScanner: {
    lastRentalNotCharged: 'Níor gearradh táille as do chíos deireanach',
    closed: 'Dúnta',
    systemInHibernation: 'Tá an córas i mód geimhrithe faoi láthair.',
    requestingPermission: 'Cead don cheamara á iarraidh...',
    processingCode: 'Cód á phróiseáil...',
    cameraAccessRequired: 'Rochtain ar an gCeamara de Dhíth',
    cameraAccessDescription:
      'Tá rochtain ar do cheamara de dhíth ar an aip ionas gur féidir leat grianghraf nó físeán a ghlacadh.',
    cameraAccessDisabled:
      'Tá rochtain ar an gceamara múchta. Cuir ar siúl í sna Socruithe chun leanúint ar aghaidh.',
    openSettings: 'Oscail na Socruithe',
    allowCameraAccess: 'Ceadaigh rochtain ar an gceamara',
    scanNewKayak: 'Scan cadhc nua',
  },
  rentalDetailsLayout: {
    endingRental: 'Cíos á Chríochnú',
    retry: 'Bain triail eile as',
    cancel: 'Cealaigh',
    noDamage: 'Gan Damáiste',
    reportDamage: 'Tuairiscigh Damáiste',
    continue: 'Lean ar aghaidh',
  },
  rental: {
    start: {
      rentandsuscribe: 'Faigh ar Cíos agus Liostáil',
      rent: 'Faigh ar Cíos',
    },
    card: {
      active: 'Gníomhach',
      completed: 'Críochnaithe',
      duration: 'Fad:',
      startTime: 'Am Tosaithe:',
      endTime: 'Am Críochnaithe:',
    },
    rating: {
      success: 'Nuashonraíodh an rátáil',
      error: 'Níorbh fhéidir an rátáil a nuashonrú',
      rateAndFinish: 'Rátáil agus Críochnaigh',
    },
    receipt: {
      thankYou: 'Go raibh maith agat!',
      activity: 'Gníomhaíocht:',
      duration: 'Fad:',
      usageSubtotal: 'Fo-iomlán úsáide:',
      tax: 'Cáin:',
      voucher: 'Dearbhán:',
      rate: 'Ráta:',
      MembershipDiscount: 'Ballraíocht:',
      totalAmount: 'Méid Iomlán:',
      startDate: 'Dáta Tosaithe:',
      endDate: 'Dáta Críochnaithe:',
      membershipPromo: {
        couldSave: "D'fhéadfá ${{amount}} a shábháil",
        memberPerks: 'le buntáistí na mball: ',
        freeHours: '{{hours}} uair SAOR IN AISCE. ',
        learnMore: 'Tuilleadh Eolais',
        bonusCredit: 'Pas aoi san áireamh',
        lastChance: 'An seans deireanach ${{amount}} A BHAINT den chíos seo',
        applyTowards: 'Cuir costas an chíosa seo i dtreo ballraíocht bliana',
        purchaseConfirmed: 'Ballraíocht ceannaithe. Shábháil tú ${{amount}}!',
        buyNow: 'Ceannaigh an bhallraíocht ${{price}}/bliain anois ar ${{discountedPrice}}',
      },
    },
    toast: {
      error: {
        unlocking: 'Níorbh fhéidir an trealamh a dhíghlasáil',
        applyingVoucher: 'Earráid agus an dearbhán á chur i bhfeidhm',
        ending: 'Earráid agus an cíos á chríochnú',
        uploadingPhoto: 'Earráid agus an grianghraf á uaslódáil',
      },
      success: {
        unlocked: 'Trealamh díghlasáilte',
        voucherApplied: 'Dearbhán Curtha i bhFeidhm',
        voucherAppliedDesc: 'Cuireadh do dhearbhán i bhfeidhm',
        rentalEnded: 'Cíos críochnaithe',
      },
    },
  },
  membershipInfo: {
    loadingMemberships: 'Ballraíochtaí á lódáil...',
    membership: 'BALLRAÍOCHT:',
    or: 'NÓ',
  },
  membershipInfoDisplay: {
    free2HoursGuestPass: '2 Uair Saor in Aisce + Pas Aoi',
  },
  receiptHeader: {
    thankYouIconLabel: 'Go raibh maith agat',
  },
  voucher: {
    enterVoucherCode: 'Cuir cód dearbháin nó bronntanais isteach anseo',
    apply: 'Cuir i bhfeidhm',
  },
  damageReport: {
    toast: {
      endRental: {
        title: 'Go raibh maith agat as an Chéad Úsáideoir Eile a Choinneáil Slán',
        message: 'Cuidíonn do thuairisc linn an cadhc seo a chur faoi chothabháil.',
      },
      startRental: {
        title: 'Is Oth Linn go bhfuil an Cadhc Damáistithe',
        message: 'Go raibh maith agat as tuairisciú agus as an chéad duine eile a choinneáil slán.',
      },
    },
    camera: {
      confirmButton: 'Deimhnigh',
      retakeButton: 'Glac arís',
      notePlaceholder: 'Déan cur síos ar an damáiste...',
      instructionText: 'Iompaigh an cadhc agus glac an chabhail ar fad.',
      confirmationText: 'An bhfuil an chabhail ar fad le feiceáil sa ghrianghraf?',
      headerText: 'Scrúdaigh an Chabhail',
    },
  },
  updatePrompt: {
    forceUpdate: {
      title: 'Nuashonrú de Dhíth',
      description:
        'Chun leanúint de Velkaro a úsáid, nuashonraigh go dtí an leagan is déanaí agus bain taitneamh as na gnéithe agus na feabhsuithe is déanaí.',
    },
    recommendedUpdate: {
      title: 'Nuashonrú ar Fáil',
      description:
        'Nuashonraigh anois chun na gnéithe agus na feabhsuithe is déanaí a fháil. Ar mhaith leat leanúint ar aghaidh?',
    },
    buttons: {
      updateNow: 'Nuashonraigh Anois',
      notNow: 'Ní Anois',
    },
  },
  rentalPhotoCapture: {
    requestingPermission: 'Cead don cheamara á iarraidh...',
    permissionRequired: 'Tá cead don cheamara de dhíth chun grianghraf a ghlacadh.',
    grantPermission: 'Tabhair cead',
    frameInstruction: 'Cuir an cadhc ar fad agus an glas dúnta laistigh den fhráma.',
    proofText: 'Stórálfar an grianghraf seo mar chruthúnas ar bhail an ruda.',
    headerText: 'Glac Grianghraf',
    buttons: {
      confirm: 'Deimhnigh',
      retake: 'Glac arís',
    },
  },
  topHardwareMap: {
    currentLocation: 'Suíomh Reatha',
    hardwareNumber: 'Trealamh #{{number}}',
    routeStart: '{{name}} Tús',
    routeEnd: '{{name}} Deireadh',
    routeInfoTitle: 'Eolas faoin mBealach',
    distanceTraveled: 'Achar a taistealaíodh: {{distance}} km',
    defaultRouteName: 'Bealach {{number}}',
  },
  hardware: {
    bluetoothRequired: 'Cead Bluetooth de Dhíth',
    bluetoothRequiredMessage:
      'Tá Bluetooth de dhíth ar an gcíos seo chun an trealamh a dhíghlasáil. Cuir ceadanna Bluetooth ar siúl i socruithe do ghléis chun leanúint ar aghaidh.',
    goToSettings: 'Téigh go Socruithe',
    invalidPaymentMethod: 'Modh Íocaíochta Neamhbhailí',
    selectValidPaymentMethod: 'Roghnaigh modh íocaíochta bailí, le do thoil.',
    useDifferentCard: 'Úsáid Cárta Eile',
    selectPaymentMethod: 'Roghnaigh Modh Íocaíochta',
    currentlyInUse: 'In Úsáid Faoi Láthair',
    membershipSelected: 'Ballraíocht roghnaithe.',
    confirmSubscribeAndRent: 'Deimhnigh le Faigh ar Cíos agus Liostáil.',
    failedToStartTracking:
      'Níorbh fhéidir rianú suímh a thosú. Cinntigh go bhfuil seirbhísí suímh ar siúl agus bain triail eile as.',
  },
};
