/*
 * Provides the Hausa wording for the rental app's screens, from the first welcome steps through
 * phone verification to the list of running and finished rentals. All of it sits in one typed
 * constant, grouped by screen and then by step or form, with no functions and no state of its own.
 * Readers pick a string by key and substitute the double-brace slots themselves. Because the type
 * comes from the shared schema, a change to the expected keys there shows up here as a compile
 * error until this object follows.
 */
import type { Translation } from '../schema';

/**
 * The hooked letters ƙ and ɗ are distinct letters in Hausa, not decorated k and d, so the file
 * must stay in a Unicode encoding and edits must keep them. The list labels have one fixed form
 * with the number in brackets, so no singular variant is needed: count 1 gives 'Masu gudana (1)'
 * and count 5 gives 'Masu gudana (5)'. logOut is the short menu wording, while logOutTitle adds
 * what is being left, so the two should not be merged into one text.
 */
export const screens: Translation['screens'] = {
  dashboard: {
    welcome: 'Barka da zuwa Velkaro',
    pullToRefresh: 'Ja ƙasa don sabunta jerin haya',
    scanQR: 'Duba QR don farawa',
    loadingMore: 'Ana ƙara lodawa...',
    living: 'Masu gudana ({{count}})',
    lived: 'Waɗanda aka gama ({{count}})',
    livingLoading: 'Masu gudana',
    livedLoading: 'Waɗanda aka gama',
    nothingHereYet: 'Babu komai a nan tukuna — fara hayarka ta gaba!',
    loadingRentals: 'Ana loda jerin haya...',
  },
  welcome: {
    subtitle:
      'Fara da gajeren jagorarmu don koyon yadda ake haya da amfani da kayan aikinmu cikin sauƙi.',
    kayak: {
      step1Title: 'Duba lambar QR',
      step1Description:
        'Duba lambar QR don ganin farashi, sannan ka bi umarnin haya mataki-mataki.',
      step2Title: 'Tuƙa ka ji daɗi!',
      step2Description:
        'Kowace haya ta haɗa da rigunan ceto, matuƙi da kayak. Duk abin da kake buƙata don jin daɗi a kan ruwa.',
      step3Title: 'Mayar ka ci gaba da tafiyarka',
      step3Description:
        'Gama haya a cikin app ka bi gajerun umarni masu sauƙi don mayar da kayak ɗinka. Fita kan ruwa bai taɓa yin sauƙi haka ba!',
    },
    bike: {
      step1Title: 'Duba lambar QR',
      step1Description: 'Duba lambar QR da ke kan keke don ganin farashi da yadda ake haya.',
      step2Title: 'Hau ka ji daɗi!',
      step2Description:
        '"Kawai ka hau keke ka fita yawo a kan hanya, ba tare da tunanin komai ba sai tafiyar da kake yi." — A.C.D.',
      step3Title: 'Mayar a kowace tasha',
      step3Description:
        'Gama haya a cikin app a tasha ka bi umarnin kullewa. Yanzu ka ƙware a hayar keke.',
    },
    door: {
      step1Title: 'Duba lambar QR',
      step1Description: 'Duba lambar QR don ganin farashi da yadda ake fara wasa.',
      step2Title: 'Ji daɗi!',
      step2Description:
        'Wasannin lawn hanya ce mai kyau ta nishaɗantar da dukan iyali. Daga wasan abokai zuwa gasa.',
      step3Title: 'Mayar da komai cikin akwati',
      step3Description:
        'Gama haya a cikin app ka bi umarnin mayar da komai cikin akwatin. Haya mai sauƙi, nishaɗi marar iyaka!',
    },
  },
  profile: {
    paymentOptions: 'Hanyoyin biya',
    memberships: 'Zama memba',
    reportProblem: 'Ba da rahoton matsala',
    legal: 'Bayanan doka',
    logOut: 'Fita',
    logOutTitle: 'Fita daga asusu',
    logOutMessage: 'Ka tabbata kana so ka fita?',
    minimumCharge: 'Mafi ƙaranci $10 a kowane biyan kati',
  },
  auth: {
    signUp: {
      phoneValidationError: 'Da fatan za a shigar da ingantacciyar lambar waya',
      insertPhone: 'Shigar da lambar waya',
      continueSMS: 'Ci gaba da SMS',
      continueApple: 'Ci gaba da Apple',
      continueGoogle: 'Ci gaba da Google',
      termsAndPrivacy: 'Ta ci gaba, ka amince da Sharuɗɗan Aikinmu da Manufar Sirrinmu.',
    },
    signIn: {
      insertPhone: 'Shigar da lambar waya',
    },
    verifySMS: {
      title: 'Tabbatar da lambar wayarka',
      description: 'Mun aika lambar tabbatarwa zuwa {{phone}}',
      resend: 'Sake aika lamba',
      continue: 'Ci gaba',
    },
    signUpInfo: {
      firstName: 'Suna na farko',
      firstNamePlaceholder: 'Shigar da sunanka na farko',
      lastName: 'Sunan mahaifi',
      lastNamePlaceholder: 'Shigar da sunan mahaifinka',
      emailAddress: 'Adireshin imel',
      emailPlaceholder: 'Shigar da adireshin imel ɗinka',
      continue: 'Ci gaba',
    },
  },
};
