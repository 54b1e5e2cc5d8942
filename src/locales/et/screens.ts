/*
 * Supplies the Estonian text for the dashboard, the welcome guides, the profile page and the
 * sign-up screens as one nested constant. Nothing runs here: the object is plain data, and a
 * screen's text is found by its key path, such as welcome.bike.step1Title. The import is type-only
 * and disappears at build time, so it serves just to check the object's shape against the shared
 * schema. Names in double braces are placeholders that have to be replaced with real values before
 * the text is shown.
 */
import type { Translation } from '../schema';

/**
 * The schema type makes a missing required key a compile error, but it can't judge wording, so a
 * mistyped placeholder inside a string would go unnoticed. With count 3, living becomes 'Aktiivsed
 * (3)', while livingLoading is the same word without a number, for when no count is known yet. The
 * kayak, bike and door guides share the same six step keys, so a step added to one breaks that
 * symmetry. The door texts are about lawn games returned to a locker. The Apple and Google labels
 * use double quotes because the Estonian case ending is attached with an apostrophe.
 */
export const screens: Translation['screens'] = {
  dashboard: {
    welcome: 'Tere tulemast Velkarosse',
    pullToRefresh: 'Tõmba alla, et rente värskendada',
    scanQR: 'Alustamiseks skanni QR-kood',
    loadingMore: 'Laaditakse veel...',
    living: 'Aktiivsed ({{count}})',
    lived: 'Lõpetatud ({{count}})',
    livingLoading: 'Aktiivsed',
    livedLoading: 'Lõpetatud',
    nothingHereYet: 'Siin pole veel midagi — alusta järgmist renti!',
    loadingRentals: 'Rentide laadimine...',
  },
  welcome: {
    subtitle: 'Alusta meie lühijuhenditest ja õpi varustust hõlpsalt rentima ja kasutama.',
    kayak: {
      step1Title: 'Skanni QR-kood',
      step1Description:
        'Skanni QR-kood, et näha hindu, ja järgi rentimiseks juhiseid samm-sammult.',
      step2Title: 'Aeruta ja lõbutse!',
      step2Description:
        'Iga rent sisaldab päästeveste, aeru ja kajakki. Kõike, mida vajad lõbusaks päevaks vee peal.',
      step3Title: 'Tagasta ja jätka oma teed',
      step3Description:
        'Lõpeta rent rakenduses ja järgi kajaki tagastamiseks lühikesi ja lihtsaid juhiseid. Vee peale minek pole kunagi nii lihtne olnud!',
    },
    bike: {
      step1Title: 'Skanni QR-kood',
      step1Description: 'Skanni rattal olev QR-kood, et näha hindu ja rentimise juhiseid.',
      step2Title: 'Sõida ja lõbutse!',
      step2Description:
        '"Istu lihtsalt rattale ja mine teele tiiru tegema, mõtlemata millelegi muule kui oma sõidule." - A.C.D.',
      step3Title: 'Tagasta igas jaamas',
      step3Description:
        'Lõpeta rent rakenduses jaama juures ja järgi lukustamise juhiseid. Nüüd oled rattaringluse asjatundja.',
    },
    door: {
      step1Title: 'Skanni QR-kood',
      step1Description: 'Skanni QR-kood, et näha hindu ja seda, kuidas mängima hakata.',
      step2Title: 'Naudi!',
      step2Description:
        'Murumängud on suurepärane viis kogu perega lõbutseda. Sõbralikust mängust tõelise võistluseni.',
      step3Title: 'Tagasta kogu sisu kappi',
      step3Description:
        'Lõpeta rent rakenduses ja järgi juhiseid, et kogu sisu kappi tagastada. Lihtne rent, lõputu lõbu!',
    },
  },
  profile: {
    paymentOptions: 'Makseviisid',
    memberships: 'Liikmelisused',
    reportProblem: 'Teata probleemist',
    legal: 'Õiguslik teave',
    logOut: 'Logi välja',
    logOutTitle: 'Väljalogimine',
    logOutMessage: 'Kas soovid kindlasti välja logida?',
    minimumCharge: 'Vähemalt $10 iga krediitkaardimakse kohta',
  },
  auth: {
    signUp: {
      phoneValidationError: 'Palun sisesta kehtiv telefoninumber',
      insertPhone: 'Sisesta telefoninumber',
      continueSMS: 'Jätka SMS-iga',
      continueApple: "Jätka Apple'iga",
      continueGoogle: "Jätka Google'iga",
      termsAndPrivacy: 'Jätkates nõustud meie teenusetingimuste ja privaatsuspoliitikaga.',
    },
    signIn: {
      insertPhone: 'Sisesta telefoninumber',
    },
    verifySMS: {
      title: 'Kinnita oma telefoninumber',
      description: 'Saatsime kinnituskoodi numbrile {{phone}}',
      resend: 'Saada kood uuesti',
      continue: 'Jätka',
    },
    signUpInfo: {
      firstName: 'Eesnimi',
      firstNamePlaceholder: 'Sisesta oma eesnimi',
      lastName: 'Perekonnanimi',
      lastNamePlaceholder: 'Sisesta oma perekonnanimi',
      emailAddress: 'E-posti aadress',
      emailPlaceholder: 'Sisesta oma e-posti aadress',
      continue: 'Jätka',
    },
  },
};
