/*
 * Turns payment failure reasons into Romanian messages for the customer. One short heading,
 * declined, goes with a table of explanations keyed by snake_case reason code, so a failure code
 * can serve directly as the lookup key. Most explanations name the card by its last digits, state
 * the problem and then suggest updating the card or adding another. Since the codes are plain
 * property names, renaming one to suit a naming style would break a lookup made with the original
 * code. The schema type checks the set of keys at compile time, but a code arriving at runtime is
 * outside that check.
 */
import type { Translation } from '../schema';

/**
 * Within decline, default is the only message without last4, so it is the one that reads properly
 * when the card digits are unknown; generic still needs them. With last4 4242, insufficient_funds
 * begins 'Cardul dvs. care se termină în 4242 nu are fonduri suficiente.' Several codes share one
 * wording on purpose of display: call_issuer, do_not_honor and do_not_try_again read alike, as do
 * generic_decline, pickup_card, transaction_not_allowed and generic, so the shown text cannot be
 * traced back to a single code. reenter_transaction and try_again_later suggest another attempt or
 * another card. issuer_not_available names the card again in its advice, because its subject is
 * the issuer.
 */
export const payment: Translation['payment'] = {
  declined: 'Plată refuzată',
  decline: {
    default: 'Plata dvs. nu a putut fi procesată. Vă rugăm să încercați altă metodă de plată.',
    card_declined: 'Cardul dvs. care se termină în {{last4}} a fost refuzat.',
    authentication_required:
      'Cardul dvs. care se termină în {{last4}} necesită autentificare, de exemplu 3D Secure. Vă rugăm să îl actualizați sau să adăugați altul pentru a continua.',
    approve_with_id:
      'Cardul dvs. care se termină în {{last4}} nu a putut fi autorizat. Vă rugăm să îl actualizați sau să adăugați altul pentru a continua.',
    call_issuer:
      'Cardul dvs. care se termină în {{last4}} a fost refuzat dintr-un motiv necunoscut. Vă rugăm să îl actualizați sau să adăugați altul pentru a continua.',
    card_not_supported:
      'Cardul dvs. care se termină în {{last4}} nu acceptă acest tip de achiziție. Vă rugăm să îl actualizați sau să adăugați altul pentru a continua.',
    card_velocity_exceeded:
      'Cardul dvs. care se termină în {{last4}} a depășit limita permisă. Vă rugăm să îl actualizați sau să adăugați altul pentru a continua.',
    currency_not_supported:
      'Cardul dvs. care se termină în {{last4}} nu acceptă moneda indicată. Vă rugăm să îl actualizați sau să adăugați altul pentru a continua.',
    do_not_honor:
      'Cardul dvs. care se termină în {{last4}} a fost refuzat dintr-un motiv necunoscut. Vă rugăm să îl actualizați sau să adăugați altul pentru a continua.',
    do_not_try_again:
      'Cardul dvs. care se termină în {{last4}} a fost refuzat dintr-un motiv necunoscut. Vă rugăm să îl actualizați sau să adăugați altul pentru a continua.',
    duplicate_transaction:
      'Cardul dvs. care se termină în {{last4}} tocmai a fost folosit pentru o tranzacție identică. Vă rugăm să îl actualizați sau să adăugați altul pentru a continua.',
    expired_card:
      'Cardul dvs. care se termină în {{last4}} a expirat. Vă rugăm să îl actualizați sau să adăugați altul pentru a continua.',
    fraudulent:
      'Cardul dvs. care se termină în {{last4}} a fost refuzat din motive de securitate. Vă rugăm să îl actualizați sau să adăugați altul pentru a continua.',
    generic_decline:
      'Cardul dvs. care se termină în {{last4}} a fost refuzat. Vă rugăm să îl actualizați sau să adăugați altul pentru a continua.',
    incorrect_address:
      'Cardul dvs. care se termină în {{last4}} are o adresă de facturare incorectă. Vă rugăm să îl actualizați sau să adăugați altul pentru a continua.',
    incorrect_cvc:
      'Cardul dvs. care se termină în {{last4}} are un cod CVC incorect. Vă rugăm să îl actualizați sau să adăugați altul pentru a continua.',
    incorrect_number:
      'Cardul dvs. care se termină în {{last4}} are un număr incorect. Vă rugăm să îl actualizați sau să adăugați altul pentru a continua.',
    incorrect_pin:
      'Cardul dvs. care se termină în {{last4}} are un cod PIN incorect. Vă rugăm să îl actualizați sau să adăugați altul pentru a continua.',
    incorrect_zip:
      'Cardul dvs. care se termină în {{last4}} are un cod poștal incorect. Vă rugăm să îl actualizați sau să adăugați altul pentru a continua.',
    insufficient_funds:
      'Cardul dvs. care se termină în {{last4}} nu are fonduri suficiente. Vă rugăm să îl actualizați sau să adăugați altul pentru a continua.',
    invalid_account:
      'Cardul dvs. care se termină în {{last4}} nu este valid. Vă rugăm să îl actualizați sau să adăugați altul pentru a continua.',
    invalid_amount:
      'Cardul dvs. care se termină în {{last4}} nu acceptă suma acestei plăți. Vă rugăm să îl actualizați sau să adăugați altul pentru a continua.',
    invalid_cvc:
      'Cardul dvs. care se termină în {{last4}} are un cod CVC nevalid. Vă rugăm să îl actualizați sau să adăugați altul pentru a continua.',
    invalid_expiry_month:
      'Cardul dvs. care se termină în {{last4}} are o lună de expirare nevalidă. Vă rugăm să îl actualizați sau să adăugați altul pentru a continua.',
    invalid_expiry_year:
      'Cardul dvs. care se termină în {{last4}} are un an de expirare nevalid. Vă rugăm să îl actualizați sau să adăugați altul pentru a continua.',
    invalid_number:
      'Cardul dvs. care se termină în {{last4}} are un număr nevalid. Vă rugăm să îl actualizați sau să adăugați altul pentru a continua.',
    invalid_pin:
      'Cardul dvs. care se termină în {{last4}} are un cod PIN nevalid. Vă rugăm să îl actualizați sau să adăugați altul pentru a continua.',
    issuer_not_available:
      'Emitentul cardului dvs. care se termină în {{last4}} nu a putut fi contactat. Vă rugăm să actualizați cardul sau să adăugați altul pentru a continua.',
    new_account_information_available:
      'Cardul dvs. care se termină în {{last4}} nu este valid. Vă rugăm să îl actualizați sau să adăugați altul pentru a continua.',
    no_action_taken:
      'Cardul dvs. care se termină în {{last4}} nu a putut fi procesat. Vă rugăm să îl actualizați sau să adăugați altul pentru a continua.',
    not_permitted:
      'Cardul dvs. care se termină în {{last4}} nu este permis. Vă rugăm să îl actualizați sau să adăugați altul pentru a continua.',
    offline_pin_required:
      'Cardul dvs. care se termină în {{last4}} necesită un cod PIN. Vă rugăm să îl actualizați sau să adăugați altul pentru a continua.',
    online_or_offline_pin_required:
      'Cardul dvs. care se termină în {{last4}} necesită un cod PIN. Vă rugăm să îl actualizați sau să adăugați altul pentru a continua.',
    pickup_card:
      'Cardul dvs. care se termină în {{last4}} a fost refuzat. Vă rugăm să îl actualizați sau să adăugați altul pentru a continua.',
    pin_try_exceeded:
      'Cardul dvs. care se termină în {{last4}} a depășit numărul maxim de încercări pentru PIN. Vă rugăm să îl actualizați sau să adăugați altul pentru a continua.',
    processing_error:
      'Cardul dvs. care se termină în {{last4}} nu a putut fi procesat din cauza unei erori de sistem. Vă rugăm să îl actualizați sau să adăugați altul pentru a continua.',
    reenter_transaction:
      'Cardul dvs. care se termină în {{last4}} nu a putut fi procesat. Vă rugăm să încercați din nou sau să folosiți alt card.',
    restricted_card:
      'Cardul dvs. care se termină în {{last4}} are restricții și nu poate fi folosit. Vă rugăm să îl actualizați sau să adăugați altul pentru a continua.',
    revocation_of_all_authorizations:
      'Cardul dvs. care se termină în {{last4}} nu a putut fi folosit, deoarece autorizarea a fost revocată. Vă rugăm să îl actualizați sau să adăugați altul pentru a continua.',
    revocation_of_authorization:
      'Cardul dvs. care se termină în {{last4}} nu a putut fi folosit din cauza unei probleme de autorizare. Vă rugăm să îl actualizați sau să adăugați altul pentru a continua.',
    security_violation:
      'Cardul dvs. care se termină în {{last4}} a fost blocat din cauza unei probleme de securitate. Vă rugăm să îl actualizați sau să adăugați altul pentru a continua.',
    service_not_allowed:
      'Cardul dvs. care se termină în {{last4}} nu este permis pentru acest serviciu. Vă rugăm să îl actualizați sau să adăugați altul pentru a continua.',
    stop_payment_order:
      'Cardul dvs. care se termină în {{last4}} are un ordin de oprire a plăților. Vă rugăm să îl actualizați sau să adăugați altul pentru a continua.',
    transaction_not_allowed:
      'Cardul dvs. care se termină în {{last4}} a fost refuzat. Vă rugăm să îl actualizați sau să adăugați altul pentru a continua.',
    try_again_later:
      'Cardul dvs. care se termină în {{last4}} nu a putut fi procesat. Vă rugăm să încercați mai târziu sau să folosiți alt card.',
    withdrawal_count_limit_exceeded:
      'Cardul dvs. care se termină în {{last4}} și-a depășit limita. Vă rugăm să îl actualizați sau să adăugați altul pentru a continua.',
    generic:
      'Cardul dvs. care se termină în {{last4}} a fost refuzat. Vă rugăm să îl actualizați sau să adăugați altul pentru a continua.',
  },
};
