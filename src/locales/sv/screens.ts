import type { Translation } from '../schema';

export const screens: Translation['screens'] = {
  dashboard: {
    welcome: 'Välkommen till Velkaro',
    pullToRefresh: 'Dra nedåt för att uppdatera hyrorna',
    scanQR: 'Skanna en QR-kod för att börja',
    loadingMore: 'Läser in...',
    living: 'Aktiva ({{count}})',
    lived: 'Avslutade ({{count}})',
    livingLoading: 'Aktiva',
    livedLoading: 'Avslutade',
    nothingHereYet: 'Inget här ännu — starta din nästa hyra!',
    loadingRentals: 'Läser in hyror...',
  },
  welcome: {
    subtitle:
      'Börja med våra korta guider och lär dig hur enkelt det är att hyra och använda vår utrustning.',
    kayak: {
      step1Title: 'Skanna en QR-kod',
      step1Description:
        'Skanna en QR-kod för att se priser och följ instruktionerna steg för steg för att hyra.',
      step2Title: 'Paddla och ha kul!',
      step2Description:
        'I varje hyra ingår flytvästar, paddel och kajak. Allt du behöver för en rolig dag på vattnet.',
      step3Title: 'Lämna tillbaka och dra vidare',
      step3Description:
        'Avsluta hyran i appen och följ de snabba, enkla instruktionerna för att lämna tillbaka kajaken. Det har aldrig varit lättare att komma ut på vattnet!',
    },
    bike: {
      step1Title: 'Skanna en QR-kod',
      step1Description: 'Skanna QR-koden på cykeln för att se priser och hur du hyr.',
      step2Title: 'Cykla och ha kul!',
      step2Description:
        '"Sätt dig bara på en cykel och ta en tur längs vägen, utan att tänka på något annat än turen du är på." - A.C.D.',
      step3Title: 'Lämna tillbaka på valfri station',
      step3Description:
        'Avsluta hyran i appen vid en station och följ instruktionerna för att låsa. Nu är du expert på lånecyklar.',
    },
    door: {
      step1Title: 'Skanna en QR-kod',
      step1Description: 'Skanna en QR-kod för att se priser och hur du börjar spela.',
      step2Title: 'Ha så kul!',
      step2Description:
        'Trädgårdsspel är ett perfekt sätt att roa hela familjen. Från en vänskapsmatch till tuff tävling.',
      step3Title: 'Lägg tillbaka allt i skåpet',
      step3Description:
        'Avsluta hyran i appen och följ instruktionerna för att lägga tillbaka allt i skåpet. Lätt att hyra, oändligt kul!',
    },
  },
  profile: {
    paymentOptions: 'Betalningsalternativ',
    memberships: 'Medlemskap',
    reportProblem: 'Rapportera problem',
    legal: 'Juridiskt',
    logOut: 'Logga ut',
    logOutTitle: 'Logga ut',
    logOutMessage: 'Vill du logga ut?',
    minimumCharge: 'Minst 100 kronor per kortbetalning',
  },
  auth: {
    signUp: {
      phoneValidationError: 'Ange ett giltigt telefonnummer',
      insertPhone: 'Ange telefonnummer',
      continueSMS: 'Fortsätt med sms',
      continueApple: 'Fortsätt med Apple',
      continueGoogle: 'Fortsätt med Google',
      termsAndPrivacy:
        'Genom att fortsätta godkänner du våra användarvillkor och vår integritetspolicy.',
    },
    signIn: {
      insertPhone: 'Ange telefonnummer',
    },
    verifySMS: {
      title: 'Verifiera ditt telefonnummer',
      description: 'Vi har skickat en verifieringskod till {{phone}}',
      resend: 'Skicka ny kod',
      continue: 'Fortsätt',
    },
    signUpInfo: {
      firstName: 'Förnamn',
      firstNamePlaceholder: 'Ange ditt förnamn',
      lastName: 'Efternamn',
      lastNamePlaceholder: 'Ange ditt efternamn',
      emailAddress: 'E-postadress',
      emailPlaceholder: 'Ange din e-postadress',
      continue: 'Fortsätt',
    },
  },
};
