/*
 * Supplies the Lithuanian wording for failed payments: a short heading plus a map from a decline
 * code to a full sentence for the cardholder. The module is plain data with no logic, so looking
 * up a code yields the stored sentence with its double-brace placeholder still in place, and that
 * has to be filled in before the text is displayed. The schema import is type-only and is erased
 * at compile time, which leaves the module with no runtime dependency. Its one job is to hold this
 * object to the same keys as any other locale typed against the payment section.
 */
import type { Translation } from '../schema';

/**
 * Apart from default, each decline sentence embeds {{last4}}; with 4242 filled in, card_declined
 * reads "Jūsų kortelė, besibaigianti 4242, buvo atmesta." That makes default the text that still
 * reads correctly when no card digits are known. The participle agrees with the case of the noun
 * (kortelė besibaigianti, kortelės besibaigiančios, kortelei besibaigiančiai, kortelėje
 * besibaigiančioje), so the opening cannot be pulled out into one shared prefix. Several codes
 * share wording on purpose of meaning: call_issuer, do_not_honor and do_not_try_again all cite an
 * unknown reason. Only reenter_transaction and try_again_later suggest retrying, so keep that
 * advice out of the others when copying text.
 */
export const payment: Translation['payment'] = {
  declined: 'Mokėjimas atmestas',
  decline: {
    default: 'Jūsų mokėjimo apdoroti nepavyko. Prašome pabandyti kitą mokėjimo būdą.',
    card_declined: 'Jūsų kortelė, besibaigianti {{last4}}, buvo atmesta.',
    authentication_required:
      'Jūsų kortelė, besibaigianti {{last4}}, reikalauja tapatybės patvirtinimo, pavyzdžiui, 3D Secure. Prašome atnaujinti kortelę arba pridėti kitą, kad galėtumėte tęsti.',
    approve_with_id:
      'Jūsų kortelės, besibaigiančios {{last4}}, autorizuoti nepavyko. Prašome atnaujinti kortelę arba pridėti kitą, kad galėtumėte tęsti.',
    call_issuer:
      'Jūsų kortelė, besibaigianti {{last4}}, buvo atmesta dėl nežinomos priežasties. Prašome atnaujinti kortelę arba pridėti kitą, kad galėtumėte tęsti.',
    card_not_supported:
      'Jūsų kortelė, besibaigianti {{last4}}, netinka tokio tipo pirkiniui. Prašome atnaujinti kortelę arba pridėti kitą, kad galėtumėte tęsti.',
    card_velocity_exceeded:
      'Jūsų kortelė, besibaigianti {{last4}}, viršijo leistiną limitą. Prašome atnaujinti kortelę arba pridėti kitą, kad galėtumėte tęsti.',
    currency_not_supported:
      'Jūsų kortelė, besibaigianti {{last4}}, nepalaiko nurodytos valiutos. Prašome atnaujinti kortelę arba pridėti kitą, kad galėtumėte tęsti.',
    do_not_honor:
      'Jūsų kortelė, besibaigianti {{last4}}, buvo atmesta dėl nežinomos priežasties. Prašome atnaujinti kortelę arba pridėti kitą, kad galėtumėte tęsti.',
    do_not_try_again:
      'Jūsų kortelė, besibaigianti {{last4}}, buvo atmesta dėl nežinomos priežasties. Prašome atnaujinti kortelę arba pridėti kitą, kad galėtumėte tęsti.',
    duplicate_transaction:
      'Jūsų kortelė, besibaigianti {{last4}}, neseniai panaudota tokiai pačiai operacijai. Prašome atnaujinti kortelę arba pridėti kitą, kad galėtumėte tęsti.',
    expired_card:
      'Jūsų kortelė, besibaigianti {{last4}}, nebegalioja. Prašome atnaujinti kortelę arba pridėti kitą, kad galėtumėte tęsti.',
    fraudulent:
      'Jūsų kortelė, besibaigianti {{last4}}, buvo atmesta saugumo sumetimais. Prašome atnaujinti kortelę arba pridėti kitą, kad galėtumėte tęsti.',
    generic_decline:
      'Jūsų kortelė, besibaigianti {{last4}}, buvo atmesta. Prašome atnaujinti kortelę arba pridėti kitą, kad galėtumėte tęsti.',
    incorrect_address:
      'Jūsų kortelės, besibaigiančios {{last4}}, atsiskaitymo adresas neteisingas. Prašome atnaujinti kortelę arba pridėti kitą, kad galėtumėte tęsti.',
    incorrect_cvc:
      'Jūsų kortelės, besibaigiančios {{last4}}, CVC kodas neteisingas. Prašome atnaujinti kortelę arba pridėti kitą, kad galėtumėte tęsti.',
    incorrect_number:
      'Jūsų kortelės, besibaigiančios {{last4}}, numeris neteisingas. Prašome atnaujinti kortelę arba pridėti kitą, kad galėtumėte tęsti.',
    incorrect_pin:
      'Jūsų kortelės, besibaigiančios {{last4}}, PIN kodas neteisingas. Prašome atnaujinti kortelę arba pridėti kitą, kad galėtumėte tęsti.',
    incorrect_zip:
      'Jūsų kortelės, besibaigiančios {{last4}}, pašto kodas neteisingas. Prašome atnaujinti kortelę arba pridėti kitą, kad galėtumėte tęsti.',
    insufficient_funds:
      'Jūsų kortelėje, besibaigiančioje {{last4}}, nepakanka lėšų. Prašome atnaujinti kortelę arba pridėti kitą, kad galėtumėte tęsti.',
    invalid_account:
      'Jūsų kortelė, besibaigianti {{last4}}, netinkama. Prašome atnaujinti kortelę arba pridėti kitą, kad galėtumėte tęsti.',
    invalid_amount:
      'Jūsų kortelės, besibaigiančios {{last4}}, mokėjimo suma netinkama. Prašome atnaujinti kortelę arba pridėti kitą, kad galėtumėte tęsti.',
    invalid_cvc:
      'Jūsų kortelės, besibaigiančios {{last4}}, CVC kodas neteisingas. Prašome atnaujinti kortelę arba pridėti kitą, kad galėtumėte tęsti.',
    invalid_expiry_month:
      'Jūsų kortelės, besibaigiančios {{last4}}, galiojimo mėnuo netinkamas. Prašome atnaujinti kortelę arba pridėti kitą, kad galėtumėte tęsti.',
    invalid_expiry_year:
      'Jūsų kortelės, besibaigiančios {{last4}}, galiojimo metai netinkami. Prašome atnaujinti kortelę arba pridėti kitą, kad galėtumėte tęsti.',
    invalid_number:
      'Jūsų kortelės, besibaigiančios {{last4}}, numeris neteisingas. Prašome atnaujinti kortelę arba pridėti kitą, kad galėtumėte tęsti.',
    invalid_pin:
      'Jūsų kortelės, besibaigiančios {{last4}}, PIN kodas neteisingas. Prašome atnaujinti kortelę arba pridėti kitą, kad galėtumėte tęsti.',
    issuer_not_available:
      'Nepavyko susisiekti su jūsų kortelės, besibaigiančios {{last4}}, išdavėju. Prašome atnaujinti kortelę arba pridėti kitą, kad galėtumėte tęsti.',
    new_account_information_available:
      'Jūsų kortelė, besibaigianti {{last4}}, netinkama. Prašome atnaujinti kortelę arba pridėti kitą, kad galėtumėte tęsti.',
    no_action_taken:
      'Jūsų kortelės, besibaigiančios {{last4}}, apdoroti nepavyko. Prašome atnaujinti kortelę arba pridėti kitą, kad galėtumėte tęsti.',
    not_permitted:
      'Jūsų kortelė, besibaigianti {{last4}}, neleidžiama. Prašome atnaujinti kortelę arba pridėti kitą, kad galėtumėte tęsti.',
    offline_pin_required:
      'Jūsų kortelei, besibaigiančiai {{last4}}, reikia PIN kodo. Prašome atnaujinti kortelę arba pridėti kitą, kad galėtumėte tęsti.',
    online_or_offline_pin_required:
      'Jūsų kortelei, besibaigiančiai {{last4}}, reikia PIN kodo. Prašome atnaujinti kortelę arba pridėti kitą, kad galėtumėte tęsti.',
    pickup_card:
      'Jūsų kortelė, besibaigianti {{last4}}, buvo atmesta. Prašome atnaujinti kortelę arba pridėti kitą, kad galėtumėte tęsti.',
    pin_try_exceeded:
      'Jūsų kortelė, besibaigianti {{last4}}, viršijo leistiną PIN kodo bandymų skaičių. Prašome atnaujinti kortelę arba pridėti kitą, kad galėtumėte tęsti.',
    processing_error:
      'Jūsų kortelės, besibaigiančios {{last4}}, apdoroti nepavyko dėl sistemos klaidos. Prašome atnaujinti kortelę arba pridėti kitą, kad galėtumėte tęsti.',
    reenter_transaction:
      'Jūsų kortelės, besibaigiančios {{last4}}, apdoroti nepavyko. Prašome bandyti dar kartą arba naudoti kitą kortelę.',
    restricted_card:
      'Jūsų kortelė, besibaigianti {{last4}}, yra apribota ir jos naudoti negalima. Prašome atnaujinti kortelę arba pridėti kitą, kad galėtumėte tęsti.',
    revocation_of_all_authorizations:
      'Jūsų kortelė, besibaigianti {{last4}}, negali būti naudojama, nes jos autorizacija atšaukta. Prašome atnaujinti kortelę arba pridėti kitą, kad galėtumėte tęsti.',
    revocation_of_authorization:
      'Jūsų kortelė, besibaigianti {{last4}}, negali būti naudojama dėl autorizacijos problemos. Prašome atnaujinti kortelę arba pridėti kitą, kad galėtumėte tęsti.',
    security_violation:
      'Jūsų kortelė, besibaigianti {{last4}}, užblokuota dėl saugumo problemos. Prašome atnaujinti kortelę arba pridėti kitą, kad galėtumėte tęsti.',
    service_not_allowed:
      'Jūsų kortelė, besibaigianti {{last4}}, šiai paslaugai netinka. Prašome atnaujinti kortelę arba pridėti kitą, kad galėtumėte tęsti.',
    stop_payment_order:
      'Jūsų kortelės, besibaigiančios {{last4}}, mokėjimai sustabdyti. Prašome atnaujinti kortelę arba pridėti kitą, kad galėtumėte tęsti.',
    transaction_not_allowed:
      'Jūsų kortelė, besibaigianti {{last4}}, buvo atmesta. Prašome atnaujinti kortelę arba pridėti kitą, kad galėtumėte tęsti.',
    try_again_later:
      'Jūsų kortelės, besibaigiančios {{last4}}, apdoroti nepavyko. Prašome bandyti vėliau arba naudoti kitą kortelę.',
    withdrawal_count_limit_exceeded:
      'Jūsų kortelė, besibaigianti {{last4}}, viršijo savo limitą. Prašome atnaujinti kortelę arba pridėti kitą, kad galėtumėte tęsti.',
    generic:
      'Jūsų kortelė, besibaigianti {{last4}}, buvo atmesta. Prašome atnaujinti kortelę arba pridėti kitą, kad galėtumėte tęsti.',
  },
};
