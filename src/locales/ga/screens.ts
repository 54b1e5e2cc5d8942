/*
 * Holds the Irish wording for the dashboard, the welcome tutorials, the profile page and the
 * sign-in flow as one nested object of plain strings. Nothing is computed here: a screen picks a
 * string by its key path, and double-brace markers in the text are replaced with values when it is
 * shown. The import is type-only, so it is erased on compilation and the module loads nothing at
 * run time. Its one effect is that the compiler checks the object against the shared schema, which
 * ties the key names to those the schema declares.
 */
import type { Translation } from '../schema';

/**
 * Keys are the contract and only the values are translated. Marker names inside double braces must
 * stay in English, since values are matched by name: with count 3, living reads 'Gníomhach (3)'.
 * livingLoading and livedLoading repeat the same words without a marker, so they can be shown
 * before a count is known. The welcome groups share one key shape, a title and description for
 * steps 1 to 3, and door carries the lawn game text. The $10 in minimumCharge is fixed text, so a
 * different minimum means editing this string. The double quotes inside the bike step 2
 * description are displayed.
 */
export const screens: Translation['screens'] = {
  dashboard: {
    welcome: 'Fáilte go Velkaro',
    pullToRefresh: 'Tarraing síos chun na cíosanna a nuashonrú',
    scanQR: 'Scan cód QR chun tosú',
    loadingMore: 'Tuilleadh á lódáil...',
    living: 'Gníomhach ({{count}})',
    lived: 'Críochnaithe ({{count}})',
    livingLoading: 'Gníomhach',
    livedLoading: 'Críochnaithe',
    nothingHereYet: 'Níl aon rud anseo fós — tosaigh do chéad chíos eile!',
    loadingRentals: 'Cíosanna á lódáil...',
  },
  welcome: {
    subtitle:
      'Tosaigh lenár ranganna teagaisc gearra chun foghlaim conas ár dtrealamh a fháil ar cíos agus a úsáid gan stró.',
    kayak: {
      step1Title: 'Scan Cód QR',
      step1Description:
        'Scan cód QR chun na praghsanna a fheiceáil agus lean na treoracha céim ar chéim chun é a fháil ar cíos.',
      step2Title: 'Céaslaigh agus Bain Spraoi As!',
      step2Description:
        'Tá seaicéid tarrthála, céasla agus cadhc san áireamh i ngach cíos. Gach rud atá uait do lá spraoi ar an uisce.',
      step3Title: 'Fill é agus Bí ar Do Bhealach',
      step3Description:
        'Críochnaigh an cíos san aip agus lean na treoracha gearra, éasca chun do chadhc a fhilleadh. Ní raibh sé riamh chomh héasca dul amach ar an uisce!',
    },
    bike: {
      step1Title: 'Scan Cód QR',
      step1Description:
        'Scan an cód QR ar an rothar chun na praghsanna a fheiceáil agus conas é a fháil ar cíos.',
      step2Title: 'Rothaigh agus Bain Spraoi As!',
      step2Description:
        '"Léim ar rothar agus téigh amach ar geábh síos an bóthar, gan smaoineamh ar aon rud ach an turas atá ar siúl agat." - A.C.D.',
      step3Title: 'Fill é ag Stáisiún ar Bith',
      step3Description:
        'Críochnaigh an cíos san aip ag stáisiún agus lean na treoracha chun é a chur faoi ghlas. Is saineolaí ar rothair roinnte anois thú.',
    },
    door: {
      step1Title: 'Scan Cód QR',
      step1Description: 'Scan cód QR chun na praghsanna a fheiceáil agus conas tosú ag imirt.',
      step2Title: 'Bain Taitneamh As!',
      step2Description:
        'Is bealach iontach iad cluichí faiche chun go mbeadh spraoi ag an teaghlach ar fad. Ó chluiche cairdiúil go comórtas.',
      step3Title: 'Cuir Gach Rud ar Ais sa Taisceadán',
      step3Description:
        'Críochnaigh an cíos san aip agus lean na treoracha chun gach rud a chur ar ais sa taisceadán. Cíosanna éasca, spraoi gan teorainn!',
    },
  },
  profile: {
    paymentOptions: 'Roghanna Íocaíochta',
    memberships: 'Ballraíochtaí',
    reportProblem: 'Tuairiscigh Fadhb',
    legal: 'Eolas Dlíthiúil',
    logOut: 'Logáil amach',
    logOutTitle: 'Logáil Amach',
    logOutMessage: 'An bhfuil tú cinnte gur mian leat logáil amach?',
    minimumCharge: 'Íosmhéid $10 in aghaidh gach íocaíochta cárta creidmheasa',
  },
  auth: {
    signUp: {
      phoneValidationError: 'Cuir isteach uimhir ghutháin bhailí',
      insertPhone: 'Cuir isteach uimhir ghutháin',
      continueSMS: 'Lean ar aghaidh le SMS',
      continueApple: 'Lean ar aghaidh le Apple',
      continueGoogle: 'Lean ar aghaidh le Google',
      termsAndPrivacy:
        'Trí leanúint ar aghaidh, aontaíonn tú lenár dTéarmaí Seirbhíse agus lenár bPolasaí Príobháideachais.',
    },
    signIn: {
      insertPhone: 'Cuir isteach uimhir ghutháin',
    },
    verifySMS: {
      title: "Fíoraigh d'uimhir ghutháin",
      description: 'Sheolamar cód fíoraithe chuig {{phone}}',
      resend: 'Seol an Cód Arís',
      continue: 'Lean ar aghaidh',
    },
    signUpInfo: {
      firstName: 'Céadainm',
      firstNamePlaceholder: 'Cuir isteach do chéadainm',
      lastName: 'Sloinne',
      lastNamePlaceholder: 'Cuir isteach do shloinne',
      emailAddress: 'Seoladh Ríomhphoist',
      emailPlaceholder: 'Cuir isteach do sheoladh ríomhphoist',
      continue: 'Lean ar aghaidh',
    },
  },
};
