/*
 * Supplies the Uzbek messages that tell a customer why a payment failed and what to do next. The
 * decline object is keyed by snake_case reason codes, so a failure code can be used directly to
 * look up its sentence. Most sentences follow one pattern: identify the card by its last four
 * digits, give the reason, then suggest updating that card or adding another. Nothing here selects
 * a message or handles an unknown code; the object only holds text, and a caller has to choose a
 * fallback entry itself. The declared type ties the object to the payment section of the shared
 * schema.
 */
import type { Translation } from '../schema';

/**
 * declined is a short "payment declined" label, while decline is the lookup object, so the two are
 * easy to confuse. Only decline.default omits last4, which makes it usable when no card digits are
 * known. With last4 set to 4242, card_declined reads "4242 bilan tugaydigan kartangiz rad etildi."
 * Four entries lack the usual update-or-add advice: default suggests another payment method,
 * card_declined stops at the refusal, and reenter_transaction and try_again_later invite a retry.
 * Several codes share a sentence on purpose of lookup, such as incorrect_cvc and invalid_cvc, so a
 * wording change to one must be repeated in its twin. Keep the code keys unchanged.
 */
export const payment: Translation['payment'] = {
  declined: "To'lov rad etildi",
  decline: {
    default: "To'lovingiz amalga oshmadi. Iltimos, boshqa to'lov usulini sinab ko'ring.",
    card_declined: '{{last4}} bilan tugaydigan kartangiz rad etildi.',
    authentication_required:
      "{{last4}} bilan tugaydigan kartangiz 3D Secure kabi tasdiqlashni talab qiladi. Davom etish uchun kartangizni yangilang yoki boshqa karta qo'shing.",
    approve_with_id:
      "{{last4}} bilan tugaydigan kartangiz uchun ruxsat olinmadi. Davom etish uchun kartangizni yangilang yoki boshqa karta qo'shing.",
    call_issuer:
      "{{last4}} bilan tugaydigan kartangiz noma'lum sababga ko'ra rad etildi. Davom etish uchun kartangizni yangilang yoki boshqa karta qo'shing.",
    card_not_supported:
      "{{last4}} bilan tugaydigan kartangiz bunday xaridni qo'llab-quvvatlamaydi. Davom etish uchun kartangizni yangilang yoki boshqa karta qo'shing.",
    card_velocity_exceeded:
      "{{last4}} bilan tugaydigan kartangiz ruxsat etilgan limitdan oshdi. Davom etish uchun kartangizni yangilang yoki boshqa karta qo'shing.",
    currency_not_supported:
      "{{last4}} bilan tugaydigan kartangiz ko'rsatilgan valyutani qo'llab-quvvatlamaydi. Davom etish uchun kartangizni yangilang yoki boshqa karta qo'shing.",
    do_not_honor:
      "{{last4}} bilan tugaydigan kartangiz noma'lum sababga ko'ra rad etildi. Davom etish uchun kartangizni yangilang yoki boshqa karta qo'shing.",
    do_not_try_again:
      "{{last4}} bilan tugaydigan kartangiz noma'lum sababga ko'ra rad etildi. Davom etish uchun kartangizni yangilang yoki boshqa karta qo'shing.",
    duplicate_transaction:
      "{{last4}} bilan tugaydigan kartangiz bilan yaqinda xuddi shunday to'lov qilingan. Davom etish uchun kartangizni yangilang yoki boshqa karta qo'shing.",
    expired_card:
      "{{last4}} bilan tugaydigan kartangizning muddati tugagan. Davom etish uchun kartangizni yangilang yoki boshqa karta qo'shing.",
    fraudulent:
      "{{last4}} bilan tugaydigan kartangiz xavfsizlik sababli rad etildi. Davom etish uchun kartangizni yangilang yoki boshqa karta qo'shing.",
    generic_decline:
      "{{last4}} bilan tugaydigan kartangiz rad etildi. Davom etish uchun kartangizni yangilang yoki boshqa karta qo'shing.",
    incorrect_address:
      "{{last4}} bilan tugaydigan kartangizning to'lov manzili noto'g'ri. Davom etish uchun kartangizni yangilang yoki boshqa karta qo'shing.",
    incorrect_cvc:
      "{{last4}} bilan tugaydigan kartangizning CVC kodi noto'g'ri. Davom etish uchun kartangizni yangilang yoki boshqa karta qo'shing.",
    incorrect_number:
      "{{last4}} bilan tugaydigan kartangizning raqami noto'g'ri. Davom etish uchun kartangizni yangilang yoki boshqa karta qo'shing.",
    incorrect_pin:
      "{{last4}} bilan tugaydigan kartangizning PIN kodi noto'g'ri. Davom etish uchun kartangizni yangilang yoki boshqa karta qo'shing.",
    incorrect_zip:
      "{{last4}} bilan tugaydigan kartangizning pochta indeksi noto'g'ri. Davom etish uchun kartangizni yangilang yoki boshqa karta qo'shing.",
    insufficient_funds:
      "{{last4}} bilan tugaydigan kartangizda yetarli mablag' yo'q. Davom etish uchun kartangizni yangilang yoki boshqa karta qo'shing.",
    invalid_account:
      "{{last4}} bilan tugaydigan kartangiz yaroqsiz. Davom etish uchun kartangizni yangilang yoki boshqa karta qo'shing.",
    invalid_amount:
      "{{last4}} bilan tugaydigan kartangiz uchun to'lov summasi noto'g'ri. Davom etish uchun kartangizni yangilang yoki boshqa karta qo'shing.",
    invalid_cvc:
      "{{last4}} bilan tugaydigan kartangizning CVC kodi noto'g'ri. Davom etish uchun kartangizni yangilang yoki boshqa karta qo'shing.",
    invalid_expiry_month:
      "{{last4}} bilan tugaydigan kartangizning amal qilish oyi noto'g'ri. Davom etish uchun kartangizni yangilang yoki boshqa karta qo'shing.",
    invalid_expiry_year:
      "{{last4}} bilan tugaydigan kartangizning amal qilish yili noto'g'ri. Davom etish uchun kartangizni yangilang yoki boshqa karta qo'shing.",
    invalid_number:
      "{{last4}} bilan tugaydigan kartangizning raqami noto'g'ri. Davom etish uchun kartangizni yangilang yoki boshqa karta qo'shing.",
    invalid_pin:
      "{{last4}} bilan tugaydigan kartangizning PIN kodi noto'g'ri. Davom etish uchun kartangizni yangilang yoki boshqa karta qo'shing.",
    issuer_not_available:
      "{{last4}} bilan tugaydigan kartangizning banki bilan bog'lanib bo'lmadi. Davom etish uchun kartangizni yangilang yoki boshqa karta qo'shing.",
    new_account_information_available:
      "{{last4}} bilan tugaydigan kartangiz yaroqsiz. Davom etish uchun kartangizni yangilang yoki boshqa karta qo'shing.",
    no_action_taken:
      "{{last4}} bilan tugaydigan kartangiz orqali to'lov amalga oshmadi. Davom etish uchun kartangizni yangilang yoki boshqa karta qo'shing.",
    not_permitted:
      "{{last4}} bilan tugaydigan kartangiz uchun ruxsat yo'q. Davom etish uchun kartangizni yangilang yoki boshqa karta qo'shing.",
    offline_pin_required:
      "{{last4}} bilan tugaydigan kartangiz PIN kod talab qiladi. Davom etish uchun kartangizni yangilang yoki boshqa karta qo'shing.",
    online_or_offline_pin_required:
      "{{last4}} bilan tugaydigan kartangiz PIN kod talab qiladi. Davom etish uchun kartangizni yangilang yoki boshqa karta qo'shing.",
    pickup_card:
      "{{last4}} bilan tugaydigan kartangiz rad etildi. Davom etish uchun kartangizni yangilang yoki boshqa karta qo'shing.",
    pin_try_exceeded:
      "{{last4}} bilan tugaydigan kartangiz uchun PIN kod juda ko'p marta noto'g'ri kiritildi. Davom etish uchun kartangizni yangilang yoki boshqa karta qo'shing.",
    processing_error:
      "{{last4}} bilan tugaydigan kartangiz orqali to'lov tizim xatosi sababli amalga oshmadi. Davom etish uchun kartangizni yangilang yoki boshqa karta qo'shing.",
    reenter_transaction:
      "{{last4}} bilan tugaydigan kartangiz orqali to'lov amalga oshmadi. Iltimos, qayta urinib ko'ring yoki boshqa kartadan foydalaning.",
    restricted_card:
      "{{last4}} bilan tugaydigan kartangiz cheklangan va undan foydalanib bo'lmaydi. Davom etish uchun kartangizni yangilang yoki boshqa karta qo'shing.",
    revocation_of_all_authorizations:
      "{{last4}} bilan tugaydigan kartangiz uchun ruxsat bekor qilingani sababli undan foydalanib bo'lmadi. Davom etish uchun kartangizni yangilang yoki boshqa karta qo'shing.",
    revocation_of_authorization:
      "{{last4}} bilan tugaydigan kartangiz uchun ruxsat muammosi sababli undan foydalanib bo'lmadi. Davom etish uchun kartangizni yangilang yoki boshqa karta qo'shing.",
    security_violation:
      "{{last4}} bilan tugaydigan kartangiz xavfsizlik muammosi sababli bloklandi. Davom etish uchun kartangizni yangilang yoki boshqa karta qo'shing.",
    service_not_allowed:
      "{{last4}} bilan tugaydigan kartangiz bu xizmat uchun mos emas. Davom etish uchun kartangizni yangilang yoki boshqa karta qo'shing.",
    stop_payment_order:
      "{{last4}} bilan tugaydigan kartangiz bo'yicha to'lovni to'xtatish buyrug'i bor. Davom etish uchun kartangizni yangilang yoki boshqa karta qo'shing.",
    transaction_not_allowed:
      "{{last4}} bilan tugaydigan kartangiz rad etildi. Davom etish uchun kartangizni yangilang yoki boshqa karta qo'shing.",
    try_again_later:
      "{{last4}} bilan tugaydigan kartangiz orqali to'lov amalga oshmadi. Iltimos, keyinroq qayta urinib ko'ring yoki boshqa kartadan foydalaning.",
    withdrawal_count_limit_exceeded:
      "{{last4}} bilan tugaydigan kartangiz limitidan oshdi. Davom etish uchun kartangizni yangilang yoki boshqa karta qo'shing.",
    generic:
      "{{last4}} bilan tugaydigan kartangiz rad etildi. Davom etish uchun kartangizni yangilang yoki boshqa karta qo'shing.",
  },
};
