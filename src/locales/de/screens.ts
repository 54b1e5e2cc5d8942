import type { Translation } from '../schema';

export const screens: Translation['screens'] = {
  dashboard: {
    welcome: 'Willkommen bei Velkaro',
    pullToRefresh: 'Zum Aktualisieren der Mieten nach unten ziehen',
    scanQR: 'QR-Code scannen oder Karte ansehen',
    loadingMore: 'Mehr wird geladen...',
    living: 'Aktiv ({{count}})',
    lived: 'Abgeschlossen ({{count}})',
    livingLoading: 'Aktiv',
    livedLoading: 'Abgeschlossen',
    nothingHereYet: 'Noch nichts hier — starten Sie Ihre nächste Miete!',
    loadingRentals: 'Mieten werden geladen...',
  },
  welcome: {
    subtitle:
      'In unseren kurzen Tutorials erfahren Sie, wie Sie unsere Ausrüstung ganz einfach mieten und genießen.',
    kayak: {
      step1Title: 'QR-Code scannen',
      step1Description:
        'Scannen Sie einen QR-Code, um die Preise zu sehen, und folgen Sie der Schritt-für-Schritt-Anleitung zum Mieten.',
      step2Title: 'Lospaddeln und Spaß haben!',
      step2Description:
        'Jede Miete enthält Schwimmwesten, Paddel und Kajak. Alles, was Sie für einen schönen Tag auf dem Wasser brauchen.',
      step3Title: 'Zurückgeben und weiterziehen',
      step3Description:
        'Beenden Sie die Miete in der App und folgen Sie der kurzen Anleitung zur Rückgabe Ihres Kajaks. So einfach war es noch nie, aufs Wasser zu kommen!',
    },
    bike: {
      step1Title: 'QR-Code scannen',
      step1Description: 'Scannen Sie den QR-Code am Fahrrad, um die Preise zu sehen und zu mieten.',
      step2Title: 'Losfahren und Spaß haben!',
      step2Description:
        '"Steigen Sie einfach auf ein Fahrrad und drehen Sie eine Runde die Straße hinunter, ohne an etwas anderes zu denken als an die Fahrt." - A.C.D.',
      step3Title: 'An jeder Station zurückgeben',
      step3Description:
        'Beenden Sie die Miete in der App an einer Station und folgen Sie der Anleitung zum Absperren. Jetzt sind Sie Profi im Bike-Sharing.',
    },
    door: {
      step1Title: 'QR-Code scannen',
      step1Description: 'Scannen Sie einen QR-Code, um die Preise zu sehen und loszuspielen.',
      step2Title: 'Viel Spaß!',
      step2Description:
        'Mit Rasenspielen hat die ganze Familie Spaß, ob beim freundschaftlichen Spiel oder beim echten Wettkampf.',
      step3Title: 'Alles ins Schließfach zurücklegen',
      step3Description:
        'Beenden Sie die Miete in der App und folgen Sie der Anleitung, um alles ins Schließfach zurückzulegen. Einfach mieten, endlos Spaß haben!',
    },
  },
  profile: {
    paymentOptions: 'Zahlungsoptionen',
    memberships: 'Mitgliedschaften',
    reportProblem: 'Problem melden',
    legal: 'Rechtliches',
    logOut: 'Abmelden',
    logOutTitle: 'Abmelden',
    logOutMessage: 'Möchten Sie sich wirklich abmelden?',
    minimumCharge: 'Mindestens 10$ pro Kreditkartenzahlung',
  },
  auth: {
    signUp: {
      phoneValidationError: 'Bitte geben Sie eine gültige Telefonnummer ein',
      insertPhone: 'Telefonnummer eingeben',
      continueSMS: 'Weiter mit SMS',
      continueApple: 'Weiter mit Apple',
      continueGoogle: 'Weiter mit Google',
      termsAndPrivacy:
        'Wenn Sie fortfahren, stimmen Sie unseren Nutzungsbedingungen und unserer Datenschutzerklärung zu.',
    },
    signIn: {
      insertPhone: 'Telefonnummer eingeben',
    },
    verifySMS: {
      title: 'Telefonnummer bestätigen',
      description: 'Wir haben einen Bestätigungscode an {{phone}} gesendet',
      resend: 'Code erneut senden',
      continue: 'Weiter',
    },
    signUpInfo: {
      firstName: 'Vorname',
      firstNamePlaceholder: 'Vornamen eingeben',
      lastName: 'Nachname',
      lastNamePlaceholder: 'Nachnamen eingeben',
      emailAddress: 'E-Mail-Adresse',
      emailPlaceholder: 'E-Mail-Adresse eingeben',
      continue: 'Weiter',
    },
  },
};
