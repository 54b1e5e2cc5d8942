/*
 * Supplies the Polish text for the main screens, with the same key structure as the Punjabi
 * screens object, so a reader can switch language without changing its key paths. The data is
 * static: the dashboard, guides, profile and sign-up forms each read their own branch, and only
 * the rental counts and the phone number are filled in at display time. A key added to the schema
 * as required has to be added in both languages before type checking passes.
 */
import type { Translation } from '../schema';

/**
 * The kayak, bike and door guides share one shape, three steps with a title and a description
 * each, so a screen can take any of them by name; door holds the lawn game guide, whose items go
 * back into a locker. Counts stand in brackets after a fixed word, so no Polish plural form is
 * needed: count 5 gives 'Zakończone (5)'. The phone prompt and the SMS, Apple and Google labels
 * also exist in the Polish components with identical wording and must be edited there too. logOut
 * and logOutTitle read the same here but differ in Punjabi, so they have to stay separate keys.
 */
export const screens: Translation['screens'] = {
  dashboard: {
    welcome: 'Witaj w Velkaro',
    pullToRefresh: 'Przeciągnij w dół, aby odświeżyć wypożyczenia',
    scanQR: 'Zeskanuj kod QR, aby rozpocząć',
    loadingMore: 'Wczytywanie...',
    living: 'Aktywne ({{count}})',
    lived: 'Zakończone ({{count}})',
    livingLoading: 'Aktywne',
    livedLoading: 'Zakończone',
    nothingHereYet: 'Jeszcze nic tu nie ma — zacznij następne wypożyczenie!',
    loadingRentals: 'Wczytywanie wypożyczeń...',
  },
  welcome: {
    subtitle:
      'Zacznij od naszych krótkich instrukcji i zobacz, jak łatwo wypożyczać sprzęt i się nim cieszyć.',
    kayak: {
      step1Title: 'Zeskanuj kod QR',
      step1Description: 'Zeskanuj kod QR, aby zobaczyć ceny, i wypożycz, postępując krok po kroku.',
      step2Title: 'Wiosłuj i baw się dobrze!',
      step2Description:
        'Każde wypożyczenie obejmuje kamizelki ratunkowe, wiosło i kajak. Wszystko, czego potrzeba na udany dzień na wodzie.',
      step3Title: 'Zwróć i ruszaj dalej',
      step3Description:
        'Zakończ wypożyczenie w aplikacji i zwróć kajak według krótkiej, prostej instrukcji. Wypłynąć na wodę nigdy nie było tak łatwo!',
    },
    bike: {
      step1Title: 'Zeskanuj kod QR',
      step1Description: 'Zeskanuj kod QR na rowerze, aby zobaczyć ceny i zacząć wypożyczenie.',
      step2Title: 'Jedź i baw się dobrze!',
      step2Description:
        '"Po prostu wsiądź na rower i rusz przed siebie, nie myśląc o niczym innym niż o przejażdżce, na którą się wybierasz." - A.C.D.',
      step3Title: 'Zwróć na dowolnej stacji',
      step3Description:
        'Zakończ wypożyczenie w aplikacji na stacji i zablokuj rower według instrukcji. Teraz wiesz już wszystko o rowerach miejskich.',
    },
    door: {
      step1Title: 'Zeskanuj kod QR',
      step1Description: 'Zeskanuj kod QR, aby zobaczyć ceny i zacząć grać.',
      step2Title: 'Miłej zabawy!',
      step2Description:
        'Gry ogrodowe to świetna zabawa dla całej rodziny. Od przyjacielskiej partyjki po prawdziwą rywalizację.',
      step3Title: 'Odłóż wszystko do szafki',
      step3Description:
        'Zakończ wypożyczenie w aplikacji i odłóż wszystko do szafki według instrukcji. Łatwe wypożyczanie, zabawa bez końca!',
    },
  },
  profile: {
    paymentOptions: 'Opcje płatności',
    memberships: 'Członkostwa',
    reportProblem: 'Zgłoś problem',
    legal: 'Informacje prawne',
    logOut: 'Wyloguj się',
    logOutTitle: 'Wyloguj się',
    logOutMessage: 'Czy na pewno chcesz się wylogować?',
    minimumCharge: 'Minimum 10 zł przy płatności kartą kredytową',
  },
  auth: {
    signUp: {
      phoneValidationError: 'Wpisz prawidłowy numer telefonu',
      insertPhone: 'Wpisz numer telefonu',
      continueSMS: 'Kontynuuj przez SMS',
      continueApple: 'Kontynuuj z Apple',
      continueGoogle: 'Kontynuuj z Google',
      termsAndPrivacy: 'Kontynuując, akceptujesz nasz regulamin i politykę prywatności.',
    },
    signIn: {
      insertPhone: 'Wpisz numer telefonu',
    },
    verifySMS: {
      title: 'Zweryfikuj numer telefonu',
      description: 'Wysłaliśmy kod weryfikacyjny na numer {{phone}}',
      resend: 'Wyślij kod ponownie',
      continue: 'Kontynuuj',
    },
    signUpInfo: {
      firstName: 'Imię',
      firstNamePlaceholder: 'Wpisz imię',
      lastName: 'Nazwisko',
      lastNamePlaceholder: 'Wpisz nazwisko',
      emailAddress: 'Adres e-mail',
      emailPlaceholder: 'Wpisz adres e-mail',
      continue: 'Kontynuuj',
    },
  },
};
