import { gid } from './ids';
import { pointAt } from './places';
import { stationGids } from './stations';
import { systemGids } from './systemGids';

/** A thing that riders can rent. */
export type Unit = {
  gid: string;
  id: number;
  /** The number that is painted on the unit. */
  number: number;
  /** What the link in its QR code ends with. Riders can also type it. */
  code: string;
  productName: string;
  typeName: string;
  systemGid: string;
  /** A unit without a station has a position of its own. */
  stationGid?: string;
  latitude?: number;
  longitude?: number;
  batteryPercent?: number;
  children: Part[];
  parents: Parent[];
} & Lock;

/** The lock's Bluetooth address, and its id at its manufacturer. */
type Lock = { mac?: string; vendorId?: string };

/** A lock, or a thing that contains units. Running rentals name it by its `displayName`, if any. */
export type Part = Lock & { productName: string; displayName?: string };
export type Parent = Part & { children: Part[] };

type Kind = {
  product: string;
  type: string;
  system: keyof typeof systemGids;
  station?: keyof typeof stationGids;
  /** The lock's Bluetooth address is unknown. */
  noMac?: true;
  /** The lock that is mounted on the unit. */
  child?: [productName: string, displayName?: string];
  /** The thing that contains the unit, such as a bike room, and the lock on that thing. */
  parent?: [productName: string, lock: string, lockDisplayName?: string];
  battery?: number;
};

const atPier = { system: 'kayaks', station: 'northPier', type: 'kayak' } as const;
const cityBike = { system: 'bikes', station: 'mapleSquare', type: 'bike' } as const;
const atDepot = { system: 'eBikes', station: 'depotEBikes' } as const;
const locker = { system: 'lockers', station: 'lockerRow', type: 'locker' } as const;
const game = { system: 'games', station: 'parkShed', type: 'lawn game' } as const;

/** All kinds of hardware. The key is the code of the kind's first unit, which nobody has rented. */
const kinds = {
  kayak: { product: 'Kayak', ...atPier },

  'axa-lock': { product: 'City Bike', ...cityBike, child: ['AXA Lock'] },
  'axa-lock-v2': { product: 'City Bike', ...cityBike, child: ['AXA Lock V2'] },
  'kingmeter-bike': { product: 'Kingmeter Bike', ...cityBike, battery: 72 },
  'omni-obl2': { product: 'Omni OBL2', ...cityBike },
  'omni-oc32': { product: 'Omni OC32', ...cityBike },
  'omni-ogb1': { product: 'Omni OGB1', ...cityBike, noMac: true },
  'omni-no-cable': {
    product: 'City Bike',
    ...cityBike,
    child: ['OC32 Omni Lock (Bike)', 'Omni No Cable'],
  },

  'acton-nexus': { product: 'Acton Nexus (Bike)', type: 'e-bike', ...atDepot, battery: 88 },
  'oc32-omni-lock': { product: 'OC32 Omni Lock (Bike)', type: 'e-bike', ...atDepot, battery: 60 },
  'acton-m-pro': { product: 'Acton M Pro', type: 'scooter', ...atDepot, battery: 59 },
  'okai-scooter': { product: 'Okai Scooter', type: 'scooter', ...atDepot, battery: 29.5 },

  'noke-padlock': { product: 'Noke HD Padlock', ...locker },
  swing: { product: 'Swing', ...locker },
  't-handle': { product: 'Bike Locker', ...locker, child: ['T-Handle', 'T-Handle Lock'] },
  'on-bike-lock': { product: 'Share Bike', ...locker, child: ['On-Bike Lock', 'OnBike Lock'] },
  'on-bike-share-lock': { product: 'On Bike Share Lock', ...locker },
  'triteq-board': { product: 'Triteq Controller Board', ...locker },
  'velkaro-board': { product: 'Velkaro Controller Board', ...locker },
  'bike-room': { product: 'Bike Room', ...locker, station: 'bikeRoom' },
  'bike-rack': {
    product: 'Bike Rack',
    ...locker,
    station: 'bikeRoom',
    parent: ['Bike Room', 'T-Handle', 'T-Handle Lock'],
  },
  'shared-wall': { product: 'Box', ...locker, parent: ['Locker Wall', 'Velkaro Controller Board'] },

  cornhole: { product: 'Cornhole', ...game },
  'table-tennis': { product: 'Table Tennis', ...game },
  'bocce-ball': { product: 'Bocce Ball', ...game },
  'disc-golf': { product: 'Disc Golf', ...game },
  volleyball: { product: 'Volleyball', ...game },
  pickleball: { product: 'Pickleball', ...game },
  putting: { product: 'Putting', ...game },

  hovercraft: { product: 'Hovercraft', ...atPier, type: 'prototype' },
  'beach-chair': {
    product: 'Beach Chair',
    type: 'beach chair',
    system: 'chairs',
    station: 'sandbar',
  },
} satisfies Record<string, Kind>;

