/*
 * Supplies the Albanian wording for ending a rental: return prompts, lock and photo steps, the
 * closing summary, toasts and errors. It is a nested object of plain strings with no logic, so a
 * caller picks a text by its key path and fills any double-brace placeholder itself. Step entries
 * mostly pair a title shown while the step is pending with a text for when it is done. The
 * type-only import is erased at compile time, so the schema constrains the object without adding a
 * runtime dependency.
 */
import type { Translation } from '../schema';

/**
 * Indexing Translation ties this literal to one section of the schema, so a missing required key
 * or an extra key fails type checking, while a misspelled placeholder does not. Keep {{itemName}},
 * {{code}} and {{hardwareProduct}} untranslated; itemName "kajak" yields "A duket i gjithë sendi
 * (kajak) dhe brava e kyçur?", and the parentheses spare the inserted name an Albanian case
 * ending. Translate by text, not key: lockPadlock asks to lock, padLock reports a search, and
 * padLock.locked means "confirmed". The "3/3" counters are fixed text, so a changed photo count
 * needs an edit here. Strings containing an apostrophe use double quotes.
 */
export const endRental: Translation['endRental'] = {
  completeReturnProcess: 'Ju lutemi përfundoni kthimin',
  notChargedMessage: "Nuk do t'ju merret asnjë pagesë. Faleminderit dhe na falni për shqetësimin.",
  checkLocation: 'Kontrollo vendndodhjen',
  confirmLocation: 'Ju lutemi konfirmoni vendin e kthimit.',
  returnStation: 'Stacioni i kthimit',
  atLocation: 'Jam te vendi i kthimit',
  thankYou: 'Faleminderit!',
  rentalEnded: 'Qiraja përfundoi me sukses',
  rentalSummary: 'Përmbledhja e qirasë',
  activity: 'Aktiviteti',
  duration: 'Kohëzgjatja',
  total: 'Totali',
  rateAndFinish: 'Vlerëso dhe përfundo',
  error: 'Gabim',
  cameraHeader: {
    showsItemsAndDoor: 'A duken të gjitha sendet dhe dera e kyçur? 3/3',
  },
  steps: {
    returned: {
      title: 'Kontrolloni nëse janë kthyer:',
      placeAllItems: 'Vendosini të gjitha sendet në dollap.',
      allReturned: 'Të gjitha sendet u kthyen.',
      allReturnedV2: 'Të gjitha sendet u kthyen në dollap.',
    },
    returnedBikeRoom: {
      title: 'I keni nxjerrë të gjitha sendet?',
      allReturned: 'Të gjitha sendet u nxorën.',
    },
    lockPadlock: {
      title: 'Kyç drynin',
      locked: 'Dryni është i kyçur',
    },
    lockSwingLock: {
      title: 'Kyç bravën',
      locked: 'Brava është e kyçur',
    },
    relockPadlock: {
      title: 'U kyç përsëri para largimit.',
      locked: 'Dryni u kyç përsëri',
    },
    relockSwing: {
      title: 'U kyç përsëri para largimit.',
      locked: 'Brava u kyç përsëri',
    },
    unlockPadlock: {
      title: 'Po shkyçet',
      unlocked: 'U shkyç',
    },
    location: {
      title: 'Po kontrollohet vendndodhja juaj',
      confirmed: 'Vendndodhja u konfirmua',
    },
    ringLock: {
      title: 'Kyç bravën unazore',
      connectingLock: 'Po lidhet me bravën...',
      locked: 'Brava unazore është e kyçur',
      text: 'Shtyjeni unazën poshtë për të siguruar biçikletën dhe sigurohuni që është mbyllur plotësisht para se të vazhdoni.',
      watchTutorial: 'Shiko udhëzuesin',
    },
    connection: {
      title: 'Po lidhet me bravën',
      locked: 'U lidh me bravën',
    },
    padLock: {
      title: 'Po kërkohet dryni.',
      locked: 'Dryni u konfirmua.',
      text: 'Mbajeni të shtypur butonin e drynit derisa drita të bëhet e gjelbër.',
    },
    swingLock: {
      title: 'Po kërkohet brava.',
      text: 'Rrotulloni dorezën në të kundërt të akrepave të orës, pastaj tërhiqni.',
      locked: 'Brava u konfirmua.',
    },
    tHandle: {
      title: 'Po kërkohet brava.',
      locked: 'Brava u konfirmua.',
      text: 'Rrotulloni bravën në të kundërt të akrepave të orës për të hapur dollapin.',
    },
    tHandleLock: {
      title: 'Kyç bravën',
      locked: 'Brava është e kyçur',
    },
    cableLock: {
      title: 'Fut bravën me kabllo',
      locked: 'Brava me kabllo është e kyçur',
      text: "Futni kunjin nga mbajtësja e stacionit derisa të kyçet, pastaj tërhiqni për t'u siguruar që mban.",
      accessibilityButtonCableLock: 'Brava me kabllo është e kyçur',
      watchTutorial: 'Shiko udhëzuesin',
    },
    rackLock: {
      title: 'Kalojeni kabllon rreth mbajtëses dhe kyçeni.',
      text: "Futni kunjin nga shporta në pirunin e përparmë derisa të kyçet, pastaj tërhiqni për t'u siguruar që mban.",
      locked: 'Brava e mbajtëses është e kyçur',
      watchTutorial: 'Shiko udhëzuesin',
    },
    dockBike: {
      title: 'Vendoseni biçikletën në mbajtëse për ta kyçur.',
      locked: 'Biçikleta është në mbajtëse dhe e kyçur.',
      text: "Sigurohuni që është vendosur mirë që të kyçet, pastaj tërhiqeni biçikletën për t'u siguruar që mban.",
    },
    onBikeLock: {
      title: 'Kyç biçikletën',
      locked: 'Biçikleta është e kyçur',
      watchTutorial: 'Shiko udhëzuesin',
      text: "Mbylleni bravën e biçikletës, pastaj tërhiqni për t'u siguruar që mban.",
    },
    ringLockOmniNoCable: {
      title: 'Kyç bravën unazore',
      text: 'Rrëshqiteni bravën unazore përmes rrezeve deri në fund; do të bjerë një sinjal. Pas pak do të bien edhe dy sinjale të tjera që konfirmojnë se u kyç.',
      connectingLock: 'Po lidhet me bravën...',
      locked: 'Brava unazore është e kyçur',
      watchTutorial: 'Shiko udhëzuesin',
    },
    doorIsLock: {
      title: 'Dera është e kyçur.',
      doorOpen: 'Kyç derën.',
      lockDoor: 'Kyçeni derën e dollapit duke e mbyllur fort. Konfirmoni që dera është e kyçur.',
      doorClosed: 'Dera është e kyçur.',
    },
    damageReport: {
      title: 'Kontrolloni trupin për të çara, vrima dhe pajisje që mungojnë ose janë dëmtuar:',
      warningText: 'Raporti juaj e mban të sigurt qiramarrësin e radhës.',
    },
    photo: {
      title: 'Dërgoni një foto të të gjitha sendeve.',
      cameraTextHeaderBike: 'A duket i gjithë sendi ({{itemName}}) dhe brava e kyçur?',
      cameraTextHeaderNoke: 'A duken sendet tuaja në dollap?',
      cameraTextTopBike: 'Fotografoni të gjithë biçikletën dhe bravën e kyçur.',
      cameraTextTopNoke: 'Fotografoni sendet tuaja në dollap para se ta kyçni.',
      cameraTextTopKayak: 'Fotografoni të gjithë kajakun dhe bravën e kyçur.',
      endCameraTextTopKayak: 'A duken të gjitha sendet dhe dera e kyçur? (3/3)',
      cameraConfirmationTextKayak: 'Sigurohuni që duket i gjithë trupi dhe pajisjet.',
      cameraConfirmationTextNoke: 'A duket brava e kyçur?',
      cameraConfirmationTextBike: 'A e tregon fotoja të gjithë biçikletën dhe bravën e kyçur?',
      cameraConstraintText:
        'Kjo foto do të ruhet si provë që sendi ({{itemName}}) u kthye në gjendje të mirë.',
      sheetHeaderKayak:
        'Kyçeni derën e dollapit duke e mbyllur fort. Fotografoni të gjitha sendet dhe derën e kyçur.',
      sheetDescriptionKayak:
        'Kjo foto do të ruhet si provë që dollapi është i kyçur dhe kajaku u kthye në gjendje të mirë.',
      sheetHeaderBike: 'Fotografoni të gjithë biçikletën dhe bravën e kyçur',
      sheetDescriptionBike:
        'Kjo foto do të ruhet si provë që biçikleta u kthye në gjendje të mirë.',
      sheetHeaderScooter: 'Fotografoni të gjithë skuterin dhe bravën e kyçur',
      sheetDescriptionScooter:
        'Kjo foto do të ruhet si provë që skuteri u kthye në gjendje të mirë.',
      sheetHeaderLawngame: 'Kyçeni mirë derën. Fotografoni të gjitha sendet dhe derën e kyçur.',
      sheetDescriptionLawngame:
        'Kjo foto do të ruhet si provë që të gjitha sendet u kthyen në gjendje të mirë.',
      sheetHeaderDefault: 'Fotografoni sendin e marrë me qira dhe bravën e kyçur',
      sheetDescriptionDefault: 'Kjo foto do të ruhet si provë që sendi u kthye në gjendje të mirë.',
      sheetHeaderKayakDamage:
        'Kthejeni kajakun përmbys dhe fotografoni të gjithë trupin dhe pajisjet',
      sheetDescriptionKayakDamage:
        "Kjo foto do të ruhet si provë e gjendjes së trupit. Dëmtimet mund t'i raportoni në ekranin tjetër.",
      sheetHeaderBikeDamage: 'Fotografoni të gjithë biçikletën për kontrollin e dëmtimeve',
      sheetDescriptionBikeDamage:
        "Kjo foto do të ruhet si provë e gjendjes së biçikletës. Dëmtimet mund t'i raportoni në ekranin tjetër.",
      sheetHeaderScooterDamage: 'Fotografoni të gjithë skuterin për kontrollin e dëmtimeve',
      sheetDescriptionScooterDamage:
        "Kjo foto do të ruhet si provë e gjendjes së skuterit. Dëmtimet mund t'i raportoni në ekranin tjetër.",
      sheetHeaderLawngameDamage: 'Fotografoni të gjitha sendet për kontrollin e dëmtimeve',
      sheetDescriptionLawngameDamage:
        "Kjo foto do të ruhet si provë e gjendjes së sendeve. Dëmtimet mund t'i raportoni në ekranin tjetër.",
      sheetHeaderDefaultDamage: 'Fotografoni sendin e marrë me qira për kontrollin e dëmtimeve',
      sheetDescriptionDefaultDamage:
        "Kjo foto do të ruhet si provë e gjendjes së sendit. Dëmtimet mund t'i raportoni në ekranin tjetër.",
    },
    voucher: {
      applied: '{{code}} u përdor',
      title: 'Shto kupon',
    },
    buttons: {
      openDoor: 'Hap derën',
      ringLockIsLocked: 'Brava unazore u kyç',
      doorIsLocked: 'Dera u kyç',
      allItemsReturned: 'Gjithçka u kthye',
      openLocker: 'Hap dollapin',
    },
  },
  toast: {
    error: {
      ending: 'Gabim gjatë përfundimit të qirasë',
      applyingVoucher: 'Gabim gjatë përdorimit të kuponit',
      unlocking: 'Pajisja nuk u shkyç',
      uploadingPhoto: 'Gabim gjatë ngarkimit të fotos',
    },
    success: {
      voucherApplied: 'Kuponi u përdor',
      voucherAppliedDesc: 'Kuponi juaj u përdor me sukses',
      unlocked: 'Pajisja u shkyç',
      rentalEnded: 'Qiraja përfundoi',
    },
  },
  errors: {
    bluetoothPermissionDenied: 'Leja për Bluetooth u refuzua',
    unableToCommunicate:
      'Nuk mund të komunikohet me pajisjen {{hardwareProduct}}. Sigurohuni që jeni pranë saj dhe provoni përsëri.',
    userDidNotCloseLock: 'Duket se nuk e mbyllët mirë bravën. Ju lutemi provoni përsëri.',
  },
};
