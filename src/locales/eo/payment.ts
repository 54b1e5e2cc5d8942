/*
 * Supplies the Esperanto wording shown when a payment is refused: one short heading plus a map
 * from decline reason to a full sentence. The object holds plain strings with no logic, so a
 * message is picked by using the reason code as a key under `decline`. The text comes back with
 * its double-brace slot still in place, and the caller has to fill that in before display. The
 * type-only import is erased at compile time, so the schema checks the shape of this object
 * without adding a runtime dependency.
 */
import type { Translation } from '../schema';

/**
 * `default` is the one entry under `decline` without `{{last4}}`, so it suits a failure where no
 * card digits are known; `generic` still needs them. With last4 = 4242, `expired_card` begins "Via
 * karto finiĝanta per 4242 eksvalidiĝis." The slot name must stay exactly as written, since a
 * translated or respelled name would no longer match the value passed in. Several codes share one
 * sentence on purpose of lookup: `call_issuer`, `do_not_honor` and `do_not_try_again` read alike,
 * as do `generic_decline`, `pickup_card`, `transaction_not_allowed` and `generic`. Rewording one
 * leaves its twins unchanged, and merging them would remove keys.
 */
export const payment: Translation['payment'] = {
  declined: 'Pago rifuzita',
  decline: {
    default: 'Via pago ne povis esti traktita. Bonvolu provi alian pagmanieron.',
    card_declined: 'Via karto finiĝanta per {{last4}} estas rifuzita.',
    authentication_required:
      'Via karto finiĝanta per {{last4}} postulas aŭtentigon, ekzemple 3D Secure. Bonvolu ĝisdatigi ĝin aŭ aldoni alian karton por daŭrigi.',
    approve_with_id:
      'Via karto finiĝanta per {{last4}} ne povis esti rajtigita. Bonvolu ĝisdatigi ĝin aŭ aldoni alian karton por daŭrigi.',
    call_issuer:
      'Via karto finiĝanta per {{last4}} estas rifuzita pro nekonata kialo. Bonvolu ĝisdatigi ĝin aŭ aldoni alian karton por daŭrigi.',
    card_not_supported:
      'Via karto finiĝanta per {{last4}} ne ebligas ĉi tian aĉeton. Bonvolu ĝisdatigi ĝin aŭ aldoni alian karton por daŭrigi.',
    card_velocity_exceeded:
      'Via karto finiĝanta per {{last4}} superis la permesitan limon. Bonvolu ĝisdatigi ĝin aŭ aldoni alian karton por daŭrigi.',
    currency_not_supported:
      'Via karto finiĝanta per {{last4}} ne ebligas la indikitan valuton. Bonvolu ĝisdatigi ĝin aŭ aldoni alian karton por daŭrigi.',
    do_not_honor:
      'Via karto finiĝanta per {{last4}} estas rifuzita pro nekonata kialo. Bonvolu ĝisdatigi ĝin aŭ aldoni alian karton por daŭrigi.',
    do_not_try_again:
      'Via karto finiĝanta per {{last4}} estas rifuzita pro nekonata kialo. Bonvolu ĝisdatigi ĝin aŭ aldoni alian karton por daŭrigi.',
    duplicate_transaction:
      'Via karto finiĝanta per {{last4}} ĵus faris identan pagon. Bonvolu ĝisdatigi ĝin aŭ aldoni alian karton por daŭrigi.',
    expired_card:
      'Via karto finiĝanta per {{last4}} eksvalidiĝis. Bonvolu ĝisdatigi ĝin aŭ aldoni alian karton por daŭrigi.',
    fraudulent:
      'Via karto finiĝanta per {{last4}} estas rifuzita pro sekurecaj kialoj. Bonvolu ĝisdatigi ĝin aŭ aldoni alian karton por daŭrigi.',
    generic_decline:
      'Via karto finiĝanta per {{last4}} estas rifuzita. Bonvolu ĝisdatigi ĝin aŭ aldoni alian karton por daŭrigi.',
    incorrect_address:
      'Via karto finiĝanta per {{last4}} havas malĝustan fakturadreson. Bonvolu ĝisdatigi ĝin aŭ aldoni alian karton por daŭrigi.',
    incorrect_cvc:
      'Via karto finiĝanta per {{last4}} havas malĝustan CVC-kodon. Bonvolu ĝisdatigi ĝin aŭ aldoni alian karton por daŭrigi.',
    incorrect_number:
      'Via karto finiĝanta per {{last4}} havas malĝustan kartnumeron. Bonvolu ĝisdatigi ĝin aŭ aldoni alian karton por daŭrigi.',
    incorrect_pin:
      'Via karto finiĝanta per {{last4}} havas malĝustan PIN-kodon. Bonvolu ĝisdatigi ĝin aŭ aldoni alian karton por daŭrigi.',
    incorrect_zip:
      'Via karto finiĝanta per {{last4}} havas malĝustan poŝtkodon. Bonvolu ĝisdatigi ĝin aŭ aldoni alian karton por daŭrigi.',
    insufficient_funds:
      'Via karto finiĝanta per {{last4}} ne havas sufiĉe da mono. Bonvolu ĝisdatigi ĝin aŭ aldoni alian karton por daŭrigi.',
    invalid_account:
      'Via karto finiĝanta per {{last4}} estas nevalida. Bonvolu ĝisdatigi ĝin aŭ aldoni alian karton por daŭrigi.',
    invalid_amount:
      'Via karto finiĝanta per {{last4}} havas nevalidan pagsumon. Bonvolu ĝisdatigi ĝin aŭ aldoni alian karton por daŭrigi.',
    invalid_cvc:
      'Via karto finiĝanta per {{last4}} havas malĝustan CVC-kodon. Bonvolu ĝisdatigi ĝin aŭ aldoni alian karton por daŭrigi.',
    invalid_expiry_month:
      'Via karto finiĝanta per {{last4}} havas nevalidan monaton de eksvalidiĝo. Bonvolu ĝisdatigi ĝin aŭ aldoni alian karton por daŭrigi.',
    invalid_expiry_year:
      'Via karto finiĝanta per {{last4}} havas nevalidan jaron de eksvalidiĝo. Bonvolu ĝisdatigi ĝin aŭ aldoni alian karton por daŭrigi.',
    invalid_number:
      'Via karto finiĝanta per {{last4}} havas malĝustan kartnumeron. Bonvolu ĝisdatigi ĝin aŭ aldoni alian karton por daŭrigi.',
    invalid_pin:
      'Via karto finiĝanta per {{last4}} havas malĝustan PIN-kodon. Bonvolu ĝisdatigi ĝin aŭ aldoni alian karton por daŭrigi.',
    issuer_not_available:
      'La eldoninto de via karto finiĝanta per {{last4}} ne estis atingebla. Bonvolu ĝisdatigi ĝin aŭ aldoni alian karton por daŭrigi.',
    new_account_information_available:
      'Via karto finiĝanta per {{last4}} estas nevalida. Bonvolu ĝisdatigi ĝin aŭ aldoni alian karton por daŭrigi.',
    no_action_taken:
      'Via karto finiĝanta per {{last4}} ne povis esti traktita. Bonvolu ĝisdatigi ĝin aŭ aldoni alian karton por daŭrigi.',
    not_permitted:
      'Via karto finiĝanta per {{last4}} ne estas permesata. Bonvolu ĝisdatigi ĝin aŭ aldoni alian karton por daŭrigi.',
    offline_pin_required:
      'Via karto finiĝanta per {{last4}} postulas PIN-kodon. Bonvolu ĝisdatigi ĝin aŭ aldoni alian karton por daŭrigi.',
    online_or_offline_pin_required:
      'Via karto finiĝanta per {{last4}} postulas PIN-kodon. Bonvolu ĝisdatigi ĝin aŭ aldoni alian karton por daŭrigi.',
    pickup_card:
      'Via karto finiĝanta per {{last4}} estas rifuzita. Bonvolu ĝisdatigi ĝin aŭ aldoni alian karton por daŭrigi.',
    pin_try_exceeded:
      'Via karto finiĝanta per {{last4}} superis la maksimuman nombron da PIN-provoj. Bonvolu ĝisdatigi ĝin aŭ aldoni alian karton por daŭrigi.',
    processing_error:
      'Via karto finiĝanta per {{last4}} ne povis esti traktita pro sistema eraro. Bonvolu ĝisdatigi ĝin aŭ aldoni alian karton por daŭrigi.',
    reenter_transaction:
      'Via karto finiĝanta per {{last4}} ne povis esti traktita. Bonvolu reprovi aŭ uzi alian karton.',
    restricted_card:
      'Via karto finiĝanta per {{last4}} havas limigojn kaj ne povas esti uzata. Bonvolu ĝisdatigi ĝin aŭ aldoni alian karton por daŭrigi.',
    revocation_of_all_authorizations:
      'Via karto finiĝanta per {{last4}} ne povis esti uzata pro nuligita rajtigo. Bonvolu ĝisdatigi ĝin aŭ aldoni alian karton por daŭrigi.',
    revocation_of_authorization:
      'Via karto finiĝanta per {{last4}} ne povis esti uzata pro problemo pri la rajtigo. Bonvolu ĝisdatigi ĝin aŭ aldoni alian karton por daŭrigi.',
    security_violation:
      'Via karto finiĝanta per {{last4}} estas blokita pro sekureca problemo. Bonvolu ĝisdatigi ĝin aŭ aldoni alian karton por daŭrigi.',
    service_not_allowed:
      'Via karto finiĝanta per {{last4}} ne estas permesata por ĉi tiu servo. Bonvolu ĝisdatigi ĝin aŭ aldoni alian karton por daŭrigi.',
    stop_payment_order:
      'Via karto finiĝanta per {{last4}} havas ordonon haltigi pagojn. Bonvolu ĝisdatigi ĝin aŭ aldoni alian karton por daŭrigi.',
    transaction_not_allowed:
      'Via karto finiĝanta per {{last4}} estas rifuzita. Bonvolu ĝisdatigi ĝin aŭ aldoni alian karton por daŭrigi.',
    try_again_later:
      'Via karto finiĝanta per {{last4}} ne povis esti traktita. Bonvolu reprovi poste aŭ uzi alian karton.',
    withdrawal_count_limit_exceeded:
      'Via karto finiĝanta per {{last4}} superis sian limon. Bonvolu ĝisdatigi ĝin aŭ aldoni alian karton por daŭrigi.',
    generic:
      'Via karto finiĝanta per {{last4}} estas rifuzita. Bonvolu ĝisdatigi ĝin aŭ aldoni alian karton por daŭrigi.',
  },
};
