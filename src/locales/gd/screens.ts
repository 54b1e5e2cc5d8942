/*
 * Supplies the Scottish Gaelic wording for the app's main screens: the dashboard, the welcome
 * tutorials, the profile page and the sign-up and SMS verification flow. It is one constant object
 * with no logic, so data flows one way: a screen picks a string by its key path, and double-brace
 * markers such as {{count}} are still unfilled at that point. The shape comes from the shared
 * Translation type, which ties the key names here to the schema. The import is type-only, so it is
 * erased on compilation and adds no runtime dependency.
 */
import type { Translation } from '../schema';

/**
 * The annotation makes the compiler reject a key the schema lacks or a required one left out, so
 * rename keys in the schema first. Marker names must survive translation unchanged: with count 3,
 * living reads "Gnìomhach (3)", while livingLoading holds the same word without a number, so it
 * can be shown before a count exists. The door tutorial is about lawn games kept in a cupboard,
 * not about doors, and its wording should stay on that subject. The $10 in minimumCharge is
 * literal text, so a changed minimum has to be edited here by hand.
 */
export const screens: Translation['screens'] = {
  dashboard: {
    welcome: 'Fàilte gu Velkaro',
    pullToRefresh: 'Tarraing sìos gus na màil ùrachadh',
    scanQR: 'Sganaich còd QR gus tòiseachadh',
    loadingMore: "A' luchdadh barrachd...",
    living: 'Gnìomhach ({{count}})',
    lived: 'Crìochnaichte ({{count}})',
    livingLoading: 'Gnìomhach',
    livedLoading: 'Crìochnaichte',
    nothingHereYet: 'Chan eil dad an-seo fhathast — tòisich an ath mhàl agad!',
    loadingRentals: "A' luchdadh nam màl...",
  },
  welcome: {
    subtitle:
      'Tòisich leis na h-oideachaidhean goirid againn gus ionnsachadh mar a gheibh thu an t-uidheam againn air mhàl agus mar a chleachdas tu e gun strì.',
    kayak: {
      step1Title: 'Sganaich còd QR',
      step1Description:
        'Sganaich còd QR gus na prìsean fhaicinn agus lean an stiùireadh ceum air cheum gus fhaighinn air mhàl.',
      step2Title: 'Pleadhagaich is gabh spòrs!',
      step2Description:
        "Tha seacaidean-teasairginn, pleadhag agus caidheag an lùib gach màil. Gach nì a dh'fheumas tu airson latha spòrsail air an uisge.",
      step3Title: 'Till e is gabh do rathad',
      step3Description:
        "Crìochnaich am màl san aplacaid agus lean an stiùireadh goirid, furasta gus a' chaidheag agad a thilleadh. Cha robh e riamh cho furasta faighinn a-mach air an uisge!",
    },
    bike: {
      step1Title: 'Sganaich còd QR',
      step1Description:
        "Sganaich an còd QR air a' bhaidhsagal gus na prìsean fhaicinn agus mar a gheibh thu air mhàl e.",
      step2Title: 'Rothaich is gabh spòrs!',
      step2Description:
        '"Dìreach leum air baidhsagal agus gabh cuairt sìos an rathad, gun smaoineachadh air dad ach an turas a tha thu a\' gabhail." - A.C.D.',
      step3Title: 'Till e gu stèisean sam bith',
      step3Description:
        'Crìochnaich am màl san aplacaid aig stèisean agus lean an stiùireadh gus a ghlasadh. Tha thu nad eòlaiche air baidhsagalan co-roinnte a-nis.',
    },
    door: {
      step1Title: 'Sganaich còd QR',
      step1Description:
        'Sganaich còd QR gus na prìsean fhaicinn agus mar a thòisicheas tu air cluich.',
      step2Title: 'Meal e!',
      step2Description:
        'Tha geamannan faiche nan deagh dhòigh dhan teaghlach gu lèir spòrs a ghabhail. Bho gheama càirdeil gu farpais.',
      step3Title: 'Till a h-uile nì dhan phreas',
      step3Description:
        'Crìochnaich am màl san aplacaid agus lean an stiùireadh gus a h-uile nì a thilleadh dhan phreas. Màl furasta, spòrs gun chrìoch!',
    },
  },
  profile: {
    paymentOptions: 'Roghainnean pàighidh',
    memberships: 'Ballrachdan',
    reportProblem: 'Aithris duilgheadas',
    legal: 'Fiosrachadh laghail',
    logOut: 'Clàraich a-mach',
    logOutTitle: 'Clàradh a-mach',
    logOutMessage: 'A bheil thu cinnteach gu bheil thu airson clàradh a-mach?',
    minimumCharge: 'Co-dhiù $10 airson gach pàigheadh le cairt-creideis',
  },
  auth: {
    signUp: {
      phoneValidationError: 'Cuir a-steach àireamh fòn dhligheach',
      insertPhone: 'Cuir a-steach àireamh fòn',
      continueSMS: 'Lean ort le SMS',
      continueApple: 'Lean ort le Apple',
      continueGoogle: 'Lean ort le Google',
      termsAndPrivacy:
        "Le bhith a' leantainn ort, tha thu ag aontachadh ri Teirmichean na Seirbheis agus am Poileasaidh Prìobhaideachd againn.",
    },
    signIn: {
      insertPhone: 'Cuir a-steach àireamh fòn',
    },
    verifySMS: {
      title: 'Dearbhaich an àireamh fòn agad',
      description: 'Chuir sinn còd dearbhaidh gu {{phone}}',
      resend: 'Cuir an còd a-rithist',
      continue: 'Lean ort',
    },
    signUpInfo: {
      firstName: 'Ainm',
      firstNamePlaceholder: "Cuir a-steach d' ainm",
      lastName: 'Sloinneadh',
      lastNamePlaceholder: 'Cuir a-steach do shloinneadh',
      emailAddress: 'Seòladh puist-d',
      emailPlaceholder: 'Cuir a-steach an seòladh puist-d agad',
      continue: 'Lean ort',
    },
  },
};
