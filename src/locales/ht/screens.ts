/*
 * Provides the Haitian Creole text for the same screens group that the Croatian locale fills:
 * dashboard, welcome guides, profile and sign-up. Both objects are typed by the same schema entry
 * and use the same key paths, so a screen can change language by swapping the object without
 * changing its lookups. A key added to the schema as required must therefore be translated here as
 * well as in the other locale before the project type-checks. Only the values are
 * language-specific; keys and token names stay as they are.
 */
import type { Translation } from '../schema';

/**
 * Tokens must keep their exact names even though the sentence around them is translated: {{count}}
 * in living and lived, and {{phone}} in verifySMS.description. The type check sees only strings,
 * so a misspelled token still compiles and shows up only on screen. With count = 2, lived reads
 * "Fini (2)", and livedLoading gives plain "Fini" when there is no number to show. The figure in
 * minimumCharge, currency sign included, is part of this locale's sentence and follows no shared
 * constant. In the bike guide, the double quotes inside the single-quoted string belong to the
 * displayed quotation.
 */
export const screens: Translation['screens'] = {
  dashboard: {
    welcome: 'Byenveni nan Velkaro',
    pullToRefresh: 'Rale desann pou aktyalize lokasyon yo',
    scanQR: 'Eskane yon kòd QR pou kòmanse',
    loadingMore: 'Ap chaje plis...',
    living: 'Aktif ({{count}})',
    lived: 'Fini ({{count}})',
    livingLoading: 'Aktif',
    livedLoading: 'Fini',
    nothingHereYet: 'Poko gen anyen la a — kòmanse pwochen lokasyon ou!',
    loadingRentals: 'Ap chaje lokasyon yo...',
  },
  welcome: {
    subtitle: 'Kòmanse ak ti gid rapid nou yo pou aprann lwe ekipman nou yo epi sèvi ak yo fasil.',
    kayak: {
      step1Title: 'Eskane yon kòd QR',
      step1Description:
        'Eskane yon kòd QR pou wè pri yo epi swiv enstriksyon yo etap pa etap pou lwe.',
      step2Title: 'Pagaye epi pran plezi ou!',
      step2Description:
        'Chak lokasyon gen jilè sovtaj, zaviwon ak kayak ladan. Tout sa ou bezwen pou yon bèl jounen sou dlo a.',
      step3Title: 'Remèt li epi fè wout ou',
      step3Description:
        'Fini lokasyon an nan aplikasyon an epi swiv enstriksyon rapid e fasil yo pou remèt kayak ou. Ale sou dlo pa t janm fasil konsa!',
    },
    bike: {
      step1Title: 'Eskane yon kòd QR',
      step1Description: 'Eskane yon kòd QR sou bisiklèt la pou wè pri yo ak kijan pou lwe.',
      step2Title: 'Pedale epi pran plezi ou!',
      step2Description:
        '"Annik monte yon bisiklèt epi soti fè yon ti vire sou wout la, san w pa panse ak anyen ki pa vwayaj w ap fè a." — A.C.D.',
      step3Title: 'Remèt li nan nenpòt estasyon',
      step3Description:
        'Fini lokasyon an nan aplikasyon an nan yon estasyon epi swiv enstriksyon yo pou fèmen l. Kounye a ou se yon ekspè nan bisiklèt pataje.',
    },
    door: {
      step1Title: 'Eskane yon kòd QR',
      step1Description: 'Eskane yon kòd QR pou wè pri yo ak kijan pou kòmanse jwe.',
      step2Title: 'Pran plezi ou!',
      step2Description:
        'Jwèt sou gazon se yon bèl fason pou tout fanmi an pran plezi. Soti nan yon match zanmi rive nan konpetisyon.',
      step3Title: 'Remete tout bagay nan kazye a',
      step3Description:
        'Fini lokasyon an nan aplikasyon an epi swiv enstriksyon yo pou remete tout bagay nan kazye a. Lokasyon fasil, plezi san fen!',
    },
  },
  profile: {
    paymentOptions: 'Opsyon peman',
    memberships: 'Abònman',
    reportProblem: 'Rapòte yon pwoblèm',
    legal: 'Legal',
    logOut: 'Dekonekte',
    logOutTitle: 'Dekonekte',
    logOutMessage: 'Èske ou sèten ou vle dekonekte?',
    minimumCharge: 'Minimòm $10 pou chak peman ak kat kredi',
  },
  auth: {
    signUp: {
      phoneValidationError: 'Tanpri antre yon nimewo telefòn ki bon',
      insertPhone: 'Antre nimewo telefòn ou',
      continueSMS: 'Kontinye ak SMS',
      continueApple: 'Kontinye ak Apple',
      continueGoogle: 'Kontinye ak Google',
      termsAndPrivacy:
        'Lè ou kontinye, ou dakò ak Kondisyon Sèvis nou yo ak Règleman sou Vi Prive nou an.',
    },
    signIn: {
      insertPhone: 'Antre nimewo telefòn ou',
    },
    verifySMS: {
      title: 'Verifye nimewo telefòn ou',
      description: 'Nou voye yon kòd verifikasyon bay {{phone}}',
      resend: 'Voye kòd la ankò',
      continue: 'Kontinye',
    },
    signUpInfo: {
      firstName: 'Non',
      firstNamePlaceholder: 'Antre non ou',
      lastName: 'Siyati',
      lastNamePlaceholder: 'Antre siyati ou',
      emailAddress: 'Adrès imèl',
      emailPlaceholder: 'Antre adrès imèl ou',
      continue: 'Kontinye',
    },
  },
};
