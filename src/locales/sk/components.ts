/*
 * Contains the Slovak wording for the app's shared parts: prompts for location, camera and
 * Bluetooth access, navigation and buttons, the rental card and receipt, damage photos, update
 * notices and the hardware map. Each text is a leaf in one constant tree, reached by a path such
 * as rental.toast.error.unlocking. The tree makes no decisions; which of the denied, blocked or
 * limited messages appears, and what fills the placeholders, is settled by the code that reads it.
 * The schema checks the names of the keys at compile time but not the words or placeholders inside
 * the texts.
 */
import type { Translation } from '../schema';

/**
 * Texts that quote a settings label are in double quotes, so the single quotes around 'Povoliť
 * vždy' need no escaping. confirmSubscribeAndRent names the button from
 * rental.start.rentandsuscribe; if one is reworded, the other must follow. smsCodeReSendIn ends in
 * "o", meaning "in", so a waiting time has to come after it, while smsCodeReSend is complete
 * alone. {{device}} stands in brackets and {{name}} before a dash, which spares inserted names a
 * Slovak case ending: "Trasa 2" gives "Trasa 2 – koniec". "hod." fits any number of hours. The two
 * damageReport toasts aren't interchangeable: endRental says the kayak goes for repair,
 * startRental apologises for it.
 */
