import type { Translation } from '../schema';

export const screens: Translation['screens'] = {
  dashboard: {
    welcome: 'Karibu Velkaro',
    pullToRefresh: 'Vuta chini ili uonyeshe upya ulivyokodi',
    scanQR: 'Changanua msimbo wa QR ili uanze',
    loadingMore: 'Inapakia zaidi...',
    living: 'Zinazoendelea ({{count}})',
    lived: 'Zilizokamilika ({{count}})',
    livingLoading: 'Zinazoendelea',
    livedLoading: 'Zilizokamilika',
    nothingHereYet: 'Bado hakuna kitu hapa - anza kukodi sasa!',
    loadingRentals: 'Inapakia ulivyokodi...',
  },
  welcome: {
    subtitle:
      'Anza na mwongozo wetu mfupi ujifunze jinsi ya kukodi na kutumia vifaa vyetu kwa urahisi.',
    kayak: {
      step1Title: 'Changanua msimbo wa QR',
      step1Description:
        'Changanua msimbo wa QR uone bei, kisha ufuate maelekezo ya kukodi hatua kwa hatua.',
      step2Title: 'Piga kasia na ufurahie!',
      step2Description:
        'Kila ukodishaji una jaketi za kuokolea, kasia na kayak. Kila kitu unachohitaji kwa siku ya kufurahisha majini.',
      step3Title: 'Rudisha na uendelee na safari',
      step3Description:
        'Maliza kukodi kwenye programu na ufuate maelekezo mafupi na rahisi ya kurudisha kayak yako. Kwenda majini hakujawahi kuwa rahisi hivi!',
    },
    bike: {
      step1Title: 'Changanua msimbo wa QR',
      step1Description: 'Changanua msimbo wa QR kwenye baiskeli uone bei na jinsi ya kukodi.',
      step2Title: 'Endesha na ufurahie!',
      step2Description:
        '"Panda tu baiskeli na uende matembezi barabarani, bila kufikiria chochote ila safari unayoifanya." — A.C.D.',
      step3Title: 'Rudisha kwenye kituo chochote',
      step3Description:
        'Maliza kukodi kwenye programu ukiwa kituoni na ufuate maelekezo ya kufunga. Sasa wewe ni mtaalamu wa baiskeli za pamoja.',
    },
    door: {
      step1Title: 'Changanua msimbo wa QR',
      step1Description: 'Changanua msimbo wa QR uone bei na jinsi ya kuanza kucheza.',
      step2Title: 'Furahia!',
      step2Description:
        'Michezo ya bustani ni njia nzuri ya familia nzima kufurahi pamoja. Kuanzia mechi ya kirafiki hadi mashindano.',
      step3Title: 'Rudisha kila kitu kabatini',
      step3Description:
        'Maliza kukodi kwenye programu ukifuata maelekezo ya kurudisha kila kitu kabatini. Kukodi rahisi, furaha isiyoisha!',
    },
  },
  profile: {
    paymentOptions: 'Chaguo za malipo',
    memberships: 'Uanachama',
    reportProblem: 'Ripoti tatizo',
    legal: 'Kisheria',
    logOut: 'Ondoka',
    logOutTitle: 'Ondoka',
    logOutMessage: 'Una uhakika unataka kuondoka?',
    minimumCharge: 'Kiwango cha chini ni $10 kwa kila malipo ya kadi',
  },
  auth: {
    signUp: {
      phoneValidationError: 'Tafadhali weka namba sahihi ya simu',
      insertPhone: 'Weka namba ya simu',
      continueSMS: 'Endelea kwa SMS',
      continueApple: 'Endelea kwa Apple',
      continueGoogle: 'Endelea kwa Google',
      termsAndPrivacy: 'Kwa kuendelea, unakubali Masharti yetu ya Huduma na Sera ya Faragha.',
    },
    signIn: {
      insertPhone: 'Weka namba ya simu',
    },
    verifySMS: {
      title: 'Thibitisha namba yako ya simu',
      description: 'Tumetuma msimbo wa uthibitisho kwa {{phone}}',
      resend: 'Tuma msimbo tena',
      continue: 'Endelea',
    },
    signUpInfo: {
      firstName: 'Jina la kwanza',
      firstNamePlaceholder: 'Weka jina lako la kwanza',
      lastName: 'Jina la ukoo',
      lastNamePlaceholder: 'Weka jina lako la ukoo',
      emailAddress: 'Barua pepe',
      emailPlaceholder: 'Weka barua pepe yako',
      continue: 'Endelea',
    },
  },
};
