import { gid } from './ids';
import { place } from './places';
import { stationGids } from './stations';
import { systemGids } from './systemGids';

/** One thing that riders can rent. */
export type Unit = {
  gid: string;
  id: number;
  /** The number painted on it. */
  number: number;
  /** What its QR code says, and what riders can type instead. */
  code: string;
  productName: string;
  typeName: string;
  systemGid: string;
  /** Missing for a unit that stands free on the map. */
  stationGid?: string;
  latitude?: number;
  longitude?: number;
  batteryPercent?: number;
  children: Part[];
  parents: Parent[];
} & Lock;

/** The lock's Bluetooth address and its id at its maker. */
type Lock = { mac?: string; vendorId?: string };

/**
 * Something mounted on a unit. In a running rental it goes by its display name, which for some
 * kinds differs from the product's.
 */
export type Part = Lock & { productName: string; displayName?: string };
export type Parent = Part & { children: Part[] };

type Kind = {
  product: string;
  type: string;
  system: keyof typeof systemGids;
  station?: keyof typeof stationGids;
  /** Its lock has lost its Bluetooth address. */
  noMac?: true;
  /** A lock that is mounted on the unit: its product and, where it differs, its display name. */
  child?: [productName: string, displayName?: string];
  /** What the unit stands in: its product and the product of the lock there. */
  parent?: [productName: string, lock: string, lockDisplayName?: string];
  battery?: number;
};

const atPier = { system: 'kayaks', station: 'northPier', type: 'kayak' } as const;
const cityBike = { system: 'bikes', station: 'mapleSquare', type: 'bike' } as const;
const atDepot = { system: 'eBikes', station: 'depotEBikes' } as const;
const locker = { system: 'lockers', station: 'lockerRow', type: 'locker' } as const;
const game = { system: 'games', station: 'parkShed', type: 'lawn game' } as const;

/** One row for each way to start and to end a rental, by the code of the unit that is free. */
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

/** The unit of this kind that nobody has rented yet. */
export function freeUnitGid(code: KindCode) {
  return seededUnit(code).gid;
}

/** How the second unit of a kind is called, the one that somebody already rents. */
export function inUse(code: KindCode) {
  return `${code}-in-use`;
}

/** The unit that goes by this code in every new world. */
export function seededUnit(code: string) {
  const unit = createUnits().find(each => each.code === code);
  if (!unit) throw new Error(`No unit goes by the code "${code}"`);
  return unit;
}

/** Bikes whose locks misbehave, as the end of their ids tells the simulated phone. */
const badLocks = ['silent', 'reject', 'timeout', 'third'];
const BATTERY_EDGES = [100, 60, 59.6, 59, 30, 29, 25, 24.9, 0, undefined];

export function createUnits(): Unit[] {
  const make = unitMaker();
  return [
    ...kindCodes.map(code => make(code, kinds[code])),
    ...kindCodes.map(code => make(inUse(code), kinds[code])),
    ...['kayak-2', 'kayak-3', 'kayak-4'].map(code => make(code, kinds.kayak)),
    ...['kayak-5', 'kayak-6'].map(code => make(code, { ...kinds.kayak, station: 'ferryLanding' })),
    ...['omar-1', 'omar-2', 'omar-3', 'omar-4'].map(code => make(code, kinds.kayak)),
    ...['bike-1', 'bike-2'].map(code =>
      make(code, { ...kinds['axa-lock-v2'], station: 'depotBikes' }),
    ),
    ...badLocks.map(ending => {
      const unit = make(`axa-lock-${ending}`, kinds['axa-lock-v2']);
      return { ...unit, children: unit.children.map(lock => withEnding(lock, ending)) };
    }),
    ...BATTERY_EDGES.map((battery, index) => ({
      ...make(`free-scooter-${index + 1}`, {
        product: 'Okai Scooter',
        type: 'scooter',
        system: 'eBikes',
        battery,
      }),
      ...place(120 - 90 * Math.floor(index / 5), -260 + 110 * (index % 5)),
    })),
  ];
}

function withEnding(lock: Part, ending: string): Part {
  return { ...lock, vendorId: `${lock.vendorId}-${ending}` };
}

function unitMaker() {
  let count = 0;

  return (code: string, kind: Kind): Unit => {
    const number = ++count;
    const hex = number.toString(16).padStart(2, '0').toUpperCase();
    const mac = `C4:7F:51:0A:00:${hex}`;
    // The second generation notices its cable, and the simulated phone knows it by its name.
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
