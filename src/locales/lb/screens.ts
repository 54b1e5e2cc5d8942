/*
 * Provides the Luxembourgish text for the main screens: the rental list, the introductory guides,
 * the profile and the phone sign-in. It is a static object grouped by screen, and the sign-in
 * group is split further by stage, from entering a number through the SMS code to personal
 * details. Screens read the strings by key, and tokens in double braces are left for the reader to
 * fill in.
 */
import type { Translation } from '../schema';

/**
 * The living and lived labels take {{count}}, while livingLoading and livedLoading leave it out so
 * a tab can be labelled before its number is known: count 3 gives "Aktiv (3)", the loading form
 * just "Aktiv". The kayak, bike and door guides share the same six step keys, so one layout can
 * show any of them; door carries the lawn game text. The bike quotation contains both double
 * quotes and an apostrophe, which is why its apostrophe is escaped. The $10 in minimumCharge is
 * literal text and must be edited by hand in each language if the amount changes.
 */
export const screens: Translation['screens'] = {
  dashboard: {
    welcome: 'Wëllkomm bei Velkaro',
    pullToRefresh: "No ënnen zéien, fir d'Locatiounen z'aktualiséieren",
    scanQR: 'Scannt e QR-Code, fir unzefänken',
    loadingMore: 'Et gëtt méi gelueden...',
    living: 'Aktiv ({{count}})',
    lived: 'Ofgeschloss ({{count}})',
    livingLoading: 'Aktiv',
    livedLoading: 'Ofgeschloss',
    nothingHereYet: 'Hei ass nach näischt — fänkt Är nächst Locatioun un!',
    loadingRentals: 'Locatioune gi gelueden...',
  },
  welcome: {
    subtitle:
      'Fänkt mat eise kuerzen Uleedungen un a léiert, eist Material ouni Méi ze lounen an ze benotzen.',
    kayak: {
      step1Title: 'E QR-Code scannen',
      step1Description:
        "Scannt e QR-Code fir d'Präisser a follegt den Uweisunge Schrëtt fir Schrëtt, fir ze lounen.",
      step2Title: 'Paddelen a Spaass hunn!',
      step2Description:
        'All Locatioun enthält Schwammwesten, e Paddel an e Kajak. Alles, wat Dir fir e flotten Dag um Waasser braucht.',
      step3Title: 'Zréckginn a weidergoen',
      step3Description:
        "Schléisst d'Locatioun an der App of a follegt de kuerzen, einfachen Uweisungen, fir Äre Kajak zréckzeginn. Et war nach ni sou einfach, op d'Waasser ze kommen!",
    },
    bike: {
      step1Title: 'E QR-Code scannen',
      step1Description: "Scannt e QR-Code um Vëlo fir d'Präisser a fir ze gesinn, wéi Dir lount.",
      step2Title: 'Fueren a Spaass hunn!',
      step2Description:
        '"Klammt einfach op e Vëlo a maacht eng Ronn laanscht d\'Strooss, ouni un eppes aneschters ze denken ewéi un de Wee, deen Dir fuert." - A.C.D.',
      step3Title: 'Op all Statioun zréckginn',
      step3Description:
        "Schléisst d'Locatioun an der App op enger Statioun of a follegt den Uweisunge fir zouzespären. Elo sidd Dir en Expert fir Vëloen ze deelen.",
    },
    door: {
      step1Title: 'E QR-Code scannen',
      step1Description:
        "Scannt e QR-Code fir d'Präisser a fir ze gesinn, wéi Dir ufänkt ze spillen.",
      step2Title: 'Vill Spaass!',
      step2Description:
        "Gaardespiller sinn eng flott Manéier fir d'ganz Famill, Spaass ze hunn. Vun engem frëndschaftleche Match bis zum richtege Wettkampf.",
      step3Title: 'Alles an de Spind zréckleeën',
      step3Description:
        "Schléisst d'Locatioun an der App of a follegt den Uweisungen, fir alles an de Spind zréckzeleeën. Einfach lounen, onendleche Spaass!",
    },
  },
  profile: {
    paymentOptions: 'Bezueloptiounen',
    memberships: 'Memberschaften',
    reportProblem: 'Problem mellen',
    legal: 'Rechtleches',
    logOut: 'Ausloggen',
    logOutTitle: 'Ausloggen',
    logOutMessage: 'Sidd Dir sécher, datt Dir Iech auslogge wëllt?',
    minimumCharge: 'Mindestens $10 pro Kreditkaarte-Bezuelung',
  },
  auth: {
    signUp: {
      phoneValidationError: 'Gitt w.e.g. eng gülteg Telefonsnummer an',
      insertPhone: 'Telefonsnummer aginn',
      continueSMS: 'Mat SMS weider',
      continueApple: 'Mat Apple weider',
      continueGoogle: 'Mat Google weider',
      termsAndPrivacy:
        'Andeems Dir weidermaacht, acceptéiert Dir eis Notzungsbedéngungen an eis Dateschutzrichtlinn.',
    },
    signIn: {
      insertPhone: 'Telefonsnummer aginn',
    },
    verifySMS: {
      title: 'Bestätegt Är Telefonsnummer',
      description: 'Mir hunn e Bestätegungscode un {{phone}} geschéckt',
      resend: 'Code nei schécken',
      continue: 'Weider',
    },
    signUpInfo: {
      firstName: 'Virnumm',
      firstNamePlaceholder: 'Gitt Äre Virnumm an',
      lastName: 'Familljennumm',
      lastNamePlaceholder: 'Gitt Äre Familljennumm an',
      emailAddress: 'E-Mail-Adress',
      emailPlaceholder: 'Gitt Är E-Mail-Adress an',
      continue: 'Weider',
    },
  },
};
