/*
 * Supplies the Romanian wording for whole screens of a rental app: the rental list, the
 * introductory steps for kayaks, bikes and garden games, the profile, and signing up or in by
 * phone. It is one constant object of nested groups with a text at each leaf, so a text is reached
 * by its path, such as dashboard.scanQR. Nothing runs here beyond building that object. The schema
 * import is type-only and disappears on compilation, so loading this module doesn't load the
 * English tables through it. Group names and nesting follow those tables; only the wording is
 * Romanian.
 */
import type { Translation } from '../schema';

/**
 * The annotation rejects a key that the English tables lack, but every key in Translation is
 * optional, so a forgotten one still compiles and riders get that text in English. Types see plain
 * strings, so a misspelt placeholder isn't caught: {{count}} and {{phone}} must stay exactly as
 * written. With a count of 3, living reads "În curs (3)"; the number stands in brackets after the
 * label, so no plural has to agree with it. livingLoading and livedLoading repeat the labels
 * without needing a number. The door texts are about garden games kept in a locker. Riders are
 * addressed in the polite plural.
 */
export const screens: Translation['screens'] = {
  dashboard: {
    welcome: 'Bun venit la Velkaro',
    pullToRefresh: 'Trageți în jos pentru a actualiza închirierile',
    scanQR: 'Scanați un cod QR pentru a începe',
    loadingMore: 'Se încarcă...',
    living: 'În curs ({{count}})',
    lived: 'Încheiate ({{count}})',
    livingLoading: 'În curs',
    livedLoading: 'Încheiate',
    nothingHereYet: 'Nimic aici încă — începeți următoarea închiriere!',
    loadingRentals: 'Se încarcă închirierile...',
  },
  welcome: {
    subtitle:
      'Începeți cu tutorialele noastre scurte și aflați cum să închiriați și să vă bucurați ușor de echipament.',
    kayak: {
      step1Title: 'Scanați un cod QR',
      step1Description:
        'Scanați un cod QR pentru prețuri și urmați instrucțiunile pas cu pas pentru a închiria.',
      step2Title: 'Vâsliți și distrați-vă!',
      step2Description:
        'Fiecare închiriere include veste de salvare, padelă și caiac. Tot ce vă trebuie pentru o zi frumoasă pe apă.',
      step3Title: 'Returnați și plecați mai departe',
      step3Description:
        'Încheiați închirierea în aplicație și urmați instrucțiunile rapide și simple pentru a returna caiacul. Nu a fost niciodată mai ușor să ieșiți pe apă!',
    },
    bike: {
      step1Title: 'Scanați un cod QR',
      step1Description:
        'Scanați codul QR de pe bicicletă pentru prețuri și pentru a afla cum închiriați.',
      step2Title: 'Pedalați și distrați-vă!',
      step2Description:
        '"Urcați pur și simplu pe bicicletă și faceți o plimbare pe drum, fără să vă gândiți la altceva decât la plimbarea pe care o faceți." - A.C.D.',
      step3Title: 'Returnați la orice stație',
      step3Description:
        'Încheiați închirierea în aplicație, la o stație, și urmați instrucțiunile pentru a încuia. Acum sunteți expert în bike sharing.',
    },
    door: {
      step1Title: 'Scanați un cod QR',
      step1Description: 'Scanați un cod QR pentru prețuri și pentru a afla cum începeți jocul.',
      step2Title: 'Distracție plăcută!',
      step2Description:
        'Jocurile de grădină sunt o distracție grozavă pentru toată familia. De la un meci amical la o competiție adevărată.',
      step3Title: 'Puneți totul înapoi în dulap',
      step3Description:
        'Încheiați închirierea în aplicație și urmați instrucțiunile pentru a pune totul înapoi în dulap. Închirieri simple, distracție fără sfârșit!',
    },
  },
  profile: {
    paymentOptions: 'Opțiuni de plată',
    memberships: 'Abonamente',
    reportProblem: 'Raportați o problemă',
    legal: 'Informații legale',
    logOut: 'Deconectare',
    logOutTitle: 'Deconectare',
    logOutMessage: 'Sigur doriți să vă deconectați?',
    minimumCharge: 'Minimum 10 € pentru fiecare plată cu cardul de credit',
  },
  auth: {
    signUp: {
      phoneValidationError: 'Vă rugăm să introduceți un număr de telefon valid',
      insertPhone: 'Introduceți numărul de telefon',
      continueSMS: 'Continuați cu SMS',
      continueApple: 'Continuați cu Apple',
      continueGoogle: 'Continuați cu Google',
      termsAndPrivacy:
        'Continuând, sunteți de acord cu Termenii și condițiile și cu Politica de confidențialitate.',
    },
    signIn: {
      insertPhone: 'Introduceți numărul de telefon',
    },
    verifySMS: {
      title: 'Verificați numărul dvs. de telefon',
      description: 'Am trimis un cod de verificare la {{phone}}',
      resend: 'Retrimiteți codul',
      continue: 'Continuați',
    },
    signUpInfo: {
      firstName: 'Prenume',
      firstNamePlaceholder: 'Introduceți prenumele dvs.',
      lastName: 'Nume',
      lastNamePlaceholder: 'Introduceți numele dvs.',
      emailAddress: 'Adresă de e-mail',
      emailPlaceholder: 'Introduceți adresa dvs. de e-mail',
      continue: 'Continuați',
    },
  },
};
