/*
 * Contains the Kurdish text, in Latin script, for the dashboard, the onboarding guides, the
 * profile menu and the sign-up flow. Consumers walk the nested keys down to a plain string, then
 * substitute any double-brace tokens it holds. The object has no behaviour and no dependency at
 * run time, since its single import is a type that the compiler removes. That type fixes the key
 * structure, which leaves the wording as the part that can be edited independently.
 */
import type { Translation } from '../schema';

/**
 * In the verification description, {{phone}} sits between "ji" and "re", two halves of one Kurdish
 * construction, so the token cannot be moved to the end without rewording the sentence. Tokens are
 * matched by name: a count of 4 gives "Çalak (4)" for living, whereas livingLoading is the same
 * label with no number to wait for. logOut and logOutTitle share the text "Derkeve" but are
 * separate keys, so changing one leaves the other as it was. The three onboarding guides have
 * identical key sets, and the $10 minimum is written directly into its sentence.
 */
export const screens: Translation['screens'] = {
  dashboard: {
    welcome: 'Bi xêr hatî Velkaro',
    pullToRefresh: 'Ji bo nûkirina kirêyan ber bi jêr ve bikişîne',
    scanQR: 'Ji bo destpêkirinê koda QR bixwîne',
    loadingMore: 'Zêdetir tê barkirin...',
    living: 'Çalak ({{count}})',
    lived: 'Qediyayî ({{count}})',
    livingLoading: 'Çalak',
    livedLoading: 'Qediyayî',
    nothingHereYet: 'Hê tiştek li vir tune — kirêya xwe ya din dest pê bike!',
    loadingRentals: 'Kirê têne barkirin...',
  },
  welcome: {
    subtitle:
      'Bi rêberên me yên kurt dest pê bike û fêr bibe ku alavên me bi hêsanî kirê bikî û bi kar bînî.',
    kayak: {
      step1Title: 'Koda QR bixwîne',
      step1Description:
        'Ji bo bihayan koda QR bixwîne û ji bo kirêkirinê gav bi gav rêwerzan bişopîne.',
      step2Title: 'Bêrikê lêxe û kêfê bike!',
      step2Description:
        'Her kirê êlegên canrizgarkirinê, bêrik û kayakê dihewîne. Her tiştê ku ji bo rojeke xweş li ser avê ji te re lazim e.',
      step3Title: 'Vegerîne û riya xwe bidomîne',
      step3Description:
        'Kirê di sepanê de bi dawî bike û ji bo vegerandina kayakê rêwerzên kurt û hêsan bişopîne. Derketina ser avê qet ewqas hêsan nebûye!',
    },
    bike: {
      step1Title: 'Koda QR bixwîne',
      step1Description: 'Koda QR ya li ser bisiklêtê bixwîne ku biha û awayê kirêkirinê bibînî.',
      step2Title: 'Biajo û kêfê bike!',
      step2Description:
        '"Tenê li bisiklêtê siwar be û derkeve gerê li ser rê, bêyî ku li tiştekî din bifikirî ji bilî rêwîtiya ku tu dikî." — A.C.D.',
      step3Title: 'Li her rawestgehê vegerîne',
      step3Description:
        'Li rawestgehekê kirê di sepanê de bi dawî bike û rêwerzên kilîtkirinê bişopîne. Niha tu pisporê bisiklêtên hevpar î.',
    },
    door: {
      step1Title: 'Koda QR bixwîne',
      step1Description: 'Koda QR bixwîne ku biha û awayê destpêkirina lîstikê bibînî.',
      step2Title: 'Kêfê bike!',
      step2Description:
        'Lîstikên li ser çîmenê awayekî xweş in ku hemû malbat kêfê bike. Ji lîstika hevaltiyê heta pêşbaziyê.',
      step3Title: 'Her tiştî vegerîne dolabê',
      step3Description:
        'Kirê di sepanê de bi dawî bike û rêwerzan bişopîne ku her tiştî vegerînî dolabê. Kirêya hêsan, kêfa bêdawî!',
    },
  },
  profile: {
    paymentOptions: 'Vebijarkên dayînê',
    memberships: 'Endamtî',
    reportProblem: 'Pirsgirêkê ragihîne',
    legal: 'Qanûnî',
    logOut: 'Derkeve',
    logOutTitle: 'Derkeve',
    logOutMessage: 'Tu bi rastî dixwazî derkevî?',
    minimumCharge: 'Ji bo her dayîna bi karta krediyê herî kêm $10',
  },
  auth: {
    signUp: {
      phoneValidationError: 'Ji kerema xwe hejmareke telefonê ya derbasdar binivîse',
      insertPhone: 'Hejmara telefonê binivîse',
      continueSMS: 'Bi SMS bidomîne',
      continueApple: 'Bi Apple bidomîne',
      continueGoogle: 'Bi Google bidomîne',
      termsAndPrivacy: 'Bi domandinê, tu Mercên Xizmetê û Siyaseta Nepenîtiyê ya me qebûl dikî.',
    },
    signIn: {
      insertPhone: 'Hejmara telefonê binivîse',
    },
    verifySMS: {
      title: 'Hejmara telefona xwe piştrast bike',
      description: 'Me kodeke piştrastkirinê ji {{phone}} re şand',
      resend: 'Kodê dîsa bişîne',
      continue: 'Bidomîne',
    },
    signUpInfo: {
      firstName: 'Nav',
      firstNamePlaceholder: 'Navê xwe binivîse',
      lastName: 'Paşnav',
      lastNamePlaceholder: 'Paşnavê xwe binivîse',
      emailAddress: 'Navnîşana e-nameyê',
      emailPlaceholder: 'Navnîşana e-nameya xwe binivîse',
      continue: 'Bidomîne',
    },
  },
};
