import { Analytics } from '@/services/analytics';
import type { Hardware } from '@/services/records';

import { endRentalConfigs } from './endRentalConfigs';
import {
  findBikeRoomMacs,
  normalizeHardware,
  normalizeIHardware,
  resolveHardwareMatch,
} from './matchHardware';
import { startRentalConfigs } from './startRentalConfigs';

const track = jest.spyOn(Analytics, 'track').mockResolvedValue();

const table = { board: 1, swing: 1, dock: 1, 'bike rack': 1 };
const board = { hardware_product_name: 'Board', mac: 'B0:0A', vendor_id: 'Acme-1' };
const swing = { hardware_product_name: 'Swing', mac: 'AA:0B', vendor_id: 'Acme-2' };

test.each<{ when: string; unit: Omit<Hardware, 'id'>; match: unknown }>([
  {
    when: 'a part and the unit are known',
    unit: { hardware_product: { name: 'Dock' }, mac: 'D0', children: [{}, swing, board] },
    match: { matchedKey: 'swing', source: 'child', mac: 'AA:0B', vendorId: 'acme-2' },
  },
  {
    when: 'the unit and a neighbour are known',
    unit: { hardware_product: { name: 'DOCK' }, mac: 'Dd:0', parents: [{ children: [swing] }] },
    match: { matchedKey: 'dock', source: 'parent', mac: 'Dd:0', vendorId: '' },
  },
  {
    when: 'the unit is itself among the neighbours',
    unit: { vendor_id: 'ACME-2', parents: [{ children: [swing, board] }, { children: [swing] }] },
    match: { matchedKey: 'board', source: 'sibling', mac: 'B0:0A', vendorId: 'acme-1' },
  },
  {
    when: 'neither unit nor neighbour has a vendor id',
    unit: {
      parents: [
        {
          children: [
            { ...swing, vendor_id: '' },
            { ...board, vendor_id: null },
          ],
        },
      ],
    },
    match: { matchedKey: 'board', source: 'sibling', mac: 'B0:0A', vendorId: '' },
  },
  {
    when: 'empty texts stand for missing parts',
    unit: { hardware_product: { name: 'Bike Rack' }, parents: '' as never, children: '' as never },
    match: { matchedKey: 'bike rack', source: 'parent', mac: '', vendorId: '' },
  },
])('when $when, the right lock is found', ({ unit, match }) => {
  expect(resolveHardwareMatch(table, normalizeHardware({ id: '', ...unit }))).toEqual(match);
});

test('a bike rack starts by its room and ends by the lock on the door of the room', () => {
  const lock = { hardware_product_name: 'T-Handle Lock', display_name: 'T-Handle Lock', mac: 'L1' };
  const neighbour = { ...lock, hardware_product_name: 'Swing', display_name: 'Swing' };
  const room = { mac: 'R1', vendor_id: 'Room-1', children: [lock] };
  const street = { children: [neighbour] };

  const free = normalizeHardware({
    id: '',
    hardware_product: { name: 'Bike Rack' },
    parents: [street, { ...room, hardware_product: { name: 'Bike Room' } }],
  });
  const rented = normalizeIHardware({
    hardware_product_name: 'bike rack',
    parents: [street, { ...room, hardware_product_name: 'BIKE ROOM' }],
  });

  expect(resolveHardwareMatch(startRentalConfigs, free)).toEqual({
    matchedKey: 'bike room',
    source: 'parent',
    mac: 'R1',
    vendorId: 'room-1',
  });
  expect(resolveHardwareMatch(endRentalConfigs, rented)).toMatchObject({
    matchedKey: 't-handle lock',
    source: 'child',
    mac: 'L1',
  });
});

const named = { mac: 'A1', hardware_product: { name: 'Velkaro Controller Board' } };

test('a bike rack also starts if only the lock of its room has an address', () => {
  const room = { hardware_product: { name: 'Bike Room' }, mac: '', children: [{}, named] };
  const rack = { id: '', hardware_product: { name: 'Bike Rack' }, parents: [room] };
  expect(resolveHardwareMatch(startRentalConfigs, normalizeHardware(rack))).toMatchObject({
    matchedKey: 'bike room',
    mac: 'A1',
  });
});

test.each([
  ['a room with a lock', 'Bike Room', [{ mac: '' }, named], { rideMac: 'A1', returnMac: 'A1' }],
  ['a room whose lock has no name', 'Bike Room', [{ mac: 'A1' }], { rideMac: 'A1' }],
  ['a room without a lock', 'Bike Room', [{ mac: '' }], {}],
  ['another place', 'Station', [named], {}],
])('the lock of a rack in %s', (_, name, children, addresses) => {
  const parents = [{ hardware_product: { name }, children }];
  expect(findBikeRoomMacs({ id: 'H1', parents })).toEqual(addresses);
});

test('analytics gets one event for each look-up of unknown hardware', () => {
  const unit = normalizeIHardware({
    hardware_product_name: 'Swing 2',
    children: [{ display_name: 'Lamp' }, {}, { display_name: 'constructor' }],
    parents: [{ children: [{ display_name: 'Bell' }] }],
  });

  expect(resolveHardwareMatch(table, unit)).toEqual({
    matchedKey: null,
    source: 'none',
    mac: '',
    vendorId: '',
  });
  expect(track.mock.calls).toEqual([
    [
      'Hardware Config No Match',
      { parentName: 'swing 2', childrenNames: 'lamp, , constructor', siblingNames: 'bell' },
    ],
  ]);
});
