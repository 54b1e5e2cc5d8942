import type { Translation } from '../schema';

export const screens: Translation['screens'] = {
  dashboard: {
    welcome: 'Maligayang pagdating sa Velkaro',
    pullToRefresh: 'Hilahin pababa para i-refresh ang mga pag-upa',
    scanQR: 'Mag-scan ng QR code para magsimula',
    loadingMore: 'Naglo-load pa...',
    living: 'Kasalukuyan ({{count}})',
    lived: 'Natapos ({{count}})',
    livingLoading: 'Kasalukuyan',
    livedLoading: 'Natapos',
    nothingHereYet: 'Wala pang laman dito — simulan ang susunod mong pag-upa!',
    loadingRentals: 'Naglo-load ang mga pag-upa...',
  },
  welcome: {
    subtitle:
      'Magsimula sa maikli naming gabay para matutunang umupa at gumamit ng kagamitan namin nang walang hirap.',
    kayak: {
      step1Title: 'Mag-scan ng QR code',
      step1Description:
        'Mag-scan ng QR code para makita ang presyo at sundin ang sunod-sunod na hakbang sa pag-upa.',
      step2Title: 'Sumagwan at magsaya!',
      step2Description:
        'Kasama sa bawat pag-upa ang mga life jacket, sagwan at kayak. Lahat ng kailangan mo para sa masayang araw sa tubig.',
      step3Title: 'Ibalik at tumuloy na',
      step3Description:
        'Tapusin ang pag-upa sa app at sundin ang mabilis at madaling hakbang para ibalik ang kayak mo. Ngayon lang naging ganito kadali ang lumabas sa tubig!',
    },
    bike: {
      step1Title: 'Mag-scan ng QR code',
      step1Description:
        'Mag-scan ng QR code sa bisikleta para makita ang presyo at kung paano umupa.',
      step2Title: 'Pumadyak at magsaya!',
      step2Description:
        '"Sumakay ka lang sa bisikleta at mamasyal sa daan, nang walang ibang iniisip kundi ang biyaheng ginagawa mo." — A.C.D.',
      step3Title: 'Ibalik sa kahit saang istasyon',
      step3Description:
        'Tapusin ang pag-upa sa app sa isang istasyon at sundin ang mga hakbang sa pagkakandado. Eksperto ka na sa bike share.',
    },
    door: {
      step1Title: 'Mag-scan ng QR code',
      step1Description:
        'Mag-scan ng QR code para makita ang presyo at kung paano magsimulang maglaro.',
      step2Title: 'Mag-enjoy!',
      step2Description:
        'Magandang paraan ang mga larong pandamuhan para magsaya ang buong pamilya. Mula sa palakaibigang laban hanggang sa totoong paligsahan.',
      step3Title: 'Ibalik ang lahat ng laman sa locker',
      step3Description:
        'Tapusin ang pag-upa sa app at sundin ang mga hakbang sa pagbabalik ng lahat ng laman sa locker. Madaling pag-upa, walang katapusang saya!',
    },
  },
  profile: {
    paymentOptions: 'Mga opsiyon sa pagbabayad',
    memberships: 'Mga membership',
    reportProblem: 'Mag-ulat ng problema',
    legal: 'Legal',
    logOut: 'Mag-log out',
    logOutTitle: 'Mag-log out',
    logOutMessage: 'Sigurado ka bang gusto mong mag-log out?',
    minimumCharge: 'Hindi bababa sa $10 kada singil sa credit card',
  },
  auth: {
    signUp: {
      phoneValidationError: 'Pakilagay ang wastong numero ng telepono',
      insertPhone: 'Ilagay ang numero ng telepono',
      continueSMS: 'Magpatuloy gamit ang SMS',
      continueApple: 'Magpatuloy gamit ang Apple',
      continueGoogle: 'Magpatuloy gamit ang Google',
      termsAndPrivacy:
        'Sa pagpapatuloy, sumasang-ayon ka sa aming Mga Tuntunin ng Serbisyo at Patakaran sa Privacy.',
    },
    signIn: {
      insertPhone: 'Ilagay ang numero ng telepono',
    },
    verifySMS: {
      title: 'I-verify ang numero ng telepono mo',
      description: 'Nagpadala kami ng verification code sa {{phone}}',
      resend: 'Ipadala ulit ang code',
      continue: 'Magpatuloy',
    },
    signUpInfo: {
      firstName: 'Pangalan',
      firstNamePlaceholder: 'Ilagay ang pangalan mo',
      lastName: 'Apelyido',
      lastNamePlaceholder: 'Ilagay ang apelyido mo',
      emailAddress: 'Email Address',
      emailPlaceholder: 'Ilagay ang email address mo',
      continue: 'Magpatuloy',
    },
  },
};
