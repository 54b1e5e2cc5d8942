/*
 * Contains the German text that guides a customer through ending a rental: confirming the place of
 * return, securing the equipment, photographing it and reading the summary. The largest part is a
 * map of steps, in which an entry usually pairs a title for the task with a text for its finished
 * state, and sometimes adds instructions or a tutorial label. Different lock types have their own
 * entries, because the physical action described differs. The order of entries carries no meaning
 * here; which steps appear, and in what sequence, is not decided by this object. Toasts and errors
 * cover the outcome of the process.
 */
import type { Translation } from '../schema';

/**
 * Similar keys are not interchangeable: lockPadlock asks for locking, relockPadlock for locking
 * again before leaving, and padLock describes finding the lock, so its locked text says
 * "bestätigt". returned has items put into the locker, whereas returnedBikeRoom asks whether they
 * were taken out. In doorIsLock, doorOpen holds an instruction and doorClosed the finished state.
 * Photo sheets come in header and description pairs for five item kinds, each again with a Damage
 * suffix: 5 x 2 x 2 = 20 strings. The Damage descriptions promise reporting in the next step, so
 * they depend on that order. {{itemName}} stands in brackets, which spares it a German article or
 * case ending.
 */
export const endRental: Translation['endRental'] = {
  completeReturnProcess: 'Bitte schließen Sie die Rückgabe ab',
  notChargedMessage:
    'Ihnen wird nichts berechnet. Vielen Dank, und entschuldigen Sie die Unannehmlichkeiten.',
  checkLocation: 'Standort prüfen',
  confirmLocation: 'Bitte bestätigen Sie Ihren Rückgabeort.',
  returnStation: 'Rückgabestation',
  atLocation: 'Ich bin am Rückgabeort',
  thankYou: 'Vielen Dank!',
  rentalEnded: 'Miete erfolgreich beendet',
  rentalSummary: 'Mietübersicht',
  activity: 'Aktivität',
  duration: 'Dauer',
  total: 'Gesamt',
  rateAndFinish: 'Bewerten & fertig',
  error: 'Fehler',
  cameraHeader: {
    showsItemsAndDoor: 'Sind alle Gegenstände und die gesperrte Tür zu sehen? 3/3',
  },
  steps: {
    returned: {
      title: 'Rückgabe prüfen:',
      placeAllItems: 'Legen Sie alle Gegenstände ins Schließfach.',
      allReturned: 'Alle Gegenstände sind zurückgegeben.',
      allReturnedV2: 'Alle Gegenstände liegen im Schließfach.',
    },
    returnedBikeRoom: {
      title: 'Haben Sie alle Gegenstände herausgenommen?',
      allReturned: 'Alle Gegenstände sind herausgenommen.',
    },
    lockPadlock: {
      title: 'Vorhängeschloss sperren',
      locked: 'Vorhängeschloss ist gesperrt',
    },
    lockSwingLock: {
      title: 'Schloss sperren',
      locked: 'Schloss ist gesperrt',
    },
    relockPadlock: {
      title: 'Vor dem Gehen wieder gesperrt.',
      locked: 'Vorhängeschloss ist wieder gesperrt',
    },
    relockSwing: {
      title: 'Vor dem Gehen wieder gesperrt.',
      locked: 'Schloss ist wieder gesperrt',
    },
    unlockPadlock: {
      title: 'Wird entsperrt',
      unlocked: 'Entsperrt',
    },
    location: {
      title: 'Ihr Standort wird geprüft',
      confirmed: 'Standort bestätigt',
    },
    ringLock: {
      title: 'Ringschloss sperren',
      connectingLock: 'Verbindung zum Schloss wird hergestellt...',
      locked: 'Das Ringschloss ist gesperrt',
      text: 'Drücken Sie den Schließring nach unten, um das Fahrrad zu sichern, und achten Sie darauf, dass er ganz eingerastet ist, bevor Sie fortfahren.',
      watchTutorial: 'Tutorial ansehen',
    },
    connection: {
      title: 'Verbindung zum Schloss wird hergestellt',
      locked: 'Mit dem Schloss verbunden',
    },
    padLock: {
      title: 'Vorhängeschloss wird gesucht.',
      locked: 'Vorhängeschloss bestätigt.',
      text: 'Halten Sie die Taste am Vorhängeschloss gedrückt, bis das Licht grün wird.',
    },
    swingLock: {
      title: 'Schloss wird gesucht.',
      text: 'Drehen Sie den Griff gegen den Uhrzeigersinn und ziehen Sie dann daran.',
      locked: 'Schloss bestätigt.',
    },
    tHandle: {
      title: 'Schloss wird gesucht.',
      locked: 'Schloss bestätigt.',
      text: 'Drehen Sie das Schloss gegen den Uhrzeigersinn, um das Schließfach zu entsperren.',
    },
    tHandleLock: {
      title: 'Schloss sperren',
      locked: 'Schloss ist gesperrt',
    },
    cableLock: {
      title: 'Kabelschloss einstecken',
      locked: 'Das Kabelschloss ist gesperrt',
      text: 'Stecken Sie den Stift vom Gestell der Station ein, bis er einrastet, und prüfen Sie durch Ziehen, ob er fest sitzt.',
      accessibilityButtonCableLock: 'Das Kabelschloss ist gesperrt',
      watchTutorial: 'Tutorial ansehen',
    },
    rackLock: {
      title: 'Kabel um das Gestell legen und sperren.',
      text: 'Stecken Sie den Stift vom Korb in die Vordergabel, bis er einrastet, und prüfen Sie durch Ziehen, ob er fest sitzt.',
      locked: 'Das Gestellschloss ist gesperrt',
      watchTutorial: 'Tutorial ansehen',
    },
    dockBike: {
      title: 'Fahrrad ins Gestell stellen, um es zu sperren.',
      locked: 'Das Fahrrad steht im Gestell und ist gesperrt.',
      text: 'Achten Sie darauf, dass das Fahrrad richtig im Gestell einrastet, und prüfen Sie durch Ziehen, ob es fest sitzt.',
    },
    onBikeLock: {
      title: 'Fahrrad sperren',
      locked: 'Das Fahrrad ist gesperrt',
      watchTutorial: 'Tutorial ansehen',
      text: 'Schließen Sie das Schloss am Fahrrad und prüfen Sie durch Ziehen, ob es fest sitzt.',
    },
    ringLockOmniNoCable: {
      title: 'Ringschloss sperren',
      text: 'Schieben Sie das Ringschloss ganz durch die Speichen; es piept einmal. Kurz darauf piept es noch zweimal, um zu bestätigen, dass es gesperrt ist.',
      connectingLock: 'Verbindung zum Schloss wird hergestellt...',
      locked: 'Das Ringschloss ist gesperrt',
      watchTutorial: 'Tutorial ansehen',
    },
    doorIsLock: {
      title: 'Tür ist gesperrt.',
      doorOpen: 'Tür sperren.',
      lockDoor:
        'Drücken Sie die Tür des Schließfachs fest zu. Bestätigen Sie, dass die Tür gesperrt ist.',
      doorClosed: 'Die Tür ist gesperrt.',
    },
    damageReport: {
      title: 'Prüfen Sie die Schale auf Risse, Löcher und fehlendes oder beschädigtes Zubehör:',
      warningText: 'Ihre Meldung schützt die nächste Person, die mietet.',
    },
    photo: {
      title: 'Foto aller Gegenstände senden.',
      cameraTextHeaderBike: 'Ist alles samt gesperrtem Schloss zu sehen ({{itemName}})?',
      cameraTextHeaderNoke: 'Sind Ihre Gegenstände im Schließfach zu sehen?',
      cameraTextTopBike: 'Fotografieren Sie das ganze Fahrrad und das gesperrte Schloss.',
      cameraTextTopNoke: 'Fotografieren Sie Ihre Gegenstände im Schließfach, bevor Sie es sperren.',
      cameraTextTopKayak: 'Fotografieren Sie das ganze Kajak und das gesperrte Schloss.',
      endCameraTextTopKayak: 'Sind alle Gegenstände und die gesperrte Tür zu sehen? (3/3)',
      cameraConfirmationTextKayak:
        'Achten Sie darauf, dass die ganze Schale und das Zubehör zu sehen sind.',
      cameraConfirmationTextNoke: 'Ist das gesperrte Schloss zu sehen?',
      cameraConfirmationTextBike: 'Zeigt das Foto das ganze Fahrrad und das gesperrte Schloss?',
      cameraConstraintText:
        'Dieses Foto wird als Nachweis für die Rückgabe in gutem Zustand gespeichert ({{itemName}}).',
      sheetHeaderKayak:
        'Drücken Sie die Tür des Schließfachs fest zu. Fotografieren Sie alle Gegenstände und die gesperrte Tür.',
      sheetDescriptionKayak:
        'Dieses Foto wird als Nachweis gespeichert, dass das Schließfach gesperrt und das Kajak in gutem Zustand zurückgegeben ist.',
      sheetHeaderBike: 'Fotografieren Sie das ganze Fahrrad und das gesperrte Schloss',
      sheetDescriptionBike:
        'Dieses Foto wird als Nachweis gespeichert, dass das Fahrrad in gutem Zustand zurückgegeben ist.',
      sheetHeaderScooter: 'Fotografieren Sie den ganzen Roller und das gesperrte Schloss',
      sheetDescriptionScooter:
        'Dieses Foto wird als Nachweis gespeichert, dass der Roller in gutem Zustand zurückgegeben ist.',
      sheetHeaderLawngame:
        'Drücken Sie die Tür fest zu. Fotografieren Sie alle Gegenstände und die gesperrte Tür.',
      sheetDescriptionLawngame:
        'Dieses Foto wird als Nachweis gespeichert, dass alle Gegenstände in gutem Zustand zurückgegeben sind.',
      sheetHeaderDefault: 'Fotografieren Sie den Mietgegenstand und das gesperrte Schloss',
      sheetDescriptionDefault:
        'Dieses Foto wird als Nachweis gespeichert, dass der Gegenstand in gutem Zustand zurückgegeben ist.',
      sheetHeaderKayakDamage:
        'Drehen Sie das Kajak um und fotografieren Sie die ganze Schale und das Zubehör',
      sheetDescriptionKayakDamage:
        'Dieses Foto wird als Nachweis für den Zustand der Schale gespeichert. Schäden können Sie im nächsten Schritt melden.',
      sheetHeaderBikeDamage: 'Fotografieren Sie das ganze Fahrrad für die Schadensprüfung',
      sheetDescriptionBikeDamage:
        'Dieses Foto wird als Nachweis für den Zustand des Fahrrads gespeichert. Schäden können Sie im nächsten Schritt melden.',
      sheetHeaderScooterDamage: 'Fotografieren Sie den ganzen Roller für die Schadensprüfung',
      sheetDescriptionScooterDamage:
        'Dieses Foto wird als Nachweis für den Zustand des Rollers gespeichert. Schäden können Sie im nächsten Schritt melden.',
      sheetHeaderLawngameDamage: 'Fotografieren Sie alle Gegenstände für die Schadensprüfung',
      sheetDescriptionLawngameDamage:
        'Dieses Foto wird als Nachweis für den Zustand der Gegenstände gespeichert. Schäden können Sie im nächsten Schritt melden.',
      sheetHeaderDefaultDamage: 'Fotografieren Sie den Mietgegenstand für die Schadensprüfung',
      sheetDescriptionDefaultDamage:
        'Dieses Foto wird als Nachweis für den Zustand des Gegenstands gespeichert. Schäden können Sie im nächsten Schritt melden.',
    },
    voucher: {
      applied: '{{code}} eingelöst',
      title: 'Gutschein hinzufügen',
    },
    buttons: {
      openDoor: 'Tür öffnen',
      ringLockIsLocked: 'Ringschloss ist gesperrt',
      doorIsLocked: 'Tür ist gesperrt',
      allItemsReturned: 'Alles zurückgegeben',
      openLocker: 'Schließfach öffnen',
    },
  },
  toast: {
    error: {
      ending: 'Fehler beim Beenden der Miete',
      applyingVoucher: 'Fehler beim Einlösen des Gutscheins',
      unlocking: 'Ausrüstung konnte nicht entsperrt werden',
      uploadingPhoto: 'Fehler beim Hochladen des Fotos',
    },
    success: {
      voucherApplied: 'Gutschein eingelöst',
      voucherAppliedDesc: 'Ihr Gutschein wurde erfolgreich eingelöst',
      unlocked: 'Ausrüstung entsperrt',
      rentalEnded: 'Miete beendet',
    },
  },
  errors: {
    bluetoothPermissionDenied: 'Bluetooth-Berechtigung verweigert',
    unableToCommunicate:
      'Keine Verbindung möglich: {{hardwareProduct}}. Gehen Sie näher heran und versuchen Sie es erneut.',
    userDidNotCloseLock:
      'Das Schloss ist anscheinend nicht richtig geschlossen. Bitte versuchen Sie es erneut.',
  },
};
