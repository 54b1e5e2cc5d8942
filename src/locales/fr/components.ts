/*
 * Collects the French text for reusable interface pieces: permission prompts, buttons, the
 * scanner, rental cards and receipts, damage reports, update prompts, the map and hardware
 * messages. It is a static tree of strings, and the caller reaches a phrase by its path and fills
 * any double-brace markers. Some phrases depend on each other although they sit in different
 * branches, because one quotes a label defined in another. The schema import is type-only and
 * disappears when the code is compiled.
 */
import type { Translation } from '../schema';

/**
 * Units are written beside the markers, so values must arrive bare: amount = 12 gives "Vous auriez
 * pu économiser 12$", while "$12" would show the sign twice; distance works the same way with km.
 * memberPerks and freeHours end in a space that separates them from text placed right after, so
 * trimming them would run words together. confirmSubscribeAndRent quotes the label held in
 * rental.start.rentandsuscribe, and both must change together. The permission steps quote system
 * settings labels, which users have to recognise on their device. Double-quoted strings hold
 * French apostrophes without escaping. Key case matters, as in MembershipDiscount.
 */
export const components: Translation['components'] = {
  permissions: {
    location: {
      title: 'Accès à la position requis',
      description:
        'Pour continuer la location, autorisez Velkaro à accéder à votre position dans les réglages de votre appareil.',
      openSettings: 'Ouvrir les réglages',
      androidStep1: "Touchez 'Autorisations' dans les réglages de l'application",
      androidStep2: "Sélectionnez 'Position'",
      androidStep3: "Choisissez 'Toujours autoriser'",
      deniedTitle: 'Accès à la position refusé',
      deniedDescription:
        "Pour continuer votre location ({{device}}), veuillez autoriser l'accès à la position dans vos réglages.",
      blockedTitle: 'Accès à la position bloqué',
      blockedDescription:
        "L'accès à la position est bloqué. Veuillez l'autoriser dans les réglages de votre appareil pour continuer.",
      limitedTitle: 'Accès limité à la position',
      limitedDescription:
        "Nous avons besoin de votre position pendant toute la location. Veuillez choisir 'Toujours' ou 'Toujours autoriser'.",
      allow: 'Autoriser',
      tryAgain: 'Réessayer',
      updateSettings: 'Modifier les réglages',
      continueWithLimited: 'Continuer avec un accès limité',
      iosStep1: 'Ouvrez les réglages',
      iosStep2: "Sélectionnez 'Velkaro'",
      iosStep3: "Sélectionnez 'Position' et choisissez 'Toujours'",
      androidBackgroundInstructions:
        "Pour suivre votre trajet lorsque l'application est en arrière-plan, choisissez 'Toujours autoriser'.",
    },
  },
  rentalCard: {
    endRental: 'Terminer',
  },
  bottomNav: {
    scan: 'Scanner',
    home: 'Accueil',
    map: 'Carte',
    account: 'Compte',
  },
  auth: {
    signIn: {
      insertPhone: 'Numéro de téléphone',
      smsCodeSent: 'Veuillez saisir le code SMS envoyé sur votre mobile',
      smsCodeReSendIn: 'Renvoyer le code SMS dans',
      smsCodeReSend: 'Renvoyer le code SMS',
      email: 'E-mail',
      password: 'Mot de passe',
      confirmPassword: 'Confirmer le mot de passe',
      signUp: "S'inscrire",
      alreadyHaveAccount: 'Vous avez déjà un compte ?',
      login: 'Se connecter',
    },
  },
  button: {
    cancel: 'Annuler',
    continueSMS: 'Continuer par SMS',
    goBack: 'Revenir',
    rateAndFinish: 'Noter et terminer',
    purchase: 'Acheter',
    learnMore: 'En savoir plus',
    buyNow: 'Acheter maintenant',
    continue: 'Continuer',
    continueApple: 'Continuer avec Apple',
    continueGoogle: 'Continuer avec Google',
  },
  bottomHeader: {
    back: 'Retour',
    close: 'Fermer',
  },
  cameraScanner: {
    lastRentalNotCharged: "Votre dernière location n'a pas été facturée",
    closed: 'Fermé',
    systemInHibernation: 'Le système est actuellement en hibernation.',
    requestingPermission: "Demande d'accès à l'appareil photo...",
    processingCode: 'Traitement du code...',
    cameraAccessRequired: "Accès à l'appareil photo requis",
    cameraAccessDescription:
      "L'application a besoin d'accéder à votre appareil photo pour que vous puissiez prendre une photo ou une vidéo.",
    cameraAccessDisabled:
      "L'accès à l'appareil photo est désactivé. Veuillez l'activer dans les réglages pour continuer.",
    openSettings: 'Ouvrir les réglages',
    allowCameraAccess: "Autoriser l'appareil photo",
    scanNewKayak: 'Scanner un autre kayak',
  },
  rentalDetailsLayout: {
    endingRental: 'Fin de la location',
    retry: 'Réessayer',
    cancel: 'Annuler',
    noDamage: 'Aucun dommage',
    reportDamage: 'Signaler',
    continue: 'Continuer',
  },
  rental: {
    start: {
      rentandsuscribe: "Louer et s'abonner",
      rent: 'Louer',
    },
    card: {
      active: 'En cours',
      completed: 'Terminée',
      duration: 'Durée :',
      startTime: 'Heure de début :',
      endTime: 'Heure de fin :',
    },
    rating: {
      success: 'Note mise à jour',
      error: 'Impossible de mettre à jour la note',
      rateAndFinish: 'Noter et terminer',
    },
    receipt: {
      thankYou: 'Merci !',
      activity: 'Activité :',
      duration: 'Durée :',
      usageSubtotal: "Sous-total d'utilisation :",
      tax: 'Taxe :',
      voucher: 'Bon :',
      rate: 'Tarif :',
      MembershipDiscount: 'Adhésion :',
      totalAmount: 'Montant total :',
      startDate: 'Date de début :',
      endDate: 'Date de fin :',
      membershipPromo: {
        couldSave: 'Vous auriez pu économiser {{amount}}$',
        memberPerks: 'avec les avantages réservés aux membres : ',
        freeHours: '{{hours}} h GRATUITES. ',
        learnMore: 'En savoir plus',
        bonusCredit: 'Pass invité offert',
        lastChance: "Dernière chance d'obtenir {{amount}}$ de RÉDUCTION sur cette location",
        applyTowards: "Déduisez le prix de cette location d'une adhésion d'un an",
        purchaseConfirmed: 'Adhésion achetée. Vous avez économisé {{amount}}$ !',
        buyNow: "Achetez maintenant l'adhésion à {{price}}$/an pour {{discountedPrice}}$",
      },
    },
    toast: {
      error: {
        unlocking: "Impossible de déverrouiller l'équipement",
        applyingVoucher: "Erreur lors de l'application du bon",
        ending: 'Erreur lors de la fin de la location',
        uploadingPhoto: "Erreur lors de l'envoi de la photo",
      },
      success: {
        unlocked: 'Équipement déverrouillé',
        voucherApplied: 'Bon appliqué',
        voucherAppliedDesc: 'Votre bon a bien été appliqué',
        rentalEnded: 'Location terminée',
      },
    },
  },
  membershipInfo: {
    loadingMemberships: 'Chargement des adhésions...',
    membership: 'ADHÉSION :',
    or: 'OU',
  },
  membershipInfoDisplay: {
    free2HoursGuestPass: '2 heures gratuites + pass invité',
  },
  receiptHeader: {
    thankYouIconLabel: 'Merci',
  },
  voucher: {
    enterVoucherCode: 'Saisissez ici votre bon ou code cadeau',
    apply: 'Appliquer',
  },
  damageReport: {
    toast: {
      endRental: {
        title: 'Merci de protéger la prochaine personne',
        message: 'Votre signalement nous aide à mettre ce kayak en maintenance.',
      },
      startRental: {
        title: 'Nous sommes désolés pour ce kayak endommagé',
        message: 'Merci pour votre signalement, qui protège la prochaine personne.',
      },
    },
    camera: {
      confirmButton: 'Confirmer',
      retakeButton: 'Reprendre',
      notePlaceholder: 'Décrivez le dommage...',
      instructionText: 'Retournez le kayak et photographiez la coque entière.',
      confirmationText: 'La photo montre-t-elle la coque entière ?',
      headerText: 'Inspectez la coque',
    },
  },
  updatePrompt: {
    forceUpdate: {
      title: 'Mise à jour requise',
      description:
        'Pour continuer à utiliser Velkaro, veuillez installer la dernière version et profiter des nouvelles fonctionnalités et améliorations.',
    },
    recommendedUpdate: {
      title: 'Mise à jour disponible',
      description:
        "Mettez l'application à jour pour accéder aux dernières fonctionnalités et améliorations. Voulez-vous continuer ?",
    },
    buttons: {
      updateNow: 'Mettre à jour',
      notNow: 'Pas maintenant',
    },
  },
  rentalPhotoCapture: {
    requestingPermission: "Demande d'accès à l'appareil photo...",
    permissionRequired: "L'accès à l'appareil photo est requis pour prendre une photo.",
    grantPermission: "Accorder l'autorisation",
    frameInstruction: "Placez le kayak entier et l'antivol verrouillé dans le cadre.",
    proofText: "Cette photo sera conservée comme preuve de l'état de l'article.",
    headerText: 'Prenez une photo',
    buttons: {
      confirm: 'Confirmer',
      retake: 'Reprendre',
    },
  },
  topHardwareMap: {
    currentLocation: 'Position actuelle',
    hardwareNumber: 'Équipement n° {{number}}',
    routeStart: 'Départ : {{name}}',
    routeEnd: 'Arrivée : {{name}}',
    routeInfoTitle: "Informations sur l'itinéraire",
    distanceTraveled: 'Distance parcourue : {{distance}} km',
    defaultRouteName: 'Itinéraire {{number}}',
  },
  hardware: {
    bluetoothRequired: 'Autorisation Bluetooth requise',
    bluetoothRequiredMessage:
      "Cette location nécessite le Bluetooth pour déverrouiller l'équipement. Veuillez activer l'autorisation Bluetooth dans les réglages de votre appareil pour continuer.",
    goToSettings: 'Aller aux réglages',
    invalidPaymentMethod: 'Moyen de paiement non valide',
    selectValidPaymentMethod: 'Veuillez sélectionner un moyen de paiement valide.',
    useDifferentCard: 'Utiliser une autre carte',
    selectPaymentMethod: 'Choisir un moyen de paiement',
    currentlyInUse: "En cours d'utilisation",
    membershipSelected: 'Adhésion sélectionnée.',
    confirmSubscribeAndRent: "Confirmez avec Louer et s'abonner.",
    failedToStartTracking:
      'Impossible de démarrer le suivi de la position. Vérifiez que les services de localisation sont activés et réessayez.',
  },
};
