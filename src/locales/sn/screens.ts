/*
 * Provides the Shona wording for the dashboard, onboarding guides, profile and authentication
 * screens as a single typed constant. Data flows one way: a screen looks up a string by its nested
 * key, replaces any slot and displays the result, and nothing here changes along the way. Kayak,
 * bike and door guides use identical step keys with different text, so choosing a guide swaps the
 * content without altering the structure.
 */
import type { Translation } from '../schema';

/**
 * Shona joins prefixes directly to the word that follows, and this shapes some strings. The
 * verification text ends in ku{{phone}} with no space, so the number attaches to the prefix, and
 * "kuVelkaro", "neSMS" and "neApple" are built the same way; inserting a space would split one
 * word into two. living and lived need {{count}}, for example "Zvapera (4)" for four finished
 * rentals, whereas livedLoading is plain "Zvapera". The $10 in minimumCharge is literal text
 * rather than a slot, so no formatting or conversion touches it. The phone prompt appears under
 * both signUp and signIn, and a change of wording has to be made in each.
 */
export const screens: Translation['screens'] = {
  dashboard: {
    welcome: 'Mauya kuVelkaro',
    pullToRefresh: 'Dhonzera pasi kuti uvandudze zvikumbiro',
    scanQR: 'Skena QR kuti utange',
    loadingMore: 'Zvimwe zviri kuuya...',
    living: 'Zvichiri kushanda ({{count}})',
    lived: 'Zvapera ({{count}})',
    livingLoading: 'Zvichiri kushanda',
    livedLoading: 'Zvapera',
    nothingHereYet: 'Hapasati pane chinhu pano — tanga chikumbiro chako chinotevera!',
    loadingRentals: 'Zvikumbiro zviri kuuya...',
  },
  welcome: {
    subtitle: 'Tanga negwara redu pfupi udzidze kukumbira nekushandisa midziyo yedu zviri nyore.',
    kayak: {
      step1Title: 'Skena kodhi ye QR',
      step1Description:
        'Skena kodhi ye QR kuti uone mitengo, wozotevera mirayiridzo yekukumbira danho nedanho.',
      step2Title: 'Kwasva unakidzwe!',
      step2Description:
        'Chikumbiro chimwe nechimwe chine mabhachi ekuponesa, gwasvo nekenu. Zvese zvaunoda pazuva rinonakidza pamvura.',
      step3Title: 'Dzosera woenderera nerwendo',
      step3Description:
        'Pedza chikumbiro muapp utevere mirayiridzo mipfupi iri nyore yekudzosera kenu yako. Kuenda pamvura hakuna kumbobvira kwaita nyore kudai!',
    },
    bike: {
      step1Title: 'Skena kodhi ye QR',
      step1Description: 'Skena kodhi ye QR iri pabhasikoro kuti uone mitengo nemakumbiriro.',
      step2Title: 'Chovha unakidzwe!',
      step2Description:
        '"Ingokwira bhasikoro ubude uende nemugwagwa, usingafunge nezvechimwe chinhu kunze kwerwendo rwauri kufamba." — A.C.D.',
      step3Title: 'Dzosera pachiteshi chipi zvacho',
      step3Description:
        'Pedza chikumbiro muapp uri pachiteshi utevere mirayiridzo yekukiya. Iye zvino wava nyanzvi yekugovana mabhasikoro.',
    },
    door: {
      step1Title: 'Skena kodhi ye QR',
      step1Description: 'Skena kodhi ye QR kuti uone mitengo nematangiro ekutamba.',
      step2Title: 'Nakidzwa!',
      step2Description:
        'Mitambo yepauswa inzira yakanaka yekuti mhuri yese inakidzwe. Kubva pamutambo weushamwari kusvika kumakwikwi.',
      step3Title: 'Dzosera zvese mukabati',
      step3Description:
        'Pedza chikumbiro muapp utevere mirayiridzo yekudzosera zvese mukabati. Kukumbira kuri nyore, mafaro asingaperi!',
    },
  },
  profile: {
    paymentOptions: 'Nzira dzekubhadhara',
    memberships: 'Nhengo',
    reportProblem: 'Taura dambudziko',
    legal: 'Zvemutemo',
    logOut: 'Buda',
    logOutTitle: 'Buda',
    logOutMessage: 'Une chokwadi here kuti unoda kubuda?',
    minimumCharge: 'Zvishoma $10 pakubhadhara kwese nekadhi',
  },
  auth: {
    signUp: {
      phoneValidationError: 'Ndapota isa nhamba yefoni yakanaka',
      insertPhone: 'Isa nhamba yefoni',
      continueSMS: 'Enderera mberi neSMS',
      continueApple: 'Enderera mberi neApple',
      continueGoogle: 'Enderera mberi neGoogle',
      termsAndPrivacy:
        'Nekuenderera mberi, unobvumirana neMitemo yedu yeSevhisi neMutemo weZvakavanzika.',
    },
    signIn: {
      insertPhone: 'Isa nhamba yefoni',
    },
    verifySMS: {
      title: 'Simbisa nhamba yako yefoni',
      description: 'Tatumira kodhi yekusimbisa ku{{phone}}',
      resend: 'Tumira kodhi zvakare',
      continue: 'Enderera mberi',
    },
    signUpInfo: {
      firstName: 'Zita rekutanga',
      firstNamePlaceholder: 'Isa zita rako rekutanga',
      lastName: 'Zita remhuri',
      lastNamePlaceholder: 'Isa zita rako remhuri',
      emailAddress: 'Kero yeemail',
      emailPlaceholder: 'Isa kero yako yeemail',
    },
  },
};
