import type { Translation } from '../schema';

export const screens: Translation['screens'] = {
  dashboard: {
    welcome: 'Siyakwamukela ku-Velkaro',
    pullToRefresh: 'Donsela phansi ukuze uvuselele okuqashile',
    scanQR: 'Skena i-QR ukuze uqale',
    loadingMore: 'Kulayishwa okwengeziwe...',
    living: 'Okuqhubekayo ({{count}})',
    lived: 'Okuqediwe ({{count}})',
    livingLoading: 'Okuqhubekayo',
    livedLoading: 'Okuqediwe',
    nothingHereYet: 'Akukabi khona lutho lapha — qala ukuqasha kwakho okulandelayo!',
    loadingRentals: 'Kulayishwa okuqashile...',
  },
  welcome: {
    subtitle:
      'Qala ngomhlahlandlela wethu omfushane ufunde ukuqasha nokusebenzisa impahla yethu kalula.',
    kayak: {
      step1Title: 'Skena ikhodi ye-QR',
      step1Description:
        'Skena ikhodi ye-QR ukuze ubone amanani, bese ulandela imiyalelo yokuqasha isinyathelo ngesinyathelo.',
      step2Title: 'Gwedla uzijabulise!',
      step2Description:
        'Ukuqasha ngakunye kuhlanganisa amajakhethi okuphila, iphedili nekhayakhi. Konke okudingayo ukuze ube nosuku olumnandi emanzini.',
      step3Title: 'Buyisela bese uqhubeka nohambo',
      step3Description:
        'Qeda ukuqasha ku-app bese ulandela imiyalelo emifushane nelula ukuze ubuyisele ikhayakhi yakho. Ukuya emanzini akukaze kube lula kangaka!',
    },
    bike: {
      step1Title: 'Skena ikhodi ye-QR',
      step1Description:
        'Skena ikhodi ye-QR esebhayisikilini ukuze ubone amanani nendlela yokuqasha.',
      step2Title: 'Gibela uzijabulise!',
      step2Description:
        '"Mane ugibele ibhayisikili uphume uhambe ngomgwaqo, ungacabangi lutho ngaphandle kohambo oluhambayo." — A.C.D.',
      step3Title: 'Buyisela kunoma yisiphi isiteshi',
      step3Description:
        'Qeda ukuqasha ku-app esiteshini bese ulandela imiyalelo yokukhiya. Manje usunguchwepheshe wokwabelana ngamabhayisikili.',
    },
    door: {
      step1Title: 'Skena ikhodi ye-QR',
      step1Description: 'Skena ikhodi ye-QR ukuze ubone amanani nendlela yokuqala ukudlala.',
      step2Title: 'Zijabulise!',
      step2Description:
        'Imidlalo yasotshanini iyindlela enhle yokujabulisa wonke umndeni. Kusukela emdlalweni wobungane kuya emncintiswaneni.',
      step3Title: 'Buyisela konke ekhabetheni',
      step3Description:
        'Qeda ukuqasha ku-app ulandele imiyalelo yokubuyisela konke ekhabetheni. Ukuqasha okulula, injabulo engapheli!',
    },
  },
  profile: {
    paymentOptions: 'Izindlela zokukhokha',
    memberships: 'Ubulungu',
    reportProblem: 'Bika inkinga',
    legal: 'Ezomthetho',
    logOut: 'Phuma',
    logOutTitle: 'Phuma',
    logOutMessage: 'Uqinisekile ukuthi ufuna ukuphuma?',
    minimumCharge: 'Okungenani u-$10 ngenkokhelo ngayinye yekhadi',
  },
  auth: {
    signUp: {
      phoneValidationError: 'Sicela ufake inombolo yocingo efanele',
      insertPhone: 'Faka inombolo yocingo',
      continueSMS: 'Qhubeka nge-SMS',
      continueApple: 'Qhubeka nge-Apple',
      continueGoogle: 'Qhubeka nge-Google',
      termsAndPrivacy: 'Ngokuqhubeka, uyavumelana neMigomo yethu yeSevisi neNqubomgomo yobuMfihlo.',
    },
    signIn: {
      insertPhone: 'Faka inombolo yocingo',
    },
    verifySMS: {
      title: 'Qinisekisa inombolo yakho yocingo',
      description: 'Sithumele ikhodi yokuqinisekisa ku-{{phone}}',
      resend: 'Thumela ikhodi futhi',
      continue: 'Qhubeka',
    },
    signUpInfo: {
      firstName: 'Igama',
      firstNamePlaceholder: 'Faka igama lakho',
      lastName: 'Isibongo',
      lastNamePlaceholder: 'Faka isibongo sakho',
      emailAddress: 'Ikheli le-imeyili',
      emailPlaceholder: 'Faka ikheli lakho le-imeyili',
      continue: 'Qhubeka',
    },
  },
};
