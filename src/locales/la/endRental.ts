/*
 * Holds the Latin wording shown while a user brings a rental to its end, as one constant object of
 * nested strings with no logic of its own. The type-only import vanishes when compiled, so loading
 * this module pulls in nothing at run time and merely builds the object. General screen text sits
 * at the top level, the wording for single actions such as locking, taking a photo or adding a
 * voucher sits under steps, and short result notices and longer failure texts sit under toast and
 * errors. A consumer reaches a text by its key path, for example steps.photo.title, so the keys
 * are the contract and the values are free to be reworded.
 */
import type { Translation } from '../schema';

/**
 * The annotation makes the compiler compare this literal with the shared shape, so a required key
 * left out stops the build. Names inside double braces are placeholders and stay untranslated:
 * with code set to ABC, voucher.applied reads "ABC adhibitus". The 3/3 in cameraHeader and
 * endCameraTextTopKayak is plain text and will not follow a changed count. Under padLock,
 * swingLock and tHandle, locked says the lock was confirmed, and under connection that it is
 * connected, whereas lockPadlock.locked says it is shut. Photo sheet texts pair a header and a
 * description per item kind, with a second set ending in Damage.
 */
export const endRental: Translation['endRental'] = {
  completeReturnProcess: 'Quaeso, perfice redditionem',
  notChargedMessage: 'Nihil a te exigetur. Gratias tibi agimus, et ignosce molestiae.',
  checkLocation: 'Inspice locum',
  confirmLocation: 'Confirma locum redditionis tuum.',
  returnStation: 'Statio redditionis',
  atLocation: 'Sum in loco redditionis',
  thankYou: 'Gratias tibi agimus!',
  rentalEnded: 'Conductio feliciter finita',
  rentalSummary: 'Summarium conductionis',
  activity: 'Actio',
  duration: 'Duratio',
  total: 'Summa',
  rateAndFinish: 'Aestima et perfice',
  error: 'Erratum',
  cameraHeader: {
    showsItemsAndDoor: 'Monstratne omnes res et ianuam obseratam? 3/3',
  },
  steps: {
    returned: {
      title: 'Inspice num redditae sint:',
      placeAllItems: 'Pone omnes res in armario.',
      allReturned: 'Omnes res redditae sunt.',
      allReturnedV2: 'Omnes res in armario redditae sunt.',
    },
    returnedBikeRoom: {
      title: 'Omnesne res abstulisti?',
      allReturned: 'Omnes res ablatae sunt.',
    },
    lockPadlock: {
      title: 'Obsera seram pensilem',
      locked: 'Sera pensilis obserata est',
    },
    lockSwingLock: {
      title: 'Obsera seram',
      locked: 'Sera obserata est',
    },
    relockPadlock: {
      title: 'Iterum obserata ante discessum.',
      locked: 'Sera pensilis iterum obserata est',
    },
    relockSwing: {
      title: 'Iterum obserata ante discessum.',
      locked: 'Sera iterum obserata est',
    },
    unlockPadlock: {
      title: 'Reseratur',
      unlocked: 'Reserata',
    },
    location: {
      title: 'Locus tuus inspicitur',
      confirmed: 'Locus confirmatus',
    },
    ringLock: {
      title: 'Obsera seram anularem',
      connectingLock: 'Sera conectitur...',
      locked: 'Sera anularis obserata est',
      text: 'Deprime anulum serae ut birotam firmes, et vide ut penitus clausus sit antequam pergas.',
      watchTutorial: 'Specta introductionem',
    },
    connection: {
      title: 'Sera conectitur',
      locked: 'Sera conexa est',
    },
    padLock: {
      title: 'Sera pensilis quaeritur.',
      locked: 'Sera pensilis confirmata.',
      text: 'Preme et tene globulum serae pensilis donec lumen viride fiat.',
    },
    swingLock: {
      title: 'Sera quaeritur.',
      text: 'Verte ansam contra horologii cursum, deinde trahe.',
      locked: 'Sera confirmata.',
    },
    tHandle: {
      title: 'Sera quaeritur.',
      locked: 'Sera confirmata.',
      text: 'Verte seram contra horologii cursum ut armarium reseres.',
    },
    tHandleLock: {
      title: 'Obsera seram',
      locked: 'Sera obserata est',
    },
    cableLock: {
      title: 'Insere seram funalem',
      locked: 'Sera funalis obserata est',
      text: 'Insere paxillum e fulcro stationis donec obseretur, deinde trahe ut videas an firmus sit.',
      accessibilityButtonCableLock: 'Sera funalis obserata est',
      watchTutorial: 'Specta introductionem',
    },
    rackLock: {
      title: 'Circumda funem fulcro et obsera.',
      text: 'Insere paxillum e corbe in furcam anteriorem donec obseretur, deinde trahe ut videas an firmus sit.',
      locked: 'Sera fulcri obserata est',
      watchTutorial: 'Specta introductionem',
    },
    dockBike: {
      title: 'Insere birotam in fulcrum ut obseretur.',
      locked: 'Birota in fulcro stat et obserata est.',
      text: 'Vide ut recte in fulcro stet et obseretur, deinde trahe birotam ut videas an firma sit.',
    },
    onBikeLock: {
      title: 'Obsera birotam',
      locked: 'Birota obserata est',
      watchTutorial: 'Specta introductionem',
      text: 'Claude seram birotae, deinde trahe ut videas an firma sit.',
    },
    ringLockOmniNoCable: {
      title: 'Obsera seram anularem',
      text: 'Duc seram anularem per radios donec penitus inserta sit; semel sonabit. Paulo post bis iterum sonabit ut confirmet se obseratam esse.',
      connectingLock: 'Sera conectitur...',
      locked: 'Sera anularis obserata est',
      watchTutorial: 'Specta introductionem',
    },
    doorIsLock: {
      title: 'Ianua obserata est.',
      doorOpen: 'Obsera ianuam.',
      lockDoor: 'Obsera ianuam armarii firmiter claudendo. Confirma ianuam obseratam esse.',
      doorClosed: 'Ianua obserata est.',
    },
    damageReport: {
      title: 'Inspice alveum, num rimae, foramina, additamenta amissa vel laesa sint:',
      warningText: 'Nuntiatio tua proximum conductorem tuetur.',
    },
    photo: {
      title: 'Mitte imaginem omnium rerum.',
      cameraTextHeaderBike: 'Monstratne {{itemName}} totum et seram obseratam?',
      cameraTextHeaderNoke: 'Monstratne res tuas in armario?',
      cameraTextTopBike: 'Cape imaginem totius birotae et serae obseratae.',
      cameraTextTopNoke: 'Cape imaginem quae res tuas in armario monstret, antequam obseras.',
      cameraTextTopKayak: 'Cape imaginem totius caiaci et serae obseratae.',
      endCameraTextTopKayak: 'Monstratne omnes res et ianuam obseratam? (3/3)',
      cameraConfirmationTextKayak: 'Vide ut totum alveum et additamenta monstret.',
      cameraConfirmationTextNoke: 'Monstratne seram obseratam?',
      cameraConfirmationTextBike: 'Monstratne imago totam birotam et seram obseratam?',
      cameraConstraintText:
        'Haec imago servabitur ut probet {{itemName}} bono statu redditum esse.',
      sheetHeaderKayak:
        'Obsera ianuam armarii firmiter claudendo. Cape imaginem omnium rerum et ianuae obseratae.',
      sheetDescriptionKayak:
        'Haec imago servabitur ut probet armarium obseratum et caiacum bono statu redditum esse.',
      sheetHeaderBike: 'Cape imaginem totius birotae et serae obseratae',
      sheetDescriptionBike: 'Haec imago servabitur ut probet birotam bono statu redditam esse.',
      sheetHeaderScooter: 'Cape imaginem totius pedirotae et serae obseratae',
      sheetDescriptionScooter:
        'Haec imago servabitur ut probet pedirotam bono statu redditam esse.',
      sheetHeaderLawngame:
        'Obsera ianuam firmiter. Cape imaginem omnium rerum et ianuae obseratae.',
      sheetDescriptionLawngame:
        'Haec imago servabitur ut probet omnes res bono statu redditas esse.',
      sheetHeaderDefault: 'Cape imaginem rei conductae et serae obseratae',
      sheetDescriptionDefault: 'Haec imago servabitur ut probet rem bono statu redditam esse.',
      sheetHeaderKayakDamage: 'Inverte caiacum et cape imaginem totius alvei et additamentorum',
      sheetDescriptionKayakDamage:
        'Haec imago servabitur ut statum alvei probet. Damna in proxima pagina nuntiare potes.',
      sheetHeaderBikeDamage: 'Cape imaginem totius birotae ut damna inspiciantur',
      sheetDescriptionBikeDamage:
        'Haec imago servabitur ut statum birotae probet. Damna in proxima pagina nuntiare potes.',
      sheetHeaderScooterDamage: 'Cape imaginem totius pedirotae ut damna inspiciantur',
      sheetDescriptionScooterDamage:
        'Haec imago servabitur ut statum pedirotae probet. Damna in proxima pagina nuntiare potes.',
      sheetHeaderLawngameDamage: 'Cape imaginem omnium rerum ut damna inspiciantur',
      sheetDescriptionLawngameDamage:
        'Haec imago servabitur ut statum rerum probet. Damna in proxima pagina nuntiare potes.',
      sheetHeaderDefaultDamage: 'Cape imaginem rei conductae ut damna inspiciantur',
      sheetDescriptionDefaultDamage:
        'Haec imago servabitur ut statum rei probet. Damna in proxima pagina nuntiare potes.',
    },
    voucher: {
      applied: '{{code}} adhibitus',
      title: 'Adde tesseram',
    },
    buttons: {
      openDoor: 'Aperi ianuam',
      ringLockIsLocked: 'Sera anularis obserata est',
      doorIsLocked: 'Ianua obserata est',
      allItemsReturned: 'Omnes res redditae',
      openLocker: 'Aperi armarium',
    },
  },
  toast: {
    error: {
      ending: 'Error in conductione finienda',
      applyingVoucher: 'Error in tessera adhibenda',
      unlocking: 'Instrumentum reserari non potuit',
      uploadingPhoto: 'Error in imagine mittenda',
    },
    success: {
      voucherApplied: 'Tessera adhibita',
      voucherAppliedDesc: 'Tessera tua feliciter adhibita est',
      unlocked: 'Instrumentum reseratum',
      rentalEnded: 'Conductio finita',
    },
  },
  errors: {
    bluetoothPermissionDenied: 'Permissio Bluetooth denegata',
    unableToCommunicate:
      'Colloqui cum {{hardwareProduct}} non possumus. Vide ut prope sis et iterum conare.',
    userDidNotCloseLock: 'Videris seram non recte clausisse. Quaeso, iterum conare.',
  },
};
