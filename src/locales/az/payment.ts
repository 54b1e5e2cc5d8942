/*
 * Maps reasons for a failed card payment to Azerbaijani messages for the customer. The snake_case
 * keys under decline follow the style of card processor decline codes, so a reason code can serve
 * directly as the lookup key, while declined is the short heading. Apart from default, each
 * decline message names the card by its last digits through the {{last4}} slot. Most messages
 * state a cause and then advise updating the card or adding another one.
 */
import type { Translation } from '../schema';

/**
 * With last4 set to 4242, insufficient_funds begins "4242 ilə bitən kartınızın balansında". Pass
 * the digits as a string, because a number would drop leading zeros and turn 0042 into 42. default
 * has no slot, so it suits a failure where no card digits are at hand, whereas generic still needs
 * them. Several codes share one text on purpose of display: do_not_honor, do_not_try_again and
 * call_issuer all report an unknown reason, and pickup_card reads the same as generic_decline.
 * Only reenter_transaction and try_again_later invite another attempt with the same card. Renaming
 * a key breaks its lookup by code.
 */
export const payment: Translation['payment'] = {
  declined: 'Ödəniş rədd edildi',
  decline: {
    default: 'Ödənişiniz emal edilə bilmədi. Zəhmət olmasa, başqa ödəniş üsulunu sınayın.',
    card_declined: '{{last4}} ilə bitən kartınız rədd edildi.',
    authentication_required:
      '{{last4}} ilə bitən kartınız 3D Secure kimi təsdiqləmə tələb edir. Davam etmək üçün kartınızı yeniləyin və ya başqa kart əlavə edin.',
    approve_with_id:
      '{{last4}} ilə bitən kartınız üçün icazə alınmadı. Davam etmək üçün kartınızı yeniləyin və ya başqa kart əlavə edin.',
    call_issuer:
      '{{last4}} ilə bitən kartınız naməlum səbəbdən rədd edildi. Davam etmək üçün kartınızı yeniləyin və ya başqa kart əlavə edin.',
    card_not_supported:
      '{{last4}} ilə bitən kartınız bu növ alışı dəstəkləmir. Davam etmək üçün kartınızı yeniləyin və ya başqa kart əlavə edin.',
    card_velocity_exceeded:
      '{{last4}} ilə bitən kartınız icazə verilən limiti aşıb. Davam etmək üçün kartınızı yeniləyin və ya başqa kart əlavə edin.',
    currency_not_supported:
      '{{last4}} ilə bitən kartınız göstərilən valyutanı dəstəkləmir. Davam etmək üçün kartınızı yeniləyin və ya başqa kart əlavə edin.',
    do_not_honor:
      '{{last4}} ilə bitən kartınız naməlum səbəbdən rədd edildi. Davam etmək üçün kartınızı yeniləyin və ya başqa kart əlavə edin.',
    do_not_try_again:
      '{{last4}} ilə bitən kartınız naməlum səbəbdən rədd edildi. Davam etmək üçün kartınızı yeniləyin və ya başqa kart əlavə edin.',
    duplicate_transaction:
      '{{last4}} ilə bitən kartınız ilə bu yaxınlarda eyni əməliyyat aparılıb. Davam etmək üçün kartınızı yeniləyin və ya başqa kart əlavə edin.',
    expired_card:
      '{{last4}} ilə bitən kartınızın müddəti bitib. Davam etmək üçün kartınızı yeniləyin və ya başqa kart əlavə edin.',
    fraudulent:
      '{{last4}} ilə bitən kartınız təhlükəsizlik səbəbindən rədd edildi. Davam etmək üçün kartınızı yeniləyin və ya başqa kart əlavə edin.',
    generic_decline:
      '{{last4}} ilə bitən kartınız rədd edildi. Davam etmək üçün kartınızı yeniləyin və ya başqa kart əlavə edin.',
    incorrect_address:
      '{{last4}} ilə bitən kartınızın hesab ünvanı yanlışdır. Davam etmək üçün kartınızı yeniləyin və ya başqa kart əlavə edin.',
    incorrect_cvc:
      '{{last4}} ilə bitən kartınızın CVC kodu yanlışdır. Davam etmək üçün kartınızı yeniləyin və ya başqa kart əlavə edin.',
    incorrect_number:
      '{{last4}} ilə bitən kartınızın nömrəsi yanlışdır. Davam etmək üçün kartınızı yeniləyin və ya başqa kart əlavə edin.',
    incorrect_pin:
      '{{last4}} ilə bitən kartınızın PIN kodu yanlışdır. Davam etmək üçün kartınızı yeniləyin və ya başqa kart əlavə edin.',
    incorrect_zip:
      '{{last4}} ilə bitən kartınızın poçt indeksi yanlışdır. Davam etmək üçün kartınızı yeniləyin və ya başqa kart əlavə edin.',
    insufficient_funds:
      '{{last4}} ilə bitən kartınızın balansında kifayət qədər vəsait yoxdur. Davam etmək üçün kartınızı yeniləyin və ya başqa kart əlavə edin.',
    invalid_account:
      '{{last4}} ilə bitən kartınız etibarsızdır. Davam etmək üçün kartınızı yeniləyin və ya başqa kart əlavə edin.',
    invalid_amount:
      '{{last4}} ilə bitən kartınız üçün ödəniş məbləği yanlışdır. Davam etmək üçün kartınızı yeniləyin və ya başqa kart əlavə edin.',
    invalid_cvc:
      '{{last4}} ilə bitən kartınızın CVC kodu yanlışdır. Davam etmək üçün kartınızı yeniləyin və ya başqa kart əlavə edin.',
    invalid_expiry_month:
      '{{last4}} ilə bitən kartınızın bitmə ayı yanlışdır. Davam etmək üçün kartınızı yeniləyin və ya başqa kart əlavə edin.',
    invalid_expiry_year:
      '{{last4}} ilə bitən kartınızın bitmə ili yanlışdır. Davam etmək üçün kartınızı yeniləyin və ya başqa kart əlavə edin.',
    invalid_number:
      '{{last4}} ilə bitən kartınızın nömrəsi yanlışdır. Davam etmək üçün kartınızı yeniləyin və ya başqa kart əlavə edin.',
    invalid_pin:
      '{{last4}} ilə bitən kartınızın PIN kodu yanlışdır. Davam etmək üçün kartınızı yeniləyin və ya başqa kart əlavə edin.',
    issuer_not_available:
      '{{last4}} ilə bitən kartınızın bankı ilə əlaqə qurmaq alınmadı. Davam etmək üçün kartınızı yeniləyin və ya başqa kart əlavə edin.',
    new_account_information_available:
      '{{last4}} ilə bitən kartınız etibarsızdır. Davam etmək üçün kartınızı yeniləyin və ya başqa kart əlavə edin.',
    no_action_taken:
      '{{last4}} ilə bitən kartınız ilə ödəniş alınmadı. Davam etmək üçün kartınızı yeniləyin və ya başqa kart əlavə edin.',
    not_permitted:
      '{{last4}} ilə bitən kartınız üçün icazə yoxdur. Davam etmək üçün kartınızı yeniləyin və ya başqa kart əlavə edin.',
    offline_pin_required:
      '{{last4}} ilə bitən kartınız PIN tələb edir. Davam etmək üçün kartınızı yeniləyin və ya başqa kart əlavə edin.',
    online_or_offline_pin_required:
      '{{last4}} ilə bitən kartınız PIN tələb edir. Davam etmək üçün kartınızı yeniləyin və ya başqa kart əlavə edin.',
    pickup_card:
      '{{last4}} ilə bitən kartınız rədd edildi. Davam etmək üçün kartınızı yeniləyin və ya başqa kart əlavə edin.',
    pin_try_exceeded:
      '{{last4}} ilə bitən kartınız üçün PIN cəhdlərinin sayı aşılıb. Davam etmək üçün kartınızı yeniləyin və ya başqa kart əlavə edin.',
    processing_error:
      '{{last4}} ilə bitən kartınız ilə ödəniş sistem xətasına görə alınmadı. Davam etmək üçün kartınızı yeniləyin və ya başqa kart əlavə edin.',
    reenter_transaction:
      '{{last4}} ilə bitən kartınız ilə ödəniş alınmadı. Zəhmət olmasa, yenidən cəhd edin və ya başqa kartdan istifadə edin.',
    restricted_card:
      '{{last4}} ilə bitən kartınız məhdudlaşdırılıb və istifadə edilə bilməz. Davam etmək üçün kartınızı yeniləyin və ya başqa kart əlavə edin.',
    revocation_of_all_authorizations:
      '{{last4}} ilə bitən kartınız icazə ləğv edildiyinə görə istifadə edilə bilmədi. Davam etmək üçün kartınızı yeniləyin və ya başqa kart əlavə edin.',
    revocation_of_authorization:
      '{{last4}} ilə bitən kartınız icazə problemi səbəbindən istifadə edilə bilmədi. Davam etmək üçün kartınızı yeniləyin və ya başqa kart əlavə edin.',
    security_violation:
      '{{last4}} ilə bitən kartınız təhlükəsizlik probleminə görə bloklandı. Davam etmək üçün kartınızı yeniləyin və ya başqa kart əlavə edin.',
    service_not_allowed:
      '{{last4}} ilə bitən kartınız bu xidmət üçün uyğun deyil. Davam etmək üçün kartınızı yeniləyin və ya başqa kart əlavə edin.',
    stop_payment_order:
      '{{last4}} ilə bitən kartınız üçün ödənişin dayandırılması əmri var. Davam etmək üçün kartınızı yeniləyin və ya başqa kart əlavə edin.',
    transaction_not_allowed:
      '{{last4}} ilə bitən kartınız rədd edildi. Davam etmək üçün kartınızı yeniləyin və ya başqa kart əlavə edin.',
    try_again_later:
      '{{last4}} ilə bitən kartınız ilə ödəniş alınmadı. Zəhmət olmasa, sonra yenidən cəhd edin və ya başqa kartdan istifadə edin.',
    withdrawal_count_limit_exceeded:
      '{{last4}} ilə bitən kartınız limitini aşıb. Davam etmək üçün kartınızı yeniləyin və ya başqa kart əlavə edin.',
    generic:
      '{{last4}} ilə bitən kartınız rədd edildi. Davam etmək üçün kartınızı yeniləyin və ya başqa kart əlavə edin.',
  },
};
