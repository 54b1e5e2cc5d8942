import {
  type Membership,
  type Perk,
  type StoredDocument,
  TRANSIT_TYPE,
  type UserMembership,
} from '@/services/records';
import { settings } from '@/services/settings';

import { gid } from './ids';
import { imageUrl } from './images';
import { riderIds } from './riders';
import { stationGids } from './stations';
import { systemGids } from './systemGids';

/** A membership that riders can join. The app never receives its password. */
export type MembershipOffer = Membership & { name: string; perks: Perk[]; password?: string };

/** A rider's own membership of an offer. */
export type HeldMembership = Pick<
  UserMembership,
  'id' | 'approved_on' | 'rejected_on' | 'canceled_on' | 'email'
> & {
  riderId: string;
  membershipId: string;
  /** Missing if the membership is free. */
  paidUntil?: string;
  priceId?: string;
  /** Ends after the paid time instead of renewing itself. */
  isFixedTerm?: boolean;
  /** The code that was sent by e-mail. */
  emailCode?: string;
  documents?: StoredDocument[];
};

/** The ids of the offers, each named after what is special about it. */
export const membershipIds = {
  vexo: settings.VEXO_ID,
  byEmail: gid('membership', 2),
  byPassword: gid('membership', 3),
  byApproval: gid('membership', 4),
  priced: gid('membership', 5),
  free: gid('membership', 6),
  inEuro: gid('membership', 7),
  seasonal: gid('membership', 8),
  staff: gid('membership', 9),
};

const HOUR = 3_600;
const DAY = 24 * HOUR;
const MONTH = 30 * DAY;
const YEAR = 365 * DAY;

type Offer = Omit<MembershipOffer, 'id' | 'perks'>;

export function createMemberships(): MembershipOffer[] {
  const { kayaks, bikes, eBikes, lockers, games, chairs } = systemGids;
  return [
    offer(
      'vexo',
      { name: 'Network Membership', color_primary: '#182F59', prices: [price(1, 99, YEAR)] },
      [
        perk(bikes, 'Merrow City Bikes', { free_time: 12 * HOUR }),
        perk(eBikes, 'Switchback E-Bikes', { discount: 30 }),
        perk(kayaks, 'Loonwater Kayaks', { free_time: 2 * HOUR, waive_base_rate: true }),
        perk(games, 'Tamarack Park Games', { free_time: 2 * HOUR }),
        perk(lockers, 'Nightjar Lockers', {
          discount: 10,
          archived_on: '2024-01-01T00:00:00.000Z',
        }),
      ],
    ),
    offer(
      'byEmail',
      {
        name: 'Wenlock College',
        color_primary: '#F58964',
        auth_type: 'email',
        valid_emails: ['@wenlock.example', '@alumni.wenlock.example'],
      },
      [perk(bikes, 'Merrow City Bikes', { discount: 50, mobility_type: TRANSIT_TYPE.BIKESHARE })],
    ),
    offer(
      'byPassword',
      { name: 'Ferry Crew', color_primary: '#00B7BD', auth_type: 'password', password: 'anchor' },
      [perk(kayaks, 'Loonwater Kayaks', { free_time: HOUR, waive_base_rate: true })],
    ),
    offer(
      'byApproval',
      {
        name: 'Merrow Residents',
        color_primary: '#95CC75',
        auth_type: 'admin',
        data: {
          docs: [
            { name: 'Photo ID', description: 'Both sides', required: true },
            { name: 'Proof of address', required: true },
            { name: 'Student card', description: 'For the reduced rate', required: false },
          ],
        },
      },
      [
        perk(lockers, 'Nightjar Lockers', {
          station_id: stationGids.bikeRoom,
          station_name: 'Courthouse Cellar',
          mobility_type: TRANSIT_TYPE.BIKE_ROOM,
        }),
      ],
    ),
    offer(
      'priced',
      {
        name: 'City Bikes Plus',
        color_primary: '#F4E3B2',
        currency_code: 'USD',
        prices: [price(2, 12.5, MONTH), price(3, 110, YEAR)],
        credit_card_hold: 1_000,
      },
      [
        perk(bikes, 'Merrow City Bikes', {
          free_time: HOUR / 2,
          reservation: true,
          no_flex: true,
          mobility_type: TRANSIT_TYPE.BIKESHARE,
        }),
      ],
    ),
    offer('free', { name: 'Friends of the Lake' }, [
      perk(kayaks, 'Loonwater Kayaks', { discount: 10, mobility_type: TRANSIT_TYPE.KAYAK }),
    ]),
    offer('inEuro', { name: 'Seebad Kajak', currency_code: 'EUR', prices: [price(4, 49, YEAR)] }, [
      perk(kayaks, 'Loonwater Kayaks', { money_off: 250, currency_code: 'EUR' }),
    ]),
    offer('seasonal', { name: 'Sandbar Summer', prices: [price(5, 35, 3 * MONTH)] }, [
      perk(chairs, 'Sandbar Beach Chairs', { money_off: 300 }),
    ]),
    offer('staff', { name: 'Mechanics', auth_type: 'password', password: 'wrench' }, [
      perk(bikes, 'Merrow City Bikes', { discount: 100 }),
    ]),
  ];
}

