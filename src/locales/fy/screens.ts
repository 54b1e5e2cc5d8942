/*
 * Supplies the West Frisian text for the dashboard, the welcome steps, the profile page and the
 * sign-up and sign-in flow, as one nested constant of plain strings. There is no logic or state: a
 * consumer picks a string by its key path and fills in any double-brace placeholder before
 * display. The annotation ties the object to the screens part of the shared schema, so the
 * compiler checks the key structure while the wording stays free. The schema is imported as a type
 * only, so this import leaves nothing behind at run time.
 */
import type { Translation } from '../schema';

/**
 * Keys and placeholder names are the contract with callers; only the text around them may be
 * translated. With count 3, living reads "Aktyf (3)", and with 0 it still shows "Aktyf (0)".
 * livingLoading and livedLoading repeat the same words without a number, so a label can be shown
 * before a count is known. The $10 in minimumCharge is fixed text, so a different minimum means
 * editing the string. Words such as hoe'tst contain an apostrophe, hence the double-quoted
 * strings; the bike quotation contains both kinds of quote mark and therefore escapes the
 * apostrophe in dy'tst.
 */
export const screens: Translation['screens'] = {
  dashboard: {
    welcome: 'Wolkom by Velkaro',
    pullToRefresh: 'Lûk nei ûnderen om de hieren te ferfarskjen',
    scanQR: 'Scan in QR-koade om te begjinnen',
    loadingMore: 'Der wurdt mear laden...',
    living: 'Aktyf ({{count}})',
    lived: 'Klear ({{count}})',
    livingLoading: 'Aktyf',
    livedLoading: 'Klear',
    nothingHereYet: 'Hjir is noch neat — begjin dyn folgjende hier!',
    loadingRentals: 'Hieren wurde laden...',
  },
  welcome: {
    subtitle: "Begjin mei ús koarte útlis en lear hoe'tst ús materiaal maklik hierst en brûkst.",
    kayak: {
      step1Title: 'Scan in QR-koade',
      step1Description: 'Scan in QR-koade foar de prizen en folgje de stappen om te hieren.',
      step2Title: 'Peddelje en wille hawwe!',
      step2Description:
        'By elke hier hearre swimfesten, in peddel en in kajak. Alles watst nedich hast foar in moaie dei op it wetter.',
      step3Title: 'Ynleverje en fierder',
      step3Description:
        'Beëinigje de hier yn de app en folgje de koarte, maklike ynstruksjes om dyn kajak yn te leverjen. It wetter op gean is noch nea sa maklik west!',
    },
    bike: {
      step1Title: 'Scan in QR-koade',
      step1Description: "Scan de QR-koade op de fyts foar de prizen en hoe'tst hierst.",
      step2Title: 'Fytse en wille hawwe!',
      step2Description:
        '"Stap gewoan op in fyts en meitsje in rûntsje de dyk del, sûnder oan wat oars te tinken as de rit dy\'tst makkest." - A.C.D.',
      step3Title: 'Ynleverje by elk stasjon',
      step3Description:
        'Beëinigje de hier yn de app by in stasjon en folgje de ynstruksjes om ôf te sluten. Do bist no in kenner fan dielfytsen.',
    },
    door: {
      step1Title: 'Scan in QR-koade',
      step1Description: "Scan in QR-koade foar de prizen en hoe'tst begjinst te spyljen.",
      step2Title: 'In protte wille!',
      step2Description:
        'Gerspullen binne in moaie manier foar de hiele famylje om wille te hawwen. Fan in freonlik potsje oant echte kompetysje.',
      step3Title: 'Lis alles werom yn it kluske',
      step3Description:
        'Beëinigje de hier yn de app en folgje de ynstruksjes om alles werom te lizzen yn it kluske. Maklik hiere, einleaze wille!',
    },
  },
  profile: {
    paymentOptions: 'Betelopsjes',
    memberships: 'Lidmaatskippen',
    reportProblem: 'Probleem melde',
    legal: 'Juridysk',
    logOut: 'Ofmelde',
    logOutTitle: 'Ofmelde',
    logOutMessage: 'Wolst dy wis ôfmelde?',
    minimumCharge: 'Minimaal $10 per kredytkaartbetelling',
  },
  auth: {
    signUp: {
      phoneValidationError: 'Fier in jildich telefoannûmer yn',
      insertPhone: 'Fier telefoannûmer yn',
      continueSMS: 'Trochgean mei SMS',
      continueApple: 'Trochgean mei Apple',
      continueGoogle: 'Trochgean mei Google',
      termsAndPrivacy:
        'Troch fierder te gean, giest akkoard mei ús Tsjinstbetingsten en Privacybelied.',
    },
    signIn: {
      insertPhone: 'Fier telefoannûmer yn',
    },
    verifySMS: {
      title: 'Ferifiearje dyn telefoannûmer',
      description: 'Wy hawwe in ferifikaasjekoade stjoerd nei {{phone}}',
      resend: 'Koade opnij stjoere',
      continue: 'Trochgean',
    },
    signUpInfo: {
      firstName: 'Foarnamme',
      firstNamePlaceholder: 'Fier dyn foarnamme yn',
      lastName: 'Efternamme',
      lastNamePlaceholder: 'Fier dyn efternamme yn',
      emailAddress: 'E-mailadres',
      emailPlaceholder: 'Fier dyn e-mailadres yn',
      continue: 'Trochgean',
    },
  },
};
