/*
 * Provides the Basque text for returning a rental: confirming the place, securing the equipment,
 * taking a photo and reading the summary. The steps group has one entry per kind of lock or check,
 * commonly pairing an instruction in title or text with a confirmation such as locked. The order
 * of entries in the object doesn't set the order of the return process; which steps appear is
 * decided by the code that reads them. Toasts and errors cover the outcome, and the type-only
 * import checks the whole shape against the schema.
 */
import type { Translation } from '../schema';

/**
 * Photo sheets come in header and description pairs per equipment type, with Default for the rest
 * and a parallel Damage set. The pairs must stay together: the normal descriptions say the item
 * came back in good condition, while the Damage ones only record its condition and announce that
 * damage can be reported on the next screen. The '3/3' in two camera texts is fixed, so it must be
 * edited if the number of photos changes. In returnedBikeRoom items are taken out, whereas
 * returned has them put into the locker. The toast texts duplicate those under rental.toast in the
 * Basque components, so edit both.
 */
export const endRental: Translation['endRental'] = {
  completeReturnProcess: 'Amaitu itzultze-prozesua',
  notChargedMessage: 'Ez zaizu ezer kobratuko. Eskerrik asko, eta barkatu eragozpenak.',
  checkLocation: 'Egiaztatu kokapena',
  confirmLocation: 'Berretsi itzultze-lekua.',
  returnStation: 'Itzultze-geltokia',
  atLocation: 'Itzultze-lekuan nago',
  thankYou: 'Eskerrik asko!',
  rentalEnded: 'Alokairua ondo amaitu da',
  rentalSummary: 'Alokairuaren laburpena',
  activity: 'Jarduera',
  duration: 'Iraupena',
  total: 'Guztira',
  rateAndFinish: 'Baloratu eta amaitu',
  error: 'Errore bat dago',
  cameraHeader: {
    showsItemsAndDoor: 'Gauza guztiak eta ate blokeatua ikusten dira? 3/3',
  },
  steps: {
    returned: {
      title: 'Egiaztatu itzuli direla:',
      placeAllItems: 'Sartu gauza guztiak armairutxoan.',
      allReturned: 'Gauza guztiak itzuli dira.',
      allReturnedV2: 'Gauza guztiak armairutxora itzuli dira.',
    },
    returnedBikeRoom: {
      title: 'Atera dituzu gauza guztiak?',
      allReturned: 'Gauza guztiak atera dira.',
    },
    lockPadlock: {
      title: 'Itxi giltzarrapoa',
      locked: 'Giltzarrapoa itxita dago',
    },
    lockSwingLock: {
      title: 'Itxi sarraila',
      locked: 'Sarraila itxita dago',
    },
    relockPadlock: {
      title: 'Berriro itxita joan aurretik.',
      locked: 'Giltzarrapoa berriro itxita dago',
    },
    relockSwing: {
      title: 'Berriro itxita joan aurretik.',
      locked: 'Sarraila berriro itxita dago',
    },
    unlockPadlock: {
      title: 'Irekitzen',
      unlocked: 'Irekita',
    },
    location: {
      title: 'Zure kokapena egiaztatzen',
      confirmed: 'Kokapena berretsita',
    },
    ringLock: {
      title: 'Itxi eraztun-sarraila',
      connectingLock: 'Sarrailarekin konektatzen...',
      locked: 'Eraztun-sarraila itxita dago',
      text: 'Bultzatu eraztuna behera bizikleta segurtatzeko, eta ziurtatu erabat itxita dagoela jarraitu aurretik.',
      watchTutorial: 'Ikusi tutoriala',
    },
    connection: {
      title: 'Sarrailarekin konektatzen',
      locked: 'Sarrailarekin konektatuta',
    },
    padLock: {
      title: 'Giltzarrapoa bilatzen.',
      locked: 'Giltzarrapoa berretsita.',
      text: 'Eduki sakatuta giltzarrapoaren botoia argia berde jarri arte.',
    },
    swingLock: {
      title: 'Sarraila bilatzen.',
      text: 'Biratu heldulekua erlojuaren orratzen kontra, eta tiratu gero.',
      locked: 'Sarraila berretsita.',
    },
    tHandle: {
      title: 'Sarraila bilatzen.',
      locked: 'Sarraila berretsita.',
      text: 'Biratu sarraila erlojuaren orratzen kontra armairutxoa irekitzeko.',
    },
    tHandleLock: {
      title: 'Itxi sarraila',
      locked: 'Sarraila itxita dago',
    },
    cableLock: {
      title: 'Sartu kable-sarraila',
      locked: 'Kable-sarraila itxita dago',
      text: 'Sartu geltokiko euskarriaren ziria itxi arte, eta tiratu gero seguru dagoela egiaztatzeko.',
      accessibilityButtonCableLock: 'Kable-sarraila itxita dago',
      watchTutorial: 'Ikusi tutoriala',
    },
    rackLock: {
      title: 'Pasatu kablea euskarriaren inguruan eta itxi.',
      text: 'Sartu saskiko ziria aurreko urkilan itxi arte, eta tiratu gero seguru dagoela egiaztatzeko.',
      locked: 'Euskarriaren sarraila itxita dago',
      watchTutorial: 'Ikusi tutoriala',
    },
    dockBike: {
      title: 'Jarri bizikleta euskarrian ixteko.',
      locked: 'Bizikleta euskarrian eta itxita dago.',
      text: 'Ziurtatu ondo jarrita dagoela itxi dadin, eta tiratu gero bizikletatik seguru dagoela egiaztatzeko.',
    },
    onBikeLock: {
      title: 'Itxi bizikleta',
      locked: 'Bizikleta itxita dago',
      watchTutorial: 'Ikusi tutoriala',
      text: 'Itxi bizikletaren sarraila, eta tiratu gero seguru dagoela egiaztatzeko.',
    },
    ringLockOmniNoCable: {
      title: 'Itxi eraztun-sarraila',
      text: 'Irristatu eraztun-sarraila erradioen artetik bukaeraraino; txistu bat joko du. Une batzuen ondoren beste bi joko ditu itxita dagoela berresteko.',
      connectingLock: 'Sarrailarekin konektatzen...',
      locked: 'Eraztun-sarraila itxita dago',
      watchTutorial: 'Ikusi tutoriala',
    },
    doorIsLock: {
      title: 'Atea itxita dago.',
      doorOpen: 'Itxi atea.',
      lockDoor: 'Itxi armairutxoaren atea indarrez. Berretsi atea itxita dagoela.',
      doorClosed: 'Atea itxita dago.',
    },
    damageReport: {
      title:
        'Begiratu kroskoak pitzadurarik edo zulorik duen, eta osagarriren bat falta den edo hondatuta dagoen:',
      warningText: 'Zure abisuak hurrengo erabiltzailea babesten du.',
    },
    photo: {
      title: 'Bidali gauza guztien argazki bat.',
      cameraTextHeaderBike: 'Osorik ikusten dira {{itemName}} eta sarraila itxia?',
      cameraTextHeaderNoke: 'Armairutxoan dauden zure gauzak ikusten dira?',
      cameraTextTopBike: 'Atera bizikleta osoaren eta sarraila itxiaren argazkia.',
      cameraTextTopNoke: 'Atera armairutxoan dauden zure gauzen argazkia itxi aurretik.',
      cameraTextTopKayak: 'Atera kayak osoaren eta sarraila itxiaren argazkia.',
      endCameraTextTopKayak: 'Gauza guztiak eta ate itxia ikusten dira? (3/3)',
      cameraConfirmationTextKayak: 'Ziurtatu krosko osoa eta osagarriak ikusten direla.',
      cameraConfirmationTextNoke: 'Sarraila itxia ikusten da?',
      cameraConfirmationTextBike: 'Argazkian bizikleta osoa eta sarraila itxia ikusten dira?',
      cameraConstraintText:
        'Argazki hau {{itemName}} egoera onean itzuli dela frogatzeko gordeko da.',
      sheetHeaderKayak:
        'Itxi armairutxoaren atea indarrez. Atera gauza guztien eta ate itxiaren argazkia.',
      sheetDescriptionKayak:
        'Argazki hau armairutxoa itxita dagoela eta kayaka egoera onean itzuli dela frogatzeko gordeko da.',
      sheetHeaderBike: 'Atera bizikleta osoaren eta sarraila itxiaren argazkia',
      sheetDescriptionBike: 'Argazki hau bizikleta egoera onean itzuli dela frogatzeko gordeko da.',
      sheetHeaderScooter: 'Atera patinete osoaren eta sarraila itxiaren argazkia',
      sheetDescriptionScooter:
        'Argazki hau patinetea egoera onean itzuli dela frogatzeko gordeko da.',
      sheetHeaderLawngame: 'Itxi ondo atea. Atera gauza guztien eta ate itxiaren argazkia.',
      sheetDescriptionLawngame:
        'Argazki hau gauza guztiak egoera onean itzuli direla frogatzeko gordeko da.',
      sheetHeaderDefault: 'Atera alokatutakoaren eta sarraila itxiaren argazkia',
      sheetDescriptionDefault:
        'Argazki hau alokatutakoa egoera onean itzuli dela frogatzeko gordeko da.',
      sheetHeaderKayakDamage: 'Irauli kayaka eta atera krosko osoaren eta osagarrien argazkia',
      sheetDescriptionKayakDamage:
        'Argazki hau kroskoaren egoeraren froga gisa gordeko da. Hurrengo pantailan kalteen berri eman dezakezu.',
      sheetHeaderBikeDamage: 'Atera bizikleta osoaren argazkia kalteak aztertzeko',
      sheetDescriptionBikeDamage:
        'Argazki hau bizikletaren egoeraren froga gisa gordeko da. Hurrengo pantailan kalteen berri eman dezakezu.',
      sheetHeaderScooterDamage: 'Atera patinete osoaren argazkia kalteak aztertzeko',
      sheetDescriptionScooterDamage:
        'Argazki hau patinetearen egoeraren froga gisa gordeko da. Hurrengo pantailan kalteen berri eman dezakezu.',
      sheetHeaderLawngameDamage: 'Atera gauza guztien argazkia kalteak aztertzeko',
      sheetDescriptionLawngameDamage:
        'Argazki hau gauzen egoeraren froga gisa gordeko da. Hurrengo pantailan kalteen berri eman dezakezu.',
      sheetHeaderDefaultDamage: 'Atera alokatutakoaren argazkia kalteak aztertzeko',
      sheetDescriptionDefaultDamage:
        'Argazki hau alokatutakoaren egoeraren froga gisa gordeko da. Hurrengo pantailan kalteen berri eman dezakezu.',
    },
    voucher: {
      applied: '{{code}} aplikatuta',
      title: 'Gehitu bonua',
    },
    buttons: {
      openDoor: 'Ireki atea',
      ringLockIsLocked: 'Eraztun-sarraila itxita dago',
      doorIsLocked: 'Atea itxita dago',
      allItemsReturned: 'Dena itzulita',
      openLocker: 'Ireki armairutxoa',
    },
  },
  toast: {
    error: {
      ending: 'Errorea alokairua amaitzean',
      applyingVoucher: 'Errorea bonua aplikatzean',
      unlocking: 'Ezin izan da ekipoa ireki',
      uploadingPhoto: 'Errorea argazkia igotzean',
    },
    success: {
      voucherApplied: 'Bonua aplikatuta',
      voucherAppliedDesc: 'Zure bonua ondo aplikatu da',
      unlocked: 'Ekipoa irekita',
      rentalEnded: 'Alokairua amaituta',
    },
  },
  errors: {
    bluetoothPermissionDenied: 'Bluetooth baimena ukatuta',
    unableToCommunicate:
      'Ezin da {{hardwareProduct}} gailuarekin komunikatu. Ziurtatu gertu zaudela eta saiatu berriro.',
    userDidNotCloseLock: 'Badirudi ez duzula sarraila ondo itxi. Saiatu berriro.',
  },
};
