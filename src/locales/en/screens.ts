/**
 * Holds the English text for the dashboard, welcome tutorial, profile and sign-in screens. Under
 * welcome, kayak, bike and door repeat the same step1 to step3 title and description keys, so one
 * layout can render whichever group is picked; a new group needs all six. The dashboard tab labels
 * come in pairs: living and lived take {{count}}, so 3 gives "Living (3)", while livingLoading and
 * livedLoading have no number and suit the time before a count is known. The $10 in minimumCharge
 * is plain text, so editing it changes what users read and not what is charged.
 * verifySMS.description needs {{phone}}.
 */
export const screens = {
  dashboard: {
    welcome: 'Welcome to Velkaro',
    pullToRefresh: 'Pull down to refresh rentals',
    scanQR: 'Scan a QR code or view the map',
    loadingMore: 'Loading more...',
    living: 'Living ({{count}})',
    lived: 'Lived ({{count}})',
    livingLoading: 'Living',
    livedLoading: 'Lived',
    nothingHereYet: 'Nothing here yet. Scan a QR or open the map to find your next ride.',
    scanScreenMapHint: 'No QR code? View map',
    loadingRentals: 'Loading rentals...',
  },
  welcome: {
    subtitle:
      'Get started with our quick tutorials to learn how to rent and enjoy our equipment effortlessly.',
    kayak: {
      step1Title: 'Scan a QR Code',
      step1Description:
        'Scan a qr code for pricing and follow the step by step instructions to rent.',
      step2Title: 'Paddle and Have Fun!',
      step2Description:
        'Each rental includes life jackets, paddle and kayak. Everything you need to have a fun day out on the water.',
      step3Title: 'Return and Be on Your Way',
      step3Description:
        'End the rental in the app and follow the quick, easy instructions to return your kayak. Getting out on the water has never been easier!',
    },
    bike: {
      step1Title: 'Scan a QR Code',
      step1Description: 'Scan a qr code on the bike for pricing and how to get renting.',
      step2Title: 'Ride and Have Fun!',
      step2Description:
        '"Just mount a bicycle and go out for a spin down the road, without thought on anything but the ride you are taking." - A.C.D.',
      step3Title: 'Return at Any Station',
      step3Description:
        'End the rental in the app at a station and follow the instructions to lock up. You are now a bikeshare expert.',
    },
    door: {
      step1Title: 'Scan a QR Code',
      step1Description: 'Scan a qr code for pricing and how to get playing.',
      step2Title: 'Enjoy!',
      step2Description:
        'Lawn games are a great way to get the whole family having fun. From a friendly match to competitive play.',
      step3Title: 'Return All Contents to the Locker',
      step3Description:
        'End the rental in the app following the in app instructions to return all contents to the locker. Easy rentals, endless fun!',
    },
  },
  profile: {
    paymentOptions: 'Payment Options',
    memberships: 'Memberships',
    reportProblem: 'Report Problem',
    legal: 'Legal',
    logOut: 'Log out',
    logOutTitle: 'Log Out',
    logOutMessage: 'Are you sure you want to log out?',
    minimumCharge: 'Minimum $10 per Credit Card Charge',
  },
  auth: {
    signUp: {
      phoneValidationError: 'Please enter a valid phone number',
      insertPhone: 'Insert phone number',
      continueSMS: 'Continue with SMS',
      continueApple: 'Continue with Apple',
      continueGoogle: 'Continue with Google',
      termsAndPrivacy: 'By continuing, you agree to our Terms of Service and Privacy Policy.',
    },
    signIn: {
      insertPhone: 'Insert phone number',
    },
    verifySMS: {
      title: 'Verify your phone number',
      description: 'We sent a verification code to {{phone}}',
      resend: 'Resend Code',
      continue: 'Continue',
    },
    signUpInfo: {
      firstName: 'First Name',
      firstNamePlaceholder: 'Enter your first name',
      lastName: 'Last Name',
      lastNamePlaceholder: 'Enter your last name',
      emailAddress: 'Email Address',
      emailPlaceholder: 'Enter your email address',
      continue: 'Continue',
    },
  },
} as const;
