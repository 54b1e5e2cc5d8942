import { color } from './colors';

const size = {
  $0: 0,
  '$0.25': 2,
  '$0.5': 4,
  '$0.75': 8,
  $1: 20,
  '$1.5': 24,
  $2: 28,
  '$2.5': 32,
  $3: 36,
  '$3.5': 40,
  $4: 44,
  // The default size.
  $true: 44,
  '$4.5': 48,
  $5: 52,
  $6: 64,
  $7: 74,
  $8: 84,
  $9: 94,
  $10: 104,
  $11: 124,
  $12: 144,
  $13: 164,
  $14: 184,
  $15: 204,
  $16: 224,
  $17: 224,
  $18: 244,
  $19: 264,
  $20: 284,
};

type SizeKey = keyof typeof size;
type NegativeKey<Key extends string> = Key extends `$${infer Step}` ? `-${Step}` : never;
type SpaceKey = SizeKey | NegativeKey<Exclude<SizeKey, '$0'>>;

const smallSpaces = new Map([
  [0, 0],
  [2, 0.5],
  [4, 1],
  [8, 1.5],
]);

/** Turns a size into the padding, margin or gap of the same token: `$4` is 44 as a size, 18 as a space. */
export function sizeToSpace(value: number) {
  return (
    smallSpaces.get(value) ??
    (value <= 16 ? Math.round(value * 0.333) : Math.floor(value * 0.7 - 12))
  );
}

const positiveSpaces = Object.entries(size).map(
  ([key, value]) => [key, sizeToSpace(value)] as const,
);

const space = Object.fromEntries([
  ...positiveSpaces,
  ...positiveSpaces
    .filter(([key]) => key !== '$0')
    .map(([key, value]) => [key.replace('$', '-'), -value] as const),
]) as Record<SpaceKey, number>;

const radius = {
  0: 0,
  1: 3,
  2: 5,
  3: 7,
  4: 9,
  true: 9,
  5: 10,
  6: 16,
  7: 19,
  8: 22,
  9: 26,
  10: 34,
  11: 42,
  12: 50,
};

const zIndex = { 0: 0, 1: 100, 2: 200, 3: 300, 4: 400, 5: 500 };

export const tokens = {
  /** A getter, so that `colors.ts` loads only on first use: it is slow, and no first screen needs it. */
  get color() {
    return color;
  },
  radius,
  zIndex,
  space,
  size,
};
