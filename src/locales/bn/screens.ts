/*
 * Provides the Bengali text for whole screens: the rental dashboard, the welcome tutorial, the
 * profile page and the sign-up flow with SMS verification. The tutorial keeps three parallel sets,
 * kayak, bike and door, with identical step keys, so one layout can show whichever set fits by
 * changing a single path segment. As plain data typed by the schema, it does nothing until a key
 * is looked up.
 */
import type { Translation } from '../schema';

/**
 * living and lived show {{count}} in brackets, which avoids plural forms: 3 gives "চলমান (3)" and
 * 0 gives "চলমান (0)". Their livingLoading and livedLoading partners repeat the word without a
 * number, so they can be shown while no count is available; keep each pair worded alike or the
 * label will change as the number appears. In verifySMS, {{phone}} stands mid-sentence before
 * "নম্বরে", so the surrounding word order depends on it. The $10 in minimumCharge is literal text
 * and does not follow any configured limit.
 */
export const screens: Translation['screens'] = {
  dashboard: {
    welcome: 'Velkaro-তে স্বাগতম',
    pullToRefresh: 'ভাড়ার তালিকা রিফ্রেশ করতে নিচে টানুন',
    scanQR: 'শুরু করতে একটি QR কোড স্ক্যান করুন',
    loadingMore: 'আরও লোড হচ্ছে...',
    living: 'চলমান ({{count}})',
    lived: 'সম্পন্ন ({{count}})',
    livingLoading: 'চলমান',
    livedLoading: 'সম্পন্ন',
    nothingHereYet: 'এখানে এখনও কিছু নেই — আপনার পরের ভাড়া শুরু করুন!',
    loadingRentals: 'ভাড়ার তালিকা লোড হচ্ছে...',
  },
  welcome: {
    subtitle: 'আমাদের সরঞ্জাম সহজে ভাড়া নেওয়া ও ব্যবহার শিখতে ছোট টিউটোরিয়াল দিয়ে শুরু করুন।',
    kayak: {
      step1Title: 'একটি QR কোড স্ক্যান করুন',
      step1Description: 'দাম দেখতে একটি QR কোড স্ক্যান করুন এবং ভাড়া নিতে ধাপে ধাপে নির্দেশ মেনে চলুন।',
      step2Title: 'বৈঠা চালান ও মজা করুন!',
      step2Description: 'প্রতিটি ভাড়ায় লাইফ জ্যাকেট, বৈঠা ও কায়াক থাকে। পানিতে মজার একটি দিনের জন্য যা যা লাগে সব।',
      step3Title: 'ফেরত দিন ও এগিয়ে চলুন',
      step3Description:
        'অ্যাপে ভাড়া শেষ করুন এবং কায়াক ফেরত দিতে ছোট, সহজ নির্দেশ মেনে চলুন। পানিতে নামা কখনও এত সহজ ছিল না!',
    },
    bike: {
      step1Title: 'একটি QR কোড স্ক্যান করুন',
      step1Description: 'দাম ও ভাড়া নেওয়ার নিয়ম দেখতে সাইকেলের QR কোড স্ক্যান করুন।',
      step2Title: 'সাইকেল চালান ও মজা করুন!',
      step2Description:
        '"শুধু একটা সাইকেলে চড়ে রাস্তায় বেড়াতে বেরিয়ে পড়ুন, যে পথে চলছেন তা ছাড়া আর কিছু না ভেবে।" - A.C.D.',
      step3Title: 'যেকোনো স্টেশনে ফেরত দিন',
      step3Description:
        'স্টেশনে অ্যাপে ভাড়া শেষ করুন এবং লক করার নির্দেশ মেনে চলুন। আপনি এখন সাইকেল শেয়ারিংয়ে ওস্তাদ।',
    },
    door: {
      step1Title: 'একটি QR কোড স্ক্যান করুন',
      step1Description: 'দাম ও খেলা শুরু করার নিয়ম দেখতে একটি QR কোড স্ক্যান করুন।',
      step2Title: 'উপভোগ করুন!',
      step2Description:
        'লনের খেলা পুরো পরিবারের মজা করার দারুণ উপায়। বন্ধুদের খেলা থেকে জমজমাট প্রতিযোগিতা পর্যন্ত।',
      step3Title: 'সব জিনিস লকারে ফেরত রাখুন',
      step3Description:
        'অ্যাপে ভাড়া শেষ করুন এবং সব জিনিস লকারে ফেরত রাখতে নির্দেশ মেনে চলুন। সহজ ভাড়া, অফুরন্ত মজা!',
    },
  },
  profile: {
    paymentOptions: 'পেমেন্টের উপায়',
    memberships: 'সদস্যপদ',
    reportProblem: 'সমস্যা জানান',
    legal: 'আইনি তথ্য',
    logOut: 'লগ আউট',
    logOutTitle: 'লগ আউট করুন',
    logOutMessage: 'আপনি কি সত্যিই লগ আউট করতে চান?',
    minimumCharge: 'প্রতি ক্রেডিট কার্ড পেমেন্টে সর্বনিম্ন $10',
  },
  auth: {
    signUp: {
      phoneValidationError: 'সঠিক ফোন নম্বর লিখুন',
      insertPhone: 'ফোন নম্বর লিখুন',
      continueSMS: 'SMS দিয়ে এগিয়ে যান',
      continueApple: 'Apple দিয়ে এগিয়ে যান',
      continueGoogle: 'Google দিয়ে এগিয়ে যান',
      termsAndPrivacy: 'এগিয়ে গেলে আপনি আমাদের সেবার শর্তাবলি ও গোপনীয়তা নীতিতে সম্মত হচ্ছেন।',
    },
    signIn: {
      insertPhone: 'ফোন নম্বর লিখুন',
    },
    verifySMS: {
      title: 'আপনার ফোন নম্বর যাচাই করুন',
      description: 'আমরা {{phone}} নম্বরে একটি যাচাইকরণ কোড পাঠিয়েছি',
      resend: 'আবার কোড পাঠান',
      continue: 'এগিয়ে যান',
    },
    signUpInfo: {
      firstName: 'নাম',
      firstNamePlaceholder: 'আপনার নাম লিখুন',
      lastName: 'পদবি',
      lastNamePlaceholder: 'আপনার পদবি লিখুন',
      emailAddress: 'ইমেইল ঠিকানা',
      emailPlaceholder: 'আপনার ইমেইল ঠিকানা লিখুন',
      continue: 'এগিয়ে যান',
    },
  },
};
