/*
 * Holds the Czech text for whole screens: the rental dashboard, the welcome guides, the profile
 * menu and the sign-up and sign-in forms. Each top-level key is one screen or area, and the object
 * is static data read by key path. The welcome guides repeat one layout for kayak, bike and door,
 * with three numbered steps of a title and a description, so a reader can build the same keys for
 * each kind.
 */
import type { Translation } from '../schema';

/**
 * Keep the placeholders {{count}} and {{phone}} spelled as they are, since they are matched by
 * name. With count 3, dashboard.living reads "Aktivní (3)"; the bracketed number avoids Czech
 * plural endings, and livingLoading and livedLoading give the same labels without a number for
 * when no count is known. The door guide's text is about garden games kept in a locker, so edit it
 * with those in mind. The amount in profile.minimumCharge, 250 Kč, is written into the sentence
 * and will not follow a change of the charged minimum made elsewhere.
 */
export const screens: Translation['screens'] = {
  dashboard: {
    welcome: 'Vítá vás Velkaro',
    pullToRefresh: 'Potažením dolů aktualizujete výpůjčky',
    scanQR: 'Naskenujte QR kód nebo si prohlédněte mapu',
    loadingMore: 'Načítání dalších...',
    living: 'Aktivní ({{count}})',
    lived: 'Dokončené ({{count}})',
    livingLoading: 'Aktivní',
    livedLoading: 'Dokončené',
    nothingHereYet: 'Zatím tu nic není — vydejte se na další výpůjčku!',
    loadingRentals: 'Načítání výpůjček...',
  },
  welcome: {
    subtitle: 'Pusťte si krátké návody a zjistěte, jak si vybavení snadno půjčit a užít.',
    kayak: {
      step1Title: 'Naskenujte QR kód',
      step1Description:
        'Naskenujte QR kód, podívejte se na ceny a půjčte si podle návodu krok za krokem.',
      step2Title: 'Pádlujte a bavte se!',
      step2Description:
        'Každá výpůjčka zahrnuje záchranné vesty, pádlo a kajak. Vše, co potřebujete pro pohodový den na vodě.',
      step3Title: 'Vraťte a můžete jít',
      step3Description:
        'Ukončete výpůjčku v aplikaci a vraťte kajak podle krátkého a jednoduchého návodu. Vyrazit na vodu nikdy nebylo snazší!',
    },
    bike: {
      step1Title: 'Naskenujte QR kód',
      step1Description: 'Naskenujte QR kód na kole a zjistěte ceny i to, jak si ho půjčit.',
      step2Title: 'Jeďte a bavte se!',
      step2Description:
        '"Prostě nasedněte na kolo a vyjeďte si po silnici bez myšlenky na cokoli jiného než na jízdu, která je před vámi." - A.C.D.',
      step3Title: 'Vraťte na kterékoli stanici',
      step3Description:
        'Ukončete výpůjčku v aplikaci na stanici a zamkněte kolo podle návodu. Teď už o sdílených kolech víte všechno.',
    },
    door: {
      step1Title: 'Naskenujte QR kód',
      step1Description: 'Naskenujte QR kód a zjistěte ceny i to, jak začít hrát.',
      step2Title: 'Užijte si to!',
      step2Description:
        'U zahradních her se pobaví celá rodina. Od přátelské partie až po opravdové zápolení.',
      step3Title: 'Vraťte vše do skříňky',
      step3Description:
        'Ukončete výpůjčku v aplikaci a podle návodu vraťte vše do skříňky. Snadné půjčování, zábava bez konce!',
    },
  },
  profile: {
    paymentOptions: 'Platební metody',
    memberships: 'Členství',
    reportProblem: 'Nahlásit problém',
    legal: 'Právní informace',
    logOut: 'Odhlásit se',
    logOutTitle: 'Odhlásit se',
    logOutMessage: 'Opravdu se chcete odhlásit?',
    minimumCharge: 'Minimální platba kartou je 250 Kč',
  },
  auth: {
    signUp: {
      phoneValidationError: 'Zadejte prosím platné telefonní číslo',
      insertPhone: 'Zadejte telefonní číslo',
      continueSMS: 'Pokračovat přes SMS',
      continueApple: 'Pokračovat přes Apple',
      continueGoogle: 'Pokračovat přes Google',
      termsAndPrivacy:
        'Pokračováním souhlasíte s našimi podmínkami služby a zásadami ochrany osobních údajů.',
    },
    signIn: {
      insertPhone: 'Zadejte telefonní číslo',
    },
    verifySMS: {
      title: 'Ověřte své telefonní číslo',
      description: 'Ověřovací kód jsme poslali na číslo {{phone}}',
      resend: 'Poslat kód znovu',
      continue: 'Pokračovat',
    },
    signUpInfo: {
      firstName: 'Jméno',
      firstNamePlaceholder: 'Zadejte své jméno',
      lastName: 'Příjmení',
      lastNamePlaceholder: 'Zadejte své příjmení',
      emailAddress: 'E-mailová adresa',
      emailPlaceholder: 'Zadejte svou e-mailovou adresu',
      continue: 'Pokračovat',
    },
  },
};
