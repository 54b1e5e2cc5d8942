/*
 * Maps reasons for a failed card payment to Swedish messages for the customer. The short declined
 * text states that the payment was refused, while the decline object holds one explanation per
 * reason code, looked up by key. Most messages name the card by its last digits, give the cause
 * and then advise updating the card or adding another. Two entries are not tied to a specific
 * cause: default speaks of the payment in general, and generic speaks of the card.
 */
import type { Translation } from '../schema';

/**
 * The snake_case keys under decline are lookup codes, so they stay exactly as written while the
 * text changes. Every entry except default contains {{last4}}, which makes default the one usable
 * when no card digits are known. Pass the digits as text: "0042" gives "slutar på 0042", whereas a
 * number would lose its zeros. Several codes share one wording deliberately kept vague to the
 * customer, for instance call_issuer, do_not_honor and do_not_try_again, so revise them together.
 * reenter_transaction and try_again_later replace the usual closing advice with a suggestion to
 * retry, and card_declined gives no advice at all.
 */
export const payment: Translation['payment'] = {
  declined: 'Betalningen nekades',
  decline: {
    default: 'Betalningen kunde inte genomföras. Prova en annan betalningsmetod.',
    card_declined: 'Ditt kort som slutar på {{last4}} har nekats.',
    authentication_required:
      'Ditt kort som slutar på {{last4}} kräver verifiering, till exempel 3D Secure. Uppdatera kortet eller lägg till ett annat för att fortsätta.',
    approve_with_id:
      'Ditt kort som slutar på {{last4}} kunde inte godkännas. Uppdatera kortet eller lägg till ett annat för att fortsätta.',
    call_issuer:
      'Ditt kort som slutar på {{last4}} nekades av okänd anledning. Uppdatera kortet eller lägg till ett annat för att fortsätta.',
    card_not_supported:
      'Ditt kort som slutar på {{last4}} kan inte användas för den här typen av köp. Uppdatera kortet eller lägg till ett annat för att fortsätta.',
    card_velocity_exceeded:
      'Ditt kort som slutar på {{last4}} har överskridit den tillåtna gränsen. Uppdatera kortet eller lägg till ett annat för att fortsätta.',
    currency_not_supported:
      'Ditt kort som slutar på {{last4}} stöder inte den angivna valutan. Uppdatera kortet eller lägg till ett annat för att fortsätta.',
    do_not_honor:
      'Ditt kort som slutar på {{last4}} nekades av okänd anledning. Uppdatera kortet eller lägg till ett annat för att fortsätta.',
    do_not_try_again:
      'Ditt kort som slutar på {{last4}} nekades av okänd anledning. Uppdatera kortet eller lägg till ett annat för att fortsätta.',
    duplicate_transaction:
      'Ditt kort som slutar på {{last4}} har nyss använts för ett identiskt köp. Uppdatera kortet eller lägg till ett annat för att fortsätta.',
    expired_card:
      'Ditt kort som slutar på {{last4}} har gått ut. Uppdatera kortet eller lägg till ett annat för att fortsätta.',
    fraudulent:
      'Ditt kort som slutar på {{last4}} nekades av säkerhetsskäl. Uppdatera kortet eller lägg till ett annat för att fortsätta.',
    generic_decline:
      'Ditt kort som slutar på {{last4}} nekades. Uppdatera kortet eller lägg till ett annat för att fortsätta.',
    incorrect_address:
      'Ditt kort som slutar på {{last4}} har en felaktig faktureringsadress. Uppdatera kortet eller lägg till ett annat för att fortsätta.',
    incorrect_cvc:
      'Ditt kort som slutar på {{last4}} har en felaktig CVC-kod. Uppdatera kortet eller lägg till ett annat för att fortsätta.',
    incorrect_number:
      'Ditt kort som slutar på {{last4}} har ett felaktigt kortnummer. Uppdatera kortet eller lägg till ett annat för att fortsätta.',
    incorrect_pin:
      'Ditt kort som slutar på {{last4}} har en felaktig PIN-kod. Uppdatera kortet eller lägg till ett annat för att fortsätta.',
    incorrect_zip:
      'Ditt kort som slutar på {{last4}} har ett felaktigt postnummer. Uppdatera kortet eller lägg till ett annat för att fortsätta.',
    insufficient_funds:
      'Det saknas pengar på ditt kort som slutar på {{last4}}. Uppdatera kortet eller lägg till ett annat för att fortsätta.',
    invalid_account:
      'Ditt kort som slutar på {{last4}} är ogiltigt. Uppdatera kortet eller lägg till ett annat för att fortsätta.',
    invalid_amount:
      'Ditt kort som slutar på {{last4}} godtar inte betalningens belopp. Uppdatera kortet eller lägg till ett annat för att fortsätta.',
    invalid_cvc:
      'Ditt kort som slutar på {{last4}} har en felaktig CVC-kod. Uppdatera kortet eller lägg till ett annat för att fortsätta.',
    invalid_expiry_month:
      'Ditt kort som slutar på {{last4}} har en ogiltig utgångsmånad. Uppdatera kortet eller lägg till ett annat för att fortsätta.',
    invalid_expiry_year:
      'Ditt kort som slutar på {{last4}} har ett ogiltigt utgångsår. Uppdatera kortet eller lägg till ett annat för att fortsätta.',
    invalid_number:
      'Ditt kort som slutar på {{last4}} har ett felaktigt kortnummer. Uppdatera kortet eller lägg till ett annat för att fortsätta.',
    invalid_pin:
      'Ditt kort som slutar på {{last4}} har en felaktig PIN-kod. Uppdatera kortet eller lägg till ett annat för att fortsätta.',
    issuer_not_available:
      'Det gick inte att nå utgivaren av ditt kort som slutar på {{last4}}. Uppdatera kortet eller lägg till ett annat för att fortsätta.',
    new_account_information_available:
      'Ditt kort som slutar på {{last4}} är ogiltigt. Uppdatera kortet eller lägg till ett annat för att fortsätta.',
    no_action_taken:
      'Betalningen med ditt kort som slutar på {{last4}} kunde inte genomföras. Uppdatera kortet eller lägg till ett annat för att fortsätta.',
    not_permitted:
      'Ditt kort som slutar på {{last4}} är inte tillåtet. Uppdatera kortet eller lägg till ett annat för att fortsätta.',
    offline_pin_required:
      'Ditt kort som slutar på {{last4}} kräver en PIN-kod. Uppdatera kortet eller lägg till ett annat för att fortsätta.',
    online_or_offline_pin_required:
      'Ditt kort som slutar på {{last4}} kräver en PIN-kod. Uppdatera kortet eller lägg till ett annat för att fortsätta.',
    pickup_card:
      'Ditt kort som slutar på {{last4}} nekades. Uppdatera kortet eller lägg till ett annat för att fortsätta.',
    pin_try_exceeded:
      'Fel PIN-kod har angetts för många gånger för ditt kort som slutar på {{last4}}. Uppdatera kortet eller lägg till ett annat för att fortsätta.',
    processing_error:
      'Betalningen med ditt kort som slutar på {{last4}} kunde inte genomföras på grund av ett systemfel. Uppdatera kortet eller lägg till ett annat för att fortsätta.',
    reenter_transaction:
      'Betalningen med ditt kort som slutar på {{last4}} kunde inte genomföras. Försök igen eller använd ett annat kort.',
    restricted_card:
      'Ditt kort som slutar på {{last4}} har begränsningar och kan inte användas. Uppdatera kortet eller lägg till ett annat för att fortsätta.',
    revocation_of_all_authorizations:
      'Ditt kort som slutar på {{last4}} kunde inte användas eftersom godkännandet har återkallats. Uppdatera kortet eller lägg till ett annat för att fortsätta.',
    revocation_of_authorization:
      'Ditt kort som slutar på {{last4}} kunde inte användas på grund av ett problem med godkännandet. Uppdatera kortet eller lägg till ett annat för att fortsätta.',
    security_violation:
      'Ditt kort som slutar på {{last4}} har spärrats på grund av ett säkerhetsproblem. Uppdatera kortet eller lägg till ett annat för att fortsätta.',
    service_not_allowed:
      'Ditt kort som slutar på {{last4}} får inte användas för den här tjänsten. Uppdatera kortet eller lägg till ett annat för att fortsätta.',
    stop_payment_order:
      'Ditt kort som slutar på {{last4}} har ett betalningsstopp. Uppdatera kortet eller lägg till ett annat för att fortsätta.',
    transaction_not_allowed:
      'Ditt kort som slutar på {{last4}} nekades. Uppdatera kortet eller lägg till ett annat för att fortsätta.',
    try_again_later:
      'Betalningen med ditt kort som slutar på {{last4}} kunde inte genomföras. Försök igen senare eller använd ett annat kort.',
    withdrawal_count_limit_exceeded:
      'Ditt kort som slutar på {{last4}} har överskridit sin gräns. Uppdatera kortet eller lägg till ett annat för att fortsätta.',
    generic:
      'Ditt kort som slutar på {{last4}} nekades. Uppdatera kortet eller lägg till ett annat för att fortsätta.',
  },
};
