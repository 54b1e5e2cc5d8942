/*
 * Contains the Marathi text, in Devanagari script, for the dashboard, the equipment guides, the
 * profile page and the phone-based account flow. The object is pure data: screens pick strings by
 * key path and fill in any double-brace tokens themselves or through their translation layer. Its
 * type comes from the shared schema, so structural mistakes surface at compile time, while wording
 * and token names need checking by eye. The type-only import has no effect at run time.
 */
import type { Translation } from '../schema';

/**
 * Rentals are called 'राइड' in the dashboard lists and in the closing step of each guide,
 * including the lawn games under door, so a change of term must cover all those places to stay
 * consistent. The kayak and bike step2Title texts are equal because the same phrase fits paddling
 * and pedalling; they remain separate keys. {{phone}} comes before the postposition 'वर', so the
 * number belongs inside the sentence, and a count of 3 makes lived read 'पूर्ण (3)'. logOut is the
 * short label, and logOutTitle adds the verb 'करा', so the two are not interchangeable.
 */
export const screens: Translation['screens'] = {
  dashboard: {
    welcome: 'Velkaro मध्ये स्वागत आहे',
    pullToRefresh: 'राइड अपडेट करण्यासाठी खाली ओढा',
    scanQR: 'सुरू करण्यासाठी QR कोड स्कॅन करा',
    loadingMore: 'आणखी लोड होत आहे...',
    living: 'सुरू ({{count}})',
    lived: 'पूर्ण ({{count}})',
    livingLoading: 'सुरू',
    livedLoading: 'पूर्ण',
    nothingHereYet: 'इथे अजून काहीही नाही — तुमची पुढची राइड सुरू करा!',
    loadingRentals: 'राइड लोड होत आहेत...',
  },
  welcome: {
    subtitle: 'आमचे साहित्य सहज भाड्याने घेणे आणि वापरणे शिकण्यासाठी आमच्या छोट्या मार्गदर्शकाने सुरुवात करा.',
    kayak: {
      step1Title: 'QR कोड स्कॅन करा',
      step1Description: 'दर पाहण्यासाठी QR कोड स्कॅन करा आणि भाड्याने घेण्यासाठी एकेक पायरी करा.',
      step2Title: 'पॅडल मारा आणि मजा करा!',
      step2Description:
        'प्रत्येक राइडमध्ये लाइफ जॅकेट, वल्हे आणि कयाक मिळते. पाण्यावर मजेशीर दिवस घालवण्यासाठी लागणारे सर्व काही.',
      step3Title: 'परत करा आणि पुढे निघा',
      step3Description:
        'अॅपमध्ये राइड संपवा आणि कयाक परत करण्यासाठी छोट्या, सोप्या सूचना पाळा. पाण्यावर जाणे इतके सोपे कधीच नव्हते!',
    },
    bike: {
      step1Title: 'QR कोड स्कॅन करा',
      step1Description: 'दर आणि भाड्याने घेण्याची पद्धत पाहण्यासाठी सायकलवरील QR कोड स्कॅन करा.',
      step2Title: 'पॅडल मारा आणि मजा करा!',
      step2Description:
        '"फक्त सायकलवर बसा आणि रस्त्यावर फेरफटका मारा, तुम्ही करत असलेल्या प्रवासाशिवाय कशाचाही विचार न करता." — A.C.D.',
      step3Title: 'कोणत्याही स्टेशनवर परत करा',
      step3Description:
        'स्टेशनवर अॅपमध्ये राइड संपवा आणि लॉक करण्याच्या सूचना पाळा. आता तुम्ही सायकल शेअरिंगचे तज्ज्ञ आहात.',
    },
    door: {
      step1Title: 'QR कोड स्कॅन करा',
      step1Description: 'दर आणि खेळ कसा सुरू करायचा ते पाहण्यासाठी QR कोड स्कॅन करा.',
      step2Title: 'आनंद घ्या!',
      step2Description:
        'हिरवळीवरील खेळ हा संपूर्ण कुटुंबाने मजा करण्याचा उत्तम मार्ग आहे. मैत्रीपूर्ण सामन्यापासून चुरशीच्या स्पर्धेपर्यंत.',
      step3Title: 'सर्व वस्तू लॉकरमध्ये परत ठेवा',
      step3Description:
        'अॅपमध्ये राइड संपवा आणि सर्व वस्तू लॉकरमध्ये परत ठेवण्यासाठी सूचना पाळा. सोपे भाडे, न संपणारी मजा!',
    },
  },
  profile: {
    paymentOptions: 'पेमेंटचे पर्याय',
    memberships: 'सदस्यत्वे',
    reportProblem: 'समस्या कळवा',
    legal: 'कायदेशीर',
    logOut: 'लॉग आउट',
    logOutTitle: 'लॉग आउट करा',
    logOutMessage: 'तुम्हाला नक्की लॉग आउट करायचे आहे का?',
    minimumCharge: 'प्रत्येक क्रेडिट कार्ड पेमेंटसाठी किमान $10',
  },
  auth: {
    signUp: {
      phoneValidationError: 'कृपया वैध फोन नंबर टाका',
      insertPhone: 'फोन नंबर टाका',
      continueSMS: 'SMS ने पुढे जा',
      continueApple: 'Apple ने पुढे जा',
      continueGoogle: 'Google ने पुढे जा',
      termsAndPrivacy: 'पुढे गेल्याने तुम्ही आमच्या सेवा अटी आणि गोपनीयता धोरणाला सहमती देता.',
    },
    signIn: {
      insertPhone: 'फोन नंबर टाका',
    },
    verifySMS: {
      title: 'तुमच्या फोन नंबरची पडताळणी करा',
      description: 'आम्ही {{phone}} वर पडताळणी कोड पाठवला आहे',
      resend: 'कोड पुन्हा पाठवा',
      continue: 'पुढे जा',
    },
    signUpInfo: {
      firstName: 'नाव',
      firstNamePlaceholder: 'तुमचे नाव टाका',
      lastName: 'आडनाव',
      lastNamePlaceholder: 'तुमचे आडनाव टाका',
      emailAddress: 'ईमेल पत्ता',
      emailPlaceholder: 'तुमचा ईमेल पत्ता टाका',
      continue: 'पुढे जा',
    },
  },
};
