import type { Translation } from '../schema';

export const screens: Translation['screens'] = {
  dashboard: {
    welcome: 'Kaabọ si Velkaro',
    pullToRefresh: 'Fa silẹ lati tun awọn iyalo wo',
    scanQR: 'Ṣe ayẹwo koodu QR lati bẹrẹ',
    loadingMore: 'N gbe diẹ sii wọle...',
    living: 'N lọ lọwọ ({{count}})',
    lived: 'Ti pari ({{count}})',
    livingLoading: 'N lọ lọwọ',
    livedLoading: 'Ti pari',
    nothingHereYet: 'Ko si nkan nibi sibẹ — bẹrẹ iyalo rẹ to kan!',
    loadingRentals: 'N gbe awọn iyalo wọle...',
  },
  welcome: {
    subtitle:
      'Bẹrẹ pẹlu itọsọna kukuru wa lati kọ bi a ṣe n ya awọn ohun elo wa ati lo wọn pẹlu irọrun.',
    kayak: {
      step1Title: 'Ṣe ayẹwo koodu QR',
      step1Description:
        'Ṣe ayẹwo koodu QR lati ri awọn idiyele, ki o si tẹle awọn ilana iyalo ni igbesẹ-si-igbesẹ.',
      step2Title: 'Wa ọkọ ki o si gbadun!',
      step2Description:
        'Iyalo kọọkan ni awọn jakẹti aabo, ọpa itukọ ati ọkọ oju omi. Gbogbo ohun ti o nilo fun ọjọ igbadun lori omi.',
      step3Title: 'Da pada ki o si maa lọ',
      step3Description:
        'Pari iyalo ninu app ki o si tẹle awọn ilana kukuru to rọrun lati da ọkọ oju omi rẹ pada. Lilọ sori omi ko tii rọrun bẹẹ ri!',
    },
    bike: {
      step1Title: 'Ṣe ayẹwo koodu QR',
      step1Description: 'Ṣe ayẹwo koodu QR lori kẹkẹ lati ri awọn idiyele ati bi a ṣe n ya a.',
      step2Title: 'Gun kẹkẹ ki o si gbadun!',
      step2Description:
        '"Ṣaa gun kẹkẹ ki o si jade lọ fun irin-ajo loju ọna, lai ronu ohunkohun bikoṣe irin-ajo ti o n ṣe." — A.C.D.',
      step3Title: 'Da pada ni ibudo eyikeyi',
      step3Description:
        'Pari iyalo ninu app ni ibudo kan ki o si tẹle awọn ilana lati ti kẹkẹ pa. O ti di ọga ninu pinpin kẹkẹ.',
    },
    door: {
      step1Title: 'Ṣe ayẹwo koodu QR',
      step1Description: 'Ṣe ayẹwo koodu QR lati ri awọn idiyele ati bi a ṣe n bẹrẹ ere.',
      step2Title: 'Gbadun!',
      step2Description:
        'Awọn ere ori koriko jẹ ọna to dara fun gbogbo ẹbi lati gbadun. Lati ere ọrẹ de idije gidi.',
      step3Title: 'Da ohun gbogbo pada sinu apoti',
      step3Description:
        'Pari iyalo ninu app ki o si tẹle awọn ilana lati da ohun gbogbo pada sinu apoti. Iyalo rọrun, igbadun ailopin!',
    },
  },
  profile: {
    paymentOptions: 'Awọn ọna isanwo',
    memberships: 'Jijẹ ọmọ ẹgbẹ',
    reportProblem: 'Jabọ iṣoro',
    legal: 'Ofin',
    logOut: 'Jade',
    logOutTitle: 'Jade',
    logOutMessage: 'Ṣe o da ọ loju pe o fẹ jade?',
    minimumCharge: 'O kere ju $10 fun isanwo kaadi kọọkan',
  },
  auth: {
    signUp: {
      phoneValidationError: 'Jọwọ tẹ nọmba foonu to tọ',
      insertPhone: 'Tẹ nọmba foonu',
      continueSMS: 'Tẹsiwaju pẹlu SMS',
      continueApple: 'Tẹsiwaju pẹlu Apple',
      continueGoogle: 'Tẹsiwaju pẹlu Google',
      termsAndPrivacy: 'Nipa titẹsiwaju, o gba si Awọn Ofin Iṣẹ ati Ilana Aṣiri wa.',
    },
    signIn: {
      insertPhone: 'Tẹ nọmba foonu',
    },
    verifySMS: {
      title: 'Jẹrisi nọmba foonu rẹ',
      description: 'A fi koodu ijẹrisi ranṣẹ si {{phone}}',
      resend: 'Tun koodu fi ranṣẹ',
      continue: 'Tẹsiwaju',
    },
    signUpInfo: {
      firstName: 'Orukọ akọkọ',
      firstNamePlaceholder: 'Tẹ orukọ akọkọ rẹ',
      lastName: 'Orukọ idile',
      lastNamePlaceholder: 'Tẹ orukọ idile rẹ',
      emailAddress: 'Adirẹsi imeeli',
      emailPlaceholder: 'Tẹ adirẹsi imeeli rẹ',
      continue: 'Tẹsiwaju',
    },
  },
};
