import type { Translation } from '../schema';

export const payment: Translation['payment'] = {
  declined: 'Pago rechazado',
  decline: {
    default: 'No se ha podido procesar tu pago. Prueba con otro método de pago.',
    card_declined: 'Tu tarjeta terminada en {{last4}} ha sido rechazada.',
    authentication_required:
      'Tu tarjeta terminada en {{last4}} requiere autenticación, por ejemplo 3D Secure. Actualízala o añade otra para continuar.',
    approve_with_id:
      'Tu tarjeta terminada en {{last4}} no se ha podido autorizar. Actualízala o añade otra para continuar.',
    call_issuer:
      'Tu tarjeta terminada en {{last4}} ha sido rechazada por un motivo desconocido. Actualízala o añade otra para continuar.',
    card_not_supported:
      'Tu tarjeta terminada en {{last4}} no admite este tipo de compra. Actualízala o añade otra para continuar.',
    card_velocity_exceeded:
      'Tu tarjeta terminada en {{last4}} ha superado el límite permitido. Actualízala o añade otra para continuar.',
    currency_not_supported:
      'Tu tarjeta terminada en {{last4}} no admite la moneda indicada. Actualízala o añade otra para continuar.',
    do_not_honor:
      'Tu tarjeta terminada en {{last4}} ha sido rechazada por un motivo desconocido. Actualízala o añade otra para continuar.',
    do_not_try_again:
      'Tu tarjeta terminada en {{last4}} ha sido rechazada por un motivo desconocido. Actualízala o añade otra para continuar.',
    duplicate_transaction:
      'Tu tarjeta terminada en {{last4}} ya se ha usado hace poco para un pago idéntico. Actualízala o añade otra para continuar.',
    expired_card:
      'Tu tarjeta terminada en {{last4}} ha caducado. Actualízala o añade otra para continuar.',
    fraudulent:
      'Tu tarjeta terminada en {{last4}} ha sido rechazada por motivos de seguridad. Actualízala o añade otra para continuar.',
    generic_decline:
      'Tu tarjeta terminada en {{last4}} ha sido rechazada. Actualízala o añade otra para continuar.',
    incorrect_address:
      'Tu tarjeta terminada en {{last4}} tiene una dirección de facturación incorrecta. Actualízala o añade otra para continuar.',
    incorrect_cvc:
      'Tu tarjeta terminada en {{last4}} tiene un CVC incorrecto. Actualízala o añade otra para continuar.',
    incorrect_number:
      'Tu tarjeta terminada en {{last4}} tiene un número incorrecto. Actualízala o añade otra para continuar.',
    incorrect_pin:
      'Tu tarjeta terminada en {{last4}} tiene un PIN incorrecto. Actualízala o añade otra para continuar.',
    incorrect_zip:
      'Tu tarjeta terminada en {{last4}} tiene un código postal incorrecto. Actualízala o añade otra para continuar.',
    insufficient_funds:
      'Tu tarjeta terminada en {{last4}} no tiene fondos suficientes. Actualízala o añade otra para continuar.',
    invalid_account:
      'Tu tarjeta terminada en {{last4}} no es válida. Actualízala o añade otra para continuar.',
    invalid_amount:
      'Tu tarjeta terminada en {{last4}} no admite el importe de este pago. Actualízala o añade otra para continuar.',
    invalid_cvc:
      'Tu tarjeta terminada en {{last4}} tiene un CVC incorrecto. Actualízala o añade otra para continuar.',
    invalid_expiry_month:
      'Tu tarjeta terminada en {{last4}} tiene un mes de caducidad no válido. Actualízala o añade otra para continuar.',
    invalid_expiry_year:
      'Tu tarjeta terminada en {{last4}} tiene un año de caducidad no válido. Actualízala o añade otra para continuar.',
    invalid_number:
      'Tu tarjeta terminada en {{last4}} tiene un número incorrecto. Actualízala o añade otra para continuar.',
    invalid_pin:
      'Tu tarjeta terminada en {{last4}} tiene un PIN incorrecto. Actualízala o añade otra para continuar.',
    issuer_not_available:
      'Tu tarjeta terminada en {{last4}} no se ha podido comprobar con su emisor. Actualízala o añade otra para continuar.',
    new_account_information_available:
      'Tu tarjeta terminada en {{last4}} no es válida. Actualízala o añade otra para continuar.',
    no_action_taken:
      'Tu tarjeta terminada en {{last4}} no se ha podido procesar. Actualízala o añade otra para continuar.',
    not_permitted:
      'Tu tarjeta terminada en {{last4}} no está permitida. Actualízala o añade otra para continuar.',
    offline_pin_required:
      'Tu tarjeta terminada en {{last4}} requiere un PIN. Actualízala o añade otra para continuar.',
    online_or_offline_pin_required:
      'Tu tarjeta terminada en {{last4}} requiere un PIN. Actualízala o añade otra para continuar.',
    pickup_card:
      'Tu tarjeta terminada en {{last4}} ha sido rechazada. Actualízala o añade otra para continuar.',
    pin_try_exceeded:
      'Tu tarjeta terminada en {{last4}} ha superado el máximo de intentos de PIN. Actualízala o añade otra para continuar.',
    processing_error:
      'Tu tarjeta terminada en {{last4}} no se ha podido procesar por un error del sistema. Actualízala o añade otra para continuar.',
    reenter_transaction:
      'Tu tarjeta terminada en {{last4}} no se ha podido procesar. Inténtalo de nuevo o usa otra tarjeta.',
    restricted_card:
      'Tu tarjeta terminada en {{last4}} tiene restricciones y no se puede usar. Actualízala o añade otra para continuar.',
    revocation_of_all_authorizations:
      'Tu tarjeta terminada en {{last4}} no se ha podido usar porque se ha revocado la autorización. Actualízala o añade otra para continuar.',
    revocation_of_authorization:
      'Tu tarjeta terminada en {{last4}} no se ha podido usar por un problema de autorización. Actualízala o añade otra para continuar.',
    security_violation:
      'Tu tarjeta terminada en {{last4}} ha sido bloqueada por un problema de seguridad. Actualízala o añade otra para continuar.',
    service_not_allowed:
      'Tu tarjeta terminada en {{last4}} no está permitida para este servicio. Actualízala o añade otra para continuar.',
    stop_payment_order:
      'Tu tarjeta terminada en {{last4}} tiene una orden de suspensión de pago. Actualízala o añade otra para continuar.',
    transaction_not_allowed:
      'Tu tarjeta terminada en {{last4}} ha sido rechazada. Actualízala o añade otra para continuar.',
    try_again_later:
      'Tu tarjeta terminada en {{last4}} no se ha podido procesar. Inténtalo más tarde o usa otra tarjeta.',
    withdrawal_count_limit_exceeded:
      'Tu tarjeta terminada en {{last4}} ha superado su límite. Actualízala o añade otra para continuar.',
    generic:
      'Tu tarjeta terminada en {{last4}} ha sido rechazada. Actualízala o añade otra para continuar.',
  },
};
