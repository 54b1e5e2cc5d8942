/*
 * Provides the Romanian wording for returning a rental: confirming the place, putting items back,
 * closing whichever lock applies, photographing the result and showing the summary. Most of the
 * text sits under steps, where an entry usually pairs a title for the pending action with a second
 * text for the finished state, and sometimes adds instructions or a tutorial link label. Toast and
 * error texts sit beside the steps for outcomes that are not tied to one of them. The order of
 * entries carries no meaning for lookups by key, so the sequence of a return is not defined by
 * this data.
 */
import type { Translation } from '../schema';

/**
 * The finished-state key varies by step: locked for many locks, but unlocked for unlockPadlock,
 * confirmed for location and allReturned for returned items. relockPadlock and relockSwing differ
 * in grammatical gender ('Închis', 'Închisă'), so they cannot share one string. ringLock and
 * ringLockOmniNoCable differ only in text, the latter describing one beep and then two. In photo,
 * each sheetHeader has a matching sheetDescription per item kind, plus a Damage pair whose
 * description promises damage reporting on the next screen; moving that screen makes the text
 * untrue. The '3/3' counters are literal. The toast texts repeat those under rental.toast in the
 * Romanian components and should change with them.
 */
export const endRental: Translation['endRental'] = {
  completeReturnProcess: 'Vă rugăm să finalizați returnarea',
  notChargedMessage: 'Nu veți fi taxat. Vă mulțumim și ne cerem scuze pentru neplăcere.',
  checkLocation: 'Verificați locația',
  confirmLocation: 'Vă rugăm să confirmați locul de returnare.',
  returnStation: 'Stația de returnare',
  atLocation: 'Sunt la locul de returnare',
  thankYou: 'Vă mulțumim!',
  rentalEnded: 'Închirierea s-a încheiat cu succes',
  rentalSummary: 'Rezumatul închirierii',
  activity: 'Activitate',
  duration: 'Durată',
  total: 'Suma totală',
  rateAndFinish: 'Evaluați și finalizați',
  error: 'Eroare',
  cameraHeader: {
    showsItemsAndDoor: 'Se văd toate obiectele și ușa încuiată? 3/3',
  },
  steps: {
    returned: {
      title: 'Verificați ce ați returnat:',
      placeAllItems: 'Puneți toate obiectele în dulap.',
      allReturned: 'Toate obiectele sunt returnate.',
      allReturnedV2: 'Toate obiectele sunt în dulap.',
    },
    returnedBikeRoom: {
      title: 'Ați scos toate obiectele?',
      allReturned: 'Toate obiectele sunt scoase.',
    },
    lockPadlock: {
      title: 'Închideți lacătul',
      locked: 'Lacătul este închis',
    },
    lockSwingLock: {
      title: 'Închideți încuietoarea',
      locked: 'Încuietoarea este închisă',
    },
    relockPadlock: {
      title: 'Închis din nou înainte de plecare.',
      locked: 'Lacătul este închis din nou',
    },
    relockSwing: {
      title: 'Închisă din nou înainte de plecare.',
      locked: 'Încuietoarea este închisă din nou',
    },
    unlockPadlock: {
      title: 'Se deblochează',
      unlocked: 'Deblocat',
    },
    location: {
      title: 'Se verifică locația dvs.',
      confirmed: 'Locația este confirmată',
    },
    ringLock: {
      title: 'Închideți încuietoarea inelară',
      connectingLock: 'Se conectează la încuietoare...',
      locked: 'Încuietoarea inelară este închisă',
      text: 'Împingeți în jos inelul încuietorii pentru a asigura bicicleta și verificați că s-a închis complet înainte de a continua.',
      watchTutorial: 'Vedeți tutorialul',
    },
    connection: {
      title: 'Se conectează la încuietoare',
      locked: 'Conectat la încuietoare',
    },
    padLock: {
      title: 'Se caută lacătul.',
      locked: 'Lacătul este confirmat.',
      text: 'Țineți apăsat butonul de pe lacăt până când lumina devine verde.',
    },
    swingLock: {
      title: 'Se caută încuietoarea.',
      text: 'Rotiți mânerul în sens invers acelor de ceasornic, apoi trageți.',
      locked: 'Încuietoarea este confirmată.',
    },
    tHandle: {
      title: 'Se caută încuietoarea.',
      locked: 'Încuietoarea este confirmată.',
      text: 'Rotiți încuietoarea în sens invers acelor de ceasornic pentru a deschide dulapul.',
    },
    tHandleLock: {
      title: 'Închideți încuietoarea',
      locked: 'Încuietoarea este închisă',
    },
    cableLock: {
      title: 'Introduceți încuietoarea cu cablu',
      locked: 'Încuietoarea cu cablu este închisă',
      text: 'Introduceți știftul din suportul stației până se blochează, apoi trageți pentru a verifica dacă este fixat.',
      accessibilityButtonCableLock: 'Încuietoarea cu cablu este închisă',
      watchTutorial: 'Vedeți tutorialul',
    },
    rackLock: {
      title: 'Treceți cablul în jurul suportului și încuiați.',
      text: 'Introduceți știftul din coș în furca din față până se blochează, apoi trageți pentru a verifica dacă este fixat.',
      locked: 'Încuietoarea suportului este închisă',
      watchTutorial: 'Vedeți tutorialul',
    },
    dockBike: {
      title: 'Fixați bicicleta în suport pentru a o încuia.',
      locked: 'Bicicleta este fixată și încuiată.',
      text: 'Verificați că bicicleta este bine fixată, apoi trageți de ea pentru a vă asigura că s-a încuiat.',
    },
    onBikeLock: {
      title: 'Încuiați bicicleta',
      locked: 'Bicicleta este încuiată',
      watchTutorial: 'Vedeți tutorialul',
      text: 'Închideți încuietoarea de pe bicicletă, apoi trageți pentru a verifica dacă este fixată.',
    },
    ringLockOmniNoCable: {
      title: 'Închideți încuietoarea inelară',
      text: 'Împingeți încuietoarea inelară printre spițe până la capăt; va emite un semnal sonor. După câteva momente va mai emite două, pentru a confirma că este închisă.',
      connectingLock: 'Se conectează la încuietoare...',
      locked: 'Încuietoarea inelară este închisă',
      watchTutorial: 'Vedeți tutorialul',
    },
    doorIsLock: {
      title: 'Ușa este încuiată.',
      doorOpen: 'Încuiați ușa.',
      lockDoor: 'Închideți bine ușa dulapului. Confirmați că este încuiată.',
      doorClosed: 'Ușa este încuiată.',
    },
    damageReport: {
      title: 'Verificați dacă are coca fisuri, găuri sau accesorii lipsă ori deteriorate:',
      warningText: 'Raportul dvs. îl protejează pe următorul client.',
    },
    photo: {
      title: 'Trimiteți o fotografie cu toate obiectele.',
      cameraTextHeaderBike: 'Se văd întregul {{itemName}} și încuietoarea închisă?',
      cameraTextHeaderNoke: 'Se văd obiectele dvs. în dulap?',
      cameraTextTopBike: 'Fotografiați toată bicicleta și încuietoarea închisă.',
      cameraTextTopNoke: 'Fotografiați obiectele dvs. în dulap înainte de a-l încuia.',
      cameraTextTopKayak: 'Fotografiați tot caiacul și încuietoarea închisă.',
      endCameraTextTopKayak: 'Se văd toate obiectele și ușa încuiată? (3/3)',
      cameraConfirmationTextKayak: 'Asigurați-vă că se văd toată coca și accesoriile.',
      cameraConfirmationTextNoke: 'Se vede încuietoarea închisă?',
      cameraConfirmationTextBike: 'Se văd în fotografie toată bicicleta și încuietoarea închisă?',
      cameraConstraintText:
        'Fotografia va fi păstrată ca dovadă a returnării în stare bună: {{itemName}}.',
      sheetHeaderKayak:
        'Închideți bine ușa dulapului. Fotografiați toate obiectele și ușa încuiată.',
      sheetDescriptionKayak:
        'Fotografia va fi păstrată ca dovadă că dulapul este încuiat și caiacul a fost returnat în stare bună.',
      sheetHeaderBike: 'Fotografiați toată bicicleta și încuietoarea închisă',
      sheetDescriptionBike:
        'Fotografia va fi păstrată ca dovadă că bicicleta a fost returnată în stare bună.',
      sheetHeaderScooter: 'Fotografiați toată trotineta și încuietoarea închisă',
      sheetDescriptionScooter:
        'Fotografia va fi păstrată ca dovadă că trotineta a fost returnată în stare bună.',
      sheetHeaderLawngame: 'Închideți bine ușa. Fotografiați toate obiectele și ușa încuiată.',
      sheetDescriptionLawngame:
        'Fotografia va fi păstrată ca dovadă că toate obiectele au fost returnate în stare bună.',
      sheetHeaderDefault: 'Fotografiați obiectul închiriat și încuietoarea închisă',
      sheetDescriptionDefault:
        'Fotografia va fi păstrată ca dovadă că obiectul a fost returnat în stare bună.',
      sheetHeaderKayakDamage:
        'Întoarceți caiacul cu fundul în sus și fotografiați toată coca și accesoriile',
      sheetDescriptionKayakDamage:
        'Fotografia va fi păstrată ca dovadă a stării cocii. Puteți raporta daune pe ecranul următor.',
      sheetHeaderBikeDamage: 'Fotografiați toată bicicleta pentru verificarea daunelor',
      sheetDescriptionBikeDamage:
        'Fotografia va fi păstrată ca dovadă a stării bicicletei. Puteți raporta daune pe ecranul următor.',
      sheetHeaderScooterDamage: 'Fotografiați toată trotineta pentru verificarea daunelor',
      sheetDescriptionScooterDamage:
        'Fotografia va fi păstrată ca dovadă a stării trotinetei. Puteți raporta daune pe ecranul următor.',
      sheetHeaderLawngameDamage: 'Fotografiați toate obiectele pentru verificarea daunelor',
      sheetDescriptionLawngameDamage:
        'Fotografia va fi păstrată ca dovadă a stării obiectelor. Puteți raporta daune pe ecranul următor.',
      sheetHeaderDefaultDamage: 'Fotografiați obiectul închiriat pentru verificarea daunelor',
      sheetDescriptionDefaultDamage:
        'Fotografia va fi păstrată ca dovadă a stării obiectului. Puteți raporta daune pe ecranul următor.',
    },
    voucher: {
      applied: '{{code}} a fost aplicat',
      title: 'Adăugați voucher',
    },
    buttons: {
      openDoor: 'Deschideți ușa',
      ringLockIsLocked: 'Încuietoarea inelară este închisă',
      doorIsLocked: 'Ușa este încuiată',
      allItemsReturned: 'Totul este returnat',
      openLocker: 'Deschideți dulapul',
    },
  },
  toast: {
    error: {
      ending: 'Eroare la încheierea închirierii',
      applyingVoucher: 'Eroare la aplicarea voucherului',
      unlocking: 'Dispozitivul nu a putut fi deblocat',
      uploadingPhoto: 'Eroare la încărcarea fotografiei',
    },
    success: {
      voucherApplied: 'Voucher aplicat',
      voucherAppliedDesc: 'Voucherul dvs. a fost aplicat cu succes',
      unlocked: 'Dispozitiv deblocat',
      rentalEnded: 'Închirierea s-a încheiat',
    },
  },
  errors: {
    bluetoothPermissionDenied: 'Permisiunea Bluetooth a fost refuzată',
    unableToCommunicate:
      'Nu se poate comunica cu {{hardwareProduct}}. Apropiați-vă și încercați din nou.',
    userDidNotCloseLock:
      'Se pare că încuietoarea nu este bine închisă. Vă rugăm să încercați din nou.',
  },
};
