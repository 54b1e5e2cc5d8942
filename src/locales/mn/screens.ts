/*
 * Defines the Mongolian wording, in Cyrillic script, for the dashboard, welcome guides, profile
 * page and sign-up screens. Everything sits in one exported object whose nesting is checked
 * against the shared screens type, so readers can address a text by the same path in any language.
 * The welcome branch is split by kind of equipment, and within each kind the numbered steps lead
 * from scanning to use to return. The strings are complete as they stand, except those with
 * double-brace tokens, which need a value at display time.
 */
import type { Translation } from '../schema';

/**
 * Case endings attach to brand names with a hyphen and follow vowel harmony: 'SMS-ээр' and
 * 'Google-ээр' but 'Apple-аар'. The three continue labels are therefore whole strings and cannot
 * be built from one template plus a name. In verifySMS.description the token sits mid-sentence,
 * before 'руу', so the number has to be inserted in place rather than appended. A count of 5 turns
 * living into 'Идэвхтэй (5)', while livingLoading gives the bare word when there is no number to
 * show. The $10 in minimumCharge is literal and needs a manual edit if the amount changes.
 */
export const screens: Translation['screens'] = {
  dashboard: {
    welcome: 'Velkaro-д тавтай морил',
    pullToRefresh: 'Түрээсийн жагсаалтыг шинэчлэхийн тулд доош татна уу',
    scanQR: 'Эхлэхийн тулд QR код уншуулна уу',
    loadingMore: 'Нэмж ачаалж байна...',
    living: 'Идэвхтэй ({{count}})',
    lived: 'Дууссан ({{count}})',
    livingLoading: 'Идэвхтэй',
    livedLoading: 'Дууссан',
    nothingHereYet: 'Энд одоогоор юу ч алга — дараагийн түрээсээ эхлүүлээрэй!',
    loadingRentals: 'Түрээсийг ачаалж байна...',
  },
  welcome: {
    subtitle: 'Богино заавраас манай тоног төхөөрөмжийг хялбархан түрээсэлж, ашиглаж сураарай.',
    kayak: {
      step1Title: 'QR код уншуулах',
      step1Description: 'QR код уншуулж үнийг хараад, түрээслэх зааврыг алхам алхмаар дагаарай.',
      step2Title: 'Сэлүүрдэж, хөгжилдөөрэй!',
      step2Description:
        'Түрээс бүрд аврах хантааз, сэлүүр, каяк багтана. Усан дээр хөгжилтэй өдрийг өнгөрөөхөд хэрэгтэй бүхэн.',
      step3Title: 'Буцаагаад замаа үргэлжлүүлээрэй',
      step3Description:
        'Түрээсээ апп дээр дуусгаж, каякаа буцаах түргэн, хялбар зааврыг дагаарай. Усан дээр гарах ийм амархан байсангүй!',
    },
    bike: {
      step1Title: 'QR код уншуулах',
      step1Description: 'Дугуй дээрх QR кодыг уншуулж, үнэ болон түрээслэх зааврыг хараарай.',
      step2Title: 'Унаж, хөгжилдөөрэй!',
      step2Description:
        '"Зүгээр л дугуйгаа унаад, яваа замаасаа өөр юу ч бодолгүй, замаар зугаалаарай." — A.C.D.',
      step3Title: 'Аль ч зогсоолд буцаах',
      step3Description:
        'Зогсоол дээр түрээсээ апп-аар дуусгаж, түгжих зааврыг дагаарай. Та одоо хамтын дугуйн мастер боллоо.',
    },
    door: {
      step1Title: 'QR код уншуулах',
      step1Description: 'QR код уншуулж, үнэ болон тоглож эхлэх зааврыг хараарай.',
      step2Title: 'Таатай тоглоорой!',
      step2Description:
        'Зүлгэн дээрх тоглоом бол гэр бүлээрээ хөгжилдөх сайхан арга. Найрсаг тоглолтоос эхлээд тэмцээн хүртэл.',
      step3Title: 'Бүх зүйлийг шүүгээнд буцаах',
      step3Description:
        'Түрээсээ апп дээр дуусгаж, бүх зүйлийг шүүгээнд буцаах зааврыг дагаарай. Хялбар түрээс, төгсгөлгүй баяр баясал!',
    },
  },
  profile: {
    paymentOptions: 'Төлбөрийн сонголт',
    memberships: 'Гишүүнчлэл',
    reportProblem: 'Асуудал мэдээлэх',
    legal: 'Хууль эрх зүй',
    logOut: 'Гарах',
    logOutTitle: 'Гарах',
    logOutMessage: 'Та гарахдаа итгэлтэй байна уу?',
    minimumCharge: 'Кредит картын төлбөр бүрд хамгийн багадаа $10',
  },
  auth: {
    signUp: {
      phoneValidationError: 'Зөв утасны дугаар оруулна уу',
      insertPhone: 'Утасны дугаар оруулах',
      continueSMS: 'SMS-ээр үргэлжлүүлэх',
      continueApple: 'Apple-аар үргэлжлүүлэх',
      continueGoogle: 'Google-ээр үргэлжлүүлэх',
      termsAndPrivacy:
        'Үргэлжлүүлснээр та манай Үйлчилгээний нөхцөл, Нууцлалын бодлогыг зөвшөөрнө.',
    },
    signIn: {
      insertPhone: 'Утасны дугаар оруулах',
    },
    verifySMS: {
      title: 'Утасны дугаараа баталгаажуулах',
      description: 'Бид {{phone}} руу баталгаажуулах код илгээлээ',
      resend: 'Кодыг дахин илгээх',
      continue: 'Үргэлжлүүлэх',
    },
    signUpInfo: {
      firstName: 'Нэр',
      firstNamePlaceholder: 'Нэрээ оруулна уу',
      lastName: 'Овог',
      lastNamePlaceholder: 'Овгоо оруулна уу',
      emailAddress: 'Имэйл хаяг',
      emailPlaceholder: 'Имэйл хаягаа оруулна уу',
      continue: 'Үргэлжлүүлэх',
    },
  },
};
