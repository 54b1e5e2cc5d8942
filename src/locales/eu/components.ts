/*
 * Holds the Basque wording for reusable interface pieces, from permission prompts, navigation and
 * buttons to the camera, receipt, voucher, damage, update and map texts. It is static data grouped
 * by the component that shows it, and the type-only import ties the groups to the shared schema.
 * Several short labels, such as the one for cancelling, are repeated in different groups, so
 * changing one leaves its twins as they were. Strings with double-brace names are templates whose
 * values come from the caller.
 */
import type { Translation } from '../schema';

/**
 * The strings memberPerks and freeHours end in a space so that more text can follow them; trimming
 * it would run words together. With hours 2, freeHours gives '2 ordu DOAN. '. The message
 * confirmSubscribeAndRent quotes the label in rental.start.rentandsuscribe, so both must change
 * together or users will look for a button that isn't there. The Android and iOS steps quote
 * settings labels that should match what the phone displays. The distance text has km built in, so
 * the value passed must already be in kilometres. With number 2, defaultRouteName gives '2.
 * ibilbidea', the period marking a Basque ordinal.
 */
export const components: Translation['components'] = {
  permissions: {
    location: {
      title: 'Kokapenerako sarbidea behar da',
      description:
        'Alokairuarekin jarraitzeko, eman Velkaro VEXO aplikazioari kokapenerako sarbidea gailuaren ezarpenetan.',
      openSettings: 'Ireki ezarpenak',
      androidStep1: "Sakatu 'Baimenak' aplikazioaren ezarpenetan",
      androidStep2: "Hautatu 'Kokapena'",
      androidStep3: "Aukeratu 'Eman baimena beti'",
      deniedTitle: 'Kokapenerako sarbidea ukatuta',
      deniedDescription:
        'Alokairuarekin jarraitzeko ({{device}}), baimendu kokapenerako sarbidea ezarpenetan.',
      blockedTitle: 'Kokapenerako sarbidea blokeatuta',
      blockedDescription:
        'Kokapenerako sarbidea blokeatuta dago. Baimendu gailuaren ezarpenetan jarraitzeko.',
      limitedTitle: 'Kokapenerako sarbide mugatua',
      limitedDescription:
        "Kokapenerako sarbidea behar dugu alokairu osoan. Aukeratu 'Beti' edo 'Baimendu beti'.",
      allow: 'Baimendu',
      tryAgain: 'Saiatu berriro',
      updateSettings: 'Aldatu ezarpenak',
      continueWithLimited: 'Jarraitu sarbide mugatuarekin',
      iosStep1: 'Ireki Ezarpenak aplikazioa',
      iosStep2: "Hautatu 'Velkaro VEXO'",
      iosStep3: "Hautatu 'Kokapena' eta aukeratu 'Beti'",
      androidBackgroundInstructions:
        "Aplikazioa atzeko planoan dagoela zure ibilbidea erregistratzeko, aukeratu 'Baimendu beti'.",
    },
  },
  rentalCard: {
    endRental: 'Amaitu alokairua',
  },
  bottomNav: {
    scan: 'Eskaneatu',
    home: 'Hasiera',
    map: 'Mapa',
    account: 'Kontua',
  },
  auth: {
    signIn: {
      insertPhone: 'Sartu telefono-zenbakia',
      smsCodeSent: 'Sartu mugikorrera bidali dizugun SMS kodea',
      smsCodeReSendIn: 'Bidali berriro SMS kodea',
      smsCodeReSend: 'Bidali berriro SMS kodea',
      email: 'Helbide elektronikoa',
      password: 'Pasahitza',
      confirmPassword: 'Berretsi pasahitza',
      signUp: 'Eman izena',
      alreadyHaveAccount: 'Baduzu konturik?',
      login: 'Hasi saioa',
    },
  },
  button: {
    cancel: 'Utzi',
    continueSMS: 'Jarraitu SMS bidez',
    goBack: 'Itzuli',
    rateAndFinish: 'Baloratu eta amaitu',
    purchase: 'Erosi',
    learnMore: 'Informazio gehiago',
    buyNow: 'Erosi orain',
    continue: 'Jarraitu',
    continueApple: 'Jarraitu Apple bidez',
    continueGoogle: 'Jarraitu Google bidez',
  },
  bottomHeader: {
    back: 'Atzera',
    close: 'Itxi',
  },
  cameraScanner: {
    lastRentalNotCharged: 'Azken alokairua ez zaizu kobratu',
    closed: 'Itxita',
    systemInHibernation: 'Sistema hibernatzen ari da une honetan.',
    requestingPermission: 'Kamerarako baimena eskatzen...',
    processingCode: 'Kodea prozesatzen...',
    cameraAccessRequired: 'Kamerarako sarbidea behar da',
    cameraAccessDescription:
      'Aplikazioak kamerarako sarbidea behar du argazki edo bideo bat atera ahal izateko.',
    cameraAccessDisabled:
      'Kamerarako sarbidea desaktibatuta dago. Aktibatu ezarpenetan jarraitzeko.',
    openSettings: 'Ireki ezarpenak',
    allowCameraAccess: 'Baimendu kamerarako sarbidea',
    scanNewKayak: 'Eskaneatu kayak berri bat',
  },
  rentalDetailsLayout: {
    endingRental: 'Alokairua amaitzen',
    retry: 'Saiatu berriro',
    cancel: 'Utzi',
    noDamage: 'Kalterik ez',
    reportDamage: 'Eman kalteen berri',
    continue: 'Jarraitu',
  },
  rental: {
    start: {
      rentandsuscribe: 'Alokatu eta harpidetu',
      rent: 'Alokatu',
    },
    card: {
      active: 'Aktibo',
      completed: 'Amaituta',
      duration: 'Iraupena:',
      startTime: 'Hasiera-ordua:',
      endTime: 'Amaiera-ordua:',
    },
    rating: {
      success: 'Balorazioa ondo eguneratu da',
      error: 'Ezin izan da balorazioa eguneratu',
      rateAndFinish: 'Baloratu eta amaitu',
    },
    receipt: {
      thankYou: 'Eskerrik asko!',
      activity: 'Jarduera:',
      duration: 'Iraupena:',
      usageSubtotal: 'Erabileraren guztizko partziala:',
      tax: 'Zerga:',
      voucher: 'Bonua:',
      rate: 'Tarifa:',
      MembershipDiscount: 'Harpidetza:',
      totalAmount: 'Zenbatekoa guztira:',
      startDate: 'Hasiera-data:',
      endDate: 'Amaiera-data:',
      membershipPromo: {
        couldSave: '{{amount}} aurrez zenezakeen',
        memberPerks: 'harpidedunen abantailekin: ',
        freeHours: '{{hours}} ordu DOAN. ',
        learnMore: 'Informazio gehiago',
        bonusCredit: 'Gonbidatu-txartela barne',
        lastChance: 'Azken aukera alokairu honetan {{amount}} DESKONTUA izateko',
        applyTowards: 'Erabili alokairu honen kostua urtebeteko harpidetzarako',
        purchaseConfirmed: 'Harpidetza erosita. {{amount}} aurreztu duzu!',
        buyNow: 'Erosi {{price}}/urteko harpidetza orain {{discountedPrice}} ordainduta',
      },
    },
    toast: {
      error: {
        unlocking: 'Ezin izan da ekipoa ireki',
        applyingVoucher: 'Errorea bonua aplikatzean',
        ending: 'Errorea alokairua amaitzean',
        uploadingPhoto: 'Errorea argazkia igotzean',
      },
      success: {
        unlocked: 'Ekipoa irekita',
        voucherApplied: 'Bonua aplikatuta',
        voucherAppliedDesc: 'Zure bonua ondo aplikatu da',
        rentalEnded: 'Alokairua amaituta',
      },
    },
  },
  membershipInfo: {
    loadingMemberships: 'Harpidetzak kargatzen...',
    membership: 'HARPIDETZA:',
    or: 'EDO',
  },
  membershipInfoDisplay: {
    free2HoursGuestPass: '2 ordu doan + gonbidatu-txartela',
  },
  receiptHeader: {
    thankYouIconLabel: 'Eskerrik asko',
  },
  voucher: {
    enterVoucherCode: 'Sartu hemen bonuaren edo opariaren kodea',
    apply: 'Aplikatu',
  },
  damageReport: {
    toast: {
      endRental: {
        title: 'Eskerrik asko hurrengo erabiltzailea babesteagatik',
        message: 'Zure abisuak kayak hau mantentze-lanetara eramaten laguntzen digu.',
      },
      startRental: {
        title: 'Sentitzen dugu kayaka hondatuta egotea',
        message: 'Eskerrik asko abisatzeagatik eta hurrengo erabiltzailea babesteagatik.',
      },
    },
    camera: {
      confirmButton: 'Berretsi',
      retakeButton: 'Atera berriro',
      notePlaceholder: 'Deskribatu kalteak...',
      instructionText: 'Irauli kayaka eta atera krosko osoaren argazkia.',
      confirmationText: 'Argazkian krosko osoa ikusten da?',
      headerText: 'Aztertu kroskoa',
    },
  },
  updatePrompt: {
    forceUpdate: {
      title: 'Eguneratzea behar da',
      description:
        'Velkaro VEXO erabiltzen jarraitzeko, eguneratu azken bertsiora eta gozatu eginbide eta hobekuntza berriez.',
    },
    recommendedUpdate: {
      title: 'Eguneratzea eskuragarri',
      description: 'Eguneratu orain eginbide eta hobekuntza berriak izateko. Jarraitu nahi duzu?',
    },
    buttons: {
      updateNow: 'Eguneratu orain',
      notNow: 'Orain ez',
    },
  },
  rentalPhotoCapture: {
    requestingPermission: 'Kamerarako baimena eskatzen...',
    permissionRequired: 'Argazkia ateratzeko kamerarako baimena behar da.',
    grantPermission: 'Eman baimena',
    frameInstruction: 'Jarri kayak osoa eta sarraila itxia markoaren barruan.',
    proofText: 'Argazki hau alokatutakoaren egoeraren froga gisa gordeko da.',
    headerText: 'Atera argazki bat',
    buttons: {
      confirm: 'Berretsi',
      retake: 'Atera berriro',
    },
  },
  topHardwareMap: {
    currentLocation: 'Uneko kokapena',
    hardwareNumber: 'Ekipoa #{{number}}',
    routeStart: '{{name}} Hasiera',
    routeEnd: '{{name}} Amaiera',
    routeInfoTitle: 'Ibilbidearen informazioa',
    distanceTraveled: 'Egindako distantzia: {{distance}} km',
    defaultRouteName: '{{number}}. ibilbidea',
  },
  hardware: {
    bluetoothRequired: 'Bluetooth baimena behar da',
    bluetoothRequiredMessage:
      'Alokairu honek Bluetooth behar du ekipoa irekitzeko. Aktibatu Bluetooth baimenak gailuaren ezarpenetan jarraitzeko.',
    goToSettings: 'Joan ezarpenetara',
    invalidPaymentMethod: 'Ordainketa-modu baliogabea',
    selectValidPaymentMethod: 'Hautatu baliozko ordainketa-modu bat.',
    useDifferentCard: 'Erabili beste txartel bat',
    selectPaymentMethod: 'Aukeratu ordainketa-modua',
    currentlyInUse: 'Orain erabiltzen ari da',
    membershipSelected: 'Harpidetza hautatuta.',
    confirmSubscribeAndRent: 'Berretsi Alokatu eta harpidetu botoiarekin.',
    failedToStartTracking:
      'Ezin izan da kokapenaren jarraipena hasi. Ziurtatu kokapen-zerbitzuak aktibatuta daudela eta saiatu berriro.',
  },
};
