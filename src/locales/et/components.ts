import type { Translation } from '../schema';

export const components: Translation['components'] = {
  permissions: {
    location: {
      title: 'Vaja on ligipääsu asukohale',
      description: 'Rendi jätkamiseks luba telefoni seadetes Velkaro VEXO-le ligipääs asukohale.',
      openSettings: 'Ava seaded',
      androidStep1: 'Puuduta rakenduse seadetes valikut „Load“',
      androidStep2: 'Vali „Asukoht“',
      androidStep3: 'Vali „Luba alati“',
      deniedTitle: 'Ligipääs asukohale on keelatud',
      deniedDescription: 'Et jätkata rentimist ({{device}}), luba seadetes ligipääs asukohale.',
      blockedTitle: 'Ligipääs asukohale on blokeeritud',
      blockedDescription:
        'Ligipääs asukohale on blokeeritud. Jätkamiseks luba see telefoni seadetes.',
      limitedTitle: 'Piiratud ligipääs asukohale',
      limitedDescription:
        'Vajame ligipääsu asukohale kogu rendi ajal. Palun vali „Alati“ või „Luba alati“.',
      allow: 'Luba',
      tryAgain: 'Proovi uuesti',
      updateSettings: 'Muuda seadeid',
      continueWithLimited: 'Jätka piiratud ligipääsuga',
      iosStep1: 'Ava rakendus Seaded',
      iosStep2: 'Vali „Velkaro VEXO“',
      iosStep3: 'Vali „Asukoht“ ja seejärel „Alati“',
      androidBackgroundInstructions:
        'Et teekond salvestuks ka siis, kui rakendus on taustal, vali „Luba alati“.',
    },
  },
  rentalCard: {
    endRental: 'Lõpeta rent',
  },
  bottomNav: {
    scan: 'Skanni',
    home: 'Avaleht',
    map: 'Kaart',
    account: 'Konto',
  },
  auth: {
    signIn: {
      insertPhone: 'Sisesta telefoninumber',
      smsCodeSent: 'Palun sisesta SMS-kood, mille sinu telefonile saatsime',
      smsCodeReSendIn: 'Saada SMS-kood uuesti',
      smsCodeReSend: 'Saada SMS-kood uuesti',
      email: 'E-post',
      password: 'Parool',
      confirmPassword: 'Kinnita parool',
      signUp: 'Registreeru',
      alreadyHaveAccount: 'Kas sul on juba konto?',
      login: 'Logi sisse',
    },
  },
  button: {
    cancel: 'Tühista',
    continueSMS: 'Jätka SMS-iga',
    goBack: 'Mine tagasi',
    rateAndFinish: 'Hinda ja lõpeta',
    purchase: 'Osta',
    learnMore: 'Loe lähemalt',
    buyNow: 'Osta kohe',
    continue: 'Jätka',
    continueApple: "Jätka Apple'iga",
    continueGoogle: "Jätka Google'iga",
  },
  bottomHeader: {
    back: 'Tagasi',
    close: 'Sulge',
  },
  cameraScanner: {
    lastRentalNotCharged: 'Sinu viimase rendi eest raha ei võetud',
    closed: 'Suletud',
    systemInHibernation: 'Süsteem on praegu talveunes.',
    requestingPermission: 'Kaamera luba küsitakse...',
    processingCode: 'Koodi töödeldakse...',
    cameraAccessRequired: 'Vaja on ligipääsu kaamerale',
    cameraAccessDescription: 'Rakendus vajab ligipääsu kaamerale, et saaksid teha foto või video.',
    cameraAccessDisabled:
      'Ligipääs kaamerale on välja lülitatud. Jätkamiseks lülita see seadetes sisse.',
    openSettings: 'Ava seaded',
    allowCameraAccess: 'Luba ligipääs kaamerale',
    scanNewKayak: 'Skanni uus kajakk',
  },
  rentalDetailsLayout: {
    endingRental: 'Rendi lõpetamine',
    retry: 'Proovi uuesti',
    cancel: 'Tühista',
    noDamage: 'Kahjustusi pole',
    reportDamage: 'Teata kahjustusest',
    continue: 'Jätka',
  },
  rental: {
    start: {
      rentandsuscribe: 'Rendi ja liitu',
      rent: 'Rendi',
    },
    card: {
      active: 'Aktiivne',
      completed: 'Lõpetatud',
      duration: 'Kestus:',
      startTime: 'Algusaeg:',
      endTime: 'Lõpuaeg:',
    },
    rating: {
      success: 'Hinnang on salvestatud',
      error: 'Hinnangu salvestamine ebaõnnestus',
      rateAndFinish: 'Hinda ja lõpeta',
    },
    receipt: {
      thankYou: 'Aitäh!',
      activity: 'Tegevus:',
      duration: 'Kestus:',
      usageSubtotal: 'Kasutuse vahesumma:',
      tax: 'Maks:',
      voucher: 'Kupong:',
      rate: 'Hind:',
      MembershipDiscount: 'Liikmelisus:',
      totalAmount: 'Kogusumma:',
      startDate: 'Alguskuupäev:',
      endDate: 'Lõppkuupäev:',
      membershipPromo: {
        couldSave: 'Oleksid võinud säästa ${{amount}}',
        memberPerks: 'liikme soodustustega: ',
        freeHours: '{{hours}} TASUTA tundi. ',
        learnMore: 'Loe lähemalt',
        bonusCredit: 'Kaasas on külalise pääse',
        lastChance: 'Viimane võimalus saada sellelt rendilt ${{amount}} SOODUSTUST',
        applyTowards: 'Arvesta selle rendi hind aastase liikmelisuse katteks',
        purchaseConfirmed: 'Liikmelisus on ostetud. Säästsid ${{amount}}!',
        buyNow: 'Osta liikmelisus hinnaga ${{price}}/aasta nüüd ${{discountedPrice}} eest',
      },
    },
    toast: {
      error: {
        unlocking: 'Seadme avamine ebaõnnestus',
        applyingVoucher: 'Kupongi kasutamine ebaõnnestus',
        ending: 'Rendi lõpetamine ebaõnnestus',
        uploadingPhoto: 'Foto üleslaadimine ebaõnnestus',
      },
      success: {
        unlocked: 'Seade on avatud',
        voucherApplied: 'Kupong on kasutatud',
        voucherAppliedDesc: 'Sinu kupong on edukalt kasutatud',
        rentalEnded: 'Rent on lõpetatud',
      },
    },
  },
  membershipInfo: {
    loadingMemberships: 'Liikmelisuste laadimine...',
    membership: 'LIIKMELISUS:',
    or: 'VÕI',
  },
  membershipInfoDisplay: {
    free2HoursGuestPass: '2 tundi tasuta + külalise pääse',
  },
  receiptHeader: {
    thankYouIconLabel: 'Aitäh',
  },
  voucher: {
    enterVoucherCode: 'Sisesta siia kupongi või kinkekood',
    apply: 'Kasuta',
  },
  damageReport: {
    toast: {
      endRental: {
        title: 'Aitäh, et hoiad järgmist rentijat',
        message: 'Sinu teade aitab meil selle kajaki hooldusesse võtta.',
      },
      startRental: {
        title: 'Meil on kahju, et kajakk on katki',
        message: 'Aitäh, et teatasid ja hoiad järgmist rentijat.',
      },
    },
    camera: {
      confirmButton: 'Kinnita',
      retakeButton: 'Pildista uuesti',
      notePlaceholder: 'Kirjelda kahjustust...',
      instructionText: 'Pööra kajakk ümber ja pildista kogu keret.',
      confirmationText: 'Kas fotol on kogu kere?',
      headerText: 'Kontrolli keret',
    },
  },
  updatePrompt: {
    forceUpdate: {
      title: 'Vajalik on uuendus',
      description:
        'Velkaro VEXO kasutamise jätkamiseks uuenda see uusimale versioonile ning naudi uusi võimalusi ja täiustusi.',
    },
    recommendedUpdate: {
      title: 'Uuendus on saadaval',
      description: 'Uuenda kohe, et saada uusimad võimalused ja täiustused. Kas soovid jätkata?',
    },
    buttons: {
      updateNow: 'Uuenda kohe',
      notNow: 'Mitte praegu',
    },
  },
  rentalPhotoCapture: {
    requestingPermission: 'Kaamera luba küsitakse...',
    permissionRequired: 'Foto tegemiseks on vaja kaamera luba.',
    grantPermission: 'Anna luba',
    frameInstruction: 'Sea kogu kajakk ja lukus lukk raami sisse.',
    proofText: 'See foto salvestatakse tõendina eseme seisukorrast.',
    headerText: 'Tee foto',
    buttons: {
      confirm: 'Kinnita',
      retake: 'Pildista uuesti',
    },
  },
  topHardwareMap: {
    currentLocation: 'Praegune asukoht',
    hardwareNumber: 'Seade #{{number}}',
    routeStart: '{{name}} algus',
    routeEnd: '{{name}} lõpp',
    routeInfoTitle: 'Teekonna info',
    distanceTraveled: 'Läbitud vahemaa: {{distance}} km',
    defaultRouteName: 'Teekond {{number}}',
  },
  hardware: {
    bluetoothRequired: 'Vaja on Bluetoothi luba',
    bluetoothRequiredMessage:
      'See rent vajab avamiseks Bluetoothi. Jätkamiseks lülita telefoni seadetes sisse Bluetoothi load.',
    goToSettings: 'Ava seaded',
    invalidPaymentMethod: 'Makseviis ei sobi',
    selectValidPaymentMethod: 'Palun vali sobiv makseviis.',
    useDifferentCard: 'Kasuta teist kaarti',
    selectPaymentMethod: 'Vali makseviis',
    currentlyInUse: 'Praegu kasutusel',
    membershipSelected: 'Liikmelisus on valitud.',
    confirmSubscribeAndRent: 'Kinnita nupuga Rendi ja liitu.',
    failedToStartTracking:
      'Asukoha jälgimine ei käivitunud. Veendu, et asukohateenused on sees, ja proovi uuesti.',
  },
};
