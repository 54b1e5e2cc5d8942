export const components = {
  permissions: {
    location: {
      title: 'Location Access Needed',
      description: 'To continue rental, allow location access for Velkaro in your device settings.',
      openSettings: 'Open Settings',
      androidStep1: "Tap 'Permissions' in app settings",
      androidStep2: "Select 'Location'",
      androidStep3: "Choose 'Allow all the time'",
      deniedTitle: 'Location Access Denied',
      deniedDescription:
        'To continue your {{device}} rental, please allow location access in your settings.',
      blockedTitle: 'Location Access Blocked',
      blockedDescription:
        'Location access is blocked. Please allow it in your device settings to continue.',
      limitedTitle: 'Limited Location Access',
      limitedDescription:
        "We need location access during your whole rental. Please choose 'Always' or 'Allow all the time'.",
      allow: 'Allow',
      tryAgain: 'Try Again',
      updateSettings: 'Update Settings',
      continueWithLimited: 'Continue with Limited Access',
      iosStep1: 'Open the Settings app',
      iosStep2: "Select 'Velkaro'",
      iosStep3: "Select 'Location' and choose 'Always'",
      androidBackgroundInstructions:
        "To track your trip while the app is in the background, choose 'Allow all the time'.",
    },
  },
  rentalCard: {
    endRental: 'End Rental',
  },
  bottomNav: {
    scan: 'Scan',
    home: 'Home',
    map: 'Map',
    account: 'Account',
  },
  auth: {
    signIn: {
      insertPhone: 'Insert phone number',
      smsCodeSent: 'Please, enter the SMS code we sent to your mobile',
      smsCodeReSendIn: 'Resend SMS code in',
      smsCodeReSend: 'Resend SMS Code',
      email: 'Email',
      password: 'Password',
      confirmPassword: 'Confirm Password',
      signUp: 'Sign Up',
      alreadyHaveAccount: 'Already have an account?',
      login: 'Log In',
    },
  },
  button: {
    cancel: 'Cancel',
    continueSMS: 'Continue with SMS',
    goBack: 'Go Back',
    rateAndFinish: 'Rate & Finish',
    purchase: 'Purchase',
    learnMore: 'Learn More',
    buyNow: 'Buy Now',
    continue: 'Continue',
    continueApple: 'Continue with Apple',
    continueGoogle: 'Continue with Google',
  },
  bottomHeader: {
    back: 'Back',
    close: 'Close',
  },
  cameraScanner: {
    unavailable: 'Unavailable',
    missingChildHardware: 'is not ready for rental at this time. Please try another unit.',
    scanNew: 'Scan a new',
    scanNewEquipment: 'Scan a new equipment',
    lastRentalNotCharged: 'Your last rental was not charged',
    closed: 'Closed',
    systemInHibernation: 'The system is currently in hibernation mode.',
    requestingPermission: 'Requesting camera permission...',
    processingCode: 'Processing code...',
    cameraAccessRequired: 'Camera Access Required',
    cameraAccessDescription:
      'The app needs access to your camera in order to allow you to take a photo or video.',
    cameraAccessDisabled:
      'Camera access has been disabled. Please enable it in Settings to continue.',
    openSettings: 'Open Settings',
    allowCameraAccess: 'Continue',
    scanNewKayak: 'Scan a new kayak',
  },
  rentalDetailsLayout: {
    endingRental: 'Ending Rental',
    retry: 'Retry',
    cancel: 'Cancel',
    noDamage: 'No Damage',
    reportDamage: 'Report Damage',
    continue: 'Continue',
  },
  rental: {
    start: {
      rentandsuscribe: 'Rent & Subscribe',
      rent: 'Rent',
    },
    card: {
      active: 'Active',
      completed: 'Completed',
      duration: 'Duration:',
      startTime: 'Start Time:',
      endTime: 'End Time:',
    },
    rating: {
      success: 'Rating updated successfully',
      error: 'Failed to update rating',
      rateAndFinish: 'Rate & Finish',
      rate: 'Rate',
    },
    receipt: {
      thankYou: 'Thank You!',
      activity: 'Activity:',
      duration: 'Duration:',
      usageSubtotal: 'Usage subtotal:',
      tax: 'Tax:',
      voucher: 'Voucher:',
      rate: 'Rate:',
      MembershipDiscount: 'Membership:',
      totalAmount: 'Total Amount:',
      startDate: 'Start Date:',
      endDate: 'End Date:',
      membershipPromo: {
        couldSave: 'You could have saved ${{amount}}',
        memberPerks: 'with member perks: ',
        freeHours: '{{hours}} FREE hours. ',
        learnMore: 'Learn More',
        bonusCredit: 'Bonus guest pass included',
        lastChance: 'Last chance to get ${{amount}} OFF this rental',
        applyTowards: 'Apply the cost of this rental towards a 1-year membership',
        purchaseConfirmed: 'Membership purchased. You saved ${{amount}}!',
        buyNow: 'Buy the ${{price}}/year membership now for ${{discountedPrice}}',
      },
    },
    toast: {
      error: {
        unlocking: 'Failed to unlock hardware',
        applyingVoucher: 'Error applying voucher',
        ending: 'Error ending rental',
        uploadingPhoto: 'Error uploading photo',
        membershipPaymentFailed: 'Membership Payment Failed',
        membershipPaymentFailedDesc:
          'Your payment could not be processed. Please update your payment method and try again.',
      },
      success: {
        unlocked: 'Hardware unlocked',
        voucherApplied: 'Voucher Applied',
        voucherAppliedDesc: 'Your voucher has been applied successfully',
        rentalEnded: 'Rental ended',
      },
    },
  },
  membershipInfo: {
    loadingMemberships: 'Loading memberships...',
    membership: 'MEMBERSHIP:',
    or: 'OR',
  },
  rateSelector: {
    chooseRate: 'Choose your rate',
    placeholder: 'Select a rate',
    selectRateRequired: 'Please select a rate before starting the rental',
  },
  membershipInfoDisplay: {
    free2HoursGuestPass: 'Free 2 Hours + Guest Pass',
  },
  receiptHeader: {
    thankYouIconLabel: 'Thank you',
  },
  voucher: {
    enterVoucherCode: 'Enter voucher or gift code here',
    apply: 'Apply',
  },
  damageReport: {
    toast: {
      endRental: {
        title: 'Thank You for Keeping the Next User Safe',
        message: 'Your report helps us put this kayak into maintenance.',
      },
      startRental: {
        title: "We're Sorry for the Damaged Kayak",
        message: 'Thanks for reporting and keeping the next renter safe.',
      },
    },
    camera: {
      confirmButton: 'Confirm',
      retakeButton: 'Retake',
      notePlaceholder: 'Describe the damage...',
      instructionText: 'Flip the kayak and capture the entire hull.',
      confirmationText: 'Does the photo show the entire hull?',
      headerText: 'Inspect the Hull',
    },
  },
  updatePrompt: {
    forceUpdate: {
      title: 'Update Required',
      description:
        'To keep using Velkaro, please update to the latest version and enjoy the latest features and improvements.',
    },
    recommendedUpdate: {
      title: 'Update Available',
      description:
        'Update now to access the latest features and improvements. Would you like to proceed?',
    },
    buttons: {
      updateNow: 'Update Now',
      notNow: 'Not Now',
    },
  },
  rentalPhotoCapture: {
    requestingPermission: 'Requesting camera permission...',
    permissionRequired: 'Camera permission is required to take a photo.',
    grantPermission: 'Continue',
    frameInstruction: 'Place the entire kayak and the locked lock inside the frame.',
    proofText: "This photo will be stored as proof of the item's condition.",
    headerText: 'Take a Photo',
    buttons: {
      confirm: 'Confirm',
      retake: 'Retake',
    },
  },
  topHardwareMap: {
    currentLocation: 'Current Location',
    hardwareNumber: 'Hardware #{{number}}',
    routeStart: '{{name}} Start',
    routeEnd: '{{name}} End',
    routeInfoTitle: 'Route Information',
    distanceTraveled: 'Distance traveled: {{distance}} km',
    defaultRouteName: 'Route {{number}}',
  },
  hardware: {
    bluetoothRequired: 'Bluetooth Permission Required',
    bluetoothRequiredMessage:
      'This rental requires Bluetooth to unlock the hardware. Please enable Bluetooth permissions in your device settings to continue.',
    goToSettings: 'Go to Settings',
    invalidPaymentMethod: 'Invalid Payment Method',
    selectValidPaymentMethod: 'Please select a valid payment method.',
    useDifferentCard: 'Use Different Card',
    selectPaymentMethod: 'Select Payment Method',
    currentlyInUse: 'Currently in Use',
    membershipSelected: 'Membership selected.',
    confirmSubscribeAndRent: 'Confirm with Subscribe and Rent.',
    failedToStartTracking:
      'Failed to start location tracking. Please ensure location services are enabled and try again.',
  },
  endRental: {
    toast: {
      error: {
        uploadingPhoto: 'Error uploading photo',
      },
    },
  },
} as const;
