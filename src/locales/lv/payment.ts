/*
 * Supplies the Latvian wording for failed payments, as a heading and a map from decline code to
 * customer sentence. Its keys match those of the Lithuanian payment object one for one, since both
 * are typed by the same schema section, so a code resolved in one language resolves in the other.
 * Adding a required code to that section makes type checking fail here until a sentence is
 * supplied. The check covers keys and not wording: a misspelt placeholder inside a sentence is
 * still a valid string.
 */
import type { Translation } from '../schema';

/**
 * Outside default, each decline sentence opens with the same nominative phrase, "Jūsu karte, kas
 * beidzas ar {{last4}},", and the rest is worded to follow it; that is why a wrong code is phrased
 * as the card being "ar nepareizu CVC". With 4242 filled in, expired_card begins "Jūsu karte, kas
 * beidzas ar 4242, ir beigusies." The incorrect_ and invalid_ forms of cvc, number and pin carry
 * identical text, as do generic_decline, pickup_card, transaction_not_allowed and generic, so a
 * rewording has to be repeated in each. no_action_taken and reenter_transaction report the same
 * failure but differ in advice: update the card, or try again.
 */
export const payment: Translation['payment'] = {
  declined: 'Maksājums noraidīts',
  decline: {
    default: 'Jūsu maksājumu neizdevās apstrādāt. Lūdzu, mēģiniet citu maksāšanas veidu.',
    card_declined: 'Jūsu karte, kas beidzas ar {{last4}}, ir noraidīta.',
    authentication_required:
      'Jūsu karte, kas beidzas ar {{last4}}, prasa autentifikāciju, piemēram, 3D Secure. Lūdzu, atjauniniet karti vai pievienojiet citu, lai turpinātu.',
    approve_with_id:
      'Jūsu karte, kas beidzas ar {{last4}}, netika autorizēta. Lūdzu, atjauniniet karti vai pievienojiet citu, lai turpinātu.',
    call_issuer:
      'Jūsu karte, kas beidzas ar {{last4}}, tika noraidīta nezināma iemesla dēļ. Lūdzu, atjauniniet karti vai pievienojiet citu, lai turpinātu.',
    card_not_supported:
      'Jūsu karte, kas beidzas ar {{last4}}, neatbalsta šāda veida pirkumu. Lūdzu, atjauniniet karti vai pievienojiet citu, lai turpinātu.',
    card_velocity_exceeded:
      'Jūsu karte, kas beidzas ar {{last4}}, ir pārsniegusi atļauto limitu. Lūdzu, atjauniniet karti vai pievienojiet citu, lai turpinātu.',
    currency_not_supported:
      'Jūsu karte, kas beidzas ar {{last4}}, neatbalsta norādīto valūtu. Lūdzu, atjauniniet karti vai pievienojiet citu, lai turpinātu.',
    do_not_honor:
      'Jūsu karte, kas beidzas ar {{last4}}, tika noraidīta nezināma iemesla dēļ. Lūdzu, atjauniniet karti vai pievienojiet citu, lai turpinātu.',
    do_not_try_again:
      'Jūsu karte, kas beidzas ar {{last4}}, tika noraidīta nezināma iemesla dēļ. Lūdzu, atjauniniet karti vai pievienojiet citu, lai turpinātu.',
    duplicate_transaction:
      'Jūsu karte, kas beidzas ar {{last4}}, tika izmantota nesenā identiskā darījumā. Lūdzu, atjauniniet karti vai pievienojiet citu, lai turpinātu.',
    expired_card:
      'Jūsu karte, kas beidzas ar {{last4}}, ir beigusies. Lūdzu, atjauniniet karti vai pievienojiet citu, lai turpinātu.',
    fraudulent:
      'Jūsu karte, kas beidzas ar {{last4}}, tika noraidīta drošības apsvērumu dēļ. Lūdzu, atjauniniet karti vai pievienojiet citu, lai turpinātu.',
    generic_decline:
      'Jūsu karte, kas beidzas ar {{last4}}, tika noraidīta. Lūdzu, atjauniniet karti vai pievienojiet citu, lai turpinātu.',
    incorrect_address:
      'Jūsu karte, kas beidzas ar {{last4}}, ir ar nepareizu norēķinu adresi. Lūdzu, atjauniniet karti vai pievienojiet citu, lai turpinātu.',
    incorrect_cvc:
      'Jūsu karte, kas beidzas ar {{last4}}, ir ar nepareizu CVC. Lūdzu, atjauniniet karti vai pievienojiet citu, lai turpinātu.',
    incorrect_number:
      'Jūsu karte, kas beidzas ar {{last4}}, ir ar nepareizu kartes numuru. Lūdzu, atjauniniet karti vai pievienojiet citu, lai turpinātu.',
    incorrect_pin:
      'Jūsu karte, kas beidzas ar {{last4}}, ir ar nepareizu PIN. Lūdzu, atjauniniet karti vai pievienojiet citu, lai turpinātu.',
    incorrect_zip:
      'Jūsu karte, kas beidzas ar {{last4}}, ir ar nepareizu pasta indeksu. Lūdzu, atjauniniet karti vai pievienojiet citu, lai turpinātu.',
    insufficient_funds:
      'Jūsu karte, kas beidzas ar {{last4}}, ir bez pietiekamiem līdzekļiem. Lūdzu, atjauniniet karti vai pievienojiet citu, lai turpinātu.',
    invalid_account:
      'Jūsu karte, kas beidzas ar {{last4}}, nav derīga. Lūdzu, atjauniniet karti vai pievienojiet citu, lai turpinātu.',
    invalid_amount:
      'Jūsu karte, kas beidzas ar {{last4}}, saņēma nederīgu maksājuma summu. Lūdzu, atjauniniet karti vai pievienojiet citu, lai turpinātu.',
    invalid_cvc:
      'Jūsu karte, kas beidzas ar {{last4}}, ir ar nepareizu CVC. Lūdzu, atjauniniet karti vai pievienojiet citu, lai turpinātu.',
    invalid_expiry_month:
      'Jūsu karte, kas beidzas ar {{last4}}, ir ar nederīgu derīguma mēnesi. Lūdzu, atjauniniet karti vai pievienojiet citu, lai turpinātu.',
    invalid_expiry_year:
      'Jūsu karte, kas beidzas ar {{last4}}, ir ar nederīgu derīguma gadu. Lūdzu, atjauniniet karti vai pievienojiet citu, lai turpinātu.',
    invalid_number:
      'Jūsu karte, kas beidzas ar {{last4}}, ir ar nepareizu kartes numuru. Lūdzu, atjauniniet karti vai pievienojiet citu, lai turpinātu.',
    invalid_pin:
      'Jūsu karte, kas beidzas ar {{last4}}, ir ar nepareizu PIN. Lūdzu, atjauniniet karti vai pievienojiet citu, lai turpinātu.',
    issuer_not_available:
      'Jūsu karte, kas beidzas ar {{last4}}, netika apstrādāta, jo izdevējs nav sasniedzams. Lūdzu, atjauniniet karti vai pievienojiet citu, lai turpinātu.',
    new_account_information_available:
      'Jūsu karte, kas beidzas ar {{last4}}, nav derīga. Lūdzu, atjauniniet karti vai pievienojiet citu, lai turpinātu.',
    no_action_taken:
      'Jūsu karte, kas beidzas ar {{last4}}, netika apstrādāta. Lūdzu, atjauniniet karti vai pievienojiet citu, lai turpinātu.',
    not_permitted:
      'Jūsu karte, kas beidzas ar {{last4}}, nav atļauta. Lūdzu, atjauniniet karti vai pievienojiet citu, lai turpinātu.',
    offline_pin_required:
      'Jūsu karte, kas beidzas ar {{last4}}, prasa PIN. Lūdzu, atjauniniet karti vai pievienojiet citu, lai turpinātu.',
    online_or_offline_pin_required:
      'Jūsu karte, kas beidzas ar {{last4}}, prasa PIN. Lūdzu, atjauniniet karti vai pievienojiet citu, lai turpinātu.',
    pickup_card:
      'Jūsu karte, kas beidzas ar {{last4}}, tika noraidīta. Lūdzu, atjauniniet karti vai pievienojiet citu, lai turpinātu.',
    pin_try_exceeded:
      'Jūsu karte, kas beidzas ar {{last4}}, ir pārsniegusi PIN mēģinājumu skaitu. Lūdzu, atjauniniet karti vai pievienojiet citu, lai turpinātu.',
    processing_error:
      'Jūsu karte, kas beidzas ar {{last4}}, netika apstrādāta sistēmas kļūdas dēļ. Lūdzu, atjauniniet karti vai pievienojiet citu, lai turpinātu.',
    reenter_transaction:
      'Jūsu karte, kas beidzas ar {{last4}}, netika apstrādāta. Lūdzu, mēģiniet vēlreiz vai izmantojiet citu karti.',
    restricted_card:
      'Jūsu karte, kas beidzas ar {{last4}}, ir ierobežota, un to nevar izmantot. Lūdzu, atjauniniet karti vai pievienojiet citu, lai turpinātu.',
    revocation_of_all_authorizations:
      'Jūsu karte, kas beidzas ar {{last4}}, nav izmantojama, jo autorizācija ir atsaukta. Lūdzu, atjauniniet karti vai pievienojiet citu, lai turpinātu.',
    revocation_of_authorization:
      'Jūsu karte, kas beidzas ar {{last4}}, nav izmantojama autorizācijas problēmas dēļ. Lūdzu, atjauniniet karti vai pievienojiet citu, lai turpinātu.',
    security_violation:
      'Jūsu karte, kas beidzas ar {{last4}}, tika bloķēta drošības problēmas dēļ. Lūdzu, atjauniniet karti vai pievienojiet citu, lai turpinātu.',
    service_not_allowed:
      'Jūsu karte, kas beidzas ar {{last4}}, nav atļauta šim pakalpojumam. Lūdzu, atjauniniet karti vai pievienojiet citu, lai turpinātu.',
    stop_payment_order:
      'Jūsu karte, kas beidzas ar {{last4}}, ir ar maksājumu apturēšanas rīkojumu. Lūdzu, atjauniniet karti vai pievienojiet citu, lai turpinātu.',
    transaction_not_allowed:
      'Jūsu karte, kas beidzas ar {{last4}}, tika noraidīta. Lūdzu, atjauniniet karti vai pievienojiet citu, lai turpinātu.',
    try_again_later:
      'Jūsu karte, kas beidzas ar {{last4}}, netika apstrādāta. Lūdzu, mēģiniet vēlāk vai izmantojiet citu karti.',
    withdrawal_count_limit_exceeded:
      'Jūsu karte, kas beidzas ar {{last4}}, ir pārsniegusi savu limitu. Lūdzu, atjauniniet karti vai pievienojiet citu, lai turpinātu.',
    generic:
      'Jūsu karte, kas beidzas ar {{last4}}, tika noraidīta. Lūdzu, atjauniniet karti vai pievienojiet citu, lai turpinātu.',
  },
};
