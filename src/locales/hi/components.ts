/*
 * Supplies the Hindi wording for the rental app's shared interface parts, as opposed to whole
 * screens: permission prompts, navigation, buttons, the camera scanner, rental cards and receipts,
 * damage reports, update prompts and the map. The object is static data checked against the
 * schema's 'components' section, and each part reads its own branch by key. Some wording recurs in
 * several branches, such as the retry, cancel and camera-permission texts, and these are
 * independent copies, so a change of wording has to be repeated wherever it should apply. Run-time
 * values enter through double-brace slots.
 */
import type { Translation } from '../schema';

/**
 * Amounts are written as a dollar sign followed by a slot, so amount 5 gives '$5'. These strings
 * must stay in ordinary quotes: in a backtick template, ${{amount}} would be evaluated as
 * JavaScript. memberPerks and freeHours end in a space so they can be joined; with hours 2 they
 * give 'सदस्यों के लाभ के साथ: 2 घंटे मुफ़्त। '. distanceTraveled has its unit in the text, so
 * distance must be given in kilometres. confirmSubscribeAndRent quotes the label in
 * rental.start.rentandsuscribe, so change both together. Quoted words in the permission steps name
 * settings entries the user has to find.
 */
export const components: Translation['components'] = {
  permissions: {
    location: {
      title: 'लोकेशन की अनुमति चाहिए',
      description: 'रेंटल जारी रखने के लिए, कृपया अपने फ़ोन की सेटिंग में Velkaro VEXO को लोकेशन की अनुमति दें।',
      openSettings: 'सेटिंग खोलें',
      androidStep1: "ऐप सेटिंग में 'अनुमतियाँ' पर टैप करें",
      androidStep2: "'जगह की जानकारी' चुनें",
      androidStep3: "'हमेशा के लिए अनुमति दें' चुनें",
      deniedTitle: 'लोकेशन की अनुमति नहीं मिली',
      deniedDescription: '{{device}} का रेंटल जारी रखने के लिए, कृपया सेटिंग में लोकेशन की अनुमति दें।',
      blockedTitle: 'लोकेशन की अनुमति ब्लॉक है',
      blockedDescription:
        'लोकेशन की अनुमति ब्लॉक है। जारी रखने के लिए, कृपया अपने फ़ोन की सेटिंग में इसकी अनुमति दें।',
      limitedTitle: 'लोकेशन की सीमित अनुमति',
      limitedDescription:
        "हमें पूरे रेंटल के दौरान लोकेशन की अनुमति चाहिए। कृपया 'हमेशा' या 'हर समय अनुमति दें' चुनें।",
      allow: 'अनुमति दें',
      tryAgain: 'फिर से कोशिश करें',
      updateSettings: 'सेटिंग बदलें',
      continueWithLimited: 'सीमित अनुमति के साथ जारी रखें',
      iosStep1: 'सेटिंग ऐप खोलें',
      iosStep2: "'Velkaro VEXO' चुनें",
      iosStep3: "'स्थान' पर जाएँ और 'हमेशा' चुनें",
      androidBackgroundInstructions:
        "ऐप के बैकग्राउंड में होने पर भी आपकी यात्रा ट्रैक हो, इसके लिए 'हमेशा के लिए अनुमति दें' चुनें।",
    },
  },
  rentalCard: {
    endRental: 'रेंटल समाप्त करें',
  },
  bottomNav: {
    scan: 'स्कैन',
    home: 'होम',
    map: 'मैप',
    account: 'खाता',
  },
  auth: {
    signIn: {
      insertPhone: 'फ़ोन नंबर दर्ज करें',
      smsCodeSent: 'कृपया वह SMS कोड दर्ज करें जो हमने आपके मोबाइल पर भेजा है',
      smsCodeReSendIn: 'SMS कोड फिर से भेजें',
      smsCodeReSend: 'SMS कोड फिर से भेजें',
      email: 'ईमेल',
      password: 'पासवर्ड',
      confirmPassword: 'पासवर्ड की पुष्टि करें',
      signUp: 'साइन अप करें',
      alreadyHaveAccount: 'पहले से खाता है?',
      login: 'लॉग इन करें',
    },
  },
  button: {
    cancel: 'रद्द करें',
    continueSMS: 'SMS से जारी रखें',
    goBack: 'वापस जाएँ',
    rateAndFinish: 'रेटिंग दें और पूरा करें',
    purchase: 'खरीदें',
    learnMore: 'और जानें',
    buyNow: 'अभी खरीदें',
    continue: 'जारी रखें',
    continueApple: 'Apple से जारी रखें',
    continueGoogle: 'Google से जारी रखें',
  },
  bottomHeader: {
    back: 'वापस',
    close: 'बंद करें',
  },
  cameraScanner: {
    lastRentalNotCharged: 'आपके पिछले रेंटल का शुल्क नहीं लिया गया',
    closed: 'बंद है',
    systemInHibernation: 'सिस्टम अभी हाइबरनेशन मोड में है।',
    requestingPermission: 'कैमरे की अनुमति माँगी जा रही है...',
    processingCode: 'कोड की जाँच हो रही है...',
    cameraAccessRequired: 'कैमरे की अनुमति ज़रूरी है',
    cameraAccessDescription: 'फ़ोटो या वीडियो लेने के लिए ऐप को आपके कैमरे की अनुमति चाहिए।',
    cameraAccessDisabled: 'कैमरे की अनुमति बंद कर दी गई है। जारी रखने के लिए, कृपया इसे सेटिंग में चालू करें।',
    openSettings: 'सेटिंग खोलें',
    allowCameraAccess: 'कैमरे की अनुमति दें',
    scanNewKayak: 'नया कयाक स्कैन करें',
  },
  rentalDetailsLayout: {
    endingRental: 'रेंटल समाप्त हो रहा है',
    retry: 'फिर से कोशिश करें',
    cancel: 'रद्द करें',
    noDamage: 'कोई क्षति नहीं',
    reportDamage: 'क्षति की रिपोर्ट करें',
    continue: 'जारी रखें',
  },
  rental: {
    start: {
      rentandsuscribe: 'किराए पर लें और सदस्य बनें',
      rent: 'किराए पर लें',
    },
    card: {
      active: 'चालू',
      completed: 'पूरा हुआ',
      duration: 'अवधि:',
      startTime: 'शुरू होने का समय:',
      endTime: 'समाप्त होने का समय:',
    },
    rating: {
      success: 'रेटिंग अपडेट हो गई',
      error: 'रेटिंग अपडेट नहीं हो सकी',
      rateAndFinish: 'रेटिंग दें और पूरा करें',
    },
    receipt: {
      thankYou: 'धन्यवाद!',
      activity: 'गतिविधि:',
      duration: 'अवधि:',
      usageSubtotal: 'उपयोग शुल्क:',
      tax: 'टैक्स:',
      voucher: 'वाउचर:',
      rate: 'दर:',
      MembershipDiscount: 'सदस्यता:',
      totalAmount: 'कुल राशि:',
      startDate: 'शुरू होने की तारीख:',
      endDate: 'समाप्त होने की तारीख:',
      membershipPromo: {
        couldSave: 'आप ${{amount}} बचा सकते थे',
        memberPerks: 'सदस्यों के लाभ के साथ: ',
        freeHours: '{{hours}} घंटे मुफ़्त। ',
        learnMore: 'और जानें',
        bonusCredit: 'बोनस गेस्ट पास शामिल है',
        lastChance: 'इस रेंटल पर ${{amount}} की छूट पाने का आखिरी मौका',
        applyTowards: 'इस रेंटल की राशि को 1 साल की सदस्यता की कीमत में से घटाएँ',
        purchaseConfirmed: 'सदस्यता खरीद ली गई। आपने ${{amount}} बचाए!',
        buyNow: '${{price}}/साल वाली सदस्यता अभी ${{discountedPrice}} में खरीदें',
      },
    },
    toast: {
      error: {
        unlocking: 'उपकरण अनलॉक नहीं हो सका',
        applyingVoucher: 'वाउचर लागू नहीं हो सका',
        ending: 'रेंटल समाप्त नहीं हो सका',
        uploadingPhoto: 'फ़ोटो अपलोड नहीं हो सकी',
      },
      success: {
        unlocked: 'उपकरण अनलॉक हो गया',
        voucherApplied: 'वाउचर लागू हो गया',
        voucherAppliedDesc: 'आपका वाउचर सफलतापूर्वक लागू हो गया',
        rentalEnded: 'रेंटल समाप्त हो गया',
      },
    },
  },
  membershipInfo: {
    loadingMemberships: 'सदस्यताएँ लोड हो रही हैं...',
    membership: 'सदस्यता:',
    or: 'या',
  },
  membershipInfoDisplay: {
    free2HoursGuestPass: '2 घंटे मुफ़्त + गेस्ट पास',
  },
  receiptHeader: {
    thankYouIconLabel: 'धन्यवाद',
  },
  voucher: {
    enterVoucherCode: 'यहाँ वाउचर या गिफ़्ट कोड दर्ज करें',
    apply: 'लागू करें',
  },
  damageReport: {
    toast: {
      endRental: {
        title: 'अगले उपयोगकर्ता को सुरक्षित रखने के लिए धन्यवाद',
        message: 'आपकी रिपोर्ट से हम इस कयाक को मरम्मत के लिए भेज पाते हैं।',
      },
      startRental: {
        title: 'क्षतिग्रस्त कयाक के लिए हमें खेद है',
        message: 'रिपोर्ट करने और अगले उपयोगकर्ता को सुरक्षित रखने के लिए धन्यवाद।',
      },
    },
    camera: {
      confirmButton: 'पुष्टि करें',
      retakeButton: 'फिर से लें',
      notePlaceholder: 'क्षति का विवरण दें...',
      instructionText: 'कयाक को पलटें और पूरे ढाँचे की फ़ोटो लें।',
      confirmationText: 'क्या फ़ोटो में पूरा ढाँचा दिख रहा है?',
      headerText: 'ढाँचे की जाँच करें',
    },
  },
  updatePrompt: {
    forceUpdate: {
      title: 'अपडेट ज़रूरी है',
      description:
        'Velkaro VEXO का उपयोग जारी रखने के लिए, कृपया नवीनतम वर्शन पर अपडेट करें और नई सुविधाओं और सुधारों का आनंद लें।',
    },
    recommendedUpdate: {
      title: 'अपडेट उपलब्ध है',
      description: 'नई सुविधाएँ और सुधार पाने के लिए अभी अपडेट करें। क्या आप आगे बढ़ना चाहेंगे?',
    },
    buttons: {
      updateNow: 'अभी अपडेट करें',
      notNow: 'अभी नहीं',
    },
  },
  rentalPhotoCapture: {
    requestingPermission: 'कैमरे की अनुमति माँगी जा रही है...',
    permissionRequired: 'फ़ोटो लेने के लिए कैमरे की अनुमति ज़रूरी है।',
    grantPermission: 'अनुमति दें',
    frameInstruction: 'पूरे कयाक और बंद लॉक को फ़्रेम के अंदर रखें।',
    proofText: 'यह फ़ोटो उपकरण की हालत के सबूत के तौर पर सहेजी जाएगी।',
    headerText: 'फ़ोटो लें',
    buttons: {
      confirm: 'पुष्टि करें',
      retake: 'फिर से लें',
    },
  },
  topHardwareMap: {
    currentLocation: 'मौजूदा लोकेशन',
    hardwareNumber: 'उपकरण #{{number}}',
    routeStart: '{{name}} शुरू',
    routeEnd: '{{name}} समाप्त',
    routeInfoTitle: 'रास्ते की जानकारी',
    distanceTraveled: 'तय की गई दूरी: {{distance}} किमी',
    defaultRouteName: 'रास्ता {{number}}',
  },
  hardware: {
    bluetoothRequired: 'ब्लूटूथ की अनुमति ज़रूरी है',
    bluetoothRequiredMessage:
      'इस रेंटल में उपकरण को अनलॉक करने के लिए ब्लूटूथ चाहिए। जारी रखने के लिए, कृपया अपने फ़ोन की सेटिंग में ब्लूटूथ की अनुमति दें।',
    goToSettings: 'सेटिंग में जाएँ',
    invalidPaymentMethod: 'भुगतान का तरीका अमान्य है',
    selectValidPaymentMethod: 'कृपया भुगतान का मान्य तरीका चुनें।',
    useDifferentCard: 'दूसरा कार्ड इस्तेमाल करें',
    selectPaymentMethod: 'भुगतान का तरीका चुनें',
    currentlyInUse: 'अभी उपयोग में है',
    membershipSelected: 'सदस्यता चुनी गई।',
    confirmSubscribeAndRent: "'किराए पर लें और सदस्य बनें' से पुष्टि करें।",
    failedToStartTracking:
      'लोकेशन ट्रैकिंग शुरू नहीं हो सकी। कृपया देखें कि लोकेशन सेवाएँ चालू हैं और फिर से कोशिश करें।',
  },
};
