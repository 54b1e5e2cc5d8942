/*
 * Supplies the Slovenian wording for refused payments: a short title and a set of messages keyed
 * by decline reason. The object is plain data with no logic, so a reader selects a message by its
 * key and puts the card digits into the text. Two entries carry broad wording: default names no
 * card and suggests another payment method, while generic names the card and asks for it to be
 * updated or replaced. The import is type-only, so it is erased at compile time and the module
 * needs nothing from the schema at run time.
 */
import type { Translation } from '../schema';

/**
 * Keys under decline are lookup identifiers and must keep their exact snake_case spelling; the
 * values are free to be reworded. Apart from default, each message holds {{last4}}, so the card's
 * last digits must be known before one is shown: with 1234, expired_card reads "Vaša kartica s
 * končnico 1234 je potekla." and then asks for an update or another card. default suits the case
 * with no digits. Several reasons share one sentence on purpose of meaning, such as call_issuer,
 * do_not_honor and do_not_try_again, so rewording one leaves the others unchanged.
 * reenter_transaction and try_again_later differ by inviting a retry.
 */
export const payment: Translation['payment'] = {
  declined: 'Plačilo je zavrnjeno',
  decline: {
    default: 'Vašega plačila ni bilo mogoče obdelati. Poskusite z drugim načinom plačila.',
    card_declined: 'Vaša kartica s končnico {{last4}} je bila zavrnjena.',
    authentication_required:
      'Vaša kartica s končnico {{last4}} zahteva preverjanje pristnosti, na primer 3D Secure. Za nadaljevanje jo posodobite ali dodajte drugo kartico.',
    approve_with_id:
      'Vaša kartica s končnico {{last4}} ni bila odobrena. Za nadaljevanje jo posodobite ali dodajte drugo kartico.',
    call_issuer:
      'Vaša kartica s končnico {{last4}} je bila zavrnjena iz neznanega razloga. Za nadaljevanje jo posodobite ali dodajte drugo kartico.',
    card_not_supported:
      'Vaša kartica s končnico {{last4}} ne podpira te vrste nakupa. Za nadaljevanje jo posodobite ali dodajte drugo kartico.',
    card_velocity_exceeded:
      'Vaša kartica s končnico {{last4}} je presegla dovoljeno omejitev. Za nadaljevanje jo posodobite ali dodajte drugo kartico.',
    currency_not_supported:
      'Vaša kartica s končnico {{last4}} ne podpira navedene valute. Za nadaljevanje jo posodobite ali dodajte drugo kartico.',
    do_not_honor:
      'Vaša kartica s končnico {{last4}} je bila zavrnjena iz neznanega razloga. Za nadaljevanje jo posodobite ali dodajte drugo kartico.',
    do_not_try_again:
      'Vaša kartica s končnico {{last4}} je bila zavrnjena iz neznanega razloga. Za nadaljevanje jo posodobite ali dodajte drugo kartico.',
    duplicate_transaction:
      'Vaša kartica s končnico {{last4}} je bila pred kratkim že uporabljena za enako transakcijo. Za nadaljevanje jo posodobite ali dodajte drugo kartico.',
    expired_card:
      'Vaša kartica s končnico {{last4}} je potekla. Za nadaljevanje jo posodobite ali dodajte drugo kartico.',
    fraudulent:
      'Vaša kartica s končnico {{last4}} je bila zavrnjena iz varnostnih razlogov. Za nadaljevanje jo posodobite ali dodajte drugo kartico.',
    generic_decline:
      'Vaša kartica s končnico {{last4}} je bila zavrnjena. Za nadaljevanje jo posodobite ali dodajte drugo kartico.',
    incorrect_address:
      'Vaša kartica s končnico {{last4}} ima napačen naslov za izstavitev računa. Za nadaljevanje jo posodobite ali dodajte drugo kartico.',
    incorrect_cvc:
      'Vaša kartica s končnico {{last4}} ima napačno kodo CVC. Za nadaljevanje jo posodobite ali dodajte drugo kartico.',
    incorrect_number:
      'Vaša kartica s končnico {{last4}} ima napačno številko kartice. Za nadaljevanje jo posodobite ali dodajte drugo kartico.',
    incorrect_pin:
      'Vaša kartica s končnico {{last4}} ima napačno kodo PIN. Za nadaljevanje jo posodobite ali dodajte drugo kartico.',
    incorrect_zip:
      'Vaša kartica s končnico {{last4}} ima napačno poštno številko. Za nadaljevanje jo posodobite ali dodajte drugo kartico.',
    insufficient_funds:
      'Vaša kartica s končnico {{last4}} nima dovolj sredstev. Za nadaljevanje jo posodobite ali dodajte drugo kartico.',
    invalid_account:
      'Vaša kartica s končnico {{last4}} ni veljavna. Za nadaljevanje jo posodobite ali dodajte drugo kartico.',
    invalid_amount:
      'Vaša kartica s končnico {{last4}} ima neveljaven znesek plačila. Za nadaljevanje jo posodobite ali dodajte drugo kartico.',
    invalid_cvc:
      'Vaša kartica s končnico {{last4}} ima neveljavno kodo CVC. Za nadaljevanje jo posodobite ali dodajte drugo kartico.',
    invalid_expiry_month:
      'Vaša kartica s končnico {{last4}} ima neveljaven mesec poteka. Za nadaljevanje jo posodobite ali dodajte drugo kartico.',
    invalid_expiry_year:
      'Vaša kartica s končnico {{last4}} ima neveljavno leto poteka. Za nadaljevanje jo posodobite ali dodajte drugo kartico.',
    invalid_number:
      'Vaša kartica s končnico {{last4}} ima neveljavno številko kartice. Za nadaljevanje jo posodobite ali dodajte drugo kartico.',
    invalid_pin:
      'Vaša kartica s končnico {{last4}} ima neveljavno kodo PIN. Za nadaljevanje jo posodobite ali dodajte drugo kartico.',
    issuer_not_available:
      'Vaša kartica s končnico {{last4}} ni bila preverjena, ker izdajatelj ni dosegljiv. Za nadaljevanje jo posodobite ali dodajte drugo kartico.',
    new_account_information_available:
      'Vaša kartica s končnico {{last4}} ni veljavna. Za nadaljevanje jo posodobite ali dodajte drugo kartico.',
    no_action_taken:
      'Vaša kartica s končnico {{last4}} ni bila obdelana. Za nadaljevanje jo posodobite ali dodajte drugo kartico.',
    not_permitted:
      'Vaša kartica s končnico {{last4}} ni dovoljena. Za nadaljevanje jo posodobite ali dodajte drugo kartico.',
    offline_pin_required:
      'Vaša kartica s končnico {{last4}} zahteva kodo PIN. Za nadaljevanje jo posodobite ali dodajte drugo kartico.',
    online_or_offline_pin_required:
      'Vaša kartica s končnico {{last4}} zahteva kodo PIN. Za nadaljevanje jo posodobite ali dodajte drugo kartico.',
    pickup_card:
      'Vaša kartica s končnico {{last4}} je bila zavrnjena. Za nadaljevanje jo posodobite ali dodajte drugo kartico.',
    pin_try_exceeded:
      'Vaša kartica s končnico {{last4}} je presegla dovoljeno število vnosov kode PIN. Za nadaljevanje jo posodobite ali dodajte drugo kartico.',
    processing_error:
      'Vaša kartica s končnico {{last4}} zaradi sistemske napake ni bila obdelana. Za nadaljevanje jo posodobite ali dodajte drugo kartico.',
    reenter_transaction:
      'Vaša kartica s končnico {{last4}} ni bila obdelana. Poskusite znova ali uporabite drugo kartico.',
    restricted_card:
      'Vaša kartica s končnico {{last4}} ima omejitve in je ni mogoče uporabiti. Za nadaljevanje jo posodobite ali dodajte drugo kartico.',
    revocation_of_all_authorizations:
      'Vaša kartica s končnico {{last4}} ni uporabna, ker je bila odobritev preklicana. Za nadaljevanje jo posodobite ali dodajte drugo kartico.',
    revocation_of_authorization:
      'Vaša kartica s končnico {{last4}} ni uporabna zaradi težave z odobritvijo. Za nadaljevanje jo posodobite ali dodajte drugo kartico.',
    security_violation:
      'Vaša kartica s končnico {{last4}} je blokirana zaradi varnostne težave. Za nadaljevanje jo posodobite ali dodajte drugo kartico.',
    service_not_allowed:
      'Vaša kartica s končnico {{last4}} ni dovoljena za to storitev. Za nadaljevanje jo posodobite ali dodajte drugo kartico.',
    stop_payment_order:
      'Vaša kartica s končnico {{last4}} ima nalog za ustavitev plačil. Za nadaljevanje jo posodobite ali dodajte drugo kartico.',
    transaction_not_allowed:
      'Vaša kartica s končnico {{last4}} je bila zavrnjena. Za nadaljevanje jo posodobite ali dodajte drugo kartico.',
    try_again_later:
      'Vaša kartica s končnico {{last4}} ni bila obdelana. Poskusite znova pozneje ali uporabite drugo kartico.',
    withdrawal_count_limit_exceeded:
      'Vaša kartica s končnico {{last4}} je presegla svojo omejitev. Za nadaljevanje jo posodobite ali dodajte drugo kartico.',
    generic:
      'Vaša kartica s končnico {{last4}} je bila zavrnjena. Za nadaljevanje jo posodobite ali dodajte drugo kartico.',
  },
};
