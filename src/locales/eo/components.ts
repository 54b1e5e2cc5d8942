/*
 * Provides the Esperanto text for shared interface pieces, from permission prompts, navigation and
 * the scanner to receipts, update prompts and the hardware map. The data is a single constant
 * checked against the components section of Translation, so its keys follow that schema while the
 * values are free to differ in wording. The import is type-only and disappears on compilation,
 * which means loading this module does not load the schema module. Nothing is computed here:
 * strings with {{...}} markers are templates that have to be filled in by whatever displays them.
 */
import type { Translation } from '../schema';

/**
 * The annotation makes the compiler reject a missing required key or an unknown one, so keys such
 * as rentandsuscribe must keep the schema's spelling. Marker names must stay untranslated, though
 * they may move within a sentence: buyNow with price $50 and discountedPrice $40 gives "Aĉetu nun
 * la membrecon ($50 jare) por $40". distanceTraveled already appends km, so pass a bare number of
 * kilometres. The trailing spaces in memberPerks and freeHours keep them apart from text placed
 * after them. confirmSubscribeAndRent quotes the label in rental.start.rentandsuscribe, and
 * limitedDescription repeats the choices named in iosStep3 and androidStep3, so change these
 * together.
 */
export const components: Translation['components'] = {
  permissions: {
    location: {
      title: 'Necesas aliro al la pozicio',
      description:
        'Por daŭrigi la luon, permesu al Velkaro aliron al la pozicio en la agordoj de via aparato.',
      openSettings: 'Malfermi Agordojn',
      androidStep1: 'Tuŝu "Permesoj" en la agordoj de la aplikaĵo',
      androidStep2: 'Elektu "Pozicio"',
      androidStep3: 'Elektu "Permesi ĉiam"',
      deniedTitle: 'Aliro al la pozicio rifuzita',
      deniedDescription:
        'Por daŭrigi vian luon ({{device}}), bonvolu permesi aliron al la pozicio en viaj agordoj.',
      blockedTitle: 'Aliro al la pozicio blokita',
      blockedDescription:
        'Aliro al la pozicio estas blokita. Bonvolu permesi ĝin en la agordoj de via aparato por daŭrigi.',
      limitedTitle: 'Limigita aliro al la pozicio',
      limitedDescription:
        'Ni bezonas aliron al la pozicio dum via tuta luo. Bonvolu elekti "Ĉiam" aŭ "Permesi ĉiam".',
      allow: 'Permesi',
      tryAgain: 'Reprovi',
      updateSettings: 'Ĝisdatigi la agordojn',
      continueWithLimited: 'Daŭrigi kun limigita aliro',
      iosStep1: 'Malfermu la aplikaĵon Agordoj',
      iosStep2: 'Elektu "Velkaro"',
      iosStep3: 'Elektu "Pozicio", poste "Ĉiam"',
      androidBackgroundInstructions:
        'Por registri vian veturon dum la aplikaĵo estas en la fono, elektu "Permesi ĉiam".',
    },
  },
  rentalCard: {
    endRental: 'Fini luon',
  },
  bottomNav: {
    scan: 'Skani',
    home: 'Hejmo',
    map: 'Mapo',
    account: 'Konto',
  },
  auth: {
    signIn: {
      insertPhone: 'Telefonnumero',
      smsCodeSent: 'Bonvolu entajpi la SMS-kodon, kiun ni sendis al via telefono',
      smsCodeReSendIn: 'Resendi SMS-kodon',
      smsCodeReSend: 'Resendi SMS-kodon',
      email: 'Retpoŝto',
      password: 'Pasvorto',
      confirmPassword: 'Konfirmu la pasvorton',
      signUp: 'Registriĝi',
      alreadyHaveAccount: 'Ĉu vi jam havas konton?',
      login: 'Ensaluti',
    },
  },
  button: {
    cancel: 'Nuligi',
    continueSMS: 'Daŭrigi per SMS',
    goBack: 'Reen',
    rateAndFinish: 'Taksi kaj fini',
    purchase: 'Aĉeti',
    learnMore: 'Lerni pli',
    buyNow: 'Aĉeti nun',
    continue: 'Daŭrigi',
    continueApple: 'Daŭrigi per Apple',
    continueGoogle: 'Daŭrigi per Google',
  },
  bottomHeader: {
    back: 'Reen',
    close: 'Fermi',
  },
  cameraScanner: {
    lastRentalNotCharged: 'Vi nenion pagis por via lasta luo',
    closed: 'Fermita',
    systemInHibernation: 'La sistemo nun ripozas.',
    requestingPermission: 'Petado de permeso por la fotilo...',
    processingCode: 'Traktado de la kodo...',
    cameraAccessRequired: 'Necesas aliro al la fotilo',
    cameraAccessDescription:
      'La aplikaĵo bezonas aliron al via fotilo, por ke vi povu fari foton aŭ videon.',
    cameraAccessDisabled:
      'Aliro al la fotilo estas malŝaltita. Bonvolu ŝalti ĝin en Agordoj por daŭrigi.',
    openSettings: 'Malfermi Agordojn',
    allowCameraAccess: 'Permesi aliron al la fotilo',
    scanNewKayak: 'Skani novan kajakon',
  },
  rentalDetailsLayout: {
    endingRental: 'Fino de la luo',
    retry: 'Reprovi',
    cancel: 'Nuligi',
    noDamage: 'Sen difekto',
    reportDamage: 'Raporti difekton',
    continue: 'Daŭrigi',
  },
  rental: {
    start: {
      rentandsuscribe: 'Lui kaj aboni',
      rent: 'Lui',
    },
    card: {
      active: 'Aktiva',
      completed: 'Finita',
      duration: 'Daŭro:',
      startTime: 'Komenco:',
      endTime: 'Fino:',
    },
    rating: {
      success: 'Takso sukcese ĝisdatigita',
      error: 'Malsukcesis ĝisdatigi la takson',
      rateAndFinish: 'Taksi kaj fini',
    },
    receipt: {
      thankYou: 'Dankon!',
      activity: 'Agado:',
      duration: 'Daŭro:',
      usageSubtotal: 'Subsumo de la uzo:',
      tax: 'Imposto:',
      voucher: 'Kupono:',
      rate: 'Tarifo:',
      MembershipDiscount: 'Membreco:',
      totalAmount: 'Tuta sumo:',
      startDate: 'Komenca dato:',
      endDate: 'Fina dato:',
      membershipPromo: {
        couldSave: 'Vi povus ŝpari {{amount}}',
        memberPerks: 'per la avantaĝoj de membroj: ',
        freeHours: '{{hours}} SENPAGAJ horoj. ',
        learnMore: 'Lerni pli',
        bonusCredit: 'Krome inkluzivas gastbileton',
        lastChance: 'Lasta ŝanco ricevi {{amount}} da RABATO por ĉi tiu luo',
        applyTowards: 'Uzu la koston de ĉi tiu luo por unujara membreco',
        purchaseConfirmed: 'Membreco aĉetita. Vi ŝparis {{amount}}!',
        buyNow: 'Aĉetu nun la membrecon ({{price}} jare) por {{discountedPrice}}',
      },
    },
    toast: {
      error: {
        unlocking: 'Malsukcesis malŝlosi la ekipaĵon',
        applyingVoucher: 'Eraro dum apliko de la kupono',
        ending: 'Eraro dum fino de la luo',
        uploadingPhoto: 'Eraro dum alŝuto de la foto',
      },
      success: {
        unlocked: 'Ekipaĵo malŝlosita',
        voucherApplied: 'Kupono aplikita',
        voucherAppliedDesc: 'Via kupono estas sukcese aplikita',
        rentalEnded: 'Luo finita',
      },
    },
  },
  membershipInfo: {
    loadingMemberships: 'Ŝargado de membrecoj...',
    membership: 'MEMBRECO:',
    or: 'AŬ',
  },
  membershipInfoDisplay: {
    free2HoursGuestPass: '2 senpagaj horoj + gastbileto',
  },
  receiptHeader: {
    thankYouIconLabel: 'Dankon',
  },
  voucher: {
    enterVoucherCode: 'Entajpu ĉi tie kuponon aŭ donackodon',
    apply: 'Apliki',
  },
  damageReport: {
    toast: {
      endRental: {
        title: 'Dankon, ke vi protektas la sekvan uzanton',
        message: 'Via raporto helpas nin ripari ĉi tiun kajakon.',
      },
      startRental: {
        title: 'Ni bedaŭras pri la difektita kajako',
        message: 'Dankon, ke vi raportis kaj protektas la sekvan luanton.',
      },
    },
    camera: {
      confirmButton: 'Konfirmi',
      retakeButton: 'Refoti',
      notePlaceholder: 'Priskribu la difekton...',
      instructionText: 'Renversu la kajakon kaj fotu la tutan karenon.',
      confirmationText: 'Ĉu la foto montras la tutan karenon?',
      headerText: 'Kontrolu la karenon',
    },
  },
  updatePrompt: {
    forceUpdate: {
      title: 'Necesas ĝisdatigo',
      description:
        'Por plu uzi Velkaro, bonvolu ĝisdatigi al la plej nova versio kaj ĝui la plej novajn funkciojn kaj plibonigojn.',
    },
    recommendedUpdate: {
      title: 'Ĝisdatigo disponeblas',
      description: 'Ĝisdatigu nun por ricevi la plej novajn funkciojn kaj plibonigojn. Ĉu daŭrigi?',
    },
    buttons: {
      updateNow: 'Ĝisdatigi nun',
      notNow: 'Ne nun',
    },
  },
  rentalPhotoCapture: {
    requestingPermission: 'Petado de permeso por la fotilo...',
    permissionRequired: 'Necesas permeso por la fotilo por fari foton.',
    grantPermission: 'Doni permeson',
    frameInstruction: 'Metu la tutan kajakon kaj la ŝlositan seruron en la kadron.',
    proofText: 'Ĉi tiu foto estos konservita kiel pruvo pri la stato de la aĵo.',
    headerText: 'Fari foton',
    buttons: {
      confirm: 'Konfirmi',
      retake: 'Refoti',
    },
  },
  topHardwareMap: {
    currentLocation: 'Nuna pozicio',
    hardwareNumber: 'Ekipaĵo #{{number}}',
    routeStart: 'Komenco: {{name}}',
    routeEnd: 'Fino: {{name}}',
    routeInfoTitle: 'Informoj pri la vojo',
    distanceTraveled: 'Veturita distanco: {{distance}} km',
    defaultRouteName: 'Vojo {{number}}',
  },
  hardware: {
    bluetoothRequired: 'Necesas permeso por Bluetooth',
    bluetoothRequiredMessage:
      'Ĉi tiu luo bezonas Bluetooth por malŝlosi la ekipaĵon. Bonvolu ŝalti la permeson por Bluetooth en la agordoj de via aparato por daŭrigi.',
    goToSettings: 'Iri al Agordoj',
    invalidPaymentMethod: 'Nevalida pagmaniero',
    selectValidPaymentMethod: 'Bonvolu elekti validan pagmanieron.',
    useDifferentCard: 'Uzi alian karton',
    selectPaymentMethod: 'Elekti pagmanieron',
    currentlyInUse: 'Nun uzata',
    membershipSelected: 'Membreco elektita.',
    confirmSubscribeAndRent: 'Konfirmu per "Lui kaj aboni".',
    failedToStartTracking:
      'Malsukcesis ekregistri la pozicion. Bonvolu certigi, ke la lokalizaj servoj estas ŝaltitaj, kaj reprovu.',
  },
};
