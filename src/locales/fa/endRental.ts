/*
 * Carries the Persian wording for finishing a rental: confirming the return place, closing the
 * lock, photographing the equipment, adding a voucher and seeing the summary. Under steps, each
 * group covers one task or one kind of lock, typically pairing a title that instructs or reports
 * progress with a text for the finished state. The photo group is organised by equipment type, and
 * the toast and errors groups hold the outcome messages. Nothing here decides which step comes
 * next; the object only answers lookups by key, so the order of the groups has no effect on the
 * order of the return.
 */
import type { Translation } from '../schema';

/**
 * The key locked does not mean the same everywhere: under connection it says the lock is
 * connected, under padLock, swingLock and tHandle that it was confirmed, and under lockPadlock
 * that it is closed. Photo sheet texts come as header and description for Kayak, Bike, Scooter,
 * Lawngame and Default, each with a Damage twin. The plain set calls the photo proof of a good
 * return; the Damage set calls it proof of condition and promises damage reporting on the next
 * screen, so swapping them misinforms the renter. The 3/3 in showsItemsAndDoor and
 * endCameraTextTopKayak is fixed text, not a computed counter.
 */
export const endRental: Translation['endRental'] = {
  completeReturnProcess: 'لطفاً مراحل بازگرداندن را کامل کنید',
  notChargedMessage:
    'هزینه‌ای از شما دریافت نمی‌شود. سپاسگزاریم و بابت ناراحتی پیش‌آمده عذر می‌خواهیم.',
  checkLocation: 'بررسی موقعیت مکانی',
  confirmLocation: 'لطفاً محل بازگرداندن را تأیید کنید.',
  returnStation: 'ایستگاه بازگرداندن',
  atLocation: 'در محل بازگرداندن هستم',
  thankYou: 'سپاسگزاریم!',
  rentalEnded: 'اجاره با موفقیت پایان یافت',
  rentalSummary: 'خلاصهٔ اجاره',
  activity: 'فعالیت',
  duration: 'مدت',
  total: 'مجموع',
  rateAndFinish: 'امتیاز دهید و تمام کنید',
  error: 'خطا',
  cameraHeader: {
    showsItemsAndDoor: 'همهٔ وسایل و در قفل‌شده دیده می‌شوند؟ 3/3',
  },
  steps: {
    returned: {
      title: 'بررسی کنید که بازگردانده شده باشد:',
      placeAllItems: 'همهٔ وسایل را در کمد بگذارید.',
      allReturned: 'همهٔ وسایل بازگردانده شده‌اند.',
      allReturnedV2: 'همهٔ وسایل به کمد بازگردانده شده‌اند.',
    },
    returnedBikeRoom: {
      title: 'همهٔ وسایل خود را برداشته‌اید؟',
      allReturned: 'همهٔ وسایل برداشته شده‌اند.',
    },
    lockPadlock: {
      title: 'قفل آویز را ببندید',
      locked: 'قفل آویز بسته است',
    },
    lockSwingLock: {
      title: 'قفل را ببندید',
      locked: 'قفل بسته است',
    },
    relockPadlock: {
      title: 'پیش از رفتن دوباره قفل کنید.',
      locked: 'قفل آویز دوباره بسته شد',
    },
    relockSwing: {
      title: 'پیش از رفتن دوباره قفل کنید.',
      locked: 'قفل دوباره بسته شد',
    },
    unlockPadlock: {
      title: 'در حال باز کردن قفل',
      unlocked: 'قفل باز شد',
    },
    location: {
      title: 'در حال بررسی موقعیت مکانی شما',
      confirmed: 'موقعیت مکانی تأیید شد',
    },
    ringLock: {
      title: 'قفل حلقه‌ای را ببندید',
      connectingLock: 'در حال اتصال به قفل...',
      locked: 'قفل حلقه‌ای بسته است',
      text: 'برای ایمن کردن دوچرخه، حلقهٔ قفل را پایین بدهید و پیش از ادامه مطمئن شوید که کاملاً جا افتاده است.',
      watchTutorial: 'تماشای آموزش',
    },
    connection: {
      title: 'در حال اتصال به قفل',
      locked: 'به قفل متصل شد',
    },
    padLock: {
      title: 'در حال جستجوی قفل آویز.',
      locked: 'قفل آویز تأیید شد.',
      text: 'دکمهٔ قفل آویز را نگه دارید تا چراغ سبز شود.',
    },
    swingLock: {
      title: 'در حال جستجوی قفل.',
      text: 'دسته را خلاف جهت عقربه‌های ساعت بچرخانید و سپس بکشید.',
      locked: 'قفل تأیید شد.',
    },
    tHandle: {
      title: 'در حال جستجوی قفل.',
      locked: 'قفل تأیید شد.',
      text: 'برای باز کردن کمد، قفل را خلاف جهت عقربه‌های ساعت بچرخانید.',
    },
    tHandleLock: {
      title: 'قفل را ببندید',
      locked: 'قفل بسته است',
    },
    cableLock: {
      title: 'قفل کابلی را جا بزنید',
      locked: 'قفل کابلی بسته است',
      text: 'پین پایهٔ ایستگاه را وارد کنید تا قفل شود، سپس آن را بکشید تا از محکم بودنش مطمئن شوید.',
      accessibilityButtonCableLock: 'قفل کابلی بسته است',
      watchTutorial: 'تماشای آموزش',
    },
    rackLock: {
      title: 'کابل را دور پایه بپیچید و قفل کنید.',
      text: 'پین سبد را در دوشاخهٔ جلو وارد کنید تا قفل شود، سپس آن را بکشید تا از محکم بودنش مطمئن شوید.',
      locked: 'قفل پایه بسته است',
      watchTutorial: 'تماشای آموزش',
    },
    dockBike: {
      title: 'برای قفل کردن، دوچرخه را در پایه قرار دهید.',
      locked: 'دوچرخه در پایه قرار گرفت و قفل شد.',
      text: 'مطمئن شوید که دوچرخه درست در پایه قرار گرفته تا قفل شود، سپس آن را بکشید تا از محکم بودنش مطمئن شوید.',
    },
    onBikeLock: {
      title: 'دوچرخه را قفل کنید',
      locked: 'دوچرخه قفل است',
      watchTutorial: 'تماشای آموزش',
      text: 'قفل روی دوچرخه را ببندید، سپس آن را بکشید تا از محکم بودنش مطمئن شوید.',
    },
    ringLockOmniNoCable: {
      title: 'قفل حلقه‌ای را ببندید',
      text: 'قفل حلقه‌ای را از میان پره‌ها رد کنید تا کاملاً جا بیفتد؛ یک بار بوق می‌زند. پس از چند لحظه، دو بار دیگر بوق می‌زند تا بسته شدن را تأیید کند.',
      connectingLock: 'در حال اتصال به قفل...',
      locked: 'قفل حلقه‌ای بسته است',
      watchTutorial: 'تماشای آموزش',
    },
    doorIsLock: {
      title: 'در قفل است.',
      doorOpen: 'در را قفل کنید.',
      lockDoor: 'در کمد را محکم ببندید تا قفل شود. تأیید کنید که در قفل است.',
      doorClosed: 'در قفل است.',
    },
    damageReport: {
      title: 'بدنه را از نظر ترک، سوراخ و لوازم گم‌شده یا آسیب‌دیده بررسی کنید:',
      warningText: 'گزارش شما اجاره‌کنندهٔ بعدی را ایمن نگه می‌دارد.',
    },
    photo: {
      title: 'عکسی از همهٔ وسایل بفرستید.',
      cameraTextHeaderBike: 'آیا {{itemName}} به‌طور کامل و قفل بسته دیده می‌شوند؟',
      cameraTextHeaderNoke: 'وسایل شما داخل کمد دیده می‌شوند؟',
      cameraTextTopBike: 'از تمام دوچرخه و قفل بسته عکس بگیرید.',
      cameraTextTopNoke: 'پیش از قفل کردن، از وسایل خود داخل کمد عکس بگیرید.',
      cameraTextTopKayak: 'از تمام کایاک و قفل بسته عکس بگیرید.',
      endCameraTextTopKayak: 'همهٔ وسایل و در قفل‌شده دیده می‌شوند؟ (3/3)',
      cameraConfirmationTextKayak: 'مطمئن شوید که تمام بدنه و لوازم دیده می‌شوند.',
      cameraConfirmationTextNoke: 'قفل بسته دیده می‌شود؟',
      cameraConfirmationTextBike: 'آیا تمام دوچرخه و قفل بسته در عکس دیده می‌شوند؟',
      cameraConstraintText:
        'این عکس به‌عنوان مدرک بازگرداندن {{itemName}} در وضعیت خوب نگهداری می‌شود.',
      sheetHeaderKayak: 'در کمد را محکم ببندید تا قفل شود. از همهٔ وسایل و در قفل‌شده عکس بگیرید.',
      sheetDescriptionKayak:
        'این عکس به‌عنوان مدرک قفل بودن کمد و بازگرداندن کایاک در وضعیت خوب نگهداری می‌شود.',
      sheetHeaderBike: 'از تمام دوچرخه و قفل بسته عکس بگیرید',
      sheetDescriptionBike: 'این عکس به‌عنوان مدرک بازگرداندن دوچرخه در وضعیت خوب نگهداری می‌شود.',
      sheetHeaderScooter: 'از تمام اسکوتر و قفل بسته عکس بگیرید',
      sheetDescriptionScooter: 'این عکس به‌عنوان مدرک بازگرداندن اسکوتر در وضعیت خوب نگهداری می‌شود.',
      sheetHeaderLawngame: 'در را محکم قفل کنید. از همهٔ وسایل و در قفل‌شده عکس بگیرید.',
      sheetDescriptionLawngame:
        'این عکس به‌عنوان مدرک بازگرداندن همهٔ وسایل در وضعیت خوب نگهداری می‌شود.',
      sheetHeaderDefault: 'از وسیلهٔ اجاره‌ای و قفل بسته عکس بگیرید',
      sheetDescriptionDefault: 'این عکس به‌عنوان مدرک بازگرداندن وسیله در وضعیت خوب نگهداری می‌شود.',
      sheetHeaderKayakDamage: 'کایاک را برگردانید و از تمام بدنه و لوازم عکس بگیرید',
      sheetDescriptionKayakDamage:
        'این عکس به‌عنوان مدرک وضعیت بدنه نگهداری می‌شود. می‌توانید در صفحهٔ بعد هر آسیبی را گزارش دهید.',
      sheetHeaderBikeDamage: 'برای بررسی آسیب، از تمام دوچرخه عکس بگیرید',
      sheetDescriptionBikeDamage:
        'این عکس به‌عنوان مدرک وضعیت دوچرخه نگهداری می‌شود. می‌توانید در صفحهٔ بعد هر آسیبی را گزارش دهید.',
      sheetHeaderScooterDamage: 'برای بررسی آسیب، از تمام اسکوتر عکس بگیرید',
      sheetDescriptionScooterDamage:
        'این عکس به‌عنوان مدرک وضعیت اسکوتر نگهداری می‌شود. می‌توانید در صفحهٔ بعد هر آسیبی را گزارش دهید.',
      sheetHeaderLawngameDamage: 'برای بررسی آسیب، از همهٔ وسایل عکس بگیرید',
      sheetDescriptionLawngameDamage:
        'این عکس به‌عنوان مدرک وضعیت وسایل نگهداری می‌شود. می‌توانید در صفحهٔ بعد هر آسیبی را گزارش دهید.',
      sheetHeaderDefaultDamage: 'برای بررسی آسیب، از وسیلهٔ اجاره‌ای عکس بگیرید',
      sheetDescriptionDefaultDamage:
        'این عکس به‌عنوان مدرک وضعیت وسیله نگهداری می‌شود. می‌توانید در صفحهٔ بعد هر آسیبی را گزارش دهید.',
    },
    voucher: {
      applied: 'کد {{code}} اعمال شد',
      title: 'افزودن کوپن',
    },
    buttons: {
      openDoor: 'باز کردن در',
      ringLockIsLocked: 'قفل حلقه‌ای بسته است',
      doorIsLocked: 'در قفل است',
      allItemsReturned: 'همهٔ وسایل بازگردانده شد',
      openLocker: 'باز کردن کمد',
    },
  },
  toast: {
    error: {
      ending: 'پایان دادن به اجاره ممکن نشد',
      applyingVoucher: 'اعمال کوپن ممکن نشد',
      unlocking: 'باز کردن قفل دستگاه ممکن نشد',
      uploadingPhoto: 'بارگذاری عکس ممکن نشد',
    },
    success: {
      voucherApplied: 'کوپن اعمال شد',
      voucherAppliedDesc: 'کوپن شما با موفقیت اعمال شد',
      unlocked: 'قفل دستگاه باز شد',
      rentalEnded: 'اجاره پایان یافت',
    },
  },
  errors: {
    bluetoothPermissionDenied: 'اجازهٔ بلوتوث داده نشد',
    unableToCommunicate:
      'ارتباط با {{hardwareProduct}} برقرار نشد. مطمئن شوید که نزدیک آن هستید و دوباره تلاش کنید.',
    userDidNotCloseLock: 'به نظر می‌رسد قفل را درست نبسته‌اید. لطفاً دوباره تلاش کنید.',
  },
};
