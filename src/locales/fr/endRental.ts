/*
 * Provides the French wording for returning a rental, from checking the location through locking
 * and photographing the items to the closing summary, toasts and errors. Each entry under steps
 * groups the phrases for one stage, typically an instruction as title and a confirmation such as
 * locked, with optional help in text. The object only stores strings; it does not set the order in
 * which stages run or decide which ones apply. Markers in double braces are replaced with the item
 * name, voucher code or hardware product at display time.
 */
import type { Translation } from '../schema';

/**
 * Step groups differ in shape: location confirms with confirmed, unlockPadlock with unlocked, and
 * doorIsLock uses doorOpen and doorClosed, so code cannot assume a locked key. Photo sheets come
 * as header and description pairs for Kayak, Bike, Scooter, Lawngame and Default, each repeated
 * with a Damage suffix; a bike uses sheetHeaderBike or sheetHeaderBikeDamage. Damage descriptions
 * promise reporting on the next screen, so they depend on that screen order. Separate sentences
 * let participles agree, as in "la trottinette est restituée". The 3/3 is literal in two strings,
 * and the toast texts duplicate those under components.rental.toast.
 */
export const endRental: Translation['endRental'] = {
  completeReturnProcess: 'Veuillez terminer la restitution',
  notChargedMessage:
    'Vous ne serez pas facturé. Merci, et veuillez nous excuser pour la gêne occasionnée.',
  checkLocation: 'Vérifier la position',
  confirmLocation: 'Veuillez confirmer le lieu de restitution.',
  returnStation: 'Station de restitution',
  atLocation: 'Je suis au lieu de restitution',
  thankYou: 'Merci !',
  rentalEnded: 'Location terminée avec succès',
  rentalSummary: 'Résumé de la location',
  activity: 'Activité',
  duration: 'Durée',
  total: 'Montant total',
  rateAndFinish: 'Noter et terminer',
  error: 'Erreur',
  cameraHeader: {
    showsItemsAndDoor: 'Tous les articles et la porte verrouillée sont-ils visibles ? 3/3',
  },
  steps: {
    returned: {
      title: 'Vérifiez la restitution :',
      placeAllItems: 'Placez tous les articles dans le casier.',
      allReturned: 'Tous les articles sont restitués.',
      allReturnedV2: 'Tous les articles sont dans le casier.',
    },
    returnedBikeRoom: {
      title: 'Avez-vous retiré tous les articles ?',
      allReturned: 'Tous les articles sont retirés.',
    },
    lockPadlock: {
      title: 'Verrouillez le cadenas',
      locked: 'Le cadenas est verrouillé',
    },
    lockSwingLock: {
      title: "Verrouillez l'antivol",
      locked: "L'antivol est verrouillé",
    },
    relockPadlock: {
      title: 'Reverrouillé avant de partir.',
      locked: 'Le cadenas est reverrouillé',
    },
    relockSwing: {
      title: 'Reverrouillé avant de partir.',
      locked: "L'antivol est reverrouillé",
    },
    unlockPadlock: {
      title: 'Déverrouillage',
      unlocked: 'Déverrouillé',
    },
    location: {
      title: 'Vérification de votre position',
      confirmed: 'Position confirmée',
    },
    ringLock: {
      title: "Verrouillez l'antivol à anneau",
      connectingLock: "Connexion à l'antivol...",
      locked: "L'antivol à anneau est verrouillé",
      text: "Abaissez l'anneau de l'antivol pour sécuriser le vélo et vérifiez qu'il est bien enclenché avant de continuer.",
      watchTutorial: 'Voir le tutoriel',
    },
    connection: {
      title: "Connexion à l'antivol",
      locked: "Connecté à l'antivol",
    },
    padLock: {
      title: 'Recherche du cadenas.',
      locked: 'Cadenas confirmé.',
      text: "Maintenez le bouton du cadenas enfoncé jusqu'à ce que le voyant devienne vert.",
    },
    swingLock: {
      title: "Recherche de l'antivol.",
      text: "Tournez la poignée dans le sens inverse des aiguilles d'une montre, puis tirez.",
      locked: 'Antivol confirmé.',
    },
    tHandle: {
      title: "Recherche de l'antivol.",
      locked: 'Antivol confirmé.',
      text: "Tournez l'antivol dans le sens inverse des aiguilles d'une montre pour déverrouiller le casier.",
    },
    tHandleLock: {
      title: "Verrouillez l'antivol",
      locked: "L'antivol est verrouillé",
    },
    cableLock: {
      title: "Insérez l'antivol à câble",
      locked: "L'antivol à câble est verrouillé",
      text: "Insérez la goupille du rack de la station jusqu'à ce qu'elle s'enclenche, puis tirez pour vérifier qu'elle tient bien.",
      accessibilityButtonCableLock: "L'antivol à câble est verrouillé",
      watchTutorial: 'Voir le tutoriel',
    },
    rackLock: {
      title: 'Passez le câble autour du rack et verrouillez.',
      text: "Insérez la goupille du panier dans la fourche avant jusqu'à ce qu'elle s'enclenche, puis tirez pour vérifier qu'elle tient bien.",
      locked: "L'antivol du rack est verrouillé",
      watchTutorial: 'Voir le tutoriel',
    },
    dockBike: {
      title: 'Placez le vélo dans le rack pour le verrouiller.',
      locked: 'Le vélo est en place et verrouillé.',
      text: "Vérifiez qu'il est bien en place pour qu'il se verrouille, puis tirez sur le vélo pour vérifier qu'il tient bien.",
    },
    onBikeLock: {
      title: 'Verrouillez le vélo',
      locked: 'Le vélo est verrouillé',
      watchTutorial: 'Voir le tutoriel',
      text: "Fermez l'antivol du vélo, puis tirez pour vérifier qu'il tient bien.",
    },
    ringLockOmniNoCable: {
      title: "Verrouillez l'antivol à anneau",
      text: "Faites glisser l'antivol à anneau entre les rayons jusqu'au bout ; il émettra un bip. Quelques instants plus tard, deux autres bips confirmeront qu'il est verrouillé.",
      connectingLock: "Connexion à l'antivol...",
      locked: "L'antivol à anneau est verrouillé",
      watchTutorial: 'Voir le tutoriel',
    },
    doorIsLock: {
      title: 'La porte est verrouillée.',
      doorOpen: 'Verrouillez la porte.',
      lockDoor:
        "Fermez fermement la porte du casier pour la verrouiller. Confirmez qu'elle est verrouillée.",
      doorClosed: 'La porte est bien verrouillée.',
    },
    damageReport: {
      title: "Vérifiez que la coque n'a ni fissure, ni trou, ni accessoire manquant ou endommagé :",
      warningText: 'Votre signalement protège la prochaine personne.',
    },
    photo: {
      title: 'Envoyez une photo de tous les articles.',
      cameraTextHeaderBike: "Voit-on tout, avec l'antivol verrouillé ({{itemName}}) ?",
      cameraTextHeaderNoke: 'Voit-on vos articles dans le casier ?',
      cameraTextTopBike: "Prenez une photo du vélo entier et de l'antivol verrouillé.",
      cameraTextTopNoke: 'Prenez une photo de vos articles dans le casier avant de le verrouiller.',
      cameraTextTopKayak: "Prenez une photo du kayak entier et de l'antivol verrouillé.",
      endCameraTextTopKayak: 'Tous les articles et la porte verrouillée sont-ils visibles ? (3/3)',
      cameraConfirmationTextKayak:
        'Vérifiez que la coque entière et les accessoires sont visibles.',
      cameraConfirmationTextNoke: "Voit-on l'antivol verrouillé ?",
      cameraConfirmationTextBike: "La photo montre-t-elle le vélo entier et l'antivol verrouillé ?",
      cameraConstraintText:
        'Cette photo sera conservée comme preuve de la restitution en bon état ({{itemName}}).',
      sheetHeaderKayak:
        'Fermez fermement la porte du casier. Photographiez tous les articles et la porte verrouillée.',
      sheetDescriptionKayak:
        'Cette photo sera conservée comme preuve que le casier est verrouillé et que le kayak est restitué en bon état.',
      sheetHeaderBike: "Prenez une photo du vélo entier et de l'antivol verrouillé",
      sheetDescriptionBike:
        'Cette photo sera conservée comme preuve que le vélo est restitué en bon état.',
      sheetHeaderScooter: "Prenez une photo de la trottinette entière et de l'antivol verrouillé",
      sheetDescriptionScooter:
        'Cette photo sera conservée comme preuve que la trottinette est restituée en bon état.',
      sheetHeaderLawngame:
        'Fermez fermement la porte. Photographiez tous les articles et la porte verrouillée.',
      sheetDescriptionLawngame:
        'Cette photo sera conservée comme preuve que tous les articles sont restitués en bon état.',
      sheetHeaderDefault: "Photographiez l'article loué et l'antivol verrouillé",
      sheetDescriptionDefault:
        "Cette photo sera conservée comme preuve que l'article est restitué en bon état.",
      sheetHeaderKayakDamage:
        'Retournez le kayak et photographiez la coque entière et les accessoires',
      sheetDescriptionKayakDamage:
        "Cette photo sera conservée comme preuve de l'état de la coque. Vous pourrez signaler un dommage sur l'écran suivant.",
      sheetHeaderBikeDamage: 'Photographiez le vélo entier pour le contrôle des dommages',
      sheetDescriptionBikeDamage:
        "Cette photo sera conservée comme preuve de l'état du vélo. Vous pourrez signaler un dommage sur l'écran suivant.",
      sheetHeaderScooterDamage:
        'Photographiez la trottinette entière pour le contrôle des dommages',
      sheetDescriptionScooterDamage:
        "Cette photo sera conservée comme preuve de l'état de la trottinette. Vous pourrez signaler un dommage sur l'écran suivant.",
      sheetHeaderLawngameDamage: 'Photographiez tous les articles pour le contrôle des dommages',
      sheetDescriptionLawngameDamage:
        "Cette photo sera conservée comme preuve de l'état des articles. Vous pourrez signaler un dommage sur l'écran suivant.",
      sheetHeaderDefaultDamage: "Photographiez l'article loué pour le contrôle des dommages",
      sheetDescriptionDefaultDamage:
        "Cette photo sera conservée comme preuve de l'état de l'article. Vous pourrez signaler un dommage sur l'écran suivant.",
    },
    voucher: {
      applied: '{{code}} appliqué',
      title: 'Ajouter un bon',
    },
    buttons: {
      openDoor: 'Ouvrir la porte',
      ringLockIsLocked: 'Antivol à anneau verrouillé',
      doorIsLocked: 'La porte est verrouillée',
      allItemsReturned: 'Tout est restitué',
      openLocker: 'Ouvrir le casier',
    },
  },
  toast: {
    error: {
      ending: 'Erreur lors de la fin de la location',
      applyingVoucher: "Erreur lors de l'application du bon",
      unlocking: "Impossible de déverrouiller l'équipement",
      uploadingPhoto: "Erreur lors de l'envoi de la photo",
    },
    success: {
      voucherApplied: 'Bon appliqué',
      voucherAppliedDesc: 'Votre bon a bien été appliqué',
      unlocked: 'Équipement déverrouillé',
      rentalEnded: 'Location terminée',
    },
  },
  errors: {
    bluetoothPermissionDenied: 'Autorisation Bluetooth refusée',
    unableToCommunicate:
      'Communication impossible : {{hardwareProduct}}. Rapprochez-vous et réessayez.',
    userDidNotCloseLock: "Il semble que l'antivol ne soit pas bien fermé. Veuillez réessayer.",
  },
};
