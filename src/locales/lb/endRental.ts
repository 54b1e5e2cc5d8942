/*
 * Supplies the Luxembourgish wording for closing a rental: checking the return location, returning
 * the items, securing whichever lock is fitted, taking photos, then showing the summary and
 * rating. The text sits in one constant object with no functions or mutable state, so which string
 * appears, and when, is decided by the code that reads it. Nested groups follow the stages of the
 * return, while toast and errors hold the short results and failure messages. The type import is
 * erased at compile time, so the schema shapes the object without adding a runtime dependency.
 */
import type { Translation } from '../schema';

/**
 * Checked against one member of Translation, so keys must stay as the schema spells them and only
 * the values are free to translate. Keep {{itemName}}, {{code}} and {{hardwareProduct}} letter for
 * letter, because they are plain text here and get their value elsewhere; with code SAVE5,
 * voucher.applied reads "SAVE5 ageléist". Photo sheet texts come in header and description pairs
 * per item kind, with a second pair ending in Damage: a bike uses sheetHeaderBike, its damage
 * check sheetHeaderBikeDamage. The damage descriptions promise reporting on the next screen, so
 * they depend on that screen order. The "3/3" counters are fixed text, not computed.
 */
export const endRental: Translation['endRental'] = {
  completeReturnProcess: 'Schléisst w.e.g. de Retour of',
  notChargedMessage: "Iech gëtt näischt verrechent. Merci, an entschëllegt d'Ëmstänn.",
  checkLocation: 'Standuert iwwerpréiwen',
  confirmLocation: 'Bestätegt w.e.g. de Standuert vum Retour.',
  returnStation: 'Retourstatioun',
  atLocation: 'Ech sinn um Standuert vum Retour',
  thankYou: 'Merci!',
  rentalEnded: 'Locatioun erfollegräich ofgeschloss',
  rentalSummary: 'Zesummefaassung vun der Locatioun',
  activity: 'Aktivitéit',
  duration: 'Dauer',
  total: 'Am Ganzen',
  rateAndFinish: 'Bewäerten a fäerdeg',
  error: 'Feeler',
  cameraHeader: {
    showsItemsAndDoor: 'Sinn all Géigestänn an déi zougespaart Dier ze gesinn? 3/3',
  },
  steps: {
    returned: {
      title: 'Iwwerpréift, ob zréck ass:',
      placeAllItems: 'Leet all Géigestänn an de Spind.',
      allReturned: 'All Géigestänn sinn zréck.',
      allReturnedV2: 'All Géigestänn sinn zréck am Spind.',
    },
    returnedBikeRoom: {
      title: 'Hutt Dir all Géigestänn erausgeholl?',
      allReturned: 'All Géigestänn sinn erausgeholl.',
    },
    lockPadlock: {
      title: "D'Hänkschlass zouspären",
      locked: "D'Hänkschlass ass zou",
    },
    lockSwingLock: {
      title: "D'Schlass zouspären",
      locked: "D'Schlass ass zou",
    },
    relockPadlock: {
      title: 'Virum Fortgoen nei zougespaart.',
      locked: "D'Hänkschlass ass nees zou",
    },
    relockSwing: {
      title: 'Virum Fortgoen nei zougespaart.',
      locked: "D'Schlass ass nees zou",
    },
    unlockPadlock: {
      title: 'Gëtt opgespaart',
      unlocked: 'Opgespaart',
    },
    location: {
      title: 'Äre Standuert gëtt iwwerpréift',
      confirmed: 'Standuert bestätegt',
    },
    ringLock: {
      title: "D'Rankschlass zouspären",
      connectingLock: 'Verbindung mam Schlass...',
      locked: "D'Rankschlass ass zou",
      text: 'Dréckt de Schlassrank no ënnen, fir de Vëlo ze sécheren, a vergewëssert Iech virum Weidermaachen, datt en ganz agerascht ass.',
      watchTutorial: 'Uleedung kucken',
    },
    connection: {
      title: 'Verbindung mam Schlass',
      locked: 'Mam Schlass verbonnen',
    },
    padLock: {
      title: 'Hänkschlass gëtt gesicht.',
      locked: 'Hänkschlass bestätegt.',
      text: "Haalt de Knäppchen um Hänkschlass gedréckt, bis d'Luucht gréng gëtt.",
    },
    swingLock: {
      title: 'Schlass gëtt gesicht.',
      text: 'Dréit de Grëff géint den Auerzäresënn an zitt dann.',
      locked: 'Schlass bestätegt.',
    },
    tHandle: {
      title: 'Schlass gëtt gesicht.',
      locked: 'Schlass bestätegt.',
      text: "Dréit d'Schlass géint den Auerzäresënn, fir de Spind opzemaachen.",
    },
    tHandleLock: {
      title: "D'Schlass zouspären",
      locked: "D'Schlass ass zou",
    },
    cableLock: {
      title: "D'Kabelschlass eraschieben",
      locked: "D'Kabelschlass ass zou",
      text: 'Stiecht de Stëft vum Stänner an, bis en arascht, an zitt dann drun, fir sécher ze sinn.',
      accessibilityButtonCableLock: "D'Kabelschlass ass zou",
      watchTutorial: 'Uleedung kucken',
    },
    rackLock: {
      title: 'Leet de Kabel ëm de Stänner a spaart en zou.',
      text: "Stiecht de Stëft vum Kuerf an d'Forschett vir, bis en arascht, an zitt dann drun, fir sécher ze sinn.",
      locked: "D'Stännerschlass ass zou",
      watchTutorial: 'Uleedung kucken',
    },
    dockBike: {
      title: 'Stellt de Vëlo an de Stänner, fir en zouzespären.',
      locked: 'De Vëlo steet am Stänner an ass zou.',
      text: 'Vergewëssert Iech, datt e richteg am Stänner steet an arascht, an zitt dann um Vëlo, fir sécher ze sinn.',
    },
    onBikeLock: {
      title: 'De Vëlo zouspären',
      locked: 'De Vëlo ass zou',
      watchTutorial: 'Uleedung kucken',
      text: "Maacht d'Schlass um Vëlo zou an zitt dann drun, fir sécher ze sinn.",
    },
    ringLockOmniNoCable: {
      title: "D'Rankschlass zouspären",
      text: "Schieft d'Rankschlass ganz duerch d'Speechen; et pipst eemol. No e puer Momenter pipst et nach zweemol, wann et zou ass.",
      connectingLock: 'Verbindung mam Schlass...',
      locked: "D'Rankschlass ass zou",
      watchTutorial: 'Uleedung kucken',
    },
    doorIsLock: {
      title: "D'Dier ass zou.",
      doorOpen: "Spaart d'Dier zou.",
      lockDoor:
        "Spaart d'Dier vum Spind zou, andeems Dir se fest zoumaacht. Bestätegt, datt d'Dier zou ass.",
      doorClosed: "D'Dier ass zou.",
    },
    damageReport: {
      title:
        'Iwwerpréift de Rumpf op Rëss a Lächer an ob Accessoiren feelen oder beschiedegt sinn:',
      warningText: 'Är Meldung schützt den nächste Locataire.',
    },
    photo: {
      title: 'Schéckt eng Foto vun alle Géigestänn.',
      cameraTextHeaderBike: 'Sinn {{itemName}} ganz an dat zouent Schlass ze gesinn?',
      cameraTextHeaderNoke: 'Sinn Är Saachen am Spind ze gesinn?',
      cameraTextTopBike: 'Maacht eng Foto vum ganze Vëlo a vum zouene Schlass.',
      cameraTextTopNoke: 'Maacht virum Zouspären eng Foto vun Äre Saachen am Spind.',
      cameraTextTopKayak: 'Maacht eng Foto vum ganze Kajak a vum zouene Schlass.',
      endCameraTextTopKayak: 'Sinn all Géigestänn an déi zougespaart Dier ze gesinn? (3/3)',
      cameraConfirmationTextKayak:
        "Vergewëssert Iech, datt de ganze Rumpf an d'Accessoiren ze gesi sinn.",
      cameraConfirmationTextNoke: 'Ass dat zouent Schlass ze gesinn?',
      cameraConfirmationTextBike: "Weist d'Foto de ganze Vëlo an dat zouent Schlass?",
      cameraConstraintText:
        'Dës Foto gëtt als Beweis gespäichert, datt {{itemName}} a guddem Zoustand zréck ass.',
      sheetHeaderKayak:
        "Spaart d'Dier vum Spind zou, andeems Dir se fest zoumaacht. Fotograféiert all Géigestänn an déi zougespaart Dier.",
      sheetDescriptionKayak:
        'Dës Foto gëtt als Beweis gespäichert, datt de Spind zou an de Kajak a guddem Zoustand zréck ass.',
      sheetHeaderBike: 'Maacht eng Foto vum ganze Vëlo a vum zouene Schlass',
      sheetDescriptionBike:
        'Dës Foto gëtt als Beweis gespäichert, datt de Vëlo a guddem Zoustand zréck ass.',
      sheetHeaderScooter: 'Maacht eng Foto vun der ganzer Trottinett a vum zouene Schlass',
      sheetDescriptionScooter:
        "Dës Foto gëtt als Beweis gespäichert, datt d'Trottinett a guddem Zoustand zréck ass.",
      sheetHeaderLawngame:
        "Spaart d'Dier fest zou. Fotograféiert all Géigestänn an déi zougespaart Dier.",
      sheetDescriptionLawngame:
        'Dës Foto gëtt als Beweis gespäichert, datt all Géigestänn a guddem Zoustand zréck sinn.',
      sheetHeaderDefault: 'Maacht eng Foto vum geléinte Géigestand a vum zouene Schlass',
      sheetDescriptionDefault:
        'Dës Foto gëtt als Beweis gespäichert, datt de Géigestand a guddem Zoustand zréck ass.',
      sheetHeaderKayakDamage: "Dréit de Kajak ëm a fotograféiert de ganze Rumpf an d'Accessoiren",
      sheetDescriptionKayakDamage:
        'Dës Foto gëtt als Beweis fir den Zoustand vum Rumpf gespäichert. Schied kënnt Dir um nächsten Ecran mellen.',
      sheetHeaderBikeDamage: "Fotograféiert de ganze Vëlo fir d'Schadenskontroll",
      sheetDescriptionBikeDamage:
        'Dës Foto gëtt als Beweis fir den Zoustand vum Vëlo gespäichert. Schied kënnt Dir um nächsten Ecran mellen.',
      sheetHeaderScooterDamage: "Fotograféiert déi ganz Trottinett fir d'Schadenskontroll",
      sheetDescriptionScooterDamage:
        'Dës Foto gëtt als Beweis fir den Zoustand vun der Trottinett gespäichert. Schied kënnt Dir um nächsten Ecran mellen.',
      sheetHeaderLawngameDamage: "Fotograféiert all Géigestänn fir d'Schadenskontroll",
      sheetDescriptionLawngameDamage:
        'Dës Foto gëtt als Beweis fir den Zoustand vun de Géigestänn gespäichert. Schied kënnt Dir um nächsten Ecran mellen.',
      sheetHeaderDefaultDamage: "Fotograféiert de geléinte Géigestand fir d'Schadenskontroll",
      sheetDescriptionDefaultDamage:
        'Dës Foto gëtt als Beweis fir den Zoustand vum Géigestand gespäichert. Schied kënnt Dir um nächsten Ecran mellen.',
    },
    voucher: {
      applied: '{{code}} ageléist',
      title: 'Bong dobäisetzen',
    },
    buttons: {
      openDoor: 'Dier opmaachen',
      ringLockIsLocked: "D'Rankschlass ass zou",
      doorIsLocked: "D'Dier ass zou",
      allItemsReturned: 'Alles ass zréck',
      openLocker: 'Spind opmaachen',
    },
  },
  toast: {
    error: {
      ending: 'Feeler beim Ofschléisse vun der Locatioun',
      applyingVoucher: 'Feeler beim Aléise vum Voucher',
      unlocking: "D'Material konnt net opgespaart ginn",
      uploadingPhoto: 'Feeler beim Eroplueden vun der Foto',
    },
    success: {
      voucherApplied: 'Voucher ageléist',
      voucherAppliedDesc: 'Äre Voucher gouf erfollegräich ageléist',
      unlocked: 'Material opgespaart',
      rentalEnded: 'Locatioun ofgeschloss',
    },
  },
  errors: {
    bluetoothPermissionDenied: 'Bluetooth-Erlaabnis refuséiert',
    unableToCommunicate:
      'Keng Verbindung mat {{hardwareProduct}} méiglech. Vergewëssert Iech, datt Dir an der Géigend sidd, a probéiert nach eng Kéier.',
    userDidNotCloseLock:
      "Et gesäit aus, wéi wann d'Schlass net richteg zou wier. Probéiert w.e.g. nach eng Kéier.",
  },
};
