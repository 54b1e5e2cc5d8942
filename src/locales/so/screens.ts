/*
 * Carries the Somali strings for browsing rentals, learning how a rental works, managing a profile
 * and signing in. The object mirrors the screen hierarchy, so the path to a string tells where it
 * belongs, and it keeps no state between reads. Most entries are complete sentences or labels; the
 * tab titles and the verification message are templates that need a count or a phone number before
 * they can be shown.
 */
import type { Translation } from '../schema';

/**
 * Typing the literal against the schema makes an undeclared key a compile error, so a mistyped
 * name is caught at build time instead of leaving a blank label. The words inside a string get no
 * such help: {{count}} and {{phone}} must be copied letter for letter. With a count of 5, living
 * becomes "Socda (5)"; livingLoading gives just "Socda". The phone slot closes its sentence, so
 * the number needs no following punctuation or suffix. In each guide step 3 tells the user to end
 * the rental in the app as part of returning the equipment, an instruction to retain when
 * rewording.
 */
export const screens: Translation['screens'] = {
  dashboard: {
    welcome: 'Ku soo dhawow Velkaro',
    pullToRefresh: 'Hoos u jiid si aad u cusboonaysiiso kirooyinka',
    scanQR: 'Iskaan garee QR si aad u bilowdo',
    loadingMore: 'Wax badan ayaa soo raraya...',
    living: 'Socda ({{count}})',
    lived: 'Dhammaaday ({{count}})',
    livingLoading: 'Socda',
    livedLoading: 'Dhammaaday',
    nothingHereYet: 'Weli waxba halkan ma yaallaan — bilow kiradaada xigta!',
    loadingRentals: 'Kirooyinka ayaa soo raraya...',
  },
  welcome: {
    subtitle:
      'Ka bilow hagahayaga gaaban si aad u barato sida qalabkayaga si fudud loo kiraysto loona isticmaalo.',
    kayak: {
      step1Title: 'Iskaan garee koodka QR',
      step1Description:
        'Iskaan garee koodka QR si aad u aragto qiimaha, kadibna raac tilmaamaha kirada tallaabo-tallaabo.',
      step2Title: 'Seeb oo ku raaxayso!',
      step2Description:
        'Kiro kasta waxaa ku jira jaakadaha badbaadada, seeb iyo doon. Wax walba oo aad u baahan tahay si aad maalin wanaagsan biyaha ugu qaadato.',
      step3Title: 'Soo celi oo jidkaaga qabso',
      step3Description:
        'Ku dhammee kirada app-ka oo raac tilmaamaha gaaban ee fudud si aad doontaada u soo celiso. Biyaha u bixitaanku weligiis sidan uma fududayn!',
    },
    bike: {
      step1Title: 'Iskaan garee koodka QR',
      step1Description:
        'Iskaan garee koodka QR ee baaskiilka ku yaal si aad u aragto qiimaha iyo sida loo kiraysto.',
      step2Title: 'Kaxee oo ku raaxayso!',
      step2Description:
        '"Kaliya fuul baaskiil oo jidka u bax, adigoon waxba ka fikirin safarka aad ku jirto mooyee." — A.C.D.',
      step3Title: 'Ku soo celi saldhig kasta',
      step3Description:
        'Ku dhammee kirada app-ka adigoo saldhig jooga oo raac tilmaamaha qufulidda. Hadda waxaad tahay khabiir wadaagga baaskiillada.',
    },
    door: {
      step1Title: 'Iskaan garee koodka QR',
      step1Description:
        'Iskaan garee koodka QR si aad u aragto qiimaha iyo sida ciyaarta loo bilaabo.',
      step2Title: 'Ku raaxayso!',
      step2Description:
        'Ciyaaraha cawsku waa hab fiican oo qoyska oo dhan ku madadaasho. Laga bilaabo ciyaar saaxiibtinimo ilaa tartan.',
      step3Title: 'Wax walba ku celi armaajada',
      step3Description:
        'Ku dhammee kirada app-ka adigoo raacaya tilmaamaha wax walba loogu celinayo armaajada. Kiro fudud, madadaalo aan dhammaad lahayn!',
    },
  },
  profile: {
    paymentOptions: 'Hababka lacag-bixinta',
    memberships: 'Xubin-nimada',
    reportProblem: 'Soo sheeg dhibaato',
    legal: 'Sharciga',
    logOut: 'Ka bax',
    logOutTitle: 'Ka bax',
    logOutMessage: 'Ma hubtaa inaad rabto inaad ka baxdo?',
    minimumCharge: 'Ugu yaraan $10 lacag-bixin kasta oo kaadh',
  },
  auth: {
    signUp: {
      phoneValidationError: 'Fadlan geli lambar telefoon oo sax ah',
      insertPhone: 'Geli lambarka telefoonka',
      continueSMS: 'Ku sii wad SMS',
      continueApple: 'Ku sii wad Apple',
      continueGoogle: 'Ku sii wad Google',
      termsAndPrivacy:
        'Markaad sii waddo, waxaad oggolaanaysaa Shuruudaha Adeegga iyo Siyaasadda Asturnaanta.',
    },
    signIn: {
      insertPhone: 'Geli lambarka telefoonka',
    },
    verifySMS: {
      title: 'Xaqiiji lambarkaaga telefoonka',
      description: 'Waxaan kood xaqiijin ah u dirnay {{phone}}',
      resend: 'Mar kale dir koodka',
      continue: 'Sii wad',
    },
    signUpInfo: {
      firstName: 'Magaca koowaad',
      firstNamePlaceholder: 'Geli magacaaga koowaad',
      lastName: 'Magaca dambe',
      lastNamePlaceholder: 'Geli magacaaga dambe',
      emailAddress: 'Iimaylka',
      emailPlaceholder: 'Geli iimaylkaaga',
    },
  },
};
