/*
 * Carries the Finnish wording for returning rented equipment, from checking the location through
 * locking, photos and damage inspection to the final summary and its toasts. The steps branch
 * keeps separate instructions for each kind of lock, because the physical action differs: one is
 * pressed down, another turned anticlockwise, another pushed in until it catches and then pulled
 * as a test. Choosing the group that fits the hardware is left to the code that reads it, and a
 * wrong choice would still display a fluent but useless instruction. Toast and error texts sit
 * apart from the steps and describe results.
 */
import type { Translation } from '../schema';

/**
 * Inserted names are kept uninflected: cameraTextHeaderBike puts itemName in brackets after laite,
 * and unableToCommunicate puts the case ending on laitteeseen, so hardwareProduct X gives
 * "X-laitteeseen". Keep that shape when rewording, or the name will need an ending it cannot get.
 * The ringLockOmniNoCable text describes one beep, then two more as confirmation, three in total,
 * so it must agree with how the lock behaves. doorIsLock holds both states: doorOpen asks the user
 * to lock the door, while title and doorClosed say it is locked. Damage photo texts mention
 * reporting on the next view, which the screen order must honour.
 */
export const endRental: Translation['endRental'] = {
  completeReturnProcess: 'Viimeistele palautus',
  notChargedMessage: 'Sinua ei veloiteta. Kiitos, ja pahoittelut vaivasta.',
  checkLocation: 'Tarkista sijainti',
  confirmLocation: 'Vahvista palautuspaikka.',
  returnStation: 'Palautusasema',
  atLocation: 'Olen palautuspaikalla',
  thankYou: 'Kiitos!',
  rentalEnded: 'Vuokraus päättyi',
  rentalSummary: 'Vuokrauksen yhteenveto',
  activity: 'Aktiviteetti',
  duration: 'Kesto',
  total: 'Yhteensä',
  rateAndFinish: 'Arvioi ja lopeta',
  error: 'Virhe',
  cameraHeader: {
    showsItemsAndDoor: 'Näkyvätkö kaikki varusteet ja lukittu ovi? 3/3',
  },
  steps: {
    returned: {
      title: 'Tarkista palautus:',
      placeAllItems: 'Laita kaikki varusteet lokeroon.',
      allReturned: 'Kaikki varusteet on palautettu.',
      allReturnedV2: 'Kaikki varusteet on palautettu lokeroon.',
    },
    returnedBikeRoom: {
      title: 'Otitko kaikki tavarat mukaasi?',
      allReturned: 'Kaikki tavarat on otettu pois.',
    },
    lockPadlock: {
      title: 'Lukitse riippulukko',
      locked: 'Riippulukko on lukittu',
    },
    lockSwingLock: {
      title: 'Lukitse lukko',
      locked: 'Lukko on lukittu',
    },
    relockPadlock: {
      title: 'Lukittu uudelleen ennen lähtöä.',
      locked: 'Riippulukko on taas lukittu',
    },
    relockSwing: {
      title: 'Lukittu uudelleen ennen lähtöä.',
      locked: 'Lukko on taas lukittu',
    },
    unlockPadlock: {
      title: 'Avataan lukitusta',
      unlocked: 'Lukitus avattu',
    },
    location: {
      title: 'Tarkistetaan sijaintiasi',
      confirmed: 'Sijainti vahvistettu',
    },
    ringLock: {
      title: 'Lukitse runkolukko',
      connectingLock: 'Yhdistetään lukkoon...',
      locked: 'Runkolukko on lukittu',
      text: 'Lukitse pyörä painamalla runkolukon kaari alas. Varmista ennen jatkamista, että lukko on kokonaan kiinni.',
      watchTutorial: 'Katso ohje',
    },
    connection: {
      title: 'Yhdistetään lukkoon',
      locked: 'Yhdistetty lukkoon',
    },
    padLock: {
      title: 'Etsitään riippulukkoa.',
      locked: 'Riippulukko vahvistettu.',
      text: 'Pidä riippulukon painiketta painettuna, kunnes valo muuttuu vihreäksi.',
    },
    swingLock: {
      title: 'Etsitään lukkoa.',
      text: 'Kierrä kahvaa vastapäivään ja vedä.',
      locked: 'Lukko vahvistettu.',
    },
    tHandle: {
      title: 'Etsitään lukkoa.',
      locked: 'Lukko vahvistettu.',
      text: 'Avaa lokero kiertämällä lukkoa vastapäivään.',
    },
    tHandleLock: {
      title: 'Lukitse lukko',
      locked: 'Lukko on lukittu',
    },
    cableLock: {
      title: 'Kiinnitä vaijerilukko',
      locked: 'Vaijerilukko on lukittu',
      text: 'Työnnä aseman telineen tappi lukkoon, kunnes se lukittuu. Varmista pito vetämällä.',
      accessibilityButtonCableLock: 'Vaijerilukko on lukittu',
      watchTutorial: 'Katso ohje',
    },
    rackLock: {
      title: 'Kierrä vaijeri telineen ympäri ja lukitse.',
      text: 'Työnnä korin tappi etuhaarukkaan, kunnes se lukittuu. Varmista pito vetämällä.',
      locked: 'Telinelukko on lukittu',
      watchTutorial: 'Katso ohje',
    },
    dockBike: {
      title: 'Lukitse pyörä työntämällä se telineeseen.',
      locked: 'Pyörä on telineessä ja lukittu.',
      text: 'Pyörä lukittuu vain, jos se on kunnolla telineessä. Varmista pito vetämällä pyörästä.',
    },
    onBikeLock: {
      title: 'Lukitse pyörä',
      locked: 'Pyörä on lukittu',
      watchTutorial: 'Katso ohje',
      text: 'Sulje pyörän lukko ja varmista pito vetämällä.',
    },
    ringLockOmniNoCable: {
      title: 'Lukitse runkolukko',
      text: 'Työnnä runkolukko pinnojen välistä pohjaan asti. Se piippaa kerran. Hetken päästä se piippaa vielä kahdesti merkiksi siitä, että se on lukittu.',
      connectingLock: 'Yhdistetään lukkoon...',
      locked: 'Runkolukko on lukittu',
      watchTutorial: 'Katso ohje',
    },
    doorIsLock: {
      title: 'Ovi on lukittu.',
      doorOpen: 'Lukitse ovi.',
      lockDoor: 'Lukitse lokeron ovi sulkemalla se napakasti. Vahvista, että ovi on lukittu.',
      doorClosed: 'Ovi on lukittu.',
    },
    damageReport: {
      title:
        'Tarkista, onko rungossa halkeamia tai reikiä ja onko varusteita kadonnut tai vaurioitunut:',
      warningText: 'Ilmoituksesi pitää seuraavan vuokraajan turvassa.',
    },
    photo: {
      title: 'Lähetä kuva kaikista varusteista.',
      cameraTextHeaderBike: 'Näkyykö koko laite ({{itemName}}) ja lukittu lukko?',
      cameraTextHeaderNoke: 'Näkyvätkö tavarasi lokerossa?',
      cameraTextTopBike: 'Ota kuva koko pyörästä ja lukitusta lukosta.',
      cameraTextTopNoke: 'Ota kuva tavaroistasi lokerossa ennen lukitsemista.',
      cameraTextTopKayak: 'Ota kuva koko kajakista ja lukitusta lukosta.',
      endCameraTextTopKayak: 'Näkyvätkö kaikki varusteet ja lukittu ovi? (3/3)',
      cameraConfirmationTextKayak: 'Varmista, että koko runko ja varusteet näkyvät.',
      cameraConfirmationTextNoke: 'Näkyykö lukittu lukko?',
      cameraConfirmationTextBike: 'Näkyykö kuvassa koko pyörä ja lukittu lukko?',
      cameraConstraintText:
        'Kuva tallennetaan todisteeksi siitä, että {{itemName}}-laite on palautettu hyvässä kunnossa.',
      sheetHeaderKayak:
        'Lukitse lokeron ovi sulkemalla se napakasti. Kuvaa kaikki varusteet ja lukittu ovi.',
      sheetDescriptionKayak:
        'Kuva tallennetaan todisteeksi siitä, että lokero on lukittu ja kajakki palautettu hyvässä kunnossa.',
      sheetHeaderBike: 'Kuvaa koko pyörä ja lukittu lukko',
      sheetDescriptionBike:
        'Kuva tallennetaan todisteeksi siitä, että pyörä on palautettu hyvässä kunnossa.',
      sheetHeaderScooter: 'Kuvaa koko potkulauta ja lukittu lukko',
      sheetDescriptionScooter:
        'Kuva tallennetaan todisteeksi siitä, että potkulauta on palautettu hyvässä kunnossa.',
      sheetHeaderLawngame: 'Lukitse ovi kunnolla. Kuvaa kaikki varusteet ja lukittu ovi.',
      sheetDescriptionLawngame:
        'Kuva tallennetaan todisteeksi siitä, että kaikki varusteet on palautettu hyvässä kunnossa.',
      sheetHeaderDefault: 'Kuvaa vuokrattu varuste ja lukittu lukko',
      sheetDescriptionDefault:
        'Kuva tallennetaan todisteeksi siitä, että varuste on palautettu hyvässä kunnossa.',
      sheetHeaderKayakDamage: 'Käännä kajakki ylösalaisin ja kuvaa koko runko ja varusteet',
      sheetDescriptionKayakDamage:
        'Kuva tallennetaan todisteeksi rungon kunnosta. Voit ilmoittaa vaurioista seuraavassa näkymässä.',
      sheetHeaderBikeDamage: 'Kuvaa koko pyörä vauriotarkastusta varten',
      sheetDescriptionBikeDamage:
        'Kuva tallennetaan todisteeksi pyörän kunnosta. Voit ilmoittaa vaurioista seuraavassa näkymässä.',
      sheetHeaderScooterDamage: 'Kuvaa koko potkulauta vauriotarkastusta varten',
      sheetDescriptionScooterDamage:
        'Kuva tallennetaan todisteeksi potkulaudan kunnosta. Voit ilmoittaa vaurioista seuraavassa näkymässä.',
      sheetHeaderLawngameDamage: 'Kuvaa kaikki varusteet vauriotarkastusta varten',
      sheetDescriptionLawngameDamage:
        'Kuva tallennetaan todisteeksi varusteiden kunnosta. Voit ilmoittaa vaurioista seuraavassa näkymässä.',
      sheetHeaderDefaultDamage: 'Kuvaa vuokrattu varuste vauriotarkastusta varten',
      sheetDescriptionDefaultDamage:
        'Kuva tallennetaan todisteeksi varusteen kunnosta. Voit ilmoittaa vaurioista seuraavassa näkymässä.',
    },
    voucher: {
      applied: '{{code}} käytetty',
      title: 'Lisää kuponki',
    },
    buttons: {
      openDoor: 'Avaa ovi',
      ringLockIsLocked: 'Runkolukko on lukittu',
      doorIsLocked: 'Ovi on lukittu',
      allItemsReturned: 'Kaikki palautettu',
      openLocker: 'Avaa lokero',
    },
  },
  toast: {
    error: {
      ending: 'Vuokrauksen lopetus epäonnistui',
      applyingVoucher: 'Kupongin käyttö epäonnistui',
      unlocking: 'Laitteen avaaminen epäonnistui',
      uploadingPhoto: 'Kuvan lähetys epäonnistui',
    },
    success: {
      voucherApplied: 'Kuponki käytetty',
      voucherAppliedDesc: 'Kuponkisi on käytetty',
      unlocked: 'Laitteen lukitus avattu',
      rentalEnded: 'Vuokraus päättyi',
    },
  },
  errors: {
    bluetoothPermissionDenied: 'Bluetooth-lupa evätty',
    unableToCommunicate:
      '{{hardwareProduct}}-laitteeseen ei saada yhteyttä. Mene lähemmäs ja yritä uudelleen.',
    userDidNotCloseLock: 'Lukko ei näytä olevan kunnolla kiinni. Yritä uudelleen.',
  },
};
