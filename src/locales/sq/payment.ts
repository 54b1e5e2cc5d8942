/*
 * Supplies the Albanian messages for a refused card payment. A short heading stands beside a map
 * from decline reason to a full sentence, so a caller can use the reason string directly as the
 * key and then insert the card's last digits. Two entries serve as general wording: one names the
 * card and the other does not. Everything is static data, and the order of entries has no effect
 * on lookup.
 */
import type { Translation } from '../schema';

/**
 * The snake_case keys under decline are lookup values, so renaming one breaks the match with the
 * reason it stands for. Every decline entry except default contains {{last4}}; default therefore
 * reads correctly when no card digits are known, while generic needs them. With last4 "4242",
 * expired_card begins "Karta juaj që mbaron me 4242 ka skaduar." Several reasons deliberately read
 * alike on screen: call_issuer, do_not_honor and do_not_try_again share one sentence, as do
 * incorrect_cvc and invalid_cvc, so change such groups together. The closing advice to update or
 * add a card is absent from default, card_declined, reenter_transaction and try_again_later.
 */
export const payment: Translation['payment'] = {
  declined: 'Pagesa u refuzua',
  decline: {
    default: 'Pagesa juaj nuk mund të përpunohej. Ju lutemi provoni një mënyrë tjetër pagese.',
    card_declined: 'Karta juaj që mbaron me {{last4}} u refuzua.',
    authentication_required:
      'Karta juaj që mbaron me {{last4}} kërkon vërtetim, si 3D Secure. Përditësojeni ose shtoni një kartë tjetër për të vazhduar.',
    approve_with_id:
      'Karta juaj që mbaron me {{last4}} nuk mund të autorizohej. Përditësojeni ose shtoni një kartë tjetër për të vazhduar.',
    call_issuer:
      'Karta juaj që mbaron me {{last4}} u refuzua për një arsye të panjohur. Përditësojeni ose shtoni një kartë tjetër për të vazhduar.',
    card_not_supported:
      'Karta juaj që mbaron me {{last4}} nuk e mbështet këtë lloj blerjeje. Përditësojeni ose shtoni një kartë tjetër për të vazhduar.',
    card_velocity_exceeded:
      'Karta juaj që mbaron me {{last4}} e ka kaluar kufirin e lejuar. Përditësojeni ose shtoni një kartë tjetër për të vazhduar.',
    currency_not_supported:
      'Karta juaj që mbaron me {{last4}} nuk e mbështet këtë monedhë. Përditësojeni ose shtoni një kartë tjetër për të vazhduar.',
    do_not_honor:
      'Karta juaj që mbaron me {{last4}} u refuzua për një arsye të panjohur. Përditësojeni ose shtoni një kartë tjetër për të vazhduar.',
    do_not_try_again:
      'Karta juaj që mbaron me {{last4}} u refuzua për një arsye të panjohur. Përditësojeni ose shtoni një kartë tjetër për të vazhduar.',
    duplicate_transaction:
      'Karta juaj që mbaron me {{last4}} u përdor së fundi për të njëjtin transaksion. Përditësojeni ose shtoni një kartë tjetër për të vazhduar.',
    expired_card:
      'Karta juaj që mbaron me {{last4}} ka skaduar. Përditësojeni ose shtoni një kartë tjetër për të vazhduar.',
    fraudulent:
      'Karta juaj që mbaron me {{last4}} u refuzua për arsye sigurie. Përditësojeni ose shtoni një kartë tjetër për të vazhduar.',
    generic_decline:
      'Karta juaj që mbaron me {{last4}} u refuzua. Përditësojeni ose shtoni një kartë tjetër për të vazhduar.',
    incorrect_address:
      'Karta juaj që mbaron me {{last4}} ka adresë faturimi të gabuar. Përditësojeni ose shtoni një kartë tjetër për të vazhduar.',
    incorrect_cvc:
      'Karta juaj që mbaron me {{last4}} ka CVC të gabuar. Përditësojeni ose shtoni një kartë tjetër për të vazhduar.',
    incorrect_number:
      'Karta juaj që mbaron me {{last4}} ka numër karte të gabuar. Përditësojeni ose shtoni një kartë tjetër për të vazhduar.',
    incorrect_pin:
      'Karta juaj që mbaron me {{last4}} ka PIN të gabuar. Përditësojeni ose shtoni një kartë tjetër për të vazhduar.',
    incorrect_zip:
      'Karta juaj që mbaron me {{last4}} ka kod postar të gabuar. Përditësojeni ose shtoni një kartë tjetër për të vazhduar.',
    insufficient_funds:
      'Karta juaj që mbaron me {{last4}} nuk ka fonde të mjaftueshme. Përditësojeni ose shtoni një kartë tjetër për të vazhduar.',
    invalid_account:
      'Karta juaj që mbaron me {{last4}} është e pavlefshme. Përditësojeni ose shtoni një kartë tjetër për të vazhduar.',
    invalid_amount:
      'Karta juaj që mbaron me {{last4}} ka një shumë pagese të pavlefshme. Përditësojeni ose shtoni një kartë tjetër për të vazhduar.',
    invalid_cvc:
      'Karta juaj që mbaron me {{last4}} ka CVC të gabuar. Përditësojeni ose shtoni një kartë tjetër për të vazhduar.',
    invalid_expiry_month:
      'Karta juaj që mbaron me {{last4}} ka muaj skadimi të pavlefshëm. Përditësojeni ose shtoni një kartë tjetër për të vazhduar.',
    invalid_expiry_year:
      'Karta juaj që mbaron me {{last4}} ka vit skadimi të pavlefshëm. Përditësojeni ose shtoni një kartë tjetër për të vazhduar.',
    invalid_number:
      'Karta juaj që mbaron me {{last4}} ka numër karte të gabuar. Përditësojeni ose shtoni një kartë tjetër për të vazhduar.',
    invalid_pin:
      'Karta juaj që mbaron me {{last4}} ka PIN të gabuar. Përditësojeni ose shtoni një kartë tjetër për të vazhduar.',
    issuer_not_available:
      'Karta juaj që mbaron me {{last4}} nuk u përpunua, sepse lëshuesi nuk u gjet. Përditësojeni ose shtoni një kartë tjetër për të vazhduar.',
    new_account_information_available:
      'Karta juaj që mbaron me {{last4}} është e pavlefshme. Përditësojeni ose shtoni një kartë tjetër për të vazhduar.',
    no_action_taken:
      'Karta juaj që mbaron me {{last4}} nuk mund të përpunohej. Përditësojeni ose shtoni një kartë tjetër për të vazhduar.',
    not_permitted:
      'Karta juaj që mbaron me {{last4}} nuk lejohet. Përditësojeni ose shtoni një kartë tjetër për të vazhduar.',
    offline_pin_required:
      'Karta juaj që mbaron me {{last4}} kërkon PIN. Përditësojeni ose shtoni një kartë tjetër për të vazhduar.',
    online_or_offline_pin_required:
      'Karta juaj që mbaron me {{last4}} kërkon PIN. Përditësojeni ose shtoni një kartë tjetër për të vazhduar.',
    pickup_card:
      'Karta juaj që mbaron me {{last4}} u refuzua. Përditësojeni ose shtoni një kartë tjetër për të vazhduar.',
    pin_try_exceeded:
      'Karta juaj që mbaron me {{last4}} e kaloi numrin e provave të PIN-it. Përditësojeni ose shtoni një kartë tjetër për të vazhduar.',
    processing_error:
      'Karta juaj që mbaron me {{last4}} nuk mund të përpunohej për shkak të një gabimi sistemi. Përditësojeni ose shtoni një kartë tjetër për të vazhduar.',
    reenter_transaction:
      'Karta juaj që mbaron me {{last4}} nuk mund të përpunohej. Ju lutemi provoni përsëri ose përdorni një kartë tjetër.',
    restricted_card:
      'Karta juaj që mbaron me {{last4}} ka kufizime dhe nuk mund të përdoret. Përditësojeni ose shtoni një kartë tjetër për të vazhduar.',
    revocation_of_all_authorizations:
      'Karta juaj që mbaron me {{last4}} nuk mund të përdoret, sepse autorizimi u revokua. Përditësojeni ose shtoni një kartë tjetër për të vazhduar.',
    revocation_of_authorization:
      'Karta juaj që mbaron me {{last4}} nuk mund të përdoret për shkak të një problemi autorizimi. Përditësojeni ose shtoni një kartë tjetër për të vazhduar.',
    security_violation:
      'Karta juaj që mbaron me {{last4}} u bllokua për shkak të një problemi sigurie. Përditësojeni ose shtoni një kartë tjetër për të vazhduar.',
    service_not_allowed:
      'Karta juaj që mbaron me {{last4}} nuk lejohet për këtë shërbim. Përditësojeni ose shtoni një kartë tjetër për të vazhduar.',
    stop_payment_order:
      'Karta juaj që mbaron me {{last4}} ka urdhër për ndalimin e pagesave. Përditësojeni ose shtoni një kartë tjetër për të vazhduar.',
    transaction_not_allowed:
      'Karta juaj që mbaron me {{last4}} u refuzua. Përditësojeni ose shtoni një kartë tjetër për të vazhduar.',
    try_again_later:
      'Karta juaj që mbaron me {{last4}} nuk mund të përpunohej. Ju lutemi provoni më vonë ose përdorni një kartë tjetër.',
    withdrawal_count_limit_exceeded:
      'Karta juaj që mbaron me {{last4}} e ka kaluar kufirin e saj. Përditësojeni ose shtoni një kartë tjetër për të vazhduar.',
    generic:
      'Karta juaj që mbaron me {{last4}} u refuzua. Përditësojeni ose shtoni një kartë tjetër për të vazhduar.',
  },
};
