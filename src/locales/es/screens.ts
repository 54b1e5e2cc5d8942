import type { Translation } from '../schema';

export const screens: Translation['screens'] = {
  dashboard: {
    welcome: 'Te damos la bienvenida a Velkaro',
    pullToRefresh: 'Desliza hacia abajo para actualizar los alquileres',
    scanQR: 'Escanea un código QR o mira el mapa',
    loadingMore: 'Cargando más...',
    living: 'Activos ({{count}})',
    lived: 'Completados ({{count}})',
    livingLoading: 'Activos',
    livedLoading: 'Completados',
    nothingHereYet:
      'Aún no hay nada. Escanea un código QR o abre el mapa para encontrar tu próximo trayecto.',
    scanScreenMapHint: '¿No hay código QR? Ver mapa',
    loadingRentals: 'Cargando alquileres...',
  },
  welcome: {
    subtitle:
      'Empieza con nuestros tutoriales rápidos y aprende a alquilar y disfrutar de nuestro equipo sin esfuerzo.',
    kayak: {
      step1Title: 'Escanea un código QR',
      step1Description:
        'Escanea un código QR para ver los precios y sigue las instrucciones paso a paso para alquilar.',
      step2Title: '¡Rema y diviértete!',
      step2Description:
        'Cada alquiler incluye chalecos salvavidas, pala y kayak. Todo lo que necesitas para pasar un gran día en el agua.',
      step3Title: 'Devuélvelo y sigue tu camino',
      step3Description:
        'Termina el alquiler en la app y sigue las sencillas instrucciones para devolver el kayak. ¡Salir al agua nunca ha sido tan fácil!',
    },
    bike: {
      step1Title: 'Escanea un código QR',
      step1Description:
        'Escanea el código QR de la bicicleta para ver los precios y cómo alquilarla.',
      step2Title: '¡Pedalea y diviértete!',
      step2Description:
        '"Simplemente súbete a una bicicleta y sal a dar una vuelta por la carretera, sin pensar en nada más que en el paseo que estás dando." - A.C.D.',
      step3Title: 'Devuélvela en cualquier estación',
      step3Description:
        'Termina el alquiler en la app en una estación y sigue las instrucciones para bloquear la bicicleta. Ya dominas las bicicletas compartidas.',
    },
    door: {
      step1Title: 'Escanea un código QR',
      step1Description: 'Escanea un código QR para ver los precios y cómo empezar a jugar.',
      step2Title: '¡Disfruta!',
      step2Description:
        'Los juegos de jardín son una forma estupenda de divertirse en familia, desde un partido amistoso hasta el juego más competitivo.',
      step3Title: 'Devuelve todo el contenido a la taquilla',
      step3Description:
        'Termina el alquiler en la app y sigue las instrucciones para devolver todo el contenido a la taquilla. ¡Alquileres fáciles, diversión sin fin!',
    },
  },
  profile: {
    paymentOptions: 'Opciones de pago',
    memberships: 'Membresías',
    reportProblem: 'Informar de un problema',
    legal: 'Información legal',
    logOut: 'Cerrar sesión',
    logOutTitle: 'Cerrar sesión',
    logOutMessage: '¿Seguro que quieres cerrar sesión?',
    minimumCharge: 'Mínimo de $10 por cargo a la tarjeta de crédito',
  },
  auth: {
    signUp: {
      phoneValidationError: 'Introduce un número de teléfono válido',
      insertPhone: 'Introduce tu número de teléfono',
      continueSMS: 'Continuar con SMS',
      continueApple: 'Continuar con Apple',
      continueGoogle: 'Continuar con Google',
      termsAndPrivacy:
        'Al continuar, aceptas nuestros Términos del servicio y nuestra Política de privacidad.',
    },
    signIn: {
      insertPhone: 'Introduce tu número de teléfono',
    },
    verifySMS: {
      title: 'Verifica tu número de teléfono',
      description: 'Hemos enviado un código de verificación a {{phone}}',
      resend: 'Reenviar código',
      continue: 'Continuar',
    },
    signUpInfo: {
      firstName: 'Nombre',
      firstNamePlaceholder: 'Introduce tu nombre',
      lastName: 'Apellidos',
      lastNamePlaceholder: 'Introduce tus apellidos',
      emailAddress: 'Dirección de correo electrónico',
      emailPlaceholder: 'Introduce tu dirección de correo electrónico',
      continue: 'Continuar',
    },
  },
};
