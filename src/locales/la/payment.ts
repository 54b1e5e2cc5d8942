/*
 * Maps payment failures to Latin sentences for the user, as one constant object without logic. The
 * decline table is keyed by snake_case reason codes, so a code string can serve directly as the
 * lookup key and the sentence found there needs only the card digits filled in. Two further
 * entries, default and generic, are worded for no particular reason, and declined beside the table
 * is a short heading-like phrase. Because codes act as keys, renaming one breaks the link to
 * whatever supplies it, while rewording a value does not.
 */
import type { Translation } from '../schema';

/**
 * Each decline text except default contains {{last4}}: with 4242 the insufficient_funds message
 * begins "Charta tua in 4242 desinens". Pass the digits as a string, since a number would turn
 * 0042 into 42. The default text suits cases with no card digits, because it has no placeholder.
 * Several codes share wording on purpose of meaning: call_issuer, do_not_honor and
 * do_not_try_again all speak of an unknown cause, and fraudulent mentions only security grounds.
 * Most texts advise renewing the card or adding another, but reenter_transaction and
 * try_again_later suggest a retry or another card, so a bulk edit of the closing sentence must
 * spare them.
 */
export const payment: Translation['payment'] = {
  declined: 'Solutio recusata',
  decline: {
    default: 'Solutio tua perfici non potuit. Quaeso, tempta alium modum solvendi.',
    card_declined: 'Charta tua in {{last4}} desinens recusata est.',
    authentication_required:
      'Charta tua in {{last4}} desinens confirmationem ut 3D Secure poscit. Quaeso, renova chartam vel adde aliam ut pergas.',
    approve_with_id:
      'Charta tua in {{last4}} desinens confirmari non potuit. Quaeso, renova chartam vel adde aliam ut pergas.',
    call_issuer:
      'Charta tua in {{last4}} desinens causa ignota recusata est. Quaeso, renova chartam vel adde aliam ut pergas.',
    card_not_supported:
      'Charta tua in {{last4}} desinens hoc genus emptionis non admittit. Quaeso, renova chartam vel adde aliam ut pergas.',
    card_velocity_exceeded:
      'Charta tua in {{last4}} desinens modum permissum excessit. Quaeso, renova chartam vel adde aliam ut pergas.',
    currency_not_supported:
      'Charta tua in {{last4}} desinens hanc monetam non admittit. Quaeso, renova chartam vel adde aliam ut pergas.',
    do_not_honor:
      'Charta tua in {{last4}} desinens causa ignota recusata est. Quaeso, renova chartam vel adde aliam ut pergas.',
    do_not_try_again:
      'Charta tua in {{last4}} desinens causa ignota recusata est. Quaeso, renova chartam vel adde aliam ut pergas.',
    duplicate_transaction:
      'Charta tua in {{last4}} desinens eandem solutionem nuper fecit. Quaeso, renova chartam vel adde aliam ut pergas.',
    expired_card:
      'Charta tua in {{last4}} desinens exspiravit. Quaeso, renova chartam vel adde aliam ut pergas.',
    fraudulent:
      'Charta tua in {{last4}} desinens securitatis causa recusata est. Quaeso, renova chartam vel adde aliam ut pergas.',
    generic_decline:
      'Charta tua in {{last4}} desinens recusata est. Quaeso, renova chartam vel adde aliam ut pergas.',
    incorrect_address:
      'Charta tua in {{last4}} desinens inscriptionem rationum falsam habet. Quaeso, renova chartam vel adde aliam ut pergas.',
    incorrect_cvc:
      'Charta tua in {{last4}} desinens CVC falsum habet. Quaeso, renova chartam vel adde aliam ut pergas.',
    incorrect_number:
      'Charta tua in {{last4}} desinens numerum chartae falsum habet. Quaeso, renova chartam vel adde aliam ut pergas.',
    incorrect_pin:
      'Charta tua in {{last4}} desinens PIN falsum habet. Quaeso, renova chartam vel adde aliam ut pergas.',
    incorrect_zip:
      'Charta tua in {{last4}} desinens codicem postalem falsum habet. Quaeso, renova chartam vel adde aliam ut pergas.',
    insufficient_funds:
      'Charta tua in {{last4}} desinens satis pecuniae non habet. Quaeso, renova chartam vel adde aliam ut pergas.',
    invalid_account:
      'Charta tua in {{last4}} desinens valida non est. Quaeso, renova chartam vel adde aliam ut pergas.',
    invalid_amount:
      'Charta tua in {{last4}} desinens summam solutionis non validam habet. Quaeso, renova chartam vel adde aliam ut pergas.',
    invalid_cvc:
      'Charta tua in {{last4}} desinens CVC falsum habet. Quaeso, renova chartam vel adde aliam ut pergas.',
    invalid_expiry_month:
      'Charta tua in {{last4}} desinens mensem exspirationis non validum habet. Quaeso, renova chartam vel adde aliam ut pergas.',
    invalid_expiry_year:
      'Charta tua in {{last4}} desinens annum exspirationis non validum habet. Quaeso, renova chartam vel adde aliam ut pergas.',
    invalid_number:
      'Charta tua in {{last4}} desinens numerum chartae falsum habet. Quaeso, renova chartam vel adde aliam ut pergas.',
    invalid_pin:
      'Charta tua in {{last4}} desinens PIN falsum habet. Quaeso, renova chartam vel adde aliam ut pergas.',
    issuer_not_available:
      'Institutum chartae tuae in {{last4}} desinentis adiri non potuit. Quaeso, renova chartam vel adde aliam ut pergas.',
    new_account_information_available:
      'Charta tua in {{last4}} desinens valida non est. Quaeso, renova chartam vel adde aliam ut pergas.',
    no_action_taken:
      'Charta tua in {{last4}} desinens tractari non potuit. Quaeso, renova chartam vel adde aliam ut pergas.',
    not_permitted:
      'Charta tua in {{last4}} desinens permissa non est. Quaeso, renova chartam vel adde aliam ut pergas.',
    offline_pin_required:
      'Charta tua in {{last4}} desinens PIN poscit. Quaeso, renova chartam vel adde aliam ut pergas.',
    online_or_offline_pin_required:
      'Charta tua in {{last4}} desinens PIN poscit. Quaeso, renova chartam vel adde aliam ut pergas.',
    pickup_card:
      'Charta tua in {{last4}} desinens recusata est. Quaeso, renova chartam vel adde aliam ut pergas.',
    pin_try_exceeded:
      'Charta tua in {{last4}} desinens saepius falso PIN temptata est. Quaeso, renova chartam vel adde aliam ut pergas.',
    processing_error:
      'Charta tua in {{last4}} desinens propter errorem systematis tractari non potuit. Quaeso, renova chartam vel adde aliam ut pergas.',
    reenter_transaction:
      'Charta tua in {{last4}} desinens tractari non potuit. Quaeso, iterum conare vel utere alia charta.',
    restricted_card:
      'Charta tua in {{last4}} desinens circumscripta est nec adhiberi potest. Quaeso, renova chartam vel adde aliam ut pergas.',
    revocation_of_all_authorizations:
      'Charta tua in {{last4}} desinens ob permissionem revocatam adhiberi non potuit. Quaeso, renova chartam vel adde aliam ut pergas.',
    revocation_of_authorization:
      'Charta tua in {{last4}} desinens ob permissionem incertam adhiberi non potuit. Quaeso, renova chartam vel adde aliam ut pergas.',
    security_violation:
      'Charta tua in {{last4}} desinens securitatis causa interclusa est. Quaeso, renova chartam vel adde aliam ut pergas.',
    service_not_allowed:
      'Charta tua in {{last4}} desinens ad hoc ministerium non admittitur. Quaeso, renova chartam vel adde aliam ut pergas.',
    stop_payment_order:
      'Charta tua in {{last4}} desinens solvere vetita est. Quaeso, renova chartam vel adde aliam ut pergas.',
    transaction_not_allowed:
      'Charta tua in {{last4}} desinens recusata est. Quaeso, renova chartam vel adde aliam ut pergas.',
    try_again_later:
      'Charta tua in {{last4}} desinens tractari non potuit. Quaeso, iterum conare postea vel utere alia charta.',
    withdrawal_count_limit_exceeded:
      'Charta tua in {{last4}} desinens modum suum excessit. Quaeso, renova chartam vel adde aliam ut pergas.',
    generic:
      'Charta tua in {{last4}} desinens recusata est. Quaeso, renova chartam vel adde aliam ut pergas.',
  },
};
