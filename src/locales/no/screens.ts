/*
 * Supplies the Norwegian text for the app's full screens: the dashboard with its active and
 * completed rentals, the welcome tour, the profile page, and sign-up with SMS verification and
 * personal details. It is a constant tree of strings whose top-level keys are the screens, and it
 * holds no logic. Under auth the groups mirror the stages of signing up: a phone number or another
 * provider, then the code sent by SMS, then name and e-mail. Some labels, such as "Fortsett", are
 * repeated in each stage, so one stage can be reworded without touching the next.
 */
import type { Translation } from '../schema';

/**
 * living and lived use the plural "Aktive" and "Fullførte" whatever the number, so a count of 1
 * reads "Aktive (1)"; there is no separate singular form. Each tour tells the same story in three
 * numbered steps, scan, use and return, and a title belongs with the description of the same
 * number. The door tour speaks of garden games and a locker, so its text does not fit the other
 * two products. The amount in minimumCharge is written into the string rather than passed in, so
 * it does not follow a change made elsewhere. logOut and logOutTitle are equal now but can be
 * changed separately.
 */
export const screens: Translation['screens'] = {
  dashboard: {
    welcome: 'Velkommen til Velkaro',
    pullToRefresh: 'Dra ned for å oppdatere leieforhold',
    scanQR: 'Skann en QR-kode for å starte',
    loadingMore: 'Laster inn...',
    living: 'Aktive ({{count}})',
    lived: 'Fullførte ({{count}})',
    livingLoading: 'Aktive',
    livedLoading: 'Fullførte',
    nothingHereYet: 'Ingenting her ennå — start din neste leie!',
    loadingRentals: 'Laster inn leieforhold...',
  },
  welcome: {
    subtitle:
      'Start med de korte veiledningene våre og se hvor enkelt det er å leie og bruke utstyret.',
    kayak: {
      step1Title: 'Skann en QR-kode',
      step1Description:
        'Skann en QR-kode for å se priser, og følg veiledningen steg for steg for å leie.',
      step2Title: 'Padle og ha det gøy!',
      step2Description:
        'Hver leie inkluderer redningsvester, padleåre og kajakk. Alt du trenger til en fin dag på vannet.',
      step3Title: 'Returner og dra videre',
      step3Description:
        'Avslutt leien i appen og følg den raske, enkle veiledningen for å returnere kajakken. Det har aldri vært enklere å komme seg ut på vannet!',
    },
    bike: {
      step1Title: 'Skann en QR-kode',
      step1Description: 'Skann QR-koden på sykkelen for å se priser og hvordan du leier.',
      step2Title: 'Sykle og ha det gøy!',
      step2Description:
        '"Sett deg på en sykkel og ta en tur nedover veien, uten å tenke på noe annet enn turen du er på." - A.C.D.',
      step3Title: 'Returner på hvilken som helst stasjon',
      step3Description:
        'Avslutt leien i appen på en stasjon og følg veiledningen for å låse. Nå er du ekspert på bysykler.',
    },
    door: {
      step1Title: 'Skann en QR-kode',
      step1Description:
        'Skann en QR-kode for å se priser og hvordan du kommer i gang med å spille.',
      step2Title: 'Kos deg!',
      step2Description:
        'Hagespill er en fin måte å samle hele familien på. Fra en vennskapelig kamp til skikkelig konkurranse.',
      step3Title: 'Legg alt tilbake i skapet',
      step3Description:
        'Avslutt leien i appen og følg veiledningen for å legge alt tilbake i skapet. Enkel leie, endeløs moro!',
    },
  },
  profile: {
    paymentOptions: 'Betalingsalternativer',
    memberships: 'Medlemskap',
    reportProblem: 'Meld fra om problem',
    legal: 'Juridisk',
    logOut: 'Logg ut',
    logOutTitle: 'Logg ut',
    logOutMessage: 'Er du sikker på at du vil logge ut?',
    minimumCharge: 'Minst 100 kr per kortbetaling',
  },
  auth: {
    signUp: {
      phoneValidationError: 'Skriv inn et gyldig telefonnummer',
      insertPhone: 'Skriv inn telefonnummer',
      continueSMS: 'Fortsett med SMS',
      continueApple: 'Fortsett med Apple',
      continueGoogle: 'Fortsett med Google',
      termsAndPrivacy: 'Ved å fortsette godtar du vilkårene våre og personvernerklæringen vår.',
    },
    signIn: {
      insertPhone: 'Skriv inn telefonnummer',
    },
    verifySMS: {
      title: 'Bekreft telefonnummeret ditt',
      description: 'Vi sendte en bekreftelseskode til {{phone}}',
      resend: 'Send ny kode',
      continue: 'Fortsett',
    },
    signUpInfo: {
      firstName: 'Fornavn',
      firstNamePlaceholder: 'Skriv inn fornavnet ditt',
      lastName: 'Etternavn',
      lastNamePlaceholder: 'Skriv inn etternavnet ditt',
      emailAddress: 'E-postadresse',
      emailPlaceholder: 'Skriv inn e-postadressen din',
      continue: 'Fortsett',
    },
  },
};
