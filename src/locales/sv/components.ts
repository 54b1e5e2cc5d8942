/*
 * Collects the Swedish texts for reusable interface parts: permission prompts, navigation,
 * buttons, the camera scanner, rental cards and receipts, damage reports, update prompts and the
 * hardware map. Each top-level key covers one such part, and deeper levels separate states or
 * outcomes, such as error and success toasts or forced and recommended updates. The object is pure
 * data, typed against the shared schema, and is read by key path. Some sentences are complete as
 * they stand, others are fragments or contain double-brace tokens and only become readable once
 * values and neighbouring texts are put in.
 */
import type { Translation } from '../schema';

/**
 * In "${{amount}}" the dollar sign is literal currency and {{amount}} is the token: an amount of
 * 20 gives "Du kunde ha sparat $20". Keep such strings in ordinary quotes, because backticks would
 * turn ${...} into a JavaScript expression. memberPerks and freeHours end in a space that
 * separates them from the text that follows, so trimming them would glue words together.
 * Permission steps use double quotes outside because they quote setting names in single quotes.
 * confirmSubscribeAndRent repeats the label in rental.start.rentandsuscribe, so change both
 * together. Keys are case-sensitive, including MembershipDiscount. Receipt labels already contain
 * their colon.
 */
export const components: Translation['components'] = {
  permissions: {
    location: {
      title: 'Platsåtkomst behövs',
      description:
        'Tillåt platsåtkomst för Velkaro VEXO i enhetens inställningar för att fortsätta hyran.',
      openSettings: 'Öppna Inställningar',
      androidStep1: "Tryck på 'Behörigheter' i appens inställningar",
      androidStep2: "Välj 'Plats'",
      androidStep3: "Välj 'Tillåt alltid'",
      deniedTitle: 'Platsåtkomst nekad',
      deniedDescription:
        'Tillåt platsåtkomst i inställningarna för att fortsätta din {{device}}-hyra.',
      blockedTitle: 'Platsåtkomst blockerad',
      blockedDescription:
        'Platsåtkomsten är blockerad. Tillåt den i enhetens inställningar för att fortsätta.',
      limitedTitle: 'Begränsad platsåtkomst',
      limitedDescription:
        "Vi behöver din plats under hela hyran. Välj 'Alltid' eller 'Tillåt alltid'.",
      allow: 'Tillåt',
      tryAgain: 'Försök igen',
      updateSettings: 'Ändra inställningar',
      continueWithLimited: 'Fortsätt med begränsad åtkomst',
      iosStep1: 'Öppna appen Inställningar',
      iosStep2: "Välj 'Velkaro VEXO'",
      iosStep3: "Välj 'Plats' och sedan 'Alltid'",
      androidBackgroundInstructions:
        "Välj 'Tillåt alltid' för att följa din tur när appen är i bakgrunden.",
    },
  },
  rentalCard: {
    endRental: 'Avsluta hyra',
  },
  bottomNav: {
    scan: 'Skanna',
    home: 'Hem',
    map: 'Karta',
    account: 'Konto',
  },
  auth: {
    signIn: {
      insertPhone: 'Ange telefonnummer',
      smsCodeSent: 'Ange sms-koden som vi skickade till din mobil',
      smsCodeReSendIn: 'Skicka ny sms-kod om',
      smsCodeReSend: 'Skicka ny sms-kod',
      email: 'E-post',
      password: 'Lösenord',
      confirmPassword: 'Bekräfta lösenord',
      signUp: 'Skapa konto',
      alreadyHaveAccount: 'Har du redan ett konto?',
      login: 'Logga in',
    },
  },
  button: {
    cancel: 'Avbryt',
    continueSMS: 'Fortsätt med sms',
    goBack: 'Gå tillbaka',
    rateAndFinish: 'Betygsätt och avsluta',
    purchase: 'Köp',
    learnMore: 'Läs mer',
    buyNow: 'Köp nu',
    continue: 'Fortsätt',
    continueApple: 'Fortsätt med Apple',
    continueGoogle: 'Fortsätt med Google',
  },
  bottomHeader: {
    back: 'Tillbaka',
    close: 'Stäng',
  },
  cameraScanner: {
    lastRentalNotCharged: 'Din senaste hyra har inte debiterats',
    closed: 'Stängt',
    systemInHibernation: 'Systemet är för närvarande i viloläge.',
    requestingPermission: 'Begär kamerabehörighet...',
    processingCode: 'Behandlar koden...',
    cameraAccessRequired: 'Kameraåtkomst behövs',
    cameraAccessDescription:
      'Appen behöver åtkomst till kameran för att du ska kunna ta en bild eller spela in en video.',
    cameraAccessDisabled:
      'Kameraåtkomsten är avstängd. Slå på den i Inställningar för att fortsätta.',
    openSettings: 'Öppna Inställningar',
    allowCameraAccess: 'Tillåt kameraåtkomst',
    scanNewKayak: 'Skanna en annan kajak',
  },
  rentalDetailsLayout: {
    endingRental: 'Avslutar hyran',
    retry: 'Försök igen',
    cancel: 'Avbryt',
    noDamage: 'Inga skador',
    reportDamage: 'Anmäl skada',
    continue: 'Fortsätt',
  },
  rental: {
    start: {
      rentandsuscribe: 'Hyr och prenumerera',
      rent: 'Hyr',
    },
    card: {
      active: 'Aktiv',
      completed: 'Avslutad',
      duration: 'Tid:',
      startTime: 'Starttid:',
      endTime: 'Sluttid:',
    },
    rating: {
      success: 'Betyget har uppdaterats',
      error: 'Det gick inte att uppdatera betyget',
      rateAndFinish: 'Betygsätt och avsluta',
    },
    receipt: {
      thankYou: 'Tack!',
      activity: 'Aktivitet:',
      duration: 'Tid:',
      usageSubtotal: 'Delsumma för användning:',
      tax: 'Skatt:',
      voucher: 'Voucher:',
      rate: 'Pris:',
      MembershipDiscount: 'Medlemskap:',
      totalAmount: 'Totalbelopp:',
      startDate: 'Startdatum:',
      endDate: 'Slutdatum:',
      membershipPromo: {
        couldSave: 'Du kunde ha sparat ${{amount}}',
        memberPerks: 'med medlemsförmånerna: ',
        freeHours: '{{hours}} timmar GRATIS. ',
        learnMore: 'Läs mer',
        bonusCredit: 'Gästpass ingår som bonus',
        lastChance: 'Sista chansen till ${{amount}} RABATT på den här hyran',
        applyTowards: 'Räkna av kostnaden för den här hyran mot ett 1-årigt medlemskap',
        purchaseConfirmed: 'Medlemskapet är köpt. Du sparade ${{amount}}!',
        buyNow: 'Köp medlemskapet för ${{price}}/år nu för ${{discountedPrice}}',
      },
    },
    toast: {
      error: {
        unlocking: 'Det gick inte att låsa upp utrustningen',
        applyingVoucher: 'Det gick inte att lägga till vouchern',
        ending: 'Det gick inte att avsluta hyran',
        uploadingPhoto: 'Det gick inte att ladda upp bilden',
      },
      success: {
        unlocked: 'Utrustningen är upplåst',
        voucherApplied: 'Vouchern är tillagd',
        voucherAppliedDesc: 'Din voucher har lagts till',
        rentalEnded: 'Hyran är avslutad',
      },
    },
  },
  membershipInfo: {
    loadingMemberships: 'Läser in medlemskap...',
    membership: 'MEDLEMSKAP:',
    or: 'ELLER',
  },
  membershipInfoDisplay: {
    free2HoursGuestPass: '2 timmar gratis + gästpass',
  },
  receiptHeader: {
    thankYouIconLabel: 'Tack',
  },
  voucher: {
    enterVoucherCode: 'Ange voucher- eller presentkod här',
    apply: 'Använd',
  },
  damageReport: {
    toast: {
      endRental: {
        title: 'Tack för att du skyddar nästa person',
        message: 'Din rapport hjälper oss att få kajaken på service.',
      },
      startRental: {
        title: 'Vi beklagar den skadade kajaken',
        message: 'Tack för att du rapporterar och skyddar nästa person som hyr.',
      },
    },
    camera: {
      confirmButton: 'Bekräfta',
      retakeButton: 'Ta om',
      notePlaceholder: 'Beskriv skadan...',
      instructionText: 'Vänd på kajaken och ta en bild på hela skrovet.',
      confirmationText: 'Syns hela skrovet på bilden?',
      headerText: 'Kontrollera skrovet',
    },
  },
  updatePrompt: {
    forceUpdate: {
      title: 'Uppdatering krävs',
      description:
        'Uppdatera till den senaste versionen för att fortsätta använda Velkaro VEXO och få de senaste funktionerna och förbättringarna.',
    },
    recommendedUpdate: {
      title: 'Uppdatering tillgänglig',
      description:
        'Uppdatera nu för att få de senaste funktionerna och förbättringarna. Vill du fortsätta?',
    },
    buttons: {
      updateNow: 'Uppdatera nu',
      notNow: 'Inte nu',
    },
  },
  rentalPhotoCapture: {
    requestingPermission: 'Begär kamerabehörighet...',
    permissionRequired: 'Kamerabehörighet krävs för att ta en bild.',
    grantPermission: 'Ge behörighet',
    frameInstruction: 'Få med hela kajaken och det låsta låset i bilden.',
    proofText: 'Bilden sparas som bevis på föremålets skick.',
    headerText: 'Ta en bild',
    buttons: {
      confirm: 'Bekräfta',
      retake: 'Ta om',
    },
  },
  topHardwareMap: {
    currentLocation: 'Nuvarande plats',
    hardwareNumber: 'Utrustning nr {{number}}',
    routeStart: '{{name}} Start',
    routeEnd: '{{name}} Slut',
    routeInfoTitle: 'Information om rutten',
    distanceTraveled: 'Tillryggalagd sträcka: {{distance}} km',
    defaultRouteName: 'Rutt {{number}}',
  },
  hardware: {
    bluetoothRequired: 'Bluetooth-behörighet krävs',
    bluetoothRequiredMessage:
      'Den här hyran kräver Bluetooth för att låsa upp utrustningen. Slå på Bluetooth-behörigheter i enhetens inställningar för att fortsätta.',
    goToSettings: 'Gå till Inställningar',
    invalidPaymentMethod: 'Ogiltig betalningsmetod',
    selectValidPaymentMethod: 'Välj en giltig betalningsmetod.',
    useDifferentCard: 'Använd ett annat kort',
    selectPaymentMethod: 'Välj betalningsmetod',
    currentlyInUse: 'Används just nu',
    membershipSelected: 'Medlemskap valt.',
    confirmSubscribeAndRent: 'Bekräfta med Hyr och prenumerera.',
    failedToStartTracking:
      'Det gick inte att börja följa din plats. Kontrollera att platstjänster är på och försök igen.',
  },
};
