/*
 * Holds the Sundanese texts for the dashboard, the welcome guide, the profile and the sign-up
 * flow. The value is a static object literal with no functions and no state, so importing it has
 * no effect beyond making the strings available. The welcome part has a shared subtitle followed
 * by three parallel guides, each telling the same story in three steps: scan the code, enjoy the
 * activity, return the equipment. Sentences that need a runtime value carry a named token in
 * double braces.
 */
import type { Translation } from '../schema';

/**
 * Word order around a token may change freely, but its name may not: {{phone}} in
 * verifySMS.description becomes the number the code was sent to, and a translated name would no
 * longer match the value supplied. The active and completed labels exist in pairs, so a new
 * wording for living or lived belongs in livingLoading or livedLoading too; with a count of 2,
 * lived gives "Réngsé (2)" against the bare "Réngsé". logOut is the short action label and
 * logOutTitle the longer heading, so they differ here on purpose of length. The bike quotation
 * keeps its double quotes inside a single-quoted string.
 */
export const screens: Translation['screens'] = {
  dashboard: {
    welcome: 'Wilujeng sumping di Velkaro',
    pullToRefresh: 'Tarik ka handap pikeun nganyarkeun séwaan',
    scanQR: 'Pindai kodeu QR pikeun ngamimitian',
    loadingMore: 'Nuju ngamuat deui...',
    living: 'Aktip ({{count}})',
    lived: 'Réngsé ({{count}})',
    livingLoading: 'Aktip',
    livedLoading: 'Réngsé',
    nothingHereYet: 'Teu acan aya nanaon di dieu — mimitian séwaan anjeun salajengna!',
    loadingRentals: 'Nuju ngamuat séwaan...',
  },
  welcome: {
    subtitle:
      'Mimitian ku pituduh singget kami pikeun diajar nyéwa sareng ngagunakeun pakakas kami kalayan gampil.',
    kayak: {
      step1Title: 'Pindai kodeu QR',
      step1Description:
        'Pindai kodeu QR pikeun ningali harga teras tuturkeun pituduh nyéwa saléngkah-saléngkah.',
      step2Title: 'Ngaboséh sareng senang-senang!',
      step2Description:
        'Unggal séwaan kalebet jakét palampung, boséh sareng kayak. Sadaya anu diperyogikeun pikeun dinten anu pikaresepeun di cai.',
      step3Title: 'Balikkeun teras neraskeun lalampahan',
      step3Description:
        'Réngsékeun séwaan dina aplikasi teras tuturkeun pituduh anu singget sareng gampil pikeun mulangkeun kayak anjeun. Ulin di cai teu kantos segampil ieu!',
    },
    bike: {
      step1Title: 'Pindai kodeu QR',
      step1Description: 'Pindai kodeu QR dina sapédah pikeun ningali harga sareng cara nyéwa.',
      step2Title: 'Ngagoés sareng senang-senang!',
      step2Description:
        '"Tumpak wé sapédah teras kaluar jalan-jalan, tanpa mikiran nanaon salian ti lalampahan anu keur dilakonan." — A.C.D.',
      step3Title: 'Balikkeun di stasion mana waé',
      step3Description:
        'Réngsékeun séwaan dina aplikasi di stasion teras tuturkeun pituduh pikeun ngonci. Ayeuna anjeun tos ahli sapédah babarengan.',
    },
    door: {
      step1Title: 'Pindai kodeu QR',
      step1Description: 'Pindai kodeu QR pikeun ningali harga sareng cara ngamimitian maén.',
      step2Title: 'Wilujeng senang-senang!',
      step2Description:
        'Kaulinan di buruan mangrupikeun cara anu saé supados sakulawarga senang. Ti mimiti tanding ramah dugi ka lomba.',
      step3Title: 'Balikkeun sadaya eusina ka loker',
      step3Description:
        'Réngsékeun séwaan dina aplikasi teras tuturkeun pituduh pikeun mulangkeun sadaya eusina ka loker. Séwaan gampil, senang tanpa wates!',
    },
  },
  profile: {
    paymentOptions: 'Pilihan pamayaran',
    memberships: 'Kaanggotaan',
    reportProblem: 'Laporkeun masalah',
    legal: 'Hukum',
    logOut: 'Kaluar',
    logOutTitle: 'Kaluar tina akun',
    logOutMessage: 'Naha anjeun yakin badé kaluar?',
    minimumCharge: 'Sakirangna $10 unggal tagihan kartu krédit',
  },
  auth: {
    signUp: {
      phoneValidationError: 'Mangga lebetkeun nomer telepon anu sah',
      insertPhone: 'Lebetkeun nomer telepon',
      continueSMS: 'Teraskeun nganggo SMS',
      continueApple: 'Teraskeun nganggo Apple',
      continueGoogle: 'Teraskeun nganggo Google',
      termsAndPrivacy:
        'Ku neraskeun, anjeun satuju kana Katangtuan Layanan sareng Kawijakan Privasi kami.',
    },
    signIn: {
      insertPhone: 'Lebetkeun nomer telepon',
    },
    verifySMS: {
      title: 'Vérifikasi nomer telepon anjeun',
      description: 'Kami tos ngirim kodeu vérifikasi ka {{phone}}',
      resend: 'Kirim deui kodeu',
      continue: 'Teraskeun',
    },
    signUpInfo: {
      firstName: 'Nami payun',
      firstNamePlaceholder: 'Lebetkeun nami payun anjeun',
      lastName: 'Nami tukang',
      lastNamePlaceholder: 'Lebetkeun nami tukang anjeun',
      emailAddress: 'Alamat surélék',
      emailPlaceholder: 'Lebetkeun alamat surélék anjeun',
      continue: 'Teraskeun',
    },
  },
};
