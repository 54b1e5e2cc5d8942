/*
 * Supplies the Portuguese wording for the dashboard, the welcome tutorials, the profile page and
 * the sign-up and sign-in steps. It is plain data with no logic: a caller picks a text by its key
 * path, and the double-brace names mark where a runtime value goes. The type import ties the
 * object to the shared schema, so its shape is checked at compile time, and being type-only it
 * leaves no runtime dependency behind. Keys are therefore a contract with the schema, while the
 * Portuguese values can be reworded freely as long as their placeholders stay intact.
 */
import type { Translation } from '../schema';

/**
 * Placeholder names must survive any rewording, because the compiler checks keys but not what
 * stands inside a string: with count 3, living reads 'Ativos (3)', and phone is filled the same
 * way in the SMS description. livingLoading and livedLoading carry the same words without a count,
 * so they can be shown when no number is known. Under welcome, kayak, bike and door repeat the
 * same six step keys, which lets one three-step layout serve each of them; a step added to one
 * breaks that symmetry. The ten-dollar minimum in minimumCharge is fixed text, so a changed amount
 * means editing the string.
 */
export const screens: Translation['screens'] = {
  dashboard: {
    welcome: 'Boas-vindas ao Velkaro',
    pullToRefresh: 'Puxe para baixo para atualizar os aluguéis',
    scanQR: 'Escaneie um QR code para começar',
    loadingMore: 'Carregando...',
    living: 'Ativos ({{count}})',
    lived: 'Concluídos ({{count}})',
    livingLoading: 'Ativos',
    livedLoading: 'Concluídos',
    nothingHereYet: 'Nada por aqui ainda — comece seu próximo aluguel!',
    loadingRentals: 'Carregando aluguéis...',
  },
  welcome: {
    subtitle:
      'Comece com nossos tutoriais rápidos e veja como alugar e aproveitar os equipamentos sem complicação.',
    kayak: {
      step1Title: 'Escaneie um QR code',
      step1Description:
        'Escaneie um QR code para ver os preços e siga o passo a passo para alugar.',
      step2Title: 'Reme e divirta-se!',
      step2Description:
        'Cada aluguel inclui coletes salva-vidas, remo e caiaque. Tudo o que você precisa para um ótimo dia na água.',
      step3Title: 'Devolva e siga seu caminho',
      step3Description:
        'Encerre o aluguel no app e siga as instruções rápidas e fáceis para devolver o caiaque. Aproveitar a água nunca foi tão fácil!',
    },
    bike: {
      step1Title: 'Escaneie um QR code',
      step1Description: 'Escaneie o QR code da bicicleta para ver os preços e como alugar.',
      step2Title: 'Pedale e divirta-se!',
      step2Description:
        '"Simplesmente monte em uma bicicleta e saia para dar uma volta pela estrada, sem pensar em nada além do passeio que está fazendo." - A.C.D.',
      step3Title: 'Devolva em qualquer estação',
      step3Description:
        'Encerre o aluguel no app em uma estação e siga as instruções para travar a bicicleta. Agora você já entende tudo de bike sharing.',
    },
    door: {
      step1Title: 'Escaneie um QR code',
      step1Description: 'Escaneie um QR code para ver os preços e como começar a jogar.',
      step2Title: 'Divirta-se!',
      step2Description:
        'Jogos de gramado são ótimos para divertir a família toda. De uma partida entre amigos a uma disputa de verdade.',
      step3Title: 'Devolva tudo ao armário',
      step3Description:
        'Encerre o aluguel no app e siga as instruções para devolver tudo ao armário. Aluguel fácil, diversão sem fim!',
    },
  },
  profile: {
    paymentOptions: 'Formas de pagamento',
    memberships: 'Assinaturas',
    reportProblem: 'Relatar problema',
    legal: 'Legal',
    logOut: 'Sair',
    logOutTitle: 'Sair',
    logOutMessage: 'Tem certeza de que deseja sair?',
    minimumCharge: 'Mínimo de $10 por cobrança no cartão de crédito',
  },
  auth: {
    signUp: {
      phoneValidationError: 'Digite um número de celular válido',
      insertPhone: 'Digite o número de celular',
      continueSMS: 'Continuar com SMS',
      continueApple: 'Continuar com Apple',
      continueGoogle: 'Continuar com Google',
      termsAndPrivacy:
        'Ao continuar, você concorda com nossos termos de serviço e nossa política de privacidade.',
    },
    signIn: {
      insertPhone: 'Digite o número de celular',
    },
    verifySMS: {
      title: 'Verifique seu número de celular',
      description: 'Enviamos um código de verificação para {{phone}}',
      resend: 'Reenviar código',
      continue: 'Continuar',
    },
    signUpInfo: {
      firstName: 'Nome',
      firstNamePlaceholder: 'Digite seu nome',
      lastName: 'Sobrenome',
      lastNamePlaceholder: 'Digite seu sobrenome',
      emailAddress: 'Endereço de e-mail',
      emailPlaceholder: 'Digite seu endereço de e-mail',
      continue: 'Continuar',
    },
  },
};
