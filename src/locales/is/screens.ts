/*
 * Contains the Icelandic text for whole screens: the rental dashboard, the welcome guide, the
 * profile and the sign-up and sign-in forms. The guide tells one story three times, for kayaks,
 * bikes and lawn games: scan the code, enjoy the ride or game, then return the equipment. Strings
 * are read by key path, and only the dashboard counts and the phone number are filled in at run
 * time. The remaining text is shown as written, including the list of what a kayak rental
 * contains.
 */
import type { Translation } from '../schema';

/**
 * The keys are shared with the other languages through the schema type, so renaming one here alone
 * breaks the type check. The count sits in brackets after the label, which spares the text from
 * number agreement: 1 gives "Virkar (1)" and 4 gives "Virkar (4)". `verifySMS.description` shows
 * `{{phone}}` exactly as supplied, so any formatting has to happen beforehand. The phone prompt
 * and the SMS, Apple and Google labels also exist with identical wording among the component
 * texts; change both places to keep them alike. The $10 minimum is written into the sentence, not
 * passed in.
 */
export const screens: Translation['screens'] = {
  dashboard: {
    welcome: 'Velkomin í Velkaro',
    pullToRefresh: 'Dragðu niður til að uppfæra leigur',
    scanQR: 'Skannaðu QR-kóða til að byrja',
    loadingMore: 'Hleð meira...',
    living: 'Virkar ({{count}})',
    lived: 'Lokið ({{count}})',
    livingLoading: 'Virkar',
    livedLoading: 'Lokið',
    nothingHereYet: 'Ekkert hér enn — byrjaðu næstu leigu!',
    loadingRentals: 'Hleð leigum...',
  },
  welcome: {
    subtitle:
      'Byrjaðu á stuttum leiðbeiningum okkar og lærðu að leigja og nota búnaðinn fyrirhafnarlaust.',
    kayak: {
      step1Title: 'Skannaðu QR-kóða',
      step1Description:
        'Skannaðu QR-kóða til að sjá verð og fylgdu leiðbeiningunum skref fyrir skref til að leigja.',
      step2Title: 'Róðu og skemmtu þér!',
      step2Description:
        'Í hverri leigu eru björgunarvesti, ár og kajak. Allt sem þú þarft fyrir skemmtilegan dag á vatninu.',
      step3Title: 'Skilaðu og haltu þína leið',
      step3Description:
        'Ljúktu leigunni í forritinu og fylgdu stuttum og einföldum leiðbeiningum til að skila kajaknum. Aldrei hefur verið auðveldara að komast út á vatnið!',
    },
    bike: {
      step1Title: 'Skannaðu QR-kóða',
      step1Description: 'Skannaðu QR-kóða á hjólinu til að sjá verð og hvernig þú leigir.',
      step2Title: 'Hjólaðu og skemmtu þér!',
      step2Description:
        '"Stígðu bara á hjól og farðu hring niður veginn, án þess að hugsa um neitt nema ferðina sem þú ert í." - A.C.D.',
      step3Title: 'Skilaðu á hvaða stöð sem er',
      step3Description:
        'Ljúktu leigunni í forritinu við stöð og fylgdu leiðbeiningunum til að læsa. Nú ertu sérfræðingur í deilihjólum.',
    },
    door: {
      step1Title: 'Skannaðu QR-kóða',
      step1Description: 'Skannaðu QR-kóða til að sjá verð og hvernig þú byrjar að leika.',
      step2Title: 'Njóttu!',
      step2Description:
        'Garðleikir eru frábær leið fyrir alla fjölskylduna til að skemmta sér. Frá vinalegum leik til alvöru keppni.',
      step3Title: 'Skilaðu öllu í skápinn',
      step3Description:
        'Ljúktu leigunni í forritinu og fylgdu leiðbeiningunum til að skila öllu í skápinn. Einföld leiga, endalaus skemmtun!',
    },
  },
  profile: {
    paymentOptions: 'Greiðslumöguleikar',
    memberships: 'Félagsaðildir',
    reportProblem: 'Tilkynna vandamál',
    legal: 'Lagalegar upplýsingar',
    logOut: 'Skrá út',
    logOutTitle: 'Útskráning',
    logOutMessage: 'Viltu örugglega skrá þig út?',
    minimumCharge: 'Að lágmarki $10 fyrir hverja kreditkortagreiðslu',
  },
  auth: {
    signUp: {
      phoneValidationError: 'Sláðu inn gilt símanúmer',
      insertPhone: 'Sláðu inn símanúmer',
      continueSMS: 'Halda áfram með SMS',
      continueApple: 'Halda áfram með Apple',
      continueGoogle: 'Halda áfram með Google',
      termsAndPrivacy:
        'Með því að halda áfram samþykkirðu þjónustuskilmála okkar og persónuverndarstefnu.',
    },
    signIn: {
      insertPhone: 'Sláðu inn símanúmer',
    },
    verifySMS: {
      title: 'Staðfestu símanúmerið þitt',
      description: 'Við sendum staðfestingarkóða í {{phone}}',
      resend: 'Senda kóða aftur',
      continue: 'Halda áfram',
    },
    signUpInfo: {
      firstName: 'Fornafn',
      firstNamePlaceholder: 'Sláðu inn fornafn þitt',
      lastName: 'Eftirnafn',
      lastNamePlaceholder: 'Sláðu inn eftirnafn þitt',
      emailAddress: 'Netfang',
      emailPlaceholder: 'Sláðu inn netfangið þitt',
      continue: 'Halda áfram',
    },
  },
};
