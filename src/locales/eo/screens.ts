/*
 * Holds the Esperanto text for four areas of the app: the rental dashboard, the welcome tutorials,
 * the profile page and the sign-up and sign-in forms. Strings are grouped by screen and then by
 * purpose, so a screen reads its own branch and needs nothing from the others. Most entries are
 * finished text, while the dashboard tab counts and the SMS confirmation line carry a slot to be
 * filled at display time. Nothing here runs or changes after loading.
 */
import type { Translation } from '../schema';

/**
 * The dashboard tabs come in pairs: `living` and `lived` need a count, so 3 gives "Aktivaj (3)",
 * while `livingLoading` and `livedLoading` carry the same words without brackets for when no
 * number exists yet. Under `welcome`, `kayak`, `bike` and `door` share the same six keys, a title
 * and a description for steps 1 to 3, so one layout can serve them if a new step is added to each.
 * The `door` texts describe lawn games kept in a locker. `minimumCharge` has its amount and
 * currency written into the sentence, so a changed minimum means editing the text.
 */
export const screens: Translation['screens'] = {
  dashboard: {
    welcome: 'Bonvenon al Velkaro',
    pullToRefresh: 'Tiru malsupren por refreŝigi la luojn',
    scanQR: 'Skanu QR-kodon por komenci',
    loadingMore: 'Ŝargado de pliaj...',
    living: 'Aktivaj ({{count}})',
    lived: 'Finitaj ({{count}})',
    livingLoading: 'Aktivaj',
    livedLoading: 'Finitaj',
    nothingHereYet: 'Ankoraŭ nenio ĉi tie — komencu vian sekvan luon!',
    loadingRentals: 'Ŝargado de luoj...',
  },
  welcome: {
    subtitle:
      'Komencu per niaj mallongaj lerniloj kaj lernu, kiel facile lui kaj ĝui niajn ekipaĵojn.',
    kayak: {
      step1Title: 'Skanu QR-kodon',
      step1Description:
        'Skanu QR-kodon por vidi la prezojn kaj sekvu la instrukciojn paŝon post paŝo por lui.',
      step2Title: 'Padelu kaj amuziĝu!',
      step2Description:
        'Ĉiu luo inkluzivas savveŝtojn, padelon kaj kajakon. Ĉio, kion vi bezonas por agrabla tago sur la akvo.',
      step3Title: 'Redonu kaj daŭrigu vian vojon',
      step3Description:
        'Finu la luon en la aplikaĵo kaj sekvu la rapidajn kaj facilajn instrukciojn por redoni vian kajakon. Neniam estis pli facile iri sur la akvon!',
    },
    bike: {
      step1Title: 'Skanu QR-kodon',
      step1Description: 'Skanu QR-kodon sur la biciklo por vidi la prezojn kaj kiel lui.',
      step2Title: 'Veturu kaj amuziĝu!',
      step2Description:
        '"Simple eksidu sur biciklo kaj ekveturu laŭ la vojo, pensante pri nenio krom via veturo." - Arthur Conan Doyle',
      step3Title: 'Redonu ĉe iu ajn stacio',
      step3Description:
        'Finu la luon en la aplikaĵo ĉe stacio kaj sekvu la instrukciojn por ŝlosi. Nun vi estas spertulo pri komunaj bicikloj.',
    },
    door: {
      step1Title: 'Skanu QR-kodon',
      step1Description: 'Skanu QR-kodon por vidi la prezojn kaj kiel ekludi.',
      step2Title: 'Amuziĝu!',
      step2Description:
        'Gazonludoj bonege amuzas la tutan familion, ĉu en amika matĉo, ĉu en serioza konkurso.',
      step3Title: 'Redonu la tutan enhavon en la ŝrankon',
      step3Description:
        'Finu la luon en la aplikaĵo sekvante ĝiajn instrukciojn por redoni la tutan enhavon en la ŝrankon. Facila luo, senfina amuzo!',
    },
  },
  profile: {
    paymentOptions: 'Pagmanieroj',
    memberships: 'Membrecoj',
    reportProblem: 'Raporti problemon',
    legal: 'Juraj informoj',
    logOut: 'Elsaluti',
    logOutTitle: 'Elsaluti',
    logOutMessage: 'Ĉu vi certe volas elsaluti?',
    minimumCharge: 'Minimume 5 € por ĉiu pago per kreditkarto',
  },
  auth: {
    signUp: {
      phoneValidationError: 'Bonvolu entajpi validan telefonnumeron',
      insertPhone: 'Telefonnumero',
      continueSMS: 'Daŭrigi per SMS',
      continueApple: 'Daŭrigi per Apple',
      continueGoogle: 'Daŭrigi per Google',
      termsAndPrivacy: 'Daŭrigante vi konsentas kun niaj Uzkondiĉoj kaj Privateca Politiko.',
    },
    signIn: {
      insertPhone: 'Telefonnumero',
    },
    verifySMS: {
      title: 'Konfirmu vian telefonnumeron',
      description: 'Ni sendis konfirmkodon al {{phone}}',
      resend: 'Resendi kodon',
      continue: 'Daŭrigi',
    },
    signUpInfo: {
      firstName: 'Persona nomo',
      firstNamePlaceholder: 'Entajpu vian personan nomon',
      lastName: 'Familia nomo',
      lastNamePlaceholder: 'Entajpu vian familian nomon',
      emailAddress: 'Retpoŝtadreso',
      emailPlaceholder: 'Entajpu vian retpoŝtadreson',
      continue: 'Daŭrigi',
    },
  },
};
