/*
 * Provides the German text for reusable interface parts, from permission prompts, navigation and
 * buttons to the scanner, receipts, damage reports, update prompts and the map. Texts are grouped
 * by the part that shows them, and a group owns its strings even where another group uses the same
 * words. That lets one label change alone, but a change of terminology has to be made in several
 * places. Live values enter through named placeholders, while units and currency signs are written
 * into the sentences. The wording addresses the customer formally, with "Sie".
 */
import type { Translation } from '../schema';

/**
 * The caller must pass numbers ready for display: amounts get a fixed $ after them and distance a
 * fixed km, so buyNow with price 99 and discountedPrice 79 reads "für 99$/Jahr jetzt für 79$".
 * memberPerks and freeHours end in a space that separates them from text placed after them;
 * trimming it would run the words together. Quoted option names differ by platform, "Jederzeit
 * erlauben" for Android and "Immer" for iOS, and limitedDescription names both.
 * confirmSubscribeAndRent quotes the label in rental.start.rentandsuscribe, so change them
 * together. Keys such as rentandsuscribe and MembershipDiscount must keep their spelling and
 * capitals to match the lookups.
 */
export const components: Translation['components'] = {
  permissions: {
    location: {
      title: 'Standortzugriff erforderlich',
      description:
        'Um die Miete fortzusetzen, erlauben Sie Velkaro in den Geräteeinstellungen den Standortzugriff.',
      openSettings: 'Einstellungen öffnen',
      androidStep1: "Tippen Sie in den App-Einstellungen auf 'Berechtigungen'",
      androidStep2: "Wählen Sie 'Standort'",
      androidStep3: "Wählen Sie 'Jederzeit erlauben'",
      deniedTitle: 'Standortzugriff verweigert',
      deniedDescription:
        'Um Ihre Miete ({{device}}) fortzusetzen, erlauben Sie bitte in den Einstellungen den Standortzugriff.',
      blockedTitle: 'Standortzugriff blockiert',
      blockedDescription:
        'Der Standortzugriff ist blockiert. Bitte erlauben Sie ihn in den Geräteeinstellungen, um fortzufahren.',
      limitedTitle: 'Eingeschränkter Standortzugriff',
      limitedDescription:
        "Wir benötigen den Standortzugriff während der gesamten Miete. Bitte wählen Sie 'Immer' oder 'Jederzeit erlauben'.",
      allow: 'Erlauben',
      tryAgain: 'Erneut versuchen',
      updateSettings: 'Einstellungen ändern',
      continueWithLimited: 'Mit eingeschränktem Zugriff fortfahren',
      iosStep1: 'Öffnen Sie die Einstellungen',
      iosStep2: "Wählen Sie 'Velkaro'",
      iosStep3: "Wählen Sie 'Standort' und dann 'Immer'",
      androidBackgroundInstructions:
        "Damit Ihre Fahrt auch im Hintergrund aufgezeichnet wird, wählen Sie 'Jederzeit erlauben'.",
    },
  },
  rentalCard: {
    endRental: 'Miete beenden',
  },
  bottomNav: {
    scan: 'Scannen',
    home: 'Start',
    map: 'Karte',
    account: 'Konto',
  },
  auth: {
    signIn: {
      insertPhone: 'Telefonnummer eingeben',
      smsCodeSent: 'Bitte geben Sie den SMS-Code ein, den wir an Ihr Handy gesendet haben',
      smsCodeReSendIn: 'SMS-Code erneut senden in',
      smsCodeReSend: 'SMS-Code erneut senden',
      email: 'E-Mail',
      password: 'Passwort',
      confirmPassword: 'Passwort bestätigen',
      signUp: 'Registrieren',
      alreadyHaveAccount: 'Haben Sie schon ein Konto?',
      login: 'Anmelden',
    },
  },
  button: {
    cancel: 'Abbrechen',
    continueSMS: 'Weiter mit SMS',
    goBack: 'Zurück',
    rateAndFinish: 'Bewerten & fertig',
    purchase: 'Kaufen',
    learnMore: 'Mehr erfahren',
    buyNow: 'Jetzt kaufen',
    continue: 'Weiter',
    continueApple: 'Weiter mit Apple',
    continueGoogle: 'Weiter mit Google',
  },
  bottomHeader: {
    back: 'Zurück',
    close: 'Schließen',
  },
  cameraScanner: {
    lastRentalNotCharged: 'Ihre letzte Miete wurde nicht berechnet',
    closed: 'Geschlossen',
    systemInHibernation: 'Das System ist derzeit im Ruhezustand.',
    requestingPermission: 'Kameraberechtigung wird angefragt...',
    processingCode: 'Code wird verarbeitet...',
    cameraAccessRequired: 'Kamerazugriff erforderlich',
    cameraAccessDescription:
      'Die App benötigt Zugriff auf Ihre Kamera, damit Sie ein Foto oder Video aufnehmen können.',
    cameraAccessDisabled:
      'Der Kamerazugriff ist deaktiviert. Bitte aktivieren Sie ihn in den Einstellungen, um fortzufahren.',
    openSettings: 'Einstellungen öffnen',
    allowCameraAccess: 'Kamerazugriff erlauben',
    scanNewKayak: 'Neues Kajak scannen',
  },
  rentalDetailsLayout: {
    endingRental: 'Miete wird beendet',
    retry: 'Wiederholen',
    cancel: 'Abbrechen',
    noDamage: 'Kein Schaden',
    reportDamage: 'Schaden melden',
    continue: 'Weiter',
  },
  rental: {
    start: {
      rentandsuscribe: 'Mieten & abonnieren',
      rent: 'Mieten',
    },
    card: {
      active: 'Aktiv',
      completed: 'Abgeschlossen',
      duration: 'Dauer:',
      startTime: 'Startzeit:',
      endTime: 'Endzeit:',
    },
    rating: {
      success: 'Bewertung erfolgreich aktualisiert',
      error: 'Bewertung konnte nicht aktualisiert werden',
      rateAndFinish: 'Bewerten & fertig',
    },
    receipt: {
      thankYou: 'Vielen Dank!',
      activity: 'Aktivität:',
      duration: 'Dauer:',
      usageSubtotal: 'Nutzung (Zwischensumme):',
      tax: 'Steuer:',
      voucher: 'Gutschein:',
      rate: 'Tarif:',
      MembershipDiscount: 'Mitgliedschaft:',
      totalAmount: 'Gesamtbetrag:',
      startDate: 'Startdatum:',
      endDate: 'Enddatum:',
      membershipPromo: {
        couldSave: 'Sie hätten {{amount}}$ sparen können',
        memberPerks: 'mit Vorteilen für Mitglieder: ',
        freeHours: '{{hours}} Std. GRATIS. ',
        learnMore: 'Mehr erfahren',
        bonusCredit: 'Inklusive Bonus-Gästepass',
        lastChance: 'Letzte Chance auf {{amount}}$ RABATT für diese Miete',
        applyTowards: 'Rechnen Sie die Kosten dieser Miete auf eine Jahresmitgliedschaft an',
        purchaseConfirmed: 'Mitgliedschaft gekauft. Sie haben {{amount}}$ gespart!',
        buyNow: 'Kaufen Sie die Mitgliedschaft für {{price}}$/Jahr jetzt für {{discountedPrice}}$',
      },
    },
    toast: {
      error: {
        unlocking: 'Ausrüstung konnte nicht entsperrt werden',
        applyingVoucher: 'Fehler beim Einlösen des Gutscheins',
        ending: 'Fehler beim Beenden der Miete',
        uploadingPhoto: 'Fehler beim Hochladen des Fotos',
      },
      success: {
        unlocked: 'Ausrüstung entsperrt',
        voucherApplied: 'Gutschein eingelöst',
        voucherAppliedDesc: 'Ihr Gutschein wurde erfolgreich eingelöst',
        rentalEnded: 'Miete beendet',
      },
    },
  },
  membershipInfo: {
    loadingMemberships: 'Mitgliedschaften werden geladen...',
    membership: 'MITGLIEDSCHAFT:',
    or: 'ODER',
  },
  membershipInfoDisplay: {
    free2HoursGuestPass: '2 Stunden gratis + Gästepass',
  },
  receiptHeader: {
    thankYouIconLabel: 'Vielen Dank',
  },
  voucher: {
    enterVoucherCode: 'Gutschein- oder Geschenkcode hier eingeben',
    apply: 'Einlösen',
  },
  damageReport: {
    toast: {
      endRental: {
        title: 'Danke, dass Sie die nächste Person schützen',
        message: 'Dank Ihrer Meldung können wir dieses Kajak warten.',
      },
      startRental: {
        title: 'Entschuldigung für das beschädigte Kajak',
        message: 'Danke für Ihre Meldung. Sie schützt die nächste Person, die mietet.',
      },
    },
    camera: {
      confirmButton: 'Bestätigen',
      retakeButton: 'Neu aufnehmen',
      notePlaceholder: 'Beschreiben Sie den Schaden...',
      instructionText: 'Drehen Sie das Kajak um und fotografieren Sie die ganze Schale.',
      confirmationText: 'Zeigt das Foto die ganze Schale?',
      headerText: 'Schale prüfen',
    },
  },
  updatePrompt: {
    forceUpdate: {
      title: 'Update erforderlich',
      description:
        'Um Velkaro weiter zu nutzen, installieren Sie bitte die neueste Version mit den aktuellen Funktionen und Verbesserungen.',
    },
    recommendedUpdate: {
      title: 'Update verfügbar',
      description:
        'Aktualisieren Sie jetzt, um die neuesten Funktionen und Verbesserungen zu erhalten. Möchten Sie fortfahren?',
    },
    buttons: {
      updateNow: 'Jetzt aktualisieren',
      notNow: 'Nicht jetzt',
    },
  },
  rentalPhotoCapture: {
    requestingPermission: 'Kameraberechtigung wird angefragt...',
    permissionRequired: 'Zum Fotografieren ist die Kameraberechtigung erforderlich.',
    grantPermission: 'Berechtigung erteilen',
    frameInstruction: 'Das ganze Kajak und das gesperrte Schloss müssen im Rahmen sein.',
    proofText: 'Dieses Foto wird als Nachweis für den Zustand des Gegenstands gespeichert.',
    headerText: 'Foto aufnehmen',
    buttons: {
      confirm: 'Bestätigen',
      retake: 'Neu aufnehmen',
    },
  },
  topHardwareMap: {
    currentLocation: 'Aktueller Standort',
    hardwareNumber: 'Ausrüstung Nr. {{number}}',
    routeStart: '{{name}} Start',
    routeEnd: '{{name}} Ende',
    routeInfoTitle: 'Routeninformationen',
    distanceTraveled: 'Zurückgelegte Entf.: {{distance}} km',
    defaultRouteName: 'Route {{number}}',
  },
  hardware: {
    bluetoothRequired: 'Bluetooth-Berechtigung erforderlich',
    bluetoothRequiredMessage:
      'Für diese Miete wird Bluetooth zum Entsperren der Ausrüstung benötigt. Bitte aktivieren Sie die Bluetooth-Berechtigung in den Geräteeinstellungen, um fortzufahren.',
    goToSettings: 'Zu den Einstellungen',
    invalidPaymentMethod: 'Ungültige Zahlungsmethode',
    selectValidPaymentMethod: 'Bitte wählen Sie eine gültige Zahlungsmethode.',
    useDifferentCard: 'Andere Karte verwenden',
    selectPaymentMethod: 'Zahlungsmethode wählen',
    currentlyInUse: 'Derzeit in Benutzung',
    membershipSelected: 'Mitgliedschaft ausgewählt.',
    confirmSubscribeAndRent: 'Bestätigen Sie mit Mieten & abonnieren.',
    failedToStartTracking:
      'Die Standortaufzeichnung konnte nicht gestartet werden. Bitte aktivieren Sie die Standortdienste und versuchen Sie es erneut.',
  },
};
