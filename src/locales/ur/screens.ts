/*
 * Supplies the Urdu wording for whole screens: the rental dashboard, the welcome tutorials, the
 * profile page and the sign-up flow with its SMS check. The tutorials come in three parallel sets,
 * kayak, bike and door, each with three titled steps that go from scanning a QR code through
 * enjoying the rental to returning it. Sign-up texts run from entering a phone number, through the
 * code sent to it, to name and email details. The object contains strings only, and its type
 * annotation ties the nesting to the shared schema at compile time.
 */
import type { Translation } from '../schema';

/**
 * living and lived carry a count token, so a count of 3 gives the label followed by (3);
 * livingLoading and livedLoading are the same words without a token and can be shown when there is
 * no number to fill in. minimumCharge has $10 written into the sentence, so a different minimum
 * means editing the text, not passing a value. The door tutorial describes lawn games and
 * returning items to the locker, while the bike tutorial speaks of returning at any station, so
 * their third steps cannot be swapped. The double quotes inside the bike's second step are
 * displayed characters, not string delimiters.
 */
export const screens: Translation['screens'] = {
  dashboard: {
    welcome: 'آپ کا Velkaro میں خیرمقدم ہے',
    pullToRefresh: 'رینٹلز تازہ کرنے کے لیے نیچے کھینچیں',
    scanQR: 'شروع کرنے کے لیے QR کوڈ اسکین کریں',
    loadingMore: 'مزید لوڈ ہو رہا ہے...',
    living: 'جاری ({{count}})',
    lived: 'مکمل ({{count}})',
    livingLoading: 'جاری',
    livedLoading: 'مکمل',
    nothingHereYet: 'یہاں ابھی کچھ نہیں ہے — اپنا اگلا رینٹل شروع کریں!',
    loadingRentals: 'رینٹلز لوڈ ہو رہے ہیں...',
  },
  welcome: {
    subtitle:
      'ہمارے مختصر ٹیوٹوریلز سے آغاز کریں اور جانیں کہ سامان آسانی سے کرائے پر لے کر کیسے لطف اٹھائیں۔',
    kayak: {
      step1Title: 'ایک QR کوڈ اسکین کریں',
      step1Description:
        'قیمت جاننے کے لیے QR کوڈ اسکین کریں اور کرائے پر لینے کے لیے مرحلہ وار ہدایات پر عمل کریں۔',
      step2Title: 'چپو چلائیں اور مزے کریں!',
      step2Description:
        'ہر رینٹل میں لائف جیکٹس، چپو اور کایاک شامل ہیں۔ پانی پر مزے دار دن گزارنے کے لیے ضروری ہر چیز۔',
      step3Title: 'واپس کریں اور آگے بڑھیں',
      step3Description:
        'ایپ میں رینٹل ختم کریں اور کایاک واپس کرنے کی مختصر اور آسان ہدایات پر عمل کریں۔ پانی پر نکلنا کبھی اتنا آسان نہ تھا!',
    },
    bike: {
      step1Title: 'ایک QR کوڈ اسکین کریں',
      step1Description:
        'قیمت اور کرائے پر لینے کا طریقہ جاننے کے لیے سائیکل پر لگا QR کوڈ اسکین کریں۔',
      step2Title: 'سائیکل چلائیں اور مزے کریں!',
      step2Description:
        '"بس سائیکل پر سوار ہوں اور سڑک پر گھومنے نکل جائیں، اپنے سفر کے سوا کسی چیز کا خیال نہ کریں۔" — A.C.D.',
      step3Title: 'کسی بھی اسٹیشن پر واپس کریں',
      step3Description:
        'کسی اسٹیشن پر پہنچ کر ایپ میں رینٹل ختم کریں اور لاک کرنے کی ہدایات پر عمل کریں۔ اب آپ بائیک شیئرنگ کے ماہر ہیں۔',
    },
    door: {
      step1Title: 'ایک QR کوڈ اسکین کریں',
      step1Description: 'قیمت اور کھیل شروع کرنے کا طریقہ جاننے کے لیے QR کوڈ اسکین کریں۔',
      step2Title: 'لطف اٹھائیں!',
      step2Description:
        'لان گیمز پورے خاندان کے ساتھ مزے کرنے کا بہترین طریقہ ہیں۔ دوستانہ میچ سے لے کر سخت مقابلے تک۔',
      step3Title: 'سارا سامان لاکر میں واپس رکھیں',
      step3Description:
        'ایپ میں رینٹل ختم کریں اور سارا سامان لاکر میں واپس رکھنے کی ہدایات پر عمل کریں۔ آسان رینٹل، بے پناہ مزہ!',
    },
  },
  profile: {
    paymentOptions: 'ادائیگی کے طریقے',
    memberships: 'رکنیتیں',
    reportProblem: 'مسئلے کی اطلاع دیں',
    legal: 'قانونی معلومات',
    logOut: 'لاگ آؤٹ',
    logOutTitle: 'لاگ آؤٹ',
    logOutMessage: 'کیا آپ واقعی لاگ آؤٹ کرنا چاہتے ہیں؟',
    minimumCharge: 'کریڈٹ کارڈ سے ہر ادائیگی کم از کم $10',
  },
  auth: {
    signUp: {
      phoneValidationError: 'براہ کرم درست فون نمبر درج کریں',
      insertPhone: 'فون نمبر درج کریں',
      continueSMS: 'بذریعہ SMS جاری رکھیں',
      continueApple: 'بذریعہ Apple جاری رکھیں',
      continueGoogle: 'بذریعہ Google جاری رکھیں',
      termsAndPrivacy:
        'جاری رکھنے سے آپ ہماری سروس کی شرائط اور رازداری کی پالیسی سے اتفاق کرتے ہیں۔',
    },
    signIn: {
      insertPhone: 'فون نمبر درج کریں',
    },
    verifySMS: {
      title: 'اپنے فون نمبر کی تصدیق کریں',
      description: 'ہم نے {{phone}} پر تصدیقی کوڈ بھیجا ہے',
      resend: 'کوڈ دوبارہ بھیجیں',
      continue: 'جاری رکھیں',
    },
    signUpInfo: {
      firstName: 'پہلا نام',
      firstNamePlaceholder: 'اپنا پہلا نام درج کریں',
      lastName: 'آخری نام',
      lastNamePlaceholder: 'اپنا آخری نام درج کریں',
      emailAddress: 'ای میل پتہ',
      emailPlaceholder: 'اپنا ای میل پتہ درج کریں',
      continue: 'جاری رکھیں',
    },
  },
};
