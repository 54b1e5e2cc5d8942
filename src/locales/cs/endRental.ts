/*
 * Supplies the Czech wording for ending a rental, from confirming the return place through
 * locking, photos and vouchers to the final summary. It is plain data: one nested object, with no
 * functions and no state, whose text is reached by key path, such as steps.ringLock.title. The
 * steps branch holds a small group of texts per lock type or task, while toast and errors hold
 * outcome messages that sit outside a step. The type import is erased when compiled, so the schema
 * shapes this object without being loaded at run time.
 */
import type { Translation } from '../schema';

/**
 * The indexed type ties keys to the schema, so a renamed or missing required key fails to compile;
 * change wording here, keys there. Names in double braces are placeholders and must stay
 * untranslated: itemName, code and hardwareProduct. With itemName "Kajak", cameraTextHeaderBike
 * reads "Je vidět celé zařízení (Kajak) a zamčený zámek?"; the brackets let the name stand without
 * a Czech case ending. Step groups differ in shape: many finish with locked, but unlockPadlock
 * uses unlocked, location uses confirmed and doorIsLock uses doorClosed. The "3/3" counter is
 * fixed text in two places, cameraHeader and endCameraTextTopKayak, so both change together.
 */
export const endRental: Translation['endRental'] = {
  completeReturnProcess: 'Dokončete prosím vrácení',
  notChargedMessage: 'Nic vám nenaúčtujeme. Děkujeme a omlouváme se za potíže.',
  checkLocation: 'Zkontrolovat polohu',
  confirmLocation: 'Potvrďte prosím místo vrácení.',
  returnStation: 'Návratová stanice',
  atLocation: 'Jsem na místě vrácení',
  thankYou: 'Děkujeme!',
  rentalEnded: 'Výpůjčka byla úspěšně ukončena',
  rentalSummary: 'Souhrn výpůjčky',
  activity: 'Aktivita',
  duration: 'Doba trvání',
  total: 'Celkem',
  rateAndFinish: 'Ohodnotit a dokončit',
  error: 'Chyba',
  cameraHeader: {
    showsItemsAndDoor: 'Je vidět veškeré vybavení a zamčené dveře? 3/3',
  },
  steps: {
    returned: {
      title: 'Zkontrolujte, zda je vráceno:',
      placeAllItems: 'Uložte veškeré vybavení do skříňky.',
      allReturned: 'Veškeré vybavení je vráceno.',
      allReturnedV2: 'Veškeré vybavení je vráceno ve skříňce.',
    },
    returnedBikeRoom: {
      title: 'Vyndali jste všechny věci?',
      allReturned: 'Všechny věci jsou vyndané.',
    },
    lockPadlock: {
      title: 'Zamkněte visací zámek',
      locked: 'Visací zámek je zamčený',
    },
    lockSwingLock: {
      title: 'Zamkněte zámek',
      locked: 'Zámek je zamčený',
    },
    relockPadlock: {
      title: 'Před odchodem znovu zamčeno.',
      locked: 'Visací zámek je znovu zamčený',
    },
    relockSwing: {
      title: 'Před odchodem znovu zamčeno.',
      locked: 'Zámek je znovu zamčený',
    },
    unlockPadlock: {
      title: 'Odemykání',
      unlocked: 'Odemčeno',
    },
    location: {
      title: 'Zjišťujeme vaši polohu',
      confirmed: 'Poloha potvrzena',
    },
    ringLock: {
      title: 'Zamkněte kroužkový zámek',
      connectingLock: 'Připojování k zámku...',
      locked: 'Kroužkový zámek je zamčený',
      text: 'Zatlačte kroužek zámku dolů, aby bylo kolo zajištěné. Než budete pokračovat, ujistěte se, že zámek úplně zapadl.',
      watchTutorial: 'Přehrát návod',
    },
    connection: {
      title: 'Připojování k zámku',
      locked: 'Připojeno k zámku',
    },
    padLock: {
      title: 'Hledáme visací zámek.',
      locked: 'Visací zámek potvrzen.',
      text: 'Podržte tlačítko na visacím zámku, dokud se nerozsvítí zeleně.',
    },
    swingLock: {
      title: 'Hledáme zámek.',
      text: 'Otočte rukojeť proti směru hodinových ručiček a zatáhněte.',
      locked: 'Zámek potvrzen.',
    },
    tHandle: {
      title: 'Hledáme zámek.',
      locked: 'Zámek potvrzen.',
      text: 'Skříňku odemknete otočením zámku proti směru hodinových ručiček.',
    },
    tHandleLock: {
      title: 'Zamkněte zámek',
      locked: 'Zámek je zamčený',
    },
    cableLock: {
      title: 'Zasuňte lankový zámek',
      locked: 'Lankový zámek je zamčený',
      text: 'Zasuňte kolík ze stojanu stanice, až se zamkne, a pak zkuste zatáhnout, zda pevně drží.',
      accessibilityButtonCableLock: 'Lankový zámek je zamčený',
      watchTutorial: 'Přehrát návod',
    },
    rackLock: {
      title: 'Obtočte lanko kolem stojanu a zamkněte.',
      text: 'Zasuňte kolík z košíku do přední vidlice, až se zamkne, a pak zkuste zatáhnout, zda pevně drží.',
      locked: 'Zámek stojanu je zamčený',
      watchTutorial: 'Přehrát návod',
    },
    dockBike: {
      title: 'Zasuňte kolo do stojanu, tím se zamkne.',
      locked: 'Kolo je ve stojanu a zamčené.',
      text: 'Kolo se zamkne, jen když je ve stojanu správně zasunuté. Pak za něj zkuste zatáhnout, zda pevně drží.',
    },
    onBikeLock: {
      title: 'Zamkněte kolo',
      locked: 'Kolo je zamčené',
      watchTutorial: 'Přehrát návod',
      text: 'Zavřete zámek na kole a pak zkuste zatáhnout, zda pevně drží.',
    },
    ringLockOmniNoCable: {
      title: 'Zamkněte kroužkový zámek',
      text: 'Prostrčte kroužkový zámek mezi dráty kola až na doraz; jednou pípne. Po chvíli pípne ještě dvakrát na potvrzení, že je zamčený.',
      connectingLock: 'Připojování k zámku...',
      locked: 'Kroužkový zámek je zamčený',
      watchTutorial: 'Přehrát návod',
    },
    doorIsLock: {
      title: 'Dveře jsou zamčené.',
      doorOpen: 'Zamkněte dveře.',
      lockDoor: 'Dveře skříňky zamknete pevným zavřením. Potvrďte, že jsou zamčené.',
      doorClosed: 'Dveře jsou zamčené.',
    },
    damageReport: {
      title:
        'Zkontrolujte, zda trup nemá praskliny či díry a zda nechybí nebo není poškozené příslušenství:',
      warningText: 'Vaše hlášení chrání toho, kdo si půjčí po vás.',
    },
    photo: {
      title: 'Pošlete fotku veškerého vybavení.',
      cameraTextHeaderBike: 'Je vidět celé zařízení ({{itemName}}) a zamčený zámek?',
      cameraTextHeaderNoke: 'Jsou vidět vaše věci ve skříňce?',
      cameraTextTopBike: 'Vyfoťte celé kolo a zamčený zámek.',
      cameraTextTopNoke: 'Před zamčením vyfoťte své věci ve skříňce.',
      cameraTextTopKayak: 'Vyfoťte celý kajak a zamčený zámek.',
      endCameraTextTopKayak: 'Je vidět veškeré vybavení a zamčené dveře? (3/3)',
      cameraConfirmationTextKayak: 'Ujistěte se, že je vidět celý trup a příslušenství.',
      cameraConfirmationTextNoke: 'Je vidět zamčený zámek?',
      cameraConfirmationTextBike: 'Je na fotce vidět celé kolo a zamčený zámek?',
      cameraConstraintText:
        'Tuto fotku uložíme jako doklad, že zařízení ({{itemName}}) bylo vráceno v dobrém stavu.',
      sheetHeaderKayak:
        'Dveře skříňky zamkněte pevným zavřením. Vyfoťte veškeré vybavení a zamčené dveře.',
      sheetDescriptionKayak:
        'Tuto fotku uložíme jako doklad, že skříňka je zamčená a kajak byl vrácen v dobrém stavu.',
      sheetHeaderBike: 'Vyfoťte celé kolo a zamčený zámek',
      sheetDescriptionBike: 'Tuto fotku uložíme jako doklad, že kolo bylo vráceno v dobrém stavu.',
      sheetHeaderScooter: 'Vyfoťte celou koloběžku a zamčený zámek',
      sheetDescriptionScooter:
        'Tuto fotku uložíme jako doklad, že koloběžka byla vrácena v dobrém stavu.',
      sheetHeaderLawngame: 'Dveře pevně zamkněte. Vyfoťte veškeré vybavení a zamčené dveře.',
      sheetDescriptionLawngame:
        'Tuto fotku uložíme jako doklad, že veškeré vybavení bylo vráceno v dobrém stavu.',
      sheetHeaderDefault: 'Vyfoťte půjčené vybavení a zamčený zámek',
      sheetDescriptionDefault:
        'Tuto fotku uložíme jako doklad, že vybavení bylo vráceno v dobrém stavu.',
      sheetHeaderKayakDamage: 'Otočte kajak dnem vzhůru a vyfoťte celý trup a příslušenství',
      sheetDescriptionKayakDamage:
        'Tuto fotku uložíme jako doklad stavu trupu. Případné poškození můžete nahlásit na další obrazovce.',
      sheetHeaderBikeDamage: 'Vyfoťte celé kolo kvůli kontrole poškození',
      sheetDescriptionBikeDamage:
        'Tuto fotku uložíme jako doklad stavu kola. Případné poškození můžete nahlásit na další obrazovce.',
      sheetHeaderScooterDamage: 'Vyfoťte celou koloběžku kvůli kontrole poškození',
      sheetDescriptionScooterDamage:
        'Tuto fotku uložíme jako doklad stavu koloběžky. Případné poškození můžete nahlásit na další obrazovce.',
      sheetHeaderLawngameDamage: 'Vyfoťte veškeré vybavení kvůli kontrole poškození',
      sheetDescriptionLawngameDamage:
        'Tuto fotku uložíme jako doklad stavu vybavení. Případné poškození můžete nahlásit na další obrazovce.',
      sheetHeaderDefaultDamage: 'Vyfoťte půjčené vybavení kvůli kontrole poškození',
      sheetDescriptionDefaultDamage:
        'Tuto fotku uložíme jako doklad stavu vybavení. Případné poškození můžete nahlásit na další obrazovce.',
    },
    voucher: {
      applied: 'Voucher {{code}} uplatněn',
      title: 'Přidat voucher',
    },
    buttons: {
      openDoor: 'Otevřít dveře',
      ringLockIsLocked: 'Zámek je zamčený',
      doorIsLocked: 'Dveře jsou zamčené',
      allItemsReturned: 'Vše je vráceno',
      openLocker: 'Otevřít skříňku',
    },
  },
  toast: {
    error: {
      ending: 'Výpůjčku se nepodařilo ukončit',
      applyingVoucher: 'Voucher se nepodařilo uplatnit',
      unlocking: 'Zařízení se nepodařilo odemknout',
      uploadingPhoto: 'Fotku se nepodařilo nahrát',
    },
    success: {
      voucherApplied: 'Voucher uplatněn',
      voucherAppliedDesc: 'Váš voucher byl úspěšně uplatněn',
      unlocked: 'Zařízení je odemčené',
      rentalEnded: 'Výpůjčka ukončena',
    },
  },
  errors: {
    bluetoothPermissionDenied: 'Přístup k Bluetooth byl odepřen',
    unableToCommunicate:
      'Nepodařilo se navázat spojení ({{hardwareProduct}}). Přistupte blíž a zkuste to znovu.',
    userDidNotCloseLock: 'Zámek zřejmě není správně zavřený. Zkuste to prosím znovu.',
  },
};
