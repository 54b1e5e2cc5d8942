/*
 * Supplies the Portuguese messages shown when a card payment fails. declined is the short heading,
 * and decline maps a reason, written as a snake_case key such as expired_card, to a sentence
 * explaining it and usually advising the user to update the card or add another. The reason
 * therefore picks the sentence, and {{last4}} tells the user which card is meant: with 4242,
 * card_declined reads "Seu cartão com final 4242 foi recusado." The default entry has no
 * placeholder, so it can be shown even when neither the reason nor the card digits are known.
 */
import type { Translation } from '../schema';

/**
 * Every entry in decline except default needs last4, so a caller without the digits should use
 * default, not generic. Several reasons deliberately read alike and must be reworded together:
 * call_issuer, do_not_honor and do_not_try_again all say the cause is unknown, while
 * generic_decline, pickup_card, transaction_not_allowed and generic give a bare refusal. The
 * incorrect_ and invalid_ variants for cvc, number and pin also share their sentences, yet each
 * key stays because lookup depends on the exact reason. reenter_transaction and try_again_later
 * differ in inviting another attempt with the same card. incorrect_zip says CEP, the Brazilian
 * postal code.
 */
export const payment: Translation['payment'] = {
  declined: 'Pagamento recusado',
  decline: {
    default: 'Não foi possível processar seu pagamento. Tente outra forma de pagamento.',
    card_declined: 'Seu cartão com final {{last4}} foi recusado.',
    authentication_required:
      'Seu cartão com final {{last4}} exige autenticação, como 3D Secure. Atualize-o ou adicione outro para continuar.',
    approve_with_id:
      'Seu cartão com final {{last4}} não pôde ser autorizado. Atualize-o ou adicione outro para continuar.',
    call_issuer:
      'Seu cartão com final {{last4}} foi recusado por um motivo desconhecido. Atualize-o ou adicione outro para continuar.',
    card_not_supported:
      'Seu cartão com final {{last4}} não aceita este tipo de compra. Atualize-o ou adicione outro para continuar.',
    card_velocity_exceeded:
      'Seu cartão com final {{last4}} excedeu o limite permitido. Atualize-o ou adicione outro para continuar.',
    currency_not_supported:
      'Seu cartão com final {{last4}} não aceita a moeda indicada. Atualize-o ou adicione outro para continuar.',
    do_not_honor:
      'Seu cartão com final {{last4}} foi recusado por um motivo desconhecido. Atualize-o ou adicione outro para continuar.',
    do_not_try_again:
      'Seu cartão com final {{last4}} foi recusado por um motivo desconhecido. Atualize-o ou adicione outro para continuar.',
    duplicate_transaction:
      'Seu cartão com final {{last4}} já foi usado há pouco em uma transação idêntica. Atualize-o ou adicione outro para continuar.',
    expired_card:
      'Seu cartão com final {{last4}} venceu. Atualize-o ou adicione outro para continuar.',
    fraudulent:
      'Seu cartão com final {{last4}} foi recusado por motivos de segurança. Atualize-o ou adicione outro para continuar.',
    generic_decline:
      'Seu cartão com final {{last4}} foi recusado. Atualize-o ou adicione outro para continuar.',
    incorrect_address:
      'Seu cartão com final {{last4}} tem um endereço de cobrança incorreto. Atualize-o ou adicione outro para continuar.',
    incorrect_cvc:
      'Seu cartão com final {{last4}} tem um CVC incorreto. Atualize-o ou adicione outro para continuar.',
    incorrect_number:
      'Seu cartão com final {{last4}} tem um número incorreto. Atualize-o ou adicione outro para continuar.',
    incorrect_pin:
      'Seu cartão com final {{last4}} tem um PIN incorreto. Atualize-o ou adicione outro para continuar.',
    incorrect_zip:
      'Seu cartão com final {{last4}} tem um CEP incorreto. Atualize-o ou adicione outro para continuar.',
    insufficient_funds:
      'Seu cartão com final {{last4}} não tem saldo suficiente. Atualize-o ou adicione outro para continuar.',
    invalid_account:
      'Seu cartão com final {{last4}} é inválido. Atualize-o ou adicione outro para continuar.',
    invalid_amount:
      'Seu cartão com final {{last4}} não aceita o valor deste pagamento. Atualize-o ou adicione outro para continuar.',
    invalid_cvc:
      'Seu cartão com final {{last4}} tem um CVC incorreto. Atualize-o ou adicione outro para continuar.',
    invalid_expiry_month:
      'Seu cartão com final {{last4}} tem um mês de validade inválido. Atualize-o ou adicione outro para continuar.',
    invalid_expiry_year:
      'Seu cartão com final {{last4}} tem um ano de validade inválido. Atualize-o ou adicione outro para continuar.',
    invalid_number:
      'Seu cartão com final {{last4}} tem um número incorreto. Atualize-o ou adicione outro para continuar.',
    invalid_pin:
      'Seu cartão com final {{last4}} tem um PIN incorreto. Atualize-o ou adicione outro para continuar.',
    issuer_not_available:
      'Não foi possível contatar o emissor do seu cartão com final {{last4}}. Atualize-o ou adicione outro para continuar.',
    new_account_information_available:
      'Seu cartão com final {{last4}} é inválido. Atualize-o ou adicione outro para continuar.',
    no_action_taken:
      'Seu cartão com final {{last4}} não pôde ser processado. Atualize-o ou adicione outro para continuar.',
    not_permitted:
      'Seu cartão com final {{last4}} não é permitido. Atualize-o ou adicione outro para continuar.',
    offline_pin_required:
      'Seu cartão com final {{last4}} exige um PIN. Atualize-o ou adicione outro para continuar.',
    online_or_offline_pin_required:
      'Seu cartão com final {{last4}} exige um PIN. Atualize-o ou adicione outro para continuar.',
    pickup_card:
      'Seu cartão com final {{last4}} foi recusado. Atualize-o ou adicione outro para continuar.',
    pin_try_exceeded:
      'Seu cartão com final {{last4}} excedeu o número máximo de tentativas de PIN. Atualize-o ou adicione outro para continuar.',
    processing_error:
      'Seu cartão com final {{last4}} não pôde ser processado devido a um erro do sistema. Atualize-o ou adicione outro para continuar.',
    reenter_transaction:
      'Seu cartão com final {{last4}} não pôde ser processado. Tente novamente ou use outro cartão.',
    restricted_card:
      'Seu cartão com final {{last4}} tem restrições e não pode ser usado. Atualize-o ou adicione outro para continuar.',
    revocation_of_all_authorizations:
      'Seu cartão com final {{last4}} não pôde ser usado porque a autorização foi revogada. Atualize-o ou adicione outro para continuar.',
    revocation_of_authorization:
      'Seu cartão com final {{last4}} não pôde ser usado devido a um problema de autorização. Atualize-o ou adicione outro para continuar.',
    security_violation:
      'Seu cartão com final {{last4}} foi bloqueado devido a um problema de segurança. Atualize-o ou adicione outro para continuar.',
    service_not_allowed:
      'Seu cartão com final {{last4}} não é aceito neste serviço. Atualize-o ou adicione outro para continuar.',
    stop_payment_order:
      'Seu cartão com final {{last4}} tem uma ordem de suspensão de pagamentos. Atualize-o ou adicione outro para continuar.',
    transaction_not_allowed:
      'Seu cartão com final {{last4}} foi recusado. Atualize-o ou adicione outro para continuar.',
    try_again_later:
      'Seu cartão com final {{last4}} não pôde ser processado. Tente novamente mais tarde ou use outro cartão.',
    withdrawal_count_limit_exceeded:
      'Seu cartão com final {{last4}} excedeu o limite. Atualize-o ou adicione outro para continuar.',
    generic:
      'Seu cartão com final {{last4}} foi recusado. Atualize-o ou adicione outro para continuar.',
  },
};
