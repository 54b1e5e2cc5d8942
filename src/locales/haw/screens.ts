/*
 * Carries the Hawaiian wording for the dashboard, the kayak, bike and lawn-game tutorials, the
 * profile menu and the phone sign-up forms. It is a single constant that follows the schema's
 * nesting, and the key path is the only link between a screen and its text. No code runs here
 * beyond building the object, so an edit can change what is displayed but not the order of screens
 * or steps. Values known only at run time are left as double-brace slots in the strings.
 */
import type { Translation } from '../schema';

/**
 * Apostrophes are part of the spelling in this text, so strings that contain them are delimited by
 * double quotes; switching such a string to single quotes would end it at the first apostrophe.
 * The bike quotation needs both marks, which is why its inner double quotes are escaped with
 * backslashes. Slots work as plain text inside either kind of quote: count 4 turns lived into 'Ua
 * pau (4)'. The door group is about lawn games and putting everything back in a box, so its texts
 * should not be worded as if about an actual door.
 */
export const screens: Translation['screens'] = {
  dashboard: {
    welcome: 'Aloha mai i Velkaro',
    pullToRefresh: "E huki i lalo e ho'ohou i na ho'olimalima",
    scanQR: "E scan i ka QR e ho'omaka",
    loadingMore: "Ke ho'ouka hou nei...",
    living: 'E holo nei ({{count}})',
    lived: 'Ua pau ({{count}})',
    livingLoading: 'E holo nei',
    livedLoading: 'Ua pau',
    nothingHereYet: "'A'ohe mea ma 'ane'i - e ho'omaka i kau ho'olimalima mua!",
    loadingRentals: "Ke ho'ouka nei i na ho'olimalima...",
  },
  welcome: {
    subtitle:
      "E ho'omaka me ka makou mau ha'awina pokole e a'o i ka ho'olimalima a me ka ho'ohana ma'alahi 'ana i ka makou mau lako.",
    kayak: {
      step1Title: 'E Scan i ka QR Code',
      step1Description:
        "E scan i ka QR code e 'ike i na kumuku'ai, a laila e hahai i na kuhikuhi ho'olimalima i keia ka'ina keia ka'ina.",
      step2Title: "E hoe a e le'ale'a!",
      step2Description:
        "Aia i loko o kela me keia ho'olimalima na lakeke ho'opakele, ka hoe a me ka wa'a kayak. Na mea a pau e pono ai no ka la le'ale'a ma luna o ka wai.",
      step3Title: "E ho'iho'i a e hele aku",
      step3Description:
        "E ho'opau i ka ho'olimalima ma ka polokalamu a e hahai i na kuhikuhi pokole a ma'alahi e ho'iho'i i kau wa'a kayak. 'Akahi no a ma'alahi loa ka hele 'ana ma luna o ka wai!",
    },
    bike: {
      step1Title: 'E Scan i ka QR Code',
      step1Description:
        "E scan i ka QR code ma ke ka'a paikikala e 'ike i na kumuku'ai a me ka ho'olimalima 'ana.",
      step2Title: "E holo a e le'ale'a!",
      step2Description:
        "\"E kau wale no ma ke ka'a paikikala a e holo aku i ke alanui, me ka no'ono'o 'ole i kekahi mea 'e a'e koe wale no ka holo 'ana au e hana nei.\" - A.C.D.",
      step3Title: "E ho'iho'i ma kekahi kikowaena",
      step3Description:
        "E ho'opau i ka ho'olimalima ma ka polokalamu ma kekahi kikowaena a e hahai i na kuhikuhi laka. He loea 'oe i keia manawa i ka ka'a paikikala like.",
    },
    door: {
      step1Title: 'E Scan i ka QR Code',
      step1Description: "E scan i ka QR code e 'ike i na kumuku'ai a me ka ho'omaka 'ana e pa'ani.",
      step2Title: "E le'ale'a!",
      step2Description:
        "He ala maika'i na pa'ani ma ka mau'u e le'ale'a ai ka 'ohana a pau. Mai ka pa'ani hoaloha a i ka ho'okuku.",
      step3Title: "E ho'iho'i i na mea a pau i ka pahu",
      step3Description:
        "E ho'opau i ka ho'olimalima ma ka polokalamu a e hahai i na kuhikuhi e ho'iho'i i na mea a pau i ka pahu. Ma'alahi ka ho'olimalima, pau 'ole ka le'ale'a!",
    },
  },
  profile: {
    paymentOptions: 'Na koho uku',
    memberships: 'Na lala',
    reportProblem: "E ho'ike i ka pilikia",
    legal: 'Kanawai',
    logOut: "E ha'alele",
    logOutTitle: "E ha'alele",
    logOutMessage: "Makemake 'i'o anei 'oe e ha'alele?",
    minimumCharge: "$10 ka li'ili'i loa no kela me keia uku kaleka",
  },
  auth: {
    signUp: {
      phoneValidationError: "E 'olu'olu, e ho'okomo i ka helu kelepona pololei",
      insertPhone: "E ho'okomo i ka helu kelepona",
      continueSMS: "E ho'omau me SMS",
      continueApple: "E ho'omau me Apple",
      continueGoogle: "E ho'omau me Google",
      termsAndPrivacy:
        "Ma ka ho'omau 'ana, 'ae 'oe i ka makou mau Kuleana Lawelawe a me ke Kulekele Pilikino.",
    },
    signIn: {
      insertPhone: "E ho'okomo i ka helu kelepona",
    },
    verifySMS: {
      title: "E ho'oia i kau helu kelepona",
      description: "Ua ho'ouna makou i ka code ho'oia i {{phone}}",
      resend: "E ho'ouna hou i ka code",
      continue: "E ho'omau",
    },
    signUpInfo: {
      firstName: 'Inoa mua',
      firstNamePlaceholder: "E ho'okomo i kou inoa mua",
      lastName: 'Inoa hope',
      lastNamePlaceholder: "E ho'okomo i kou inoa hope",
      emailAddress: 'Helu leka uila',
      emailPlaceholder: "E ho'okomo i kau helu leka uila",
      continue: "E ho'omau",
    },
  },
};
