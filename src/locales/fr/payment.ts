/*
 * Supplies the French wording shown when a payment fails: a short heading plus one sentence per
 * decline code. The data is constant and nothing runs here; a reader picks an entry under decline
 * by its snake_case code and fills in the {{last4}} placeholder. The annotation
 * Translation['payment'] ties the object to the shared schema, so a key that is absent or misspelt
 * fails type checking instead of surfacing as blank text. The import is type-only and disappears
 * at compile time, so this module loads nothing from the schema at run time.
 */
import type { Translation } from '../schema';

/**
 * Keys are lookup codes, so translate only the values. default is the one decline entry without
 * {{last4}}, which makes it usable when no card digits are known; with last4 as 4242, expired_card
 * reads "Votre carte se terminant par 4242 a expiré", then the advice to update or replace the
 * card. default, card_declined, reenter_transaction and try_again_later leave out that advice
 * sentence, and the last two suggest a retry instead. Several codes share wording on purpose of
 * meaning: call_issuer, do_not_honor and do_not_try_again all give an unknown reason, so edit such
 * groups together. Strings containing an apostrophe use double quotes to avoid escapes.
 */
export const payment: Translation['payment'] = {
  declined: 'Paiement refusé',
  decline: {
    default: "Votre paiement n'a pas pu être traité. Veuillez essayer un autre moyen de paiement.",
    card_declined: 'Votre carte se terminant par {{last4}} a été refusée.',
    authentication_required:
      'Votre carte se terminant par {{last4}} nécessite une authentification, par exemple 3D Secure. Veuillez la mettre à jour ou en ajouter une autre pour continuer.',
    approve_with_id:
      "Votre carte se terminant par {{last4}} n'a pas pu être autorisée. Veuillez la mettre à jour ou en ajouter une autre pour continuer.",
    call_issuer:
      'Votre carte se terminant par {{last4}} a été refusée pour une raison inconnue. Veuillez la mettre à jour ou en ajouter une autre pour continuer.',
    card_not_supported:
      "Votre carte se terminant par {{last4}} n'accepte pas ce type d'achat. Veuillez la mettre à jour ou en ajouter une autre pour continuer.",
    card_velocity_exceeded:
      'Votre carte se terminant par {{last4}} a dépassé la limite autorisée. Veuillez la mettre à jour ou en ajouter une autre pour continuer.',
    currency_not_supported:
      "Votre carte se terminant par {{last4}} n'accepte pas la devise indiquée. Veuillez la mettre à jour ou en ajouter une autre pour continuer.",
    do_not_honor:
      'Votre carte se terminant par {{last4}} a été refusée pour une raison inconnue. Veuillez la mettre à jour ou en ajouter une autre pour continuer.',
    do_not_try_again:
      'Votre carte se terminant par {{last4}} a été refusée pour une raison inconnue. Veuillez la mettre à jour ou en ajouter une autre pour continuer.',
    duplicate_transaction:
      'Votre carte se terminant par {{last4}} a déjà servi récemment pour un paiement identique. Veuillez la mettre à jour ou en ajouter une autre pour continuer.',
    expired_card:
      'Votre carte se terminant par {{last4}} a expiré. Veuillez la mettre à jour ou en ajouter une autre pour continuer.',
    fraudulent:
      'Votre carte se terminant par {{last4}} a été refusée pour des raisons de sécurité. Veuillez la mettre à jour ou en ajouter une autre pour continuer.',
    generic_decline:
      'Votre carte se terminant par {{last4}} a été refusée. Veuillez la mettre à jour ou en ajouter une autre pour continuer.',
    incorrect_address:
      'Votre carte se terminant par {{last4}} a une adresse de facturation incorrecte. Veuillez la mettre à jour ou en ajouter une autre pour continuer.',
    incorrect_cvc:
      'Votre carte se terminant par {{last4}} a un CVC incorrect. Veuillez la mettre à jour ou en ajouter une autre pour continuer.',
    incorrect_number:
      'Votre carte se terminant par {{last4}} a un numéro incorrect. Veuillez la mettre à jour ou en ajouter une autre pour continuer.',
    incorrect_pin:
      'Votre carte se terminant par {{last4}} a un code PIN incorrect. Veuillez la mettre à jour ou en ajouter une autre pour continuer.',
    incorrect_zip:
      'Votre carte se terminant par {{last4}} a un code postal incorrect. Veuillez la mettre à jour ou en ajouter une autre pour continuer.',
    insufficient_funds:
      "Votre carte se terminant par {{last4}} n'a pas de fonds suffisants. Veuillez la mettre à jour ou en ajouter une autre pour continuer.",
    invalid_account:
      "Votre carte se terminant par {{last4}} n'est pas valide. Veuillez la mettre à jour ou en ajouter une autre pour continuer.",
    invalid_amount:
      "Votre carte se terminant par {{last4}} n'accepte pas le montant de ce paiement. Veuillez la mettre à jour ou en ajouter une autre pour continuer.",
    invalid_cvc:
      'Votre carte se terminant par {{last4}} a un CVC incorrect. Veuillez la mettre à jour ou en ajouter une autre pour continuer.',
    invalid_expiry_month:
      "Votre carte se terminant par {{last4}} a un mois d'expiration non valide. Veuillez la mettre à jour ou en ajouter une autre pour continuer.",
    invalid_expiry_year:
      "Votre carte se terminant par {{last4}} a une année d'expiration non valide. Veuillez la mettre à jour ou en ajouter une autre pour continuer.",
    invalid_number:
      'Votre carte se terminant par {{last4}} a un numéro incorrect. Veuillez la mettre à jour ou en ajouter une autre pour continuer.',
    invalid_pin:
      'Votre carte se terminant par {{last4}} a un code PIN incorrect. Veuillez la mettre à jour ou en ajouter une autre pour continuer.',
    issuer_not_available:
      "Votre carte se terminant par {{last4}} n'a pas pu être vérifiée auprès de son émetteur. Veuillez la mettre à jour ou en ajouter une autre pour continuer.",
    new_account_information_available:
      "Votre carte se terminant par {{last4}} n'est pas valide. Veuillez la mettre à jour ou en ajouter une autre pour continuer.",
    no_action_taken:
      "Votre carte se terminant par {{last4}} n'a pas pu être traitée. Veuillez la mettre à jour ou en ajouter une autre pour continuer.",
    not_permitted:
      "Votre carte se terminant par {{last4}} n'est pas autorisée. Veuillez la mettre à jour ou en ajouter une autre pour continuer.",
    offline_pin_required:
      'Votre carte se terminant par {{last4}} nécessite un code PIN. Veuillez la mettre à jour ou en ajouter une autre pour continuer.',
    online_or_offline_pin_required:
      'Votre carte se terminant par {{last4}} nécessite un code PIN. Veuillez la mettre à jour ou en ajouter une autre pour continuer.',
    pickup_card:
      'Votre carte se terminant par {{last4}} a été refusée. Veuillez la mettre à jour ou en ajouter une autre pour continuer.',
    pin_try_exceeded:
      "Votre carte se terminant par {{last4}} a dépassé le nombre maximal d'essais du code PIN. Veuillez la mettre à jour ou en ajouter une autre pour continuer.",
    processing_error:
      "Votre carte se terminant par {{last4}} n'a pas pu être traitée en raison d'une erreur du système. Veuillez la mettre à jour ou en ajouter une autre pour continuer.",
    reenter_transaction:
      "Votre carte se terminant par {{last4}} n'a pas pu être traitée. Veuillez réessayer ou utiliser une autre carte.",
    restricted_card:
      'Votre carte se terminant par {{last4}} est soumise à des restrictions et ne peut pas être utilisée. Veuillez la mettre à jour ou en ajouter une autre pour continuer.',
    revocation_of_all_authorizations:
      "Votre carte se terminant par {{last4}} n'a pas pu être utilisée, car l'autorisation a été révoquée. Veuillez la mettre à jour ou en ajouter une autre pour continuer.",
    revocation_of_authorization:
      "Votre carte se terminant par {{last4}} n'a pas pu être utilisée en raison d'un problème d'autorisation. Veuillez la mettre à jour ou en ajouter une autre pour continuer.",
    security_violation:
      "Votre carte se terminant par {{last4}} a été bloquée en raison d'un problème de sécurité. Veuillez la mettre à jour ou en ajouter une autre pour continuer.",
    service_not_allowed:
      "Votre carte se terminant par {{last4}} n'est pas autorisée pour ce service. Veuillez la mettre à jour ou en ajouter une autre pour continuer.",
    stop_payment_order:
      "Votre carte se terminant par {{last4}} fait l'objet d'une opposition au paiement. Veuillez la mettre à jour ou en ajouter une autre pour continuer.",
    transaction_not_allowed:
      'Votre carte se terminant par {{last4}} a été refusée. Veuillez la mettre à jour ou en ajouter une autre pour continuer.',
    try_again_later:
      "Votre carte se terminant par {{last4}} n'a pas pu être traitée. Veuillez réessayer plus tard ou utiliser une autre carte.",
    withdrawal_count_limit_exceeded:
      'Votre carte se terminant par {{last4}} a dépassé sa limite. Veuillez la mettre à jour ou en ajouter une autre pour continuer.',
    generic:
      'Votre carte se terminant par {{last4}} a été refusée. Veuillez la mettre à jour ou en ajouter une autre pour continuer.',
  },
};
