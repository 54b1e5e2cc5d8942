/*
 * Supplies the Norwegian text for a failed payment: a short heading in declined, and under decline
 * a fuller explanation for each reason. The reason keys work as a lookup table, since codes such
 * as insufficient_funds and do_not_honor are Stripe card decline codes, and a code received at run
 * time can select its message directly. That is why they keep snake_case and must not be renamed
 * or translated. The object does no choosing itself: looking up a code that has no entry gives
 * undefined, so the calling code has to turn to default or generic. Apart from default, the
 * messages name the card by its last four digits.
 */
import type { Translation } from '../schema';

/**
 * default has no last4 marker, so it suits cases where the card digits are unknown; generic needs
 * them. With last4 set to 4242, expired_card begins "Kortet ditt som slutter på 4242, er utløpt."
 * The comma after the marker closes the Norwegian relative clause and belongs in the sentence.
 * Several codes share wording: incorrect_cvc and invalid_cvc read alike, as do call_issuer,
 * do_not_honor and do_not_try_again, so a wording change has to be made in each. pickup_card reads
 * as an ordinary decline, and fraudulent mentions only security reasons. reenter_transaction and
 * try_again_later differ in suggesting another attempt, the latter after a wait.
 */
export const payment: Translation['payment'] = {
  declined: 'Betalingen ble avvist',
  decline: {
    default: 'Betalingen kunne ikke behandles. Prøv en annen betalingsmåte.',
    card_declined: 'Kortet ditt som slutter på {{last4}}, ble avvist.',
    authentication_required:
      'Kortet ditt som slutter på {{last4}}, krever bekreftelse, for eksempel 3D Secure. Oppdater kortet eller legg til et annet for å fortsette.',
    approve_with_id:
      'Kortet ditt som slutter på {{last4}}, kunne ikke godkjennes. Oppdater kortet eller legg til et annet for å fortsette.',
    call_issuer:
      'Kortet ditt som slutter på {{last4}}, ble avvist av ukjent grunn. Oppdater kortet eller legg til et annet for å fortsette.',
    card_not_supported:
      'Kortet ditt som slutter på {{last4}}, støtter ikke denne typen kjøp. Oppdater kortet eller legg til et annet for å fortsette.',
    card_velocity_exceeded:
      'Kortet ditt som slutter på {{last4}}, har overskredet den tillatte grensen. Oppdater kortet eller legg til et annet for å fortsette.',
    currency_not_supported:
      'Kortet ditt som slutter på {{last4}}, støtter ikke den angitte valutaen. Oppdater kortet eller legg til et annet for å fortsette.',
    do_not_honor:
      'Kortet ditt som slutter på {{last4}}, ble avvist av ukjent grunn. Oppdater kortet eller legg til et annet for å fortsette.',
    do_not_try_again:
      'Kortet ditt som slutter på {{last4}}, ble avvist av ukjent grunn. Oppdater kortet eller legg til et annet for å fortsette.',
    duplicate_transaction:
      'Kortet ditt som slutter på {{last4}}, er nettopp brukt til et identisk kjøp. Oppdater kortet eller legg til et annet for å fortsette.',
    expired_card:
      'Kortet ditt som slutter på {{last4}}, er utløpt. Oppdater kortet eller legg til et annet for å fortsette.',
    fraudulent:
      'Kortet ditt som slutter på {{last4}}, ble avvist av sikkerhetsgrunner. Oppdater kortet eller legg til et annet for å fortsette.',
    generic_decline:
      'Kortet ditt som slutter på {{last4}}, ble avvist. Oppdater kortet eller legg til et annet for å fortsette.',
    incorrect_address:
      'Kortet ditt som slutter på {{last4}}, har feil fakturaadresse. Oppdater kortet eller legg til et annet for å fortsette.',
    incorrect_cvc:
      'Kortet ditt som slutter på {{last4}}, har feil CVC-kode. Oppdater kortet eller legg til et annet for å fortsette.',
    incorrect_number:
      'Kortet ditt som slutter på {{last4}}, har feil kortnummer. Oppdater kortet eller legg til et annet for å fortsette.',
    incorrect_pin:
      'Kortet ditt som slutter på {{last4}}, har feil PIN-kode. Oppdater kortet eller legg til et annet for å fortsette.',
    incorrect_zip:
      'Kortet ditt som slutter på {{last4}}, har feil postnummer. Oppdater kortet eller legg til et annet for å fortsette.',
    insufficient_funds:
      'Kortet ditt som slutter på {{last4}}, har ikke nok dekning. Oppdater kortet eller legg til et annet for å fortsette.',
    invalid_account:
      'Kortet ditt som slutter på {{last4}}, er ugyldig. Oppdater kortet eller legg til et annet for å fortsette.',
    invalid_amount:
      'Kortet ditt som slutter på {{last4}}, godtar ikke beløpet for denne betalingen. Oppdater kortet eller legg til et annet for å fortsette.',
    invalid_cvc:
      'Kortet ditt som slutter på {{last4}}, har feil CVC-kode. Oppdater kortet eller legg til et annet for å fortsette.',
    invalid_expiry_month:
      'Kortet ditt som slutter på {{last4}}, har en ugyldig utløpsmåned. Oppdater kortet eller legg til et annet for å fortsette.',
    invalid_expiry_year:
      'Kortet ditt som slutter på {{last4}}, har et ugyldig utløpsår. Oppdater kortet eller legg til et annet for å fortsette.',
    invalid_number:
      'Kortet ditt som slutter på {{last4}}, har feil kortnummer. Oppdater kortet eller legg til et annet for å fortsette.',
    invalid_pin:
      'Kortet ditt som slutter på {{last4}}, har feil PIN-kode. Oppdater kortet eller legg til et annet for å fortsette.',
    issuer_not_available:
      'Får ikke kontakt med utstederen av kortet ditt som slutter på {{last4}}. Oppdater kortet eller legg til et annet for å fortsette.',
    new_account_information_available:
      'Kortet ditt som slutter på {{last4}}, er ugyldig. Oppdater kortet eller legg til et annet for å fortsette.',
    no_action_taken:
      'Betalingen med kortet ditt som slutter på {{last4}}, kunne ikke behandles. Oppdater kortet eller legg til et annet for å fortsette.',
    not_permitted:
      'Kortet ditt som slutter på {{last4}}, er ikke tillatt. Oppdater kortet eller legg til et annet for å fortsette.',
    offline_pin_required:
      'Kortet ditt som slutter på {{last4}}, krever en PIN-kode. Oppdater kortet eller legg til et annet for å fortsette.',
    online_or_offline_pin_required:
      'Kortet ditt som slutter på {{last4}}, krever en PIN-kode. Oppdater kortet eller legg til et annet for å fortsette.',
    pickup_card:
      'Kortet ditt som slutter på {{last4}}, ble avvist. Oppdater kortet eller legg til et annet for å fortsette.',
    pin_try_exceeded:
      'Feil PIN-kode er tastet for mange ganger for kortet ditt som slutter på {{last4}}. Oppdater kortet eller legg til et annet for å fortsette.',
    processing_error:
      'Betalingen med kortet ditt som slutter på {{last4}}, kunne ikke behandles på grunn av en systemfeil. Oppdater kortet eller legg til et annet for å fortsette.',
    reenter_transaction:
      'Betalingen med kortet ditt som slutter på {{last4}}, kunne ikke behandles. Prøv igjen eller bruk et annet kort.',
    restricted_card:
      'Kortet ditt som slutter på {{last4}}, har begrensninger og kan ikke brukes. Oppdater kortet eller legg til et annet for å fortsette.',
    revocation_of_all_authorizations:
      'Kortet ditt som slutter på {{last4}}, kunne ikke brukes fordi godkjenningen er trukket tilbake. Oppdater kortet eller legg til et annet for å fortsette.',
    revocation_of_authorization:
      'Kortet ditt som slutter på {{last4}}, kunne ikke brukes på grunn av et problem med godkjenningen. Oppdater kortet eller legg til et annet for å fortsette.',
    security_violation:
      'Kortet ditt som slutter på {{last4}}, er sperret på grunn av et sikkerhetsproblem. Oppdater kortet eller legg til et annet for å fortsette.',
    service_not_allowed:
      'Kortet ditt som slutter på {{last4}}, er ikke tillatt for denne tjenesten. Oppdater kortet eller legg til et annet for å fortsette.',
    stop_payment_order:
      'Kortet ditt som slutter på {{last4}}, har betalingsstopp. Oppdater kortet eller legg til et annet for å fortsette.',
    transaction_not_allowed:
      'Kortet ditt som slutter på {{last4}}, ble avvist. Oppdater kortet eller legg til et annet for å fortsette.',
    try_again_later:
      'Betalingen med kortet ditt som slutter på {{last4}}, kunne ikke behandles. Prøv igjen senere eller bruk et annet kort.',
    withdrawal_count_limit_exceeded:
      'Kortet ditt som slutter på {{last4}}, har overskredet grensen. Oppdater kortet eller legg til et annet for å fortsette.',
    generic:
      'Kortet ditt som slutter på {{last4}}, ble avvist. Oppdater kortet eller legg til et annet for å fortsette.',
  },
};
