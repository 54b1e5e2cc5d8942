/*
 * Provides the Dutch wording for shared interface parts: permission prompts, navigation, scanner,
 * rental cards and receipts, damage reports, update prompts and the hardware map. The texts are
 * grouped by the part that shows them, then by state or outcome, such as toast.error against
 * toast.success. Groups repeat some labels instead of sharing a constant, so one phrase may need
 * editing in several places. The eight rental.toast messages, for example, also appear word for
 * word in the Dutch endRental texts. Changing variable parts are left as double-brace markers for
 * the caller's values.
 */
import type { Translation } from '../schema';

/**
 * In ${{amount}} the dollar sign is literal text before a marker, so amount 20 gives "$20"; these
 * strings must stay in ordinary quotes, because backticks would turn ${ into a JavaScript
 * expression. The trailing spaces in memberPerks and freeHours are part of the values and keep
 * words apart when fragments are placed side by side. Some texts quote others:
 * confirmSubscribeAndRent names the label held in rental.start.rentandsuscribe, so change both
 * together. distanceTraveled has "km" built in, so its value must already be in kilometres. Keys
 * are case-sensitive, including MembershipDiscount and rentandsuscribe.
 */
export const components: Translation['components'] = {
  permissions: {
    location: {
      title: 'Toegang tot locatie nodig',
      description:
        'Geef Velkaro toegang tot uw locatie in de instellingen van uw apparaat om de huur voort te zetten.',
      openSettings: 'Open Instellingen',
      androidStep1: "Tik op 'Rechten' in de app-instellingen",
      androidStep2: "Selecteer 'Locatie'",
      androidStep3: "Kies 'Altijd toestaan'",
      deniedTitle: 'Toegang tot locatie geweigerd',
      deniedDescription:
        'Geef toegang tot uw locatie in de instellingen om de huur van uw {{device}} voort te zetten.',
      blockedTitle: 'Toegang tot locatie geblokkeerd',
      blockedDescription:
        'De toegang tot uw locatie is geblokkeerd. Sta deze toe in de instellingen van uw apparaat om door te gaan.',
      limitedTitle: 'Beperkte toegang tot locatie',
      limitedDescription:
        "We hebben uw locatie nodig zolang u huurt. Kies 'Altijd' of 'Altijd toestaan'.",
      allow: 'Toestaan',
      tryAgain: 'Probeer opnieuw',
      updateSettings: 'Instellingen wijzigen',
      continueWithLimited: 'Doorgaan met beperkte toegang',
      iosStep1: 'Open de app Instellingen',
      iosStep2: "Selecteer 'Velkaro'",
      iosStep3: "Selecteer 'Locatie' en kies 'Altijd'",
      androidBackgroundInstructions:
        "Kies 'Altijd toestaan' om uw rit te volgen terwijl de app op de achtergrond draait.",
    },
  },
  rentalCard: {
    endRental: 'Huur beëindigen',
  },
  bottomNav: {
    scan: 'Scannen',
    home: 'Home',
    map: 'Kaart',
    account: 'Account',
  },
  auth: {
    signIn: {
      insertPhone: 'Uw telefoonnummer',
      smsCodeSent: 'Voer de SMS-code in die we naar uw mobiel hebben gestuurd',
      smsCodeReSendIn: 'SMS-code opnieuw sturen over',
      smsCodeReSend: 'SMS-code opnieuw sturen',
      email: 'E-mail',
      password: 'Wachtwoord',
      confirmPassword: 'Bevestig wachtwoord',
      signUp: 'Registreren',
      alreadyHaveAccount: 'Hebt u al een account?',
      login: 'Inloggen',
    },
  },
  button: {
    cancel: 'Annuleren',
    continueSMS: 'Doorgaan met SMS',
    goBack: 'Ga terug',
    rateAndFinish: 'Beoordeel en klaar',
    purchase: 'Kopen',
    learnMore: 'Meer informatie',
    buyNow: 'Nu kopen',
    continue: 'Doorgaan',
    continueApple: 'Doorgaan met Apple',
    continueGoogle: 'Doorgaan met Google',
  },
  bottomHeader: {
    back: 'Terug',
    close: 'Sluiten',
  },
  cameraScanner: {
    lastRentalNotCharged: 'Voor uw laatste huur zijn geen kosten berekend',
    closed: 'Gesloten',
    systemInHibernation: 'Het systeem staat momenteel in de slaapstand.',
    requestingPermission: 'Cameratoestemming vragen...',
    processingCode: 'Code verwerken...',
    cameraAccessRequired: 'Cameratoegang nodig',
    cameraAccessDescription:
      'De app heeft toegang tot uw camera nodig om een foto of video te kunnen maken.',
    cameraAccessDisabled:
      'De cameratoegang is uitgeschakeld. Schakel deze in bij Instellingen om door te gaan.',
    openSettings: 'Open Instellingen',
    allowCameraAccess: 'Cameratoegang toestaan',
    scanNewKayak: 'Scan een andere kajak',
  },
  rentalDetailsLayout: {
    endingRental: 'Huur wordt beëindigd',
    retry: 'Opnieuw proberen',
    cancel: 'Annuleren',
    noDamage: 'Geen schade',
    reportDamage: 'Schade melden',
    continue: 'Doorgaan',
  },
  rental: {
    start: {
      rentandsuscribe: 'Huren en abonneren',
      rent: 'Huren',
    },
    card: {
      active: 'Actief',
      completed: 'Afgerond',
      duration: 'Duur:',
      startTime: 'Begintijd:',
      endTime: 'Eindtijd:',
    },
    rating: {
      success: 'Beoordeling bijgewerkt',
      error: 'Beoordeling bijwerken is mislukt',
      rateAndFinish: 'Beoordeel en klaar',
    },
    receipt: {
      thankYou: 'Bedankt!',
      activity: 'Activiteit:',
      duration: 'Duur:',
      usageSubtotal: 'Subtotaal gebruik:',
      tax: 'Belasting:',
      voucher: 'Voucher:',
      rate: 'Tarief:',
      MembershipDiscount: 'Lidmaatschap:',
      totalAmount: 'Totaalbedrag:',
      startDate: 'Begindatum:',
      endDate: 'Einddatum:',
      membershipPromo: {
        couldSave: 'U had ${{amount}} kunnen besparen',
        memberPerks: 'met de voordelen van het lidmaatschap: ',
        freeHours: '{{hours}} uur GRATIS. ',
        learnMore: 'Meer informatie',
        bonusCredit: 'Inclusief gratis gastenpas',
        lastChance: 'Laatste kans op ${{amount}} KORTING op deze huur',
        applyTowards: 'Verreken de kosten van deze huur met een 1-jarig lidmaatschap',
        purchaseConfirmed: 'Lidmaatschap gekocht. U hebt ${{amount}} bespaard!',
        buyNow: 'Koop nu het lidmaatschap van ${{price}}/jaar voor ${{discountedPrice}}',
      },
    },
    toast: {
      error: {
        unlocking: 'Hardware ontgrendelen is mislukt',
        applyingVoucher: 'Fout bij het toepassen van de voucher',
        ending: 'Fout bij het beëindigen van de huur',
        uploadingPhoto: 'Fout bij het uploaden van de foto',
      },
      success: {
        unlocked: 'Hardware ontgrendeld',
        voucherApplied: 'Voucher toegepast',
        voucherAppliedDesc: 'Uw voucher is toegepast',
        rentalEnded: 'Huur beëindigd',
      },
    },
  },
  membershipInfo: {
    loadingMemberships: 'Lidmaatschappen laden...',
    membership: 'LIDMAATSCHAP:',
    or: 'OF',
  },
  membershipInfoDisplay: {
    free2HoursGuestPass: '2 uur gratis + gastenpas',
  },
  receiptHeader: {
    thankYouIconLabel: 'Bedankt',
  },
  voucher: {
    enterVoucherCode: 'Voer hier uw voucher- of cadeaucode in',
    apply: 'Toepassen',
  },
  damageReport: {
    toast: {
      endRental: {
        title: 'Bedankt dat u aan de volgende huurder denkt',
        message: 'Dankzij uw melding kunnen we deze kajak laten onderhouden.',
      },
      startRental: {
        title: 'Het spijt ons van de beschadigde kajak',
        message: 'Bedankt voor uw melding. Zo is de volgende huurder veilig op pad.',
      },
    },
    camera: {
      confirmButton: 'Bevestigen',
      retakeButton: 'Opnieuw',
      notePlaceholder: 'Beschrijf de schade...',
      instructionText: 'Draai de kajak om en fotografeer de hele romp.',
      confirmationText: 'Is de hele romp op de foto te zien?',
      headerText: 'Controleer de romp',
    },
  },
  updatePrompt: {
    forceUpdate: {
      title: 'Update vereist',
      description:
        'Installeer de nieuwste versie om Velkaro te blijven gebruiken en van de nieuwste functies en verbeteringen te profiteren.',
    },
    recommendedUpdate: {
      title: 'Update beschikbaar',
      description:
        'Installeer nu de update voor de nieuwste functies en verbeteringen. Wilt u doorgaan?',
    },
    buttons: {
      updateNow: 'Nu updaten',
      notNow: 'Niet nu',
    },
  },
  rentalPhotoCapture: {
    requestingPermission: 'Cameratoestemming vragen...',
    permissionRequired: 'Er is cameratoestemming nodig om een foto te maken.',
    grantPermission: 'Toestemming geven',
    frameInstruction: 'Breng de hele kajak en het gesloten slot in beeld.',
    proofText: 'Deze foto wordt bewaard als bewijs van de staat van het artikel.',
    headerText: 'Maak een foto',
    buttons: {
      confirm: 'Bevestigen',
      retake: 'Opnieuw',
    },
  },
  topHardwareMap: {
    currentLocation: 'Huidige locatie',
    hardwareNumber: 'Hardware #{{number}}',
    routeStart: '{{name}} Start',
    routeEnd: '{{name}} Einde',
    routeInfoTitle: 'Route-informatie',
    distanceTraveled: 'Afgelegde afstand: {{distance}} km',
    defaultRouteName: 'Route {{number}}',
  },
  hardware: {
    bluetoothRequired: 'Bluetooth-toestemming nodig',
    bluetoothRequiredMessage:
      'Voor deze huur is Bluetooth nodig om de hardware te ontgrendelen. Schakel de Bluetooth-rechten in bij de instellingen van uw apparaat om door te gaan.',
    goToSettings: 'Naar Instellingen',
    invalidPaymentMethod: 'Ongeldige betaalmethode',
    selectValidPaymentMethod: 'Selecteer een geldige betaalmethode.',
    useDifferentCard: 'Andere kaart gebruiken',
    selectPaymentMethod: 'Kies een betaalmethode',
    currentlyInUse: 'Momenteel in gebruik',
    membershipSelected: 'Lidmaatschap geselecteerd.',
    confirmSubscribeAndRent: 'Bevestig met Huren en abonneren.',
    failedToStartTracking:
      'Het volgen van uw locatie kon niet starten. Controleer of locatievoorzieningen zijn ingeschakeld en probeer het opnieuw.',
  },
};
