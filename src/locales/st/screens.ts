/*
 * Supplies the Sesotho wording for the dashboard, welcome, profile and auth screens as one nested
 * constant. Nothing is computed here: the type-only import disappears at compile time and the
 * object holds nothing but string literals, grouped by screen and then by element. Callers reach a
 * text by its key path, for example auth.verifySMS.title, so the keys form the contract and only
 * the values are language. Tokens in double braces mark the places where a runtime value goes into
 * the sentence.
 */
import type { Translation } from '../schema';

/**
 * The Translation['screens'] annotation ties the keys to the shared schema, so a key the schema
 * does not declare is a compile error. Token names get no such help: {{count}} and {{phone}} are
 * plain characters inside the strings and must stay untranslated. With a count of 3, living reads
 * "Tse tswelang pele (3)", while livingLoading carries the same label without brackets, for use
 * when no number is known yet. The $10 in minimumCharge is fixed text, so a different minimum
 * means editing the string. The door steps speak of lawn games and a cabinet, not of a door.
 */
export const screens: Translation['screens'] = {
  dashboard: {
    welcome: 'Re a o amohela ho Velkaro',
    pullToRefresh: 'Hulela tlase ho ntjhafatsa tseo o di hirileng',
    scanQR: 'Skena QR ho qala',
    loadingMore: 'Ho laeshwa tse ding...',
    living: 'Tse tswelang pele ({{count}})',
    lived: 'Tse phethilweng ({{count}})',
    livingLoading: 'Tse tswelang pele',
    livedLoading: 'Tse phethilweng',
    nothingHereYet: 'Ha ho letho mona hajwale — qala ho hira ha hao ho latelang!',
    loadingRentals: 'Ho laeshwa tseo o di hirileng...',
  },
  welcome: {
    subtitle:
      'Qala ka tataiso ya rona e kgutshwane ho ithuta ho hira le ho sebedisa thepa ya rona ha bonolo.',
    kayak: {
      step1Title: 'Skena khoutu ya QR',
      step1Description:
        'Skena khoutu ya QR ho bona ditheko, o latele ditaelo tsa ho hira mohato ka mohato.',
      step2Title: 'Soka o ithabise!',
      step2Description:
        'Ho hira ka nngwe ho kenyeletsa dijase tsa polokeho, paddle le kayak. Tsohle tseo o di hlokang bakeng sa letsatsi le monate metsing.',
      step3Title: 'Kgutlisa o tswele pele ka leeto',
      step3Description:
        'Qeta ho hira ho app o latele ditaelo tse kgutshwane, tse bonolo ho kgutlisa kayak ya hao. Ho ya metsing ha ho so ka ho eba bonolo hakana!',
    },
    bike: {
      step1Title: 'Skena khoutu ya QR',
      step1Description:
        'Skena khoutu ya QR e baesekeleng ho bona ditheko le kamoo ho hirwang kateng.',
      step2Title: 'Palama o ithabise!',
      step2Description:
        '"Palama feela baesekele o tswe o tsamaye ka tsela, o sa nahane letho haese leeto leo o le tsamayang." — A.C.D.',
      step3Title: 'Kgutlisa seteisheneng sefe kapa sefe',
      step3Description:
        'Qeta ho hira ho app seteisheneng o latele ditaelo tsa ho notlela. Jwale o setsebi sa ho arolelana dibaesekele.',
    },
    door: {
      step1Title: 'Skena khoutu ya QR',
      step1Description: 'Skena khoutu ya QR ho bona ditheko le kamoo ho qalwang ho bapala kateng.',
      step2Title: 'Ithabise!',
      step2Description:
        'Dipapadi tsa jwang ke tsela e ntle ya ho thabisa lelapa lohle. Ho tloha papading ya setswalle ho ya tlhodisanong.',
      step3Title: 'Busetsa tsohle ka hara khabinete',
      step3Description:
        'Qeta ho hira ho app o latele ditaelo tsa ho busetsa tsohle ka hara khabinete. Ho hira ho bonolo, monate o sa feleng!',
    },
  },
  profile: {
    paymentOptions: 'Mekgwa ya ho lefa',
    memberships: 'Botho',
    reportProblem: 'Tlaleha bothata',
    legal: 'Tsa molao',
    logOut: 'Tswa',
    logOutTitle: 'Tswa',
    logOutMessage: 'Na o na le bonnete hore o batla ho tswa?',
    minimumCharge: 'Bonyane $10 tefong ka nngwe ya karete',
  },
  auth: {
    signUp: {
      phoneValidationError: 'Ka kopo kenya nomoro ya mohala e nepahetseng',
      insertPhone: 'Kenya nomoro ya mohala',
      continueSMS: 'Tswela pele ka SMS',
      continueApple: 'Tswela pele ka Apple',
      continueGoogle: 'Tswela pele ka Google',
      termsAndPrivacy:
        'Ka ho tswela pele, o dumellana le Dipehelo tsa rona tsa Tshebeletso le Leano la Lekunutu.',
    },
    signIn: {
      insertPhone: 'Kenya nomoro ya mohala',
    },
    verifySMS: {
      title: 'Netefatsa nomoro ya hao ya mohala',
      description: 'Re rometse khoutu ya netefatso ho {{phone}}',
      resend: 'Romela khoutu hape',
      continue: 'Tswela pele',
    },
    signUpInfo: {
      firstName: 'Lebitso',
      firstNamePlaceholder: 'Kenya lebitso la hao',
      lastName: 'Fane',
      lastNamePlaceholder: 'Kenya fane ya hao',
      emailAddress: 'Aterese ya imeile',
      emailPlaceholder: 'Kenya aterese ya hao ya imeile',
      continue: 'Tswela pele',
    },
  },
};
