/*
 * Supplies the Danish wording shown when a payment fails, as one constant object with no logic of
 * its own. A short general notice sits at the top level, and beneath it a nested map goes from a
 * snake_case decline reason to a full sentence for the customer. Code that has a reason picks the
 * entry by key and fills in the card's last digits, so the keys act as identifiers and only the
 * values are language. The schema import is type-only and is erased when compiled, so loading
 * these texts pulls in no schema code at run time.
 */
import type { Translation } from '../schema';

/**
 * Keys must keep their exact spelling, since a renamed one no longer matches the reason used to
 * look it up; the annotation checks them against the schema. Only default, under decline, omits
 * {{last4}}, so it is the sentence that still reads properly when no card digits are known. With
 * last4 as 4242, expired_card begins "Dit kort, der ender på 4242, er udløbet." Several reasons
 * deliberately read alike to the customer: call_issuer, do_not_honor and do_not_try_again share
 * one text, as do pickup_card, transaction_not_allowed, generic_decline and generic. Reword such
 * groups together. reenter_transaction and try_again_later end by suggesting another attempt
 * instead of a card update.
 */
export const payment: Translation['payment'] = {
  declined: 'Betaling afvist',
  decline: {
    default: 'Din betaling kunne ikke gennemføres. Prøv venligst en anden betalingsmetode.',
    card_declined: 'Dit kort, der ender på {{last4}}, er blevet afvist.',
    authentication_required:
      'Dit kort, der ender på {{last4}}, kræver godkendelse som f.eks. 3D Secure. Opdater venligst kortet, eller tilføj et andet for at fortsætte.',
    approve_with_id:
      'Dit kort, der ender på {{last4}}, kunne ikke godkendes. Opdater venligst kortet, eller tilføj et andet for at fortsætte.',
    call_issuer:
      'Dit kort, der ender på {{last4}}, blev afvist af ukendt årsag. Opdater venligst kortet, eller tilføj et andet for at fortsætte.',
    card_not_supported:
      'Dit kort, der ender på {{last4}}, understøtter ikke denne type køb. Opdater venligst kortet, eller tilføj et andet for at fortsætte.',
    card_velocity_exceeded:
      'Dit kort, der ender på {{last4}}, har overskredet den tilladte grænse. Opdater venligst kortet, eller tilføj et andet for at fortsætte.',
    currency_not_supported:
      'Dit kort, der ender på {{last4}}, understøtter ikke den angivne valuta. Opdater venligst kortet, eller tilføj et andet for at fortsætte.',
    do_not_honor:
      'Dit kort, der ender på {{last4}}, blev afvist af ukendt årsag. Opdater venligst kortet, eller tilføj et andet for at fortsætte.',
    do_not_try_again:
      'Dit kort, der ender på {{last4}}, blev afvist af ukendt årsag. Opdater venligst kortet, eller tilføj et andet for at fortsætte.',
    duplicate_transaction:
      'Dit kort, der ender på {{last4}}, er netop blevet brugt til et identisk køb. Opdater venligst kortet, eller tilføj et andet for at fortsætte.',
    expired_card:
      'Dit kort, der ender på {{last4}}, er udløbet. Opdater venligst kortet, eller tilføj et andet for at fortsætte.',
    fraudulent:
      'Dit kort, der ender på {{last4}}, blev afvist af sikkerhedsgrunde. Opdater venligst kortet, eller tilføj et andet for at fortsætte.',
    generic_decline:
      'Dit kort, der ender på {{last4}}, blev afvist. Opdater venligst kortet, eller tilføj et andet for at fortsætte.',
    incorrect_address:
      'Dit kort, der ender på {{last4}}, har en forkert faktureringsadresse. Opdater venligst kortet, eller tilføj et andet for at fortsætte.',
    incorrect_cvc:
      'Dit kort, der ender på {{last4}}, har en forkert CVC-kode. Opdater venligst kortet, eller tilføj et andet for at fortsætte.',
    incorrect_number:
      'Dit kort, der ender på {{last4}}, har et forkert kortnummer. Opdater venligst kortet, eller tilføj et andet for at fortsætte.',
    incorrect_pin:
      'Dit kort, der ender på {{last4}}, har en forkert PIN-kode. Opdater venligst kortet, eller tilføj et andet for at fortsætte.',
    incorrect_zip:
      'Dit kort, der ender på {{last4}}, har et forkert postnummer. Opdater venligst kortet, eller tilføj et andet for at fortsætte.',
    insufficient_funds:
      'Dit kort, der ender på {{last4}}, har ikke dækning. Opdater venligst kortet, eller tilføj et andet for at fortsætte.',
    invalid_account:
      'Dit kort, der ender på {{last4}}, er ugyldigt. Opdater venligst kortet, eller tilføj et andet for at fortsætte.',
    invalid_amount:
      'Dit kort, der ender på {{last4}}, kan ikke bruges til dette beløb. Opdater venligst kortet, eller tilføj et andet for at fortsætte.',
    invalid_cvc:
      'Dit kort, der ender på {{last4}}, har en forkert CVC-kode. Opdater venligst kortet, eller tilføj et andet for at fortsætte.',
    invalid_expiry_month:
      'Dit kort, der ender på {{last4}}, har en ugyldig udløbsmåned. Opdater venligst kortet, eller tilføj et andet for at fortsætte.',
    invalid_expiry_year:
      'Dit kort, der ender på {{last4}}, har et ugyldigt udløbsår. Opdater venligst kortet, eller tilføj et andet for at fortsætte.',
    invalid_number:
      'Dit kort, der ender på {{last4}}, har et forkert kortnummer. Opdater venligst kortet, eller tilføj et andet for at fortsætte.',
    invalid_pin:
      'Dit kort, der ender på {{last4}}, har en forkert PIN-kode. Opdater venligst kortet, eller tilføj et andet for at fortsætte.',
    issuer_not_available:
      'Udstederen af dit kort, der ender på {{last4}}, svarer ikke. Opdater venligst kortet, eller tilføj et andet for at fortsætte.',
    new_account_information_available:
      'Dit kort, der ender på {{last4}}, er ugyldigt. Opdater venligst kortet, eller tilføj et andet for at fortsætte.',
    no_action_taken:
      'Betalingen med dit kort, der ender på {{last4}}, kunne ikke gennemføres. Opdater venligst kortet, eller tilføj et andet for at fortsætte.',
    not_permitted:
      'Dit kort, der ender på {{last4}}, er ikke tilladt. Opdater venligst kortet, eller tilføj et andet for at fortsætte.',
    offline_pin_required:
      'Dit kort, der ender på {{last4}}, kræver en PIN-kode. Opdater venligst kortet, eller tilføj et andet for at fortsætte.',
    online_or_offline_pin_required:
      'Dit kort, der ender på {{last4}}, kræver en PIN-kode. Opdater venligst kortet, eller tilføj et andet for at fortsætte.',
    pickup_card:
      'Dit kort, der ender på {{last4}}, blev afvist. Opdater venligst kortet, eller tilføj et andet for at fortsætte.',
    pin_try_exceeded:
      'Dit kort, der ender på {{last4}}, har overskredet det maksimale antal PIN-forsøg. Opdater venligst kortet, eller tilføj et andet for at fortsætte.',
    processing_error:
      'Betalingen med dit kort, der ender på {{last4}}, kunne ikke gennemføres på grund af en systemfejl. Opdater venligst kortet, eller tilføj et andet for at fortsætte.',
    reenter_transaction:
      'Betalingen med dit kort, der ender på {{last4}}, kunne ikke gennemføres. Prøv venligst igen, eller brug et andet kort.',
    restricted_card:
      'Dit kort, der ender på {{last4}}, har begrænsninger og kan ikke bruges. Opdater venligst kortet, eller tilføj et andet for at fortsætte.',
    revocation_of_all_authorizations:
      'Dit kort, der ender på {{last4}}, kunne ikke bruges, fordi godkendelsen er trukket tilbage. Opdater venligst kortet, eller tilføj et andet for at fortsætte.',
    revocation_of_authorization:
      'Dit kort, der ender på {{last4}}, kunne ikke bruges på grund af et problem med godkendelsen. Opdater venligst kortet, eller tilføj et andet for at fortsætte.',
    security_violation:
      'Dit kort, der ender på {{last4}}, er spærret på grund af et sikkerhedsproblem. Opdater venligst kortet, eller tilføj et andet for at fortsætte.',
    service_not_allowed:
      'Dit kort, der ender på {{last4}}, er ikke tilladt til denne tjeneste. Opdater venligst kortet, eller tilføj et andet for at fortsætte.',
    stop_payment_order:
      'Dit kort, der ender på {{last4}}, har betalingsstop. Opdater venligst kortet, eller tilføj et andet for at fortsætte.',
    transaction_not_allowed:
      'Dit kort, der ender på {{last4}}, blev afvist. Opdater venligst kortet, eller tilføj et andet for at fortsætte.',
    try_again_later:
      'Betalingen med dit kort, der ender på {{last4}}, kunne ikke gennemføres. Prøv venligst igen senere, eller brug et andet kort.',
    withdrawal_count_limit_exceeded:
      'Dit kort, der ender på {{last4}}, har overskredet sin grænse. Opdater venligst kortet, eller tilføj et andet for at fortsætte.',
    generic:
      'Dit kort, der ender på {{last4}}, blev afvist. Opdater venligst kortet, eller tilføj et andet for at fortsætte.',
  },
};
