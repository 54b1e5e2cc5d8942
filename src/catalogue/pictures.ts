/** What an image view takes as its source. */
export type Picture = number;

const files = {
  // Animations
  kayakUnlocking: require('@/package/assets/img/kayak-unlocking.gif'),
  kayakLocking: require('@/package/assets/img/kayak-locking.gif'),
  tHandle: require('@/package/assets/img/thandle/thandle.gif'),
  padlock: require('@/package/assets/img/padlock/padlock.gif'),
  axaUnlocking: require('@/package/assets/img/AxaV2/axa_unlocking_tutorial.gif'),
  axaLocking: require('@/package/assets/img/AxaV2/axa_locking_tutorial.gif'),
  axaRingLock: require('@/package/assets/img/AxaV1/ringlock.gif'),
  axaCableLock: require('@/package/assets/img/AxaV2/cableLockV2.gif'),
  kingmeterUnlocking: require('@/package/assets/img/kingmeter/kingmeter_unlocking_tutorial.gif'),
  rackLock: require('@/package/assets/img/kingmeter/rackLock.gif'),
  onBikeLock: require('@/package/assets/img/onBikeLock/oBikeLock.gif'),
  omniRingLock: require('@/package/assets/img/omni/ringLockOmniNoCable.gif'),
  eBikeReturn: require('@/package/assets/img/velkaro/E-bike bike ending early GIF.gif'),
  pedalBikeReturn: require('@/package/assets/img/velkaro/Pedal bike ending early GIF.gif'),

  // Instructions
  kayakCamera: require('@/package/assets/img/kayak/camera_instruction.png'),
  kayakOnShore: require('@/package/assets/img/kayak/hull_kayak.png'),
  kayakHull: require('@/package/assets/img/kayak/hulk_check.png'),
  bikeReturn: require('@/package/assets/img/velkaro/bikeEndRentalCamera.png'),
  bike: require('@/package/assets/img/bike1.png'),
  omniInstruction: require('@/package/assets/img/omni/omniinstruction.png'),
  swingLock: require('@/package/assets/img/swing/img.png'),
  lawnGames: require('@/package/assets/img/lawngame1.png'),
  lawnGamesIssue: require('@/package/assets/img/lawngames/lawnGamesIssue.png'),

  // Until the picture of a system or a unit has loaded
  anyHardware: require('@/package/assets/img/hardware1.png'),

  // Backdrops for the start of a rental
  rental1: require('@/package/assets/img/rental1.png'),
  rental2: require('@/package/assets/img/rental2.png'),
  kayak: require('@/package/assets/img/kayak3.png'),
  cityBike1: require('@/package/assets/img/AxaV1/bike1.png'),
  cityBike2: require('@/package/assets/img/AxaV1/bike2.png'),
};

/** The pictures of the rental flows. */
export const pictures: Record<keyof typeof files, Picture> = files;
