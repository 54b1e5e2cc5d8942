/*
 * Supplies the Urdu wording for finishing a rental, from confirming the return place through
 * locking, photographing and reporting damage to the closing summary. The steps branch groups
 * texts by stage or lock kind, usually pairing a title that asks for or announces an action with a
 * text for the state reached, such as locked, unlocked or confirmed. Nothing here fixes the order
 * in which stages run; the object only holds text to look up. Toasts and errors sit beside the
 * steps and cover outcomes such as a failed upload or a lock that cannot be contacted. The type
 * import checks the structure and leaves no runtime dependency.
 */
import type { Translation } from '../schema';

/**
 * Similar step names are not interchangeable: returned asks for items to be put into the locker,
 * while returnedBikeRoom asks whether they have been taken out, and padLock covers searching for a
 * lock whereas lockPadlock asks for it to be closed. In photo, the Kayak, Bike, Scooter, Lawngame
 * and Default sheets each have a header and description for proof of return, plus a Damage pair
 * for recording condition, so another product needs four texts. Urdu verbs agree in gender, so the
 * scooter's return sentence differs from the bike's by more than its noun. The 3/3 markers are
 * fixed text and do not follow a changing step count.
 */
export const endRental: Translation['endRental'] = {
  completeReturnProcess: 'براہ کرم واپسی کا عمل مکمل کریں',
  notChargedMessage: 'آپ سے کوئی رقم نہیں لی جائے گی۔ شکریہ، اور زحمت کے لیے معذرت۔',
  checkLocation: 'مقام چیک کریں',
  confirmLocation: 'براہ کرم واپسی کے مقام کی تصدیق کریں۔',
  returnStation: 'واپسی کا اسٹیشن',
  atLocation: 'میں واپسی کے مقام پر ہوں',
  thankYou: 'شکریہ!',
  rentalEnded: 'رینٹل کامیابی سے ختم ہو گیا',
  rentalSummary: 'رینٹل کا خلاصہ',
  activity: 'سرگرمی',
  duration: 'دورانیہ',
  total: 'کل',
  rateAndFinish: 'ریٹنگ دیں اور مکمل کریں',
  error: 'خرابی',
  cameraHeader: {
    showsItemsAndDoor: 'کیا سارا سامان اور لاک شدہ دروازہ نظر آ رہا ہے؟ 3/3',
  },
  steps: {
    returned: {
      title: 'چیک کریں کہ واپس ہو گیا ہے:',
      placeAllItems: 'سارا سامان لاکر میں رکھیں۔',
      allReturned: 'سارا سامان واپس کر دیا گیا ہے۔',
      allReturnedV2: 'سارا سامان لاکر میں واپس رکھ دیا گیا ہے۔',
    },
    returnedBikeRoom: {
      title: 'کیا آپ نے اپنا سارا سامان نکال لیا ہے؟',
      allReturned: 'سارا سامان نکال لیا گیا ہے۔',
    },
    lockPadlock: {
      title: 'پیڈ لاک بند کریں',
      locked: 'پیڈ لاک بند ہے',
    },
    lockSwingLock: {
      title: 'لاک بند کریں',
      locked: 'لاک بند ہے',
    },
    relockPadlock: {
      title: 'جانے سے پہلے دوبارہ لاک کریں۔',
      locked: 'پیڈ لاک دوبارہ بند ہو گیا',
    },
    relockSwing: {
      title: 'جانے سے پہلے دوبارہ لاک کریں۔',
      locked: 'لاک دوبارہ بند ہو گیا',
    },
    unlockPadlock: {
      title: 'لاک کھل رہا ہے',
      unlocked: 'لاک کھل گیا',
    },
    location: {
      title: 'آپ کا مقام چیک ہو رہا ہے',
      confirmed: 'مقام کی تصدیق ہو گئی',
    },
    ringLock: {
      title: 'حلقہ لاک بند کریں',
      connectingLock: 'لاک سے رابطہ ہو رہا ہے...',
      locked: 'حلقہ لاک بند ہے',
      text: 'سائیکل محفوظ کرنے کے لیے لاک کا حلقہ نیچے دبائیں اور آگے بڑھنے سے پہلے دیکھ لیں کہ وہ پوری طرح بند ہو گیا ہے۔',
      watchTutorial: 'ویڈیو دیکھیں',
    },
    connection: {
      title: 'لاک سے رابطہ ہو رہا ہے',
      locked: 'لاک سے رابطہ ہو گیا',
    },
    padLock: {
      title: 'پیڈ لاک تلاش ہو رہا ہے۔',
      locked: 'پیڈ لاک کی تصدیق ہو گئی۔',
      text: 'پیڈ لاک کا بٹن دبائے رکھیں جب تک بتی سبز نہ ہو جائے۔',
    },
    swingLock: {
      title: 'لاک تلاش ہو رہا ہے۔',
      text: 'ہینڈل کو گھڑی کی الٹی سمت گھمائیں، پھر کھینچیں۔',
      locked: 'لاک کی تصدیق ہو گئی۔',
    },
    tHandle: {
      title: 'لاک تلاش ہو رہا ہے۔',
      locked: 'لاک کی تصدیق ہو گئی۔',
      text: 'لاکر کھولنے کے لیے لاک کو گھڑی کی الٹی سمت گھمائیں۔',
    },
    tHandleLock: {
      title: 'لاک بند کریں',
      locked: 'لاک بند ہے',
    },
    cableLock: {
      title: 'کیبل لاک لگائیں',
      locked: 'کیبل لاک بند ہے',
      text: 'اسٹیشن کے ریک کی پن کو لاک ہونے تک اندر ڈالیں، پھر کھینچ کر دیکھیں کہ وہ مضبوط ہے۔',
      accessibilityButtonCableLock: 'کیبل لاک بند ہے',
      watchTutorial: 'ویڈیو دیکھیں',
    },
    rackLock: {
      title: 'کیبل کو ریک کے گرد لپیٹ کر لاک کریں۔',
      text: 'ٹوکری کی پن کو لاک ہونے تک اگلے فورک میں ڈالیں، پھر کھینچ کر دیکھیں کہ وہ مضبوط ہے۔',
      locked: 'ریک لاک بند ہے',
      watchTutorial: 'ویڈیو دیکھیں',
    },
    dockBike: {
      title: 'لاک کرنے کے لیے سائیکل کو ریک میں لگائیں۔',
      locked: 'سائیکل ریک میں لگ کر لاک ہو گئی ہے۔',
      text: 'دیکھ لیں کہ سائیکل ریک میں ٹھیک سے لگی ہے تاکہ لاک ہو جائے، پھر کھینچ کر دیکھیں کہ وہ مضبوط ہے۔',
    },
    onBikeLock: {
      title: 'سائیکل لاک کریں',
      locked: 'سائیکل لاک ہے',
      watchTutorial: 'ویڈیو دیکھیں',
      text: 'سائیکل پر لگا لاک بند کریں، پھر کھینچ کر دیکھیں کہ وہ مضبوط ہے۔',
    },
    ringLockOmniNoCable: {
      title: 'حلقہ لاک بند کریں',
      text: 'حلقہ لاک کو تیلیوں کے بیچ سے پوری طرح اپنی جگہ تک سرکائیں؛ وہ ایک بار بیپ کرے گا۔ چند لمحوں بعد بند ہونے کی تصدیق کے لیے دو بار اور بیپ کرے گا۔',
      connectingLock: 'لاک سے رابطہ ہو رہا ہے...',
      locked: 'حلقہ لاک بند ہے',
      watchTutorial: 'ویڈیو دیکھیں',
    },
    doorIsLock: {
      title: 'دروازہ لاک ہے۔',
      doorOpen: 'دروازہ لاک کریں۔',
      lockDoor: 'لاکر کا دروازہ مضبوطی سے بند کر کے لاک کریں۔ تصدیق کریں کہ دروازہ لاک ہے۔',
      doorClosed: 'دروازہ لاک ہے۔',
    },
    damageReport: {
      title: 'ڈھانچے میں دراڑیں، سوراخ اور غائب یا خراب لوازمات چیک کریں:',
      warningText: 'آپ کی رپورٹ اگلے صارف کو محفوظ رکھتی ہے۔',
    },
    photo: {
      title: 'سارے سامان کی تصویر بھیجیں۔',
      cameraTextHeaderBike: 'کیا {{itemName}} پوری طرح اور بند لاک کے ساتھ نظر آ رہی ہے؟',
      cameraTextHeaderNoke: 'کیا لاکر کے اندر آپ کا سامان نظر آ رہا ہے؟',
      cameraTextTopBike: 'پوری سائیکل اور بند لاک کی تصویر لیں۔',
      cameraTextTopNoke: 'لاک کرنے سے پہلے لاکر کے اندر اپنے سامان کی تصویر لیں۔',
      cameraTextTopKayak: 'پوری کایاک اور بند لاک کی تصویر لیں۔',
      endCameraTextTopKayak: 'کیا سارا سامان اور لاک شدہ دروازہ نظر آ رہا ہے؟ (3/3)',
      cameraConfirmationTextKayak: 'دیکھ لیں کہ پورا ڈھانچہ اور لوازمات نظر آ رہے ہیں۔',
      cameraConfirmationTextNoke: 'کیا بند لاک نظر آ رہا ہے؟',
      cameraConfirmationTextBike: 'کیا تصویر میں پوری سائیکل اور بند لاک نظر آ رہے ہیں؟',
      cameraConstraintText:
        'یہ تصویر اس ثبوت کے طور پر محفوظ ہو گی کہ {{itemName}} اچھی حالت میں واپس کی گئی۔',
      sheetHeaderKayak:
        'لاکر کا دروازہ مضبوطی سے بند کر کے لاک کریں۔ سارے سامان اور لاک شدہ دروازے کی تصویر لیں۔',
      sheetDescriptionKayak:
        'یہ تصویر اس ثبوت کے طور پر محفوظ ہو گی کہ لاکر لاک ہے اور کایاک اچھی حالت میں واپس کی گئی۔',
      sheetHeaderBike: 'پوری سائیکل اور بند لاک کی تصویر لیں',
      sheetDescriptionBike:
        'یہ تصویر اس ثبوت کے طور پر محفوظ ہو گی کہ سائیکل اچھی حالت میں واپس کی گئی۔',
      sheetHeaderScooter: 'پورے اسکوٹر اور بند لاک کی تصویر لیں',
      sheetDescriptionScooter:
        'یہ تصویر اس ثبوت کے طور پر محفوظ ہو گی کہ اسکوٹر اچھی حالت میں واپس کیا گیا۔',
      sheetHeaderLawngame: 'دروازہ مضبوطی سے لاک کریں۔ سارے سامان اور لاک شدہ دروازے کی تصویر لیں۔',
      sheetDescriptionLawngame:
        'یہ تصویر اس ثبوت کے طور پر محفوظ ہو گی کہ سارا سامان اچھی حالت میں واپس کیا گیا۔',
      sheetHeaderDefault: 'کرائے کی چیز اور بند لاک کی تصویر لیں',
      sheetDescriptionDefault:
        'یہ تصویر اس ثبوت کے طور پر محفوظ ہو گی کہ چیز اچھی حالت میں واپس کی گئی۔',
      sheetHeaderKayakDamage: 'کایاک کو الٹائیں اور پورے ڈھانچے اور لوازمات کی تصویر لیں',
      sheetDescriptionKayakDamage:
        'یہ تصویر ڈھانچے کی حالت کے ثبوت کے طور پر محفوظ ہو گی۔ آپ اگلی اسکرین پر کسی بھی نقصان کی اطلاع دے سکتے ہیں۔',
      sheetHeaderBikeDamage: 'نقصان کی جانچ کے لیے پوری سائیکل کی تصویر لیں',
      sheetDescriptionBikeDamage:
        'یہ تصویر سائیکل کی حالت کے ثبوت کے طور پر محفوظ ہو گی۔ آپ اگلی اسکرین پر کسی بھی نقصان کی اطلاع دے سکتے ہیں۔',
      sheetHeaderScooterDamage: 'نقصان کی جانچ کے لیے پورے اسکوٹر کی تصویر لیں',
      sheetDescriptionScooterDamage:
        'یہ تصویر اسکوٹر کی حالت کے ثبوت کے طور پر محفوظ ہو گی۔ آپ اگلی اسکرین پر کسی بھی نقصان کی اطلاع دے سکتے ہیں۔',
      sheetHeaderLawngameDamage: 'نقصان کی جانچ کے لیے سارے سامان کی تصویر لیں',
      sheetDescriptionLawngameDamage:
        'یہ تصویر سامان کی حالت کے ثبوت کے طور پر محفوظ ہو گی۔ آپ اگلی اسکرین پر کسی بھی نقصان کی اطلاع دے سکتے ہیں۔',
      sheetHeaderDefaultDamage: 'نقصان کی جانچ کے لیے کرائے کی چیز کی تصویر لیں',
      sheetDescriptionDefaultDamage:
        'یہ تصویر چیز کی حالت کے ثبوت کے طور پر محفوظ ہو گی۔ آپ اگلی اسکرین پر کسی بھی نقصان کی اطلاع دے سکتے ہیں۔',
    },
    voucher: {
      applied: 'کوڈ {{code}} لاگو ہو گیا',
      title: 'واؤچر شامل کریں',
    },
    buttons: {
      openDoor: 'دروازہ کھولیں',
      ringLockIsLocked: 'حلقہ لاک بند ہے',
      doorIsLocked: 'دروازہ لاک ہے',
      allItemsReturned: 'سارا سامان واپس ہو گیا',
      openLocker: 'لاکر کھولیں',
    },
  },
  toast: {
    error: {
      ending: 'رینٹل ختم نہیں ہو سکا',
      applyingVoucher: 'واؤچر لاگو نہیں ہو سکا',
      unlocking: 'آلے کا لاک نہیں کھل سکا',
      uploadingPhoto: 'تصویر اپ لوڈ نہیں ہو سکی',
    },
    success: {
      voucherApplied: 'واؤچر لاگو ہو گیا',
      voucherAppliedDesc: 'آپ کا واؤچر کامیابی سے لاگو ہو گیا',
      unlocked: 'آلے کا لاک کھل گیا',
      rentalEnded: 'رینٹل ختم ہو گیا',
    },
  },
  errors: {
    bluetoothPermissionDenied: 'بلوٹوتھ کی اجازت نہیں ملی',
    unableToCommunicate:
      'اس {{hardwareProduct}} سے رابطہ نہیں ہو سکا۔ یقینی بنائیں کہ آپ اس کے قریب ہیں اور دوبارہ کوشش کریں۔',
    userDidNotCloseLock: 'لگتا ہے کہ آپ نے لاک ٹھیک سے بند نہیں کیا۔ براہ کرم دوبارہ کوشش کریں۔',
  },
};
