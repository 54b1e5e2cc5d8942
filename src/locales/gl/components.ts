/*
 * Holds the Galician wording for reusable interface pieces: permission prompts, navigation,
 * buttons, the scanner, rental cards and receipts, damage reports, update prompts, photo capture,
 * the map and hardware messages. Everything sits in one nested constant typed by the shared
 * schema, and nothing is computed here. Values such as amounts, names and distances enter through
 * double-brace markers that are filled after a string is looked up. Some sentences are split
 * across several keys or quote the label of another key, so certain entries have to be edited
 * together rather than one at a time.
 */
import type { Translation } from '../schema';

/**
 * Trailing spaces in memberPerks and freeHours belong to the text: trimming them would glue on
 * whatever follows, and with hours 2 the latter gives "2 horas GRATIS. ". Units are literal too,
 * so distance must arrive in kilometres (3.2 gives "Distancia percorrida: 3.2 km") and price must
 * be a yearly figure. confirmSubscribeAndRent quotes the button text in
 * rental.start.rentandsuscribe, so change both together. The Android steps name "Permitir sempre"
 * and the iOS steps "Sempre" because users must find those labels in system settings;
 * limitedDescription mentions both. Key spelling and casing, as in MembershipDiscount, must match
 * the schema exactly.
 */
export const components: Translation['components'] = {
  permissions: {
    location: {
      title: 'Precísase acceso á localización',
      description:
        'Para continuar o aluguer, permite que Velkaro acceda á localización nos axustes do dispositivo.',
      openSettings: 'Abrir axustes',
      androidStep1: "Toca 'Permisos' nos axustes da aplicación",
      androidStep2: "Selecciona 'Localización'",
      androidStep3: "Escolle 'Permitir sempre'",
      deniedTitle: 'Acceso á localización denegado',
      deniedDescription:
        'Para continuar o aluguer ({{device}}), permite o acceso á localización nos axustes.',
      blockedTitle: 'Acceso á localización bloqueado',
      blockedDescription:
        'O acceso á localización está bloqueado. Permíteo nos axustes do dispositivo para continuar.',
      limitedTitle: 'Acceso limitado á localización',
      limitedDescription:
        "Precisamos acceso á localización durante todo o aluguer. Escolle 'Sempre' ou 'Permitir sempre'.",
      allow: 'Permitir',
      tryAgain: 'Tentar de novo',
      updateSettings: 'Cambiar axustes',
      continueWithLimited: 'Continuar con acceso limitado',
      iosStep1: 'Abre a aplicación Axustes',
      iosStep2: "Selecciona 'Velkaro'",
      iosStep3: "Selecciona 'Localización' e escolle 'Sempre'",
      androidBackgroundInstructions:
        "Para rexistrar o traxecto cando a aplicación está en segundo plano, escolle 'Permitir sempre'.",
    },
  },
  rentalCard: {
    endRental: 'Rematar aluguer',
  },
  bottomNav: {
    scan: 'Escanear',
    home: 'Inicio',
    map: 'Mapa',
    account: 'Conta',
  },
  auth: {
    signIn: {
      insertPhone: 'Introduce o número de teléfono',
      smsCodeSent: 'Introduce o código SMS que che enviamos ao móbil',
      smsCodeReSendIn: 'Reenviar o código SMS',
      smsCodeReSend: 'Reenviar o código SMS',
      email: 'Correo electrónico',
      password: 'Contrasinal',
      confirmPassword: 'Confirma o contrasinal',
      signUp: 'Rexístrate',
      alreadyHaveAccount: 'Xa tes unha conta?',
      login: 'Inicia sesión',
    },
  },
  button: {
    cancel: 'Cancelar',
    continueSMS: 'Continuar con SMS',
    goBack: 'Volver',
    rateAndFinish: 'Valorar e rematar',
    purchase: 'Mercar',
    learnMore: 'Máis información',
    buyNow: 'Mercar agora',
    continue: 'Continuar',
    continueApple: 'Continuar con Apple',
    continueGoogle: 'Continuar con Google',
  },
  bottomHeader: {
    back: 'Atrás',
    close: 'Pechar',
  },
  cameraScanner: {
    lastRentalNotCharged: 'O último aluguer non se che cobrou',
    closed: 'Pechado',
    systemInHibernation: 'O sistema está hibernando neste momento.',
    requestingPermission: 'Pedindo permiso para a cámara...',
    processingCode: 'Procesando o código...',
    cameraAccessRequired: 'Precísase acceso á cámara',
    cameraAccessDescription:
      'A aplicación precisa acceso á cámara para que poidas facer unha foto ou un vídeo.',
    cameraAccessDisabled: 'O acceso á cámara está desactivado. Actívao nos axustes para continuar.',
    openSettings: 'Abrir axustes',
    allowCameraAccess: 'Permitir o acceso á cámara',
    scanNewKayak: 'Escanear un caiac novo',
  },
  rentalDetailsLayout: {
    endingRental: 'Rematando o aluguer',
    retry: 'Reintentar',
    cancel: 'Cancelar',
    noDamage: 'Sen danos',
    reportDamage: 'Informar de danos',
    continue: 'Continuar',
  },
  rental: {
    start: {
      rentandsuscribe: 'Alugar e subscribirse',
      rent: 'Alugar',
    },
    card: {
      active: 'Activo',
      completed: 'Rematado',
      duration: 'Duración:',
      startTime: 'Hora de inicio:',
      endTime: 'Hora de fin:',
    },
    rating: {
      success: 'Valoración actualizada correctamente',
      error: 'Non se puido actualizar a valoración',
      rateAndFinish: 'Valorar e rematar',
    },
    receipt: {
      thankYou: 'Grazas!',
      activity: 'Actividade:',
      duration: 'Duración:',
      usageSubtotal: 'Subtotal de uso:',
      tax: 'Impostos:',
      voucher: 'Vale:',
      rate: 'Tarifa:',
      MembershipDiscount: 'Subscrición:',
      totalAmount: 'Importe total:',
      startDate: 'Data de inicio:',
      endDate: 'Data de fin:',
      membershipPromo: {
        couldSave: 'Poderías aforrar {{amount}}',
        memberPerks: 'coas vantaxes de subscritor: ',
        freeHours: '{{hours}} horas GRATIS. ',
        learnMore: 'Máis información',
        bonusCredit: 'Pase de convidado incluído',
        lastChance: 'Última oportunidade de ter {{amount}} DE DESCONTO neste aluguer',
        applyTowards: 'Aplica o custo deste aluguer a unha subscrición de 1 ano',
        purchaseConfirmed: 'Subscrición mercada. Aforraches {{amount}}!',
        buyNow: 'Merca agora a subscrición de {{price}}/ano por {{discountedPrice}}',
      },
    },
    toast: {
      error: {
        unlocking: 'Non se puido abrir o equipo',
        applyingVoucher: 'Erro ao aplicar o vale',
        ending: 'Erro ao rematar o aluguer',
        uploadingPhoto: 'Erro ao subir a foto',
      },
      success: {
        unlocked: 'Equipo aberto',
        voucherApplied: 'Vale aplicado',
        voucherAppliedDesc: 'O teu vale aplicouse correctamente',
        rentalEnded: 'Aluguer rematado',
      },
    },
  },
  membershipInfo: {
    loadingMemberships: 'Cargando as subscricións...',
    membership: 'SUBSCRICIÓN:',
    or: 'OU',
  },
  membershipInfoDisplay: {
    free2HoursGuestPass: '2 horas gratis + pase de convidado',
  },
  receiptHeader: {
    thankYouIconLabel: 'Grazas',
  },
  voucher: {
    enterVoucherCode: 'Introduce aquí o código do vale ou agasallo',
    apply: 'Aplicar',
  },
  damageReport: {
    toast: {
      endRental: {
        title: 'Grazas por protexer a seguinte persoa',
        message: 'O teu aviso axúdanos a levar este caiac a mantemento.',
      },
      startRental: {
        title: 'Sentimos que o caiac estea danado',
        message: 'Grazas por avisar e protexer a seguinte persoa.',
      },
    },
    camera: {
      confirmButton: 'Confirmar',
      retakeButton: 'Repetir',
      notePlaceholder: 'Describe os danos...',
      instructionText: 'Dálle a volta ao caiac e fotografa todo o casco.',
      confirmationText: 'A foto amosa todo o casco?',
      headerText: 'Revisa o casco',
    },
  },
  updatePrompt: {
    forceUpdate: {
      title: 'Precísase unha actualización',
      description:
        'Para seguir usando Velkaro, actualiza á última versión e goza das novidades e melloras.',
    },
    recommendedUpdate: {
      title: 'Actualización dispoñible',
      description: 'Actualiza agora para acceder ás novidades e melloras. Queres continuar?',
    },
    buttons: {
      updateNow: 'Actualizar agora',
      notNow: 'Agora non',
    },
  },
  rentalPhotoCapture: {
    requestingPermission: 'Pedindo permiso para a cámara...',
    permissionRequired: 'Precísase permiso para a cámara para facer unha foto.',
    grantPermission: 'Dar permiso',
    frameInstruction: 'Coloca o caiac enteiro e a pechadura pechada dentro do marco.',
    proofText: 'Esta foto gardarase como proba do estado do obxecto.',
    headerText: 'Facer unha foto',
    buttons: {
      confirm: 'Confirmar',
      retake: 'Repetir',
    },
  },
  topHardwareMap: {
    currentLocation: 'Localización actual',
    hardwareNumber: 'Hardware #{{number}}',
    routeStart: 'Inicio: {{name}}',
    routeEnd: 'Fin: {{name}}',
    routeInfoTitle: 'Información da ruta',
    distanceTraveled: 'Distancia percorrida: {{distance}} km',
    defaultRouteName: 'Ruta {{number}}',
  },
  hardware: {
    bluetoothRequired: 'Precísase permiso de Bluetooth',
    bluetoothRequiredMessage:
      'Este aluguer precisa Bluetooth para abrir o equipo. Activa os permisos de Bluetooth nos axustes do dispositivo para continuar.',
    goToSettings: 'Ir aos axustes',
    invalidPaymentMethod: 'Método de pagamento non válido',
    selectValidPaymentMethod: 'Selecciona un método de pagamento válido.',
    useDifferentCard: 'Usar outra tarxeta',
    selectPaymentMethod: 'Escoller método de pagamento',
    currentlyInUse: 'En uso agora mesmo',
    membershipSelected: 'Subscrición seleccionada.',
    confirmSubscribeAndRent: 'Confirma con Alugar e subscribirse.',
    failedToStartTracking:
      'Non se puido iniciar o seguimento da localización. Comproba que os servizos de localización están activados e téntao de novo.',
  },
};
