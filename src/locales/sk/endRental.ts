/*
 * Supplies the Slovak wording for finishing a rental, from confirming the return place to the
 * closing summary. The object holds only strings and does no work itself: code that shows a screen
 * looks up a key path and gets text back. Top-level keys cover the general return and summary
 * labels, steps groups the text by lock type or task, and toast and errors hold the short outcome
 * messages. The import is type-only, so it vanishes when compiled and leaves this module with no
 * runtime dependency. Key names are therefore the contract, while the Slovak values can be
 * reworded freely.
 */
import type { Translation } from '../schema';

/**
 * The annotation makes the compiler reject a required key that is left out or a key the schema
 * doesn't declare, but it can't judge wording. Tokens in double braces must keep their exact
 * names: with code SUMMER, steps.voucher.applied reads "Voucher SUMMER uplatnený". Item and
 * hardware names stand in parentheses, so they need no Slovak case ending. Under steps, "locked"
 * means that the step succeeded, not always that something is shut: for connection it says
 * connected, for padLock it says confirmed. The 3/3 in cameraHeader and in endCameraTextTopKayak
 * is literal text, so a different photo count means editing both.
 */
export const endRental: Translation['endRental'] = {
  completeReturnProcess: 'Dokončite, prosím, vrátenie',
  notChargedMessage: 'Nič vám nebudeme účtovať. Ďakujeme a prepáčte za nepríjemnosti.',
  checkLocation: 'Skontrolovať polohu',
  confirmLocation: 'Potvrďte, prosím, miesto vrátenia.',
  returnStation: 'Stanica vrátenia',
  atLocation: 'Som na mieste vrátenia',
  thankYou: 'Ďakujeme!',
  rentalEnded: 'Výpožička bola úspešne ukončená',
  rentalSummary: 'Súhrn výpožičky',
  activity: 'Aktivita',
  duration: 'Trvanie',
  total: 'Spolu',
  rateAndFinish: 'Ohodnotiť a dokončiť',
  error: 'Chyba',
  cameraHeader: {
    showsItemsAndDoor: 'Vidno celú výbavu a zamknuté dvere? 3/3',
  },
  steps: {
    returned: {
      title: 'Skontrolujte, či je vrátené:',
      placeAllItems: 'Uložte celú výbavu do skrinky.',
      allReturned: 'Celá výbava je vrátená.',
      allReturnedV2: 'Celá výbava je vrátená v skrinke.',
    },
    returnedBikeRoom: {
      title: 'Vybrali ste všetky veci?',
      allReturned: 'Všetky veci sú vybraté.',
    },
    lockPadlock: {
      title: 'Zamknite visaciu zámku',
      locked: 'Visacia zámka je zamknutá',
    },
    lockSwingLock: {
      title: 'Zamknite zámku',
      locked: 'Zámka je zamknutá',
    },
    relockPadlock: {
      title: 'Pred odchodom znova zamknuté.',
      locked: 'Visacia zámka je znova zamknutá',
    },
    relockSwing: {
      title: 'Pred odchodom znova zamknuté.',
      locked: 'Zámka je znova zamknutá',
    },
    unlockPadlock: {
      title: 'Odomykanie',
      unlocked: 'Odomknuté',
    },
    location: {
      title: 'Zisťujeme vašu polohu',
      confirmed: 'Poloha potvrdená',
    },
    ringLock: {
      title: 'Zamknite kruhovú zámku',
      connectingLock: 'Pripájanie k zámke...',
      locked: 'Kruhová zámka je zamknutá',
      text: 'Zatlačte kruh zámky nadol, aby bol bicykel zaistený. Kým budete pokračovať, uistite sa, že zámka úplne zapadla.',
      watchTutorial: 'Pozrieť návod',
    },
    connection: {
      title: 'Pripájanie k zámke',
      locked: 'Pripojené k zámke',
    },
    padLock: {
      title: 'Hľadáme visaciu zámku.',
      locked: 'Visacia zámka potvrdená.',
      text: 'Podržte tlačidlo na visacej zámke, kým sa nerozsvieti na zeleno.',
    },
    swingLock: {
      title: 'Hľadáme zámku.',
      text: 'Otočte rukoväť proti smeru hodinových ručičiek a potiahnite.',
      locked: 'Zámka potvrdená.',
    },
    tHandle: {
      title: 'Hľadáme zámku.',
      locked: 'Zámka potvrdená.',
      text: 'Skrinku odomknete otočením zámky proti smeru hodinových ručičiek.',
    },
    tHandleLock: {
      title: 'Zamknite zámku',
      locked: 'Zámka je zamknutá',
    },
    cableLock: {
      title: 'Zasuňte lankovú zámku',
      locked: 'Lanková zámka je zamknutá',
      text: 'Zasuňte kolík zo stojana stanice, až sa zamkne, a potom skúste potiahnuť, či pevne drží.',
      accessibilityButtonCableLock: 'Lanková zámka je zamknutá',
      watchTutorial: 'Pozrieť návod',
    },
    rackLock: {
      title: 'Obtočte lanko okolo stojana a zamknite.',
      text: 'Zasuňte kolík z košíka do prednej vidlice, až sa zamkne, a potom skúste potiahnuť, či pevne drží.',
      locked: 'Zámka stojana je zamknutá',
      watchTutorial: 'Pozrieť návod',
    },
    dockBike: {
      title: 'Zasuňte bicykel do stojana, tým sa zamkne.',
      locked: 'Bicykel je v stojane a zamknutý.',
      text: 'Bicykel sa zamkne, len ak je v stojane správne zasunutý. Potom zaň skúste potiahnuť, či pevne drží.',
    },
    onBikeLock: {
      title: 'Zamknite bicykel',
      locked: 'Bicykel je zamknutý',
      watchTutorial: 'Pozrieť návod',
      text: 'Zatvorte zámku na bicykli a potom skúste potiahnuť, či pevne drží.',
    },
    ringLockOmniNoCable: {
      title: 'Zamknite kruhovú zámku',
      text: 'Prestrčte kruhovú zámku pomedzi špice až na doraz; raz pípne. Po chvíli pípne ešte dvakrát na potvrdenie, že je zamknutá.',
      connectingLock: 'Pripájanie k zámke...',
      locked: 'Kruhová zámka je zamknutá',
      watchTutorial: 'Pozrieť návod',
    },
    doorIsLock: {
      title: 'Dvere sú zamknuté.',
      doorOpen: 'Zamknite dvere.',
      lockDoor: 'Dvere skrinky zamknete pevným zatvorením. Potvrďte, že sú zamknuté.',
      doorClosed: 'Dvere sú zamknuté.',
    },
    damageReport: {
      title:
        'Skontrolujte, či trup nemá praskliny alebo diery a či nechýba alebo nie je poškodené príslušenstvo:',
      warningText: 'Vaše hlásenie chráni toho, kto si požičia po vás.',
    },
    photo: {
      title: 'Pošlite fotku celej výbavy.',
      cameraTextHeaderBike: 'Vidno celé zariadenie ({{itemName}}) a zamknutú zámku?',
      cameraTextHeaderNoke: 'Vidno vaše veci v skrinke?',
      cameraTextTopBike: 'Odfoťte celý bicykel a zamknutú zámku.',
      cameraTextTopNoke: 'Pred zamknutím odfoťte svoje veci v skrinke.',
      cameraTextTopKayak: 'Odfoťte celý kajak a zamknutú zámku.',
      endCameraTextTopKayak: 'Vidno celú výbavu a zamknuté dvere? (3/3)',
      cameraConfirmationTextKayak: 'Uistite sa, že vidno celý trup a príslušenstvo.',
      cameraConfirmationTextNoke: 'Vidno zamknutú zámku?',
      cameraConfirmationTextBike: 'Vidno na fotke celý bicykel a zamknutú zámku?',
      cameraConstraintText:
        'Túto fotku uložíme ako doklad, že zariadenie ({{itemName}}) bolo vrátené v dobrom stave.',
      sheetHeaderKayak:
        'Dvere skrinky zamknite pevným zatvorením. Odfoťte celú výbavu a zamknuté dvere.',
      sheetDescriptionKayak:
        'Túto fotku uložíme ako doklad, že skrinka je zamknutá a kajak bol vrátený v dobrom stave.',
      sheetHeaderBike: 'Odfoťte celý bicykel a zamknutú zámku',
      sheetDescriptionBike: 'Túto fotku uložíme ako doklad, že bicykel bol vrátený v dobrom stave.',
      sheetHeaderScooter: 'Odfoťte celú kolobežku a zamknutú zámku',
      sheetDescriptionScooter:
        'Túto fotku uložíme ako doklad, že kolobežka bola vrátená v dobrom stave.',
      sheetHeaderLawngame: 'Dvere pevne zamknite. Odfoťte celú výbavu a zamknuté dvere.',
      sheetDescriptionLawngame:
        'Túto fotku uložíme ako doklad, že celá výbava bola vrátená v dobrom stave.',
      sheetHeaderDefault: 'Odfoťte požičanú výbavu a zamknutú zámku',
      sheetDescriptionDefault:
        'Túto fotku uložíme ako doklad, že výbava bola vrátená v dobrom stave.',
      sheetHeaderKayakDamage: 'Otočte kajak dnom nahor a odfoťte celý trup a príslušenstvo',
      sheetDescriptionKayakDamage:
        'Túto fotku uložíme ako doklad o stave trupu. Prípadné poškodenie môžete nahlásiť na ďalšej obrazovke.',
      sheetHeaderBikeDamage: 'Odfoťte celý bicykel na kontrolu poškodenia',
      sheetDescriptionBikeDamage:
        'Túto fotku uložíme ako doklad o stave bicykla. Prípadné poškodenie môžete nahlásiť na ďalšej obrazovke.',
      sheetHeaderScooterDamage: 'Odfoťte celú kolobežku na kontrolu poškodenia',
      sheetDescriptionScooterDamage:
        'Túto fotku uložíme ako doklad o stave kolobežky. Prípadné poškodenie môžete nahlásiť na ďalšej obrazovke.',
      sheetHeaderLawngameDamage: 'Odfoťte celú výbavu na kontrolu poškodenia',
      sheetDescriptionLawngameDamage:
        'Túto fotku uložíme ako doklad o stave výbavy. Prípadné poškodenie môžete nahlásiť na ďalšej obrazovke.',
      sheetHeaderDefaultDamage: 'Odfoťte požičanú výbavu na kontrolu poškodenia',
      sheetDescriptionDefaultDamage:
        'Túto fotku uložíme ako doklad o stave výbavy. Prípadné poškodenie môžete nahlásiť na ďalšej obrazovke.',
    },
    voucher: {
      applied: 'Voucher {{code}} uplatnený',
      title: 'Pridať voucher',
    },
    buttons: {
      openDoor: 'Otvoriť dvere',
      ringLockIsLocked: 'Zámka je zamknutá',
      doorIsLocked: 'Dvere sú zamknuté',
      allItemsReturned: 'Všetko je vrátené',
      openLocker: 'Otvoriť skrinku',
    },
  },
  toast: {
    error: {
      ending: 'Výpožičku sa nepodarilo ukončiť',
      applyingVoucher: 'Voucher sa nepodarilo uplatniť',
      unlocking: 'Zariadenie sa nepodarilo odomknúť',
      uploadingPhoto: 'Fotku sa nepodarilo nahrať',
    },
    success: {
      voucherApplied: 'Voucher uplatnený',
      voucherAppliedDesc: 'Váš voucher bol úspešne uplatnený',
      unlocked: 'Zariadenie je odomknuté',
      rentalEnded: 'Výpožička ukončená',
    },
  },
  errors: {
    bluetoothPermissionDenied: 'Prístup k Bluetooth bol zamietnutý',
    unableToCommunicate:
      'Nepodarilo sa nadviazať spojenie ({{hardwareProduct}}). Prejdite bližšie a skúste to znova.',
    userDidNotCloseLock: 'Zámka zrejme nie je správne zatvorená. Skúste to, prosím, znova.',
  },
};
