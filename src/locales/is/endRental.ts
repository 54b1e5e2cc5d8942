/*
 * Provides the Icelandic text for returning a rented item, from checking the place and locking up
 * to the photo, the summary and the result messages. Under `steps`, each kind of lock or check has
 * its own group, usually pairing an instruction with a line that confirms the step is done. The
 * object carries no order or conditions: which steps appear, and in what sequence, is decided by
 * whoever reads it. Photo wording varies by item type and by whether the picture serves as proof
 * of return or as a damage check. Toasts and errors report how the process went.
 */
import type { Translation } from '../schema';

/**
 * Within a step, `title` and `locked` describe different states, so swapping them would tell the
 * user that an open lock is closed. `doorIsLock` has separate texts for open and closed. In
 * `photo`, a `Damage` suffix marks the condition-check variant, whose description mentions
 * reporting damage on the next screen; the plain variant speaks of proof of return. The "3/3" in
 * `showsItemsAndDoor` and `endCameraTextTopKayak` is fixed text and follows no counter.
 * `{{itemName}}` is the subject of its sentences, so it needs a nominative form: "hjólið" gives
 * "Sést hjólið í heild og læstur lásinn?".
 */
export const endRental: Translation['endRental'] = {
  completeReturnProcess: 'Ljúktu við skilin',
  notChargedMessage: 'Þú verður ekki rukkaður/rukkuð. Takk fyrir og afsakaðu óþægindin.',
  checkLocation: 'Athuga staðsetningu',
  confirmLocation: 'Staðfestu skilastaðinn.',
  returnStation: 'Skilastöð',
  atLocation: 'Ég er á skilastaðnum',
  thankYou: 'Takk fyrir!',
  rentalEnded: 'Leigunni er lokið',
  rentalSummary: 'Yfirlit leigu',
  activity: 'Virkni',
  duration: 'Tímalengd',
  total: 'Samtals',
  rateAndFinish: 'Gefa einkunn og ljúka',
  error: 'Villa',
  cameraHeader: {
    showsItemsAndDoor: 'Sjást allir hlutir og læst hurð? 3/3',
  },
  steps: {
    returned: {
      title: 'Athugaðu hvort skilað sé:',
      placeAllItems: 'Settu alla hluti í skápinn.',
      allReturned: 'Öllum hlutum hefur verið skilað.',
      allReturnedV2: 'Öllum hlutum hefur verið skilað í skápinn.',
    },
    returnedBikeRoom: {
      title: 'Hefurðu tekið alla hluti út?',
      allReturned: 'Allir hlutir hafa verið teknir út.',
    },
    lockPadlock: {
      title: 'Læstu hengilásnum',
      locked: 'Hengilásinn er læstur',
    },
    lockSwingLock: {
      title: 'Læstu lásnum',
      locked: 'Lásinn er læstur',
    },
    relockPadlock: {
      title: 'Læst aftur fyrir brottför.',
      locked: 'Hengilásinn er læstur aftur',
    },
    relockSwing: {
      title: 'Læst aftur fyrir brottför.',
      locked: 'Lásinn er læstur aftur',
    },
    unlockPadlock: {
      title: 'Aflæsi',
      unlocked: 'Aflæst',
    },
    location: {
      title: 'Athuga staðsetningu þína',
      confirmed: 'Staðsetning staðfest',
    },
    ringLock: {
      title: 'Læstu hringlásnum',
      connectingLock: 'Tengist lásnum...',
      locked: 'Hringlásinn er læstur',
      text: 'Ýttu láshringnum niður til að tryggja hjólið og vertu viss um að hann sé alveg fastur áður en þú heldur áfram.',
      watchTutorial: 'Horfa á leiðbeiningar',
    },
    connection: {
      title: 'Tengist lásnum',
      locked: 'Tengt við lásinn',
    },
    padLock: {
      title: 'Leita að hengilás.',
      locked: 'Hengilás staðfestur.',
      text: 'Haltu hnappinum á hengilásnum inni þar til ljósið verður grænt.',
    },
    swingLock: {
      title: 'Leita að lás.',
      text: 'Snúðu handfanginu rangsælis og togaðu svo.',
      locked: 'Lás staðfestur.',
    },
    tHandle: {
      title: 'Leita að lás.',
      locked: 'Lás staðfestur.',
      text: 'Snúðu lásnum rangsælis til að opna skápinn.',
    },
    tHandleLock: {
      title: 'Læstu lásnum',
      locked: 'Lásinn er læstur',
    },
    cableLock: {
      title: 'Stingdu vírlásnum í',
      locked: 'Vírlásinn er læstur',
      text: 'Stingdu pinnanum úr stöðvargrindinni inn þar til hann læsist og togaðu svo til að ganga úr skugga um það.',
      accessibilityButtonCableLock: 'Vírlásinn er læstur',
      watchTutorial: 'Horfa á leiðbeiningar',
    },
    rackLock: {
      title: 'Festu vírinn um grindina og læstu.',
      text: 'Stingdu pinnanum úr körfunni í framgaffalinn þar til hann læsist og togaðu svo til að ganga úr skugga um það.',
      locked: 'Grindarlásinn er læstur',
      watchTutorial: 'Horfa á leiðbeiningar',
    },
    dockBike: {
      title: 'Settu hjólið í grindina til að læsa því.',
      locked: 'Hjólið er í grindinni og læst.',
      text: 'Gættu þess að það sé rétt í grindinni svo það læsist og togaðu svo í hjólið til að ganga úr skugga um það.',
    },
    onBikeLock: {
      title: 'Læstu hjólinu',
      locked: 'Hjólið er læst',
      watchTutorial: 'Horfa á leiðbeiningar',
      text: 'Lokaðu lásnum á hjólinu og togaðu svo til að ganga úr skugga um að hann haldi.',
    },
    ringLockOmniNoCable: {
      title: 'Læstu hringlásnum',
      text: 'Renndu hringlásnum alla leið í gegnum teinana; hann pípir einu sinni. Eftir smástund pípir hann tvisvar til viðbótar þegar hann er læstur.',
      connectingLock: 'Tengist lásnum...',
      locked: 'Hringlásinn er læstur',
      watchTutorial: 'Horfa á leiðbeiningar',
    },
    doorIsLock: {
      title: 'Hurðin er læst.',
      doorOpen: 'Læstu hurðinni.',
      lockDoor: 'Læstu skáphurðinni með því að loka henni þétt. Staðfestu að hurðin sé læst.',
      doorClosed: 'Hurðin er læst.',
    },
    damageReport: {
      title: 'Leitaðu að sprungum og götum á skrokknum og fylgihlutum sem vantar eða eru skemmdir:',
      warningText: 'Tilkynningin þín ver næsta leigjanda.',
    },
    photo: {
      title: 'Sendu mynd af öllum hlutum.',
      cameraTextHeaderBike: 'Sést {{itemName}} í heild og læstur lásinn?',
      cameraTextHeaderNoke: 'Sjást hlutirnir þínir inni í skápnum?',
      cameraTextTopBike: 'Taktu mynd af öllu hjólinu og læstum lásnum.',
      cameraTextTopNoke: 'Taktu mynd af hlutunum þínum inni í skápnum áður en þú læsir.',
      cameraTextTopKayak: 'Taktu mynd af öllum kajaknum og læstum lásnum.',
      endCameraTextTopKayak: 'Sjást allir hlutir og læst hurð? (3/3)',
      cameraConfirmationTextKayak: 'Gættu þess að allur skrokkurinn og fylgihlutir sjáist.',
      cameraConfirmationTextNoke: 'Sést að lásinn er læstur?',
      cameraConfirmationTextBike: 'Sýnir myndin allt hjólið og læstan lásinn?',
      cameraConstraintText:
        'Myndin er geymd sem sönnun þess að {{itemName}} sé í góðu ástandi við skil.',
      sheetHeaderKayak:
        'Læstu skáphurðinni með því að loka henni þétt. Taktu mynd af öllum hlutum og læstri hurðinni.',
      sheetDescriptionKayak:
        'Myndin er geymd sem sönnun þess að skápurinn sé læstur og kajaknum skilað í góðu ástandi.',
      sheetHeaderBike: 'Taktu mynd af öllu hjólinu og læstum lásnum',
      sheetDescriptionBike: 'Myndin er geymd sem sönnun þess að hjólinu sé skilað í góðu ástandi.',
      sheetHeaderScooter: 'Taktu mynd af öllu hlaupahjólinu og læstum lásnum',
      sheetDescriptionScooter:
        'Myndin er geymd sem sönnun þess að hlaupahjólinu sé skilað í góðu ástandi.',
      sheetHeaderLawngame: 'Læstu hurðinni þétt. Taktu mynd af öllum hlutum og læstri hurðinni.',
      sheetDescriptionLawngame:
        'Myndin er geymd sem sönnun þess að öllum hlutum sé skilað í góðu ástandi.',
      sheetHeaderDefault: 'Taktu mynd af leiguhlutnum og læstum lásnum',
      sheetDescriptionDefault:
        'Myndin er geymd sem sönnun þess að hlutnum sé skilað í góðu ástandi.',
      sheetHeaderKayakDamage: 'Snúðu kajaknum við og taktu mynd af öllum skrokknum og fylgihlutum',
      sheetDescriptionKayakDamage:
        'Myndin er geymd sem sönnun um ástand skrokksins. Þú getur tilkynnt skemmdir á næsta skjá.',
      sheetHeaderBikeDamage: 'Taktu mynd af öllu hjólinu fyrir skemmdaskoðun',
      sheetDescriptionBikeDamage:
        'Myndin er geymd sem sönnun um ástand hjólsins. Þú getur tilkynnt skemmdir á næsta skjá.',
      sheetHeaderScooterDamage: 'Taktu mynd af öllu hlaupahjólinu fyrir skemmdaskoðun',
      sheetDescriptionScooterDamage:
        'Myndin er geymd sem sönnun um ástand hlaupahjólsins. Þú getur tilkynnt skemmdir á næsta skjá.',
      sheetHeaderLawngameDamage: 'Taktu mynd af öllum hlutum fyrir skemmdaskoðun',
      sheetDescriptionLawngameDamage:
        'Myndin er geymd sem sönnun um ástand hlutanna. Þú getur tilkynnt skemmdir á næsta skjá.',
      sheetHeaderDefaultDamage: 'Taktu mynd af leiguhlutnum fyrir skemmdaskoðun',
      sheetDescriptionDefaultDamage:
        'Myndin er geymd sem sönnun um ástand hlutarins. Þú getur tilkynnt skemmdir á næsta skjá.',
    },
    voucher: {
      applied: '{{code}} notaður',
      title: 'Bæta við inneignarkóða',
    },
    buttons: {
      openDoor: 'Opna hurð',
      ringLockIsLocked: 'Hringlásinn er læstur',
      doorIsLocked: 'Hurðin er læst',
      allItemsReturned: 'Öllum hlutum skilað',
      openLocker: 'Opna skáp',
    },
  },
  toast: {
    error: {
      ending: 'Villa við að ljúka leigu',
      applyingVoucher: 'Villa við að nota inneignarkóða',
      unlocking: 'Ekki tókst að aflæsa búnaðinum',
      uploadingPhoto: 'Villa við að hlaða upp mynd',
    },
    success: {
      voucherApplied: 'Inneignarkóði notaður',
      voucherAppliedDesc: 'Inneignarkóðinn þinn hefur verið notaður',
      unlocked: 'Búnaði aflæst',
      rentalEnded: 'Leigu lokið',
    },
  },
  errors: {
    bluetoothPermissionDenied: 'Heimild fyrir Bluetooth hafnað',
    unableToCommunicate:
      'Ekki næst samband við {{hardwareProduct}}. Gættu þess að vera nálægt og reyndu aftur.',
    userDidNotCloseLock: 'Svo virðist sem þú hafir ekki lokað lásnum rétt. Reyndu aftur.',
  },
};
