/*
 * Contains the Spanish text that guides a customer through returning a rental, from confirming the
 * place and securing the lock to taking a photo, rating and finishing. The `steps` branch carries
 * the bulk of it, with separate entries for different locks, doors and kinds of equipment, so the
 * caller chooses the entries that fit the item being returned. Many steps pair an instruction with
 * the text for its completed state. Toasts, connection errors and the equipment condition form sit
 * beside the steps because they can appear around them. No order is enforced here; the sequence is
 * up to the code that reads these strings.
 */
import type { Translation } from '../schema';

/**
 * The key `locked` marks a finished step and does not always mean a closed lock: under
 * `connection` it says the lock is connected, and under `padLock` and `tHandle` that it was found.
 * `returned` asks for items inside the locker, whereas `returnedBikeRoom` asks for them to be
 * taken out, so swapping the two reverses the instruction. In `photo`, sheet keys combine a part,
 * an item and an optional `Damage` ending, with `Default` for other items. The plain versions call
 * the photo proof of a good return; the `Damage` versions promise damage reporting on the next
 * screen, so that screen must follow. `notChargedMessage` promises no charge, so show it only
 * then.
 */
export const endRental: Translation['endRental'] = {
  completeReturnProcess: 'Completa la devolución',
  notChargedMessage: 'No se te cobrará nada. Gracias, y disculpa las molestias.',
  checkLocation: 'Comprobar ubicación',
  confirmLocation: 'Confirma el lugar de devolución.',
  returnStation: 'Estación de devolución',
  atLocation: 'Estoy en el lugar de devolución',
  thankYou: '¡Gracias!',
  rentalEnded: 'El alquiler ha terminado correctamente',
  rentalSummary: 'Resumen del alquiler',
  activity: 'Actividad',
  duration: 'Duración',
  total: 'Total',
  rateAndFinish: 'Valorar y terminar',
  error: 'Error',
  cameraHeader: {
    showsItemsAndDoor: '¿Se ven todos los artículos y la puerta cerrada? 3/3',
  },
  steps: {
    returned: {
      title: 'Comprueba la devolución:',
      placeAllItems: 'Coloca todos los artículos en la taquilla.',
      allReturned: 'Todos los artículos están devueltos.',
      allReturnedV2: 'Todos los artículos están en la taquilla.',
    },
    returnedBikeRoom: {
      title: '¿Has sacado todos los artículos?',
      allReturned: 'Todos los artículos están fuera.',
    },
    lockPadlock: {
      title: 'Cierra el candado',
      locked: 'El candado está cerrado',
    },
    relockPadlock: {
      title: 'Cerrado de nuevo antes de irte.',
      locked: 'El candado está cerrado de nuevo',
    },
    unlockPadlock: {
      title: 'Desbloqueando',
      unlocked: 'Desbloqueado',
    },
    location: {
      title: 'Comprobando tu ubicación',
      confirmed: 'Ubicación confirmada',
    },
    ringLock: {
      title: 'Cierra el candado de anillo',
      connectingLock: 'Conectando con el candado...',
      locked: 'El candado de anillo está cerrado',
      text: 'Baja el anillo del candado para asegurar la bicicleta y comprueba que haya encajado del todo antes de continuar.',
      watchTutorial: 'Ver tutorial',
    },
    connection: {
      title: 'Conectando con el candado',
      locked: 'Conectado al candado',
    },
    padLock: {
      title: 'Buscando el candado.',
      locked: 'Candado confirmado.',
      text: 'Mantén pulsado el botón del candado hasta que la luz se ponga verde.',
    },
    tHandle: {
      title: 'Buscando el candado.',
      locked: 'Candado confirmado.',
      text: 'Gira el candado en sentido antihorario para desbloquear la taquilla.',
    },
    tHandleLock: {
      title: 'Cierra el candado',
      locked: 'El candado está cerrado',
    },
    cableLock: {
      title: 'Inserta el candado de cable',
      locked: 'El candado de cable está cerrado',
      text: 'Inserta el pasador del soporte de la estación hasta que encaje y tira para comprobar que está seguro.',
      accessibilityButtonCableLock: 'El candado de cable está cerrado',
      watchTutorial: 'Ver tutorial',
    },
    rackLock: {
      title: 'Pasa el cable por el soporte y ciérralo.',
      text: 'Inserta el pasador de la cesta en la horquilla delantera hasta que encaje y tira para comprobar que está seguro.',
      locked: 'El candado del soporte está cerrado',
      watchTutorial: 'Ver tutorial',
    },
    onBikeLock: {
      title: 'Bloquea la bicicleta',
      locked: 'La bicicleta está bloqueada',
      watchTutorial: 'Ver tutorial',
      text: 'Cierra el candado de la bicicleta y tira para comprobar que está seguro.',
    },
    ringLockOmniNoCable: {
      title: 'Cierra el candado de anillo',
      text: 'Desliza el candado de anillo entre los radios hasta el fondo; pitará una vez. Al cabo de unos instantes pitará dos veces más para confirmar que está cerrado.',
      connectingLock: 'Conectando con el candado...',
      locked: 'El candado de anillo está cerrado',
      watchTutorial: 'Ver tutorial',
    },
    doorIsLock: {
      title: 'La puerta está cerrada.',
      doorOpen: 'Cierra la puerta.',
      lockDoor: 'Cierra la puerta de la taquilla con firmeza. Confirma que está bloqueada.',
      doorClosed: 'La puerta está bloqueada.',
    },
    damageReport: {
      title: 'Comprueba si el casco tiene grietas, agujeros o accesorios dañados o que falten:',
      warningText: 'Tu aviso protege a la siguiente persona que alquile.',
    },
    photo: {
      title: 'Envía una foto de todos los artículos.',
      cameraTextHeaderBike: '¿Se ve todo, con el candado cerrado ({{itemName}})?',
      cameraTextHeaderNoke: '¿Se ven tus artículos dentro de la taquilla?',
      cameraTextTopBike: 'Haz una foto de la bicicleta entera y del candado cerrado.',
      cameraTextTopNoke: 'Haz una foto de tus artículos dentro de la taquilla antes de cerrarla.',
      cameraTextTopKayak: 'Haz una foto del kayak entero y del candado cerrado.',
      cameraConfirmationTextKayak: 'Asegúrate de que se vean el casco entero y los accesorios.',
      cameraConfirmationTextNoke: '¿Se ve el candado cerrado?',
      cameraConfirmationTextBike: '¿Se ven en la foto la bicicleta entera y el candado cerrado?',
      cameraConstraintText:
        'Esta foto se guardará como prueba de la devolución en buen estado ({{itemName}}).',
      sheetHeaderKayak:
        'Cierra la puerta de la taquilla con firmeza. Haz una foto de todos los artículos y de la puerta cerrada.',
      sheetDescriptionKayak:
        'Esta foto se guardará como prueba de que la taquilla está cerrada y el kayak se ha devuelto en buen estado.',
      sheetHeaderBike: 'Haz una foto de la bicicleta entera y del candado cerrado',
      sheetDescriptionBike:
        'Esta foto se guardará como prueba de que la bicicleta se ha devuelto en buen estado.',
      sheetHeaderScooter: 'Haz una foto del patinete entero y del candado cerrado',
      sheetDescriptionScooter:
        'Esta foto se guardará como prueba de que el patinete se ha devuelto en buen estado.',
      sheetHeaderLawngame:
        'Cierra la puerta con firmeza. Haz una foto de todos los artículos y de la puerta cerrada.',
      sheetDescriptionLawngame:
        'Esta foto se guardará como prueba de que todos los artículos se han devuelto en buen estado.',
      sheetHeaderDefault: 'Haz una foto del artículo alquilado y del candado cerrado',
      sheetDescriptionDefault:
        'Esta foto se guardará como prueba de que el artículo se ha devuelto en buen estado.',
      sheetHeaderKayakDamage:
        'Dale la vuelta al kayak y haz una foto del casco entero y los accesorios',
      sheetDescriptionKayakDamage:
        'Esta foto se guardará como prueba del estado del casco. Podrás informar de daños en la siguiente pantalla.',
      sheetHeaderBikeDamage: 'Haz una foto de la bicicleta entera para revisar los daños',
      sheetDescriptionBikeDamage:
        'Esta foto se guardará como prueba del estado de la bicicleta. Podrás informar de daños en la siguiente pantalla.',
      sheetHeaderScooterDamage: 'Haz una foto del patinete entero para revisar los daños',
      sheetDescriptionScooterDamage:
        'Esta foto se guardará como prueba del estado del patinete. Podrás informar de daños en la siguiente pantalla.',
      sheetHeaderLawngameDamage: 'Haz una foto de todos los artículos para revisar los daños',
      sheetDescriptionLawngameDamage:
        'Esta foto se guardará como prueba del estado de los artículos. Podrás informar de daños en la siguiente pantalla.',
      sheetHeaderDefaultDamage: 'Haz una foto del artículo alquilado para revisar los daños',
      sheetDescriptionDefaultDamage:
        'Esta foto se guardará como prueba del estado del artículo. Podrás informar de daños en la siguiente pantalla.',
    },
    voucher: {
      applied: '{{code}} aplicado',
      title: 'Añadir vale',
    },
    buttons: {
      openDoor: 'Abrir puerta',
      ringLockIsLocked: 'Candado de anillo cerrado',
      doorIsLocked: 'La puerta está cerrada',
      allItemsReturned: 'Todo devuelto',
      openLocker: 'Abrir taquilla',
      unlockPadlock: 'Abrir candado',
      padlockIsUnlocked: 'El candado está abierto',
    },
  },
  toast: {
    error: {
      ending: 'Error al terminar el alquiler',
      applyingVoucher: 'Error al aplicar el vale',
      unlocking: 'No se ha podido desbloquear el equipo',
      uploadingPhoto: 'Error al subir la foto',
    },
    success: {
      voucherApplied: 'Vale aplicado',
      voucherAppliedDesc: 'Tu vale se ha aplicado correctamente',
      unlocked: 'Equipo desbloqueado',
      rentalEnded: 'Alquiler terminado',
    },
  },
  errors: {
    bluetoothPermissionDenied: 'Permiso de Bluetooth denegado',
    unableToCommunicate:
      'No se ha podido conectar: {{hardwareProduct}}. Acércate e inténtalo de nuevo.',
  },
  erp: {
    header: '¿Cómo está el equipo?',
    confirmEnd: 'Confirmar y terminar',
    notePlaceholder: 'Añade una nota (opcional)...',
    retake: 'Repetir',
    tags: {
      safeToGo: 'Se puede usar',
      unsafeForNextUser: 'No es seguro para la siguiente persona',
      cosmeticDamage: 'Daños estéticos',
    },
  },
};
