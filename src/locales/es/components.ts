/*
 * Provides the Spanish text for shared interface pieces, from navigation, buttons and the code
 * scanner to receipts, damage reports, update prompts and the equipment map. Each top-level branch
 * belongs to one piece of interface, and deeper branches split it by state or outcome, such as
 * `error` and `success` under the rental toasts. Values that vary, like amounts, hours, names and
 * distances, appear as double-brace slots inside otherwise fixed sentences. The object is constant
 * data, and its annotation has the compiler compare the keys with the schema.
 */
import type { Translation } from '../schema';

/**
 * In the `membershipPromo` texts the dollar sign is a literal character in front of a slot: price
 * 60 and discountedPrice 45 make `buyNow` read "$60/año por $45". These strings must keep their
 * single quotes, because in backticks `${` would start a template expression. `memberPerks` and
 * `freeHours` end in a space so that text placed after them does not run together.
 * `smsCodeReSendIn` ends in "en" and expects the time to follow it. `distanceTraveled` prints "km"
 * itself, so its value must already be in kilometres. A route numbered 3 becomes "Ruta 3", which
 * can then fill `{{name}}` in `routeStart`. The `rental.toast` wording also appears in
 * `endRental.toast`.
 */
export const components: Translation['components'] = {
  rentalCard: {
    endRental: 'Terminar',
  },
  bottomNav: {
    scan: 'Escanear',
    home: 'Inicio',
    map: 'Mapa',
    account: 'Cuenta',
  },
  auth: {
    signIn: {
      insertPhone: 'Número de teléfono',
      smsCodeSent: 'Introduce el código SMS que hemos enviado a tu móvil',
      smsCodeReSendIn: 'Reenviar código SMS en',
      smsCodeReSend: 'Reenviar código SMS',
      email: 'Correo electrónico',
      password: 'Contraseña',
      confirmPassword: 'Confirmar contraseña',
      signUp: 'Registrarse',
      alreadyHaveAccount: '¿Ya tienes una cuenta?',
      login: 'Iniciar sesión',
    },
  },
  button: {
    cancel: 'Cancelar',
    continueSMS: 'Continuar con SMS',
    goBack: 'Volver',
    rateAndFinish: 'Valorar y terminar',
    purchase: 'Comprar',
    learnMore: 'Más información',
    buyNow: 'Comprar ahora',
    continue: 'Continuar',
    continueApple: 'Continuar con Apple',
    continueGoogle: 'Continuar con Google',
  },
  bottomHeader: {
    back: 'Atrás',
    close: 'Cerrar',
  },
  cameraScanner: {
    scanNew: 'Escanea un nuevo equipo:',
    scanNewEquipment: 'Escanea otro equipo',
    lastRentalNotCharged: 'Tu último alquiler no se ha cobrado',
    closed: 'Cerrado',
    systemInHibernation: 'El sistema está en modo de hibernación.',
    requestingPermission: 'Solicitando permiso de la cámara...',
    processingCode: 'Procesando código...',
    cameraAccessRequired: 'Se necesita acceso a la cámara',
    cameraAccessDescription:
      'La app necesita acceso a tu cámara para que puedas hacer una foto o un vídeo.',
    cameraAccessDisabled:
      'El acceso a la cámara está desactivado. Actívalo en los ajustes para continuar.',
    openSettings: 'Abrir ajustes',
    allowCameraAccess: 'Permitir acceso a la cámara',
    scanNewKayak: 'Escanea otro kayak',
  },
  rentalDetailsLayout: {
    endingRental: 'Terminando el alquiler',
    retry: 'Reintentar',
    cancel: 'Cancelar',
    noDamage: 'Sin daños',
    reportDamage: 'Hay daños',
    continue: 'Continuar',
  },
  rental: {
    start: {
      rentandsuscribe: 'Alquilar y suscribirse',
      rent: 'Alquilar',
    },
    card: {
      active: 'Activo',
      completed: 'Completado',
      duration: 'Duración:',
      startTime: 'Hora de inicio:',
      endTime: 'Hora de fin:',
    },
    rating: {
      success: 'Valoración actualizada correctamente',
      error: 'No se ha podido actualizar la valoración',
      rateAndFinish: 'Valorar y terminar',
    },
    receipt: {
      thankYou: '¡Gracias!',
      activity: 'Actividad:',
      duration: 'Duración:',
      usageSubtotal: 'Subtotal de uso:',
      tax: 'Impuestos:',
      voucher: 'Vale:',
      rate: 'Tarifa:',
      MembershipDiscount: 'Membresía:',
      totalAmount: 'Importe total:',
      startDate: 'Fecha de inicio:',
      endDate: 'Fecha de fin:',
      membershipPromo: {
        couldSave: 'Podrías haber ahorrado ${{amount}}',
        memberPerks: 'con las ventajas de la membresía: ',
        freeHours: '{{hours}} h GRATIS. ',
        learnMore: 'Más información',
        bonusCredit: 'Incluye un pase de invitado de regalo',
        lastChance: 'Última oportunidad: ${{amount}} de DESCUENTO en este alquiler',
        applyTowards: 'Descuenta el precio de este alquiler de una membresía de 1 año',
        purchaseConfirmed: 'Membresía comprada. ¡Has ahorrado ${{amount}}!',
        buyNow: 'Compra ahora la membresía de ${{price}}/año por ${{discountedPrice}}',
      },
    },
    toast: {
      error: {
        unlocking: 'No se ha podido desbloquear el equipo',
        applyingVoucher: 'Error al aplicar el vale',
        ending: 'Error al terminar el alquiler',
        uploadingPhoto: 'Error al subir la foto',
      },
      success: {
        unlocked: 'Equipo desbloqueado',
        voucherApplied: 'Vale aplicado',
        voucherAppliedDesc: 'Tu vale se ha aplicado correctamente',
        rentalEnded: 'Alquiler terminado',
      },
    },
  },
  membershipInfo: {
    loadingMemberships: 'Cargando membresías...',
    membership: 'MEMBRESÍA:',
    or: 'O',
  },
  membershipInfoDisplay: {
    free2HoursGuestPass: '2 horas gratis + pase de invitado',
  },
  receiptHeader: {
    thankYouIconLabel: 'Gracias',
  },
  voucher: {
    enterVoucherCode: 'Introduce aquí el código del vale o regalo',
    apply: 'Aplicar',
  },
  damageReport: {
    toast: {
      endRental: {
        title: 'Gracias por proteger a la siguiente persona',
        message: 'Tu aviso nos ayuda a llevar este kayak a mantenimiento.',
      },
      startRental: {
        title: 'Sentimos que el kayak esté dañado',
        message: 'Gracias por avisar y proteger a la siguiente persona que alquile.',
      },
    },
    camera: {
      confirmButton: 'Confirmar',
      retakeButton: 'Repetir',
      notePlaceholder: 'Describe los daños...',
      instructionText: 'Dale la vuelta al kayak y haz una foto del casco entero.',
      confirmationText: '¿Se ve el casco entero en la foto?',
      headerText: 'Revisa el casco',
    },
  },
  updatePrompt: {
    forceUpdate: {
      title: 'Actualización necesaria',
      description:
        'Para seguir usando Lumbrix, actualiza a la última versión y disfruta de las funciones y mejoras más recientes.',
    },
    recommendedUpdate: {
      title: 'Actualización disponible',
      description:
        'Actualiza ahora para acceder a las últimas funciones y mejoras. ¿Quieres continuar?',
    },
    buttons: {
      updateNow: 'Actualizar ahora',
      notNow: 'Ahora no',
    },
  },
  rentalPhotoCapture: {
    requestingPermission: 'Solicitando permiso de la cámara...',
    permissionRequired: 'Se necesita permiso de la cámara para hacer una foto.',
    grantPermission: 'Conceder permiso',
    frameInstruction: 'Coloca el kayak entero y el candado cerrado dentro del marco.',
    proofText: 'Esta foto se guardará como prueba del estado del artículo.',
    headerText: 'Haz una foto',
    buttons: {
      confirm: 'Confirmar',
      retake: 'Repetir',
    },
  },
  topHardwareMap: {
    currentLocation: 'Ubicación actual',
    hardwareNumber: 'Equipo n.º {{number}}',
    routeStart: 'Inicio de {{name}}',
    routeEnd: 'Fin de {{name}}',
    routeInfoTitle: 'Información de la ruta',
    distanceTraveled: 'Distancia recorrida: {{distance}} km',
    defaultRouteName: 'Ruta {{number}}',
  },
};
