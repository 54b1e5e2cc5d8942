/*
 * Carries the Latin version of the text used by shared components, including permission dialogs,
 * navigation, rental status, receipts, damage reporting and update prompts. It is a static tree: a
 * key path picks out one string, and the consumer then swaps its double-brace tokens for actual
 * values. Word order is free to suit the language as long as each token keeps its exact name.
 * Because the import is type-only, the schema governs the tree's shape at compile time and has no
 * effect while the app runs.
 */
import type { Translation } from '../schema';

/**
 * Route labels put the token last, so a name of "Iter 3", which is what defaultRouteName gives for
 * number 3, produces "Initium: Iter 3" and "Finis: Iter 3". The prompt in confirmSubscribeAndRent
 * quotes the rentandsuscribe label word for word; if only one changes, users are told to press a
 * button they cannot find. "Semper permitte" likewise recurs in androidStep3, limitedDescription
 * and androidBackgroundInstructions. Key spellings such as rentandsuscribe and MembershipDiscount
 * are matched exactly, capitals included, so they cannot be tidied here alone. The distance is
 * labelled km without conversion.
 */
export const components: Translation['components'] = {
  permissions: {
    location: {
      title: 'Aditus ad locum necessarius',
      description:
        'Ut conductionem continues, permitte Velkaro aditum ad locum in praeferentiis instrumenti tui.',
      openSettings: 'Aperi Praeferentias',
      androidStep1: 'Preme «Permissiones» in praeferentiis applicationis',
      androidStep2: 'Elige «Locus»',
      androidStep3: 'Elige «Semper permitte»',
      deniedTitle: 'Aditus ad locum denegatus',
      deniedDescription:
        'Ut conductionem tuam {{device}} continues, quaeso, permitte aditum ad locum in praeferentiis tuis.',
      blockedTitle: 'Aditus ad locum impeditus',
      blockedDescription:
        'Aditus ad locum impeditus est. Quaeso, permitte eum in praeferentiis instrumenti tui ut pergas.',
      limitedTitle: 'Aditus ad locum circumscriptus',
      limitedDescription:
        'Aditu ad locum per totam conductionem egemus. Quaeso, elige "Semper" vel "Semper permitte".',
      allow: 'Permitte',
      tryAgain: 'Iterum conare',
      updateSettings: 'Renova praeferentias',
      continueWithLimited: 'Perge cum aditu circumscripto',
      iosStep1: 'Aperi applicationem Praeferentiae',
      iosStep2: 'Elige "Velkaro"',
      iosStep3: 'Elige "Locus", deinde "Semper"',
      androidBackgroundInstructions:
        'Ut iter tuum servetur dum applicatio post alias latet, elige "Semper permitte".',
    },
  },
  rentalCard: {
    endRental: 'Fini',
  },
  bottomNav: {
    scan: 'Lege',
    home: 'Domus',
    map: 'Tabula',
    account: 'Ratio',
  },
  auth: {
    signIn: {
      insertPhone: 'Numerus telephonicus',
      smsCodeSent: 'Inscribe codicem SMS quem ad telephonum tuum misimus',
      smsCodeReSendIn: 'Codicem SMS iterum mitte',
      smsCodeReSend: 'Codicem SMS iterum mitte',
      email: 'Inscriptio electronica',
      password: 'Tessera',
      confirmPassword: 'Confirma tesseram',
      signUp: 'Nomen da',
      alreadyHaveAccount: 'Iam rationem habes?',
      login: 'Intra',
    },
  },
  button: {
    cancel: 'Abroga',
    continueSMS: 'Perge cum SMS',
    goBack: 'Redi',
    rateAndFinish: 'Aestima et perfice',
    purchase: 'Eme',
    learnMore: 'Plura disce',
    buyNow: 'Eme nunc',
    continue: 'Perge',
    continueApple: 'Perge cum Apple',
    continueGoogle: 'Perge cum Google',
  },
  bottomHeader: {
    back: 'Retro',
    close: 'Claude',
  },
  cameraScanner: {
    lastRentalNotCharged: 'Pro ultima conductione tua nihil exactum est',
    closed: 'Clausum',
    systemInHibernation: 'Systema nunc quiescit.',
    requestingPermission: 'Permissio camerae petitur...',
    processingCode: 'Codex tractatur...',
    cameraAccessRequired: 'Aditus ad cameram necessarius',
    cameraAccessDescription:
      'Applicatio aditu ad cameram tuam eget ut imaginem vel pelliculam capere possis.',
    cameraAccessDisabled:
      'Aditus ad cameram interclusus est. Quaeso, permitte eum in Praeferentiis ut pergas.',
    openSettings: 'Aperi Praeferentias',
    allowCameraAccess: 'Permitte aditum ad cameram',
    scanNewKayak: 'Lege codicem novi caiaci',
  },
  rentalDetailsLayout: {
    endingRental: 'Conductio finitur',
    retry: 'Iterum conare',
    cancel: 'Abroga',
    noDamage: 'Sine damno',
    reportDamage: 'Damnum nuntia',
    continue: 'Perge',
  },
  rental: {
    start: {
      rentandsuscribe: 'Conduce et subscribe',
      rent: 'Conduce',
    },
    card: {
      active: 'Activa',
      completed: 'Perfecta',
      duration: 'Duratio:',
      startTime: 'Tempus initii:',
      endTime: 'Tempus finis:',
    },
    rating: {
      success: 'Aestimatio feliciter renovata',
      error: 'Aestimatio renovari non potuit',
      rateAndFinish: 'Aestima et perfice',
    },
    receipt: {
      thankYou: 'Gratias tibi agimus!',
      activity: 'Actio:',
      duration: 'Duratio:',
      usageSubtotal: 'Summa usus:',
      tax: 'Vectigal:',
      voucher: 'Tessera:',
      rate: 'Pretium:',
      MembershipDiscount: 'Sodalitas:',
      totalAmount: 'Summa tota:',
      startDate: 'Dies initii:',
      endDate: 'Dies finis:',
      membershipPromo: {
        couldSave: '{{amount}} servare potuisti',
        memberPerks: 'cum commodis sodalium: ',
        freeHours: '{{hours}} horae GRATUITAE. ',
        learnMore: 'Plura disce',
        bonusCredit: 'Tessera hospitis insuper inclusa',
        lastChance: 'Ultima occasio accipiendi {{amount}} DEMINUTIONIS in hac conductione',
        applyTowards: 'Adhibe pretium huius conductionis ad sodalitatem annuam',
        purchaseConfirmed: 'Sodalitas empta. {{amount}} servavisti!',
        buyNow: 'Eme nunc sodalitatem ({{price}} in annum) pretio {{discountedPrice}}',
      },
    },
    toast: {
      error: {
        unlocking: 'Instrumentum reserari non potuit',
        applyingVoucher: 'Error in tessera adhibenda',
        ending: 'Error in conductione finienda',
        uploadingPhoto: 'Error in imagine mittenda',
      },
      success: {
        unlocked: 'Instrumentum reseratum',
        voucherApplied: 'Tessera adhibita',
        voucherAppliedDesc: 'Tessera tua feliciter adhibita est',
        rentalEnded: 'Conductio finita',
      },
    },
  },
  membershipInfo: {
    loadingMemberships: 'Sodalitates arcessuntur...',
    membership: 'SODALITAS:',
    or: 'VEL',
  },
  membershipInfoDisplay: {
    free2HoursGuestPass: '2 horae gratuitae et tessera hospitis',
  },
  receiptHeader: {
    thankYouIconLabel: 'Gratias tibi agimus',
  },
  voucher: {
    enterVoucherCode: 'Inscribe hic tesseram vel codicem doni',
    apply: 'Adhibe',
  },
  damageReport: {
    toast: {
      endRental: {
        title: 'Gratias tibi quod proximum usorem tueris',
        message: 'Nuntiatio tua nos adiuvat ut hunc caiacum reficiamus.',
      },
      startRental: {
        title: 'Caiacum laesum dolemus',
        message: 'Gratias tibi quod nuntiavisti et proximum conductorem tueris.',
      },
    },
    camera: {
      confirmButton: 'Confirma',
      retakeButton: 'Iterum cape',
      notePlaceholder: 'Describe damnum...',
      instructionText: 'Verte caiacum et cape totum alveum.',
      confirmationText: 'Monstratne imago totum alveum?',
      headerText: 'Inspice alveum',
    },
  },
  updatePrompt: {
    forceUpdate: {
      title: 'Renovatio necessaria',
      description:
        'Ut Velkaro uti pergas, renova applicationem ad novissimam versionem et fruere novissimis facultatibus et melioribus rebus.',
    },
    recommendedUpdate: {
      title: 'Renovatio praesto est',
      description: 'Renova nunc ut novissimas facultates et meliores res accipias. Visne pergere?',
    },
    buttons: {
      updateNow: 'Renova nunc',
      notNow: 'Non nunc',
    },
  },
  rentalPhotoCapture: {
    requestingPermission: 'Permissio camerae petitur...',
    permissionRequired: 'Permissio camerae necessaria est ut imaginem capias.',
    grantPermission: 'Da permissionem',
    frameInstruction: 'Pone totum caiacum et seram obseratam intra marginem.',
    proofText: 'Haec imago servabitur ut statum rei probet.',
    headerText: 'Cape imaginem',
    buttons: {
      confirm: 'Confirma',
      retake: 'Iterum cape',
    },
  },
  topHardwareMap: {
    currentLocation: 'Locus praesens',
    hardwareNumber: 'Ferramentum #{{number}}',
    routeStart: 'Initium: {{name}}',
    routeEnd: 'Finis: {{name}}',
    routeInfoTitle: 'De itinere',
    distanceTraveled: 'Spatium confectum: {{distance}} km',
    defaultRouteName: 'Iter {{number}}',
  },
  hardware: {
    bluetoothRequired: 'Permissio Bluetooth necessaria',
    bluetoothRequiredMessage:
      'Haec conductio Bluetooth eget ut instrumentum reseretur. Quaeso, permitte Bluetooth in praeferentiis instrumenti tui ut pergas.',
    goToSettings: 'Ad Praeferentias',
    invalidPaymentMethod: 'Modus solvendi non validus',
    selectValidPaymentMethod: 'Quaeso, elige modum solvendi validum.',
    useDifferentCard: 'Utere alia charta',
    selectPaymentMethod: 'Elige modum solvendi',
    currentlyInUse: 'Nunc in usu',
    membershipSelected: 'Sodalitas electa.',
    confirmSubscribeAndRent: 'Confirma per "Conduce et subscribe".',
    failedToStartTracking:
      'Locus tuus observari non potuit. Quaeso, vide ut ministeria loci permissa sint et iterum conare.',
  },
};
