/*
 * Provides the Danish wording for reusable interface pieces of the rental app, from permission
 * prompts, buttons and navigation to the scanner, receipts, damage reports, update prompts and the
 * map. Text is grouped by the component that shows it, and then by state or outcome, such as
 * denied, blocked and limited location access, or error and success toasts. Some phrases therefore
 * occur under more than one group, and each copy is independent: editing one leaves the others as
 * they were. The module is a constant object with no logic, and values such as amounts, distances
 * and names enter through double-brace placeholders.
 */
import type { Translation } from '../schema';

/**
 * In `${{amount}}` the dollar sign is plain currency text and only `{{amount}}` is the
 * placeholder. This works because the strings use ordinary quotes; in backticks, `${` would start
 * a JavaScript expression. With a price of 99 and a discounted price of 79, `buyNow` reads "Køb
 * medlemskabet til $99/år nu for $79". The trailing spaces in `memberPerks` and `freeHours` keep
 * following text from running into them, so they must not be trimmed. `distanceTraveled` fixes the
 * unit as km, so the value must already be in kilometres. `confirmSubscribeAndRent` quotes the
 * label in `rentandsuscribe`, so the two must change together. Keys keep their exact spelling and
 * capitals, since lookup depends on them.
 */
export const components: Translation['components'] = {
  permissions: {
    location: {
      title: 'Adgang til lokation nødvendig',
      description:
        'Giv Velkaro adgang til din lokation i enhedens indstillinger for at fortsætte lejen.',
      openSettings: 'Åbn Indstillinger',
      androidStep1: "Tryk på 'Tilladelser' i appens indstillinger",
      androidStep2: "Vælg 'Lokation'",
      androidStep3: "Vælg 'Tillad altid'",
      deniedTitle: 'Adgang til lokation afvist',
      deniedDescription:
        'Giv venligst adgang til din lokation i indstillingerne for at fortsætte lejen ({{device}}).',
      blockedTitle: 'Adgang til lokation blokeret',
      blockedDescription:
        'Adgang til din lokation er blokeret. Tillad den venligst i enhedens indstillinger for at fortsætte.',
      limitedTitle: 'Begrænset adgang til lokation',
      limitedDescription:
        "Vi har brug for din lokation under hele lejen. Vælg venligst 'Altid' eller 'Tillad hele tiden'.",
      allow: 'Tillad',
      tryAgain: 'Prøv igen',
      updateSettings: 'Opdater indstillinger',
      continueWithLimited: 'Fortsæt med begrænset adgang',
      iosStep1: 'Åbn appen Indstillinger',
      iosStep2: "Vælg 'Velkaro'",
      iosStep3: "Vælg 'Lokation' og derefter 'Altid'",
      androidBackgroundInstructions:
        "Vælg 'Tillad hele tiden' for at følge din tur, mens appen er i baggrunden.",
    },
  },
  rentalCard: {
    endRental: 'Afslut leje',
  },
  bottomNav: {
    scan: 'Scan',
    home: 'Hjem',
    map: 'Kort',
    account: 'Konto',
  },
  auth: {
    signIn: {
      insertPhone: 'Indtast telefonnummer',
      smsCodeSent: 'Indtast venligst SMS-koden, som vi sendte til din mobil',
      smsCodeReSendIn: 'Send ny SMS-kode om',
      smsCodeReSend: 'Send ny SMS-kode',
      email: 'E-mail',
      password: 'Adgangskode',
      confirmPassword: 'Bekræft adgangskode',
      signUp: 'Opret konto',
      alreadyHaveAccount: 'Har du allerede en konto?',
      login: 'Log ind',
    },
  },
  button: {
    cancel: 'Annuller',
    continueSMS: 'Fortsæt med SMS',
    goBack: 'Gå tilbage',
    rateAndFinish: 'Bedøm & afslut',
    purchase: 'Køb',
    learnMore: 'Læs mere',
    buyNow: 'Køb nu',
    continue: 'Fortsæt',
    continueApple: 'Fortsæt med Apple',
    continueGoogle: 'Fortsæt med Google',
  },
  bottomHeader: {
    back: 'Tilbage',
    close: 'Luk',
  },
  cameraScanner: {
    lastRentalNotCharged: 'Du er ikke blevet opkrævet for din seneste leje',
    closed: 'Lukket',
    systemInHibernation: 'Systemet er i øjeblikket i dvale.',
    requestingPermission: 'Beder om kameratilladelse...',
    processingCode: 'Behandler koden...',
    cameraAccessRequired: 'Adgang til kameraet nødvendig',
    cameraAccessDescription:
      'Appen skal have adgang til kameraet, så du kan tage et billede eller en video.',
    cameraAccessDisabled:
      'Adgang til kameraet er slået fra. Slå den venligst til i Indstillinger for at fortsætte.',
    openSettings: 'Åbn Indstillinger',
    allowCameraAccess: 'Giv adgang til kameraet',
    scanNewKayak: 'Scan en ny kajak',
  },
  rentalDetailsLayout: {
    endingRental: 'Afslutter lejen',
    retry: 'Prøv igen',
    cancel: 'Annuller',
    noDamage: 'Ingen skader',
    reportDamage: 'Meld skade',
    continue: 'Fortsæt',
  },
  rental: {
    start: {
      rentandsuscribe: 'Lej & abonner',
      rent: 'Lej',
    },
    card: {
      active: 'Aktiv',
      completed: 'Afsluttet',
      duration: 'Varighed:',
      startTime: 'Starttid:',
      endTime: 'Sluttid:',
    },
    rating: {
      success: 'Bedømmelsen er opdateret',
      error: 'Bedømmelsen kunne ikke opdateres',
      rateAndFinish: 'Bedøm & afslut',
    },
    receipt: {
      thankYou: 'Tak!',
      activity: 'Aktivitet:',
      duration: 'Varighed:',
      usageSubtotal: 'Subtotal for brug:',
      tax: 'Moms:',
      voucher: 'Voucher:',
      rate: 'Takst:',
      MembershipDiscount: 'Medlemskab:',
      totalAmount: 'Samlet beløb:',
      startDate: 'Startdato:',
      endDate: 'Slutdato:',
      membershipPromo: {
        couldSave: 'Du kunne have sparet ${{amount}}',
        memberPerks: 'med medlemsfordelene: ',
        freeHours: '{{hours}} GRATIS timer. ',
        learnMore: 'Læs mere',
        bonusCredit: 'Gæstepas følger med som bonus',
        lastChance: 'Sidste chance for ${{amount}} RABAT på denne leje',
        applyTowards: 'Træk prisen for denne leje fra et 1-års medlemskab',
        purchaseConfirmed: 'Medlemskabet er købt. Du sparede ${{amount}}!',
        buyNow: 'Køb medlemskabet til ${{price}}/år nu for ${{discountedPrice}}',
      },
    },
    toast: {
      error: {
        unlocking: 'Hardware kunne ikke låses op',
        applyingVoucher: 'Voucheren kunne ikke anvendes',
        ending: 'Lejen kunne ikke afsluttes',
        uploadingPhoto: 'Billedet kunne ikke uploades',
      },
      success: {
        unlocked: 'Hardware låst op',
        voucherApplied: 'Voucher anvendt',
        voucherAppliedDesc: 'Din voucher er anvendt',
        rentalEnded: 'Lejen er afsluttet',
      },
    },
  },
  membershipInfo: {
    loadingMemberships: 'Indlæser medlemskaber...',
    membership: 'MEDLEMSKAB:',
    or: 'ELLER',
  },
  membershipInfoDisplay: {
    free2HoursGuestPass: '2 timer gratis + gæstepas',
  },
  receiptHeader: {
    thankYouIconLabel: 'Tak',
  },
  voucher: {
    enterVoucherCode: 'Indtast voucher- eller gavekode her',
    apply: 'Anvend',
  },
  damageReport: {
    toast: {
      endRental: {
        title: 'Tak, fordi du holder den næste bruger sikker',
        message: 'Din rapport hjælper os med at få kajakken til vedligeholdelse.',
      },
      startRental: {
        title: 'Vi beklager den beskadigede kajak',
        message: 'Tak, fordi du melder det og holder den næste lejer sikker.',
      },
    },
    camera: {
      confirmButton: 'Bekræft',
      retakeButton: 'Tag om',
      notePlaceholder: 'Beskriv skaden...',
      instructionText: 'Vend kajakken, og tag et billede af hele skroget.',
      confirmationText: 'Viser billedet hele skroget?',
      headerText: 'Tjek skroget',
    },
  },
  updatePrompt: {
    forceUpdate: {
      title: 'Opdatering påkrævet',
      description:
        'Opdater venligst til den nyeste version for at blive ved med at bruge Velkaro og få de nyeste funktioner og forbedringer.',
    },
    recommendedUpdate: {
      title: 'Opdatering tilgængelig',
      description: 'Opdater nu for at få de nyeste funktioner og forbedringer. Vil du fortsætte?',
    },
    buttons: {
      updateNow: 'Opdater nu',
      notNow: 'Ikke nu',
    },
  },
  rentalPhotoCapture: {
    requestingPermission: 'Beder om kameratilladelse...',
    permissionRequired: 'Der kræves kameratilladelse for at tage et billede.',
    grantPermission: 'Giv tilladelse',
    frameInstruction: 'Få hele kajakken og den låste lås med i rammen.',
    proofText: 'Billedet gemmes som bevis på det lejedes stand.',
    headerText: 'Tag et billede',
    buttons: {
      confirm: 'Bekræft',
      retake: 'Tag om',
    },
  },
  topHardwareMap: {
    currentLocation: 'Nuværende lokation',
    hardwareNumber: 'Hardware #{{number}}',
    routeStart: '{{name}} Start',
    routeEnd: '{{name}} Slut',
    routeInfoTitle: 'Ruteoplysninger',
    distanceTraveled: 'Tilbagelagt afstand: {{distance}} km',
    defaultRouteName: 'Rute {{number}}',
  },
  hardware: {
    bluetoothRequired: 'Bluetooth-tilladelse påkrævet',
    bluetoothRequiredMessage:
      'Denne leje kræver Bluetooth for at låse hardwaren op. Slå venligst Bluetooth-tilladelser til i enhedens indstillinger for at fortsætte.',
    goToSettings: 'Gå til Indstillinger',
    invalidPaymentMethod: 'Ugyldig betalingsmetode',
    selectValidPaymentMethod: 'Vælg venligst en gyldig betalingsmetode.',
    useDifferentCard: 'Brug et andet kort',
    selectPaymentMethod: 'Vælg betalingsmetode',
    currentlyInUse: 'I brug lige nu',
    membershipSelected: 'Medlemskab valgt.',
    confirmSubscribeAndRent: 'Bekræft med Lej & abonner.',
    failedToStartTracking:
      'Vi kunne ikke begynde at følge din lokation. Tjek venligst, at lokationstjenester er slået til, og prøv igen.',
  },
};
