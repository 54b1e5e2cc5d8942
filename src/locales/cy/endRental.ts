/*
 * Provides the Welsh wording for returning rented equipment and closing the rental, with the same
 * key layout as its Czech counterpart because both are typed by the same schema entry. Top-level
 * strings cover the location check and the summary, steps covers the physical tasks and their
 * confirmations, and toast and errors cover results and failures. The eight toast messages repeat
 * the Welsh texts under rental.toast in the components object, so a wording change has to be made
 * in both to stay consistent. No code runs here beyond building the object.
 */
import type { Translation } from '../schema';

/**
 * The placeholders itemName and hardwareProduct come straight after the Welsh article, so pass a
 * bare noun without its own article; code in voucher.applied stands alone, giving "Defnyddiwyd
 * ABC" for "ABC". Many strings use double quotes because Welsh contractions such as wedi'i contain
 * apostrophes. Similar keys have different jobs: lockPadlock asks the user to close the padlock,
 * while padLock covers searching for it and confirming it. In photo, each sheetHeader and
 * sheetDescription pair has a Damage twin: the plain description speaks of proof of a good return,
 * the twin of recording condition, and it promises damage reporting on the next screen, which ties
 * it to screen order.
 */
export const endRental: Translation['endRental'] = {
  completeReturnProcess: 'Cwblhewch y broses ddychwelyd',
  notChargedMessage: 'Ni chodir tâl arnoch. Diolch, ac ymddiheuriadau am yr anghyfleustra.',
  checkLocation: "Gwirio'r Lleoliad",
  confirmLocation: 'Cadarnhewch eich lleoliad dychwelyd.',
  returnStation: 'Gorsaf Ddychwelyd',
  atLocation: 'Rydw i yn y lleoliad dychwelyd',
  thankYou: 'Diolch!',
  rentalEnded: 'Daeth y llogi i ben yn llwyddiannus',
  rentalSummary: "Crynodeb o'r Llogi",
  activity: 'Gweithgaredd',
  duration: 'Hyd',
  total: 'Cyfanswm',
  rateAndFinish: 'Sgorio a Gorffen',
  error: 'Gwall',
  cameraHeader: {
    showsItemsAndDoor: "Ydy'r holl eitemau a'r drws wedi'i gloi i'w gweld? 3/3",
  },
  steps: {
    returned: {
      title: "Gwiriwch fod y rhain wedi'u dychwelyd:",
      placeAllItems: 'Rhowch yr holl eitemau yn y locer.',
      allReturned: "Mae'r holl eitemau wedi'u dychwelyd.",
      allReturnedV2: "Mae'r holl eitemau wedi'u dychwelyd i'r locer.",
    },
    returnedBikeRoom: {
      title: "Ydych chi wedi tynnu'r holl eitemau allan?",
      allReturned: "Mae'r holl eitemau wedi'u tynnu allan.",
    },
    lockPadlock: {
      title: 'Clowch y clo clap',
      locked: "Mae'r clo clap wedi'i gloi",
    },
    lockSwingLock: {
      title: 'Clowch y clo',
      locked: "Mae'r clo wedi'i gloi",
    },
    relockPadlock: {
      title: "Wedi'i ail-gloi cyn gadael.",
      locked: "Mae'r clo clap wedi'i ail-gloi",
    },
    relockSwing: {
      title: "Wedi'i ail-gloi cyn gadael.",
      locked: "Mae'r clo wedi'i ail-gloi",
    },
    unlockPadlock: {
      title: 'Datgloi',
      unlocked: "Wedi'i ddatgloi",
    },
    location: {
      title: 'Gwirio eich lleoliad',
      confirmed: "Lleoliad wedi'i gadarnhau",
    },
    ringLock: {
      title: 'Clowch y clo cylch',
      connectingLock: "Cysylltu â'r clo...",
      locked: "Mae'r clo cylch wedi'i gloi",
      text: "Gwthiwch y cylch cloi i lawr i ddiogelu'r beic, a gwnewch yn siŵr ei fod wedi cau'n llwyr cyn mynd ymlaen.",
      watchTutorial: "Gwylio'r Tiwtorial",
    },
    connection: {
      title: "Cysylltu â'r clo",
      locked: "Wedi cysylltu â'r clo",
    },
    padLock: {
      title: 'Chwilio am y clo clap.',
      locked: "Clo clap wedi'i gadarnhau.",
      text: "Pwyswch a daliwch y botwm ar y clo clap nes bod y golau'n troi'n wyrdd.",
    },
    swingLock: {
      title: 'Chwilio am y clo.',
      text: "Trowch y ddolen yn groes i'r cloc, yna tynnwch.",
      locked: "Clo wedi'i gadarnhau.",
    },
    tHandle: {
      title: 'Chwilio am y clo.',
      locked: "Clo wedi'i gadarnhau.",
      text: "Trowch y clo yn groes i'r cloc i ddatgloi'r locer.",
    },
    tHandleLock: {
      title: 'Clowch y clo',
      locked: "Mae'r clo wedi'i gloi",
    },
    cableLock: {
      title: 'Rhowch y clo cebl i mewn',
      locked: "Mae'r clo cebl wedi'i gloi",
      text: 'Rhowch y pin o rac yr orsaf i mewn nes iddo gloi, yna ceisiwch dynnu i wneud yn siŵr ei fod yn sownd.',
      accessibilityButtonCableLock: "Mae'r clo cebl wedi'i gloi",
      watchTutorial: "Gwylio'r Tiwtorial",
    },
    rackLock: {
      title: "Rhowch y cebl o amgylch y rac a'i gloi.",
      text: "Rhowch y pin o'r fasged yn y fforc flaen nes iddo gloi, yna ceisiwch dynnu i wneud yn siŵr ei fod yn sownd.",
      locked: "Mae clo'r rac wedi'i gloi",
      watchTutorial: "Gwylio'r Tiwtorial",
    },
    dockBike: {
      title: "Rhowch y beic yn y rac i'w gloi.",
      locked: "Mae'r beic yn y rac ac wedi'i gloi.",
      text: "Gwnewch yn siŵr ei fod yn ei le'n iawn fel ei fod yn cloi, yna ceisiwch dynnu'r beic i wneud yn siŵr ei fod yn sownd.",
    },
    onBikeLock: {
      title: 'Clowch y beic',
      locked: "Mae'r beic wedi'i gloi",
      watchTutorial: "Gwylio'r Tiwtorial",
      text: 'Caewch y clo ar y beic, yna ceisiwch dynnu i wneud yn siŵr ei fod yn sownd.',
    },
    ringLockOmniNoCable: {
      title: 'Clowch y clo cylch',
      text: "Llithrwch y clo cylch drwy'r sbôcs nes ei fod yn llwyr yn ei le; bydd yn bipio unwaith. Ar ôl ychydig eiliadau bydd yn bipio ddwywaith eto i gadarnhau ei fod wedi cloi.",
      connectingLock: "Cysylltu â'r clo...",
      locked: "Mae'r clo cylch wedi'i gloi",
      watchTutorial: "Gwylio'r Tiwtorial",
    },
    doorIsLock: {
      title: "Mae'r drws wedi'i gloi.",
      doorOpen: 'Clowch y drws.',
      lockDoor: "Clowch ddrws y locer drwy ei gau'n gadarn. Cadarnhewch fod y drws wedi'i gloi.",
      doorClosed: "Mae'r drws wedi'i gloi.",
    },
    damageReport: {
      title:
        "Gwiriwch y corff am graciau a thyllau, ac am ategolion sydd ar goll neu wedi'u difrodi:",
      warningText: "Mae eich adroddiad yn cadw'r llogwr nesaf yn ddiogel.",
    },
    photo: {
      title: "Anfonwch lun o'r holl eitemau.",
      cameraTextHeaderBike: "Ydy'r {{itemName}} cyfan a'r clo wedi'i gloi i'w gweld?",
      cameraTextHeaderNoke: "Ydy eich eitemau yn y locer i'w gweld?",
      cameraTextTopBike: "Tynnwch lun o'r beic cyfan a'r clo wedi'i gloi.",
      cameraTextTopNoke: "Tynnwch lun o'ch eitemau yn y locer cyn cloi.",
      cameraTextTopKayak: "Tynnwch lun o'r caiac cyfan a'r clo wedi'i gloi.",
      endCameraTextTopKayak: "Ydy'r holl eitemau a'r drws wedi'i gloi i'w gweld? (3/3)",
      cameraConfirmationTextKayak: "Gwnewch yn siŵr fod y corff cyfan a'r ategolion i'w gweld.",
      cameraConfirmationTextNoke: "Ydy'r clo wedi'i gloi i'w weld?",
      cameraConfirmationTextBike: "Ydy'r llun yn dangos y beic cyfan a'r clo wedi'i gloi?",
      cameraConstraintText:
        "Caiff y llun hwn ei gadw fel prawf fod y {{itemName}} wedi'i ddychwelyd mewn cyflwr da.",
      sheetHeaderKayak:
        "Clowch ddrws y locer drwy ei gau'n gadarn. Tynnwch lun o'r holl eitemau a'r drws wedi'i gloi.",
      sheetDescriptionKayak:
        "Caiff y llun hwn ei gadw fel prawf fod y locer wedi'i gloi a'r caiac wedi'i ddychwelyd mewn cyflwr da.",
      sheetHeaderBike: "Tynnwch lun o'r beic cyfan a'r clo wedi'i gloi",
      sheetDescriptionBike:
        "Caiff y llun hwn ei gadw fel prawf fod y beic wedi'i ddychwelyd mewn cyflwr da.",
      sheetHeaderScooter: "Tynnwch lun o'r sgwter cyfan a'r clo wedi'i gloi",
      sheetDescriptionScooter:
        "Caiff y llun hwn ei gadw fel prawf fod y sgwter wedi'i ddychwelyd mewn cyflwr da.",
      sheetHeaderLawngame:
        "Clowch y drws yn gadarn. Tynnwch lun o'r holl eitemau a'r drws wedi'i gloi.",
      sheetDescriptionLawngame:
        "Caiff y llun hwn ei gadw fel prawf fod yr holl eitemau wedi'u dychwelyd mewn cyflwr da.",
      sheetHeaderDefault: "Tynnwch lun o'r eitem a logwyd a'r clo wedi'i gloi",
      sheetDescriptionDefault:
        "Caiff y llun hwn ei gadw fel prawf fod yr eitem wedi'i dychwelyd mewn cyflwr da.",
      sheetHeaderKayakDamage: "Trowch y caiac drosodd a thynnwch lun o'r corff cyfan a'r ategolion",
      sheetDescriptionKayakDamage:
        'Caiff y llun hwn ei gadw fel prawf o gyflwr y corff. Gallwch roi gwybod am ddifrod ar y sgrin nesaf.',
      sheetHeaderBikeDamage: "Tynnwch lun o'r beic cyfan i archwilio difrod",
      sheetDescriptionBikeDamage:
        'Caiff y llun hwn ei gadw fel prawf o gyflwr y beic. Gallwch roi gwybod am ddifrod ar y sgrin nesaf.',
      sheetHeaderScooterDamage: "Tynnwch lun o'r sgwter cyfan i archwilio difrod",
      sheetDescriptionScooterDamage:
        'Caiff y llun hwn ei gadw fel prawf o gyflwr y sgwter. Gallwch roi gwybod am ddifrod ar y sgrin nesaf.',
      sheetHeaderLawngameDamage: "Tynnwch lun o'r holl eitemau i archwilio difrod",
      sheetDescriptionLawngameDamage:
        'Caiff y llun hwn ei gadw fel prawf o gyflwr yr eitemau. Gallwch roi gwybod am ddifrod ar y sgrin nesaf.',
      sheetHeaderDefaultDamage: "Tynnwch lun o'r eitem a logwyd i archwilio difrod",
      sheetDescriptionDefaultDamage:
        'Caiff y llun hwn ei gadw fel prawf o gyflwr yr eitem. Gallwch roi gwybod am ddifrod ar y sgrin nesaf.',
    },
    voucher: {
      applied: 'Defnyddiwyd {{code}}',
      title: 'Ychwanegu taleb',
    },
    buttons: {
      openDoor: 'Agor y drws',
      ringLockIsLocked: "Mae'r clo cylch wedi'i gloi",
      doorIsLocked: "Mae'r drws wedi'i gloi",
      allItemsReturned: 'Dychwelwyd popeth',
      openLocker: 'Agor y locer',
    },
  },
  toast: {
    error: {
      ending: "Gwall wrth ddod â'r llogi i ben",
      applyingVoucher: "Gwall wrth ddefnyddio'r daleb",
      unlocking: "Methwyd â datgloi'r offer",
      uploadingPhoto: "Gwall wrth uwchlwytho'r llun",
    },
    success: {
      voucherApplied: 'Defnyddiwyd y daleb',
      voucherAppliedDesc: 'Defnyddiwyd eich taleb yn llwyddiannus',
      unlocked: "Offer wedi'i ddatgloi",
      rentalEnded: 'Daeth y llogi i ben',
    },
  },
  errors: {
    bluetoothPermissionDenied: 'Gwrthodwyd caniatâd Bluetooth',
    unableToCommunicate:
      "Methu cyfathrebu â'r {{hardwareProduct}}. Gwnewch yn siŵr eich bod yn agos ato a rhowch gynnig arall arni.",
    userDidNotCloseLock: "Mae'n ymddangos na chaewyd y clo'n iawn. Rhowch gynnig arall arni.",
  },
};
