/*
 * Supplies the Galician wording for the rental app's main screens: the rentals dashboard, the
 * welcome tutorials, the profile menu and the sign-up, sign-in and SMS verification steps. It is
 * one constant object with no logic, and a text is reached by its path of keys, such as
 * welcome.bike.step1Title. The shared schema type decides which keys belong here, while the
 * wording itself is free. The import is type-only and vanishes when compiled, so loading this
 * module pulls in nothing else at run time.
 */
import type { Translation } from '../schema';

/**
 * The annotation checks this literal against the schema, so leaving out a required key or adding
 * an undeclared one fails at compile time instead of leaving a gap on screen. Names in double
 * braces are slots for values and must stay untranslated: with count 3, living reads 'Activos
 * (3)'. livingLoading and livedLoading repeat those labels without a slot, so they can be shown
 * while no count is known. Each welcome group tells its story in three numbered steps, so title
 * and description with the same number must stay matched when a step is reworded.
 */
export const screens: Translation['screens'] = {
  dashboard: {
    welcome: 'Dámosche a benvida a Velkaro',
    pullToRefresh: 'Desliza cara abaixo para actualizar os alugueres',
    scanQR: 'Escanea un código QR para comezar',
    loadingMore: 'Cargando máis...',
    living: 'Activos ({{count}})',
    lived: 'Rematados ({{count}})',
    livingLoading: 'Activos',
    livedLoading: 'Rematados',
    nothingHereYet: 'Aínda non hai nada aquí — comeza o teu próximo aluguer!',
    loadingRentals: 'Cargando os alugueres...',
  },
  welcome: {
    subtitle: 'Comeza cos nosos titoriais breves e aprende a alugar e usar os equipos sen esforzo.',
    kayak: {
      step1Title: 'Escanea un código QR',
      step1Description:
        'Escanea un código QR para ver os prezos e segue as instrucións paso a paso para alugar.',
      step2Title: 'Rema e goza!',
      step2Description:
        'Cada aluguer inclúe chalecos salvavidas, remo e caiac. Todo o que precisas para pasar un bo día na auga.',
      step3Title: 'Devólveo e segue o teu camiño',
      step3Description:
        'Remata o aluguer na aplicación e segue as instrucións rápidas e sinxelas para devolver o caiac. Saír á auga nunca foi tan doado!',
    },
    bike: {
      step1Title: 'Escanea un código QR',
      step1Description: 'Escanea o código QR da bicicleta para ver os prezos e como alugala.',
      step2Title: 'Pedalea e goza!',
      step2Description:
        '"Sube a unha bicicleta e sae dar unha volta pola estrada, sen pensar en nada máis que no traxecto que fas." - A.C.D.',
      step3Title: 'Devólvea en calquera estación',
      step3Description:
        'Remata o aluguer na aplicación nunha estación e segue as instrucións para pechar a bicicleta. Xa dominas as bicicletas compartidas.',
    },
    door: {
      step1Title: 'Escanea un código QR',
      step1Description: 'Escanea un código QR para ver os prezos e como comezar a xogar.',
      step2Title: 'Goza!',
      step2Description:
        'Os xogos de céspede son unha maneira estupenda de que toda a familia o pase ben. Desde unha partida amigable ata unha competición de verdade.',
      step3Title: 'Devolve todo ao armario',
      step3Description:
        'Remata o aluguer na aplicación e segue as instrucións para devolver todo ao armario. Alugueres doados, diversión sen fin!',
    },
  },
  profile: {
    paymentOptions: 'Opcións de pagamento',
    memberships: 'Subscricións',
    reportProblem: 'Informar dun problema',
    legal: 'Legal',
    logOut: 'Pechar sesión',
    logOutTitle: 'Pechar a sesión',
    logOutMessage: 'Seguro que queres pechar a sesión?',
    minimumCharge: 'Mínimo 5 € por cada cargo na tarxeta de crédito',
  },
  auth: {
    signUp: {
      phoneValidationError: 'Introduce un número de teléfono válido',
      insertPhone: 'Introduce o número de teléfono',
      continueSMS: 'Continuar con SMS',
      continueApple: 'Continuar con Apple',
      continueGoogle: 'Continuar con Google',
      termsAndPrivacy:
        'Ao continuar, aceptas as nosas Condicións do servizo e a Política de privacidade.',
    },
    signIn: {
      insertPhone: 'Introduce o número de teléfono',
    },
    verifySMS: {
      title: 'Verifica o teu número de teléfono',
      description: 'Enviamos un código de verificación ao {{phone}}',
      resend: 'Reenviar o código',
      continue: 'Continuar',
    },
    signUpInfo: {
      firstName: 'Nome',
      firstNamePlaceholder: 'Introduce o teu nome',
      lastName: 'Apelido',
      lastNamePlaceholder: 'Introduce o teu apelido',
      emailAddress: 'Enderezo electrónico',
      emailPlaceholder: 'Introduce o teu enderezo electrónico',
      continue: 'Continuar',
    },
  },
};
