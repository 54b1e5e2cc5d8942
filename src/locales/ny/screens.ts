/*
 * Supplies the Chichewa text for the dashboard, the welcome tour, the profile page and the sign-up
 * and sign-in screens, as one constant object of nested strings. Code that shows a screen picks
 * its group and then the single text, for example welcome.bike.step1Title; the object itself does
 * nothing after it is built. The only moving parts are the double-brace markers for the rental
 * counts and the phone number, which are filled in when the text is shown. The type import leaves
 * no trace in the compiled JavaScript, so loading this module does not load the schema.
 */
import type { Translation } from '../schema';

/**
 * Only the values are language; the keys and the names inside double braces are identifiers shared
 * with the code and stay in English. With a count of 2, lived reads "Zatha (2)", and livedLoading
 * gives plain "Zatha" for the time before a count is available. Two door strings contain the
 * apostrophe of "m'kabati" and are therefore in double quotes, since in single quotes the
 * apostrophe would end the string early. The bike quotation is the reverse case: its double quotes
 * are part of the displayed text. Instructions use the polite "-ni" form, as in "Sikanani" and
 * "Lowetsani", which new strings should follow to keep one tone.
 */
export const screens: Translation['screens'] = {
  dashboard: {
    welcome: 'Takulandirani ku Velkaro',
    pullToRefresh: 'Kokerani pansi kuti mukonzenso zobwereka',
    scanQR: 'Sikanani QR kuti muyambe',
    loadingMore: 'Zikutsegula zambiri...',
    living: 'Zikuchitika ({{count}})',
    lived: 'Zatha ({{count}})',
    livingLoading: 'Zikuchitika',
    livedLoading: 'Zatha',
    nothingHereYet: 'Palibe kanthu pano — yambani kubwereka kwanu kotsatira!',
    loadingRentals: 'Zobwereka zikutsegula...',
  },
  welcome: {
    subtitle:
      'Yambani ndi malangizo athu achidule kuti muphunzire kubwereka ndi kugwiritsa ntchito zipangizo zathu mosavuta.',
    kayak: {
      step1Title: 'Sikanani khodi ya QR',
      step1Description:
        'Sikanani khodi ya QR kuti muone mitengo, kenako tsatirani malangizo obwereka gawo ndi gawo.',
      step2Title: 'Palasani ndi kusangalala!',
      step2Description:
        'Kubwereka kulikonse kumaphatikizapo majekete opulumutsira, paddle ndi bwato. Zonse zomwe mukufuna pa tsiku losangalatsa pamadzi.',
      step3Title: 'Bwezani ndi kupitiriza ulendo',
      step3Description:
        'Malizani kubwereka mu app ndipo tsatirani malangizo achidule komanso osavuta kuti mubweze bwato lanu. Kupita pamadzi sikunayambe kwakhala kosavuta chonchi!',
    },
    bike: {
      step1Title: 'Sikanani khodi ya QR',
      step1Description:
        'Sikanani khodi ya QR yomwe ili panjinga kuti muone mitengo ndi momwe mungabwerekere.',
      step2Title: 'Kwerani ndi kusangalala!',
      step2Description:
        '"Ingokwerani njinga ndi kutuluka koyenda mumsewu, osaganiza kalikonse kupatula ulendo womwe mukuyenda." — A.C.D.',
      step3Title: 'Bwezani pa siteshoni iliyonse',
      step3Description:
        'Malizani kubwereka mu app muli pa siteshoni ndipo tsatirani malangizo okiyira. Tsopano ndinu katswiri wogawana njinga.',
    },
    door: {
      step1Title: 'Sikanani khodi ya QR',
      step1Description: 'Sikanani khodi ya QR kuti muone mitengo ndi momwe mungayambire kusewera.',
      step2Title: 'Sangalalani!',
      step2Description:
        'Masewera a pakapinga ndi njira yabwino yosangalatsira banja lonse. Kuyambira masewera aubwenzi mpaka mpikisano.',
      step3Title: "Bwezerani zonse m'kabati",
      step3Description:
        "Malizani kubwereka mu app potsatira malangizo obwezera zonse m'kabati. Kubwereka kosavuta, chisangalalo chosatha!",
    },
  },
  profile: {
    paymentOptions: 'Njira zolipirira',
    memberships: 'Umembala',
    reportProblem: 'Nenani vuto',
    legal: 'Zamalamulo',
    logOut: 'Tulukani',
    logOutTitle: 'Tulukani',
    logOutMessage: 'Mukutsimikiza kuti mukufuna kutuluka?',
    minimumCharge: 'Osachepera $10 pa malipiro aliwonse a khadi',
  },
  auth: {
    signUp: {
      phoneValidationError: 'Chonde lowetsani nambala ya foni yolondola',
      insertPhone: 'Lowetsani nambala ya foni',
      continueSMS: 'Pitirizani ndi SMS',
      continueApple: 'Pitirizani ndi Apple',
      continueGoogle: 'Pitirizani ndi Google',
      termsAndPrivacy:
        'Mukapitiriza, mukuvomereza Malamulo athu a Ntchito ndi Ndondomeko ya Zachinsinsi.',
    },
    signIn: {
      insertPhone: 'Lowetsani nambala ya foni',
    },
    verifySMS: {
      title: 'Tsimikizirani nambala yanu ya foni',
      description: 'Tatumiza khodi yotsimikizira ku {{phone}}',
      resend: 'Tumizaninso khodi',
      continue: 'Pitirizani',
    },
    signUpInfo: {
      firstName: 'Dzina loyamba',
      firstNamePlaceholder: 'Lowetsani dzina lanu loyamba',
      lastName: 'Dzina la bambo',
      lastNamePlaceholder: 'Lowetsani dzina la bambo anu',
      emailAddress: 'Imelo',
      emailPlaceholder: 'Lowetsani imelo yanu',
    },
  },
};
