/*
 * Supplies the Lithuanian text for shared interface parts, among them permission prompts,
 * navigation, the camera scanner, receipts, vouchers, damage reports, update prompts and the map.
 * Strings are grouped by the component that shows them, so similar words such as cancel or
 * continue recur under several groups and can be changed for one component alone. The object holds
 * no logic: components pick a key and supply values for the tokens. The schema import exists only
 * for type checking and leaves nothing behind at run time.
 */
import type { Translation } from '../schema';

/**
 * Some strings depend on others or on outside labels. The Android and iOS steps quote system
 * settings, so they should match what the phone shows in Lithuanian, and confirmSubscribeAndRent
 * quotes the button text in rental.start.rentandsuscribe, so change both together. Trailing spaces
 * in memberPerks and freeHours keep them apart from text placed after them: hours 2 gives "2 val.
 * NEMOKAMAI. ". Units are fixed in the text, so distance must already be in kilometres (12 gives
 * "Nuvažiuotas atstumas: 12 km") and price must be a yearly amount. Keys such as rentandsuscribe
 * and MembershipDiscount are lookup names; keep their exact spelling and case.
 */
export const components: Translation['components'] = {
  permissions: {
    location: {
      title: 'Reikia prieigos prie vietovės',
      description:
        'Norėdami tęsti nuomą, leiskite prieigą prie vietovės programai Velkaro įrenginio nustatymuose.',
      openSettings: 'Atidaryti nustatymus',
      androidStep1: 'Programos nustatymuose palieskite „Leidimai"',
      androidStep2: 'Pasirinkite „Vietovė"',
      androidStep3: 'Pasirinkite „Leisti visą laiką"',
      deniedTitle: 'Prieiga prie vietovės nesuteikta',
      deniedDescription:
        'Prašome nustatymuose leisti prieigą prie vietovės, kad galėtumėte tęsti nuomą ({{device}}).',
      blockedTitle: 'Prieiga prie vietovės užblokuota',
      blockedDescription:
        'Prieiga prie vietovės užblokuota. Prašome leisti ją įrenginio nustatymuose, kad galėtumėte tęsti.',
      limitedTitle: 'Ribota prieiga prie vietovės',
      limitedDescription:
        'Prieigos prie vietovės reikia visos nuomos metu. Prašome pasirinkti „Visada".',
      allow: 'Leisti',
      tryAgain: 'Bandyti dar kartą',
      updateSettings: 'Keisti nustatymus',
      continueWithLimited: 'Tęsti su ribota prieiga',
      iosStep1: 'Atidarykite programą Nustatymai',
      iosStep2: 'Pasirinkite „Velkaro"',
      iosStep3: 'Pasirinkite „Vietovė", tada „Visada"',
      androidBackgroundInstructions:
        'Kad kelionė būtų fiksuojama ir programai veikiant fone, pasirinkite „Leisti visą laiką".',
    },
  },
  rentalCard: {
    endRental: 'Baigti nuomą',
  },
  bottomNav: {
    scan: 'Skenuoti',
    home: 'Pradžia',
    map: 'Žemėlapis',
    account: 'Paskyra',
  },
  auth: {
    signIn: {
      insertPhone: 'Įveskite telefono numerį',
      smsCodeSent: 'Įveskite SMS kodą, kurį išsiuntėme į jūsų telefoną',
      smsCodeReSendIn: 'Siųsti SMS kodą iš naujo',
      smsCodeReSend: 'Siųsti SMS kodą iš naujo',
      email: 'El. pašto adresas',
      password: 'Slaptažodis',
      confirmPassword: 'Patvirtinti slaptažodį',
      signUp: 'Registruotis',
      alreadyHaveAccount: 'Jau turite paskyrą?',
      login: 'Prisijungti',
    },
  },
  button: {
    cancel: 'Atšaukti',
    continueSMS: 'Tęsti su SMS',
    goBack: 'Grįžti',
    rateAndFinish: 'Įvertinti ir baigti',
    purchase: 'Pirkti',
    learnMore: 'Sužinoti daugiau',
    buyNow: 'Pirkti dabar',
    continue: 'Tęsti',
    continueApple: 'Tęsti su Apple',
    continueGoogle: 'Tęsti su Google',
  },
  bottomHeader: {
    back: 'Atgal',
    close: 'Uždaryti',
  },
  cameraScanner: {
    lastRentalNotCharged: 'Paskutinė nuoma nebuvo apmokestinta',
    closed: 'Uždaryta',
    systemInHibernation: 'Sistema šiuo metu laikinai neveikia.',
    requestingPermission: 'Prašoma kameros leidimo...',
    processingCode: 'Apdorojamas kodas...',
    cameraAccessRequired: 'Reikia prieigos prie kameros',
    cameraAccessDescription:
      'Kad galėtumėte fotografuoti ar filmuoti, programai reikia prieigos prie kameros.',
    cameraAccessDisabled:
      'Prieiga prie kameros išjungta. Prašome įjungti ją Nustatymuose, kad galėtumėte tęsti.',
    openSettings: 'Atidaryti nustatymus',
    allowCameraAccess: 'Leisti naudoti kamerą',
    scanNewKayak: 'Skenuoti kitą baidarę',
  },
  rentalDetailsLayout: {
    endingRental: 'Nuoma baigiama',
    retry: 'Bandyti dar kartą',
    cancel: 'Atšaukti',
    noDamage: 'Pažeidimų nėra',
    reportDamage: 'Yra pažeidimų',
    continue: 'Tęsti',
  },
  rental: {
    start: {
      rentandsuscribe: 'Nuomotis ir prenumeruoti',
      rent: 'Nuomotis',
    },
    card: {
      active: 'Aktyvi',
      completed: 'Baigta',
      duration: 'Trukmė:',
      startTime: 'Pradžia:',
      endTime: 'Pabaiga:',
    },
    rating: {
      success: 'Įvertinimas išsaugotas',
      error: 'Nepavyko išsaugoti įvertinimo',
      rateAndFinish: 'Įvertinti ir baigti',
    },
    receipt: {
      thankYou: 'Ačiū!',
      activity: 'Veikla:',
      duration: 'Trukmė:',
      usageSubtotal: 'Naudojimo suma:',
      tax: 'PVM:',
      voucher: 'Kuponas:',
      rate: 'Tarifas:',
      MembershipDiscount: 'Narystė:',
      totalAmount: 'Bendra suma:',
      startDate: 'Pradžios data:',
      endDate: 'Pabaigos data:',
      membershipPromo: {
        couldSave: 'Galėjote sutaupyti {{amount}}',
        memberPerks: 'su narystės privalumais: ',
        freeHours: '{{hours}} val. NEMOKAMAI. ',
        learnMore: 'Sužinoti daugiau',
        bonusCredit: 'Dovanų svečio bilietas',
        lastChance: 'Paskutinė galimybė gauti {{amount}} NUOLAIDĄ šiai nuomai',
        applyTowards: 'Įskaitykite šios nuomos kainą į metinę narystę',
        purchaseConfirmed: 'Narystė įsigyta. Sutaupėte {{amount}}!',
        buyNow: 'Įsigykite narystę, kainuojančią {{price}}/metams, dabar už {{discountedPrice}}',
      },
    },
    toast: {
      error: {
        unlocking: 'Nepavyko atrakinti įrangos',
        applyingVoucher: 'Nepavyko panaudoti kupono',
        ending: 'Nepavyko baigti nuomos',
        uploadingPhoto: 'Nepavyko įkelti nuotraukos',
      },
      success: {
        unlocked: 'Įranga atrakinta',
        voucherApplied: 'Kuponas panaudotas',
        voucherAppliedDesc: 'Jūsų kuponas sėkmingai panaudotas',
        rentalEnded: 'Nuoma baigta',
      },
    },
  },
  membershipInfo: {
    loadingMemberships: 'Įkeliamos narystės...',
    membership: 'NARYSTĖ:',
    or: 'Arba',
  },
  membershipInfoDisplay: {
    free2HoursGuestPass: '2 valandos nemokamai + svečio bilietas',
  },
  receiptHeader: {
    thankYouIconLabel: 'Ačiū',
  },
  voucher: {
    enterVoucherCode: 'Įveskite kupono arba dovanų kodą',
    apply: 'Panaudoti',
  },
  damageReport: {
    toast: {
      endRental: {
        title: 'Ačiū, kad rūpinatės kito naudotojo saugumu',
        message: 'Gavę jūsų pranešimą, šią baidarę atiduosime taisyti.',
      },
      startRental: {
        title: 'Atsiprašome dėl pažeistos baidarės',
        message: 'Ačiū, kad pranešėte ir rūpinatės kito nuomininko saugumu.',
      },
    },
    camera: {
      confirmButton: 'Patvirtinti',
      retakeButton: 'Kartoti',
      notePlaceholder: 'Aprašykite pažeidimą...',
      instructionText: 'Apverskite baidarę ir nufotografuokite visą korpusą.',
      confirmationText: 'Ar nuotraukoje matyti visas korpusas?',
      headerText: 'Apžiūrėkite korpusą',
    },
  },
  updatePrompt: {
    forceUpdate: {
      title: 'Reikia atnaujinti',
      description:
        'Norėdami toliau naudoti Velkaro, atnaujinkite programą į naujausią versiją. Joje rasite naujausias funkcijas ir patobulinimus.',
    },
    recommendedUpdate: {
      title: 'Galima atnaujinti',
      description:
        'Atnaujinkite dabar, kad gautumėte naujausias funkcijas ir patobulinimus. Ar norite tęsti?',
    },
    buttons: {
      updateNow: 'Atnaujinti dabar',
      notNow: 'Ne dabar',
    },
  },
  rentalPhotoCapture: {
    requestingPermission: 'Prašoma kameros leidimo...',
    permissionRequired: 'Norint fotografuoti, reikia kameros leidimo.',
    grantPermission: 'Suteikti leidimą',
    frameInstruction: 'Sutalpinkite į kadrą visą baidarę ir užrakintą spyną.',
    proofText: 'Ši nuotrauka bus saugoma kaip įrangos būklės įrodymas.',
    headerText: 'Fotografuoti',
    buttons: {
      confirm: 'Patvirtinti',
      retake: 'Kartoti',
    },
  },
  topHardwareMap: {
    currentLocation: 'Dabartinė vieta',
    hardwareNumber: 'Įranga #{{number}}',
    routeStart: 'Pradžia: {{name}}',
    routeEnd: 'Pabaiga: {{name}}',
    routeInfoTitle: 'Maršruto informacija',
    distanceTraveled: 'Nuvažiuotas atstumas: {{distance}} km',
    defaultRouteName: 'Maršrutas {{number}}',
  },
  hardware: {
    bluetoothRequired: 'Reikia Bluetooth leidimo',
    bluetoothRequiredMessage:
      'Šios nuomos įrangai atrakinti reikia Bluetooth. Prašome įjungti Bluetooth leidimus įrenginio nustatymuose, kad galėtumėte tęsti.',
    goToSettings: 'Eiti į nustatymus',
    invalidPaymentMethod: 'Netinkamas mokėjimo būdas',
    selectValidPaymentMethod: 'Prašome pasirinkti tinkamą mokėjimo būdą.',
    useDifferentCard: 'Naudoti kitą kortelę',
    selectPaymentMethod: 'Pasirinkti mokėjimo būdą',
    currentlyInUse: 'Šiuo metu naudojama',
    membershipSelected: 'Narystė pasirinkta.',
    confirmSubscribeAndRent: 'Patvirtinkite mygtuku „Nuomotis ir prenumeruoti."',
    failedToStartTracking:
      'Nepavyko pradėti vietovės stebėjimo. Prašome įsitikinti, kad vietovės paslaugos įjungtos, ir bandyti dar kartą.',
  },
};
