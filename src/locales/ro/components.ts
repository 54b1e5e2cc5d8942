/*
 * Holds the Romanian wording for reusable interface pieces: permission prompts, navigation,
 * buttons, the code scanner, rental cards and receipts, damage and photo capture, update prompts,
 * the route map and hardware messages. Nothing is computed here; texts are looked up by key path
 * and placeholders are filled at display time. The nesting gives each piece its own group, so the
 * same phrase may appear in several groups, as with 'Evaluați și finalizați' under both button and
 * rental.rating. Those copies are independent strings, and a change of wording has to be made in
 * each one to keep the interface consistent.
 */
import type { Translation } from '../schema';

/**
 * Currency and units are part of the text, so callers pass bare numbers: price 100 and
 * discountedPrice 80 give 'Cumpărați acum abonamentul de 100 RON/an cu 80 RON', and distance 3
 * gives '3 km'. In membershipPromo, memberPerks and freeHours end with a space; trimming it would
 * glue them to a text placed directly after. hardware.confirmSubscribeAndRent quotes the label in
 * rental.start.rentandsuscribe, so reword both together. Keys such as rentandsuscribe and
 * MembershipDiscount must keep their exact spelling to match the schema. free2HoursGuestPass has
 * its 2 hours written in, whereas freeHours takes them as a value. Strings quoting a settings
 * label use double quotes to avoid escaping.
 */
