/*
 * Gives the Czech messages shown when a card payment fails, as a short heading plus a map from
 * decline reason to a full sentence. The map's snake_case keys are reason codes as card processors
 * report them, so a code can serve directly as the lookup key. Nearly all sentences follow one
 * pattern: the card's last digits, what went wrong, then advice to update the card or add another.
 * Nothing is computed here; the digits are filled in by whoever reads the text.
 */
import type { Translation } from '../schema';

/**
 * The keys declined and decline differ by one letter: the first is the heading, the second the
 * map. Only decline.default has no {{last4}}, so it suits cases where the card digits are unknown;
 * the other entries, generic included, need that value. With last4 "4242", expired_card begins
 * "Vaše karta končící na 4242 už není platná." Several codes share a sentence on purpose of
 * meaning alone: pickup_card, transaction_not_allowed, generic_decline and generic read the same,
 * so the customer cannot tell them apart. Advice differs in reenter_transaction and
 * try_again_later, which suggest retrying, and card_declined gives none.
 */
export const payment: Translation['payment'] = {
  declined: 'Platba zamítnuta',
  decline: {
    default: 'Vaši platbu se nepodařilo zpracovat. Zkuste prosím jinou platební metodu.',
    card_declined: 'Vaše karta končící na {{last4}} byla zamítnuta.',
    authentication_required:
      'Vaše karta končící na {{last4}} vyžaduje ověření, například 3D Secure. Chcete-li pokračovat, aktualizujte ji nebo přidejte jinou kartu.',
    approve_with_id:
      'Vaše karta končící na {{last4}} nemohla být autorizována. Chcete-li pokračovat, aktualizujte ji nebo přidejte jinou kartu.',
    call_issuer:
      'Vaše karta končící na {{last4}} byla z neznámého důvodu zamítnuta. Chcete-li pokračovat, aktualizujte ji nebo přidejte jinou kartu.',
    card_not_supported:
      'Vaše karta končící na {{last4}} nepodporuje tento typ nákupu. Chcete-li pokračovat, aktualizujte ji nebo přidejte jinou kartu.',
    card_velocity_exceeded:
      'Vaše karta končící na {{last4}} překročila povolený limit. Chcete-li pokračovat, aktualizujte ji nebo přidejte jinou kartu.',
    currency_not_supported:
      'Vaše karta končící na {{last4}} nepodporuje zadanou měnu. Chcete-li pokračovat, aktualizujte ji nebo přidejte jinou kartu.',
    do_not_honor:
      'Vaše karta končící na {{last4}} byla z neznámého důvodu zamítnuta. Chcete-li pokračovat, aktualizujte ji nebo přidejte jinou kartu.',
    do_not_try_again:
      'Vaše karta končící na {{last4}} byla z neznámého důvodu zamítnuta. Chcete-li pokračovat, aktualizujte ji nebo přidejte jinou kartu.',
    duplicate_transaction:
      'Vaše karta končící na {{last4}} byla nedávno použita ke stejné transakci. Chcete-li pokračovat, aktualizujte ji nebo přidejte jinou kartu.',
    expired_card:
      'Vaše karta končící na {{last4}} už není platná. Chcete-li pokračovat, aktualizujte ji nebo přidejte jinou kartu.',
    fraudulent:
      'Vaše karta končící na {{last4}} byla z bezpečnostních důvodů zamítnuta. Chcete-li pokračovat, aktualizujte ji nebo přidejte jinou kartu.',
    generic_decline:
      'Vaše karta končící na {{last4}} byla zamítnuta. Chcete-li pokračovat, aktualizujte ji nebo přidejte jinou kartu.',
    incorrect_address:
      'Vaše karta končící na {{last4}} má nesprávnou fakturační adresu. Chcete-li pokračovat, aktualizujte ji nebo přidejte jinou kartu.',
    incorrect_cvc:
      'Vaše karta končící na {{last4}} má nesprávný kód CVC. Chcete-li pokračovat, aktualizujte ji nebo přidejte jinou kartu.',
    incorrect_number:
      'Vaše karta končící na {{last4}} má nesprávné číslo. Chcete-li pokračovat, aktualizujte ji nebo přidejte jinou kartu.',
    incorrect_pin:
      'Vaše karta končící na {{last4}} má nesprávný PIN. Chcete-li pokračovat, aktualizujte ji nebo přidejte jinou kartu.',
    incorrect_zip:
      'Vaše karta končící na {{last4}} má nesprávné PSČ. Chcete-li pokračovat, aktualizujte ji nebo přidejte jinou kartu.',
    insufficient_funds:
      'Vaše karta končící na {{last4}} nemá dostatek prostředků. Chcete-li pokračovat, aktualizujte ji nebo přidejte jinou kartu.',
    invalid_account:
      'Vaše karta končící na {{last4}} je neplatná. Chcete-li pokračovat, aktualizujte ji nebo přidejte jinou kartu.',
    invalid_amount:
      'Vaše karta končící na {{last4}} má neplatnou částku platby. Chcete-li pokračovat, aktualizujte ji nebo přidejte jinou kartu.',
    invalid_cvc:
      'Vaše karta končící na {{last4}} má nesprávný kód CVC. Chcete-li pokračovat, aktualizujte ji nebo přidejte jinou kartu.',
    invalid_expiry_month:
      'Vaše karta končící na {{last4}} má neplatný měsíc konce platnosti. Chcete-li pokračovat, aktualizujte ji nebo přidejte jinou kartu.',
    invalid_expiry_year:
      'Vaše karta končící na {{last4}} má neplatný rok konce platnosti. Chcete-li pokračovat, aktualizujte ji nebo přidejte jinou kartu.',
    invalid_number:
      'Vaše karta končící na {{last4}} má nesprávné číslo. Chcete-li pokračovat, aktualizujte ji nebo přidejte jinou kartu.',
    invalid_pin:
      'Vaše karta končící na {{last4}} má nesprávný PIN. Chcete-li pokračovat, aktualizujte ji nebo přidejte jinou kartu.',
    issuer_not_available:
      'Vaše karta končící na {{last4}} nemohla být ověřena, protože její vydavatel není dostupný. Chcete-li pokračovat, aktualizujte ji nebo přidejte jinou kartu.',
    new_account_information_available:
      'Vaše karta končící na {{last4}} je neplatná. Chcete-li pokračovat, aktualizujte ji nebo přidejte jinou kartu.',
    no_action_taken:
      'Vaše karta končící na {{last4}} nemohla být zpracována. Chcete-li pokračovat, aktualizujte ji nebo přidejte jinou kartu.',
    not_permitted:
      'Vaše karta končící na {{last4}} není povolena. Chcete-li pokračovat, aktualizujte ji nebo přidejte jinou kartu.',
    offline_pin_required:
      'Vaše karta končící na {{last4}} vyžaduje PIN. Chcete-li pokračovat, aktualizujte ji nebo přidejte jinou kartu.',
    online_or_offline_pin_required:
      'Vaše karta končící na {{last4}} vyžaduje PIN. Chcete-li pokračovat, aktualizujte ji nebo přidejte jinou kartu.',
    pickup_card:
      'Vaše karta končící na {{last4}} byla zamítnuta. Chcete-li pokračovat, aktualizujte ji nebo přidejte jinou kartu.',
    pin_try_exceeded:
      'Vaše karta končící na {{last4}} překročila povolený počet pokusů o zadání PIN. Chcete-li pokračovat, aktualizujte ji nebo přidejte jinou kartu.',
    processing_error:
      'Vaše karta končící na {{last4}} nemohla být kvůli systémové chybě zpracována. Chcete-li pokračovat, aktualizujte ji nebo přidejte jinou kartu.',
    reenter_transaction:
      'Vaše karta končící na {{last4}} nemohla být zpracována. Zkuste to znovu nebo použijte jinou kartu.',
    restricted_card:
      'Vaše karta končící na {{last4}} má omezení a nelze ji použít. Chcete-li pokračovat, aktualizujte ji nebo přidejte jinou kartu.',
    revocation_of_all_authorizations:
      'Vaše karta končící na {{last4}} nemohla být použita, protože autorizace byla odvolána. Chcete-li pokračovat, aktualizujte ji nebo přidejte jinou kartu.',
    revocation_of_authorization:
      'Vaše karta končící na {{last4}} nemohla být použita kvůli potížím s autorizací. Chcete-li pokračovat, aktualizujte ji nebo přidejte jinou kartu.',
    security_violation:
      'Vaše karta končící na {{last4}} byla z bezpečnostních důvodů zablokována. Chcete-li pokračovat, aktualizujte ji nebo přidejte jinou kartu.',
    service_not_allowed:
      'Vaše karta končící na {{last4}} není pro tuto službu povolena. Chcete-li pokračovat, aktualizujte ji nebo přidejte jinou kartu.',
    stop_payment_order:
      'Vaše karta končící na {{last4}} má příkaz k zastavení plateb. Chcete-li pokračovat, aktualizujte ji nebo přidejte jinou kartu.',
    transaction_not_allowed:
      'Vaše karta končící na {{last4}} byla zamítnuta. Chcete-li pokračovat, aktualizujte ji nebo přidejte jinou kartu.',
    try_again_later:
      'Vaše karta končící na {{last4}} nemohla být zpracována. Zkuste to později nebo použijte jinou kartu.',
    withdrawal_count_limit_exceeded:
      'Vaše karta končící na {{last4}} překročila svůj limit. Chcete-li pokračovat, aktualizujte ji nebo přidejte jinou kartu.',
    generic:
      'Vaše karta končící na {{last4}} byla zamítnuta. Chcete-li pokračovat, aktualizujte ji nebo přidejte jinou kartu.',
  },
};