/** All days are counted from today. */
type HeldRow = Pick<HeldMembership, 'email' | 'emailCode' | 'isFixedTerm'> & {
  price?: number;
  paidForDays?: number;
  canceledOnDay?: number;
  isWaiting?: true;
};

export function createHeldMemberships(now: Date): HeldMembership[] {
  const inDays = (days: number | undefined) =>
    days === undefined ? undefined : new Date(now.getTime() + days * DAY * 1_000).toISOString();

  const rows: [rider: keyof typeof riderIds, key: keyof typeof membershipIds, held: HeldRow][] = [
    ['theo', 'vexo', { price: 1, paidForDays: 165 }],
    ['theo', 'byPassword', {}],
    ['theo', 'priced', { price: 2, paidForDays: 12 }],

    // One in each state: renewing, for a fixed term, cancelled but active, ended, and pending until
    // Wanda enters the code from her e-mail or an administrator approves.
    ['wanda', 'priced', { price: 3, paidForDays: 5 }],
    ['wanda', 'vexo', { price: 1, paidForDays: 90, isFixedTerm: true }],
    ['wanda', 'inEuro', { price: 4, paidForDays: 40, canceledOnDay: -3 }],
    ['wanda', 'seasonal', { price: 5, paidForDays: -6, canceledOnDay: -30 }],
    ['wanda', 'byEmail', { isWaiting: true, email: 'wanda@wenlock.example', emailCode: '4711' }],
    ['wanda', 'byApproval', { isWaiting: true }],
  ];
  return rows.map(([rider, key, held], index) => {
    const { price: priceNumber, paidForDays, canceledOnDay, isWaiting, ...more } = held;
    return {
      id: gid('userMembership', index + 1),
      riderId: riderIds[rider],
      membershipId: membershipIds[key],
      approved_on: isWaiting ? undefined : inDays(-200),
      priceId: priceNumber ? gid('price', priceNumber) : undefined,
      paidUntil: inDays(paidForDays),
      canceled_on: inDays(canceledOnDay),
      ...more,
    };
  });
}

function offer(key: keyof typeof membershipIds, more: Offer, perks: Perk[]): MembershipOffer {
  const number = Object.keys(membershipIds).indexOf(key) + 1;
  return {
    id: membershipIds[key],
    logo_url: imageUrl(`place-logo-${number}.svg`),
    perks: perks.map((benefit, index) => ({
      uuid: gid('perk', number * 10 + index),
      color_primary: more.color_primary,
      ...benefit,
    })),
    ...more,
  };
}

function price(number: number, amount: number, intervalSeconds: number) {
  return { id: gid('price', number), price: amount, interval: intervalSeconds };
}

function perk(systemGid: string, systemName: string, benefit: Perk): Perk {
  return { system_uuid: systemGid, system_name: systemName, ...benefit };
}
