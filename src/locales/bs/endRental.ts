/*
 * Contains the Bosnian text that guides a user through returning rented equipment: confirming the
 * place, locking up, reporting damage, taking a photo and seeing the summary. The steps group is
 * divided by task and lock type, and many entries pair a title, shown as the instruction or search
 * message, with a text for the finished state such as locked or confirmed. The order of entries
 * sets no order of steps; that choice belongs to whatever code reads them. Toast and error texts
 * at the end cover the outcome of ending, unlocking, uploading and applying a voucher.
 */
import type { Translation } from '../schema';

/**
 * In steps.photo, sheetHeader and sheetDescription exist for Kayak, Bike, Scooter, Lawngame and
 * Default, each also with a Damage suffix; a bike inspection uses sheetHeaderBikeDamage. The
 * Damage descriptions promise that damage can be reported on the next screen, so they rely on that
 * screen order. "3/3" is literal in showsItemsAndDoor and endCameraTextTopKayak and won't follow a
 * changed count. {{itemName}} and {{hardwareProduct}} stand in brackets or after a colon, leaving
 * names uninflected. Code "AB1" makes voucher.applied "Kupon AB1 je primijenjen". The toast texts
 * duplicate rental.toast in the Bosnian components, so edit both to keep messages consistent.
 */
