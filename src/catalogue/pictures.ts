/** The source of an image: what `require` returns for a picture file. */
export type Picture = number;

const files = {
  // Animations
  kayakUnlocking: require('@/assets/images/kayak-unlocking.gif'),
  kayakLocking: require('@/assets/images/kayak-locking.gif'),
  tHandle: require('@/assets/images/thandle/thandle.gif'),
  padlock: require('@/assets/images/padlock/padlock.gif'),
  axaUnlocking: require('@/assets/images/AxaV2/axa_unlocking_tutorial.gif'),
  axaLocking: require('@/assets/images/AxaV2/axa_locking_tutorial.gif'),
  axaRingLock: require('@/assets/images/AxaV1/ringlock.gif'),
  axaCableLock: require('@/assets/images/AxaV2/cableLockV2.gif'),
  kingmeterUnlocking: require('@/assets/images/kingmeter/kingmeter_unlocking_tutorial.gif'),
  rackLock: require('@/assets/images/kingmeter/rackLock.gif'),
  onBikeLock: require('@/assets/images/onBikeLock/oBikeLock.gif'),
  omniRingLock: require('@/assets/images/omni/ringLockOmniNoCable.gif'),
  eBikeCamera: require('@/assets/images/velkaro/E-bike bike ending early GIF.gif'),
  pedalBikeCamera: require('@/assets/images/velkaro/Pedal bike ending early GIF.gif'),

  // Instructions
  kayakCamera: require('@/assets/images/kayak/camera_instruction.png'),
  kayakOnShore: require('@/assets/images/kayak/hull_kayak.png'),
  kayakHull: require('@/assets/images/kayak/hulk_check.png'),
  bikeCamera: require('@/assets/images/velkaro/bikeEndRentalCamera.png'),
  bike: require('@/assets/images/bike1.png'),
  swingLock: require('@/assets/images/swing/img.png'),
  lawnGames: require('@/assets/images/lawngame1.png'),
  lawnGamesIssue: require('@/assets/images/lawngames/lawnGamesIssue.png'),

  // Placeholder while the picture of a system or a step loads
  anyHardware: require('@/assets/images/hardware1.png'),

  // Backdrops for the start of a rental
  rental1: require('@/assets/images/rental1.png'),
  rental2: require('@/assets/images/rental2.png'),
  kayak: require('@/assets/images/kayak3.png'),
  cityBike1: require('@/assets/images/AxaV1/bike1.png'),
  cityBike2: require('@/assets/images/AxaV1/bike2.png'),
};

/** The pictures of the start, the ride and the return. */
export const pictures: Record<keyof typeof files, Picture> = files;
