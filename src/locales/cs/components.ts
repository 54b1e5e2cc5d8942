/*
 * Contains the Czech text for reusable interface pieces: permission prompts, navigation, buttons,
 * the camera scanner, rental cards and receipts, damage reports, update prompts and the hardware
 * map. The tree is grouped by component, so the same wording, such as "Zkusit znovu" or "Zrušit",
 * recurs under several parents and each copy is edited separately. No code runs here; components
 * read a string by path and supply values for its markers. The user is addressed formally
 * throughout, and new strings should keep that tone.
 */
import type { Translation } from '../schema';

/**
 * Some strings quote others. `confirmSubscribeAndRent` names the button label in
 * `rental.start.rentandsuscribe`, and the location steps quote system menu entries such as
 * 'Povolit vždy', so change both sides together. Units are literal: price 990 and discountedPrice
 * 790 make `buyNow` read "Kupte si členství za 990 Kč/rok nyní za 790 Kč", so pass bare numbers.
 * `memberPerks` and `freeHours` end in a space that separates them from text placed directly
 * after; trimming it would run the words together. `defaultRouteName` with number 3 gives "Trasa
 * 3", which used as the name makes `routeStart` "Trasa 3 Start". Keys keep their exact spelling
 * and case, including `MembershipDiscount`.
 */
