/*
 * Maps card decline reasons to Basque messages that tell the customer what went wrong and, in
 * nearly all cases, what to do next. The snake_case keys under decline match the decline codes
 * known from Stripe, so they act as lookup values and must not be translated or restyled. The
 * separate declined string is a short general heading, one letter away from the name of the group.
 * Apart from the default message, the texts in the group identify the card through the last4
 * placeholder.
 */
import type { Translation } from '../schema';

/**
 * Pass last4 as a string: '0042' must keep its zeros, and a number would show as 42. With '4242',
 * card_declined reads '4242 zenbakiekin amaitzen den txartela baztertu egin da.' Use default when
 * no card digits are at hand, since it has no placeholder; generic needs them. Some codes
 * deliberately read alike to the customer: call_issuer, do_not_honor and do_not_try_again all say
 * the reason is unknown, and the incorrect and invalid forms of CVC, number and PIN share one
 * text, so reword them together. The messages for reenter_transaction and try_again_later differ
 * in advice, as they invite another attempt with the same card.
 */
export const payment: Translation['payment'] = {
  declined: 'Ordainketa baztertuta',
  decline: {
    default: 'Ezin izan da ordainketa prozesatu. Probatu beste ordainketa-modu bat.',
    card_declined: '{{last4}} zenbakiekin amaitzen den txartela baztertu egin da.',
    authentication_required:
      '{{last4}} zenbakiekin amaitzen den txartela autentifikatu egin behar da, adibidez 3D Secure bidez. Eguneratu txartela edo gehitu beste bat jarraitzeko.',
    approve_with_id:
      '{{last4}} zenbakiekin amaitzen den txartela ezin izan da baimendu. Eguneratu txartela edo gehitu beste bat jarraitzeko.',
    call_issuer:
      '{{last4}} zenbakiekin amaitzen den txartela arrazoi ezezagun batengatik baztertu da. Eguneratu txartela edo gehitu beste bat jarraitzeko.',
    card_not_supported:
      '{{last4}} zenbakiekin amaitzen den txartelak ez du mota honetako erosketarik onartzen. Eguneratu txartela edo gehitu beste bat jarraitzeko.',
    card_velocity_exceeded:
      '{{last4}} zenbakiekin amaitzen den txartelak baimendutako muga gainditu du. Eguneratu txartela edo gehitu beste bat jarraitzeko.',
    currency_not_supported:
      '{{last4}} zenbakiekin amaitzen den txartelak ez du moneta hau onartzen. Eguneratu txartela edo gehitu beste bat jarraitzeko.',
    do_not_honor:
      '{{last4}} zenbakiekin amaitzen den txartela arrazoi ezezagun batengatik baztertu da. Eguneratu txartela edo gehitu beste bat jarraitzeko.',
    do_not_try_again:
      '{{last4}} zenbakiekin amaitzen den txartela arrazoi ezezagun batengatik baztertu da. Eguneratu txartela edo gehitu beste bat jarraitzeko.',
    duplicate_transaction:
      '{{last4}} zenbakiekin amaitzen den txartela berriki transakzio berdin batean erabili da. Eguneratu txartela edo gehitu beste bat jarraitzeko.',
    expired_card:
      '{{last4}} zenbakiekin amaitzen den txartela iraungi egin da. Eguneratu txartela edo gehitu beste bat jarraitzeko.',
    fraudulent:
      '{{last4}} zenbakiekin amaitzen den txartela segurtasun-arrazoiengatik baztertu da. Eguneratu txartela edo gehitu beste bat jarraitzeko.',
    generic_decline:
      '{{last4}} zenbakiekin amaitzen den txartela baztertu egin da. Eguneratu txartela edo gehitu beste bat jarraitzeko.',
    incorrect_address:
      '{{last4}} zenbakiekin amaitzen den txartelak fakturazio-helbide okerra du. Eguneratu txartela edo gehitu beste bat jarraitzeko.',
    incorrect_cvc:
      '{{last4}} zenbakiekin amaitzen den txartelak CVC okerra du. Eguneratu txartela edo gehitu beste bat jarraitzeko.',
    incorrect_number:
      '{{last4}} zenbakiekin amaitzen den txartelak zenbaki okerra du. Eguneratu txartela edo gehitu beste bat jarraitzeko.',
    incorrect_pin:
      '{{last4}} zenbakiekin amaitzen den txartelak PIN okerra du. Eguneratu txartela edo gehitu beste bat jarraitzeko.',
    incorrect_zip:
      '{{last4}} zenbakiekin amaitzen den txartelak posta-kode okerra du. Eguneratu txartela edo gehitu beste bat jarraitzeko.',
    insufficient_funds:
      '{{last4}} zenbakiekin amaitzen den txartelak ez du nahikoa diru. Eguneratu txartela edo gehitu beste bat jarraitzeko.',
    invalid_account:
      '{{last4}} zenbakiekin amaitzen den txartela ez da baliozkoa. Eguneratu txartela edo gehitu beste bat jarraitzeko.',
    invalid_amount:
      '{{last4}} zenbakiekin amaitzen den txartelak ordainketa-zenbateko baliogabea jaso du. Eguneratu txartela edo gehitu beste bat jarraitzeko.',
    invalid_cvc:
      '{{last4}} zenbakiekin amaitzen den txartelak CVC okerra du. Eguneratu txartela edo gehitu beste bat jarraitzeko.',
    invalid_expiry_month:
      '{{last4}} zenbakiekin amaitzen den txartelak iraungitze-hilabete baliogabea du. Eguneratu txartela edo gehitu beste bat jarraitzeko.',
    invalid_expiry_year:
      '{{last4}} zenbakiekin amaitzen den txartelak iraungitze-urte baliogabea du. Eguneratu txartela edo gehitu beste bat jarraitzeko.',
    invalid_number:
      '{{last4}} zenbakiekin amaitzen den txartelak zenbaki okerra du. Eguneratu txartela edo gehitu beste bat jarraitzeko.',
    invalid_pin:
      '{{last4}} zenbakiekin amaitzen den txartelak PIN okerra du. Eguneratu txartela edo gehitu beste bat jarraitzeko.',
    issuer_not_available:
      '{{last4}} zenbakiekin amaitzen den txartela ezin izan da egiaztatu, jaulkitzaileak ez baitu erantzun. Eguneratu txartela edo gehitu beste bat jarraitzeko.',
    new_account_information_available:
      '{{last4}} zenbakiekin amaitzen den txartela ez da baliozkoa. Eguneratu txartela edo gehitu beste bat jarraitzeko.',
    no_action_taken:
      '{{last4}} zenbakiekin amaitzen den txartela ezin izan da prozesatu. Eguneratu txartela edo gehitu beste bat jarraitzeko.',
    not_permitted:
      '{{last4}} zenbakiekin amaitzen den txartela ez dago baimenduta. Eguneratu txartela edo gehitu beste bat jarraitzeko.',
    offline_pin_required:
      '{{last4}} zenbakiekin amaitzen den txartelak PINa behar du. Eguneratu txartela edo gehitu beste bat jarraitzeko.',
    online_or_offline_pin_required:
      '{{last4}} zenbakiekin amaitzen den txartelak PINa behar du. Eguneratu txartela edo gehitu beste bat jarraitzeko.',
    pickup_card:
      '{{last4}} zenbakiekin amaitzen den txartela baztertu egin da. Eguneratu txartela edo gehitu beste bat jarraitzeko.',
    pin_try_exceeded:
      '{{last4}} zenbakiekin amaitzen den txartelak PIN saiakeren muga gainditu du. Eguneratu txartela edo gehitu beste bat jarraitzeko.',
    processing_error:
      '{{last4}} zenbakiekin amaitzen den txartela ezin izan da prozesatu sistemaren errore batengatik. Eguneratu txartela edo gehitu beste bat jarraitzeko.',
    reenter_transaction:
      '{{last4}} zenbakiekin amaitzen den txartela ezin izan da prozesatu. Saiatu berriro edo erabili beste txartel bat.',
    restricted_card:
      '{{last4}} zenbakiekin amaitzen den txartela mugatuta dago eta ezin da erabili. Eguneratu txartela edo gehitu beste bat jarraitzeko.',
    revocation_of_all_authorizations:
      '{{last4}} zenbakiekin amaitzen den txartela ezin da erabili, baimena baliogabetu delako. Eguneratu txartela edo gehitu beste bat jarraitzeko.',
    revocation_of_authorization:
      '{{last4}} zenbakiekin amaitzen den txartela ezin da erabili baimen-arazo batengatik. Eguneratu txartela edo gehitu beste bat jarraitzeko.',
    security_violation:
      '{{last4}} zenbakiekin amaitzen den txartela blokeatu egin da segurtasun-arazo batengatik. Eguneratu txartela edo gehitu beste bat jarraitzeko.',
    service_not_allowed:
      '{{last4}} zenbakiekin amaitzen den txartela ez dago baimenduta zerbitzu honetarako. Eguneratu txartela edo gehitu beste bat jarraitzeko.',
    stop_payment_order:
      '{{last4}} zenbakiekin amaitzen den txartelak ordainketak geldiarazteko agindua du. Eguneratu txartela edo gehitu beste bat jarraitzeko.',
    transaction_not_allowed:
      '{{last4}} zenbakiekin amaitzen den txartela baztertu egin da. Eguneratu txartela edo gehitu beste bat jarraitzeko.',
    try_again_later:
      '{{last4}} zenbakiekin amaitzen den txartela ezin izan da prozesatu. Saiatu geroago edo erabili beste txartel bat.',
    withdrawal_count_limit_exceeded:
      '{{last4}} zenbakiekin amaitzen den txartelak bere muga gainditu du. Eguneratu txartela edo gehitu beste bat jarraitzeko.',
    generic:
      '{{last4}} zenbakiekin amaitzen den txartela baztertu egin da. Eguneratu txartela edo gehitu beste bat jarraitzeko.',
  },
};
