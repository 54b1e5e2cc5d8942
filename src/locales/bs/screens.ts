/*
 * Holds the Bosnian text for the dashboard, the welcome guides, the profile page and the sign-up
 * and sign-in forms of a rental app. The object is pure data, grouped first by screen and then by
 * the part of the screen where a text appears. The welcome guides share one shape, three numbered
 * title and description pairs, so the same layout can present kayaks, bikes or lawn games by
 * switching the group it reads. Values known only at run time enter through double-brace slots,
 * and the rest is fixed wording.
 */
import type { Translation } from '../schema';

/**
 * The living and lived labels need a count: 3 gives "Aktivna (3)" and zero gives "Aktivna (0)".
 * Their Loading twins leave out the brackets, so a tab can be labelled before its count is known
 * without showing a raw slot. The step numbers in welcome carry the order scan, use, return, so
 * moving text between them changes the instructions. The door group describes lawn games kept in a
 * locker. In minimumCharge the 5 € is plain text, not a slot, so a change to that amount must be
 * made here by hand. The name inside {{phone}} must stay untranslated.
 */
export const screens: Translation['screens'] = {
  dashboard: {
    welcome: 'Dobro došli u Velkaro',
    pullToRefresh: 'Povucite prema dolje da osvježite iznajmljivanja',
    scanQR: 'Skenirajte QR kod da počnete',
    loadingMore: 'Učitavanje...',
    living: 'Aktivna ({{count}})',
    lived: 'Završena ({{count}})',
    livingLoading: 'Aktivna',
    livedLoading: 'Završena',
    nothingHereYet: 'Ovdje još nema ničega — započnite novo iznajmljivanje!',
    loadingRentals: 'Učitavanje iznajmljivanja...',
  },
  welcome: {
    subtitle:
      'Naučite iznajmljivati bicikle, kajake i drugu opremu uz kratke i jednostavne vodiče.',
    kayak: {
      step1Title: 'Skenirajte QR kod',
      step1Description:
        'Skenirajte QR kod da vidite cijene i pratite upute za iznajmljivanje korak po korak.',
      step2Title: 'Veslajte i zabavite se!',
      step2Description:
        'Svako iznajmljivanje uključuje prsluke za spašavanje, veslo i kajak. Sve što vam treba za zabavan dan na vodi.',
      step3Title: 'Vratite i nastavite dalje',
      step3Description:
        'Završite iznajmljivanje u aplikaciji i pratite kratke, jednostavne upute za vraćanje kajaka. Izlazak na vodu nikad nije bio lakši!',
    },
    bike: {
      step1Title: 'Skenirajte QR kod',
      step1Description: 'Skenirajte QR kod na biciklu da vidite cijene i kako iznajmiti.',
      step2Title: 'Vozite i zabavite se!',
      step2Description:
        '"Samo sjednite na bicikl i provozajte se niz cestu, ne misleći ni na šta osim na vožnju pred sobom." - A.C.D.',
      step3Title: 'Vratite na bilo kojoj stanici',
      step3Description:
        'Završite iznajmljivanje u aplikaciji na stanici i pratite upute za zaključavanje. Sada ste stručnjak za dijeljenje bicikala.',
    },
    door: {
      step1Title: 'Skenirajte QR kod',
      step1Description: 'Skenirajte QR kod da vidite cijene i kako početi igru.',
      step2Title: 'Uživajte!',
      step2Description:
        'Igre na travnjaku su odlična zabava za cijelu porodicu. Od prijateljske partije do pravog takmičenja.',
      step3Title: 'Vratite sve u ormarić',
      step3Description:
        'Završite iznajmljivanje u aplikaciji i pratite upute da sve vratite u ormarić. Lako iznajmljivanje, beskrajna zabava!',
    },
  },
  profile: {
    paymentOptions: 'Metode plaćanja',
    memberships: 'Članstva',
    reportProblem: 'Prijavite problem',
    legal: 'Pravne informacije',
    logOut: 'Odjava',
    logOutTitle: 'Odjava',
    logOutMessage: 'Da li ste sigurni da se želite odjaviti?',
    minimumCharge: 'Najmanje 5 € po plaćanju karticom',
  },
  auth: {
    signUp: {
      phoneValidationError: 'Molimo unesite važeći broj telefona',
      insertPhone: 'Unesite broj telefona',
      continueSMS: 'Nastavi putem SMS-a',
      continueApple: 'Nastavi s Appleom',
      continueGoogle: 'Nastavi s Googleom',
      termsAndPrivacy: 'Ako nastavite, prihvatate naše Uslove korištenja i Politiku privatnosti.',
    },
    signIn: {
      insertPhone: 'Unesite broj telefona',
    },
    verifySMS: {
      title: 'Potvrdite broj telefona',
      description: 'Poslali smo kod za potvrdu na {{phone}}',
      resend: 'Ponovo pošalji kod',
      continue: 'Nastavi',
    },
    signUpInfo: {
      firstName: 'Ime',
      firstNamePlaceholder: 'Unesite ime',
      lastName: 'Prezime',
      lastNamePlaceholder: 'Unesite prezime',
      emailAddress: 'Email adresa',
      emailPlaceholder: 'Unesite email adresu',
      continue: 'Nastavi',
    },
  },
};
