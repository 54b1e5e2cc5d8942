/*
 * Holds the Turkish messages shown when a payment fails: a short heading plus a table that maps
 * card decline codes to sentences for the customer. The table is meant to be indexed by code, so
 * its snake_case keys act as data rather than as ordinary property names, and renaming one breaks
 * the lookup for that code. Most messages follow one pattern, first naming the card by its last
 * digits and the reason, then asking the customer to update the card or add another. Nothing is
 * computed here; picking the entry and filling in the digits happen in the code that reads the
 * object.
 */
import type { Translation } from '../schema';

/**
 * Two entries can serve as general texts: default names no card, while generic, like the rest of
 * the table, contains {{last4}} and needs the digits. With last4 "4242", expired_card begins "4242
 * ile biten kartınızın süresi dolmuş". Several codes deliberately read the same to the customer,
 * for example call_issuer, do_not_honor and do_not_try_again, or incorrect_cvc and invalid_cvc, so
 * a wording change to one should be carried to its twins. The text for fraudulent mentions only a
 * security reason, without saying fraud. reenter_transaction and try_again_later suggest trying
 * again instead of updating the card, and card_declined gives no advice.
 */
export const payment: Translation['payment'] = {
  declined: 'Ödeme reddedildi',
  decline: {
    default: 'Ödemeniz işlenemedi. Lütfen başka bir ödeme yöntemi deneyin.',
    card_declined: '{{last4}} ile biten kartınız reddedildi.',
    authentication_required:
      '{{last4}} ile biten kartınız 3D Secure gibi bir kimlik doğrulaması gerektiriyor. Devam etmek için lütfen kartınızı güncelleyin veya başka bir kart ekleyin.',
    approve_with_id:
      '{{last4}} ile biten kartınız için onay alınamadı. Devam etmek için lütfen kartınızı güncelleyin veya başka bir kart ekleyin.',
    call_issuer:
      '{{last4}} ile biten kartınız bilinmeyen bir nedenle reddedildi. Devam etmek için lütfen kartınızı güncelleyin veya başka bir kart ekleyin.',
    card_not_supported:
      '{{last4}} ile biten kartınız bu tür alışverişleri desteklemiyor. Devam etmek için lütfen kartınızı güncelleyin veya başka bir kart ekleyin.',
    card_velocity_exceeded:
      '{{last4}} ile biten kartınız izin verilen limiti aştı. Devam etmek için lütfen kartınızı güncelleyin veya başka bir kart ekleyin.',
    currency_not_supported:
      '{{last4}} ile biten kartınız belirtilen para birimini desteklemiyor. Devam etmek için lütfen kartınızı güncelleyin veya başka bir kart ekleyin.',
    do_not_honor:
      '{{last4}} ile biten kartınız bilinmeyen bir nedenle reddedildi. Devam etmek için lütfen kartınızı güncelleyin veya başka bir kart ekleyin.',
    do_not_try_again:
      '{{last4}} ile biten kartınız bilinmeyen bir nedenle reddedildi. Devam etmek için lütfen kartınızı güncelleyin veya başka bir kart ekleyin.',
    duplicate_transaction:
      '{{last4}} ile biten kartınız ile kısa süre önce aynı işlem yapılmış. Devam etmek için lütfen kartınızı güncelleyin veya başka bir kart ekleyin.',
    expired_card:
      '{{last4}} ile biten kartınızın süresi dolmuş. Devam etmek için lütfen kartınızı güncelleyin veya başka bir kart ekleyin.',
    fraudulent:
      '{{last4}} ile biten kartınız güvenlik nedeniyle reddedildi. Devam etmek için lütfen kartınızı güncelleyin veya başka bir kart ekleyin.',
    generic_decline:
      '{{last4}} ile biten kartınız reddedildi. Devam etmek için lütfen kartınızı güncelleyin veya başka bir kart ekleyin.',
    incorrect_address:
      '{{last4}} ile biten kartınızın fatura adresi yanlış. Devam etmek için lütfen kartınızı güncelleyin veya başka bir kart ekleyin.',
    incorrect_cvc:
      '{{last4}} ile biten kartınızın CVC kodu yanlış. Devam etmek için lütfen kartınızı güncelleyin veya başka bir kart ekleyin.',
    incorrect_number:
      '{{last4}} ile biten kartınızın kart numarası yanlış. Devam etmek için lütfen kartınızı güncelleyin veya başka bir kart ekleyin.',
    incorrect_pin:
      '{{last4}} ile biten kartınızın PIN kodu yanlış. Devam etmek için lütfen kartınızı güncelleyin veya başka bir kart ekleyin.',
    incorrect_zip:
      '{{last4}} ile biten kartınızın posta kodu yanlış. Devam etmek için lütfen kartınızı güncelleyin veya başka bir kart ekleyin.',
    insufficient_funds:
      '{{last4}} ile biten kartınızın bakiyesi yetersiz. Devam etmek için lütfen kartınızı güncelleyin veya başka bir kart ekleyin.',
    invalid_account:
      '{{last4}} ile biten kartınız geçersiz. Devam etmek için lütfen kartınızı güncelleyin veya başka bir kart ekleyin.',
    invalid_amount:
      '{{last4}} ile biten kartınız için ödeme tutarı geçersiz. Devam etmek için lütfen kartınızı güncelleyin veya başka bir kart ekleyin.',
    invalid_cvc:
      '{{last4}} ile biten kartınızın CVC kodu yanlış. Devam etmek için lütfen kartınızı güncelleyin veya başka bir kart ekleyin.',
    invalid_expiry_month:
      '{{last4}} ile biten kartınızın son kullanma ayı geçersiz. Devam etmek için lütfen kartınızı güncelleyin veya başka bir kart ekleyin.',
    invalid_expiry_year:
      '{{last4}} ile biten kartınızın son kullanma yılı geçersiz. Devam etmek için lütfen kartınızı güncelleyin veya başka bir kart ekleyin.',
    invalid_number:
      '{{last4}} ile biten kartınızın kart numarası yanlış. Devam etmek için lütfen kartınızı güncelleyin veya başka bir kart ekleyin.',
    invalid_pin:
      '{{last4}} ile biten kartınızın PIN kodu yanlış. Devam etmek için lütfen kartınızı güncelleyin veya başka bir kart ekleyin.',
    issuer_not_available:
      '{{last4}} ile biten kartınızın bankasına ulaşılamadı. Devam etmek için lütfen kartınızı güncelleyin veya başka bir kart ekleyin.',
    new_account_information_available:
      '{{last4}} ile biten kartınız geçersiz. Devam etmek için lütfen kartınızı güncelleyin veya başka bir kart ekleyin.',
    no_action_taken:
      '{{last4}} ile biten kartınız ile ödeme işlenemedi. Devam etmek için lütfen kartınızı güncelleyin veya başka bir kart ekleyin.',
    not_permitted:
      '{{last4}} ile biten kartınız için izin yok. Devam etmek için lütfen kartınızı güncelleyin veya başka bir kart ekleyin.',
    offline_pin_required:
      '{{last4}} ile biten kartınız PIN gerektiriyor. Devam etmek için lütfen kartınızı güncelleyin veya başka bir kart ekleyin.',
    online_or_offline_pin_required:
      '{{last4}} ile biten kartınız PIN gerektiriyor. Devam etmek için lütfen kartınızı güncelleyin veya başka bir kart ekleyin.',
    pickup_card:
      '{{last4}} ile biten kartınız reddedildi. Devam etmek için lütfen kartınızı güncelleyin veya başka bir kart ekleyin.',
    pin_try_exceeded:
      '{{last4}} ile biten kartınız için PIN deneme sınırı aşıldı. Devam etmek için lütfen kartınızı güncelleyin veya başka bir kart ekleyin.',
    processing_error:
      '{{last4}} ile biten kartınız ile ödeme bir sistem hatası nedeniyle işlenemedi. Devam etmek için lütfen kartınızı güncelleyin veya başka bir kart ekleyin.',
    reenter_transaction:
      '{{last4}} ile biten kartınız ile ödeme işlenemedi. Lütfen tekrar deneyin veya başka bir kart kullanın.',
    restricted_card:
      '{{last4}} ile biten kartınız kısıtlı olduğu için kullanılamıyor. Devam etmek için lütfen kartınızı güncelleyin veya başka bir kart ekleyin.',
    revocation_of_all_authorizations:
      '{{last4}} ile biten kartınız yetkilendirme iptal edildiği için kullanılamadı. Devam etmek için lütfen kartınızı güncelleyin veya başka bir kart ekleyin.',
    revocation_of_authorization:
      '{{last4}} ile biten kartınız bir yetkilendirme sorunu nedeniyle kullanılamadı. Devam etmek için lütfen kartınızı güncelleyin veya başka bir kart ekleyin.',
    security_violation:
      '{{last4}} ile biten kartınız bir güvenlik sorunu nedeniyle engellendi. Devam etmek için lütfen kartınızı güncelleyin veya başka bir kart ekleyin.',
    service_not_allowed:
      '{{last4}} ile biten kartınız bu hizmet için kullanılamaz. Devam etmek için lütfen kartınızı güncelleyin veya başka bir kart ekleyin.',
    stop_payment_order:
      '{{last4}} ile biten kartınız için ödeme durdurma talimatı var. Devam etmek için lütfen kartınızı güncelleyin veya başka bir kart ekleyin.',
    transaction_not_allowed:
      '{{last4}} ile biten kartınız reddedildi. Devam etmek için lütfen kartınızı güncelleyin veya başka bir kart ekleyin.',
    try_again_later:
      '{{last4}} ile biten kartınız ile ödeme işlenemedi. Lütfen daha sonra tekrar deneyin veya başka bir kart kullanın.',
    withdrawal_count_limit_exceeded:
      '{{last4}} ile biten kartınız limitini aştı. Devam etmek için lütfen kartınızı güncelleyin veya başka bir kart ekleyin.',
    generic:
      '{{last4}} ile biten kartınız reddedildi. Devam etmek için lütfen kartınızı güncelleyin veya başka bir kart ekleyin.',
  },
};
