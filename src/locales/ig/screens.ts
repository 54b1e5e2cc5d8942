/*
 * Supplies the Igbo text for the app's main screens as one nested object of plain strings. The
 * outer groups follow the screens, and the welcome group splits again by kind of rental, each with
 * the same three-step title and description pattern. No logic runs here: a consumer picks a string
 * by its key path and fills in the double-brace tokens itself. The schema import is type-only, so
 * it is erased at compile time and adds no runtime dependency.
 */
import type { Translation } from '../schema';

/**
 * The annotation checks this literal against the schema, so leaving out a key the schema requires
 * is a compile error. Token names must stay untranslated: with count 3, `living` reads "Na-aga
 * n'ihu (3)", while `livingLoading` carries the same label without a number for use before a count
 * exists. The $10 in `minimumCharge` is fixed text and will not follow a change in the charged
 * amount. Igbo elisions need apostrophes, hence the double-quoted strings; the bike quotation
 * contains double quotes itself, so it is single-quoted with its apostrophes escaped.
 */
export const screens: Translation['screens'] = {
  dashboard: {
    welcome: 'Nnọọ na Velkaro',
    pullToRefresh: 'Dọdaa ka imelite mgbazite',
    scanQR: 'Nyochaa QR ka ịmalite',
    loadingMore: 'Na-ebudatakwu...',
    living: "Na-aga n'ihu ({{count}})",
    lived: 'Emechara ({{count}})',
    livingLoading: "Na-aga n'ihu",
    livedLoading: 'Emechara',
    nothingHereYet: 'Enwebeghị ihe ebe a — malite mgbazite gị ọzọ!',
    loadingRentals: 'Na-ebudata mgbazite...',
  },
  welcome: {
    subtitle:
      'Jiri ntuziaka anyị dị mkpirikpi malite ka ị mụta otu esi agbazite ngwa anyị ma jiri ha mfe.',
    kayak: {
      step1Title: 'Nyochaa koodu QR',
      step1Description:
        "Nyochaa koodu QR ka ịhụ ọnụ ahịa, soro ntuziaka nzọụkwụ n'otu n'otu gbazite.",
      step2Title: 'Kwọọ ụgbọ ma nwee obi ụtọ!',
      step2Description:
        "Mgbazite ọ bụla gụnyere uwe nchekwa ndụ, paddle na obere ụgbọ. Ihe niile ị chọrọ maka ụbọchị obi ụtọ n'elu mmiri.",
      step3Title: "Weghachi ma gaa n'ihu",
      step3Description:
        "Kwụsị mgbazite n'ime ngwa ekwentị ma soro ntuziaka dị mkpirikpi, dị mfe weghachi obere ụgbọ gị. Ịga n'elu mmiri adịtụbeghị mfe otú a!",
    },
    bike: {
      step1Title: 'Nyochaa koodu QR',
      step1Description: "Nyochaa koodu QR dị n'igwe ka ịhụ ọnụ ahịa na otu esi agbazite.",
      step2Title: 'Gbaa igwe ma nwee obi ụtọ!',
      step2Description:
        '"Naanị rịgoro igwe pụọ gaa njem n\'okporo ụzọ, n\'echeghị ihe ọ bụla ma e wezụga njem ị na-eme." — A.C.D.',
      step3Title: "Weghachi n'ọdụ ọ bụla",
      step3Description:
        "Kwụsị mgbazite n'ime ngwa ekwentị n'ọdụ ma soro ntuziaka kpọchie ya. Ugbu a ị bụ ọkachamara n'ịkekọrịta igwe.",
    },
    door: {
      step1Title: 'Nyochaa koodu QR',
      step1Description: 'Nyochaa koodu QR ka ịhụ ọnụ ahịa na otu esi amalite egwu.',
      step2Title: 'Nwee obi ụtọ!',
      step2Description:
        "Egwuregwu n'elu ahịhịa bụ ụzọ dị mma maka ezinụlọ niile inwe obi ụtọ. Site n'egwuregwu enyi ruo n'asọmpi.",
      step3Title: "Weghachi ihe niile n'igbe",
      step3Description:
        "Kwụsị mgbazite n'ime ngwa ekwentị ma soro ntuziaka weghachi ihe niile n'igbe. Mgbazite dị mfe, obi ụtọ na-enweghị njedebe!",
    },
  },
  profile: {
    paymentOptions: 'Nhọrọ ịkwụ ụgwọ',
    memberships: 'Ịbụ onye otu',
    reportProblem: 'Kọọ nsogbu',
    legal: 'Iwu',
    logOut: 'Pụọ',
    logOutTitle: 'Pụọ',
    logOutMessage: "Ị ji n'aka na ị chọrọ ịpụ?",
    minimumCharge: 'Opekata mpe $10 maka ịkwụ ụgwọ kaadị ọ bụla',
  },
  auth: {
    signUp: {
      phoneValidationError: 'Biko tinye nọmba ekwentị ziri ezi',
      insertPhone: 'Tinye nọmba ekwentị',
      continueSMS: "Jiri SMS gaa n'ihu",
      continueApple: "Jiri Apple gaa n'ihu",
      continueGoogle: "Jiri Google gaa n'ihu",
      termsAndPrivacy: "Site n'ịga n'ihu, ị kwenyere na Usoro Ọrụ na Iwu Nzuzo anyị.",
    },
    signIn: {
      insertPhone: 'Tinye nọmba ekwentị',
    },
    verifySMS: {
      title: 'Kwenye nọmba ekwentị gị',
      description: 'Anyị zigara koodu nkwenye na {{phone}}',
      resend: 'Zigharịa koodu',
      continue: "Gaa n'ihu",
    },
    signUpInfo: {
      firstName: 'Aha mbụ',
      firstNamePlaceholder: 'Tinye aha mbụ gị',
      lastName: 'Aha nna',
      lastNamePlaceholder: 'Tinye aha nna gị',
      emailAddress: 'Adreesị email',
      emailPlaceholder: 'Tinye adreesị email gị',
      continue: "Gaa n'ihu",
    },
  },
};
