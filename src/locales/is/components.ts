/*
 * Holds the Icelandic wording for reusable interface parts: permission prompts, buttons, the
 * scanner, rental cards and receipts, damage reports, update prompts and the hardware map. Every
 * leaf is a static string reached by its key path, and values such as amounts, names and distances
 * enter through double-brace tokens at display time. Some wording is repeated under several
 * groups, for example the labels for continuing, cancelling and rating, so each place can be
 * reworded alone, but a change of term has to be carried through all of them. The eight strings
 * under `rental.toast` also appear word for word under `toast` in the end-rental texts.
 */
import type { Translation } from '../schema';

/**
 * In `${{amount}}` the dollar sign is literal text before a token, so amount 5 shows as "$5";
 * these strings must stay in ordinary quotes, because in backticks the same characters would
 * become a JavaScript interpolation. `memberPerks` and `freeHours` end in a space that separates
 * them from text placed directly after, so trimming them would run words together.
 * `distanceTraveled` fixes the unit, so its value must already be in kilometres: 3.2 gives "Farin
 * vegalengd: 3.2 km". The location steps differ by platform, and `limitedDescription` quotes both
 * „Alltaf“ and „Leyfa alltaf“ to match the wording in the iOS and Android steps.
 */
export const components: Translation['components'] = {
  permissions: {
    location: {
      title: 'Aðgangs að staðsetningu er þörf',
      description:
        'Til að halda leigunni áfram skaltu leyfa aðgang að staðsetningu fyrir Velkaro VEXO í stillingum símans.',
      openSettings: 'Opna stillingar',
      androidStep1: 'Ýttu á „Heimildir“ í stillingum forritsins',
      androidStep2: 'Veldu „Staðsetning“',
      androidStep3: 'Veldu „Leyfa alltaf“',
      deniedTitle: 'Aðgangi að staðsetningu hafnað',
      deniedDescription:
        'Til að halda leigunni áfram ({{device}}) skaltu leyfa aðgang að staðsetningu í stillingum.',
      blockedTitle: 'Lokað á aðgang að staðsetningu',
      blockedDescription:
        'Lokað er á aðgang að staðsetningu. Leyfðu hann í stillingum símans til að halda áfram.',
      limitedTitle: 'Takmarkaður aðgangur að staðsetningu',
      limitedDescription:
        'Við þurfum aðgang að staðsetningu alla leiguna. Veldu „Alltaf“ eða „Leyfa alltaf“.',
      allow: 'Leyfa',
      tryAgain: 'Reyna aftur',
      updateSettings: 'Breyta stillingum',
      continueWithLimited: 'Halda áfram með takmörkuðum aðgangi',
      iosStep1: 'Opnaðu Stillingar',
      iosStep2: 'Veldu „Velkaro VEXO“',
      iosStep3: 'Veldu „Staðsetning“ og svo „Alltaf“',
      androidBackgroundInstructions:
        'Veldu „Leyfa alltaf“ til að skrá ferðina á meðan forritið er í bakgrunni.',
    },
  },
  rentalCard: {
    endRental: 'Ljúka leigu',
  },
  bottomNav: {
    scan: 'Skanna',
    home: 'Heim',
    map: 'Kort',
    account: 'Aðgangur',
  },
  auth: {
    signIn: {
      insertPhone: 'Sláðu inn símanúmer',
      smsCodeSent: 'Sláðu inn SMS-kóðann sem við sendum í símann þinn',
      smsCodeReSendIn: 'Senda SMS-kóða aftur eftir',
      smsCodeReSend: 'Senda SMS-kóða aftur',
      email: 'Netfang',
      password: 'Lykilorð',
      confirmPassword: 'Staðfesta lykilorð',
      signUp: 'Nýskráning',
      alreadyHaveAccount: 'Ertu nú þegar með aðgang?',
      login: 'Innskráning',
    },
  },
  button: {
    cancel: 'Hætta við',
    continueSMS: 'Halda áfram með SMS',
    goBack: 'Fara til baka',
    rateAndFinish: 'Gefa einkunn og ljúka',
    purchase: 'Kaupa',
    learnMore: 'Nánar',
    buyNow: 'Kaupa núna',
    continue: 'Halda áfram',
    continueApple: 'Halda áfram með Apple',
    continueGoogle: 'Halda áfram með Google',
  },
  bottomHeader: {
    back: 'Til baka',
    close: 'Loka',
  },
  cameraScanner: {
    lastRentalNotCharged: 'Síðasta leigan þín var ekki rukkuð',
    closed: 'Lokað',
    systemInHibernation: 'Kerfið er í dvala eins og er.',
    requestingPermission: 'Bið um heimild fyrir myndavél...',
    processingCode: 'Vinn úr kóða...',
    cameraAccessRequired: 'Aðgangs að myndavél er þörf',
    cameraAccessDescription:
      'Forritið þarf aðgang að myndavélinni svo þú getir tekið mynd eða myndskeið.',
    cameraAccessDisabled:
      'Slökkt hefur verið á aðgangi að myndavél. Kveiktu á honum í stillingum til að halda áfram.',
    openSettings: 'Opna stillingar',
    allowCameraAccess: 'Leyfa aðgang að myndavél',
    scanNewKayak: 'Skanna nýjan kajak',
  },
  rentalDetailsLayout: {
    endingRental: 'Lýk leigu',
    retry: 'Reyna aftur',
    cancel: 'Hætta við',
    noDamage: 'Engar skemmdir',
    reportDamage: 'Tilkynna skemmdir',
    continue: 'Halda áfram',
  },
  rental: {
    start: {
      rentandsuscribe: 'Leigja og gerast félagi',
      rent: 'Leigja',
    },
    card: {
      active: 'Virkar',
      completed: 'Lokið',
      duration: 'Tímalengd:',
      startTime: 'Upphafstími:',
      endTime: 'Lokatími:',
    },
    rating: {
      success: 'Einkunn uppfærð',
      error: 'Ekki tókst að uppfæra einkunn',
      rateAndFinish: 'Gefa einkunn og ljúka',
    },
    receipt: {
      thankYou: 'Takk fyrir!',
      activity: 'Virkni:',
      duration: 'Tímalengd:',
      usageSubtotal: 'Notkun samtals:',
      tax: 'Skattur:',
      voucher: 'Inneignarkóði:',
      rate: 'Verð:',
      MembershipDiscount: 'Félagsaðild:',
      totalAmount: 'Heildarupphæð:',
      startDate: 'Upphafsdagur:',
      endDate: 'Lokadagur:',
      membershipPromo: {
        couldSave: 'Þú hefðir getað sparað ${{amount}}',
        memberPerks: 'með fríðindum félaga: ',
        freeHours: '{{hours}} ÓKEYPIS klst. ',
        learnMore: 'Nánar',
        bonusCredit: 'Gestapassi fylgir með',
        lastChance: 'Síðasti séns til að fá ${{amount}} AFSLÁTT af þessari leigu',
        applyTowards: 'Notaðu verð þessarar leigu upp í árs félagsaðild',
        purchaseConfirmed: 'Félagsaðild keypt. Þú sparaðir ${{amount}}!',
        buyNow: 'Kauptu félagsaðildina á ${{price}}/ári núna fyrir ${{discountedPrice}}',
      },
    },
    toast: {
      error: {
        unlocking: 'Ekki tókst að aflæsa búnaðinum',
        applyingVoucher: 'Villa við að nota inneignarkóða',
        ending: 'Villa við að ljúka leigu',
        uploadingPhoto: 'Villa við að hlaða upp mynd',
      },
      success: {
        unlocked: 'Búnaði aflæst',
        voucherApplied: 'Inneignarkóði notaður',
        voucherAppliedDesc: 'Inneignarkóðinn þinn hefur verið notaður',
        rentalEnded: 'Leigu lokið',
      },
    },
  },
  membershipInfo: {
    loadingMemberships: 'Hleð félagsaðildum...',
    membership: 'FÉLAGSAÐILD:',
    or: 'EÐA',
  },
  membershipInfoDisplay: {
    free2HoursGuestPass: '2 klst. ókeypis + gestapassi',
  },
  receiptHeader: {
    thankYouIconLabel: 'Takk fyrir',
  },
  voucher: {
    enterVoucherCode: 'Sláðu inn inneignar- eða gjafakóða hér',
    apply: 'Nota',
  },
  damageReport: {
    toast: {
      endRental: {
        title: 'Takk fyrir að vernda næsta notanda',
        message: 'Tilkynningin þín hjálpar okkur að koma kajaknum í viðhald.',
      },
      startRental: {
        title: 'Okkur þykir leitt að kajakinn sé skemmdur',
        message: 'Takk fyrir að tilkynna og vernda næsta leigjanda.',
      },
    },
    camera: {
      confirmButton: 'Staðfesta',
      retakeButton: 'Taka aftur',
      notePlaceholder: 'Lýstu skemmdunum...',
      instructionText: 'Snúðu kajaknum við og taktu mynd af öllum skrokknum.',
      confirmationText: 'Sýnir myndin allan skrokkinn?',
      headerText: 'Skoðaðu skrokkinn',
    },
  },
  updatePrompt: {
    forceUpdate: {
      title: 'Uppfærslu er þörf',
      description:
        'Til að nota Velkaro VEXO áfram skaltu uppfæra í nýjustu útgáfu og njóta nýjustu eiginleika og endurbóta.',
    },
    recommendedUpdate: {
      title: 'Uppfærsla í boði',
      description: 'Uppfærðu núna til að fá nýjustu eiginleika og endurbætur. Viltu halda áfram?',
    },
    buttons: {
      updateNow: 'Uppfæra núna',
      notNow: 'Ekki núna',
    },
  },
  rentalPhotoCapture: {
    requestingPermission: 'Bið um heimild fyrir myndavél...',
    permissionRequired: 'Heimild fyrir myndavél er nauðsynleg til að taka mynd.',
    grantPermission: 'Veita heimild',
    frameInstruction: 'Hafðu allan kajakinn og læstan lásinn innan rammans.',
    proofText: 'Myndin er geymd sem sönnun um ástand hlutarins.',
    headerText: 'Taktu mynd',
    buttons: {
      confirm: 'Staðfesta',
      retake: 'Taka aftur',
    },
  },
  topHardwareMap: {
    currentLocation: 'Núverandi staðsetning',
    hardwareNumber: 'Búnaður #{{number}}',
    routeStart: '{{name}} upphaf',
    routeEnd: '{{name}} endir',
    routeInfoTitle: 'Upplýsingar um leið',
    distanceTraveled: 'Farin vegalengd: {{distance}} km',
    defaultRouteName: 'Leið {{number}}',
  },
  hardware: {
    bluetoothRequired: 'Heimild fyrir Bluetooth er nauðsynleg',
    bluetoothRequiredMessage:
      'Þessi leiga þarf Bluetooth til að aflæsa búnaðinum. Kveiktu á heimild fyrir Bluetooth í stillingum símans til að halda áfram.',
    goToSettings: 'Fara í stillingar',
    invalidPaymentMethod: 'Ógildur greiðslumáti',
    selectValidPaymentMethod: 'Veldu gildan greiðslumáta.',
    useDifferentCard: 'Nota annað kort',
    selectPaymentMethod: 'Velja greiðslumáta',
    currentlyInUse: 'Í notkun núna',
    membershipSelected: 'Félagsaðild valin.',
    confirmSubscribeAndRent: 'Staðfestu með Leigja og gerast félagi.',
    failedToStartTracking:
      'Ekki tókst að hefja staðsetningarskráningu. Gættu þess að kveikt sé á staðsetningarþjónustu og reyndu aftur.',
  },
};
