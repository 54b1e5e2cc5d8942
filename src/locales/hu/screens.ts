/*
 * Contains the Hungarian text for whole screens: the rental dashboard, the welcome tutorials, the
 * profile menu and the sign-up and sign-in forms. The tutorials for kayak, bike and door share the
 * same three-step shape of title and description, which lets one layout show any of them. The door
 * set is about garden games kept in a locker, not about doors as such. As elsewhere in the
 * Hungarian text, strings are constant and only the double-brace values change at run time.
 */
import type { Translation } from '../schema';

/**
 * The dashboard labels come in pairs: living and lived take a count, so 3 gives "Aktív (3)", while
 * livingLoading and livedLoading leave it out and suit the time before the number is known.
 * Putting the count in brackets spares the text any grammatical agreement with it. The verifySMS
 * description places the phone number after a colon for a similar reason, since Hungarian would
 * otherwise need a case ending on the number. The second bike description is a quotation, so its
 * inner double quotes belong to the displayed text.
 */
export const screens: Translation['screens'] = {
  dashboard: {
    welcome: 'Üdvözöljük a Velkaro-ban',
    pullToRefresh: 'Húzza lefelé a bérlések frissítéséhez',
    scanQR: 'Kezdésként olvasson be egy QR-kódot',
    loadingMore: 'Betöltés...',
    living: 'Aktív ({{count}})',
    lived: 'Befejezett ({{count}})',
    livingLoading: 'Aktív',
    livedLoading: 'Befejezett',
    nothingHereYet: 'Itt még nincs semmi — indítson új bérlést!',
    loadingRentals: 'Bérlések betöltése...',
  },
  welcome: {
    subtitle:
      'Nézze meg rövid útmutatóinkat, és tanulja meg, hogyan bérelhet könnyedén kerékpárt, kajakot és más felszerelést.',
    kayak: {
      step1Title: 'Olvasson be egy QR-kódot',
      step1Description:
        'Olvassa be a QR-kódot az árakhoz, majd bérelje ki a lépésenkénti útmutató szerint.',
      step2Title: 'Evezzen, és érezze jól magát!',
      step2Description:
        'Minden bérléshez mentőmellény, evező és kajak jár. Minden, ami egy vidám vízi naphoz kell.',
      step3Title: 'Adja vissza, és már mehet is',
      step3Description:
        'Fejezze be a bérlést az alkalmazásban, és a rövid, egyszerű útmutató szerint adja vissza a kajakot. Vízre szállni sosem volt ilyen könnyű!',
    },
    bike: {
      step1Title: 'Olvasson be egy QR-kódot',
      step1Description:
        'Olvassa be a kerékpáron lévő QR-kódot, és megtudja az árakat és a bérlés menetét.',
      step2Title: 'Tekerjen, és érezze jól magát!',
      step2Description:
        '"Csak üljön fel egy kerékpárra, és guruljon végig az úton, ne gondoljon másra, csak arra, hogy most éppen teker." - A.C.D.',
      step3Title: 'Adja vissza bármelyik állomáson',
      step3Description:
        'Fejezze be a bérlést az alkalmazásban egy állomáson, és zárja le a kerékpárt az útmutató szerint. Már mindent tud a közösségi kerékpározásról.',
    },
    door: {
      step1Title: 'Olvasson be egy QR-kódot',
      step1Description: 'Olvassa be a QR-kódot, és megtudja az árakat és a játék menetét.',
      step2Title: 'Jó szórakozást!',
      step2Description:
        'A kerti játékokkal az egész család jól szórakozik. A baráti partitól az igazi versengésig.',
      step3Title: 'Tegyen vissza mindent a szekrénybe',
      step3Description:
        'Fejezze be a bérlést az alkalmazásban, és az útmutató szerint tegyen vissza mindent a szekrénybe. Könnyű bérlés, végtelen szórakozás!',
    },
  },
  profile: {
    paymentOptions: 'Fizetési módok',
    memberships: 'Tagságok',
    reportProblem: 'Hiba bejelentése',
    legal: 'Jogi információk',
    logOut: 'Kijelentkezés',
    logOutTitle: 'Kijelentkezés',
    logOutMessage: 'Biztosan kijelentkezik?',
    minimumCharge: 'Kártyás fizetésenként legalább 5 €',
  },
  auth: {
    signUp: {
      phoneValidationError: 'Adjon meg érvényes telefonszámot',
      insertPhone: 'Adja meg a telefonszámát',
      continueSMS: 'Folytatás SMS-sel',
      continueApple: 'Folytatás Apple-lel',
      continueGoogle: 'Folytatás Google-lel',
      termsAndPrivacy:
        'A folytatással elfogadja felhasználási feltételeinket és adatvédelmi szabályzatunkat.',
    },
    signIn: {
      insertPhone: 'Adja meg a telefonszámát',
    },
    verifySMS: {
      title: 'Erősítse meg a telefonszámát',
      description: 'Ide küldtük az ellenőrző kódot: {{phone}}',
      resend: 'Kód újraküldése',
      continue: 'Folytatás',
    },
    signUpInfo: {
      firstName: 'Keresztnév',
      firstNamePlaceholder: 'Adja meg a keresztnevét',
      lastName: 'Vezetéknév',
      lastNamePlaceholder: 'Adja meg a vezetéknevét',
      emailAddress: 'E-mail-cím',
      emailPlaceholder: 'Adja meg az e-mail-címét',
      continue: 'Folytatás',
    },
  },
};
