/*
 * Holds the Latvian text for reusable interface pieces such as permission prompts, buttons, the
 * scanner, rental cards and receipts, damage reporting, update prompts and the hardware map. The
 * object is static data grouped by component, and nothing in it selects or formats a message.
 * State is expressed through sibling keys instead, for example denied, blocked and limited
 * location access, or error and success toasts, so the caller picks the key that fits its state.
 * Amounts, names and distances enter through double-brace placeholders that are filled after
 * lookup.
 */
import type { Translation } from '../schema';

/**
 * In the receipt texts the dollar sign before {{amount}} is a literal character: an amount of 12
 * gives "$12". Keep these strings in ordinary quotes, because in backticks the same characters
 * would start a TypeScript interpolation. The trailing spaces in memberPerks and freeHours keep
 * them apart from any text placed directly after. confirmSubscribeAndRent quotes the button label
 * stored in rental.start.rentandsuscribe, so the two must change together. The location steps
 * likewise quote system choices, "Vienmēr" for iOS and "Atļaut vienmēr" for Android.
 * distanceTraveled fixes the unit as km, so the number passed in must already be in kilometres.
 */
export const components: Translation['components'] = {
  permissions: {
    location: {
      title: 'Vajadzīga piekļuve atrašanās vietai',
      description:
        'Lai turpinātu nomu, ierīces iestatījumos atļaujiet Velkaro piekļuvi atrašanās vietai.',
      openSettings: 'Atvērt iestatījumus',
      androidStep1: 'Lietotnes iestatījumos pieskarieties "Atļaujas"',
      androidStep2: 'Atlasiet "Atrašanās vieta"',
      androidStep3: 'Izvēlieties "Atļaut vienmēr"',
      deniedTitle: 'Piekļuve atrašanās vietai liegta',
      deniedDescription:
        'Lai turpinātu nomu ({{device}}), iestatījumos atļaujiet piekļuvi atrašanās vietai.',
      blockedTitle: 'Piekļuve atrašanās vietai bloķēta',
      blockedDescription:
        'Piekļuve atrašanās vietai ir bloķēta. Lai turpinātu, atļaujiet to ierīces iestatījumos.',
      limitedTitle: 'Ierobežota piekļuve atrašanās vietai',
      limitedDescription:
        'Mums vajadzīga piekļuve atrašanās vietai visu nomas laiku. Lūdzu, izvēlieties "Vienmēr" vai "Atļaut vienmēr".',
      allow: 'Atļaut',
      tryAgain: 'Mēģināt vēlreiz',
      updateSettings: 'Mainīt iestatījumus',
      continueWithLimited: 'Turpināt ar ierobežotu piekļuvi',
      iosStep1: 'Atveriet lietotni Iestatījumi',
      iosStep2: 'Atlasiet "Velkaro"',
      iosStep3: 'Atlasiet "Atrašanās vieta" un izvēlieties "Vienmēr"',
      androidBackgroundInstructions:
        'Lai reģistrētu braucienu, kamēr lietotne darbojas fonā, izvēlieties "Atļaut vienmēr".',
    },
  },
  rentalCard: {
    endRental: 'Pabeigt nomu',
  },
  bottomNav: {
    scan: 'Skenēt',
    home: 'Sākums',
    map: 'Karte',
    account: 'Konts',
  },
  auth: {
    signIn: {
      insertPhone: 'Ievadiet tālruņa numuru',
      smsCodeSent: 'Lūdzu, ievadiet SMS kodu, ko nosūtījām uz jūsu tālruni',
      smsCodeReSendIn: 'Nosūtīt SMS kodu vēlreiz pēc',
      smsCodeReSend: 'Nosūtīt SMS kodu vēlreiz',
      email: 'E-pasts',
      password: 'Parole',
      confirmPassword: 'Apstiprināt paroli',
      signUp: 'Reģistrēties',
      alreadyHaveAccount: 'Vai jums jau ir konts?',
      login: 'Pieslēgties',
    },
  },
  button: {
    cancel: 'Atcelt',
    continueSMS: 'Turpināt ar SMS',
    goBack: 'Doties atpakaļ',
    rateAndFinish: 'Novērtēt un pabeigt',
    purchase: 'Pirkt',
    learnMore: 'Uzzināt vairāk',
    buyNow: 'Pirkt tagad',
    continue: 'Turpināt',
    continueApple: 'Turpināt ar Apple',
    continueGoogle: 'Turpināt ar Google',
  },
  bottomHeader: {
    back: 'Atpakaļ',
    close: 'Aizvērt',
  },
  cameraScanner: {
    lastRentalNotCharged: 'Par jūsu pēdējo nomu maksa netika iekasēta',
    closed: 'Slēgts',
    systemInHibernation: 'Sistēma pašlaik ir ziemas režīmā.',
    requestingPermission: 'Pieprasa kameras atļauju...',
    processingCode: 'Apstrādā kodu...',
    cameraAccessRequired: 'Vajadzīga piekļuve kamerai',
    cameraAccessDescription:
      'Lietotnei vajadzīga piekļuve kamerai, lai jūs varētu uzņemt foto vai video.',
    cameraAccessDisabled:
      'Piekļuve kamerai ir izslēgta. Lai turpinātu, ieslēdziet to iestatījumos.',
    openSettings: 'Atvērt iestatījumus',
    allowCameraAccess: 'Atļaut piekļuvi kamerai',
    scanNewKayak: 'Skenēt jaunu kajaku',
  },
  rentalDetailsLayout: {
    endingRental: 'Pabeidz nomu',
    retry: 'Mēģināt vēlreiz',
    cancel: 'Atcelt',
    noDamage: 'Nav bojājumu',
    reportDamage: 'Ziņot par bojājumu',
    continue: 'Turpināt',
  },
  rental: {
    start: {
      rentandsuscribe: 'Nomāt un abonēt',
      rent: 'Nomāt',
    },
    card: {
      active: 'Aktīva',
      completed: 'Pabeigta',
      duration: 'Ilgums:',
      startTime: 'Sākuma laiks:',
      endTime: 'Beigu laiks:',
    },
    rating: {
      success: 'Vērtējums veiksmīgi atjaunināts',
      error: 'Neizdevās atjaunināt vērtējumu',
      rateAndFinish: 'Novērtēt un pabeigt',
    },
    receipt: {
      thankYou: 'Paldies!',
      activity: 'Aktivitāte:',
      duration: 'Ilgums:',
      usageSubtotal: 'Lietošanas starpsumma:',
      tax: 'Nodoklis:',
      voucher: 'Kupons:',
      rate: 'Cena:',
      MembershipDiscount: 'Abonements:',
      totalAmount: 'Kopējā summa:',
      startDate: 'Sākuma datums:',
      endDate: 'Beigu datums:',
      membershipPromo: {
        couldSave: 'Jūs būtu varējis ietaupīt ${{amount}}',
        memberPerks: 'ar abonenta priekšrocībām: ',
        freeHours: '{{hours}} BEZMAKSAS stundas. ',
        learnMore: 'Uzzināt vairāk',
        bonusCredit: 'Iekļauta viesa karte',
        lastChance: 'Pēdējā iespēja saņemt ${{amount}} ATLAIDI šai nomai',
        applyTowards: 'Ieskaitīt šīs nomas maksu gada abonementā',
        purchaseConfirmed: 'Abonements iegādāts. Jūs ietaupījāt ${{amount}}!',
        buyNow: 'Pērciet ${{price}}/gadā abonementu tagad par ${{discountedPrice}}',
      },
    },
    toast: {
      error: {
        unlocking: 'Neizdevās atslēgt ierīci',
        applyingVoucher: 'Kļūda, izmantojot kuponu',
        ending: 'Kļūda, pabeidzot nomu',
        uploadingPhoto: 'Kļūda, augšupielādējot foto',
      },
      success: {
        unlocked: 'Ierīce atslēgta',
        voucherApplied: 'Kupons izmantots',
        voucherAppliedDesc: 'Jūsu kupons ir veiksmīgi izmantots',
        rentalEnded: 'Noma pabeigta',
      },
    },
  },
  membershipInfo: {
    loadingMemberships: 'Ielādē abonementus...',
    membership: 'ABONEMENTS:',
    or: 'VAI',
  },
  membershipInfoDisplay: {
    free2HoursGuestPass: '2 stundas bez maksas + viesa karte',
  },
  receiptHeader: {
    thankYouIconLabel: 'Paldies',
  },
  voucher: {
    enterVoucherCode: 'Ievadiet kupona vai dāvanas kodu šeit',
    apply: 'Izmantot',
  },
  damageReport: {
    toast: {
      endRental: {
        title: 'Paldies, ka sargājat nākamo lietotāju',
        message: 'Jūsu ziņojums palīdz mums nodot šo kajaku apkopei.',
      },
      startRental: {
        title: 'Mums žēl, ka kajaks ir bojāts',
        message: 'Paldies, ka ziņojāt un sargājat nākamo nomnieku.',
      },
    },
    camera: {
      confirmButton: 'Apstiprināt',
      retakeButton: 'Uzņemt vēlreiz',
      notePlaceholder: 'Aprakstiet bojājumu...',
      instructionText: 'Apgrieziet kajaku un nofotografējiet visu korpusu.',
      confirmationText: 'Vai fotoattēlā redzams viss korpuss?',
      headerText: 'Pārbaudiet korpusu',
    },
  },
  updatePrompt: {
    forceUpdate: {
      title: 'Nepieciešams atjauninājums',
      description:
        'Lai turpinātu lietot Velkaro, lūdzu, atjauniniet uz jaunāko versiju un izmantojiet jaunākās iespējas un uzlabojumus.',
    },
    recommendedUpdate: {
      title: 'Pieejams atjauninājums',
      description:
        'Atjauniniet tagad, lai piekļūtu jaunākajām iespējām un uzlabojumiem. Vai vēlaties turpināt?',
    },
    buttons: {
      updateNow: 'Atjaunināt tagad',
      notNow: 'Ne tagad',
    },
  },
  rentalPhotoCapture: {
    requestingPermission: 'Pieprasa kameras atļauju...',
    permissionRequired: 'Lai uzņemtu foto, vajadzīga kameras atļauja.',
    grantPermission: 'Piešķirt atļauju',
    frameInstruction: 'Novietojiet visu kajaku un aizslēgto slēdzeni rāmī.',
    proofText: 'Šis foto tiks saglabāts kā pierādījums par priekšmeta stāvokli.',
    headerText: 'Uzņemt foto',
    buttons: {
      confirm: 'Apstiprināt',
      retake: 'Uzņemt vēlreiz',
    },
  },
  topHardwareMap: {
    currentLocation: 'Pašreizējā atrašanās vieta',
    hardwareNumber: 'Ierīce #{{number}}',
    routeStart: '{{name}} sākums',
    routeEnd: '{{name}} beigas',
    routeInfoTitle: 'Informācija par maršrutu',
    distanceTraveled: 'Nobrauktais attālums: {{distance}} km',
    defaultRouteName: 'Maršruts {{number}}',
  },
  hardware: {
    bluetoothRequired: 'Vajadzīga Bluetooth atļauja',
    bluetoothRequiredMessage:
      'Šai nomai vajadzīgs Bluetooth, lai atslēgtu ierīci. Lai turpinātu, ierīces iestatījumos ieslēdziet Bluetooth atļaujas.',
    goToSettings: 'Doties uz iestatījumiem',
    invalidPaymentMethod: 'Nederīgs maksāšanas veids',
    selectValidPaymentMethod: 'Lūdzu, izvēlieties derīgu maksāšanas veidu.',
    useDifferentCard: 'Izmantot citu karti',
    selectPaymentMethod: 'Izvēlēties maksāšanas veidu',
    currentlyInUse: 'Pašlaik tiek lietots',
    membershipSelected: 'Abonements izvēlēts.',
    confirmSubscribeAndRent: 'Apstipriniet ar "Nomāt un abonēt".',
    failedToStartTracking:
      'Neizdevās sākt atrašanās vietas izsekošanu. Pārliecinieties, ka atrašanās vietas pakalpojumi ir ieslēgti, un mēģiniet vēlreiz.',
  },
};
