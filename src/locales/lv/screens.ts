/*
 * Supplies the Latvian wording for the app's screens as one constant object of nested strings: the
 * dashboard, the welcome guides, the profile page and the sign-in steps. There is no logic or
 * state here; a screen reads a string by its key path, and double-brace tokens inside a string
 * mark where a runtime value goes. The schema type ties the nesting to a shape shared with other
 * languages, so a key is renamed in the schema and its readers as well as here. Because the import
 * is type-only, it is erased on compilation and loads nothing at run time.
 */
import type { Translation } from '../schema';

/**
 * Token names such as {{count}} and {{phone}} must stay untranslated, since values are matched to
 * them by name: a count of 3 turns living into 'Aktīvas (3)'. livingLoading and livedLoading carry
 * the same words without a number, so they can be shown before a count is known. The $10 in
 * minimumCharge is plain text, not a token, so a changed minimum has to be edited by hand.
 * Instructions use the polite plural ('Skenējiet', 'Ievadiet'), while action labels use the
 * infinitive ('Turpināt', 'Izrakstīties'); new strings should keep that split.
 */
export const screens: Translation['screens'] = {
  dashboard: {
    welcome: 'Laipni lūdzam Velkaro',
    pullToRefresh: 'Pavelciet uz leju, lai atsvaidzinātu nomas',
    scanQR: 'Skenējiet QR kodu, lai sāktu',
    loadingMore: 'Ielādē vēl...',
    living: 'Aktīvas ({{count}})',
    lived: 'Pabeigtas ({{count}})',
    livingLoading: 'Aktīvas',
    livedLoading: 'Pabeigtas',
    nothingHereYet: 'Šeit vēl nekā nav — sāciet savu nākamo nomu!',
    loadingRentals: 'Ielādē nomas...',
  },
  welcome: {
    subtitle:
      'Sāciet ar mūsu īsajām pamācībām un uzziniet, kā ērti nomāt un lietot mūsu aprīkojumu.',
    kayak: {
      step1Title: 'Skenējiet QR kodu',
      step1Description:
        'Skenējiet QR kodu, lai redzētu cenas, un soli pa solim izpildiet nomas norādījumus.',
      step2Title: 'Airējiet un izklaidējieties!',
      step2Description:
        'Katrā nomā ietilpst glābšanas vestes, airis un kajaks. Viss, kas vajadzīgs jautrai dienai uz ūdens.',
      step3Title: 'Atgrieziet un dodieties tālāk',
      step3Description:
        'Pabeidziet nomu lietotnē un izpildiet īsos, vienkāršos norādījumus, lai atgrieztu kajaku. Doties uz ūdens vēl nekad nav bijis tik viegli!',
    },
    bike: {
      step1Title: 'Skenējiet QR kodu',
      step1Description: 'Skenējiet QR kodu uz velosipēda, lai redzētu cenas un nomas kārtību.',
      step2Title: 'Brauciet un izklaidējieties!',
      step2Description:
        '"Vienkārši sēdieties uz velosipēda un dodieties izbraucienā pa ceļu, nedomājot ne par ko citu kā vien par savu braucienu." — A.C.D.',
      step3Title: 'Atgrieziet jebkurā stacijā',
      step3Description:
        'Pabeidziet nomu lietotnē pie stacijas un izpildiet slēgšanas norādījumus. Tagad esat koplietošanas velosipēdu eksperts.',
    },
    door: {
      step1Title: 'Skenējiet QR kodu',
      step1Description: 'Skenējiet QR kodu, lai redzētu cenas un to, kā sākt spēlēt.',
      step2Title: 'Izbaudiet!',
      step2Description:
        'Dārza spēles ir lielisks veids, kā izklaidēties visai ģimenei. No draudzīgas spēles līdz īstām sacensībām.',
      step3Title: 'Atgrieziet visu saturu skapītī',
      step3Description:
        'Pabeidziet nomu lietotnē un izpildiet norādījumus, lai visu saturu atgrieztu skapītī. Viegla noma, nebeidzama jautrība!',
    },
  },
  profile: {
    paymentOptions: 'Maksāšanas iespējas',
    memberships: 'Abonementi',
    reportProblem: 'Ziņot par problēmu',
    legal: 'Juridiskā informācija',
    logOut: 'Izrakstīties',
    logOutTitle: 'Izrakstīšanās',
    logOutMessage: 'Vai tiešām vēlaties izrakstīties?',
    minimumCharge: 'Vismaz $10 par katru kredītkartes maksājumu',
  },
  auth: {
    signUp: {
      phoneValidationError: 'Lūdzu, ievadiet derīgu tālruņa numuru',
      insertPhone: 'Ievadiet tālruņa numuru',
      continueSMS: 'Turpināt ar SMS',
      continueApple: 'Turpināt ar Apple',
      continueGoogle: 'Turpināt ar Google',
      termsAndPrivacy:
        'Turpinot jūs piekrītat mūsu pakalpojumu noteikumiem un privātuma politikai.',
    },
    signIn: {
      insertPhone: 'Ievadiet tālruņa numuru',
    },
    verifySMS: {
      title: 'Apstipriniet savu tālruņa numuru',
      description: 'Nosūtījām apstiprinājuma kodu uz {{phone}}',
      resend: 'Nosūtīt kodu vēlreiz',
      continue: 'Turpināt',
    },
    signUpInfo: {
      firstName: 'Vārds',
      firstNamePlaceholder: 'Ievadiet savu vārdu',
      lastName: 'Uzvārds',
      lastNamePlaceholder: 'Ievadiet savu uzvārdu',
      emailAddress: 'E-pasta adrese',
      emailPlaceholder: 'Ievadiet savu e-pasta adresi',
      continue: 'Turpināt',
    },
  },
};
