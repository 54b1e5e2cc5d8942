/*
 * Supplies the Italian wording for whole screens: the dashboard of rentals, the welcome tutorials,
 * the profile page and the sign-up path from phone number through SMS code to personal details.
 * Everything sits in one constant object that is read by key path and checked against the schema
 * when compiled. The Japanese screens file has the same tree of keys and placeholders, so one
 * screen can show either language by swapping the object; a key added here needs its counterpart
 * there.
 */
import type { Translation } from '../schema';

/**
 * The dashboard tabs come in two forms: living and lived take a count, so 3 gives "Attivi (3)",
 * while livingLoading and livedLoading leave the number out for the time when it is not yet known.
 * The welcome tutorials for kayak, bike and door share the same step1 to step3 title and
 * description keys, which lets one layout serve them all; door is the set about garden games kept
 * in a locker. The minimum of 10$ in minimumCharge is written into the sentence, so a different
 * amount means editing the text in each language.
 */
export const screens: Translation['screens'] = {
  dashboard: {
    welcome: 'Benvenuto su Velkaro',
    pullToRefresh: 'Trascina verso il basso per aggiornare i noleggi',
    scanQR: 'Scansiona un codice QR per iniziare',
    loadingMore: 'Caricamento in corso...',
    living: 'Attivi ({{count}})',
    lived: 'Completati ({{count}})',
    livingLoading: 'Attivi',
    livedLoading: 'Completati',
    nothingHereYet: 'Ancora nulla qui — inizia il tuo prossimo noleggio!',
    loadingRentals: 'Caricamento dei noleggi...',
  },
  welcome: {
    subtitle:
      'Inizia dai nostri brevi tutorial: ti mostrano come noleggiare e divertirti senza fatica.',
    kayak: {
      step1Title: 'Scansiona un codice QR',
      step1Description:
        'Scansiona un codice QR per vedere i prezzi e segui le istruzioni passo dopo passo per noleggiare.',
      step2Title: 'Pagaia e divertiti!',
      step2Description:
        'Ogni noleggio comprende giubbotti di salvataggio, pagaia e kayak. Tutto quello che ti serve per una bella giornata in acqua.',
      step3Title: 'Restituisci e vai',
      step3Description:
        "Termina il noleggio nell'app e segui le semplici istruzioni per restituire il kayak. Uscire in acqua non è mai stato così facile!",
    },
    bike: {
      step1Title: 'Scansiona un codice QR',
      step1Description: 'Scansiona il codice QR sulla bici per vedere i prezzi e come noleggiare.',
      step2Title: 'Pedala e divertiti!',
      step2Description:
        '"Monta in bicicletta e vai a farti un giro lungo la strada, senza pensare ad altro che alla corsa che stai facendo." - A.C.D.',
      step3Title: 'Restituisci in qualsiasi stazione',
      step3Description:
        "Termina il noleggio nell'app presso una stazione e segui le istruzioni per bloccare la bici. Ora sei un esperto di bike sharing.",
    },
    door: {
      step1Title: 'Scansiona un codice QR',
      step1Description: 'Scansiona un codice QR per vedere i prezzi e come iniziare a giocare.',
      step2Title: 'Buon divertimento!',
      step2Description:
        'I giochi da giardino sono perfetti per far divertire tutta la famiglia. Dalla partita tra amici alla vera sfida.',
      step3Title: "Riponi tutto nell'armadietto",
      step3Description:
        "Termina il noleggio nell'app e segui le istruzioni per riporre tutto nell'armadietto. Noleggi facili, divertimento infinito!",
    },
  },
  profile: {
    paymentOptions: 'Opzioni di pagamento',
    memberships: 'Membership',
    reportProblem: 'Segnala un problema',
    legal: 'Note legali',
    logOut: 'Esci',
    logOutTitle: 'Esci',
    logOutMessage: 'Sei sicuro di voler uscire?',
    minimumCharge: 'Minimo 10$ per addebito su carta di credito',
  },
  auth: {
    signUp: {
      phoneValidationError: 'Inserisci un numero di telefono valido',
      insertPhone: 'Inserisci il numero di telefono',
      continueSMS: 'Continua con SMS',
      continueApple: 'Continua con Apple',
      continueGoogle: 'Continua con Google',
      termsAndPrivacy:
        'Continuando, accetti i nostri Termini di servizio e la nostra Informativa sulla privacy.',
    },
    signIn: {
      insertPhone: 'Inserisci il numero di telefono',
    },
    verifySMS: {
      title: 'Verifica il tuo numero di telefono',
      description: 'Abbiamo inviato un codice di verifica al numero {{phone}}',
      resend: 'Invia di nuovo il codice',
      continue: 'Continua',
    },
    signUpInfo: {
      firstName: 'Nome',
      firstNamePlaceholder: 'Inserisci il tuo nome',
      lastName: 'Cognome',
      lastNamePlaceholder: 'Inserisci il tuo cognome',
      emailAddress: 'Indirizzo email',
      emailPlaceholder: 'Inserisci il tuo indirizzo email',
      continue: 'Continua',
    },
  },
};
