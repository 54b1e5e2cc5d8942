import type { Translation } from '../schema';

export const components: Translation['components'] = {
  permissions: {
    location: {
      title: 'Konum erişimi gerekli',
      description:
        'Kiralamaya devam etmek için cihaz ayarlarında Velkaro uygulamasının konumunuza erişmesine izin verin.',
      openSettings: 'Ayarları aç',
      androidStep1: "Uygulama ayarlarında 'İzinler'e dokunun",
      androidStep2: "'Konum'u seçin",
      androidStep3: "'Her zaman izin ver'i seçin",
      deniedTitle: 'Konum erişimi reddedildi',
      deniedDescription:
        '{{device}} kiralamanıza devam etmek için lütfen ayarlarda konum erişimine izin verin.',
      blockedTitle: 'Konum erişimi engellendi',
      blockedDescription:
        'Konum erişimi engellendi. Devam etmek için lütfen cihaz ayarlarında izin verin.',
      limitedTitle: 'Sınırlı konum erişimi',
      limitedDescription:
        "Kiralamanız boyunca konumunuza erişmemiz gerekiyor. Lütfen 'Her Zaman' veya 'Her zaman izin ver'i seçin.",
      allow: 'İzin ver',
      tryAgain: 'Tekrar dene',
      updateSettings: 'Ayarları güncelle',
      continueWithLimited: 'Sınırlı erişimle devam et',
      iosStep1: 'Ayarlar uygulamasını açın',
      iosStep2: "'Velkaro'yu seçin",
      iosStep3: "'Konum'a dokunun ve 'Her Zaman'ı seçin",
      androidBackgroundInstructions:
        "Uygulama arka plandayken yolculuğunuzu takip etmek için 'Her zaman izin ver'i seçin.",
    },
  },
  rentalCard: {
    endRental: 'Kiralamayı bitir',
  },
  bottomNav: {
    scan: 'Tara',
    home: 'Ana sayfa',
    map: 'Harita',
    account: 'Hesap',
  },
  auth: {
    signIn: {
      insertPhone: 'Telefon numarasını girin',
      smsCodeSent: 'Lütfen cep telefonunuza gönderdiğimiz SMS kodunu girin',
      smsCodeReSendIn: 'SMS kodunu tekrar gönder',
      smsCodeReSend: 'SMS kodunu tekrar gönder',
      email: 'E-posta',
      password: 'Şifre',
      confirmPassword: 'Şifreyi onaylayın',
      signUp: 'Kaydol',
      alreadyHaveAccount: 'Zaten hesabınız var mı?',
      login: 'Giriş yap',
    },
  },
  button: {
    cancel: 'İptal',
    continueSMS: 'SMS ile devam et',
    goBack: 'Geri dön',
    rateAndFinish: 'Puanla ve bitir',
    purchase: 'Satın al',
    learnMore: 'Daha fazla bilgi',
    buyNow: 'Hemen al',
    continue: 'Devam et',
    continueApple: 'Apple ile devam et',
    continueGoogle: 'Google ile devam et',
  },
  bottomHeader: {
    back: 'Geri',
    close: 'Kapat',
  },
  cameraScanner: {
    lastRentalNotCharged: 'Son kiralamanız için ücret alınmadı',
    closed: 'Kapalı',
    systemInHibernation: 'Sistem şu anda kış uykusu modunda.',
    requestingPermission: 'Kamera izni isteniyor...',
    processingCode: 'Kod işleniyor...',
    cameraAccessRequired: 'Kamera erişimi gerekli',
    cameraAccessDescription:
      'Fotoğraf veya video çekebilmeniz için uygulamanın kameranıza erişmesi gerekiyor.',
    cameraAccessDisabled: "Kamera erişimi kapatılmış. Devam etmek için lütfen Ayarlar'dan açın.",
    openSettings: 'Ayarları aç',
    allowCameraAccess: 'Kamera erişimine izin ver',
    scanNewKayak: 'Yeni bir kano tarayın',
  },
  rentalDetailsLayout: {
    endingRental: 'Kiralama bitiriliyor',
    retry: 'Tekrar dene',
    cancel: 'İptal',
    noDamage: 'Hasar yok',
    reportDamage: 'Hasar bildir',
    continue: 'Devam et',
  },
  rental: {
    start: {
      rentandsuscribe: 'Kirala ve üye ol',
      rent: 'Kirala',
    },
    card: {
      active: 'Aktif',
      completed: 'Tamamlandı',
      duration: 'Süre:',
      startTime: 'Başlangıç saati:',
      endTime: 'Bitiş saati:',
    },
    rating: {
      success: 'Puan başarıyla güncellendi',
      error: 'Puan güncellenemedi',
      rateAndFinish: 'Puanla ve bitir',
    },
    receipt: {
      thankYou: 'Teşekkürler!',
      activity: 'Etkinlik:',
      duration: 'Süre:',
      usageSubtotal: 'Kullanım ara toplamı:',
      tax: 'Vergi:',
      voucher: 'Kupon:',
      rate: 'Tarife:',
      MembershipDiscount: 'Üyelik:',
      totalAmount: 'Toplam tutar:',
      startDate: 'Başlangıç tarihi:',
      endDate: 'Bitiş tarihi:',
      membershipPromo: {
        couldSave: '${{amount}} tasarruf edebilirdiniz',
        memberPerks: 'üye avantajlarıyla: ',
        freeHours: '{{hours}} saat ÜCRETSİZ. ',
        learnMore: 'Daha fazla bilgi',
        bonusCredit: 'Ek misafir kartı dahil',
        lastChance: 'Bu kiralamada ${{amount}} İNDİRİM için son şans',
        applyTowards: 'Bu kiralamanın ücretini 1 yıllık üyeliğe saydırın',
        purchaseConfirmed: 'Üyelik satın alındı. ${{amount}} tasarruf ettiniz!',
        buyNow: '${{price}}/yıl üyeliği şimdi ${{discountedPrice}} karşılığında alın',
      },
    },
    toast: {
      error: {
        unlocking: 'Cihazın kilidi açılamadı',
        applyingVoucher: 'Kupon uygulanamadı',
        ending: 'Kiralama bitirilemedi',
        uploadingPhoto: 'Fotoğraf yüklenemedi',
      },
      success: {
        unlocked: 'Cihazın kilidi açıldı',
        voucherApplied: 'Kupon uygulandı',
        voucherAppliedDesc: 'Kuponunuz başarıyla uygulandı',
        rentalEnded: 'Kiralama bitti',
      },
    },
  },
  membershipInfo: {
    loadingMemberships: 'Üyelikler yükleniyor...',
    membership: 'ÜYELİK:',
    or: 'VEYA',
  },
  membershipInfoDisplay: {
    free2HoursGuestPass: '2 saat ücretsiz + misafir kartı',
  },
  receiptHeader: {
    thankYouIconLabel: 'Teşekkürler',
  },
  voucher: {
    enterVoucherCode: 'Kupon veya hediye kodunu buraya girin',
    apply: 'Uygula',
  },
  damageReport: {
    toast: {
      endRental: {
        title: 'Bir sonraki kullanıcıyı koruduğunuz için teşekkürler',
        message: 'Bildiriminiz sayesinde bu kanoyu bakıma alabiliyoruz.',
      },
      startRental: {
        title: 'Hasarlı kano için üzgünüz',
        message: 'Bildirdiğiniz ve bir sonraki kullanıcıyı koruduğunuz için teşekkürler.',
      },
    },
    camera: {
      confirmButton: 'Onayla',
      retakeButton: 'Tekrar çek',
      notePlaceholder: 'Hasarı açıklayın...',
      instructionText: 'Kanoyu ters çevirin ve gövdenin tamamını çekin.',
      confirmationText: 'Fotoğrafta gövdenin tamamı görünüyor mu?',
      headerText: 'Gövdeyi inceleyin',
    },
  },
  updatePrompt: {
    forceUpdate: {
      title: 'Güncelleme gerekli',
      description:
        "Velkaro'yu kullanmaya devam etmek için lütfen en son sürüme güncelleyin; en yeni özelliklerin ve iyileştirmelerin keyfini çıkarın.",
    },
    recommendedUpdate: {
      title: 'Güncelleme var',
      description:
        'En yeni özellikler ve iyileştirmeler için şimdi güncelleyin. Devam etmek ister misiniz?',
    },
    buttons: {
      updateNow: 'Şimdi güncelle',
      notNow: 'Şimdi değil',
    },
  },
  rentalPhotoCapture: {
    requestingPermission: 'Kamera izni isteniyor...',
    permissionRequired: 'Fotoğraf çekmek için kamera izni gerekli.',
    grantPermission: 'İzin ver',
    frameInstruction: 'Kanonun tamamını ve kapalı kilidi çerçevenin içine alın.',
    proofText: 'Bu fotoğraf, ürünün durumunun kanıtı olarak saklanacak.',
    headerText: 'Fotoğraf çekin',
    buttons: {
      confirm: 'Onayla',
      retake: 'Tekrar çek',
    },
  },
  topHardwareMap: {
    currentLocation: 'Mevcut konum',
    hardwareNumber: 'Cihaz #{{number}}',
    routeStart: '{{name}} başlangıcı',
    routeEnd: '{{name}} bitişi',
    routeInfoTitle: 'Rota bilgileri',
    distanceTraveled: 'Katedilen mesafe: {{distance}} km',
    defaultRouteName: 'Rota {{number}}',
  },
  hardware: {
    bluetoothRequired: 'Bluetooth izni gerekli',
    bluetoothRequiredMessage:
      'Bu kiralamada cihazın kilidini açmak için Bluetooth gerekiyor. Devam etmek için lütfen cihaz ayarlarınızda Bluetooth izinlerini açın.',
    goToSettings: 'Ayarlara git',
    invalidPaymentMethod: 'Geçersiz ödeme yöntemi',
    selectValidPaymentMethod: 'Lütfen geçerli bir ödeme yöntemi seçin.',
    useDifferentCard: 'Başka kart kullan',
    selectPaymentMethod: 'Ödeme yöntemi seç',
    currentlyInUse: 'Şu anda kullanımda',
    membershipSelected: 'Üyelik seçildi.',
    confirmSubscribeAndRent: 'Kirala ve üye ol ile onaylayın.',
    failedToStartTracking:
      'Konum takibi başlatılamadı. Lütfen konum servislerinin açık olduğundan emin olun ve tekrar deneyin.',
  },
};