export type KindCode = keyof typeof kinds;
export const kindCodes = Object.keys(kinds) as KindCode[];

/** The gid of the unit of this kind that nobody has rented yet. */
export function freeUnitGid(code: KindCode) {
  return seededUnit(code).gid;
}

/** The code of the second unit of this kind, which Jonah has rented. */
export function inUseCode(code: KindCode) {
  return `${code}-in-use`;
}

/** The unit with this code, as it is in every new world. */
export function seededUnit(code: string) {
  const unit = createUnits().find(each => each.code === code);
  if (!unit) throw new Error(`No unit goes by the code "${code}"`);
  return unit;
}

/** Endings of lock ids that tell the simulated phone how the lock fails. */
const badLockEndings = ['silent', 'reject', 'timeout', 'third'];
/** Close to each percentage at which the app changes a battery's colour. */
const batteryPercents = [100, 60, 59.6, 59, 30, 29, 25, 24.9, 0, undefined];

export function createUnits(): Unit[] {
  const createUnit = createNumberedUnits();
  return [
    ...kindCodes.map(code => createUnit(code, kinds[code])),
    ...kindCodes.map(code => createUnit(inUseCode(code), kinds[code])),
    ...['kayak-2', 'kayak-3', 'kayak-4'].map(code => createUnit(code, kinds.kayak)),
    ...['kayak-5', 'kayak-6'].map(code =>
      createUnit(code, { ...kinds.kayak, station: 'ferryLanding' }),
    ),
    ...['omar-1', 'omar-2', 'omar-3', 'omar-4'].map(code => createUnit(code, kinds.kayak)),
    ...['bike-1', 'bike-2'].map(code =>
      createUnit(code, { ...kinds['axa-lock-v2'], station: 'depotBikes' }),
    ),
    ...badLockEndings.map(ending => {
      const unit = createUnit(`axa-lock-${ending}`, kinds['axa-lock-v2']);
      return { ...unit, children: unit.children.map(lock => withEnding(lock, ending)) };
    }),
    ...batteryPercents.map((battery, index) => ({
      ...createUnit(`free-scooter-${index + 1}`, {
        product: 'Okai Scooter',
        type: 'scooter',
        system: 'eBikes',
        battery,
      }),
      ...pointAt(120 - 90 * Math.floor(index / 5), -260 + 110 * (index % 5)),
    })),
  ];
}

function withEnding(lock: Part, ending: string): Part {
  return { ...lock, vendorId: `${lock.vendorId}-${ending}` };
}

/** Returns a function that creates a unit with the next number. */
function createNumberedUnits() {
  let count = 0;

  return (code: string, kind: Kind): Unit => {
    const number = ++count;
    const hex = number.toString(16).padStart(2, '0').toUpperCase();
    const mac = `C4:7F:51:0A:00:${hex}`;
    // This ending tells the simulated phone that the lock notices whether its cable is plugged in.
    const cable = kind.child?.[0] === 'AXA Lock V2' ? '-cable' : '';
    const vendorId = `AXA-${String(number).padStart(4, '0')}${cable}`;
    const isAxa = kind.child?.[0].startsWith('AXA');
    const childLock = isAxa ? { vendorId } : { mac };

    return {
      gid: gid('unit', number),
      id: 70_000 + number,
      number: 100 + number,
      code,
      productName: kind.product,
      typeName: kind.type,
      systemGid: systemGids[kind.system],
      stationGid: kind.station && stationGids[kind.station],
      batteryPercent: kind.battery,
      ...(!kind.noMac && { mac }),
      children: kind.child
        ? [{ productName: kind.child[0], displayName: kind.child[1], ...childLock }]
        : [],
      parents: kind.parent
        ? [
            {
              productName: kind.parent[0],
              children: [
                { productName: kind.parent[1], displayName: kind.parent[2], mac: childLock.mac },
              ],
            },
          ]
        : [],
    };
  };
}