export const endRental: Translation['endRental'] = {
  completeReturnProcess: 'Molimo završite postupak vraćanja',
  notChargedMessage: 'Neće vam biti ništa naplaćeno. Hvala i izvinite zbog neugodnosti.',
  checkLocation: 'Provjeri lokaciju',
  confirmLocation: 'Molimo potvrdite mjesto vraćanja.',
  returnStation: 'Stanica za vraćanje',
  atLocation: 'Na mjestu sam za vraćanje',
  thankYou: 'Hvala!',
  rentalEnded: 'Iznajmljivanje je uspješno završeno',
  rentalSummary: 'Pregled iznajmljivanja',
  activity: 'Aktivnost',
  duration: 'Trajanje',
  total: 'Ukupno',
  rateAndFinish: 'Ocijenite i završite',
  error: 'Greška',
  cameraHeader: {
    showsItemsAndDoor: 'Vide li se sva oprema i zaključana vrata? 3/3',
  },
  steps: {
    returned: {
      title: 'Provjerite da li je vraćeno:',
      placeAllItems: 'Stavite svu opremu u ormarić.',
      allReturned: 'Sva oprema je vraćena.',
      allReturnedV2: 'Sva oprema je vraćena u ormarić.',
    },
    returnedBikeRoom: {
      title: 'Da li ste izvadili sve stvari?',
      allReturned: 'Sve stvari su izvađene.',
    },
    lockPadlock: {
      title: 'Zaključajte katanac',
      locked: 'Katanac je zaključan',
    },
    lockSwingLock: {
      title: 'Zaključajte zaokretnu bravu',
      locked: 'Zaokretna brava je zaključana',
    },
    relockPadlock: {
      title: 'Ponovo zaključano prije odlaska.',
      locked: 'Katanac je ponovo zaključan',
    },
    relockSwing: {
      title: 'Ponovo zaključano prije odlaska.',
      locked: 'Brava je ponovo zaključana',
    },
    unlockPadlock: {
      title: 'Otključavanje',
      unlocked: 'Otključano',
    },
    location: {
      title: 'Provjeravamo vašu lokaciju',
      confirmed: 'Lokacija je potvrđena',
    },
    ringLock: {
      title: 'Zaključajte prstenastu bravu',
      connectingLock: 'Povezivanje s bravom...',
      locked: 'Prstenasta brava je zaključana',
      text: 'Gurnite prsten brave do kraja prema dolje i prije nastavka provjerite da li je bicikl dobro zaključan.',
      watchTutorial: 'Pogledaj vodič',
    },
    connection: {
      title: 'Povezivanje s bravom',
      locked: 'Povezano s bravom',
    },
    padLock: {
      title: 'Tražimo katanac.',
      locked: 'Katanac je potvrđen.',
      text: 'Držite pritisnuto dugme na katancu dok svjetlo ne postane zeleno.',
    },
    swingLock: {
      title: 'Tražimo bravu.',
      text: 'Okrenite ručku ulijevo, zatim povucite.',
      locked: 'Brava je potvrđena.',
    },
    tHandle: {
      title: 'Tražimo bravu.',
      locked: 'Brava je potvrđena.',
      text: 'Okrenite bravu ulijevo da otključate ormarić.',
    },
    tHandleLock: {
      title: 'Zaključajte bravu',
      locked: 'Brava je zaključana',
    },
    cableLock: {
      title: 'Umetnite sajlu s bravom',
      locked: 'Sajla je zaključana',
      text: 'Umetnite klin sa stalka na stanici dok se ne zaključa, pa povucite da provjerite drži li.',
      accessibilityButtonCableLock: 'Sajla je zaključana',
      watchTutorial: 'Pogledaj vodič',
    },
    rackLock: {
      title: 'Provucite sajlu oko stalka i zaključajte.',
      text: 'Umetnite klin s korpe u prednju viljušku dok se ne zaključa, pa povucite da provjerite drži li.',
      locked: 'Brava na stalku je zaključana',
      watchTutorial: 'Pogledaj vodič',
    },
    dockBike: {
      title: 'Stavite bicikl na stalak da ga zaključate.',
      locked: 'Bicikl je na stalku i zaključan.',
      text: 'Bicikl mora dobro sjesti u stalak da bi se zaključao. Zatim ga povucite da provjerite drži li.',
    },
    onBikeLock: {
      title: 'Zaključajte bicikl',
      locked: 'Bicikl je zaključan',
      watchTutorial: 'Pogledaj vodič',
      text: 'Zatvorite bravu na biciklu, pa povucite da provjerite drži li.',
    },
    ringLockOmniNoCable: {
      title: 'Zaključajte prstenastu bravu',
      text: 'Provucite prstenastu bravu kroz žbice do kraja; oglasit će se jednom. Nakon nekoliko trenutaka oglasit će se još dva puta da potvrdi da je zaključana.',
      connectingLock: 'Povezivanje s bravom...',
      locked: 'Prstenasta brava je zaključana',
      watchTutorial: 'Pogledaj vodič',
    },
    doorIsLock: {
      title: 'Vrata su zaključana.',
      doorOpen: 'Zaključajte vrata.',
      lockDoor:
        'Čvrsto zatvorite vrata ormarića da se zaključaju. Potvrdite da su vrata zaključana.',
      doorClosed: 'Vrata su zaključana.',
    },
    damageReport: {
      title:
        'Provjerite ima li na trupu pukotina i rupa te nedostaje li ili je oštećen neki dio opreme:',
      warningText: 'Vaša prijava čuva sljedećeg korisnika.',
    },
    photo: {
      title: 'Pošaljite fotografiju sve opreme.',
      cameraTextHeaderBike: 'Vidi li se sve ({{itemName}}) i zaključana brava?',
      cameraTextHeaderNoke: 'Vide li se vaše stvari u ormariću?',
      cameraTextTopBike: 'Fotografišite cijeli bicikl i zaključanu bravu.',
      cameraTextTopNoke: 'Fotografišite svoje stvari u ormariću prije zaključavanja.',
      cameraTextTopKayak: 'Fotografišite cijeli kajak i zaključanu bravu.',
      endCameraTextTopKayak: 'Vide li se sva oprema i zaključana vrata? (3/3)',
      cameraConfirmationTextKayak: 'Neka se vide cijelo tijelo kajaka i sva oprema.',
      cameraConfirmationTextNoke: 'Vidi li se zaključana brava?',
      cameraConfirmationTextBike: 'Vide li se na fotografiji cijeli bicikl i zaključana brava?',
      cameraConstraintText:
        'Ova fotografija se čuva kao dokaz da je vraćeno u dobrom stanju: {{itemName}}.',
      sheetHeaderKayak:
        'Čvrsto zatvorite vrata ormarića da se zaključaju. Fotografišite svu opremu i zaključana vrata.',
      sheetDescriptionKayak:
        'Ova fotografija se čuva kao dokaz da je ormarić zaključan i kajak vraćen u dobrom stanju.',
      sheetHeaderBike: 'Fotografišite cijeli bicikl i zaključanu bravu',
      sheetDescriptionBike:
        'Ova fotografija se čuva kao dokaz da je bicikl vraćen u dobrom stanju.',
      sheetHeaderScooter: 'Fotografišite cijeli skuter i zaključanu bravu',
      sheetDescriptionScooter:
        'Ova fotografija se čuva kao dokaz da je skuter vraćen u dobrom stanju.',
      sheetHeaderLawngame: 'Dobro zaključajte vrata. Fotografišite svu opremu i zaključana vrata.',
      sheetDescriptionLawngame:
        'Ova fotografija se čuva kao dokaz da je sva oprema vraćena u dobrom stanju.',
      sheetHeaderDefault: 'Fotografišite iznajmljenu opremu i zaključanu bravu',
      sheetDescriptionDefault:
        'Ova fotografija se čuva kao dokaz da je oprema vraćena u dobrom stanju.',
      sheetHeaderKayakDamage:
        'Okrenite kajak naopako i fotografišite cijelo tijelo kajaka i svu opremu',
      sheetDescriptionKayakDamage:
        'Ova fotografija se čuva kao dokaz o stanju tijela kajaka. Oštećenja možete prijaviti na sljedećem ekranu.',
      sheetHeaderBikeDamage: 'Fotografišite cijeli bicikl radi pregleda oštećenja',
      sheetDescriptionBikeDamage:
        'Ova fotografija se čuva kao dokaz o stanju bicikla. Oštećenja možete prijaviti na sljedećem ekranu.',
      sheetHeaderScooterDamage: 'Fotografišite cijeli skuter radi pregleda oštećenja',
      sheetDescriptionScooterDamage:
        'Ova fotografija se čuva kao dokaz o stanju skutera. Oštećenja možete prijaviti na sljedećem ekranu.',
      sheetHeaderLawngameDamage: 'Fotografišite svu opremu radi pregleda oštećenja',
      sheetDescriptionLawngameDamage:
        'Ova fotografija se čuva kao dokaz o stanju opreme. Oštećenja možete prijaviti na sljedećem ekranu.',
      sheetHeaderDefaultDamage: 'Fotografišite iznajmljenu opremu radi pregleda oštećenja',
      sheetDescriptionDefaultDamage:
        'Ova fotografija se čuva kao dokaz o stanju opreme. Oštećenja možete prijaviti na sljedećem ekranu.',
    },
    voucher: {
      applied: 'Kupon {{code}} je primijenjen',
      title: 'Dodaj kupon',
    },
    buttons: {
      openDoor: 'Otvori vrata',
      ringLockIsLocked: 'Prstenasta brava je zaključana',
      doorIsLocked: 'Vrata su zaključana',
      allItemsReturned: 'Sva oprema je vraćena',
      openLocker: 'Otvori ormarić',
    },
  },
  toast: {
    error: {
      ending: 'Greška pri završetku iznajmljivanja',
      applyingVoucher: 'Greška pri primjeni kupona',
      unlocking: 'Otključavanje nije uspjelo',
      uploadingPhoto: 'Greška pri slanju fotografije',
    },
    success: {
      voucherApplied: 'Kupon je primijenjen',
      voucherAppliedDesc: 'Vaš kupon je uspješno primijenjen',
      unlocked: 'Oprema je otključana',
      rentalEnded: 'Iznajmljivanje je završeno',
    },
  },
  errors: {
    bluetoothPermissionDenied: 'Bluetooth dozvola je odbijena',
    unableToCommunicate:
      'Povezivanje nije uspjelo: {{hardwareProduct}}. Priđite bliže i pokušajte ponovo.',
    userDidNotCloseLock: 'Izgleda da brava nije dobro zatvorena. Molimo pokušajte ponovo.',
  },
};
