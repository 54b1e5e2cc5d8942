/*
 * Contains the Dutch text for finishing a rental: returning the items, closing the lock, checking
 * the location, taking photos, and the summary and messages around them. Most of it sits under
 * steps, where an entry typically pairs a title for the task with a text for its completed state,
 * and sometimes adds instructions or a tutorial label. The order of entries does not set the order
 * of the return process, since this is only a lookup object. Errors and toasts are kept apart from
 * the steps, so a failure text is not tied to one step.
 */
import type { Translation } from '../schema';

/**
 * Similar step keys mean different moments: lockPadlock asks to close the padlock, padLock
 * searches for it, and relockPadlock confirms it is closed again. Likewise locked is a completion
 * text, not always a closed lock; connection.locked says the lock is connected. Photo sheets pair
 * sheetHeader and sheetDescription for Kayak, Bike, Scooter, Lawngame and Default, each with a
 * Damage variant announcing damage reporting on the next screen. The article "de" precedes
 * {{itemName}} and {{hardwareProduct}}, so values must suit it: "fiets" gives "de fiets". The 3/3
 * counters are fixed text and must change if the photo count does.
 */
export const endRental: Translation['endRental'] = {
  completeReturnProcess: 'Rond het inleveren af',
  notChargedMessage:
    'Er worden geen kosten in rekening gebracht. Bedankt, en excuses voor het ongemak.',
  checkLocation: 'Locatie controleren',
  confirmLocation: 'Bevestig de inleverlocatie.',
  returnStation: 'Inleverstation',
  atLocation: 'Ik ben op de inleverlocatie',
  thankYou: 'Bedankt!',
  rentalEnded: 'Huur succesvol beëindigd',
  rentalSummary: 'Overzicht van uw huur',
  activity: 'Activiteit',
  duration: 'Duur',
  total: 'Totaal',
  rateAndFinish: 'Beoordeel en klaar',
  error: 'Fout',
  cameraHeader: {
    showsItemsAndDoor: 'Zijn alle spullen en de gesloten deur te zien? 3/3',
  },
  steps: {
    returned: {
      title: 'Controleer wat u inlevert:',
      placeAllItems: 'Leg alle spullen in de kluis.',
      allReturned: 'Alle spullen zijn ingeleverd.',
      allReturnedV2: 'Alle spullen liggen in de kluis.',
    },
    returnedBikeRoom: {
      title: 'Hebt u alle spullen eruit gehaald?',
      allReturned: 'Alle spullen zijn eruit gehaald.',
    },
    lockPadlock: {
      title: 'Sluit het hangslot',
      locked: 'Het hangslot is gesloten',
    },
    lockSwingLock: {
      title: 'Sluit het slot',
      locked: 'Het slot is gesloten',
    },
    relockPadlock: {
      title: 'Weer gesloten voor vertrek.',
      locked: 'Het hangslot is weer gesloten',
    },
    relockSwing: {
      title: 'Weer gesloten voor vertrek.',
      locked: 'Het slot is weer gesloten',
    },
    unlockPadlock: {
      title: 'Bezig met ontgrendelen',
      unlocked: 'Ontgrendeld',
    },
    location: {
      title: 'Uw locatie wordt gecontroleerd',
      confirmed: 'Locatie bevestigd',
    },
    ringLock: {
      title: 'Sluit het ringslot',
      connectingLock: 'Verbinden met het slot...',
      locked: 'Het ringslot is gesloten',
      text: 'Duw de ring van het slot omlaag om de fiets vast te zetten. Controleer of hij helemaal dicht is voordat u doorgaat.',
      watchTutorial: 'Bekijk de uitleg',
    },
    connection: {
      title: 'Verbinden met het slot',
      locked: 'Verbonden met het slot',
    },
    padLock: {
      title: 'Hangslot zoeken.',
      locked: 'Hangslot bevestigd.',
      text: 'Houd de knop op het hangslot ingedrukt tot het lampje groen wordt.',
    },
    swingLock: {
      title: 'Slot zoeken.',
      text: 'Draai de hendel linksom en trek er dan aan.',
      locked: 'Slot bevestigd.',
    },
    tHandle: {
      title: 'Slot zoeken.',
      locked: 'Slot bevestigd.',
      text: 'Draai het slot linksom om de kluis te openen.',
    },
    tHandleLock: {
      title: 'Sluit het slot',
      locked: 'Het slot is gesloten',
    },
    cableLock: {
      title: 'Steek het kabelslot erin',
      locked: 'Het kabelslot is gesloten',
      text: 'Steek de pin van het rek in het slot tot hij vastklikt en trek eraan om te controleren of hij vastzit.',
      accessibilityButtonCableLock: 'Het kabelslot is gesloten',
      watchTutorial: 'Bekijk de uitleg',
    },
    rackLock: {
      title: 'Leg de kabel om het rek en sluit het slot.',
      text: 'Steek de pin van het mandje in de voorvork tot hij vastklikt en trek eraan om te controleren of hij vastzit.',
      locked: 'Het slot van het rek is gesloten',
      watchTutorial: 'Bekijk de uitleg',
    },
    dockBike: {
      title: 'Zet de fiets in het rek om hem op slot te zetten.',
      locked: 'De fiets staat in het rek en zit op slot.',
      text: 'Zorg dat de fiets goed in het rek staat en trek eraan om te controleren of hij vastzit.',
    },
    onBikeLock: {
      title: 'Zet de fiets op slot',
      locked: 'De fiets staat op slot',
      watchTutorial: 'Bekijk de uitleg',
      text: 'Sluit het slot van de fiets en trek eraan om te controleren of het vastzit.',
    },
    ringLockOmniNoCable: {
      title: 'Sluit het ringslot',
      text: 'Schuif het ringslot tussen de spaken door tot het niet verder kan; u hoort een piepje. Even later hoort u nog twee piepjes ter bevestiging dat het gesloten is.',
      connectingLock: 'Verbinden met het slot...',
      locked: 'Het ringslot is gesloten',
      watchTutorial: 'Bekijk de uitleg',
    },
    doorIsLock: {
      title: 'De deur zit op slot.',
      doorOpen: 'Doe de deur op slot.',
      lockDoor: 'Druk de deur van de kluis stevig dicht. Bevestig dat de deur op slot zit.',
      doorClosed: 'De deur zit op slot.',
    },
    damageReport: {
      title: 'Controleer de romp op scheuren, gaten en ontbrekende of beschadigde accessoires:',
      warningText: 'Met uw melding is de volgende huurder veilig op pad.',
    },
    photo: {
      title: 'Stuur een foto van alle spullen.',
      cameraTextHeaderBike: 'Zijn de hele {{itemName}} en het gesloten slot te zien?',
      cameraTextHeaderNoke: 'Zijn uw spullen in de kluis te zien?',
      cameraTextTopBike: 'Maak een foto van de hele fiets en het gesloten slot.',
      cameraTextTopNoke: 'Maak een foto van uw spullen in de kluis voordat u die sluit.',
      cameraTextTopKayak: 'Maak een foto van de hele kajak en het gesloten slot.',
      endCameraTextTopKayak: 'Zijn alle spullen en de gesloten deur te zien? (3/3)',
      cameraConfirmationTextKayak: 'Zorg dat de hele romp en de accessoires te zien zijn.',
      cameraConfirmationTextNoke: 'Is het gesloten slot te zien?',
      cameraConfirmationTextBike: 'Zijn de hele fiets en het gesloten slot op de foto te zien?',
      cameraConstraintText:
        'Deze foto wordt bewaard als bewijs dat de {{itemName}} in goede staat is ingeleverd.',
      sheetHeaderKayak:
        'Druk de deur van de kluis stevig dicht. Fotografeer alle spullen en de gesloten deur.',
      sheetDescriptionKayak:
        'Deze foto wordt bewaard als bewijs dat de kluis op slot zit en de kajak in goede staat is ingeleverd.',
      sheetHeaderBike: 'Fotografeer de hele fiets en het gesloten slot',
      sheetDescriptionBike:
        'Deze foto wordt bewaard als bewijs dat de fiets in goede staat is ingeleverd.',
      sheetHeaderScooter: 'Fotografeer de hele step en het gesloten slot',
      sheetDescriptionScooter:
        'Deze foto wordt bewaard als bewijs dat de step in goede staat is ingeleverd.',
      sheetHeaderLawngame:
        'Druk de deur stevig dicht. Fotografeer alle spullen en de gesloten deur.',
      sheetDescriptionLawngame:
        'Deze foto wordt bewaard als bewijs dat alle spullen in goede staat zijn ingeleverd.',
      sheetHeaderDefault: 'Fotografeer het gehuurde artikel en het gesloten slot',
      sheetDescriptionDefault:
        'Deze foto wordt bewaard als bewijs dat het artikel in goede staat is ingeleverd.',
      sheetHeaderKayakDamage: 'Draai de kajak om en fotografeer de hele romp en de accessoires',
      sheetDescriptionKayakDamage:
        'Deze foto wordt bewaard als bewijs van de staat van de romp. Op het volgende scherm kunt u schade melden.',
      sheetHeaderBikeDamage: 'Fotografeer de hele fiets voor de schadecontrole',
      sheetDescriptionBikeDamage:
        'Deze foto wordt bewaard als bewijs van de staat van de fiets. Op het volgende scherm kunt u schade melden.',
      sheetHeaderScooterDamage: 'Fotografeer de hele step voor de schadecontrole',
      sheetDescriptionScooterDamage:
        'Deze foto wordt bewaard als bewijs van de staat van de step. Op het volgende scherm kunt u schade melden.',
      sheetHeaderLawngameDamage: 'Fotografeer alle spullen voor de schadecontrole',
      sheetDescriptionLawngameDamage:
        'Deze foto wordt bewaard als bewijs van de staat van de spullen. Op het volgende scherm kunt u schade melden.',
      sheetHeaderDefaultDamage: 'Fotografeer het gehuurde artikel voor de schadecontrole',
      sheetDescriptionDefaultDamage:
        'Deze foto wordt bewaard als bewijs van de staat van het artikel. Op het volgende scherm kunt u schade melden.',
    },
    voucher: {
      applied: '{{code}} toegepast',
      title: 'Voucher toevoegen',
    },
    buttons: {
      openDoor: 'Deur openen',
      ringLockIsLocked: 'Ringslot is gesloten',
      doorIsLocked: 'Deur zit op slot',
      allItemsReturned: 'Alles ingeleverd',
      openLocker: 'Kluis openen',
    },
  },
  toast: {
    error: {
      ending: 'Fout bij het beëindigen van de huur',
      applyingVoucher: 'Fout bij het toepassen van de voucher',
      unlocking: 'Hardware ontgrendelen is mislukt',
      uploadingPhoto: 'Fout bij het uploaden van de foto',
    },
    success: {
      voucherApplied: 'Voucher toegepast',
      voucherAppliedDesc: 'Uw voucher is toegepast',
      unlocked: 'Hardware ontgrendeld',
      rentalEnded: 'Huur beëindigd',
    },
  },
  errors: {
    bluetoothPermissionDenied: 'Bluetooth-toestemming geweigerd',
    unableToCommunicate:
      'Er is geen contact met de {{hardwareProduct}}. Ga er dichter bij staan en probeer het opnieuw.',
    userDidNotCloseLock: 'Het lijkt erop dat het slot niet goed dicht is. Probeer het opnieuw.',
  },
};
