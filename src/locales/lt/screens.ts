/*
 * Holds the Lithuanian text for whole screens: the rental dashboard, the welcome guides, the
 * profile page and the phone sign-up and sign-in flow. It is a constant tree of strings with no
 * logic, grouped by screen and then by step, and a reader reaches a text by walking the same path
 * the schema declares. Most entries are finished sentences; a few carry a double-brace placeholder
 * that must be replaced before the text is shown.
 */
import type { Translation } from '../schema';

/**
 * The count labels exist in two forms: living with a count of 3 gives "Aktyvios (3)", while
 * livingLoading has no placeholder and so suits the time before a count is known. Keeping the
 * number in brackets also spares the adjective from changing with the quantity. The three welcome
 * guides share the same step1 to step3 key pattern, so a step added to one needs the schema
 * changed too; the door guide's copy is about outdoor games kept in a locker. In minimumCharge the
 * 5 € is literal text, so it does not follow a changed amount. The verifySMS description needs
 * {{phone}} filled in.
 */
export const screens: Translation['screens'] = {
  dashboard: {
    welcome: 'Sveiki atvykę į Velkaro',
    pullToRefresh: 'Patraukite žemyn, kad atnaujintumėte nuomų sąrašą',
    scanQR: 'Nuskaitykite QR kodą ir pradėkite',
    loadingMore: 'Įkeliama...',
    living: 'Aktyvios ({{count}})',
    lived: 'Baigtos ({{count}})',
    livingLoading: 'Aktyvios',
    livedLoading: 'Baigtos',
    nothingHereYet: 'Čia dar nieko nėra — pradėkite kitą nuomą!',
    loadingRentals: 'Įkeliamos nuomos...',
  },
  welcome: {
    subtitle:
      'Sužinokite, kaip nuomotis dviračius, baidares ir kitą įrangą, iš trumpų ir paprastų vadovų.',
    kayak: {
      step1Title: 'Nuskaitykite QR kodą',
      step1Description:
        'Nuskaitykite QR kodą, sužinokite kainas ir išsinuomokite žingsnis po žingsnio.',
      step2Title: 'Irkluokite ir mėgaukitės!',
      step2Description:
        'Į kiekvieną nuomą įeina gelbėjimosi liemenės, irklas ir baidarė. Viskas, ko reikia smagiai dienai ant vandens.',
      step3Title: 'Grąžinkite ir keliaukite toliau',
      step3Description:
        'Baikite nuomą programoje ir grąžinkite baidarę pagal trumpas, paprastas instrukcijas. Išplaukti dar niekada nebuvo taip lengva!',
    },
    bike: {
      step1Title: 'Nuskaitykite QR kodą',
      step1Description:
        'Nuskaitykite QR kodą ant dviračio ir sužinokite kainas bei kaip jį išsinuomoti.',
      step2Title: 'Važiuokite ir mėgaukitės!',
      step2Description:
        '"Tiesiog sėskite ant dviračio ir leiskitės keliu negalvodami apie nieką kita, tik apie savo kelionę." - A.C.D.',
      step3Title: 'Grąžinkite bet kurioje stotelėje',
      step3Description:
        'Baikite nuomą programoje stotelėje ir užrakinkite dviratį pagal instrukcijas. Dabar apie dalijimąsi dviračiais žinote viską.',
    },
    door: {
      step1Title: 'Nuskaitykite QR kodą',
      step1Description: 'Nuskaitykite QR kodą ir sužinokite kainas bei kaip pradėti žaisti.',
      step2Title: 'Mėgaukitės!',
      step2Description:
        'Lauko žaidimai – puiki pramoga visai šeimai. Nuo draugiškos partijos iki tikrų varžybų.',
      step3Title: 'Sudėkite viską į spintelę',
      step3Description:
        'Baikite nuomą programoje ir pagal instrukcijas sudėkite viską į spintelę. Paprasta nuoma, begalė smagumo!',
    },
  },
  profile: {
    paymentOptions: 'Mokėjimo būdai',
    memberships: 'Narystės',
    reportProblem: 'Pranešti apie problemą',
    legal: 'Teisinė informacija',
    logOut: 'Atsijungti',
    logOutTitle: 'Atsijungti',
    logOutMessage: 'Ar tikrai norite atsijungti?',
    minimumCharge: 'Mažiausias mokėjimas kredito kortele – 5 €',
  },
  auth: {
    signUp: {
      phoneValidationError: 'Prašome įvesti tinkamą telefono numerį',
      insertPhone: 'Įveskite telefono numerį',
      continueSMS: 'Tęsti su SMS',
      continueApple: 'Tęsti su Apple',
      continueGoogle: 'Tęsti su Google',
      termsAndPrivacy:
        'Tęsdami sutinkate su mūsų Paslaugų teikimo sąlygomis ir Privatumo politika.',
    },
    signIn: {
      insertPhone: 'Įveskite telefono numerį',
    },
    verifySMS: {
      title: 'Patvirtinkite savo telefono numerį',
      description: 'Patvirtinimo kodą išsiuntėme numeriu {{phone}}',
      resend: 'Siųsti kodą iš naujo',
      continue: 'Tęsti',
    },
    signUpInfo: {
      firstName: 'Vardas',
      firstNamePlaceholder: 'Įveskite savo vardą',
      lastName: 'Pavardė',
      lastNamePlaceholder: 'Įveskite savo pavardę',
      emailAddress: 'El. pašto adresas',
      emailPlaceholder: 'Įveskite savo el. pašto adresą',
      continue: 'Tęsti',
    },
  },
};
