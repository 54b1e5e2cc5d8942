import { translate } from '@/localisation';

/** The codes that the card service answers with when a bank refuses a card. */
export const DECLINE_CODES = [
  'card_declined',
  'authentication_required',
  'approve_with_id',
  'call_issuer',
  'card_not_supported',
  'card_velocity_exceeded',
  'currency_not_supported',
  'do_not_honor',
  'do_not_try_again',
  'duplicate_transaction',
  'expired_card',
  'fraudulent',
  'generic_decline',
  'incorrect_address',
  'incorrect_cvc',
  'incorrect_number',
  'incorrect_pin',
  'incorrect_zip',
  'insufficient_funds',
  'invalid_account',
  'invalid_amount',
  'invalid_cvc',
  'invalid_expiry_month',
  'invalid_expiry_year',
  'invalid_number',
  'invalid_pin',
  'issuer_not_available',
  'new_account_information_available',
  'no_action_taken',
  'not_permitted',
  'offline_pin_required',
  'online_or_offline_pin_required',
  'pickup_card',
  'pin_try_exceeded',
  'processing_error',
  'reenter_transaction',
  'restricted_card',
  'revocation_of_all_authorizations',
  'revocation_of_authorization',
  'security_violation',
  'service_not_allowed',
  'stop_payment_order',
  'transaction_not_allowed',
  'try_again_later',
  'withdrawal_count_limit_exceeded',
] as const;

type DeclineCode = (typeof DECLINE_CODES)[number];

export function isDeclineCode(code: string | undefined): code is DeclineCode {
  return DECLINE_CODES.some(known => known === code);
}

/** `last4`: the last four digits of the refused card. */
export function getDeclineMessage(code: string | undefined, last4: string) {
  return isDeclineCode(code)
    ? translate(`payment.decline.${code}`, { last4 })
    : translate('payment.decline.default');
}
