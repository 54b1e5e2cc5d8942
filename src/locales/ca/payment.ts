/*
 * Supplies the Catalan wording for a refused payment: a short heading, and a set of messages
 * looked up by decline code. It is pure data, with no function to run and no state, so whoever
 * displays a message must pick the key and fill in the card digits. The messages form one flat
 * level under a single object, which lets a code received as a string serve directly as the
 * property name. The import is type-only and erased on compilation, so the schema is used for
 * checking and adds nothing at run time.
 */
import type { Translation } from '../schema';

/**
 * `declined` is the heading string, while `decline` is the map of messages; the names differ by
 * one letter. Every message except `default` contains {{last4}}, so with 4242 `expired_card`
 * begins "La targeta acabada en 4242 ha caducat". `default` mentions no card and therefore reads
 * properly without digits. Several codes deliberately read alike: `call_issuer`, `do_not_honor`
 * and `do_not_try_again` all report an unknown reason, and `pickup_card` gives just the plain
 * refusal of `generic_decline`. `reenter_transaction` and `try_again_later` suggest retrying,
 * where most others ask for the card to be updated or replaced. Keep placeholders and code keys
 * untranslated.
 */
export const payment: Translation['payment'] = {
  declined: 'Pagament rebutjat',
  decline: {
    default: "No s'ha pogut processar el pagament. Prova un altre mètode de pagament.",
    card_declined: "La targeta acabada en {{last4}} s'ha rebutjat.",
    authentication_required:
      'La targeta acabada en {{last4}} demana autenticació, com ara 3D Secure. Actualitza-la o afegeix-ne una altra per continuar.',
    approve_with_id:
      "La targeta acabada en {{last4}} no s'ha pogut autoritzar. Actualitza-la o afegeix-ne una altra per continuar.",
    call_issuer:
      "La targeta acabada en {{last4}} s'ha rebutjat per un motiu desconegut. Actualitza-la o afegeix-ne una altra per continuar.",
    card_not_supported:
      'La targeta acabada en {{last4}} no admet aquest tipus de compra. Actualitza-la o afegeix-ne una altra per continuar.',
    card_velocity_exceeded:
      'La targeta acabada en {{last4}} ha superat el límit permès. Actualitza-la o afegeix-ne una altra per continuar.',
    currency_not_supported:
      'La targeta acabada en {{last4}} no admet aquesta moneda. Actualitza-la o afegeix-ne una altra per continuar.',
    do_not_honor:
      "La targeta acabada en {{last4}} s'ha rebutjat per un motiu desconegut. Actualitza-la o afegeix-ne una altra per continuar.",
    do_not_try_again:
      "La targeta acabada en {{last4}} s'ha rebutjat per un motiu desconegut. Actualitza-la o afegeix-ne una altra per continuar.",
    duplicate_transaction:
      "La targeta acabada en {{last4}} s'ha fet servir fa poc per a una transacció idèntica. Actualitza-la o afegeix-ne una altra per continuar.",
    expired_card:
      'La targeta acabada en {{last4}} ha caducat. Actualitza-la o afegeix-ne una altra per continuar.',
    fraudulent:
      "La targeta acabada en {{last4}} s'ha rebutjat per motius de seguretat. Actualitza-la o afegeix-ne una altra per continuar.",
    generic_decline:
      "La targeta acabada en {{last4}} s'ha rebutjat. Actualitza-la o afegeix-ne una altra per continuar.",
    incorrect_address:
      'La targeta acabada en {{last4}} té una adreça de facturació incorrecta. Actualitza-la o afegeix-ne una altra per continuar.',
    incorrect_cvc:
      'La targeta acabada en {{last4}} té un CVC incorrecte. Actualitza-la o afegeix-ne una altra per continuar.',
    incorrect_number:
      'La targeta acabada en {{last4}} té un número incorrecte. Actualitza-la o afegeix-ne una altra per continuar.',
    incorrect_pin:
      'La targeta acabada en {{last4}} té un PIN incorrecte. Actualitza-la o afegeix-ne una altra per continuar.',
    incorrect_zip:
      'La targeta acabada en {{last4}} té un codi postal incorrecte. Actualitza-la o afegeix-ne una altra per continuar.',
    insufficient_funds:
      'La targeta acabada en {{last4}} no té prou fons. Actualitza-la o afegeix-ne una altra per continuar.',
    invalid_account:
      'La targeta acabada en {{last4}} no és vàlida. Actualitza-la o afegeix-ne una altra per continuar.',
    invalid_amount:
      'La targeta acabada en {{last4}} ha rebut un import no vàlid. Actualitza-la o afegeix-ne una altra per continuar.',
    invalid_cvc:
      'La targeta acabada en {{last4}} té un CVC incorrecte. Actualitza-la o afegeix-ne una altra per continuar.',
    invalid_expiry_month:
      'La targeta acabada en {{last4}} té un mes de caducitat no vàlid. Actualitza-la o afegeix-ne una altra per continuar.',
    invalid_expiry_year:
      'La targeta acabada en {{last4}} té un any de caducitat no vàlid. Actualitza-la o afegeix-ne una altra per continuar.',
    invalid_number:
      'La targeta acabada en {{last4}} té un número incorrecte. Actualitza-la o afegeix-ne una altra per continuar.',
    invalid_pin:
      'La targeta acabada en {{last4}} té un PIN incorrecte. Actualitza-la o afegeix-ne una altra per continuar.',
    issuer_not_available:
      "La targeta acabada en {{last4}} no s'ha pogut verificar perquè l'emissor no respon. Actualitza-la o afegeix-ne una altra per continuar.",
    new_account_information_available:
      'La targeta acabada en {{last4}} no és vàlida. Actualitza-la o afegeix-ne una altra per continuar.',
    no_action_taken:
      "La targeta acabada en {{last4}} no s'ha pogut processar. Actualitza-la o afegeix-ne una altra per continuar.",
    not_permitted:
      'La targeta acabada en {{last4}} no està permesa. Actualitza-la o afegeix-ne una altra per continuar.',
    offline_pin_required:
      'La targeta acabada en {{last4}} demana un PIN. Actualitza-la o afegeix-ne una altra per continuar.',
    online_or_offline_pin_required:
      'La targeta acabada en {{last4}} demana un PIN. Actualitza-la o afegeix-ne una altra per continuar.',
    pickup_card:
      "La targeta acabada en {{last4}} s'ha rebutjat. Actualitza-la o afegeix-ne una altra per continuar.",
    pin_try_exceeded:
      "La targeta acabada en {{last4}} ha superat el màxim d'intents de PIN. Actualitza-la o afegeix-ne una altra per continuar.",
    processing_error:
      "La targeta acabada en {{last4}} no s'ha pogut processar per un error del sistema. Actualitza-la o afegeix-ne una altra per continuar.",
    reenter_transaction:
      "La targeta acabada en {{last4}} no s'ha pogut processar. Torna-ho a provar o fes servir una altra targeta.",
    restricted_card:
      'La targeta acabada en {{last4}} té restriccions i no es pot fer servir. Actualitza-la o afegeix-ne una altra per continuar.',
    revocation_of_all_authorizations:
      "La targeta acabada en {{last4}} no es pot fer servir perquè se n'ha revocat l'autorització. Actualitza-la o afegeix-ne una altra per continuar.",
    revocation_of_authorization:
      "La targeta acabada en {{last4}} no es pot fer servir per un problema d'autorització. Actualitza-la o afegeix-ne una altra per continuar.",
    security_violation:
      "La targeta acabada en {{last4}} s'ha bloquejat per un problema de seguretat. Actualitza-la o afegeix-ne una altra per continuar.",
    service_not_allowed:
      'La targeta acabada en {{last4}} no està permesa per a aquest servei. Actualitza-la o afegeix-ne una altra per continuar.',
    stop_payment_order:
      "La targeta acabada en {{last4}} té una ordre d'aturada de pagaments. Actualitza-la o afegeix-ne una altra per continuar.",
    transaction_not_allowed:
      "La targeta acabada en {{last4}} s'ha rebutjat. Actualitza-la o afegeix-ne una altra per continuar.",
    try_again_later:
      "La targeta acabada en {{last4}} no s'ha pogut processar. Torna-ho a provar més tard o fes servir una altra targeta.",
    withdrawal_count_limit_exceeded:
      'La targeta acabada en {{last4}} ha superat el seu límit. Actualitza-la o afegeix-ne una altra per continuar.',
    generic:
      "La targeta acabada en {{last4}} s'ha rebutjat. Actualitza-la o afegeix-ne una altra per continuar.",
  },
};
