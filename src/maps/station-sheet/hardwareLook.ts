import type MaterialIcons from '@expo/vector-icons/MaterialIcons';

export const LAWN_GAME_KEYWORDS = [
  'cornhole',
  'table tennis',
  'bocce ball',
  'disc golf',
  'volleyball',
  'pickleball',
  'putting',
  'tennis',
  'badminton',
  'frisbee',
  'horseshoe',
  'spikeball',
];

type Look = { iconName: keyof typeof MaterialIcons.glyphMap; bg: string };

// The first row with a word that occurs in the type name wins.
const looks: readonly [words: readonly string[], Look][] = [
  [['kayak'], { iconName: 'kayaking', bg: '#E8734A' }],
  [LAWN_GAME_KEYWORDS, { iconName: 'sports', bg: '#D4507A' }],
  [['scooter'], { iconName: 'electric-scooter', bg: '#4CAF7D' }],
  [['e-bike', 'ebike'], { iconName: 'electric-bike', bg: '#1E3A5F' }],
  [['beach chair'], { iconName: 'event-seat', bg: '#D4507A' }],
  [['iot'], { iconName: 'wifi-tethering', bg: '#4CAF7D' }],
  [['tracker'], { iconName: 'gps-fixed', bg: '#4CAF7D' }],
];

export function getHardwareIconProps(typeName: string | null | undefined): Look {
  const known = looks.find(([words]) => containsAny(typeName, words));
  return known?.[1] ?? { iconName: 'pedal-bike', bg: '#1E3A5F' };
}

/** Kayaks, games and chairs have no battery, even if the server sends a battery level for them. */
export const mayHaveBattery = (typeName: string | null | undefined) =>
  !containsAny(typeName, ['kayak', ...LAWN_GAME_KEYWORDS, 'beach chair']);

function containsAny(typeName: string | null | undefined, words: readonly string[]) {
  const name = (typeName ?? '').toLowerCase();
  return words.some(word => name.includes(word));
}
