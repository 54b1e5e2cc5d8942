/*
 * Supplies the Portuguese text for ending a rental: confirming the return place, working through
 * locks and doors, taking photos, reporting damage and showing the closing summary. The steps
 * group has a branch for each kind of lock or check, and most branches pair a title that asks for
 * or announces an action with a text for its completed state. Which branches appear, and in what
 * order, is up to the caller, since this object only holds words. The toast texts match those
 * under rental.toast in the Portuguese components module but are stored separately, so a wording
 * change needs both places.
 */
import type { Translation } from '../schema';

/**
 * Completed states are mostly under locked, but unlockPadlock uses unlocked and location uses
 * confirmed, so no single key fits every step. In steps.photo, sheetHeader and sheetDescription
 * keys combine a product (Kayak, Bike, Scooter, Lawngame or Default) with an optional Damage
 * ending: Bike gives sheetHeaderBike or sheetHeaderBikeDamage. The Damage descriptions say damage
 * can be reported on the next screen, so that screen order must hold. The 3/3 in cameraHeader and
 * endCameraTextTopKayak is typed in, not computed; changing the number of photos means editing
 * both. cameraConstraintText writes o(a) and devolvido(a) because itemName may be masculine or
 * feminine.
 */
export const endRental: Translation['endRental'] = {
  completeReturnProcess: 'Conclua a devolução',
  notChargedMessage: 'Nada será cobrado. Agradecemos e pedimos desculpas pelo transtorno.',
  checkLocation: 'Verificar localização',
  confirmLocation: 'Confirme o local de devolução.',
  returnStation: 'Estação de devolução',
  atLocation: 'Estou no local de devolução',
  thankYou: 'Obrigado!',
  rentalEnded: 'Aluguel encerrado com sucesso',
  rentalSummary: 'Resumo do aluguel',
  activity: 'Atividade',
  duration: 'Duração',
  total: 'Valor total',
  rateAndFinish: 'Avaliar e finalizar',
  error: 'Erro',
  cameraHeader: {
    showsItemsAndDoor: 'Aparecem todos os itens e a porta trancada? 3/3',
  },
  steps: {
    returned: {
      title: 'Confira a devolução:',
      placeAllItems: 'Coloque todos os itens no armário.',
      allReturned: 'Todos os itens foram devolvidos.',
      allReturnedV2: 'Todos os itens estão no armário.',
    },
    returnedBikeRoom: {
      title: 'Você retirou todos os itens?',
      allReturned: 'Todos os itens foram retirados.',
    },
    lockPadlock: {
      title: 'Feche o cadeado',
      locked: 'O cadeado está fechado',
    },
    lockSwingLock: {
      title: 'Tranque a fechadura',
      locked: 'A fechadura está trancada',
    },
    relockPadlock: {
      title: 'Fechado de novo antes de sair.',
      locked: 'O cadeado está fechado de novo',
    },
    relockSwing: {
      title: 'Trancada de novo antes de sair.',
      locked: 'A fechadura está trancada de novo',
    },
    unlockPadlock: {
      title: 'Destravando',
      unlocked: 'Destravado',
    },
    location: {
      title: 'Verificando sua localização',
      confirmed: 'Localização confirmada',
    },
    ringLock: {
      title: 'Feche a trava de anel',
      connectingLock: 'Conectando à trava...',
      locked: 'A trava de anel está fechada',
      text: 'Empurre o anel da trava para baixo para prender a bicicleta e confira se ele encaixou por completo antes de continuar.',
      watchTutorial: 'Ver tutorial',
    },
    connection: {
      title: 'Conectando à trava',
      locked: 'Conectado à trava',
    },
    padLock: {
      title: 'Procurando o cadeado.',
      locked: 'Cadeado confirmado.',
      text: 'Mantenha pressionado o botão do cadeado até a luz ficar verde.',
    },
    swingLock: {
      title: 'Procurando a fechadura.',
      text: 'Gire a maçaneta no sentido anti-horário e depois puxe.',
      locked: 'Fechadura confirmada.',
    },
    tHandle: {
      title: 'Procurando a fechadura.',
      locked: 'Fechadura confirmada.',
      text: 'Gire a fechadura no sentido anti-horário para destrancar o armário.',
    },
    tHandleLock: {
      title: 'Tranque a fechadura',
      locked: 'A fechadura está trancada',
    },
    cableLock: {
      title: 'Encaixe a trava de cabo',
      locked: 'A trava de cabo está fechada',
      text: 'Encaixe o pino do suporte da estação até travar e depois puxe para conferir se está firme.',
      accessibilityButtonCableLock: 'A trava de cabo está fechada',
      watchTutorial: 'Ver tutorial',
    },
    rackLock: {
      title: 'Passe o cabo em volta do suporte e trave.',
      text: 'Encaixe o pino da cesta no garfo dianteiro até travar e depois puxe para conferir se está firme.',
      locked: 'A trava do suporte está fechada',
      watchTutorial: 'Ver tutorial',
    },
    dockBike: {
      title: 'Encaixe a bicicleta no suporte para travá-la.',
      locked: 'A bicicleta está encaixada e travada.',
      text: 'Confira se a bicicleta está bem encaixada e depois puxe para ter certeza de que travou.',
    },
    onBikeLock: {
      title: 'Trave a bicicleta',
      locked: 'A bicicleta está travada',
      watchTutorial: 'Ver tutorial',
      text: 'Feche a trava da bicicleta e depois puxe para conferir se está firme.',
    },
    ringLockOmniNoCable: {
      title: 'Feche a trava de anel',
      text: 'Deslize a trava de anel entre os raios até o fim; ela vai apitar uma vez. Depois de alguns instantes, vai apitar mais duas vezes para confirmar que está fechada.',
      connectingLock: 'Conectando à trava...',
      locked: 'A trava de anel está fechada',
      watchTutorial: 'Ver tutorial',
    },
    doorIsLock: {
      title: 'A porta está trancada.',
      doorOpen: 'Tranque a porta.',
      lockDoor: 'Feche bem a porta do armário. Confirme que ela está trancada.',
      doorClosed: 'A porta está trancada.',
    },
    damageReport: {
      title: 'Verifique se o casco tem rachaduras, furos ou acessórios danificados ou faltando:',
      warningText: 'Seu aviso protege a próxima pessoa que alugar.',
    },
    photo: {
      title: 'Envie uma foto de todos os itens.',
      cameraTextHeaderBike: 'Aparecem o {{itemName}} inteiro e a trava fechada?',
      cameraTextHeaderNoke: 'Seus itens aparecem dentro do armário?',
      cameraTextTopBike: 'Tire uma foto da bicicleta inteira e da trava fechada.',
      cameraTextTopNoke: 'Tire uma foto dos seus itens dentro do armário antes de trancar.',
      cameraTextTopKayak: 'Tire uma foto do caiaque inteiro e da trava fechada.',
      endCameraTextTopKayak: 'Aparecem todos os itens e a porta trancada? (3/3)',
      cameraConfirmationTextKayak: 'Confira se aparecem o casco inteiro e os acessórios.',
      cameraConfirmationTextNoke: 'A trava fechada aparece?',
      cameraConfirmationTextBike: 'A foto mostra a bicicleta inteira e a trava fechada?',
      cameraConstraintText:
        'Esta foto será guardada como prova de que o(a) {{itemName}} foi devolvido(a) em bom estado.',
      sheetHeaderKayak:
        'Feche bem a porta do armário. Fotografe todos os itens e a porta trancada.',
      sheetDescriptionKayak:
        'Esta foto será guardada como prova de que o armário está trancado e o caiaque foi devolvido em bom estado.',
      sheetHeaderBike: 'Fotografe a bicicleta inteira e a trava fechada',
      sheetDescriptionBike:
        'Esta foto será guardada como prova de que a bicicleta foi devolvida em bom estado.',
      sheetHeaderScooter: 'Fotografe o patinete inteiro e a trava fechada',
      sheetDescriptionScooter:
        'Esta foto será guardada como prova de que o patinete foi devolvido em bom estado.',
      sheetHeaderLawngame: 'Feche bem a porta. Fotografe todos os itens e a porta trancada.',
      sheetDescriptionLawngame:
        'Esta foto será guardada como prova de que todos os itens foram devolvidos em bom estado.',
      sheetHeaderDefault: 'Fotografe o item alugado e a trava fechada',
      sheetDescriptionDefault:
        'Esta foto será guardada como prova de que o item foi devolvido em bom estado.',
      sheetHeaderKayakDamage: 'Vire o caiaque e fotografe o casco inteiro e os acessórios',
      sheetDescriptionKayakDamage:
        'Esta foto será guardada como prova do estado do casco. Você pode informar danos na próxima tela.',
      sheetHeaderBikeDamage: 'Fotografe a bicicleta inteira para a verificação de danos',
      sheetDescriptionBikeDamage:
        'Esta foto será guardada como prova do estado da bicicleta. Você pode informar danos na próxima tela.',
      sheetHeaderScooterDamage: 'Fotografe o patinete inteiro para a verificação de danos',
      sheetDescriptionScooterDamage:
        'Esta foto será guardada como prova do estado do patinete. Você pode informar danos na próxima tela.',
      sheetHeaderLawngameDamage: 'Fotografe todos os itens para a verificação de danos',
      sheetDescriptionLawngameDamage:
        'Esta foto será guardada como prova do estado dos itens. Você pode informar danos na próxima tela.',
      sheetHeaderDefaultDamage: 'Fotografe o item alugado para a verificação de danos',
      sheetDescriptionDefaultDamage:
        'Esta foto será guardada como prova do estado do item. Você pode informar danos na próxima tela.',
    },
    voucher: {
      applied: '{{code}} aplicado',
      title: 'Adicionar voucher',
    },
    buttons: {
      openDoor: 'Abrir porta',
      ringLockIsLocked: 'Trava de anel fechada',
      doorIsLocked: 'Porta trancada',
      allItemsReturned: 'Tudo devolvido',
      openLocker: 'Abrir armário',
    },
  },
  toast: {
    error: {
      ending: 'Erro ao encerrar o aluguel',
      applyingVoucher: 'Erro ao aplicar o voucher',
      unlocking: 'Não foi possível destravar o equipamento',
      uploadingPhoto: 'Erro ao enviar a foto',
    },
    success: {
      voucherApplied: 'Voucher aplicado',
      voucherAppliedDesc: 'Seu voucher foi aplicado com sucesso',
      unlocked: 'Equipamento destravado',
      rentalEnded: 'Aluguel encerrado',
    },
  },
  errors: {
    bluetoothPermissionDenied: 'Permissão de Bluetooth negada',
    unableToCommunicate:
      'Não foi possível se comunicar com {{hardwareProduct}}. Chegue mais perto e tente novamente.',
    userDidNotCloseLock: 'Parece que a trava não foi bem fechada. Tente novamente.',
  },
};
