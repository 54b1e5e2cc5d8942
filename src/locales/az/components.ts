/*
 * Holds the Azerbaijani wording for interface pieces such as permission prompts, buttons, the
 * scanner, rental cards, receipts, damage reports, update prompts and the map. The object is
 * grouped by the piece that shows the text, and callers reach a string through its key path. Some
 * wording is repeated under several groups, so "Qiymətləndir və bitir" sits in both button and
 * rental.rating, and editing one copy leaves the other as it was. A few messages also quote labels
 * that appear elsewhere, which ties their wording together.
 */
import type { Translation } from '../schema';

/**
 * In strings like '${{amount}} qənaət edə bilərdiniz' the dollar sign is literal and {{amount}} is
 * the slot, so 12 gives "$12 qənaət edə bilərdiniz". Keep these in ordinary quotes: inside
 * backticks, ${ would start a JavaScript expression. The trailing spaces in memberPerks and
 * freeHours belong to the values and separate them from text placed after them. distanceTraveled
 * has km fixed in its text, so the number passed must already be in kilometres.
 * confirmSubscribeAndRent names the button worded in rental.start.rentandsuscribe, so both change
 * together. Key spellings, including MembershipDiscount, must match the schema exactly.
 */
export const components: Translation['components'] = {
  permissions: {
    location: {
      title: 'Məkana giriş icazəsi lazımdır',
      description:
        'İcarəyə davam etmək üçün cihazınızın ayarlarında Velkaro VEXO üçün məkana giriş icazəsi verin.',
      openSettings: 'Ayarları aç',
      androidStep1: "Tətbiqin ayarlarında 'İcazələr' bölməsinə toxunun",
      androidStep2: "'Məkan' seçin",
      androidStep3: "'Həmişə icazə ver' seçin",
      deniedTitle: 'Məkana giriş icazəsi verilmədi',
      deniedDescription:
        '{{device}} icarənizi davam etdirmək üçün ayarlarda məkana giriş icazəsi verin.',
      blockedTitle: 'Məkana giriş bloklanıb',
      blockedDescription:
        'Məkana giriş bloklanıb. Davam etmək üçün cihazınızın ayarlarında icazə verin.',
      limitedTitle: 'Məkana məhdud giriş',
      limitedDescription:
        "İcarə müddətində məkanınızı bilməliyik. Zəhmət olmasa, 'Həmişə' və ya 'Həmişə icazə ver' seçin.",
      allow: 'İcazə ver',
      tryAgain: 'Yenidən cəhd et',
      updateSettings: 'Ayarları dəyiş',
      continueWithLimited: 'Məhdud girişlə davam et',
      iosStep1: 'Ayarlar tətbiqini açın',
      iosStep2: "'Velkaro VEXO' seçin",
      iosStep3: "'Məkan' bölməsinə keçin və 'Həmişə' seçin",
      androidBackgroundInstructions:
        "Tətbiq arxa fonda olanda da səfərinizi izləmək üçün 'Həmişə icazə ver' seçin.",
    },
  },
  rentalCard: {
    endRental: 'İcarəni bitir',
  },
  bottomNav: {
    scan: 'Skan et',
    home: 'Əsas',
    map: 'Xəritə',
    account: 'Hesab',
  },
  auth: {
    signIn: {
      insertPhone: 'Telefon nömrəsini daxil edin',
      smsCodeSent: 'Zəhmət olmasa, mobil telefonunuza göndərdiyimiz SMS kodunu daxil edin',
      smsCodeReSendIn: 'SMS kodunu yenidən göndər',
      smsCodeReSend: 'SMS kodunu yenidən göndər',
      email: 'E-poçt',
      password: 'Şifrə',
      confirmPassword: 'Şifrəni təsdiqləyin',
      signUp: 'Qeydiyyatdan keç',
      alreadyHaveAccount: 'Artıq hesabınız var?',
      login: 'Daxil ol',
    },
  },
  button: {
    cancel: 'Ləğv et',
    continueSMS: 'SMS ilə davam et',
    goBack: 'Geri qayıt',
    rateAndFinish: 'Qiymətləndir və bitir',
    purchase: 'Satın al',
    learnMore: 'Ətraflı',
    buyNow: 'İndi al',
    continue: 'Davam et',
    continueApple: 'Apple ilə davam et',
    continueGoogle: 'Google ilə davam et',
  },
  bottomHeader: {
    back: 'Geri',
    close: 'Bağla',
  },
  cameraScanner: {
    lastRentalNotCharged: 'Son icarəniz üçün ödəniş tutulmadı',
    closed: 'Bağlıdır',
    systemInHibernation: 'Sistem hazırda qış fasiləsindədir.',
    requestingPermission: 'Kamera icazəsi istənilir...',
    processingCode: 'Kod emal olunur...',
    cameraAccessRequired: 'Kameraya giriş lazımdır',
    cameraAccessDescription:
      'Şəkil və ya video çəkə bilməyiniz üçün tətbiqin kameranıza girişi olmalıdır.',
    cameraAccessDisabled: 'Kameraya giriş söndürülüb. Davam etmək üçün Ayarlarda onu aktiv edin.',
    openSettings: 'Ayarları aç',
    allowCameraAccess: 'Kameraya girişə icazə ver',
    scanNewKayak: 'Yeni kayak skan edin',
  },
  rentalDetailsLayout: {
    endingRental: 'İcarə bitirilir',
    retry: 'Təkrar et',
    cancel: 'Ləğv et',
    noDamage: 'Zədə yoxdur',
    reportDamage: 'Zədə bildir',
    continue: 'Davam et',
  },
  rental: {
    start: {
      rentandsuscribe: 'İcarəyə götür və abunə ol',
      rent: 'İcarəyə götür',
    },
    card: {
      active: 'Aktiv',
      completed: 'Tamamlandı',
      duration: 'Müddət:',
      startTime: 'Başlama vaxtı:',
      endTime: 'Bitmə vaxtı:',
    },
    rating: {
      success: 'Qiymətləndirmə uğurla yeniləndi',
      error: 'Qiymətləndirməni yeniləmək alınmadı',
      rateAndFinish: 'Qiymətləndir və bitir',
    },
    receipt: {
      thankYou: 'Təşəkkürlər!',
      activity: 'Fəaliyyət:',
      duration: 'Müddət:',
      usageSubtotal: 'İstifadə üzrə aralıq cəm:',
      tax: 'Vergi:',
      voucher: 'Kupon:',
      rate: 'Tarif:',
      MembershipDiscount: 'Üzvlük:',
      totalAmount: 'Ümumi məbləğ:',
      startDate: 'Başlama tarixi:',
      endDate: 'Bitmə tarixi:',
      membershipPromo: {
        couldSave: '${{amount}} qənaət edə bilərdiniz',
        memberPerks: 'üzv üstünlükləri ilə: ',
        freeHours: '{{hours}} saat PULSUZ. ',
        learnMore: 'Ətraflı',
        bonusCredit: 'Bonus qonaq bileti daxildir',
        lastChance: 'Bu icarədə ${{amount}} ENDİRİM üçün son şans',
        applyTowards: 'Bu icarənin qiymətini 1 illik üzvlüyün haqqından çıxın',
        purchaseConfirmed: 'Üzvlük alındı. ${{amount}} qənaət etdiniz!',
        buyNow: '${{price}}/il üzvlüyü indi ${{discountedPrice}} qiymətinə alın',
      },
    },
    toast: {
      error: {
        unlocking: 'Cihazın kilidini açmaq alınmadı',
        applyingVoucher: 'Kuponu tətbiq etmək alınmadı',
        ending: 'İcarəni bitirmək alınmadı',
        uploadingPhoto: 'Şəkli yükləmək alınmadı',
      },
      success: {
        unlocked: 'Cihazın kilidi açıldı',
        voucherApplied: 'Kupon tətbiq edildi',
        voucherAppliedDesc: 'Kuponunuz uğurla tətbiq edildi',
        rentalEnded: 'İcarə bitdi',
      },
    },
  },
  membershipInfo: {
    loadingMemberships: 'Üzvlüklər yüklənir...',
    membership: 'ÜZVLÜK:',
    or: 'VƏ YA',
  },
  membershipInfoDisplay: {
    free2HoursGuestPass: '2 saat pulsuz + qonaq bileti',
  },
  receiptHeader: {
    thankYouIconLabel: 'Təşəkkürlər',
  },
  voucher: {
    enterVoucherCode: 'Kupon və ya hədiyyə kodunu bura daxil edin',
    apply: 'Tətbiq et',
  },
  damageReport: {
    toast: {
      endRental: {
        title: 'Növbəti istifadəçini qoruduğunuz üçün təşəkkürlər',
        message: 'Bildirişiniz bu kayakı təmirə göndərməyimizə kömək edir.',
      },
      startRental: {
        title: 'Zədəli kayaka görə üzr istəyirik',
        message: 'Məlumat verdiyiniz və növbəti icarəçini qoruduğunuz üçün təşəkkürlər.',
      },
    },
    camera: {
      confirmButton: 'Təsdiqlə',
      retakeButton: 'Yenidən çək',
      notePlaceholder: 'Zədəni təsvir edin...',
      instructionText: 'Kayakı çevirin və bütün gövdəni çəkin.',
      confirmationText: 'Şəkildə bütün gövdə görünür?',
      headerText: 'Gövdəni yoxlayın',
    },
  },
  updatePrompt: {
    forceUpdate: {
      title: 'Yeniləmə tələb olunur',
      description:
        'Velkaro VEXO-dan istifadəyə davam etmək üçün ən son versiyaya yeniləyin, yeni funksiyalardan və təkmilləşdirmələrdən yararlanın.',
    },
    recommendedUpdate: {
      title: 'Yeniləmə mövcuddur',
      description:
        'Ən son funksiyalar və təkmilləşdirmələr üçün indi yeniləyin. Davam etmək istəyirsiniz?',
    },
    buttons: {
      updateNow: 'İndi yenilə',
      notNow: 'İndi yox',
    },
  },
  rentalPhotoCapture: {
    requestingPermission: 'Kamera icazəsi istənilir...',
    permissionRequired: 'Şəkil çəkmək üçün kamera icazəsi lazımdır.',
    grantPermission: 'İcazə ver',
    frameInstruction: 'Bütöv kayakı və bağlı kilidi çərçivənin içinə yerləşdirin.',
    proofText: 'Bu şəkil əşyanın vəziyyətinin sübutu kimi saxlanılacaq.',
    headerText: 'Şəkil çəkin',
    buttons: {
      confirm: 'Təsdiqlə',
      retake: 'Yenidən çək',
    },
  },
  topHardwareMap: {
    currentLocation: 'Cari məkan',
    hardwareNumber: 'Cihaz #{{number}}',
    routeStart: '{{name}} başlanğıcı',
    routeEnd: '{{name}} sonu',
    routeInfoTitle: 'Marşrut məlumatı',
    distanceTraveled: 'Qət edilən məsafə: {{distance}} km',
    defaultRouteName: 'Marşrut {{number}}',
  },
  hardware: {
    bluetoothRequired: 'Bluetooth icazəsi lazımdır',
    bluetoothRequiredMessage:
      'Bu icarədə cihazın kilidini açmaq üçün Bluetooth lazımdır. Davam etmək üçün cihazınızın ayarlarında Bluetooth icazələrini aktiv edin.',
    goToSettings: 'Ayarlara keç',
    invalidPaymentMethod: 'Ödəniş üsulu yanlışdır',
    selectValidPaymentMethod: 'Zəhmət olmasa, etibarlı ödəniş üsulu seçin.',
    useDifferentCard: 'Başqa kartdan istifadə et',
    selectPaymentMethod: 'Ödəniş üsulunu seç',
    currentlyInUse: 'Hazırda istifadədədir',
    membershipSelected: 'Üzvlük seçildi.',
    confirmSubscribeAndRent: 'İcarəyə götür və abunə ol düyməsi ilə təsdiqləyin.',
    failedToStartTracking:
      'Məkanın izlənməsini başlatmaq alınmadı. Məkan xidmətlərinin aktiv olduğuna əmin olun və yenidən cəhd edin.',
  },
};
