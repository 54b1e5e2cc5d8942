/*
 * Holds the Javanese text for the dashboard, onboarding, profile and sign-in screens as one
 * constant nested by screen. Nothing is computed: a lookup follows the nested keys to a string,
 * and double-brace tokens in that string are left for the consumer to fill by name. The type-only
 * import is erased at compile time, so the schema constrains the shape of the object without
 * adding a runtime dependency. Keys and token names therefore form the contract with the rest of
 * the program, while the wording around them can change freely.
 */
import type { Translation } from '../schema';

/**
 * Only two token names occur, {{count}} and {{phone}}, and translating or renaming either would
 * stop its value from being inserted. With a count of 3, living reads "Aktif (3)"; livingLoading
 * and livedLoading carry no token, so they can be displayed before a count is known. The kayak,
 * bike and door guides share the same six step keys, so a step added to one needs a matching
 * schema change. The $10 in minimumCharge is plain text and does not follow any configured amount.
 * The bike quotation keeps its double quotes inside a single-quoted string.
 */
export const screens: Translation['screens'] = {
  dashboard: {
    welcome: 'Sugeng rawuh ing Velkaro',
    pullToRefresh: 'Tarik mudhun kanggo nganyari dhaptar sewan',
    scanQR: 'Pindai kode QR kanggo miwiti',
    loadingMore: 'Lagi ngemot liyane...',
    living: 'Aktif ({{count}})',
    lived: 'Rampung ({{count}})',
    livingLoading: 'Aktif',
    livedLoading: 'Rampung',
    nothingHereYet: 'Durung ana apa-apa ing kene — wiwiti sewan sabanjure!',
    loadingRentals: 'Lagi ngemot sewan...',
  },
  welcome: {
    subtitle:
      'Wiwiti nganggo pandhuan ringkes kanggo sinau nyewa lan nggunakake piranti kita kanthi gampang.',
    kayak: {
      step1Title: 'Pindai kode QR',
      step1Description:
        'Pindai kode QR kanggo ndeleng rega lan tututi pandhuan nyewa langkah demi langkah.',
      step2Title: 'Ndhayung lan seneng-seneng!',
      step2Description:
        'Saben sewan kalebu jaket pelampung, dhayung lan kayak. Kabeh sing sampeyan butuhake kanggo dina sing nyenengake ing banyu.',
      step3Title: 'Balekna lan terusna lelungan',
      step3Description:
        'Rampungake sewan ing aplikasi lan tututi pandhuan sing cepet lan gampang kanggo mbalekake kayak. Dolan ing banyu durung tau segampang iki!',
    },
    bike: {
      step1Title: 'Pindai kode QR',
      step1Description: 'Pindai kode QR ing pit kanggo ndeleng rega lan cara nyewa.',
      step2Title: 'Ngepit lan seneng-seneng!',
      step2Description:
        '"Mung numpaka pit lan metu mlaku-mlaku ing dalan, tanpa mikir apa-apa kajaba lelungan sing lagi dilakoni." — A.C.D.',
      step3Title: 'Balekna ing stasiun ngendi wae',
      step3Description:
        'Rampungake sewan ing aplikasi ing stasiun lan tututi pandhuan kanggo ngunci. Saiki sampeyan wis ahli pit bareng.',
    },
    door: {
      step1Title: 'Pindai kode QR',
      step1Description: 'Pindai kode QR kanggo ndeleng rega lan cara miwiti dolanan.',
      step2Title: 'Sugeng seneng-seneng!',
      step2Description:
        'Dolanan ing pekarangan iku cara sing apik supaya sakaluwarga seneng. Saka tandhing kekancan nganti lomba tenanan.',
      step3Title: 'Balekna kabeh isi menyang loker',
      step3Description:
        'Rampungake sewan ing aplikasi lan tututi pandhuan kanggo mbalekake kabeh isi menyang loker. Sewan gampang, seneng tanpa wates!',
    },
  },
  profile: {
    paymentOptions: 'Pilihan pambayaran',
    memberships: 'Kaanggotan',
    reportProblem: 'Laporna masalah',
    legal: 'Bab hukum',
    logOut: 'Metu',
    logOutTitle: 'Metu saka akun',
    logOutMessage: 'Apa sampeyan yakin arep metu?',
    minimumCharge: 'Paling sithik $10 saben tagihan kertu kredit',
  },
  auth: {
    signUp: {
      phoneValidationError: 'Mangga lebokna nomer telpon sing sah',
      insertPhone: 'Lebokna nomer telpon',
      continueSMS: 'Terusna nganggo SMS',
      continueApple: 'Terusna nganggo Apple',
      continueGoogle: 'Terusna nganggo Google',
      termsAndPrivacy:
        'Kanthi nerusake, sampeyan setuju karo Katemtuan Layanan lan Kabijakan Privasi kita.',
    },
    signIn: {
      insertPhone: 'Lebokna nomer telpon',
    },
    verifySMS: {
      title: 'Verifikasi nomer telpon sampeyan',
      description: 'Kita wis ngirim kode verifikasi menyang {{phone}}',
      resend: 'Kirim kode maneh',
      continue: 'Terusna',
    },
    signUpInfo: {
      firstName: 'Jeneng ngarep',
      firstNamePlaceholder: 'Lebokna jeneng ngarep sampeyan',
      lastName: 'Jeneng mburi',
      lastNamePlaceholder: 'Lebokna jeneng mburi sampeyan',
      emailAddress: 'Alamat email',
      emailPlaceholder: 'Lebokna alamat email sampeyan',
      continue: 'Terusna',
    },
  },
};
