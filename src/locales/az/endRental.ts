/*
 * Provides the Azerbaijani text for returning a rented item, from confirming the return place
 * through locking, photos and vouchers to the closing summary. The steps group keeps one entry per
 * kind of check or lock, usually pairing a title that tells the user what to do with a second
 * string for the finished state, such as locked, unlocked or confirmed. Which steps appear, and in
 * what order, is not decided here, as the object is only looked up by key. Toast and error
 * messages for failures along the way sit beside the steps.
 */
import type { Translation } from '../schema';

/**
 * Photo texts come in matching sets: sheetHeader and sheetDescription exist for Kayak, Bike,
 * Scooter, Lawngame and Default, each again with a Damage suffix. The plain descriptions call the
 * picture proof of a good return, while the Damage ones call it proof of condition and promise
 * damage reporting on the next screen, so they depend on that screen order. The "3/3" in
 * showsItemsAndDoor and endCameraTextTopKayak is fixed text and must be edited if the number of
 * shots changes. returnedBikeRoom asks whether belongings were taken out, the reverse of returned,
 * which asks for items to be put back.
 */
export const endRental: Translation['endRental'] = {
  completeReturnProcess: 'Zəhmət olmasa, qaytarma prosesini tamamlayın',
  notChargedMessage: 'Sizdən ödəniş tutulmayacaq. Təşəkkür edirik, narahatlığa görə üzr istəyirik.',
  checkLocation: 'Məkanı yoxla',
  confirmLocation: 'Zəhmət olmasa, qaytarma yerini təsdiqləyin.',
  returnStation: 'Qaytarma stansiyası',
  atLocation: 'Qaytarma yerindəyəm',
  thankYou: 'Təşəkkürlər!',
  rentalEnded: 'İcarə uğurla bitdi',
  rentalSummary: 'İcarənin xülasəsi',
  activity: 'Fəaliyyət',
  duration: 'Müddət',
  total: 'Cəmi',
  rateAndFinish: 'Qiymətləndir və bitir',
  error: 'Xəta',
  cameraHeader: {
    showsItemsAndDoor: 'Bütün əşyalar və kilidli qapı görünür? 3/3',
  },
  steps: {
    returned: {
      title: 'Qaytarılıb-qaytarılmadığını yoxlayın:',
      placeAllItems: 'Bütün əşyaları şkafa qoyun.',
      allReturned: 'Bütün əşyalar qaytarılıb.',
      allReturnedV2: 'Bütün əşyalar şkafa qaytarılıb.',
    },
    returnedBikeRoom: {
      title: 'Bütün əşyalarınızı götürmüsünüz?',
      allReturned: 'Bütün əşyalar götürülüb.',
    },
    lockPadlock: {
      title: 'Asma kilidi bağlayın',
      locked: 'Asma kilid bağlıdır',
    },
    lockSwingLock: {
      title: 'Kilidi bağlayın',
      locked: 'Kilid bağlıdır',
    },
    relockPadlock: {
      title: 'Getməzdən əvvəl yenidən bağlayın.',
      locked: 'Asma kilid yenidən bağlandı',
    },
    relockSwing: {
      title: 'Getməzdən əvvəl yenidən bağlayın.',
      locked: 'Kilid yenidən bağlandı',
    },
    unlockPadlock: {
      title: 'Kilid açılır',
      unlocked: 'Kilid açıldı',
    },
    location: {
      title: 'Məkanınız yoxlanılır',
      confirmed: 'Məkan təsdiqləndi',
    },
    ringLock: {
      title: 'Halqa kilidi bağlayın',
      connectingLock: 'Kilidə qoşulur...',
      locked: 'Halqa kilid bağlıdır',
      text: 'Velosipedi qorumaq üçün kilid halqasını aşağı itələyin və davam etməzdən əvvəl tam oturduğuna əmin olun.',
      watchTutorial: 'Videoya bax',
    },
    connection: {
      title: 'Kilidə qoşulur',
      locked: 'Kilidə qoşuldu',
    },
    padLock: {
      title: 'Asma kilid axtarılır.',
      locked: 'Asma kilid təsdiqləndi.',
      text: 'İşıq yaşıl olana qədər asma kilidin düyməsini basıb saxlayın.',
    },
    swingLock: {
      title: 'Kilid axtarılır.',
      text: 'Dəstəyi saat əqrəbinin əksinə çevirin, sonra çəkin.',
      locked: 'Kilid təsdiqləndi.',
    },
    tHandle: {
      title: 'Kilid axtarılır.',
      locked: 'Kilid təsdiqləndi.',
      text: 'Şkafı açmaq üçün kilidi saat əqrəbinin əksinə çevirin.',
    },
    tHandleLock: {
      title: 'Kilidi bağlayın',
      locked: 'Kilid bağlıdır',
    },
    cableLock: {
      title: 'Kabel kilidini taxın',
      locked: 'Kabel kilidi bağlıdır',
      text: 'Stansiyadakı dayağın milini kilidlənənə qədər taxın, sonra möhkəm olduğuna əmin olmaq üçün dartıb yoxlayın.',
      accessibilityButtonCableLock: 'Kabel kilidi bağlıdır',
      watchTutorial: 'Videoya bax',
    },
    rackLock: {
      title: 'Kabeli dayağın ətrafına dolayıb kilidləyin.',
      text: 'Səbətdəki mili kilidlənənə qədər ön çəngələ taxın, sonra möhkəm olduğuna əmin olmaq üçün dartıb yoxlayın.',
      locked: 'Dayaq kilidi bağlıdır',
      watchTutorial: 'Videoya bax',
    },
    dockBike: {
      title: 'Kilidləmək üçün velosipedi dayağa yerləşdirin.',
      locked: 'Velosiped yerindədir və kilidlidir.',
      text: 'Kilidlənməsi üçün velosipedin yerinə tam oturduğuna əmin olun, sonra möhkəmliyini yoxlamaq üçün dartın.',
    },
    onBikeLock: {
      title: 'Velosipedi kilidləyin',
      locked: 'Velosiped kilidlidir',
      watchTutorial: 'Videoya bax',
      text: 'Velosipedin üzərindəki kilidi bağlayın, sonra möhkəm olduğuna əmin olmaq üçün dartıb yoxlayın.',
    },
    ringLockOmniNoCable: {
      title: 'Halqa kilidi bağlayın',
      text: 'Halqa kilidi tam yerinə oturana qədər millərin arasından keçirin; bir dəfə səs siqnalı veriləcək. Bir neçə saniyədən sonra bağlandığını təsdiqləmək üçün daha iki siqnal səslənəcək.',
      connectingLock: 'Kilidə qoşulur...',
      locked: 'Halqa kilid bağlıdır',
      watchTutorial: 'Videoya bax',
    },
    doorIsLock: {
      title: 'Qapı kilidlidir.',
      doorOpen: 'Qapını kilidləyin.',
      lockDoor: 'Şkafın qapısını kip bağlayaraq kilidləyin. Qapının kilidli olduğunu təsdiqləyin.',
      doorClosed: 'Qapı kilidlidir.',
    },
    damageReport: {
      title: 'Gövdədə çat, deşik, çatışmayan və ya zədəli aksesuar olub-olmadığını yoxlayın:',
      warningText: 'Bildirişiniz növbəti icarəçini qoruyur.',
    },
    photo: {
      title: 'Bütün əşyaların şəklini göndərin.',
      cameraTextHeaderBike: 'Şəkildə {{itemName}} bütövlükdə və bağlı kilid görünür?',
      cameraTextHeaderNoke: 'Şkafın içindəki əşyalarınız görünür?',
      cameraTextTopBike: 'Bütöv velosipedin və bağlı kilidin şəklini çəkin.',
      cameraTextTopNoke: 'Kilidləməzdən əvvəl şkafın içindəki əşyalarınızın şəklini çəkin.',
      cameraTextTopKayak: 'Bütöv kayakın və bağlı kilidin şəklini çəkin.',
      endCameraTextTopKayak: 'Bütün əşyalar və kilidli qapı görünür? (3/3)',
      cameraConfirmationTextKayak: 'Bütün gövdənin və aksesuarların göründüyünə əmin olun.',
      cameraConfirmationTextNoke: 'Bağlı kilid görünür?',
      cameraConfirmationTextBike: 'Şəkildə bütöv velosiped və bağlı kilid görünür?',
      cameraConstraintText:
        'Bu şəkil {{itemName}}-ın yaxşı vəziyyətdə qaytarıldığının sübutu kimi saxlanılacaq.',
      sheetHeaderKayak:
        'Şkafın qapısını kip bağlayaraq kilidləyin. Bütün əşyaların və kilidli qapının şəklini çəkin.',
      sheetDescriptionKayak:
        'Bu şəkil şkafın kilidləndiyinin və kayakın yaxşı vəziyyətdə qaytarıldığının sübutu kimi saxlanılacaq.',
      sheetHeaderBike: 'Bütöv velosipedin və bağlı kilidin şəklini çəkin',
      sheetDescriptionBike:
        'Bu şəkil velosipedin yaxşı vəziyyətdə qaytarıldığının sübutu kimi saxlanılacaq.',
      sheetHeaderScooter: 'Bütöv skuterin və bağlı kilidin şəklini çəkin',
      sheetDescriptionScooter:
        'Bu şəkil skuterin yaxşı vəziyyətdə qaytarıldığının sübutu kimi saxlanılacaq.',
      sheetHeaderLawngame:
        'Qapını kip bağlayıb kilidləyin. Bütün əşyaların və kilidli qapının şəklini çəkin.',
      sheetDescriptionLawngame:
        'Bu şəkil bütün əşyaların yaxşı vəziyyətdə qaytarıldığının sübutu kimi saxlanılacaq.',
      sheetHeaderDefault: 'İcarəyə götürdüyünüz əşyanın və bağlı kilidin şəklini çəkin',
      sheetDescriptionDefault:
        'Bu şəkil əşyanın yaxşı vəziyyətdə qaytarıldığının sübutu kimi saxlanılacaq.',
      sheetHeaderKayakDamage: 'Kayakı tərs çevirin, bütün gövdənin və aksesuarların şəklini çəkin',
      sheetDescriptionKayakDamage:
        'Bu şəkil gövdənin vəziyyətinin sübutu kimi saxlanılacaq. Növbəti ekranda zədə barədə məlumat verə bilərsiniz.',
      sheetHeaderBikeDamage: 'Zədə yoxlaması üçün bütöv velosipedin şəklini çəkin',
      sheetDescriptionBikeDamage:
        'Bu şəkil velosipedin vəziyyətinin sübutu kimi saxlanılacaq. Növbəti ekranda zədə barədə məlumat verə bilərsiniz.',
      sheetHeaderScooterDamage: 'Zədə yoxlaması üçün bütöv skuterin şəklini çəkin',
      sheetDescriptionScooterDamage:
        'Bu şəkil skuterin vəziyyətinin sübutu kimi saxlanılacaq. Növbəti ekranda zədə barədə məlumat verə bilərsiniz.',
      sheetHeaderLawngameDamage: 'Zədə yoxlaması üçün bütün əşyaların şəklini çəkin',
      sheetDescriptionLawngameDamage:
        'Bu şəkil əşyaların vəziyyətinin sübutu kimi saxlanılacaq. Növbəti ekranda zədə barədə məlumat verə bilərsiniz.',
      sheetHeaderDefaultDamage: 'Zədə yoxlaması üçün icarəyə götürdüyünüz əşyanın şəklini çəkin',
      sheetDescriptionDefaultDamage:
        'Bu şəkil əşyanın vəziyyətinin sübutu kimi saxlanılacaq. Növbəti ekranda zədə barədə məlumat verə bilərsiniz.',
    },
    voucher: {
      applied: '{{code}} tətbiq edildi',
      title: 'Kupon əlavə et',
    },
    buttons: {
      openDoor: 'Qapını aç',
      ringLockIsLocked: 'Halqa kilid bağlıdır',
      doorIsLocked: 'Qapı kilidlidir',
      allItemsReturned: 'Bütün əşyalar qaytarılıb',
      openLocker: 'Şkafı aç',
    },
  },
  toast: {
    error: {
      ending: 'İcarəni bitirmək alınmadı',
      applyingVoucher: 'Kuponu tətbiq etmək alınmadı',
      unlocking: 'Cihazın kilidini açmaq alınmadı',
      uploadingPhoto: 'Şəkli yükləmək alınmadı',
    },
    success: {
      voucherApplied: 'Kupon tətbiq edildi',
      voucherAppliedDesc: 'Kuponunuz uğurla tətbiq edildi',
      unlocked: 'Cihazın kilidi açıldı',
      rentalEnded: 'İcarə bitdi',
    },
  },
  errors: {
    bluetoothPermissionDenied: 'Bluetooth icazəsi verilmədi',
    unableToCommunicate:
      '{{hardwareProduct}} ilə əlaqə qurmaq alınmadı. Yaxında olduğunuza əmin olun və yenidən cəhd edin.',
    userDidNotCloseLock: 'Deyəsən, kilidi düzgün bağlamamısınız. Zəhmət olmasa, yenidən cəhd edin.',
  },
};
