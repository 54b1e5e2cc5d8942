/*
 * Holds the Luxembourgish messages shown when a payment fails, as a short heading plus a table of
 * explanations keyed by decline reason. The snake_case keys are reason codes, not screen names, so
 * a reason can be turned into a sentence by a direct property lookup. The object does no lookup or
 * fallback itself; a reader that meets a code absent from the table has to choose an entry such as
 * default or generic. Nothing here runs or changes after loading, and the imported type serves
 * only the compile-time check.
 */
import type { Translation } from '../schema';

/**
 * Every entry under decline except default contains {{last4}}, so default is the one that still
 * reads properly when no card digits are known; generic needs them. With last4 = 4242,
 * expired_card begins "Är Kaart, déi op 4242 ophält, ass ofgelaf." Several codes share a sentence
 * on purpose of meaning: call_issuer, do_not_honor and do_not_try_again all give an unknown
 * reason, and pickup_card reads the same as generic_decline. Keep such keys separate, since each
 * is its own lookup target. Most entries ask for the card to be updated or another added, but
 * reenter_transaction and try_again_later suggest retrying or using another card.
 */
export const payment: Translation['payment'] = {
  declined: 'Bezuelung refuséiert',
  decline: {
    default: 'Är Bezuelung konnt net verschafft ginn. Probéiert w.e.g. eng aner Bezuelmethod.',
    card_declined: 'Är Kaart, déi op {{last4}} ophält, gouf refuséiert.',
    authentication_required:
      "Är Kaart, déi op {{last4}} ophält, brauch eng Authentifizéierung wéi 3D Secure. Aktualiséiert w.e.g. d'Kaart oder setzt eng aner dobäi, fir weiderzemaachen.",
    approve_with_id:
      "Är Kaart, déi op {{last4}} ophält, konnt net autoriséiert ginn. Aktualiséiert w.e.g. d'Kaart oder setzt eng aner dobäi, fir weiderzemaachen.",
    call_issuer:
      "Är Kaart, déi op {{last4}} ophält, gouf aus engem onbekannte Grond refuséiert. Aktualiséiert w.e.g. d'Kaart oder setzt eng aner dobäi, fir weiderzemaachen.",
    card_not_supported:
      "Är Kaart, déi op {{last4}} ophält, ënnerstëtzt dës Zort Akaf net. Aktualiséiert w.e.g. d'Kaart oder setzt eng aner dobäi, fir weiderzemaachen.",
    card_velocity_exceeded:
      "Är Kaart, déi op {{last4}} ophält, huet déi erlaabte Limitt iwwerschratt. Aktualiséiert w.e.g. d'Kaart oder setzt eng aner dobäi, fir weiderzemaachen.",
    currency_not_supported:
      "Är Kaart, déi op {{last4}} ophält, ënnerstëtzt dës Wärung net. Aktualiséiert w.e.g. d'Kaart oder setzt eng aner dobäi, fir weiderzemaachen.",
    do_not_honor:
      "Är Kaart, déi op {{last4}} ophält, gouf aus engem onbekannte Grond refuséiert. Aktualiséiert w.e.g. d'Kaart oder setzt eng aner dobäi, fir weiderzemaachen.",
    do_not_try_again:
      "Är Kaart, déi op {{last4}} ophält, gouf aus engem onbekannte Grond refuséiert. Aktualiséiert w.e.g. d'Kaart oder setzt eng aner dobäi, fir weiderzemaachen.",
    duplicate_transaction:
      "Är Kaart, déi op {{last4}} ophält, gouf viru kuerzem fir déiselwecht Transaktioun benotzt. Aktualiséiert w.e.g. d'Kaart oder setzt eng aner dobäi, fir weiderzemaachen.",
    expired_card:
      "Är Kaart, déi op {{last4}} ophält, ass ofgelaf. Aktualiséiert w.e.g. d'Kaart oder setzt eng aner dobäi, fir weiderzemaachen.",
    fraudulent:
      "Är Kaart, déi op {{last4}} ophält, gouf aus Sécherheetsgrënn refuséiert. Aktualiséiert w.e.g. d'Kaart oder setzt eng aner dobäi, fir weiderzemaachen.",
    generic_decline:
      "Är Kaart, déi op {{last4}} ophält, gouf refuséiert. Aktualiséiert w.e.g. d'Kaart oder setzt eng aner dobäi, fir weiderzemaachen.",
    incorrect_address:
      "Är Kaart, déi op {{last4}} ophält, huet eng falsch Rechnungsadress. Aktualiséiert w.e.g. d'Kaart oder setzt eng aner dobäi, fir weiderzemaachen.",
    incorrect_cvc:
      "Är Kaart, déi op {{last4}} ophält, huet e falsche CVC. Aktualiséiert w.e.g. d'Kaart oder setzt eng aner dobäi, fir weiderzemaachen.",
    incorrect_number:
      "Är Kaart, déi op {{last4}} ophält, huet eng falsch Kaartennummer. Aktualiséiert w.e.g. d'Kaart oder setzt eng aner dobäi, fir weiderzemaachen.",
    incorrect_pin:
      "Är Kaart, déi op {{last4}} ophält, huet e falsche PIN. Aktualiséiert w.e.g. d'Kaart oder setzt eng aner dobäi, fir weiderzemaachen.",
    incorrect_zip:
      "Är Kaart, déi op {{last4}} ophält, huet eng falsch Postleetzuel. Aktualiséiert w.e.g. d'Kaart oder setzt eng aner dobäi, fir weiderzemaachen.",
    insufficient_funds:
      "Är Kaart, déi op {{last4}} ophält, huet net genuch Sue. Aktualiséiert w.e.g. d'Kaart oder setzt eng aner dobäi, fir weiderzemaachen.",
    invalid_account:
      "Är Kaart, déi op {{last4}} ophält, ass ongülteg. Aktualiséiert w.e.g. d'Kaart oder setzt eng aner dobäi, fir weiderzemaachen.",
    invalid_amount:
      "Är Kaart, déi op {{last4}} ophält, krut en ongültege Betrag. Aktualiséiert w.e.g. d'Kaart oder setzt eng aner dobäi, fir weiderzemaachen.",
    invalid_cvc:
      "Är Kaart, déi op {{last4}} ophält, huet e falsche CVC. Aktualiséiert w.e.g. d'Kaart oder setzt eng aner dobäi, fir weiderzemaachen.",
    invalid_expiry_month:
      "Är Kaart, déi op {{last4}} ophält, huet en ongültegen Oflafmount. Aktualiséiert w.e.g. d'Kaart oder setzt eng aner dobäi, fir weiderzemaachen.",
    invalid_expiry_year:
      "Är Kaart, déi op {{last4}} ophält, huet en ongültegt Oflafjoer. Aktualiséiert w.e.g. d'Kaart oder setzt eng aner dobäi, fir weiderzemaachen.",
    invalid_number:
      "Är Kaart, déi op {{last4}} ophält, huet eng falsch Kaartennummer. Aktualiséiert w.e.g. d'Kaart oder setzt eng aner dobäi, fir weiderzemaachen.",
    invalid_pin:
      "Är Kaart, déi op {{last4}} ophält, huet e falsche PIN. Aktualiséiert w.e.g. d'Kaart oder setzt eng aner dobäi, fir weiderzemaachen.",
    issuer_not_available:
      "Är Kaart, déi op {{last4}} ophält, gouf net verschafft, well d'Bank net z'erreeche war. Aktualiséiert w.e.g. d'Kaart oder setzt eng aner dobäi, fir weiderzemaachen.",
    new_account_information_available:
      "Är Kaart, déi op {{last4}} ophält, ass ongülteg. Aktualiséiert w.e.g. d'Kaart oder setzt eng aner dobäi, fir weiderzemaachen.",
    no_action_taken:
      "Är Kaart, déi op {{last4}} ophält, konnt net verschafft ginn. Aktualiséiert w.e.g. d'Kaart oder setzt eng aner dobäi, fir weiderzemaachen.",
    not_permitted:
      "Är Kaart, déi op {{last4}} ophält, ass net erlaabt. Aktualiséiert w.e.g. d'Kaart oder setzt eng aner dobäi, fir weiderzemaachen.",
    offline_pin_required:
      "Är Kaart, déi op {{last4}} ophält, brauch e PIN. Aktualiséiert w.e.g. d'Kaart oder setzt eng aner dobäi, fir weiderzemaachen.",
    online_or_offline_pin_required:
      "Är Kaart, déi op {{last4}} ophält, brauch e PIN. Aktualiséiert w.e.g. d'Kaart oder setzt eng aner dobäi, fir weiderzemaachen.",
    pickup_card:
      "Är Kaart, déi op {{last4}} ophält, gouf refuséiert. Aktualiséiert w.e.g. d'Kaart oder setzt eng aner dobäi, fir weiderzemaachen.",
    pin_try_exceeded:
      "Är Kaart, déi op {{last4}} ophält, huet d'Zuel vun de PIN-Versich iwwerschratt. Aktualiséiert w.e.g. d'Kaart oder setzt eng aner dobäi, fir weiderzemaachen.",
    processing_error:
      "Är Kaart, déi op {{last4}} ophält, konnt wéinst engem Systemfeeler net verschafft ginn. Aktualiséiert w.e.g. d'Kaart oder setzt eng aner dobäi, fir weiderzemaachen.",
    reenter_transaction:
      'Är Kaart, déi op {{last4}} ophält, konnt net verschafft ginn. Probéiert w.e.g. nach eng Kéier oder huelt eng aner Kaart.',
    restricted_card:
      "Är Kaart, déi op {{last4}} ophält, ass ageschränkt a kann net benotzt ginn. Aktualiséiert w.e.g. d'Kaart oder setzt eng aner dobäi, fir weiderzemaachen.",
    revocation_of_all_authorizations:
      "Är Kaart, déi op {{last4}} ophält, konnt net benotzt ginn, well d'Autorisatioun zréckgezu gouf. Aktualiséiert w.e.g. d'Kaart oder setzt eng aner dobäi, fir weiderzemaachen.",
    revocation_of_authorization:
      "Är Kaart, déi op {{last4}} ophält, konnt wéinst engem Problem mat der Autorisatioun net benotzt ginn. Aktualiséiert w.e.g. d'Kaart oder setzt eng aner dobäi, fir weiderzemaachen.",
    security_violation:
      "Är Kaart, déi op {{last4}} ophält, gouf wéinst engem Sécherheetsproblem gespaart. Aktualiséiert w.e.g. d'Kaart oder setzt eng aner dobäi, fir weiderzemaachen.",
    service_not_allowed:
      "Är Kaart, déi op {{last4}} ophält, ass fir dëse Service net erlaabt. Aktualiséiert w.e.g. d'Kaart oder setzt eng aner dobäi, fir weiderzemaachen.",
    stop_payment_order:
      "Är Kaart, déi op {{last4}} ophält, huet e Bezuelstopp. Aktualiséiert w.e.g. d'Kaart oder setzt eng aner dobäi, fir weiderzemaachen.",
    transaction_not_allowed:
      "Är Kaart, déi op {{last4}} ophält, gouf refuséiert. Aktualiséiert w.e.g. d'Kaart oder setzt eng aner dobäi, fir weiderzemaachen.",
    try_again_later:
      'Är Kaart, déi op {{last4}} ophält, konnt net verschafft ginn. Probéiert w.e.g. méi spéit oder huelt eng aner Kaart.',
    withdrawal_count_limit_exceeded:
      "Är Kaart, déi op {{last4}} ophält, huet hir Limitt iwwerschratt. Aktualiséiert w.e.g. d'Kaart oder setzt eng aner dobäi, fir weiderzemaachen.",
    generic:
      "Är Kaart, déi op {{last4}} ophält, gouf refuséiert. Aktualiséiert w.e.g. d'Kaart oder setzt eng aner dobäi, fir weiderzemaachen.",
  },
};
