/*
 * Holds the Malagasy text for the dashboard, the welcome guides, the profile page and the phone
 * sign-up flow in a single exported constant. The nesting follows the screens part of the shared
 * translation type, which lets a reader use the same key path whatever the language. Each welcome
 * guide tells its story in order through numbered keys: scan the code, use the equipment, then
 * return it. Nothing is computed here; strings with double-brace tokens become complete only when
 * the reader supplies the values. The type import disappears on compilation, leaving this module
 * without a runtime dependency.
 */
import type { Translation } from '../schema';

/**
 * Malagasy writes many words with an apostrophe, as in "amin'ny", so those strings are delimited
 * by double quotes; switching them to single quotes without escaping would end the string early
 * and break the build. The bike step2Description is the reverse case: it contains double quotes
 * and no apostrophe, so single quotes enclose it. Keep {{count}} and {{phone}} exactly as spelled,
 * because the value is found by name: a count of 2 makes lived read 'Vita (2)'. logOut and
 * logOutTitle happen to share one word but stay separate keys, so either can change alone. The $10
 * in minimumCharge is fixed text and does not follow any setting.
 */
export const screens: Translation['screens'] = {
  dashboard: {
    welcome: "Tongasoa eto amin'i Velkaro",
    pullToRefresh: 'Sintomy midina hamelombelona ny fanofana',
    scanQR: 'Sikaneo ny QR hanombohana',
    loadingMore: 'Mandefa bebe kokoa...',
    living: 'Mandeha ({{count}})',
    lived: 'Vita ({{count}})',
    livingLoading: 'Mandeha',
    livedLoading: 'Vita',
    nothingHereYet: 'Mbola tsy misy na inona na inona eto — atombohy ny fanofanao manaraka!',
    loadingRentals: 'Mandefa ny fanofana...',
  },
  welcome: {
    subtitle:
      "Manomboha amin'ny torolalana fohy ataonay hianarana manofa sy mampiasa mora foana ny fitaovanay.",
    kayak: {
      step1Title: 'Sikaneo ny kaody QR',
      step1Description:
        'Sikaneo ny kaody QR hahitana ny vidiny, dia araho tsikelikely ny torolalana hanofana.',
      step2Title: 'Mivoiza ary mifalia!',
      step2Description:
        "Tafiditra amin'ny fanofana tsirairay ny akanjo fiarovana, ny fivoy sy ny lakana. Izay rehetra ilainao amin'ny andro mahafinaritra eny ambony rano.",
      step3Title: 'Avereno dia tohizo ny dianao',
      step3Description:
        "Farano ao amin'ny fampiharana ny fanofana ary araho ny torolalana fohy sy mora hamerenana ny lakanao. Mbola tsy mora toy izao mihitsy ny mivoaka eny ambony rano!",
    },
    bike: {
      step1Title: 'Sikaneo ny kaody QR',
      step1Description:
        "Sikaneo ny kaody QR eo amin'ny bisikileta hahitana ny vidiny sy ny fomba fanofana.",
      step2Title: 'Mitaingena ary mifalia!',
      step2Description:
        '"Mitaingena bisikileta fotsiny dia mivoaha hitsangatsangana eny an-dalana, tsy mieritreritra afa-tsy ny dia ataonao." — A.C.D.',
      step3Title: "Avereno amin'ny fiantsonana rehetra",
      step3Description:
        "Farano ao amin'ny fampiharana ny fanofana rehefa eo amin'ny fiantsonana ary araho ny torolalana hanidiana. Efa manam-pahaizana amin'ny fizarana bisikileta ianao izao.",
    },
    door: {
      step1Title: 'Sikaneo ny kaody QR',
      step1Description: 'Sikaneo ny kaody QR hahitana ny vidiny sy ny fomba hanombohana milalao.',
      step2Title: 'Mankafiza!',
      step2Description:
        "Fomba tsara hampifaliana ny fianakaviana manontolo ny lalao eny ambony bozaka. Manomboka amin'ny lalao mpinamana ka hatramin'ny fifaninanana.",
      step3Title: 'Avereno ao anaty vata ny zava-drehetra',
      step3Description:
        "Farano ao amin'ny fampiharana ny fanofana ary araho ny torolalana hamerenana ny zava-drehetra ao anaty vata. Fanofana mora, hafaliana tsy misy farany!",
    },
  },
  profile: {
    paymentOptions: 'Safidy fandoavam-bola',
    memberships: 'Mpikambana',
    reportProblem: 'Lazao ny olana',
    legal: 'Ara-dalàna',
    logOut: 'Hivoaka',
    logOutTitle: 'Hivoaka',
    logOutMessage: 'Tena te hivoaka ve ianao?',
    minimumCharge: "Farafahakeliny $10 isaky ny fandoavana amin'ny karatra credit",
  },
  auth: {
    signUp: {
      phoneValidationError: 'Mampidira laharan-telefaonina mety azafady',
      insertPhone: 'Ampidiro ny laharan-telefaonina',
      continueSMS: "Tohizo amin'ny SMS",
      continueApple: "Tohizo amin'ny Apple",
      continueGoogle: "Tohizo amin'ny Google",
      termsAndPrivacy:
        "Amin'ny fanohizana dia manaiky ny Fepetram-panompoanay sy ny Politikan'ny Fiainana Manokana ianao.",
    },
    signIn: {
      insertPhone: 'Ampidiro ny laharan-telefaonina',
    },
    verifySMS: {
      title: 'Hamafiso ny laharan-telefaoninao',
      description: 'Nandefasanay kaody fanamafisana ny {{phone}}',
      resend: 'Averina alefa ny kaody',
      continue: 'Tohizo',
    },
    signUpInfo: {
      firstName: "Fanampin'anarana",
      firstNamePlaceholder: "Ampidiro ny fanampin'anaranao",
      lastName: 'Anarana',
      lastNamePlaceholder: 'Ampidiro ny anaranao',
      emailAddress: 'Adiresy mailaka',
      emailPlaceholder: 'Ampidiro ny adiresy mailakao',
    },
  },
};
