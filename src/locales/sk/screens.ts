/*
 * Holds the Slovak text for the dashboard, the introductory guides, the profile page and sign-up
 * or sign-in by phone. The strings are grouped by screen, and a screen reads its own branch by key
 * path. The three guides under welcome share the same six keys, a title and a description for each
 * of three steps, so one layout can serve them all with only the branch name changing.
 */
import type { Translation } from '../schema';

/**
 * living and lived carry a {{count}}, while livingLoading and livedLoading are the same labels
 * without it, usable before a number is known. With count 3, living reads "Aktívne (3)"; the
 * parentheses keep the number apart from the word, so no Slovak plural form is needed.
 * verifySMS.description needs {{phone}} filled in. The 5€ in minimumCharge is literal text with no
 * token, so a change of the minimum amount has to be made here by hand. The door guide talks about
 * lawn games returned to a locker, so its wording doesn't suit other equipment kept behind a door.
 */
export const screens: Translation['screens'] = {
  dashboard: {
    welcome: 'Víta vás Velkaro',
    pullToRefresh: 'Potiahnutím nadol aktualizujete výpožičky',
    scanQR: 'Začnite naskenovaním QR kódu',
    loadingMore: 'Načítavanie...',
    living: 'Aktívne ({{count}})',
    lived: 'Dokončené ({{count}})',
    livingLoading: 'Aktívne',
    livedLoading: 'Dokončené',
    nothingHereYet: 'Zatiaľ tu nič nie je — vydajte sa na ďalšiu výpožičku!',
    loadingRentals: 'Načítavanie výpožičiek...',
  },
  welcome: {
    subtitle: 'Pozrite si krátke návody a naučte sa požičiavať si bicykle, kajaky a ďalšiu výbavu.',
    kayak: {
      step1Title: 'Naskenujte QR kód',
      step1Description:
        'Naskenujte QR kód, pozrite si ceny a požičajte si podľa návodu krok za krokom.',
      step2Title: 'Pádlujte a zabávajte sa!',
      step2Description:
        'Každá výpožička zahŕňa záchranné vesty, pádlo a kajak. Všetko, čo potrebujete na príjemný deň na vode.',
      step3Title: 'Vráťte a môžete ísť',
      step3Description:
        'Ukončite výpožičku v aplikácii a vráťte kajak podľa krátkeho a jednoduchého návodu. Vyraziť na vodu nikdy nebolo ľahšie!',
    },
    bike: {
      step1Title: 'Naskenujte QR kód',
      step1Description: 'Naskenujte QR kód na bicykli a zistite ceny aj to, ako si ho požičať.',
      step2Title: 'Jazdite a zabávajte sa!',
      step2Description:
        '"Jednoducho nasadnite na bicykel a vyrazte po ceste bez myšlienky na čokoľvek iné než na jazdu, ktorá je pred vami." - A.C.D.',
      step3Title: 'Vráťte na ktorejkoľvek stanici',
      step3Description:
        'Ukončite výpožičku v aplikácii na stanici a zamknite bicykel podľa návodu. Odteraz viete o zdieľaných bicykloch všetko.',
    },
    door: {
      step1Title: 'Naskenujte QR kód',
      step1Description: 'Naskenujte QR kód a zistite ceny aj to, ako začať hrať.',
      step2Title: 'Užite si to!',
      step2Description:
        'Pri záhradných hrách sa zabaví celá rodina. Od priateľskej partie až po poriadne súperenie.',
      step3Title: 'Vráťte všetko do skrinky',
      step3Description:
        'Ukončite výpožičku v aplikácii a podľa návodu vráťte všetko do skrinky. Ľahké požičiavanie, zábava bez konca!',
    },
  },
  profile: {
    paymentOptions: 'Spôsoby platby',
    memberships: 'Členstvá',
    reportProblem: 'Nahlásiť problém',
    legal: 'Právne informácie',
    logOut: 'Odhlásiť sa',
    logOutTitle: 'Odhlásiť sa',
    logOutMessage: 'Naozaj sa chcete odhlásiť?',
    minimumCharge: 'Minimálna platba kartou je 5€',
  },
  auth: {
    signUp: {
      phoneValidationError: 'Zadajte, prosím, platné telefónne číslo',
      insertPhone: 'Zadajte telefónne číslo',
      continueSMS: 'Pokračovať cez SMS',
      continueApple: 'Pokračovať cez Apple',
      continueGoogle: 'Pokračovať cez Google',
      termsAndPrivacy:
        'Pokračovaním súhlasíte s našimi podmienkami služby a zásadami ochrany osobných údajov.',
    },
    signIn: {
      insertPhone: 'Zadajte telefónne číslo',
    },
    verifySMS: {
      title: 'Overte svoje telefónne číslo',
      description: 'Overovací kód sme poslali na číslo {{phone}}',
      resend: 'Poslať kód znova',
      continue: 'Pokračovať',
    },
    signUpInfo: {
      firstName: 'Meno',
      firstNamePlaceholder: 'Zadajte svoje meno',
      lastName: 'Priezvisko',
      lastNamePlaceholder: 'Zadajte svoje priezvisko',
      emailAddress: 'E-mailová adresa',
      emailPlaceholder: 'Zadajte svoju e-mailovú adresu',
      continue: 'Pokračovať',
    },
  },
};
