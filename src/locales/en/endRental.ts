export const endRental = {
  completeReturnProcess: 'Please Complete the Return Process',
  notChargedMessage: 'You will not be charged. Thank you, and sorry for the inconvenience.',
  checkLocation: 'Check Location',
  confirmLocation: 'Please confirm your return location.',
  returnStation: 'Return Station',
  atLocation: "I'm at the return location",
  thankYou: 'Thank You!',
  rentalEnded: 'Rental ended successfully',
  rentalSummary: 'Rental Summary',
  activity: 'Activity',
  duration: 'Duration',
  total: 'Total',
  rateAndFinish: 'Rate & Finish',
  error: 'Error',
  cameraHeader: {
    showsItemsAndDoor: 'Shows all items and locked door? 3/3',
  },
  steps: {
    returned: {
      title: 'Check if returned:',
      placeAllItems: 'Place all items in the locker.',
      allReturned: 'All items are returned.',
      allReturnedV2: 'All items are returned in locker.',
    },
    returnedBikeRoom: {
      title: 'Have you removed all items?',
      allReturned: 'All items are removed.',
    },
    lockPadlock: {
      title: 'Lock the padlock',
      locked: 'Padlock is locked',
    },
    lockSwingLock: {
      title: 'Lock the lock',
      locked: 'Lock is locked',
    },
    relockPadlock: {
      title: 'Relocked before leaving.',
      locked: 'Padlock is relocked',
    },
    relockSwing: {
      title: 'Relocked before leaving.',
      locked: 'Lock is relocked',
    },
    unlockPadlock: {
      title: 'Unlocking',
      unlocked: 'Unlocked',
    },
    location: {
      title: 'Checking your location',
      confirmed: 'Location confirmed',
      checking: 'Checking your location.',
      checkingSubtitle:
        "This helps us confirm you're returning the equipment at an approved return station.",
      error: 'Please move to a return location.',
      errorSubtitle:
        "To avoid extra fees, make sure you're within the approved return station area.",
      unknown: 'Your location could not be checked.',
      continuedError: 'Current location is not a return station.',
      continuedErrorSubtitle: '*Extra fees will be applied.',
    },
    ringLock: {
      title: 'Lock the ring lock',
      connectingLock: 'Connecting to the lock...',
      locked: 'The ring lock is locked',
      text: 'Push down the locking ring to secure the bike and ensure it’s fully engaged before proceeding.',
      watchTutorial: 'Watch Tutorial',
    },
    connection: {
      title: 'Connecting to the lock',
      locked: 'Connected to the lock',
    },
    padLock: {
      title: 'Searching for padlock.',
      locked: 'Padlock confirmed.',
      text: 'Press and hold the button on the padlock until the light turns green.',
    },
    swingLock: {
      title: 'Searching for lock.',
      text: 'Rotate the handle counterclockwise, then pull.',
      locked: 'Lock confirmed.',
    },
    tHandle: {
      title: 'Searching for lock.',
      locked: 'Lock confirmed.',
      text: 'Turn the lock counter-clockwise to unlock the locker.',
    },
    tHandleLock: {
      title: 'Lock the lock',
      locked: 'Lock is locked',
    },
    cableLock: {
      title: 'Insert the cable lock',
      locked: 'The cable lock is locked',
      text: "Insert the pin from the station rack until it locks, then try pulling to ensure it's secure.",
      accessibilityButtonCableLock: 'The cable lock is locked',
      watchTutorial: 'Watch Tutorial',
    },
    rackLock: {
      title: 'Secure the cable around the rack and lock.',
      text: "Insert the pin from the basket into the front fork until it locks, then try pulling to ensure it's secure.",
      locked: 'The rack lock is locked',
      watchTutorial: 'Watch Tutorial',
    },
    dockBike: {
      title: 'Dock the bike onto the rack to lock it..',
      locked: 'Bike is docked and locked.',
      text: "Make sure it is docked properly to ensure it locks, then try pulling the bike to ensure it's secure.",
    },
    onBikeLock: {
      title: 'Lock the bike',
      locked: 'The bike is locked',
      watchTutorial: 'Watch Tutorial',
      text: "Close the lock on the bike, then try pulling to ensure it's secure.",
    },
    ringLockOmniNoCable: {
      title: 'Lock the ring lock',
      text: "Slide the ring lock through the spokes until fully in place; it will beep once. After a few moments, it will beep twice more to confirm it's locked.",
      connectingLock: 'Connecting to the lock...',
      locked: 'The ring lock is locked',
      watchTutorial: 'Watch Tutorial',
    },
    doorIsLock: {
      title: 'Door is locked.',
      doorOpen: 'Lock the door.',
      lockDoor: 'Lock the locker door by firmly closing. Confirm the door is locked.',
      doorClosed: 'The door is locked.',
    },
    damageReport: {
      title: 'Check the hull for cracks, holes, and missing/damaged accessories:',
      warningText: 'Your report keeps the next renter safe.',
    },
    photo: {
      title: 'Submit a photo of all items.',
      titleLocker: 'Submit a photo of the locker locked.',
      cameraTextHeaderBike: 'Shows the entire {{itemName}} and the locked lock?',
      cameraTextHeaderNoke: 'Shows your items inside the locker?',
      cameraTextTopBike: 'Capture a photo of the entire bike and the locked lock.',
      cameraTextTopNoke: 'Capture a photo showing your items inside the locker before locking.',
      cameraTextTopKayak: 'Capture a photo of the entire kayak and the locked lock.',
      endCameraTextTopKayak: 'Shows all items and locked door? (3/3)',
      cameraConfirmationTextKayak: 'Make sure it shows the entire hull and accessories.',
      cameraConfirmationTextNoke: 'Shows locked lock?',
      cameraConfirmationTextBike: 'Make sure it shows the entire bike and the locked lock.',
      cameraConstraintText:
        'This photo will be stored as proof the {{itemName}} is returned in good condition.',
      sheetHeaderKayak:
        'Lock the locker door by firmly closing. Capture all items and locked door.',
      sheetDescriptionKayak:
        'This photo will be stored as proof the locker is locked and kayak is returned in good condition.',
      sheetHeaderBike: 'Capture a photo of the entier bike and the locked lock',
      sheetDescriptionBike:
        'This photo will be stored as proof the bike is returned in good condition.',
      sheetHeaderScooter: 'Capture the entire scooter and locked lock',
      sheetDescriptionScooter:
        'This photo will be stored as proof the scooter is returned in good condition.',
      sheetHeaderLawngame: 'Lock the door firmly. Capture all items and locked door.',
      sheetDescriptionLawngame:
        'This photo will be stored as proof all items are returned in good condition.',
      sheetHeaderDefault: 'Capture the rental item and locked lock',
      sheetDescriptionDefault:
        'This photo will be stored as proof the item is returned in good condition.',
      sheetHeaderKayakDamage: 'Flip the kayak and capture the entire hull and accessories',
      sheetDescriptionKayakDamage:
        "This photo will be stored as proof of the hull's condition. You can report any damage on the next screen.",
      sheetHeaderBikeDamage: 'Capture the entire bike for damage inspection',
      sheetDescriptionBikeDamage:
        "This photo will be stored as proof of the bike's condition. You can report any damage on the next screen.",
      sheetHeaderScooterDamage: 'Capture the entire scooter for damage inspection',
      sheetDescriptionScooterDamage:
        "This photo will be stored as proof of the scooter's condition. You can report any damage on the next screen.",
      sheetHeaderLawngameDamage: 'Capture all items for damage inspection',
      sheetDescriptionLawngameDamage:
        "This photo will be stored as proof of the items' condition. You can report any damage on the next screen.",
      sheetHeaderLocker: 'Capture the locked locker door.',
      sheetDescriptionLocker: 'This photo will be stored as proof the locker is properly locked.',
      sheetHeaderLockerDamage: 'Capture the locker for damage inspection',
      sheetDescriptionLockerDamage:
        "This photo will be stored as proof of the locker's condition. You can report any damage on the next screen.",
      cameraTextHeaderLocker: 'Shows the locker is locked?',
      cameraTextTopLocker: 'Capture a photo showing the locker is properly locked.',
      cameraConfirmationTextLocker: 'Shows the locked locker door?',
      sheetHeaderDefaultDamage: 'Capture the rental item for damage inspection',
      sheetDescriptionDefaultDamage:
        "This photo will be stored as proof of the item's condition. You can report any damage on the next screen.",
      cameraTextTopSwing: 'Capture a photo of all items and the locked lock.',
    },
    voucher: {
      applied: '{{code}} applied',
      title: 'Add voucher',
    },
    buttons: {
      openDoor: 'Open Door',
      ringLockIsLocked: 'Ring Lock is Locked',
      doorIsLocked: 'Door is Locked',
      allItemsReturned: 'All Items Returned',
      openLocker: 'Open Locker',
      unlockPadlock: 'Unlock Padlock',
      padlockIsUnlocked: 'Padlock is Unlocked',
    },
  },
  axaLockReminder: {
    toastTitle: "Don't forget to lock!",
    toastMessage: 'Please complete the lock step to finish your rental return.',
    notificationTitle: 'Complete your rental return',
    notificationBody: "Don't forget to lock the bike to complete your rental return.",
  },
  toast: {
    error: {
      ending: 'Error ending rental',
      applyingVoucher: 'Error applying voucher',
      unlocking: 'Failed to unlock hardware',
      uploadingPhoto: 'Error uploading photo',
    },
    success: {
      voucherApplied: 'Voucher Applied',
      voucherAppliedDesc: 'Your voucher has been applied successfully',
      unlocked: 'Hardware unlocked',
      rentalEnded: 'Rental ended',
    },
  },
  errors: {
    bluetoothPermissionDenied: 'Bluetooth permission denied',
    unableToCommunicate:
      "Unable to communicate with the {{hardwareProduct}}. Make sure that you're close to it and try again.",
    userDidNotCloseLock: 'It seems you did not close the lock properly. Please try again.',
  },
  erp: {
    header: 'How does the equipment look?',
    confirmEnd: 'Confirm, End',
    notePlaceholder: 'Add a note (optional)...',
    retake: 'Retake',
    tags: {
      safeToGo: 'Safe to go',
      unsafeForNextUser: 'Unsafe for the next user',
      cosmeticDamage: 'Cosmetic damage',
    },
  },
} as const;
