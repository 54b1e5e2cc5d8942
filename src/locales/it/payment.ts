/*
 * Supplies the Italian messages shown when a payment fails, mainly a table that turns a decline
 * code into a sentence the customer can act on. The code received from the payment side serves as
 * the key under decline, and the sentence found there takes the card's last four digits through
 * the last4 placeholder. A separate short text, declined, names the failure in general. The table
 * holds no lookup or fallback logic: reading it directly with a code it does not list gives
 * undefined, so choosing default or generic in that case is up to the reader of the table.
 */
import type { Translation } from '../schema';

/**
 * The snake_case keys must stay exactly as the incoming codes are spelled, since they are matched,
 * not displayed. With last4 set to "0042", expired_card begins "La tua carta che termina con 0042
 * è scaduta"; pass the digits as a string, because the number 42 would lose the zeros. Only
 * default leaves out last4, which makes it the entry that still reads properly when no card digits
 * are known. Several codes share one sentence on purpose of lookup, for example incorrect_cvc and
 * invalid_cvc, so a wording change to one should be carried to its twin. The text for fraudulent
 * mentions security reasons only, not suspected fraud.
 */
export const payment: Translation['payment'] = {
  declined: 'Pagamento rifiutato',
  decline: {
    default:
      'Non è stato possibile elaborare il pagamento. Prova con un altro metodo di pagamento.',
    card_declined: 'La tua carta che termina con {{last4}} è stata rifiutata.',
    authentication_required:
      "La tua carta che termina con {{last4}} richiede un'autenticazione come 3D Secure. Aggiornala o aggiungine un'altra per continuare.",
    approve_with_id:
      "La tua carta che termina con {{last4}} non è stata autorizzata. Aggiornala o aggiungine un'altra per continuare.",
    call_issuer:
      "La tua carta che termina con {{last4}} è stata rifiutata per un motivo sconosciuto. Aggiornala o aggiungine un'altra per continuare.",
    card_not_supported:
      "La tua carta che termina con {{last4}} non supporta questo tipo di acquisto. Aggiornala o aggiungine un'altra per continuare.",
    card_velocity_exceeded:
      "La tua carta che termina con {{last4}} ha superato il limite consentito. Aggiornala o aggiungine un'altra per continuare.",
    currency_not_supported:
      "La tua carta che termina con {{last4}} non supporta la valuta indicata. Aggiornala o aggiungine un'altra per continuare.",
    do_not_honor:
      "La tua carta che termina con {{last4}} è stata rifiutata per un motivo sconosciuto. Aggiornala o aggiungine un'altra per continuare.",
    do_not_try_again:
      "La tua carta che termina con {{last4}} è stata rifiutata per un motivo sconosciuto. Aggiornala o aggiungine un'altra per continuare.",
    duplicate_transaction:
      "La tua carta che termina con {{last4}} risulta già usata per una transazione identica. Aggiornala o aggiungine un'altra per continuare.",
    expired_card:
      "La tua carta che termina con {{last4}} è scaduta. Aggiornala o aggiungine un'altra per continuare.",
    fraudulent:
      "La tua carta che termina con {{last4}} è stata rifiutata per motivi di sicurezza. Aggiornala o aggiungine un'altra per continuare.",
    generic_decline:
      "La tua carta che termina con {{last4}} è stata rifiutata. Aggiornala o aggiungine un'altra per continuare.",
    incorrect_address:
      "La tua carta che termina con {{last4}} ha un indirizzo di fatturazione errato. Aggiornala o aggiungine un'altra per continuare.",
    incorrect_cvc:
      "La tua carta che termina con {{last4}} ha un CVC errato. Aggiornala o aggiungine un'altra per continuare.",
    incorrect_number:
      "La tua carta che termina con {{last4}} ha un numero errato. Aggiornala o aggiungine un'altra per continuare.",
    incorrect_pin:
      "La tua carta che termina con {{last4}} ha un PIN errato. Aggiornala o aggiungine un'altra per continuare.",
    incorrect_zip:
      "La tua carta che termina con {{last4}} ha un CAP errato. Aggiornala o aggiungine un'altra per continuare.",
    insufficient_funds:
      "La tua carta che termina con {{last4}} non ha fondi sufficienti. Aggiornala o aggiungine un'altra per continuare.",
    invalid_account:
      "La tua carta che termina con {{last4}} non è valida. Aggiornala o aggiungine un'altra per continuare.",
    invalid_amount:
      "La tua carta che termina con {{last4}} non accetta l'importo di questo pagamento. Aggiornala o aggiungine un'altra per continuare.",
    invalid_cvc:
      "La tua carta che termina con {{last4}} ha un CVC errato. Aggiornala o aggiungine un'altra per continuare.",
    invalid_expiry_month:
      "La tua carta che termina con {{last4}} ha un mese di scadenza non valido. Aggiornala o aggiungine un'altra per continuare.",
    invalid_expiry_year:
      "La tua carta che termina con {{last4}} ha un anno di scadenza non valido. Aggiornala o aggiungine un'altra per continuare.",
    invalid_number:
      "La tua carta che termina con {{last4}} ha un numero errato. Aggiornala o aggiungine un'altra per continuare.",
    invalid_pin:
      "La tua carta che termina con {{last4}} ha un PIN errato. Aggiornala o aggiungine un'altra per continuare.",
    issuer_not_available:
      "Non è stato possibile contattare la banca della tua carta che termina con {{last4}}. Aggiornala o aggiungine un'altra per continuare.",
    new_account_information_available:
      "La tua carta che termina con {{last4}} non è valida. Aggiornala o aggiungine un'altra per continuare.",
    no_action_taken:
      "Il pagamento con la tua carta che termina con {{last4}} non è riuscito. Aggiornala o aggiungine un'altra per continuare.",
    not_permitted:
      "La tua carta che termina con {{last4}} non è consentita. Aggiornala o aggiungine un'altra per continuare.",
    offline_pin_required:
      "La tua carta che termina con {{last4}} richiede un PIN. Aggiornala o aggiungine un'altra per continuare.",
    online_or_offline_pin_required:
      "La tua carta che termina con {{last4}} richiede un PIN. Aggiornala o aggiungine un'altra per continuare.",
    pickup_card:
      "La tua carta che termina con {{last4}} è stata rifiutata. Aggiornala o aggiungine un'altra per continuare.",
    pin_try_exceeded:
      "La tua carta che termina con {{last4}} ha superato il numero massimo di tentativi del PIN. Aggiornala o aggiungine un'altra per continuare.",
    processing_error:
      "Il pagamento con la tua carta che termina con {{last4}} non è riuscito per un errore di sistema. Aggiornala o aggiungine un'altra per continuare.",
    reenter_transaction:
      "Il pagamento con la tua carta che termina con {{last4}} non è riuscito. Riprova o usa un'altra carta.",
    restricted_card:
      "La tua carta che termina con {{last4}} ha delle restrizioni e non può essere usata. Aggiornala o aggiungine un'altra per continuare.",
    revocation_of_all_authorizations:
      "La tua carta che termina con {{last4}} non può essere usata perché l'autorizzazione è stata revocata. Aggiornala o aggiungine un'altra per continuare.",
    revocation_of_authorization:
      "La tua carta che termina con {{last4}} non può essere usata per un problema di autorizzazione. Aggiornala o aggiungine un'altra per continuare.",
    security_violation:
      "La tua carta che termina con {{last4}} è stata bloccata per un problema di sicurezza. Aggiornala o aggiungine un'altra per continuare.",
    service_not_allowed:
      "La tua carta che termina con {{last4}} non è ammessa per questo servizio. Aggiornala o aggiungine un'altra per continuare.",
    stop_payment_order:
      "La tua carta che termina con {{last4}} ha un ordine di blocco dei pagamenti. Aggiornala o aggiungine un'altra per continuare.",
    transaction_not_allowed:
      "La tua carta che termina con {{last4}} è stata rifiutata. Aggiornala o aggiungine un'altra per continuare.",
    try_again_later:
      "Il pagamento con la tua carta che termina con {{last4}} non è riuscito. Riprova più tardi o usa un'altra carta.",
    withdrawal_count_limit_exceeded:
      "La tua carta che termina con {{last4}} ha superato il suo limite. Aggiornala o aggiungine un'altra per continuare.",
    generic:
      "La tua carta che termina con {{last4}} è stata rifiutata. Aggiornala o aggiungine un'altra per continuare.",
  },
};
