/*
 * Holds the Croatian text that leads a rider through ending a rental: confirming the place,
 * returning items, securing the lock or door, photographing the equipment and seeing the summary.
 * The steps group has one entry per kind of step or lock, usually with a title as the instruction,
 * a confirmation phrase and sometimes a longer text on handling the lock. Around it sit the
 * summary labels, short toast messages and fuller error messages. Nothing here sets the order of
 * the steps or picks a lock type; the object only offers wording for whichever step is being
 * shown.
 */
import type { Translation } from '../schema';

/**
 * Similar keys differ in meaning: lockPadlock tells the rider to lock, while padLock searches for
 * the padlock and says to hold its button until the light is green. Likewise `locked` is the
 * step's done message, not proof of a closed lock; under connection it says "connected". Photo
 * sheet texts come in header and description pairs for Kayak, Bike, Scooter, Lawngame and Default,
 * each with a Damage pair that promises damage reporting on the next screen, so that screen must
 * follow. {{itemName}} stands in parentheses or after a colon, so it needs no Croatian case
 * ending. The toast wording also exists under components.rental.toast.
 */
export const endRental: Translation['endRental'] = {
  completeReturnProcess: 'Dovršite postupak vraćanja',
  notChargedMessage: 'Ništa vam nećemo naplatiti. Hvala i oprostite na smetnji.',
  checkLocation: 'Provjeri lokaciju',
  confirmLocation: 'Potvrdite mjesto vraćanja.',
  returnStation: 'Stanica za vraćanje',
  atLocation: 'Na mjestu sam za vraćanje',
  thankYou: 'Hvala!',
  rentalEnded: 'Najam je završen',
  rentalSummary: 'Sažetak najma',
  activity: 'Aktivnost',
  duration: 'Trajanje',
  total: 'Ukupno',
  rateAndFinish: 'Ocijenite i završite',
  error: 'Greška',
  cameraHeader: {
    showsItemsAndDoor: 'Vidi li se sva oprema i zaključana vrata? 3/3',
  },
  steps: {
    returned: {
      title: 'Provjerite je li vraćeno:',
      placeAllItems: 'Stavite svu opremu u ormarić.',
      allReturned: 'Sva je oprema vraćena.',
      allReturnedV2: 'Sva je oprema vraćena u ormarić.',
    },
    returnedBikeRoom: {
      title: 'Jeste li izvadili sve stvari?',
      allReturned: 'Sve su stvari izvađene.',
    },
    lockPadlock: {
      title: 'Zaključajte lokot',
      locked: 'Lokot je zaključan',
    },
    lockSwingLock: {
      title: 'Zaključajte zakretnu bravu',
      locked: 'Zakretna brava je zaključana',
    },
    relockPadlock: {
      title: 'Ponovno zaključano prije odlaska.',
      locked: 'Lokot je ponovno zaključan',
    },
    relockSwing: {
      title: 'Ponovno zaključano prije odlaska.',
      locked: 'Brava je ponovno zaključana',
    },
    unlockPadlock: {
      title: 'Otključajte',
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
      text: 'Gurnite prsten brave do kraja prema dolje i prije nastavka provjerite je li bicikl dobro zaključan.',
      watchTutorial: 'Pogledaj upute',
    },
    connection: {
      title: 'Povezivanje s bravom',
      locked: 'Povezano s bravom',
    },
    padLock: {
      title: 'Tražimo lokot.',
      locked: 'Lokot je potvrđen.',
      text: 'Držite pritisnut gumb na lokotu dok svjetlo ne postane zeleno.',
    },
    swingLock: {
      title: 'Tražimo bravu.',
      text: 'Okrenite ručicu ulijevo, zatim povucite.',
      locked: 'Brava je potvrđena.',
    },
    tHandle: {
      title: 'Tražimo bravu.',
      locked: 'Brava je potvrđena.',
      text: 'Okrenite bravu ulijevo da biste otključali ormarić.',
    },
    tHandleLock: {
      title: 'Zaključajte bravu',
      locked: 'Brava je zaključana',
    },
    cableLock: {
      title: 'Umetnite kabelsku bravu',
      locked: 'Kabelska brava je zaključana',
      text: 'Umetnite zatik sa stalka na stanici dok se ne zaključa, a zatim povucite da provjerite drži li.',
      accessibilityButtonCableLock: 'Kabelska brava je zaključana',
      watchTutorial: 'Pogledaj upute',
    },
    rackLock: {
      title: 'Provucite kabel oko stalka i zaključajte.',
      text: 'Umetnite zatik s košare u prednju vilicu dok se ne zaključa, a zatim povucite da provjerite drži li.',
      locked: 'Brava na stalku je zaključana',
      watchTutorial: 'Pogledaj upute',
    },
    dockBike: {
      title: 'Postavite bicikl na stalak da ga zaključate.',
      locked: 'Bicikl je na stalku i zaključan.',
      text: 'Bicikl mora dobro sjesti u stalak da bi se zaključao. Zatim ga povucite da provjerite drži li.',
    },
    onBikeLock: {
      title: 'Zaključajte bicikl',
      locked: 'Bicikl je zaključan',
      watchTutorial: 'Pogledaj upute',
      text: 'Zatvorite bravu na biciklu, a zatim povucite da provjerite drži li.',
    },
    ringLockOmniNoCable: {
      title: 'Zaključajte prstenastu bravu',
      text: 'Provucite prstenastu bravu kroz žbice do kraja; začut ćete jedan zvučni signal. Nakon nekoliko trenutaka još dva signala potvrdit će da je zaključana.',
      connectingLock: 'Povezivanje s bravom...',
      locked: 'Prstenasta brava je zaključana',
      watchTutorial: 'Pogledaj upute',
    },
    doorIsLock: {
      title: 'Vrata su zaključana.',
      doorOpen: 'Zatvorite vrata.',
      lockDoor:
        'Čvrsto zatvorite vrata ormarića da se zaključaju. Potvrdite da su vrata zaključana.',
      doorClosed: 'Vrata su zatvorena.',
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
      cameraTextTopBike: 'Fotografirajte cijeli bicikl i zaključanu bravu.',
      cameraTextTopNoke: 'Fotografirajte svoje stvari u ormariću prije zaključavanja.',
      cameraTextTopKayak: 'Fotografirajte cijeli kajak i zaključanu bravu.',
      endCameraTextTopKayak: 'Vidi li se sva oprema i zaključana vrata? (3/3)',
      cameraConfirmationTextKayak: 'Neka se vide cijeli trup i sva oprema.',
      cameraConfirmationTextNoke: 'Vidi li se zaključana brava?',
      cameraConfirmationTextBike: 'Vide li se cijeli bicikl i zatvorena brava?',
      cameraConstraintText:
        'Ova fotografija čuva se kao dokaz da je vraćeno u dobrom stanju: {{itemName}}.',
      sheetHeaderKayak:
        'Čvrsto zatvorite vrata ormarića da se zaključaju. Fotografirajte svu opremu i zaključana vrata.',
      sheetDescriptionKayak:
        'Ova fotografija čuva se kao dokaz da je ormarić zaključan i kajak vraćen u dobrom stanju.',
      sheetHeaderBike: 'Fotografirajte cijeli bicikl i zaključanu bravu',
      sheetDescriptionBike:
        'Ova fotografija čuva se kao dokaz da je bicikl vraćen u dobrom stanju.',
      sheetHeaderScooter: 'Fotografirajte cijeli romobil i zaključanu bravu',
      sheetDescriptionScooter:
        'Ova fotografija čuva se kao dokaz da je romobil vraćen u dobrom stanju.',
      sheetHeaderLawngame: 'Dobro zaključajte vrata. Fotografirajte svu opremu i zaključana vrata.',
      sheetDescriptionLawngame:
        'Ova fotografija čuva se kao dokaz da je sva oprema vraćena u dobrom stanju.',
      sheetHeaderDefault: 'Fotografirajte unajmljenu opremu i zaključanu bravu',
      sheetDescriptionDefault:
        'Ova fotografija čuva se kao dokaz da je oprema vraćena u dobrom stanju.',
      sheetHeaderKayakDamage: 'Okrenite kajak naopako i fotografirajte cijeli trup i svu opremu',
      sheetDescriptionKayakDamage:
        'Ova fotografija čuva se kao dokaz stanja trupa. Štetu možete prijaviti na sljedećem zaslonu.',
      sheetHeaderBikeDamage: 'Fotografirajte cijeli bicikl radi pregleda oštećenja',
      sheetDescriptionBikeDamage:
        'Ova fotografija čuva se kao dokaz stanja bicikla. Štetu možete prijaviti na sljedećem zaslonu.',
      sheetHeaderScooterDamage: 'Fotografirajte cijeli romobil radi pregleda oštećenja',
      sheetDescriptionScooterDamage:
        'Ova fotografija čuva se kao dokaz stanja romobila. Štetu možete prijaviti na sljedećem zaslonu.',
      sheetHeaderLawngameDamage: 'Fotografirajte svu opremu radi pregleda oštećenja',
      sheetDescriptionLawngameDamage:
        'Ova fotografija čuva se kao dokaz stanja opreme. Štetu možete prijaviti na sljedećem zaslonu.',
      sheetHeaderDefaultDamage: 'Fotografirajte unajmljenu opremu radi pregleda oštećenja',
      sheetDescriptionDefaultDamage:
        'Ova fotografija čuva se kao dokaz stanja opreme. Štetu možete prijaviti na sljedećem zaslonu.',
    },
    voucher: {
      applied: 'Kupon {{code}} je primijenjen',
      title: 'Dodaj kupon',
    },
    buttons: {
      openDoor: 'Otvori vrata',
      ringLockIsLocked: 'Prstenasta brava je zaključana',
      doorIsLocked: 'Vrata su zaključana',
      allItemsReturned: 'Sva je oprema vraćena',
      openLocker: 'Otvori ormarić',
    },
  },
  toast: {
    error: {
      ending: 'Greška pri završetku najma',
      applyingVoucher: 'Greška pri primjeni kupona',
      unlocking: 'Otključavanje nije uspjelo',
      uploadingPhoto: 'Greška pri slanju fotografije',
    },
    success: {
      voucherApplied: 'Kupon je primijenjen',
      voucherAppliedDesc: 'Vaš je kupon uspješno primijenjen',
      unlocked: 'Oprema je otključana',
      rentalEnded: 'Najam je završen',
    },
  },
  errors: {
    bluetoothPermissionDenied: 'Pristup Bluetoothu je odbijen',
    unableToCommunicate:
      'Povezivanje nije uspjelo: {{hardwareProduct}}. Priđite bliže i pokušajte ponovno.',
    userDidNotCloseLock: 'Čini se da brava nije dobro zatvorena. Pokušajte ponovno.',
  },
};
