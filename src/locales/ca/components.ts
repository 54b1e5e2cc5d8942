/*
 * Provides the Catalan wording for interface pieces reused across a rental app, from permission
 * prompts and the code scanner to receipts, damage reports, update prompts and the map. It is a
 * nested constant without behaviour: a component reads its own group, and texts with double-brace
 * slots are completed with values at display time. Some phrases recur in different groups, such as
 * the camera permission request and the button that opens settings. These are separate entries, so
 * rewording one leaves its twin unchanged.
 */
import type { Translation } from '../schema';

/**
 * Some strings are fragments to be joined with other text. The trailing spaces in memberPerks and
 * freeHours keep the next piece apart, and smsCodeReSendIn ends in "en" so that a time can follow.
 * Currency is not written around {{amount}} or {{price}}, so the value must bring its own symbol,
 * whereas distanceTraveled adds the unit itself: 3.2 gives "Distància recorreguda: 3.2 km". The
 * confirmSubscribeAndRent text quotes the rentandsuscribe label, so change both together. Numbered
 * androidStep and iosStep texts follow the order of the taps, and their quoted words name choices
 * the user looks for in settings. Strings containing apostrophes use double quotes to avoid
 * escaping.
 */
export const components: Translation['components'] = {
  permissions: {
    location: {
      title: 'Cal accés a la ubicació',
      description:
        'Per continuar el lloguer, permet que Velkaro accedeixi a la ubicació a la configuració del dispositiu.',
      openSettings: 'Obre la configuració',
      androidStep1: "Toca 'Permisos' a la configuració de l'aplicació",
      androidStep2: "Selecciona 'Ubicació'",
      androidStep3: "Tria 'Permet sempre'",
      deniedTitle: 'Accés a la ubicació denegat',
      deniedDescription:
        "Per continuar el lloguer ({{device}}), permet l'accés a la ubicació a la configuració.",
      blockedTitle: 'Accés a la ubicació bloquejat',
      blockedDescription:
        "L'accés a la ubicació està bloquejat. Permet-lo a la configuració del dispositiu per continuar.",
      limitedTitle: 'Accés limitat a la ubicació',
      limitedDescription:
        "Necessitem accés a la ubicació durant tot el lloguer. Tria 'Sempre' o 'Permet sempre'.",
      allow: 'Permet',
      tryAgain: 'Torna-ho a provar',
      updateSettings: 'Canvia la configuració',
      continueWithLimited: 'Continua amb accés limitat',
      iosStep1: "Obre l'aplicació Configuració",
      iosStep2: "Selecciona 'Velkaro'",
      iosStep3: "Selecciona 'Ubicació' i tria 'Sempre'",
      androidBackgroundInstructions:
        "Per registrar el trajecte quan l'aplicació és en segon pla, tria 'Permet sempre'.",
    },
  },
  rentalCard: {
    endRental: 'Acaba el lloguer',
  },
  bottomNav: {
    scan: 'Escaneja',
    home: 'Inici',
    map: 'Mapa',
    account: 'Compte',
  },
  auth: {
    signIn: {
      insertPhone: 'Introdueix el número de telèfon',
      smsCodeSent: "Introdueix el codi SMS que t'hem enviat al mòbil",
      smsCodeReSendIn: 'Torna a enviar el codi SMS en',
      smsCodeReSend: 'Torna a enviar el codi SMS',
      email: 'Correu electrònic',
      password: 'Contrasenya',
      confirmPassword: 'Confirma la contrasenya',
      signUp: "Registra't",
      alreadyHaveAccount: 'Ja tens un compte?',
      login: 'Inicia la sessió',
    },
  },
  button: {
    cancel: 'Cancel·la',
    continueSMS: 'Continua amb SMS',
    goBack: 'Torna enrere',
    rateAndFinish: 'Valora i acaba',
    purchase: 'Compra',
    learnMore: 'Més informació',
    buyNow: 'Compra ara',
    continue: 'Continua',
    continueApple: 'Continua amb Apple',
    continueGoogle: 'Continua amb Google',
  },
  bottomHeader: {
    back: 'Enrere',
    close: 'Tanca',
  },
  cameraScanner: {
    lastRentalNotCharged: "L'últim lloguer no se t'ha cobrat",
    closed: 'Tancat',
    systemInHibernation: 'El sistema està hivernant en aquests moments.',
    requestingPermission: "S'està demanant permís per a la càmera...",
    processingCode: "S'està processant el codi...",
    cameraAccessRequired: 'Cal accés a la càmera',
    cameraAccessDescription:
      "L'aplicació necessita accés a la càmera perquè puguis fer una foto o un vídeo.",
    cameraAccessDisabled:
      "L'accés a la càmera està desactivat. Activa'l a la configuració per continuar.",
    openSettings: 'Obre la configuració',
    allowCameraAccess: "Permet l'accés a la càmera",
    scanNewKayak: 'Escaneja un caiac nou',
  },
  rentalDetailsLayout: {
    endingRental: "S'està acabant el lloguer",
    retry: 'Reintenta',
    cancel: 'Cancel·la',
    noDamage: 'Sense danys',
    reportDamage: 'Informa de danys',
    continue: 'Continua',
  },
  rental: {
    start: {
      rentandsuscribe: 'Lloga i subscriu-te',
      rent: 'Lloga',
    },
    card: {
      active: 'Actiu',
      completed: 'Acabat',
      duration: 'Durada:',
      startTime: "Hora d'inici:",
      endTime: 'Hora de finalització:',
    },
    rating: {
      success: 'Valoració actualitzada correctament',
      error: "No s'ha pogut actualitzar la valoració",
      rateAndFinish: 'Valora i acaba',
    },
    receipt: {
      thankYou: 'Gràcies!',
      activity: 'Activitat:',
      duration: 'Durada:',
      usageSubtotal: "Subtotal d'ús:",
      tax: 'Impostos:',
      voucher: 'Val:',
      rate: 'Tarifa:',
      MembershipDiscount: 'Subscripció:',
      totalAmount: 'Import total:',
      startDate: "Data d'inici:",
      endDate: 'Data de finalització:',
      membershipPromo: {
        couldSave: 'Podries haver estalviat {{amount}}',
        memberPerks: 'amb els avantatges de subscriptor: ',
        freeHours: '{{hours}} hores GRATIS. ',
        learnMore: 'Més informació',
        bonusCredit: 'Passi de convidat inclòs',
        lastChance: 'Última oportunitat per tenir {{amount}} DE DESCOMPTE en aquest lloguer',
        applyTowards: "Aplica el cost d'aquest lloguer a una subscripció d'1 any",
        purchaseConfirmed: 'Subscripció comprada. Has estalviat {{amount}}!',
        buyNow: 'Compra ara la subscripció de {{price}}/any per {{discountedPrice}}',
      },
    },
    toast: {
      error: {
        unlocking: "No s'ha pogut obrir l'equip",
        applyingVoucher: 'Error en aplicar el val',
        ending: 'Error en acabar el lloguer',
        uploadingPhoto: 'Error en pujar la foto',
      },
      success: {
        unlocked: 'Equip obert',
        voucherApplied: 'Val aplicat',
        voucherAppliedDesc: "El val s'ha aplicat correctament",
        rentalEnded: 'Lloguer acabat',
      },
    },
  },
  membershipInfo: {
    loadingMemberships: "S'estan carregant les subscripcions...",
    membership: 'SUBSCRIPCIÓ:',
    or: 'O',
  },
  membershipInfoDisplay: {
    free2HoursGuestPass: '2 hores gratis + passi de convidat',
  },
  receiptHeader: {
    thankYouIconLabel: 'Gràcies',
  },
  voucher: {
    enterVoucherCode: 'Introdueix aquí el codi del val o regal',
    apply: 'Aplica',
  },
  damageReport: {
    toast: {
      endRental: {
        title: 'Gràcies per protegir la persona següent',
        message: 'El teu avís ens ajuda a portar aquest caiac a manteniment.',
      },
      startRental: {
        title: 'Ens sap greu que el caiac estigui malmès',
        message: 'Gràcies per avisar i protegir la persona següent.',
      },
    },
    camera: {
      confirmButton: 'Confirma',
      retakeButton: 'Repeteix la foto',
      notePlaceholder: 'Descriu els danys...',
      instructionText: 'Gira el caiac i fes una foto de tot el buc.',
      confirmationText: 'La foto mostra tot el buc?',
      headerText: 'Revisa el buc',
    },
  },
  updatePrompt: {
    forceUpdate: {
      title: 'Cal una actualització',
      description:
        "Per continuar fent servir Velkaro, actualitza a l'última versió i gaudeix de les novetats i millores.",
    },
    recommendedUpdate: {
      title: 'Actualització disponible',
      description: 'Actualitza ara per accedir a les novetats i millores. Vols continuar?',
    },
    buttons: {
      updateNow: 'Actualitza ara',
      notNow: 'Ara no',
    },
  },
  rentalPhotoCapture: {
    requestingPermission: "S'està demanant permís per a la càmera...",
    permissionRequired: 'Cal permís per a la càmera per fer una foto.',
    grantPermission: 'Dona permís',
    frameInstruction: 'Col·loca el caiac sencer i el pany tancat dins el marc.',
    proofText: "Aquesta foto es guardarà com a prova de l'estat de l'objecte.",
    headerText: 'Fes una foto',
    buttons: {
      confirm: 'Confirma',
      retake: 'Repeteix la foto',
    },
  },
  topHardwareMap: {
    currentLocation: 'Ubicació actual',
    hardwareNumber: 'Equip #{{number}}',
    routeStart: 'Inici: {{name}}',
    routeEnd: 'Final: {{name}}',
    routeInfoTitle: 'Informació de la ruta',
    distanceTraveled: 'Distància recorreguda: {{distance}} km',
    defaultRouteName: 'Ruta {{number}}',
  },
  hardware: {
    bluetoothRequired: 'Cal permís de Bluetooth',
    bluetoothRequiredMessage:
      "Aquest lloguer necessita Bluetooth per obrir l'equip. Activa els permisos de Bluetooth a la configuració del dispositiu per continuar.",
    goToSettings: 'Ves a la configuració',
    invalidPaymentMethod: 'Mètode de pagament no vàlid',
    selectValidPaymentMethod: 'Selecciona un mètode de pagament vàlid.',
    useDifferentCard: 'Fes servir una altra targeta',
    selectPaymentMethod: 'Tria el mètode de pagament',
    currentlyInUse: 'En ús ara mateix',
    membershipSelected: 'Subscripció seleccionada.',
    confirmSubscribeAndRent: 'Confirma amb Lloga i subscriu-te.',
    failedToStartTracking:
      "No s'ha pogut iniciar el seguiment de la ubicació. Comprova que els serveis d'ubicació estan activats i torna-ho a provar.",
  },
};
