import type { Translation } from '../schema';

export const components: Translation['components'] = {
  permissions: {
    location: {
      title: 'Απαιτείται πρόσβαση στην τοποθεσία',
      description:
        'Για να συνεχίσετε την ενοικίαση, επιτρέψτε στο Velkaro την πρόσβαση στην τοποθεσία από τις ρυθμίσεις της συσκευής.',
      openSettings: 'Άνοιγμα ρυθμίσεων',
      androidStep1: 'Πατήστε «Άδειες» στις ρυθμίσεις της εφαρμογής',
      androidStep2: 'Επιλέξτε «Τοποθεσία»',
      androidStep3: 'Επιλέξτε «Να επιτρέπεται πάντα»',
      deniedTitle: 'Η πρόσβαση στην τοποθεσία απορρίφθηκε',
      deniedDescription:
        'Για να συνεχίσετε την ενοικίαση ({{device}}), επιτρέψτε την πρόσβαση στην τοποθεσία από τις ρυθμίσεις.',
      blockedTitle: 'Η πρόσβαση στην τοποθεσία είναι αποκλεισμένη',
      blockedDescription:
        'Η πρόσβαση στην τοποθεσία είναι αποκλεισμένη. Επιτρέψτε τη στις ρυθμίσεις της συσκευής για να συνεχίσετε.',
      limitedTitle: 'Περιορισμένη πρόσβαση στην τοποθεσία',
      limitedDescription:
        'Χρειαζόμαστε πρόσβαση στην τοποθεσία σε όλη τη διάρκεια της ενοικίασης. Επιλέξτε «Πάντα» ή «Να επιτρέπεται πάντα».',
      allow: 'Να επιτρέπεται',
      tryAgain: 'Δοκιμάστε ξανά',
      updateSettings: 'Αλλαγή ρυθμίσεων',
      continueWithLimited: 'Συνέχεια με περιορισμένη πρόσβαση',
      iosStep1: 'Ανοίξτε την εφαρμογή «Ρυθμίσεις»',
      iosStep2: 'Επιλέξτε «Velkaro»',
      iosStep3: 'Επιλέξτε «Τοποθεσία» και μετά «Πάντα»',
      androidBackgroundInstructions:
        'Για να καταγράφεται η διαδρομή σας όταν η εφαρμογή είναι στο παρασκήνιο, επιλέξτε «Να επιτρέπεται πάντα».',
    },
  },
  rentalCard: {
    endRental: 'Λήξη ενοικίασης',
  },
  bottomNav: {
    scan: 'Σάρωση',
    home: 'Αρχική',
    map: 'Χάρτης',
    account: 'Λογαριασμός',
  },
  auth: {
    signIn: {
      insertPhone: 'Εισαγάγετε αριθμό τηλεφώνου',
      smsCodeSent: 'Εισαγάγετε τον κωδικό SMS που στείλαμε στο κινητό σας',
      smsCodeReSendIn: 'Αποστολή κωδικού SMS ξανά σε',
      smsCodeReSend: 'Αποστολή κωδικού SMS ξανά',
      email: 'Ηλ. ταχυδρομείο',
      password: 'Κωδικός πρόσβασης',
      confirmPassword: 'Επιβεβαίωση κωδικού',
      signUp: 'Εγγραφή',
      alreadyHaveAccount: 'Έχετε ήδη λογαριασμό;',
      login: 'Σύνδεση',
    },
  },
  button: {
    cancel: 'Ακύρωση',
    continueSMS: 'Συνέχεια με SMS',
    goBack: 'Πίσω',
    rateAndFinish: 'Αξιολόγηση και τέλος',
    purchase: 'Αγορά',
    learnMore: 'Μάθετε περισσότερα',
    buyNow: 'Αγορά τώρα',
    continue: 'Συνέχεια',
    continueApple: 'Συνέχεια με Apple',
    continueGoogle: 'Συνέχεια με Google',
  },
  bottomHeader: {
    back: 'Πίσω',
    close: 'Κλείσιμο',
  },
  cameraScanner: {
    lastRentalNotCharged: 'Η τελευταία σας ενοικίαση δεν χρεώθηκε',
    closed: 'Κλειστό',
    systemInHibernation: 'Το σύστημα δεν λειτουργεί αυτή την περίοδο.',
    requestingPermission: 'Ζητείται άδεια για την κάμερα...',
    processingCode: 'Επεξεργασία κωδικού...',
    cameraAccessRequired: 'Απαιτείται πρόσβαση στην κάμερα',
    cameraAccessDescription:
      'Η εφαρμογή χρειάζεται πρόσβαση στην κάμερα για να μπορείτε να τραβήξετε φωτογραφία ή βίντεο.',
    cameraAccessDisabled:
      'Η πρόσβαση στην κάμερα είναι απενεργοποιημένη. Ενεργοποιήστε τη στις ρυθμίσεις για να συνεχίσετε.',
    openSettings: 'Άνοιγμα ρυθμίσεων',
    allowCameraAccess: 'Να επιτρέπεται η κάμερα',
    scanNewKayak: 'Σαρώστε νέο καγιάκ',
  },
  rentalDetailsLayout: {
    endingRental: 'Λήξη ενοικίασης σε εξέλιξη',
    retry: 'Επανάληψη',
    cancel: 'Ακύρωση',
    noDamage: 'Καμία ζημιά',
    reportDamage: 'Αναφορά ζημιάς',
    continue: 'Συνέχεια',
  },
  rental: {
    start: {
      rentandsuscribe: 'Ενοικίαση και εγγραφή',
      rent: 'Ενοικίαση',
    },
    card: {
      active: 'Ενεργή',
      completed: 'Ολοκληρώθηκε',
      duration: 'Διάρκεια:',
      startTime: 'Ώρα έναρξης:',
      endTime: 'Ώρα λήξης:',
    },
    rating: {
      success: 'Η αξιολόγηση ενημερώθηκε',
      error: 'Η αξιολόγηση δεν ενημερώθηκε',
      rateAndFinish: 'Αξιολόγηση και τέλος',
    },
    receipt: {
      thankYou: 'Ευχαριστούμε!',
      activity: 'Δραστηριότητα:',
      duration: 'Διάρκεια:',
      usageSubtotal: 'Υποσύνολο χρήσης:',
      tax: 'Φόρος:',
      voucher: 'Κουπόνι:',
      rate: 'Τιμή:',
      MembershipDiscount: 'Συνδρομή:',
      totalAmount: 'Συνολικό ποσό:',
      startDate: 'Ημερομηνία έναρξης:',
      endDate: 'Ημερομηνία λήξης:',
      membershipPromo: {
        couldSave: 'Θα μπορούσατε να εξοικονομήσετε {{amount}}',
        memberPerks: 'με τα προνόμια μελών: ',
        freeHours: '{{hours}} ΔΩΡΕΑΝ ώρες. ',
        learnMore: 'Μάθετε περισσότερα',
        bonusCredit: 'Περιλαμβάνεται πάσο επισκέπτη',
        lastChance: 'Τελευταία ευκαιρία για ΕΚΠΤΩΣΗ {{amount}} σε αυτή την ενοικίαση',
        applyTowards: 'Συμψηφίστε το κόστος αυτής της ενοικίασης με ετήσια συνδρομή',
        purchaseConfirmed: 'Η συνδρομή αγοράστηκε. Εξοικονομήσατε {{amount}}!',
        buyNow: 'Αγοράστε τώρα τη συνδρομή των {{price}}/έτος με {{discountedPrice}}',
      },
    },
    toast: {
      error: {
        unlocking: 'Το ξεκλείδωμα απέτυχε',
        applyingVoucher: 'Σφάλμα κατά την εφαρμογή του κουπονιού',
        ending: 'Σφάλμα κατά τη λήξη της ενοικίασης',
        uploadingPhoto: 'Σφάλμα κατά τη μεταφόρτωση της φωτογραφίας',
      },
      success: {
        unlocked: 'Ο εξοπλισμός ξεκλειδώθηκε',
        voucherApplied: 'Το κουπόνι εφαρμόστηκε',
        voucherAppliedDesc: 'Το κουπόνι σας εφαρμόστηκε με επιτυχία',
        rentalEnded: 'Η ενοικίαση έληξε',
      },
    },
  },
  membershipInfo: {
    loadingMemberships: 'Φόρτωση συνδρομών...',
    membership: 'ΣΥΝΔΡΟΜΗ:',
    or: 'Ή',
  },
  membershipInfoDisplay: {
    free2HoursGuestPass: '2 ώρες δωρεάν + πάσο επισκέπτη',
  },
  receiptHeader: {
    thankYouIconLabel: 'Ευχαριστούμε',
  },
  voucher: {
    enterVoucherCode: 'Εισαγάγετε εδώ κωδικό κουπονιού ή δώρου',
    apply: 'Εφαρμογή',
  },
  damageReport: {
    toast: {
      endRental: {
        title: 'Ευχαριστούμε που προστατεύετε τον επόμενο χρήστη',
        message: 'Η αναφορά σας μάς βοηθά να στείλουμε αυτό το καγιάκ για συντήρηση.',
      },
      startRental: {
        title: 'Λυπούμαστε για το χαλασμένο καγιάκ',
        message: 'Ευχαριστούμε για την αναφορά και που προστατεύετε τον επόμενο ενοικιαστή.',
      },
    },
    camera: {
      confirmButton: 'Επιβεβαίωση',
      retakeButton: 'Λήψη ξανά',
      notePlaceholder: 'Περιγράψτε τη ζημιά...',
      instructionText: 'Γυρίστε ανάποδα το καγιάκ και φωτογραφίστε ολόκληρο το σκαρί.',
      confirmationText: 'Δείχνει η φωτογραφία ολόκληρο το σκαρί;',
      headerText: 'Ελέγξτε το σκαρί',
    },
  },
  updatePrompt: {
    forceUpdate: {
      title: 'Απαιτείται ενημέρωση',
      description:
        'Για να συνεχίσετε να χρησιμοποιείτε το Velkaro, ενημερώστε την εφαρμογή στην τελευταία έκδοση και απολαύστε τις νέες λειτουργίες και βελτιώσεις.',
    },
    recommendedUpdate: {
      title: 'Διαθέσιμη ενημέρωση',
      description:
        'Ενημερώστε τώρα την εφαρμογή για να αποκτήσετε τις νέες λειτουργίες και βελτιώσεις. Θέλετε να συνεχίσετε;',
    },
    buttons: {
      updateNow: 'Ενημέρωση τώρα',
      notNow: 'Όχι τώρα',
    },
  },
  rentalPhotoCapture: {
    requestingPermission: 'Ζητείται άδεια για την κάμερα...',
    permissionRequired: 'Απαιτείται άδεια για την κάμερα για να τραβήξετε φωτογραφία.',
    grantPermission: 'Παραχώρηση άδειας',
    frameInstruction:
      'Τοποθετήστε ολόκληρο το καγιάκ και την κλειδωμένη κλειδαριά μέσα στο πλαίσιο.',
    proofText: 'Η φωτογραφία θα αποθηκευτεί ως απόδειξη της κατάστασης του αντικειμένου.',
    headerText: 'Τραβήξτε φωτογραφία',
    buttons: {
      confirm: 'Επιβεβαίωση',
      retake: 'Λήψη ξανά',
    },
  },
  topHardwareMap: {
    currentLocation: 'Τρέχουσα τοποθεσία',
    hardwareNumber: 'Εξοπλισμός #{{number}}',
    routeStart: 'Έναρξη {{name}}',
    routeEnd: 'Λήξη {{name}}',
    routeInfoTitle: 'Πληροφορίες διαδρομής',
    distanceTraveled: 'Απόσταση που διανύθηκε: {{distance}} χλμ.',
    defaultRouteName: 'Διαδρομή {{number}}',
  },
  hardware: {
    bluetoothRequired: 'Απαιτείται άδεια για Bluetooth',
    bluetoothRequiredMessage:
      'Αυτή η ενοικίαση χρειάζεται Bluetooth για να ξεκλειδώσει ο εξοπλισμός. Ενεργοποιήστε τις άδειες Bluetooth στις ρυθμίσεις της συσκευής για να συνεχίσετε.',
    goToSettings: 'Μετάβαση στις ρυθμίσεις',
    invalidPaymentMethod: 'Μη έγκυρος τρόπος πληρωμής',
    selectValidPaymentMethod: 'Επιλέξτε έγκυρο τρόπο πληρωμής.',
    useDifferentCard: 'Χρήση άλλης κάρτας',
    selectPaymentMethod: 'Επιλογή τρόπου πληρωμής',
    currentlyInUse: 'Σε χρήση αυτή τη στιγμή',
    membershipSelected: 'Η συνδρομή επιλέχθηκε.',
    confirmSubscribeAndRent: 'Επιβεβαιώστε με «Ενοικίαση και εγγραφή».',
    failedToStartTracking:
      'Η παρακολούθηση τοποθεσίας δεν ξεκίνησε. Βεβαιωθείτε ότι οι υπηρεσίες τοποθεσίας είναι ενεργές και δοκιμάστε ξανά.',
  },
};
