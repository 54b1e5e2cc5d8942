/*
 * Holds the Polish wording for reusable interface pieces: permission prompts, navigation, buttons,
 * the scanner, receipts, damage reports, update prompts, the map and hardware messages. Nothing is
 * computed here; a component looks up a key and the values for its placeholders are put in at
 * display time. Several phrases occur under more than one branch, for example the open-settings
 * label and the rate-and-finish label, and each copy is independent, so a change of wording has to
 * be made in every branch that carries it.
 */
import type { Translation } from '../schema';

/**
 * Some values depend on others. confirmSubscribeAndRent quotes the button text from
 * rental.start.rentandsuscribe, so the two must change together, and the quoted words in the
 * permission steps name entries the user has to find in the phone's settings. memberPerks and
 * freeHours end in a space so that text can follow directly: with hours 2 they join as 'dzięki
 * korzyściom z członkostwa: 2 godz. ZA DARMO. '. The short form 'godz.' fits any number, whereas
 * the full Polish noun changes between 2 and 5. distanceTraveled already contains 'km', so its
 * value must be a bare number in kilometres. Odd key spellings such as MembershipDiscount are part
 * of the lookup path.
 */
export const components: Translation['components'] = {
  permissions: {
    location: {
      title: 'Potrzebny dostęp do lokalizacji',
      description:
        'Aby kontynuować wypożyczenie, zezwól Velkaro VEXO na dostęp do lokalizacji w ustawieniach urządzenia.',
      openSettings: 'Otwórz Ustawienia',
      androidStep1: "Stuknij 'Uprawnienia' w ustawieniach aplikacji",
      androidStep2: "Wybierz 'Lokalizacja'",
      androidStep3: "Wybierz 'Zezwalaj zawsze'",
      deniedTitle: 'Odmówiono dostępu do lokalizacji',
      deniedDescription:
        'Aby kontynuować wypożyczenie ({{device}}), zezwól na dostęp do lokalizacji w ustawieniach.',
      blockedTitle: 'Dostęp do lokalizacji zablokowany',
      blockedDescription:
        'Dostęp do lokalizacji jest zablokowany. Zezwól na niego w ustawieniach urządzenia, aby kontynuować.',
      limitedTitle: 'Ograniczony dostęp do lokalizacji',
      limitedDescription:
        "Potrzebujemy dostępu do lokalizacji przez całe wypożyczenie. Wybierz 'Zawsze'.",
      allow: 'Zezwól',
      tryAgain: 'Spróbuj ponownie',
      updateSettings: 'Zmień ustawienia',
      continueWithLimited: 'Kontynuuj z ograniczonym dostępem',
      iosStep1: 'Otwórz aplikację Ustawienia',
      iosStep2: "Wybierz 'Velkaro VEXO'",
      iosStep3: "Wybierz 'Położenie', a potem 'Zawsze'",
      androidBackgroundInstructions:
        "Aby zapisywać trasę, gdy aplikacja działa w tle, wybierz 'Zezwalaj zawsze'.",
    },
  },
  rentalCard: {
    endRental: 'Zakończ',
  },
  bottomNav: {
    scan: 'Skanuj',
    home: 'Główna',
    map: 'Mapa',
    account: 'Konto',
  },
  auth: {
    signIn: {
      insertPhone: 'Wpisz numer telefonu',
      smsCodeSent: 'Wpisz kod SMS, który wysłaliśmy na Twój telefon',
      smsCodeReSendIn: 'Wyślij ponownie kod SMS za',
      smsCodeReSend: 'Wyślij ponownie kod SMS',
      email: 'E-mail',
      password: 'Hasło',
      confirmPassword: 'Potwierdź hasło',
      signUp: 'Zarejestruj się',
      alreadyHaveAccount: 'Masz już konto?',
      login: 'Zaloguj się',
    },
  },
  button: {
    cancel: 'Anuluj',
    continueSMS: 'Kontynuuj przez SMS',
    goBack: 'Wróć',
    rateAndFinish: 'Oceń i zakończ',
    purchase: 'Kup',
    learnMore: 'Dowiedz się więcej',
    buyNow: 'Kup teraz',
    continue: 'Kontynuuj',
    continueApple: 'Kontynuuj z Apple',
    continueGoogle: 'Kontynuuj z Google',
  },
  bottomHeader: {
    back: 'Wstecz',
    close: 'Zamknij',
  },
  cameraScanner: {
    lastRentalNotCharged: 'Za ostatnie wypożyczenie nie pobrano opłaty',
    closed: 'Zamknięte',
    systemInHibernation: 'System jest obecnie w trybie hibernacji.',
    requestingPermission: 'Prośba o dostęp do aparatu...',
    processingCode: 'Przetwarzanie kodu...',
    cameraAccessRequired: 'Potrzebny dostęp do aparatu',
    cameraAccessDescription:
      'Aplikacja potrzebuje dostępu do aparatu, aby można było zrobić zdjęcie lub nagrać film.',
    cameraAccessDisabled:
      'Dostęp do aparatu jest wyłączony. Włącz go w Ustawieniach, aby kontynuować.',
    openSettings: 'Otwórz Ustawienia',
    allowCameraAccess: 'Zezwól na dostęp do aparatu',
    scanNewKayak: 'Zeskanuj inny kajak',
  },
  rentalDetailsLayout: {
    endingRental: 'Koniec wypożyczenia',
    retry: 'Ponów',
    cancel: 'Anuluj',
    noDamage: 'Brak szkód',
    reportDamage: 'Zgłoś szkodę',
    continue: 'Kontynuuj',
  },
  rental: {
    start: {
      rentandsuscribe: 'Wypożycz i subskrybuj',
      rent: 'Wypożycz',
    },
    card: {
      active: 'Aktywne',
      completed: 'Zakończone',
      duration: 'Czas trwania:',
      startTime: 'Początek:',
      endTime: 'Koniec:',
    },
    rating: {
      success: 'Ocena zaktualizowana',
      error: 'Nie udało się zaktualizować oceny',
      rateAndFinish: 'Oceń i zakończ',
    },
    receipt: {
      thankYou: 'Dziękujemy!',
      activity: 'Aktywność:',
      duration: 'Czas trwania:',
      usageSubtotal: 'Suma za użytkowanie:',
      tax: 'Podatek:',
      voucher: 'Kupon:',
      rate: 'Stawka:',
      MembershipDiscount: 'Członkostwo:',
      totalAmount: 'Łączna kwota:',
      startDate: 'Data rozpoczęcia:',
      endDate: 'Data zakończenia:',
      membershipPromo: {
        couldSave: 'Mogłeś zaoszczędzić {{amount}} zł',
        memberPerks: 'dzięki korzyściom z członkostwa: ',
        freeHours: '{{hours}} godz. ZA DARMO. ',
        learnMore: 'Dowiedz się więcej',
        bonusCredit: 'Bonus: przepustka dla gościa',
        lastChance: 'Ostatnia szansa na {{amount}} zł ZNIŻKI na to wypożyczenie',
        applyTowards: 'Zalicz koszt tego wypożyczenia na poczet rocznego członkostwa',
        purchaseConfirmed: 'Członkostwo kupione. Zaoszczędziłeś {{amount}} zł!',
        buyNow: 'Kup teraz członkostwo za {{discountedPrice}} zł zamiast {{price}} zł rocznie',
      },
    },
    toast: {
      error: {
        unlocking: 'Nie udało się odblokować sprzętu',
        applyingVoucher: 'Błąd podczas dodawania kuponu',
        ending: 'Błąd podczas kończenia wypożyczenia',
        uploadingPhoto: 'Błąd podczas wysyłania zdjęcia',
      },
      success: {
        unlocked: 'Sprzęt odblokowany',
        voucherApplied: 'Kupon dodany',
        voucherAppliedDesc: 'Kupon został dodany pomyślnie',
        rentalEnded: 'Wypożyczenie zakończone',
      },
    },
  },
  membershipInfo: {
    loadingMemberships: 'Wczytywanie członkostw...',
    membership: 'CZŁONKOSTWO:',
    or: 'LUB',
  },
  membershipInfoDisplay: {
    free2HoursGuestPass: '2 godz. za darmo + przepustka dla gościa',
  },
  receiptHeader: {
    thankYouIconLabel: 'Dziękujemy',
  },
  voucher: {
    enterVoucherCode: 'Wpisz tutaj kod kuponu lub kod podarunkowy',
    apply: 'Zastosuj',
  },
  damageReport: {
    toast: {
      endRental: {
        title: 'Dziękujemy za troskę o następną osobę',
        message: 'Dzięki zgłoszeniu skierujemy ten kajak do naprawy.',
      },
      startRental: {
        title: 'Przepraszamy za uszkodzony kajak',
        message: 'Dziękujemy za zgłoszenie i troskę o następną osobę.',
      },
    },
    camera: {
      confirmButton: 'Potwierdź',
      retakeButton: 'Powtórz',
      notePlaceholder: 'Opisz uszkodzenie...',
      instructionText: 'Odwróć kajak i zrób zdjęcie całego kadłuba.',
      confirmationText: 'Czy na zdjęciu widać cały kadłub?',
      headerText: 'Sprawdź kadłub',
    },
  },
  updatePrompt: {
    forceUpdate: {
      title: 'Wymagana aktualizacja',
      description:
        'Aby dalej korzystać z Velkaro VEXO, zainstaluj najnowszą wersję i ciesz się nowymi funkcjami i ulepszeniami.',
    },
    recommendedUpdate: {
      title: 'Dostępna aktualizacja',
      description:
        'Zaktualizuj teraz, aby mieć najnowsze funkcje i ulepszenia. Czy chcesz kontynuować?',
    },
    buttons: {
      updateNow: 'Zaktualizuj teraz',
      notNow: 'Nie teraz',
    },
  },
  rentalPhotoCapture: {
    requestingPermission: 'Prośba o dostęp do aparatu...',
    permissionRequired: 'Aby zrobić zdjęcie, potrzebny jest dostęp do aparatu.',
    grantPermission: 'Udziel zgody',
    frameInstruction: 'Umieść w kadrze cały kajak i zamknięty zamek.',
    proofText: 'To zdjęcie zachowamy jako dowód stanu sprzętu.',
    headerText: 'Zrób zdjęcie',
    buttons: {
      confirm: 'Potwierdź',
      retake: 'Powtórz',
    },
  },
  topHardwareMap: {
    currentLocation: 'Bieżąca lokalizacja',
    hardwareNumber: 'Sprzęt nr {{number}}',
    routeStart: '{{name}} Start',
    routeEnd: '{{name}} Koniec',
    routeInfoTitle: 'Informacje o trasie',
    distanceTraveled: 'Przebyta odległość: {{distance}} km',
    defaultRouteName: 'Trasa {{number}}',
  },
  hardware: {
    bluetoothRequired: 'Potrzebny dostęp do Bluetooth',
    bluetoothRequiredMessage:
      'To wypożyczenie wymaga Bluetooth do odblokowania sprzętu. Włącz uprawnienia Bluetooth w ustawieniach urządzenia, aby kontynuować.',
    goToSettings: 'Przejdź do Ustawień',
    invalidPaymentMethod: 'Nieprawidłowa metoda płatności',
    selectValidPaymentMethod: 'Wybierz prawidłową metodę płatności.',
    useDifferentCard: 'Użyj innej karty',
    selectPaymentMethod: 'Wybierz metodę płatności',
    currentlyInUse: 'Obecnie w użyciu',
    membershipSelected: 'Wybrano członkostwo.',
    confirmSubscribeAndRent: 'Potwierdź przyciskiem Wypożycz i subskrybuj.',
    failedToStartTracking:
      'Nie udało się rozpocząć śledzenia lokalizacji. Upewnij się, że usługi lokalizacji są włączone, i spróbuj ponownie.',
  },
};
