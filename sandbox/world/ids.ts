const kinds = {
  rider: '8e01',
  system: '8e02',
  station: '8e03',
  unit: '8e04',
  rental: '8e05',
  rate: '8e06',
  membership: '8e07',
  price: '8e08',
  perk: '8e09',
  userMembership: '8e0a',
  coupon: '8e0b',
  zone: '8e0c',
  photo: '8e0d',
};

/** Creates a gid that is the same in every world and shows its kind and number. */
export function gid(kind: keyof typeof kinds, number: number) {
  return `5a0d1b0c-7e57-4c0d-${kinds[kind]}-${String(number).padStart(12, '0')}`;
}
