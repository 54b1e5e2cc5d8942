/*
 * Carries the Scottish Gaelic wording for finishing a rental, from confirming the return place
 * through locking, checking for damage and taking a photo to the closing summary. The steps group
 * is keyed by situation or lock type, so the flow can pick the texts that suit the rented item.
 * Within a lock step, title gives the instruction or progress and locked gives the confirmed
 * state, with text adding handling details where the mechanism needs them. Toasts and errors cover
 * the outcomes outside those steps. The order of the entries has no effect, because strings are
 * reached by key.
 */
import type { Translation } from '../schema';

/**
 * Similar step names are not interchangeable: lockSwingLock tells the user to lock, while
 * swingLock reports that the lock is being looked for. In photo, sheetHeader and sheetDescription
 * form pairs per item type, with Default wording for a rental item in general; the Damage variants
 * record condition and say damage can be reported on the next screen. The 3/3 in cameraHeader and
 * endCameraTextTopKayak is fixed text, so changing the number of photos means editing both. The
 * toast strings repeat those under rental.toast in the components translations, so reword them
 * together. With code ABC, voucher.applied reads 'ABC air a chleachdadh'.
 */
export const endRental: Translation['endRental'] = {
  completeReturnProcess: 'Crìochnaich an tilleadh',
  notChargedMessage: 'Cha bhi cosgais ort. Tapadh leat, agus tha sinn duilich mun dragh.',
  checkLocation: 'Thoir sùil air an àite',
  confirmLocation: 'Dearbhaich an t-àite tillidh agad.',
  returnStation: 'Stèisean tillidh',
  atLocation: 'Tha mi aig an àite tillidh',
  thankYou: 'Tapadh leat!',
  rentalEnded: "Chaidh crìoch a chur air a' mhàl",
  rentalSummary: "Geàrr-chunntas a' mhàil",
  activity: 'Gnìomhachd',
  duration: 'Faid',
  total: 'Iomlan',
  rateAndFinish: 'Rangaich is crìochnaich',
  error: 'Mearachd',
  cameraHeader: {
    showsItemsAndDoor: 'A bheil a h-uile nì agus an doras glaiste ri fhaicinn? 3/3',
  },
  steps: {
    returned: {
      title: 'Thoir sùil gu bheil iad seo air ais:',
      placeAllItems: 'Cuir a h-uile nì sa phreas.',
      allReturned: 'Tha a h-uile nì air ais.',
      allReturnedV2: 'Tha a h-uile nì air ais sa phreas.',
    },
    returnedBikeRoom: {
      title: 'An tug thu a-mach a h-uile nì?',
      allReturned: 'Chaidh a h-uile nì a thoirt a-mach.',
    },
    lockPadlock: {
      title: "Glais a' ghlas-chrochaidh",
      locked: "Tha a' ghlas-chrochaidh glaiste",
    },
    lockSwingLock: {
      title: "Glais a' ghlas",
      locked: "Tha a' ghlas dùinte",
    },
    relockPadlock: {
      title: 'Glaiste a-rithist ro fhalbh.',
      locked: "Tha a' ghlas-chrochaidh glaiste a-rithist",
    },
    relockSwing: {
      title: 'Glaiste a-rithist ro fhalbh.',
      locked: "Tha a' ghlas dùinte a-rithist",
    },
    unlockPadlock: {
      title: 'Ga fhosgladh',
      unlocked: 'Fosgailte',
    },
    location: {
      title: "A' toirt sùil air d' àite",
      confirmed: 'Àite air a dhearbhadh',
    },
    ringLock: {
      title: "Glais a' ghlas-fhàinne",
      connectingLock: "A' ceangal ris a' ghlais...",
      locked: "Tha a' ghlas-fhàinne dùinte",
      text: 'Put am fàinne-glasaidh sìos gus am baidhsagal a dhèanamh tèarainte, agus dèan cinnteach gu bheil e dùinte gu tur mus lean thu ort.',
      watchTutorial: 'Coimhead air an oideachadh',
    },
    connection: {
      title: "A' ceangal ris a' ghlais",
      locked: "Ceangailte ris a' ghlais",
    },
    padLock: {
      title: "A' lorg na glaise-crochaidh.",
      locked: 'Glas-chrochaidh air a dearbhadh.',
      text: "Cùm sìos am putan air a' ghlais-chrochaidh gus am fàs an solas uaine.",
    },
    swingLock: {
      title: "A' lorg na glaise.",
      text: "Tionndaidh an làmh an aghaidh a' chloc, agus an uair sin tarraing.",
      locked: 'Glas air a dearbhadh.',
    },
    tHandle: {
      title: "A' lorg na glaise.",
      locked: 'Glas air a dearbhadh.',
      text: "Tionndaidh a' ghlas an aghaidh a' chloc gus am preas fhosgladh.",
    },
    tHandleLock: {
      title: "Glais a' ghlas",
      locked: "Tha a' ghlas dùinte",
    },
    cableLock: {
      title: "Cuir a-steach a' ghlas-chàbaill",
      locked: "Tha a' ghlas-chàbaill dùinte",
      text: 'Cuir a-steach am prìne bho raca an stèisein gus an glais e, agus an uair sin tarraing e gus dèanamh cinnteach gu bheil e tèarainte.',
      accessibilityButtonCableLock: "Tha a' ghlas-chàbaill dùinte",
      watchTutorial: 'Coimhead air an oideachadh',
    },
    rackLock: {
      title: 'Cuir an càball timcheall an raca agus glais e.',
      text: 'Cuir am prìne bhon bhasgaid dhan fhorc-aghaidh gus an glais e, agus an uair sin tarraing e gus dèanamh cinnteach gu bheil e tèarainte.',
      locked: 'Tha glas an raca dùinte',
      watchTutorial: 'Coimhead air an oideachadh',
    },
    dockBike: {
      title: 'Cuir am baidhsagal san raca gus a ghlasadh.',
      locked: 'Tha am baidhsagal san raca agus glaiste.',
      text: 'Dèan cinnteach gu bheil e ceart san raca gus an glais e, agus an uair sin tarraing am baidhsagal gus dèanamh cinnteach gu bheil e tèarainte.',
    },
    onBikeLock: {
      title: 'Glais am baidhsagal',
      locked: 'Tha am baidhsagal glaiste',
      watchTutorial: 'Coimhead air an oideachadh',
      text: "Dùin a' ghlas air a' bhaidhsagal, agus an uair sin tarraing i gus dèanamh cinnteach gu bheil i tèarainte.",
    },
    ringLockOmniNoCable: {
      title: "Glais a' ghlas-fhàinne",
      text: "Sleamhnaich a' ghlas-fhàinne tro na spògan gus am bi i gu tur na h-àite; nì i aon bhìog. An dèidh greiseag nì i dà bhìog eile gus dearbhadh gu bheil i glaiste.",
      connectingLock: "A' ceangal ris a' ghlais...",
      locked: "Tha a' ghlas-fhàinne dùinte",
      watchTutorial: 'Coimhead air an oideachadh',
    },
    doorIsLock: {
      title: 'Tha an doras glaiste.',
      doorOpen: 'Glais an doras.',
      lockDoor:
        "Glais doras a' phreasa le bhith ga dhùnadh gu daingeann. Dearbhaich gu bheil an doras glaiste.",
      doorClosed: 'Tha an doras glaiste.',
    },
    damageReport: {
      title:
        "Thoir sùil air a' bhodhaig airson sgoltaidhean, tuill, agus uidheam a dhìth no air a mhilleadh:",
      warningText: "Cumaidh d' aithisg an ath neach sàbhailte.",
    },
    photo: {
      title: 'Cuir thugainn dealbh de gach nì.',
      cameraTextHeaderBike: "A bheil {{itemName}} gu lèir agus a' ghlas dùinte ri fhaicinn?",
      cameraTextHeaderNoke: 'A bheil na nithean agad sa phreas ri fhaicinn?',
      cameraTextTopBike: 'Tog dealbh den bhaidhsagal gu lèir agus den ghlais dhùinte.',
      cameraTextTopNoke: 'Tog dealbh de na nithean agad sa phreas mus glais thu e.',
      cameraTextTopKayak: 'Tog dealbh den chaidheag gu lèir agus den ghlais dhùinte.',
      endCameraTextTopKayak: 'A bheil a h-uile nì agus an doras glaiste ri fhaicinn? (3/3)',
      cameraConfirmationTextKayak:
        "Dèan cinnteach gu bheil a' bhodhaig gu lèir agus an t-uidheam ri fhaicinn.",
      cameraConfirmationTextNoke: "A bheil a' ghlas dùinte ri fhaicinn?",
      cameraConfirmationTextBike: "A bheil am baidhsagal gu lèir agus a' ghlas dùinte san dealbh?",
      cameraConstraintText:
        'Thèid an dealbh seo a ghleidheadh mar dhearbhadh gun deach {{itemName}} a thilleadh ann an deagh staid.',
      sheetHeaderKayak:
        "Glais doras a' phreasa le bhith ga dhùnadh gu daingeann. Tog dealbh de gach nì agus den doras ghlaiste.",
      sheetDescriptionKayak:
        "Thèid an dealbh seo a ghleidheadh mar dhearbhadh gu bheil am preas glaiste agus gun deach a' chaidheag a thilleadh ann an deagh staid.",
      sheetHeaderBike: 'Tog dealbh den bhaidhsagal gu lèir agus den ghlais dhùinte',
      sheetDescriptionBike:
        'Thèid an dealbh seo a ghleidheadh mar dhearbhadh gun deach am baidhsagal a thilleadh ann an deagh staid.',
      sheetHeaderScooter: 'Tog dealbh den sgùtair gu lèir agus den ghlais dhùinte',
      sheetDescriptionScooter:
        'Thèid an dealbh seo a ghleidheadh mar dhearbhadh gun deach an sgùtair a thilleadh ann an deagh staid.',
      sheetHeaderLawngame:
        'Glais an doras gu daingeann. Tog dealbh de gach nì agus den doras ghlaiste.',
      sheetDescriptionLawngame:
        'Thèid an dealbh seo a ghleidheadh mar dhearbhadh gun deach a h-uile nì a thilleadh ann an deagh staid.',
      sheetHeaderDefault: 'Tog dealbh den nì air mhàl agus den ghlais dhùinte',
      sheetDescriptionDefault:
        'Thèid an dealbh seo a ghleidheadh mar dhearbhadh gun deach an nì a thilleadh ann an deagh staid.',
      sheetHeaderKayakDamage:
        "Tionndaidh a' chaidheag bun-os-cionn agus tog dealbh den bhodhaig gu lèir agus den uidheam",
      sheetDescriptionKayakDamage:
        'Thèid an dealbh seo a ghleidheadh mar dhearbhadh air staid na bodhaig. Faodaidh tu milleadh aithris air an ath sgrìn.',
      sheetHeaderBikeDamage: 'Tog dealbh den bhaidhsagal gu lèir airson sgrùdadh millidh',
      sheetDescriptionBikeDamage:
        "Thèid an dealbh seo a ghleidheadh mar dhearbhadh air staid a' bhaidhsagail. Faodaidh tu milleadh aithris air an ath sgrìn.",
      sheetHeaderScooterDamage: 'Tog dealbh den sgùtair gu lèir airson sgrùdadh millidh',
      sheetDescriptionScooterDamage:
        'Thèid an dealbh seo a ghleidheadh mar dhearbhadh air staid an sgùtair. Faodaidh tu milleadh aithris air an ath sgrìn.',
      sheetHeaderLawngameDamage: 'Tog dealbh de gach nì airson sgrùdadh millidh',
      sheetDescriptionLawngameDamage:
        'Thèid an dealbh seo a ghleidheadh mar dhearbhadh air staid nan nithean. Faodaidh tu milleadh aithris air an ath sgrìn.',
      sheetHeaderDefaultDamage: 'Tog dealbh den nì air mhàl airson sgrùdadh millidh',
      sheetDescriptionDefaultDamage:
        'Thèid an dealbh seo a ghleidheadh mar dhearbhadh air staid an nì. Faodaidh tu milleadh aithris air an ath sgrìn.',
    },
    voucher: {
      applied: '{{code}} air a chleachdadh',
      title: 'Cuir bhòtsar ris',
    },
    buttons: {
      openDoor: 'Fosgail an doras',
      ringLockIsLocked: "Tha a' ghlas-fhàinne dùinte",
      doorIsLocked: 'Tha an doras glaiste',
      allItemsReturned: 'A h-uile nì air ais',
      openLocker: 'Fosgail am preas',
    },
  },
  toast: {
    error: {
      ending: "Mearachd a' cur crìoch air a' mhàl",
      applyingVoucher: "Mearachd a' cleachdadh a' bhòtsair",
      unlocking: "Cha b' urrainnear an t-uidheam fhosgladh",
      uploadingPhoto: "Mearachd a' luchdadh suas an deilbh",
    },
    success: {
      voucherApplied: 'Bhòtsar air a chleachdadh',
      voucherAppliedDesc: 'Chaidh am bhòtsar agad a chleachdadh',
      unlocked: 'Uidheam fosgailte',
      rentalEnded: 'Màl crìochnaichte',
    },
  },
  errors: {
    bluetoothPermissionDenied: 'Chaidh cead Bluetooth a dhiùltadh',
    unableToCommunicate:
      'Cha ghabh conaltradh ri {{hardwareProduct}}. Dèan cinnteach gu bheil thu faisg air agus feuch a-rithist.',
    userDidNotCloseLock: "Tha coltas nach do dhùin thu a' ghlas ceart. Feuch a-rithist.",
  },
};
