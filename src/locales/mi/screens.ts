/*
 * Provides the Māori strings for the dashboard, the introductory guides, the profile page and the
 * account screens. All of it is static data in one object, typed by the screens section of the
 * shared schema, so the compiler checks the key structure but not the wording. The guides for
 * kayak, bike and door run parallel, with a title and a description for each of three steps, which
 * lets one layout serve whichever guide is chosen. Values known only at run time, such as a count
 * or a phone number, enter through named double-brace tokens.
 */
import type { Translation } from '../schema';

/**
 * Long vowels are written with macrons ('rīhi', 'Tāuru'), and a macron can change a word's
 * meaning, so the file must stay in UTF-8 and edits should keep them. The tokens {{count}} and
 * {{phone}} are names for the substitution step, not words to translate; with a count of 4, living
 * reads 'E haere ana (4)'. The door texts describe lawn games taken from and returned to a
 * cupboard, which the key alone does not reveal. insertPhone appears under both signUp and signIn
 * with equal text, so a wording change meant for both has to be made twice.
 */
export const screens: Translation['screens'] = {
  dashboard: {
    welcome: 'Nau mai ki Velkaro',
    pullToRefresh: 'Kumea iho kia whakahoutia ngā rīhi',
    scanQR: 'Matawaitia he waehere QR hei tīmata',
    loadingMore: 'E uta ana i ētahi atu...',
    living: 'E haere ana ({{count}})',
    lived: 'Kua oti ({{count}})',
    livingLoading: 'E haere ana',
    livedLoading: 'Kua oti',
    nothingHereYet: 'Kāore anō he mea i konei — tīmataria tō rīhi tuatahi!',
    loadingRentals: 'E uta ana i ngā rīhi...',
  },
  welcome: {
    subtitle:
      'Tīmata ki ā mātou akoranga poto kia ako ai koe ki te rīhi me te whakamahi māmā i ā mātou taputapu.',
    kayak: {
      step1Title: 'Matawaitia he waehere QR',
      step1Description:
        'Matawaitia he waehere QR kia kite i ngā utu, ka whai ai i ngā tohutohu rīhi, ia hipanga.',
      step2Title: 'Hoea, kia ngahau!',
      step2Description:
        'Kei roto i ia rīhi ngā kahu whakatere, te hoe me te waka kōreti. Ngā mea katoa e hiahiatia ana mō te rā ngahau i runga i te wai.',
      step3Title: 'Whakahokia, ka haere',
      step3Description:
        'Whakamutua te rīhi i te taupānga, ka whai ai i ngā tohutohu tere, māmā hei whakahoki i tō waka kōreti. Kātahi anō ka pēnei te māmā o te haere ki runga i te wai!',
    },
    bike: {
      step1Title: 'Matawaitia he waehere QR',
      step1Description:
        'Matawaitia he waehere QR i te pahikara kia kite i ngā utu me te tikanga rīhi.',
      step2Title: 'Ekengia, kia ngahau!',
      step2Description:
        '"Me eke noa i te pahikara, ka puta ki te haereere i te rori, me te kore e whakaaro ki tētahi mea atu, ko te haerenga anake." — A.C.D.',
      step3Title: 'Whakahokia ki tētahi teihana',
      step3Description:
        'Whakamutua te rīhi i te taupānga i tētahi teihana, ka whai ai i ngā tohutohu raka. He tohunga koe ināianei ki te tiri pahikara.',
    },
    door: {
      step1Title: 'Matawaitia he waehere QR',
      step1Description:
        'Matawaitia he waehere QR kia kite i ngā utu me te tikanga tīmata i te tākaro.',
      step2Title: 'Kia ngahau!',
      step2Description:
        'He huarahi pai ngā kēmu papa mauti kia ngahau ai te whānau katoa. Mai i te kēmu hoahoa ki te whakataetae.',
      step3Title: 'Whakahokia ngā mea katoa ki te kāpata',
      step3Description:
        'Whakamutua te rīhi i te taupānga, me te whai i ngā tohutohu hei whakahoki i ngā mea katoa ki te kāpata. He māmā te rīhi, he mutunga kore te ngahau!',
    },
  },
  profile: {
    paymentOptions: 'Kōwhiringa utu',
    memberships: 'Mematanga',
    reportProblem: 'Pūrongo raruraru',
    legal: 'Ture',
    logOut: 'Takiputa',
    logOutTitle: 'Takiputa',
    logOutMessage: 'Kei te tino hiahia koe ki te takiputa?',
    minimumCharge: '$10 te iti rawa mō ia utu kāri nama',
  },
  auth: {
    signUp: {
      phoneValidationError: 'Tēnā, tāurua he nama waea tika',
      insertPhone: 'Tāuru nama waea',
      continueSMS: 'Haere tonu mā te SMS',
      continueApple: 'Haere tonu mā Apple',
      continueGoogle: 'Haere tonu mā Google',
      termsAndPrivacy:
        'Mā te haere tonu, ka whakaae koe ki ā mātou Ture Ratonga me te Kaupapahere Tūmataiti.',
    },
    signIn: {
      insertPhone: 'Tāuru nama waea',
    },
    verifySMS: {
      title: 'Manatokona tō nama waea',
      description: 'Kua tukuna e mātou he waehere manatoko ki {{phone}}',
      resend: 'Tuku waehere anō',
      continue: 'Haere tonu',
    },
    signUpInfo: {
      firstName: 'Ingoa tuatahi',
      firstNamePlaceholder: 'Tāurua tō ingoa tuatahi',
      lastName: 'Ingoa whānau',
      lastNamePlaceholder: 'Tāurua tō ingoa whānau',
      emailAddress: 'Wāhitau īmēra',
      emailPlaceholder: 'Tāurua tō wāhitau īmēra',
      continue: 'Haere tonu',
    },
  },
};
