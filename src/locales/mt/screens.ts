/*
 * Holds the Maltese wording for the same screens section that the Malay constant covers, under the
 * same key paths. It is plain data with no logic: the object is built once when the module loads,
 * and a reader picks a text by path. The welcome part gives kayak, bike and door a three-step
 * guide of title and description, running from scanning through use to return. The door guide
 * talks about lawn games and a locker, so its key does not describe its subject.
 */
import type { Translation } from '../schema';

/**
 * Maltese uses many apostrophes, so quoting matters in this object. Texts with an apostrophe sit
 * in double quotes, as in "Kompli b'SMS", but bike.step2Description also contains double quotes
 * and therefore escapes its apostrophes with a backslash; dropping one ends the string early and
 * breaks compilation. Keep {{count}} and {{phone}} exactly as spelled: with count 2, lived reads
 * "Kompluti (2)". Separate keys are needed even where another language repeats a text: logOut and
 * logOutTitle differ here but are identical in Malay.
 */
export const screens: Translation['screens'] = {
  dashboard: {
    welcome: "Merħba f'Velkaro",
    pullToRefresh: "Iġbed 'l isfel biex taġġorna l-kirjiet",
    scanQR: 'Skennja kodiċi QR biex tibda',
    loadingMore: 'Qed jitgħabbew aktar...',
    living: 'Attivi ({{count}})',
    lived: 'Kompluti ({{count}})',
    livingLoading: 'Attivi',
    livedLoading: 'Kompluti',
    nothingHereYet: "Għad m'hawn xejn hawnhekk — ibda l-kirja li jmiss!",
    loadingRentals: 'Qed jitgħabbew il-kirjiet...',
  },
  welcome: {
    subtitle:
      'Ibda bil-gwidi qosra tagħna biex titgħallem tikri u tuża t-tagħmir tagħna bla sforz.',
    kayak: {
      step1Title: 'Skennja kodiċi QR',
      step1Description:
        'Skennja kodiċi QR għall-prezzijiet u segwi l-istruzzjonijiet pass pass biex tikri.',
      step2Title: 'Aqdef u ħu pjaċir!',
      step2Description:
        'Kull kirja tinkludi ġkieket tas-salvataġġ, moqdief u kayak. Dak kollu li teħtieġ għal ġurnata sabiħa fuq l-ilma.',
      step3Title: 'Irritorna u kompli triqtek',
      step3Description:
        'Temm il-kirja fl-app u segwi l-istruzzjonijiet qosra u faċli biex tirritorna l-kayak. Qatt ma kien daqshekk faċli li toħroġ fuq l-ilma!',
    },
    bike: {
      step1Title: 'Skennja kodiċi QR',
      step1Description: 'Skennja kodiċi QR fuq ir-rota għall-prezzijiet u kif tikri.',
      step2Title: 'Suq u ħu pjaċir!',
      step2Description:
        '"Sempliċement itla\' fuq rota u oħroġ dawra fit-triq, bla ma taħseb f\'xejn ħlief fil-vjaġġ li qed tagħmel." — A.C.D.',
      step3Title: 'Irritorna fi kwalunkwe stazzjon',
      step3Description:
        'Temm il-kirja fl-app fi stazzjon u segwi l-istruzzjonijiet biex issakkar. Issa int espert fil-bike sharing.',
    },
    door: {
      step1Title: 'Skennja kodiċi QR',
      step1Description: 'Skennja kodiċi QR għall-prezzijiet u kif tibda tilgħab.',
      step2Title: 'Ħu pjaċir!',
      step2Description:
        'Il-logħob tal-lawn huwa mod sabiħ biex il-familja kollha tieħu pjaċir. Minn partita bejn il-ħbieb sa kompetizzjoni serja.',
      step3Title: 'Irritorna kollox fil-locker',
      step3Description:
        'Temm il-kirja fl-app u segwi l-istruzzjonijiet biex tirritorna kollox fil-locker. Kirjiet faċli, pjaċir bla tmiem!',
    },
  },
  profile: {
    paymentOptions: "Għażliet ta' ħlas",
    memberships: 'Sħubijiet',
    reportProblem: 'Irrapporta problema',
    legal: 'Informazzjoni legali',
    logOut: 'Oħroġ',
    logOutTitle: 'Oħroġ mill-kont',
    logOutMessage: 'Żgur li trid toħroġ?',
    minimumCharge: "Minimu ta' $10 għal kull ħlas bil-credit card",
  },
  auth: {
    signUp: {
      phoneValidationError: 'Jekk jogħġbok daħħal numru tat-telefown validu',
      insertPhone: 'Daħħal in-numru tat-telefown',
      continueSMS: "Kompli b'SMS",
      continueApple: "Kompli b'Apple",
      continueGoogle: "Kompli b'Google",
      termsAndPrivacy:
        'Billi tkompli, taqbel mat-Termini tas-Servizz u l-Politika tal-Privatezza tagħna.',
    },
    signIn: {
      insertPhone: 'Daħħal in-numru tat-telefown',
    },
    verifySMS: {
      title: 'Ivverifika n-numru tat-telefown tiegħek',
      description: "Bgħatna kodiċi ta' verifika lil {{phone}}",
      resend: "Erġa' ibgħat il-kodiċi",
      continue: 'Kompli',
    },
    signUpInfo: {
      firstName: 'Isem',
      firstNamePlaceholder: 'Daħħal ismek',
      lastName: 'Kunjom',
      lastNamePlaceholder: 'Daħħal kunjomok',
      emailAddress: 'Indirizz tal-email',
      emailPlaceholder: 'Daħħal l-indirizz tal-email tiegħek',
      continue: 'Kompli',
    },
  },
};
