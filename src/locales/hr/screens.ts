/*
 * Provides the Croatian text for whole screens: the rentals dashboard, the welcome guides, the
 * profile and the phone-based sign-up. The welcome guides for kayak, bike and door share the same
 * six step keys, so one layout can show any of them by switching the group name. As plain data it
 * takes no part in navigation or validation; even phoneValidationError is just the wording shown
 * once some other code has judged the number invalid.
 */
import type { Translation } from '../schema';

/**
 * The living and lived labels carry a {{count}}, so a count of 3 gives "Aktivni (3)";
 * livingLoading and livedLoading are the same words without it, for use while no number is known
 * yet. Change each pair together, or the label will shift when loading ends. Because the number
 * sits in parentheses, the Croatian noun form need not agree with it. The amount and currency in
 * minimumCharge are fixed text rather than a token, so a different minimum has to be edited here
 * by hand. The door group describes lawn games kept in a locker.
 */
export const screens: Translation['screens'] = {
  dashboard: {
    welcome: 'Dobro došli u Velkaro',
    pullToRefresh: 'Povucite prema dolje za osvježavanje najmova',
    scanQR: 'Skenirajte QR kod za početak',
    loadingMore: 'Učitavanje...',
    living: 'Aktivni ({{count}})',
    lived: 'Završeni ({{count}})',
    livingLoading: 'Aktivni',
    livedLoading: 'Završeni',
    nothingHereYet: 'Ovdje još nema ničega — započnite novi najam!',
    loadingRentals: 'Učitavanje najmova...',
  },
  welcome: {
    subtitle: 'Naučite unajmiti bicikle, kajake i drugu opremu uz kratke i jednostavne vodiče.',
    kayak: {
      step1Title: 'Skenirajte QR kod',
      step1Description:
        'Skenirajte QR kod da vidite cijene i slijedite upute za najam korak po korak.',
      step2Title: 'Veslajte i zabavite se!',
      step2Description:
        'Svaki najam uključuje prsluke za spašavanje, veslo i kajak. Sve što vam treba za zabavan dan na vodi.',
      step3Title: 'Vratite i krenite dalje',
      step3Description:
        'Završite najam u aplikaciji i slijedite kratke, jednostavne upute za vraćanje kajaka. Izlazak na vodu nikad nije bio lakši!',
    },
    bike: {
      step1Title: 'Skenirajte QR kod',
      step1Description: 'Skenirajte QR kod na biciklu da vidite cijene i kako unajmiti.',
      step2Title: 'Vozite i zabavite se!',
      step2Description:
        '"Samo sjednite na bicikl i krenite u vožnju niz cestu, ne misleći ni na što osim na vožnju pred sobom." - A.C.D.',
      step3Title: 'Vratite na bilo kojoj stanici',
      step3Description:
        'Završite najam u aplikaciji na stanici i slijedite upute za zaključavanje. Sada ste stručnjak za javne bicikle.',
    },
    door: {
      step1Title: 'Skenirajte QR kod',
      step1Description: 'Skenirajte QR kod da vidite cijene i kako započeti igru.',
      step2Title: 'Uživajte!',
      step2Description:
        'Igre na travi odlična su zabava za cijelu obitelj. Od prijateljske partije do pravog natjecanja.',
      step3Title: 'Vratite sve u ormarić',
      step3Description:
        'Završite najam u aplikaciji i slijedite upute da sve vratite u ormarić. Jednostavan najam, beskrajna zabava!',
    },
  },
  profile: {
    paymentOptions: 'Načini plaćanja',
    memberships: 'Članstva',
    reportProblem: 'Prijavi problem',
    legal: 'Pravne informacije',
    logOut: 'Odjava',
    logOutTitle: 'Odjava',
    logOutMessage: 'Jeste li sigurni da se želite odjaviti?',
    minimumCharge: 'Najmanje 5 € po plaćanju karticom',
  },
  auth: {
    signUp: {
      phoneValidationError: 'Unesite važeći telefonski broj',
      insertPhone: 'Unesite telefonski broj',
      continueSMS: 'Nastavite SMS-om',
      continueApple: 'Nastavite s Appleom',
      continueGoogle: 'Nastavite s Googleom',
      termsAndPrivacy: 'Nastavkom prihvaćate naše Uvjete korištenja i Pravila privatnosti.',
    },
    signIn: {
      insertPhone: 'Unesite telefonski broj',
    },
    verifySMS: {
      title: 'Potvrdite telefonski broj',
      description: 'Poslali smo kod za potvrdu na {{phone}}',
      resend: 'Ponovno pošalji kod',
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
