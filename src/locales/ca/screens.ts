/*
 * Holds the Catalan text of the dashboard, the welcome tutorial, the profile page and the sign-up
 * and sign-in steps. Everything is a constant nested by screen and then by element, so a string is
 * reached by a path such as auth.verifySMS.title. Live values enter through double-brace markers,
 * which are the only variable parts of the text. The schema type is imported for compile-time
 * checking alone and leaves no import in the emitted JavaScript.
 */
import type { Translation } from '../schema';

/**
 * `living` and `lived` carry a count, so 3 gives "Actius (3)", while the `livingLoading` and
 * `livedLoading` versions omit it for when no number is known yet. The tutorials `kayak`, `bike`
 * and `door` share the same six step keys, but their sentences are not interchangeable:
 * "Retorna'l" agrees with the masculine caiac and "Retorna-la" with the feminine bicicleta. `door`
 * describes lawn games kept in a locker. The amount in `minimumCharge` is literal text, so nothing
 * can substitute it. Strings containing a Catalan apostrophe use double quotes to avoid escaping.
 */
export const screens: Translation['screens'] = {
  dashboard: {
    welcome: 'Et donem la benvinguda a Velkaro',
    pullToRefresh: 'Llisca cap avall per actualitzar els lloguers',
    scanQR: 'Escaneja un codi QR o mira el mapa',
    loadingMore: "Se n'estan carregant més...",
    living: 'Actius ({{count}})',
    lived: 'Acabats ({{count}})',
    livingLoading: 'Actius',
    livedLoading: 'Acabats',
    nothingHereYet: 'Encara no hi ha res aquí — comença el teu pròxim lloguer!',
    loadingRentals: "S'estan carregant els lloguers...",
  },
  welcome: {
    subtitle:
      'Comença amb els nostres tutorials breus i aprèn a llogar i fer servir els equips sense esforç.',
    kayak: {
      step1Title: 'Escaneja un codi QR',
      step1Description:
        'Escaneja un codi QR per veure els preus i segueix les instruccions pas a pas per llogar.',
      step2Title: 'Rema i gaudeix!',
      step2Description:
        "Cada lloguer inclou armilles salvavides, rem i caiac. Tot el que necessites per passar un bon dia a l'aigua.",
      step3Title: "Retorna'l i segueix el teu camí",
      step3Description:
        "Acaba el lloguer a l'aplicació i segueix les instruccions ràpides i senzilles per retornar el caiac. Sortir a l'aigua no havia estat mai tan fàcil!",
    },
    bike: {
      step1Title: 'Escaneja un codi QR',
      step1Description: 'Escaneja el codi QR de la bicicleta per veure els preus i com llogar-la.',
      step2Title: 'Pedala i gaudeix!',
      step2Description:
        '"Puja a una bicicleta i surt a fer un tomb pel camí, sense pensar en res més que en el trajecte que fas." - A.C.D.',
      step3Title: 'Retorna-la a qualsevol estació',
      step3Description:
        "Acaba el lloguer a l'aplicació en una estació i segueix les instruccions per tancar la bicicleta. Ara ja ets una persona experta en bicicletes compartides.",
    },
    door: {
      step1Title: 'Escaneja un codi QR',
      step1Description: 'Escaneja un codi QR per veure els preus i com començar a jugar.',
      step2Title: 'Gaudeix!',
      step2Description:
        "Els jocs de gespa són una manera fantàstica de fer que tota la família s'ho passi bé. Des d'una partida amistosa fins a una competició de debò.",
      step3Title: "Retorna-ho tot a l'armariet",
      step3Description:
        "Acaba el lloguer a l'aplicació i segueix les instruccions per retornar-ho tot a l'armariet. Lloguers fàcils, diversió sense fi!",
    },
  },
  profile: {
    paymentOptions: 'Opcions de pagament',
    memberships: 'Subscripcions',
    reportProblem: "Informa d'un problema",
    legal: 'Legal',
    logOut: 'Tanca la sessió',
    logOutTitle: 'Tanca la sessió',
    logOutMessage: 'Segur que vols tancar la sessió?',
    minimumCharge: 'Mínim 5 € per cada càrrec a la targeta de crèdit',
  },
  auth: {
    signUp: {
      phoneValidationError: 'Introdueix un número de telèfon vàlid',
      insertPhone: 'Introdueix el número de telèfon',
      continueSMS: 'Continua amb SMS',
      continueApple: 'Continua amb Apple',
      continueGoogle: 'Continua amb Google',
      termsAndPrivacy:
        'En continuar, acceptes les nostres Condicions del servei i la Política de privadesa.',
    },
    signIn: {
      insertPhone: 'Introdueix el número de telèfon',
    },
    verifySMS: {
      title: 'Verifica el teu número de telèfon',
      description: 'Hem enviat un codi de verificació al {{phone}}',
      resend: 'Torna a enviar el codi',
      continue: 'Continua',
    },
    signUpInfo: {
      firstName: 'Nom',
      firstNamePlaceholder: 'Introdueix el teu nom',
      lastName: 'Cognom',
      lastNamePlaceholder: 'Introdueix el teu cognom',
      emailAddress: 'Adreça electrònica',
      emailPlaceholder: 'Introdueix la teva adreça electrònica',
      continue: 'Continua',
    },
  },
};