export const components: Translation['components'] = {
  permissions: {
    location: {
      title: 'Este necesar accesul la locație',
      description:
        'Pentru a continua închirierea, permiteți accesul la locație pentru Velkaro în setările dispozitivului.',
      openSettings: 'Deschideți Setări',
      androidStep1: "Atingeți 'Permisiuni' în setările aplicației",
      androidStep2: "Selectați 'Locație'",
      androidStep3: "Alegeți 'Permite întotdeauna'",
      deniedTitle: 'Accesul la locație a fost refuzat',
      deniedDescription:
        'Pentru a continua închirierea ({{device}}), vă rugăm să permiteți accesul la locație în setări.',
      blockedTitle: 'Accesul la locație este blocat',
      blockedDescription:
        'Accesul la locație este blocat. Vă rugăm să îl permiteți în setările dispozitivului pentru a continua.',
      limitedTitle: 'Acces limitat la locație',
      limitedDescription:
        "Avem nevoie de locația dvs. pe toată durata închirierii. Vă rugăm să alegeți 'Întotdeauna'.",
      allow: 'Permiteți',
      tryAgain: 'Încercați din nou',
      updateSettings: 'Modificați setările',
      continueWithLimited: 'Continuați cu acces limitat',
      iosStep1: 'Deschideți aplicația Setări',
      iosStep2: "Selectați 'Velkaro'",
      iosStep3: "Selectați 'Localizare' și alegeți 'Întotdeauna'",
      androidBackgroundInstructions:
        "Pentru a vă urmări traseul când aplicația este în fundal, alegeți 'Permite tot timpul'.",
    },
  },
  rentalCard: {
    endRental: 'Încheiați',
  },
  bottomNav: {
    scan: 'Scanare',
    home: 'Acasă',
    map: 'Hartă',
    account: 'Cont',
  },
  auth: {
    signIn: {
      insertPhone: 'Numărul de telefon',
      smsCodeSent: 'Vă rugăm să introduceți codul SMS trimis pe mobilul dvs.',
      smsCodeReSendIn: 'Retrimiteți codul SMS în',
      smsCodeReSend: 'Retrimiteți codul SMS',
      email: 'Email',
      password: 'Parolă',
      confirmPassword: 'Confirmați parola',
      signUp: 'Creați un cont',
      alreadyHaveAccount: 'Aveți deja un cont?',
      login: 'Conectați-vă',
    },
  },
  button: {
    cancel: 'Anulați',
    continueSMS: 'Continuați cu SMS',
    goBack: 'Înapoi',
    rateAndFinish: 'Evaluați și finalizați',
    purchase: 'Cumpărați',
    learnMore: 'Aflați mai multe',
    buyNow: 'Cumpărați acum',
    continue: 'Continuați',
    continueApple: 'Continuați cu Apple',
    continueGoogle: 'Continuați cu Google',
  },
  bottomHeader: {
    back: 'Înapoi',
    close: 'Închideți',
  },
  cameraScanner: {
    lastRentalNotCharged: 'Ultima închiriere nu a fost taxată',
    closed: 'Închis',
    systemInHibernation: 'Sistemul este momentan în hibernare.',
    requestingPermission: 'Se solicită permisiunea pentru cameră...',
    processingCode: 'Se procesează codul...',
    cameraAccessRequired: 'Este necesar accesul la cameră',
    cameraAccessDescription:
      'Aplicația are nevoie de acces la cameră pentru a putea face o fotografie sau un videoclip.',
    cameraAccessDisabled:
      'Accesul la cameră este dezactivat. Vă rugăm să îl activați în Setări pentru a continua.',
    openSettings: 'Deschideți Setări',
    allowCameraAccess: 'Permiteți accesul la cameră',
    scanNewKayak: 'Scanați alt caiac',
  },
  rentalDetailsLayout: {
    endingRental: 'Se încheie închirierea',
    retry: 'Reîncercați',
    cancel: 'Anulați',
    noDamage: 'Fără daune',
    reportDamage: 'Raportați daune',
    continue: 'Continuați',
  },
  rental: {
    start: {
      rentandsuscribe: 'Închiriați și abonați-vă',
      rent: 'Închiriați',
    },
    card: {
      active: 'În curs',
      completed: 'Încheiată',
      duration: 'Durată:',
      startTime: 'Ora de început:',
      endTime: 'Ora de sfârșit:',
    },
    rating: {
      success: 'Evaluarea a fost actualizată',
      error: 'Evaluarea nu a putut fi actualizată',
      rateAndFinish: 'Evaluați și finalizați',
    },
    receipt: {
      thankYou: 'Vă mulțumim!',
      activity: 'Activitate:',
      duration: 'Durată:',
      usageSubtotal: 'Subtotal utilizare:',
      tax: 'TVA:',
      voucher: 'Voucher:',
      rate: 'Tarif:',
      MembershipDiscount: 'Abonament:',
      totalAmount: 'Suma totală:',
      startDate: 'Data de început:',
      endDate: 'Data de sfârșit:',
      membershipPromo: {
        couldSave: 'Ați fi putut economisi {{amount}} RON',
        memberPerks: 'cu avantajele de membru: ',
        freeHours: '{{hours}} ore GRATUITE. ',
        learnMore: 'Aflați mai multe',
        bonusCredit: 'Permis pentru invitat inclus',
        lastChance: 'Ultima șansă pentru {{amount}} RON REDUCERE la această închiriere',
        applyTowards: 'Scădeți costul acestei închirieri dintr-un abonament pe 1 an',
        purchaseConfirmed: 'Abonament cumpărat. Ați economisit {{amount}} RON!',
        buyNow: 'Cumpărați acum abonamentul de {{price}} RON/an cu {{discountedPrice}} RON',
      },
    },
    toast: {
      error: {
        unlocking: 'Dispozitivul nu a putut fi deblocat',
        applyingVoucher: 'Eroare la aplicarea voucherului',
        ending: 'Eroare la încheierea închirierii',
        uploadingPhoto: 'Eroare la încărcarea fotografiei',
      },
      success: {
        unlocked: 'Dispozitiv deblocat',
        voucherApplied: 'Voucher aplicat',
        voucherAppliedDesc: 'Voucherul dvs. a fost aplicat cu succes',
        rentalEnded: 'Închirierea s-a încheiat',
      },
    },
  },
  membershipInfo: {
    loadingMemberships: 'Se încarcă abonamentele...',
    membership: 'ABONAMENT:',
    or: 'SAU',
  },
  membershipInfoDisplay: {
    free2HoursGuestPass: '2 ore gratuite + permis pentru invitat',
  },
  receiptHeader: {
    thankYouIconLabel: 'Vă mulțumim',
  },
  voucher: {
    enterVoucherCode: 'Introduceți aici codul de voucher sau cadou',
    apply: 'Aplicați',
  },
  damageReport: {
    toast: {
      endRental: {
        title: 'Vă mulțumim că aveți grijă de următorul utilizator',
        message: 'Raportul dvs. ne ajută să trimitem acest caiac la întreținere.',
      },
      startRental: {
        title: 'Ne pare rău pentru caiacul deteriorat',
        message: 'Vă mulțumim pentru raport: îl protejează pe următorul client.',
      },
    },
    camera: {
      confirmButton: 'Confirmați',
      retakeButton: 'Refaceți',
      notePlaceholder: 'Descrieți daunele...',
      instructionText: 'Întoarceți caiacul și fotografiați toată coca.',
      confirmationText: 'Se vede în fotografie toată coca?',
      headerText: 'Verificați coca',
    },
  },
  updatePrompt: {
    forceUpdate: {
      title: 'Actualizare necesară',
      description:
        'Pentru a folosi în continuare Velkaro, vă rugăm să instalați cea mai recentă versiune, cu cele mai noi funcții și îmbunătățiri.',
    },
    recommendedUpdate: {
      title: 'Actualizare disponibilă',
      description:
        'Actualizați acum pentru cele mai noi funcții și îmbunătățiri. Doriți să continuați?',
    },
    buttons: {
      updateNow: 'Actualizați acum',
      notNow: 'Nu acum',
    },
  },
  rentalPhotoCapture: {
    requestingPermission: 'Se solicită permisiunea pentru cameră...',
    permissionRequired: 'Este necesară permisiunea pentru cameră pentru a face o fotografie.',
    grantPermission: 'Acordați permisiunea',
    frameInstruction: 'Încadrați tot caiacul și lacătul închis.',
    proofText: 'Fotografia va fi păstrată ca dovadă a stării obiectului.',
    headerText: 'Faceți o fotografie',
    buttons: {
      confirm: 'Confirmați',
      retake: 'Refaceți',
    },
  },
  topHardwareMap: {
    currentLocation: 'Locația curentă',
    hardwareNumber: 'Hardware #{{number}}',
    routeStart: 'Început: {{name}}',
    routeEnd: 'Sfârșit: {{name}}',
    routeInfoTitle: 'Informații despre traseu',
    distanceTraveled: 'Distanță parcursă: {{distance}} km',
    defaultRouteName: 'Traseul {{number}}',
  },
  hardware: {
    bluetoothRequired: 'Este necesară permisiunea Bluetooth',
    bluetoothRequiredMessage:
      'Această închiriere are nevoie de Bluetooth pentru a debloca dispozitivul. Vă rugăm să activați permisiunile Bluetooth în setările telefonului pentru a continua.',
    goToSettings: 'Mergeți la Setări',
    invalidPaymentMethod: 'Metodă de plată nevalidă',
    selectValidPaymentMethod: 'Vă rugăm să selectați o metodă de plată validă.',
    useDifferentCard: 'Folosiți alt card',
    selectPaymentMethod: 'Selectați metoda de plată',
    currentlyInUse: 'În uz momentan',
    membershipSelected: 'Abonament selectat.',
    confirmSubscribeAndRent: 'Confirmați cu Închiriați și abonați-vă.',
    failedToStartTracking:
      'Urmărirea locației nu a putut porni. Vă rugăm să verificați că serviciile de localizare sunt activate și să încercați din nou.',
  },
};
