/*
 * Provides the Swedish wording for finishing a rental, from confirming the return place through
 * locking and photographing the equipment to the closing summary. The steps branch is the core: it
 * has one group per kind of lock or check, typically pairing a title for the pending action with a
 * text for the confirmed state, plus instructions where the user must handle the lock. Around it
 * sit the summary labels, toasts and error messages. The strings are static, and the order of the
 * groups does not define the order in which steps are shown.
 */
import type { Translation } from '../schema';

/**
 * The photo sheet texts form a grid: Kayak, Bike, Scooter, Lawngame and Default, each with a
 * header and description, and each again with a Damage suffix, making 20 entries. The Damage
 * descriptions announce reporting on the next screen, so a new product type needs both variants.
 * {{itemName}} stands in brackets after "föremålet", which lets a name fit without Swedish
 * inflection: "(kajak)" works as is. The "3/3" counters are fixed text and must be edited if the
 * number of photos changes. unlockPadlock confirms with unlocked instead of locked. The toast
 * texts match those under rental.toast in the Swedish components, so edit both.
 */
export const endRental: Translation['endRental'] = {
  completeReturnProcess: 'Slutför återlämningen',
  notChargedMessage: 'Du debiteras inget. Tack, och ursäkta besväret.',
  checkLocation: 'Kontrollera plats',
  confirmLocation: 'Bekräfta platsen för återlämning.',
  returnStation: 'Återlämningsstation',
  atLocation: 'Jag är på återlämningsplatsen',
  thankYou: 'Tack!',
  rentalEnded: 'Hyran är avslutad',
  rentalSummary: 'Sammanfattning av hyran',
  activity: 'Aktivitet',
  duration: 'Tid',
  total: 'Totalt',
  rateAndFinish: 'Betygsätt och avsluta',
  error: 'Fel',
  cameraHeader: {
    showsItemsAndDoor: 'Syns alla saker och den låsta dörren? 3/3',
  },
  steps: {
    returned: {
      title: 'Kontrollera återlämningen:',
      placeAllItems: 'Lägg alla saker i skåpet.',
      allReturned: 'Alla saker är återlämnade.',
      allReturnedV2: 'Alla saker ligger i skåpet.',
    },
    returnedBikeRoom: {
      title: 'Har du tagit ut alla saker?',
      allReturned: 'Alla saker är uttagna.',
    },
    lockPadlock: {
      title: 'Lås hänglåset',
      locked: 'Hänglåset är låst',
    },
    lockSwingLock: {
      title: 'Lås låset',
      locked: 'Låset är låst',
    },
    relockPadlock: {
      title: 'Låst igen innan du går.',
      locked: 'Hänglåset är låst igen',
    },
    relockSwing: {
      title: 'Låst igen innan du går.',
      locked: 'Låset är låst igen',
    },
    unlockPadlock: {
      title: 'Låser upp',
      unlocked: 'Upplåst',
    },
    location: {
      title: 'Kontrollerar din plats',
      confirmed: 'Platsen är bekräftad',
    },
    ringLock: {
      title: 'Lås ringlåset',
      connectingLock: 'Ansluter till låset...',
      locked: 'Ringlåset är låst',
      text: 'Tryck ner låsringen för att säkra cykeln och se till att den har låst helt innan du går vidare.',
      watchTutorial: 'Se guiden',
    },
    connection: {
      title: 'Ansluter till låset',
      locked: 'Ansluten till låset',
    },
    padLock: {
      title: 'Söker efter hänglåset.',
      locked: 'Hänglåset är bekräftat.',
      text: 'Håll in knappen på hänglåset tills lampan lyser grönt.',
    },
    swingLock: {
      title: 'Söker efter låset.',
      text: 'Vrid handtaget moturs och dra sedan.',
      locked: 'Låset är bekräftat.',
    },
    tHandle: {
      title: 'Söker efter låset.',
      locked: 'Låset är bekräftat.',
      text: 'Vrid låset moturs för att låsa upp skåpet.',
    },
    tHandleLock: {
      title: 'Lås låset',
      locked: 'Låset är låst',
    },
    cableLock: {
      title: 'Sätt i vajerlåset',
      locked: 'Vajerlåset är låst',
      text: 'Sätt i piggen från stationens ställ tills den låser och dra sedan för att känna att den sitter fast.',
      accessibilityButtonCableLock: 'Vajerlåset är låst',
      watchTutorial: 'Se guiden',
    },
    rackLock: {
      title: 'Dra vajern runt stället och lås.',
      text: 'Sätt i piggen från korgen i framgaffeln tills den låser och dra sedan för att känna att den sitter fast.',
      locked: 'Ställets lås är låst',
      watchTutorial: 'Se guiden',
    },
    dockBike: {
      title: 'Ställ cykeln i stället för att låsa den.',
      locked: 'Cykeln står i stället och är låst.',
      text: 'Se till att cykeln står rätt så att den låses och dra sedan i den för att känna att den sitter fast.',
    },
    onBikeLock: {
      title: 'Lås cykeln',
      locked: 'Cykeln är låst',
      watchTutorial: 'Se guiden',
      text: 'Stäng låset på cykeln och dra sedan för att känna att det sitter fast.',
    },
    ringLockOmniNoCable: {
      title: 'Lås ringlåset',
      text: 'Skjut ringlåset mellan ekrarna tills det tar stopp; då hörs ett pip. Efter en stund hörs två pip till som bekräftar att det är låst.',
      connectingLock: 'Ansluter till låset...',
      locked: 'Ringlåset är låst',
      watchTutorial: 'Se guiden',
    },
    doorIsLock: {
      title: 'Dörren är låst.',
      doorOpen: 'Lås dörren.',
      lockDoor: 'Stäng skåpdörren ordentligt. Bekräfta att den är låst.',
      doorClosed: 'Dörren är låst.',
    },
    damageReport: {
      title: 'Kontrollera om skrovet har sprickor, hål eller saknade/skadade tillbehör:',
      warningText: 'Din rapport skyddar nästa person som hyr.',
    },
    photo: {
      title: 'Skicka en bild på alla saker.',
      cameraTextHeaderBike: 'Syns hela föremålet ({{itemName}}) och det låsta låset?',
      cameraTextHeaderNoke: 'Syns dina saker i skåpet?',
      cameraTextTopBike: 'Ta en bild på hela cykeln och det låsta låset.',
      cameraTextTopNoke: 'Ta en bild på dina saker i skåpet innan du låser.',
      cameraTextTopKayak: 'Ta en bild på hela kajaken och det låsta låset.',
      endCameraTextTopKayak: 'Syns alla saker och den låsta dörren? (3/3)',
      cameraConfirmationTextKayak: 'Se till att hela skrovet och tillbehören syns.',
      cameraConfirmationTextNoke: 'Syns det låsta låset?',
      cameraConfirmationTextBike: 'Syns hela cykeln och det låsta låset på bilden?',
      cameraConstraintText:
        'Bilden sparas som bevis på att föremålet ({{itemName}}) är återlämnat i gott skick.',
      sheetHeaderKayak:
        'Stäng skåpdörren ordentligt. Ta en bild på alla saker och den låsta dörren.',
      sheetDescriptionKayak:
        'Bilden sparas som bevis på att skåpet är låst och att kajaken är återlämnad i gott skick.',
      sheetHeaderBike: 'Ta en bild på hela cykeln och det låsta låset',
      sheetDescriptionBike: 'Bilden sparas som bevis på att cykeln är återlämnad i gott skick.',
      sheetHeaderScooter: 'Ta en bild på hela elsparkcykeln och det låsta låset',
      sheetDescriptionScooter:
        'Bilden sparas som bevis på att elsparkcykeln är återlämnad i gott skick.',
      sheetHeaderLawngame:
        'Stäng dörren ordentligt. Ta en bild på alla saker och den låsta dörren.',
      sheetDescriptionLawngame:
        'Bilden sparas som bevis på att alla saker är återlämnade i gott skick.',
      sheetHeaderDefault: 'Ta en bild på det du har hyrt och det låsta låset',
      sheetDescriptionDefault:
        'Bilden sparas som bevis på att det du har hyrt är återlämnat i gott skick.',
      sheetHeaderKayakDamage: 'Vänd på kajaken och ta en bild på hela skrovet och tillbehören',
      sheetDescriptionKayakDamage:
        'Bilden sparas som bevis på skrovets skick. Du kan rapportera skador på nästa skärm.',
      sheetHeaderBikeDamage: 'Ta en bild på hela cykeln för skadekontrollen',
      sheetDescriptionBikeDamage:
        'Bilden sparas som bevis på cykelns skick. Du kan rapportera skador på nästa skärm.',
      sheetHeaderScooterDamage: 'Ta en bild på hela elsparkcykeln för skadekontrollen',
      sheetDescriptionScooterDamage:
        'Bilden sparas som bevis på elsparkcykelns skick. Du kan rapportera skador på nästa skärm.',
      sheetHeaderLawngameDamage: 'Ta en bild på alla saker för skadekontrollen',
      sheetDescriptionLawngameDamage:
        'Bilden sparas som bevis på sakernas skick. Du kan rapportera skador på nästa skärm.',
      sheetHeaderDefaultDamage: 'Ta en bild på det du har hyrt för skadekontrollen',
      sheetDescriptionDefaultDamage:
        'Bilden sparas som bevis på föremålets skick. Du kan rapportera skador på nästa skärm.',
    },
    voucher: {
      applied: '{{code}} har lagts till',
      title: 'Lägg till voucher',
    },
    buttons: {
      openDoor: 'Öppna dörren',
      ringLockIsLocked: 'Ringlåset är låst',
      doorIsLocked: 'Dörren är låst',
      allItemsReturned: 'Allt är återlämnat',
      openLocker: 'Öppna skåpet',
    },
  },
  toast: {
    error: {
      ending: 'Det gick inte att avsluta hyran',
      applyingVoucher: 'Det gick inte att lägga till vouchern',
      unlocking: 'Det gick inte att låsa upp utrustningen',
      uploadingPhoto: 'Det gick inte att ladda upp bilden',
    },
    success: {
      voucherApplied: 'Vouchern är tillagd',
      voucherAppliedDesc: 'Din voucher har lagts till',
      unlocked: 'Utrustningen är upplåst',
      rentalEnded: 'Hyran är avslutad',
    },
  },
  errors: {
    bluetoothPermissionDenied: 'Bluetooth-behörighet nekad',
    unableToCommunicate: 'Det går inte att nå {{hardwareProduct}}. Gå närmare och försök igen.',
    userDidNotCloseLock: 'Det verkar som att låset inte är ordentligt stängt. Försök igen.',
  },
};
