/*
 * Supplies the Serbian Cyrillic wording for the dashboard, onboarding guides, profile and
 * phone-based sign-up. It is static text addressed by key path; the running count and the phone
 * number are the only values a caller inserts. The guides are split by kind of equipment, and each
 * runs from scanning a code, through using the equipment, to returning it.
 */
import type { Translation } from '../schema';

/**
 * Grammar links several strings to words outside them. The tab labels "Активна" and "Завршена" are
 * neuter plural to agree with "изнајмљивања", so choosing another noun for rentals means changing
 * the endings in all four labels. {{count}} sits in parentheses, which avoids Serbian number
 * agreement: 1, 3 and 5 all fit "Активна ({{count}})" unchanged. The Latin brand names take a
 * hyphenated case ending, as in "Apple-ом". logOut and logOutTitle hold the same word but are
 * separate keys, one for the action and one for the heading above the confirmation question. The
 * quoted bike text keeps its double quotes inside a single-quoted string, so they need no
 * escaping.
 */
export const screens: Translation['screens'] = {
  dashboard: {
    welcome: 'Добро дошли у Velkaro',
    pullToRefresh: 'Повуците надоле да освежите изнајмљивања',
    scanQR: 'Скенирајте QR код да почнете',
    loadingMore: 'Учитавање...',
    living: 'Активна ({{count}})',
    lived: 'Завршена ({{count}})',
    livingLoading: 'Активна',
    livedLoading: 'Завршена',
    nothingHereYet: 'Овде још нема ничега — започните ново изнајмљивање!',
    loadingRentals: 'Учитавање изнајмљивања...',
  },
  welcome: {
    subtitle:
      'Научите да изнајмљујете бицикле, кајаке и другу опрему уз кратке и једноставне водиче.',
    kayak: {
      step1Title: 'Скенирајте QR код',
      step1Description:
        'Скенирајте QR код да видите цене и пратите упутства за изнајмљивање корак по корак.',
      step2Title: 'Веслајте и забавите се!',
      step2Description:
        'Свако изнајмљивање укључује прслуке за спасавање, весло и кајак. Све што вам треба за забаван дан на води.',
      step3Title: 'Вратите и наставите даље',
      step3Description:
        'Завршите изнајмљивање у апликацији и пратите кратка, једноставна упутства за враћање кајака. Излазак на воду никад није био лакши!',
    },
    bike: {
      step1Title: 'Скенирајте QR код',
      step1Description: 'Скенирајте QR код на бициклу да видите цене и како да изнајмите.',
      step2Title: 'Возите и забавите се!',
      step2Description:
        '"Само седните на бицикл и провозајте се путем, не мислећи ни на шта осим на вожњу пред собом." - A.C.D.',
      step3Title: 'Вратите на било којој станици',
      step3Description:
        'Завршите изнајмљивање у апликацији на станици и пратите упутства за закључавање. Сада сте стручњак за јавне бицикле.',
    },
    door: {
      step1Title: 'Скенирајте QR код',
      step1Description: 'Скенирајте QR код да видите цене и како да почнете игру.',
      step2Title: 'Уживајте!',
      step2Description:
        'Игре на травњаку су одлична забава за целу породицу. Од пријатељске партије до правог такмичења.',
      step3Title: 'Вратите све у ормарић',
      step3Description:
        'Завршите изнајмљивање у апликацији и пратите упутства да све вратите у ормарић. Лако изнајмљивање, бескрајна забава!',
    },
  },
  profile: {
    paymentOptions: 'Начини плаћања',
    memberships: 'Чланства',
    reportProblem: 'Пријавите проблем',
    legal: 'Правне информације',
    logOut: 'Одјава',
    logOutTitle: 'Одјава',
    logOutMessage: 'Да ли сте сигурни да желите да се одјавите?',
    minimumCharge: 'Најмање 5 € по плаћању картицом',
  },
  auth: {
    signUp: {
      phoneValidationError: 'Унесите важећи број телефона',
      insertPhone: 'Унесите број телефона',
      continueSMS: 'Наставите SMS-ом',
      continueApple: 'Наставите са Apple-ом',
      continueGoogle: 'Наставите са Google-ом',
      termsAndPrivacy: 'Ако наставите, прихватате наше Услове коришћења и Политику приватности.',
    },
    signIn: {
      insertPhone: 'Унесите број телефона',
    },
    verifySMS: {
      title: 'Потврдите број телефона',
      description: 'Послали смо код за потврду на {{phone}}',
      resend: 'Поново пошаљи код',
      continue: 'Настави',
    },
    signUpInfo: {
      firstName: 'Име',
      firstNamePlaceholder: 'Унесите име',
      lastName: 'Презиме',
      lastNamePlaceholder: 'Унесите презиме',
      emailAddress: 'Имејл адреса',
      emailPlaceholder: 'Унесите имејл адресу',
      continue: 'Настави',
    },
  },
};
