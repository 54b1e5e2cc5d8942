/*
 * Supplies the Malay text for the app's dashboard, welcome guide, profile page and sign-in flow as
 * one nested constant. Nothing runs here beyond building that object: there are no functions, and
 * the type import is erased at compile time. A text is found by its key path, such as
 * welcome.bike.step1Title, so the keys are the contract and only the values are language-specific.
 * Two texts carry double-brace markers that stay literal here and need filling before display.
 */
import type { Translation } from '../schema';

/**
 * The annotation checks the key structure against the schema at compile time, so a missing
 * required key or a misspelled one fails the build; wording and markers are not language-checked.
 * With count 3, living becomes "Aktif (3)", while livingLoading is the same word without a marker,
 * so it can be shown before a number exists. The {{count}} and {{phone}} names must stay
 * untranslated, or the supplied value finds no match. The $10 in minimumCharge is fixed text, so a
 * changed amount means editing it here and in the Maltese screens too.
 */
export const screens: Translation['screens'] = {
  dashboard: {
    welcome: 'Selamat datang ke Velkaro',
    pullToRefresh: 'Tarik ke bawah untuk menyegarkan sewaan',
    scanQR: 'Imbas kod QR untuk bermula',
    loadingMore: 'Memuatkan lagi...',
    living: 'Aktif ({{count}})',
    lived: 'Selesai ({{count}})',
    livingLoading: 'Aktif',
    livedLoading: 'Selesai',
    nothingHereYet: 'Belum ada apa-apa di sini — mulakan sewaan anda yang seterusnya!',
    loadingRentals: 'Memuatkan sewaan...',
  },
  welcome: {
    subtitle:
      'Mulakan dengan panduan ringkas kami untuk belajar cara menyewa dan menggunakan peralatan kami dengan mudah.',
    kayak: {
      step1Title: 'Imbas kod QR',
      step1Description:
        'Imbas kod QR untuk melihat harga dan ikut arahan menyewa langkah demi langkah.',
      step2Title: 'Berkayuh dan berseronok!',
      step2Description:
        'Setiap sewaan termasuk jaket keselamatan, dayung dan kayak. Semua yang anda perlukan untuk hari yang menyeronokkan di atas air.',
      step3Title: 'Pulangkan dan teruskan perjalanan',
      step3Description:
        'Tamatkan sewaan dalam aplikasi dan ikut arahan yang ringkas dan mudah untuk memulangkan kayak anda. Bermain di air tidak pernah semudah ini!',
    },
    bike: {
      step1Title: 'Imbas kod QR',
      step1Description: 'Imbas kod QR pada basikal untuk melihat harga dan cara menyewa.',
      step2Title: 'Kayuh dan berseronok!',
      step2Description:
        '"Naik sahaja basikal dan keluarlah bersiar-siar di jalan, tanpa memikirkan apa-apa selain perjalanan yang anda tempuhi." — A.C.D.',
      step3Title: 'Pulangkan di mana-mana stesen',
      step3Description:
        'Tamatkan sewaan dalam aplikasi di stesen dan ikut arahan untuk mengunci. Kini anda pakar perkongsian basikal.',
    },
    door: {
      step1Title: 'Imbas kod QR',
      step1Description: 'Imbas kod QR untuk melihat harga dan cara mula bermain.',
      step2Title: 'Selamat berseronok!',
      step2Description:
        'Permainan halaman ialah cara terbaik untuk seisi keluarga berseronok. Daripada perlawanan mesra hingga pertandingan.',
      step3Title: 'Pulangkan semua barang ke loker',
      step3Description:
        'Tamatkan sewaan dalam aplikasi dan ikut arahan untuk memulangkan semua barang ke loker. Sewaan mudah, keseronokan tanpa henti!',
    },
  },
  profile: {
    paymentOptions: 'Pilihan pembayaran',
    memberships: 'Keahlian',
    reportProblem: 'Laporkan masalah',
    legal: 'Perundangan',
    logOut: 'Log keluar',
    logOutTitle: 'Log keluar',
    logOutMessage: 'Adakah anda pasti mahu log keluar?',
    minimumCharge: 'Minimum $10 bagi setiap caj kad kredit',
  },
  auth: {
    signUp: {
      phoneValidationError: 'Sila masukkan nombor telefon yang sah',
      insertPhone: 'Masukkan nombor telefon',
      continueSMS: 'Teruskan dengan SMS',
      continueApple: 'Teruskan dengan Apple',
      continueGoogle: 'Teruskan dengan Google',
      termsAndPrivacy:
        'Dengan meneruskan, anda bersetuju dengan Terma Perkhidmatan dan Dasar Privasi kami.',
    },
    signIn: {
      insertPhone: 'Masukkan nombor telefon',
    },
    verifySMS: {
      title: 'Sahkan nombor telefon anda',
      description: 'Kami telah menghantar kod pengesahan ke {{phone}}',
      resend: 'Hantar semula kod',
      continue: 'Teruskan',
    },
    signUpInfo: {
      firstName: 'Nama pertama',
      firstNamePlaceholder: 'Masukkan nama pertama anda',
      lastName: 'Nama keluarga',
      lastNamePlaceholder: 'Masukkan nama keluarga anda',
      emailAddress: 'Alamat e-mel',
      emailPlaceholder: 'Masukkan alamat e-mel anda',
      continue: 'Teruskan',
    },
  },
};
