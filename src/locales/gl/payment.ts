/*
 * Maps payment failure reasons to Galician messages a customer can act on. The decline branch is
 * keyed by snake_case reason codes, so a code can serve directly as the lookup key, and the chosen
 * sentence then has the card's last digits inserted. Several codes deliberately resolve to
 * identical wording, which means the text shown does not identify the exact code behind it. Two
 * broad messages accompany the specific ones: default, which mentions no card, and generic, which
 * does. The object is plain data typed by the shared schema, with no selection or fallback logic
 * of its own.
 */
import type { Translation } from '../schema';

/**
 * Every decline message except default needs last4, so default is the one that reads properly when
 * no card digits are known. Pass last4 as a string: "0042" gives "A tarxeta rematada en 0042
 * caducou." for expired_card, while a number would lose the zeros. Keep the codes as they are,
 * since translating or restyling one would break its lookup. call_issuer, do_not_honor and
 * do_not_try_again share the "unknown reason" text, and fraudulent speaks only of security
 * reasons. Most messages ask for the card to be updated or another added; reenter_transaction and
 * try_again_later instead invite another attempt or a different card.
 */
export const payment: Translation['payment'] = {
  declined: 'Pagamento rexeitado',
  decline: {
    default: 'Non se puido procesar o pagamento. Proba con outro método de pagamento.',
    card_declined: 'A tarxeta rematada en {{last4}} foi rexeitada.',
    authentication_required:
      'A tarxeta rematada en {{last4}} pide autenticación, como 3D Secure. Actualízaa ou engade outra para continuar.',
    approve_with_id:
      'A tarxeta rematada en {{last4}} non se puido autorizar. Actualízaa ou engade outra para continuar.',
    call_issuer:
      'A tarxeta rematada en {{last4}} foi rexeitada por un motivo descoñecido. Actualízaa ou engade outra para continuar.',
    card_not_supported:
      'A tarxeta rematada en {{last4}} non admite este tipo de compra. Actualízaa ou engade outra para continuar.',
    card_velocity_exceeded:
      'A tarxeta rematada en {{last4}} superou o límite permitido. Actualízaa ou engade outra para continuar.',
    currency_not_supported:
      'A tarxeta rematada en {{last4}} non admite esta moeda. Actualízaa ou engade outra para continuar.',
    do_not_honor:
      'A tarxeta rematada en {{last4}} foi rexeitada por un motivo descoñecido. Actualízaa ou engade outra para continuar.',
    do_not_try_again:
      'A tarxeta rematada en {{last4}} foi rexeitada por un motivo descoñecido. Actualízaa ou engade outra para continuar.',
    duplicate_transaction:
      'A tarxeta rematada en {{last4}} usouse hai pouco nunha transacción idéntica. Actualízaa ou engade outra para continuar.',
    expired_card:
      'A tarxeta rematada en {{last4}} caducou. Actualízaa ou engade outra para continuar.',
    fraudulent:
      'A tarxeta rematada en {{last4}} foi rexeitada por motivos de seguridade. Actualízaa ou engade outra para continuar.',
    generic_decline:
      'A tarxeta rematada en {{last4}} foi rexeitada. Actualízaa ou engade outra para continuar.',
    incorrect_address:
      'A tarxeta rematada en {{last4}} ten un enderezo de facturación incorrecto. Actualízaa ou engade outra para continuar.',
    incorrect_cvc:
      'A tarxeta rematada en {{last4}} ten un CVC incorrecto. Actualízaa ou engade outra para continuar.',
    incorrect_number:
      'A tarxeta rematada en {{last4}} ten un número incorrecto. Actualízaa ou engade outra para continuar.',
    incorrect_pin:
      'A tarxeta rematada en {{last4}} ten un PIN incorrecto. Actualízaa ou engade outra para continuar.',
    incorrect_zip:
      'A tarxeta rematada en {{last4}} ten un código postal incorrecto. Actualízaa ou engade outra para continuar.',
    insufficient_funds:
      'A tarxeta rematada en {{last4}} non ten fondos abondo. Actualízaa ou engade outra para continuar.',
    invalid_account:
      'A tarxeta rematada en {{last4}} non é válida. Actualízaa ou engade outra para continuar.',
    invalid_amount:
      'A tarxeta rematada en {{last4}} recibiu un importe non válido. Actualízaa ou engade outra para continuar.',
    invalid_cvc:
      'A tarxeta rematada en {{last4}} ten un CVC incorrecto. Actualízaa ou engade outra para continuar.',
    invalid_expiry_month:
      'A tarxeta rematada en {{last4}} ten un mes de caducidade non válido. Actualízaa ou engade outra para continuar.',
    invalid_expiry_year:
      'A tarxeta rematada en {{last4}} ten un ano de caducidade non válido. Actualízaa ou engade outra para continuar.',
    invalid_number:
      'A tarxeta rematada en {{last4}} ten un número incorrecto. Actualízaa ou engade outra para continuar.',
    invalid_pin:
      'A tarxeta rematada en {{last4}} ten un PIN incorrecto. Actualízaa ou engade outra para continuar.',
    issuer_not_available:
      'A tarxeta rematada en {{last4}} non se puido verificar porque o emisor non responde. Actualízaa ou engade outra para continuar.',
    new_account_information_available:
      'A tarxeta rematada en {{last4}} non é válida. Actualízaa ou engade outra para continuar.',
    no_action_taken:
      'A tarxeta rematada en {{last4}} non se puido procesar. Actualízaa ou engade outra para continuar.',
    not_permitted:
      'A tarxeta rematada en {{last4}} non está permitida. Actualízaa ou engade outra para continuar.',
    offline_pin_required:
      'A tarxeta rematada en {{last4}} pide un PIN. Actualízaa ou engade outra para continuar.',
    online_or_offline_pin_required:
      'A tarxeta rematada en {{last4}} pide un PIN. Actualízaa ou engade outra para continuar.',
    pickup_card:
      'A tarxeta rematada en {{last4}} foi rexeitada. Actualízaa ou engade outra para continuar.',
    pin_try_exceeded:
      'A tarxeta rematada en {{last4}} superou o máximo de intentos de PIN. Actualízaa ou engade outra para continuar.',
    processing_error:
      'A tarxeta rematada en {{last4}} non se puido procesar por un erro do sistema. Actualízaa ou engade outra para continuar.',
    reenter_transaction:
      'A tarxeta rematada en {{last4}} non se puido procesar. Téntao de novo ou usa outra tarxeta.',
    restricted_card:
      'A tarxeta rematada en {{last4}} ten restricións e non se pode usar. Actualízaa ou engade outra para continuar.',
    revocation_of_all_authorizations:
      'A tarxeta rematada en {{last4}} non se pode usar porque se revogou a autorización. Actualízaa ou engade outra para continuar.',
    revocation_of_authorization:
      'A tarxeta rematada en {{last4}} non se pode usar por un problema de autorización. Actualízaa ou engade outra para continuar.',
    security_violation:
      'A tarxeta rematada en {{last4}} bloqueouse por un problema de seguridade. Actualízaa ou engade outra para continuar.',
    service_not_allowed:
      'A tarxeta rematada en {{last4}} non está permitida para este servizo. Actualízaa ou engade outra para continuar.',
    stop_payment_order:
      'A tarxeta rematada en {{last4}} ten unha orde de detención de pagamentos. Actualízaa ou engade outra para continuar.',
    transaction_not_allowed:
      'A tarxeta rematada en {{last4}} foi rexeitada. Actualízaa ou engade outra para continuar.',
    try_again_later:
      'A tarxeta rematada en {{last4}} non se puido procesar. Téntao máis tarde ou usa outra tarxeta.',
    withdrawal_count_limit_exceeded:
      'A tarxeta rematada en {{last4}} superou o seu límite. Actualízaa ou engade outra para continuar.',
    generic:
      'A tarxeta rematada en {{last4}} foi rexeitada. Actualízaa ou engade outra para continuar.',
  },
};
