/*
 * Contains the Danish text for finishing a rental: confirming the return place, securing the
 * equipment, taking photos, and seeing the summary or an error. The largest part is `steps`, where
 * an entry commonly pairs an instruction title with the wording for when that step is done, and
 * adds a longer explanation where the lock needs handling by hand. Separate entries exist for
 * different locks because the physical action differs, for example pushing down a ring, inserting
 * a pin or turning a handle. The object sets no order for the steps; it only supplies their words.
 */
import type { Translation } from '../schema';

/**
 * Photo sheet texts come in pairs, `sheetHeader` and `sheetDescription`, with a suffix for the
 * kind of rental and `Default` for wording that names no kind. Adding `Damage` changes the
 * meaning: plain versions call the picture proof of return in good condition, while `Damage`
 * versions record the condition and promise that damage can be reported on the next screen, so
 * they fit only where that screen follows. `{{itemName}}` sits in brackets so that an inserted
 * name need not be inflected. The "3/3" in `showsItemsAndDoor` and `endCameraTextTopKayak` is
 * fixed text and will not follow a change in the number of photos. The toast wording matches that
 * under `rental.toast` in the Danish components text, but is a separate copy.
 */
export const endRental: Translation['endRental'] = {
  completeReturnProcess: 'Fuldfør venligst returneringen',
  notChargedMessage: 'Du bliver ikke opkrævet. Tak, og undskyld ulejligheden.',
  checkLocation: 'Tjek lokation',
  confirmLocation: 'Bekræft venligst, hvor du returnerer.',
  returnStation: 'Returstation',
  atLocation: 'Jeg er på returneringsstedet',
  thankYou: 'Tak!',
  rentalEnded: 'Lejen er afsluttet',
  rentalSummary: 'Oversigt over lejen',
  activity: 'Aktivitet',
  duration: 'Varighed',
  total: 'I alt',
  rateAndFinish: 'Bedøm & afslut',
  error: 'Fejl',
  cameraHeader: {
    showsItemsAndDoor: 'Kan man se alle ting og den låste dør? 3/3',
  },
  steps: {
    returned: {
      title: 'Tjek, om du har returneret:',
      placeAllItems: 'Læg alle ting i skabet.',
      allReturned: 'Alle ting er returneret.',
      allReturnedV2: 'Alle ting er lagt i skabet.',
    },
    returnedBikeRoom: {
      title: 'Har du taget alle ting ud?',
      allReturned: 'Alle ting er taget ud.',
    },
    lockPadlock: {
      title: 'Lås hængelåsen',
      locked: 'Hængelåsen er låst',
    },
    lockSwingLock: {
      title: 'Lås låsen',
      locked: 'Låsen er låst',
    },
    relockPadlock: {
      title: 'Låst igen, før du går.',
      locked: 'Hængelåsen er låst igen',
    },
    relockSwing: {
      title: 'Låst igen, før du går.',
      locked: 'Låsen er låst igen',
    },
    unlockPadlock: {
      title: 'Låser op',
      unlocked: 'Låst op',
    },
    location: {
      title: 'Tjekker din lokation',
      confirmed: 'Lokationen er bekræftet',
    },
    ringLock: {
      title: 'Lås ringlåsen',
      connectingLock: 'Forbinder til låsen...',
      locked: 'Ringlåsen er låst',
      text: 'Skub låseringen ned for at sikre cyklen, og tjek, at den er helt i hak, før du går videre.',
      watchTutorial: 'Se tutorial',
    },
    connection: {
      title: 'Forbinder til låsen',
      locked: 'Forbundet til låsen',
    },
    padLock: {
      title: 'Søger efter hængelåsen.',
      locked: 'Hængelåsen er bekræftet.',
      text: 'Hold knappen på hængelåsen inde, indtil lyset bliver grønt.',
    },
    swingLock: {
      title: 'Søger efter låsen.',
      text: 'Drej håndtaget mod uret, og træk.',
      locked: 'Låsen er bekræftet.',
    },
    tHandle: {
      title: 'Søger efter låsen.',
      locked: 'Låsen er bekræftet.',
      text: 'Drej låsen mod uret for at låse skabet op.',
    },
    tHandleLock: {
      title: 'Lås låsen',
      locked: 'Låsen er låst',
    },
    cableLock: {
      title: 'Sæt kabellåsen i',
      locked: 'Kabellåsen er låst',
      text: 'Sæt stiften fra stationens stativ i, indtil den låser, og træk i den for at tjekke, at den sidder fast.',
      accessibilityButtonCableLock: 'Kabellåsen er låst',
      watchTutorial: 'Se tutorial',
    },
    rackLock: {
      title: 'Før kablet rundt om stativet, og lås.',
      text: 'Sæt stiften fra kurven ind i forgaflen, indtil den låser, og træk i den for at tjekke, at den sidder fast.',
      locked: 'Låsen på stativet er låst',
      watchTutorial: 'Se tutorial',
    },
    dockBike: {
      title: 'Sæt cyklen i stativet for at låse den.',
      locked: 'Cyklen står i stativet og er låst.',
      text: 'Sørg for, at cyklen står rigtigt, så den låser, og træk i den for at tjekke, at den sidder fast.',
    },
    onBikeLock: {
      title: 'Lås cyklen',
      locked: 'Cyklen er låst',
      watchTutorial: 'Se tutorial',
      text: 'Luk låsen på cyklen, og træk i den for at tjekke, at den sidder fast.',
    },
    ringLockOmniNoCable: {
      title: 'Lås ringlåsen',
      text: 'Skub ringlåsen gennem egerne, til den ikke kan komme længere; den bipper én gang. Kort efter bipper den to gange mere for at bekræfte, at den er låst.',
      connectingLock: 'Forbinder til låsen...',
      locked: 'Ringlåsen er låst',
      watchTutorial: 'Se tutorial',
    },
    doorIsLock: {
      title: 'Døren er låst.',
      doorOpen: 'Lås døren.',
      lockDoor: 'Luk skabets dør godt til. Bekræft, at døren er låst.',
      doorClosed: 'Døren er låst.',
    },
    damageReport: {
      title: 'Tjek skroget for revner, huller og manglende/beskadiget tilbehør:',
      warningText: 'Din rapport holder den næste lejer sikker.',
    },
    photo: {
      title: 'Send et billede af alle ting.',
      cameraTextHeaderBike: 'Kan man se det hele ({{itemName}}) og den låste lås?',
      cameraTextHeaderNoke: 'Kan man se dine ting i skabet?',
      cameraTextTopBike: 'Tag et billede af hele cyklen og den låste lås.',
      cameraTextTopNoke: 'Tag et billede af dine ting i skabet, før du låser.',
      cameraTextTopKayak: 'Tag et billede af hele kajakken og den låste lås.',
      endCameraTextTopKayak: 'Kan man se alle ting og den låste dør? (3/3)',
      cameraConfirmationTextKayak: 'Sørg for, at man kan se hele skroget og tilbehøret.',
      cameraConfirmationTextNoke: 'Kan man se den låste lås?',
      cameraConfirmationTextBike: 'Viser billedet hele cyklen og den låste lås?',
      cameraConstraintText:
        'Billedet gemmes som bevis på, at det lejede ({{itemName}}) er returneret i god stand.',
      sheetHeaderKayak: 'Luk skabets dør godt til. Tag et billede af alle ting og den låste dør.',
      sheetDescriptionKayak:
        'Billedet gemmes som bevis på, at skabet er låst, og at kajakken er returneret i god stand.',
      sheetHeaderBike: 'Tag et billede af hele cyklen og den låste lås',
      sheetDescriptionBike: 'Billedet gemmes som bevis på, at cyklen er returneret i god stand.',
      sheetHeaderScooter: 'Tag et billede af hele scooteren og den låste lås',
      sheetDescriptionScooter:
        'Billedet gemmes som bevis på, at scooteren er returneret i god stand.',
      sheetHeaderLawngame: 'Luk døren godt til. Tag et billede af alle ting og den låste dør.',
      sheetDescriptionLawngame:
        'Billedet gemmes som bevis på, at alle ting er returneret i god stand.',
      sheetHeaderDefault: 'Tag et billede af det lejede og den låste lås',
      sheetDescriptionDefault:
        'Billedet gemmes som bevis på, at det lejede er returneret i god stand.',
      sheetHeaderKayakDamage: 'Vend kajakken, og tag et billede af hele skroget og tilbehøret',
      sheetDescriptionKayakDamage:
        'Billedet gemmes som bevis på skrogets stand. Du kan melde skader på næste skærm.',
      sheetHeaderBikeDamage: 'Tag et billede af hele cyklen til skadeskontrollen',
      sheetDescriptionBikeDamage:
        'Billedet gemmes som bevis på cyklens stand. Du kan melde skader på næste skærm.',
      sheetHeaderScooterDamage: 'Tag et billede af hele scooteren til skadeskontrollen',
      sheetDescriptionScooterDamage:
        'Billedet gemmes som bevis på scooterens stand. Du kan melde skader på næste skærm.',
      sheetHeaderLawngameDamage: 'Tag et billede af alle ting til skadeskontrollen',
      sheetDescriptionLawngameDamage:
        'Billedet gemmes som bevis på tingenes stand. Du kan melde skader på næste skærm.',
      sheetHeaderDefaultDamage: 'Tag et billede af det lejede til skadeskontrollen',
      sheetDescriptionDefaultDamage:
        'Billedet gemmes som bevis på det lejedes stand. Du kan melde skader på næste skærm.',
    },
    voucher: {
      applied: '{{code}} er anvendt',
      title: 'Tilføj voucher',
    },
    buttons: {
      openDoor: 'Åbn døren',
      ringLockIsLocked: 'Ringlåsen er låst',
      doorIsLocked: 'Døren er låst',
      allItemsReturned: 'Alt er returneret',
      openLocker: 'Åbn skabet',
    },
  },
  toast: {
    error: {
      ending: 'Lejen kunne ikke afsluttes',
      applyingVoucher: 'Voucheren kunne ikke anvendes',
      unlocking: 'Hardware kunne ikke låses op',
      uploadingPhoto: 'Billedet kunne ikke uploades',
    },
    success: {
      voucherApplied: 'Voucher anvendt',
      voucherAppliedDesc: 'Din voucher er anvendt',
      unlocked: 'Hardware låst op',
      rentalEnded: 'Lejen er afsluttet',
    },
  },
  errors: {
    bluetoothPermissionDenied: 'Bluetooth-tilladelse afvist',
    unableToCommunicate:
      'Der er ikke forbindelse til {{hardwareProduct}}. Gå tættere på, og prøv igen.',
    userDidNotCloseLock: 'Det ser ud til, at låsen ikke er lukket ordentligt. Prøv venligst igen.',
  },
};
