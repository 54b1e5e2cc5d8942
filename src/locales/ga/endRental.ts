/*
 * Provides the Irish text that leads a rider through returning a rental: confirming the location,
 * closing whichever lock applies, photographing the items and reading the summary. Most of it sits
 * under steps, where an entry typically pairs a title, as the instruction or progress text, with a
 * second string for the completed state, and sometimes adds longer help. The order of entries in
 * the object sets no sequence; whatever displays them chooses the step and the moment. Separate
 * toast and errors groups cover results and failures, and the eight toast strings match those
 * under rental.toast in the Irish components text.
 */
import type { Translation } from '../schema';

/**
 * Photo texts come in two sets for kayak, bike, scooter, lawn game and a default item. The plain
 * set presents the picture as proof of a return in good condition; the Damage set presents it as
 * proof of condition and promises damage reporting on the next screen, so swapping them would
 * misinform the rider. The Irish article already precedes itemName and hardwareProduct, so pass
 * the noun alone: "rothar" gives "An bhfuil an rothar ar fad...". The 3/3 markers are fixed text
 * and won't follow a changed number of photos. In doorIsLock, doorOpen is the instruction to lock,
 * while doorClosed reports the locked state.
 */
export const endRental: Translation['endRental'] = {
  completeReturnProcess: 'Críochnaigh an próiseas fillte, le do thoil',
  notChargedMessage:
    'Ní ghearrfar táille ort. Go raibh maith agat, agus gabh ár leithscéal as an gcur isteach.',
  checkLocation: 'Seiceáil an Suíomh',
  confirmLocation: 'Deimhnigh an suíomh fillte, le do thoil.',
  returnStation: 'Stáisiún Fillte',
  atLocation: 'Táim ag an suíomh fillte',
  thankYou: 'Go raibh maith agat!',
  rentalEnded: "D'éirigh le críochnú an chíosa",
  rentalSummary: 'Achoimre ar an gCíos',
  activity: 'Gníomhaíocht',
  duration: 'Fad',
  total: 'Iomlán',
  rateAndFinish: 'Rátáil agus Críochnaigh',
  error: 'Earráid',
  cameraHeader: {
    showsItemsAndDoor: 'An bhfuil gach rud agus an doras faoi ghlas le feiceáil? 3/3',
  },
  steps: {
    returned: {
      title: 'Seiceáil go bhfuil siad seo ar ais:',
      placeAllItems: 'Cuir gach rud sa taisceadán.',
      allReturned: 'Tá gach rud ar ais.',
      allReturnedV2: 'Tá gach rud ar ais sa taisceadán.',
    },
    returnedBikeRoom: {
      title: 'Ar thóg tú gach rud amach?',
      allReturned: 'Tógadh gach rud amach.',
    },
    lockPadlock: {
      title: 'Cuir an glas fraincín faoi ghlas',
      locked: 'Tá an glas fraincín dúnta',
    },
    lockSwingLock: {
      title: 'Dún an glas',
      locked: 'Tá an glas dúnta',
    },
    relockPadlock: {
      title: 'Faoi ghlas arís roimh imeacht.',
      locked: 'Tá an glas fraincín dúnta arís',
    },
    relockSwing: {
      title: 'Faoi ghlas arís roimh imeacht.',
      locked: 'Tá an glas dúnta arís',
    },
    unlockPadlock: {
      title: 'Á dhíghlasáil',
      unlocked: 'Díghlasáilte',
    },
    location: {
      title: 'Do shuíomh á sheiceáil',
      confirmed: 'Suíomh deimhnithe',
    },
    ringLock: {
      title: 'Dún an glas fáinne',
      connectingLock: 'Ag nascadh leis an nglas...',
      locked: 'Tá an glas fáinne dúnta',
      text: 'Brúigh an fáinne glasála síos chun an rothar a dhaingniú, agus cinntigh go bhfuil sé dúnta go hiomlán sula leanann tú ar aghaidh.',
      watchTutorial: 'Féach ar an Rang Teagaisc',
    },
    connection: {
      title: 'Ag nascadh leis an nglas',
      locked: 'Nasctha leis an nglas',
    },
    padLock: {
      title: 'Glas fraincín á chuardach.',
      locked: 'Glas fraincín deimhnithe.',
      text: 'Coinnigh an cnaipe ar an nglas fraincín brúite go dtí go n-iompaíonn an solas glas.',
    },
    swingLock: {
      title: 'Glas á chuardach.',
      text: 'Cas an hanla tuathalach, ansin tarraing.',
      locked: 'Glas deimhnithe.',
    },
    tHandle: {
      title: 'Glas á chuardach.',
      locked: 'Glas deimhnithe.',
      text: 'Cas an glas tuathalach chun an taisceadán a oscailt.',
    },
    tHandleLock: {
      title: 'Dún an glas',
      locked: 'Tá an glas dúnta',
    },
    cableLock: {
      title: 'Cuir an glas cábla isteach',
      locked: 'Tá an glas cábla dúnta',
      text: 'Cuir an pionna ó raca an stáisiúin isteach go dtí go nglasálann sé, ansin tarraing é lena chinntiú go bhfuil sé daingean.',
      accessibilityButtonCableLock: 'Tá an glas cábla dúnta',
      watchTutorial: 'Féach ar an Rang Teagaisc',
    },
    rackLock: {
      title: 'Cuir an cábla timpeall an raca agus dún é.',
      text: 'Cuir an pionna ón gciseán isteach sa ghabhlóg thosaigh go dtí go nglasálann sé, ansin tarraing é lena chinntiú go bhfuil sé daingean.',
      locked: 'Tá glas an raca dúnta',
      watchTutorial: 'Féach ar an Rang Teagaisc',
    },
    dockBike: {
      title: 'Cuir an rothar sa raca chun é a chur faoi ghlas.',
      locked: 'Tá an rothar sa raca agus faoi ghlas.',
      text: 'Cinntigh go bhfuil sé sa raca i gceart ionas go nglasálann sé, ansin tarraing an rothar lena chinntiú go bhfuil sé daingean.',
    },
    onBikeLock: {
      title: 'Cuir an rothar faoi ghlas',
      locked: 'Tá an rothar faoi ghlas',
      watchTutorial: 'Féach ar an Rang Teagaisc',
      text: 'Dún an glas ar an rothar, ansin tarraing é lena chinntiú go bhfuil sé daingean.',
    },
    ringLockOmniNoCable: {
      title: 'Dún an glas fáinne',
      text: 'Sleamhnaigh an glas fáinne trí na spócaí go dtí go bhfuil sé ina áit go hiomlán; bípfidh sé uair amháin. Tar éis tamaillín, bípfidh sé faoi dhó eile lena dheimhniú go bhfuil sé faoi ghlas.',
      connectingLock: 'Ag nascadh leis an nglas...',
      locked: 'Tá an glas fáinne dúnta',
      watchTutorial: 'Féach ar an Rang Teagaisc',
    },
    doorIsLock: {
      title: 'Tá an doras faoi ghlas.',
      doorOpen: 'Cuir an doras faoi ghlas.',
      lockDoor:
        'Cuir doras an taisceadáin faoi ghlas trína dhúnadh go daingean. Deimhnigh go bhfuil an doras faoi ghlas.',
      doorClosed: 'Tá an doras faoi ghlas.',
    },
    damageReport: {
      title:
        'Seiceáil an chabhail le haghaidh scoilteanna, poll, agus oiriúintí atá ar iarraidh nó damáistithe:',
      warningText: 'Coinníonn do thuairisc an chéad duine eile slán.',
    },
    photo: {
      title: 'Seol grianghraf de gach rud.',
      cameraTextHeaderBike: 'An bhfuil an {{itemName}} ar fad agus an glas dúnta le feiceáil?',
      cameraTextHeaderNoke: 'An bhfuil do chuid rudaí sa taisceadán le feiceáil?',
      cameraTextTopBike: 'Tóg grianghraf den rothar ar fad agus den ghlas dúnta.',
      cameraTextTopNoke: 'Tóg grianghraf de do chuid rudaí sa taisceadán roimh é a ghlasáil.',
      cameraTextTopKayak: 'Tóg grianghraf den chadhc ar fad agus den ghlas dúnta.',
      endCameraTextTopKayak: 'An bhfuil gach rud agus an doras faoi ghlas le feiceáil? (3/3)',
      cameraConfirmationTextKayak:
        'Cinntigh go bhfuil an chabhail ar fad agus na hoiriúintí le feiceáil.',
      cameraConfirmationTextNoke: 'An bhfuil an glas dúnta le feiceáil?',
      cameraConfirmationTextBike:
        'An bhfuil an rothar ar fad agus an glas dúnta le feiceáil sa ghrianghraf?',
      cameraConstraintText:
        'Stórálfar an grianghraf seo mar chruthúnas go bhfuil an {{itemName}} ar ais i ndea-bhail.',
      sheetHeaderKayak:
        'Cuir doras an taisceadáin faoi ghlas trína dhúnadh go daingean. Tóg grianghraf de gach rud agus den doras faoi ghlas.',
      sheetDescriptionKayak:
        'Stórálfar an grianghraf seo mar chruthúnas go bhfuil an taisceadán faoi ghlas agus an cadhc ar ais i ndea-bhail.',
      sheetHeaderBike: 'Tóg grianghraf den rothar ar fad agus den ghlas dúnta',
      sheetDescriptionBike:
        'Stórálfar an grianghraf seo mar chruthúnas go bhfuil an rothar ar ais i ndea-bhail.',
      sheetHeaderScooter: 'Tóg grianghraf den scútar ar fad agus den ghlas dúnta',
      sheetDescriptionScooter:
        'Stórálfar an grianghraf seo mar chruthúnas go bhfuil an scútar ar ais i ndea-bhail.',
      sheetHeaderLawngame:
        'Cuir an doras faoi ghlas go daingean. Tóg grianghraf de gach rud agus den doras faoi ghlas.',
      sheetDescriptionLawngame:
        'Stórálfar an grianghraf seo mar chruthúnas go bhfuil gach rud ar ais i ndea-bhail.',
      sheetHeaderDefault: 'Tóg grianghraf den rud ar cíos agus den ghlas dúnta',
      sheetDescriptionDefault:
        'Stórálfar an grianghraf seo mar chruthúnas go bhfuil an rud ar ais i ndea-bhail.',
      sheetHeaderKayakDamage:
        'Iompaigh an cadhc bunoscionn agus tóg grianghraf den chabhail ar fad agus de na hoiriúintí',
      sheetDescriptionKayakDamage:
        'Stórálfar an grianghraf seo mar chruthúnas ar bhail na cabhlach. Is féidir damáiste a thuairisciú ar an gcéad scáileán eile.',
      sheetHeaderBikeDamage: 'Tóg grianghraf den rothar ar fad don tseiceáil damáiste',
      sheetDescriptionBikeDamage:
        'Stórálfar an grianghraf seo mar chruthúnas ar bhail an rothair. Is féidir damáiste a thuairisciú ar an gcéad scáileán eile.',
      sheetHeaderScooterDamage: 'Tóg grianghraf den scútar ar fad don tseiceáil damáiste',
      sheetDescriptionScooterDamage:
        'Stórálfar an grianghraf seo mar chruthúnas ar bhail an scútair. Is féidir damáiste a thuairisciú ar an gcéad scáileán eile.',
      sheetHeaderLawngameDamage: 'Tóg grianghraf de gach rud don tseiceáil damáiste',
      sheetDescriptionLawngameDamage:
        'Stórálfar an grianghraf seo mar chruthúnas ar bhail na rudaí. Is féidir damáiste a thuairisciú ar an gcéad scáileán eile.',
      sheetHeaderDefaultDamage: 'Tóg grianghraf den rud ar cíos don tseiceáil damáiste',
      sheetDescriptionDefaultDamage:
        'Stórálfar an grianghraf seo mar chruthúnas ar bhail an ruda. Is féidir damáiste a thuairisciú ar an gcéad scáileán eile.',
    },
    voucher: {
      applied: '{{code}} curtha i bhfeidhm',
      title: 'Cuir dearbhán leis',
    },
    buttons: {
      openDoor: 'Oscail an Doras',
      ringLockIsLocked: 'Tá an Glas Fáinne Dúnta',
      doorIsLocked: 'Tá an Doras faoi Ghlas',
      allItemsReturned: 'Gach Rud ar Ais',
      openLocker: 'Oscail an Taisceadán',
    },
  },
  toast: {
    error: {
      ending: 'Earráid agus an cíos á chríochnú',
      applyingVoucher: 'Earráid agus an dearbhán á chur i bhfeidhm',
      unlocking: 'Níorbh fhéidir an trealamh a dhíghlasáil',
      uploadingPhoto: 'Earráid agus an grianghraf á uaslódáil',
    },
    success: {
      voucherApplied: 'Dearbhán Curtha i bhFeidhm',
      voucherAppliedDesc: 'Cuireadh do dhearbhán i bhfeidhm',
      unlocked: 'Trealamh díghlasáilte',
      rentalEnded: 'Cíos críochnaithe',
    },
  },
  errors: {
    bluetoothPermissionDenied: 'Diúltaíodh cead Bluetooth',
    unableToCommunicate:
      'Ní féidir cumarsáid a dhéanamh leis an {{hardwareProduct}}. Cinntigh go bhfuil tú in aice leis agus bain triail eile as.',
    userDidNotCloseLock: 'Is cosúil nár dhún tú an glas i gceart. Bain triail eile as.',
  },
};
