/*
 * Supplies the Uzbek text for the dashboard, the introductory guides, the profile page and the
 * sign-in flow. The introduction has three variants, for kayak, bike and door, and each runs
 * through scanning, enjoying and returning in three title and description pairs. Sign-in text
 * follows the customer from entering a phone number, through confirming an SMS code, to giving a
 * name and email. All of it is static data checked against the screens section of the schema, with
 * counts and the phone number left as tokens.
 */
import type { Translation } from '../schema';

/**
 * living and lived carry a count, so three active rentals read "Faol (3)"; livingLoading and
 * livedLoading are the same labels without a number, for when no count is available. Uzbek here
 * writes o' and g' with a plain apostrophe, which is why many strings use double quotes. The bike
 * step2Description also contains quoted speech, so its inner double quotes are escaped, and
 * removing a backslash would end the string early. In verifySMS.description the case ending sits
 * on the word after the phone token, so the number itself needs no suffix. The $10 in
 * minimumCharge is fixed text, not a token.
 */
export const screens: Translation['screens'] = {
  dashboard: {
    welcome: 'Velkaro-ga xush kelibsiz',
    pullToRefresh: 'Ijaralarni yangilash uchun pastga torting',
    scanQR: 'Boshlash uchun QR kodni skanerlang',
    loadingMore: 'Yana yuklanmoqda...',
    living: 'Faol ({{count}})',
    lived: 'Yakunlangan ({{count}})',
    livingLoading: 'Faol',
    livedLoading: 'Yakunlangan',
    nothingHereYet: "Bu yerda hali hech narsa yo'q — keyingi ijarangizni boshlang!",
    loadingRentals: 'Ijaralar yuklanmoqda...',
  },
  welcome: {
    subtitle:
      "Jihozlarimizni oson ijaraga olish va ulardan zavqlanishni o'rganish uchun qisqa qo'llanmalarimizdan boshlang.",
    kayak: {
      step1Title: 'QR kodni skanerlang',
      step1Description:
        "Narxlarni ko'rish uchun QR kodni skanerlang va ijaraga olish uchun ko'rsatmalarga qadamma-qadam amal qiling.",
      step2Title: 'Eshkak eshing va zavqlaning!',
      step2Description:
        "Har bir ijaraga qutqaruv jiletlari, eshkak va kayak kiradi. Suvda maroqli kun o'tkazish uchun kerak bo'lgan hamma narsa.",
      step3Title: "Qaytaring va yo'lingizda davom eting",
      step3Description:
        "Ijarani ilovada yakunlang va kayakni qaytarish uchun qisqa va oson ko'rsatmalarga amal qiling. Suvga chiqish hech qachon bunchalik oson bo'lmagan!",
    },
    bike: {
      step1Title: 'QR kodni skanerlang',
      step1Description:
        "Narxlar va ijaraga olish tartibini ko'rish uchun velosipeddagi QR kodni skanerlang.",
      step2Title: 'Haydang va zavqlaning!',
      step2Description:
        "\"Shunchaki velosipedga mining va yo'l bo'ylab aylanib keling, safaringizdan boshqa hech narsani o'ylamang.\" — A.C.D.",
      step3Title: 'Istalgan stansiyada qaytaring',
      step3Description:
        "Ijarani stansiyada ilova orqali yakunlang va qulflash uchun ko'rsatmalarga amal qiling. Endi siz velosiped ijarasi ustasisiz.",
    },
    door: {
      step1Title: 'QR kodni skanerlang',
      step1Description: "Narxlar va o'yinni boshlash tartibini ko'rish uchun QR kodni skanerlang.",
      step2Title: 'Zavqlaning!',
      step2Description:
        "Maysazor o'yinlari butun oila bilan zavqlanishning ajoyib usuli. Do'stona o'yindan haqiqiy musobaqagacha.",
      step3Title: 'Hamma narsani shkafga qaytaring',
      step3Description:
        "Ijarani ilovada yakunlang va hamma narsani shkafga qaytarish uchun ko'rsatmalarga amal qiling. Oson ijara, cheksiz zavq!",
    },
  },
  profile: {
    paymentOptions: "To'lov usullari",
    memberships: "A'zoliklar",
    reportProblem: 'Muammo haqida xabar berish',
    legal: "Huquqiy ma'lumot",
    logOut: 'Chiqish',
    logOutTitle: 'Chiqish',
    logOutMessage: 'Rostdan ham chiqmoqchimisiz?',
    minimumCharge: 'Kredit kartadan bir martada kamida $10 yechiladi',
  },
  auth: {
    signUp: {
      phoneValidationError: "Iltimos, to'g'ri telefon raqamini kiriting",
      insertPhone: 'Telefon raqamini kiriting',
      continueSMS: 'SMS orqali davom etish',
      continueApple: 'Apple orqali davom etish',
      continueGoogle: 'Google orqali davom etish',
      termsAndPrivacy:
        "Davom etish orqali siz Xizmat ko'rsatish shartlarimiz va Maxfiylik siyosatimizga rozilik bildirasiz.",
    },
    signIn: {
      insertPhone: 'Telefon raqamini kiriting',
    },
    verifySMS: {
      title: 'Telefon raqamingizni tasdiqlang',
      description: '{{phone}} raqamiga tasdiqlash kodini yubordik',
      resend: 'Kodni qayta yuborish',
      continue: 'Davom etish',
    },
    signUpInfo: {
      firstName: 'Ism',
      firstNamePlaceholder: 'Ismingizni kiriting',
      lastName: 'Familiya',
      lastNamePlaceholder: 'Familiyangizni kiriting',
      emailAddress: 'Elektron pochta manzili',
      emailPlaceholder: 'Elektron pochta manzilingizni kiriting',
      continue: 'Davom etish',
    },
  },
};
