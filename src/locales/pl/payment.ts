/*
 * Turns card decline codes into Polish explanations for the customer. The heading text is separate
 * from the decline map, where the failure code serves as the key and the value is a complete
 * sentence. Most sentences name the card by its last digits, give the reason and then say what to
 * do next. Whole sentences are stored instead of a shared opening, because Polish changes the form
 * of the word for card with the reason: 'Karta', 'Karty', 'Na karcie', 'Dla karty'.
 */
import type { Translation } from '../schema';

/**
 * Keys in decline are codes, not words, so translating or tidying one breaks its lookup. default
 * is the one message without {{last4}}, which makes it usable when the card's digits are not
 * known; generic does need them. Pass last4 as text: '0042' gives 'Karta z końcówką 0042', but as
 * a number it would lose its leading zeros. Some codes share wording on purpose of meaning:
 * call_issuer, do_not_honor and do_not_try_again all report an unknown reason, and the incorrect_
 * and invalid_ forms for CVC, number and PIN read alike. reenter_transaction and try_again_later
 * differ from the rest by suggesting another attempt.
 */
export const payment: Translation['payment'] = {
  declined: 'Płatność odrzucona',
  decline: {
    default: 'Nie udało się przetworzyć płatności. Spróbuj innej metody płatności.',
    card_declined: 'Karta z końcówką {{last4}} została odrzucona.',
    authentication_required:
      'Karta z końcówką {{last4}} wymaga uwierzytelnienia, np. 3D Secure. Zaktualizuj ją lub dodaj inną, aby kontynuować.',
    approve_with_id:
      'Karta z końcówką {{last4}} nie została autoryzowana. Zaktualizuj ją lub dodaj inną, aby kontynuować.',
    call_issuer:
      'Karta z końcówką {{last4}} została odrzucona z nieznanego powodu. Zaktualizuj ją lub dodaj inną, aby kontynuować.',
    card_not_supported:
      'Karta z końcówką {{last4}} nie obsługuje tego rodzaju zakupu. Zaktualizuj ją lub dodaj inną, aby kontynuować.',
    card_velocity_exceeded:
      'Karta z końcówką {{last4}} przekroczyła dozwolony limit. Zaktualizuj ją lub dodaj inną, aby kontynuować.',
    currency_not_supported:
      'Karta z końcówką {{last4}} nie obsługuje podanej waluty. Zaktualizuj ją lub dodaj inną, aby kontynuować.',
    do_not_honor:
      'Karta z końcówką {{last4}} została odrzucona z nieznanego powodu. Zaktualizuj ją lub dodaj inną, aby kontynuować.',
    do_not_try_again:
      'Karta z końcówką {{last4}} została odrzucona z nieznanego powodu. Zaktualizuj ją lub dodaj inną, aby kontynuować.',
    duplicate_transaction:
      'Karta z końcówką {{last4}} została przed chwilą użyta do identycznej transakcji. Zaktualizuj ją lub dodaj inną, aby kontynuować.',
    expired_card:
      'Karta z końcówką {{last4}} straciła ważność. Zaktualizuj ją lub dodaj inną, aby kontynuować.',
    fraudulent:
      'Karta z końcówką {{last4}} została odrzucona ze względów bezpieczeństwa. Zaktualizuj ją lub dodaj inną, aby kontynuować.',
    generic_decline:
      'Karta z końcówką {{last4}} została odrzucona. Zaktualizuj ją lub dodaj inną, aby kontynuować.',
    incorrect_address:
      'Karta z końcówką {{last4}} ma błędny adres rozliczeniowy. Zaktualizuj ją lub dodaj inną, aby kontynuować.',
    incorrect_cvc:
      'Karta z końcówką {{last4}} ma błędny kod CVC. Zaktualizuj ją lub dodaj inną, aby kontynuować.',
    incorrect_number:
      'Karta z końcówką {{last4}} ma błędny numer. Zaktualizuj ją lub dodaj inną, aby kontynuować.',
    incorrect_pin:
      'Karta z końcówką {{last4}} ma błędny PIN. Zaktualizuj ją lub dodaj inną, aby kontynuować.',
    incorrect_zip:
      'Karta z końcówką {{last4}} ma błędny kod pocztowy. Zaktualizuj ją lub dodaj inną, aby kontynuować.',
    insufficient_funds:
      'Na karcie z końcówką {{last4}} brakuje środków. Zaktualizuj ją lub dodaj inną, aby kontynuować.',
    invalid_account:
      'Karta z końcówką {{last4}} jest nieprawidłowa. Zaktualizuj ją lub dodaj inną, aby kontynuować.',
    invalid_amount:
      'Karta z końcówką {{last4}} nie przyjmuje kwoty tej płatności. Zaktualizuj ją lub dodaj inną, aby kontynuować.',
    invalid_cvc:
      'Karta z końcówką {{last4}} ma błędny kod CVC. Zaktualizuj ją lub dodaj inną, aby kontynuować.',
    invalid_expiry_month:
      'Karta z końcówką {{last4}} ma nieprawidłowy miesiąc ważności. Zaktualizuj ją lub dodaj inną, aby kontynuować.',
    invalid_expiry_year:
      'Karta z końcówką {{last4}} ma nieprawidłowy rok ważności. Zaktualizuj ją lub dodaj inną, aby kontynuować.',
    invalid_number:
      'Karta z końcówką {{last4}} ma błędny numer. Zaktualizuj ją lub dodaj inną, aby kontynuować.',
    invalid_pin:
      'Karta z końcówką {{last4}} ma błędny PIN. Zaktualizuj ją lub dodaj inną, aby kontynuować.',
    issuer_not_available:
      'Nie udało się połączyć z wydawcą karty z końcówką {{last4}}. Zaktualizuj ją lub dodaj inną, aby kontynuować.',
    new_account_information_available:
      'Karta z końcówką {{last4}} jest nieprawidłowa. Zaktualizuj ją lub dodaj inną, aby kontynuować.',
    no_action_taken:
      'Płatność kartą z końcówką {{last4}} nie powiodła się. Zaktualizuj ją lub dodaj inną, aby kontynuować.',
    not_permitted:
      'Karta z końcówką {{last4}} jest niedozwolona. Zaktualizuj ją lub dodaj inną, aby kontynuować.',
    offline_pin_required:
      'Karta z końcówką {{last4}} wymaga kodu PIN. Zaktualizuj ją lub dodaj inną, aby kontynuować.',
    online_or_offline_pin_required:
      'Karta z końcówką {{last4}} wymaga kodu PIN. Zaktualizuj ją lub dodaj inną, aby kontynuować.',
    pickup_card:
      'Karta z końcówką {{last4}} została odrzucona. Zaktualizuj ją lub dodaj inną, aby kontynuować.',
    pin_try_exceeded:
      'Dla karty z końcówką {{last4}} przekroczono liczbę prób wpisania kodu PIN. Zaktualizuj ją lub dodaj inną, aby kontynuować.',
    processing_error:
      'Karta z końcówką {{last4}} nie została obsłużona z powodu błędu systemu. Zaktualizuj ją lub dodaj inną, aby kontynuować.',
    reenter_transaction:
      'Płatność kartą z końcówką {{last4}} nie powiodła się. Spróbuj ponownie lub użyj innej karty.',
    restricted_card:
      'Karta z końcówką {{last4}} ma ograniczenia i nie można jej użyć. Zaktualizuj ją lub dodaj inną, aby kontynuować.',
    revocation_of_all_authorizations:
      'Karty z końcówką {{last4}} nie można użyć, bo cofnięto autoryzację. Zaktualizuj ją lub dodaj inną, aby kontynuować.',
    revocation_of_authorization:
      'Karty z końcówką {{last4}} nie można użyć z powodu problemu z autoryzacją. Zaktualizuj ją lub dodaj inną, aby kontynuować.',
    security_violation:
      'Karta z końcówką {{last4}} została zablokowana ze względów bezpieczeństwa. Zaktualizuj ją lub dodaj inną, aby kontynuować.',
    service_not_allowed:
      'Karta z końcówką {{last4}} nie jest dozwolona w tej usłudze. Zaktualizuj ją lub dodaj inną, aby kontynuować.',
    stop_payment_order:
      'Karta z końcówką {{last4}} ma zlecenie wstrzymania płatności. Zaktualizuj ją lub dodaj inną, aby kontynuować.',
    transaction_not_allowed:
      'Karta z końcówką {{last4}} została odrzucona. Zaktualizuj ją lub dodaj inną, aby kontynuować.',
    try_again_later:
      'Płatność kartą z końcówką {{last4}} nie powiodła się. Spróbuj później lub użyj innej karty.',
    withdrawal_count_limit_exceeded:
      'Karta z końcówką {{last4}} przekroczyła swój limit. Zaktualizuj ją lub dodaj inną, aby kontynuować.',
    generic:
      'Karta z końcówką {{last4}} została odrzucona. Zaktualizuj ją lub dodaj inną, aby kontynuować.',
  },
};
