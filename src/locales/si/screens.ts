/*
 * Gives the rental app's main screens their Sinhala wording, from the welcome guides and rental
 * list through to logging out and confirming a phone number. It is purely data: a nested constant,
 * typed by the schema, in which groups stand for screens or steps and leaves are finished
 * sentences or labels. Each guide has three numbered steps with a title and a description, which
 * belong together and should be changed as a pair. The type import is erased on compilation, so
 * the module has no run-time dependency of its own.
 */
import type { Translation } from '../schema';

export const screens: Translation['screens'] = {
  dashboard: {
    welcome: 'Velkaro වෙත සාදරයෙන් පිළිගනිමු',
    pullToRefresh: 'කුලී ලැයිස්තුව අලුත් කිරීමට පහළට අදින්න',
    scanQR: 'ආරම්භ කිරීමට QR ස්කෑන් කරන්න',
    loadingMore: 'තවත් පූරණය වෙමින්...',
    living: 'ක්‍රියාත්මක ({{count}})',
    lived: 'අවසන් ({{count}})',
    livingLoading: 'ක්‍රියාත්මක',
    livedLoading: 'අවසන්',
    nothingHereYet: 'මෙහි තවම කිසිවක් නැත — ඔබේ ඊළඟ කුලිය අරඹන්න!',
    loadingRentals: 'කුලී ලැයිස්තුව පූරණය වෙමින්...',
  },
  welcome: {
    subtitle: 'අපගේ උපකරණ පහසුවෙන් කුලියට ගෙන භාවිත කිරීමට ඉගෙන ගැනීමට අපගේ කෙටි මාර්ගෝපදේශයෙන් අරඹන්න.',
    kayak: {
      step1Title: 'QR කේතයක් ස්කෑන් කරන්න',
      step1Description: 'මිල ගණන් බැලීමට QR කේතයක් ස්කෑන් කර, කුලියට ගැනීමේ උපදෙස් පියවරෙන් පියවර අනුගමනය කරන්න.',
      step2Title: 'හබල් ගසා විනෝද වන්න!',
      step2Description:
        'සෑම කුලියකටම ජීවිතාරක්ෂක කබා, හබල සහ කයාක් එක ඇතුළත්ය. දියේ විනෝදජනක දවසකට ඔබට අවශ්‍ය සියල්ල.',
      step3Title: 'ආපසු දී ඔබේ ගමන යන්න',
      step3Description:
        'යෙදුමෙන් කුලිය අවසන් කර, කයාක් එක ආපසු දීමට කෙටි, පහසු උපදෙස් අනුගමනය කරන්න. දියට යාම කිසිදා මෙතරම් පහසු නොවීය!',
    },
    bike: {
      step1Title: 'QR කේතයක් ස්කෑන් කරන්න',
      step1Description: 'මිල ගණන් සහ කුලියට ගන්නා ආකාරය බැලීමට පාපැදියේ QR කේතය ස්කෑන් කරන්න.',
      step2Title: 'පැද විනෝද වන්න!',
      step2Description: '"පාපැදියකට නැඟී, ඔබ යන ගමන හැර අන් කිසිවක් නොසිතා පාර දිගේ රවුමක් ගොස් එන්න." — A.C.D.',
      step3Title: 'ඕනෑම නැවතුම්පොළකදී ආපසු දෙන්න',
      step3Description:
        'නැවතුම්පොළකදී යෙදුමෙන් කුලිය අවසන් කර, අගුළු දැමීමේ උපදෙස් අනුගමනය කරන්න. දැන් ඔබ පොදු පාපැදි පිළිබඳ දක්ෂයෙකි.',
    },
    door: {
      step1Title: 'QR කේතයක් ස්කෑන් කරන්න',
      step1Description: 'මිල ගණන් සහ සෙල්ලම් කිරීම අරඹන ආකාරය බැලීමට QR කේතයක් ස්කෑන් කරන්න.',
      step2Title: 'විනෝද වන්න!',
      step2Description: 'තණපිටි ක්‍රීඩා මුළු පවුලටම විනෝද වීමට කදිම මඟකි. මිත්‍රශීලී තරගයක සිට සැබෑ තරගකාරීත්වය දක්වා.',
      step3Title: 'සියලු දේ ලොකරයට ආපසු දමන්න',
      step3Description:
        'යෙදුමෙන් කුලිය අවසන් කර, සියල්ල ලොකරයට ආපසු දැමීමේ උපදෙස් අනුගමනය කරන්න. පහසු කුලිය, නොනිමි විනෝදය!',
    },
  },
  profile: {
    paymentOptions: 'ගෙවීම් විකල්ප',
    memberships: 'සාමාජිකත්ව',
    reportProblem: 'ගැටලුවක් වාර්තා කරන්න',
    legal: 'නීතිමය',
    logOut: 'පිටවන්න',
    logOutTitle: 'පිටවීම',
    logOutMessage: 'ඔබට පිටවීමට අවශ්‍ය බව විශ්වාසද?',
    minimumCharge: 'ක්‍රෙඩිට් කාඩ් ගෙවීමකට අවම $10',
  },
  auth: {
    signUp: {
      phoneValidationError: 'කරුණාකර වලංගු දුරකථන අංකයක් ඇතුළු කරන්න',
      insertPhone: 'දුරකථන අංකය ඇතුළු කරන්න',
      continueSMS: 'SMS සමඟ ඉදිරියට යන්න',
      continueApple: 'Apple සමඟ ඉදිරියට යන්න',
      continueGoogle: 'Google සමඟ ඉදිරියට යන්න',
      termsAndPrivacy: 'ඉදිරියට යාමෙන්, ඔබ අපගේ සේවා කොන්දේසි සහ පෞද්ගලිකත්ව ප්‍රතිපත්තියට එකඟ වේ.',
    },
    signIn: {
      insertPhone: 'දුරකථන අංකය ඇතුළු කරන්න',
    },
    verifySMS: {
      title: 'ඔබේ දුරකථන අංකය සත්‍යාපනය කරන්න',
      description: 'අපි {{phone}} වෙත සත්‍යාපන කේතයක් යැව්වෙමු',
      resend: 'කේතය නැවත යවන්න',
      continue: 'ඉදිරියට යන්න',
    },
    signUpInfo: {
      firstName: 'මුල් නම',
      firstNamePlaceholder: 'ඔබේ මුල් නම ඇතුළු කරන්න',
      lastName: 'අවසන් නම',
      lastNamePlaceholder: 'ඔබේ අවසන් නම ඇතුළු කරන්න',
      emailAddress: 'ඊමේල් ලිපිනය',
      emailPlaceholder: 'ඔබේ ඊමේල් ලිපිනය ඇතුළු කරන්න',
      continue: 'ඉදිරියට යන්න',
    },
  },
};
