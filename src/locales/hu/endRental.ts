/*
 * Holds the Hungarian text for returning rented equipment and closing the rental: location check,
 * locking instructions, photo proof, voucher, summary and result messages. Most of it sits under
 * steps, where an entry usually pairs a title telling the user what to do with a second string for
 * the finished state, such as locked, confirmed or allReturned. The order of entries in the object
 * does not set the order of the steps; the code that reads them does that. Several toast messages
 * repeat wording from the components section, so an edit to one copy does not reach the other.
 */
import type { Translation } from '../schema';

/**
 * Similar step names differ in purpose: lockPadlock asks the user to close the lock, while padLock
 * covers finding it and holding its button until the light turns green. The ringLockOmniNoCable
 * text describes one beep when the lock is pushed through and two more once it has locked, so it
 * cannot stand in for ringLock. Photo sheet keys combine a header or description with a product
 * kind, plus Damage for the condition check; those Damage descriptions promise damage reporting on
 * the next screen, so they depend on that screen order. "A(z)" covers both Hungarian articles:
 * itemName "roller" takes "a", "evező" takes "az".
 */
export const endRental: Translation['endRental'] = {
  completeReturnProcess: 'Fejezze be a visszaadást',
  notChargedMessage: 'Nem számítunk fel díjat. Köszönjük, és elnézést a kellemetlenségért.',
  checkLocation: 'Hely ellenőrzése',
  confirmLocation: 'Erősítse meg a visszaadás helyét.',
  returnStation: 'Visszaadási állomás',
  atLocation: 'A visszaadás helyén vagyok',
  thankYou: 'Köszönjük!',
  rentalEnded: 'A bérlés sikeresen befejeződött',
  rentalSummary: 'Bérlés összegzése',
  activity: 'Tevékenység',
  duration: 'Időtartam',
  total: 'Összesen',
  rateAndFinish: 'Értékelés és befejezés',
  error: 'Hiba',
  cameraHeader: {
    showsItemsAndDoor: 'Látszik minden felszerelés és a bezárt ajtó? 3/3',
  },
  steps: {
    returned: {
      title: 'Ellenőrizze, hogy visszaadta-e:',
      placeAllItems: 'Tegyen be minden felszerelést a szekrénybe.',
      allReturned: 'Minden felszerelés visszakerült.',
      allReturnedV2: 'Minden felszerelés visszakerült a szekrénybe.',
    },
    returnedBikeRoom: {
      title: 'Kivett minden holmit?',
      allReturned: 'Minden holmi kivéve.',
    },
    lockPadlock: {
      title: 'Zárja le a lakatot',
      locked: 'A lakat le van zárva',
    },
    lockSwingLock: {
      title: 'Zárja le a zárat',
      locked: 'A zár le van zárva',
    },
    relockPadlock: {
      title: 'Távozás előtt újra lezárva.',
      locked: 'A lakat újra le van zárva',
    },
    relockSwing: {
      title: 'Távozás előtt újra lezárva.',
      locked: 'A zár újra le van zárva',
    },
    unlockPadlock: {
      title: 'Feloldás',
      unlocked: 'Feloldva',
    },
    location: {
      title: 'Hely ellenőrzése',
      confirmed: 'Hely megerősítve',
    },
    ringLock: {
      title: 'Zárja le a patkózárat',
      connectingLock: 'Csatlakozás a zárhoz...',
      locked: 'A patkózár le van zárva',
      text: 'Nyomja le a patkózár karját a kerékpár rögzítéséhez, és mielőtt továbblép, győződjön meg róla, hogy a zár teljesen bekattant.',
      watchTutorial: 'Útmutató megtekintése',
    },
    connection: {
      title: 'Csatlakozás a zárhoz',
      locked: 'Csatlakozva a zárhoz',
    },
    padLock: {
      title: 'Lakat keresése.',
      locked: 'Lakat megerősítve.',
      text: 'Tartsa nyomva a lakat gombját, amíg a fény zöldre nem vált.',
    },
    swingLock: {
      title: 'Zár keresése.',
      text: 'Forgassa a fogantyút az óramutató járásával ellentétesen, majd húzza meg.',
      locked: 'Zár megerősítve.',
    },
    tHandle: {
      title: 'Zár keresése.',
      locked: 'Zár megerősítve.',
      text: 'A szekrény feloldásához forgassa a zárat az óramutató járásával ellentétesen.',
    },
    tHandleLock: {
      title: 'Zárja le a zárat',
      locked: 'A zár le van zárva',
    },
    cableLock: {
      title: 'Dugja be a kábelzárat',
      locked: 'A kábelzár le van zárva',
      text: 'Dugja be az állomás tárolójának csapját, amíg be nem záródik, majd húzással ellenőrizze, hogy biztosan tart-e.',
      accessibilityButtonCableLock: 'A kábelzár le van zárva',
      watchTutorial: 'Útmutató megtekintése',
    },
    rackLock: {
      title: 'Vezesse a kábelt a tároló köré, és zárja le.',
      text: 'Dugja a kosárban lévő csapot az első villába, amíg be nem záródik, majd húzással ellenőrizze, hogy biztosan tart-e.',
      locked: 'A tároló zárja le van zárva',
      watchTutorial: 'Útmutató megtekintése',
    },
    dockBike: {
      title: 'A lezáráshoz tolja a kerékpárt a tárolóba.',
      locked: 'A kerékpár a tárolóban van, lezárva.',
      text: 'A kerékpár csak akkor záródik le, ha jól be van tolva. Ezután húzással ellenőrizze, hogy biztosan tart-e.',
    },
    onBikeLock: {
      title: 'Zárja le a kerékpárt',
      locked: 'A kerékpár le van zárva',
      watchTutorial: 'Útmutató megtekintése',
      text: 'Csukja be a kerékpár zárját, majd húzza meg, hogy biztosan tart-e.',
    },
    ringLockOmniNoCable: {
      title: 'Zárja le a patkózárat',
      text: 'Tolja át a patkózárat ütközésig a küllők között; egyet sípol. Kis idő múlva még kétszer sípol, ezzel jelzi, hogy lezárt.',
      connectingLock: 'Csatlakozás a zárhoz...',
      locked: 'A patkózár le van zárva',
      watchTutorial: 'Útmutató megtekintése',
    },
    doorIsLock: {
      title: 'Az ajtó be van zárva.',
      doorOpen: 'Zárja be az ajtót.',
      lockDoor:
        'Csukja be határozottan a szekrény ajtaját, hogy bezáródjon. Erősítse meg, hogy az ajtó zárva van.',
      doorClosed: 'Az ajtó be van zárva.',
    },
    damageReport: {
      title:
        'Ellenőrizze, hogy nincs-e repedés vagy lyuk a hajótesten, és nem hiányzik-e vagy nem sérült-e meg valamelyik tartozék:',
      warningText: 'Bejelentésével a következő bérlőt védi.',
    },
    photo: {
      title: 'Küldjön fotót minden felszerelésről.',
      cameraTextHeaderBike: 'Látszik az egész eszköz ({{itemName}}) és a lezárt zár?',
      cameraTextHeaderNoke: 'Látszanak a holmijai a szekrényben?',
      cameraTextTopBike: 'Készítsen fotót az egész kerékpárról és a lezárt zárról.',
      cameraTextTopNoke: 'Bezárás előtt készítsen fotót a szekrényben lévő holmijairól.',
      cameraTextTopKayak: 'Készítsen fotót az egész kajakról és a lezárt zárról.',
      endCameraTextTopKayak: 'Látszik minden felszerelés és a bezárt ajtó? (3/3)',
      cameraConfirmationTextKayak:
        'Ügyeljen rá, hogy az egész hajótest és a tartozékok is látszódjanak.',
      cameraConfirmationTextNoke: 'Látszik a lezárt zár?',
      cameraConfirmationTextBike: 'Látszik a fotón az egész kerékpár és a lezárt zár?',
      cameraConstraintText:
        'Ezt a fotót megőrizzük annak igazolására, hogy a(z) {{itemName}} jó állapotban került vissza.',
      sheetHeaderKayak:
        'Csukja be határozottan a szekrény ajtaját, hogy bezáródjon. Fotózza le az összes felszerelést és a bezárt ajtót.',
      sheetDescriptionKayak:
        'Ezt a fotót megőrizzük annak igazolására, hogy a szekrény zárva van, és a kajak jó állapotban került vissza.',
      sheetHeaderBike: 'Fotózza le az egész kerékpárt és a lezárt zárat',
      sheetDescriptionBike:
        'Ezt a fotót megőrizzük annak igazolására, hogy a kerékpár jó állapotban került vissza.',
      sheetHeaderScooter: 'Fotózza le az egész rollert és a lezárt zárat',
      sheetDescriptionScooter:
        'Ezt a fotót megőrizzük annak igazolására, hogy a roller jó állapotban került vissza.',
      sheetHeaderLawngame:
        'Zárja be jól az ajtót. Fotózza le az összes felszerelést és a bezárt ajtót.',
      sheetDescriptionLawngame:
        'Ezt a fotót megőrizzük annak igazolására, hogy minden felszerelés jó állapotban került vissza.',
      sheetHeaderDefault: 'Fotózza le a bérelt felszerelést és a lezárt zárat',
      sheetDescriptionDefault:
        'Ezt a fotót megőrizzük annak igazolására, hogy a felszerelés jó állapotban került vissza.',
      sheetHeaderKayakDamage:
        'Fordítsa meg a kajakot, és fotózza le az egész hajótestet és a tartozékokat',
      sheetDescriptionKayakDamage:
        'Ezt a fotót megőrizzük a hajótest állapotának igazolására. A sérüléseket a következő képernyőn jelentheti be.',
      sheetHeaderBikeDamage: 'Fotózza le az egész kerékpárt a sérülések ellenőrzéséhez',
      sheetDescriptionBikeDamage:
        'Ezt a fotót megőrizzük a kerékpár állapotának igazolására. A sérüléseket a következő képernyőn jelentheti be.',
      sheetHeaderScooterDamage: 'Fotózza le az egész rollert a sérülések ellenőrzéséhez',
      sheetDescriptionScooterDamage:
        'Ezt a fotót megőrizzük a roller állapotának igazolására. A sérüléseket a következő képernyőn jelentheti be.',
      sheetHeaderLawngameDamage: 'Fotózza le az összes felszerelést a sérülések ellenőrzéséhez',
      sheetDescriptionLawngameDamage:
        'Ezt a fotót megőrizzük a felszerelés állapotának igazolására. A sérüléseket a következő képernyőn jelentheti be.',
      sheetHeaderDefaultDamage: 'Fotózza le a bérelt felszerelést a sérülések ellenőrzéséhez',
      sheetDescriptionDefaultDamage:
        'Ezt a fotót megőrizzük a felszerelés állapotának igazolására. A sérüléseket a következő képernyőn jelentheti be.',
    },
    voucher: {
      applied: '{{code}} beváltva',
      title: 'Utalvány hozzáadása',
    },
    buttons: {
      openDoor: 'Ajtó kinyitása',
      ringLockIsLocked: 'A zár le van zárva',
      doorIsLocked: 'Az ajtó be van zárva',
      allItemsReturned: 'Minden visszakerült',
      openLocker: 'Szekrény kinyitása',
    },
  },
  toast: {
    error: {
      ending: 'Nem sikerült befejezni a bérlést',
      applyingVoucher: 'Nem sikerült beváltani az utalványt',
      unlocking: 'Nem sikerült feloldani az eszközt',
      uploadingPhoto: 'Nem sikerült feltölteni a fotót',
    },
    success: {
      voucherApplied: 'Utalvány beváltva',
      voucherAppliedDesc: 'Utalványát sikeresen beváltottuk',
      unlocked: 'Az eszköz feloldva',
      rentalEnded: 'A bérlés befejeződött',
    },
  },
  errors: {
    bluetoothPermissionDenied: 'A Bluetooth-engedély megtagadva',
    unableToCommunicate:
      'Nem sikerült kapcsolódni a(z) {{hardwareProduct}} eszközhöz. Menjen közelebb hozzá, és próbálja újra.',
    userDidNotCloseLock: 'Úgy tűnik, a zár nincs jól becsukva. Próbálja újra.',
  },
};
