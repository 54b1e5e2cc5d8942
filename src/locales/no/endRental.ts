/*
 * Supplies the Norwegian text for finishing a rental: checking the return place, returning the
 * items, locking up, taking a photo, and then the summary and rating. The steps object has one
 * entry per kind of action or lock, so a flow can be put together from the entries that suit the
 * rented item; the order of the entries here decides nothing. Within a lock entry, title usually
 * names the task or the search under way, locked reports that it succeeded, and text, where there
 * is one, tells the renter what to do by hand. Toasts and hardware errors sit beside the steps
 * because they can interrupt or conclude them.
 */
import type { Translation } from '../schema';

/**
 * returned and returnedBikeRoom ask for opposite things, items put into the locker versus items
 * taken out, so they cannot stand in for each other. The photo sheets form a grid: Kayak, Bike,
 * Scooter, Lawngame and Default, each with a header and a description, plain and with a Damage
 * suffix, giving 5 x 2 x 2 = 20 keys. Plain descriptions call the photo proof of return in good
 * condition; Damage ones speak only of condition and promise damage reporting on the next screen,
 * so that screen must follow. itemName stands in parentheses after "gjenstanden", so the sentence
 * stays grammatical whatever the name's gender.
 */
export const endRental: Translation['endRental'] = {
  completeReturnProcess: 'Fullfør returen',
  notChargedMessage: 'Du blir ikke belastet. Takk, og beklager ulempen.',
  checkLocation: 'Sjekk posisjon',
  confirmLocation: 'Bekreft returstedet.',
  returnStation: 'Returstasjon',
  atLocation: 'Jeg er på returstedet',
  thankYou: 'Takk!',
  rentalEnded: 'Leien er avsluttet',
  rentalSummary: 'Sammendrag av leien',
  activity: 'Aktivitet',
  duration: 'Varighet',
  total: 'Totalt',
  rateAndFinish: 'Vurder og avslutt',
  error: 'Feil',
  cameraHeader: {
    showsItemsAndDoor: 'Vises alle gjenstander og den låste døren? 3/3',
  },
  steps: {
    returned: {
      title: 'Sjekk returen:',
      placeAllItems: 'Legg alle gjenstander i skapet.',
      allReturned: 'Alle gjenstander er returnert.',
      allReturnedV2: 'Alle gjenstander ligger i skapet.',
    },
    returnedBikeRoom: {
      title: 'Har du tatt ut alle gjenstander?',
      allReturned: 'Alle gjenstander er tatt ut.',
    },
    lockPadlock: {
      title: 'Lås hengelåsen',
      locked: 'Hengelåsen er låst',
    },
    lockSwingLock: {
      title: 'Lås låsen',
      locked: 'Låsen er låst',
    },
    relockPadlock: {
      title: 'Låst igjen før du går.',
      locked: 'Hengelåsen er låst igjen',
    },
    relockSwing: {
      title: 'Låst igjen før du går.',
      locked: 'Låsen er låst igjen',
    },
    unlockPadlock: {
      title: 'Låser opp',
      unlocked: 'Låst opp',
    },
    location: {
      title: 'Sjekker posisjonen din',
      confirmed: 'Posisjonen er bekreftet',
    },
    ringLock: {
      title: 'Lås ringlåsen',
      connectingLock: 'Kobler til låsen...',
      locked: 'Ringlåsen er låst',
      text: 'Skyv låseringen ned for å sikre sykkelen, og sjekk at den er helt låst før du går videre.',
      watchTutorial: 'Se veiledning',
    },
    connection: {
      title: 'Kobler til låsen',
      locked: 'Koblet til låsen',
    },
    padLock: {
      title: 'Søker etter hengelåsen.',
      locked: 'Hengelåsen er bekreftet.',
      text: 'Hold inne knappen på hengelåsen til lampen lyser grønt.',
    },
    swingLock: {
      title: 'Søker etter låsen.',
      text: 'Vri håndtaket mot klokken, og trekk.',
      locked: 'Låsen er bekreftet.',
    },
    tHandle: {
      title: 'Søker etter låsen.',
      locked: 'Låsen er bekreftet.',
      text: 'Vri låsen mot klokken for å låse opp skapet.',
    },
    tHandleLock: {
      title: 'Lås låsen',
      locked: 'Låsen er låst',
    },
    cableLock: {
      title: 'Sett inn kabellåsen',
      locked: 'Kabellåsen er låst',
      text: 'Sett inn pinnen fra stasjonens stativ til den låser, og dra i den for å sjekke at den sitter.',
      accessibilityButtonCableLock: 'Kabellåsen er låst',
      watchTutorial: 'Se veiledning',
    },
    rackLock: {
      title: 'Legg kabelen rundt stativet og lås.',
      text: 'Sett pinnen fra kurven inn i forgaffelen til den låser, og dra i den for å sjekke at den sitter.',
      locked: 'Låsen på stativet er låst',
      watchTutorial: 'Se veiledning',
    },
    dockBike: {
      title: 'Sett sykkelen i stativet for å låse den.',
      locked: 'Sykkelen står i stativet og er låst.',
      text: 'Sjekk at sykkelen står riktig så den låses, og dra i den for å sjekke at den sitter.',
    },
    onBikeLock: {
      title: 'Lås sykkelen',
      locked: 'Sykkelen er låst',
      watchTutorial: 'Se veiledning',
      text: 'Lukk låsen på sykkelen, og dra i den for å sjekke at den sitter.',
    },
    ringLockOmniNoCable: {
      title: 'Lås ringlåsen',
      text: 'Skyv ringlåsen mellom eikene til den stopper; du hører ett pip. Etter litt hører du to pip til som bekrefter at den er låst.',
      connectingLock: 'Kobler til låsen...',
      locked: 'Ringlåsen er låst',
      watchTutorial: 'Se veiledning',
    },
    doorIsLock: {
      title: 'Døren er låst.',
      doorOpen: 'Lås døren.',
      lockDoor: 'Lukk skapdøren godt. Bekreft at den er låst.',
      doorClosed: 'Døren er låst.',
    },
    damageReport: {
      title: 'Sjekk om skroget har sprekker, hull eller manglende/skadet tilbehør:',
      warningText: 'Rapporten din holder neste leietaker trygg.',
    },
    photo: {
      title: 'Send et bilde av alle gjenstander.',
      cameraTextHeaderBike: 'Vises hele gjenstanden ({{itemName}}) og den låste låsen?',
      cameraTextHeaderNoke: 'Vises tingene dine i skapet?',
      cameraTextTopBike: 'Ta et bilde av hele sykkelen og den låste låsen.',
      cameraTextTopNoke: 'Ta et bilde av tingene dine i skapet før du låser.',
      cameraTextTopKayak: 'Ta et bilde av hele kajakken og den låste låsen.',
      endCameraTextTopKayak: 'Vises alle gjenstander og den låste døren? (3/3)',
      cameraConfirmationTextKayak: 'Pass på at hele skroget og tilbehøret vises.',
      cameraConfirmationTextNoke: 'Vises den låste låsen?',
      cameraConfirmationTextBike: 'Viser bildet hele sykkelen og den låste låsen?',
      cameraConstraintText:
        'Bildet lagres som bevis på at gjenstanden ({{itemName}}) er returnert i god stand.',
      sheetHeaderKayak: 'Lukk skapdøren godt. Ta bilde av alle gjenstander og den låste døren.',
      sheetDescriptionKayak:
        'Bildet lagres som bevis på at skapet er låst og at kajakken er returnert i god stand.',
      sheetHeaderBike: 'Ta bilde av hele sykkelen og den låste låsen',
      sheetDescriptionBike: 'Bildet lagres som bevis på at sykkelen er returnert i god stand.',
      sheetHeaderScooter: 'Ta bilde av hele elsparkesykkelen og den låste låsen',
      sheetDescriptionScooter:
        'Bildet lagres som bevis på at elsparkesykkelen er returnert i god stand.',
      sheetHeaderLawngame: 'Lukk døren godt. Ta bilde av alle gjenstander og den låste døren.',
      sheetDescriptionLawngame:
        'Bildet lagres som bevis på at alle gjenstander er returnert i god stand.',
      sheetHeaderDefault: 'Ta bilde av det du har leid og den låste låsen',
      sheetDescriptionDefault:
        'Bildet lagres som bevis på at det du har leid, er returnert i god stand.',
      sheetHeaderKayakDamage: 'Snu kajakken og ta bilde av hele skroget og tilbehøret',
      sheetDescriptionKayakDamage:
        'Bildet lagres som bevis på skrogets tilstand. Du kan melde fra om skader på neste skjerm.',
      sheetHeaderBikeDamage: 'Ta bilde av hele sykkelen for skadesjekken',
      sheetDescriptionBikeDamage:
        'Bildet lagres som bevis på sykkelens tilstand. Du kan melde fra om skader på neste skjerm.',
      sheetHeaderScooterDamage: 'Ta bilde av hele elsparkesykkelen for skadesjekken',
      sheetDescriptionScooterDamage:
        'Bildet lagres som bevis på elsparkesykkelens tilstand. Du kan melde fra om skader på neste skjerm.',
      sheetHeaderLawngameDamage: 'Ta bilde av alle gjenstander for skadesjekken',
      sheetDescriptionLawngameDamage:
        'Bildet lagres som bevis på gjenstandenes tilstand. Du kan melde fra om skader på neste skjerm.',
      sheetHeaderDefaultDamage: 'Ta bilde av det du har leid for skadesjekken',
      sheetDescriptionDefaultDamage:
        'Bildet lagres som bevis på gjenstandens tilstand. Du kan melde fra om skader på neste skjerm.',
    },
    voucher: {
      applied: '{{code}} er lagt til',
      title: 'Legg til kupong',
    },
    buttons: {
      openDoor: 'Åpne døren',
      ringLockIsLocked: 'Ringlåsen er låst',
      doorIsLocked: 'Døren er låst',
      allItemsReturned: 'Alt er returnert',
      openLocker: 'Åpne skapet',
    },
  },
  toast: {
    error: {
      ending: 'Kunne ikke avslutte leien',
      applyingVoucher: 'Kunne ikke legge til kupongen',
      unlocking: 'Kunne ikke låse opp utstyret',
      uploadingPhoto: 'Kunne ikke laste opp bildet',
    },
    success: {
      voucherApplied: 'Kupongen er lagt til',
      voucherAppliedDesc: 'Kupongen din er lagt til',
      unlocked: 'Utstyret er låst opp',
      rentalEnded: 'Leien er avsluttet',
    },
  },
  errors: {
    bluetoothPermissionDenied: 'Bluetooth-tillatelse er avslått',
    unableToCommunicate: 'Får ikke kontakt med {{hardwareProduct}}. Gå nærmere og prøv igjen.',
    userDidNotCloseLock: 'Det ser ut til at låsen ikke er ordentlig lukket. Prøv igjen.',
  },
};
