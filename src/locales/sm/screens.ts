/*
 * Holds the Samoan text that screens read by path, from the rental dashboard and introductory
 * guides to the profile and sign-up forms. The constant does no work itself: strings with a
 * double-brace slot need a value put in before display, and the rest are shown as they stand. Each
 * guide is a numbered run of title and description pairs, so the step numbers in the keys carry
 * the reading order. The import contributes only a type and leaves no run-time dependency.
 */
import type { Translation } from '../schema';

/**
 * Apostrophes are letters of the text here, as in "Ua mae'a", so such strings sit in double
 * quotes. The bike quotation contains both kinds of mark, which is why its apostrophes are escaped
 * inside single quotes; dropping a backslash would end the string early and break the module. The
 * slots {{count}} and {{phone}} are names matched at run time and must stay untranslated: a count
 * of 2 turns lived into "Ua mae'a (2)". The Loading variants leave the brackets out, so no empty
 * or unfilled number appears while data is on its way. logOut and logOutTitle match in wording but
 * stay separate keys.
 */
export const screens: Translation['screens'] = {
  dashboard: {
    welcome: 'Afio mai i Velkaro',
    pullToRefresh: 'Toso i lalo e faafou ai mautotogi',
    scanQR: 'Sikani se QR e amata ai',
    loadingMore: 'O loo utaina nisi...',
    living: 'O loo faagasolo ({{count}})',
    lived: "Ua mae'a ({{count}})",
    livingLoading: 'O loo faagasolo',
    livedLoading: "Ua mae'a",
    nothingHereYet: 'E leai se mea o iinei — amata lau mautotogi muamua!',
    loadingRentals: 'O loo utaina mautotogi...',
  },
  welcome: {
    subtitle:
      'Amata i a matou taiala pupuu e aoao ai le mautotogi ma le faaaogaina faigofie o a matou meafaigaluega.',
    kayak: {
      step1Title: 'Sikani se QR Code',
      step1Description:
        'Sikani se QR code e vaai ai i tau, ona mulimuli lea i faatonuga o le mautotogi i laasaga taitasi.',
      step2Title: 'Alo ma fiafia!',
      step2Description:
        "E aofia i mautotogi taitasi ofu lavea'i, foe ma le vaa. O mea uma e te manaomia mo se aso fiafia i luga o le vai.",
      step3Title: 'Toe faafoi ma faaauau lau malaga',
      step3Description:
        "Faamutaina le mautotogi i le app ma mulimuli i faatonuga pupuu ma faigofie e toe faafoi ai lau vaa. E le'i faapea lava ona faigofie le alu i luga o le vai!",
    },
    bike: {
      step1Title: 'Sikani se QR Code',
      step1Description:
        'Sikani se QR code i luga o le uila vilivae e vaai ai i tau ma le auala e mautotogi ai.',
      step2Title: "Ti'eti'e ma fiafia!",
      step2Description:
        '"Na o le ti\'eti\'e i se uila vilivae ma alu e tafao i le auala, e aunoa ma le mafaufau i se isi mea na o le malaga o loo e faia." — A.C.D.',
      step3Title: 'Toe faafoi i soo se nofoaga',
      step3Description:
        'Faamutaina le mautotogi i le app i se nofoaga e totogi ai ma mulimuli i faatonuga o le loka. Ua avea nei oe ma tagata atamai i uila vilivae faasoa.',
    },
    door: {
      step1Title: 'Sikani se QR Code',
      step1Description: 'Sikani se QR code e vaai ai i tau ma le auala e amata taalo ai.',
      step2Title: 'Ia fiafia!',
      step2Description:
        'O taaloga i luga o le vao o se auala lelei e fiafia ai le aiga atoa. Mai se taaloga faauo i se tauvaga.',
      step3Title: 'Toe tuu mea uma i le loka',
      step3Description:
        'Faamutaina le mautotogi i le app ma mulimuli i faatonuga e toe tuu ai mea uma i le loka. Faigofie le mautotogi, leai se gataaga o le fiafia!',
    },
  },
  profile: {
    paymentOptions: 'Filifiliga o totogi',
    memberships: 'Avea ma tagata auai',
    reportProblem: 'Lipoti se faafitauli',
    legal: 'Tulafono',
    logOut: 'Alu ese',
    logOutTitle: 'Alu ese',
    logOutMessage: 'E te mautinoa e te manao e alu ese?',
    minimumCharge: 'Aupito itiiti $10 i totogi taitasi o le kata aitalafu',
  },
  auth: {
    signUp: {
      phoneValidationError: "Faamolemole tu'u i ai se numera telefoni sa'o",
      insertPhone: "Tu'u i ai le numera telefoni",
      continueSMS: 'Faaauau i le SMS',
      continueApple: 'Faaauau i le Apple',
      continueGoogle: 'Faaauau i le Google',
      termsAndPrivacy:
        'I le faaauau ai, ua e ioe i a matou Aiaiga o Auaunaga ma le Faiga Faavae o Faalilolilo.',
    },
    signIn: {
      insertPhone: "Tu'u i ai le numera telefoni",
    },
    verifySMS: {
      title: 'Faamaonia lau numera telefoni',
      description: 'Ua matou auina atu se code faamaonia i le {{phone}}',
      resend: 'Toe auina le code',
      continue: 'Faaauau',
    },
    signUpInfo: {
      firstName: 'Igoa muamua',
      firstNamePlaceholder: "Tu'u i ai lou igoa muamua",
      lastName: 'Faaiu',
      lastNamePlaceholder: "Tu'u i ai lou faaiu",
      emailAddress: 'Tuatusi imeli',
      emailPlaceholder: "Tu'u i ai lau tuatusi imeli",
      continue: 'Faaauau',
    },
  },
};
