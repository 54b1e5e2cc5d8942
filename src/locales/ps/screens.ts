/*
 * Supplies the Pashto text for whole screens: the rentals dashboard, the welcome guide, the
 * profile and the sign-up, sign-in and SMS verification steps. Like the components module for this
 * language it is a constant object without logic, read by key path. The welcome guide holds one
 * subtitle and three parallel branches, kayak, bike and door, each with the same three title and
 * description pairs, so a caller can switch equipment by changing one key. Some labels also appear
 * in the components module, for example the phone number prompt, but they are separate entries and
 * an edit to one does not reach the other.
 */
import type { Translation } from '../schema';

/**
 * The door branch of the welcome guide describes lawn games kept in a locker, so its third step
 * asks for the items to be put back there. living and lived take a count, so 3 active rentals give
 * the active label followed by (3); livingLoading and livedLoading repeat the same words without
 * the number, and each pair should be reworded together. The $10 in profile.minimumCharge is fixed
 * text and has to be edited by hand if that minimum changes. The double quotes inside
 * bike.step2Description are part of the displayed quotation, which is why single quotes enclose
 * it. verifySMS.description needs {{phone}}.
 */
export const screens: Translation['screens'] = {
  dashboard: {
    welcome: 'Velkaro ته ښه راغلاست',
    pullToRefresh: 'د کرایو د تازه کولو لپاره ښکته راکاږئ',
    scanQR: 'د پیل لپاره QR کوډ سکن کړئ',
    loadingMore: 'نور پورته کېږي...',
    living: 'فعالې ({{count}})',
    lived: 'بشپړې شوې ({{count}})',
    livingLoading: 'فعالې',
    livedLoading: 'بشپړې شوې',
    nothingHereYet: 'دلته لا څه نشته — خپله بله کرایه پیل کړئ!',
    loadingRentals: 'کرایې پورته کېږي...',
  },
  welcome: {
    subtitle: 'زموږ له لنډو لارښودونو پیل وکړئ او زده کړئ چې زموږ سامان په اسانۍ کرایه او وکاروئ.',
    kayak: {
      step1Title: 'QR کوډ سکن کړئ',
      step1Description:
        'د بیو د لیدو لپاره QR کوډ سکن کړئ او د کرایې لارښوونې ګام په ګام تعقیب کړئ.',
      step2Title: 'وچلوئ او خوند واخلئ!',
      step2Description:
        'په هره کرایه کې د ژغورنې واسکټونه، چپه او کایاک شامل دي. د اوبو پر سر د خوندورې ورځې لپاره هر څه.',
      step3Title: 'وسپارئ او خپله لاره ونیسئ',
      step3Description:
        'کرایه په اپ کې پای ته ورسوئ او د کایاک د سپارلو لپاره لنډې او اسانه لارښوونې تعقیب کړئ. اوبو ته وتل هېڅکله دومره اسانه نه وو!',
    },
    bike: {
      step1Title: 'QR کوډ سکن کړئ',
      step1Description: 'د بیو او د کرایه کولو د لارې لیدو لپاره د بایسکل QR کوډ سکن کړئ.',
      step2Title: 'وچلوئ او خوند واخلئ!',
      step2Description:
        '"یوازې پر بایسکل سپور شئ او پر سړک یو ګرځ ووهئ، پرته له دې چې له خپل سفر پرته د بل څه فکر وکړئ." — A.C.D.',
      step3Title: 'په هر تمځای کې یې وسپارئ',
      step3Description:
        'کرایه په تمځای کې په اپ کې پای ته ورسوئ او د قلفولو لارښوونې تعقیب کړئ. اوس تاسو د ګډو بایسکلونو ماهر یاست.',
    },
    door: {
      step1Title: 'QR کوډ سکن کړئ',
      step1Description: 'د بیو او د لوبې د پیل د لارې لیدو لپاره QR کوډ سکن کړئ.',
      step2Title: 'خوند واخلئ!',
      step2Description:
        'د چمن لوبې د ټولې کورنۍ د ساتېرۍ ښه لاره ده. له دوستانه لوبې تر سیالۍ پورې.',
      step3Title: 'ټول توکي المارۍ ته بېرته کېږدئ',
      step3Description:
        'کرایه په اپ کې پای ته ورسوئ او لارښوونې تعقیب کړئ چې ټول توکي المارۍ ته بېرته کېږدئ. اسانه کرایه، بې پایه خوند!',
    },
  },
  profile: {
    paymentOptions: 'د تادیې لارې',
    memberships: 'غړیتوبونه',
    reportProblem: 'ستونزه راپور کړئ',
    legal: 'حقوقي',
    logOut: 'وتل',
    logOutTitle: 'وتل',
    logOutMessage: 'ایا ډاډه یاست چې وتل غواړئ؟',
    minimumCharge: 'د کرېډیټ کارډ د هرې تادیې لپاره لږ تر لږه $10',
  },
  auth: {
    signUp: {
      phoneValidationError: 'د ټلیفون سمه شمېره ولیکئ',
      insertPhone: 'د ټلیفون شمېره ولیکئ',
      continueSMS: 'له SMS سره دوام ورکړئ',
      continueApple: 'له Apple سره دوام ورکړئ',
      continueGoogle: 'له Google سره دوام ورکړئ',
      termsAndPrivacy: 'په دوام سره تاسو زموږ د خدمت شرطونه او د محرمیت تګلاره منئ.',
    },
    signIn: {
      insertPhone: 'د ټلیفون شمېره ولیکئ',
    },
    verifySMS: {
      title: 'خپله د ټلیفون شمېره تصدیق کړئ',
      description: 'موږ {{phone}} ته د تصدیق کوډ ولېږه',
      resend: 'کوډ بیا ولېږئ',
      continue: 'دوام ورکړئ',
    },
    signUpInfo: {
      firstName: 'نوم',
      firstNamePlaceholder: 'خپل نوم ولیکئ',
      lastName: 'تخلص',
      lastNamePlaceholder: 'خپل تخلص ولیکئ',
      emailAddress: 'د برېښنالیک پته',
      emailPlaceholder: 'خپله د برېښنالیک پته ولیکئ',
      continue: 'دوام ورکړئ',
    },
  },
};
