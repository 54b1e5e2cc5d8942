/*
 * Supplies the Uzbek wording shown while a customer finishes a rental: confirming the return
 * place, securing the gear, photographing it, adding a voucher and reading the summary. It is one
 * constant object of strings with no logic, so the choice of step and message lies with whoever
 * reads it. Texts under steps are grouped by lock type or task, usually pairing a title for the
 * action with a line for its completed state. Outcomes sit apart from the steps: toast holds brief
 * success and failure notices, while errors holds messages about Bluetooth permission,
 * communication and a lock left open. The type import is erased at compile time, leaving no
 * runtime dependency on the schema.
 */
import type { Translation } from '../schema';

/**
 * Double-brace tokens (itemName, code, hardwareProduct) are names to be filled in, so keep them
 * untranslated; code SAVE5 in voucher.applied reads "SAVE5 qo'llandi". The key locked does not
 * always mean closed: under connection it says connected, and under padLock, swingLock and tHandle
 * it says confirmed. returnedBikeRoom asks whether customers took their own things, whereas
 * returned concerns rental items going back. The ringLockOmniNoCable text describes one beep, then
 * two more as confirmation, three altogether. Photo sheet texts ending in Damage promise damage
 * reporting on the next screen; their plain counterparts record good condition. The 3/3 counters
 * are literal text in two strings.
 */
