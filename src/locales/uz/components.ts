/*
 * Supplies the Uzbek wording, in Latin script, for the shared interface pieces, under the same
 * type as the Urdu components object. Both languages therefore answer to the same key paths, and a
 * key renamed in the schema has to be renamed in each of them. The entries are constant strings
 * with no logic; run-time values enter through named tokens in double braces. Because tokens are
 * matched by name and not by position, a sentence may place them wherever Uzbek grammar wants
 * them, but the names themselves must stay untranslated. Permission texts, button labels and
 * receipt fragments partly refer to or continue one another.
 */
import type { Translation } from '../schema';

/**
 * Uzbek writes many words with an apostrophe, as in a'zolik, so those strings use double quotes;
 * in single quotes the apostrophe would end the string early. The promo texts read as one
 * sentence: with amount 5 and hours 2, couldSave gives the $5 part, memberPerks continues in lower
 * case and ends in a space, then freeHours adds 2 soat BEPUL. In buyNow, price 99 and
 * discountedPrice 79 show $99/yil first and $79 after it, so swapping the tokens would reverse the
 * offer. Capitals, as in the membershipInfo labels, are typed into the text.
 * confirmSubscribeAndRent repeats the rentandsuscribe label and must follow its wording.
 */
export const components: Translation['components'] = {
  permissions: {
    location: {
      title: 'Joylashuvga ruxsat kerak',
      description:
        'Ijarani davom ettirish uchun qurilma sozlamalarida Velkaro VEXO uchun joylashuvga ruxsat bering.',
      openSettings: 'Sozlamalarni ochish',
      androidStep1: "Ilova sozlamalarida 'Ruxsatlar' bo'limini bosing",
      androidStep2: "'Joylashuv' bandini tanlang",
      androidStep3: "'Har doim ruxsat berish' bandini tanlang",
      deniedTitle: 'Joylashuvga ruxsat berilmadi',
      deniedDescription:
        '{{device}} ijarasini davom ettirish uchun sozlamalarda joylashuvga ruxsat bering.',
      blockedTitle: 'Joylashuvga ruxsat bloklangan',
      blockedDescription:
        'Joylashuvga ruxsat bloklangan. Davom etish uchun qurilma sozlamalarida ruxsat bering.',
      limitedTitle: 'Joylashuvga cheklangan ruxsat',
      limitedDescription:
        "Butun ijara davomida joylashuvingizni bilishimiz kerak. Iltimos, 'Har doim' yoki 'Har doim ruxsat berish' bandini tanlang.",
      allow: 'Ruxsat berish',
      tryAgain: 'Qayta urinish',
      updateSettings: "Sozlamalarni o'zgartirish",
      continueWithLimited: 'Cheklangan ruxsat bilan',
      iosStep1: 'Sozlamalar ilovasini oching',
      iosStep2: "'Velkaro VEXO' ilovasini tanlang",
      iosStep3: "'Joylashuv' bo'limiga kirib, 'Har doim' bandini tanlang",
      androidBackgroundInstructions:
        "Ilova fonda ishlaganda ham safaringizni kuzatish uchun 'Har doim ruxsat berish' bandini tanlang.",
    },
  },
  rentalCard: {
    endRental: 'Ijarani yakunlash',
  },
  bottomNav: {
    scan: 'Skanerlash',
    home: 'Asosiy',
    map: 'Xarita',
    account: 'Hisob',
  },
  auth: {
    signIn: {
      insertPhone: 'Telefon raqamini kiriting',
      smsCodeSent: 'Iltimos, telefoningizga yuborgan SMS kodimizni kiriting',
      smsCodeReSendIn: 'SMS kodni qayta yuborish',
      smsCodeReSend: 'SMS kodni qayta yuborish',
      email: 'Elektron pochta',
      password: 'Parol',
      confirmPassword: 'Parolni tasdiqlang',
      signUp: "Ro'yxatdan o'tish",
      alreadyHaveAccount: 'Hisobingiz bormi?',
      login: 'Kirish',
    },
  },
  button: {
    cancel: 'Bekor qilish',
    continueSMS: 'SMS orqali davom etish',
    goBack: 'Orqaga qaytish',
    rateAndFinish: 'Baholash va yakunlash',
    purchase: 'Sotib olish',
    learnMore: 'Batafsil',
    buyNow: 'Hozir sotib olish',
    continue: 'Davom etish',
    continueApple: 'Apple orqali davom etish',
    continueGoogle: 'Google orqali davom etish',
  },
  bottomHeader: {
    back: 'Orqaga',
    close: 'Yopish',
  },
  cameraScanner: {
    lastRentalNotCharged: 'Oxirgi ijarangiz uchun haq olinmadi',
    closed: 'Yopiq',
    systemInHibernation: 'Tizim hozir uyqu rejimida.',
    requestingPermission: "Kamera uchun ruxsat so'ralmoqda...",
    processingCode: 'Kod tekshirilmoqda...',
    cameraAccessRequired: 'Kameraga ruxsat kerak',
    cameraAccessDescription:
      'Surat yoki video olishingiz uchun ilovaga kameradan foydalanish ruxsati kerak.',
    cameraAccessDisabled: "Kameraga ruxsat o'chirilgan. Davom etish uchun uni Sozlamalarda yoqing.",
    openSettings: 'Sozlamalarni ochish',
    allowCameraAccess: 'Kameraga ruxsat berish',
    scanNewKayak: 'Yangi kayakni skanerlang',
  },
  rentalDetailsLayout: {
    endingRental: 'Ijara yakunlanmoqda',
    retry: 'Qayta urinish',
    cancel: 'Bekor qilish',
    noDamage: "Shikast yo'q",
    reportDamage: 'Shikast haqida xabar',
    continue: 'Davom etish',
  },
  rental: {
    start: {
      rentandsuscribe: 'Ijaraga olish va obuna',
      rent: 'Ijaraga olish',
    },
    card: {
      active: 'Faol',
      completed: 'Yakunlangan',
      duration: 'Davomiyligi:',
      startTime: 'Boshlanish vaqti:',
      endTime: 'Tugash vaqti:',
    },
    rating: {
      success: 'Baho muvaffaqiyatli yangilandi',
      error: "Bahoni yangilab bo'lmadi",
      rateAndFinish: 'Baholash va yakunlash',
    },
    receipt: {
      thankYou: 'Rahmat!',
      activity: 'Faoliyat:',
      duration: 'Davomiyligi:',
      usageSubtotal: 'Foydalanish summasi:',
      tax: 'Soliq:',
      voucher: 'Kupon:',
      rate: 'Tarif:',
      MembershipDiscount: "A'zolik:",
      totalAmount: 'Umumiy summa:',
      startDate: 'Boshlanish sanasi:',
      endDate: 'Tugash sanasi:',
      membershipPromo: {
        couldSave: '${{amount}} tejashingiz mumkin edi',
        memberPerks: "a'zolik imtiyozlari bilan: ",
        freeHours: '{{hours}} soat BEPUL. ',
        learnMore: 'Batafsil',
        bonusCredit: "Qo'shimcha mehmon taklifnomasi bor",
        lastChance: 'Bu ijaraga ${{amount}} CHEGIRMA olish uchun oxirgi imkoniyat',
        applyTowards: "Bu ijara narxini 1 yillik a'zolik to'loviga hisoblang",
        purchaseConfirmed: "A'zolik sotib olindi. Siz ${{amount}} tejadingiz!",
        buyNow: "${{price}}/yil a'zolikni hozir ${{discountedPrice}} evaziga sotib oling",
      },
    },
    toast: {
      error: {
        unlocking: "Qurilma qulfini ochib bo'lmadi",
        applyingVoucher: "Kuponni qo'llab bo'lmadi",
        ending: "Ijarani yakunlab bo'lmadi",
        uploadingPhoto: "Suratni yuklab bo'lmadi",
      },
      success: {
        unlocked: 'Qurilma qulfi ochildi',
        voucherApplied: "Kupon qo'llandi",
        voucherAppliedDesc: "Kuponingiz muvaffaqiyatli qo'llandi",
        rentalEnded: 'Ijara yakunlandi',
      },
    },
  },
  membershipInfo: {
    loadingMemberships: "A'zoliklar yuklanmoqda...",
    membership: "A'ZOLIK:",
    or: 'YOKI',
  },
  membershipInfoDisplay: {
    free2HoursGuestPass: '2 soat bepul + mehmon taklifnomasi',
  },
  receiptHeader: {
    thankYouIconLabel: 'Rahmat',
  },
  voucher: {
    enterVoucherCode: "Kupon yoki sovg'a kodini shu yerga kiriting",
    apply: "Qo'llash",
  },
  damageReport: {
    toast: {
      endRental: {
        title: 'Keyingi foydalanuvchini himoya qilganingiz uchun rahmat',
        message: "Xabaringiz bu kayakni ta'mirga olishimizga yordam beradi.",
      },
      startRental: {
        title: "Shikastlangan kayak uchun uzr so'raymiz",
        message: 'Xabar berib, keyingi foydalanuvchini himoya qilganingiz uchun rahmat.',
      },
    },
    camera: {
      confirmButton: 'Tasdiqlash',
      retakeButton: 'Qayta olish',
      notePlaceholder: 'Shikastni tasvirlab bering...',
      instructionText: "Kayakni ag'daring va butun korpusni suratga oling.",
      confirmationText: "Suratda butun korpus ko'rinyaptimi?",
      headerText: 'Korpusni tekshiring',
    },
  },
  updatePrompt: {
    forceUpdate: {
      title: 'Yangilash kerak',
      description:
        "Velkaro VEXO ilovasidan foydalanishda davom etish uchun eng so'nggi versiyaga yangilang va yangi imkoniyatlardan bahramand bo'ling.",
    },
    recommendedUpdate: {
      title: 'Yangilanish mavjud',
      description:
        "Eng so'nggi imkoniyatlar va yaxshilanishlar uchun hozir yangilang. Davom etasizmi?",
    },
    buttons: {
      updateNow: 'Hozir yangilash',
      notNow: 'Hozir emas',
    },
  },
  rentalPhotoCapture: {
    requestingPermission: "Kamera uchun ruxsat so'ralmoqda...",
    permissionRequired: 'Surat olish uchun kameraga ruxsat kerak.',
    grantPermission: 'Ruxsat berish',
    frameInstruction: "Kayakni to'liq va yopilgan qulfni ramka ichiga joylang.",
    proofText: 'Bu surat buyum holatining isboti sifatida saqlanadi.',
    headerText: 'Suratga oling',
    buttons: {
      confirm: 'Tasdiqlash',
      retake: 'Qayta olish',
    },
  },
  topHardwareMap: {
    currentLocation: 'Joriy joylashuv',
    hardwareNumber: 'Qurilma #{{number}}',
    routeStart: '{{name}} boshlanishi',
    routeEnd: '{{name}} oxiri',
    routeInfoTitle: "Marshrut haqida ma'lumot",
    distanceTraveled: "Bosib o'tilgan masofa: {{distance}} km",
    defaultRouteName: 'Marshrut {{number}}',
  },
  hardware: {
    bluetoothRequired: 'Bluetooth uchun ruxsat kerak',
    bluetoothRequiredMessage:
      'Bu ijarada qurilma qulfini ochish uchun Bluetooth kerak. Davom etish uchun qurilma sozlamalarida Bluetooth ruxsatlarini yoqing.',
    goToSettings: "Sozlamalarga o'tish",
    invalidPaymentMethod: "To'lov usuli yaroqsiz",
    selectValidPaymentMethod: "Iltimos, yaroqli to'lov usulini tanlang.",
    useDifferentCard: 'Boshqa kartadan foydalanish',
    selectPaymentMethod: "To'lov usulini tanlash",
    currentlyInUse: 'Hozir band',
    membershipSelected: "A'zolik tanlandi.",
    confirmSubscribeAndRent: 'Ijaraga olish va obuna tugmasi bilan tasdiqlang.',
    failedToStartTracking:
      "Joylashuvni kuzatishni boshlab bo'lmadi. Joylashuv xizmatlari yoqilganiga ishonch hosil qiling va qayta urinib ko'ring.",
  },
};
