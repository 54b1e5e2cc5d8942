/*
 * Gives the Frisian text for the app's reusable interface pieces, from permission prompts and
 * navigation to receipts, scanning, damage photos and update notices. Everything sits in one
 * constant object grouped by component, with no logic and no shared state. Consumers select a
 * string by its key path and replace the double-brace placeholders with live values. Checking
 * against Translation['components'] catches missing or renamed keys, but a misspelt placeholder is
 * just ordinary text to a string type and would go unnoticed by the compiler.
 */
import type { Translation } from '../schema';

/**
 * In ${{amount}} the dollar sign is literal and only {{amount}} is a placeholder, so 5 gives "$5".
 * Keep these strings in plain quotes: inside backticks, ${ would start a JavaScript expression.
 * memberPerks and freeHours end in a space so that text placed after them does not run on.
 * smsCodeReSendIn ends in "oer" (in), leaving the remaining time to follow it. distanceTraveled
 * has km written in, so the number must already be in kilometres. Keys such as rentandsuscribe and
 * MembershipDiscount must keep this exact spelling and case to match the schema. The rental.toast
 * wording is repeated in endRental.toast; change both together.
 */
export const components: Translation['components'] = {
  permissions: {
    location: {
      title: 'Tagong ta lokaasje nedich',
      description:
        'Jou Velkaro yn de ynstellingen fan dyn telefoan tagong ta de lokaasje om fierder te hieren.',
      openSettings: 'Ynstellingen iepenje',
      androidStep1: "Tik op 'Tastimmingen' yn de app-ynstellingen",
      androidStep2: "Selektearje 'Lokaasje'",
      androidStep3: "Kies 'Altyd tastean'",
      deniedTitle: 'Tagong ta lokaasje wegere',
      deniedDescription:
        'Jou yn de ynstellingen tagong ta de lokaasje om fierder te hieren ({{device}}).',
      blockedTitle: 'Tagong ta lokaasje blokkearre',
      blockedDescription:
        'De tagong ta de lokaasje is blokkearre. Stean dy ta yn de ynstellingen fan dyn telefoan om troch te gean.',
      limitedTitle: 'Beheinde tagong ta lokaasje',
      limitedDescription:
        "Wy hawwe de hiele hier lang tagong ta de lokaasje nedich. Kies 'Altyd' of 'Altyd tastean'.",
      allow: 'Tastean',
      tryAgain: 'Nochris besykje',
      updateSettings: 'Ynstellingen oanpasse',
      continueWithLimited: 'Trochgean mei beheinde tagong',
      iosStep1: 'Iepenje de app Ynstellingen',
      iosStep2: "Selektearje 'Velkaro'",
      iosStep3: "Selektearje 'Lokaasje' en kies 'Altyd'",
      androidBackgroundInstructions:
        "Kies 'Altyd tastean' om dyn rit by te hâlden wylst de app op de eftergrûn stiet.",
    },
  },
  rentalCard: {
    endRental: 'Hier beëinigje',
  },
  bottomNav: {
    scan: 'Scanne',
    home: 'Thús',
    map: 'Kaart',
    account: 'Account',
  },
  auth: {
    signIn: {
      insertPhone: 'Fier telefoannûmer yn',
      smsCodeSent: "Fier de SMS-koade yn dy't wy nei dyn telefoan stjoerd hawwe",
      smsCodeReSendIn: 'SMS-koade opnij stjoere oer',
      smsCodeReSend: 'SMS-koade opnij stjoere',
      email: 'E-mail',
      password: 'Wachtwurd',
      confirmPassword: 'Wachtwurd befêstigje',
      signUp: 'Oanmelde',
      alreadyHaveAccount: 'Hast al in account?',
      login: 'Ynlogge',
    },
  },
  button: {
    cancel: 'Annulearje',
    continueSMS: 'Trochgean mei SMS',
    goBack: 'Weromgean',
    rateAndFinish: 'Wurdearje en klear',
    purchase: 'Keapje',
    learnMore: 'Mear ynfo',
    buyNow: 'No keapje',
    continue: 'Trochgean',
    continueApple: 'Trochgean mei Apple',
    continueGoogle: 'Trochgean mei Google',
  },
  bottomHeader: {
    back: 'Werom',
    close: 'Slute',
  },
  cameraScanner: {
    lastRentalNotCharged: 'Foar dyn lêste hier is neat yn rekken brocht',
    closed: 'Sletten',
    systemInHibernation: 'It systeem is op it stuit yn wintersliep.',
    requestingPermission: 'Tastimming foar de kamera wurdt frege...',
    processingCode: 'Koade wurdt ferwurke...',
    cameraAccessRequired: 'Tagong ta kamera nedich',
    cameraAccessDescription:
      'De app hat tagong ta dyn kamera nedich om in foto of fideo te meitsjen.',
    cameraAccessDisabled:
      'De tagong ta de kamera stiet út. Set him oan yn de ynstellingen om troch te gean.',
    openSettings: 'Ynstellingen iepenje',
    allowCameraAccess: 'Tagong ta kamera tastean',
    scanNewKayak: 'Scan in nije kajak',
  },
  rentalDetailsLayout: {
    endingRental: 'Hier wurdt beëinige',
    retry: 'Nochris besykje',
    cancel: 'Annulearje',
    noDamage: 'Gjin skea',
    reportDamage: 'Skea melde',
    continue: 'Trochgean',
  },
  rental: {
    start: {
      rentandsuscribe: 'Hiere en lid wurde',
      rent: 'Hiere',
    },
    card: {
      active: 'Aktyf',
      completed: 'Klear',
      duration: 'Doer:',
      startTime: 'Begjintiid:',
      endTime: 'Eintiid:',
    },
    rating: {
      success: 'Wurdearring bywurke',
      error: 'De wurdearring koe net bywurke wurde',
      rateAndFinish: 'Wurdearje en klear',
    },
    receipt: {
      thankYou: 'Tige tank!',
      activity: 'Aktiviteit:',
      duration: 'Doer:',
      usageSubtotal: 'Subtotaal gebrûk:',
      tax: 'Belesting:',
      voucher: 'Tegoedbon:',
      rate: 'Taryf:',
      MembershipDiscount: 'Lidmaatskip:',
      totalAmount: 'Totaalbedrach:',
      startDate: 'Begjindatum:',
      endDate: 'Eindatum:',
      membershipPromo: {
        couldSave: 'Hiest ${{amount}} besparje kinnen',
        memberPerks: 'mei ledefoardielen: ',
        freeHours: '{{hours}} FERGESE oeren. ',
        learnMore: 'Mear ynfo',
        bonusCredit: 'Gastepas derby',
        lastChance: 'Lêste kâns op ${{amount}} KOARTING op dizze hier',
        applyTowards: 'Brûk de kosten fan dizze hier foar in lidmaatskip fan 1 jier',
        purchaseConfirmed: 'Lidmaatskip kocht. Hast ${{amount}} besparre!',
        buyNow: 'Keapje it lidmaatskip fan ${{price}}/jier no foar ${{discountedPrice}}',
      },
    },
    toast: {
      error: {
        unlocking: 'It materiaal koe net iepene wurde',
        applyingVoucher: 'Flater by it brûken fan de tegoedbon',
        ending: 'Flater by it beëinigjen fan de hier',
        uploadingPhoto: 'Flater by it opladen fan de foto',
      },
      success: {
        unlocked: 'Materiaal iepene',
        voucherApplied: 'Tegoedbon tapast',
        voucherAppliedDesc: 'Dyn tegoedbon is tapast',
        rentalEnded: 'Hier beëinige',
      },
    },
  },
  membershipInfo: {
    loadingMemberships: 'Lidmaatskippen wurde laden...',
    membership: 'LIDMAATSKIP:',
    or: 'OF',
  },
  membershipInfoDisplay: {
    free2HoursGuestPass: '2 oeren fergees + gastepas',
  },
  receiptHeader: {
    thankYouIconLabel: 'Tige tank',
  },
  voucher: {
    enterVoucherCode: 'Fier hjir in tegoedbon- of kadokoade yn',
    apply: 'Tapasse',
  },
  damageReport: {
    toast: {
      endRental: {
        title: 'Tank datst de folgjende brûker feilich hâldst',
        message: 'Dyn melding helpt ús om dizze kajak yn ûnderhâld te nimmen.',
      },
      startRental: {
        title: 'Spitich fan de skansearre kajak',
        message: 'Tank foar it melden en datst de folgjende hierder feilich hâldst.',
      },
    },
    camera: {
      confirmButton: 'Befêstigje',
      retakeButton: 'Opnij meitsje',
      notePlaceholder: 'Beskriuw de skea...',
      instructionText: 'Draai de kajak om en fotografearje de hiele romp.',
      confirmationText: 'Lit de foto de hiele romp sjen?',
      headerText: 'Kontrolearje de romp',
    },
  },
  updatePrompt: {
    forceUpdate: {
      title: 'Fernijing nedich',
      description:
        'Wurkje Velkaro by nei de nijste ferzje om it brûken te bliuwen en te genietsjen fan de nijste mooglikheden en ferbetteringen.',
    },
    recommendedUpdate: {
      title: 'Fernijing beskikber',
      description: 'Wurkje no by foar de nijste mooglikheden en ferbetteringen. Wolst trochgean?',
    },
    buttons: {
      updateNow: 'No bywurkje',
      notNow: 'Net no',
    },
  },
  rentalPhotoCapture: {
    requestingPermission: 'Tastimming foar de kamera wurdt frege...',
    permissionRequired: 'Tastimming foar de kamera is nedich om in foto te meitsjen.',
    grantPermission: 'Tastimming jaan',
    frameInstruction: 'Hâld de hiele kajak en it tichte slot binnen it ramt.',
    proofText: 'Dizze foto wurdt bewarre as bewiis fan de steat fan it hierde.',
    headerText: 'Meitsje in foto',
    buttons: {
      confirm: 'Befêstigje',
      retake: 'Opnij meitsje',
    },
  },
  topHardwareMap: {
    currentLocation: 'Aktuele lokaasje',
    hardwareNumber: 'Materiaal #{{number}}',
    routeStart: '{{name}} Start',
    routeEnd: '{{name}} ein',
    routeInfoTitle: 'Rûte-ynformaasje',
    distanceTraveled: 'Ofleine ôfstân: {{distance}} km',
    defaultRouteName: 'Rûte {{number}}',
  },
  hardware: {
    bluetoothRequired: 'Tastimming foar Bluetooth nedich',
    bluetoothRequiredMessage:
      'Dizze hier hat Bluetooth nedich om it materiaal te iepenjen. Set de tastimming foar Bluetooth oan yn de ynstellingen fan dyn telefoan om troch te gean.',
    goToSettings: 'Nei ynstellingen',
    invalidPaymentMethod: 'Unjildige betelwize',
    selectValidPaymentMethod: 'Kies in jildige betelwize.',
    useDifferentCard: 'Oare kaart brûke',
    selectPaymentMethod: 'Betelwize kieze',
    currentlyInUse: 'No yn gebrûk',
    membershipSelected: 'Lidmaatskip selektearre.',
    confirmSubscribeAndRent: 'Befêstigje mei Hiere en lid wurde.',
    failedToStartTracking:
      'It folgjen fan de lokaasje koe net begjinne. Soargje dat lokaasjetsjinsten oansteane en besykje it nochris.',
  },
};