export const endRental: Translation['endRental'] = {
  completeReturnProcess: 'Iltimos, qaytarish jarayonini yakunlang',
  notChargedMessage: "Sizdan haq olinmaydi. Rahmat, noqulaylik uchun uzr so'raymiz.",
  checkLocation: 'Joylashuvni tekshirish',
  confirmLocation: 'Iltimos, qaytarish joyini tasdiqlang.',
  returnStation: 'Qaytarish stansiyasi',
  atLocation: 'Men qaytarish joyidaman',
  thankYou: 'Rahmat!',
  rentalEnded: 'Ijara muvaffaqiyatli yakunlandi',
  rentalSummary: 'Ijara xulosasi',
  activity: 'Faoliyat',
  duration: 'Davomiyligi',
  total: 'Jami',
  rateAndFinish: 'Baholash va yakunlash',
  error: 'Xatolik',
  cameraHeader: {
    showsItemsAndDoor: "Hamma buyumlar va qulflangan eshik ko'rinyaptimi? 3/3",
  },
  steps: {
    returned: {
      title: 'Qaytarilganini tekshiring:',
      placeAllItems: 'Hamma buyumlarni shkafga joylang.',
      allReturned: 'Hamma buyumlar qaytarildi.',
      allReturnedV2: 'Hamma buyumlar shkafga qaytarildi.',
    },
    returnedBikeRoom: {
      title: 'Hamma buyumlaringizni oldingizmi?',
      allReturned: 'Hamma buyumlar olindi.',
    },
    lockPadlock: {
      title: 'Osma qulfni yoping',
      locked: 'Osma qulf yopildi',
    },
    lockSwingLock: {
      title: 'Qulfni yoping',
      locked: 'Qulf yopildi',
    },
    relockPadlock: {
      title: 'Ketishdan oldin qayta qulflang.',
      locked: 'Osma qulf qayta yopildi',
    },
    relockSwing: {
      title: 'Ketishdan oldin qayta qulflang.',
      locked: 'Qulf qayta yopildi',
    },
    unlockPadlock: {
      title: 'Qulf ochilmoqda',
      unlocked: 'Qulf ochildi',
    },
    location: {
      title: 'Joylashuvingiz tekshirilmoqda',
      confirmed: 'Joylashuv tasdiqlandi',
    },
    ringLock: {
      title: 'Halqa qulfni yoping',
      connectingLock: 'Qulfga ulanmoqda...',
      locked: 'Halqa qulf yopildi',
      text: "Velosipedni qulflash uchun qulf halqasini pastga bosing va davom etishdan oldin u to'liq yopilganiga ishonch hosil qiling.",
      watchTutorial: "Videoni ko'rish",
    },
    connection: {
      title: 'Qulfga ulanmoqda',
      locked: 'Qulfga ulandi',
    },
    padLock: {
      title: 'Osma qulf qidirilmoqda.',
      locked: 'Osma qulf tasdiqlandi.',
      text: "Chiroq yashil bo'lguncha osma qulfdagi tugmani bosib turing.",
    },
    swingLock: {
      title: 'Qulf qidirilmoqda.',
      text: 'Dastani soat miliga teskari burang, keyin torting.',
      locked: 'Qulf tasdiqlandi.',
    },
    tHandle: {
      title: 'Qulf qidirilmoqda.',
      locked: 'Qulf tasdiqlandi.',
      text: 'Shkafni ochish uchun qulfni soat miliga teskari burang.',
    },
    tHandleLock: {
      title: 'Qulfni yoping',
      locked: 'Qulf yopildi',
    },
    cableLock: {
      title: 'Kabel qulfini kiriting',
      locked: 'Kabel qulfi yopildi',
      text: "Stansiya ustunidagi pinni qulflanguncha kiriting, keyin mahkamligini bilish uchun tortib ko'ring.",
      accessibilityButtonCableLock: 'Kabel qulfi yopildi',
      watchTutorial: "Videoni ko'rish",
    },
    rackLock: {
      title: "Kabelni ustun atrofiga o'rab, qulflang.",
      text: "Savatdagi pinni qulflanguncha old vilkaga kiriting, keyin mahkamligini bilish uchun tortib ko'ring.",
      locked: 'Ustun qulfi yopildi',
      watchTutorial: "Videoni ko'rish",
    },
    dockBike: {
      title: "Qulflash uchun velosipedni ustunga o'rnating.",
      locked: "Velosiped joyiga qo'yildi va qulflandi.",
      text: "Qulflanishi uchun velosiped to'g'ri o'rnatilganiga ishonch hosil qiling, keyin mahkamligini bilish uchun tortib ko'ring.",
    },
    onBikeLock: {
      title: 'Velosipedni qulflang',
      locked: 'Velosiped qulflandi',
      watchTutorial: "Videoni ko'rish",
      text: "Velosipeddagi qulfni yoping, keyin mahkamligini bilish uchun tortib ko'ring.",
    },
    ringLockOmniNoCable: {
      title: 'Halqa qulfni yoping',
      text: "Halqa qulfni kegaylar orasidan to'liq joyiga tushguncha suring; u bir marta signal beradi. Bir necha soniyadan keyin qulflanganini tasdiqlash uchun yana ikki marta signal beradi.",
      connectingLock: 'Qulfga ulanmoqda...',
      locked: 'Halqa qulf yopildi',
      watchTutorial: "Videoni ko'rish",
    },
    doorIsLock: {
      title: 'Eshik qulflangan.',
      doorOpen: 'Eshikni qulflang.',
      lockDoor: 'Shkaf eshigini mahkam yopib qulflang. Eshik qulflanganini tasdiqlang.',
      doorClosed: 'Eshik qulflangan.',
    },
    damageReport: {
      title:
        "Korpusda yoriq, teshik, yetishmayotgan yoki shikastlangan aksessuarlar yo'qligini tekshiring:",
      warningText: 'Xabaringiz keyingi foydalanuvchini himoya qiladi.',
    },
    photo: {
      title: 'Hamma buyumlar suratini yuboring.',
      cameraTextHeaderBike: "Suratda {{itemName}} to'liq va yopilgan qulf ko'rinyaptimi?",
      cameraTextHeaderNoke: "Shkaf ichidagi buyumlaringiz ko'rinyaptimi?",
      cameraTextTopBike: "Velosipedni to'liq va yopilgan qulfni suratga oling.",
      cameraTextTopNoke: 'Qulflashdan oldin shkaf ichidagi buyumlaringizni suratga oling.',
      cameraTextTopKayak: "Kayakni to'liq va yopilgan qulfni suratga oling.",
      endCameraTextTopKayak: "Hamma buyumlar va qulflangan eshik ko'rinyaptimi? (3/3)",
      cameraConfirmationTextKayak:
        "Butun korpus va aksessuarlar ko'rinayotganiga ishonch hosil qiling.",
      cameraConfirmationTextNoke: "Yopilgan qulf ko'rinyaptimi?",
      cameraConfirmationTextBike: "Suratda velosiped to'liq va yopilgan qulf ko'rinyaptimi?",
      cameraConstraintText:
        'Bu surat {{itemName}} yaxshi holatda qaytarilganining isboti sifatida saqlanadi.',
      sheetHeaderKayak:
        'Shkaf eshigini mahkam yopib qulflang. Hamma buyumlar va qulflangan eshikni suratga oling.',
      sheetDescriptionKayak:
        'Bu surat shkaf qulflangani va kayak yaxshi holatda qaytarilganining isboti sifatida saqlanadi.',
      sheetHeaderBike: "Velosipedni to'liq va yopilgan qulfni suratga oling",
      sheetDescriptionBike:
        'Bu surat velosiped yaxshi holatda qaytarilganining isboti sifatida saqlanadi.',
      sheetHeaderScooter: "Skuterni to'liq va yopilgan qulfni suratga oling",
      sheetDescriptionScooter:
        'Bu surat skuter yaxshi holatda qaytarilganining isboti sifatida saqlanadi.',
      sheetHeaderLawngame:
        'Eshikni mahkam qulflang. Hamma buyumlar va qulflangan eshikni suratga oling.',
      sheetDescriptionLawngame:
        'Bu surat hamma buyumlar yaxshi holatda qaytarilganining isboti sifatida saqlanadi.',
      sheetHeaderDefault: 'Ijaraga olingan buyum va yopilgan qulfni suratga oling',
      sheetDescriptionDefault:
        'Bu surat buyum yaxshi holatda qaytarilganining isboti sifatida saqlanadi.',
      sheetHeaderKayakDamage: "Kayakni ag'daring, butun korpus va aksessuarlarni suratga oling",
      sheetDescriptionKayakDamage:
        'Bu surat korpus holatining isboti sifatida saqlanadi. Keyingi ekranda shikast haqida xabar berishingiz mumkin.',
      sheetHeaderBikeDamage: "Shikastni tekshirish uchun velosipedni to'liq suratga oling",
      sheetDescriptionBikeDamage:
        'Bu surat velosiped holatining isboti sifatida saqlanadi. Keyingi ekranda shikast haqida xabar berishingiz mumkin.',
      sheetHeaderScooterDamage: "Shikastni tekshirish uchun skuterni to'liq suratga oling",
      sheetDescriptionScooterDamage:
        'Bu surat skuter holatining isboti sifatida saqlanadi. Keyingi ekranda shikast haqida xabar berishingiz mumkin.',
      sheetHeaderLawngameDamage: 'Shikastni tekshirish uchun hamma buyumlarni suratga oling',
      sheetDescriptionLawngameDamage:
        'Bu surat buyumlar holatining isboti sifatida saqlanadi. Keyingi ekranda shikast haqida xabar berishingiz mumkin.',
      sheetHeaderDefaultDamage: 'Shikastni tekshirish uchun ijaraga olingan buyumni suratga oling',
      sheetDescriptionDefaultDamage:
        'Bu surat buyum holatining isboti sifatida saqlanadi. Keyingi ekranda shikast haqida xabar berishingiz mumkin.',
    },
    voucher: {
      applied: "{{code}} qo'llandi",
      title: "Kupon qo'shish",
    },
    buttons: {
      openDoor: 'Eshikni ochish',
      ringLockIsLocked: 'Halqa qulf yopildi',
      doorIsLocked: 'Eshik qulflandi',
      allItemsReturned: 'Hamma buyumlar qaytarildi',
      openLocker: 'Shkafni ochish',
    },
  },
  toast: {
    error: {
      ending: "Ijarani yakunlab bo'lmadi",
      applyingVoucher: "Kuponni qo'llab bo'lmadi",
      unlocking: "Qurilma qulfini ochib bo'lmadi",
      uploadingPhoto: "Suratni yuklab bo'lmadi",
    },
    success: {
      voucherApplied: "Kupon qo'llandi",
      voucherAppliedDesc: "Kuponingiz muvaffaqiyatli qo'llandi",
      unlocked: 'Qurilma qulfi ochildi',
      rentalEnded: 'Ijara yakunlandi',
    },
  },
  errors: {
    bluetoothPermissionDenied: 'Bluetooth uchun ruxsat berilmadi',
    unableToCommunicate:
      "{{hardwareProduct}} bilan aloqa o'rnatib bo'lmadi. Yaqinida ekaningizga ishonch hosil qiling va qayta urinib ko'ring.",
    userDidNotCloseLock: "Qulfni to'liq yopmaganga o'xshaysiz. Iltimos, qayta urinib ko'ring.",
  },
};
