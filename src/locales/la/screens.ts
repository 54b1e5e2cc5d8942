/*
 * Provides the Latin text for the dashboard, the introductory guides, the profile page and
 * phone-based or third-party sign-in, as one constant object grouped by screen. Nothing is
 * computed here; values known only at run time appear as double-brace placeholders, and the other
 * wording is fixed. The welcome group repeats one pattern, three numbered steps with a title and a
 * description each, for kayak, bike and door, so a guide can be laid out the same way for each
 * kind.
 */
import type { Translation } from '../schema';

/**
 * The dashboard headings come in two forms: with count set to 3, living reads "Nunc activae (3)",
 * while livingLoading has the same words without a number and so fits the time before a count is
 * known. Keep both forms in step when rewording. The parentheses keep the Latin ending independent
 * of the number, so zero simply reads "(0)". The 5 € in profile.minimumCharge is fixed text, so a
 * changed minimum must be edited here by hand. In verifySMS, {{phone}} must keep its name. Note
 * that dashboard.welcome is a single greeting, whereas welcome at the top level is a whole group.
 */
export const screens: Translation['screens'] = {
  dashboard: {
    welcome: 'Salve apud Velkaro',
    pullToRefresh: 'Trahe deorsum ut indicem conductionum renoves',
    scanQR: 'Lege codicem QR ut incipias',
    loadingMore: 'Plura arcessuntur...',
    living: 'Nunc activae ({{count}})',
    lived: 'Perfectae ({{count}})',
    livingLoading: 'Nunc activae',
    livedLoading: 'Perfectae',
    nothingHereYet: 'Nihil adhuc hic est — incipe proximam conductionem!',
    loadingRentals: 'Conductiones arcessuntur...',
  },
  welcome: {
    subtitle:
      'Incipe a brevibus introductionibus nostris et disce quomodo instrumenta nostra facile conducas iisque fruaris.',
    kayak: {
      step1Title: 'Lege codicem QR',
      step1Description:
        'Lege codicem QR ut pretia videas et sequere praecepta gradatim ut conducas.',
      step2Title: 'Remiga et delectare!',
      step2Description:
        'Quaeque conductio vestes natatorias, remum et caiacum continet. Omnia quibus ad diem in aqua iucundum eges.',
      step3Title: 'Redde et perge iter tuum',
      step3Description:
        'Fini conductionem in applicatione et sequere brevia praecepta ut caiacum reddas. Numquam facilius in aquam exiisti!',
    },
    bike: {
      step1Title: 'Lege codicem QR',
      step1Description: 'Lege codicem QR in birota ut pretia videas et discas quomodo conducas.',
      step2Title: 'Vehere et delectare!',
      step2Description:
        '"Conscende birotam et vehere per viam, nihil cogitans nisi de itinere quod facis." - Arthur Conan Doyle',
      step3Title: 'Redde in qualibet statione',
      step3Description:
        'Fini conductionem in applicatione apud stationem et sequere praecepta ut birotam obseres. Iam peritus es birotarum communium.',
    },
    door: {
      step1Title: 'Lege codicem QR',
      step1Description: 'Lege codicem QR ut pretia videas et discas quomodo ludas.',
      step2Title: 'Delectare!',
      step2Description:
        'Ludi pratenses totam familiam optime delectant, sive amice sive acriter certatis.',
      step3Title: 'Redde omnes res in armarium',
      step3Description:
        'Fini conductionem in applicatione et sequere praecepta eius ut omnes res in armarium reddas. Conductio facilis, delectatio infinita!',
    },
  },
  profile: {
    paymentOptions: 'Optiones solvendi',
    memberships: 'Sodalitates',
    reportProblem: 'Nuntia vitium',
    legal: 'Iuridica',
    logOut: 'Exire',
    logOutTitle: 'Exire',
    logOutMessage: 'Visne vere exire?',
    minimumCharge: 'Minimum 5 € per solutionem charta factam',
  },
  auth: {
    signUp: {
      phoneValidationError: 'Quaeso, inscribe numerum telephonicum validum',
      insertPhone: 'Numerus telephonicus',
      continueSMS: 'Perge cum SMS',
      continueApple: 'Perge cum Apple',
      continueGoogle: 'Perge cum Google',
      termsAndPrivacy: 'Pergendo assentiris Condicionibus Usus et Consilio de Secreto nostris.',
    },
    signIn: {
      insertPhone: 'Numerus telephonicus',
    },
    verifySMS: {
      title: 'Confirma numerum telephonicum tuum',
      description: 'Codicem confirmationis misimus ad {{phone}}',
      resend: 'Codicem iterum mitte',
      continue: 'Perge',
    },
    signUpInfo: {
      firstName: 'Praenomen',
      firstNamePlaceholder: 'Inscribe praenomen tuum',
      lastName: 'Nomen gentile',
      lastNamePlaceholder: 'Inscribe nomen gentile tuum',
      emailAddress: 'Inscriptio electronica',
      emailPlaceholder: 'Inscribe inscriptionem electronicam tuam',
      continue: 'Perge',
    },
  },
};
