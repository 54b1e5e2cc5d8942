/*
 * Holds the Latvian text for finishing a rental: confirming the return place, working through
 * locks and doors, taking photos, applying a voucher and showing the summary or an error. Steps
 * are grouped by the kind of lock or check, and a typical step pairs a title for the task with a
 * second label for its completed state, sometimes adding an instruction and a tutorial link label.
 * The object is constant data and imposes no order of its own; which steps appear, and when, is
 * decided by whoever reads it. The eight toast texts repeat those under rental.toast in the
 * Latvian components, so rewording one set leaves the other unchanged.
 */
import type { Translation } from '../schema';

/**
 * Similar step keys are not interchangeable: lockPadlock asks the user to lock, padLock says a
 * lock is being searched for, and relockPadlock concerns locking again before leaving. In photo,
 * the plain sheet texts describe proof of return in good condition, while those ending in Damage
 * describe proof of condition and promise damage reporting on the next screen, so that screen has
 * to follow. The {{itemName}} sentences are built around a masculine nominative noun: "velosipēds"
 * gives "Vai redzams viss velosipēds un aizslēgta slēdzene?". The "3/3" in two camera texts is
 * literal and does not track progress. ringLockOmniNoCable describes one beep, then two more once
 * locked.
 */
export const endRental: Translation['endRental'] = {
  completeReturnProcess: 'Lūdzu, pabeidziet atgriešanu',
  notChargedMessage:
    'No jums netiks iekasēta maksa. Paldies, un atvainojamies par sagādātajām neērtībām.',
  checkLocation: 'Pārbaudīt atrašanās vietu',
  confirmLocation: 'Lūdzu, apstipriniet atgriešanas vietu.',
  returnStation: 'Atgriešanas stacija',
  atLocation: 'Esmu atgriešanas vietā',
  thankYou: 'Paldies!',
  rentalEnded: 'Noma ir veiksmīgi pabeigta',
  rentalSummary: 'Nomas kopsavilkums',
  activity: 'Aktivitāte',
  duration: 'Ilgums',
  total: 'Kopā',
  rateAndFinish: 'Novērtēt un pabeigt',
  error: 'Kļūda',
  cameraHeader: {
    showsItemsAndDoor: 'Vai redzamas visas lietas un aizslēgtas durvis? 3/3',
  },
  steps: {
    returned: {
      title: 'Pārbaudiet, vai ir atgriezts:',
      placeAllItems: 'Ielieciet visas lietas skapītī.',
      allReturned: 'Visas lietas ir atgrieztas.',
      allReturnedV2: 'Visas lietas ir atgrieztas skapītī.',
    },
    returnedBikeRoom: {
      title: 'Vai esat izņēmis visas lietas?',
      allReturned: 'Visas lietas ir izņemtas.',
    },
    lockPadlock: {
      title: 'Aizslēgt slēdzeni',
      locked: 'Slēdzene ir aizslēgta',
    },
    lockSwingLock: {
      title: 'Aizslēgt slēdzeni',
      locked: 'Slēdzene ir aizslēgta',
    },
    relockPadlock: {
      title: 'Aizslēgts no jauna pirms došanās prom.',
      locked: 'Piekaramā slēdzene ir atkal aizslēgta',
    },
    relockSwing: {
      title: 'Aizslēgts no jauna pirms došanās prom.',
      locked: 'Slēdzene ir atkal aizslēgta',
    },
    unlockPadlock: {
      title: 'Atslēdz',
      unlocked: 'Atslēgts',
    },
    location: {
      title: 'Pārbauda jūsu atrašanās vietu',
      confirmed: 'Atrašanās vieta apstiprināta',
    },
    ringLock: {
      title: 'Aizslēgt gredzena slēdzeni',
      connectingLock: 'Savienojas ar slēdzeni...',
      locked: 'Gredzena slēdzene ir aizslēgta',
      text: 'Lai nostiprinātu velosipēdu, nospiediet gredzenu uz leju un pirms turpināšanas pārliecinieties, ka tas ir pilnībā aizvērts.',
      watchTutorial: 'Skatīties pamācību',
    },
    connection: {
      title: 'Savienojas ar slēdzeni',
      locked: 'Savienots ar slēdzeni',
    },
    padLock: {
      title: 'Meklē slēdzeni.',
      locked: 'Piekaramā slēdzene apstiprināta.',
      text: 'Turiet nospiestu piekaramās slēdzenes pogu, līdz gaisma kļūst zaļa.',
    },
    swingLock: {
      title: 'Meklē slēdzeni.',
      text: 'Pagrieziet rokturi pretēji pulksteņrādītāja virzienam un pavelciet.',
      locked: 'Slēdzene apstiprināta.',
    },
    tHandle: {
      title: 'Meklē slēdzeni.',
      locked: 'Slēdzene apstiprināta.',
      text: 'Lai atvērtu skapīti, pagrieziet slēdzeni pretēji pulksteņrādītāja virzienam.',
    },
    tHandleLock: {
      title: 'Aizslēgt slēdzeni',
      locked: 'Slēdzene ir aizslēgta',
    },
    cableLock: {
      title: 'Ievietot troses slēdzeni',
      locked: 'Troses slēdzene ir aizslēgta',
      text: 'Ievietojiet stacijas statīva tapu, līdz tā nofiksējas, un tad pavelciet, lai pārliecinātos.',
      accessibilityButtonCableLock: 'Troses slēdzene ir aizslēgta',
      watchTutorial: 'Skatīties pamācību',
    },
    rackLock: {
      title: 'Aplieciet trosi ap statīvu un aizslēdziet.',
      text: 'Ievietojiet groza tapu priekšējā dakšā, līdz tā nofiksējas, un tad pavelciet, lai pārliecinātos.',
      locked: 'Statīva slēdzene ir aizslēgta',
      watchTutorial: 'Skatīties pamācību',
    },
    dockBike: {
      title: 'Ievietojiet velosipēdu statīvā, lai to aizslēgtu.',
      locked: 'Velosipēds ir statīvā un aizslēgts.',
      text: 'Pārliecinieties, ka tas ir pareizi ievietots un nofiksējas, un tad pavelciet velosipēdu, lai pārbaudītu.',
    },
    onBikeLock: {
      title: 'Aizslēgt velosipēdu',
      locked: 'Velosipēds ir aizslēgts',
      watchTutorial: 'Skatīties pamācību',
      text: 'Aizveriet velosipēda slēdzeni un tad pavelciet, lai pārliecinātos.',
    },
    ringLockOmniNoCable: {
      title: 'Aizslēgt gredzena slēdzeni',
      text: 'Izbīdiet gredzena slēdzeni cauri spieķiem līdz galam; tā vienreiz nopīkstēs. Pēc brīža tā nopīkstēs vēl divreiz, kad būs aizslēgta.',
      connectingLock: 'Savienojas ar slēdzeni...',
      locked: 'Gredzena slēdzene ir aizslēgta',
      watchTutorial: 'Skatīties pamācību',
    },
    doorIsLock: {
      title: 'Durvis ir aizslēgtas.',
      doorOpen: 'Aizslēdziet durvis.',
      lockDoor:
        'Aizslēdziet skapīša durvis, tās cieši aizverot. Apstipriniet, ka durvis ir aizslēgtas.',
      doorClosed: 'Durvis ir aizslēgtas.',
    },
    damageReport: {
      title:
        'Pārbaudiet, vai korpusā nav plaisu un caurumu un vai piederumi netrūkst un nav bojāti:',
      warningText: 'Jūsu ziņojums sargā nākamo nomnieku.',
    },
    photo: {
      title: 'Iesniegt visu lietu foto.',
      cameraTextHeaderBike: 'Vai redzams viss {{itemName}} un aizslēgta slēdzene?',
      cameraTextHeaderNoke: 'Vai redzamas jūsu lietas skapītī?',
      cameraTextTopBike: 'Nofotografējiet visu velosipēdu un aizslēgto slēdzeni.',
      cameraTextTopNoke: 'Pirms aizslēgšanas nofotografējiet savas lietas skapītī.',
      cameraTextTopKayak: 'Nofotografējiet visu kajaku un aizslēgto slēdzeni.',
      endCameraTextTopKayak: 'Vai redzamas visas lietas un aizslēgtas durvis? (3/3)',
      cameraConfirmationTextKayak: 'Pārliecinieties, ka redzams viss korpuss un piederumi.',
      cameraConfirmationTextNoke: 'Vai redzama aizslēgta slēdzene?',
      cameraConfirmationTextBike: 'Vai fotoattēlā redzams viss velosipēds un aizslēgtā slēdzene?',
      cameraConstraintText:
        'Šis foto tiks saglabāts kā pierādījums, ka {{itemName}} ir atgriezts labā stāvoklī.',
      sheetHeaderKayak:
        'Aizslēdziet skapīša durvis, tās cieši aizverot. Nofotografējiet visas lietas un aizslēgtās durvis.',
      sheetDescriptionKayak:
        'Šis foto tiks saglabāts kā pierādījums, ka skapītis ir aizslēgts un kajaks atgriezts labā stāvoklī.',
      sheetHeaderBike: 'Nofotografējiet visu velosipēdu un aizslēgto slēdzeni',
      sheetDescriptionBike:
        'Šis foto tiks saglabāts kā pierādījums, ka velosipēds atgriezts labā stāvoklī.',
      sheetHeaderScooter: 'Nofotografējiet visu skrejriteni un aizslēgto slēdzeni',
      sheetDescriptionScooter:
        'Šis foto tiks saglabāts kā pierādījums, ka skrejritenis atgriezts labā stāvoklī.',
      sheetHeaderLawngame:
        'Cieši aizslēdziet durvis. Nofotografējiet visas lietas un aizslēgtās durvis.',
      sheetDescriptionLawngame:
        'Šis foto tiks saglabāts kā pierādījums, ka visas lietas atgrieztas labā stāvoklī.',
      sheetHeaderDefault: 'Nofotografējiet nomas priekšmetu un aizslēgto slēdzeni',
      sheetDescriptionDefault:
        'Šis foto tiks saglabāts kā pierādījums, ka priekšmets atgriezts labā stāvoklī.',
      sheetHeaderKayakDamage: 'Apgrieziet kajaku un nofotografējiet visu korpusu un piederumus',
      sheetDescriptionKayakDamage:
        'Šis foto tiks saglabāts kā pierādījums par korpusa stāvokli. Par bojājumiem varat ziņot nākamajā ekrānā.',
      sheetHeaderBikeDamage: 'Nofotografējiet visu velosipēdu bojājumu pārbaudei',
      sheetDescriptionBikeDamage:
        'Šis foto tiks saglabāts kā pierādījums par velosipēda stāvokli. Par bojājumiem varat ziņot nākamajā ekrānā.',
      sheetHeaderScooterDamage: 'Nofotografējiet visu skrejriteni bojājumu pārbaudei',
      sheetDescriptionScooterDamage:
        'Šis foto tiks saglabāts kā pierādījums par skrejriteņa stāvokli. Par bojājumiem varat ziņot nākamajā ekrānā.',
      sheetHeaderLawngameDamage: 'Nofotografējiet visas lietas bojājumu pārbaudei',
      sheetDescriptionLawngameDamage:
        'Šis foto tiks saglabāts kā pierādījums par lietu stāvokli. Par bojājumiem varat ziņot nākamajā ekrānā.',
      sheetHeaderDefaultDamage: 'Nofotografējiet nomas priekšmetu bojājumu pārbaudei',
      sheetDescriptionDefaultDamage:
        'Šis foto tiks saglabāts kā pierādījums par priekšmeta stāvokli. Par bojājumiem varat ziņot nākamajā ekrānā.',
    },
    voucher: {
      applied: '{{code}} izmantots',
      title: 'Pievienot kuponu',
    },
    buttons: {
      openDoor: 'Atvērt durvis',
      ringLockIsLocked: 'Gredzena slēdzene ir aizslēgta',
      doorIsLocked: 'Durvis ir aizslēgtas',
      allItemsReturned: 'Visas lietas atgrieztas',
      openLocker: 'Atvērt skapīti',
    },
  },
  toast: {
    error: {
      ending: 'Kļūda, pabeidzot nomu',
      applyingVoucher: 'Kļūda, izmantojot kuponu',
      unlocking: 'Neizdevās atslēgt ierīci',
      uploadingPhoto: 'Kļūda, augšupielādējot foto',
    },
    success: {
      voucherApplied: 'Kupons izmantots',
      voucherAppliedDesc: 'Jūsu kupons ir veiksmīgi izmantots',
      unlocked: 'Ierīce atslēgta',
      rentalEnded: 'Noma pabeigta',
    },
  },
  errors: {
    bluetoothPermissionDenied: 'Bluetooth atļauja liegta',
    unableToCommunicate:
      'Neizdodas sazināties ar ierīci {{hardwareProduct}}. Pārliecinieties, ka esat tai tuvu, un mēģiniet vēlreiz.',
    userDidNotCloseLock: 'Šķiet, ka slēdzene nav pareizi aizvērta. Lūdzu, mēģiniet vēlreiz.',
  },
};
