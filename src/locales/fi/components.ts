/*
 * Supplies the Finnish wording for interface pieces such as permission prompts, sign-in fields,
 * the scanner, receipts, vouchers, damage reports and hardware messages. Display code reaches a
 * string by its key path, and the groups share no values, so identical texts such as button.cancel
 * and rentalDetailsLayout.cancel are independent copies that can drift apart. The type-only import
 * adds nothing at run time; it only lets the compiler compare this object with the schema.
 * Double-braced names are filled in at display time and must match what the caller passes, letter
 * for letter.
 */
import type { Translation } from '../schema';

/**
 * Finnish marks case with word endings, and a filled-in value cannot be inflected, so the
 * sentences keep the ending off it: {{device}}-vuokrausta puts it on the following word, and
 * routeStart with name Reitti 4 reads "Reitti 4: alku". The euro sign belongs to the text, so
 * amounts must arrive as bare numbers: price 50 and discountedPrice 40 give "Osta jäsenyys
 * (50€/vuosi) nyt hintaan 40€". memberPerks starts in lower case because it reads on from
 * couldSave, and its trailing space separates it from what follows. confirmSubscribeAndRent
 * repeats the rentandsuscribe label and must match it. distanceTraveled expects kilometres.
 */
export const components: Translation['components'] = {
  permissions: {
    location: {
      title: 'Sijaintilupa tarvitaan',
      description: 'Jatka vuokrausta sallimalla Velkaron käyttää sijaintia laitteen asetuksissa.',
      openSettings: 'Avaa Asetukset',
      androidStep1: "Napauta sovelluksen asetuksissa 'Luvat'",
      androidStep2: "Valitse 'Sijainti'",
      androidStep3: "Valitse 'Salli aina'",
      deniedTitle: 'Sijaintilupa evätty',
      deniedDescription: 'Jatka {{device}}-vuokrausta sallimalla sijainnin käyttö asetuksissa.',
      blockedTitle: 'Sijainnin käyttö estetty',
      blockedDescription: 'Sijainnin käyttö on estetty. Jatka sallimalla se laitteen asetuksissa.',
      limitedTitle: 'Rajoitettu sijaintilupa',
      limitedDescription:
        "Tarvitsemme sijaintisi koko vuokrauksen ajan. Valitse 'Aina' tai 'Salli aina'.",
      allow: 'Salli',
      tryAgain: 'Yritä uudelleen',
      updateSettings: 'Muuta asetuksia',
      continueWithLimited: 'Jatka rajoitetulla luvalla',
      iosStep1: 'Avaa Asetukset-sovellus',
      iosStep2: "Valitse 'Velkaro'",
      iosStep3: "Valitse 'Sijainti' ja sitten 'Aina'",
      androidBackgroundInstructions:
        "Valitse 'Salli aina', niin matkasi tallentuu myös sovelluksen ollessa taustalla.",
    },
  },
  rentalCard: {
    endRental: 'Lopeta vuokraus',
  },
  bottomNav: {
    scan: 'Skannaa',
    home: 'Koti',
    map: 'Kartta',
    account: 'Tili',
  },
  auth: {
    signIn: {
      insertPhone: 'Anna puhelinnumero',
      smsCodeSent: 'Anna tekstiviestillä saamasi koodi',
      smsCodeReSendIn: 'Lähetä koodi uudelleen',
      smsCodeReSend: 'Lähetä koodi uudelleen',
      email: 'Sähköposti',
      password: 'Salasana',
      confirmPassword: 'Vahvista salasana',
      signUp: 'Rekisteröidy',
      alreadyHaveAccount: 'Onko sinulla jo tili?',
      login: 'Kirjaudu sisään',
    },
  },
  button: {
    cancel: 'Peruuta',
    continueSMS: 'Jatka tekstiviestillä',
    goBack: 'Takaisin',
    rateAndFinish: 'Arvioi ja lopeta',
    purchase: 'Osta',
    learnMore: 'Lue lisää',
    buyNow: 'Osta nyt',
    continue: 'Jatka',
    continueApple: 'Jatka Applella',
    continueGoogle: 'Jatka Googlella',
  },
  bottomHeader: {
    back: 'Takaisin',
    close: 'Sulje',
  },
  cameraScanner: {
    lastRentalNotCharged: 'Viimeisintä vuokraustasi ei veloitettu',
    closed: 'Suljettu',
    systemInHibernation: 'Järjestelmä on tällä hetkellä tauolla.',
    requestingPermission: 'Pyydetään kameralupaa...',
    processingCode: 'Käsitellään koodia...',
    cameraAccessRequired: 'Kameralupa tarvitaan',
    cameraAccessDescription:
      'Sovellus tarvitsee luvan käyttää kameraa, jotta voit ottaa kuvan tai videon.',
    cameraAccessDisabled: 'Kameran käyttö on estetty. Jatka sallimalla se Asetuksissa.',
    openSettings: 'Avaa Asetukset',
    allowCameraAccess: 'Salli kameran käyttö',
    scanNewKayak: 'Skannaa uusi kajakki',
  },
  rentalDetailsLayout: {
    endingRental: 'Lopetetaan vuokrausta',
    retry: 'Yritä uudelleen',
    cancel: 'Peruuta',
    noDamage: 'Ei vaurioita',
    reportDamage: 'Ilmoita vauriosta',
    continue: 'Jatka',
  },
  rental: {
    start: {
      rentandsuscribe: 'Vuokraa ja tilaa',
      rent: 'Vuokraa',
    },
    card: {
      active: 'Käynnissä',
      completed: 'Päättynyt',
      duration: 'Kesto:',
      startTime: 'Alkoi:',
      endTime: 'Päättyi:',
    },
    rating: {
      success: 'Arvio tallennettu',
      error: 'Arvion tallennus epäonnistui',
      rateAndFinish: 'Arvioi ja lopeta',
    },
    receipt: {
      thankYou: 'Kiitos!',
      activity: 'Aktiviteetti:',
      duration: 'Kesto:',
      usageSubtotal: 'Käyttömaksu:',
      tax: 'ALV:',
      voucher: 'Kuponki:',
      rate: 'Hinta:',
      MembershipDiscount: 'Jäsenyys:',
      totalAmount: 'Summa yhteensä:',
      startDate: 'Alkamispäivä:',
      endDate: 'Päättymispäivä:',
      membershipPromo: {
        couldSave: 'Olisit voinut säästää {{amount}}€',
        memberPerks: 'jäseneduilla: ',
        freeHours: '{{hours}} tuntia ILMAISEKSI. ',
        learnMore: 'Lue lisää',
        bonusCredit: 'Vieraspassi kaupan päälle',
        lastChance: 'Viimeinen tilaisuus saada {{amount}}€ ALENNUSTA tästä vuokrauksesta',
        applyTowards: 'Hyvitä tämän vuokrauksen hinta vuoden jäsenyydestä',
        purchaseConfirmed: 'Jäsenyys ostettu. Säästit {{amount}}€!',
        buyNow: 'Osta jäsenyys ({{price}}€/vuosi) nyt hintaan {{discountedPrice}}€',
      },
    },
    toast: {
      error: {
        unlocking: 'Laitteen avaaminen epäonnistui',
        applyingVoucher: 'Kupongin käyttö epäonnistui',
        ending: 'Vuokrauksen lopetus epäonnistui',
        uploadingPhoto: 'Kuvan lähetys epäonnistui',
      },
      success: {
        unlocked: 'Laitteen lukitus avattu',
        voucherApplied: 'Kuponki käytetty',
        voucherAppliedDesc: 'Kuponkisi on käytetty',
        rentalEnded: 'Vuokraus päättyi',
      },
    },
  },
  membershipInfo: {
    loadingMemberships: 'Ladataan jäsenyyksiä...',
    membership: 'JÄSENYYS:',
    or: 'TAI',
  },
  membershipInfoDisplay: {
    free2HoursGuestPass: '2 tuntia ilmaiseksi + vieraspassi',
  },
  receiptHeader: {
    thankYouIconLabel: 'Kiitos',
  },
  voucher: {
    enterVoucherCode: 'Anna kuponki- tai lahjakoodi',
    apply: 'Käytä',
  },
  damageReport: {
    toast: {
      endRental: {
        title: 'Kiitos, että pidät huolta seuraavasta käyttäjästä',
        message: 'Ilmoituksesi ansiosta kajakki menee huoltoon.',
      },
      startRental: {
        title: 'Pahoittelut vaurioituneesta kajakista',
        message: 'Kiitos ilmoituksesta. Se pitää seuraavan vuokraajan turvassa.',
      },
    },
    camera: {
      confirmButton: 'Vahvista',
      retakeButton: 'Ota uusi kuva',
      notePlaceholder: 'Kuvaile vauriota...',
      instructionText: 'Käännä kajakki ja kuvaa koko runko.',
      confirmationText: 'Näkyykö kuvassa koko runko?',
      headerText: 'Tarkasta runko',
    },
  },
  updatePrompt: {
    forceUpdate: {
      title: 'Päivitys tarvitaan',
      description:
        'Jatka Velkaron käyttöä päivittämällä uusimpaan versioon. Saat samalla uusimmat ominaisuudet ja parannukset.',
    },
    recommendedUpdate: {
      title: 'Päivitys saatavilla',
      description: 'Päivitä nyt, niin saat uusimmat ominaisuudet ja parannukset. Haluatko jatkaa?',
    },
    buttons: {
      updateNow: 'Päivitä nyt',
      notNow: 'Ei nyt',
    },
  },
  rentalPhotoCapture: {
    requestingPermission: 'Pyydetään kameralupaa...',
    permissionRequired: 'Kuvan ottamiseen tarvitaan kameralupa.',
    grantPermission: 'Anna lupa',
    frameInstruction: 'Sovita koko kajakki ja lukittu lukko kehykseen.',
    proofText: 'Kuva tallennetaan todisteeksi varusteen kunnosta.',
    headerText: 'Ota kuva',
    buttons: {
      confirm: 'Vahvista',
      retake: 'Ota uusi kuva',
    },
  },
  topHardwareMap: {
    currentLocation: 'Nykyinen sijainti',
    hardwareNumber: 'Laite nro {{number}}',
    routeStart: '{{name}}: alku',
    routeEnd: '{{name}}: loppu',
    routeInfoTitle: 'Reitin tiedot',
    distanceTraveled: 'Kuljettu matka: {{distance}} km',
    defaultRouteName: 'Reitti {{number}}',
  },
  hardware: {
    bluetoothRequired: 'Bluetooth-lupa tarvitaan',
    bluetoothRequiredMessage:
      'Laitteen avaamiseen tarvitaan tässä vuokrauksessa Bluetooth. Jatka sallimalla Bluetoothin käyttö laitteen asetuksissa.',
    goToSettings: 'Siirry asetuksiin',
    invalidPaymentMethod: 'Virheellinen maksutapa',
    selectValidPaymentMethod: 'Valitse kelvollinen maksutapa.',
    useDifferentCard: 'Käytä toista korttia',
    selectPaymentMethod: 'Valitse maksutapa',
    currentlyInUse: 'Käytössä juuri nyt',
    membershipSelected: 'Jäsenyys valittu.',
    confirmSubscribeAndRent: 'Vahvista valitsemalla Vuokraa ja tilaa.',
    failedToStartTracking:
      'Sijainnin seuranta ei käynnistynyt. Varmista, että sijaintipalvelut ovat päällä, ja yritä uudelleen.',
  },
};
