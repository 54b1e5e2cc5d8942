/*
 * Holds the Finnish text for the dashboard, the introductory steps, the profile and the sign-in
 * flow, grouped by screen in one constant object. Nothing is computed here: values that vary, the
 * rental counts and the phone number, appear as double-brace markers inside the strings and are
 * filled in when the text is displayed. The imported type is used only for compile-time checking
 * and leaves no import behind in the emitted JavaScript.
 */
import type { Translation } from '../schema';

/**
 * living and lived carry a count in parentheses, so count = 3 gives "Käynnissä (3)" and the
 * wording needs no plural forms; livingLoading and livedLoading repeat the label without the
 * marker, for when no number exists yet. Under welcome, kayak, bike and door share the same six
 * step keys, but subtitle is a plain string beside them, so code looping over welcome must not
 * treat every value as a step group. In verifySMS the noun "numeroon" carries the case ending,
 * leaving {{phone}} unchanged. The 10€ in minimumCharge is literal text, so a different minimum
 * needs an edit here.
 */
export const screens: Translation['screens'] = {
  dashboard: {
    welcome: 'Tervetuloa Velkaroon',
    pullToRefresh: 'Päivitä vuokraukset vetämällä alas',
    scanQR: 'Aloita skannaamalla QR-koodi',
    loadingMore: 'Ladataan lisää...',
    living: 'Käynnissä ({{count}})',
    lived: 'Päättyneet ({{count}})',
    livingLoading: 'Käynnissä',
    livedLoading: 'Päättyneet',
    nothingHereYet: 'Täällä ei ole vielä mitään — aloita seuraava vuokraus!',
    loadingRentals: 'Ladataan vuokrauksia...',
  },
  welcome: {
    subtitle: 'Katso lyhyet ohjeet ja opi vuokraamaan ja käyttämään varusteita vaivattomasti.',
    kayak: {
      step1Title: 'Skannaa QR-koodi',
      step1Description:
        'Skannaa QR-koodi, katso hinnat ja vuokraa ohjeiden mukaan vaihe vaiheelta.',
      step2Title: 'Melo ja nauti!',
      step2Description:
        'Jokaiseen vuokraukseen kuuluu pelastusliivit, mela ja kajakki. Kaikki, mitä tarvitset hauskaan päivään vesillä.',
      step3Title: 'Palauta ja jatka matkaa',
      step3Description:
        'Lopeta vuokraus sovelluksessa ja palauta kajakki lyhyiden ja helppojen ohjeiden mukaan. Vesille ei ole koskaan päässyt näin helposti!',
    },
    bike: {
      step1Title: 'Skannaa QR-koodi',
      step1Description: 'Skannaa pyörän QR-koodi, niin näet hinnat ja vuokrausohjeet.',
      step2Title: 'Pyöräile ja nauti!',
      step2Description:
        '"Nouse vain pyörän selkään ja lähde ajelulle tietä pitkin ajattelematta mitään muuta kuin edessä olevaa matkaa." - A.C.D.',
      step3Title: 'Palauta mille tahansa asemalle',
      step3Description:
        'Lopeta vuokraus sovelluksessa asemalla ja lukitse pyörä ohjeiden mukaan. Nyt osaat kaiken kaupunkipyöristä.',
    },
    door: {
      step1Title: 'Skannaa QR-koodi',
      step1Description: 'Skannaa QR-koodi, niin näet hinnat ja peliohjeet.',
      step2Title: 'Nauti!',
      step2Description:
        'Pihapeleissä koko perheellä on hauskaa. Leikkimielisestä pelistä tosissaan kisaamiseen.',
      step3Title: 'Palauta kaikki lokeroon',
      step3Description:
        'Lopeta vuokraus sovelluksessa ja palauta kaikki lokeroon ohjeiden mukaan. Helppoa vuokraamista, loputtomasti hauskaa!',
    },
  },
  profile: {
    paymentOptions: 'Maksutavat',
    memberships: 'Jäsenyydet',
    reportProblem: 'Ilmoita ongelmasta',
    legal: 'Ehdot ja tietosuoja',
    logOut: 'Kirjaudu ulos',
    logOutTitle: 'Kirjaudu ulos',
    logOutMessage: 'Haluatko varmasti kirjautua ulos?',
    minimumCharge: 'Korttimaksu vähintään 10€',
  },
  auth: {
    signUp: {
      phoneValidationError: 'Anna kelvollinen puhelinnumero',
      insertPhone: 'Anna puhelinnumero',
      continueSMS: 'Jatka tekstiviestillä',
      continueApple: 'Jatka Applella',
      continueGoogle: 'Jatka Googlella',
      termsAndPrivacy: 'Jatkamalla hyväksyt käyttöehtomme ja tietosuojakäytäntömme.',
    },
    signIn: {
      insertPhone: 'Anna puhelinnumero',
    },
    verifySMS: {
      title: 'Vahvista puhelinnumerosi',
      description: 'Lähetimme vahvistuskoodin numeroon {{phone}}',
      resend: 'Lähetä koodi uudelleen',
      continue: 'Jatka',
    },
    signUpInfo: {
      firstName: 'Etunimi',
      firstNamePlaceholder: 'Anna etunimesi',
      lastName: 'Sukunimi',
      lastNamePlaceholder: 'Anna sukunimesi',
      emailAddress: 'Sähköpostiosoite',
      emailPlaceholder: 'Anna sähköpostiosoitteesi',
      continue: 'Jatka',
    },
  },
};
