/*
 * Supplies the Italian wording for ending a rental: returning the items, closing the lock or door,
 * confirming the location, taking the closing photo, adding a voucher and reading the summary. The
 * steps group holds one entry per kind of step, so a return flow can be put together from the
 * entries that suit the item and its lock. Toasts and errors sit beside the steps because they
 * report on the process as a whole. It is plain constant data: the object fixes no order between
 * steps, and the sequence comes from whoever reads it.
 */
import type { Translation } from '../schema';

/**
 * In steps, title is the prompt and locked is the text for the finished state, which does not
 * always mean a shut lock: under padLock it says the lock was confirmed, under connection that it
 * is connected. Mind the near-twins padLock (finding the lock) and lockPadlock (closing it). Photo
 * sheets pair a header with a description for kayak, bike, scooter, lawn game and default, and
 * each pair has a Damage twin announcing that damage can be reported on the next screen. The "3/3"
 * counters are fixed text. The toast strings repeat those under rental.toast in components.ts, so
 * reword both together.
 */
export const endRental: Translation['endRental'] = {
  completeReturnProcess: 'Completa la restituzione',
  notChargedMessage: 'Non ti verrà addebitato nulla. Grazie, e ci scusiamo per il disagio.',
  checkLocation: 'Controlla posizione',
  confirmLocation: 'Conferma il luogo di restituzione.',
  returnStation: 'Stazione di restituzione',
  atLocation: 'Sono nel luogo di restituzione',
  thankYou: 'Grazie!',
  rentalEnded: 'Noleggio terminato correttamente',
  rentalSummary: 'Riepilogo del noleggio',
  activity: 'Attività',
  duration: 'Durata',
  total: 'Totale',
  rateAndFinish: 'Valuta e termina',
  error: 'Errore',
  cameraHeader: {
    showsItemsAndDoor: 'Si vedono tutti gli oggetti e la porta chiusa? 3/3',
  },
  steps: {
    returned: {
      title: 'Controlla la restituzione:',
      placeAllItems: "Riponi tutti gli oggetti nell'armadietto.",
      allReturned: 'Tutti gli oggetti sono stati restituiti.',
      allReturnedV2: "Tutti gli oggetti sono nell'armadietto.",
    },
    returnedBikeRoom: {
      title: 'Hai tolto tutti gli oggetti?',
      allReturned: 'Tutti gli oggetti sono stati tolti.',
    },
    lockPadlock: {
      title: 'Chiudi il lucchetto',
      locked: 'Il lucchetto è chiuso',
    },
    lockSwingLock: {
      title: 'Chiudi il lucchetto',
      locked: 'Il lucchetto è chiuso',
    },
    relockPadlock: {
      title: 'Richiuso prima di andare via.',
      locked: 'Il lucchetto è di nuovo chiuso',
    },
    relockSwing: {
      title: 'Richiuso prima di andare via.',
      locked: 'Il lucchetto è di nuovo chiuso',
    },
    unlockPadlock: {
      title: 'Sblocco in corso',
      unlocked: 'Sbloccato',
    },
    location: {
      title: 'Controllo della tua posizione',
      confirmed: 'Posizione confermata',
    },
    ringLock: {
      title: 'Chiudi il lucchetto ad anello',
      connectingLock: 'Connessione al lucchetto...',
      locked: 'Il lucchetto ad anello è chiuso',
      text: "Spingi verso il basso l'anello del lucchetto per bloccare la bici e assicurati che sia ben agganciato prima di continuare.",
      watchTutorial: 'Guarda il tutorial',
    },
    connection: {
      title: 'Connessione al lucchetto',
      locked: 'Connesso al lucchetto',
    },
    padLock: {
      title: 'Ricerca del lucchetto.',
      locked: 'Lucchetto confermato.',
      text: 'Tieni premuto il pulsante sul lucchetto finché la luce non diventa verde.',
    },
    swingLock: {
      title: 'Ricerca del lucchetto.',
      text: 'Ruota la maniglia in senso antiorario, poi tira.',
      locked: 'Lucchetto confermato.',
    },
    tHandle: {
      title: 'Ricerca del lucchetto.',
      locked: 'Lucchetto confermato.',
      text: "Gira il lucchetto in senso antiorario per aprire l'armadietto.",
    },
    tHandleLock: {
      title: 'Chiudi il lucchetto',
      locked: 'Il lucchetto è chiuso',
    },
    cableLock: {
      title: 'Inserisci il lucchetto a cavo',
      locked: 'Il lucchetto a cavo è chiuso',
      text: 'Inserisci il perno della rastrelliera finché non si blocca, poi prova a tirare per verificare che sia ben fissato.',
      accessibilityButtonCableLock: 'Il lucchetto a cavo è chiuso',
      watchTutorial: 'Guarda il tutorial',
    },
    rackLock: {
      title: 'Passa il cavo attorno alla rastrelliera e chiudi.',
      text: 'Inserisci il perno del cestino nella forcella anteriore finché non si blocca, poi prova a tirare per verificare che sia ben fissato.',
      locked: 'Il lucchetto della rastrelliera è chiuso',
      watchTutorial: 'Guarda il tutorial',
    },
    dockBike: {
      title: 'Aggancia la bici alla rastrelliera per bloccarla.',
      locked: 'La bici è agganciata e bloccata.',
      text: 'Assicurati che la bici sia agganciata bene, poi prova a tirarla per verificare che sia bloccata.',
    },
    onBikeLock: {
      title: 'Blocca la bici',
      locked: 'La bici è bloccata',
      watchTutorial: 'Guarda il tutorial',
      text: 'Chiudi il lucchetto della bici, poi prova a tirare per verificare che sia ben fissato.',
    },
    ringLockOmniNoCable: {
      title: 'Chiudi il lucchetto ad anello',
      text: 'Fai scorrere il lucchetto ad anello tra i raggi fino in fondo: emetterà un bip. Dopo qualche istante ne emetterà altri due per confermare che è chiuso.',
      connectingLock: 'Connessione al lucchetto...',
      locked: 'Il lucchetto ad anello è chiuso',
      watchTutorial: 'Guarda il tutorial',
    },
    doorIsLock: {
      title: 'La porta è chiusa.',
      doorOpen: 'Chiudi la porta.',
      lockDoor: "Chiudi bene la porta dell'armadietto e conferma che è bloccata.",
      doorClosed: 'La porta è bloccata.',
    },
    damageReport: {
      title: 'Controlla che lo scafo non abbia crepe, fori o accessori mancanti o danneggiati:',
      warningText: 'La tua segnalazione protegge chi noleggerà dopo di te.',
    },
    photo: {
      title: 'Invia una foto di tutti gli oggetti.',
      cameraTextHeaderBike: "Si vedono l'intero {{itemName}} e il lucchetto chiuso?",
      cameraTextHeaderNoke: "Si vedono i tuoi oggetti nell'armadietto?",
      cameraTextTopBike: "Scatta una foto dell'intera bici e del lucchetto chiuso.",
      cameraTextTopNoke: "Scatta una foto dei tuoi oggetti nell'armadietto prima di chiuderlo.",
      cameraTextTopKayak: "Scatta una foto dell'intero kayak e del lucchetto chiuso.",
      endCameraTextTopKayak: 'Si vedono tutti gli oggetti e la porta chiusa? (3/3)',
      cameraConfirmationTextKayak: "Assicurati che si vedano l'intero scafo e gli accessori.",
      cameraConfirmationTextNoke: 'Si vede il lucchetto chiuso?',
      cameraConfirmationTextBike: "Nella foto si vedono l'intera bici e il lucchetto chiuso?",
      cameraConstraintText:
        'Questa foto sarà conservata come prova che il/la {{itemName}} è stato/a restituito/a in buone condizioni.',
      sheetHeaderKayak:
        "Chiudi bene la porta dell'armadietto. Fotografa tutti gli oggetti e la porta chiusa.",
      sheetDescriptionKayak:
        "Questa foto sarà conservata come prova che l'armadietto è chiuso e il kayak è stato restituito in buone condizioni.",
      sheetHeaderBike: "Fotografa l'intera bici e il lucchetto chiuso",
      sheetDescriptionBike:
        'Questa foto sarà conservata come prova che la bici è stata restituita in buone condizioni.',
      sheetHeaderScooter: "Fotografa l'intero monopattino e il lucchetto chiuso",
      sheetDescriptionScooter:
        'Questa foto sarà conservata come prova che il monopattino è stato restituito in buone condizioni.',
      sheetHeaderLawngame: 'Chiudi bene la porta. Fotografa tutti gli oggetti e la porta chiusa.',
      sheetDescriptionLawngame:
        'Questa foto sarà conservata come prova che tutti gli oggetti sono stati restituiti in buone condizioni.',
      sheetHeaderDefault: "Fotografa l'oggetto noleggiato e il lucchetto chiuso",
      sheetDescriptionDefault:
        "Questa foto sarà conservata come prova che l'oggetto è stato restituito in buone condizioni.",
      sheetHeaderKayakDamage: "Capovolgi il kayak e fotografa l'intero scafo e gli accessori",
      sheetDescriptionKayakDamage:
        'Questa foto sarà conservata come prova delle condizioni dello scafo. Potrai segnalare eventuali danni nella schermata successiva.',
      sheetHeaderBikeDamage: "Fotografa l'intera bici per il controllo dei danni",
      sheetDescriptionBikeDamage:
        'Questa foto sarà conservata come prova delle condizioni della bici. Potrai segnalare eventuali danni nella schermata successiva.',
      sheetHeaderScooterDamage: "Fotografa l'intero monopattino per il controllo dei danni",
      sheetDescriptionScooterDamage:
        'Questa foto sarà conservata come prova delle condizioni del monopattino. Potrai segnalare eventuali danni nella schermata successiva.',
      sheetHeaderLawngameDamage: 'Fotografa tutti gli oggetti per il controllo dei danni',
      sheetDescriptionLawngameDamage:
        'Questa foto sarà conservata come prova delle condizioni degli oggetti. Potrai segnalare eventuali danni nella schermata successiva.',
      sheetHeaderDefaultDamage: "Fotografa l'oggetto noleggiato per il controllo dei danni",
      sheetDescriptionDefaultDamage:
        "Questa foto sarà conservata come prova delle condizioni dell'oggetto. Potrai segnalare eventuali danni nella schermata successiva.",
    },
    voucher: {
      applied: '{{code}} applicato',
      title: 'Aggiungi voucher',
    },
    buttons: {
      openDoor: 'Apri la porta',
      ringLockIsLocked: 'Lucchetto ad anello chiuso',
      doorIsLocked: 'La porta è chiusa',
      allItemsReturned: 'Tutto restituito',
      openLocker: "Apri l'armadietto",
    },
  },
  toast: {
    error: {
      ending: 'Errore nel terminare il noleggio',
      applyingVoucher: "Errore nell'applicare il voucher",
      unlocking: "Impossibile sbloccare l'hardware",
      uploadingPhoto: 'Errore nel caricare la foto',
    },
    success: {
      voucherApplied: 'Voucher applicato',
      voucherAppliedDesc: 'Il tuo voucher è stato applicato correttamente',
      unlocked: 'Hardware sbloccato',
      rentalEnded: 'Noleggio terminato',
    },
  },
  errors: {
    bluetoothPermissionDenied: 'Autorizzazione Bluetooth negata',
    unableToCommunicate:
      'Impossibile comunicare con {{hardwareProduct}}. Assicurati di essere vicino e riprova.',
    userDidNotCloseLock: 'Sembra che il lucchetto non sia chiuso bene. Riprova.',
  },
};
