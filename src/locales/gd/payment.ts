/*
 * Maps the reasons a card payment can fail to Scottish Gaelic messages, alongside a short general
 * heading for a declined payment. The snake_case keys under decline act as a lookup table, so a
 * failure code can select its message directly without any branching here. Most of the messages
 * are built alike: they identify the card by its last digits, state the reason, then tell the user
 * to update the card or add another. The object is constant data, and its type-only import leaves
 * nothing behind at run time.
 */
import type { Translation } from '../schema';

/**
 * Keep the decline keys exactly as spelled, because a code that differs by one character finds no
 * entry. default is the one decline message without last4, so it still reads properly when no card
 * digits are known; generic needs them. Pass last4 as a string: the digits 0042 held as a number
 * would display as 42. Several codes deliberately read the same to the user, such as incorrect_cvc
 * and invalid_cvc, or call_issuer and do_not_honor, so reword such groups together.
 * reenter_transaction and try_again_later differ in their advice, suggesting another attempt or a
 * different card instead of updating the card.
 */
export const payment: Translation['payment'] = {
  declined: 'Chaidh am pàigheadh a dhiùltadh',
  decline: {
    default: "Cha b' urrainnear am pàigheadh agad a làimhseachadh. Feuch dòigh pàighidh eile.",
    card_declined:
      "A' chairt agad a tha a' crìochnachadh le {{last4}}: chaidh a' chairt a dhiùltadh.",
    authentication_required:
      "A' chairt agad a tha a' crìochnachadh le {{last4}}: tha feum air dearbhadh, can 3D Secure. Ùraich a' chairt no cuir tè eile ris gus leantainn air adhart.",
    approve_with_id:
      "A' chairt agad a tha a' crìochnachadh le {{last4}}: cha b' urrainnear a' chairt ùghdarrachadh. Ùraich a' chairt no cuir tè eile ris gus leantainn air adhart.",
    call_issuer:
      "A' chairt agad a tha a' crìochnachadh le {{last4}}: chaidh a' chairt a dhiùltadh air adhbhar neo-aithnichte. Ùraich a' chairt no cuir tè eile ris gus leantainn air adhart.",
    card_not_supported:
      "A' chairt agad a tha a' crìochnachadh le {{last4}}: cha chuir a' chairt taic ris an t-seòrsa ceannaich seo. Ùraich a' chairt no cuir tè eile ris gus leantainn air adhart.",
    card_velocity_exceeded:
      "A' chairt agad a tha a' crìochnachadh le {{last4}}: chaidh a' chairt thairis air a' chrìoch cheadaichte. Ùraich a' chairt no cuir tè eile ris gus leantainn air adhart.",
    currency_not_supported:
      "A' chairt agad a tha a' crìochnachadh le {{last4}}: cha chuir a' chairt taic ris an airgead seo. Ùraich a' chairt no cuir tè eile ris gus leantainn air adhart.",
    do_not_honor:
      "A' chairt agad a tha a' crìochnachadh le {{last4}}: chaidh a' chairt a dhiùltadh air adhbhar neo-aithnichte. Ùraich a' chairt no cuir tè eile ris gus leantainn air adhart.",
    do_not_try_again:
      "A' chairt agad a tha a' crìochnachadh le {{last4}}: chaidh a' chairt a dhiùltadh air adhbhar neo-aithnichte. Ùraich a' chairt no cuir tè eile ris gus leantainn air adhart.",
    duplicate_transaction:
      "A' chairt agad a tha a' crìochnachadh le {{last4}}: bha an dearbh ghnothach ann o chionn ghoirid. Ùraich a' chairt no cuir tè eile ris gus leantainn air adhart.",
    expired_card:
      "A' chairt agad a tha a' crìochnachadh le {{last4}}: dh'fhalbh an ùine air a' chairt. Ùraich a' chairt no cuir tè eile ris gus leantainn air adhart.",
    fraudulent:
      "A' chairt agad a tha a' crìochnachadh le {{last4}}: chaidh a' chairt a dhiùltadh air adhbharan tèarainteachd. Ùraich a' chairt no cuir tè eile ris gus leantainn air adhart.",
    generic_decline:
      "A' chairt agad a tha a' crìochnachadh le {{last4}}: chaidh a' chairt a dhiùltadh. Ùraich a' chairt no cuir tè eile ris gus leantainn air adhart.",
    incorrect_address:
      "A' chairt agad a tha a' crìochnachadh le {{last4}}: tha an seòladh bileachaidh ceàrr. Ùraich a' chairt no cuir tè eile ris gus leantainn air adhart.",
    incorrect_cvc:
      "A' chairt agad a tha a' crìochnachadh le {{last4}}: tha an CVC ceàrr. Ùraich a' chairt no cuir tè eile ris gus leantainn air adhart.",
    incorrect_number:
      "A' chairt agad a tha a' crìochnachadh le {{last4}}: tha àireamh na cairt ceàrr. Ùraich a' chairt no cuir tè eile ris gus leantainn air adhart.",
    incorrect_pin:
      "A' chairt agad a tha a' crìochnachadh le {{last4}}: tha am PIN ceàrr. Ùraich a' chairt no cuir tè eile ris gus leantainn air adhart.",
    incorrect_zip:
      "A' chairt agad a tha a' crìochnachadh le {{last4}}: tha an còd-puist ceàrr. Ùraich a' chairt no cuir tè eile ris gus leantainn air adhart.",
    insufficient_funds:
      "A' chairt agad a tha a' crìochnachadh le {{last4}}: chan eil airgead gu leòr air a' chairt. Ùraich a' chairt no cuir tè eile ris gus leantainn air adhart.",
    invalid_account:
      "A' chairt agad a tha a' crìochnachadh le {{last4}}: chan eil a' chairt dligheach. Ùraich a' chairt no cuir tè eile ris gus leantainn air adhart.",
    invalid_amount:
      "A' chairt agad a tha a' crìochnachadh le {{last4}}: chan eil sùim a' phàighidh dligheach. Ùraich a' chairt no cuir tè eile ris gus leantainn air adhart.",
    invalid_cvc:
      "A' chairt agad a tha a' crìochnachadh le {{last4}}: tha an CVC ceàrr. Ùraich a' chairt no cuir tè eile ris gus leantainn air adhart.",
    invalid_expiry_month:
      "A' chairt agad a tha a' crìochnachadh le {{last4}}: chan eil am mìos crìochnachaidh dligheach. Ùraich a' chairt no cuir tè eile ris gus leantainn air adhart.",
    invalid_expiry_year:
      "A' chairt agad a tha a' crìochnachadh le {{last4}}: chan eil a' bhliadhna chrìochnachaidh dligheach. Ùraich a' chairt no cuir tè eile ris gus leantainn air adhart.",
    invalid_number:
      "A' chairt agad a tha a' crìochnachadh le {{last4}}: tha àireamh na cairt ceàrr. Ùraich a' chairt no cuir tè eile ris gus leantainn air adhart.",
    invalid_pin:
      "A' chairt agad a tha a' crìochnachadh le {{last4}}: tha am PIN ceàrr. Ùraich a' chairt no cuir tè eile ris gus leantainn air adhart.",
    issuer_not_available:
      "A' chairt agad a tha a' crìochnachadh le {{last4}}: cha d' fhuaras grèim air banca na cairt. Ùraich a' chairt no cuir tè eile ris gus leantainn air adhart.",
    new_account_information_available:
      "A' chairt agad a tha a' crìochnachadh le {{last4}}: chan eil a' chairt dligheach. Ùraich a' chairt no cuir tè eile ris gus leantainn air adhart.",
    no_action_taken:
      "A' chairt agad a tha a' crìochnachadh le {{last4}}: cha b' urrainnear a' chairt a làimhseachadh. Ùraich a' chairt no cuir tè eile ris gus leantainn air adhart.",
    not_permitted:
      "A' chairt agad a tha a' crìochnachadh le {{last4}}: chan eil a' chairt ceadaichte. Ùraich a' chairt no cuir tè eile ris gus leantainn air adhart.",
    offline_pin_required:
      "A' chairt agad a tha a' crìochnachadh le {{last4}}: tha feum air PIN. Ùraich a' chairt no cuir tè eile ris gus leantainn air adhart.",
    online_or_offline_pin_required:
      "A' chairt agad a tha a' crìochnachadh le {{last4}}: tha feum air PIN. Ùraich a' chairt no cuir tè eile ris gus leantainn air adhart.",
    pickup_card:
      "A' chairt agad a tha a' crìochnachadh le {{last4}}: chaidh a' chairt a dhiùltadh. Ùraich a' chairt no cuir tè eile ris gus leantainn air adhart.",
    pin_try_exceeded:
      "A' chairt agad a tha a' crìochnachadh le {{last4}}: chaidh am PIN fheuchainn ro thric. Ùraich a' chairt no cuir tè eile ris gus leantainn air adhart.",
    processing_error:
      "A' chairt agad a tha a' crìochnachadh le {{last4}}: cha b' urrainnear a' chairt a làimhseachadh air sgàth mearachd siostaim. Ùraich a' chairt no cuir tè eile ris gus leantainn air adhart.",
    reenter_transaction:
      "A' chairt agad a tha a' crìochnachadh le {{last4}}: cha b' urrainnear a' chairt a làimhseachadh. Feuch a-rithist no cleachd cairt eile.",
    restricted_card:
      "A' chairt agad a tha a' crìochnachadh le {{last4}}: tha cuingeachaidhean air a' chairt agus cha ghabh a cleachdadh. Ùraich a' chairt no cuir tè eile ris gus leantainn air adhart.",
    revocation_of_all_authorizations:
      "A' chairt agad a tha a' crìochnachadh le {{last4}}: cha ghabh a' chairt a chleachdadh oir chaidh an t-ùghdarrachadh a thoirt air falbh. Ùraich a' chairt no cuir tè eile ris gus leantainn air adhart.",
    revocation_of_authorization:
      "A' chairt agad a tha a' crìochnachadh le {{last4}}: cha ghabh a' chairt a chleachdadh air sgàth duilgheadas ùghdarrachaidh. Ùraich a' chairt no cuir tè eile ris gus leantainn air adhart.",
    security_violation:
      "A' chairt agad a tha a' crìochnachadh le {{last4}}: chaidh a' chairt a bhacadh air sgàth duilgheadas tèarainteachd. Ùraich a' chairt no cuir tè eile ris gus leantainn air adhart.",
    service_not_allowed:
      "A' chairt agad a tha a' crìochnachadh le {{last4}}: chan eil a' chairt ceadaichte airson na seirbheis seo. Ùraich a' chairt no cuir tè eile ris gus leantainn air adhart.",
    stop_payment_order:
      "A' chairt agad a tha a' crìochnachadh le {{last4}}: tha òrdugh stad pàighidh air a' chairt. Ùraich a' chairt no cuir tè eile ris gus leantainn air adhart.",
    transaction_not_allowed:
      "A' chairt agad a tha a' crìochnachadh le {{last4}}: chaidh a' chairt a dhiùltadh. Ùraich a' chairt no cuir tè eile ris gus leantainn air adhart.",
    try_again_later:
      "A' chairt agad a tha a' crìochnachadh le {{last4}}: cha b' urrainnear a' chairt a làimhseachadh. Feuch a-rithist an ceann greis no cleachd cairt eile.",
    withdrawal_count_limit_exceeded:
      "A' chairt agad a tha a' crìochnachadh le {{last4}}: chaidh a' chairt thairis air a' chrìoch aice. Ùraich a' chairt no cuir tè eile ris gus leantainn air adhart.",
    generic:
      "A' chairt agad a tha a' crìochnachadh le {{last4}}: chaidh a' chairt a dhiùltadh. Ùraich a' chairt no cuir tè eile ris gus leantainn air adhart.",
  },
};
