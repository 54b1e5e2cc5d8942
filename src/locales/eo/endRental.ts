/*
 * Provides the Esperanto text for ending a rental: confirming the place, returning items, securing
 * the lock, taking a photo, then the summary and result messages. Under steps, each kind of lock
 * or task has its own group, usually a title for the pending action and a locked or similar text
 * for when it is done, with text and watchTutorial added where more guidance exists. The constant
 * is checked against the endRental section of Translation, so the groups and keys can't drift from
 * that schema unnoticed. Property order here doesn't set the order in which steps run.
 */
import type { Translation } from '../schema';

/**
 * In steps.photo, the sheet keys combine Header or Description with Kayak, Bike, Scooter, Lawngame
 * or Default, plus a Damage suffix for the damage check; a new item kind needs all four strings,
 * or the neutral Default ones. {{itemName}} must be a singular noun without an article or the -n
 * ending, because the sentences around it are built for that: "biciklo" gives "Ĉu videblas la tuta
 * biciklo kaj la ŝlosita seruro?". The 3/3 in cameraHeader and endCameraTextTopKayak is fixed text
 * and won't follow a change in the number of steps. The toast strings equal those in
 * components.rental.toast, so reword both together.
 */
export const endRental: Translation['endRental'] = {
  completeReturnProcess: 'Bonvolu kompletigi la redonon',
  notChargedMessage: 'Vi nenion pagos. Dankon, kaj pardonu la ĝenon.',
  checkLocation: 'Kontroli la lokon',
  confirmLocation: 'Bonvolu konfirmi vian redonlokon.',
  returnStation: 'Redonstacio',
  atLocation: 'Mi estas ĉe la redonloko',
  thankYou: 'Dankon!',
  rentalEnded: 'Luo sukcese finita',
  rentalSummary: 'Resumo de la luo',
  activity: 'Agado',
  duration: 'Daŭro',
  total: 'Sumo',
  rateAndFinish: 'Taksi kaj fini',
  error: 'Eraro',
  cameraHeader: {
    showsItemsAndDoor: 'Ĉu videblas ĉiuj aĵoj kaj la ŝlosita pordo? 3/3',
  },
  steps: {
    returned: {
      title: 'Kontrolu, ĉu redonitaj:',
      placeAllItems: 'Metu ĉiujn aĵojn en la ŝrankon.',
      allReturned: 'Ĉiuj aĵoj estas redonitaj.',
      allReturnedV2: 'Ĉiuj aĵoj estas redonitaj en la ŝrankon.',
    },
    returnedBikeRoom: {
      title: 'Ĉu vi elprenis ĉiujn aĵojn?',
      allReturned: 'Ĉiuj aĵoj estas elprenitaj.',
    },
    lockPadlock: {
      title: 'Ŝlosu la pendseruron',
      locked: 'La pendseruro estas ŝlosita',
    },
    lockSwingLock: {
      title: 'Ŝlosu la seruron',
      locked: 'La seruro estas ŝlosita',
    },
    relockPadlock: {
      title: 'Reŝlosita antaŭ la foriro.',
      locked: 'La pendseruro estas reŝlosita',
    },
    relockSwing: {
      title: 'Reŝlosita antaŭ la foriro.',
      locked: 'La seruro estas reŝlosita',
    },
    unlockPadlock: {
      title: 'Malŝlosado',
      unlocked: 'Malŝlosita',
    },
    location: {
      title: 'Via pozicio estas kontrolata',
      confirmed: 'Pozicio konfirmita',
    },
    ringLock: {
      title: 'Ŝlosu la ringan seruron',
      connectingLock: 'Konektado al la seruro...',
      locked: 'La ringa seruro estas ŝlosita',
      text: 'Premu la ringon de la seruro malsupren por sekurigi la biciklon, kaj certigu antaŭ ol daŭrigi, ke ĝi tute fermiĝis.',
      watchTutorial: 'Spekti la lernilon',
    },
    connection: {
      title: 'Konektado al la seruro',
      locked: 'Konektita al la seruro',
    },
    padLock: {
      title: 'Serĉado de la pendseruro.',
      locked: 'Pendseruro konfirmita.',
      text: 'Premu kaj tenu la butonon de la pendseruro, ĝis la lumo iĝos verda.',
    },
    swingLock: {
      title: 'Serĉado de la seruro.',
      text: 'Turnu la tenilon maldekstrume, poste tiru.',
      locked: 'Seruro konfirmita.',
    },
    tHandle: {
      title: 'Serĉado de la seruro.',
      locked: 'Seruro konfirmita.',
      text: 'Turnu la seruron maldekstrume por malŝlosi la ŝrankon.',
    },
    tHandleLock: {
      title: 'Ŝlosu la seruron',
      locked: 'La seruro estas ŝlosita',
    },
    cableLock: {
      title: 'Enmetu la kablan seruron',
      locked: 'La kabla seruro estas ŝlosita',
      text: 'Enmetu la pinglon de la stacia stablo, ĝis ĝi ŝlosiĝos, poste tiru por kontroli, ke ĝi tenas.',
      accessibilityButtonCableLock: 'La kabla seruro estas ŝlosita',
      watchTutorial: 'Spekti la lernilon',
    },
    rackLock: {
      title: 'Metu la kablon ĉirkaŭ la stablon kaj ŝlosu.',
      text: 'Enmetu la pinglon de la korbo en la antaŭan forkon, ĝis ĝi ŝlosiĝos, poste tiru por kontroli, ke ĝi tenas.',
      locked: 'La stabla seruro estas ŝlosita',
      watchTutorial: 'Spekti la lernilon',
    },
    dockBike: {
      title: 'Metu la biciklon en la stablon por ŝlosi ĝin.',
      locked: 'La biciklo estas en la stablo kaj ŝlosita.',
      text: 'Certigu, ke ĝi bone staras en la stablo kaj ŝlosiĝas, poste tiru la biciklon por kontroli, ke ĝi tenas.',
    },
    onBikeLock: {
      title: 'Ŝlosu la biciklon',
      locked: 'La biciklo estas ŝlosita',
      watchTutorial: 'Spekti la lernilon',
      text: 'Fermu la seruron de la biciklo, poste tiru por kontroli, ke ĝi tenas.',
    },
    ringLockOmniNoCable: {
      title: 'Ŝlosu la ringan seruron',
      text: 'Ŝovu la ringan seruron tra la spokojn, ĝis ĝi estos tute enmetita; ĝi bipos unufoje. Post kelkaj momentoj ĝi bipos ankoraŭ dufoje por konfirmi, ke ĝi estas ŝlosita.',
      connectingLock: 'Konektado al la seruro...',
      locked: 'La ringa seruro estas ŝlosita',
      watchTutorial: 'Spekti la lernilon',
    },
    doorIsLock: {
      title: 'La pordo estas ŝlosita.',
      doorOpen: 'Ŝlosu la pordon.',
      lockDoor:
        'Ŝlosu la pordon de la ŝranko firme fermante ĝin. Konfirmu, ke la pordo estas ŝlosita.',
      doorClosed: 'La pordo estas ŝlosita.',
    },
    damageReport: {
      title: 'Kontrolu la karenon pri fendoj, truoj kaj mankantaj aŭ difektitaj akcesoraĵoj:',
      warningText: 'Via raporto protektas la sekvan luanton.',
    },
    photo: {
      title: 'Sendu foton de ĉiuj aĵoj.',
      cameraTextHeaderBike: 'Ĉu videblas la tuta {{itemName}} kaj la ŝlosita seruro?',
      cameraTextHeaderNoke: 'Ĉu videblas viaj aĵoj en la ŝranko?',
      cameraTextTopBike: 'Fotu la tutan biciklon kaj la ŝlositan seruron.',
      cameraTextTopNoke: 'Antaŭ ol ŝlosi, fotu viajn aĵojn en la ŝranko.',
      cameraTextTopKayak: 'Fotu la tutan kajakon kaj la ŝlositan seruron.',
      endCameraTextTopKayak: 'Ĉu videblas ĉiuj aĵoj kaj la ŝlosita pordo? (3/3)',
      cameraConfirmationTextKayak: 'Certigu, ke videblas la tuta kareno kaj la akcesoraĵoj.',
      cameraConfirmationTextNoke: 'Ĉu videblas la ŝlosita seruro?',
      cameraConfirmationTextBike: 'Ĉu la foto montras la tutan biciklon kaj la ŝlositan seruron?',
      cameraConstraintText:
        'Ĉi tiu foto estos konservita kiel pruvo, ke {{itemName}} estas redonita en bona stato.',
      sheetHeaderKayak:
        'Ŝlosu la pordon de la ŝranko firme fermante ĝin. Fotu ĉiujn aĵojn kaj la ŝlositan pordon.',
      sheetDescriptionKayak:
        'Ĉi tiu foto estos konservita kiel pruvo, ke la ŝranko estas ŝlosita kaj la kajako redonita en bona stato.',
      sheetHeaderBike: 'Fotu la tutan biciklon kaj la ŝlositan seruron',
      sheetDescriptionBike:
        'Ĉi tiu foto estos konservita kiel pruvo, ke la biciklo estas redonita en bona stato.',
      sheetHeaderScooter: 'Fotu la tutan skutilon kaj la ŝlositan seruron',
      sheetDescriptionScooter:
        'Ĉi tiu foto estos konservita kiel pruvo, ke la skutilo estas redonita en bona stato.',
      sheetHeaderLawngame: 'Ŝlosu la pordon firme. Fotu ĉiujn aĵojn kaj la ŝlositan pordon.',
      sheetDescriptionLawngame:
        'Ĉi tiu foto estos konservita kiel pruvo, ke ĉiuj aĵoj estas redonitaj en bona stato.',
      sheetHeaderDefault: 'Fotu la luitan aĵon kaj la ŝlositan seruron',
      sheetDescriptionDefault:
        'Ĉi tiu foto estos konservita kiel pruvo, ke la aĵo estas redonita en bona stato.',
      sheetHeaderKayakDamage: 'Renversu la kajakon kaj fotu la tutan karenon kaj la akcesoraĵojn',
      sheetDescriptionKayakDamage:
        'Ĉi tiu foto estos konservita kiel pruvo pri la stato de la kareno. Vi povos raporti difektojn en la sekva ekrano.',
      sheetHeaderBikeDamage: 'Fotu la tutan biciklon por la kontrolo de difektoj',
      sheetDescriptionBikeDamage:
        'Ĉi tiu foto estos konservita kiel pruvo pri la stato de la biciklo. Vi povos raporti difektojn en la sekva ekrano.',
      sheetHeaderScooterDamage: 'Fotu la tutan skutilon por la kontrolo de difektoj',
      sheetDescriptionScooterDamage:
        'Ĉi tiu foto estos konservita kiel pruvo pri la stato de la skutilo. Vi povos raporti difektojn en la sekva ekrano.',
      sheetHeaderLawngameDamage: 'Fotu ĉiujn aĵojn por la kontrolo de difektoj',
      sheetDescriptionLawngameDamage:
        'Ĉi tiu foto estos konservita kiel pruvo pri la stato de la aĵoj. Vi povos raporti difektojn en la sekva ekrano.',
      sheetHeaderDefaultDamage: 'Fotu la luitan aĵon por la kontrolo de difektoj',
      sheetDescriptionDefaultDamage:
        'Ĉi tiu foto estos konservita kiel pruvo pri la stato de la aĵo. Vi povos raporti difektojn en la sekva ekrano.',
    },
    voucher: {
      applied: '{{code}} aplikita',
      title: 'Aldoni kuponon',
    },
    buttons: {
      openDoor: 'Malfermi la pordon',
      ringLockIsLocked: 'Ringa seruro estas ŝlosita',
      doorIsLocked: 'Pordo estas ŝlosita',
      allItemsReturned: 'Ĉiuj aĵoj redonitaj',
      openLocker: 'Malfermi la ŝrankon',
    },
  },
  toast: {
    error: {
      ending: 'Eraro dum fino de la luo',
      applyingVoucher: 'Eraro dum apliko de la kupono',
      unlocking: 'Malsukcesis malŝlosi la ekipaĵon',
      uploadingPhoto: 'Eraro dum alŝuto de la foto',
    },
    success: {
      voucherApplied: 'Kupono aplikita',
      voucherAppliedDesc: 'Via kupono estas sukcese aplikita',
      unlocked: 'Ekipaĵo malŝlosita',
      rentalEnded: 'Luo finita',
    },
  },
  errors: {
    bluetoothPermissionDenied: 'Permeso por Bluetooth rifuzita',
    unableToCommunicate:
      'Ne eblas komuniki kun {{hardwareProduct}}. Certigu, ke vi estas proksime, kaj reprovu.',
    userDidNotCloseLock: 'Ŝajnas, ke vi ne bone fermis la seruron. Bonvolu reprovi.',
  },
};
