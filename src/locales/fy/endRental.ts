/*
 * Contains the Frisian text for finishing a rental: confirming the return place, putting items
 * back, closing the various locks, taking photos, and the closing summary and error messages. The
 * strings are grouped under steps by the action or lock type they describe, while toast and errors
 * hold the outcome messages. Nothing here decides which step is shown or in what order; that
 * choice belongs to whoever reads the object. Translation['endRental'] fixes the expected key
 * structure at compile time.
 */
import type { Translation } from '../schema';

/**
 * Most lock steps pair a title for the task in progress with a locked text for its completion;
 * other steps name the completed state allReturned, unlocked or confirmed. padLock, swingLock and
 * tHandle describe searching for a lock, whereas lockPadlock, lockSwingLock and tHandleLock ask
 * the user to close one. returnedBikeRoom asks whether items were taken out, the reverse of
 * returned. {{itemName}} sits mid-sentence and needs its own article: "de fyts" gives "Binne de
 * fyts en it tichte slot hielendal te sjen?". The 3/3 counters are fixed text. Photo texts ending
 * in Damage say damage can be reported on the next screen, so they depend on that screen order.
 */
export const endRental: Translation['endRental'] = {
  completeReturnProcess: 'Meitsje it ynleverjen ôf',
  notChargedMessage: 'Der wurdt neat yn rekken brocht. Tank, en sorry foar it ûngemak.',
  checkLocation: 'Lokaasje kontrolearje',
  confirmLocation: "Befêstigje it plak dêr'tst ynleverest.",
  returnStation: 'Ynleverstasjon',
  atLocation: 'Ik bin op it ynleverplak',
  thankYou: 'Tige tank!',
  rentalEnded: 'De hier is beëinige',
  rentalSummary: 'Oersjoch fan de hier',
  activity: 'Aktiviteit',
  duration: 'Doer',
  total: 'Totaal',
  rateAndFinish: 'Wurdearje en klear',
  error: 'Flater',
  cameraHeader: {
    showsItemsAndDoor: 'Binne alle spullen en de sletten doar te sjen? 3/3',
  },
  steps: {
    returned: {
      title: 'Kontrolearje oft werom is:',
      placeAllItems: 'Lis alle spullen yn it kluske.',
      allReturned: 'Alle spullen binne werom.',
      allReturnedV2: 'Alle spullen lizze wer yn it kluske.',
    },
    returnedBikeRoom: {
      title: 'Hast alle spullen derút helle?',
      allReturned: 'Alle spullen binne derút.',
    },
    lockPadlock: {
      title: 'Doch it hingslot op slot',
      locked: 'It hingslot is op slot',
    },
    lockSwingLock: {
      title: 'Doch it slot ticht',
      locked: 'It slot is ticht',
    },
    relockPadlock: {
      title: "Op 'e nij op slot dien foar it fuortgean.",
      locked: 'It hingslot is wer op slot',
    },
    relockSwing: {
      title: "Op 'e nij op slot dien foar it fuortgean.",
      locked: 'It slot is wer ticht',
    },
    unlockPadlock: {
      title: 'Oan it iepenjen',
      unlocked: 'Iepene',
    },
    location: {
      title: 'Dyn lokaasje wurdt neigien',
      confirmed: 'Lokaasje befêstige',
    },
    ringLock: {
      title: 'Doch it ringslot op slot',
      connectingLock: 'Ferbining meitsje mei it slot...',
      locked: 'It ringslot is op slot',
      text: 'Druk de slotring nei ûnderen om de fyts feilich te setten, en soargje dat er hielendal ticht is foardatst trochgiest.',
      watchTutorial: 'Utlis besjen',
    },
    connection: {
      title: 'Ferbining meitsje mei it slot',
      locked: 'Ferbûn mei it slot',
    },
    padLock: {
      title: 'It hingslot wurdt socht.',
      locked: 'Hingslot befêstige.',
      text: 'Hâld de knop op it hingslot yndrukt oant it ljocht grien wurdt.',
    },
    swingLock: {
      title: 'It slot wurdt socht.',
      text: 'Draai de hângreep tsjin de klok yn en lûk dan.',
      locked: 'Slot befêstige.',
    },
    tHandle: {
      title: 'It slot wurdt socht.',
      locked: 'Slot befêstige.',
      text: 'Draai it slot tsjin de klok yn om it kluske iepen te dwaan.',
    },
    tHandleLock: {
      title: 'Doch it slot ticht',
      locked: 'It slot is ticht',
    },
    cableLock: {
      title: 'Stek it kabelslot deryn',
      locked: 'It kabelslot is op slot',
      text: 'Stek de pin fan it stasjonsrek deryn oant er fêst sit, en lûk dêrnei om it wis te witten.',
      accessibilityButtonCableLock: 'It kabelslot is op slot',
      watchTutorial: 'Utlis besjen',
    },
    rackLock: {
      title: 'Lis de kabel om it rek en doch him op slot.',
      text: 'Stek de pin út it kuorke yn de foarfoarke oant er fêst sit, en lûk dêrnei om it wis te witten.',
      locked: 'It rekslot is op slot',
      watchTutorial: 'Utlis besjen',
    },
    dockBike: {
      title: 'Set de fyts yn it rek om him op slot te dwaan.',
      locked: 'De fyts stiet yn it rek en is op slot.',
      text: 'Soargje dat de fyts goed yn it rek stiet en op slot giet, en lûk dêrnei oan de fyts om it wis te witten.',
    },
    onBikeLock: {
      title: 'Doch de fyts op slot',
      locked: 'De fyts is op slot',
      watchTutorial: 'Utlis besjen',
      text: 'Doch it slot op de fyts ticht en lûk dêrnei om it wis te witten.',
    },
    ringLockOmniNoCable: {
      title: 'Doch it ringslot op slot',
      text: 'Skow it ringslot hielendal troch de speaken; it piept ien kear. Efkes letter piept it noch twa kear as it op slot is.',
      connectingLock: 'Ferbining meitsje mei it slot...',
      locked: 'It ringslot is op slot',
      watchTutorial: 'Utlis besjen',
    },
    doorIsLock: {
      title: 'De doar is op slot.',
      doorOpen: 'Doch de doar op slot.',
      lockDoor:
        'Doch de doar fan it kluske op slot troch him stevich ticht te dwaan. Befêstigje dat de doar op slot is.',
      doorClosed: 'De doar is op slot.',
    },
    damageReport: {
      title:
        'Kontrolearje de romp op barsten en gatten, en oft der taheakken misse of skansearre binne:',
      warningText: 'Dyn melding hâldt de folgjende hierder feilich.',
    },
    photo: {
      title: 'Stjoer in foto fan alle spullen.',
      cameraTextHeaderBike: 'Binne {{itemName}} en it tichte slot hielendal te sjen?',
      cameraTextHeaderNoke: 'Binne dyn spullen yn it kluske te sjen?',
      cameraTextTopBike: 'Meitsje in foto fan de hiele fyts en it tichte slot.',
      cameraTextTopNoke: 'Meitsje foar it ôfsluten in foto fan dyn spullen yn it kluske.',
      cameraTextTopKayak: 'Meitsje in foto fan de hiele kajak en it tichte slot.',
      endCameraTextTopKayak: 'Binne alle spullen en de sletten doar te sjen? (3/3)',
      cameraConfirmationTextKayak: 'Soargje dat de hiele romp en de taheakken te sjen binne.',
      cameraConfirmationTextNoke: 'Is it tichte slot te sjen?',
      cameraConfirmationTextBike: 'Lit de foto de hiele fyts en it tichte slot sjen?',
      cameraConstraintText:
        'Dizze foto wurdt bewarre as bewiis dat {{itemName}} yn goede steat ynlevere is.',
      sheetHeaderKayak:
        'Doch de doar fan it kluske op slot troch him stevich ticht te dwaan. Fotografearje alle spullen en de sletten doar.',
      sheetDescriptionKayak:
        'Dizze foto wurdt bewarre as bewiis dat it kluske op slot is en de kajak yn goede steat ynlevere is.',
      sheetHeaderBike: 'Meitsje in foto fan de hiele fyts en it tichte slot',
      sheetDescriptionBike:
        'Dizze foto wurdt bewarre as bewiis dat de fyts yn goede steat ynlevere is.',
      sheetHeaderScooter: 'Meitsje in foto fan de hiele step en it tichte slot',
      sheetDescriptionScooter:
        'Dizze foto wurdt bewarre as bewiis dat de step yn goede steat ynlevere is.',
      sheetHeaderLawngame:
        'Doch de doar goed op slot. Fotografearje alle spullen en de sletten doar.',
      sheetDescriptionLawngame:
        'Dizze foto wurdt bewarre as bewiis dat alle spullen yn goede steat ynlevere binne.',
      sheetHeaderDefault: 'Meitsje in foto fan it hierde en it tichte slot',
      sheetDescriptionDefault:
        'Dizze foto wurdt bewarre as bewiis dat it hierde yn goede steat ynlevere is.',
      sheetHeaderKayakDamage: 'Draai de kajak om en fotografearje de hiele romp en de taheakken',
      sheetDescriptionKayakDamage:
        'Dizze foto wurdt bewarre as bewiis fan de steat fan de romp. Skea kinst op it folgjende skerm melde.',
      sheetHeaderBikeDamage: 'Fotografearje de hiele fyts foar de skeakontrôle',
      sheetDescriptionBikeDamage:
        'Dizze foto wurdt bewarre as bewiis fan de steat fan de fyts. Skea kinst op it folgjende skerm melde.',
      sheetHeaderScooterDamage: 'Fotografearje de hiele step foar de skeakontrôle',
      sheetDescriptionScooterDamage:
        'Dizze foto wurdt bewarre as bewiis fan de steat fan de step. Skea kinst op it folgjende skerm melde.',
      sheetHeaderLawngameDamage: 'Fotografearje alle spullen foar de skeakontrôle',
      sheetDescriptionLawngameDamage:
        'Dizze foto wurdt bewarre as bewiis fan de steat fan de spullen. Skea kinst op it folgjende skerm melde.',
      sheetHeaderDefaultDamage: 'Fotografearje it hierde foar de skeakontrôle',
      sheetDescriptionDefaultDamage:
        'Dizze foto wurdt bewarre as bewiis fan de steat fan it hierde. Skea kinst op it folgjende skerm melde.',
    },
    voucher: {
      applied: '{{code}} tapast',
      title: 'Tegoedbon taheakje',
    },
    buttons: {
      openDoor: 'Doar iepenje',
      ringLockIsLocked: 'Ringslot is op slot',
      doorIsLocked: 'Doar is op slot',
      allItemsReturned: 'Alles is werom',
      openLocker: 'Kluske iepenje',
    },
  },
  toast: {
    error: {
      ending: 'Flater by it beëinigjen fan de hier',
      applyingVoucher: 'Flater by it brûken fan de tegoedbon',
      unlocking: 'It materiaal koe net iepene wurde',
      uploadingPhoto: 'Flater by it opladen fan de foto',
    },
    success: {
      voucherApplied: 'Tegoedbon tapast',
      voucherAppliedDesc: 'Dyn tegoedbon is tapast',
      unlocked: 'Materiaal iepene',
      rentalEnded: 'Hier beëinige',
    },
  },
  errors: {
    bluetoothPermissionDenied: 'Tastimming foar Bluetooth wegere',
    unableToCommunicate:
      'Gjin ferbining mei {{hardwareProduct}}. Soargje datst tichteby bist en besykje it nochris.',
    userDidNotCloseLock:
      'It liket derop datst it slot net goed tichtdien hast. Besykje it nochris.',
  },
};
