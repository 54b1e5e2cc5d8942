/*
 * Supplies the Basque text for whole screens: the rental dashboard, the welcome guides, the
 * profile page and the phone sign-up flow. The object has the same key structure as its Estonian
 * counterpart because both are typed by the same schema entry, so a key path that works in one
 * language works in the other. It holds no logic, and values such as a count or a phone number are
 * filled into the double-brace placeholders by whatever displays the text.
 */
import type { Translation } from '../schema';

/**
 * Placeholder names must stay exactly as they are in the other language, because the caller passes
 * one set of values whatever the locale; only the words around them may move. In
 * verifySMS.description the Basque case ending sits on the noun after {{phone}}, so the number
 * itself needs no suffix. With count 0, lived becomes 'Amaituta (0)', and livedLoading drops the
 * brackets altogether. The logout texts work as a set: logOut is the action, while logOutTitle and
 * logOutMessage word the confirmation. Some sign-in labels, such as insertPhone, also exist in the
 * Basque components, so keep the wording in step.
 */
export const screens: Translation['screens'] = {
  dashboard: {
    welcome: 'Ongi etorri Velkarora',
    pullToRefresh: 'Tiratu behera alokairuak freskatzeko',
    scanQR: 'Eskaneatu QR kode bat hasteko',
    loadingMore: 'Gehiago kargatzen...',
    living: 'Aktibo ({{count}})',
    lived: 'Amaituta ({{count}})',
    livingLoading: 'Aktibo',
    livedLoading: 'Amaituta',
    nothingHereYet: 'Oraindik ez dago ezer hemen — hasi zure hurrengo alokairua!',
    loadingRentals: 'Alokairuak kargatzen...',
  },
  welcome: {
    subtitle:
      'Hasi gure tutorial laburrekin eta ikasi gure ekipoak erraz alokatzen eta erabiltzen.',
    kayak: {
      step1Title: 'Eskaneatu QR kode bat',
      step1Description:
        'Eskaneatu QR kode bat prezioak ikusteko, eta jarraitu alokatzeko argibideei urratsez urrats.',
      step2Title: 'Arraun egin eta gozatu!',
      step2Description:
        'Alokairu bakoitzak salbamendu-txalekoak, arrauna eta kayaka ditu. Uretan egun polita pasatzeko behar duzun guztia.',
      step3Title: 'Itzuli eta jarraitu zure bidea',
      step3Description:
        'Amaitu alokairua aplikazioan eta jarraitu argibide labur eta errazei kayaka itzultzeko. Uretara ateratzea ez da inoiz hain erraza izan!',
    },
    bike: {
      step1Title: 'Eskaneatu QR kode bat',
      step1Description: 'Eskaneatu bizikletaren QR kodea prezioak eta alokatzeko modua ikusteko.',
      step2Title: 'Pedalei eragin eta gozatu!',
      step2Description:
        '"Igo bizikletara eta atera errepidean behera buelta bat ematera, egiten ari zaren ibilaldiaz beste ezertan pentsatu gabe." - A.C.D.',
      step3Title: 'Itzuli edozein geltokitan',
      step3Description:
        'Amaitu alokairua aplikazioan geltoki batean eta jarraitu ixteko argibideei. Orain bizikleta partekatuetan aditua zara.',
    },
    door: {
      step1Title: 'Eskaneatu QR kode bat',
      step1Description: 'Eskaneatu QR kode bat prezioak eta jolasten hasteko modua ikusteko.',
      step2Title: 'Gozatu!',
      step2Description:
        'Belar gaineko jokoak modu bikaina dira familia osoak ondo pasatzeko. Lagunarteko partida batetik benetako lehiaketara.',
      step3Title: 'Itzuli dena armairutxora',
      step3Description:
        'Amaitu alokairua aplikazioan eta jarraitu argibideei dena armairutxora itzultzeko. Alokairu errazak, amaierarik gabeko dibertsioa!',
    },
  },
  profile: {
    paymentOptions: 'Ordainketa-aukerak',
    memberships: 'Harpidetzak',
    reportProblem: 'Eman arazo baten berri',
    legal: 'Lege-informazioa',
    logOut: 'Amaitu saioa',
    logOutTitle: 'Saioa amaitzea',
    logOutMessage: 'Ziur saioa amaitu nahi duzula?',
    minimumCharge: 'Gutxienez 5 € kreditu-txarteleko kobrantza bakoitzeko',
  },
  auth: {
    signUp: {
      phoneValidationError: 'Sartu baliozko telefono-zenbaki bat',
      insertPhone: 'Sartu telefono-zenbakia',
      continueSMS: 'Jarraitu SMS bidez',
      continueApple: 'Jarraitu Apple bidez',
      continueGoogle: 'Jarraitu Google bidez',
      termsAndPrivacy:
        'Jarraituz gero, gure Zerbitzu-baldintzak eta Pribatutasun-politika onartzen dituzu.',
    },
    signIn: {
      insertPhone: 'Sartu telefono-zenbakia',
    },
    verifySMS: {
      title: 'Egiaztatu zure telefono-zenbakia',
      description: 'Egiaztapen-kode bat bidali dugu {{phone}} zenbakira',
      resend: 'Bidali berriro kodea',
      continue: 'Jarraitu',
    },
    signUpInfo: {
      firstName: 'Izena',
      firstNamePlaceholder: 'Sartu zure izena',
      lastName: 'Abizena',
      lastNamePlaceholder: 'Sartu zure abizena',
      emailAddress: 'Helbide elektronikoa',
      emailPlaceholder: 'Sartu zure helbide elektronikoa',
      continue: 'Jarraitu',
    },
  },
};
