import type { Translation } from '../schema';

export const endRental: Translation['endRental'] = {
  completeReturnProcess: 'Palun vii tagastamine lõpuni',
  notChargedMessage: 'Sinult ei võeta raha. Aitäh ja vabandame ebamugavuse pärast.',
  checkLocation: 'Kontrolli asukohta',
  confirmLocation: 'Palun kinnita tagastamise koht.',
  returnStation: 'Tagastamise jaam',
  atLocation: 'Olen tagastamise kohas',
  thankYou: 'Aitäh!',
  rentalEnded: 'Rent on lõpetatud',
  rentalSummary: 'Rendi kokkuvõte',
  activity: 'Tegevus',
  duration: 'Kestus',
  total: 'Kokku',
  rateAndFinish: 'Hinda ja lõpeta',
  error: 'Viga',
  cameraHeader: {
    showsItemsAndDoor: 'Kas näha on kõik esemed ja lukus uks? 3/3',
  },
  steps: {
    returned: {
      title: 'Kontrolli, kas on tagastatud:',
      placeAllItems: 'Pane kõik esemed kappi.',
      allReturned: 'Kõik esemed on tagastatud.',
      allReturnedV2: 'Kõik esemed on kappi tagastatud.',
    },
    returnedBikeRoom: {
      title: 'Kas oled kõik esemed välja võtnud?',
      allReturned: 'Kõik esemed on välja võetud.',
    },
    lockPadlock: {
      title: 'Lukusta tabalukk',
      locked: 'Tabalukk on lukus',
    },
    lockSwingLock: {
      title: 'Lukusta lukk',
      locked: 'Lukk on lukus',
    },
    relockPadlock: {
      title: 'Enne lahkumist uuesti lukustatud.',
      locked: 'Tabalukk on uuesti lukus',
    },
    relockSwing: {
      title: 'Enne lahkumist uuesti lukustatud.',
      locked: 'Lukk on uuesti lukus',
    },
    unlockPadlock: {
      title: 'Avamine',
      unlocked: 'Avatud',
    },
    location: {
      title: 'Asukoha kontrollimine',
      confirmed: 'Asukoht on kinnitatud',
    },
    ringLock: {
      title: 'Lukusta rõngaslukk',
      connectingLock: 'Lukuga ühendamine...',
      locked: 'Rõngaslukk on lukus',
      text: 'Ratta lukustamiseks lükka rõngas alla ja veendu enne jätkamist, et see on täielikult kinni.',
      watchTutorial: 'Vaata juhendit',
    },
    connection: {
      title: 'Lukuga ühendamine',
      locked: 'Lukuga ühendatud',
    },
    padLock: {
      title: 'Tabaluku otsimine.',
      locked: 'Tabalukk on kinnitatud.',
      text: 'Hoia tabaluku nuppu all, kuni tuli muutub roheliseks.',
    },
    swingLock: {
      title: 'Luku otsimine.',
      text: 'Pööra käepidet vastupäeva ja tõmba.',
      locked: 'Lukk on kinnitatud.',
    },
    tHandle: {
      title: 'Luku otsimine.',
      locked: 'Lukk on kinnitatud.',
      text: 'Kapi avamiseks pööra lukku vastupäeva.',
    },
    tHandleLock: {
      title: 'Lukusta lukk',
      locked: 'Lukk on lukus',
    },
    cableLock: {
      title: 'Sisesta trosslukk',
      locked: 'Trosslukk on lukus',
      text: 'Lükka jaama tihvt sisse, kuni see lukustub, ja tõmba siis, et veenduda kinnituses.',
      accessibilityButtonCableLock: 'Trosslukk on lukus',
      watchTutorial: 'Vaata juhendit',
    },
    rackLock: {
      title: 'Kinnita tross ümber hoidiku ja lukusta.',
      text: 'Lükka korvi tihvt esihargi sisse, kuni see lukustub, ja tõmba siis, et veenduda kinnituses.',
      locked: 'Hoidiku lukk on lukus',
      watchTutorial: 'Vaata juhendit',
    },
    dockBike: {
      title: 'Lukustamiseks pane ratas hoidikusse.',
      locked: 'Ratas on hoidikus ja lukus.',
      text: 'Veendu, et ratas on korralikult hoidikus ja lukustub, ning tõmba seda siis kontrolliks.',
    },
    onBikeLock: {
      title: 'Lukusta ratas',
      locked: 'Ratas on lukus',
      watchTutorial: 'Vaata juhendit',
      text: 'Sulge ratta lukk ja tõmba siis, et veenduda kinnituses.',
    },
    ringLockOmniNoCable: {
      title: 'Lukusta rõngaslukk',
      text: 'Lükka rõngaslukk läbi kodarate lõpuni; see piiksub korra. Mõne hetke pärast piiksub see veel kaks korda, kui on lukus.',
      connectingLock: 'Lukuga ühendamine...',
      locked: 'Rõngaslukk on lukus',
      watchTutorial: 'Vaata juhendit',
    },
    doorIsLock: {
      title: 'Uks on lukus.',
      doorOpen: 'Lukusta uks.',
      lockDoor: 'Lukusta kapi uks, surudes selle tugevalt kinni. Kinnita, et uks on lukus.',
      doorClosed: 'Uks on lukus.',
    },
    damageReport: {
      title: 'Kontrolli, kas keres on pragusid või auke ja kas varustus on alles ja terve:',
      warningText: 'Sinu teade kaitseb järgmist rentijat.',
    },
    photo: {
      title: 'Saada foto kõigist esemetest.',
      cameraTextHeaderBike: 'Kas näha on kogu {{itemName}} ja lukus lukk?',
      cameraTextHeaderNoke: 'Kas näha on sinu asjad kapis?',
      cameraTextTopBike: 'Pildista kogu ratast ja lukus lukku.',
      cameraTextTopNoke: 'Pildista enne lukustamist oma asju kapis.',
      cameraTextTopKayak: 'Pildista kogu kajakki ja lukus lukku.',
      endCameraTextTopKayak: 'Kas näha on kõik esemed ja lukus uks? (3/3)',
      cameraConfirmationTextKayak: 'Veendu, et näha on kogu kere ja varustus.',
      cameraConfirmationTextNoke: 'Kas lukus lukk on näha?',
      cameraConfirmationTextBike: 'Kas fotol on kogu ratas ja lukus lukk?',
      cameraConstraintText:
        'See foto salvestatakse tõendina, et {{itemName}} tagastati heas korras.',
      sheetHeaderKayak:
        'Lukusta kapi uks, surudes selle tugevalt kinni. Pildista kõiki esemeid ja lukus ust.',
      sheetDescriptionKayak:
        'See foto salvestatakse tõendina, et kapp on lukus ja kajakk tagastati heas korras.',
      sheetHeaderBike: 'Pildista kogu ratast ja lukus lukku',
      sheetDescriptionBike: 'See foto salvestatakse tõendina, et ratas tagastati heas korras.',
      sheetHeaderScooter: 'Pildista kogu tõukeratast ja lukus lukku',
      sheetDescriptionScooter:
        'See foto salvestatakse tõendina, et tõukeratas tagastati heas korras.',
      sheetHeaderLawngame: 'Lukusta uks tugevalt. Pildista kõiki esemeid ja lukus ust.',
      sheetDescriptionLawngame:
        'See foto salvestatakse tõendina, et kõik esemed tagastati heas korras.',
      sheetHeaderDefault: 'Pildista rendieset ja lukus lukku',
      sheetDescriptionDefault: 'See foto salvestatakse tõendina, et ese tagastati heas korras.',
      sheetHeaderKayakDamage: 'Pööra kajakk ümber ja pildista kogu keret ja varustust',
      sheetDescriptionKayakDamage:
        'See foto salvestatakse tõendina kere seisukorrast. Kahjustustest saad teatada järgmisel ekraanil.',
      sheetHeaderBikeDamage: 'Pildista kahjustuste kontrolliks kogu ratast',
      sheetDescriptionBikeDamage:
        'See foto salvestatakse tõendina ratta seisukorrast. Kahjustustest saad teatada järgmisel ekraanil.',
      sheetHeaderScooterDamage: 'Pildista kahjustuste kontrolliks kogu tõukeratast',
      sheetDescriptionScooterDamage:
        'See foto salvestatakse tõendina tõukeratta seisukorrast. Kahjustustest saad teatada järgmisel ekraanil.',
      sheetHeaderLawngameDamage: 'Pildista kahjustuste kontrolliks kõiki esemeid',
      sheetDescriptionLawngameDamage:
        'See foto salvestatakse tõendina esemete seisukorrast. Kahjustustest saad teatada järgmisel ekraanil.',
      sheetHeaderDefaultDamage: 'Pildista kahjustuste kontrolliks rendieset',
      sheetDescriptionDefaultDamage:
        'See foto salvestatakse tõendina eseme seisukorrast. Kahjustustest saad teatada järgmisel ekraanil.',
    },
    voucher: {
      applied: '{{code}} on kasutatud',
      title: 'Lisa kupong',
    },
    buttons: {
      openDoor: 'Ava uks',
      ringLockIsLocked: 'Rõngaslukk on lukus',
      doorIsLocked: 'Uks on lukus',
      allItemsReturned: 'Kõik on tagastatud',
      openLocker: 'Ava kapp',
    },
  },
  toast: {
    error: {
      ending: 'Rendi lõpetamine ebaõnnestus',
      applyingVoucher: 'Kupongi kasutamine ebaõnnestus',
      unlocking: 'Seadme avamine ebaõnnestus',
      uploadingPhoto: 'Foto üleslaadimine ebaõnnestus',
    },
    success: {
      voucherApplied: 'Kupong on kasutatud',
      voucherAppliedDesc: 'Sinu kupong on edukalt kasutatud',
      unlocked: 'Seade on avatud',
      rentalEnded: 'Rent on lõpetatud',
    },
  },
  errors: {
    bluetoothPermissionDenied: 'Bluetoothi luba on keelatud',
    unableToCommunicate:
      '{{hardwareProduct}}-ga ei õnnestunud ühendust saada. Veendu, et oled selle lähedal, ja proovi uuesti.',
    userDidNotCloseLock: 'Paistab, et lukk ei sulgunud korralikult. Palun proovi uuesti.',
  },
};