export const components: Translation['components'] = {
  permissions: {
    location: {
      title: 'Je potrebný prístup k polohe',
      description:
        'Ak chcete pokračovať vo výpožičke, povoľte aplikácii Velkaro VEXO v nastaveniach zariadenia prístup k polohe.',
      openSettings: 'Otvoriť Nastavenia',
      androidStep1: "V nastaveniach aplikácie ťuknite na 'Povolenia'",
      androidStep2: "Vyberte 'Poloha'",
      androidStep3: "Zvoľte 'Povoliť vždy'",
      deniedTitle: 'Prístup k polohe zamietnutý',
      deniedDescription:
        'Ak chcete pokračovať vo výpožičke ({{device}}), povoľte v nastaveniach prístup k polohe.',
      blockedTitle: 'Prístup k polohe zablokovaný',
      blockedDescription:
        'Prístup k polohe je zablokovaný. Ak chcete pokračovať, povoľte ho v nastaveniach zariadenia.',
      limitedTitle: 'Obmedzený prístup k polohe',
      limitedDescription:
        "Prístup k polohe potrebujeme počas celej výpožičky. Zvoľte, prosím, možnosť 'Vždy'.",
      allow: 'Povoliť',
      tryAgain: 'Skúsiť znova',
      updateSettings: 'Zmeniť nastavenia',
      continueWithLimited: 'Pokračovať s obmedzeným prístupom',
      iosStep1: 'Otvorte aplikáciu Nastavenia',
      iosStep2: "Vyberte 'Velkaro VEXO'",
      iosStep3: "Vyberte 'Poloha' a zvoľte 'Vždy'",
      androidBackgroundInstructions:
        "Aby sme mohli zaznamenávať vašu jazdu, aj keď je aplikácia na pozadí, zvoľte 'Povoliť vždy'.",
    },
  },
  rentalCard: {
    endRental: 'Ukončiť výpožičku',
  },
  bottomNav: {
    scan: 'Skenovať',
    home: 'Domov',
    map: 'Mapa',
    account: 'Účet',
  },
  auth: {
    signIn: {
      insertPhone: 'Zadajte telefónne číslo',
      smsCodeSent: 'Zadajte, prosím, kód z SMS, ktorú sme vám poslali',
      smsCodeReSendIn: 'Znova poslať SMS kód o',
      smsCodeReSend: 'Znova poslať SMS kód',
      email: 'E-mail',
      password: 'Heslo',
      confirmPassword: 'Potvrdiť heslo',
      signUp: 'Zaregistrovať sa',
      alreadyHaveAccount: 'Už máte účet?',
      login: 'Prihlásiť sa',
    },
  },
  button: {
    cancel: 'Zrušiť',
    continueSMS: 'Pokračovať cez SMS',
    goBack: 'Späť',
    rateAndFinish: 'Ohodnotiť a dokončiť',
    purchase: 'Kúpiť',
    learnMore: 'Zistiť viac',
    buyNow: 'Kúpiť hneď',
    continue: 'Pokračovať',
    continueApple: 'Pokračovať cez Apple',
    continueGoogle: 'Pokračovať cez Google',
  },
  bottomHeader: {
    back: 'Späť',
    close: 'Zatvoriť',
  },
  cameraScanner: {
    lastRentalNotCharged: 'Posledná výpožička vám nebola účtovaná',
    closed: 'Zatvorené',
    systemInHibernation: 'Systém je teraz dočasne mimo prevádzky.',
    requestingPermission: 'Žiadame o prístup ku kamere...',
    processingCode: 'Spracúvanie kódu...',
    cameraAccessRequired: 'Je potrebný prístup ku kamere',
    cameraAccessDescription:
      'Aby ste mohli urobiť fotku alebo video, aplikácia potrebuje prístup ku kamere.',
    cameraAccessDisabled:
      'Prístup ku kamere je vypnutý. Ak chcete pokračovať, zapnite ho v Nastaveniach.',
    openSettings: 'Otvoriť Nastavenia',
    allowCameraAccess: 'Povoliť kameru',
    scanNewKayak: 'Naskenovať iný kajak',
  },
  rentalDetailsLayout: {
    endingRental: 'Koniec výpožičky',
    retry: 'Skúsiť znova',
    cancel: 'Zrušiť',
    noDamage: 'Bez poškodenia',
    reportDamage: 'Nahlásiť škodu',
    continue: 'Pokračovať',
  },
  rental: {
    start: {
      rentandsuscribe: 'Požičať a predplatiť',
      rent: 'Požičať',
    },
    card: {
      active: 'Aktívna',
      completed: 'Dokončená',
      duration: 'Trvanie:',
      startTime: 'Začiatok:',
      endTime: 'Koniec:',
    },
    rating: {
      success: 'Hodnotenie bolo uložené',
      error: 'Hodnotenie sa nepodarilo uložiť',
      rateAndFinish: 'Ohodnotiť a dokončiť',
    },
    receipt: {
      thankYou: 'Ďakujeme!',
      activity: 'Aktivita:',
      duration: 'Trvanie:',
      usageSubtotal: 'Cena za používanie:',
      tax: 'DPH:',
      voucher: 'Voucher:',
      rate: 'Sadzba:',
      MembershipDiscount: 'Členstvo:',
      totalAmount: 'Celková suma:',
      startDate: 'Dátum začiatku:',
      endDate: 'Dátum konca:',
      membershipPromo: {
        couldSave: 'Mohli ste ušetriť {{amount}} €',
        memberPerks: 's členskými výhodami: ',
        freeHours: '{{hours}} hod. ZADARMO. ',
        learnMore: 'Zistiť viac',
        bonusCredit: 'Ako bonus vstupenka pre hosťa',
        lastChance: 'Posledná šanca získať ZĽAVU {{amount}} € na túto výpožičku',
        applyTowards: 'Započítajte cenu tejto výpožičky do ročného členstva',
        purchaseConfirmed: 'Členstvo zakúpené. Ušetrili ste {{amount}} €!',
        buyNow: 'Kúpte si členstvo za {{price}} € ročne teraz za {{discountedPrice}} €',
      },
    },
    toast: {
      error: {
        unlocking: 'Zariadenie sa nepodarilo odomknúť',
        applyingVoucher: 'Voucher sa nepodarilo uplatniť',
        ending: 'Výpožičku sa nepodarilo ukončiť',
        uploadingPhoto: 'Fotku sa nepodarilo nahrať',
      },
      success: {
        unlocked: 'Zariadenie je odomknuté',
        voucherApplied: 'Voucher uplatnený',
        voucherAppliedDesc: 'Váš voucher bol úspešne uplatnený',
        rentalEnded: 'Výpožička ukončená',
      },
    },
  },
  membershipInfo: {
    loadingMemberships: 'Načítavanie členstiev...',
    membership: 'ČLENSTVO:',
    or: 'ALEBO',
  },
  membershipInfoDisplay: {
    free2HoursGuestPass: '2 hodiny zadarmo + vstupenka pre hosťa',
  },
  receiptHeader: {
    thankYouIconLabel: 'Ďakujeme',
  },
  voucher: {
    enterVoucherCode: 'Zadajte kód voucheru alebo darčekovej karty',
    apply: 'Použiť',
  },
  damageReport: {
    toast: {
      endRental: {
        title: 'Ďakujeme, že myslíte na bezpečnosť ostatných',
        message: 'Vďaka vášmu hláseniu pôjde tento kajak do opravy.',
      },
      startRental: {
        title: 'Prepáčte za poškodený kajak',
        message: 'Ďakujeme za hlásenie. Chránite tým toho, kto si požičia po vás.',
      },
    },
    camera: {
      confirmButton: 'Potvrdiť',
      retakeButton: 'Odfotiť znova',
      notePlaceholder: 'Opíšte poškodenie...',
      instructionText: 'Otočte kajak a odfoťte celý trup.',
      confirmationText: 'Vidno na fotke celý trup?',
      headerText: 'Skontrolujte trup',
    },
  },
  updatePrompt: {
    forceUpdate: {
      title: 'Potrebná aktualizácia',
      description:
        'Ak chcete Velkaro VEXO ďalej používať, aktualizujte ho, prosím, na najnovšiu verziu. Prináša nové funkcie a vylepšenia.',
    },
    recommendedUpdate: {
      title: 'Dostupná aktualizácia',
      description: 'Aktualizujte a získajte najnovšie funkcie a vylepšenia. Chcete pokračovať?',
    },
    buttons: {
      updateNow: 'Aktualizovať',
      notNow: 'Teraz nie',
    },
  },
  rentalPhotoCapture: {
    requestingPermission: 'Žiadame o prístup ku kamere...',
    permissionRequired: 'Na odfotenie je potrebný prístup ku kamere.',
    grantPermission: 'Povoliť prístup',
    frameInstruction: 'Umiestnite do rámika celý kajak a zamknutú zámku.',
    proofText: 'Túto fotku uložíme ako doklad o stave výbavy.',
    headerText: 'Odfotiť',
    buttons: {
      confirm: 'Potvrdiť',
      retake: 'Odfotiť znova',
    },
  },
  topHardwareMap: {
    currentLocation: 'Aktuálna poloha',
    hardwareNumber: 'Zariadenie č. {{number}}',
    routeStart: '{{name}} – začiatok',
    routeEnd: '{{name}} – koniec',
    routeInfoTitle: 'Informácie o trase',
    distanceTraveled: 'Prejdená vzdialenosť: {{distance}} km',
    defaultRouteName: 'Trasa {{number}}',
  },
  hardware: {
    bluetoothRequired: 'Je potrebný prístup k Bluetooth',
    bluetoothRequiredMessage:
      'Na odomknutie zariadenia je pri tejto výpožičke potrebný Bluetooth. Ak chcete pokračovať, povoľte Bluetooth v nastaveniach zariadenia.',
    goToSettings: 'Prejsť do Nastavení',
    invalidPaymentMethod: 'Neplatný spôsob platby',
    selectValidPaymentMethod: 'Vyberte, prosím, platný spôsob platby.',
    useDifferentCard: 'Použiť inú kartu',
    selectPaymentMethod: 'Vybrať spôsob platby',
    currentlyInUse: 'Práve sa používa',
    membershipSelected: 'Členstvo je vybraté.',
    confirmSubscribeAndRent: 'Potvrďte tlačidlom Požičať a predplatiť.',
    failedToStartTracking:
      'Sledovanie polohy sa nepodarilo spustiť. Uistite sa, že sú zapnuté polohové služby, a skúste to znova.',
  },
};
