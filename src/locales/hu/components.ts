/*
 * Supplies the Hungarian wording for shared interface pieces, from permission prompts, navigation
 * and buttons to the rental card, receipt, scanner, damage report, update prompt and map. It is a
 * plain constant of nested strings with no logic, so nothing here picks a message; calling code
 * selects one by its key path. Values known only at run time are marked with double-brace names
 * inside the text, and those names must stay spelled as they are when the wording around them
 * changes. The user is addressed in the formal Hungarian form, so new sentences should keep that
 * tone. The schema import is type-only and vanishes at compile time.
 */
import type { Translation } from '../schema';

/**
 * Keys come from the schema section, so rename them there first. Units are fixed text: amount 1500
 * gives "1500 Ft-ot", and distance must already be in kilometres. Case endings sit on Ft, never on
 * the inserted number. In membershipPromo, memberPerks and freeHours end with a space that
 * separates them from text placed after them; trimming it would join the words. The
 * confirmSubscribeAndRent hint quotes the rentandsuscribe label, so change both together. Quoted
 * permission choices differ by platform, "Mindig engedélyezett" for Android and "Mindig" for iOS,
 * and help only while they match the system's own labels.
 */
export const components: Translation['components'] = {
  permissions: {
    location: {
      title: 'Helyadatokra van szükség',
      description:
        'A bérlés folytatásához engedélyezze a Velkaro VEXO számára a helyadatok elérését az eszköz beállításaiban.',
      openSettings: 'Beállítások megnyitása',
      androidStep1: "Koppintson az 'Engedélyek' elemre az alkalmazás beállításaiban",
      androidStep2: "Válassza a 'Helyadatok' lehetőséget",
      androidStep3: "Válassza a 'Mindig engedélyezett' lehetőséget",
      deniedTitle: 'Helyadatok elérése megtagadva',
      deniedDescription:
        'A(z) {{device}} bérlésének folytatásához engedélyezze a helyadatok elérését a beállításokban.',
      blockedTitle: 'Helyadatok elérése letiltva',
      blockedDescription:
        'A helyadatok elérése le van tiltva. A folytatáshoz engedélyezze az eszköz beállításaiban.',
      limitedTitle: 'Korlátozott hozzáférés a helyadatokhoz',
      limitedDescription:
        "A bérlés teljes ideje alatt szükségünk van a helyadatokra. Válassza a 'Mindig' lehetőséget.",
      allow: 'Engedélyezés',
      tryAgain: 'Próbálja újra',
      updateSettings: 'Beállítások módosítása',
      continueWithLimited: 'Folytatás korlátozott hozzáféréssel',
      iosStep1: 'Nyissa meg a Beállítások alkalmazást',
      iosStep2: "Válassza ki a 'Velkaro VEXO'-t",
      iosStep3: "Koppintson a 'Helyzet' elemre, és válassza a 'Mindig' lehetőséget",
      androidBackgroundInstructions:
        "Ha azt szeretné, hogy a háttérben is rögzítsük az útját, válassza a 'Mindig engedélyezett' lehetőséget.",
    },
  },
  rentalCard: {
    endRental: 'Bérlés befejezése',
  },
  bottomNav: {
    scan: 'Beolvasás',
    home: 'Kezdőlap',
    map: 'Térkép',
    account: 'Fiók',
  },
  auth: {
    signIn: {
      insertPhone: 'Adja meg a telefonszámát',
      smsCodeSent: 'Írja be az SMS-ben küldött kódot',
      smsCodeReSendIn: 'SMS-kód újraküldése',
      smsCodeReSend: 'SMS-kód újraküldése',
      email: 'E-mail',
      password: 'Jelszó',
      confirmPassword: 'Jelszó megerősítése',
      signUp: 'Regisztráció',
      alreadyHaveAccount: 'Már van fiókja?',
      login: 'Bejelentkezés',
    },
  },
  button: {
    cancel: 'Mégse',
    continueSMS: 'Folytatás SMS-sel',
    goBack: 'Vissza',
    rateAndFinish: 'Értékelés és befejezés',
    purchase: 'Vásárlás',
    learnMore: 'További információ',
    buyNow: 'Vásárlás most',
    continue: 'Folytatás',
    continueApple: 'Folytatás Apple-lel',
    continueGoogle: 'Folytatás Google-lel',
  },
  bottomHeader: {
    back: 'Vissza',
    close: 'Bezárás',
  },
  cameraScanner: {
    lastRentalNotCharged: 'Az utolsó bérlésért nem számítottunk fel díjat',
    closed: 'Zárva',
    systemInHibernation: 'A rendszer üzemelése jelenleg szünetel.',
    requestingPermission: 'Kameraengedély kérése...',
    processingCode: 'Kód feldolgozása...',
    cameraAccessRequired: 'Kamera-hozzáférés szükséges',
    cameraAccessDescription:
      'Fotó vagy videó készítéséhez az alkalmazásnak hozzá kell férnie a kamerához.',
    cameraAccessDisabled:
      'A kamera-hozzáférés ki van kapcsolva. A folytatáshoz kapcsolja be a Beállításokban.',
    openSettings: 'Beállítások megnyitása',
    allowCameraAccess: 'Kamera engedélyezése',
    scanNewKayak: 'Másik kajak beolvasása',
  },
  rentalDetailsLayout: {
    endingRental: 'Bérlés befejezése',
    retry: 'Újra',
    cancel: 'Mégse',
    noDamage: 'Nincs sérülés',
    reportDamage: 'Sérülés jelzése',
    continue: 'Folytatás',
  },
  rental: {
    start: {
      rentandsuscribe: 'Bérlés és előfizetés',
      rent: 'Bérlés',
    },
    card: {
      active: 'Aktív',
      completed: 'Befejezett',
      duration: 'Időtartam:',
      startTime: 'Kezdés:',
      endTime: 'Befejezés:',
    },
    rating: {
      success: 'Értékelés elmentve',
      error: 'Nem sikerült menteni az értékelést',
      rateAndFinish: 'Értékelés és befejezés',
    },
    receipt: {
      thankYou: 'Köszönjük!',
      activity: 'Tevékenység:',
      duration: 'Időtartam:',
      usageSubtotal: 'Használati díj:',
      tax: 'ÁFA:',
      voucher: 'Utalvány:',
      rate: 'Díjszabás:',
      MembershipDiscount: 'Tagság:',
      totalAmount: 'Teljes összeg:',
      startDate: 'Kezdő dátum:',
      endDate: 'Záró dátum:',
      membershipPromo: {
        couldSave: '{{amount}} Ft-ot takaríthatott volna meg',
        memberPerks: 'tagsági előnyökkel: ',
        freeHours: '{{hours}} INGYENES óra. ',
        learnMore: 'További információ',
        bonusCredit: 'Ajándék vendégbelépővel',
        lastChance: 'Utolsó lehetőség: {{amount}} Ft KEDVEZMÉNY erre a bérlésre',
        applyTowards: 'Számíttassa be a bérlés árát az éves tagságba',
        purchaseConfirmed: 'Tagság megvásárolva. Megtakarított {{amount}} Ft összeget!',
        buyNow: 'Tagság {{price}} Ft/év helyett most {{discountedPrice}} Ft-ért',
      },
    },
    toast: {
      error: {
        unlocking: 'Nem sikerült feloldani az eszközt',
        applyingVoucher: 'Nem sikerült beváltani az utalványt',
        ending: 'Nem sikerült befejezni a bérlést',
        uploadingPhoto: 'Nem sikerült feltölteni a fotót',
      },
      success: {
        unlocked: 'Az eszköz feloldva',
        voucherApplied: 'Utalvány beváltva',
        voucherAppliedDesc: 'Utalványát sikeresen beváltottuk',
        rentalEnded: 'A bérlés befejeződött',
      },
    },
  },
  membershipInfo: {
    loadingMemberships: 'Tagságok betöltése...',
    membership: 'TAGSÁG:',
    or: 'VAGY',
  },
  membershipInfoDisplay: {
    free2HoursGuestPass: '2 óra ingyen + vendégbelépő',
  },
  receiptHeader: {
    thankYouIconLabel: 'Köszönjük',
  },
  voucher: {
    enterVoucherCode: 'Írja be az utalvány- vagy ajándékkódot',
    apply: 'Beváltás',
  },
  damageReport: {
    toast: {
      endRental: {
        title: 'Köszönjük, hogy vigyáz a következő bérlőre',
        message: 'Bejelentése alapján szervizbe küldjük ezt a kajakot.',
      },
      startRental: {
        title: 'Sajnáljuk, hogy a kajak sérült',
        message: 'Köszönjük a bejelentést, ezzel a következő bérlőt védi.',
      },
    },
    camera: {
      confirmButton: 'Megerősítés',
      retakeButton: 'Új fotó',
      notePlaceholder: 'Írja le a sérülést...',
      instructionText: 'Fordítsa meg a kajakot, és fotózza le az egész hajótestet.',
      confirmationText: 'Látszik a fotón az egész hajótest?',
      headerText: 'Nézze át a hajótestet',
    },
  },
  updatePrompt: {
    forceUpdate: {
      title: 'Frissítés szükséges',
      description:
        'A Velkaro VEXO további használatához frissítsen a legújabb verzióra, amely új funkciókat és fejlesztéseket hoz.',
    },
    recommendedUpdate: {
      title: 'Frissítés érhető el',
      description: 'Frissítsen most a legújabb funkciókért és fejlesztésekért. Szeretné folytatni?',
    },
    buttons: {
      updateNow: 'Frissítés most',
      notNow: 'Most nem',
    },
  },
  rentalPhotoCapture: {
    requestingPermission: 'Kameraengedély kérése...',
    permissionRequired: 'Fotó készítéséhez kameraengedély szükséges.',
    grantPermission: 'Engedély megadása',
    frameInstruction: 'Az egész kajak és a lezárt zár is legyen a kereten belül.',
    proofText: 'Ezt a fotót megőrizzük a felszerelés állapotának igazolására.',
    headerText: 'Fotó készítése',
    buttons: {
      confirm: 'Megerősítés',
      retake: 'Új fotó',
    },
  },
  topHardwareMap: {
    currentLocation: 'Jelenlegi hely',
    hardwareNumber: '{{number}}. számú eszköz',
    routeStart: '{{name}}: indulás',
    routeEnd: '{{name}}: érkezés',
    routeInfoTitle: 'Útvonal adatai',
    distanceTraveled: 'Megtett távolság: {{distance}} km',
    defaultRouteName: '{{number}}. útvonal',
  },
  hardware: {
    bluetoothRequired: 'Bluetooth-engedély szükséges',
    bluetoothRequiredMessage:
      'Ennél a bérlésnél az eszköz feloldásához Bluetooth-ra van szükség. A folytatáshoz adja meg a Bluetooth-engedélyt az eszköz beállításaiban.',
    goToSettings: 'Ugrás a Beállításokhoz',
    invalidPaymentMethod: 'Érvénytelen fizetési mód',
    selectValidPaymentMethod: 'Válasszon érvényes fizetési módot.',
    useDifferentCard: 'Másik kártya használata',
    selectPaymentMethod: 'Fizetési mód kiválasztása',
    currentlyInUse: 'Jelenleg használatban',
    membershipSelected: 'Tagság kiválasztva.',
    confirmSubscribeAndRent: 'Erősítse meg a Bérlés és előfizetés gombbal.',
    failedToStartTracking:
      'Nem sikerült elindítani a helykövetést. Ellenőrizze, hogy be vannak-e kapcsolva a helyszolgáltatások, és próbálja újra.',
  },
};
