/*
 * Supplies the Welsh text shown when a payment fails: one short heading and a nested table that
 * turns a decline reason into a sentence for the customer. The module holds only data, so a
 * message is found by using the reason as a key under `decline`, and the text comes back with its
 * placeholder still to be filled. The reasons range from card details that can be corrected,
 * through limits and PIN problems, to refusals with no stated cause. The import is type-only and
 * is erased on compilation, which leaves the module with no runtime dependency.
 */
import type { Translation } from '../schema';

/**
 * Every message under `decline` except `default` contains `{{last4}}`, so `default` is the one
 * that reads properly when no card digits are known. With 4242 filled in, `expired_card` begins
 * "Eich cerdyn sy'n gorffen gyda 4242: mae'r cerdyn wedi dod i ben." The placeholder name must
 * stay untranslated, because the value is matched to it by name. Several reasons deliberately read
 * alike: `call_issuer`, `do_not_honor` and `do_not_try_again` all say the cause is unknown, so a
 * wording change to one needs repeating in the others. `reenter_transaction` and `try_again_later`
 * invite another attempt, where their neighbours ask for the card to be updated or another added.
 */
export const payment: Translation['payment'] = {
  declined: 'Gwrthodwyd y Taliad',
  decline: {
    default: 'Nid oedd modd prosesu eich taliad. Rhowch gynnig ar ddull talu gwahanol.',
    card_declined: "Eich cerdyn sy'n gorffen gyda {{last4}}: gwrthodwyd y cerdyn.",
    authentication_required:
      "Eich cerdyn sy'n gorffen gyda {{last4}}: mae angen dilysu'r cerdyn, er enghraifft gyda 3D Secure. Diweddarwch y cerdyn neu ychwanegwch un arall i barhau.",
    approve_with_id:
      "Eich cerdyn sy'n gorffen gyda {{last4}}: nid oedd modd awdurdodi'r cerdyn. Diweddarwch y cerdyn neu ychwanegwch un arall i barhau.",
    call_issuer:
      "Eich cerdyn sy'n gorffen gyda {{last4}}: gwrthodwyd y cerdyn am reswm anhysbys. Diweddarwch y cerdyn neu ychwanegwch un arall i barhau.",
    card_not_supported:
      "Eich cerdyn sy'n gorffen gyda {{last4}}: nid yw'r cerdyn yn caniatáu'r math hwn o bryniant. Diweddarwch y cerdyn neu ychwanegwch un arall i barhau.",
    card_velocity_exceeded:
      "Eich cerdyn sy'n gorffen gyda {{last4}}: aeth y cerdyn dros y terfyn a ganiateir. Diweddarwch y cerdyn neu ychwanegwch un arall i barhau.",
    currency_not_supported:
      "Eich cerdyn sy'n gorffen gyda {{last4}}: nid yw'r cerdyn yn derbyn yr arian cyfred hwn. Diweddarwch y cerdyn neu ychwanegwch un arall i barhau.",
    do_not_honor:
      "Eich cerdyn sy'n gorffen gyda {{last4}}: gwrthodwyd y cerdyn am reswm anhysbys. Diweddarwch y cerdyn neu ychwanegwch un arall i barhau.",
    do_not_try_again:
      "Eich cerdyn sy'n gorffen gyda {{last4}}: gwrthodwyd y cerdyn am reswm anhysbys. Diweddarwch y cerdyn neu ychwanegwch un arall i barhau.",
    duplicate_transaction:
      "Eich cerdyn sy'n gorffen gyda {{last4}}: gwnaed trafodyn union yr un fath yn ddiweddar. Diweddarwch y cerdyn neu ychwanegwch un arall i barhau.",
    expired_card:
      "Eich cerdyn sy'n gorffen gyda {{last4}}: mae'r cerdyn wedi dod i ben. Diweddarwch y cerdyn neu ychwanegwch un arall i barhau.",
    fraudulent:
      "Eich cerdyn sy'n gorffen gyda {{last4}}: gwrthodwyd y cerdyn am resymau diogelwch. Diweddarwch y cerdyn neu ychwanegwch un arall i barhau.",
    generic_decline:
      "Eich cerdyn sy'n gorffen gyda {{last4}}: gwrthodwyd y cerdyn. Diweddarwch y cerdyn neu ychwanegwch un arall i barhau.",
    incorrect_address:
      "Eich cerdyn sy'n gorffen gyda {{last4}}: mae'r cyfeiriad bilio'n anghywir. Diweddarwch y cerdyn neu ychwanegwch un arall i barhau.",
    incorrect_cvc:
      "Eich cerdyn sy'n gorffen gyda {{last4}}: mae'r CVC yn anghywir. Diweddarwch y cerdyn neu ychwanegwch un arall i barhau.",
    incorrect_number:
      "Eich cerdyn sy'n gorffen gyda {{last4}}: mae rhif y cerdyn yn anghywir. Diweddarwch y cerdyn neu ychwanegwch un arall i barhau.",
    incorrect_pin:
      "Eich cerdyn sy'n gorffen gyda {{last4}}: mae'r PIN yn anghywir. Diweddarwch y cerdyn neu ychwanegwch un arall i barhau.",
    incorrect_zip:
      "Eich cerdyn sy'n gorffen gyda {{last4}}: mae'r cod post yn anghywir. Diweddarwch y cerdyn neu ychwanegwch un arall i barhau.",
    insufficient_funds:
      "Eich cerdyn sy'n gorffen gyda {{last4}}: nid oes digon o arian ar y cerdyn. Diweddarwch y cerdyn neu ychwanegwch un arall i barhau.",
    invalid_account:
      "Eich cerdyn sy'n gorffen gyda {{last4}}: mae'r cerdyn yn annilys. Diweddarwch y cerdyn neu ychwanegwch un arall i barhau.",
    invalid_amount:
      "Eich cerdyn sy'n gorffen gyda {{last4}}: mae swm y taliad yn annilys. Diweddarwch y cerdyn neu ychwanegwch un arall i barhau.",
    invalid_cvc:
      "Eich cerdyn sy'n gorffen gyda {{last4}}: mae'r CVC yn anghywir. Diweddarwch y cerdyn neu ychwanegwch un arall i barhau.",
    invalid_expiry_month:
      "Eich cerdyn sy'n gorffen gyda {{last4}}: mae'r mis dod i ben yn annilys. Diweddarwch y cerdyn neu ychwanegwch un arall i barhau.",
    invalid_expiry_year:
      "Eich cerdyn sy'n gorffen gyda {{last4}}: mae'r flwyddyn dod i ben yn annilys. Diweddarwch y cerdyn neu ychwanegwch un arall i barhau.",
    invalid_number:
      "Eich cerdyn sy'n gorffen gyda {{last4}}: mae rhif y cerdyn yn anghywir. Diweddarwch y cerdyn neu ychwanegwch un arall i barhau.",
    invalid_pin:
      "Eich cerdyn sy'n gorffen gyda {{last4}}: mae'r PIN yn anghywir. Diweddarwch y cerdyn neu ychwanegwch un arall i barhau.",
    issuer_not_available:
      "Eich cerdyn sy'n gorffen gyda {{last4}}: nid oedd modd cyrraedd darparwr y cerdyn. Diweddarwch y cerdyn neu ychwanegwch un arall i barhau.",
    new_account_information_available:
      "Eich cerdyn sy'n gorffen gyda {{last4}}: mae'r cerdyn yn annilys. Diweddarwch y cerdyn neu ychwanegwch un arall i barhau.",
    no_action_taken:
      "Eich cerdyn sy'n gorffen gyda {{last4}}: nid oedd modd prosesu'r cerdyn. Diweddarwch y cerdyn neu ychwanegwch un arall i barhau.",
    not_permitted:
      "Eich cerdyn sy'n gorffen gyda {{last4}}: ni chaniateir y cerdyn. Diweddarwch y cerdyn neu ychwanegwch un arall i barhau.",
    offline_pin_required:
      "Eich cerdyn sy'n gorffen gyda {{last4}}: mae angen PIN ar y cerdyn. Diweddarwch y cerdyn neu ychwanegwch un arall i barhau.",
    online_or_offline_pin_required:
      "Eich cerdyn sy'n gorffen gyda {{last4}}: mae angen PIN ar y cerdyn. Diweddarwch y cerdyn neu ychwanegwch un arall i barhau.",
    pickup_card:
      "Eich cerdyn sy'n gorffen gyda {{last4}}: gwrthodwyd y cerdyn. Diweddarwch y cerdyn neu ychwanegwch un arall i barhau.",
    pin_try_exceeded:
      "Eich cerdyn sy'n gorffen gyda {{last4}}: rhoddwyd cynnig ar y PIN ormod o weithiau. Diweddarwch y cerdyn neu ychwanegwch un arall i barhau.",
    processing_error:
      "Eich cerdyn sy'n gorffen gyda {{last4}}: nid oedd modd prosesu'r cerdyn oherwydd gwall system. Diweddarwch y cerdyn neu ychwanegwch un arall i barhau.",
    reenter_transaction:
      "Eich cerdyn sy'n gorffen gyda {{last4}}: nid oedd modd prosesu'r cerdyn. Rhowch gynnig arall arni neu defnyddiwch gerdyn gwahanol.",
    restricted_card:
      "Eich cerdyn sy'n gorffen gyda {{last4}}: mae cyfyngiadau ar y cerdyn ac ni ellir ei ddefnyddio. Diweddarwch y cerdyn neu ychwanegwch un arall i barhau.",
    revocation_of_all_authorizations:
      "Eich cerdyn sy'n gorffen gyda {{last4}}: ni ellir defnyddio'r cerdyn gan fod yr awdurdod wedi'i ddiddymu. Diweddarwch y cerdyn neu ychwanegwch un arall i barhau.",
    revocation_of_authorization:
      "Eich cerdyn sy'n gorffen gyda {{last4}}: ni ellir defnyddio'r cerdyn oherwydd problem awdurdodi. Diweddarwch y cerdyn neu ychwanegwch un arall i barhau.",
    security_violation:
      "Eich cerdyn sy'n gorffen gyda {{last4}}: rhwystrwyd y cerdyn oherwydd problem diogelwch. Diweddarwch y cerdyn neu ychwanegwch un arall i barhau.",
    service_not_allowed:
      "Eich cerdyn sy'n gorffen gyda {{last4}}: ni chaniateir y cerdyn ar gyfer y gwasanaeth hwn. Diweddarwch y cerdyn neu ychwanegwch un arall i barhau.",
    stop_payment_order:
      "Eich cerdyn sy'n gorffen gyda {{last4}}: mae gorchymyn atal taliadau ar y cerdyn. Diweddarwch y cerdyn neu ychwanegwch un arall i barhau.",
    transaction_not_allowed:
      "Eich cerdyn sy'n gorffen gyda {{last4}}: gwrthodwyd y cerdyn. Diweddarwch y cerdyn neu ychwanegwch un arall i barhau.",
    try_again_later:
      "Eich cerdyn sy'n gorffen gyda {{last4}}: nid oedd modd prosesu'r cerdyn. Rhowch gynnig arall arni'n nes ymlaen neu defnyddiwch gerdyn arall.",
    withdrawal_count_limit_exceeded:
      "Eich cerdyn sy'n gorffen gyda {{last4}}: aeth y cerdyn dros ei derfyn. Diweddarwch y cerdyn neu ychwanegwch un arall i barhau.",
    generic:
      "Eich cerdyn sy'n gorffen gyda {{last4}}: gwrthodwyd y cerdyn. Diweddarwch y cerdyn neu ychwanegwch un arall i barhau.",
  },
};
