/*
 * Supplies the Croatian wording for the app's shared interface pieces: permission prompts,
 * sign-in, the camera scanner, rental cards and receipts, damage reports, update prompts, the map
 * and hardware messages. It is one constant object with no logic, grouped by the piece of
 * interface that shows the text, and a string is reached by its key path, such as
 * rental.receipt.tax. The schema type is imported for checking only and vanishes at compile time,
 * so loading this module pulls in nothing else. Double-brace tokens such as {{device}} are holes
 * that whoever displays the text must fill with a value.
 */
import type { Translation } from '../schema';

/**
 * The annotation makes the compiler reject a required key left out or a key the schema lacks, but
 * it cannot check tokens or wording. Keep token names intact: hardwareNumber with number 12 reads
 * "Oprema #12". distanceTraveled already prints km, so its value must be in kilometres, while
 * {{price}} and {{amount}} have no currency beside them and must bring their own. memberPerks and
 * freeHours end in a space that separates them from text placed after them.
 * confirmSubscribeAndRent quotes the rental.start.rentandsuscribe label, and the permission steps
 * quote system settings labels, so change quoted wording together.
 */
export const components: Translation['components'] = {
  permissions: {
    location: {
      title: 'Potreban je pristup lokaciji',
      description:
        'Za nastavak najma dopustite aplikaciji Velkaro VEXO pristup lokaciji u postavkama uređaja.',
      openSettings: 'Otvori postavke',
      androidStep1: 'Dodirnite "Dopuštenja" u postavkama aplikacije',
      androidStep2: 'Odaberite "Lokacija"',
      androidStep3: 'Odaberite "Dopusti cijelo vrijeme"',
      deniedTitle: 'Pristup lokaciji je odbijen',
      deniedDescription: 'Za nastavak najma ({{device}}) dopustite pristup lokaciji u postavkama.',
      blockedTitle: 'Pristup lokaciji je blokiran',
      blockedDescription:
        'Pristup lokaciji je blokiran. Za nastavak ga dopustite u postavkama uređaja.',
      limitedTitle: 'Ograničen pristup lokaciji',
      limitedDescription:
        'Pristup lokaciji potreban nam je tijekom cijelog najma. Odaberite "Uvijek" ili "Dopusti cijelo vrijeme".',
      allow: 'Dopusti',
      tryAgain: 'Pokušaj ponovno',
      updateSettings: 'Promijeni postavke',
      continueWithLimited: 'Nastavi s ograničenim pristupom',
      iosStep1: 'Otvorite aplikaciju Postavke',
      iosStep2: 'Odaberite "Velkaro VEXO"',
      iosStep3: 'Odaberite "Lokacija", a zatim "Uvijek"',
      androidBackgroundInstructions:
        'Da bismo bilježili vašu vožnju dok je aplikacija u pozadini, odaberite "Dopusti cijelo vrijeme".',
    },
  },
  rentalCard: {
    endRental: 'Završi najam',
  },
  bottomNav: {
    scan: 'Skeniraj',
    home: 'Početna',
    map: 'Karta',
    account: 'Račun',
  },
  auth: {
    signIn: {
      insertPhone: 'Unesite telefonski broj',
      smsCodeSent: 'Unesite kod iz SMS-a koji smo vam poslali',
      smsCodeReSendIn: 'Ponovno pošalji SMS kod',
      smsCodeReSend: 'Ponovno pošalji SMS kod',
      email: 'Email adresa',
      password: 'Lozinka',
      confirmPassword: 'Potvrdite lozinku',
      signUp: 'Registracija',
      alreadyHaveAccount: 'Već imate račun?',
      login: 'Prijava',
    },
  },
  button: {
    cancel: 'Odustani',
    continueSMS: 'Nastavi SMS-om',
    goBack: 'Natrag',
    rateAndFinish: 'Ocijenite i završite',
    purchase: 'Kupi',
    learnMore: 'Saznajte više',
    buyNow: 'Kupi odmah',
    continue: 'Nastavi',
    continueApple: 'Nastavi s Appleom',
    continueGoogle: 'Nastavi s Googleom',
  },
  bottomHeader: {
    back: 'Natrag',
    close: 'Zatvori',
  },
  cameraScanner: {
    lastRentalNotCharged: 'Vaš posljednji najam nije naplaćen',
    closed: 'Zatvoreno',
    systemInHibernation: 'Sustav trenutačno miruje.',
    requestingPermission: 'Tražimo pristup kameri...',
    processingCode: 'Obrada koda...',
    cameraAccessRequired: 'Potreban je pristup kameri',
    cameraAccessDescription:
      'Aplikaciji je potreban pristup kameri da biste mogli snimiti fotografiju ili videozapis.',
    cameraAccessDisabled:
      'Pristup kameri je isključen. Za nastavak ga uključite u aplikaciji Postavke.',
    openSettings: 'Otvori postavke',
    allowCameraAccess: 'Dopusti pristup kameri',
    scanNewKayak: 'Skeniraj novi kajak',
  },
  rentalDetailsLayout: {
    endingRental: 'Završavamo najam',
    retry: 'Pokušaj ponovno',
    cancel: 'Odustani',
    noDamage: 'Nema štete',
    reportDamage: 'Prijavi štetu',
    continue: 'Nastavi',
  },
  rental: {
    start: {
      rentandsuscribe: 'Unajmi i pretplati se',
      rent: 'Unajmi',
    },
    card: {
      active: 'Aktivno',
      completed: 'Završeno',
      duration: 'Trajanje:',
      startTime: 'Početak:',
      endTime: 'Završetak:',
    },
    rating: {
      success: 'Ocjena je spremljena',
      error: 'Ocjena nije spremljena',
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
        freeHours: 'BESPLATNI sati: {{hours}}. ',
        learnMore: 'Saznajte više',
        bonusCredit: 'Uključena je i propusnica za gosta',
        lastChance: 'Posljednja prilika za {{amount}} POPUSTA na ovaj najam',
        applyTowards: 'Uračunajte cijenu ovog najma u godišnje članstvo',
        purchaseConfirmed: 'Članstvo je kupljeno. Uštedjeli ste {{amount}}!',
        buyNow: 'Kupite članstvo od {{price}}/godišnje sada za {{discountedPrice}}',
      },
    },
    toast: {
      error: {
        unlocking: 'Otključavanje nije uspjelo',
        applyingVoucher: 'Greška pri primjeni kupona',
        ending: 'Greška pri završetku najma',
        uploadingPhoto: 'Greška pri slanju fotografije',
      },
      success: {
        unlocked: 'Oprema je otključana',
        voucherApplied: 'Kupon je primijenjen',
        voucherAppliedDesc: 'Vaš je kupon uspješno primijenjen',
        rentalEnded: 'Najam je završen',
      },
    },
  },
  membershipInfo: {
    loadingMemberships: 'Učitavanje članstava...',
    membership: 'ČLANSTVO:',
    or: 'ILI',
  },
  membershipInfoDisplay: {
    free2HoursGuestPass: '2 sata besplatno + propusnica za gosta',
  },
  receiptHeader: {
    thankYouIconLabel: 'Hvala',
  },
  voucher: {
    enterVoucherCode: 'Unesite kupon ili poklon-kod',
    apply: 'Primijeni',
  },
  damageReport: {
    toast: {
      endRental: {
        title: 'Hvala što brinete o sljedećem korisniku',
        message: 'Zahvaljujući vašoj prijavi ovaj kajak ide na popravak.',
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
      instructionText: 'Okrenite kajak i fotografirajte cijeli trup.',
      confirmationText: 'Vidi li se na fotografiji cijeli trup?',
      headerText: 'Pregledajte trup',
    },
  },
  updatePrompt: {
    forceUpdate: {
      title: 'Potrebno je ažuriranje',
      description:
        'Za daljnje korištenje aplikacije Velkaro VEXO ažurirajte je na najnoviju verziju i uživajte u novim mogućnostima i poboljšanjima.',
    },
    recommendedUpdate: {
      title: 'Dostupno je ažuriranje',
      description:
        'Ažurirajte sada i isprobajte nove mogućnosti i poboljšanja. Želite li nastaviti?',
    },
    buttons: {
      updateNow: 'Ažuriraj sada',
      notNow: 'Ne sada',
    },
  },
  rentalPhotoCapture: {
    requestingPermission: 'Tražimo pristup kameri...',
    permissionRequired: 'Za fotografiranje je potreban pristup kameri.',
    grantPermission: 'Dopusti pristup',
    frameInstruction: 'Smjestite cijeli kajak i zaključanu bravu u okvir.',
    proofText: 'Ova fotografija čuva se kao dokaz stanja opreme.',
    headerText: 'Fotografirajte',
    buttons: {
      confirm: 'Potvrdi',
      retake: 'Ponovi',
    },
  },
  topHardwareMap: {
    currentLocation: 'Trenutačna lokacija',
    hardwareNumber: 'Oprema #{{number}}',
    routeStart: 'Početak: {{name}}',
    routeEnd: 'Kraj: {{name}}',
    routeInfoTitle: 'Podaci o ruti',
    distanceTraveled: 'Prijeđena udaljenost: {{distance}} km',
    defaultRouteName: 'Ruta {{number}}',
  },
  hardware: {
    bluetoothRequired: 'Potreban je pristup Bluetoothu',
    bluetoothRequiredMessage:
      'Za otključavanje opreme u ovom najmu potreban je Bluetooth. Za nastavak dopustite Bluetooth u postavkama uređaja.',
    goToSettings: 'Otvori postavke',
    invalidPaymentMethod: 'Nevažeći način plaćanja',
    selectValidPaymentMethod: 'Odaberite važeći način plaćanja.',
    useDifferentCard: 'Upotrijebite drugu karticu',
    selectPaymentMethod: 'Odaberite način plaćanja',
    currentlyInUse: 'Trenutačno u upotrebi',
    membershipSelected: 'Članstvo je odabrano.',
    confirmSubscribeAndRent: 'Potvrdite gumbom "Unajmi i pretplati se."',
    failedToStartTracking:
      'Praćenje lokacije nije pokrenuto. Provjerite jesu li usluge lokacije uključene i pokušajte ponovno.',
  },
};
