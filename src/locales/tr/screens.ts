/*
 * Provides the Turkish text for the main app screens: the rental dashboard, the introductory
 * tutorials, the profile page and sign-up with phone verification. Each top-level branch belongs
 * to one screen area, and the strings are static apart from a few double-brace tokens that the
 * reading code has to fill. The tutorials share one shape, three numbered title and description
 * pairs per rental kind, which lets the same layout show any of them.
 */
import type { Translation } from '../schema';

/**
 * The dashboard tab labels exist in two forms: living and lived carry {{count}}, while
 * livingLoading and livedLoading drop it for the time when no number is known yet. With count 3
 * the first reads "Aktif (3)", and its loading form is just "Aktif". The door tutorial describes
 * lawn games kept in a locker, so its wording must suit games rather than a door. The $10 in
 * minimumCharge is written into the sentence, amount and currency included, so it does not follow
 * a change to the real charge. Strings containing a Turkish suffix apostrophe use double quotes to
 * avoid escaping.
 */
export const screens: Translation['screens'] = {
  dashboard: {
    welcome: "Velkaro'ya hoş geldiniz",
    pullToRefresh: 'Kiralama listesini yenilemek için aşağı çekin',
    scanQR: 'Başlamak için bir QR kodu tarayın',
    loadingMore: 'Daha fazlası yükleniyor...',
    living: 'Aktif ({{count}})',
    lived: 'Tamamlanan ({{count}})',
    livingLoading: 'Aktif',
    livedLoading: 'Tamamlanan',
    nothingHereYet: 'Burada henüz bir şey yok — sıradaki kiralamanızı başlatın!',
    loadingRentals: 'Kiralamalar yükleniyor...',
  },
  welcome: {
    subtitle:
      'Ekipmanlarımızı kolayca kiralayıp keyfini çıkarmayı öğrenmek için kısa eğitimlerimizle başlayın.',
    kayak: {
      step1Title: 'QR kodunu tarayın',
      step1Description:
        'Fiyatları görmek için QR kodunu tarayın ve kiralamak için adım adım talimatları izleyin.',
      step2Title: 'Kürek çekin ve eğlenin!',
      step2Description:
        'Her kiralamaya can yeleği, kürek ve kano dahildir. Suda eğlenceli bir gün için ihtiyacınız olan her şey.',
      step3Title: 'İade edin ve yolunuza devam edin',
      step3Description:
        'Kiralamayı uygulamada bitirin ve kanoyu iade etmek için kısa ve kolay talimatları izleyin. Suya açılmak hiç bu kadar kolay olmamıştı!',
    },
    bike: {
      step1Title: 'QR kodunu tarayın',
      step1Description:
        'Fiyatları ve nasıl kiralayacağınızı görmek için bisikletteki QR kodunu tarayın.',
      step2Title: 'Sürün ve eğlenin!',
      step2Description:
        '"Bir bisiklete atlayın ve yolda bir tur atın; çıktığınız yolculuktan başka hiçbir şey düşünmeyin." — A.C.D.',
      step3Title: 'Herhangi bir istasyona iade edin',
      step3Description:
        'Kiralamayı bir istasyonda uygulamadan bitirin ve kilitlemek için talimatları izleyin. Artık bir bisiklet paylaşım uzmanısınız.',
    },
    door: {
      step1Title: 'QR kodunu tarayın',
      step1Description:
        'Fiyatları ve nasıl oynamaya başlayacağınızı görmek için QR kodunu tarayın.',
      step2Title: 'Keyfini çıkarın!',
      step2Description:
        'Bahçe oyunları tüm aileyi eğlendirmenin harika bir yoludur. Dostça bir maçtan çekişmeli karşılaşmalara kadar.',
      step3Title: 'Her şeyi dolaba iade edin',
      step3Description:
        'Kiralamayı uygulamada bitirin ve her şeyi dolaba iade etmek için talimatları izleyin. Kolay kiralama, bitmeyen eğlence!',
    },
  },
  profile: {
    paymentOptions: 'Ödeme seçenekleri',
    memberships: 'Üyelikler',
    reportProblem: 'Sorun bildir',
    legal: 'Yasal bilgiler',
    logOut: 'Çıkış yap',
    logOutTitle: 'Çıkış yap',
    logOutMessage: 'Çıkış yapmak istediğinizden emin misiniz?',
    minimumCharge: 'Kredi kartından tek seferde en az $10 çekilir',
  },
  auth: {
    signUp: {
      phoneValidationError: 'Lütfen geçerli bir telefon numarası girin',
      insertPhone: 'Telefon numarasını girin',
      continueSMS: 'SMS ile devam et',
      continueApple: 'Apple ile devam et',
      continueGoogle: 'Google ile devam et',
      termsAndPrivacy:
        'Devam ederek Hizmet Şartlarımızı ve Gizlilik Politikamızı kabul etmiş olursunuz.',
    },
    signIn: {
      insertPhone: 'Telefon numarasını girin',
    },
    verifySMS: {
      title: 'Telefon numaranızı doğrulayın',
      description: '{{phone}} numarasına bir doğrulama kodu gönderdik',
      resend: 'Kodu tekrar gönder',
      continue: 'Devam et',
    },
    signUpInfo: {
      firstName: 'Ad',
      firstNamePlaceholder: 'Adınızı girin',
      lastName: 'Soyadı',
      lastNamePlaceholder: 'Soyadınızı girin',
      emailAddress: 'E-posta adresi',
      emailPlaceholder: 'E-posta adresinizi girin',
      continue: 'Devam et',
    },
  },
};
