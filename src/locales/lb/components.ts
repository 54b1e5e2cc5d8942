/*
 * Supplies the Luxembourgish text for reusable interface parts, from permission prompts and
 * navigation to receipts, camera views, maps and update dialogs, as one constant object without
 * logic. Texts are grouped by the part that shows them, and the same words may occur in several
 * groups, such as "Weider" under button and rentalDetailsLayout, so each place can be reworded
 * alone but a change of term has to be made in each of them. Run-time values enter through
 * double-brace placeholders. Strings holding an apostrophe, frequent because of the article d',
 * are in double quotes so that no escaping is needed.
 */
import type { Translation } from '../schema';

/**
 * In membershipPromo the dollar sign is literal text before a placeholder: amount 12 gives "$12",
 * and price 50 with discountedPrice 40 gives "$50/Joer elo fir $40". Keep ordinary quotes there,
 * since in backticks the same characters would become a JavaScript expression. The trailing spaces
 * in memberPerks and freeHours belong to the text and separate it from whatever follows.
 * distanceTraveled already contains km, so the value must be in kilometres. Keys such as
 * rentandsuscribe and MembershipDiscount must keep their exact spelling and case. Location steps
 * differ for Android and iOS and quote the settings labels the user has to find.
 */
export const components: Translation['components'] = {
  permissions: {
    location: {
      title: 'Zougrëff op de Standuert néideg',
      description:
        "Fir d'Locatioun weiderzemaachen, erlaabt Velkaro VEXO an den Astellunge vum Apparat den Zougrëff op de Standuert.",
      openSettings: 'Astellungen opmaachen',
      androidStep1: "Dréckt an den App-Astellungen op 'Berechtegungen'",
      androidStep2: "Wielt 'Standuert'",
      androidStep3: "Wielt 'Ëmmer erlaben'",
      deniedTitle: 'Zougrëff op de Standuert refuséiert',
      deniedDescription:
        "Fir d'Locatioun weiderzemaachen ({{device}}), erlaabt w.e.g. den Zougrëff op de Standuert an den Astellungen.",
      blockedTitle: 'Zougrëff op de Standuert gespaart',
      blockedDescription:
        'Den Zougrëff op de Standuert ass gespaart. Erlaabt en w.e.g. an den Astellunge vum Apparat, fir weiderzemaachen.',
      limitedTitle: 'Limitéierten Zougrëff op de Standuert',
      limitedDescription:
        "Mir brauchen den Zougrëff op de Standuert wärend der ganzer Locatioun. Wielt w.e.g. 'Ëmmer' oder 'Ëmmer erlaben'.",
      allow: 'Erlaben',
      tryAgain: 'Nach eng Kéier probéieren',
      updateSettings: 'Astellungen änneren',
      continueWithLimited: 'Mat limitéiertem Zougrëff weidermaachen',
      iosStep1: "Maacht d'App Astellungen op",
      iosStep2: "Wielt 'Velkaro VEXO'",
      iosStep3: "Wielt 'Standuert' an dann 'Ëmmer'",
      androidBackgroundInstructions:
        "Fir Är Streck opzehuelen, wann d'App am Hannergrond ass, wielt 'Ëmmer erlaben'.",
    },
  },
  rentalCard: {
    endRental: 'Locatioun ofschléissen',
  },
  bottomNav: {
    scan: 'Scannen',
    home: 'Start',
    map: 'Kaart',
    account: 'Kont',
  },
  auth: {
    signIn: {
      insertPhone: 'Telefonsnummer aginn',
      smsCodeSent: 'Gitt w.e.g. de SMS-Code an, dee mir op Ären Handy geschéckt hunn',
      smsCodeReSendIn: 'SMS-Code nei schécken an',
      smsCodeReSend: 'SMS-Code nei schécken',
      email: 'E-Mail',
      password: 'Passwuert',
      confirmPassword: 'Passwuert bestätegen',
      signUp: 'Umellen',
      alreadyHaveAccount: 'Hutt Dir schonn e Kont?',
      login: 'Aloggen',
    },
  },
  button: {
    cancel: 'Ofbriechen',
    continueSMS: 'Mat SMS weider',
    goBack: 'Zréckgoen',
    rateAndFinish: 'Bewäerten a fäerdeg',
    purchase: 'Kafen',
    learnMore: 'Méi gewuer ginn',
    buyNow: 'Elo kafen',
    continue: 'Weider',
    continueApple: 'Mat Apple weider',
    continueGoogle: 'Mat Google weider',
  },
  bottomHeader: {
    back: 'Zréck',
    close: 'Zoumaachen',
  },
  cameraScanner: {
    lastRentalNotCharged: 'Är lescht Locatioun gouf net verrechent',
    closed: 'Zou',
    systemInHibernation: 'De System ass de Moment am Wanterschlof.',
    requestingPermission: 'Kamera-Erlaabnis gëtt gefrot...',
    processingCode: 'Code gëtt verschafft...',
    cameraAccessRequired: "Zougrëff op d'Kamera néideg",
    cameraAccessDescription:
      "D'App brauch Zougrëff op d'Kamera, fir datt Dir eng Foto oder e Video maache kënnt.",
    cameraAccessDisabled:
      "Den Zougrëff op d'Kamera ass ausgeschalt. Schalt en an den Astellungen an, fir weiderzemaachen.",
    openSettings: 'Astellungen opmaachen',
    allowCameraAccess: "Zougrëff op d'Kamera erlaben",
    scanNewKayak: 'Neie Kajak scannen',
  },
  rentalDetailsLayout: {
    endingRental: 'Locatioun gëtt ofgeschloss',
    retry: 'Nach eng Kéier',
    cancel: 'Ofbriechen',
    noDamage: 'Kee Schued',
    reportDamage: 'Schued mellen',
    continue: 'Weider',
  },
  rental: {
    start: {
      rentandsuscribe: 'Lounen an abonnéieren',
      rent: 'Lounen',
    },
    card: {
      active: 'Aktiv',
      completed: 'Ofgeschloss',
      duration: 'Dauer:',
      startTime: 'Ufankszäit:',
      endTime: 'Schlusszäit:',
    },
    rating: {
      success: 'Bewäertung erfollegräich aktualiséiert',
      error: "D'Bewäertung konnt net aktualiséiert ginn",
      rateAndFinish: 'Bewäerten a fäerdeg',
    },
    receipt: {
      thankYou: 'Merci!',
      activity: 'Aktivitéit:',
      duration: 'Dauer:',
      usageSubtotal: 'Zwëschesumm Notzung:',
      tax: 'Steier:',
      voucher: 'Voucher:',
      rate: 'Tarif:',
      MembershipDiscount: 'Memberschaft:',
      totalAmount: 'Gesamtbetrag:',
      startDate: 'Ufanksdatum:',
      endDate: 'Schlussdatum:',
      membershipPromo: {
        couldSave: 'Dir hätt ${{amount}} spuere kënnen',
        memberPerks: 'mat de Virdeeler fir Memberen: ',
        freeHours: '{{hours}} GRATIS Stonnen. ',
        learnMore: 'Méi gewuer ginn',
        bonusCredit: 'Gaaschtepass inklusiv',
        lastChance: 'Lescht Chance op ${{amount}} RABATT op dës Locatioun',
        applyTowards: 'De Präis vun dëser Locatioun op eng Memberschaft fir 1 Joer urechnen',
        purchaseConfirmed: 'Memberschaft kaaft. Dir hutt ${{amount}} gespuert!',
        buyNow: "Kaaft d'Memberschaft fir ${{price}}/Joer elo fir ${{discountedPrice}}",
      },
    },
    toast: {
      error: {
        unlocking: "D'Material konnt net opgespaart ginn",
        applyingVoucher: 'Feeler beim Aléise vum Voucher',
        ending: 'Feeler beim Ofschléisse vun der Locatioun',
        uploadingPhoto: 'Feeler beim Eroplueden vun der Foto',
      },
      success: {
        unlocked: 'Material opgespaart',
        voucherApplied: 'Voucher ageléist',
        voucherAppliedDesc: 'Äre Voucher gouf erfollegräich ageléist',
        rentalEnded: 'Locatioun ofgeschloss',
      },
    },
  },
  membershipInfo: {
    loadingMemberships: 'Memberschafte gi gelueden...',
    membership: 'MEMBERSCHAFT:',
    or: 'ODER',
  },
  membershipInfoDisplay: {
    free2HoursGuestPass: '2 Stonne gratis + Gaaschtepass',
  },
  receiptHeader: {
    thankYouIconLabel: 'Merci',
  },
  voucher: {
    enterVoucherCode: 'Voucher- oder Kaddoscode hei aginn',
    apply: 'Aléisen',
  },
  damageReport: {
    toast: {
      endRental: {
        title: 'Merci, datt Dir den nächste Benotzer schützt',
        message: "Är Meldung hëlleft eis, dëse Kajak an d'Maintenance ze ginn.",
      },
      startRental: {
        title: 'Et deet eis leed, datt de Kajak beschiedegt ass',
        message: "Merci fir d'Meldung an datt Dir den nächste Locataire schützt.",
      },
    },
    camera: {
      confirmButton: 'Bestätegen',
      retakeButton: 'Nei maachen',
      notePlaceholder: 'Beschreift de Schued...',
      instructionText: 'Dréit de Kajak ëm a fotograféiert de ganze Rumpf.',
      confirmationText: "Weist d'Foto de ganze Rumpf?",
      headerText: 'Iwwerpréift de Rumpf',
    },
  },
  updatePrompt: {
    forceUpdate: {
      title: 'Update néideg',
      description:
        'Fir Velkaro VEXO weider ze benotzen, aktualiséiert w.e.g. op déi neist Versioun a genéisst déi neist Funktiounen a Verbesserungen.',
    },
    recommendedUpdate: {
      title: 'Update disponibel',
      description:
        'Aktualiséiert elo fir déi neist Funktiounen a Verbesserungen. Wëllt Dir weidermaachen?',
    },
    buttons: {
      updateNow: 'Elo aktualiséieren',
      notNow: 'Net elo',
    },
  },
  rentalPhotoCapture: {
    requestingPermission: 'Kamera-Erlaabnis gëtt gefrot...',
    permissionRequired: "Fir eng Foto ze maachen, ass d'Kamera-Erlaabnis néideg.",
    grantPermission: 'Erlaabnis ginn',
    frameInstruction: 'Plazéiert de ganze Kajak an dat zouent Schlass am Rumm.',
    proofText: 'Dës Foto gëtt als Beweis fir den Zoustand vum Géigestand gespäichert.',
    headerText: 'Foto maachen',
    buttons: {
      confirm: 'Bestätegen',
      retake: 'Nei maachen',
    },
  },
  topHardwareMap: {
    currentLocation: 'Aktuelle Standuert',
    hardwareNumber: 'Material #{{number}}',
    routeStart: '{{name}} Start',
    routeEnd: '{{name}} Schluss',
    routeInfoTitle: 'Informatiounen zur Streck',
    distanceTraveled: 'Gefuere Distanz: {{distance}} km',
    defaultRouteName: 'Streck {{number}}',
  },
  hardware: {
    bluetoothRequired: 'Bluetooth-Erlaabnis néideg',
    bluetoothRequiredMessage:
      "Dës Locatioun brauch Bluetooth, fir d'Material opzespären. Schalt w.e.g. d'Bluetooth-Berechtegungen an den Astellunge vum Apparat an, fir weiderzemaachen.",
    goToSettings: "Bei d'Astellungen",
    invalidPaymentMethod: 'Ongülteg Bezuelmethod',
    selectValidPaymentMethod: 'Wielt w.e.g. eng gülteg Bezuelmethod.',
    useDifferentCard: 'Aner Kaart benotzen',
    selectPaymentMethod: 'Bezuelmethod wielen',
    currentlyInUse: 'Am Moment am Gebrauch',
    membershipSelected: 'Memberschaft gewielt.',
    confirmSubscribeAndRent: 'Bestätegt mat Lounen an abonnéieren.',
    failedToStartTracking:
      "D'Standuertverfollegung konnt net gestart ginn. Vergewëssert Iech, datt d'Standuertdéngschter un sinn, a probéiert nach eng Kéier.",
  },
};
