/*
 * Contains the Indonesian text for the same screens as the Hungarian screens section: dashboard,
 * welcome tutorials, profile and phone sign-up. Both constants are typed by the same schema
 * section, so a key added or renamed there has to be carried through each language. The two are
 * otherwise independent, and changing a sentence here has no effect on the Hungarian one. Readers
 * are addressed with the polite "Anda", which new strings should keep using with its capital
 * letter.
 */
import type { Translation } from '../schema';

/**
 * Placeholder names must match those in the Hungarian screens, count and phone, because the same
 * calling code can then fill either language. Word order around them is free: here the number
 * follows "ke" directly, as Indonesian needs no case ending, so the text reads "Kami mengirim kode
 * verifikasi ke" and then the phone number. A count of 0 still yields a valid label, "Aktif (0)".
 * The amount in minimumCharge is ordinary text with no placeholder, so a different minimum or
 * currency means editing the string itself. The logOut and logOutTitle strings read the same but
 * are separate keys, one for each place of use.
 */
export const screens: Translation['screens'] = {
  dashboard: {
    welcome: 'Selamat datang di Velkaro',
    pullToRefresh: 'Tarik ke bawah untuk memuat ulang sewa',
    scanQR: 'Pindai kode QR untuk memulai',
    loadingMore: 'Memuat lainnya...',
    living: 'Aktif ({{count}})',
    lived: 'Selesai ({{count}})',
    livingLoading: 'Aktif',
    livedLoading: 'Selesai',
    nothingHereYet: 'Belum ada apa-apa di sini — mulai sewa Anda berikutnya!',
    loadingRentals: 'Memuat sewa...',
  },
  welcome: {
    subtitle:
      'Mulailah dengan tutorial singkat kami untuk mempelajari cara menyewa dan menikmati peralatan kami dengan mudah.',
    kayak: {
      step1Title: 'Pindai Kode QR',
      step1Description:
        'Pindai kode QR untuk melihat harga dan ikuti petunjuk langkah demi langkah untuk menyewa.',
      step2Title: 'Mendayung dan Bersenang-senang!',
      step2Description:
        'Setiap sewa mencakup jaket pelampung, dayung, dan kayak. Semua yang Anda perlukan untuk hari yang seru di atas air.',
      step3Title: 'Kembalikan dan Lanjutkan Perjalanan',
      step3Description:
        'Akhiri sewa di aplikasi dan ikuti petunjuk singkat untuk mengembalikan kayak Anda. Bermain di air tidak pernah semudah ini!',
    },
    bike: {
      step1Title: 'Pindai Kode QR',
      step1Description: 'Pindai kode QR pada sepeda untuk melihat harga dan cara menyewa.',
      step2Title: 'Bersepeda dan Bersenang-senang!',
      step2Description:
        '"Naiki saja sepeda dan berkelilinglah menyusuri jalan, tanpa memikirkan apa pun selain perjalanan yang sedang Anda tempuh." - A.C.D.',
      step3Title: 'Kembalikan di Stasiun Mana Pun',
      step3Description:
        'Akhiri sewa di aplikasi di stasiun dan ikuti petunjuk untuk mengunci sepeda. Kini Anda ahli berbagi sepeda.',
    },
    door: {
      step1Title: 'Pindai Kode QR',
      step1Description: 'Pindai kode QR untuk melihat harga dan cara mulai bermain.',
      step2Title: 'Selamat bermain!',
      step2Description:
        'Permainan halaman adalah cara seru untuk bersenang-senang bersama seluruh keluarga. Dari pertandingan santai hingga kompetitif.',
      step3Title: 'Kembalikan Semua Isi ke Loker',
      step3Description:
        'Akhiri sewa di aplikasi dan ikuti petunjuk untuk mengembalikan semua isi ke loker. Sewa mudah, keseruan tanpa batas!',
    },
  },
  profile: {
    paymentOptions: 'Opsi Pembayaran',
    memberships: 'Keanggotaan',
    reportProblem: 'Laporkan Masalah',
    legal: 'Informasi Hukum',
    logOut: 'Keluar',
    logOutTitle: 'Keluar',
    logOutMessage: 'Apakah Anda yakin ingin keluar?',
    minimumCharge: 'Minimum $10 per Tagihan Kartu Kredit',
  },
  auth: {
    signUp: {
      phoneValidationError: 'Masukkan nomor telepon yang valid',
      insertPhone: 'Masukkan nomor telepon',
      continueSMS: 'Lanjutkan dengan SMS',
      continueApple: 'Lanjutkan dengan Apple',
      continueGoogle: 'Lanjutkan dengan Google',
      termsAndPrivacy:
        'Dengan melanjutkan, Anda menyetujui Ketentuan Layanan dan Kebijakan Privasi kami.',
    },
    signIn: {
      insertPhone: 'Masukkan nomor telepon',
    },
    verifySMS: {
      title: 'Verifikasi nomor telepon Anda',
      description: 'Kami mengirim kode verifikasi ke {{phone}}',
      resend: 'Kirim Ulang Kode',
      continue: 'Lanjutkan',
    },
    signUpInfo: {
      firstName: 'Nama Depan',
      firstNamePlaceholder: 'Masukkan nama depan Anda',
      lastName: 'Nama Belakang',
      lastNamePlaceholder: 'Masukkan nama belakang Anda',
      emailAddress: 'Alamat Email',
      emailPlaceholder: 'Masukkan alamat email Anda',
      continue: 'Lanjutkan',
    },
  },
};
