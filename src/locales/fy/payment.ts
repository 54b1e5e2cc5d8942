/*
 * Provides the Frisian messages for a refused payment, as a general heading and a table of
 * explanations keyed by decline code. A caller looks up the code under decline and substitutes the
 * card's final digits for {{last4}}. The table is plain constant data, so a code that is not
 * listed simply yields undefined, and any fallback to default or generic has to be made by the
 * caller. Its shape is checked against Translation['payment'], the same section type the French
 * payment messages use, so a key added to the schema must be added in both languages.
 */
import type { Translation } from '../schema';

/**
 * Two entries can serve as general answers: default mentions no card and needs no data, while
 * generic contains {{last4}} and reads properly only when the digits are supplied. With last4 as
 * 4242, insufficient_funds begins "Dyn kaart dy't einiget op 4242 hat net genôch saldo". The
 * apostrophe in "dy't" is why the card messages use double quotes. Separate codes may carry equal
 * text, such as incorrect_cvc and invalid_cvc, or generic_decline, pickup_card,
 * transaction_not_allowed and generic. Keep every such key even so, since each is looked up by its
 * own name. fraudulent tells the user only of security reasons.
 */
export const payment: Translation['payment'] = {
  declined: 'Betelling wegere',
  decline: {
    default: 'Dyn betelling koe net ferwurke wurde. Besykje in oare betelwize.',
    card_declined: "Dyn kaart dy't einiget op {{last4}} is wegere.",
    authentication_required:
      "Dyn kaart dy't einiget op {{last4}} freget om ferifikaasje, lykas 3D Secure. Wurkje de kaart by of foegje in oare ta om troch te gean.",
    approve_with_id:
      "Dyn kaart dy't einiget op {{last4}} koe net autorisearre wurde. Wurkje de kaart by of foegje in oare ta om troch te gean.",
    call_issuer:
      "Dyn kaart dy't einiget op {{last4}} is om in ûnbekende reden wegere. Wurkje de kaart by of foegje in oare ta om troch te gean.",
    card_not_supported:
      "Dyn kaart dy't einiget op {{last4}} stipet dit soart oankeap net. Wurkje de kaart by of foegje in oare ta om troch te gean.",
    card_velocity_exceeded:
      "Dyn kaart dy't einiget op {{last4}} is oer de tastiene limyt. Wurkje de kaart by of foegje in oare ta om troch te gean.",
    currency_not_supported:
      "Dyn kaart dy't einiget op {{last4}} stipet dizze faluta net. Wurkje de kaart by of foegje in oare ta om troch te gean.",
    do_not_honor:
      "Dyn kaart dy't einiget op {{last4}} is om in ûnbekende reden wegere. Wurkje de kaart by of foegje in oare ta om troch te gean.",
    do_not_try_again:
      "Dyn kaart dy't einiget op {{last4}} is om in ûnbekende reden wegere. Wurkje de kaart by of foegje in oare ta om troch te gean.",
    duplicate_transaction:
      "Dyn kaart dy't einiget op {{last4}} is krekt brûkt foar deselde transaksje. Wurkje de kaart by of foegje in oare ta om troch te gean.",
    expired_card:
      "Dyn kaart dy't einiget op {{last4}} is ferrûn. Wurkje de kaart by of foegje in oare ta om troch te gean.",
    fraudulent:
      "Dyn kaart dy't einiget op {{last4}} is om feilichheidsredenen wegere. Wurkje de kaart by of foegje in oare ta om troch te gean.",
    generic_decline:
      "Dyn kaart dy't einiget op {{last4}} is wegere. Wurkje de kaart by of foegje in oare ta om troch te gean.",
    incorrect_address:
      "Dyn kaart dy't einiget op {{last4}} hat in ferkeard faktueradres. Wurkje de kaart by of foegje in oare ta om troch te gean.",
    incorrect_cvc:
      "Dyn kaart dy't einiget op {{last4}} hat in ferkearde CVC. Wurkje de kaart by of foegje in oare ta om troch te gean.",
    incorrect_number:
      "Dyn kaart dy't einiget op {{last4}} hat in ferkeard kaartnûmer. Wurkje de kaart by of foegje in oare ta om troch te gean.",
    incorrect_pin:
      "Dyn kaart dy't einiget op {{last4}} hat in ferkearde PIN. Wurkje de kaart by of foegje in oare ta om troch te gean.",
    incorrect_zip:
      "Dyn kaart dy't einiget op {{last4}} hat in ferkearde postkoade. Wurkje de kaart by of foegje in oare ta om troch te gean.",
    insufficient_funds:
      "Dyn kaart dy't einiget op {{last4}} hat net genôch saldo. Wurkje de kaart by of foegje in oare ta om troch te gean.",
    invalid_account:
      "Dyn kaart dy't einiget op {{last4}} is net jildich. Wurkje de kaart by of foegje in oare ta om troch te gean.",
    invalid_amount:
      "Dyn kaart dy't einiget op {{last4}} krige in ûnjildich betelbedrach. Wurkje de kaart by of foegje in oare ta om troch te gean.",
    invalid_cvc:
      "Dyn kaart dy't einiget op {{last4}} hat in ferkearde CVC. Wurkje de kaart by of foegje in oare ta om troch te gean.",
    invalid_expiry_month:
      "Dyn kaart dy't einiget op {{last4}} hat in ûnjildige ferrinmoanne. Wurkje de kaart by of foegje in oare ta om troch te gean.",
    invalid_expiry_year:
      "Dyn kaart dy't einiget op {{last4}} hat in ûnjildich ferrinjier. Wurkje de kaart by of foegje in oare ta om troch te gean.",
    invalid_number:
      "Dyn kaart dy't einiget op {{last4}} hat in ferkeard kaartnûmer. Wurkje de kaart by of foegje in oare ta om troch te gean.",
    invalid_pin:
      "Dyn kaart dy't einiget op {{last4}} hat in ferkearde PIN. Wurkje de kaart by of foegje in oare ta om troch te gean.",
    issuer_not_available:
      "Dyn kaart dy't einiget op {{last4}} is net ferwurke, want de útjouwer wie net te berikken. Wurkje de kaart by of foegje in oare ta om troch te gean.",
    new_account_information_available:
      "Dyn kaart dy't einiget op {{last4}} is net jildich. Wurkje de kaart by of foegje in oare ta om troch te gean.",
    no_action_taken:
      "Dyn kaart dy't einiget op {{last4}} koe net ferwurke wurde. Wurkje de kaart by of foegje in oare ta om troch te gean.",
    not_permitted:
      "Dyn kaart dy't einiget op {{last4}} is net tastien. Wurkje de kaart by of foegje in oare ta om troch te gean.",
    offline_pin_required:
      "Dyn kaart dy't einiget op {{last4}} freget om in PIN. Wurkje de kaart by of foegje in oare ta om troch te gean.",
    online_or_offline_pin_required:
      "Dyn kaart dy't einiget op {{last4}} freget om in PIN. Wurkje de kaart by of foegje in oare ta om troch te gean.",
    pickup_card:
      "Dyn kaart dy't einiget op {{last4}} is wegere. Wurkje de kaart by of foegje in oare ta om troch te gean.",
    pin_try_exceeded:
      "Dyn kaart dy't einiget op {{last4}} is oer it maksimum oantal PIN-besykjen. Wurkje de kaart by of foegje in oare ta om troch te gean.",
    processing_error:
      "Dyn kaart dy't einiget op {{last4}} koe troch in systeemflater net ferwurke wurde. Wurkje de kaart by of foegje in oare ta om troch te gean.",
    reenter_transaction:
      "Dyn kaart dy't einiget op {{last4}} koe net ferwurke wurde. Besykje it nochris of brûk in oare kaart.",
    restricted_card:
      "Dyn kaart dy't einiget op {{last4}} hat beheiningen en kin net brûkt wurde. Wurkje de kaart by of foegje in oare ta om troch te gean.",
    revocation_of_all_authorizations:
      "Dyn kaart dy't einiget op {{last4}} kin net brûkt wurde, want de autorisaasje is ynlutsen. Wurkje de kaart by of foegje in oare ta om troch te gean.",
    revocation_of_authorization:
      "Dyn kaart dy't einiget op {{last4}} kin troch in autorisaasjeprobleem net brûkt wurde. Wurkje de kaart by of foegje in oare ta om troch te gean.",
    security_violation:
      "Dyn kaart dy't einiget op {{last4}} is om in feilichheidsprobleem blokkearre. Wurkje de kaart by of foegje in oare ta om troch te gean.",
    service_not_allowed:
      "Dyn kaart dy't einiget op {{last4}} is net tastien foar dizze tsjinst. Wurkje de kaart by of foegje in oare ta om troch te gean.",
    stop_payment_order:
      "Dyn kaart dy't einiget op {{last4}} hat in betelblokkade. Wurkje de kaart by of foegje in oare ta om troch te gean.",
    transaction_not_allowed:
      "Dyn kaart dy't einiget op {{last4}} is wegere. Wurkje de kaart by of foegje in oare ta om troch te gean.",
    try_again_later:
      "Dyn kaart dy't einiget op {{last4}} koe net ferwurke wurde. Besykje it letter nochris of brûk in oare kaart.",
    withdrawal_count_limit_exceeded:
      "Dyn kaart dy't einiget op {{last4}} is oer de limyt. Wurkje de kaart by of foegje in oare ta om troch te gean.",
    generic:
      "Dyn kaart dy't einiget op {{last4}} is wegere. Wurkje de kaart by of foegje in oare ta om troch te gean.",
  },
};
