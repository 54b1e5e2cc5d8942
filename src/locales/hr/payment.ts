/*
 * Turns payment failure codes into Croatian explanations a customer can act on. The object pairs a
 * short "payment declined" phrase with a map from code to full message, where keys such as
 * insufficient_funds and expired_card are spelled like Stripe's decline codes. A caller picks a
 * message by code and supplies the card's last four digits for the {{last4}} token. The map itself
 * does no fallback: a code without an entry simply has no text here, so choosing default or
 * generic instead is up to the code that does the lookup.
 */
import type { Translation } from '../schema';

/**
 * Codes are data, so keep their snake_case spelling; a renamed key no longer matches the raw code.
 * With last4 = 4242, expired_card begins "Vaša kartica koja završava na 4242 istekla je." Only
 * decline.default has no {{last4}}, which makes it the message that still reads correctly when no
 * card digits are known; generic needs them. Several codes deliberately read alike to the
 * customer: call_issuer, do_not_honor and do_not_try_again all say the reason is unknown, and
 * pickup_card matches generic_decline. Most entries end by asking to update the card or add
 * another, whereas reenter_transaction and try_again_later suggest trying again.
 */
export const payment: Translation['payment'] = {
  declined: 'Plaćanje je odbijeno',
  decline: {
    default: 'Vaše plaćanje nije moguće obraditi. Pokušajte s drugim načinom plaćanja.',
    card_declined: 'Vaša kartica koja završava na {{last4}} odbijena je.',
    authentication_required:
      'Vaša kartica koja završava na {{last4}} zahtijeva provjeru autentičnosti kao što je 3D Secure. Ažurirajte je ili dodajte drugu karticu za nastavak.',
    approve_with_id:
      'Vaša kartica koja završava na {{last4}} nije mogla biti autorizirana. Ažurirajte je ili dodajte drugu karticu za nastavak.',
    call_issuer:
      'Vaša kartica koja završava na {{last4}} odbijena je iz nepoznatog razloga. Ažurirajte je ili dodajte drugu karticu za nastavak.',
    card_not_supported:
      'Vaša kartica koja završava na {{last4}} ne podržava ovu vrstu kupnje. Ažurirajte je ili dodajte drugu karticu za nastavak.',
    card_velocity_exceeded:
      'Vaša kartica koja završava na {{last4}} premašila je dopušteni limit. Ažurirajte je ili dodajte drugu karticu za nastavak.',
    currency_not_supported:
      'Vaša kartica koja završava na {{last4}} ne podržava navedenu valutu. Ažurirajte je ili dodajte drugu karticu za nastavak.',
    do_not_honor:
      'Vaša kartica koja završava na {{last4}} odbijena je iz nepoznatog razloga. Ažurirajte je ili dodajte drugu karticu za nastavak.',
    do_not_try_again:
      'Vaša kartica koja završava na {{last4}} odbijena je iz nepoznatog razloga. Ažurirajte je ili dodajte drugu karticu za nastavak.',
    duplicate_transaction:
      'Vaša kartica koja završava na {{last4}} već je nedavno upotrijebljena za jednaku transakciju. Ažurirajte je ili dodajte drugu karticu za nastavak.',
    expired_card:
      'Vaša kartica koja završava na {{last4}} istekla je. Ažurirajte je ili dodajte drugu karticu za nastavak.',
    fraudulent:
      'Vaša kartica koja završava na {{last4}} odbijena je iz sigurnosnih razloga. Ažurirajte je ili dodajte drugu karticu za nastavak.',
    generic_decline:
      'Vaša kartica koja završava na {{last4}} odbijena je. Ažurirajte je ili dodajte drugu karticu za nastavak.',
    incorrect_address:
      'Vaša kartica koja završava na {{last4}} ima netočnu adresu za naplatu. Ažurirajte je ili dodajte drugu karticu za nastavak.',
    incorrect_cvc:
      'Vaša kartica koja završava na {{last4}} ima netočan CVC. Ažurirajte je ili dodajte drugu karticu za nastavak.',
    incorrect_number:
      'Vaša kartica koja završava na {{last4}} ima netočan broj kartice. Ažurirajte je ili dodajte drugu karticu za nastavak.',
    incorrect_pin:
      'Vaša kartica koja završava na {{last4}} ima netočan PIN. Ažurirajte je ili dodajte drugu karticu za nastavak.',
    incorrect_zip:
      'Vaša kartica koja završava na {{last4}} ima netočan poštanski broj. Ažurirajte je ili dodajte drugu karticu za nastavak.',
    insufficient_funds:
      'Vaša kartica koja završava na {{last4}} nema dovoljno sredstava. Ažurirajte je ili dodajte drugu karticu za nastavak.',
    invalid_account:
      'Vaša kartica koja završava na {{last4}} nije važeća. Ažurirajte je ili dodajte drugu karticu za nastavak.',
    invalid_amount:
      'Vaša kartica koja završava na {{last4}} ima nevažeći iznos plaćanja. Ažurirajte je ili dodajte drugu karticu za nastavak.',
    invalid_cvc:
      'Vaša kartica koja završava na {{last4}} ima nevažeći CVC. Ažurirajte je ili dodajte drugu karticu za nastavak.',
    invalid_expiry_month:
      'Vaša kartica koja završava na {{last4}} ima nevažeći mjesec isteka. Ažurirajte je ili dodajte drugu karticu za nastavak.',
    invalid_expiry_year:
      'Vaša kartica koja završava na {{last4}} ima nevažeću godinu isteka. Ažurirajte je ili dodajte drugu karticu za nastavak.',
    invalid_number:
      'Vaša kartica koja završava na {{last4}} ima nevažeći broj kartice. Ažurirajte je ili dodajte drugu karticu za nastavak.',
    invalid_pin:
      'Vaša kartica koja završava na {{last4}} ima nevažeći PIN. Ažurirajte je ili dodajte drugu karticu za nastavak.',
    issuer_not_available:
      'Vaša kartica koja završava na {{last4}} ne može se provjeriti jer izdavatelj nije dostupan. Ažurirajte je ili dodajte drugu karticu za nastavak.',
    new_account_information_available:
      'Vaša kartica koja završava na {{last4}} nije važeća. Ažurirajte je ili dodajte drugu karticu za nastavak.',
    no_action_taken:
      'Vaša kartica koja završava na {{last4}} nije mogla biti obrađena. Ažurirajte je ili dodajte drugu karticu za nastavak.',
    not_permitted:
      'Vaša kartica koja završava na {{last4}} nije dopuštena. Ažurirajte je ili dodajte drugu karticu za nastavak.',
    offline_pin_required:
      'Vaša kartica koja završava na {{last4}} zahtijeva PIN. Ažurirajte je ili dodajte drugu karticu za nastavak.',
    online_or_offline_pin_required:
      'Vaša kartica koja završava na {{last4}} zahtijeva PIN. Ažurirajte je ili dodajte drugu karticu za nastavak.',
    pickup_card:
      'Vaša kartica koja završava na {{last4}} odbijena je. Ažurirajte je ili dodajte drugu karticu za nastavak.',
    pin_try_exceeded:
      'Vaša kartica koja završava na {{last4}} premašila je dopušteni broj pokušaja unosa PIN-a. Ažurirajte je ili dodajte drugu karticu za nastavak.',
    processing_error:
      'Vaša kartica koja završava na {{last4}} nije mogla biti obrađena zbog greške sustava. Ažurirajte je ili dodajte drugu karticu za nastavak.',
    reenter_transaction:
      'Vaša kartica koja završava na {{last4}} nije mogla biti obrađena. Pokušajte ponovno ili upotrijebite drugu karticu.',
    restricted_card:
      'Vaša kartica koja završava na {{last4}} ima ograničenja i ne može se upotrijebiti. Ažurirajte je ili dodajte drugu karticu za nastavak.',
    revocation_of_all_authorizations:
      'Vaša kartica koja završava na {{last4}} ne može se upotrijebiti jer je autorizacija opozvana. Ažurirajte je ili dodajte drugu karticu za nastavak.',
    revocation_of_authorization:
      'Vaša kartica koja završava na {{last4}} ne može se upotrijebiti zbog problema s autorizacijom. Ažurirajte je ili dodajte drugu karticu za nastavak.',
    security_violation:
      'Vaša kartica koja završava na {{last4}} blokirana je zbog sigurnosnog problema. Ažurirajte je ili dodajte drugu karticu za nastavak.',
    service_not_allowed:
      'Vaša kartica koja završava na {{last4}} nije dopuštena za ovu uslugu. Ažurirajte je ili dodajte drugu karticu za nastavak.',
    stop_payment_order:
      'Vaša kartica koja završava na {{last4}} ima nalog za obustavu plaćanja. Ažurirajte je ili dodajte drugu karticu za nastavak.',
    transaction_not_allowed:
      'Vaša kartica koja završava na {{last4}} odbijena je. Ažurirajte je ili dodajte drugu karticu za nastavak.',
    try_again_later:
      'Vaša kartica koja završava na {{last4}} nije mogla biti obrađena. Pokušajte ponovno kasnije ili upotrijebite drugu karticu.',
    withdrawal_count_limit_exceeded:
      'Vaša kartica koja završava na {{last4}} premašila je svoj limit. Ažurirajte je ili dodajte drugu karticu za nastavak.',
    generic:
      'Vaša kartica koja završava na {{last4}} odbijena je. Ažurirajte je ili dodajte drugu karticu za nastavak.',
  },
};
