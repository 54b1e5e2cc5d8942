/*
 * Supplies the Portuguese text for the same reusable interface parts that the Pashto components
 * module covers, under the same key paths. The wording is Brazilian, with terms such as celular,
 * aluguel and caiaque, and new entries should keep to it. Everything is static data: a caller
 * picks an entry by path, fills any double-brace names and shows the result. Related states sit
 * side by side, for instance denied, blocked and limited location access, or forced and
 * recommended updates, so the caller's choice of key decides which message the user sees. A key
 * added or renamed here has to change in the schema and the Pashto module too.
 */
import type { Translation } from '../schema';

/**
 * Amounts here carry the dollar sign after the number, so amount 15 in couldSave reads 15$, and
 * price 60 with discountedPrice 45 in buyNow reads 60$/ano por 45$; callers should pass bare
 * numbers, or the sign appears twice. memberPerks and freeHours end in a space so that following
 * text does not run into them. hardware.confirmSubscribeAndRent names the button text Alugar e
 * assinar from rental.start.rentandsuscribe, so the two must stay identical. The permission steps
 * quote the option names users look for in the system settings, and the double quotes around those
 * strings let the inner single quotes stand without escapes.
 */
export const components: Translation['components'] = {
  permissions: {
    location: {
      title: 'Precisamos da sua localização',
      description:
        'Para continuar o aluguel, permita o acesso à localização para o Velkaro nas configurações do dispositivo.',
      openSettings: 'Abrir configurações',
      androidStep1: "Toque em 'Permissões' nas configurações do app",
      androidStep2: "Selecione 'Localização'",
      androidStep3: "Escolha 'Permitir o tempo todo'",
      deniedTitle: 'Acesso à localização negado',
      deniedDescription:
        'Para continuar o aluguel ({{device}}), permita o acesso à localização nas configurações.',
      blockedTitle: 'Acesso à localização bloqueado',
      blockedDescription:
        'O acesso à localização está bloqueado. Permita-o nas configurações do dispositivo para continuar.',
      limitedTitle: 'Acesso limitado à localização',
      limitedDescription:
        "Precisamos da sua localização durante todo o aluguel. Por favor, escolha 'Sempre'.",
      allow: 'Permitir',
      tryAgain: 'Tentar novamente',
      updateSettings: 'Atualizar configurações',
      continueWithLimited: 'Continuar com acesso limitado',
      iosStep1: 'Abra o app Ajustes',
      iosStep2: "Selecione 'Velkaro'",
      iosStep3: "Selecione 'Localização' e escolha 'Sempre'",
      androidBackgroundInstructions:
        "Para registrar seu trajeto com o app em segundo plano, escolha 'Permitir o tempo todo'.",
    },
  },
  rentalCard: {
    endRental: 'Encerrar aluguel',
  },
  bottomNav: {
    scan: 'Escanear',
    home: 'Início',
    map: 'Mapa',
    account: 'Conta',
  },
  auth: {
    signIn: {
      insertPhone: 'Digite o número de celular',
      smsCodeSent: 'Digite o código SMS que enviamos para o seu celular',
      smsCodeReSendIn: 'Reenviar código SMS em',
      smsCodeReSend: 'Reenviar código SMS',
      email: 'E-mail',
      password: 'Senha',
      confirmPassword: 'Confirmar senha',
      signUp: 'Cadastrar-se',
      alreadyHaveAccount: 'Já tem uma conta?',
      login: 'Entrar',
    },
  },
  button: {
    cancel: 'Cancelar',
    continueSMS: 'Continuar com SMS',
    goBack: 'Voltar',
    rateAndFinish: 'Avaliar e finalizar',
    purchase: 'Comprar',
    learnMore: 'Saiba mais',
    buyNow: 'Comprar agora',
    continue: 'Continuar',
    continueApple: 'Continuar com Apple',
    continueGoogle: 'Continuar com Google',
  },
  bottomHeader: {
    back: 'Voltar',
    close: 'Fechar',
  },
  cameraScanner: {
    lastRentalNotCharged: 'Seu último aluguel não foi cobrado',
    closed: 'Fechado',
    systemInHibernation: 'O sistema está em modo de hibernação no momento.',
    requestingPermission: 'Solicitando permissão da câmera...',
    processingCode: 'Processando código...',
    cameraAccessRequired: 'Precisamos da câmera',
    cameraAccessDescription:
      'O app precisa de acesso à câmera para você tirar uma foto ou gravar um vídeo.',
    cameraAccessDisabled:
      'O acesso à câmera está desativado. Ative-o nas configurações para continuar.',
    openSettings: 'Abrir configurações',
    allowCameraAccess: 'Permitir acesso à câmera',
    scanNewKayak: 'Escaneie outro caiaque',
  },
  rentalDetailsLayout: {
    endingRental: 'Encerrando o aluguel',
    retry: 'Tentar de novo',
    cancel: 'Cancelar',
    noDamage: 'Sem danos',
    reportDamage: 'Informar danos',
    continue: 'Continuar',
  },
  rental: {
    start: {
      rentandsuscribe: 'Alugar e assinar',
      rent: 'Alugar',
    },
    card: {
      active: 'Ativo',
      completed: 'Concluído',
      duration: 'Duração:',
      startTime: 'Início:',
      endTime: 'Fim:',
    },
    rating: {
      success: 'Avaliação atualizada com sucesso',
      error: 'Não foi possível atualizar a avaliação',
      rateAndFinish: 'Avaliar e finalizar',
    },
    receipt: {
      thankYou: 'Obrigado!',
      activity: 'Atividade:',
      duration: 'Duração:',
      usageSubtotal: 'Subtotal de uso:',
      tax: 'Impostos:',
      voucher: 'Voucher:',
      rate: 'Tarifa:',
      MembershipDiscount: 'Assinatura:',
      totalAmount: 'Valor total:',
      startDate: 'Data de início:',
      endDate: 'Data de fim:',
      membershipPromo: {
        couldSave: 'Você poderia ter economizado {{amount}}$',
        memberPerks: 'com as vantagens da assinatura: ',
        freeHours: '{{hours}} horas GRÁTIS. ',
        learnMore: 'Saiba mais',
        bonusCredit: 'Passe de convidado bônus incluído',
        lastChance: 'Última chance de ganhar {{amount}}$ de desconto neste aluguel',
        applyTowards: 'Abata o custo deste aluguel de uma assinatura de 1 ano',
        purchaseConfirmed: 'Assinatura comprada. Você economizou {{amount}}$!',
        buyNow: 'Compre agora a assinatura de {{price}}$/ano por {{discountedPrice}}$',
      },
    },
    toast: {
      error: {
        unlocking: 'Não foi possível destravar o equipamento',
        applyingVoucher: 'Erro ao aplicar o voucher',
        ending: 'Erro ao encerrar o aluguel',
        uploadingPhoto: 'Erro ao enviar a foto',
      },
      success: {
        unlocked: 'Equipamento destravado',
        voucherApplied: 'Voucher aplicado',
        voucherAppliedDesc: 'Seu voucher foi aplicado com sucesso',
        rentalEnded: 'Aluguel encerrado',
      },
    },
  },
  membershipInfo: {
    loadingMemberships: 'Carregando assinaturas...',
    membership: 'ASSINATURA:',
    or: 'OU',
  },
  membershipInfoDisplay: {
    free2HoursGuestPass: '2 horas grátis + passe de convidado',
  },
  receiptHeader: {
    thankYouIconLabel: 'Obrigado',
  },
  voucher: {
    enterVoucherCode: 'Digite aqui o código do voucher ou presente',
    apply: 'Aplicar',
  },
  damageReport: {
    toast: {
      endRental: {
        title: 'Obrigado por proteger o próximo usuário',
        message: 'Seu aviso nos ajuda a levar este caiaque para a manutenção.',
      },
      startRental: {
        title: 'Sentimos muito pelo caiaque danificado',
        message: 'Obrigado por avisar e proteger a próxima pessoa que alugar.',
      },
    },
    camera: {
      confirmButton: 'Confirmar',
      retakeButton: 'Refazer',
      notePlaceholder: 'Descreva os danos...',
      instructionText: 'Vire o caiaque e fotografe o casco inteiro.',
      confirmationText: 'A foto mostra o casco inteiro?',
      headerText: 'Verifique o casco',
    },
  },
  updatePrompt: {
    forceUpdate: {
      title: 'Atualização necessária',
      description:
        'Para continuar usando o Velkaro, atualize para a versão mais recente e aproveite as novidades e melhorias.',
    },
    recommendedUpdate: {
      title: 'Atualização disponível',
      description:
        'Atualize agora para ter os recursos e melhorias mais recentes. Deseja continuar?',
    },
    buttons: {
      updateNow: 'Atualizar agora',
      notNow: 'Agora não',
    },
  },
  rentalPhotoCapture: {
    requestingPermission: 'Solicitando permissão da câmera...',
    permissionRequired: 'É preciso permitir a câmera para tirar uma foto.',
    grantPermission: 'Conceder permissão',
    frameInstruction: 'Enquadre o caiaque inteiro e a trava fechada.',
    proofText: 'Esta foto será guardada como prova do estado do item.',
    headerText: 'Tire uma foto',
    buttons: {
      confirm: 'Confirmar',
      retake: 'Refazer',
    },
  },
  topHardwareMap: {
    currentLocation: 'Localização atual',
    hardwareNumber: 'Equipamento nº {{number}}',
    routeStart: 'Início de {{name}}',
    routeEnd: 'Fim de {{name}}',
    routeInfoTitle: 'Informações da rota',
    distanceTraveled: 'Distância percorrida: {{distance}} km',
    defaultRouteName: 'Rota {{number}}',
  },
  hardware: {
    bluetoothRequired: 'Permissão de Bluetooth necessária',
    bluetoothRequiredMessage:
      'Este aluguel usa o Bluetooth para destravar o equipamento. Ative as permissões de Bluetooth nas configurações do dispositivo para continuar.',
    goToSettings: 'Ir para configurações',
    invalidPaymentMethod: 'Forma de pagamento inválida',
    selectValidPaymentMethod: 'Selecione uma forma de pagamento válida.',
    useDifferentCard: 'Usar outro cartão',
    selectPaymentMethod: 'Selecionar forma de pagamento',
    currentlyInUse: 'Em uso no momento',
    membershipSelected: 'Assinatura selecionada.',
    confirmSubscribeAndRent: 'Confirme com Alugar e assinar.',
    failedToStartTracking:
      'Não foi possível iniciar o rastreamento da localização. Confira se os serviços de localização estão ativados e tente novamente.',
  },
};
