/*
 * Supplies the Norwegian text for interface parts that are not tied to a single screen: permission
 * prompts, navigation, buttons, the code scanner, rental cards and receipts, damage reports,
 * update prompts, the map and hardware messages. It is one constant object of nested strings,
 * grouped by the component that shows them, with no logic and no changing state. Wording such as
 * "Avbryt" or "Prøv igjen" occurs under several groups, so editing it in one place leaves the
 * others as they were. Success and failure messages sit in sibling groups under rental.toast, so
 * the caller picks the outcome first and then the event.
 */
import type { Translation } from '../schema';

/**
 * The dollar sign in couldSave is literal text in front of a marker: an amount of 15 gives "Du
 * kunne ha spart $15". Keep such strings in ordinary quotes, because backticks would turn the
 * dollar sign and brace into a JavaScript expression. memberPerks and freeHours end in a space,
 * which keeps text joined after them from running together. buyNow needs two values: 60 and 45
 * give "Kjøp medlemskapet til $60/år nå for $45". distanceTraveled has "km" fixed in the text, so
 * its value must already be in kilometres. Keys like rentandsuscribe and MembershipDiscount must
 * match the schema letter for letter, including case.
 */
export const components: Translation['components'] = {
  permissions: {
    location: {
      title: 'Trenger tilgang til posisjon',
      description:
        'Gi Velkaro tilgang til posisjonen din i enhetens innstillinger for å fortsette leien.',
      openSettings: 'Åpne Innstillinger',
      androidStep1: "Trykk på 'Tillatelser' i appens innstillinger",
      androidStep2: "Velg 'Posisjon'",
      androidStep3: "Velg 'Tillat hele tiden'",
      deniedTitle: 'Tilgang til posisjon avslått',
      deniedDescription:
        'Gi tilgang til posisjonen din i innstillingene for å fortsette leien ({{device}}).',
      blockedTitle: 'Tilgang til posisjon blokkert',
      blockedDescription:
        'Tilgang til posisjonen din er blokkert. Tillat den i enhetens innstillinger for å fortsette.',
      limitedTitle: 'Begrenset tilgang til posisjon',
      limitedDescription:
        "Vi trenger posisjonen din under hele leien. Velg 'Alltid' eller 'Tillat hele tiden'.",
      allow: 'Tillat',
      tryAgain: 'Prøv igjen',
      updateSettings: 'Endre innstillinger',
      continueWithLimited: 'Fortsett med begrenset tilgang',
      iosStep1: 'Åpne appen Innstillinger',
      iosStep2: "Velg 'Velkaro'",
      iosStep3: "Velg 'Sted' og deretter 'Alltid'",
      androidBackgroundInstructions:
        "Velg 'Tillat hele tiden' for å følge turen mens appen er i bakgrunnen.",
    },
  },
  rentalCard: {
    endRental: 'Avslutt leie',
  },
  bottomNav: {
    scan: 'Skann',
    home: 'Hjem',
    map: 'Kart',
    account: 'Konto',
  },
  auth: {
    signIn: {
      insertPhone: 'Skriv inn telefonnummer',
      smsCodeSent: 'Skriv inn SMS-koden vi sendte til mobilen din',
      smsCodeReSendIn: 'Send ny SMS-kode om',
      smsCodeReSend: 'Send ny SMS-kode',
      email: 'E-post',
      password: 'Passord',
      confirmPassword: 'Bekreft passord',
      signUp: 'Registrer deg',
      alreadyHaveAccount: 'Har du allerede en konto?',
      login: 'Logg inn',
    },
  },
  button: {
    cancel: 'Avbryt',
    continueSMS: 'Fortsett med SMS',
    goBack: 'Gå tilbake',
    rateAndFinish: 'Vurder og avslutt',
    purchase: 'Kjøp',
    learnMore: 'Les mer',
    buyNow: 'Kjøp nå',
    continue: 'Fortsett',
    continueApple: 'Fortsett med Apple',
    continueGoogle: 'Fortsett med Google',
  },
  bottomHeader: {
    back: 'Tilbake',
    close: 'Lukk',
  },
  cameraScanner: {
    lastRentalNotCharged: 'Du ble ikke belastet for den siste leien',
    closed: 'Stengt',
    systemInHibernation: 'Systemet er for øyeblikket i dvalemodus.',
    requestingPermission: 'Ber om kameratillatelse...',
    processingCode: 'Behandler koden...',
    cameraAccessRequired: 'Trenger tilgang til kameraet',
    cameraAccessDescription:
      'Appen trenger tilgang til kameraet for at du skal kunne ta et bilde eller en video.',
    cameraAccessDisabled:
      'Kameratilgangen er slått av. Slå den på i Innstillinger for å fortsette.',
    openSettings: 'Åpne Innstillinger',
    allowCameraAccess: 'Gi tilgang til kameraet',
    scanNewKayak: 'Skann en annen kajakk',
  },
  rentalDetailsLayout: {
    endingRental: 'Avslutter leien',
    retry: 'Prøv igjen',
    cancel: 'Avbryt',
    noDamage: 'Ingen skader',
    reportDamage: 'Meld skade',
    continue: 'Fortsett',
  },
  rental: {
    start: {
      rentandsuscribe: 'Lei og abonner',
      rent: 'Lei',
    },
    card: {
      active: 'Aktiv',
      completed: 'Fullført',
      duration: 'Varighet:',
      startTime: 'Starttid:',
      endTime: 'Sluttid:',
    },
    rating: {
      success: 'Vurderingen er oppdatert',
      error: 'Kunne ikke oppdatere vurderingen',
      rateAndFinish: 'Vurder og avslutt',
    },
    receipt: {
      thankYou: 'Takk!',
      activity: 'Aktivitet:',
      duration: 'Varighet:',
      usageSubtotal: 'Delsum for bruk:',
      tax: 'Mva.:',
      voucher: 'Kupong:',
      rate: 'Pris:',
      MembershipDiscount: 'Medlemskap:',
      totalAmount: 'Totalbeløp:',
      startDate: 'Startdato:',
      endDate: 'Sluttdato:',
      membershipPromo: {
        couldSave: 'Du kunne ha spart ${{amount}}',
        memberPerks: 'med medlemsfordelene: ',
        freeHours: '{{hours}} timer GRATIS. ',
        learnMore: 'Les mer',
        bonusCredit: 'Gjestepass inkludert som bonus',
        lastChance: 'Siste sjanse til å få ${{amount}} RABATT på denne leien',
        applyTowards: 'Trekk fra prisen på denne leien på et 1-årig medlemskap',
        purchaseConfirmed: 'Medlemskapet er kjøpt. Du sparte ${{amount}}!',
        buyNow: 'Kjøp medlemskapet til ${{price}}/år nå for ${{discountedPrice}}',
      },
    },
    toast: {
      error: {
        unlocking: 'Kunne ikke låse opp utstyret',
        applyingVoucher: 'Kunne ikke legge til kupongen',
        ending: 'Kunne ikke avslutte leien',
        uploadingPhoto: 'Kunne ikke laste opp bildet',
      },
      success: {
        unlocked: 'Utstyret er låst opp',
        voucherApplied: 'Kupongen er lagt til',
        voucherAppliedDesc: 'Kupongen din er lagt til',
        rentalEnded: 'Leien er avsluttet',
      },
    },
  },
  membershipInfo: {
    loadingMemberships: 'Laster inn medlemskap...',
    membership: 'MEDLEMSKAP:',
    or: 'ELLER',
  },
  membershipInfoDisplay: {
    free2HoursGuestPass: '2 timer gratis + gjestepass',
  },
  receiptHeader: {
    thankYouIconLabel: 'Takk',
  },
  voucher: {
    enterVoucherCode: 'Skriv inn kupong- eller gavekode her',
    apply: 'Bruk',
  },
  damageReport: {
    toast: {
      endRental: {
        title: 'Takk for at du holder neste bruker trygg',
        message: 'Rapporten din hjelper oss med å få kajakken på service.',
      },
      startRental: {
        title: 'Vi beklager den skadde kajakken',
        message: 'Takk for at du melder fra og holder neste leietaker trygg.',
      },
    },
    camera: {
      confirmButton: 'Bekreft',
      retakeButton: 'Ta på nytt',
      notePlaceholder: 'Beskriv skaden...',
      instructionText: 'Snu kajakken og ta bilde av hele skroget.',
      confirmationText: 'Viser bildet hele skroget?',
      headerText: 'Sjekk skroget',
    },
  },
  updatePrompt: {
    forceUpdate: {
      title: 'Oppdatering kreves',
      description:
        'Oppdater til den nyeste versjonen for å fortsette å bruke Velkaro og få de nyeste funksjonene og forbedringene.',
    },
    recommendedUpdate: {
      title: 'Oppdatering tilgjengelig',
      description: 'Oppdater nå for å få de nyeste funksjonene og forbedringene. Vil du fortsette?',
    },
    buttons: {
      updateNow: 'Oppdater nå',
      notNow: 'Ikke nå',
    },
  },
  rentalPhotoCapture: {
    requestingPermission: 'Ber om kameratillatelse...',
    permissionRequired: 'Du må gi kameratillatelse for å ta et bilde.',
    grantPermission: 'Gi tillatelse',
    frameInstruction: 'Få med hele kajakken og den låste låsen i bildet.',
    proofText: 'Bildet lagres som bevis på gjenstandens tilstand.',
    headerText: 'Ta et bilde',
    buttons: {
      confirm: 'Bekreft',
      retake: 'Ta på nytt',
    },
  },
  topHardwareMap: {
    currentLocation: 'Nåværende posisjon',
    hardwareNumber: 'Utstyr nr. {{number}}',
    routeStart: '{{name}} Start',
    routeEnd: '{{name}} Slutt',
    routeInfoTitle: 'Informasjon om ruten',
    distanceTraveled: 'Tilbakelagt distanse: {{distance}} km',
    defaultRouteName: 'Rute {{number}}',
  },
  hardware: {
    bluetoothRequired: 'Bluetooth-tillatelse kreves',
    bluetoothRequiredMessage:
      'Denne leien krever Bluetooth for å låse opp utstyret. Slå på Bluetooth-tillatelser i enhetens innstillinger for å fortsette.',
    goToSettings: 'Gå til Innstillinger',
    invalidPaymentMethod: 'Ugyldig betalingsmåte',
    selectValidPaymentMethod: 'Velg en gyldig betalingsmåte.',
    useDifferentCard: 'Bruk et annet kort',
    selectPaymentMethod: 'Velg betalingsmåte',
    currentlyInUse: 'I bruk akkurat nå',
    membershipSelected: 'Medlemskap valgt.',
    confirmSubscribeAndRent: 'Bekreft med Lei og abonner.',
    failedToStartTracking:
      'Kunne ikke begynne å følge posisjonen din. Sjekk at posisjonstjenester er slått på, og prøv igjen.',
  },
};
