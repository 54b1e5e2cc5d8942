/*
 * Supplies the Punjabi text for the rental app's main screens: dashboard, onboarding guides,
 * profile and phone sign-up. It holds data only and runs no logic, so whatever reads it picks a
 * string by its key path and fills in the double-brace placeholders. The type import is erased
 * when the code is compiled, so the schema is used for checking and adds no runtime dependency.
 * The keys belong to the schema and stay in English; only the values are Punjabi.
 */
import type { Translation } from '../schema';

/**
 * The indexed type ties this object to the screens branch of the schema, so a misspelt or absent
 * required key fails type checking instead of showing up as a blank label. Placeholder names
 * inside the strings are not checked, so {{count}} and {{phone}} must be kept letter for letter:
 * with count 3, living reads 'ਚਾਲੂ (3)', while livingLoading is the same label for when no count
 * is known yet. Values containing the apostrophe of 'ਤੇ sit in double quotes, because in single
 * quotes it would end the string early; the quotation in the bike guide therefore escapes its
 * inner double quotes.
 */
export const screens: Translation['screens'] = {
  dashboard: {
    welcome: 'Velkaro ਵਿੱਚ ਜੀ ਆਇਆਂ ਨੂੰ',
    pullToRefresh: 'ਕਿਰਾਏ ਤਾਜ਼ਾ ਕਰਨ ਲਈ ਹੇਠਾਂ ਖਿੱਚੋ',
    scanQR: 'ਸ਼ੁਰੂ ਕਰਨ ਲਈ QR ਕੋਡ ਸਕੈਨ ਕਰੋ',
    loadingMore: 'ਹੋਰ ਲੋਡ ਹੋ ਰਿਹਾ ਹੈ...',
    living: 'ਚਾਲੂ ({{count}})',
    lived: 'ਪੂਰੇ ਹੋਏ ({{count}})',
    livingLoading: 'ਚਾਲੂ',
    livedLoading: 'ਪੂਰੇ ਹੋਏ',
    nothingHereYet: 'ਇੱਥੇ ਅਜੇ ਕੁਝ ਨਹੀਂ — ਆਪਣਾ ਅਗਲਾ ਕਿਰਾਇਆ ਸ਼ੁਰੂ ਕਰੋ!',
    loadingRentals: 'ਕਿਰਾਏ ਲੋਡ ਹੋ ਰਹੇ ਹਨ...',
  },
  welcome: {
    subtitle: "ਸਾਡਾ ਸਾਮਾਨ ਸੌਖ ਨਾਲ ਕਿਰਾਏ 'ਤੇ ਲੈਣਾ ਅਤੇ ਵਰਤਣਾ ਸਿੱਖਣ ਲਈ ਸਾਡੀਆਂ ਛੋਟੀਆਂ ਗਾਈਡਾਂ ਤੋਂ ਸ਼ੁਰੂ ਕਰੋ।",
    kayak: {
      step1Title: 'QR ਕੋਡ ਸਕੈਨ ਕਰੋ',
      step1Description: "ਕੀਮਤਾਂ ਦੇਖਣ ਲਈ QR ਕੋਡ ਸਕੈਨ ਕਰੋ ਅਤੇ ਕਿਰਾਏ 'ਤੇ ਲੈਣ ਲਈ ਇੱਕ-ਇੱਕ ਕਦਮ ਪੂਰਾ ਕਰੋ।",
      step2Title: 'ਚਲਾਓ ਅਤੇ ਮਜ਼ਾ ਲਓ!',
      step2Description:
        "ਹਰ ਕਿਰਾਏ ਵਿੱਚ ਲਾਈਫ ਜੈਕਟਾਂ, ਚੱਪੂ ਅਤੇ ਕਾਇਆਕ ਸ਼ਾਮਲ ਹਨ। ਪਾਣੀ 'ਤੇ ਮਜ਼ੇਦਾਰ ਦਿਨ ਲਈ ਲੋੜੀਂਦਾ ਸਭ ਕੁਝ।",
      step3Title: 'ਵਾਪਸ ਕਰੋ ਅਤੇ ਅੱਗੇ ਵਧੋ',
      step3Description:
        "ਐਪ ਵਿੱਚ ਕਿਰਾਇਆ ਖਤਮ ਕਰੋ ਅਤੇ ਕਾਇਆਕ ਵਾਪਸ ਕਰਨ ਲਈ ਛੋਟੀਆਂ, ਸੌਖੀਆਂ ਹਦਾਇਤਾਂ ਮੰਨੋ। ਪਾਣੀ 'ਤੇ ਜਾਣਾ ਪਹਿਲਾਂ ਕਦੇ ਇੰਨਾ ਸੌਖਾ ਨਹੀਂ ਸੀ!",
    },
    bike: {
      step1Title: 'QR ਕੋਡ ਸਕੈਨ ਕਰੋ',
      step1Description: "ਕੀਮਤਾਂ ਅਤੇ ਕਿਰਾਏ 'ਤੇ ਲੈਣ ਦਾ ਤਰੀਕਾ ਦੇਖਣ ਲਈ ਸਾਈਕਲ ਦਾ QR ਕੋਡ ਸਕੈਨ ਕਰੋ।",
      step2Title: 'ਚਲਾਓ ਅਤੇ ਮਜ਼ਾ ਲਓ!',
      step2Description:
        "\"ਬੱਸ ਸਾਈਕਲ 'ਤੇ ਚੜ੍ਹੋ ਅਤੇ ਸੜਕ 'ਤੇ ਘੁੰਮਣ ਨਿਕਲ ਜਾਓ, ਜਿਸ ਸਫ਼ਰ 'ਤੇ ਹੋ ਉਸ ਤੋਂ ਬਿਨਾਂ ਕੁਝ ਵੀ ਸੋਚੇ ਬਗੈਰ।\" - A.C.D.",
      step3Title: "ਕਿਸੇ ਵੀ ਸਟੇਸ਼ਨ 'ਤੇ ਵਾਪਸ ਕਰੋ",
      step3Description:
        "ਸਟੇਸ਼ਨ 'ਤੇ ਐਪ ਵਿੱਚ ਕਿਰਾਇਆ ਖਤਮ ਕਰੋ ਅਤੇ ਲਾਕ ਕਰਨ ਦੀਆਂ ਹਦਾਇਤਾਂ ਮੰਨੋ। ਹੁਣ ਤੁਸੀਂ ਸਾਂਝੇ ਸਾਈਕਲਾਂ ਦੇ ਮਾਹਰ ਹੋ।",
    },
    door: {
      step1Title: 'QR ਕੋਡ ਸਕੈਨ ਕਰੋ',
      step1Description: 'ਕੀਮਤਾਂ ਅਤੇ ਖੇਡਣਾ ਸ਼ੁਰੂ ਕਰਨ ਦਾ ਤਰੀਕਾ ਦੇਖਣ ਲਈ QR ਕੋਡ ਸਕੈਨ ਕਰੋ।',
      step2Title: 'ਆਨੰਦ ਲਓ!',
      step2Description: 'ਘਾਹ ਦੀਆਂ ਖੇਡਾਂ ਪੂਰੇ ਪਰਿਵਾਰ ਲਈ ਮਜ਼ੇ ਦਾ ਵਧੀਆ ਤਰੀਕਾ ਹਨ। ਦੋਸਤਾਨਾ ਮੈਚ ਤੋਂ ਲੈ ਕੇ ਮੁਕਾਬਲੇ ਤੱਕ।',
      step3Title: 'ਸਾਰੀਆਂ ਚੀਜ਼ਾਂ ਲਾਕਰ ਵਿੱਚ ਵਾਪਸ ਰੱਖੋ',
      step3Description:
        'ਐਪ ਵਿੱਚ ਕਿਰਾਇਆ ਖਤਮ ਕਰੋ ਅਤੇ ਸਾਰੀਆਂ ਚੀਜ਼ਾਂ ਲਾਕਰ ਵਿੱਚ ਵਾਪਸ ਰੱਖਣ ਲਈ ਹਦਾਇਤਾਂ ਮੰਨੋ। ਸੌਖਾ ਕਿਰਾਇਆ, ਬੇਅੰਤ ਮਜ਼ਾ!',
    },
  },
  profile: {
    paymentOptions: 'ਭੁਗਤਾਨ ਵਿਕਲਪ',
    memberships: 'ਮੈਂਬਰਸ਼ਿਪਾਂ',
    reportProblem: 'ਸਮੱਸਿਆ ਦੱਸੋ',
    legal: 'ਕਾਨੂੰਨੀ',
    logOut: 'ਲੌਗ ਆਊਟ',
    logOutTitle: 'ਲੌਗ ਆਊਟ ਕਰੋ',
    logOutMessage: 'ਕੀ ਤੁਸੀਂ ਸੱਚਮੁੱਚ ਲੌਗ ਆਊਟ ਕਰਨਾ ਚਾਹੁੰਦੇ ਹੋ?',
    minimumCharge: 'ਹਰ ਕ੍ਰੈਡਿਟ ਕਾਰਡ ਭੁਗਤਾਨ ਲਈ ਘੱਟੋ-ਘੱਟ $10',
  },
  auth: {
    signUp: {
      phoneValidationError: 'ਸਹੀ ਫੋਨ ਨੰਬਰ ਭਰੋ',
      insertPhone: 'ਫੋਨ ਨੰਬਰ ਭਰੋ',
      continueSMS: 'SMS ਨਾਲ ਜਾਰੀ ਰੱਖੋ',
      continueApple: 'Apple ਨਾਲ ਜਾਰੀ ਰੱਖੋ',
      continueGoogle: 'Google ਨਾਲ ਜਾਰੀ ਰੱਖੋ',
      termsAndPrivacy: 'ਜਾਰੀ ਰੱਖ ਕੇ ਤੁਸੀਂ ਸਾਡੀਆਂ ਸੇਵਾ ਸ਼ਰਤਾਂ ਅਤੇ ਪਰਦੇਦਾਰੀ ਨੀਤੀ ਨਾਲ ਸਹਿਮਤ ਹੁੰਦੇ ਹੋ।',
    },
    signIn: {
      insertPhone: 'ਫੋਨ ਨੰਬਰ ਭਰੋ',
    },
    verifySMS: {
      title: 'ਆਪਣੇ ਫੋਨ ਨੰਬਰ ਦੀ ਤਸਦੀਕ ਕਰੋ',
      description: "ਅਸੀਂ {{phone}} 'ਤੇ ਤਸਦੀਕ ਕੋਡ ਭੇਜਿਆ ਹੈ",
      resend: 'ਕੋਡ ਦੁਬਾਰਾ ਭੇਜੋ',
      continue: 'ਜਾਰੀ ਰੱਖੋ',
    },
    signUpInfo: {
      firstName: 'ਪਹਿਲਾ ਨਾਂ',
      firstNamePlaceholder: 'ਆਪਣਾ ਪਹਿਲਾ ਨਾਂ ਭਰੋ',
      lastName: 'ਆਖਰੀ ਨਾਂ',
      lastNamePlaceholder: 'ਆਪਣਾ ਆਖਰੀ ਨਾਂ ਭਰੋ',
      emailAddress: 'ਈਮੇਲ ਪਤਾ',
      emailPlaceholder: 'ਆਪਣਾ ਈਮੇਲ ਪਤਾ ਭਰੋ',
      continue: 'ਜਾਰੀ ਰੱਖੋ',
    },
  },
};
