/*
 * Supplies the Albanian wording for the dashboard, the welcome guides, the profile page and the
 * sign-up and sign-in forms. Texts are grouped by screen and reached by key path, with
 * placeholders left for the caller to fill. The welcome guides for kayak, bike and door share one
 * shape of three titled steps, so the same layout can display whichever guide is chosen.
 */
import type { Translation } from '../schema';

/**
 * The dashboard tab labels come in two forms: living and lived carry {{count}}, so a count of 3
 * gives "Aktive (3)" and 0 gives "Aktive (0)", while livingLoading and livedLoading omit the
 * number for use before a count exists. Keep each pair's wording aligned, or the label changes
 * when loading ends. The door guide is about lawn games kept in a locker, so translate it by its
 * text rather than its key. The 5 € minimum is written into the sentence and does not follow any
 * setting. The phone prompt is stored under both signUp and signIn, and edits to one do not reach
 * the other.
 */
export const screens: Translation['screens'] = {
  dashboard: {
    welcome: 'Mirë se vini në Velkaro',
    pullToRefresh: 'Tërhiqeni poshtë për të rifreskuar qiratë',
    scanQR: 'Skanoni një kod QR për të filluar',
    loadingMore: 'Po ngarkohen të tjera...',
    living: 'Aktive ({{count}})',
    lived: 'Të përfunduara ({{count}})',
    livingLoading: 'Aktive',
    livedLoading: 'Të përfunduara',
    nothingHereYet: "Këtu s'ka ende asgjë — filloni qiranë tuaj të radhës!",
    loadingRentals: 'Po ngarkohen qiratë...',
  },
  welcome: {
    subtitle:
      "Filloni me udhëzuesit tanë të shkurtër për të mësuar si t'i merrni me qira dhe t'i përdorni lehtësisht pajisjet tona.",
    kayak: {
      step1Title: 'Skanoni një kod QR',
      step1Description:
        'Skanoni një kod QR për të parë çmimet dhe ndiqni udhëzimet hap pas hapi për të marrë me qira.',
      step2Title: 'Vozisni dhe argëtohuni!',
      step2Description:
        'Çdo qira përfshin jelekë shpëtimi, rrem dhe kajak. Gjithçka që ju duhet për një ditë argëtuese në ujë.',
      step3Title: 'Kthejeni dhe vazhdoni rrugën',
      step3Description:
        "Përfundojeni qiranë në aplikacion dhe ndiqni udhëzimet e shkurtra e të lehta për të kthyer kajakun. Dalja në ujë s'ka qenë kurrë më e lehtë!",
    },
    bike: {
      step1Title: 'Skanoni një kod QR',
      step1Description:
        'Skanoni kodin QR në biçikletë për të parë çmimet dhe si të merrni me qira.',
      step2Title: 'Udhëtoni dhe argëtohuni!',
      step2Description:
        '"Hipni në një biçikletë dhe dilni për një xhiro në rrugë, pa menduar për asgjë tjetër veç udhëtimit që po bëni." - A.C.D.',
      step3Title: 'Kthejeni në çdo stacion',
      step3Description:
        'Përfundojeni qiranë në aplikacion te një stacion dhe ndiqni udhëzimet për ta kyçur. Tani jeni ekspert i biçikletave të përbashkëta.',
    },
    door: {
      step1Title: 'Skanoni një kod QR',
      step1Description: 'Skanoni një kod QR për të parë çmimet dhe si të filloni lojën.',
      step2Title: 'Argëtohuni!',
      step2Description:
        'Lojërat në lëndinë janë një mënyrë e shkëlqyer për të argëtuar gjithë familjen. Nga një ndeshje miqësore deri te gara e vërtetë.',
      step3Title: 'Ktheni gjithçka në dollap',
      step3Description:
        'Përfundojeni qiranë në aplikacion duke ndjekur udhëzimet për të kthyer gjithçka në dollap. Qira e lehtë, argëtim pa fund!',
    },
  },
  profile: {
    paymentOptions: 'Mënyrat e pagesës',
    memberships: 'Abonimet',
    reportProblem: 'Raporto problem',
    legal: 'Ligjore',
    logOut: 'Dil',
    logOutTitle: 'Dalja',
    logOutMessage: 'Jeni i sigurt që doni të dilni?',
    minimumCharge: 'Minimumi 5 € për çdo pagesë me kartë krediti',
  },
  auth: {
    signUp: {
      phoneValidationError: 'Ju lutemi shkruani një numër telefoni të vlefshëm',
      insertPhone: 'Shkruani numrin e telefonit',
      continueSMS: 'Vazhdo me SMS',
      continueApple: 'Vazhdo me Apple',
      continueGoogle: 'Vazhdo me Google',
      termsAndPrivacy: 'Duke vazhduar, pranoni Kushtet e Shërbimit dhe Politikën e Privatësisë.',
    },
    signIn: {
      insertPhone: 'Shkruani numrin e telefonit',
    },
    verifySMS: {
      title: 'Verifikoni numrin tuaj të telefonit',
      description: 'Dërguam një kod verifikimi te {{phone}}',
      resend: 'Dërgo përsëri kodin',
      continue: 'Vazhdo',
    },
    signUpInfo: {
      firstName: 'Emri',
      firstNamePlaceholder: 'Shkruani emrin tuaj',
      lastName: 'Mbiemri',
      lastNamePlaceholder: 'Shkruani mbiemrin tuaj',
      emailAddress: 'Adresa e email-it',
      emailPlaceholder: 'Shkruani adresën tuaj të email-it',
      continue: 'Vazhdo',
    },
  },
};
