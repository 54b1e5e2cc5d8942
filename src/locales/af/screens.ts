import type { Translation } from '../schema';

export const screens: Translation['screens'] = {
  dashboard: {
    welcome: 'Welkom by Velkaro',
    pullToRefresh: 'Trek af om jou huurlys te verfris',
    scanQR: "Skandeer 'n QR om te begin",
    loadingMore: 'Laai tans meer...',
    living: 'Aktief ({{count}})',
    lived: 'Voltooi ({{count}})',
    livingLoading: 'Aktief',
    livedLoading: 'Voltooi',
    nothingHereYet: 'Nog niks hier nie - begin jou volgende huur!',
    loadingRentals: 'Laai tans jou huurlys...',
  },
  welcome: {
    subtitle:
      'Begin met ons kort gidse en leer hoe om ons toerusting maklik te huur en te gebruik.',
    kayak: {
      step1Title: "Skandeer 'n QR-kode",
      step1Description:
        "Skandeer 'n QR-kode vir pryse en volg die instruksies stap vir stap om te huur.",
      step2Title: 'Roei en geniet dit!',
      step2Description:
        "Elke huur sluit reddingsbaadjies, 'n roeispaan en 'n kajak in. Alles wat jy nodig het vir 'n lekker dag op die water.",
      step3Title: 'Gee terug en gaan jou gang',
      step3Description:
        'Stop die huur in die app en volg die vinnige, maklike instruksies om jou kajak terug te gee. Dit was nog nooit makliker om op die water te kom nie!',
    },
    bike: {
      step1Title: "Skandeer 'n QR-kode",
      step1Description: "Skandeer 'n QR-kode op die fiets vir pryse en hoe om te huur.",
      step2Title: 'Ry en geniet dit!',
      step2Description:
        '"Klim net op \'n fiets en gaan ry \'n entjie met die pad af, sonder om aan enigiets te dink behalwe die rit wat jy ry." — A.C.D.',
      step3Title: 'Gee by enige stasie terug',
      step3Description:
        "Stop die huur in die app by 'n stasie en volg die instruksies om te sluit. Jy is nou 'n kenner van deelfietse.",
    },
    door: {
      step1Title: "Skandeer 'n QR-kode",
      step1Description: "Skandeer 'n QR-kode vir pryse en hoe om te begin speel.",
      step2Title: 'Geniet dit!',
      step2Description:
        "Grasperkspeletjies is 'n wonderlike manier vir die hele gesin om saam te speel. Van 'n vriendskaplike wedstryd tot ernstige kompetisie.",
      step3Title: 'Sit alles terug in die sluitkas',
      step3Description:
        'Stop die huur in die app en volg die instruksies om alles in die sluitkas terug te sit. Maklike huur, eindelose pret!',
    },
  },
  profile: {
    paymentOptions: 'Betaalopsies',
    memberships: 'Lidmaatskappe',
    reportProblem: 'Rapporteer probleem',
    legal: 'Regsinligting',
    logOut: 'Meld af',
    logOutTitle: 'Meld af',
    logOutMessage: 'Is jy seker jy wil afmeld?',
    minimumCharge: 'Minimum $10 per kredietkaartbetaling',
  },
  auth: {
    signUp: {
      phoneValidationError: "Voer asseblief 'n geldige telefoonnommer in",
      insertPhone: 'Voer telefoonnommer in',
      continueSMS: 'Gaan voort met SMS',
      continueApple: 'Gaan voort met Apple',
      continueGoogle: 'Gaan voort met Google',
      termsAndPrivacy:
        'Deur voort te gaan, stem jy in tot ons Diensbepalings en Privaatheidsbeleid.',
    },
    signIn: {
      insertPhone: 'Voer telefoonnommer in',
    },
    verifySMS: {
      title: 'Bevestig jou telefoonnommer',
      description: "Ons het 'n verifikasiekode gestuur na {{phone}}",
      resend: 'Stuur kode weer',
      continue: 'Gaan voort',
    },
    signUpInfo: {
      firstName: 'Voornaam',
      firstNamePlaceholder: 'Voer jou voornaam in',
      lastName: 'Van',
      lastNamePlaceholder: 'Voer jou van in',
      emailAddress: 'E-posadres',
      emailPlaceholder: 'Voer jou e-posadres in',
      continue: 'Gaan voort',
    },
  },
};
