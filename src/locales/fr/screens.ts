/*
 * Holds the French text for the dashboard, the welcome tutorial, the profile page and the sign-up
 * and sign-in screens. It is one constant object nested by screen, and consumers reach a string by
 * its path, for example auth.verifySMS.title. The type Translation['screens'] makes the compiler
 * check those paths against the shared schema, though it cannot judge the wording. Values that
 * vary at run time appear as double-brace placeholders, which must keep their names in
 * translation.
 */
import type { Translation } from '../schema';

/**
 * living and lived need a count, so 3 gives "En cours (3)"; livingLoading and livedLoading are the
 * same labels without the brackets, for when the number is not yet known. Each welcome variant has
 * three title and description pairs that tell a story in order: scan, enjoy, return. The door
 * variant speaks of outdoor games and a locker, so keep that sense when editing. In the bike
 * quotation the double quotes are part of the displayed text, which is why its apostrophes are
 * escaped. The 10$ in minimumCharge is fixed text and does not follow any configured amount.
 */
export const screens: Translation['screens'] = {
  dashboard: {
    welcome: 'Bienvenue chez Velkaro',
    pullToRefresh: 'Tirez vers le bas pour actualiser les locations',
    scanQR: 'Scannez un QR code pour commencer',
    loadingMore: 'Chargement...',
    living: 'En cours ({{count}})',
    lived: 'Terminées ({{count}})',
    livingLoading: 'En cours',
    livedLoading: 'Terminées',
    nothingHereYet: "Rien pour l'instant — commencez votre prochaine location !",
    loadingRentals: 'Chargement des locations...',
  },
  welcome: {
    subtitle:
      'Découvrez dans nos tutoriels rapides comment louer et utiliser facilement notre équipement.',
    kayak: {
      step1Title: 'Scannez un QR code',
      step1Description:
        'Scannez un QR code pour voir les tarifs et suivez les instructions étape par étape pour louer.',
      step2Title: 'Pagayez et amusez-vous !',
      step2Description:
        "Chaque location comprend les gilets de sauvetage, la pagaie et le kayak. Tout ce qu'il faut pour une belle journée sur l'eau.",
      step3Title: 'Restituez et repartez',
      step3Description:
        "Terminez la location dans l'application et suivez les instructions simples pour restituer votre kayak. Aller sur l'eau n'a jamais été aussi facile !",
    },
    bike: {
      step1Title: 'Scannez un QR code',
      step1Description: 'Scannez le QR code du vélo pour voir les tarifs et savoir comment louer.',
      step2Title: 'Roulez et amusez-vous !',
      step2Description:
        '"Enfourchez simplement une bicyclette et partez faire un tour sur la route, sans penser à rien d\'autre qu\'à la balade que vous faites." - A.C.D.',
      step3Title: "Restituez à n'importe quelle station",
      step3Description:
        "Terminez la location dans l'application à une station et suivez les instructions pour verrouiller le vélo. Le vélo en libre-service n'a plus de secret pour vous.",
    },
    door: {
      step1Title: 'Scannez un QR code',
      step1Description: 'Scannez un QR code pour voir les tarifs et savoir comment jouer.',
      step2Title: 'Profitez-en !',
      step2Description:
        "Les jeux de plein air sont parfaits pour s'amuser en famille, du match amical à la vraie compétition.",
      step3Title: 'Remettez tout le contenu dans le casier',
      step3Description:
        "Terminez la location dans l'application et suivez les instructions pour remettre tout le contenu dans le casier. Une location facile, un plaisir sans fin !",
    },
  },
  profile: {
    paymentOptions: 'Options de paiement',
    memberships: 'Adhésions',
    reportProblem: 'Signaler un problème',
    legal: 'Mentions légales',
    logOut: 'Se déconnecter',
    logOutTitle: 'Se déconnecter',
    logOutMessage: 'Voulez-vous vraiment vous déconnecter ?',
    minimumCharge: 'Minimum de 10$ par débit de carte de crédit',
  },
  auth: {
    signUp: {
      phoneValidationError: 'Veuillez saisir un numéro de téléphone valide',
      insertPhone: 'Saisissez votre numéro de téléphone',
      continueSMS: 'Continuer par SMS',
      continueApple: 'Continuer avec Apple',
      continueGoogle: 'Continuer avec Google',
      termsAndPrivacy:
        "En continuant, vous acceptez nos Conditions d'utilisation et notre Politique de confidentialité.",
    },
    signIn: {
      insertPhone: 'Saisissez votre numéro de téléphone',
    },
    verifySMS: {
      title: 'Vérifiez votre numéro de téléphone',
      description: 'Nous avons envoyé un code de vérification au {{phone}}',
      resend: 'Renvoyer le code',
      continue: 'Continuer',
    },
    signUpInfo: {
      firstName: 'Prénom',
      firstNamePlaceholder: 'Saisissez votre prénom',
      lastName: 'Nom',
      lastNamePlaceholder: 'Saisissez votre nom',
      emailAddress: 'Adresse e-mail',
      emailPlaceholder: 'Saisissez votre adresse e-mail',
      continue: 'Continuer',
    },
  },
};
