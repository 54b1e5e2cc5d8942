/*
 * Provides the Cebuano text for the dashboard, tutorial, profile and sign-in screens as one
 * constant tree. A screen reads its string by key path, and the values that change at run time, a
 * rental count and a phone number, are marked inside the text. The annotation ties the tree to the
 * `screens` part of the shared schema, so a mismatch in key names or nesting shows up when
 * compiling rather than on a user's screen.
 */
import type { Translation } from '../schema';

/**
 * Familiar English terms such as rental, QR code, locker and app stay in English within the
 * Cebuano sentences, so a new string should follow the same mix. The word beside {{count}} does
 * not change with the number: 1 gives "Aktibo (1)" and 5 gives "Aktibo (5)". {{phone}} closes the
 * sentence in `verifySMS.description`, so the number appears exactly as it is supplied. `logOut`
 * and `logOutTitle` are worded differently here, which is why they need separate keys even where
 * another language repeats one text. `insertPhone` likewise exists under both `signUp` and
 * `signIn`, and editing one leaves the other unchanged.
 */
export const screens: Translation['screens'] = {
  dashboard: {
    welcome: 'Welcome sa Velkaro',
    pullToRefresh: 'Birahi paubos aron i-refresh ang mga rental',
    scanQR: 'Pag-scan og QR code aron magsugod',
    loadingMore: 'Nag-load pa og dugang...',
    living: 'Aktibo ({{count}})',
    lived: 'Nahuman ({{count}})',
    livingLoading: 'Aktibo',
    livedLoading: 'Nahuman',
    nothingHereYet: 'Wala pay sulod dinhi — sugdi ang imong sunod nga rental!',
    loadingRentals: 'Nag-load sa mga rental...',
  },
  welcome: {
    subtitle:
      'Pagsugod sa among mubo nga giya aron makat-on og abang ug gamit sa among equipment nga walay kahago.',
    kayak: {
      step1Title: 'Pag-scan og QR code',
      step1Description:
        'Pag-scan og QR code para sa presyo ug sunda ang matag lakang sa pag-abang.',
      step2Title: 'Pagbugsay ug paglingaw!',
      step2Description:
        'Ang matag rental naglakip sa mga life jacket, bugsay ug kayak. Tanan nga imong gikinahanglan para sa malingawong adlaw sa tubig.',
      step3Title: 'Iuli ug padayon sa imong lakaw',
      step3Description:
        'Taposa ang rental sa app ug sunda ang mubo ug sayon nga mga lakang sa pag-uli sa imong kayak. Ang paggawas sa tubig wala pa gayod masukad mahimong ingon niini kasayon!',
    },
    bike: {
      step1Title: 'Pag-scan og QR code',
      step1Description: 'Pag-scan og QR code sa bisikleta para sa presyo ug kon unsaon pag-abang.',
      step2Title: 'Pagbisikleta ug paglingaw!',
      step2Description:
        '"Sakay lang og bisikleta ug suroy sa dalan, nga walay laing gihunahuna kondili ang biyahe nga imong gihimo." — A.C.D.',
      step3Title: 'Iuli sa bisan asang estasyon',
      step3Description:
        'Taposa ang rental sa app diha sa estasyon ug sunda ang mga lakang sa pag-lock. Eksperto na ka karon sa bike share.',
    },
    door: {
      step1Title: 'Pag-scan og QR code',
      step1Description: 'Pag-scan og QR code para sa presyo ug kon unsaon pagsugod og dula.',
      step2Title: 'Paglingaw!',
      step2Description:
        'Maayong paagi ang mga dula sa sagbotan aron malingaw ang tibuok pamilya. Gikan sa mahigalaong duwa hangtod sa kompetisyon.',
      step3Title: 'Iuli ang tanang sulod ngadto sa locker',
      step3Description:
        'Taposa ang rental sa app ug sunda ang mga lakang sa pag-uli sa tanang sulod ngadto sa locker. Sayon nga rental, walay kataposang kalingawan!',
    },
  },
  profile: {
    paymentOptions: 'Mga paagi sa pagbayad',
    memberships: 'Mga membership',
    reportProblem: 'I-report ang problema',
    legal: 'Legal',
    logOut: 'Pag-log out',
    logOutTitle: 'Mag-log out',
    logOutMessage: 'Sigurado ka bang gusto kang mag-log out?',
    minimumCharge: 'Labing menos $10 matag singil sa credit card',
  },
  auth: {
    signUp: {
      phoneValidationError: 'Palihog isulod ang hustong numero sa telepono',
      insertPhone: 'Isulod ang numero sa telepono',
      continueSMS: 'Padayon gamit ang SMS',
      continueApple: 'Padayon gamit ang Apple',
      continueGoogle: 'Padayon gamit ang Google',
      termsAndPrivacy:
        'Sa pagpadayon, miuyon ka sa among Mga Termino sa Serbisyo ug Patakaran sa Pribasiya.',
    },
    signIn: {
      insertPhone: 'Isulod ang numero sa telepono',
    },
    verifySMS: {
      title: 'Kumpirmaha ang imong numero sa telepono',
      description: 'Nagpadala mi og verification code sa {{phone}}',
      resend: 'Ipadala pag-usab ang code',
      continue: 'Padayon',
    },
    signUpInfo: {
      firstName: 'Ngalan',
      firstNamePlaceholder: 'Isulod ang imong ngalan',
      lastName: 'Apelyido',
      lastNamePlaceholder: 'Isulod ang imong apelyido',
      emailAddress: 'Email Address',
      emailPlaceholder: 'Isulod ang imong email address',
      continue: 'Padayon',
    },
  },
};
