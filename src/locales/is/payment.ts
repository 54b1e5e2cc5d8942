/*
 * Maps card decline reasons to Icelandic messages for the payer, next to a short heading for a
 * refused payment. The snake_case keys under `decline` are reason codes, so a lookup by code
 * yields the sentence directly and the keys must never be translated or restyled. Most messages
 * say what went wrong and then ask the user to update the card or add another one.
 * `reenter_transaction` and `try_again_later` instead suggest trying again or using a different
 * card. Nothing here chooses a fallback; a code without an entry has to be handled by the caller.
 */
import type { Translation } from '../schema';

/**
 * `default` is the one decline text without `{{last4}}`, so it can be shown when no card digits
 * are known; `generic` still needs them. Pass the digits as a string: "0042" reads "sem endar á
 * 0042", whereas the number 42 would lose its zeros. The shared opening „Kortinu þínu“ is in the
 * dative, so a new message must continue with a phrase that takes that case, such as „var hafnað“
 * or „fylgir“. Several codes deliberately read alike, for example `incorrect_cvc` and
 * `invalid_cvc`, or `call_issuer` and `do_not_honor`, so edit such pairs together.
 */
export const payment: Translation['payment'] = {
  declined: 'Greiðslu hafnað',
  decline: {
    default: 'Ekki tókst að vinna úr greiðslunni. Prófaðu annan greiðslumáta.',
    card_declined: 'Kortinu þínu sem endar á {{last4}} var hafnað.',
    authentication_required:
      'Kortinu þínu sem endar á {{last4}} fylgir krafa um auðkenningu, svo sem 3D Secure. Uppfærðu kortið eða bættu öðru við til að halda áfram.',
    approve_with_id:
      'Kortinu þínu sem endar á {{last4}} var ekki hægt að fá heimild fyrir. Uppfærðu kortið eða bættu öðru við til að halda áfram.',
    call_issuer:
      'Kortinu þínu sem endar á {{last4}} var hafnað af óþekktri ástæðu. Uppfærðu kortið eða bættu öðru við til að halda áfram.',
    card_not_supported:
      'Kortinu þínu sem endar á {{last4}} er ekki hægt að beita fyrir þessi kaup. Uppfærðu kortið eða bættu öðru við til að halda áfram.',
    card_velocity_exceeded:
      'Kortinu þínu sem endar á {{last4}} var hafnað þar sem leyfilegt hámark er náð. Uppfærðu kortið eða bættu öðru við til að halda áfram.',
    currency_not_supported:
      'Kortinu þínu sem endar á {{last4}} var hafnað þar sem það styður ekki gjaldmiðilinn. Uppfærðu kortið eða bættu öðru við til að halda áfram.',
    do_not_honor:
      'Kortinu þínu sem endar á {{last4}} var hafnað af óþekktri ástæðu. Uppfærðu kortið eða bættu öðru við til að halda áfram.',
    do_not_try_again:
      'Kortinu þínu sem endar á {{last4}} var hafnað af óþekktri ástæðu. Uppfærðu kortið eða bættu öðru við til að halda áfram.',
    duplicate_transaction:
      'Kortinu þínu sem endar á {{last4}} var hafnað þar sem eins færsla var gerð nýlega. Uppfærðu kortið eða bættu öðru við til að halda áfram.',
    expired_card:
      'Kortinu þínu sem endar á {{last4}} var hafnað þar sem það er útrunnið. Uppfærðu kortið eða bættu öðru við til að halda áfram.',
    fraudulent:
      'Kortinu þínu sem endar á {{last4}} var hafnað af öryggisástæðum. Uppfærðu kortið eða bættu öðru við til að halda áfram.',
    generic_decline:
      'Kortinu þínu sem endar á {{last4}} var hafnað. Uppfærðu kortið eða bættu öðru við til að halda áfram.',
    incorrect_address:
      'Kortinu þínu sem endar á {{last4}} fylgir rangt heimilisfang greiðanda. Uppfærðu kortið eða bættu öðru við til að halda áfram.',
    incorrect_cvc:
      'Kortinu þínu sem endar á {{last4}} fylgir rangt CVC-númer. Uppfærðu kortið eða bættu öðru við til að halda áfram.',
    incorrect_number:
      'Kortinu þínu sem endar á {{last4}} fylgir rangt kortanúmer. Uppfærðu kortið eða bættu öðru við til að halda áfram.',
    incorrect_pin:
      'Kortinu þínu sem endar á {{last4}} fylgdi rangt PIN-númer. Uppfærðu kortið eða bættu öðru við til að halda áfram.',
    incorrect_zip:
      'Kortinu þínu sem endar á {{last4}} fylgir rangt póstnúmer. Uppfærðu kortið eða bættu öðru við til að halda áfram.',
    insufficient_funds:
      'Kortinu þínu sem endar á {{last4}} var hafnað þar sem innstæða dugar ekki. Uppfærðu kortið eða bættu öðru við til að halda áfram.',
    invalid_account:
      'Kortinu þínu sem endar á {{last4}} var hafnað þar sem það er ógilt. Uppfærðu kortið eða bættu öðru við til að halda áfram.',
    invalid_amount:
      'Kortinu þínu sem endar á {{last4}} fylgdi ógild greiðsluupphæð. Uppfærðu kortið eða bættu öðru við til að halda áfram.',
    invalid_cvc:
      'Kortinu þínu sem endar á {{last4}} fylgir rangt CVC-númer. Uppfærðu kortið eða bættu öðru við til að halda áfram.',
    invalid_expiry_month:
      'Kortinu þínu sem endar á {{last4}} fylgir rangur gildismánuður. Uppfærðu kortið eða bættu öðru við til að halda áfram.',
    invalid_expiry_year:
      'Kortinu þínu sem endar á {{last4}} fylgir rangt gildisár. Uppfærðu kortið eða bættu öðru við til að halda áfram.',
    invalid_number:
      'Kortinu þínu sem endar á {{last4}} fylgir rangt kortanúmer. Uppfærðu kortið eða bættu öðru við til að halda áfram.',
    invalid_pin:
      'Kortinu þínu sem endar á {{last4}} fylgdi rangt PIN-númer. Uppfærðu kortið eða bættu öðru við til að halda áfram.',
    issuer_not_available:
      'Kortinu þínu sem endar á {{last4}} var hafnað þar sem ekki náðist í útgefandann. Uppfærðu kortið eða bættu öðru við til að halda áfram.',
    new_account_information_available:
      'Kortinu þínu sem endar á {{last4}} var hafnað þar sem það er ógilt. Uppfærðu kortið eða bættu öðru við til að halda áfram.',
    no_action_taken:
      'Kortinu þínu sem endar á {{last4}} var ekki hægt að vinna úr. Uppfærðu kortið eða bættu öðru við til að halda áfram.',
    not_permitted:
      'Kortinu þínu sem endar á {{last4}} var hafnað þar sem það er ekki leyfilegt. Uppfærðu kortið eða bættu öðru við til að halda áfram.',
    offline_pin_required:
      'Kortinu þínu sem endar á {{last4}} fylgir krafa um PIN-númer. Uppfærðu kortið eða bættu öðru við til að halda áfram.',
    online_or_offline_pin_required:
      'Kortinu þínu sem endar á {{last4}} fylgir krafa um PIN-númer. Uppfærðu kortið eða bættu öðru við til að halda áfram.',
    pickup_card:
      'Kortinu þínu sem endar á {{last4}} var hafnað. Uppfærðu kortið eða bættu öðru við til að halda áfram.',
    pin_try_exceeded:
      'Kortinu þínu sem endar á {{last4}} var hafnað þar sem PIN var slegið of oft rangt inn. Uppfærðu kortið eða bættu öðru við til að halda áfram.',
    processing_error:
      'Kortinu þínu sem endar á {{last4}} var ekki hægt að vinna úr vegna kerfisvillu. Uppfærðu kortið eða bættu öðru við til að halda áfram.',
    reenter_transaction:
      'Kortinu þínu sem endar á {{last4}} var ekki hægt að vinna úr. Reyndu aftur eða notaðu annað kort.',
    restricted_card:
      'Kortinu þínu sem endar á {{last4}} fylgja takmarkanir og það er ekki hægt að nota. Uppfærðu kortið eða bættu öðru við til að halda áfram.',
    revocation_of_all_authorizations:
      'Kortinu þínu sem endar á {{last4}} var hafnað þar sem heimild var afturkölluð. Uppfærðu kortið eða bættu öðru við til að halda áfram.',
    revocation_of_authorization:
      'Kortinu þínu sem endar á {{last4}} var hafnað vegna vandamáls með heimild. Uppfærðu kortið eða bættu öðru við til að halda áfram.',
    security_violation:
      'Kortinu þínu sem endar á {{last4}} var lokað vegna öryggisvandamáls. Uppfærðu kortið eða bættu öðru við til að halda áfram.',
    service_not_allowed:
      'Kortinu þínu sem endar á {{last4}} var hafnað þar sem það er ekki leyft fyrir þessa þjónustu. Uppfærðu kortið eða bættu öðru við til að halda áfram.',
    stop_payment_order:
      'Kortinu þínu sem endar á {{last4}} fylgja fyrirmæli um stöðvun greiðslna. Uppfærðu kortið eða bættu öðru við til að halda áfram.',
    transaction_not_allowed:
      'Kortinu þínu sem endar á {{last4}} var hafnað. Uppfærðu kortið eða bættu öðru við til að halda áfram.',
    try_again_later:
      'Kortinu þínu sem endar á {{last4}} var ekki hægt að vinna úr. Reyndu aftur síðar eða notaðu annað kort.',
    withdrawal_count_limit_exceeded:
      'Kortinu þínu sem endar á {{last4}} var hafnað þar sem hámarki er náð. Uppfærðu kortið eða bættu öðru við til að halda áfram.',
    generic:
      'Kortinu þínu sem endar á {{last4}} var hafnað. Uppfærðu kortið eða bættu öðru við til að halda áfram.',
  },
};