export const components: Translation['components'] = {
  permissions: {
    location: {
      title: 'Je potřeba přístup k poloze',
      description:
        'Chcete-li pokračovat ve výpůjčce, povolte aplikaci Velkaro VEXO v nastavení zařízení přístup k poloze.',
      openSettings: 'Otevřít nastavení',
      androidStep1: "V nastavení aplikace klepněte na 'Oprávnění'",
      androidStep2: "Vyberte 'Poloha'",
      androidStep3: "Zvolte 'Povolit vždy'",
      deniedTitle: 'Přístup k poloze odepřen',
      deniedDescription:
        'Chcete-li pokračovat ve výpůjčce ({{device}}), povolte v nastavení přístup k poloze.',
      blockedTitle: 'Přístup k poloze zablokován',
      blockedDescription:
        'Přístup k poloze je zablokovaný. Chcete-li pokračovat, povolte ho v nastavení zařízení.',
      limitedTitle: 'Omezený přístup k poloze',
      limitedDescription:
        "Přístup k poloze potřebujeme po celou dobu výpůjčky. Zvolte prosím 'Vždy' nebo 'Povolit vždy'.",
      allow: 'Povolit',
      tryAgain: 'Zkusit znovu',
      updateSettings: 'Změnit nastavení',
      continueWithLimited: 'Pokračovat s omezeným přístupem',
      iosStep1: 'Otevřete aplikaci Nastavení',
      iosStep2: "Vyberte 'Velkaro VEXO'",
      iosStep3: "Vyberte 'Poloha' a zvolte 'Vždy'",
      androidBackgroundInstructions:
        "Abychom mohli zaznamenávat vaši jízdu, i když je aplikace na pozadí, zvolte 'Povolit vždy'.",
    },
  },
  rentalCard: {
    endRental: 'Ukončit výpůjčku',
  },
  bottomNav: {
    scan: 'Skenovat',
    home: 'Domů',
    map: 'Mapa',
    account: 'Účet',
  },
  auth: {
    signIn: {
      insertPhone: 'Zadejte telefonní číslo',
      smsCodeSent: 'Zadejte prosím kód z SMS, kterou jsme vám poslali',
      smsCodeReSendIn: 'Znovu poslat SMS kód za',
      smsCodeReSend: 'Znovu poslat SMS kód',
      email: 'E-mail',
      password: 'Heslo',
      confirmPassword: 'Potvrdit heslo',
      signUp: 'Zaregistrovat se',
      alreadyHaveAccount: 'Už máte účet?',
      login: 'Přihlásit se',
    },
  },
  button: {
    cancel: 'Zrušit',
    continueSMS: 'Pokračovat přes SMS',
    goBack: 'Zpět',
    rateAndFinish: 'Ohodnotit a dokončit',
    purchase: 'Koupit',
    learnMore: 'Zjistit více',
    buyNow: 'Koupit hned',
    continue: 'Pokračovat',
    continueApple: 'Pokračovat přes Apple',
    continueGoogle: 'Pokračovat přes Google',
  },
  bottomHeader: {
    back: 'Zpět',
    close: 'Zavřít',
  },
  cameraScanner: {
    lastRentalNotCharged: 'Poslední výpůjčka vám nebyla naúčtována',
    closed: 'Zavřeno',
    systemInHibernation: 'Systém je teď dočasně mimo provoz.',
    requestingPermission: 'Žádáme o přístup k fotoaparátu...',
    processingCode: 'Zpracování kódu...',
    cameraAccessRequired: 'Je potřeba přístup k fotoaparátu',
    cameraAccessDescription:
      'Abyste mohli pořídit fotku nebo video, potřebuje aplikace přístup k fotoaparátu.',
    cameraAccessDisabled:
      'Přístup k fotoaparátu je vypnutý. Chcete-li pokračovat, zapněte ho v Nastavení.',
    openSettings: 'Otevřít nastavení',
    allowCameraAccess: 'Povolit fotoaparát',
    scanNewKayak: 'Naskenovat jiný kajak',
  },
  rentalDetailsLayout: {
    endingRental: 'Ukončování výpůjčky',
    retry: 'Zkusit znovu',
    cancel: 'Zrušit',
    noDamage: 'Bez poškození',
    reportDamage: 'Nahlásit škodu',
    continue: 'Pokračovat',
  },
  rental: {
    start: {
      rentandsuscribe: 'Půjčit a předplatit',
      rent: 'Půjčit',
    },
    card: {
      active: 'Aktivní',
      completed: 'Dokončeno',
      duration: 'Doba trvání:',
      startTime: 'Začátek:',
      endTime: 'Konec:',
    },
    rating: {
      success: 'Hodnocení bylo uloženo',
      error: 'Hodnocení se nepodařilo uložit',
      rateAndFinish: 'Ohodnotit a dokončit',
    },
    receipt: {
      thankYou: 'Děkujeme!',
      activity: 'Aktivita:',
      duration: 'Doba trvání:',
      usageSubtotal: 'Cena za užívání:',
      tax: 'DPH:',
      voucher: 'Voucher:',
      rate: 'Sazba:',
      MembershipDiscount: 'Členství:',
      totalAmount: 'Celková částka:',
      startDate: 'Datum začátku:',
      endDate: 'Datum konce:',
      membershipPromo: {
        couldSave: 'Mohli jste ušetřit {{amount}} Kč',
        memberPerks: 's členskými výhodami: ',
        freeHours: '{{hours}} h ZDARMA. ',
        learnMore: 'Zjistit více',
        bonusCredit: 'Jako bonus vstupenka pro hosty',
        lastChance: 'Poslední šance získat SLEVU {{amount}} Kč na tuto výpůjčku',
        applyTowards: 'Započítejte cenu této výpůjčky do ročního členství',
        purchaseConfirmed: 'Členství zakoupeno. Ušetřili jste {{amount}} Kč!',
        buyNow: 'Kupte si členství za {{price}} Kč/rok nyní za {{discountedPrice}} Kč',
      },
    },
    toast: {
      error: {
        unlocking: 'Zařízení se nepodařilo odemknout',
        applyingVoucher: 'Voucher se nepodařilo uplatnit',
        ending: 'Výpůjčku se nepodařilo ukončit',
        uploadingPhoto: 'Fotku se nepodařilo nahrát',
      },
      success: {
        unlocked: 'Zařízení je odemčené',
        voucherApplied: 'Voucher uplatněn',
        voucherAppliedDesc: 'Váš voucher byl úspěšně uplatněn',
        rentalEnded: 'Výpůjčka ukončena',
      },
    },
  },
  membershipInfo: {
    loadingMemberships: 'Načítání členství...',
    membership: 'ČLENSTVÍ:',
    or: 'NEBO',
  },
  membershipInfoDisplay: {
    free2HoursGuestPass: '2 hodiny zdarma + vstupenka pro hosty',
  },
  receiptHeader: {
    thankYouIconLabel: 'Děkujeme',
  },
  voucher: {
    enterVoucherCode: 'Zadejte kód voucheru nebo dárkové karty',
    apply: 'Použít',
  },
  damageReport: {
    toast: {
      endRental: {
        title: 'Děkujeme, že myslíte na bezpečí ostatních',
        message: 'Díky vašemu hlášení půjde tento kajak do opravy.',
      },
      startRental: {
        title: 'Omlouváme se za poškozený kajak',
        message: 'Děkujeme za hlášení. Chráníte tím toho, kdo si půjčí po vás.',
      },
    },
    camera: {
      confirmButton: 'Potvrdit',
      retakeButton: 'Vyfotit znovu',
      notePlaceholder: 'Popište poškození...',
      instructionText: 'Otočte kajak a vyfoťte celý trup.',
      confirmationText: 'Je na fotce vidět celý trup?',
      headerText: 'Zkontrolujte trup',
    },
  },
  updatePrompt: {
    forceUpdate: {
      title: 'Je nutná aktualizace',
      description:
        'Chcete-li Velkaro VEXO dál používat, aktualizujte prosím na nejnovější verzi. Přináší nové funkce a vylepšení.',
    },
    recommendedUpdate: {
      title: 'Je dostupná aktualizace',
      description: 'Aktualizujte a získejte nejnovější funkce a vylepšení. Chcete pokračovat?',
    },
    buttons: {
      updateNow: 'Aktualizovat',
      notNow: 'Teď ne',
    },
  },
  rentalPhotoCapture: {
    requestingPermission: 'Žádáme o přístup k fotoaparátu...',
    permissionRequired: 'K pořízení fotky je potřeba přístup k fotoaparátu.',
    grantPermission: 'Povolit přístup',
    frameInstruction: 'Umístěte do rámečku celý kajak a zamčený zámek.',
    proofText: 'Tuto fotku uložíme jako doklad stavu vybavení.',
    headerText: 'Vyfotit',
    buttons: {
      confirm: 'Potvrdit',
      retake: 'Vyfotit znovu',
    },
  },
  topHardwareMap: {
    currentLocation: 'Aktuální poloha',
    hardwareNumber: 'Zařízení č. {{number}}',
    routeStart: '{{name}} Start',
    routeEnd: '{{name}} Konec',
    routeInfoTitle: 'Informace o trase',
    distanceTraveled: 'Ujetá vzdálenost: {{distance}} km',
    defaultRouteName: 'Trasa {{number}}',
  },
  hardware: {
    bluetoothRequired: 'Je potřeba přístup k Bluetooth',
    bluetoothRequiredMessage:
      'K odemknutí zařízení je u této výpůjčky potřeba Bluetooth. Chcete-li pokračovat, povolte Bluetooth v nastavení zařízení.',
    goToSettings: 'Přejít do nastavení',
    invalidPaymentMethod: 'Neplatná platební metoda',
    selectValidPaymentMethod: 'Vyberte prosím platnou platební metodu.',
    useDifferentCard: 'Použít jinou kartu',
    selectPaymentMethod: 'Vybrat platební metodu',
    currentlyInUse: 'Právě se používá',
    membershipSelected: 'Členství vybráno.',
    confirmSubscribeAndRent: 'Potvrďte tlačítkem Půjčit a předplatit.',
    failedToStartTracking:
      'Sledování polohy se nepodařilo spustit. Ujistěte se, že jsou zapnuté polohové služby, a zkuste to znovu.',
  },
};
