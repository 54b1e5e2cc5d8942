/*
 * Holds the Danish text for the app's main screens: the rental dashboard, the introductory
 * tutorials, the profile menu and the phone sign-up flow. The object is nested by screen and then
 * by section, so a text is reached by its path, such as auth, verifySMS, title. The values are
 * plain strings, and the few that depend on live data carry a named placeholder to be filled in
 * before display. Nothing here is computed or changed at run time.
 */
import type { Translation } from '../schema';

/**
 * Placeholder names are part of the contract with the calling code and must survive translation:
 * living and lived take {{count}}, so 3 gives "Aktive (3)", and verifySMS.description takes
 * {{phone}}. livingLoading and livedLoading repeat those labels without a number, which avoids an
 * empty pair of brackets before a count is known. The tutorials for kayak, bike and door share one
 * shape, three numbered title and description pairs, so a fourth step would need new keys in the
 * schema too. The $10 in minimumCharge is fixed text and does not follow a configured amount.
 * insertPhone occurs under both signUp and signIn; keep the two in step.
 */
export const screens: Translation['screens'] = {
  dashboard: {
    welcome: 'Velkommen til Velkaro',
    pullToRefresh: 'Træk ned for at opdatere dine lejer',
    scanQR: 'Scan en QR-kode, eller se kortet',
    loadingMore: 'Indlæser...',
    living: 'Aktive ({{count}})',
    lived: 'Afsluttede ({{count}})',
    livingLoading: 'Aktive',
    livedLoading: 'Afsluttede',
    nothingHereYet: 'Her er ikke noget endnu — start din næste leje!',
    loadingRentals: 'Indlæser lejer...',
  },
  welcome: {
    subtitle:
      'Kom i gang med vores korte tutorials, og se, hvor let det er at leje og bruge vores udstyr.',
    kayak: {
      step1Title: 'Scan en QR-kode',
      step1Description:
        'Scan en QR-kode for at se priser, og følg vejledningen trin for trin for at leje.',
      step2Title: 'Padl, og hav det sjovt!',
      step2Description:
        'Hver leje omfatter redningsveste, pagaj og kajak. Alt, hvad du skal bruge til en sjov dag på vandet.',
      step3Title: 'Returner, og tag videre',
      step3Description:
        'Afslut lejen i appen, og følg den hurtige og nemme vejledning for at returnere din kajak. Det har aldrig været nemmere at komme ud på vandet!',
    },
    bike: {
      step1Title: 'Scan en QR-kode',
      step1Description: 'Scan QR-koden på cyklen for at se priser, og hvordan du lejer.',
      step2Title: 'Cykl, og hav det sjovt!',
      step2Description:
        '"Sæt dig op på en cykel, og tag en tur ned ad vejen uden at tænke på andet end den tur, du er på." - A.C.D.',
      step3Title: 'Returner på en hvilken som helst station',
      step3Description:
        'Afslut lejen i appen ved en station, og følg vejledningen for at låse. Nu er du ekspert i cykeldeling.',
    },
    door: {
      step1Title: 'Scan en QR-kode',
      step1Description:
        'Scan en QR-kode for at se priser, og hvordan du kommer i gang med at spille.',
      step2Title: 'God fornøjelse!',
      step2Description:
        'Havespil er en god måde at more hele familien på. Fra en venskabskamp til ægte konkurrence.',
      step3Title: 'Læg alt tilbage i skabet',
      step3Description:
        'Afslut lejen i appen, og følg vejledningen for at lægge alt tilbage i skabet. Nemt at leje, sjov uden ende!',
    },
  },
  profile: {
    paymentOptions: 'Betalingsmuligheder',
    memberships: 'Medlemskaber',
    reportProblem: 'Meld problem',
    legal: 'Juridisk',
    logOut: 'Log ud',
    logOutTitle: 'Log ud',
    logOutMessage: 'Er du sikker på, at du vil logge ud?',
    minimumCharge: 'Mindst $10 pr. kreditkortbetaling',
  },
  auth: {
    signUp: {
      phoneValidationError: 'Indtast venligst et gyldigt telefonnummer',
      insertPhone: 'Indtast telefonnummer',
      continueSMS: 'Fortsæt med SMS',
      continueApple: 'Fortsæt med Apple',
      continueGoogle: 'Fortsæt med Google',
      termsAndPrivacy: 'Ved at fortsætte accepterer du vores servicevilkår og privatlivspolitik.',
    },
    signIn: {
      insertPhone: 'Indtast telefonnummer',
    },
    verifySMS: {
      title: 'Bekræft dit telefonnummer',
      description: 'Vi har sendt en bekræftelseskode til {{phone}}',
      resend: 'Send ny kode',
      continue: 'Fortsæt',
    },
    signUpInfo: {
      firstName: 'Fornavn',
      firstNamePlaceholder: 'Indtast dit fornavn',
      lastName: 'Efternavn',
      lastNamePlaceholder: 'Indtast dit efternavn',
      emailAddress: 'E-mailadresse',
      emailPlaceholder: 'Indtast din e-mailadresse',
      continue: 'Fortsæt',
    },
  },
};
