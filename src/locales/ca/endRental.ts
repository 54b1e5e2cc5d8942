/*
 * Contains the Catalan text that leads a renter through giving equipment back: checking the
 * location, returning the items, closing the lock, taking a photo and seeing the summary. The
 * steps group holds one entry per kind of action or lock, and many of them pair a title for the
 * step under way with a text for its finished state, so a screen can switch between the two as the
 * lock or location is confirmed. Toasts and errors cover results outside that sequence. Nothing
 * here decides which steps apply or in what order; the object only supplies words.
 */
import type { Translation } from '../schema';

/**
 * In most lock steps title is the request or progress text, locked the completed state and text
 * the longer instruction; unlockPadlock uses unlocked instead, and location uses confirmed. Photo
 * sheets come as header and description pairs for Kayak, Bike, Scooter, Lawngame and Default, each
 * with a Damage variant. The plain variants record a return in good condition, while the Damage
 * ones record the item's state and announce damage reporting on the next screen, so the two must
 * not be swapped. {{itemName}} stands in brackets after "objecte", which spares the sentence from
 * agreeing with the item's gender. The "3/3" marks are literal text. Toast wording repeats the
 * rental toasts in components, so edit both.
 */
export const endRental: Translation['endRental'] = {
  completeReturnProcess: 'Completa el procés de devolució',
  notChargedMessage: "No se't cobrarà res. Gràcies, i disculpa les molèsties.",
  checkLocation: 'Comprova la ubicació',
  confirmLocation: 'Confirma el lloc de devolució.',
  returnStation: 'Estació de devolució',
  atLocation: 'Soc al lloc de devolució',
  thankYou: 'Gràcies!',
  rentalEnded: 'El lloguer ha acabat correctament',
  rentalSummary: 'Resum del lloguer',
  activity: 'Activitat',
  duration: 'Durada',
  total: 'Import total',
  rateAndFinish: 'Valora i acaba',
  error: 'Hi ha un error',
  cameraHeader: {
    showsItemsAndDoor: 'Es veuen tots els objectes i la porta tancada? 3/3',
  },
  steps: {
    returned: {
      title: "Comprova que s'han retornat:",
      placeAllItems: "Posa tots els objectes a l'armariet.",
      allReturned: "S'han retornat tots els objectes.",
      allReturnedV2: "S'han retornat tots els objectes a l'armariet.",
    },
    returnedBikeRoom: {
      title: 'Has tret tots els objectes?',
      allReturned: "S'han tret tots els objectes.",
    },
    lockPadlock: {
      title: 'Tanca el cadenat',
      locked: 'El cadenat és tancat',
    },
    lockSwingLock: {
      title: 'Tanca el pany',
      locked: 'El pany és tancat',
    },
    relockPadlock: {
      title: 'Tancat de nou abans de marxar.',
      locked: 'El cadenat torna a ser tancat',
    },
    relockSwing: {
      title: 'Tancat de nou abans de marxar.',
      locked: 'El pany torna a ser tancat',
    },
    unlockPadlock: {
      title: "S'està obrint",
      unlocked: 'Obert',
    },
    location: {
      title: "S'està comprovant la teva ubicació",
      confirmed: 'Ubicació confirmada',
    },
    ringLock: {
      title: "Tanca el pany d'anella",
      connectingLock: "S'està connectant amb el pany...",
      locked: "El pany d'anella és tancat",
      text: "Empeny l'anella cap avall per assegurar la bicicleta i comprova que hagi encaixat del tot abans de continuar.",
      watchTutorial: 'Mira el tutorial',
    },
    connection: {
      title: "S'està connectant amb el pany",
      locked: 'Connectat amb el pany',
    },
    padLock: {
      title: "S'està buscant el cadenat.",
      locked: 'Cadenat confirmat.',
      text: 'Mantén premut el botó del cadenat fins que la llum es posi verda.',
    },
    swingLock: {
      title: "S'està buscant el pany.",
      text: 'Gira la maneta en sentit contrari a les agulles del rellotge i després estira.',
      locked: 'Pany confirmat.',
    },
    tHandle: {
      title: "S'està buscant el pany.",
      locked: 'Pany confirmat.',
      text: "Gira el pany en sentit contrari a les agulles del rellotge per obrir l'armariet.",
    },
    tHandleLock: {
      title: 'Tanca el pany',
      locked: 'El pany és tancat',
    },
    cableLock: {
      title: 'Posa el pany de cable',
      locked: 'El pany de cable és tancat',
      text: "Introdueix el passador del suport de l'estació fins que es tanqui i després estira per comprovar que és segur.",
      accessibilityButtonCableLock: 'El pany de cable és tancat',
      watchTutorial: 'Mira el tutorial',
    },
    rackLock: {
      title: "Passa el cable al voltant del suport i tanca'l.",
      text: 'Introdueix el passador de la cistella a la forquilla davantera fins que es tanqui i després estira per comprovar que és segur.',
      locked: 'El pany del suport és tancat',
      watchTutorial: 'Mira el tutorial',
    },
    dockBike: {
      title: 'Posa la bicicleta al suport per tancar-la.',
      locked: 'La bicicleta és al suport i tancada.',
      text: 'Comprova que està ben col·locada perquè es tanqui i després estira la bicicleta per comprovar que és segura.',
    },
    onBikeLock: {
      title: 'Tanca la bicicleta',
      locked: 'La bicicleta és tancada',
      watchTutorial: 'Mira el tutorial',
      text: 'Tanca el pany de la bicicleta i després estira per comprovar que és segur.',
    },
    ringLockOmniNoCable: {
      title: "Tanca el pany d'anella",
      text: "Fes lliscar el pany d'anella entre els radis fins al final; farà un xiulet. Al cap d'uns moments en farà dos més per confirmar que és tancat.",
      connectingLock: "S'està connectant amb el pany...",
      locked: "El pany d'anella és tancat",
      watchTutorial: 'Mira el tutorial',
    },
    doorIsLock: {
      title: 'La porta és tancada.',
      doorOpen: 'Tanca la porta.',
      lockDoor: "Tanca la porta de l'armariet amb força. Confirma que la porta és tancada.",
      doorClosed: 'La porta és tancada.',
    },
    damageReport: {
      title:
        "Comprova si el buc té esquerdes o forats i si falta o s'ha fet malbé algun accessori:",
      warningText: 'El teu avís protegeix la persona següent.',
    },
    photo: {
      title: 'Envia una foto de tots els objectes.',
      cameraTextHeaderBike: "Es veuen l'objecte sencer ({{itemName}}) i el pany tancat?",
      cameraTextHeaderNoke: "Es veuen les teves coses dins l'armariet?",
      cameraTextTopBike: 'Fes una foto de la bicicleta sencera i el pany tancat.',
      cameraTextTopNoke: "Fes una foto de les teves coses dins l'armariet abans de tancar-lo.",
      cameraTextTopKayak: 'Fes una foto del caiac sencer i el pany tancat.',
      endCameraTextTopKayak: 'Es veuen tots els objectes i la porta tancada? (3/3)',
      cameraConfirmationTextKayak: 'Comprova que es vegin tot el buc i els accessoris.',
      cameraConfirmationTextNoke: 'Es veu el pany tancat?',
      cameraConfirmationTextBike: 'La foto mostra la bicicleta sencera i el pany tancat?',
      cameraConstraintText:
        "Aquesta foto es guardarà com a prova que l'objecte ({{itemName}}) s'ha retornat en bon estat.",
      sheetHeaderKayak:
        "Tanca la porta de l'armariet amb força. Fes una foto de tots els objectes i la porta tancada.",
      sheetDescriptionKayak:
        "Aquesta foto es guardarà com a prova que l'armariet és tancat i el caiac s'ha retornat en bon estat.",
      sheetHeaderBike: 'Fes una foto de la bicicleta sencera i el pany tancat',
      sheetDescriptionBike:
        "Aquesta foto es guardarà com a prova que la bicicleta s'ha retornat en bon estat.",
      sheetHeaderScooter: 'Fes una foto del patinet sencer i el pany tancat',
      sheetDescriptionScooter:
        "Aquesta foto es guardarà com a prova que el patinet s'ha retornat en bon estat.",
      sheetHeaderLawngame:
        'Tanca bé la porta. Fes una foto de tots els objectes i la porta tancada.',
      sheetDescriptionLawngame:
        "Aquesta foto es guardarà com a prova que tots els objectes s'han retornat en bon estat.",
      sheetHeaderDefault: "Fes una foto de l'objecte llogat i el pany tancat",
      sheetDescriptionDefault:
        "Aquesta foto es guardarà com a prova que l'objecte s'ha retornat en bon estat.",
      sheetHeaderKayakDamage:
        'Gira el caiac cap per avall i fes una foto de tot el buc i els accessoris',
      sheetDescriptionKayakDamage:
        "Aquesta foto es guardarà com a prova de l'estat del buc. Pots informar de danys a la pantalla següent.",
      sheetHeaderBikeDamage: 'Fes una foto de la bicicleta sencera per revisar-ne els danys',
      sheetDescriptionBikeDamage:
        "Aquesta foto es guardarà com a prova de l'estat de la bicicleta. Pots informar de danys a la pantalla següent.",
      sheetHeaderScooterDamage: 'Fes una foto del patinet sencer per revisar-ne els danys',
      sheetDescriptionScooterDamage:
        "Aquesta foto es guardarà com a prova de l'estat del patinet. Pots informar de danys a la pantalla següent.",
      sheetHeaderLawngameDamage: 'Fes una foto de tots els objectes per revisar-ne els danys',
      sheetDescriptionLawngameDamage:
        "Aquesta foto es guardarà com a prova de l'estat dels objectes. Pots informar de danys a la pantalla següent.",
      sheetHeaderDefaultDamage: "Fes una foto de l'objecte llogat per revisar-ne els danys",
      sheetDescriptionDefaultDamage:
        "Aquesta foto es guardarà com a prova de l'estat de l'objecte. Pots informar de danys a la pantalla següent.",
    },
    voucher: {
      applied: '{{code}} aplicat',
      title: 'Afegeix un val',
    },
    buttons: {
      openDoor: 'Obre la porta',
      ringLockIsLocked: "El pany d'anella és tancat",
      doorIsLocked: 'La porta és tancada',
      allItemsReturned: 'Tot retornat',
      openLocker: "Obre l'armariet",
    },
  },
  toast: {
    error: {
      ending: 'Error en acabar el lloguer',
      applyingVoucher: 'Error en aplicar el val',
      unlocking: "No s'ha pogut obrir l'equip",
      uploadingPhoto: 'Error en pujar la foto',
    },
    success: {
      voucherApplied: 'Val aplicat',
      voucherAppliedDesc: "El val s'ha aplicat correctament",
      unlocked: 'Equip obert',
      rentalEnded: 'Lloguer acabat',
    },
  },
  errors: {
    bluetoothPermissionDenied: 'Permís de Bluetooth denegat',
    unableToCommunicate:
      'No es pot comunicar amb {{hardwareProduct}}. Comprova que ets a prop i torna-ho a provar.',
    userDidNotCloseLock: 'Sembla que no has tancat bé el pany. Torna-ho a provar.',
  },
};
