/*
 * Maps card decline codes to Irish explanations a customer can act on, alongside a short heading
 * for a refused payment. The keys under decline are snake_case codes rather than the camelCase
 * names used in the other text groups, so a code can serve directly as the lookup key and must
 * keep its exact spelling. Apart from default, each message opens by identifying the card through
 * last4, then gives the reason, and nearly all close by asking the customer to update the card or
 * add another. The object only holds text; choosing the key and filling the placeholder happen in
 * the caller.
 */
import type { Translation } from '../schema';

/**
 * default is the one decline message without last4, so it can be shown when no card digits are
 * known; the others, including generic, need that value. With last4 4242, expired_card begins "Do
 * chárta dar críoch 4242: tá an cárta as feidhm". Several codes deliberately read alike to the
 * customer: call_issuer, do_not_honor and do_not_try_again all give an unknown reason, and
 * pickup_card reads as an ordinary refusal. fraudulent mentions only security reasons, so keep
 * suspicion of fraud out of its wording. reenter_transaction and try_again_later suggest retrying
 * instead of updating the card, and card_declined gives no advice.
 */
export const payment: Translation['payment'] = {
  declined: 'Diúltaíodh don Íocaíocht',
  decline: {
    default: "Níorbh fhéidir d'íocaíocht a phróiseáil. Bain triail as modh íocaíochta eile.",
    card_declined: 'Do chárta dar críoch {{last4}}: diúltaíodh don chárta.',
    authentication_required:
      'Do chárta dar críoch {{last4}}: tá fíordheimhniú de dhíth ar an gcárta, ar nós 3D Secure. Nuashonraigh an cárta nó cuir cárta eile leis chun leanúint ar aghaidh.',
    approve_with_id:
      'Do chárta dar críoch {{last4}}: níorbh fhéidir an cárta a údarú. Nuashonraigh an cárta nó cuir cárta eile leis chun leanúint ar aghaidh.',
    call_issuer:
      'Do chárta dar críoch {{last4}}: diúltaíodh don chárta ar chúis anaithnid. Nuashonraigh an cárta nó cuir cárta eile leis chun leanúint ar aghaidh.',
    card_not_supported:
      'Do chárta dar críoch {{last4}}: ní thacaíonn an cárta leis an gcineál seo ceannaigh. Nuashonraigh an cárta nó cuir cárta eile leis chun leanúint ar aghaidh.',
    card_velocity_exceeded:
      'Do chárta dar críoch {{last4}}: sháraigh an cárta an teorainn cheadaithe. Nuashonraigh an cárta nó cuir cárta eile leis chun leanúint ar aghaidh.',
    currency_not_supported:
      'Do chárta dar críoch {{last4}}: ní thacaíonn an cárta leis an airgeadra seo. Nuashonraigh an cárta nó cuir cárta eile leis chun leanúint ar aghaidh.',
    do_not_honor:
      'Do chárta dar críoch {{last4}}: diúltaíodh don chárta ar chúis anaithnid. Nuashonraigh an cárta nó cuir cárta eile leis chun leanúint ar aghaidh.',
    do_not_try_again:
      'Do chárta dar críoch {{last4}}: diúltaíodh don chárta ar chúis anaithnid. Nuashonraigh an cárta nó cuir cárta eile leis chun leanúint ar aghaidh.',
    duplicate_transaction:
      'Do chárta dar críoch {{last4}}: rinneadh idirbheart den chineál céanna le déanaí. Nuashonraigh an cárta nó cuir cárta eile leis chun leanúint ar aghaidh.',
    expired_card:
      'Do chárta dar críoch {{last4}}: tá an cárta as feidhm. Nuashonraigh an cárta nó cuir cárta eile leis chun leanúint ar aghaidh.',
    fraudulent:
      'Do chárta dar críoch {{last4}}: diúltaíodh don chárta ar chúiseanna slándála. Nuashonraigh an cárta nó cuir cárta eile leis chun leanúint ar aghaidh.',
    generic_decline:
      'Do chárta dar críoch {{last4}}: diúltaíodh don chárta. Nuashonraigh an cárta nó cuir cárta eile leis chun leanúint ar aghaidh.',
    incorrect_address:
      'Do chárta dar críoch {{last4}}: tá an seoladh billeála mícheart. Nuashonraigh an cárta nó cuir cárta eile leis chun leanúint ar aghaidh.',
    incorrect_cvc:
      'Do chárta dar críoch {{last4}}: tá an CVC mícheart. Nuashonraigh an cárta nó cuir cárta eile leis chun leanúint ar aghaidh.',
    incorrect_number:
      'Do chárta dar críoch {{last4}}: tá uimhir an chárta mícheart. Nuashonraigh an cárta nó cuir cárta eile leis chun leanúint ar aghaidh.',
    incorrect_pin:
      'Do chárta dar críoch {{last4}}: tá an PIN mícheart. Nuashonraigh an cárta nó cuir cárta eile leis chun leanúint ar aghaidh.',
    incorrect_zip:
      'Do chárta dar críoch {{last4}}: tá an cód poist mícheart. Nuashonraigh an cárta nó cuir cárta eile leis chun leanúint ar aghaidh.',
    insufficient_funds:
      'Do chárta dar críoch {{last4}}: níl dóthain airgid ar an gcárta. Nuashonraigh an cárta nó cuir cárta eile leis chun leanúint ar aghaidh.',
    invalid_account:
      'Do chárta dar críoch {{last4}}: tá an cárta neamhbhailí. Nuashonraigh an cárta nó cuir cárta eile leis chun leanúint ar aghaidh.',
    invalid_amount:
      'Do chárta dar críoch {{last4}}: tá méid na híocaíochta neamhbhailí. Nuashonraigh an cárta nó cuir cárta eile leis chun leanúint ar aghaidh.',
    invalid_cvc:
      'Do chárta dar críoch {{last4}}: tá an CVC mícheart. Nuashonraigh an cárta nó cuir cárta eile leis chun leanúint ar aghaidh.',
    invalid_expiry_month:
      'Do chárta dar críoch {{last4}}: tá an mhí éaga neamhbhailí. Nuashonraigh an cárta nó cuir cárta eile leis chun leanúint ar aghaidh.',
    invalid_expiry_year:
      'Do chárta dar críoch {{last4}}: tá an bhliain éaga neamhbhailí. Nuashonraigh an cárta nó cuir cárta eile leis chun leanúint ar aghaidh.',
    invalid_number:
      'Do chárta dar críoch {{last4}}: tá uimhir an chárta mícheart. Nuashonraigh an cárta nó cuir cárta eile leis chun leanúint ar aghaidh.',
    invalid_pin:
      'Do chárta dar críoch {{last4}}: tá an PIN mícheart. Nuashonraigh an cárta nó cuir cárta eile leis chun leanúint ar aghaidh.',
    issuer_not_available:
      'Do chárta dar críoch {{last4}}: níorbh fhéidir teacht ar eisitheoir an chárta. Nuashonraigh an cárta nó cuir cárta eile leis chun leanúint ar aghaidh.',
    new_account_information_available:
      'Do chárta dar críoch {{last4}}: tá an cárta neamhbhailí. Nuashonraigh an cárta nó cuir cárta eile leis chun leanúint ar aghaidh.',
    no_action_taken:
      'Do chárta dar críoch {{last4}}: níorbh fhéidir an cárta a phróiseáil. Nuashonraigh an cárta nó cuir cárta eile leis chun leanúint ar aghaidh.',
    not_permitted:
      'Do chárta dar críoch {{last4}}: níl an cárta ceadaithe. Nuashonraigh an cárta nó cuir cárta eile leis chun leanúint ar aghaidh.',
    offline_pin_required:
      'Do chárta dar críoch {{last4}}: tá PIN de dhíth ar an gcárta. Nuashonraigh an cárta nó cuir cárta eile leis chun leanúint ar aghaidh.',
    online_or_offline_pin_required:
      'Do chárta dar críoch {{last4}}: tá PIN de dhíth ar an gcárta. Nuashonraigh an cárta nó cuir cárta eile leis chun leanúint ar aghaidh.',
    pickup_card:
      'Do chárta dar críoch {{last4}}: diúltaíodh don chárta. Nuashonraigh an cárta nó cuir cárta eile leis chun leanúint ar aghaidh.',
    pin_try_exceeded:
      'Do chárta dar críoch {{last4}}: baineadh triail as an PIN an iomarca uaireanta. Nuashonraigh an cárta nó cuir cárta eile leis chun leanúint ar aghaidh.',
    processing_error:
      'Do chárta dar críoch {{last4}}: níorbh fhéidir an cárta a phróiseáil mar gheall ar earráid chórais. Nuashonraigh an cárta nó cuir cárta eile leis chun leanúint ar aghaidh.',
    reenter_transaction:
      'Do chárta dar críoch {{last4}}: níorbh fhéidir an cárta a phróiseáil. Bain triail eile as nó úsáid cárta eile.',
    restricted_card:
      'Do chárta dar críoch {{last4}}: tá srianta ar an gcárta agus ní féidir é a úsáid. Nuashonraigh an cárta nó cuir cárta eile leis chun leanúint ar aghaidh.',
    revocation_of_all_authorizations:
      'Do chárta dar críoch {{last4}}: ní féidir an cárta a úsáid mar gur aisghaireadh an t-údarú. Nuashonraigh an cárta nó cuir cárta eile leis chun leanúint ar aghaidh.',
    revocation_of_authorization:
      'Do chárta dar críoch {{last4}}: ní féidir an cárta a úsáid mar gheall ar fhadhb údaraithe. Nuashonraigh an cárta nó cuir cárta eile leis chun leanúint ar aghaidh.',
    security_violation:
      'Do chárta dar críoch {{last4}}: blocáladh an cárta mar gheall ar fhadhb slándála. Nuashonraigh an cárta nó cuir cárta eile leis chun leanúint ar aghaidh.',
    service_not_allowed:
      'Do chárta dar críoch {{last4}}: níl an cárta ceadaithe don tseirbhís seo. Nuashonraigh an cárta nó cuir cárta eile leis chun leanúint ar aghaidh.',
    stop_payment_order:
      'Do chárta dar críoch {{last4}}: tá ordú stoptha íocaíochta ar an gcárta. Nuashonraigh an cárta nó cuir cárta eile leis chun leanúint ar aghaidh.',
    transaction_not_allowed:
      'Do chárta dar críoch {{last4}}: diúltaíodh don chárta. Nuashonraigh an cárta nó cuir cárta eile leis chun leanúint ar aghaidh.',
    try_again_later:
      'Do chárta dar críoch {{last4}}: níorbh fhéidir an cárta a phróiseáil. Bain triail eile as ar ball nó úsáid cárta eile.',
    withdrawal_count_limit_exceeded:
      'Do chárta dar críoch {{last4}}: sháraigh an cárta a theorainn. Nuashonraigh an cárta nó cuir cárta eile leis chun leanúint ar aghaidh.',
    generic:
      'Do chárta dar críoch {{last4}}: diúltaíodh don chárta. Nuashonraigh an cárta nó cuir cárta eile leis chun leanúint ar aghaidh.',
  },
};
