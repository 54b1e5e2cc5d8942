/*
 * Supplies the Bosnian wording shown when a payment fails, as one constant object with no logic of
 * its own. A short general notice sits at the top level, and beside it a nested table maps
 * snake_case decline reasons to full sentences. A caller picks a sentence by its reason key and
 * fills in the card's last digits where the sentence has a slot for them. The schema import is
 * type-only, so it is erased on compilation: it lets the compiler check the shape of the table but
 * adds no runtime dependency.
 */
import type { Translation } from '../schema';

/**
 * Keys under decline are lookup values, so translate the sentences and leave the keys alone. Every
 * decline sentence except default carries the {{last4}} slot, so default is the one that still
 * reads properly when no card digits are known. With 4242, card_declined becomes "Vaša kartica
 * koja završava sa 4242 je odbijena." Several reasons deliberately read alike: call_issuer,
 * do_not_honor and do_not_try_again all say the reason is unknown, and fraudulent mentions
 * security reasons without saying fraud. Most sentences advise updating or adding a card, while
 * reenter_transaction and try_again_later suggest another attempt, so keep that difference when
 * rewording.
 */
export const payment: Translation['payment'] = {
  declined: 'Plaćanje je odbijeno',
  decline: {
    default: 'Vaše plaćanje nije moguće obraditi. Molimo pokušajte s drugom metodom plaćanja.',
    card_declined: 'Vaša kartica koja završava sa {{last4}} je odbijena.',
    authentication_required:
      'Vaša kartica koja završava sa {{last4}} zahtijeva potvrdu identiteta kao što je 3D Secure. Molimo ažurirajte je ili dodajte drugu karticu da nastavite.',
    approve_with_id:
      'Vaša kartica koja završava sa {{last4}} nije mogla biti odobrena. Molimo ažurirajte je ili dodajte drugu karticu da nastavite.',
    call_issuer:
      'Vaša kartica koja završava sa {{last4}} je odbijena iz nepoznatog razloga. Molimo ažurirajte je ili dodajte drugu karticu da nastavite.',
    card_not_supported:
      'Vaša kartica koja završava sa {{last4}} ne podržava ovu vrstu kupovine. Molimo ažurirajte je ili dodajte drugu karticu da nastavite.',
    card_velocity_exceeded:
      'Vaša kartica koja završava sa {{last4}} je premašila dozvoljeni limit. Molimo ažurirajte je ili dodajte drugu karticu da nastavite.',
    currency_not_supported:
      'Vaša kartica koja završava sa {{last4}} ne podržava navedenu valutu. Molimo ažurirajte je ili dodajte drugu karticu da nastavite.',
    do_not_honor:
      'Vaša kartica koja završava sa {{last4}} je odbijena iz nepoznatog razloga. Molimo ažurirajte je ili dodajte drugu karticu da nastavite.',
    do_not_try_again:
      'Vaša kartica koja završava sa {{last4}} je odbijena iz nepoznatog razloga. Molimo ažurirajte je ili dodajte drugu karticu da nastavite.',
    duplicate_transaction:
      'Vaša kartica koja završava sa {{last4}} je nedavno već korištena za istu transakciju. Molimo ažurirajte je ili dodajte drugu karticu da nastavite.',
    expired_card:
      'Vaša kartica koja završava sa {{last4}} je istekla. Molimo ažurirajte je ili dodajte drugu karticu da nastavite.',
    fraudulent:
      'Vaša kartica koja završava sa {{last4}} je odbijena iz sigurnosnih razloga. Molimo ažurirajte je ili dodajte drugu karticu da nastavite.',
    generic_decline:
      'Vaša kartica koja završava sa {{last4}} je odbijena. Molimo ažurirajte je ili dodajte drugu karticu da nastavite.',
    incorrect_address:
      'Vaša kartica koja završava sa {{last4}} ima netačnu adresu za naplatu. Molimo ažurirajte je ili dodajte drugu karticu da nastavite.',
    incorrect_cvc:
      'Vaša kartica koja završava sa {{last4}} ima netačan CVC kod. Molimo ažurirajte je ili dodajte drugu karticu da nastavite.',
    incorrect_number:
      'Vaša kartica koja završava sa {{last4}} ima netačan broj kartice. Molimo ažurirajte je ili dodajte drugu karticu da nastavite.',
    incorrect_pin:
      'Vaša kartica koja završava sa {{last4}} ima netačan PIN kod. Molimo ažurirajte je ili dodajte drugu karticu da nastavite.',
    incorrect_zip:
      'Vaša kartica koja završava sa {{last4}} ima netačan poštanski broj. Molimo ažurirajte je ili dodajte drugu karticu da nastavite.',
    insufficient_funds:
      'Vaša kartica koja završava sa {{last4}} nema dovoljno sredstava. Molimo ažurirajte je ili dodajte drugu karticu da nastavite.',
    invalid_account:
      'Vaša kartica koja završava sa {{last4}} nije važeća. Molimo ažurirajte je ili dodajte drugu karticu da nastavite.',
    invalid_amount:
      'Vaša kartica koja završava sa {{last4}} ima nevažeći iznos plaćanja. Molimo ažurirajte je ili dodajte drugu karticu da nastavite.',
    invalid_cvc:
      'Vaša kartica koja završava sa {{last4}} ima netačan CVC kod. Molimo ažurirajte je ili dodajte drugu karticu da nastavite.',
    invalid_expiry_month:
      'Vaša kartica koja završava sa {{last4}} ima nevažeći mjesec isteka. Molimo ažurirajte je ili dodajte drugu karticu da nastavite.',
    invalid_expiry_year:
      'Vaša kartica koja završava sa {{last4}} ima nevažeću godinu isteka. Molimo ažurirajte je ili dodajte drugu karticu da nastavite.',
    invalid_number:
      'Vaša kartica koja završava sa {{last4}} ima netačan broj kartice. Molimo ažurirajte je ili dodajte drugu karticu da nastavite.',
    invalid_pin:
      'Vaša kartica koja završava sa {{last4}} ima netačan PIN kod. Molimo ažurirajte je ili dodajte drugu karticu da nastavite.',
    issuer_not_available:
      'Vaša kartica koja završava sa {{last4}} nije provjerena jer izdavač nije dostupan. Molimo ažurirajte je ili dodajte drugu karticu da nastavite.',
    new_account_information_available:
      'Vaša kartica koja završava sa {{last4}} nije važeća. Molimo ažurirajte je ili dodajte drugu karticu da nastavite.',
    no_action_taken:
      'Vaša kartica koja završava sa {{last4}} nije mogla biti obrađena. Molimo ažurirajte je ili dodajte drugu karticu da nastavite.',
    not_permitted:
      'Vaša kartica koja završava sa {{last4}} nije dozvoljena. Molimo ažurirajte je ili dodajte drugu karticu da nastavite.',
    offline_pin_required:
      'Vaša kartica koja završava sa {{last4}} zahtijeva PIN kod. Molimo ažurirajte je ili dodajte drugu karticu da nastavite.',
    online_or_offline_pin_required:
      'Vaša kartica koja završava sa {{last4}} zahtijeva PIN kod. Molimo ažurirajte je ili dodajte drugu karticu da nastavite.',
    pickup_card:
      'Vaša kartica koja završava sa {{last4}} je odbijena. Molimo ažurirajte je ili dodajte drugu karticu da nastavite.',
    pin_try_exceeded:
      'Vaša kartica koja završava sa {{last4}} je premašila dozvoljeni broj pokušaja unosa PIN-a. Molimo ažurirajte je ili dodajte drugu karticu da nastavite.',
    processing_error:
      'Vaša kartica koja završava sa {{last4}} nije mogla biti obrađena zbog sistemske greške. Molimo ažurirajte je ili dodajte drugu karticu da nastavite.',
    reenter_transaction:
      'Vaša kartica koja završava sa {{last4}} nije mogla biti obrađena. Molimo pokušajte ponovo ili koristite drugu karticu.',
    restricted_card:
      'Vaša kartica koja završava sa {{last4}} ima ograničenja i ne može se koristiti. Molimo ažurirajte je ili dodajte drugu karticu da nastavite.',
    revocation_of_all_authorizations:
      'Vaša kartica koja završava sa {{last4}} ne može se koristiti jer je odobrenje opozvano. Molimo ažurirajte je ili dodajte drugu karticu da nastavite.',
    revocation_of_authorization:
      'Vaša kartica koja završava sa {{last4}} ne može se koristiti zbog problema s odobrenjem. Molimo ažurirajte je ili dodajte drugu karticu da nastavite.',
    security_violation:
      'Vaša kartica koja završava sa {{last4}} je blokirana zbog sigurnosnog problema. Molimo ažurirajte je ili dodajte drugu karticu da nastavite.',
    service_not_allowed:
      'Vaša kartica koja završava sa {{last4}} nije dozvoljena za ovu uslugu. Molimo ažurirajte je ili dodajte drugu karticu da nastavite.',
    stop_payment_order:
      'Vaša kartica koja završava sa {{last4}} ima nalog za obustavu plaćanja. Molimo ažurirajte je ili dodajte drugu karticu da nastavite.',
    transaction_not_allowed:
      'Vaša kartica koja završava sa {{last4}} je odbijena. Molimo ažurirajte je ili dodajte drugu karticu da nastavite.',
    try_again_later:
      'Vaša kartica koja završava sa {{last4}} nije mogla biti obrađena. Molimo pokušajte ponovo kasnije ili koristite drugu karticu.',
    withdrawal_count_limit_exceeded:
      'Vaša kartica koja završava sa {{last4}} je premašila svoj limit. Molimo ažurirajte je ili dodajte drugu karticu da nastavite.',
    generic:
      'Vaša kartica koja završava sa {{last4}} je odbijena. Molimo ažurirajte je ili dodajte drugu karticu da nastavite.',
  },
};
