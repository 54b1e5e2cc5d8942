/*
 * Supplies the Xhosa text for the dashboard, the introductory guides, the profile page and the
 * sign-in flow. The guides are split by what is rented: the kayak and bike variants describe
 * paddling and riding, while door covers lawn games that go back into a locker. Sign-up, SMS
 * verification and personal details have separate groups, so a label such as the continue button
 * appears more than once and is worded independently in each place. The strings are plain data
 * with no lookup or formatting logic of their own.
 */
import type { Translation } from '../schema';

/**
 * Xhosa attaches prefixes to the front of words, and a hyphen joins them to foreign names, numbers
 * and tokens. That is why verifySMS.description has ku- directly before the phone token and
 * minimumCharge has yi- before $10; inserting a space or dropping the hyphen would break the word.
 * For the phone token, a value of 0123 gives "ku-0123". The count tokens avoid this by standing in
 * parentheses after the label, so four finished rentals read "Okugqityiweyo (4)", and livedLoading
 * is the same label without the number. logOut and logOutTitle hold equal text but are separate
 * keys, so a rewording has to touch both.
 */
export const screens: Translation['screens'] = {
  dashboard: {
    welcome: 'Wamkelekile kwi-Velkaro',
    pullToRefresh: 'Tsalela ezantsi ukuze uhlaziye okuqeshileyo',
    scanQR: 'Skena i-QR ukuze uqalise',
    loadingMore: 'Kulayishwa okungakumbi...',
    living: 'Okuqhubekayo ({{count}})',
    lived: 'Okugqityiweyo ({{count}})',
    livingLoading: 'Okuqhubekayo',
    livedLoading: 'Okugqityiweyo',
    nothingHereYet: 'Akukabikho nto apha — qalisa ukuqesha kwakho okulandelayo!',
    loadingRentals: 'Kulayishwa okuqeshileyo...',
  },
  welcome: {
    subtitle:
      'Qalisa ngesikhokelo sethu esifutshane ufunde ukuqesha nokusebenzisa izixhobo zethu lula.',
    kayak: {
      step1Title: 'Skena ikhowudi ye-QR',
      step1Description:
        'Skena ikhowudi ye-QR ukuze ubone amaxabiso, uze ulandele imiyalelo yokuqesha inyathelo ngenyathelo.',
      step2Title: 'Bhexa wonwabe!',
      step2Description:
        'Ukuqesha ngakunye kuquka iijakethi zokusindisa, iphini nekhayakhi. Yonke into oyifunayo ukuze ube nemini emnandi emanzini.',
      step3Title: 'Buyisa uze uqhubeke nohambo',
      step3Description:
        'Phelisa ukuqesha kwi-app uze ulandele imiyalelo emifutshane nelula ukuze ubuyise ikhayakhi yakho. Ukuya emanzini akuzange kube lula kangaka!',
    },
    bike: {
      step1Title: 'Skena ikhowudi ye-QR',
      step1Description:
        'Skena ikhowudi ye-QR ekwibhayisekile ukuze ubone amaxabiso nendlela yokuqesha.',
      step2Title: 'Khwela wonwabe!',
      step2Description:
        '"Khwela nje ibhayisekile uphume uhambe ngendlela, ungacingi nto ngaphandle kohambo oluhambayo." — A.C.D.',
      step3Title: 'Buyisa kuso nasiphi na isikhululo',
      step3Description:
        'Phelisa ukuqesha kwi-app kwisikhululo uze ulandele imiyalelo yokutshixa. Ngoku uyingcali yokwabelana ngeebhayisekile.',
    },
    door: {
      step1Title: 'Skena ikhowudi ye-QR',
      step1Description: 'Skena ikhowudi ye-QR ukuze ubone amaxabiso nendlela yokuqalisa ukudlala.',
      step2Title: 'Yonwaba!',
      step2Description:
        'Imidlalo yasengceni yindlela entle yokonwabisa usapho lonke. Ukusuka kumdlalo wobuhlobo ukuya kukhuphiswano.',
      step3Title: 'Buyisela yonke into ekhabhathini',
      step3Description:
        'Phelisa ukuqesha kwi-app ulandele imiyalelo yokubuyisela yonke into ekhabhathini. Ukuqesha okulula, ulonwabo olungapheliyo!',
    },
  },
  profile: {
    paymentOptions: 'Iindlela zokuhlawula',
    memberships: 'Ubulungu',
    reportProblem: 'Xela ingxaki',
    legal: 'Ezomthetho',
    logOut: 'Phuma',
    logOutTitle: 'Phuma',
    logOutMessage: 'Uqinisekile ukuba uyafuna ukuphuma?',
    minimumCharge: 'Ubuncinane yi-$10 ngentlawulo nganye yekhadi',
  },
  auth: {
    signUp: {
      phoneValidationError: 'Nceda ufake inombolo yefowuni eyiyo',
      insertPhone: 'Faka inombolo yefowuni',
      continueSMS: 'Qhubeka nge-SMS',
      continueApple: 'Qhubeka nge-Apple',
      continueGoogle: 'Qhubeka nge-Google',
      termsAndPrivacy: 'Ngokuqhubeka, uyavumelana neMigaqo yethu yeNkonzo noMgaqo-nkqubo waBucala.',
    },
    signIn: {
      insertPhone: 'Faka inombolo yefowuni',
    },
    verifySMS: {
      title: 'Qinisekisa inombolo yakho yefowuni',
      description: 'Sithumele ikhowudi yokuqinisekisa ku-{{phone}}',
      resend: 'Phinda uthumele ikhowudi',
      continue: 'Qhubeka',
    },
    signUpInfo: {
      firstName: 'Igama',
      firstNamePlaceholder: 'Faka igama lakho',
      lastName: 'Ifani',
      lastNamePlaceholder: 'Faka ifani yakho',
      emailAddress: 'Idilesi ye-imeyile',
      emailPlaceholder: 'Faka idilesi yakho ye-imeyile',
      continue: 'Qhubeka',
    },
  },
};
