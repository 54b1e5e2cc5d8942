/*
 * Supplies the Dutch text for the dashboard, the welcome tour, the profile page and the sign-up
 * and sign-in screens of a rental app, as one constant object. The leaves are plain strings
 * grouped by screen, so a text is reached by its key path, such as auth.verifySMS.title. Nothing
 * runs here beyond building the object when the module loads, so there is no changing state and no
 * call order to respect. Values known only at run time enter through double-brace markers, which
 * the code that displays a string has to fill in. The schema import is type-only, so it disappears
 * on compilation and serves purely to check the shape.
 */
import type { Translation } from '../schema';

/**
 * The annotation ties this literal to the schema, so a misspelled key is reported at compile time
 * instead of showing up as absent text on a screen. Marker names must survive translation
 * unchanged: with a count of 3, living reads "Actief (3)", while a renamed marker would receive no
 * value. livingLoading and livedLoading carry the same labels without a marker, so they can be
 * shown while no count is known. The kayak, bike and door tours use the same six step keys, which
 * lets one piece of display code serve all three. The reader is addressed formally with "u" and
 * "uw"; new text should match.
 */
export const screens: Translation['screens'] = {
  dashboard: {
    welcome: 'Welkom bij Velkaro',
    pullToRefresh: 'Trek omlaag om het overzicht te vernieuwen',
    scanQR: 'Scan een QR-code om te beginnen',
    loadingMore: 'Bezig met laden...',
    living: 'Actief ({{count}})',
    lived: 'Afgerond ({{count}})',
    livingLoading: 'Actief',
    livedLoading: 'Afgerond',
    nothingHereYet: 'Hier is nog niets — start uw volgende huur!',
    loadingRentals: 'Uw huur laden...',
  },
  welcome: {
    subtitle: 'Begin met onze korte uitleg en ontdek hoe u moeiteloos huurt en geniet.',
    kayak: {
      step1Title: 'Scan een QR-code',
      step1Description: 'Scan een QR-code voor de prijzen en volg de stappen om te huren.',
      step2Title: 'Peddel en geniet!',
      step2Description:
        'Bij elke huur krijgt u zwemvesten, een peddel en een kajak. Alles voor een heerlijke dag op het water.',
      step3Title: 'Inleveren en klaar',
      step3Description:
        'Beëindig de huur in de app en volg de korte, eenvoudige stappen om uw kajak in te leveren. Het water op gaan was nog nooit zo makkelijk!',
    },
    bike: {
      step1Title: 'Scan een QR-code',
      step1Description: 'Scan de QR-code op de fiets voor de prijzen en om te huren.',
      step2Title: 'Fiets en geniet!',
      step2Description:
        '"Stap gewoon op de fiets en maak een ritje over de weg, zonder aan iets anders te denken dan aan de rit die u maakt." - A.C.D.',
      step3Title: 'Lever in bij elk station',
      step3Description:
        'Beëindig de huur in de app bij een station en volg de stappen om de fiets op slot te zetten. U bent nu een kenner van deelfietsen.',
    },
    door: {
      step1Title: 'Scan een QR-code',
      step1Description: 'Scan een QR-code voor de prijzen en om te gaan spelen.',
      step2Title: 'Veel plezier!',
      step2Description:
        'Tuinspellen zijn leuk voor het hele gezin. Van een gezellig potje tot een felle wedstrijd.',
      step3Title: 'Leg alles terug in de kluis',
      step3Description:
        'Beëindig de huur in de app en volg de stappen om alles terug in de kluis te leggen. Makkelijk huren, eindeloos plezier!',
    },
  },
  profile: {
    paymentOptions: 'Betaalopties',
    memberships: 'Lidmaatschappen',
    reportProblem: 'Probleem melden',
    legal: 'Juridisch',
    logOut: 'Uitloggen',
    logOutTitle: 'Uitloggen',
    logOutMessage: 'Weet u zeker dat u wilt uitloggen?',
    minimumCharge: 'Minimaal $10 per creditcardbetaling',
  },
  auth: {
    signUp: {
      phoneValidationError: 'Voer een geldig telefoonnummer in',
      insertPhone: 'Voer uw telefoonnummer in',
      continueSMS: 'Doorgaan met SMS',
      continueApple: 'Doorgaan met Apple',
      continueGoogle: 'Doorgaan met Google',
      termsAndPrivacy:
        'Door verder te gaan, gaat u akkoord met onze servicevoorwaarden en ons privacybeleid.',
    },
    signIn: {
      insertPhone: 'Voer uw telefoonnummer in',
    },
    verifySMS: {
      title: 'Verifieer uw telefoonnummer',
      description: 'We hebben een verificatiecode gestuurd naar {{phone}}',
      resend: 'Code opnieuw sturen',
      continue: 'Doorgaan',
    },
    signUpInfo: {
      firstName: 'Voornaam',
      firstNamePlaceholder: 'Voer uw voornaam in',
      lastName: 'Achternaam',
      lastNamePlaceholder: 'Voer uw achternaam in',
      emailAddress: 'E-mailadres',
      emailPlaceholder: 'Voer uw e-mailadres in',
      continue: 'Doorgaan',
    },
  },
};
