/**
 * Maps payment decline codes to the sentence shown to the customer. The snake_case keys under
 * decline are lookup values, so renaming one to camelCase would break a lookup by code. Each
 * message except default contains {{last4}}, which must be filled in before display: with 4242,
 * expired_card reads "Your card ending in 4242 has expired. ...". That leaves default as the one
 * text that works when the card digits are unknown. Several codes deliver the same sentence, such
 * as call_issuer, do_not_honor and do_not_try_again, so a wording change has to be repeated in
 * each. reenter_transaction and try_again_later differ by inviting another attempt.
 */
export const payment = {
  declined: 'Payment Declined',
  decline: {
    default: 'Your payment could not be processed. Please try a different payment method.',
    card_declined: 'Your card ending in {{last4}} has been declined.',
    authentication_required:
      'Your card ending in {{last4}} requires authentication such as 3D Secure. Please update or add another card to proceed.',
    approve_with_id:
      'Your card ending in {{last4}} could not be authorized. Please update or add another card to proceed.',
    call_issuer:
      'Your card ending in {{last4}} was declined for an unknown reason. Please update or add another card to proceed.',
    card_not_supported:
      'Your card ending in {{last4}} does not support this type of purchase. Please update or add another card to proceed.',
    card_velocity_exceeded:
      'Your card ending in {{last4}} has exceeded the allowed limit. Please update or add another card to proceed.',
    currency_not_supported:
      'Your card ending in {{last4}} does not support the specified currency. Please update or add another card to proceed.',
    do_not_honor:
      'Your card ending in {{last4}} was declined for an unknown reason. Please update or add another card to proceed.',
    do_not_try_again:
      'Your card ending in {{last4}} was declined for an unknown reason. Please update or add another card to proceed.',
    duplicate_transaction:
      'Your card ending in {{last4}} matched a recent identical transaction. Please update or add another card to proceed.',
    expired_card:
      'Your card ending in {{last4}} has expired. Please update or add another card to proceed.',
    fraudulent:
      'Your card ending in {{last4}} was declined for security reasons. Please update or add another card to proceed.',
    generic_decline:
      'Your card ending in {{last4}} was declined. Please update or add another card to proceed.',
    incorrect_address:
      'Your card ending in {{last4}} has an incorrect billing address. Please update or add another card to proceed.',
    incorrect_cvc:
      'Your card ending in {{last4}} has an incorrect CVC. Please update or add another card to proceed.',
    incorrect_number:
      'Your card ending in {{last4}} has an incorrect card number. Please update or add another card to proceed.',
    incorrect_pin:
      'Your card ending in {{last4}} has an incorrect PIN. Please update or add another card to proceed.',
    incorrect_zip:
      'Your card ending in {{last4}} has an incorrect postal code. Please update or add another card to proceed.',
    insufficient_funds:
      'Your card ending in {{last4}} has insufficient funds. Please update or add another card to proceed.',
    invalid_account:
      'Your card ending in {{last4}} is invalid. Please update or add another card to proceed.',
    invalid_amount:
      'Your card ending in {{last4}} has an invalid payment amount. Please update or add another card to proceed.',
    invalid_cvc:
      'Your card ending in {{last4}} has an incorrect CVC. Please update or add another card to proceed.',
    invalid_expiry_month:
      'Your card ending in {{last4}} has an invalid expiration month. Please update or add another card to proceed.',
    invalid_expiry_year:
      'Your card ending in {{last4}} has an invalid expiration year. Please update or add another card to proceed.',
    invalid_number:
      'Your card ending in {{last4}} has an incorrect card number. Please update or add another card to proceed.',
    invalid_pin:
      'Your card ending in {{last4}} has an incorrect PIN. Please update or add another card to proceed.',
    issuer_not_available:
      "Your card ending in {{last4}} issuer couldn't be reached. Please update or add another card to proceed.",
    new_account_information_available:
      'Your card ending in {{last4}} is invalid. Please update or add another card to proceed.',
    no_action_taken:
      'Your card ending in {{last4}} could not be processed. Please update or add another card to proceed.',
    not_permitted:
      'Your card ending in {{last4}} is not permitted. Please update or add another card to proceed.',
    offline_pin_required:
      'Your card ending in {{last4}} requires a PIN. Please update or add another card to proceed.',
    online_or_offline_pin_required:
      'Your card ending in {{last4}} requires a PIN. Please update or add another card to proceed.',
    pickup_card:
      'Your card ending in {{last4}} was declined. Please update or add another card to proceed.',
    pin_try_exceeded:
      'Your card ending in {{last4}} exceeded the maximum PIN attempts. Please update or add another card to proceed.',
    processing_error:
      'Your card ending in {{last4}} could not be processed due to a system error. Please update or add another card to proceed.',
    reenter_transaction:
      'Your card ending in {{last4}} could not be processed. Please try again or use a different card.',
    restricted_card:
      'Your card ending in {{last4}} has restrictions and cannot be used. Please update or add another card to proceed.',
    revocation_of_all_authorizations:
      'Your card ending in {{last4}} could not be used due to revoked authorization. Please update or add another card to proceed.',
    revocation_of_authorization:
      'Your card ending in {{last4}} could not be used due to an authorization issue. Please update or add another card to proceed.',
    security_violation:
      'Your card ending in {{last4}} was blocked due to a security issue. Please update or add another card to proceed.',
    service_not_allowed:
      'Your card ending in {{last4}} is not allowed for this service. Please update or add another card to proceed.',
    stop_payment_order:
      'Your card ending in {{last4}} has a stop payment order. Please update or add another card to proceed.',
    transaction_not_allowed:
      'Your card ending in {{last4}} was declined. Please update or add another card to proceed.',
    try_again_later:
      'Your card ending in {{last4}} could not be processed. Please try again later or use another card.',
    withdrawal_count_limit_exceeded:
      'Your card ending in {{last4}} has exceeded its limit. Please update or add another card to proceed.',
    generic:
      'Your card ending in {{last4}} was declined. Please update or add another card to proceed.',
  },
} as const;
