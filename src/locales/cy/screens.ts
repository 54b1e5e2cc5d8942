/*
 * Holds the Welsh wording for the main screens of a rental app: the rental list, the introductory
 * tutorials, the profile menu and the sign-up and sign-in steps. The outer keys follow the
 * screens, and the tutorials split again by kind of rental, with the same three numbered title and
 * description pairs under each kind. That shared shape lets one tutorial layout serve them all by
 * switching the middle key. Nothing is computed here; counts and the phone number are left as
 * placeholders to be filled when the text is displayed.
 */
import type { Translation } from '../schema';

/**
 * The counted labels have separate loading versions, so a list whose size is not yet known need
 * not show an empty pair of brackets: `living` with a count of 2 gives "Yn weithredol (2)", while
 * `livingLoading` gives just "Yn weithredol". Keeping the number in brackets also means the Welsh
 * words need not change with it. The text under `door` is about lawn games returned to a locker,
 * so translate it by its content and not by its key. The $10 in `minimumCharge` is literal text,
 * not a placeholder, and must be edited by hand if the amount changes. Strings containing
 * apostrophes use double quotes to avoid escaping.
 */
export const screens: Translation['screens'] = {
  dashboard: {
    welcome: 'Croeso i Velkaro',
    pullToRefresh: "Tynnwch i lawr i ddiweddaru'r llogiadau",
    scanQR: 'Sganiwch god QR neu edrychwch ar y map',
    loadingMore: 'Llwytho mwy...',
    living: 'Yn weithredol ({{count}})',
    lived: 'Wedi gorffen ({{count}})',
    livingLoading: 'Yn weithredol',
    livedLoading: 'Wedi gorffen',
    nothingHereYet: 'Dim byd yma eto — dechreuwch eich llogiad nesaf!',
    loadingRentals: 'Llwytho llogiadau...',
  },
  welcome: {
    subtitle:
      "Dechreuwch gyda'n tiwtorialau byr i ddysgu sut i logi a mwynhau ein hoffer yn ddidrafferth.",
    kayak: {
      step1Title: 'Sganiwch god QR',
      step1Description:
        'Sganiwch god QR i weld prisiau a dilynwch y cyfarwyddiadau gam wrth gam i logi.',
      step2Title: 'Padlwch a mwynhewch!',
      step2Description:
        'Mae pob llogiad yn cynnwys siacedi achub, padl a chaiac. Popeth sydd ei angen am ddiwrnod hwyliog ar y dŵr.',
      step3Title: 'Dychwelwch ac ewch ar eich ffordd',
      step3Description:
        'Gorffennwch y llogi yn yr ap a dilynwch y cyfarwyddiadau cyflym, hawdd i ddychwelyd eich caiac. Ni fu erioed yn haws mynd allan ar y dŵr!',
    },
    bike: {
      step1Title: 'Sganiwch god QR',
      step1Description: 'Sganiwch god QR ar y beic i weld prisiau a sut i logi.',
      step2Title: 'Reidiwch a mwynhewch!',
      step2Description:
        '"Neidiwch ar feic ac ewch am dro i lawr y ffordd, heb feddwl am ddim ond y daith rydych arni." - A.C.D.',
      step3Title: 'Dychwelwch i unrhyw orsaf',
      step3Description:
        'Gorffennwch y llogi yn yr ap mewn gorsaf a dilynwch y cyfarwyddiadau i gloi. Rydych bellach yn arbenigwr ar rannu beiciau.',
    },
    door: {
      step1Title: 'Sganiwch god QR',
      step1Description: 'Sganiwch god QR i weld prisiau a sut i ddechrau chwarae.',
      step2Title: 'Mwynhewch!',
      step2Description:
        "Mae gemau lawnt yn ffordd wych i'r teulu cyfan gael hwyl. O gêm gyfeillgar i chwarae cystadleuol.",
      step3Title: "Dychwelwch bopeth i'r locer",
      step3Description:
        "Gorffennwch y llogi yn yr ap gan ddilyn y cyfarwyddiadau i ddychwelyd popeth i'r locer. Llogi hawdd, hwyl ddiddiwedd!",
    },
  },
  profile: {
    paymentOptions: 'Dewisiadau talu',
    memberships: 'Aelodaethau',
    reportProblem: 'Rhoi gwybod am broblem',
    legal: 'Cyfreithiol',
    logOut: 'Allgofnodi',
    logOutTitle: 'Allgofnodi',
    logOutMessage: "Ydych chi'n siŵr eich bod am allgofnodi?",
    minimumCharge: 'Isafswm o $10 am bob taliad cerdyn credyd',
  },
  auth: {
    signUp: {
      phoneValidationError: 'Rhowch rif ffôn dilys',
      insertPhone: 'Rhowch rif ffôn',
      continueSMS: 'Parhau gyda SMS',
      continueApple: 'Parhau gydag Apple',
      continueGoogle: 'Parhau gyda Google',
      termsAndPrivacy:
        "Drwy barhau, rydych yn cytuno i'n Telerau Gwasanaeth a'n Polisi Preifatrwydd.",
    },
    signIn: {
      insertPhone: 'Rhowch rif ffôn',
    },
    verifySMS: {
      title: 'Gwiriwch eich rhif ffôn',
      description: 'Rydym wedi anfon cod gwirio i {{phone}}',
      resend: 'Ail-anfon y Cod',
      continue: 'Parhau',
    },
    signUpInfo: {
      firstName: 'Enw cyntaf',
      firstNamePlaceholder: 'Rhowch eich enw cyntaf',
      lastName: 'Cyfenw',
      lastNamePlaceholder: 'Rhowch eich cyfenw',
      emailAddress: 'Cyfeiriad e-bost',
      emailPlaceholder: 'Rhowch eich cyfeiriad e-bost',
      continue: 'Parhau',
    },
  },
};
