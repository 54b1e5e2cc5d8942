/*
 * Maps reasons for a refused card payment to Slovak messages that tell the customer what happened
 * and what to do next. The snake_case keys under decline act as lookup codes, so they must stay
 * exactly as spelled, whereas declined is a plain heading beside them. Most messages have two
 * parts, the reason followed by advice to update the card or add another one. Nothing here picks a
 * message or handles an unknown code; that choice belongs to the code that reads the object.
 */
import type { Translation } from '../schema';

/**
 * Each decline message except default contains {{last4}}, so default is the one to show when the
 * card digits aren't known. With last4 "4242", card_declined reads "Vaša karta končiaca sa na 4242
 * bola zamietnutá." Pass the digits as a string, since a number would turn 0042 into 42. Several
 * codes share one text on purpose of meaning: call_issuer, do_not_honor and do_not_try_again all
 * say the reason is unknown, and generic matches generic_decline, so rewording one calls for
 * checking its twins. The closing advice differs for reenter_transaction and try_again_later,
 * which suggest trying again, so don't replace it in bulk.
 */
export const payment: Translation['payment'] = {
  declined: 'Platba zamietnutá',
  decline: {
    default: 'Vašu platbu sa nepodarilo spracovať. Skúste, prosím, iný spôsob platby.',
    card_declined: 'Vaša karta končiaca sa na {{last4}} bola zamietnutá.',
    authentication_required:
      'Vaša karta končiaca sa na {{last4}} vyžaduje overenie, napríklad 3D Secure. Ak chcete pokračovať, aktualizujte ju alebo pridajte inú kartu.',
    approve_with_id:
      'Vaša karta končiaca sa na {{last4}} nemohla byť autorizovaná. Ak chcete pokračovať, aktualizujte ju alebo pridajte inú kartu.',
    call_issuer:
      'Vaša karta končiaca sa na {{last4}} bola z neznámeho dôvodu zamietnutá. Ak chcete pokračovať, aktualizujte ju alebo pridajte inú kartu.',
    card_not_supported:
      'Vaša karta končiaca sa na {{last4}} nepodporuje tento typ nákupu. Ak chcete pokračovať, aktualizujte ju alebo pridajte inú kartu.',
    card_velocity_exceeded:
      'Vaša karta končiaca sa na {{last4}} prekročila povolený limit. Ak chcete pokračovať, aktualizujte ju alebo pridajte inú kartu.',
    currency_not_supported:
      'Vaša karta končiaca sa na {{last4}} nepodporuje zadanú menu. Ak chcete pokračovať, aktualizujte ju alebo pridajte inú kartu.',
    do_not_honor:
      'Vaša karta končiaca sa na {{last4}} bola z neznámeho dôvodu zamietnutá. Ak chcete pokračovať, aktualizujte ju alebo pridajte inú kartu.',
    do_not_try_again:
      'Vaša karta končiaca sa na {{last4}} bola z neznámeho dôvodu zamietnutá. Ak chcete pokračovať, aktualizujte ju alebo pridajte inú kartu.',
    duplicate_transaction:
      'Vaša karta končiaca sa na {{last4}} bola nedávno použitá na rovnakú transakciu. Ak chcete pokračovať, aktualizujte ju alebo pridajte inú kartu.',
    expired_card:
      'Vaša karta končiaca sa na {{last4}} už nie je platná. Ak chcete pokračovať, aktualizujte ju alebo pridajte inú kartu.',
    fraudulent:
      'Vaša karta končiaca sa na {{last4}} bola z bezpečnostných dôvodov zamietnutá. Ak chcete pokračovať, aktualizujte ju alebo pridajte inú kartu.',
    generic_decline:
      'Vaša karta končiaca sa na {{last4}} bola zamietnutá. Ak chcete pokračovať, aktualizujte ju alebo pridajte inú kartu.',
    incorrect_address:
      'Vaša karta končiaca sa na {{last4}} má nesprávnu fakturačnú adresu. Ak chcete pokračovať, aktualizujte ju alebo pridajte inú kartu.',
    incorrect_cvc:
      'Vaša karta končiaca sa na {{last4}} má nesprávny kód CVC. Ak chcete pokračovať, aktualizujte ju alebo pridajte inú kartu.',
    incorrect_number:
      'Vaša karta končiaca sa na {{last4}} má nesprávne číslo. Ak chcete pokračovať, aktualizujte ju alebo pridajte inú kartu.',
    incorrect_pin:
      'Vaša karta končiaca sa na {{last4}} má nesprávny PIN. Ak chcete pokračovať, aktualizujte ju alebo pridajte inú kartu.',
    incorrect_zip:
      'Vaša karta končiaca sa na {{last4}} má nesprávne PSČ. Ak chcete pokračovať, aktualizujte ju alebo pridajte inú kartu.',
    insufficient_funds:
      'Vaša karta končiaca sa na {{last4}} nemá dostatok prostriedkov. Ak chcete pokračovať, aktualizujte ju alebo pridajte inú kartu.',
    invalid_account:
      'Vaša karta končiaca sa na {{last4}} je neplatná. Ak chcete pokračovať, aktualizujte ju alebo pridajte inú kartu.',
    invalid_amount:
      'Vaša karta končiaca sa na {{last4}} má neplatnú sumu platby. Ak chcete pokračovať, aktualizujte ju alebo pridajte inú kartu.',
    invalid_cvc:
      'Vaša karta končiaca sa na {{last4}} má nesprávny kód CVC. Ak chcete pokračovať, aktualizujte ju alebo pridajte inú kartu.',
    invalid_expiry_month:
      'Vaša karta končiaca sa na {{last4}} má neplatný mesiac konca platnosti. Ak chcete pokračovať, aktualizujte ju alebo pridajte inú kartu.',
    invalid_expiry_year:
      'Vaša karta končiaca sa na {{last4}} má neplatný rok konca platnosti. Ak chcete pokračovať, aktualizujte ju alebo pridajte inú kartu.',
    invalid_number:
      'Vaša karta končiaca sa na {{last4}} má nesprávne číslo. Ak chcete pokračovať, aktualizujte ju alebo pridajte inú kartu.',
    invalid_pin:
      'Vaša karta končiaca sa na {{last4}} má nesprávny PIN. Ak chcete pokračovať, aktualizujte ju alebo pridajte inú kartu.',
    issuer_not_available:
      'Vaša karta končiaca sa na {{last4}} nemohla byť overená, pretože jej vydavateľ nie je dostupný. Ak chcete pokračovať, aktualizujte ju alebo pridajte inú kartu.',
    new_account_information_available:
      'Vaša karta končiaca sa na {{last4}} je neplatná. Ak chcete pokračovať, aktualizujte ju alebo pridajte inú kartu.',
    no_action_taken:
      'Vaša karta končiaca sa na {{last4}} nemohla byť spracovaná. Ak chcete pokračovať, aktualizujte ju alebo pridajte inú kartu.',
    not_permitted:
      'Vaša karta končiaca sa na {{last4}} nie je povolená. Ak chcete pokračovať, aktualizujte ju alebo pridajte inú kartu.',
    offline_pin_required:
      'Vaša karta končiaca sa na {{last4}} vyžaduje PIN. Ak chcete pokračovať, aktualizujte ju alebo pridajte inú kartu.',
    online_or_offline_pin_required:
      'Vaša karta končiaca sa na {{last4}} vyžaduje PIN. Ak chcete pokračovať, aktualizujte ju alebo pridajte inú kartu.',
    pickup_card:
      'Vaša karta končiaca sa na {{last4}} bola zamietnutá. Ak chcete pokračovať, aktualizujte ju alebo pridajte inú kartu.',
    pin_try_exceeded:
      'Vaša karta končiaca sa na {{last4}} prekročila povolený počet pokusov o zadanie PIN-u. Ak chcete pokračovať, aktualizujte ju alebo pridajte inú kartu.',
    processing_error:
      'Vaša karta končiaca sa na {{last4}} nemohla byť pre systémovú chybu spracovaná. Ak chcete pokračovať, aktualizujte ju alebo pridajte inú kartu.',
    reenter_transaction:
      'Vaša karta končiaca sa na {{last4}} nemohla byť spracovaná. Skúste to znova alebo použite inú kartu.',
    restricted_card:
      'Vaša karta končiaca sa na {{last4}} má obmedzenia a nemožno ju použiť. Ak chcete pokračovať, aktualizujte ju alebo pridajte inú kartu.',
    revocation_of_all_authorizations:
      'Vaša karta končiaca sa na {{last4}} nemohla byť použitá, pretože autorizácia bola odvolaná. Ak chcete pokračovať, aktualizujte ju alebo pridajte inú kartu.',
    revocation_of_authorization:
      'Vaša karta končiaca sa na {{last4}} nemohla byť použitá pre problém s autorizáciou. Ak chcete pokračovať, aktualizujte ju alebo pridajte inú kartu.',
    security_violation:
      'Vaša karta končiaca sa na {{last4}} bola z bezpečnostných dôvodov zablokovaná. Ak chcete pokračovať, aktualizujte ju alebo pridajte inú kartu.',
    service_not_allowed:
      'Vaša karta končiaca sa na {{last4}} nie je pre túto službu povolená. Ak chcete pokračovať, aktualizujte ju alebo pridajte inú kartu.',
    stop_payment_order:
      'Vaša karta končiaca sa na {{last4}} má príkaz na zastavenie platieb. Ak chcete pokračovať, aktualizujte ju alebo pridajte inú kartu.',
    transaction_not_allowed:
      'Vaša karta končiaca sa na {{last4}} bola zamietnutá. Ak chcete pokračovať, aktualizujte ju alebo pridajte inú kartu.',
    try_again_later:
      'Vaša karta končiaca sa na {{last4}} nemohla byť spracovaná. Skúste to neskôr alebo použite inú kartu.',
    withdrawal_count_limit_exceeded:
      'Vaša karta končiaca sa na {{last4}} prekročila svoj limit. Ak chcete pokračovať, aktualizujte ju alebo pridajte inú kartu.',
    generic:
      'Vaša karta končiaca sa na {{last4}} bola zamietnutá. Ak chcete pokračovať, aktualizujte ju alebo pridajte inú kartu.',
  },
};
