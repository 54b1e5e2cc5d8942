/*
 * Provides the Hungarian messages shown when a card payment fails. The top-level string is a short
 * heading, and the nested object maps snake_case decline codes to full sentences, so a reason code
 * can serve directly as the lookup key. Most sentences follow one pattern: name the card by its
 * last four digits, give the reason, then ask the user to update it or enter another card. Keeping
 * that pattern lets the user see which card failed and what to do next, whatever the code was.
 * There is no fallback logic here; choosing default or generic for an unlisted code is up to the
 * caller.
 */
import type { Translation } from '../schema';

/**
 * Note that declined is a string while decline is the object of reasons, one letter apart. Only
 * default omits last4, so it still reads correctly when no card digits are known; the others need
 * that value. With last4 as 4242, insufficient_funds gives "A(z) 4242 végű kártyáján nincs
 * elegendő fedezet." The "A(z)" form is needed because the article follows the spoken number: 4242
 * takes "a", 5100 takes "az". Some codes share deliberately vague wording: do_not_honor and
 * call_issuer cite an unknown reason, and pickup_card reports a plain decline. The
 * reenter_transaction and try_again_later texts suggest retrying instead of updating the card.
 */
export const payment: Translation['payment'] = {
  declined: 'Fizetés elutasítva',
  decline: {
    default: 'A fizetést nem sikerült feldolgozni. Próbáljon másik fizetési módot.',
    card_declined: 'A(z) {{last4}} végű kártyáját elutasították.',
    authentication_required:
      'A(z) {{last4}} végű kártyája hitelesítést igényel, például 3D Secure-t. A folytatáshoz frissítse, vagy adjon meg másik kártyát.',
    approve_with_id:
      'A(z) {{last4}} végű kártyáját nem sikerült engedélyeztetni. A folytatáshoz frissítse, vagy adjon meg másik kártyát.',
    call_issuer:
      'A(z) {{last4}} végű kártyáját ismeretlen okból elutasították. A folytatáshoz frissítse, vagy adjon meg másik kártyát.',
    card_not_supported:
      'A(z) {{last4}} végű kártyája nem támogatja az ilyen vásárlást. A folytatáshoz frissítse, vagy adjon meg másik kártyát.',
    card_velocity_exceeded:
      'A(z) {{last4}} végű kártyája túllépte a megengedett keretet. A folytatáshoz frissítse, vagy adjon meg másik kártyát.',
    currency_not_supported:
      'A(z) {{last4}} végű kártyája nem támogatja a megadott pénznemet. A folytatáshoz frissítse, vagy adjon meg másik kártyát.',
    do_not_honor:
      'A(z) {{last4}} végű kártyáját ismeretlen okból elutasították. A folytatáshoz frissítse, vagy adjon meg másik kártyát.',
    do_not_try_again:
      'A(z) {{last4}} végű kártyáját ismeretlen okból elutasították. A folytatáshoz frissítse, vagy adjon meg másik kártyát.',
    duplicate_transaction:
      'A(z) {{last4}} végű kártyájával nemrég már történt egy ugyanilyen tranzakció. A folytatáshoz frissítse, vagy adjon meg másik kártyát.',
    expired_card:
      'A(z) {{last4}} végű kártyája lejárt. A folytatáshoz frissítse, vagy adjon meg másik kártyát.',
    fraudulent:
      'A(z) {{last4}} végű kártyáját biztonsági okból elutasították. A folytatáshoz frissítse, vagy adjon meg másik kártyát.',
    generic_decline:
      'A(z) {{last4}} végű kártyáját elutasították. A folytatáshoz frissítse, vagy adjon meg másik kártyát.',
    incorrect_address:
      'A(z) {{last4}} végű kártyájához hibás számlázási cím tartozik. A folytatáshoz frissítse, vagy adjon meg másik kártyát.',
    incorrect_cvc:
      'A(z) {{last4}} végű kártyájához hibás CVC-kód tartozik. A folytatáshoz frissítse, vagy adjon meg másik kártyát.',
    incorrect_number:
      'A(z) {{last4}} végű kártyájának száma hibás. A folytatáshoz frissítse, vagy adjon meg másik kártyát.',
    incorrect_pin:
      'A(z) {{last4}} végű kártyájához hibás PIN-kód tartozik. A folytatáshoz frissítse, vagy adjon meg másik kártyát.',
    incorrect_zip:
      'A(z) {{last4}} végű kártyájához hibás irányítószám tartozik. A folytatáshoz frissítse, vagy adjon meg másik kártyát.',
    insufficient_funds:
      'A(z) {{last4}} végű kártyáján nincs elegendő fedezet. A folytatáshoz frissítse, vagy adjon meg másik kártyát.',
    invalid_account:
      'A(z) {{last4}} végű kártyája érvénytelen. A folytatáshoz frissítse, vagy adjon meg másik kártyát.',
    invalid_amount:
      'A(z) {{last4}} végű kártyájával érvénytelen összeget próbált fizetni. A folytatáshoz frissítse, vagy adjon meg másik kártyát.',
    invalid_cvc:
      'A(z) {{last4}} végű kártyájához hibás CVC-kód tartozik. A folytatáshoz frissítse, vagy adjon meg másik kártyát.',
    invalid_expiry_month:
      'A(z) {{last4}} végű kártyájának lejárati hónapja érvénytelen. A folytatáshoz frissítse, vagy adjon meg másik kártyát.',
    invalid_expiry_year:
      'A(z) {{last4}} végű kártyájának lejárati éve érvénytelen. A folytatáshoz frissítse, vagy adjon meg másik kártyát.',
    invalid_number:
      'A(z) {{last4}} végű kártyájának száma hibás. A folytatáshoz frissítse, vagy adjon meg másik kártyát.',
    invalid_pin:
      'A(z) {{last4}} végű kártyájához hibás PIN-kód tartozik. A folytatáshoz frissítse, vagy adjon meg másik kártyát.',
    issuer_not_available:
      'A(z) {{last4}} végű kártyájának kibocsátója nem érhető el. A folytatáshoz frissítse, vagy adjon meg másik kártyát.',
    new_account_information_available:
      'A(z) {{last4}} végű kártyája érvénytelen. A folytatáshoz frissítse, vagy adjon meg másik kártyát.',
    no_action_taken:
      'A(z) {{last4}} végű kártyáját nem sikerült feldolgozni. A folytatáshoz frissítse, vagy adjon meg másik kártyát.',
    not_permitted:
      'A(z) {{last4}} végű kártyája nem engedélyezett. A folytatáshoz frissítse, vagy adjon meg másik kártyát.',
    offline_pin_required:
      'A(z) {{last4}} végű kártyájához PIN-kód szükséges. A folytatáshoz frissítse, vagy adjon meg másik kártyát.',
    online_or_offline_pin_required:
      'A(z) {{last4}} végű kártyájához PIN-kód szükséges. A folytatáshoz frissítse, vagy adjon meg másik kártyát.',
    pickup_card:
      'A(z) {{last4}} végű kártyáját elutasították. A folytatáshoz frissítse, vagy adjon meg másik kártyát.',
    pin_try_exceeded:
      'A(z) {{last4}} végű kártyájánál túl sokszor adtak meg hibás PIN-kódot. A folytatáshoz frissítse, vagy adjon meg másik kártyát.',
    processing_error:
      'A(z) {{last4}} végű kártyáját rendszerhiba miatt nem sikerült feldolgozni. A folytatáshoz frissítse, vagy adjon meg másik kártyát.',
    reenter_transaction:
      'A(z) {{last4}} végű kártyáját nem sikerült feldolgozni. Próbálja újra, vagy használjon másik kártyát.',
    restricted_card:
      'A(z) {{last4}} végű kártyája korlátozás alatt áll, és nem használható. A folytatáshoz frissítse, vagy adjon meg másik kártyát.',
    revocation_of_all_authorizations:
      'A(z) {{last4}} végű kártyája nem használható, mert az engedélyét visszavonták. A folytatáshoz frissítse, vagy adjon meg másik kártyát.',
    revocation_of_authorization:
      'A(z) {{last4}} végű kártyája engedélyezési probléma miatt nem használható. A folytatáshoz frissítse, vagy adjon meg másik kártyát.',
    security_violation:
      'A(z) {{last4}} végű kártyáját biztonsági probléma miatt letiltották. A folytatáshoz frissítse, vagy adjon meg másik kártyát.',
    service_not_allowed:
      'A(z) {{last4}} végű kártyája ennél a szolgáltatásnál nem használható. A folytatáshoz frissítse, vagy adjon meg másik kártyát.',
    stop_payment_order:
      'A(z) {{last4}} végű kártyájáról letiltották a fizetést. A folytatáshoz frissítse, vagy adjon meg másik kártyát.',
    transaction_not_allowed:
      'A(z) {{last4}} végű kártyáját elutasították. A folytatáshoz frissítse, vagy adjon meg másik kártyát.',
    try_again_later:
      'A(z) {{last4}} végű kártyáját nem sikerült feldolgozni. Próbálja újra később, vagy használjon másik kártyát.',
    withdrawal_count_limit_exceeded:
      'A(z) {{last4}} végű kártyája túllépte a keretét. A folytatáshoz frissítse, vagy adjon meg másik kártyát.',
    generic:
      'A(z) {{last4}} végű kártyáját elutasították. A folytatáshoz frissítse, vagy adjon meg másik kártyát.',
  },
};
