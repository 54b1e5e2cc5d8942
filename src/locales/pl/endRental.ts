/*
 * Provides the Polish text for returning rented equipment, from confirming the return place,
 * through locking and photographing the item, to the closing summary. Each entry under steps
 * covers one task and usually pairs a prompt with the message shown once it is done, with optional
 * help text or a tutorial label. The variants exist because kayaks, bikes, scooters and lawn games
 * are secured and photographed differently. The order of the entries sets no sequence; which steps
 * appear, and when, is decided by the code that reads them. The toast texts repeat those under
 * rental.toast in the Polish components, so both copies need the same edits.
 */
import type { Translation } from '../schema';

/**
 * The photo sheets come as header and description pairs for Kayak, Bike, Scooter, Lawngame and
 * Default, each with a Damage twin. The plain descriptions call the picture proof of a return in
 * good condition, while the Damage ones speak only of its condition and say damage can be reported
 * on the next screen, so the two sets are not interchangeable. Polish gender matters as well:
 * relockPadlock says 'Zamknięta' to agree with 'kłódka', relockSwing 'Zamknięty' to agree with
 * 'zamek'. itemName and hardwareProduct stand in brackets, so a name in its base form fits without
 * being declined. The '3/3' is fixed text, not a placeholder.
 */
export const endRental: Translation['endRental'] = {
  completeReturnProcess: 'Prosimy o dokończenie zwrotu',
  notChargedMessage: 'Nie zostaniesz obciążony żadną opłatą. Dziękujemy i przepraszamy za kłopot.',
  checkLocation: 'Sprawdź lokalizację',
  confirmLocation: 'Potwierdź miejsce zwrotu.',
  returnStation: 'Stacja zwrotu',
  atLocation: 'Jestem w miejscu zwrotu',
  thankYou: 'Dziękujemy!',
  rentalEnded: 'Wypożyczenie zakończone pomyślnie',
  rentalSummary: 'Podsumowanie wypożyczenia',
  activity: 'Aktywność',
  duration: 'Czas trwania',
  total: 'Razem',
  rateAndFinish: 'Oceń i zakończ',
  error: 'Błąd',
  cameraHeader: {
    showsItemsAndDoor: 'Czy widać wszystkie rzeczy i zamknięte drzwi? 3/3',
  },
  steps: {
    returned: {
      title: 'Sprawdź, co zwracasz:',
      placeAllItems: 'Włóż wszystkie rzeczy do szafki.',
      allReturned: 'Wszystkie rzeczy są zwrócone.',
      allReturnedV2: 'Wszystkie rzeczy są w szafce.',
    },
    returnedBikeRoom: {
      title: 'Czy wyjąłeś wszystkie rzeczy?',
      allReturned: 'Wszystkie rzeczy są wyjęte.',
    },
    lockPadlock: {
      title: 'Zamknij kłódkę',
      locked: 'Kłódka jest zamknięta',
    },
    lockSwingLock: {
      title: 'Zamknij zamek',
      locked: 'Zamek jest zamknięty',
    },
    relockPadlock: {
      title: 'Zamknięta ponownie przed odejściem.',
      locked: 'Kłódka jest znów zamknięta',
    },
    relockSwing: {
      title: 'Zamknięty ponownie przed odejściem.',
      locked: 'Zamek jest znów zamknięty',
    },
    unlockPadlock: {
      title: 'Odblokowywanie',
      unlocked: 'Odblokowano',
    },
    location: {
      title: 'Sprawdzanie lokalizacji',
      confirmed: 'Lokalizacja potwierdzona',
    },
    ringLock: {
      title: 'Zamknij zamek pierścieniowy',
      connectingLock: 'Łączenie z zamkiem...',
      locked: 'Zamek pierścieniowy jest zamknięty',
      text: 'Wciśnij pierścień zamka w dół, aby zabezpieczyć rower. Zanim przejdziesz dalej, upewnij się, że zamek w pełni się zatrzasnął.',
      watchTutorial: 'Obejrzyj instrukcję',
    },
    connection: {
      title: 'Łączenie z zamkiem',
      locked: 'Połączono z zamkiem',
    },
    padLock: {
      title: 'Szukanie kłódki.',
      locked: 'Kłódka potwierdzona.',
      text: 'Przytrzymaj przycisk na kłódce, aż zaświeci się zielone światło.',
    },
    swingLock: {
      title: 'Szukanie zamka.',
      text: 'Obróć uchwyt w lewo, a potem pociągnij.',
      locked: 'Zamek potwierdzony.',
    },
    tHandle: {
      title: 'Szukanie zamka.',
      locked: 'Zamek potwierdzony.',
      text: 'Obróć zamek w lewo, aby otworzyć szafkę.',
    },
    tHandleLock: {
      title: 'Zamknij zamek',
      locked: 'Zamek jest zamknięty',
    },
    cableLock: {
      title: 'Włóż zamek linkowy',
      locked: 'Zamek linkowy jest zamknięty',
      text: 'Włóż bolec stojaka, aż się zablokuje, a potem pociągnij, aby sprawdzić, czy dobrze trzyma.',
      accessibilityButtonCableLock: 'Zamek linkowy jest zamknięty',
      watchTutorial: 'Obejrzyj instrukcję',
    },
    rackLock: {
      title: 'Owiń linkę wokół stojaka i zamknij zamek.',
      text: 'Włóż bolec z koszyka w przedni widelec, aż się zablokuje, a potem pociągnij, aby sprawdzić, czy dobrze trzyma.',
      locked: 'Zamek stojaka jest zamknięty',
      watchTutorial: 'Obejrzyj instrukcję',
    },
    dockBike: {
      title: 'Wepnij rower w stojak, aby go zablokować.',
      locked: 'Rower jest wpięty i zablokowany.',
      text: 'Upewnij się, że rower jest dobrze wpięty, a potem pociągnij go, aby sprawdzić, czy się zablokował.',
    },
    onBikeLock: {
      title: 'Zablokuj rower',
      locked: 'Rower jest zablokowany',
      watchTutorial: 'Obejrzyj instrukcję',
      text: 'Zamknij zamek na rowerze, a potem pociągnij, aby sprawdzić, czy dobrze trzyma.',
    },
    ringLockOmniNoCable: {
      title: 'Zamknij zamek pierścieniowy',
      text: 'Przesuń zamek pierścieniowy między szprychami do samego końca; usłyszysz jeden sygnał. Po chwili usłyszysz jeszcze dwa, które potwierdzą, że jest zamknięty.',
      connectingLock: 'Łączenie z zamkiem...',
      locked: 'Zamek pierścieniowy jest zamknięty',
      watchTutorial: 'Obejrzyj instrukcję',
    },
    doorIsLock: {
      title: 'Drzwi są zamknięte.',
      doorOpen: 'Zamknij drzwi.',
      lockDoor: 'Mocno domknij drzwi szafki. Potwierdź, że są zamknięte.',
      doorClosed: 'Drzwi są zamknięte.',
    },
    damageReport: {
      title:
        'Sprawdź, czy kadłub nie ma pęknięć, dziur ani brakujących lub uszkodzonych akcesoriów:',
      warningText: 'Twoje zgłoszenie chroni następną osobę.',
    },
    photo: {
      title: 'Prześlij zdjęcie wszystkich rzeczy.',
      cameraTextHeaderBike: 'Czy widać całość ({{itemName}}) i zamknięty zamek?',
      cameraTextHeaderNoke: 'Czy widać twoje rzeczy w szafce?',
      cameraTextTopBike: 'Zrób zdjęcie całego roweru i zamkniętego zamka.',
      cameraTextTopNoke: 'Zrób zdjęcie rzeczy w szafce, zanim ją zamkniesz.',
      cameraTextTopKayak: 'Zrób zdjęcie całego kajaka i zamkniętego zamka.',
      endCameraTextTopKayak: 'Czy widać wszystkie rzeczy i zamknięte drzwi? (3/3)',
      cameraConfirmationTextKayak: 'Upewnij się, że widać cały kadłub i akcesoria.',
      cameraConfirmationTextNoke: 'Czy widać zamknięty zamek?',
      cameraConfirmationTextBike: 'Czy na zdjęciu widać cały rower i zamknięty zamek?',
      cameraConstraintText:
        'To zdjęcie zachowamy jako dowód zwrotu w dobrym stanie ({{itemName}}).',
      sheetHeaderKayak:
        'Mocno domknij drzwi szafki. Zrób zdjęcie wszystkich rzeczy i zamkniętych drzwi.',
      sheetDescriptionKayak:
        'To zdjęcie zachowamy jako dowód, że szafka jest zamknięta, a kajak zwrócony w dobrym stanie.',
      sheetHeaderBike: 'Zrób zdjęcie całego roweru i zamkniętego zamka',
      sheetDescriptionBike:
        'To zdjęcie zachowamy jako dowód, że rower został zwrócony w dobrym stanie.',
      sheetHeaderScooter: 'Zrób zdjęcie całej hulajnogi i zamkniętego zamka',
      sheetDescriptionScooter:
        'To zdjęcie zachowamy jako dowód, że hulajnoga została zwrócona w dobrym stanie.',
      sheetHeaderLawngame:
        'Mocno domknij drzwi. Zrób zdjęcie wszystkich rzeczy i zamkniętych drzwi.',
      sheetDescriptionLawngame:
        'To zdjęcie zachowamy jako dowód, że wszystkie rzeczy zostały zwrócone w dobrym stanie.',
      sheetHeaderDefault: 'Zrób zdjęcie wypożyczonego sprzętu i zamkniętego zamka',
      sheetDescriptionDefault:
        'To zdjęcie zachowamy jako dowód, że sprzęt został zwrócony w dobrym stanie.',
      sheetHeaderKayakDamage: 'Odwróć kajak i zrób zdjęcie całego kadłuba i akcesoriów',
      sheetDescriptionKayakDamage:
        'To zdjęcie zachowamy jako dowód stanu kadłuba. Uszkodzenia możesz zgłosić na następnym ekranie.',
      sheetHeaderBikeDamage: 'Zrób zdjęcie całego roweru, aby sprawdzić uszkodzenia',
      sheetDescriptionBikeDamage:
        'To zdjęcie zachowamy jako dowód stanu roweru. Uszkodzenia możesz zgłosić na następnym ekranie.',
      sheetHeaderScooterDamage: 'Zrób zdjęcie całej hulajnogi, aby sprawdzić uszkodzenia',
      sheetDescriptionScooterDamage:
        'To zdjęcie zachowamy jako dowód stanu hulajnogi. Uszkodzenia możesz zgłosić na następnym ekranie.',
      sheetHeaderLawngameDamage: 'Zrób zdjęcie wszystkich rzeczy, aby sprawdzić uszkodzenia',
      sheetDescriptionLawngameDamage:
        'To zdjęcie zachowamy jako dowód stanu rzeczy. Uszkodzenia możesz zgłosić na następnym ekranie.',
      sheetHeaderDefaultDamage: 'Zrób zdjęcie wypożyczonego sprzętu, aby sprawdzić uszkodzenia',
      sheetDescriptionDefaultDamage:
        'To zdjęcie zachowamy jako dowód stanu sprzętu. Uszkodzenia możesz zgłosić na następnym ekranie.',
    },
    voucher: {
      applied: 'Kod {{code}} dodany',
      title: 'Dodaj kupon',
    },
    buttons: {
      openDoor: 'Otwórz drzwi',
      ringLockIsLocked: 'Zamek jest zamknięty',
      doorIsLocked: 'Drzwi są zamknięte',
      allItemsReturned: 'Wszystko zwrócone',
      openLocker: 'Otwórz szafkę',
    },
  },
  toast: {
    error: {
      ending: 'Błąd podczas kończenia wypożyczenia',
      applyingVoucher: 'Błąd podczas dodawania kuponu',
      unlocking: 'Nie udało się odblokować sprzętu',
      uploadingPhoto: 'Błąd podczas wysyłania zdjęcia',
    },
    success: {
      voucherApplied: 'Kupon dodany',
      voucherAppliedDesc: 'Kupon został dodany pomyślnie',
      unlocked: 'Sprzęt odblokowany',
      rentalEnded: 'Wypożyczenie zakończone',
    },
  },
  errors: {
    bluetoothPermissionDenied: 'Odmówiono dostępu do Bluetooth',
    unableToCommunicate:
      'Brak połączenia ({{hardwareProduct}}). Podejdź bliżej i spróbuj ponownie.',
    userDidNotCloseLock: 'Wygląda na to, że nie domknąłeś zamka. Spróbuj ponownie.',
  },
};
