import type { PaymentCard, UserCoupon, WalletBalance } from '@/services/records';

import { gid } from './ids';
import { cityCentre } from './places';
import { createVoucher } from './vouchers';

export type Rider = {
  id: string;
  /** Without the country code, which `phoneWithCode` has in front. */
  phone: string;
  phoneWithCode: string;
  token: string;
  firstName: string;
  lastName: string;
  email: string;
  sendEmails: boolean;
  /** The rider's customer id at the card service. */
  stripeCustomerId?: string;
  latitude: number;
  longitude: number;
  cards: Card[];
  coupons: UserCoupon[];
  wallet: WalletBalance[];
  /** Also sees the many stations and units of `region.ts`. */
  seesRegion?: boolean;
  /** Shown on the sandbox page: what can be tried as this rider. */
  about: string;
};

/** A card with a `declineCode` is refused at every charge, for that reason. */
export type Card = PaymentCard & { declineCode?: string };

/** Somebody who is signing up and has not entered the SMS code yet. */
export type Newcomer = Pick<Rider, 'phone' | 'phoneWithCode'> &
  Partial<Pick<Rider, 'firstName' | 'lastName' | 'email'>>;

type Person = Pick<Rider, 'phone' | 'firstName' | 'lastName'> & Partial<Rider>;

export function createRider(number: number, person: Person): Rider {
  return {
    id: gid('rider', number),
    phoneWithCode: `1${person.phone}`,
    token: `token-${person.phone}`,
    email: `${person.firstName.toLowerCase()}@riders.example`,
    sendEmails: true,
    stripeCustomerId: `cus_${person.phone}`,
    ...cityCentre,
    cards: [],
    coupons: [],
    wallet: [],
    about: 'signed up here',
    ...person,
  };
}

/** The ids of the riders in every new world, by first name. */
export const riderIds = {
  mara: gid('rider', 1),
  theo: gid('rider', 2),
  ines: gid('rider', 3),
  jonah: gid('rider', 4),
  priya: gid('rider', 5),
  wanda: gid('rider', 6),
  omar: gid('rider', 7),
  sam: gid('rider', 8),
};

export function createRiders(now: Date) {
  const inMonths = (months: number) => {
    const month = new Date(now.getFullYear(), now.getMonth() + months);
    return { exp_month: month.getMonth() + 1, exp_year: month.getFullYear() };
  };
  const card = (id: string, brand: string, last4: string, months = 30, funding = 'credit') => ({
    id: `pm_${id}`,
    card: { brand, last4, funding, ...inMonths(months) },
  });

  const people: Person[] = [
    {
      firstName: 'Mara',
      lastName: 'Ellison',
      phone: '8025550101',
      about: 'everyday rider: two good cards, vouchers of each type, no running rental',
      cards: [
        card('mara_visa', 'visa', '4242'),
        card('mara_debit', 'mastercard', '5454', 14, 'debit'),
      ],
      coupons: [
        createVoucher(1, 'PADDLE20', 'kayaks', 'percent', 20),
        createVoucher(2, 'FIVEOFF', 'bikes', 'money', 500),
        createVoucher(3, 'HALFHOUR', 'bikes', 'time', 1_800),
        createVoucher(4, 'BIKES15', 'bikes', 'percent', 15),
      ],
      wallet: [{ id: 'wallet-1', currency: 'usd', balance: 1_250 }],
    },
    {
      firstName: 'Theo',
      lastName: 'Lindqvist',
      phone: '8025550102',
      about: 'member of vexo and two more memberships, 57 completed rentals, two currencies',
      cards: [card('theo_visa', 'visa', '1881')],
      wallet: [
        { id: 'wallet-2', currency: 'usd', balance: 2_400 },
        { id: 'wallet-3', currency: 'USD', balance: 735, partner_name: 'Merrow City Bikes' },
        { id: 'wallet-4', currency: 'eur', balance: 1_990, partner_name: 'Seebad Kajak' },
      ],
    },
    {
      firstName: 'Ines',
      lastName: 'Moreau',
      phone: '8025550103',
      about: 'has nothing at all, not even a customer id at the card service',
      stripeCustomerId: undefined,
      latitude: 0,
      longitude: 0,
    },
    {
      firstName: 'Jonah',
      lastName: 'Reyes',
      phone: '8025550104',
      about: 'has a running rental of every kind of hardware',
      cards: [card('jonah_amex', 'amex', '0005')],
    },
    {
      firstName: 'Priya',
      lastName: 'Anand',
      phone: '8025550105',
      about: 'cards that fail: prepaid, expired, expiring this month (good), declined',
      cards: [
        card('priya_prepaid', 'visa', '9010', 20, 'prepaid'),
        card('priya_expired', 'mastercard', '9011', -1),
        card('priya_expiring', 'visa', '9012', 0),
        { ...card('priya_declined', 'visa', '9013'), declineCode: 'insufficient_funds' },
      ],
    },
    {
      firstName: 'Wanda',
      lastName: 'Kowal',
      phone: '8025550106',
      about: 'memberships that renew, are cancelled, have ended or still wait',
      cards: [card('wanda_visa', 'visa', '1117')],
    },
    {
      firstName: 'Omar',
      lastName: 'Haddad',
      phone: '8025550107',
      about: 'running rentals whose start is missing, unreadable, in the future or days ago',
      cards: [card('omar_discover', 'discover', '1117')],
    },
    {
      firstName: 'Sam',
      lastName: 'Tully',
      phone: '8025550108',
      seesRegion: true,
      about: 'sees a whole region: 500 more stations and 5,000 more free units, for measuring',
      cards: [card('sam_visa', 'visa', '4242')],
    },
  ];
  return people.map((person, index) => createRider(index + 1, person));
}
