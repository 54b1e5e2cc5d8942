/*
 * Gives the German sentences for failed payments, keyed by the reason for the decline. It has the
 * same keys as the Danish payment texts, so one lookup works for either language and only the
 * wording changes. A lookup leads from the reason to a sentence, which then receives the card's
 * last digits; no branching or formatting happens here. A new reason therefore has to be added to
 * both languages, and to the schema if that lists its keys one by one.
 */
import type { Translation } from '../schema';

/**
 * The phrase "mit den Endziffern {{last4}}" recurs in each decline entry except default, which
 * names no card and so fits when the digits are missing. With last4 as 4242, insufficient_funds
 * starts "Ihre Karte mit den Endziffern 4242 ist nicht ausreichend gedeckt." The placeholder name
 * must stay untranslated or the digits cannot be filled in. Pairs such as incorrect_cvc and
 * invalid_cvc, or incorrect_pin and invalid_pin, are separate reasons with identical text, so edit
 * both. fraudulent mentions only security reasons, which keeps the suspicion itself out of the
 * customer's message. card_declined stops after stating the refusal, while most others go on to
 * ask for an updated or different card.
 */
export const payment: Translation['payment'] = {
  declined: 'Zahlung abgelehnt',
  decline: {
    default:
      'Ihre Zahlung konnte nicht verarbeitet werden. Bitte versuchen Sie es mit einer anderen Zahlungsmethode.',
    card_declined: 'Ihre Karte mit den Endziffern {{last4}} wurde abgelehnt.',
    authentication_required:
      'Ihre Karte mit den Endziffern {{last4}} erfordert eine Authentifizierung, zum Beispiel 3D Secure. Bitte aktualisieren Sie die Karte oder fügen Sie eine andere hinzu.',
    approve_with_id:
      'Ihre Karte mit den Endziffern {{last4}} konnte nicht autorisiert werden. Bitte aktualisieren Sie die Karte oder fügen Sie eine andere hinzu.',
    call_issuer:
      'Ihre Karte mit den Endziffern {{last4}} wurde aus unbekanntem Grund abgelehnt. Bitte aktualisieren Sie die Karte oder fügen Sie eine andere hinzu.',
    card_not_supported:
      'Ihre Karte mit den Endziffern {{last4}} unterstützt diese Art von Kauf nicht. Bitte aktualisieren Sie die Karte oder fügen Sie eine andere hinzu.',
    card_velocity_exceeded:
      'Ihre Karte mit den Endziffern {{last4}} hat das zulässige Limit überschritten. Bitte aktualisieren Sie die Karte oder fügen Sie eine andere hinzu.',
    currency_not_supported:
      'Ihre Karte mit den Endziffern {{last4}} unterstützt die angegebene Währung nicht. Bitte aktualisieren Sie die Karte oder fügen Sie eine andere hinzu.',
    do_not_honor:
      'Ihre Karte mit den Endziffern {{last4}} wurde aus unbekanntem Grund abgelehnt. Bitte aktualisieren Sie die Karte oder fügen Sie eine andere hinzu.',
    do_not_try_again:
      'Ihre Karte mit den Endziffern {{last4}} wurde aus unbekanntem Grund abgelehnt. Bitte aktualisieren Sie die Karte oder fügen Sie eine andere hinzu.',
    duplicate_transaction:
      'Ihre Karte mit den Endziffern {{last4}} wurde kürzlich schon für eine identische Zahlung verwendet. Bitte aktualisieren Sie die Karte oder fügen Sie eine andere hinzu.',
    expired_card:
      'Ihre Karte mit den Endziffern {{last4}} ist abgelaufen. Bitte aktualisieren Sie die Karte oder fügen Sie eine andere hinzu.',
    fraudulent:
      'Ihre Karte mit den Endziffern {{last4}} wurde aus Sicherheitsgründen abgelehnt. Bitte aktualisieren Sie die Karte oder fügen Sie eine andere hinzu.',
    generic_decline:
      'Ihre Karte mit den Endziffern {{last4}} wurde abgelehnt. Bitte aktualisieren Sie die Karte oder fügen Sie eine andere hinzu.',
    incorrect_address:
      'Ihre Karte mit den Endziffern {{last4}} hat eine falsche Rechnungsadresse. Bitte aktualisieren Sie die Karte oder fügen Sie eine andere hinzu.',
    incorrect_cvc:
      'Ihre Karte mit den Endziffern {{last4}} hat einen falschen CVC. Bitte aktualisieren Sie die Karte oder fügen Sie eine andere hinzu.',
    incorrect_number:
      'Ihre Karte mit den Endziffern {{last4}} hat eine falsche Kartennummer. Bitte aktualisieren Sie die Karte oder fügen Sie eine andere hinzu.',
    incorrect_pin:
      'Ihre Karte mit den Endziffern {{last4}} hat eine falsche PIN. Bitte aktualisieren Sie die Karte oder fügen Sie eine andere hinzu.',
    incorrect_zip:
      'Ihre Karte mit den Endziffern {{last4}} hat eine falsche Postleitzahl. Bitte aktualisieren Sie die Karte oder fügen Sie eine andere hinzu.',
    insufficient_funds:
      'Ihre Karte mit den Endziffern {{last4}} ist nicht ausreichend gedeckt. Bitte aktualisieren Sie die Karte oder fügen Sie eine andere hinzu.',
    invalid_account:
      'Ihre Karte mit den Endziffern {{last4}} ist ungültig. Bitte aktualisieren Sie die Karte oder fügen Sie eine andere hinzu.',
    invalid_amount:
      'Ihre Karte mit den Endziffern {{last4}} akzeptiert den Zahlungsbetrag nicht. Bitte aktualisieren Sie die Karte oder fügen Sie eine andere hinzu.',
    invalid_cvc:
      'Ihre Karte mit den Endziffern {{last4}} hat einen falschen CVC. Bitte aktualisieren Sie die Karte oder fügen Sie eine andere hinzu.',
    invalid_expiry_month:
      'Ihre Karte mit den Endziffern {{last4}} hat einen ungültigen Ablaufmonat. Bitte aktualisieren Sie die Karte oder fügen Sie eine andere hinzu.',
    invalid_expiry_year:
      'Ihre Karte mit den Endziffern {{last4}} hat ein ungültiges Ablaufjahr. Bitte aktualisieren Sie die Karte oder fügen Sie eine andere hinzu.',
    invalid_number:
      'Ihre Karte mit den Endziffern {{last4}} hat eine falsche Kartennummer. Bitte aktualisieren Sie die Karte oder fügen Sie eine andere hinzu.',
    invalid_pin:
      'Ihre Karte mit den Endziffern {{last4}} hat eine falsche PIN. Bitte aktualisieren Sie die Karte oder fügen Sie eine andere hinzu.',
    issuer_not_available:
      'Der Aussteller Ihrer Karte mit den Endziffern {{last4}} war nicht erreichbar. Bitte aktualisieren Sie die Karte oder fügen Sie eine andere hinzu.',
    new_account_information_available:
      'Ihre Karte mit den Endziffern {{last4}} ist ungültig. Bitte aktualisieren Sie die Karte oder fügen Sie eine andere hinzu.',
    no_action_taken:
      'Ihre Karte mit den Endziffern {{last4}} konnte nicht verarbeitet werden. Bitte aktualisieren Sie die Karte oder fügen Sie eine andere hinzu.',
    not_permitted:
      'Ihre Karte mit den Endziffern {{last4}} ist nicht zugelassen. Bitte aktualisieren Sie die Karte oder fügen Sie eine andere hinzu.',
    offline_pin_required:
      'Ihre Karte mit den Endziffern {{last4}} erfordert eine PIN. Bitte aktualisieren Sie die Karte oder fügen Sie eine andere hinzu.',
    online_or_offline_pin_required:
      'Ihre Karte mit den Endziffern {{last4}} erfordert eine PIN. Bitte aktualisieren Sie die Karte oder fügen Sie eine andere hinzu.',
    pickup_card:
      'Ihre Karte mit den Endziffern {{last4}} wurde abgelehnt. Bitte aktualisieren Sie die Karte oder fügen Sie eine andere hinzu.',
    pin_try_exceeded:
      'Ihre Karte mit den Endziffern {{last4}} hat die Höchstzahl der PIN-Versuche überschritten. Bitte aktualisieren Sie die Karte oder fügen Sie eine andere hinzu.',
    processing_error:
      'Ihre Karte mit den Endziffern {{last4}} konnte wegen eines Systemfehlers nicht verarbeitet werden. Bitte aktualisieren Sie die Karte oder fügen Sie eine andere hinzu.',
    reenter_transaction:
      'Ihre Karte mit den Endziffern {{last4}} konnte nicht verarbeitet werden. Bitte versuchen Sie es erneut oder verwenden Sie eine andere Karte.',
    restricted_card:
      'Ihre Karte mit den Endziffern {{last4}} ist eingeschränkt und kann nicht verwendet werden. Bitte aktualisieren Sie die Karte oder fügen Sie eine andere hinzu.',
    revocation_of_all_authorizations:
      'Ihre Karte mit den Endziffern {{last4}} konnte nicht verwendet werden, da die Autorisierung widerrufen wurde. Bitte aktualisieren Sie die Karte oder fügen Sie eine andere hinzu.',
    revocation_of_authorization:
      'Ihre Karte mit den Endziffern {{last4}} konnte wegen eines Autorisierungsproblems nicht verwendet werden. Bitte aktualisieren Sie die Karte oder fügen Sie eine andere hinzu.',
    security_violation:
      'Ihre Karte mit den Endziffern {{last4}} wurde wegen eines Sicherheitsproblems gesperrt. Bitte aktualisieren Sie die Karte oder fügen Sie eine andere hinzu.',
    service_not_allowed:
      'Ihre Karte mit den Endziffern {{last4}} ist für diesen Dienst nicht zugelassen. Bitte aktualisieren Sie die Karte oder fügen Sie eine andere hinzu.',
    stop_payment_order:
      'Ihre Karte mit den Endziffern {{last4}} ist mit einer Zahlungssperre belegt. Bitte aktualisieren Sie die Karte oder fügen Sie eine andere hinzu.',
    transaction_not_allowed:
      'Ihre Karte mit den Endziffern {{last4}} wurde abgelehnt. Bitte aktualisieren Sie die Karte oder fügen Sie eine andere hinzu.',
    try_again_later:
      'Ihre Karte mit den Endziffern {{last4}} konnte nicht verarbeitet werden. Bitte versuchen Sie es später erneut oder verwenden Sie eine andere Karte.',
    withdrawal_count_limit_exceeded:
      'Ihre Karte mit den Endziffern {{last4}} hat ihr Limit überschritten. Bitte aktualisieren Sie die Karte oder fügen Sie eine andere hinzu.',
    generic:
      'Ihre Karte mit den Endziffern {{last4}} wurde abgelehnt. Bitte aktualisieren Sie die Karte oder fügen Sie eine andere hinzu.',
  },
};
