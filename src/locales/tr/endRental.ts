/*
 * Supplies the Turkish wording for the flow that closes a rental: confirming the return location,
 * locking up, taking photos, adding a voucher and reading the summary. It is one constant object
 * of nested strings with no logic, so choosing which text to show and when is left to the code
 * that reads it. The nesting follows the flow, with general labels at the top level, per-step
 * texts under steps, and brief outcome messages under toast and errors. The schema is a type-only
 * import that vanishes at compile time, so the link between this wording and the agreed key
 * structure is enforced by the type checker alone.
 */
import type { Translation } from '../schema';

/**
 * The annotation makes a misspelled key or a missing required one a compile error, but wording and
 * tokens go unchecked. Tokens such as {{itemName}} and {{code}} are plain text here and must keep
 * their exact names to be filled: code "ABC" turns '{{code}} uygulandı' into "ABC uygulandı". Lock
 * steps pair a title, shown as instruction or progress, with a locked or unlocked result. Under
 * photo, the sheet texts come as header and description for five item kinds, repeated with a
 * Damage suffix; the Damage descriptions promise damage reporting on the next screen, so they
 * depend on screen order. The "3/3" counters are fixed text in two places.
 */
export const endRental: Translation['endRental'] = {
  completeReturnProcess: 'Lütfen iade işlemini tamamlayın',
  notChargedMessage: 'Sizden ücret alınmayacak. Teşekkür ederiz, rahatsızlık için özür dileriz.',
  checkLocation: 'Konumu kontrol et',
  confirmLocation: 'Lütfen iade konumunuzu onaylayın.',
  returnStation: 'İade istasyonu',
  atLocation: 'İade konumundayım',
  thankYou: 'Teşekkürler!',
  rentalEnded: 'Kiralama başarıyla bitti',
  rentalSummary: 'Kiralama özeti',
  activity: 'Etkinlik',
  duration: 'Süre',
  total: 'Toplam',
  rateAndFinish: 'Puanla ve bitir',
  error: 'Hata',
  cameraHeader: {
    showsItemsAndDoor: 'Tüm eşyalar ve kilitli kapı görünüyor mu? 3/3',
  },
  steps: {
    returned: {
      title: 'İade edildi mi, kontrol edin:',
      placeAllItems: 'Tüm eşyaları dolaba yerleştirin.',
      allReturned: 'Tüm eşyalar iade edildi.',
      allReturnedV2: 'Tüm eşyalar dolaba iade edildi.',
    },
    returnedBikeRoom: {
      title: 'Tüm eşyalarınızı aldınız mı?',
      allReturned: 'Tüm eşyalar alındı.',
    },
    lockPadlock: {
      title: 'Asma kilidi kapatın',
      locked: 'Asma kilit kilitlendi',
    },
    lockSwingLock: {
      title: 'Kilidi kapatın',
      locked: 'Kilit kilitlendi',
    },
    relockPadlock: {
      title: 'Ayrılmadan önce tekrar kilitleyin.',
      locked: 'Asma kilit tekrar kilitlendi',
    },
    relockSwing: {
      title: 'Ayrılmadan önce tekrar kilitleyin.',
      locked: 'Kilit tekrar kilitlendi',
    },
    unlockPadlock: {
      title: 'Kilit açılıyor',
      unlocked: 'Kilit açıldı',
    },
    location: {
      title: 'Konumunuz kontrol ediliyor',
      confirmed: 'Konum onaylandı',
    },
    ringLock: {
      title: 'Halka kilidi kapatın',
      connectingLock: 'Kilide bağlanılıyor...',
      locked: 'Halka kilit kilitlendi',
      text: 'Bisikleti güvene almak için kilit halkasını aşağı itin ve devam etmeden önce tam oturduğundan emin olun.',
      watchTutorial: 'Videoyu izle',
    },
    connection: {
      title: 'Kilide bağlanılıyor',
      locked: 'Kilide bağlanıldı',
    },
    padLock: {
      title: 'Asma kilit aranıyor.',
      locked: 'Asma kilit onaylandı.',
      text: 'Işık yeşile dönene kadar asma kilidin düğmesini basılı tutun.',
    },
    swingLock: {
      title: 'Kilit aranıyor.',
      text: 'Kolu saat yönünün tersine çevirin, sonra çekin.',
      locked: 'Kilit onaylandı.',
    },
    tHandle: {
      title: 'Kilit aranıyor.',
      locked: 'Kilit onaylandı.',
      text: 'Dolabı açmak için kilidi saat yönünün tersine çevirin.',
    },
    tHandleLock: {
      title: 'Kilidi kapatın',
      locked: 'Kilit kilitlendi',
    },
    cableLock: {
      title: 'Kablolu kilidi takın',
      locked: 'Kablolu kilit kilitlendi',
      text: 'İstasyondaki park yerinin pimini kilitlenene kadar takın, sonra sağlam olduğundan emin olmak için çekmeyi deneyin.',
      accessibilityButtonCableLock: 'Kablolu kilit kilitlendi',
      watchTutorial: 'Videoyu izle',
    },
    rackLock: {
      title: 'Kabloyu park demirinin etrafına dolayıp kilitleyin.',
      text: 'Sepetteki pimi kilitlenene kadar ön çatala takın, sonra sağlam olduğundan emin olmak için çekmeyi deneyin.',
      locked: 'Park demiri kilidi kilitli',
      watchTutorial: 'Videoyu izle',
    },
    dockBike: {
      title: 'Kilitlemek için bisikleti park yerine yerleştirin.',
      locked: 'Bisiklet yerinde ve kilitli.',
      text: 'Kilitlenmesi için bisikletin tam yerine oturduğundan emin olun, sonra sağlam olduğunu görmek için çekmeyi deneyin.',
    },
    onBikeLock: {
      title: 'Bisikleti kilitleyin',
      locked: 'Bisiklet kilitli',
      watchTutorial: 'Videoyu izle',
      text: 'Bisikletin üzerindeki kilidi kapatın, sonra sağlam olduğundan emin olmak için çekmeyi deneyin.',
    },
    ringLockOmniNoCable: {
      title: 'Halka kilidi kapatın',
      text: 'Halka kilidi tam yerine oturana kadar jant tellerinin arasından kaydırın; bir kez bip sesi çıkarır. Birkaç saniye sonra kilitlendiğini onaylamak için iki kez daha bip sesi çıkarır.',
      connectingLock: 'Kilide bağlanılıyor...',
      locked: 'Halka kilit kilitlendi',
      watchTutorial: 'Videoyu izle',
    },
    doorIsLock: {
      title: 'Kapı kilitli.',
      doorOpen: 'Kapıyı kilitleyin.',
      lockDoor: 'Dolap kapısını sıkıca kapatarak kilitleyin. Kapının kilitli olduğunu onaylayın.',
      doorClosed: 'Kapı kilitli.',
    },
    damageReport: {
      title: 'Gövdede çatlak, delik ve eksik/hasarlı aksesuar olup olmadığını kontrol edin:',
      warningText: 'Bildiriminiz bir sonraki kullanıcıyı korur.',
    },
    photo: {
      title: 'Tüm eşyaların fotoğrafını gönderin.',
      cameraTextHeaderBike: "Fotoğrafta {{itemName}}'ın tamamı ve kapalı kilit görünüyor mu?",
      cameraTextHeaderNoke: 'Dolabın içindeki eşyalarınız görünüyor mu?',
      cameraTextTopBike: 'Bisikletin tamamının ve kapalı kilidin fotoğrafını çekin.',
      cameraTextTopNoke:
        'Kilitlemeden önce dolabın içindeki eşyalarınızı gösteren bir fotoğraf çekin.',
      cameraTextTopKayak: 'Kanonun tamamının ve kapalı kilidin fotoğrafını çekin.',
      endCameraTextTopKayak: 'Tüm eşyalar ve kilitli kapı görünüyor mu? (3/3)',
      cameraConfirmationTextKayak: 'Gövdenin tamamının ve aksesuarların göründüğünden emin olun.',
      cameraConfirmationTextNoke: 'Kapalı kilit görünüyor mu?',
      cameraConfirmationTextBike: 'Fotoğrafta bisikletin tamamı ve kapalı kilit görünüyor mu?',
      cameraConstraintText:
        "Bu fotoğraf, {{itemName}}'ın iyi durumda iade edildiğinin kanıtı olarak saklanacak.",
      sheetHeaderKayak:
        'Dolap kapısını sıkıca kapatarak kilitleyin. Tüm eşyaların ve kilitli kapının fotoğrafını çekin.',
      sheetDescriptionKayak:
        'Bu fotoğraf, dolabın kilitlendiğinin ve kanonun iyi durumda iade edildiğinin kanıtı olarak saklanacak.',
      sheetHeaderBike: 'Bisikletin tamamının ve kapalı kilidin fotoğrafını çekin',
      sheetDescriptionBike:
        'Bu fotoğraf, bisikletin iyi durumda iade edildiğinin kanıtı olarak saklanacak.',
      sheetHeaderScooter: "Scooter'ın tamamının ve kapalı kilidin fotoğrafını çekin",
      sheetDescriptionScooter:
        "Bu fotoğraf, scooter'ın iyi durumda iade edildiğinin kanıtı olarak saklanacak.",
      sheetHeaderLawngame:
        'Kapıyı sıkıca kilitleyin. Tüm eşyaların ve kilitli kapının fotoğrafını çekin.',
      sheetDescriptionLawngame:
        'Bu fotoğraf, tüm eşyaların iyi durumda iade edildiğinin kanıtı olarak saklanacak.',
      sheetHeaderDefault: 'Kiraladığınız ürünün ve kapalı kilidin fotoğrafını çekin',
      sheetDescriptionDefault:
        'Bu fotoğraf, ürünün iyi durumda iade edildiğinin kanıtı olarak saklanacak.',
      sheetHeaderKayakDamage:
        'Kanoyu ters çevirin, gövdenin tamamının ve aksesuarların fotoğrafını çekin',
      sheetDescriptionKayakDamage:
        'Bu fotoğraf, gövdenin durumunun kanıtı olarak saklanacak. Sonraki ekranda hasar bildirebilirsiniz.',
      sheetHeaderBikeDamage: 'Hasar kontrolü için bisikletin tamamının fotoğrafını çekin',
      sheetDescriptionBikeDamage:
        'Bu fotoğraf, bisikletin durumunun kanıtı olarak saklanacak. Sonraki ekranda hasar bildirebilirsiniz.',
      sheetHeaderScooterDamage: "Hasar kontrolü için scooter'ın tamamının fotoğrafını çekin",
      sheetDescriptionScooterDamage:
        "Bu fotoğraf, scooter'ın durumunun kanıtı olarak saklanacak. Sonraki ekranda hasar bildirebilirsiniz.",
      sheetHeaderLawngameDamage: 'Hasar kontrolü için tüm eşyaların fotoğrafını çekin',
      sheetDescriptionLawngameDamage:
        'Bu fotoğraf, eşyaların durumunun kanıtı olarak saklanacak. Sonraki ekranda hasar bildirebilirsiniz.',
      sheetHeaderDefaultDamage: 'Hasar kontrolü için kiraladığınız ürünün fotoğrafını çekin',
      sheetDescriptionDefaultDamage:
        'Bu fotoğraf, ürünün durumunun kanıtı olarak saklanacak. Sonraki ekranda hasar bildirebilirsiniz.',
    },
    voucher: {
      applied: '{{code}} uygulandı',
      title: 'Kupon ekle',
    },
    buttons: {
      openDoor: 'Kapıyı aç',
      ringLockIsLocked: 'Halka kilit kilitlendi',
      doorIsLocked: 'Kapı kilitli',
      allItemsReturned: 'Tüm eşyalar iade edildi',
      openLocker: 'Dolabı aç',
    },
  },
  toast: {
    error: {
      ending: 'Kiralama bitirilemedi',
      applyingVoucher: 'Kupon uygulanamadı',
      unlocking: 'Cihazın kilidi açılamadı',
      uploadingPhoto: 'Fotoğraf yüklenemedi',
    },
    success: {
      voucherApplied: 'Kupon uygulandı',
      voucherAppliedDesc: 'Kuponunuz başarıyla uygulandı',
      unlocked: 'Cihazın kilidi açıldı',
      rentalEnded: 'Kiralama bitti',
    },
  },
  errors: {
    bluetoothPermissionDenied: 'Bluetooth izni reddedildi',
    unableToCommunicate:
      '{{hardwareProduct}} ile iletişim kurulamadı. Yakınında olduğunuzdan emin olun ve tekrar deneyin.',
    userDidNotCloseLock: 'Kilidi tam kapatmamışsınız gibi görünüyor. Lütfen tekrar deneyin.',
  },
};
