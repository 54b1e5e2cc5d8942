import type { EndRentalConfig } from './endRental.types';
import * as returns from './returns';
import type { StartRentalConfig } from './startRental.types';
import * as starts from './starts';

type Product = { start: StartRentalConfig | null; end: EndRentalConfig | null };

const lawnGame = (end: EndRentalConfig) => ({ start: starts.kayakStartRentalConfig, end });

/** How each product is rented and returned, by its name in lower case. */
const products = {
  kayak: { start: starts.kayakStartRentalConfig, end: returns.defaultEndRentalConfigv2 },

  'axa lock': { start: starts.axaLockStartRentalConfig, end: returns.axaLockV1 },
  'axa lock v2': { start: starts.axaLockV2StartRentalConfig, end: returns.axaLockV2 },
  'kingmeter bike': { start: starts.kingmeterStartRentalConfig, end: returns.kingMeter },
  'acton nexus (bike)': { start: starts.serverUnlockStartRentalConfig, end: returns.scooter },
  'oc32 omni lock (bike)': { start: starts.serverUnlockStartRentalConfig, end: returns.scooter },
  'acton m pro': { start: starts.serverUnlockStartRentalConfig, end: returns.scooter },
  'okai scooter': { start: starts.serverUnlockStartRentalConfig, end: returns.scooter },
  'omni obl2': { start: starts.omniStartRentalConfig, end: returns.omniObl2 },
  'omni oc32': { start: starts.omniStartRentalConfig, end: returns.omniObl2 },
  'omni ogb1': { start: starts.omniStartRentalConfig, end: returns.omniObl2 },
  'on bike share lock': {
    start: { ...starts.onBikeLockStartRentalConfig, skipsStartCheck: true },
    end: returns.onBikeShareLock,
  },

  'bike room': { start: starts.controllerBoardStartRentalConfig, end: returns.bikeRoom },
  'noke hd padlock': { start: starts.nokeStartRentalConfig, end: returns.nokePadLock },
  swing: { start: starts.swingStartRentalConfig, end: returns.swingEnd },
  'triteq controller board': {
    start: starts.controllerBoardStartRentalConfig,
    end: returns.thandle,
  },
  'velkaro controller board': {
    start: starts.controllerBoardStartRentalConfig,
    end: returns.thandle,
  },

  // The server names these locks differently for a unit that is for rent and for one that is rented.
  't-handle': { start: starts.controllerBoardStartRentalConfig, end: null },
  't-handle lock': { start: null, end: returns.thandle },
  'on-bike lock': { start: starts.onBikeLockStartRentalConfig, end: null },
  'onbike lock': { start: null, end: returns.thandle },
  'omni no cable': { start: null, end: returns.omniNoCable },

  cornhole: lawnGame(returns.cornholeEndRentalConfig),
  'table tennis': lawnGame(returns.tableTenisEndRentalConfig),
  'bocce ball': lawnGame(returns.bocceBallEndRentalConfig),
  'disc golf': lawnGame(returns.discGoldEndRentalConfig),
  volleyball: lawnGame(returns.volleyballEndRentalConfig),
  pickleball: lawnGame(returns.pickleballEndRentalConfig),
  putting: lawnGame(returns.puttinEndRentalConfig),
} satisfies Record<Lowercase<string>, Product>;

type Products = typeof products;
/** Products with a config for this side: some have none for the start, others none for the end. */
type NamesWith<Side extends keyof Product> = {
  [Name in keyof Products]: Products[Name][Side] extends null ? never : Name;
}[keyof Products];

function configsByName<Side extends keyof Product>(side: Side) {
  const rows = Object.entries(products).map(([name, product]) => [name, product[side]] as const);
  return Object.fromEntries(rows.filter(([, config]) => config)) as Record<
    NamesWith<Side>,
    NonNullable<Product[Side]>
  >;
}

export const startRentalConfigs = configsByName('start');
export const endRentalConfigs = configsByName('end');
