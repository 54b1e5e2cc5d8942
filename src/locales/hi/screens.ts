/*
 * Gives the Hindi wording for the app's full screens: the rentals dashboard, welcome tutorials,
 * profile menu and account entry by phone, Apple or Google. It is constant data arranged by
 * screen, with the structure set by the schema and only the wording decided here. Several phrases,
 * among them the phone prompt and the three continue-with labels, also occur in the Hindi
 * components object. The two objects do not refer to each other, so shared phrases stay consistent
 * only if both are edited.
 */
import type { Translation } from '../schema';

/**
 * living and lived expect a count, while the Loading variants are complete without one; with count
 * 6, lived reads 'पूरे हुए (6)'. Showing living without filling its slot would put the raw braces
 * on screen, which is what the plain variants avoid. The double quotes and the initials in the
 * bike group's second step are part of the displayed quotation, and single-quote delimiters let
 * them stand unescaped. The tutorial groups share the same step 1 title but differ in its
 * description, so each description has to fit its own equipment.
 */
export const screens: Translation['screens'] = {
  dashboard: {
    welcome: 'Velkaro में आपका स्वागत है',
    pullToRefresh: 'रेंटल रीफ़्रेश करने के लिए नीचे खींचें',
    scanQR: 'शुरू करने के लिए QR स्कैन करें',
    loadingMore: 'और लोड हो रहा है...',
    living: 'चालू ({{count}})',
    lived: 'पूरे हुए ({{count}})',
    livingLoading: 'चालू',
    livedLoading: 'पूरे हुए',
    nothingHereYet: 'यहाँ अभी कुछ नहीं है — अपना अगला रेंटल शुरू करें!',
    loadingRentals: 'रेंटल लोड हो रहे हैं...',
  },
  welcome: {
    subtitle: 'हमारे छोटे ट्यूटोरियल से शुरुआत करें और जानें कि उपकरण आसानी से किराए पर लेकर उनका आनंद कैसे लें।',
    kayak: {
      step1Title: 'QR कोड स्कैन करें',
      step1Description:
        'कीमत देखने के लिए QR कोड स्कैन करें और किराए पर लेने के लिए निर्देशों का एक-एक कर पालन करें।',
      step2Title: 'पैडल मारें और मज़े करें!',
      step2Description:
        'हर रेंटल में लाइफ़ जैकेट, पैडल और कयाक शामिल हैं। पानी पर मज़ेदार दिन बिताने के लिए ज़रूरी हर चीज़।',
      step3Title: 'वापस करें और आगे बढ़ें',
      step3Description:
        'ऐप में रेंटल समाप्त करें और कयाक वापस करने के आसान निर्देशों का पालन करें। पानी पर निकलना इतना आसान कभी नहीं था!',
    },
    bike: {
      step1Title: 'QR कोड स्कैन करें',
      step1Description: 'कीमत और किराए पर लेने का तरीका जानने के लिए साइकिल पर लगा QR कोड स्कैन करें।',
      step2Title: 'पैडल मारें और मज़े करें!',
      step2Description:
        '"बस साइकिल पर चढ़ें और सड़क पर घूमने निकल पड़ें, मन में उस सफ़र के सिवा कुछ न हो जो आप कर रहे हैं।" — A.C.D.',
      step3Title: 'किसी भी स्टेशन पर वापस करें',
      step3Description:
        'स्टेशन पर पहुँचकर ऐप में रेंटल समाप्त करें और लॉक करने के निर्देशों का पालन करें। अब आप बाइक शेयरिंग के उस्ताद हैं।',
    },
    door: {
      step1Title: 'QR कोड स्कैन करें',
      step1Description: 'कीमत और खेलना शुरू करने का तरीका जानने के लिए QR कोड स्कैन करें।',
      step2Title: 'आनंद लें!',
      step2Description:
        'लॉन गेम पूरे परिवार के साथ मज़े करने का बढ़िया तरीका हैं। दोस्ताना मैच से लेकर कड़े मुकाबले तक।',
      step3Title: 'सारा सामान लॉकर में वापस रखें',
      step3Description:
        'ऐप में रेंटल समाप्त करें और सारा सामान लॉकर में वापस रखने के निर्देशों का पालन करें। आसान रेंटल, भरपूर मज़ा!',
    },
  },
  profile: {
    paymentOptions: 'भुगतान के विकल्प',
    memberships: 'सदस्यताएँ',
    reportProblem: 'समस्या की रिपोर्ट करें',
    legal: 'कानूनी जानकारी',
    logOut: 'लॉग आउट करें',
    logOutTitle: 'लॉग आउट करें',
    logOutMessage: 'क्या आप वाकई लॉग आउट करना चाहते हैं?',
    minimumCharge: 'क्रेडिट कार्ड से हर भुगतान कम से कम $10',
  },
  auth: {
    signUp: {
      phoneValidationError: 'कृपया मान्य फ़ोन नंबर दर्ज करें',
      insertPhone: 'फ़ोन नंबर दर्ज करें',
      continueSMS: 'SMS से जारी रखें',
      continueApple: 'Apple से जारी रखें',
      continueGoogle: 'Google से जारी रखें',
      termsAndPrivacy: 'जारी रखकर, आप हमारी सेवा की शर्तों और निजता नीति से सहमत होते हैं।',
    },
    signIn: {
      insertPhone: 'फ़ोन नंबर दर्ज करें',
    },
    verifySMS: {
      title: 'अपने फ़ोन नंबर की पुष्टि करें',
      description: 'हमने {{phone}} पर पुष्टि कोड भेजा है',
      resend: 'कोड फिर से भेजें',
      continue: 'जारी रखें',
    },
    signUpInfo: {
      firstName: 'नाम',
      firstNamePlaceholder: 'अपना नाम दर्ज करें',
      lastName: 'उपनाम',
      lastNamePlaceholder: 'अपना उपनाम दर्ज करें',
      emailAddress: 'ईमेल पता',
      emailPlaceholder: 'अपना ईमेल पता दर्ज करें',
      continue: 'जारी रखें',
    },
  },
};
