/*
 * Provides the Sindhi wording for the app's full screens, covering the rental list, the first-use
 * guides, the profile and the sign-up steps. All of it sits in one exported object whose nesting
 * mirrors the English tables, so the same path leads to the same message in either language. The
 * object is built once, when the module loads, and holds no state that changes with the rider or
 * the rental. Values such as a count or phone number are left as placeholders for the code that
 * displays the text.
 */
import type { Translation } from '../schema';

/**
 * Sindhi is written right to left, while {{count}}, {{phone}}, QR and the product names run left
 * to right, so an editor may show the pieces of a line in an order that differs from the stored
 * one. Move a placeholder by its place in the string, not by how it looks on screen. In
 * verifySMS.description the word after {{phone}} is the postposition meaning "to", so the two must
 * stay together. The braces and the Latin name inside them are matched as text and are not
 * translated. Leaving a key out is allowed and gives riders the English text; adding an unknown
 * one is a type error.
 */
export const screens: Translation['screens'] = {
  dashboard: {
    welcome: 'Velkaro ۾ ڀليڪار',
    pullToRefresh: 'ڪرايا تازا ڪرڻ لاءِ هيٺ ڇڪيو',
    scanQR: 'شروع ڪرڻ لاءِ QR ڪوڊ اسڪين ڪريو',
    loadingMore: 'وڌيڪ لوڊ ٿي رهيو آهي...',
    living: 'جاري ({{count}})',
    lived: 'مڪمل ({{count}})',
    livingLoading: 'جاري',
    livedLoading: 'مڪمل',
    nothingHereYet: 'هتي اڃا ڪجهه ناهي — پنهنجو ايندڙ ڪرايو شروع ڪريو!',
    loadingRentals: 'ڪرايا لوڊ ٿي رهيا آهن...',
  },
  welcome: {
    subtitle:
      'اسان جو سامان آساني سان ڪرائي تي وٺڻ ۽ استعمال ڪرڻ سکڻ لاءِ اسان جي مختصر رهنمائي سان شروع ڪريو.',
    kayak: {
      step1Title: 'QR ڪوڊ اسڪين ڪريو',
      step1Description: 'اگهه ڏسڻ لاءِ QR ڪوڊ اسڪين ڪريو ۽ ڪرائي تي وٺڻ لاءِ هڪ هڪ قدم تي عمل ڪريو.',
      step2Title: 'چپو هلايو ۽ مزو وٺو!',
      step2Description:
        'هر ڪرائي ۾ لائف جيڪٽون، چپو ۽ ڪاياڪ شامل آهن. پاڻي تي مزيدار ڏينهن لاءِ گهربل سڀ ڪجهه.',
      step3Title: 'واپس ڪريو ۽ اڳتي وڌو',
      step3Description:
        'ايپ ۾ ڪرايو ختم ڪريو ۽ ڪاياڪ واپس ڪرڻ لاءِ مختصر، آسان هدايتن تي عمل ڪريو. پاڻي تي نڪرڻ ڪڏهن به ايترو آسان نه هو!',
    },
    bike: {
      step1Title: 'QR ڪوڊ اسڪين ڪريو',
      step1Description: 'اگهه ۽ ڪرائي تي وٺڻ جو طريقو ڏسڻ لاءِ سائيڪل جو QR ڪوڊ اسڪين ڪريو.',
      step2Title: 'هلايو ۽ مزو وٺو!',
      step2Description:
        '"بس سائيڪل تي چڙهو ۽ رستي تي گهمڻ نڪري پئو، جنهن سفر تي آهيو ان کان سواءِ ڪجهه به نه سوچيو." - A.C.D.',
      step3Title: 'ڪنهن به اسٽيشن تي واپس ڪريو',
      step3Description:
        'اسٽيشن تي ايپ ۾ ڪرايو ختم ڪريو ۽ لاڪ ڪرڻ جي هدايتن تي عمل ڪريو. هاڻي اوهان گڏيل سائيڪلن جا ماهر آهيو.',
    },
    door: {
      step1Title: 'QR ڪوڊ اسڪين ڪريو',
      step1Description: 'اگهه ۽ راند شروع ڪرڻ جو طريقو ڏسڻ لاءِ QR ڪوڊ اسڪين ڪريو.',
      step2Title: 'مزو وٺو!',
      step2Description:
        'لان جون رانديون سڄي خاندان لاءِ مزي جو بهترين طريقو آهن. دوستاڻي راند کان مقابلي تائين.',
      step3Title: 'سڀ شيون لاڪر ۾ واپس رکو',
      step3Description:
        'ايپ ۾ ڪرايو ختم ڪريو ۽ سڀ شيون لاڪر ۾ واپس رکڻ لاءِ هدايتن تي عمل ڪريو. آسان ڪرايو، بي انت مزو!',
    },
  },
  profile: {
    paymentOptions: 'ادائگي جا طريقا',
    memberships: 'ميمبرشپون',
    reportProblem: 'مسئلو ٻڌايو',
    legal: 'قانوني',
    logOut: 'لاگ آئوٽ',
    logOutTitle: 'لاگ آئوٽ ڪريو',
    logOutMessage: 'ڇا اوهان واقعي لاگ آئوٽ ڪرڻ چاهيو ٿا؟',
    minimumCharge: 'ڪريڊٽ ڪارڊ جي هر ادائگي لاءِ گهٽ ۾ گهٽ $10',
  },
  auth: {
    signUp: {
      phoneValidationError: 'صحيح فون نمبر لکو',
      insertPhone: 'فون نمبر لکو',
      continueSMS: 'SMS سان جاري رکو',
      continueApple: 'Apple سان جاري رکو',
      continueGoogle: 'Google سان جاري رکو',
      termsAndPrivacy: 'جاري رکڻ سان اوهان اسان جي خدمت جي شرطن ۽ رازداري پاليسي سان متفق آهيو.',
    },
    signIn: {
      insertPhone: 'فون نمبر لکو',
    },
    verifySMS: {
      title: 'پنهنجي فون نمبر جي تصديق ڪريو',
      description: 'اسان {{phone}} تي تصديقي ڪوڊ موڪليو آهي',
      resend: 'ڪوڊ ٻيهر موڪليو',
      continue: 'جاري رکو',
    },
    signUpInfo: {
      firstName: 'نالو',
      firstNamePlaceholder: 'پنهنجو نالو لکو',
      lastName: 'آخري نالو',
      lastNamePlaceholder: 'پنهنجو آخري نالو لکو',
      emailAddress: 'اي ميل پتو',
      emailPlaceholder: 'پنهنجو اي ميل پتو لکو',
      continue: 'جاري رکو',
    },
  },
};
