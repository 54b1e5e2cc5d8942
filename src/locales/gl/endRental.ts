/*
 * Provides the Galician wording for finishing a rental, from checking the return location through
 * locking the equipment and photographing it to the final summary. The steps branch holds one
 * group per stage or lock type, typically pairing a title that instructs or reports progress with
 * a line for the finished state; some add a longer how-to text or a tutorial label. Toast and
 * error messages sit beside the steps. The object only stores text: it does not fix the order in
 * which stages run, and markers such as {{itemName}} are filled after lookup.
 */
import type { Translation } from '../schema';

/**
 * The key locked does not always mean shut: under padLock, swingLock and tHandle it says the lock
 * was confirmed after a search, and under connection that the link is up, whereas lockPadlock,
 * lockSwingLock and tHandleLock describe closing. returnedBikeRoom asks whether items were taken
 * out, the reverse of returned. Photo sheets come in pairs for kayak, bike, scooter, lawn game and
 * default: the plain version records a good return, the Damage version records condition and
 * points to reporting on the next screen. Item names stand in brackets after "obxecto", so
 * grammatical agreement holds for a bicicleta or a caiac alike.
 */
export const endRental: Translation['endRental'] = {
  completeReturnProcess: 'Completa o proceso de devolución',
  notChargedMessage: 'Non che cobraremos nada. Grazas, e desculpa as molestias.',
  checkLocation: 'Comproba a localización',
  confirmLocation: 'Confirma o lugar de devolución.',
  returnStation: 'Estación de devolución',
  atLocation: 'Estou no lugar de devolución',
  thankYou: 'Grazas!',
  rentalEnded: 'O aluguer rematou correctamente',
  rentalSummary: 'Resumo do aluguer',
  activity: 'Actividade',
  duration: 'Duración',
  total: 'Importe total',
  rateAndFinish: 'Valora e remata',
  error: 'Hai un erro',
  cameraHeader: {
    showsItemsAndDoor: 'Vense todos os obxectos e a porta pechada? 3/3',
  },
  steps: {
    returned: {
      title: 'Comproba que se devolveron:',
      placeAllItems: 'Pon todos os obxectos no armario.',
      allReturned: 'Devolvéronse todos os obxectos.',
      allReturnedV2: 'Devolvéronse todos os obxectos ao armario.',
    },
    returnedBikeRoom: {
      title: 'Sacaches todos os obxectos?',
      allReturned: 'Sacáronse todos os obxectos.',
    },
    lockPadlock: {
      title: 'Pecha o cadeado',
      locked: 'O cadeado está pechado',
    },
    lockSwingLock: {
      title: 'Pecha a pechadura',
      locked: 'A pechadura está pechada',
    },
    relockPadlock: {
      title: 'Pechado de novo antes de marchar.',
      locked: 'O cadeado volve estar pechado',
    },
    relockSwing: {
      title: 'Pechado de novo antes de marchar.',
      locked: 'A pechadura volve estar pechada',
    },
    unlockPadlock: {
      title: 'Abrindo',
      unlocked: 'Aberto',
    },
    location: {
      title: 'Comprobando a túa localización',
      confirmed: 'Localización confirmada',
    },
    ringLock: {
      title: 'Pecha o cadeado de anel',
      connectingLock: 'Conectando coa pechadura...',
      locked: 'O cadeado de anel está pechado',
      text: 'Empurra o anel cara abaixo para asegurar a bicicleta e comproba que encaixou do todo antes de continuar.',
      watchTutorial: 'Mira o titorial',
    },
    connection: {
      title: 'Conectando coa pechadura',
      locked: 'Conectado coa pechadura',
    },
    padLock: {
      title: 'Buscando o cadeado.',
      locked: 'Cadeado confirmado.',
      text: 'Mantén premido o botón do cadeado ata que a luz se poña verde.',
    },
    swingLock: {
      title: 'Buscando a pechadura.',
      text: 'Xira a manilla en sentido contrario ás agullas do reloxo e despois tira.',
      locked: 'Pechadura confirmada.',
    },
    tHandle: {
      title: 'Buscando a pechadura.',
      locked: 'Pechadura confirmada.',
      text: 'Xira a pechadura en sentido contrario ás agullas do reloxo para abrir o armario.',
    },
    tHandleLock: {
      title: 'Pecha a pechadura',
      locked: 'A pechadura está pechada',
    },
    cableLock: {
      title: 'Pon o cadeado de cable',
      locked: 'O cadeado de cable está pechado',
      text: 'Introduce o pasador do soporte da estación ata que peche e despois tira para comprobar que está seguro.',
      accessibilityButtonCableLock: 'O cadeado de cable está pechado',
      watchTutorial: 'Mira o titorial',
    },
    rackLock: {
      title: 'Pasa o cable arredor do soporte e péchao.',
      text: 'Introduce o pasador da cesta na forca dianteira ata que peche e despois tira para comprobar que está seguro.',
      locked: 'A pechadura do soporte está pechada',
      watchTutorial: 'Mira o titorial',
    },
    dockBike: {
      title: 'Pon a bicicleta no soporte para pechala.',
      locked: 'A bicicleta está no soporte e pechada.',
      text: 'Comproba que está ben colocada para que peche e despois tira da bicicleta para comprobar que está segura.',
    },
    onBikeLock: {
      title: 'Pecha a bicicleta',
      locked: 'A bicicleta está pechada',
      watchTutorial: 'Mira o titorial',
      text: 'Pecha o cadeado da bicicleta e despois tira para comprobar que está seguro.',
    },
    ringLockOmniNoCable: {
      title: 'Pecha o cadeado de anel',
      text: 'Desliza o cadeado de anel entre os raios ata o final; soará un pitido. Uns intres despois soarán dous máis para confirmar que está pechado.',
      connectingLock: 'Conectando coa pechadura...',
      locked: 'O cadeado de anel está pechado',
      watchTutorial: 'Mira o titorial',
    },
    doorIsLock: {
      title: 'A porta está pechada.',
      doorOpen: 'Pecha a porta.',
      lockDoor: 'Pecha a porta do armario con forza. Confirma que a porta está pechada.',
      doorClosed: 'A porta está pechada.',
    },
    damageReport: {
      title: 'Comproba se o casco ten fendas ou buratos e se falta ou está danado algún accesorio:',
      warningText: 'O teu aviso protexe a seguinte persoa.',
    },
    photo: {
      title: 'Envía unha foto de todos os obxectos.',
      cameraTextHeaderBike: 'Vense o obxecto enteiro ({{itemName}}) e a pechadura pechada?',
      cameraTextHeaderNoke: 'Vense as túas cousas dentro do armario?',
      cameraTextTopBike: 'Fai unha foto da bicicleta enteira e da pechadura pechada.',
      cameraTextTopNoke: 'Fai unha foto das túas cousas dentro do armario antes de pechalo.',
      cameraTextTopKayak: 'Fai unha foto do caiac enteiro e da pechadura pechada.',
      endCameraTextTopKayak: 'Vense todos os obxectos e a porta pechada? (3/3)',
      cameraConfirmationTextKayak: 'Comproba que se vexan todo o casco e os accesorios.',
      cameraConfirmationTextNoke: 'Vese a pechadura pechada?',
      cameraConfirmationTextBike: 'A foto amosa a bicicleta enteira e a pechadura pechada?',
      cameraConstraintText:
        'Esta foto gardarase como proba de que o obxecto ({{itemName}}) se devolveu en bo estado.',
      sheetHeaderKayak:
        'Pecha a porta do armario con forza. Fotografa todos os obxectos e a porta pechada.',
      sheetDescriptionKayak:
        'Esta foto gardarase como proba de que o armario está pechado e o caiac se devolveu en bo estado.',
      sheetHeaderBike: 'Fai unha foto da bicicleta enteira e da pechadura pechada',
      sheetDescriptionBike:
        'Esta foto gardarase como proba de que a bicicleta se devolveu en bo estado.',
      sheetHeaderScooter: 'Fai unha foto do patinete enteiro e da pechadura pechada',
      sheetDescriptionScooter:
        'Esta foto gardarase como proba de que o patinete se devolveu en bo estado.',
      sheetHeaderLawngame: 'Pecha ben a porta. Fotografa todos os obxectos e a porta pechada.',
      sheetDescriptionLawngame:
        'Esta foto gardarase como proba de que todos os obxectos se devolveron en bo estado.',
      sheetHeaderDefault: 'Fai unha foto do obxecto alugado e da pechadura pechada',
      sheetDescriptionDefault:
        'Esta foto gardarase como proba de que o obxecto se devolveu en bo estado.',
      sheetHeaderKayakDamage: 'Dálle a volta ao caiac e fotografa todo o casco e os accesorios',
      sheetDescriptionKayakDamage:
        'Esta foto gardarase como proba do estado do casco. Podes informar de danos na pantalla seguinte.',
      sheetHeaderBikeDamage: 'Fotografa a bicicleta enteira para revisar os danos',
      sheetDescriptionBikeDamage:
        'Esta foto gardarase como proba do estado da bicicleta. Podes informar de danos na pantalla seguinte.',
      sheetHeaderScooterDamage: 'Fotografa o patinete enteiro para revisar os danos',
      sheetDescriptionScooterDamage:
        'Esta foto gardarase como proba do estado do patinete. Podes informar de danos na pantalla seguinte.',
      sheetHeaderLawngameDamage: 'Fotografa todos os obxectos para revisar os danos',
      sheetDescriptionLawngameDamage:
        'Esta foto gardarase como proba do estado dos obxectos. Podes informar de danos na pantalla seguinte.',
      sheetHeaderDefaultDamage: 'Fotografa o obxecto alugado para revisar os danos',
      sheetDescriptionDefaultDamage:
        'Esta foto gardarase como proba do estado do obxecto. Podes informar de danos na pantalla seguinte.',
    },
    voucher: {
      applied: '{{code}} aplicado',
      title: 'Engadir vale',
    },
    buttons: {
      openDoor: 'Abrir a porta',
      ringLockIsLocked: 'O cadeado de anel está pechado',
      doorIsLocked: 'A porta está pechada',
      allItemsReturned: 'Todo devolto',
      openLocker: 'Abrir o armario',
    },
  },
  toast: {
    error: {
      ending: 'Erro ao rematar o aluguer',
      applyingVoucher: 'Erro ao aplicar o vale',
      unlocking: 'Non se puido abrir o equipo',
      uploadingPhoto: 'Erro ao subir a foto',
    },
    success: {
      voucherApplied: 'Vale aplicado',
      voucherAppliedDesc: 'O teu vale aplicouse correctamente',
      unlocked: 'Equipo aberto',
      rentalEnded: 'Aluguer rematado',
    },
  },
  errors: {
    bluetoothPermissionDenied: 'Permiso de Bluetooth denegado',
    unableToCommunicate:
      'Non se pode comunicar con {{hardwareProduct}}. Comproba que estás preto e téntao de novo.',
    userDidNotCloseLock: 'Parece que non pechaches ben a pechadura. Téntao de novo.',
  },
};
