/*
 * Supplies the Finnish wording shown when a payment is refused, as a constant object of plain
 * strings with no logic or mutable state. A short heading sits at the top, and a nested table
 * under decline pairs each refusal code with a full sentence for the customer. The type import is
 * erased at compile time, so the schema constrains the object's shape without adding a runtime
 * dependency. Text flows one way: a reader picks a code, takes its sentence and replaces the
 * double-brace marker with the card's digits.
 */
import type { Translation } from '../schema';

/**
 * The default entry is the one decline message without {{last4}}, so it still reads properly when
 * no card digits are known; every other entry, generic included, begins with the marker. With
 * last4 = 4242, card_declined becomes "4242-päätteinen korttisi on hylätty." The word after the
 * hyphen carries the Finnish case ending (päätteinen, päätteisen, päätteisellä, päätteistä), so
 * the digits stay uninflected and the hyphen must stay attached. Several codes deliver identical
 * text, such as call_issuer, do_not_honor and do_not_try_again, so rewording one means checking
 * its twins. Keys are lookup values and must stay untranslated.
 */
export const payment: Translation['payment'] = {
  declined: 'Maksu hylättiin',
  decline: {
    default: 'Maksuasi ei voitu käsitellä. Kokeile toista maksutapaa.',
    card_declined: '{{last4}}-päätteinen korttisi on hylätty.',
    authentication_required:
      '{{last4}}-päätteinen korttisi vaatii tunnistautumisen, esimerkiksi 3D Securen. Jatka päivittämällä kortti tai lisäämällä toinen.',
    approve_with_id:
      '{{last4}}-päätteiselle kortillesi ei saatu maksuvarmennusta. Jatka päivittämällä kortti tai lisäämällä toinen.',
    call_issuer:
      '{{last4}}-päätteinen korttisi hylättiin tuntemattomasta syystä. Jatka päivittämällä kortti tai lisäämällä toinen.',
    card_not_supported:
      '{{last4}}-päätteinen korttisi ei tue tällaista ostosta. Jatka päivittämällä kortti tai lisäämällä toinen.',
    card_velocity_exceeded:
      '{{last4}}-päätteinen korttisi on ylittänyt sallitun rajan. Jatka päivittämällä kortti tai lisäämällä toinen.',
    currency_not_supported:
      '{{last4}}-päätteinen korttisi ei tue valittua valuuttaa. Jatka päivittämällä kortti tai lisäämällä toinen.',
    do_not_honor:
      '{{last4}}-päätteinen korttisi hylättiin tuntemattomasta syystä. Jatka päivittämällä kortti tai lisäämällä toinen.',
    do_not_try_again:
      '{{last4}}-päätteinen korttisi hylättiin tuntemattomasta syystä. Jatka päivittämällä kortti tai lisäämällä toinen.',
    duplicate_transaction:
      '{{last4}}-päätteisellä kortillasi on juuri tehty samanlainen maksu. Jatka päivittämällä kortti tai lisäämällä toinen.',
    expired_card:
      '{{last4}}-päätteinen korttisi on vanhentunut. Jatka päivittämällä kortti tai lisäämällä toinen.',
    fraudulent:
      '{{last4}}-päätteinen korttisi hylättiin turvallisuussyistä. Jatka päivittämällä kortti tai lisäämällä toinen.',
    generic_decline:
      '{{last4}}-päätteinen korttisi hylättiin. Jatka päivittämällä kortti tai lisäämällä toinen.',
    incorrect_address:
      '{{last4}}-päätteisen korttisi laskutusosoite on väärä. Jatka päivittämällä kortti tai lisäämällä toinen.',
    incorrect_cvc:
      '{{last4}}-päätteisen korttisi CVC-koodi on väärä. Jatka päivittämällä kortti tai lisäämällä toinen.',
    incorrect_number:
      '{{last4}}-päätteisen korttisi numero on väärä. Jatka päivittämällä kortti tai lisäämällä toinen.',
    incorrect_pin:
      '{{last4}}-päätteisen korttisi PIN-koodi on väärä. Jatka päivittämällä kortti tai lisäämällä toinen.',
    incorrect_zip:
      '{{last4}}-päätteisen korttisi postinumero on väärä. Jatka päivittämällä kortti tai lisäämällä toinen.',
    insufficient_funds:
      '{{last4}}-päätteisellä kortillasi ei ole riittävästi katetta. Jatka päivittämällä kortti tai lisäämällä toinen.',
    invalid_account:
      '{{last4}}-päätteinen korttisi ei kelpaa. Jatka päivittämällä kortti tai lisäämällä toinen.',
    invalid_amount:
      '{{last4}}-päätteisen korttisi maksusumma on virheellinen. Jatka päivittämällä kortti tai lisäämällä toinen.',
    invalid_cvc:
      '{{last4}}-päätteisen korttisi CVC-koodi on väärä. Jatka päivittämällä kortti tai lisäämällä toinen.',
    invalid_expiry_month:
      '{{last4}}-päätteisen korttisi vanhenemiskuukausi on virheellinen. Jatka päivittämällä kortti tai lisäämällä toinen.',
    invalid_expiry_year:
      '{{last4}}-päätteisen korttisi vanhenemisvuosi on virheellinen. Jatka päivittämällä kortti tai lisäämällä toinen.',
    invalid_number:
      '{{last4}}-päätteisen korttisi numero on väärä. Jatka päivittämällä kortti tai lisäämällä toinen.',
    invalid_pin:
      '{{last4}}-päätteisen korttisi PIN-koodi on väärä. Jatka päivittämällä kortti tai lisäämällä toinen.',
    issuer_not_available:
      '{{last4}}-päätteisen korttisi myöntäjään ei saatu yhteyttä. Jatka päivittämällä kortti tai lisäämällä toinen.',
    new_account_information_available:
      '{{last4}}-päätteinen korttisi ei kelpaa. Jatka päivittämällä kortti tai lisäämällä toinen.',
    no_action_taken:
      '{{last4}}-päätteistä korttiasi ei voitu käsitellä. Jatka päivittämällä kortti tai lisäämällä toinen.',
    not_permitted:
      '{{last4}}-päätteistä korttiasi ei sallita. Jatka päivittämällä kortti tai lisäämällä toinen.',
    offline_pin_required:
      '{{last4}}-päätteinen korttisi vaatii PIN-koodin. Jatka päivittämällä kortti tai lisäämällä toinen.',
    online_or_offline_pin_required:
      '{{last4}}-päätteinen korttisi vaatii PIN-koodin. Jatka päivittämällä kortti tai lisäämällä toinen.',
    pickup_card:
      '{{last4}}-päätteinen korttisi hylättiin. Jatka päivittämällä kortti tai lisäämällä toinen.',
    pin_try_exceeded:
      '{{last4}}-päätteinen korttisi on ylittänyt PIN-yritysten enimmäismäärän. Jatka päivittämällä kortti tai lisäämällä toinen.',
    processing_error:
      '{{last4}}-päätteistä korttiasi ei voitu käsitellä järjestelmävirheen takia. Jatka päivittämällä kortti tai lisäämällä toinen.',
    reenter_transaction:
      '{{last4}}-päätteistä korttiasi ei voitu käsitellä. Yritä uudelleen tai käytä toista korttia.',
    restricted_card:
      '{{last4}}-päätteinen korttisi on rajoitettu, eikä sitä voi käyttää. Jatka päivittämällä kortti tai lisäämällä toinen.',
    revocation_of_all_authorizations:
      '{{last4}}-päätteinen korttisi ei kelpaa, koska sen valtuutus on peruttu. Jatka päivittämällä kortti tai lisäämällä toinen.',
    revocation_of_authorization:
      '{{last4}}-päätteinen korttisi ei kelpaa valtuutusongelman takia. Jatka päivittämällä kortti tai lisäämällä toinen.',
    security_violation:
      '{{last4}}-päätteinen korttisi on estetty turvallisuusongelman takia. Jatka päivittämällä kortti tai lisäämällä toinen.',
    service_not_allowed:
      '{{last4}}-päätteinen korttisi ei kelpaa tähän palveluun. Jatka päivittämällä kortti tai lisäämällä toinen.',
    stop_payment_order:
      '{{last4}}-päätteinen korttisi on maksukiellossa. Jatka päivittämällä kortti tai lisäämällä toinen.',
    transaction_not_allowed:
      '{{last4}}-päätteinen korttisi hylättiin. Jatka päivittämällä kortti tai lisäämällä toinen.',
    try_again_later:
      '{{last4}}-päätteistä korttiasi ei voitu käsitellä. Yritä myöhemmin uudelleen tai käytä toista korttia.',
    withdrawal_count_limit_exceeded:
      '{{last4}}-päätteinen korttisi on ylittänyt rajansa. Jatka päivittämällä kortti tai lisäämällä toinen.',
    generic:
      '{{last4}}-päätteinen korttisi hylättiin. Jatka päivittämällä kortti tai lisäämällä toinen.',
  },
};
