/*
 * Supplies the Arabic text for the dashboard, welcome, profile and sign-up screens as one nested
 * constant of plain strings. There is no logic here: a caller walks the key path, for example
 * auth.verifySMS.title, and gets the wording to show. Values that change at run time appear as
 * double-brace slots inside the strings, to be replaced before display. The type import is erased
 * at compile time, so loading the module pulls in nothing from the schema.
 */
import type { Translation } from '../schema';

/**
 * The annotation makes the compiler reject a key the schema does not know, or a required one left
 * out, so keys change together with the schema and the other locales. Slot names such as {{count}}
 * and {{phone}} must stay untranslated, since they are matched by name: with count 3, living reads
 * "النشطة (3)". The livingLoading and livedLoading labels are the same words without the number,
 * for use while no count is known. The $10 in minimumCharge is literal text, so a change to that
 * amount has to be made here by hand.
 */
export const screens: Translation['screens'] = {
  dashboard: {
    welcome: 'مرحبًا بك في Velkaro',
    pullToRefresh: 'اسحب إلى الأسفل لتحديث الإيجارات',
    scanQR: 'امسح رمز QR للبدء',
    loadingMore: 'جارٍ تحميل المزيد...',
    living: 'النشطة ({{count}})',
    lived: 'المكتملة ({{count}})',
    livingLoading: 'النشطة',
    livedLoading: 'المكتملة',
    nothingHereYet: 'لا يوجد شيء هنا بعد — ابدأ إيجارك التالي!',
    loadingRentals: 'جارٍ تحميل الإيجارات...',
  },
  welcome: {
    subtitle: 'ابدأ بشروحاتنا السريعة لتتعلم كيف تستأجر معداتنا وتستمتع بها بكل سهولة.',
    kayak: {
      step1Title: 'امسح رمز QR',
      step1Description: 'امسح رمز QR لمعرفة الأسعار واتبع الإرشادات خطوة بخطوة للاستئجار.',
      step2Title: 'جدّف واستمتع!',
      step2Description:
        'يشمل كل إيجار سترات نجاة ومجدافًا وكاياك. كل ما تحتاج إليه ليوم ممتع على الماء.',
      step3Title: 'أعِد الكاياك وتابع يومك',
      step3Description:
        'أنهِ الإيجار في التطبيق واتبع الإرشادات السريعة والسهلة لإعادة الكاياك. لم يكن الخروج إلى الماء أسهل من ذلك يومًا!',
    },
    bike: {
      step1Title: 'امسح رمز QR',
      step1Description: 'امسح رمز QR الموجود على الدراجة لمعرفة الأسعار وطريقة الاستئجار.',
      step2Title: 'اركب الدراجة واستمتع!',
      step2Description:
        '"ما عليك إلا أن تركب دراجة وتنطلق في جولة على الطريق، دون أن تفكر في شيء سوى رحلتك." — A.C.D.',
      step3Title: 'أعِدها في أي محطة',
      step3Description:
        'أنهِ الإيجار في التطبيق عند إحدى المحطات واتبع الإرشادات لإقفال الدراجة. أنت الآن خبير في مشاركة الدراجات.',
    },
    door: {
      step1Title: 'امسح رمز QR',
      step1Description: 'امسح رمز QR لمعرفة الأسعار وطريقة بدء اللعب.',
      step2Title: 'استمتع!',
      step2Description:
        'ألعاب الحدائق طريقة رائعة لتستمتع العائلة كلها، من مباراة ودية إلى منافسة حقيقية.',
      step3Title: 'أعِد كل المحتويات إلى الخزانة',
      step3Description:
        'أنهِ الإيجار في التطبيق واتبع الإرشادات لإعادة كل المحتويات إلى الخزانة. إيجار سهل ومتعة بلا حدود!',
    },
  },
  profile: {
    paymentOptions: 'خيارات الدفع',
    memberships: 'العضويات',
    reportProblem: 'الإبلاغ عن مشكلة',
    legal: 'المعلومات القانونية',
    logOut: 'تسجيل الخروج',
    logOutTitle: 'تسجيل الخروج',
    logOutMessage: 'هل تريد بالتأكيد تسجيل الخروج؟',
    minimumCharge: 'الحد الأدنى لكل خصم من بطاقة الائتمان هو $10',
  },
  auth: {
    signUp: {
      phoneValidationError: 'يُرجى إدخال رقم هاتف صالح',
      insertPhone: 'أدخل رقم الهاتف',
      continueSMS: 'المتابعة عبر SMS',
      continueApple: 'المتابعة باستخدام Apple',
      continueGoogle: 'المتابعة باستخدام Google',
      termsAndPrivacy: 'بالمتابعة، فإنك توافق على شروط الخدمة وسياسة الخصوصية لدينا.',
    },
    signIn: {
      insertPhone: 'أدخل رقم الهاتف',
    },
    verifySMS: {
      title: 'تحقق من رقم هاتفك',
      description: 'أرسلنا رمز تحقق إلى {{phone}}',
      resend: 'إعادة إرسال الرمز',
      continue: 'متابعة',
    },
    signUpInfo: {
      firstName: 'الاسم الأول',
      firstNamePlaceholder: 'أدخل اسمك الأول',
      lastName: 'اسم العائلة',
      lastNamePlaceholder: 'أدخل اسم عائلتك',
      emailAddress: 'عنوان البريد الإلكتروني',
      emailPlaceholder: 'أدخل عنوان بريدك الإلكتروني',
      continue: 'متابعة',
    },
  },
};
