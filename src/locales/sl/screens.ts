/*
 * Holds the Slovenian text for the dashboard, the welcome guides, the profile page and the phone
 * or account sign-up flow. It is one nested constant without functions or mutable state, so a
 * screen reads a string by its path and fills in a count or phone number where the text has a
 * slot. The welcome guides for kayak, bike and door share one three-step shape of scanning, using
 * and returning, which lets the same layout show any of them.
 */
import type { Translation } from '../schema';

/**
 * The annotation checks the nesting and key names against the schema, but the meaning of each slot
 * has to be kept by hand. living and lived take {{count}}, so a count of 3 gives "Aktivne (3)";
 * the number sits in brackets, which keeps the noun form unchanged for 0, 1 or more. livingLoading
 * and livedLoading carry the same words without a slot, for use when no count is known yet.
 * minimumCharge has its 5 € written into the sentence, so the amount changes only by editing the
 * text. The double quotes in the bike quotation are part of what the user sees.
 */
export const screens: Translation['screens'] = {
  dashboard: {
    welcome: 'Dobrodošli v Velkaro',
    pullToRefresh: 'Za osvežitev izposoj povlecite navzdol',
    scanQR: 'Za začetek skenirajte kodo QR',
    loadingMore: 'Nalaganje...',
    living: 'Aktivne ({{count}})',
    lived: 'Končane ({{count}})',
    livingLoading: 'Aktivne',
    livedLoading: 'Končane',
    nothingHereYet: 'Tukaj še ni ničesar — začnite novo izposojo!',
    loadingRentals: 'Nalaganje izposoj...',
  },
  welcome: {
    subtitle:
      'S kratkimi in preprostimi vodniki spoznajte izposojo koles, kajakov in druge opreme.',
    kayak: {
      step1Title: 'Skenirajte kodo QR',
      step1Description:
        'Skenirajte kodo QR za cene in sledite navodilom za izposojo korak za korakom.',
      step2Title: 'Veslajte in se zabavajte!',
      step2Description:
        'Vsaka izposoja vključuje rešilne jopiče, veslo in kajak. Vse, kar potrebujete za zabaven dan na vodi.',
      step3Title: 'Vrnite in pojdite naprej',
      step3Description:
        'Izposojo končajte v aplikaciji in sledite kratkim, preprostim navodilom za vračilo kajaka. Na vodo še nikoli ni bilo tako preprosto!',
    },
    bike: {
      step1Title: 'Skenirajte kodo QR',
      step1Description: 'Skenirajte kodo QR na kolesu za cene in navodila za izposojo.',
      step2Title: 'Vozite in se zabavajte!',
      step2Description:
        '"Preprosto sedite na kolo in se odpeljite po cesti, ne da bi mislili na kaj drugega kot na vožnjo pred seboj." - A.C.D.',
      step3Title: 'Vrnite na kateri koli postaji',
      step3Description:
        'Izposojo končajte v aplikaciji na postaji in sledite navodilom za zaklepanje. Zdaj obvladate izposojo koles.',
    },
    door: {
      step1Title: 'Skenirajte kodo QR',
      step1Description: 'Skenirajte kodo QR za cene in navodila za začetek igre.',
      step2Title: 'Uživajte!',
      step2Description:
        'Igre na travi so odlična zabava za vso družino. Od prijateljske partije do pravega tekmovanja.',
      step3Title: 'Vse vrnite v omarico',
      step3Description:
        'Izposojo končajte v aplikaciji in sledite navodilom, da vse vrnete v omarico. Preprosta izposoja, neskončna zabava!',
    },
  },
  profile: {
    paymentOptions: 'Načini plačila',
    memberships: 'Članstva',
    reportProblem: 'Prijavi težavo',
    legal: 'Pravne informacije',
    logOut: 'Odjava',
    logOutTitle: 'Odjava',
    logOutMessage: 'Se res želite odjaviti?',
    minimumCharge: 'Najmanj 5 € na plačilo s kartico',
  },
  auth: {
    signUp: {
      phoneValidationError: 'Vnesite veljavno telefonsko številko',
      insertPhone: 'Vnesite telefonsko številko',
      continueSMS: 'Nadaljujte s SMS',
      continueApple: 'Nadaljujte z računom Apple',
      continueGoogle: 'Nadaljujte z računom Google',
      termsAndPrivacy: 'Z nadaljevanjem sprejemate naše Pogoje uporabe in Pravilnik o zasebnosti.',
    },
    signIn: {
      insertPhone: 'Vnesite telefonsko številko',
    },
    verifySMS: {
      title: 'Potrdite telefonsko številko',
      description: 'Potrditveno kodo smo poslali na {{phone}}',
      resend: 'Znova pošlji kodo',
      continue: 'Nadaljuj',
    },
    signUpInfo: {
      firstName: 'Ime',
      firstNamePlaceholder: 'Vnesite ime',
      lastName: 'Priimek',
      lastNamePlaceholder: 'Vnesite priimek',
      emailAddress: 'E-poštni naslov',
      emailPlaceholder: 'Vnesite e-poštni naslov',
      continue: 'Nadaljuj',
    },
  },
};
