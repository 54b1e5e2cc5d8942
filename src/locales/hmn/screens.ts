/*
 * Provides the Hmong wording for the rental app's dashboard, tutorials, profile menu and sign-up
 * forms in a single typed object. Screens reach a string through its key path, and the schema type
 * keeps those paths in step with what the rest of the program expects. The module has no behaviour
 * and no run-time imports; its one job is to export the finished texts. The numbered tutorial
 * entries describe a rental from scanning a code, through use, to giving the equipment back.
 */
import type { Translation } from '../schema';

/**
 * Hmong spelling marks tone with a final consonant, so endings such as the b in 'pib' or the v in
 * 'cov' belong to the word and must not be dropped as typing slips. Slot names stay in English
 * because they are matched by name: count 2 makes living 'Tab tom xauj (2)', and phone marks where
 * the number goes in verifySMS.description. logOut and logOutTitle have the same text but remain
 * two keys, so either can be reworded alone. The minimum charge is fixed text, with its amount and
 * currency written into the string.
 */
export const screens: Translation['screens'] = {
  dashboard: {
    welcome: 'Zoo siab txais tos rau Velkaro',
    pullToRefresh: 'Rub cia kom pom cov kev xauj tshiab',
    scanQR: 'Scan ib tus QR code kom pib',
    loadingMore: 'Tab tom thauj ntxiv...',
    living: 'Tab tom xauj ({{count}})',
    lived: 'Tiav lawm ({{count}})',
    livingLoading: 'Tab tom xauj',
    livedLoading: 'Tiav lawm',
    nothingHereYet: 'Tseem tsis muaj dab tsi ntawm no — pib koj qhov kev xauj tom ntej!',
    loadingRentals: 'Tab tom thauj cov kev xauj...',
  },
  welcome: {
    subtitle: 'Pib nrog peb cov lus qhia luv luv kom paub xauj thiab siv peb cov twj siv yooj yim.',
    kayak: {
      step1Title: 'Scan QR Code',
      step1Description:
        'Scan ib tus QR code kom pom tus nqi, ces ua raws li cov lus qhia xauj ib kauj ruam zuj zus.',
      step2Title: 'Nquam nkoj thiab lom zem!',
      step2Description:
        'Txhua qhov kev xauj muaj cov tsho cawm siav, tus duav thiab lub nkoj kayak. Txhua yam koj xav tau kom muaj ib hnub lom zem saum dej.',
      step3Title: 'Xa rov qab thiab mus koj kev',
      step3Description:
        'Xaus kev xauj hauv lub app thiab ua raws li cov lus qhia luv thiab yooj yim kom xa koj lub kayak rov qab. Kev mus ua si saum dej yeej tsis tau yooj yim npaum li no!',
    },
    bike: {
      step1Title: 'Scan QR Code',
      step1Description:
        'Scan tus QR code ntawm lub tsheb kauj vab kom pom tus nqi thiab yuav xauj li cas.',
      step2Title: 'Caij thiab lom zem!',
      step2Description:
        '"Tsuas caij lub tsheb kauj vab thiab tawm mus ncig raws txoj kev, tsis txhob xav txog lwm yam tsuas yog txoj kev uas koj tab tom caij." — A.C.D.',
      step3Title: 'Xa rov qab rau txhua qhov chaw nres',
      step3Description:
        'Xaus kev xauj hauv lub app ntawm ib qho chaw nres thiab ua raws li cov lus qhia kom xauv. Tam sim no koj yog tus txawj siv tsheb kauj vab sib koom.',
    },
    door: {
      step1Title: 'Scan QR Code',
      step1Description: 'Scan ib tus QR code kom pom tus nqi thiab yuav pib ua si li cas.',
      step2Title: 'Lom zem!',
      step2Description:
        'Kev ua si saum nyom yog ib txoj kev zoo kom tsev neeg tag nrho lom zem. Txij li kev ua si phooj ywg mus txog kev sib tw.',
      step3Title: 'Muab txhua yam xa rov qab rau hauv lub txee',
      step3Description:
        'Xaus kev xauj hauv lub app thiab ua raws li cov lus qhia kom xa txhua yam rov qab rau hauv lub txee. Xauj yooj yim, lom zem tsis kawg!',
    },
  },
  profile: {
    paymentOptions: 'Cov kev them nqi',
    memberships: 'Kev ua tswv cuab',
    reportProblem: 'Qhia txog teeb meem',
    legal: 'Kev cai lij choj',
    logOut: 'Tawm',
    logOutTitle: 'Tawm',
    logOutMessage: 'Koj puas xav tawm tiag?',
    minimumCharge: 'Tsawg kawg $10 ib zaug them nrog npav',
  },
  auth: {
    signUp: {
      phoneValidationError: 'Thov sau tus xov tooj kom raug',
      insertPhone: 'Sau tus xov tooj',
      continueSMS: 'Mus ntxiv nrog SMS',
      continueApple: 'Mus ntxiv nrog Apple',
      continueGoogle: 'Mus ntxiv nrog Google',
      termsAndPrivacy:
        'Thaum koj mus ntxiv, koj pom zoo rau peb Cov Cai Pab Cuam thiab Txoj Cai Ceev Ntiag Tug.',
    },
    signIn: {
      insertPhone: 'Sau tus xov tooj',
    },
    verifySMS: {
      title: 'Lees paub koj tus xov tooj',
      description: 'Peb xa ib tus lej lees paub mus rau {{phone}}',
      resend: 'Xa tus lej dua',
      continue: 'Mus ntxiv',
    },
    signUpInfo: {
      firstName: 'Lub npe',
      firstNamePlaceholder: 'Sau koj lub npe',
      lastName: 'Lub xeem',
      lastNamePlaceholder: 'Sau koj lub xeem',
      emailAddress: 'Email',
      emailPlaceholder: 'Sau koj tus email',
      continue: 'Mus ntxiv',
    },
  },
};
