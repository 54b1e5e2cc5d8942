/*
 * Carries the Azerbaijani text for the dashboard, the welcome guides, the profile page and the
 * phone sign-up flow. It has the same key layout as the Arabic screens object, so one key path
 * works in either language and only the chosen locale object differs. The welcome guides for
 * kayak, bike and door each follow three steps: scan, use, return. The object is constant data
 * with no functions, and text with a run-time value keeps a named slot for it.
 */
import type { Translation } from '../schema';

/**
 * A slot may stand wherever the grammar wants it: the verifySMS description opens with {{phone}}
 * here but ends with it in Arabic, so callers should fill the whole string and not join pieces
 * around the number. The count sits in brackets after the label, which lets one wording serve
 * every amount: 0 gives "Aktiv (0)" and 5 gives "Aktiv (5)". The door guide talks about lawn games
 * kept in a locker, so its text is tied to that product and not to doors in general. The sign-up
 * button labels also exist under components.button, and a wording change must be made in both
 * places.
 */
export const screens: Translation['screens'] = {
  dashboard: {
    welcome: 'Velkaro-ya xoş gəlmisiniz',
    pullToRefresh: 'İcarə siyahısını yeniləmək üçün aşağı çəkin',
    scanQR: 'Başlamaq üçün QR kodu skan edin',
    loadingMore: 'Daha çoxu yüklənir...',
    living: 'Aktiv ({{count}})',
    lived: 'Tamamlanmış ({{count}})',
    livingLoading: 'Aktiv',
    livedLoading: 'Tamamlanmış',
    nothingHereYet: 'Burada hələ heç nə yoxdur — növbəti icarənizə başlayın!',
    loadingRentals: 'İcarələr yüklənir...',
  },
  welcome: {
    subtitle:
      'Avadanlığımızı asanlıqla icarəyə götürməyi və ondan həzz almağı öyrənmək üçün qısa təlimatlarımızla başlayın.',
    kayak: {
      step1Title: 'QR kodu skan edin',
      step1Description:
        'Qiymətləri görmək üçün QR kodu skan edin və icarəyə götürmək üçün addım-addım təlimatlara əməl edin.',
      step2Title: 'Avar çəkin və əylənin!',
      step2Description:
        'Hər icarəyə xilasedici jiletlər, avar və kayak daxildir. Suda əyləncəli gün üçün lazım olan hər şey.',
      step3Title: 'Qaytarın və yolunuza davam edin',
      step3Description:
        'İcarəni tətbiqdə bitirin və kayakı qaytarmaq üçün qısa və asan təlimatlara əməl edin. Suya çıxmaq heç vaxt bu qədər asan olmayıb!',
    },
    bike: {
      step1Title: 'QR kodu skan edin',
      step1Description:
        'Qiymətləri və icarə qaydasını görmək üçün velosipeddəki QR kodu skan edin.',
      step2Title: 'Sürün və əylənin!',
      step2Description:
        '"Sadəcə velosipedə minin və yol boyu gəzintiyə çıxın, getdiyiniz yoldan başqa heç nə düşünmədən." — A.C.D.',
      step3Title: 'İstənilən stansiyada qaytarın',
      step3Description:
        'İcarəni stansiyada tətbiqlə bitirin və kilidləmək üçün təlimatlara əməl edin. İndi siz velosiped paylaşımı üzrə mütəxəssissiniz.',
    },
    door: {
      step1Title: 'QR kodu skan edin',
      step1Description: 'Qiymətləri və oyuna necə başlamağı görmək üçün QR kodu skan edin.',
      step2Title: 'Həzz alın!',
      step2Description:
        'Çəmən oyunları bütün ailənin əylənməsi üçün əla yoldur. Dostluq görüşündən əsl yarışa qədər.',
      step3Title: 'Hər şeyi şkafa qaytarın',
      step3Description:
        'İcarəni tətbiqdə bitirin və hər şeyi şkafa qaytarmaq üçün təlimatlara əməl edin. Asan icarə, sonsuz əyləncə!',
    },
  },
  profile: {
    paymentOptions: 'Ödəniş seçimləri',
    memberships: 'Üzvlüklər',
    reportProblem: 'Problem bildir',
    legal: 'Hüquqi məlumat',
    logOut: 'Çıxış',
    logOutTitle: 'Çıxış',
    logOutMessage: 'Çıxmaq istədiyinizə əminsiniz?',
    minimumCharge: 'Kredit kartından bir dəfəyə ən azı $10 tutulur',
  },
  auth: {
    signUp: {
      phoneValidationError: 'Zəhmət olmasa, düzgün telefon nömrəsi daxil edin',
      insertPhone: 'Telefon nömrəsini daxil edin',
      continueSMS: 'SMS ilə davam et',
      continueApple: 'Apple ilə davam et',
      continueGoogle: 'Google ilə davam et',
      termsAndPrivacy:
        'Davam etməklə Xidmət Şərtlərimizi və Məxfilik Siyasətimizi qəbul edirsiniz.',
    },
    signIn: {
      insertPhone: 'Telefon nömrəsini daxil edin',
    },
    verifySMS: {
      title: 'Telefon nömrənizi təsdiqləyin',
      description: '{{phone}} nömrəsinə təsdiq kodu göndərdik',
      resend: 'Kodu yenidən göndər',
      continue: 'Davam et',
    },
    signUpInfo: {
      firstName: 'Ad',
      firstNamePlaceholder: 'Adınızı daxil edin',
      lastName: 'Soyad',
      lastNamePlaceholder: 'Soyadınızı daxil edin',
      emailAddress: 'E-poçt ünvanı',
      emailPlaceholder: 'E-poçt ünvanınızı daxil edin',
      continue: 'Davam et',
    },
  },
};
