/*
 * Supplies the Albanian text for shared interface parts used during a rental, from permission
 * prompts and the camera scanner to receipts, damage reports, update prompts and the route map. It
 * is static data grouped by component, so a part reads its own branch and fills the named slots
 * with values such as an amount, a device or a distance. Some wording recurs across branches, for
 * example the cancel and retry labels, and each copy is independent. A few entries are sentence
 * fragments or step lists that make sense only when shown together and in key order.
 */
import type { Translation } from '../schema';

/**
 * Some strings depend on others or on their caller's values. confirmSubscribeAndRent quotes the
 * label in rental.start.rentandsuscribe word for word, so the two must change together. In
 * membershipPromo, memberPerks and freeHours end in a space so that a following fragment does not
 * run into them; with hours 2 the latter is "2 orë FALAS. ". distanceTraveled writes km itself, so
 * it needs a bare number already in kilometres. Quoted names in the permission steps point at
 * settings choices, and limitedDescription gives both 'Gjithmonë' and 'Lejo gjithmonë' to match
 * the iOS and Android steps. Keys are case-sensitive, including MembershipDiscount with its
 * capital.
 */
export const components: Translation['components'] = {
  permissions: {
    location: {
      title: 'Nevojitet qasje në vendndodhje',
      description:
        'Për të vazhduar qiranë, lejojeni Velkaro të ketë qasje në vendndodhje te cilësimet e pajisjes.',
      openSettings: 'Hap cilësimet',
      androidStep1: "Prekni 'Lejet' te cilësimet e aplikacionit",
      androidStep2: "Zgjidhni 'Vendndodhja'",
      androidStep3: "Zgjidhni 'Lejo gjithmonë'",
      deniedTitle: 'Qasja në vendndodhje u refuzua',
      deniedDescription:
        'Për të vazhduar qiranë ({{device}}), lejoni qasjen në vendndodhje te cilësimet.',
      blockedTitle: 'Qasja në vendndodhje është bllokuar',
      blockedDescription:
        'Qasja në vendndodhje është bllokuar. Lejojeni te cilësimet e pajisjes për të vazhduar.',
      limitedTitle: 'Qasje e kufizuar në vendndodhje',
      limitedDescription:
        "Na duhet qasja në vendndodhje gjatë gjithë qirasë. Ju lutemi zgjidhni 'Gjithmonë' ose 'Lejo gjithmonë'.",
      allow: 'Lejo',
      tryAgain: 'Provo përsëri',
      updateSettings: 'Ndrysho cilësimet',
      continueWithLimited: 'Vazhdo me qasje të kufizuar',
      iosStep1: 'Hapni aplikacionin Cilësimet',
      iosStep2: "Zgjidhni 'Velkaro'",
      iosStep3: "Zgjidhni 'Vendndodhja' dhe pastaj 'Gjithmonë'",
      androidBackgroundInstructions:
        "Për të regjistruar udhëtimin kur aplikacioni është në sfond, zgjidhni 'Lejo gjithmonë'.",
    },
  },
  rentalCard: {
    endRental: 'Përfundo qiranë',
  },
  bottomNav: {
    scan: 'Skano',
    home: 'Kreu',
    map: 'Harta',
    account: 'Llogaria',
  },
  auth: {
    signIn: {
      insertPhone: 'Shkruani numrin e telefonit',
      smsCodeSent: 'Ju lutemi shkruani kodin SMS që dërguam në celularin tuaj',
      smsCodeReSendIn: 'Dërgo përsëri kodin SMS',
      smsCodeReSend: 'Dërgo përsëri kodin SMS',
      email: 'Email-i',
      password: 'Fjalëkalimi',
      confirmPassword: 'Konfirmo fjalëkalimin',
      signUp: 'Regjistrohu',
      alreadyHaveAccount: 'Keni tashmë një llogari?',
      login: 'Hyr',
    },
  },
  button: {
    cancel: 'Anulo',
    continueSMS: 'Vazhdo me SMS',
    goBack: 'Kthehu',
    rateAndFinish: 'Vlerëso dhe përfundo',
    purchase: 'Bli',
    learnMore: 'Mëso më shumë',
    buyNow: 'Bli tani',
    continue: 'Vazhdo',
    continueApple: 'Vazhdo me Apple',
    continueGoogle: 'Vazhdo me Google',
  },
  bottomHeader: {
    back: 'Prapa',
    close: 'Mbyll',
  },
  cameraScanner: {
    lastRentalNotCharged: 'Për qiranë tuaj të fundit nuk u mor pagesë',
    closed: 'Mbyllur',
    systemInHibernation: 'Sistemi është aktualisht në gjumë dimëror.',
    requestingPermission: 'Po kërkohet leja për kamerën...',
    processingCode: 'Po përpunohet kodi...',
    cameraAccessRequired: 'Nevojitet qasje në kamerë',
    cameraAccessDescription:
      'Aplikacionit i duhet qasja në kamerë që të mund të bëni foto ose video.',
    cameraAccessDisabled:
      'Qasja në kamerë është çaktivizuar. Aktivizojeni te cilësimet për të vazhduar.',
    openSettings: 'Hap cilësimet',
    allowCameraAccess: 'Lejo qasjen në kamerë',
    scanNewKayak: 'Skano një kajak të ri',
  },
  rentalDetailsLayout: {
    endingRental: 'Po përfundon qiraja',
    retry: 'Provo përsëri',
    cancel: 'Anulo',
    noDamage: 'Pa dëmtime',
    reportDamage: 'Raporto dëmtim',
    continue: 'Vazhdo',
  },
  rental: {
    start: {
      rentandsuscribe: 'Merr me qira dhe abonohu',
      rent: 'Merr me qira',
    },
    card: {
      active: 'Aktive',
      completed: 'E përfunduar',
      duration: 'Kohëzgjatja:',
      startTime: 'Ora e fillimit:',
      endTime: 'Ora e përfundimit:',
    },
    rating: {
      success: 'Vlerësimi u përditësua me sukses',
      error: 'Vlerësimi nuk u përditësua',
      rateAndFinish: 'Vlerëso dhe përfundo',
    },
    receipt: {
      thankYou: 'Faleminderit!',
      activity: 'Aktiviteti:',
      duration: 'Kohëzgjatja:',
      usageSubtotal: 'Nëntotali i përdorimit:',
      tax: 'Taksa:',
      voucher: 'Kuponi:',
      rate: 'Tarifa:',
      MembershipDiscount: 'Abonimi:',
      totalAmount: 'Shuma totale:',
      startDate: 'Data e fillimit:',
      endDate: 'Data e përfundimit:',
      membershipPromo: {
        couldSave: 'Mund të kishit kursyer {{amount}}',
        memberPerks: 'me përfitimet e anëtarëve: ',
        freeHours: '{{hours}} orë FALAS. ',
        learnMore: 'Mëso më shumë',
        bonusCredit: 'Përfshihet leje për mysafir',
        lastChance: 'Mundësia e fundit për {{amount}} ZBRITJE në këtë qira',
        applyTowards: 'Llogariteni koston e kësaj qiraje për një abonim 1-vjeçar',
        purchaseConfirmed: 'Abonimi u ble. Kursyet {{amount}}!',
        buyNow: 'Blijeni tani abonimin prej {{price}}/vit për {{discountedPrice}}',
      },
    },
    toast: {
      error: {
        unlocking: 'Pajisja nuk u shkyç',
        applyingVoucher: 'Gabim gjatë përdorimit të kuponit',
        ending: 'Gabim gjatë përfundimit të qirasë',
        uploadingPhoto: 'Gabim gjatë ngarkimit të fotos',
      },
      success: {
        unlocked: 'Pajisja u shkyç',
        voucherApplied: 'Kuponi u përdor',
        voucherAppliedDesc: 'Kuponi juaj u përdor me sukses',
        rentalEnded: 'Qiraja përfundoi',
      },
    },
  },
  membershipInfo: {
    loadingMemberships: 'Po ngarkohen abonimet...',
    membership: 'ABONIMI:',
    or: 'OSE',
  },
  membershipInfoDisplay: {
    free2HoursGuestPass: '2 orë falas + leje për mysafir',
  },
  receiptHeader: {
    thankYouIconLabel: 'Faleminderit',
  },
  voucher: {
    enterVoucherCode: 'Shkruani këtu kodin e kuponit ose të dhuratës',
    apply: 'Përdor',
  },
  damageReport: {
    toast: {
      endRental: {
        title: 'Faleminderit që e mbani të sigurt përdoruesin e radhës',
        message: 'Raporti juaj na ndihmon ta çojmë këtë kajak në mirëmbajtje.',
      },
      startRental: {
        title: 'Na vjen keq për kajakun e dëmtuar',
        message: 'Faleminderit që raportuat dhe e mbani të sigurt qiramarrësin e radhës.',
      },
    },
    camera: {
      confirmButton: 'Konfirmo',
      retakeButton: 'Bëje përsëri',
      notePlaceholder: 'Përshkruani dëmtimin...',
      instructionText: 'Kthejeni kajakun përmbys dhe fotografoni të gjithë trupin.',
      confirmationText: 'A e tregon fotoja të gjithë trupin?',
      headerText: 'Kontrolloni trupin',
    },
  },
  updatePrompt: {
    forceUpdate: {
      title: 'Nevojitet përditësim',
      description:
        'Për të vazhduar të përdorni Velkaro, përditësojeni në versionin më të ri dhe shijoni veçoritë dhe përmirësimet më të reja.',
    },
    recommendedUpdate: {
      title: 'Ka përditësim',
      description:
        'Përditësojeni tani për veçoritë dhe përmirësimet më të reja. Dëshironi të vazhdoni?',
    },
    buttons: {
      updateNow: 'Përditëso tani',
      notNow: 'Jo tani',
    },
  },
  rentalPhotoCapture: {
    requestingPermission: 'Po kërkohet leja për kamerën...',
    permissionRequired: 'Për të bërë foto nevojitet leja për kamerën.',
    grantPermission: 'Jep lejen',
    frameInstruction: 'Vendoseni të gjithë kajakun dhe bravën e kyçur brenda kornizës.',
    proofText: 'Kjo foto do të ruhet si provë e gjendjes së sendit.',
    headerText: 'Bëj një foto',
    buttons: {
      confirm: 'Konfirmo',
      retake: 'Bëje përsëri',
    },
  },
  topHardwareMap: {
    currentLocation: 'Vendndodhja aktuale',
    hardwareNumber: 'Pajisja #{{number}}',
    routeStart: '{{name}} Fillimi',
    routeEnd: '{{name}} Fundi',
    routeInfoTitle: 'Informacion për rrugën',
    distanceTraveled: 'Distanca e përshkuar: {{distance}} km',
    defaultRouteName: 'Rruga {{number}}',
  },
  hardware: {
    bluetoothRequired: 'Nevojitet leja për Bluetooth',
    bluetoothRequiredMessage:
      'Kjo qira kërkon Bluetooth për të shkyçur pajisjen. Aktivizoni lejet për Bluetooth te cilësimet e pajisjes për të vazhduar.',
    goToSettings: 'Shko te cilësimet',
    invalidPaymentMethod: 'Mënyrë pagese e pavlefshme',
    selectValidPaymentMethod: 'Ju lutemi zgjidhni një mënyrë pagese të vlefshme.',
    useDifferentCard: 'Përdor një kartë tjetër',
    selectPaymentMethod: 'Zgjidh mënyrën e pagesës',
    currentlyInUse: 'Aktualisht në përdorim',
    membershipSelected: 'Abonimi u zgjodh.',
    confirmSubscribeAndRent: 'Konfirmojeni me Merr me qira dhe abonohu.',
    failedToStartTracking:
      'Ndjekja e vendndodhjes nuk filloi. Sigurohuni që shërbimet e vendndodhjes janë aktive dhe provoni përsëri.',
  },
};
