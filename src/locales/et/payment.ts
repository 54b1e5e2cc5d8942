import type { Translation } from '../schema';

export const payment: Translation['payment'] = {
  declined: 'Makse lükati tagasi',
  decline: {
    default: 'Makset ei saanud töödelda. Palun proovi teist makseviisi.',
    card_declined: 'Kaart lõpuga {{last4}} lükati tagasi.',
    authentication_required:
      "Kaart lõpuga {{last4}} vajab kinnitamist, näiteks 3D Secure'iga. Palun uuenda kaarti või lisa teine, et jätkata.",
    approve_with_id:
      'Kaart lõpuga {{last4}} ei saanud kinnitust. Palun uuenda kaarti või lisa teine, et jätkata.',
    call_issuer:
      'Kaart lõpuga {{last4}} lükati teadmata põhjusel tagasi. Palun uuenda kaarti või lisa teine, et jätkata.',
    card_not_supported:
      'Kaart lõpuga {{last4}} ei toeta sellist ostu. Palun uuenda kaarti või lisa teine, et jätkata.',
    card_velocity_exceeded:
      'Kaart lõpuga {{last4}} on lubatud piiri ületanud. Palun uuenda kaarti või lisa teine, et jätkata.',
    currency_not_supported:
      'Kaart lõpuga {{last4}} ei toeta seda valuutat. Palun uuenda kaarti või lisa teine, et jätkata.',
    do_not_honor:
      'Kaart lõpuga {{last4}} lükati teadmata põhjusel tagasi. Palun uuenda kaarti või lisa teine, et jätkata.',
    do_not_try_again:
      'Kaart lõpuga {{last4}} lükati teadmata põhjusel tagasi. Palun uuenda kaarti või lisa teine, et jätkata.',
    duplicate_transaction:
      'Kaart lõpuga {{last4}} kattus hiljutise samasuguse tehinguga. Palun uuenda kaarti või lisa teine, et jätkata.',
    expired_card:
      'Kaart lõpuga {{last4}} on aegunud. Palun uuenda kaarti või lisa teine, et jätkata.',
    fraudulent:
      'Kaart lõpuga {{last4}} lükati turvakaalutlustel tagasi. Palun uuenda kaarti või lisa teine, et jätkata.',
    generic_decline:
      'Kaart lõpuga {{last4}} lükati tagasi. Palun uuenda kaarti või lisa teine, et jätkata.',
    incorrect_address:
      'Kaart lõpuga {{last4}} on vale arveldusaadressiga. Palun uuenda kaarti või lisa teine, et jätkata.',
    incorrect_cvc:
      'Kaart lõpuga {{last4}} on vale CVC-ga. Palun uuenda kaarti või lisa teine, et jätkata.',
    incorrect_number:
      'Kaart lõpuga {{last4}} on vale kaardinumbriga. Palun uuenda kaarti või lisa teine, et jätkata.',
    incorrect_pin:
      'Kaart lõpuga {{last4}} sai vale PIN-koodi. Palun uuenda kaarti või lisa teine, et jätkata.',
    incorrect_zip:
      'Kaart lõpuga {{last4}} on vale sihtnumbriga. Palun uuenda kaarti või lisa teine, et jätkata.',
    insufficient_funds:
      'Kaardil lõpuga {{last4}} pole piisavalt raha. Palun uuenda kaarti või lisa teine, et jätkata.',
    invalid_account:
      'Kaart lõpuga {{last4}} ei kehti. Palun uuenda kaarti või lisa teine, et jätkata.',
    invalid_amount:
      'Kaardiga lõpuga {{last4}} ei saa seda summat maksta. Palun uuenda kaarti või lisa teine, et jätkata.',
    invalid_cvc:
      'Kaart lõpuga {{last4}} on vale CVC-ga. Palun uuenda kaarti või lisa teine, et jätkata.',
    invalid_expiry_month:
      'Kaart lõpuga {{last4}} on vale aegumiskuuga. Palun uuenda kaarti või lisa teine, et jätkata.',
    invalid_expiry_year:
      'Kaart lõpuga {{last4}} on vale aegumisaastaga. Palun uuenda kaarti või lisa teine, et jätkata.',
    invalid_number:
      'Kaart lõpuga {{last4}} on vale kaardinumbriga. Palun uuenda kaarti või lisa teine, et jätkata.',
    invalid_pin:
      'Kaart lõpuga {{last4}} sai vale PIN-koodi. Palun uuenda kaarti või lisa teine, et jätkata.',
    issuer_not_available:
      'Kaardi lõpuga {{last4}} väljastajaga ei saadud ühendust. Palun uuenda kaarti või lisa teine, et jätkata.',
    new_account_information_available:
      'Kaart lõpuga {{last4}} ei kehti. Palun uuenda kaarti või lisa teine, et jätkata.',
    no_action_taken:
      'Kaart lõpuga {{last4}} jäi töötlemata. Palun uuenda kaarti või lisa teine, et jätkata.',
    not_permitted:
      'Kaart lõpuga {{last4}} pole lubatud. Palun uuenda kaarti või lisa teine, et jätkata.',
    offline_pin_required:
      'Kaart lõpuga {{last4}} nõuab PIN-koodi. Palun uuenda kaarti või lisa teine, et jätkata.',
    online_or_offline_pin_required:
      'Kaart lõpuga {{last4}} nõuab PIN-koodi. Palun uuenda kaarti või lisa teine, et jätkata.',
    pickup_card:
      'Kaart lõpuga {{last4}} lükati tagasi. Palun uuenda kaarti või lisa teine, et jätkata.',
    pin_try_exceeded:
      'Kaart lõpuga {{last4}} ületas lubatud PIN-katsete arvu. Palun uuenda kaarti või lisa teine, et jätkata.',
    processing_error:
      'Kaart lõpuga {{last4}} jäi süsteemivea tõttu töötlemata. Palun uuenda kaarti või lisa teine, et jätkata.',
    reenter_transaction:
      'Kaart lõpuga {{last4}} jäi töötlemata. Palun proovi uuesti või kasuta teist kaarti.',
    restricted_card:
      'Kaart lõpuga {{last4}} on piiratud ja seda ei saa kasutada. Palun uuenda kaarti või lisa teine, et jätkata.',
    revocation_of_all_authorizations:
      'Kaart lõpuga {{last4}} ei sobi, sest volitus on tühistatud. Palun uuenda kaarti või lisa teine, et jätkata.',
    revocation_of_authorization:
      'Kaart lõpuga {{last4}} ei sobi volituse probleemi tõttu. Palun uuenda kaarti või lisa teine, et jätkata.',
    security_violation:
      'Kaart lõpuga {{last4}} blokeeriti turvaprobleemi tõttu. Palun uuenda kaarti või lisa teine, et jätkata.',
    service_not_allowed:
      'Kaart lõpuga {{last4}} pole selle teenuse jaoks lubatud. Palun uuenda kaarti või lisa teine, et jätkata.',
    stop_payment_order:
      'Kaart lõpuga {{last4}} on maksekeeluga. Palun uuenda kaarti või lisa teine, et jätkata.',
    transaction_not_allowed:
      'Kaart lõpuga {{last4}} lükati tagasi. Palun uuenda kaarti või lisa teine, et jätkata.',
    try_again_later:
      'Kaart lõpuga {{last4}} jäi töötlemata. Palun proovi hiljem uuesti või kasuta teist kaarti.',
    withdrawal_count_limit_exceeded:
      'Kaart lõpuga {{last4}} on oma piiri ületanud. Palun uuenda kaarti või lisa teine, et jätkata.',
    generic:
      'Kaart lõpuga {{last4}} lükati tagasi. Palun uuenda kaarti või lisa teine, et jätkata.',
  },
};
