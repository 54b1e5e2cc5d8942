/*
 * Gives the Corsican wording for the rental dashboard, the three-step tutorials, the profile page
 * and phone sign-in. The strings sit in nested plain objects with no logic between them, and
 * callers address them by path. Because the object is typed as the schema's `screens` section,
 * keys stay in the schema's spelling and only the values are translated. The type import
 * disappears on compilation, so loading this module does not load the schema.
 */
import type { Translation } from '../schema';

/**
 * Corsican elides often, as in "l'affitti" and "nant'à", so many values use double quotes. The
 * bike `step2Description` contains both a quotation in double quotes and two apostrophes, so it
 * keeps single quotes outside and escapes each apostrophe; dropping a backslash would end the
 * string early and break parsing. Placeholder names must stay as written: a count of 2 turns
 * `lived` into "Compii (2)", whereas a translated name would no longer match the value passed in.
 * The confirmation in `logOutMessage` is a full question, while `logOut` and `logOutTitle` are
 * short labels.
 */
export const screens: Translation['screens'] = {
  dashboard: {
    welcome: 'Benvenutu in Velkaro',
    pullToRefresh: "Tira in ghjò per attualizà l'affitti",
    scanQR: 'Scansiona un codice QR per principià',
    loadingMore: "Caricamentu d'altri...",
    living: 'Attivi ({{count}})',
    lived: 'Compii ({{count}})',
    livingLoading: 'Attivi',
    livedLoading: 'Compii',
    nothingHereYet: 'Ancu nunda quì — principia u to prossimu affittu!',
    loadingRentals: "Caricamentu di l'affitti...",
  },
  welcome: {
    subtitle:
      'Principia cù e nostre guide corte per amparà à affittà è aduprà u nostru materiale senza sforzu.',
    kayak: {
      step1Title: 'Scansiona un codice QR',
      step1Description:
        "Scansiona un codice QR per vede i prezzi è seguita l'istruzzioni passu à passu per affittà.",
      step2Title: 'Pagaia è divertisciti!',
      step2Description:
        "Ogni affittu cumprende giubbetti di salvamentu, pagaia è kayak. Tuttu ciò chì ci vole per una bella ghjurnata nant'à l'acqua.",
      step3Title: 'Rendi è ripiglia a to strada',
      step3Description:
        "Finisci l'affittu in l'applicazione è seguita l'istruzzioni corte è faciule per rende u to kayak. Esce nant'à l'acqua ùn hè mai statu cusì faciule!",
    },
    bike: {
      step1Title: 'Scansiona un codice QR',
      step1Description:
        "Scansiona un codice QR nant'à a bicicletta per vede i prezzi è cumu affittà.",
      step2Title: 'Pedala è divertisciti!',
      step2Description:
        '"Munta solu nant\'à una bicicletta è esci à fà un giru in strada, senza pensà à nunda fora di u viaghju ch\'è tù faci." — A.C.D.',
      step3Title: 'Rendi in ogni stazione',
      step3Description:
        "Finisci l'affittu in l'applicazione in una stazione è seguita l'istruzzioni per chjude. Avà sì un spertu di e biciclette spartute.",
    },
    door: {
      step1Title: 'Scansiona un codice QR',
      step1Description: 'Scansiona un codice QR per vede i prezzi è cumu principià à ghjucà.',
      step2Title: 'Divertisciti!',
      step2Description:
        'I ghjochi di pratu sò un bellu modu per fà divertisce tutta a famiglia. Da una partita trà amichi à a cumpetizione.',
      step3Title: "Rimetti tuttu in l'armariu",
      step3Description:
        "Finisci l'affittu in l'applicazione è seguita l'istruzzioni per rimette tuttu in l'armariu. Affitti faciuli, piacè senza fine!",
    },
  },
  profile: {
    paymentOptions: 'Opzioni di pagamentu',
    memberships: 'Abbunamenti',
    reportProblem: 'Signalà un prublema',
    legal: 'Infurmazione legale',
    logOut: 'Scunnette si',
    logOutTitle: 'Scunnessione',
    logOutMessage: 'Sì sicuru di vulè scunnette ti?',
    minimumCharge: 'Minimu $10 per ogni pagamentu cù a carta di creditu',
  },
  auth: {
    signUp: {
      phoneValidationError: 'Per piacè, entre un numeru di telefunu validu',
      insertPhone: 'Entre u numeru di telefunu',
      continueSMS: 'Cuntinuà cù SMS',
      continueApple: 'Cuntinuà cù Apple',
      continueGoogle: 'Cuntinuà cù Google',
      termsAndPrivacy:
        'Cuntinuendu, accetti e nostre Cundizioni di serviziu è a nostra Pulitica di cunfidenzialità.',
    },
    signIn: {
      insertPhone: 'Entre u numeru di telefunu',
    },
    verifySMS: {
      title: 'Verifica u to numeru di telefunu',
      description: 'Avemu mandatu un codice di verificazione à {{phone}}',
      resend: 'Rimandà u codice',
      continue: 'Cuntinuà',
    },
    signUpInfo: {
      firstName: 'Nome',
      firstNamePlaceholder: 'Entre u to nome',
      lastName: 'Casata',
      lastNamePlaceholder: 'Entre a to casata',
      emailAddress: 'Indirizzu elettronicu',
      emailPlaceholder: 'Entre u to indirizzu elettronicu',
      continue: 'Cuntinuà',
    },
  },
};
