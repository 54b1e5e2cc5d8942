/*
 * Supplies the Italian wording for reusable parts of a rental app, from location and camera
 * prompts, scanning and sign-in to rental cards, receipts, vouchers, damage reports, update
 * prompts and the map. The code is one constant object of nested string groups, with no functions
 * and no state that changes over time. A string is read by its path of keys, such as
 * rental.receipt.tax, and names in double braces mark the spots where a value goes in. The
 * type-only import serves the compiler's check of the object's shape and is erased afterwards, so
 * it loads nothing at run time.
 */
import type { Translation } from '../schema';

/**
 * Keys and placeholder names are the contract with callers; the words around them are free to
 * change. With device set to Kayak 7, deniedDescription starts "Per continuare il noleggio di
 * Kayak 7", but a renamed placeholder would no longer match the value passed in. The spaces ending
 * memberPerks and freeHours belong to the text, since whatever is joined on next would otherwise
 * touch it. Labels such as "Durata:" already carry their colon, so adding one in a layout would
 * double it. Quoted names in the Android and iOS steps point to entries in the phone's settings
 * and have to match the system's Italian wording.
 */
export const components: Translation['components'] = {
  permissions: {
    location: {
      title: "Serve l'accesso alla posizione",
      description:
        "Per continuare il noleggio, consenti a Velkaro VEXO l'accesso alla posizione nelle impostazioni del dispositivo.",
      openSettings: 'Apri Impostazioni',
      androidStep1: "Tocca 'Autorizzazioni' nelle impostazioni dell'app",
      androidStep2: "Seleziona 'Posizione'",
      androidStep3: "Scegli 'Consenti sempre'",
      deniedTitle: 'Accesso alla posizione negato',
      deniedDescription:
        "Per continuare il noleggio di {{device}}, consenti l'accesso alla posizione nelle impostazioni.",
      blockedTitle: 'Accesso alla posizione bloccato',
      blockedDescription:
        "L'accesso alla posizione è bloccato. Consentilo nelle impostazioni del dispositivo per continuare.",
      limitedTitle: 'Accesso limitato alla posizione',
      limitedDescription:
        "Ci serve l'accesso alla posizione per tutta la durata del noleggio. Scegli 'Sempre'.",
      allow: 'Consenti',
      tryAgain: 'Riprova',
      updateSettings: 'Aggiorna impostazioni',
      continueWithLimited: 'Continua con accesso limitato',
      iosStep1: "Apri l'app Impostazioni",
      iosStep2: "Seleziona 'Velkaro VEXO'",
      iosStep3: "Seleziona 'Posizione' e scegli 'Sempre'",
      androidBackgroundInstructions:
        "Per registrare il tuo percorso mentre l'app è in background, scegli 'Consenti sempre'.",
    },
  },
  rentalCard: {
    endRental: 'Termina noleggio',
  },
  bottomNav: {
    scan: 'Scansiona',
    home: 'Home',
    map: 'Mappa',
    account: 'Account',
  },
  auth: {
    signIn: {
      insertPhone: 'Numero di telefono',
      smsCodeSent: 'Inserisci il codice SMS che abbiamo inviato al tuo cellulare',
      smsCodeReSendIn: 'Nuovo codice SMS tra',
      smsCodeReSend: 'Invia di nuovo il codice SMS',
      email: 'Email',
      password: 'Password',
      confirmPassword: 'Conferma password',
      signUp: 'Registrati',
      alreadyHaveAccount: 'Hai già un account?',
      login: 'Accedi',
    },
  },
  button: {
    cancel: 'Annulla',
    continueSMS: 'Continua con SMS',
    goBack: 'Torna indietro',
    rateAndFinish: 'Valuta e termina',
    purchase: 'Acquista',
    learnMore: 'Scopri di più',
    buyNow: 'Acquista ora',
    continue: 'Continua',
    continueApple: 'Continua con Apple',
    continueGoogle: 'Continua con Google',
  },
  bottomHeader: {
    back: 'Indietro',
    close: 'Chiudi',
  },
  cameraScanner: {
    lastRentalNotCharged: 'Il tuo ultimo noleggio non è stato addebitato',
    closed: 'Chiuso',
    systemInHibernation: 'Il sistema è al momento in ibernazione.',
    requestingPermission: 'Richiesta di accesso alla fotocamera...',
    processingCode: 'Elaborazione del codice...',
    cameraAccessRequired: "Serve l'accesso alla fotocamera",
    cameraAccessDescription:
      "L'app deve accedere alla fotocamera per permetterti di scattare una foto o girare un video.",
    cameraAccessDisabled:
      "L'accesso alla fotocamera è disattivato. Attivalo nelle impostazioni per continuare.",
    openSettings: 'Apri Impostazioni',
    allowCameraAccess: 'Consenti accesso alla fotocamera',
    scanNewKayak: 'Scansiona un altro kayak',
  },
  rentalDetailsLayout: {
    endingRental: 'Fine del noleggio',
    retry: 'Riprova',
    cancel: 'Annulla',
    noDamage: 'Nessun danno',
    reportDamage: 'Segnala danni',
    continue: 'Continua',
  },
  rental: {
    start: {
      rentandsuscribe: 'Noleggia e abbonati',
      rent: 'Noleggia',
    },
    card: {
      active: 'Attivo',
      completed: 'Completato',
      duration: 'Durata:',
      startTime: 'Ora di inizio:',
      endTime: 'Ora di fine:',
    },
    rating: {
      success: 'Valutazione aggiornata',
      error: 'Impossibile aggiornare la valutazione',
      rateAndFinish: 'Valuta e termina',
    },
    receipt: {
      thankYou: 'Grazie!',
      activity: 'Attività:',
      duration: 'Durata:',
      usageSubtotal: 'Subtotale utilizzo:',
      tax: 'Imposte:',
      voucher: 'Voucher:',
      rate: 'Tariffa:',
      MembershipDiscount: 'Membership:',
      totalAmount: 'Importo totale:',
      startDate: 'Data di inizio:',
      endDate: 'Data di fine:',
      membershipPromo: {
        couldSave: 'Avresti potuto risparmiare {{amount}}$',
        memberPerks: 'con i vantaggi della membership: ',
        freeHours: '{{hours}} ore GRATIS. ',
        learnMore: 'Scopri di più',
        bonusCredit: 'Pass ospite incluso in omaggio',
        lastChance: 'Ultima occasione per avere {{amount}}$ di sconto su questo noleggio',
        applyTowards: 'Scala il costo di questo noleggio da una membership annuale',
        purchaseConfirmed: 'Membership acquistata. Hai risparmiato {{amount}}$!',
        buyNow: 'Acquista ora la membership da {{price}}$/anno a {{discountedPrice}}$',
      },
    },
    toast: {
      error: {
        unlocking: "Impossibile sbloccare l'hardware",
        applyingVoucher: "Errore nell'applicare il voucher",
        ending: 'Errore nel terminare il noleggio',
        uploadingPhoto: 'Errore nel caricare la foto',
      },
      success: {
        unlocked: 'Hardware sbloccato',
        voucherApplied: 'Voucher applicato',
        voucherAppliedDesc: 'Il tuo voucher è stato applicato correttamente',
        rentalEnded: 'Noleggio terminato',
      },
    },
  },
  membershipInfo: {
    loadingMemberships: 'Caricamento delle membership...',
    membership: 'MEMBERSHIP:',
    or: 'OPPURE',
  },
  membershipInfoDisplay: {
    free2HoursGuestPass: '2 ore gratis + pass ospite',
  },
  receiptHeader: {
    thankYouIconLabel: 'Grazie',
  },
  voucher: {
    enterVoucherCode: 'Inserisci qui il codice voucher o regalo',
    apply: 'Applica',
  },
  damageReport: {
    toast: {
      endRental: {
        title: 'Grazie per aver protetto chi verrà dopo di te',
        message: 'La tua segnalazione ci aiuta a mettere in manutenzione questo kayak.',
      },
      startRental: {
        title: 'Ci dispiace per il kayak danneggiato',
        message: 'Grazie per la segnalazione: protegge chi noleggerà dopo di te.',
      },
    },
    camera: {
      confirmButton: 'Conferma',
      retakeButton: 'Rifai',
      notePlaceholder: 'Descrivi i danni...',
      instructionText: "Capovolgi il kayak e fotografa l'intero scafo.",
      confirmationText: "Nella foto si vede l'intero scafo?",
      headerText: 'Controlla lo scafo',
    },
  },
  updatePrompt: {
    forceUpdate: {
      title: 'Aggiornamento necessario',
      description:
        "Per continuare a usare Velkaro VEXO, passa all'ultima versione: troverai nuove funzioni e miglioramenti.",
    },
    recommendedUpdate: {
      title: 'Aggiornamento disponibile',
      description: 'Aggiorna ora per avere le ultime funzioni e i miglioramenti. Vuoi procedere?',
    },
    buttons: {
      updateNow: 'Aggiorna ora',
      notNow: 'Non ora',
    },
  },
  rentalPhotoCapture: {
    requestingPermission: 'Richiesta di accesso alla fotocamera...',
    permissionRequired: "Per scattare una foto serve l'autorizzazione per la fotocamera.",
    grantPermission: 'Concedi autorizzazione',
    frameInstruction: "Inquadra l'intero kayak e il lucchetto chiuso.",
    proofText: "Questa foto sarà conservata come prova delle condizioni dell'oggetto.",
    headerText: 'Scatta una foto',
    buttons: {
      confirm: 'Conferma',
      retake: 'Rifai',
    },
  },
  topHardwareMap: {
    currentLocation: 'Posizione attuale',
    hardwareNumber: 'Hardware n. {{number}}',
    routeStart: 'Inizio {{name}}',
    routeEnd: 'Fine {{name}}',
    routeInfoTitle: 'Informazioni sul percorso',
    distanceTraveled: 'Distanza percorsa: {{distance}} km',
    defaultRouteName: 'Percorso {{number}}',
  },
  hardware: {
    bluetoothRequired: "Serve l'autorizzazione Bluetooth",
    bluetoothRequiredMessage:
      "Per questo noleggio serve il Bluetooth per sbloccare l'hardware. Attiva le autorizzazioni Bluetooth nelle impostazioni del dispositivo per continuare.",
    goToSettings: 'Vai alle impostazioni',
    invalidPaymentMethod: 'Metodo di pagamento non valido',
    selectValidPaymentMethod: 'Seleziona un metodo di pagamento valido.',
    useDifferentCard: "Usa un'altra carta",
    selectPaymentMethod: 'Seleziona metodo di pagamento',
    currentlyInUse: 'Attualmente in uso',
    membershipSelected: 'Membership selezionata.',
    confirmSubscribeAndRent: 'Conferma con Noleggia e abbonati.',
    failedToStartTracking:
      'Impossibile avviare il rilevamento della posizione. Assicurati che i servizi di localizzazione siano attivi e riprova.',
  },
};
