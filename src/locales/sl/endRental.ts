/*
 * Supplies the Slovenian wording for returning equipment and closing a rental. The path runs from
 * location and lock instructions through photo and damage prompts to the summary, though the order
 * of keys here has no effect on the order of steps. Each lock type has its own entry because the
 * physical action differs: turning a handle, pushing a ring or inserting a pin. The eight toast
 * messages repeat the texts under rental.toast in the Slovenian components module word for word,
 * so change both places together to keep the same event worded alike.
 */
import type { Translation } from '../schema';

/**
 * In steps.photo, the sheet texts come in header and description pairs for kayak, bike, scooter,
 * lawn game and a default, each with a second pair ending in Damage. The plain pair records a
 * return in good condition; the Damage pair records condition only and points to the next screen
 * for reporting. Don't copy a sentence between items by swapping the noun, because the participle
 * follows its gender: "kolo vrnjeno", "skiro vrnjen", "oprema vrnjena". {{itemName}} in
 * cameraConstraintText and {{hardwareProduct}} follow a colon, so names fit uninflected: with
 * "Kajak 7" the former ends "v dobrem stanju: Kajak 7."
 */
export const endRental: Translation['endRental'] = {
  completeReturnProcess: 'Dokončajte postopek vračila',
  notChargedMessage: 'Ničesar vam ne bomo zaračunali. Hvala in oprostite za nevšečnosti.',
  checkLocation: 'Preveri lokacijo',
  confirmLocation: 'Potrdite mesto vračila.',
  returnStation: 'Postaja za vračilo',
  atLocation: 'Sem na mestu vračila',
  thankYou: 'Hvala!',
  rentalEnded: 'Izposoja je končana',
  rentalSummary: 'Povzetek izposoje',
  activity: 'Aktivnost',
  duration: 'Trajanje',
  total: 'Skupaj',
  rateAndFinish: 'Ocenite in končajte',
  error: 'Napaka',
  cameraHeader: {
    showsItemsAndDoor: 'Ali se vidijo vsa oprema in zaklenjena vrata? 3/3',
  },
  steps: {
    returned: {
      title: 'Preverite, ali je vrnjeno:',
      placeAllItems: 'Vso opremo dajte v omarico.',
      allReturned: 'Vsa oprema je vrnjena.',
      allReturnedV2: 'Vsa oprema je vrnjena v omarico.',
    },
    returnedBikeRoom: {
      title: 'Ste vzeli ven vse stvari?',
      allReturned: 'Vse stvari so odstranjene.',
    },
    lockPadlock: {
      title: 'Zaklenite obešanko',
      locked: 'Obešanka je zaklenjena',
    },
    lockSwingLock: {
      title: 'Zaklenite zasučno ključavnico',
      locked: 'Zasučna ključavnica je zaklenjena',
    },
    relockPadlock: {
      title: 'Pred odhodom znova zaklenjeno.',
      locked: 'Obešanka je znova zaklenjena',
    },
    relockSwing: {
      title: 'Pred odhodom znova zaklenjeno.',
      locked: 'Ključavnica je znova zaklenjena',
    },
    unlockPadlock: {
      title: 'Odklenite',
      unlocked: 'Odklenjeno',
    },
    location: {
      title: 'Preverjamo vašo lokacijo',
      confirmed: 'Lokacija je potrjena',
    },
    ringLock: {
      title: 'Zaklenite obročno ključavnico',
      connectingLock: 'Povezovanje s ključavnico...',
      locked: 'Obročna ključavnica je zaklenjena',
      text: 'Obroč ključavnice potisnite do konca navzdol in se pred nadaljevanjem prepričajte, da je kolo dobro zaklenjeno.',
      watchTutorial: 'Oglej si navodila',
    },
    connection: {
      title: 'Povezovanje s ključavnico',
      locked: 'Povezano s ključavnico',
    },
    padLock: {
      title: 'Iščemo obešanko.',
      locked: 'Obešanka je potrjena.',
      text: 'Držite gumb na obešanki, dokler lučka ne zasveti zeleno.',
    },
    swingLock: {
      title: 'Iščemo ključavnico.',
      text: 'Ročico zavrtite v levo, nato povlecite.',
      locked: 'Ključavnica je potrjena.',
    },
    tHandle: {
      title: 'Iščemo ključavnico.',
      locked: 'Ključavnica je potrjena.',
      text: 'Ključavnico zavrtite v levo, da odklenete omarico.',
    },
    tHandleLock: {
      title: 'Zaklenite ključavnico',
      locked: 'Ključavnica je zaklenjena',
    },
    cableLock: {
      title: 'Vstavite kabelsko ključavnico',
      locked: 'Kabelska ključavnica je zaklenjena',
      text: 'Zatič s stojala na postaji vstavite, da se zaskoči, nato povlecite in preverite, ali drži.',
      accessibilityButtonCableLock: 'Kabelska ključavnica je zaklenjena',
      watchTutorial: 'Oglej si navodila',
    },
    rackLock: {
      title: 'Kabel ovijte okrog stojala in zaklenite.',
      text: 'Zatič s košare vstavite v sprednje vilice, da se zaskoči, nato povlecite in preverite, ali drži.',
      locked: 'Ključavnica na stojalu je zaklenjena',
      watchTutorial: 'Oglej si navodila',
    },
    dockBike: {
      title: 'Kolo postavite v stojalo, da se zaklene.',
      locked: 'Kolo je v stojalu in zaklenjeno.',
      text: 'Kolo mora dobro sesti v stojalo, da se zaklene. Nato ga povlecite in preverite, ali drži.',
    },
    onBikeLock: {
      title: 'Zaklenite kolo',
      locked: 'Kolo je zaklenjeno',
      watchTutorial: 'Oglej si navodila',
      text: 'Zaprite ključavnico na kolesu, nato povlecite in preverite, ali drži.',
    },
    ringLockOmniNoCable: {
      title: 'Zaklenite obročno ključavnico',
      text: 'Obročno ključavnico potisnite skozi napere do konca; zapiskala bo enkrat. Čez nekaj trenutkov bo zapiskala še dvakrat in potrdila, da je zaklenjena.',
      connectingLock: 'Povezovanje s ključavnico...',
      locked: 'Obročna ključavnica je zaklenjena',
      watchTutorial: 'Oglej si navodila',
    },
    doorIsLock: {
      title: 'Vrata so zaklenjena.',
      doorOpen: 'Zaprite vrata.',
      lockDoor: 'Vrata omarice trdno zaprite, da se zaklenejo. Potrdite, da so vrata zaklenjena.',
      doorClosed: 'Vrata so zaprta.',
    },
    damageReport: {
      title:
        'Preverite, ali so na trupu razpoke ali luknje in ali manjka ali je poškodovan kateri del opreme:',
      warningText: 'Vaša prijava varuje naslednjega uporabnika.',
    },
    photo: {
      title: 'Pošljite fotografijo vse opreme.',
      cameraTextHeaderBike:
        'Ali se vidita celoten predmet ({{itemName}}) in zaklenjena ključavnica?',
      cameraTextHeaderNoke: 'Ali se vidijo vaše stvari v omarici?',
      cameraTextTopBike: 'Fotografirajte celo kolo in zaklenjeno ključavnico.',
      cameraTextTopNoke: 'Pred zaklepanjem fotografirajte svoje stvari v omarici.',
      cameraTextTopKayak: 'Fotografirajte cel kajak in zaklenjeno ključavnico.',
      endCameraTextTopKayak: 'Ali se vidijo vsa oprema in zaklenjena vrata? (3/3)',
      cameraConfirmationTextKayak: 'Na fotografiji naj bosta cel trup in vsa oprema.',
      cameraConfirmationTextNoke: 'Ali se vidi zaklenjena ključavnica?',
      cameraConfirmationTextBike: 'Ali se vidita celo kolo in zaklenjena ključavnica?',
      cameraConstraintText:
        'Ta fotografija bo shranjena kot dokazilo o vračilu v dobrem stanju: {{itemName}}.',
      sheetHeaderKayak:
        'Vrata omarice trdno zaprite, da se zaklenejo. Fotografirajte vso opremo in zaklenjena vrata.',
      sheetDescriptionKayak:
        'Ta fotografija bo shranjena kot dokazilo, da je omarica zaklenjena in kajak vrnjen v dobrem stanju.',
      sheetHeaderBike: 'Fotografirajte celo kolo in zaklenjeno ključavnico',
      sheetDescriptionBike:
        'Ta fotografija bo shranjena kot dokazilo, da je kolo vrnjeno v dobrem stanju.',
      sheetHeaderScooter: 'Fotografirajte cel skiro in zaklenjeno ključavnico',
      sheetDescriptionScooter:
        'Ta fotografija bo shranjena kot dokazilo, da je skiro vrnjen v dobrem stanju.',
      sheetHeaderLawngame: 'Dobro zaklenite vrata. Fotografirajte vso opremo in zaklenjena vrata.',
      sheetDescriptionLawngame:
        'Ta fotografija bo shranjena kot dokazilo, da je vsa oprema vrnjena v dobrem stanju.',
      sheetHeaderDefault: 'Fotografirajte izposojeno opremo in zaklenjeno ključavnico',
      sheetDescriptionDefault:
        'Ta fotografija bo shranjena kot dokazilo, da je oprema vrnjena v dobrem stanju.',
      sheetHeaderKayakDamage: 'Obrnite kajak ter fotografirajte cel trup in vso opremo',
      sheetDescriptionKayakDamage:
        'Ta fotografija bo shranjena kot dokazilo o stanju trupa. Poškodbe lahko prijavite na naslednjem zaslonu.',
      sheetHeaderBikeDamage: 'Fotografirajte celo kolo za pregled poškodb',
      sheetDescriptionBikeDamage:
        'Ta fotografija bo shranjena kot dokazilo o stanju kolesa. Poškodbe lahko prijavite na naslednjem zaslonu.',
      sheetHeaderScooterDamage: 'Fotografirajte cel skiro za pregled poškodb',
      sheetDescriptionScooterDamage:
        'Ta fotografija bo shranjena kot dokazilo o stanju skiroja. Poškodbe lahko prijavite na naslednjem zaslonu.',
      sheetHeaderLawngameDamage: 'Fotografirajte vso opremo za pregled poškodb',
      sheetDescriptionLawngameDamage:
        'Ta fotografija bo shranjena kot dokazilo o stanju opreme. Poškodbe lahko prijavite na naslednjem zaslonu.',
      sheetHeaderDefaultDamage: 'Fotografirajte izposojeno opremo za pregled poškodb',
      sheetDescriptionDefaultDamage:
        'Ta fotografija bo shranjena kot dokazilo o stanju opreme. Poškodbe lahko prijavite na naslednjem zaslonu.',
    },
    voucher: {
      applied: 'Kupon {{code}} je uporabljen',
      title: 'Dodaj kupon',
    },
    buttons: {
      openDoor: 'Odpri vrata',
      ringLockIsLocked: 'Obročna ključavnica je zaklenjena',
      doorIsLocked: 'Vrata so zaklenjena',
      allItemsReturned: 'Vsa oprema je vrnjena',
      openLocker: 'Odpri omarico',
    },
  },
  toast: {
    error: {
      ending: 'Napaka pri končanju izposoje',
      applyingVoucher: 'Napaka pri uporabi kupona',
      unlocking: 'Odklepanje ni uspelo',
      uploadingPhoto: 'Napaka pri nalaganju fotografije',
    },
    success: {
      voucherApplied: 'Kupon je uporabljen',
      voucherAppliedDesc: 'Vaš kupon je bil uspešno uporabljen',
      unlocked: 'Oprema je odklenjena',
      rentalEnded: 'Izposoja je končana',
    },
  },
  errors: {
    bluetoothPermissionDenied: 'Dovoljenje za Bluetooth je zavrnjeno',
    unableToCommunicate:
      'Povezava ni uspela: {{hardwareProduct}}. Stopite bližje in poskusite znova.',
    userDidNotCloseLock: 'Videti je, da ključavnica ni dobro zaprta. Poskusite znova.',
  },
};
