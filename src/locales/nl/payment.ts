/*
 * Maps reasons for a refused payment to Dutch messages for the customer. The short declined text
 * stands alone, while the decline group holds one explanation per snake_case reason code. Those
 * codes are keys to look up, not text to show, so they stay untranslated and must match the code
 * supplied by the caller exactly. The object does no lookup or fallback itself: an unlisted code
 * gives undefined on direct access, and choosing default or generic instead is up to the reader of
 * this data.
 */
import type { Translation } from '../schema';

/**
 * Within decline, default is the one message without {{last4}}, so it suits cases where no card
 * digits are known; generic needs them. Pass the digits as a string: "0042" gives "eindigend op
 * 0042", whereas a number would lose its leading zeros. Several codes deliberately share wording
 * here, such as incorrect_cvc with invalid_cvc, or pickup_card with generic_decline, so edit
 * matching entries together. Most messages end by asking to update the card or add another;
 * reenter_transaction and try_again_later instead suggest retrying or using another card, and
 * card_declined gives no advice.
 */
export const payment: Translation['payment'] = {
  declined: 'Betaling geweigerd',
  decline: {
    default: 'Uw betaling kon niet worden verwerkt. Probeer een andere betaalmethode.',
    card_declined: 'Uw kaart eindigend op {{last4}} is geweigerd.',
    authentication_required:
      'Uw kaart eindigend op {{last4}} vereist verificatie, zoals 3D Secure. Werk de kaart bij of voeg een andere toe om door te gaan.',
    approve_with_id:
      'Uw kaart eindigend op {{last4}} kon niet worden geautoriseerd. Werk de kaart bij of voeg een andere toe om door te gaan.',
    call_issuer:
      'Uw kaart eindigend op {{last4}} is om een onbekende reden geweigerd. Werk de kaart bij of voeg een andere toe om door te gaan.',
    card_not_supported:
      'Uw kaart eindigend op {{last4}} ondersteunt dit type aankoop niet. Werk de kaart bij of voeg een andere toe om door te gaan.',
    card_velocity_exceeded:
      'Uw kaart eindigend op {{last4}} heeft de toegestane limiet overschreden. Werk de kaart bij of voeg een andere toe om door te gaan.',
    currency_not_supported:
      'Uw kaart eindigend op {{last4}} ondersteunt de opgegeven valuta niet. Werk de kaart bij of voeg een andere toe om door te gaan.',
    do_not_honor:
      'Uw kaart eindigend op {{last4}} is om een onbekende reden geweigerd. Werk de kaart bij of voeg een andere toe om door te gaan.',
    do_not_try_again:
      'Uw kaart eindigend op {{last4}} is om een onbekende reden geweigerd. Werk de kaart bij of voeg een andere toe om door te gaan.',
    duplicate_transaction:
      'Met uw kaart eindigend op {{last4}} is zojuist al eenzelfde betaling gedaan. Werk de kaart bij of voeg een andere toe om door te gaan.',
    expired_card:
      'Uw kaart eindigend op {{last4}} is verlopen. Werk de kaart bij of voeg een andere toe om door te gaan.',
    fraudulent:
      'Uw kaart eindigend op {{last4}} is om veiligheidsredenen geweigerd. Werk de kaart bij of voeg een andere toe om door te gaan.',
    generic_decline:
      'Uw kaart eindigend op {{last4}} is geweigerd. Werk de kaart bij of voeg een andere toe om door te gaan.',
    incorrect_address:
      'Uw kaart eindigend op {{last4}} heeft een onjuist factuuradres. Werk de kaart bij of voeg een andere toe om door te gaan.',
    incorrect_cvc:
      'Uw kaart eindigend op {{last4}} heeft een onjuiste CVC. Werk de kaart bij of voeg een andere toe om door te gaan.',
    incorrect_number:
      'Uw kaart eindigend op {{last4}} heeft een onjuist kaartnummer. Werk de kaart bij of voeg een andere toe om door te gaan.',
    incorrect_pin:
      'Uw kaart eindigend op {{last4}} heeft een onjuiste pincode. Werk de kaart bij of voeg een andere toe om door te gaan.',
    incorrect_zip:
      'Uw kaart eindigend op {{last4}} heeft een onjuiste postcode. Werk de kaart bij of voeg een andere toe om door te gaan.',
    insufficient_funds:
      'Uw kaart eindigend op {{last4}} heeft onvoldoende saldo. Werk de kaart bij of voeg een andere toe om door te gaan.',
    invalid_account:
      'Uw kaart eindigend op {{last4}} is ongeldig. Werk de kaart bij of voeg een andere toe om door te gaan.',
    invalid_amount:
      'Uw kaart eindigend op {{last4}} accepteert het bedrag van deze betaling niet. Werk de kaart bij of voeg een andere toe om door te gaan.',
    invalid_cvc:
      'Uw kaart eindigend op {{last4}} heeft een onjuiste CVC. Werk de kaart bij of voeg een andere toe om door te gaan.',
    invalid_expiry_month:
      'Uw kaart eindigend op {{last4}} heeft een ongeldige vervalmaand. Werk de kaart bij of voeg een andere toe om door te gaan.',
    invalid_expiry_year:
      'Uw kaart eindigend op {{last4}} heeft een ongeldig vervaljaar. Werk de kaart bij of voeg een andere toe om door te gaan.',
    invalid_number:
      'Uw kaart eindigend op {{last4}} heeft een onjuist kaartnummer. Werk de kaart bij of voeg een andere toe om door te gaan.',
    invalid_pin:
      'Uw kaart eindigend op {{last4}} heeft een onjuiste pincode. Werk de kaart bij of voeg een andere toe om door te gaan.',
    issuer_not_available:
      'De uitgever van uw kaart eindigend op {{last4}} is niet bereikbaar. Werk de kaart bij of voeg een andere toe om door te gaan.',
    new_account_information_available:
      'Uw kaart eindigend op {{last4}} is ongeldig. Werk de kaart bij of voeg een andere toe om door te gaan.',
    no_action_taken:
      'De betaling met uw kaart eindigend op {{last4}} kon niet worden verwerkt. Werk de kaart bij of voeg een andere toe om door te gaan.',
    not_permitted:
      'Uw kaart eindigend op {{last4}} is niet toegestaan. Werk de kaart bij of voeg een andere toe om door te gaan.',
    offline_pin_required:
      'Uw kaart eindigend op {{last4}} vereist een pincode. Werk de kaart bij of voeg een andere toe om door te gaan.',
    online_or_offline_pin_required:
      'Uw kaart eindigend op {{last4}} vereist een pincode. Werk de kaart bij of voeg een andere toe om door te gaan.',
    pickup_card:
      'Uw kaart eindigend op {{last4}} is geweigerd. Werk de kaart bij of voeg een andere toe om door te gaan.',
    pin_try_exceeded:
      'De pincode van uw kaart eindigend op {{last4}} is te vaak onjuist ingevoerd. Werk de kaart bij of voeg een andere toe om door te gaan.',
    processing_error:
      'De betaling met uw kaart eindigend op {{last4}} kon door een systeemfout niet worden verwerkt. Werk de kaart bij of voeg een andere toe om door te gaan.',
    reenter_transaction:
      'De betaling met uw kaart eindigend op {{last4}} kon niet worden verwerkt. Probeer het opnieuw of gebruik een andere kaart.',
    restricted_card:
      'Uw kaart eindigend op {{last4}} heeft beperkingen en kan niet worden gebruikt. Werk de kaart bij of voeg een andere toe om door te gaan.',
    revocation_of_all_authorizations:
      'Uw kaart eindigend op {{last4}} kan niet worden gebruikt omdat de machtiging is ingetrokken. Werk de kaart bij of voeg een andere toe om door te gaan.',
    revocation_of_authorization:
      'Uw kaart eindigend op {{last4}} kan door een probleem met de machtiging niet worden gebruikt. Werk de kaart bij of voeg een andere toe om door te gaan.',
    security_violation:
      'Uw kaart eindigend op {{last4}} is vanwege een beveiligingsprobleem geblokkeerd. Werk de kaart bij of voeg een andere toe om door te gaan.',
    service_not_allowed:
      'Uw kaart eindigend op {{last4}} is niet toegestaan voor deze dienst. Werk de kaart bij of voeg een andere toe om door te gaan.',
    stop_payment_order:
      'Voor uw kaart eindigend op {{last4}} geldt een betalingsblokkade. Werk de kaart bij of voeg een andere toe om door te gaan.',
    transaction_not_allowed:
      'Uw kaart eindigend op {{last4}} is geweigerd. Werk de kaart bij of voeg een andere toe om door te gaan.',
    try_again_later:
      'De betaling met uw kaart eindigend op {{last4}} kon niet worden verwerkt. Probeer het later opnieuw of gebruik een andere kaart.',
    withdrawal_count_limit_exceeded:
      'Uw kaart eindigend op {{last4}} heeft de limiet overschreden. Werk de kaart bij of voeg een andere toe om door te gaan.',
    generic:
      'Uw kaart eindigend op {{last4}} is geweigerd. Werk de kaart bij of voeg een andere toe om door te gaan.',
  },
};
