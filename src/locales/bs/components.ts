/*
 * Carries the Bosnian wording for the shared interface groups, from permission prompts and bottom
 * navigation to receipts, damage reports and hardware messages. The object mirrors the key tree of
 * the Belarusian and Bulgarian components objects, so switching language changes only the strings
 * and not the paths used to reach them. Nothing is computed or validated at run time. Texts that
 * depend on a rental, such as its cost, distance or device, leave a double-brace token for the
 * caller to fill.
 */
import type { Translation } from '../schema';

/**
 * Settings labels are quoted word for word in several places: "Dozvoli uvijek" appears in
 * androidStep3, limitedDescription and androidBackgroundInstructions, and "Uvijek" in iosStep3 and
 * limitedDescription. They name what the user looks for on the device, so change every copy
 * together. {{device}} is bracketed to keep its name uninflected. Money tokens have no currency
 * beside them: amount "$5" turns couldSave into "Mogli ste uštedjeti $5", while a bare 5 would
 * show only the digit. memberPerks and freeHours keep a trailing space to separate them from
 * following text. The confirmSubscribeAndRent message quotes the rentandsuscribe button, so rename
 * them as a pair.
 */
export const components: Translation['components'] = {
  permissions: {
    location: {
      title: 'Potreban je pristup lokaciji',
      description:
        'Da nastavite iznajmljivanje, dozvolite pristup lokaciji za Velkaro u postavkama uređaja.',
      openSettings: 'Otvori postavke',
      androidStep1: 'Dodirnite "Dozvole" u postavkama aplikacije',
      androidStep2: 'Odaberite "Lokacija"',
      androidStep3: 'Odaberite "Dozvoli uvijek"',
      deniedTitle: 'Pristup lokaciji je odbijen',
      deniedDescription:
        'Da nastavite iznajmljivanje ({{device}}), molimo dozvolite pristup lokaciji u postavkama.',
      blockedTitle: 'Pristup lokaciji je blokiran',
      blockedDescription:
        'Pristup lokaciji je blokiran. Molimo dozvolite ga u postavkama uređaja da nastavite.',
      limitedTitle: 'Ograničen pristup lokaciji',
      limitedDescription:
        'Pristup lokaciji nam je potreban tokom cijelog iznajmljivanja. Molimo odaberite "Uvijek" ili "Dozvoli uvijek".',
      allow: 'Dozvoli',
      tryAgain: 'Pokušaj ponovo',
      updateSettings: 'Promijeni postavke',
      continueWithLimited: 'Nastavi s ograničenim pristupom',
      iosStep1: 'Otvorite aplikaciju Postavke',
      iosStep2: 'Odaberite "Velkaro"',
      iosStep3: 'Odaberite "Lokacija", zatim "Uvijek"',
      androidBackgroundInstructions:
        'Da bismo pratili vašu vožnju dok je aplikacija u pozadini, odaberite "Dozvoli uvijek".',
    },
  },
  rentalCard: {
    endRental: 'Završi',
  },
  bottomNav: {
    scan: 'Skeniraj',
    home: 'Početna',
    map: 'Mapa',
    account: 'Račun',
  },
  auth: {
    signIn: {
      insertPhone: 'Unesite broj telefona',
      smsCodeSent: 'Molimo unesite SMS kod koji smo vam poslali',
      smsCodeReSendIn: 'Ponovo pošalji SMS kod',
      smsCodeReSend: 'Ponovo pošalji SMS kod',
      email: 'Email adresa',
      password: 'Lozinka',
      confirmPassword: 'Potvrdite lozinku',
      signUp: 'Kreiraj račun',
      alreadyHaveAccount: 'Već imate račun?',
      login: 'Prijava',
    },
  },
  button: {
    cancel: 'Odustani',
    continueSMS: 'Nastavi putem SMS-a',
    goBack: 'Nazad',
    rateAndFinish: 'Ocijenite i završite',
    purchase: 'Kupi',
    learnMore: 'Saznajte više',
    buyNow: 'Kupi odmah',
    continue: 'Nastavi',
    continueApple: 'Nastavi s Appleom',
    continueGoogle: 'Nastavi s Googleom',
  },
  bottomHeader: {
    back: 'Nazad',
    close: 'Zatvori',
  },
  cameraScanner: {
    lastRentalNotCharged: 'Vaše posljednje iznajmljivanje nije naplaćeno',
    closed: 'Zatvoreno',
    systemInHibernation: 'Sistem trenutno miruje.',
    requestingPermission: 'Tražimo dozvolu za kameru...',
    processingCode: 'Obrada koda...',
    cameraAccessRequired: 'Potreban je pristup kameri',
    cameraAccessDescription:
      'Aplikaciji je potreban pristup kameri da biste mogli snimiti fotografiju ili video.',
    cameraAccessDisabled:
      'Pristup kameri je isključen. Molimo uključite ga u Postavkama da nastavite.',
    openSettings: 'Otvori postavke',
    allowCameraAccess: 'Dozvoli pristup kameri',
    scanNewKayak: 'Skeniraj novi kajak',
  },
  rentalDetailsLayout: {
    endingRental: 'Završavamo iznajmljivanje',
    retry: 'Pokušaj ponovo',
    cancel: 'Odustani',
    noDamage: 'Nema štete',
    reportDamage: 'Prijavi štetu',
    continue: 'Nastavi',
  },
  rental: {
    start: {
      rentandsuscribe: 'Iznajmi i pretplati se',
      rent: 'Iznajmi',
    },
    card: {
      active: 'Aktivno',
      completed: 'Završeno',
      duration: 'Trajanje:',
      startTime: 'Početak:',
      endTime: 'Kraj:',
    },
    rating: {
      success: 'Ocjena je uspješno sačuvana',
      error: 'Ocjena nije sačuvana',
      rateAndFinish: 'Ocijenite i završite',
    },
    receipt: {
      thankYou: 'Hvala!',
      activity: 'Aktivnost:',
      duration: 'Trajanje:',
      usageSubtotal: 'Cijena korištenja:',
      tax: 'Porez:',
      voucher: 'Kupon:',
      rate: 'Tarifa:',
      MembershipDiscount: 'Članstvo:',
      totalAmount: 'Ukupan iznos:',
      startDate: 'Datum početka:',
      endDate: 'Datum završetka:',
      membershipPromo: {
        couldSave: 'Mogli ste uštedjeti {{amount}}',
        memberPerks: 'uz pogodnosti za članove: ',
        freeHours: '{{hours}} BESPLATNIH sati. ',
        learnMore: 'Saznajte više',
        bonusCredit: 'Uključena je i propusnica za goste',
        lastChance: 'Posljednja prilika za {{amount}} POPUSTA na ovo iznajmljivanje',
        applyTowards: 'Uračunajte cijenu ovog iznajmljivanja u godišnje članstvo',
        purchaseConfirmed: 'Članstvo je kupljeno. Uštedjeli ste {{amount}}!',
        buyNow: 'Kupite članstvo od {{price}}/godišnje sada za {{discountedPrice}}',
      },
    },
    toast: {
      error: {
        unlocking: 'Otključavanje nije uspjelo',
        applyingVoucher: 'Greška pri primjeni kupona',
        ending: 'Greška pri završetku iznajmljivanja',
        uploadingPhoto: 'Greška pri slanju fotografije',
      },
      success: {
        unlocked: 'Oprema je otključana',
        voucherApplied: 'Kupon je primijenjen',
        voucherAppliedDesc: 'Vaš kupon je uspješno primijenjen',
        rentalEnded: 'Iznajmljivanje je završeno',
      },
    },
  },
  membershipInfo: {
    loadingMemberships: 'Učitavanje članstava...',
    membership: 'ČLANSTVO:',
    or: 'ILI',
  },
  membershipInfoDisplay: {
    free2HoursGuestPass: '2 sata besplatno + propusnica za goste',
  },
  receiptHeader: {
    thankYouIconLabel: 'Hvala',
  },
  voucher: {
    enterVoucherCode: 'Unesite kupon ili poklon kod',
    apply: 'Primijeni',
  },
  damageReport: {
    toast: {
      endRental: {
        title: 'Hvala što brinete o sljedećem korisniku',
        message: 'Zahvaljujući vašoj prijavi ovaj kajak ide na popravku.',
      },
      startRental: {
        title: 'Žao nam je zbog oštećenog kajaka',
        message: 'Hvala na prijavi i brizi za sljedećeg korisnika.',
      },
    },
    camera: {
      confirmButton: 'Potvrdi',
      retakeButton: 'Ponovi',
      notePlaceholder: 'Opišite oštećenje...',
      instructionText: 'Okrenite kajak i fotografišite cijelo tijelo kajaka.',
      confirmationText: 'Vidi li se na fotografiji cijelo tijelo kajaka?',
      headerText: 'Pregledajte tijelo kajaka',
    },
  },
  updatePrompt: {
    forceUpdate: {
      title: 'Potrebno je ažuriranje',
      description:
        'Da nastavite koristiti Velkaro VEXO, molimo ažurirajte aplikaciju na najnoviju verziju i uživajte u novim funkcijama i poboljšanjima.',
    },
    recommendedUpdate: {
      title: 'Dostupno je ažuriranje',
      description: 'Ažurirajte sada i isprobajte nove funkcije i poboljšanja. Želite li nastaviti?',
    },
    buttons: {
      updateNow: 'Ažuriraj sada',
      notNow: 'Ne sada',
    },
  },
  rentalPhotoCapture: {
    requestingPermission: 'Tražimo dozvolu za kameru...',
    permissionRequired: 'Za fotografisanje je potrebna dozvola za kameru.',
    grantPermission: 'Daj dozvolu',
    frameInstruction: 'Smjestite cijeli kajak i zaključanu bravu u okvir.',
    proofText: 'Ova fotografija se čuva kao dokaz o stanju opreme.',
    headerText: 'Fotografišite',
    buttons: {
      confirm: 'Potvrdi',
      retake: 'Ponovi',
    },
  },
  topHardwareMap: {
    currentLocation: 'Trenutna lokacija',
    hardwareNumber: 'Oprema #{{number}}',
    routeStart: 'Početak {{name}}',
    routeEnd: 'Kraj {{name}}',
    routeInfoTitle: 'Podaci o ruti',
    distanceTraveled: 'Pređena udaljenost: {{distance}} km',
    defaultRouteName: 'Ruta {{number}}',
  },
  hardware: {
    bluetoothRequired: 'Potrebna je Bluetooth dozvola',
    bluetoothRequiredMessage:
      'Za otključavanje opreme u ovom iznajmljivanju potreban je Bluetooth. Molimo uključite Bluetooth dozvole u postavkama uređaja da nastavite.',
    goToSettings: 'Otvori postavke',
    invalidPaymentMethod: 'Nevažeća metoda plaćanja',
    selectValidPaymentMethod: 'Molimo odaberite važeću metodu plaćanja.',
    useDifferentCard: 'Koristi drugu karticu',
    selectPaymentMethod: 'Odaberi metodu plaćanja',
    currentlyInUse: 'Trenutno u upotrebi',
    membershipSelected: 'Članstvo je odabrano.',
    confirmSubscribeAndRent: 'Potvrdite dugmetom "Iznajmi i pretplati se."',
    failedToStartTracking:
      'Praćenje lokacije nije pokrenuto. Molimo provjerite da li su usluge lokacije uključene i pokušajte ponovo.',
  },
};
