/*
 * Provides the Persian wording for whole screens: the rental dashboard, the introductory
 * tutorials, the profile page and the sign-up and verification forms. Each tutorial under welcome
 * has three numbered title and description pairs that move from scanning a code, through using the
 * equipment, to returning it. The numbers in the keys carry that sequence, so moving a text to
 * another step changes the story the user reads. The object is static data checked against the
 * schema, and only the dashboard counts and the phone number are filled in at display time.
 */
import type { Translation } from '../schema';

/**
 * living and lived take a count, so 3 active rentals read as the label followed by (3), while
 * livingLoading and livedLoading hold the same labels without brackets for when no number is
 * known. The door tutorial talks about lawn games and a locker, so judge that group by its text
 * rather than its key. The $10 in minimumCharge is written into the sentence and will not follow a
 * change to the real limit. Button texts such as continueSMS repeat wording held in the components
 * translations; each copy is separate and has to be edited on its own.
 */
export const screens: Translation['screens'] = {
  dashboard: {
    welcome: 'به Velkaro خوش آمدید',
    pullToRefresh: 'برای تازه‌سازی اجاره‌ها به پایین بکشید',
    scanQR: 'برای شروع، یک کد QR اسکن کنید',
    loadingMore: 'در حال بارگذاری موارد بیشتر...',
    living: 'فعال ({{count}})',
    lived: 'پایان‌یافته ({{count}})',
    livingLoading: 'فعال',
    livedLoading: 'پایان‌یافته',
    nothingHereYet: 'هنوز چیزی اینجا نیست — اجارهٔ بعدی خود را شروع کنید!',
    loadingRentals: 'در حال بارگذاری اجاره‌ها...',
  },
  welcome: {
    subtitle:
      'با آموزش‌های کوتاه ما شروع کنید تا یاد بگیرید چگونه به‌آسانی تجهیزات را اجاره کنید و لذت ببرید.',
    kayak: {
      step1Title: 'کد QR را اسکن کنید',
      step1Description:
        'برای دیدن قیمت‌ها کد QR را اسکن کنید و برای اجاره، راهنما را گام‌به‌گام دنبال کنید.',
      step2Title: 'پارو بزنید و لذت ببرید!',
      step2Description:
        'هر اجاره شامل جلیقهٔ نجات، پارو و کایاک است. همهٔ آنچه برای یک روز خوش روی آب لازم دارید.',
      step3Title: 'بازگردانید و به راهتان ادامه دهید',
      step3Description:
        'اجاره را در برنامه پایان دهید و راهنمای کوتاه و آسان بازگرداندن کایاک را دنبال کنید. رفتن روی آب هرگز این‌قدر آسان نبوده است!',
    },
    bike: {
      step1Title: 'کد QR را اسکن کنید',
      step1Description: 'برای دیدن قیمت‌ها و روش اجاره، کد QR روی دوچرخه را اسکن کنید.',
      step2Title: 'رکاب بزنید و لذت ببرید!',
      step2Description:
        '"فقط سوار دوچرخه شوید و در جاده چرخی بزنید، بی‌آنکه به چیزی جز مسیری که می‌روید فکر کنید." — A.C.D.',
      step3Title: 'در هر ایستگاهی بازگردانید',
      step3Description:
        'اجاره را در یک ایستگاه از طریق برنامه پایان دهید و راهنمای قفل کردن را دنبال کنید. حالا شما در دوچرخهٔ اشتراکی استاد شده‌اید.',
    },
    door: {
      step1Title: 'کد QR را اسکن کنید',
      step1Description: 'برای دیدن قیمت‌ها و روش شروع بازی، کد QR را اسکن کنید.',
      step2Title: 'لذت ببرید!',
      step2Description:
        'بازی‌های روی چمن راهی عالی برای خوش‌گذرانی همهٔ خانواده است. از مسابقهٔ دوستانه تا رقابت جدی.',
      step3Title: 'همهٔ وسایل را به کمد بازگردانید',
      step3Description:
        'اجاره را در برنامه پایان دهید و راهنمای بازگرداندن همهٔ وسایل به کمد را دنبال کنید. اجارهٔ آسان، لذت بی‌پایان!',
    },
  },
  profile: {
    paymentOptions: 'گزینه‌های پرداخت',
    memberships: 'عضویت‌ها',
    reportProblem: 'گزارش مشکل',
    legal: 'اطلاعات حقوقی',
    logOut: 'خروج',
    logOutTitle: 'خروج',
    logOutMessage: 'مطمئنید که می‌خواهید خارج شوید؟',
    minimumCharge: 'حداقل مبلغ هر برداشت از کارت اعتباری $10 است',
  },
  auth: {
    signUp: {
      phoneValidationError: 'لطفاً شماره تلفن معتبری وارد کنید',
      insertPhone: 'شماره تلفن را وارد کنید',
      continueSMS: 'ادامه با SMS',
      continueApple: 'ادامه با Apple',
      continueGoogle: 'ادامه با Google',
      termsAndPrivacy: 'با ادامه دادن، شرایط خدمات و سیاست حریم خصوصی ما را می‌پذیرید.',
    },
    signIn: {
      insertPhone: 'شماره تلفن را وارد کنید',
    },
    verifySMS: {
      title: 'شماره تلفن خود را تأیید کنید',
      description: 'کد تأیید را به {{phone}} فرستادیم',
      resend: 'ارسال دوبارهٔ کد',
      continue: 'ادامه',
    },
    signUpInfo: {
      firstName: 'نام',
      firstNamePlaceholder: 'نام خود را وارد کنید',
      lastName: 'نام خانوادگی',
      lastNamePlaceholder: 'نام خانوادگی خود را وارد کنید',
      emailAddress: 'نشانی ایمیل',
      emailPlaceholder: 'نشانی ایمیل خود را وارد کنید',
      continue: 'ادامه',
    },
  },
};
