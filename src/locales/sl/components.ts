/*
 * Provides the Slovenian text for interface parts used around the rental flow, such as permission
 * prompts, navigation, the scanner, receipts, damage reports, update prompts and the hardware map.
 * Each top-level key is one such part, and nested keys separate its states, buttons or messages.
 * The module only exports data, so the calling code decides which state applies and fills in the
 * tokens. Some wording recurs in several branches because each part reads its own copy; a changed
 * term therefore has to be searched for across the object.
 */
import type { Translation } from '../schema';

/**
 * Some strings depend on others. hardware.confirmSubscribeAndRent quotes the button label in
 * rental.start.rentandsuscribe, so reword them together or the instruction names a button that
 * users can't find. memberPerks and freeHours end in a space that separates them from text placed
 * after them; trimming it would run words together. With hours 2, freeHours gives "BREZPLAČNE ure:
 * 2. ", where the colon avoids Slovenian number agreement. distanceTraveled has km fixed in the
 * text, so the value must already be in kilometres. The iOS steps quote "Vedno" and the Android
 * steps "Vedno dovoli", so the two sets aren't interchangeable.
 */
export const components: Translation['components'] = {
  permissions: {
    location: {
      title: 'Potreben je dostop do lokacije',
      description:
        'Za nadaljevanje izposoje v nastavitvah naprave dovolite dostop do lokacije za Velkaro VEXO.',
      openSettings: 'Odpri nastavitve',
      androidStep1: 'V nastavitvah aplikacije se dotaknite "Dovoljenja"',
      androidStep2: 'Izberite "Lokacija"',
      androidStep3: 'Izberite "Vedno dovoli"',
      deniedTitle: 'Dostop do lokacije je zavrnjen',
      deniedDescription:
        'Za nadaljevanje izposoje ({{device}}) v nastavitvah dovolite dostop do lokacije.',
      blockedTitle: 'Dostop do lokacije je blokiran',
      blockedDescription:
        'Dostop do lokacije je blokiran. Za nadaljevanje ga dovolite v nastavitvah naprave.',
      limitedTitle: 'Omejen dostop do lokacije',
      limitedDescription:
        'Dostop do lokacije potrebujemo med celotno izposojo. Izberite "Vedno" ali "Vedno dovoli".',
      allow: 'Dovoli',
      tryAgain: 'Poskusi znova',
      updateSettings: 'Spremeni nastavitve',
      continueWithLimited: 'Nadaljuj z omejenim dostopom',
      iosStep1: 'Odprite aplikacijo Nastavitve',
      iosStep2: 'Izberite "Velkaro VEXO"',
      iosStep3: 'Izberite "Lokacija" in nato "Vedno"',
      androidBackgroundInstructions:
        'Za beleženje poti, ko je aplikacija v ozadju, izberite "Vedno dovoli".',
    },
  },
  rentalCard: {
    endRental: 'Končaj izposojo',
  },
  bottomNav: {
    scan: 'Skeniraj',
    home: 'Domov',
    map: 'Zemljevid',
    account: 'Račun',
  },
  auth: {
    signIn: {
      insertPhone: 'Vnesite telefonsko številko',
      smsCodeSent: 'Vnesite kodo SMS, ki smo vam jo poslali',
      smsCodeReSendIn: 'Znova pošlji kodo SMS',
      smsCodeReSend: 'Znova pošlji kodo SMS',
      email: 'E-pošta',
      password: 'Geslo',
      confirmPassword: 'Potrdite geslo',
      signUp: 'Registracija',
      alreadyHaveAccount: 'Že imate račun?',
      login: 'Prijava',
    },
  },
  button: {
    cancel: 'Prekliči',
    continueSMS: 'Nadaljuj s SMS',
    goBack: 'Nazaj',
    rateAndFinish: 'Ocenite in končajte',
    purchase: 'Kupi',
    learnMore: 'Več o tem',
    buyNow: 'Kupi zdaj',
    continue: 'Nadaljuj',
    continueApple: 'Nadaljuj z računom Apple',
    continueGoogle: 'Nadaljuj z računom Google',
  },
  bottomHeader: {
    back: 'Nazaj',
    close: 'Zapri',
  },
  cameraScanner: {
    lastRentalNotCharged: 'Vaša zadnja izposoja ni bila zaračunana',
    closed: 'Zaprto',
    systemInHibernation: 'Sistem trenutno miruje.',
    requestingPermission: 'Prosimo za dostop do kamere...',
    processingCode: 'Obdelava kode...',
    cameraAccessRequired: 'Potreben je dostop do kamere',
    cameraAccessDescription:
      'Aplikacija potrebuje dostop do kamere, da lahko posnamete fotografijo ali videoposnetek.',
    cameraAccessDisabled:
      'Dostop do kamere je izklopljen. Za nadaljevanje ga vklopite v aplikaciji Nastavitve.',
    openSettings: 'Odpri nastavitve',
    allowCameraAccess: 'Dovoli dostop do kamere',
    scanNewKayak: 'Skeniraj nov kajak',
  },
  rentalDetailsLayout: {
    endingRental: 'Končujemo izposojo',
    retry: 'Poskusi znova',
    cancel: 'Prekliči',
    noDamage: 'Ni poškodb',
    reportDamage: 'Prijavi poškodbo',
    continue: 'Nadaljuj',
  },
  rental: {
    start: {
      rentandsuscribe: 'Izposodi si in se naroči',
      rent: 'Izposodi si',
    },
    card: {
      active: 'Aktivno',
      completed: 'Končano',
      duration: 'Trajanje:',
      startTime: 'Začetek:',
      endTime: 'Konec:',
    },
    rating: {
      success: 'Ocena je shranjena',
      error: 'Ocene ni bilo mogoče shraniti',
      rateAndFinish: 'Ocenite in končajte',
    },
    receipt: {
      thankYou: 'Hvala!',
      activity: 'Aktivnost:',
      duration: 'Trajanje:',
      usageSubtotal: 'Cena uporabe:',
      tax: 'Davek:',
      voucher: 'Kupon:',
      rate: 'Tarifa:',
      MembershipDiscount: 'Članstvo:',
      totalAmount: 'Skupni znesek:',
      startDate: 'Datum začetka:',
      endDate: 'Datum konca:',
      membershipPromo: {
        couldSave: 'Lahko bi prihranili {{amount}}',
        memberPerks: 'z ugodnostmi za člane: ',
        freeHours: 'BREZPLAČNE ure: {{hours}}. ',
        learnMore: 'Več o tem',
        bonusCredit: 'Vključena je tudi karta za gosta',
        lastChance: 'Zadnja priložnost za {{amount}} POPUSTA pri tej izposoji',
        applyTowards: 'Ceno te izposoje uveljavite pri letnem članstvu',
        purchaseConfirmed: 'Članstvo je kupljeno. Prihranili ste {{amount}}!',
        buyNow: 'Kupite članstvo za {{price}}/leto zdaj za {{discountedPrice}}',
      },
    },
    toast: {
      error: {
        unlocking: 'Odklepanje ni uspelo',
        applyingVoucher: 'Napaka pri uporabi kupona',
        ending: 'Napaka pri končanju izposoje',
        uploadingPhoto: 'Napaka pri nalaganju fotografije',
      },
      success: {
        unlocked: 'Oprema je odklenjena',
        voucherApplied: 'Kupon je uporabljen',
        voucherAppliedDesc: 'Vaš kupon je bil uspešno uporabljen',
        rentalEnded: 'Izposoja je končana',
      },
    },
  },
  membershipInfo: {
    loadingMemberships: 'Nalaganje članstev...',
    membership: 'ČLANSTVO:',
    or: 'ALI',
  },
  membershipInfoDisplay: {
    free2HoursGuestPass: '2 uri brezplačno + karta za gosta',
  },
  receiptHeader: {
    thankYouIconLabel: 'Hvala',
  },
  voucher: {
    enterVoucherCode: 'Vnesite kupon ali darilno kodo',
    apply: 'Uporabi',
  },
  damageReport: {
    toast: {
      endRental: {
        title: 'Hvala, ker skrbite za naslednjega uporabnika',
        message: 'Zaradi vaše prijave bo ta kajak šel v popravilo.',
      },
      startRental: {
        title: 'Žal nam je zaradi poškodovanega kajaka',
        message: 'Hvala za prijavo in skrb za naslednjega uporabnika.',
      },
    },
    camera: {
      confirmButton: 'Potrdi',
      retakeButton: 'Ponovi',
      notePlaceholder: 'Opišite poškodbo...',
      instructionText: 'Obrnite kajak in fotografirajte cel trup.',
      confirmationText: 'Ali se na fotografiji vidi cel trup?',
      headerText: 'Preglejte trup',
    },
  },
  updatePrompt: {
    forceUpdate: {
      title: 'Potrebna je posodobitev',
      description:
        'Za nadaljnjo uporabo posodobite aplikacijo Velkaro VEXO na najnovejšo različico ter uživajte v novostih in izboljšavah.',
    },
    recommendedUpdate: {
      title: 'Na voljo je posodobitev',
      description: 'Posodobite zdaj in preizkusite novosti in izboljšave. Želite nadaljevati?',
    },
    buttons: {
      updateNow: 'Posodobi zdaj',
      notNow: 'Ne zdaj',
    },
  },
  rentalPhotoCapture: {
    requestingPermission: 'Prosimo za dostop do kamere...',
    permissionRequired: 'Za fotografiranje je potreben dostop do kamere.',
    grantPermission: 'Dovoli dostop',
    frameInstruction: 'Cel kajak in zaklenjena ključavnica naj bosta v okvirju.',
    proofText: 'Ta fotografija bo shranjena kot dokazilo o stanju opreme.',
    headerText: 'Fotografirajte',
    buttons: {
      confirm: 'Potrdi',
      retake: 'Ponovi',
    },
  },
  topHardwareMap: {
    currentLocation: 'Trenutna lokacija',
    hardwareNumber: 'Oprema #{{number}}',
    routeStart: 'Začetek: {{name}}',
    routeEnd: 'Konec: {{name}}',
    routeInfoTitle: 'Podatki o poti',
    distanceTraveled: 'Prevožena razdalja: {{distance}} km',
    defaultRouteName: 'Pot {{number}}',
  },
  hardware: {
    bluetoothRequired: 'Potrebno je dovoljenje za Bluetooth',
    bluetoothRequiredMessage:
      'Za odklepanje opreme pri tej izposoji je potreben Bluetooth. Za nadaljevanje ga dovolite v nastavitvah naprave.',
    goToSettings: 'Odpri nastavitve',
    invalidPaymentMethod: 'Neveljaven način plačila',
    selectValidPaymentMethod: 'Izberite veljaven način plačila.',
    useDifferentCard: 'Uporabite drugo kartico',
    selectPaymentMethod: 'Izberite način plačila',
    currentlyInUse: 'Trenutno v uporabi',
    membershipSelected: 'Članstvo je izbrano.',
    confirmSubscribeAndRent: 'Potrdite z gumbom "Izposodi si in se naroči."',
    failedToStartTracking:
      'Sledenja lokaciji ni bilo mogoče začeti. Preverite, ali so lokacijske storitve vklopljene, in poskusite znova.',
  },
};
