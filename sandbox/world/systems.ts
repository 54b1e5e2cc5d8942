import type { Rate, RentalSystem, SystemZone, TutorialSlide } from '@/services/records';

import { gid } from './ids';
import { imageUrl, type Subject } from './images';
import { systemGids } from './systemGids';
import { createZones } from './zones';

/** An operator's system. The fields of `RentalSystem` are the settings that the app receives. */
export type System = RentalSystem & {
  gid: string;
  id: number;
  name: string;
  subject: Subject;
  currency: string;
  taxPercent: number;
  /** A rental is free if its rider reports a problem within this time after its start. */
  gracePeriodSeconds?: number;
  rates: Rate[];
  /** Only riders with vexo get its rates. */
  isMembersOnly: boolean;
  termsHtml: string;
  tutorial: TutorialSlide[];
  zones: SystemZone[];
  /** Set while the system is closed for the season. */
  hibernation?: { title: string; message: string };
};

const HOUR = 3_600;
const DAY = 24 * HOUR;

export function createSystems(): System[] {
  return [
    createSystem(1, 'Loonwater Kayaks', 'kayak', systemGids.kayaks, {
      hasRates: true,
      billing: true,
      allow_rental_without_card: true,
      taxPercent: 7,
      rates: [rate(1, 'Hourly', { base_rate: 500, price_per_period: 800, period_duration: HOUR })],
      tutorial: slides('kayak', [
        'Put on a life vest before you open the locker.',
        'Pull the kayak out by its front handle.',
        'Bring kayak, paddle and vest back to the same locker.',
      ]),
    }),
    createSystem(2, 'Merrow City Bikes', 'bike', systemGids.bikes, {
      hasRates: true,
      billing: true,
      requireCreditCard: true,
      use_user_device_gps: true,
      enable_photo_end_rental: true,
      operating_hours: true,
      open_time: 10 * HOUR,
      close_time: 23 * HOUR,
      credit_card_hold: 5_000,
      maxOpenRentals: 2,
      gracePeriodSeconds: 180,
      taxPercent: 6.5,
      rates: [
        rate(11, 'Pay as you go', { base_rate: 100, price_per_period: 20, period_duration: 60 }),
        rate(12, 'Half hour', { price_per_period: 350, period_duration: HOUR / 2 }),
        rate(13, 'Hour', { price_per_period: 600, period_duration: HOUR, free_time: 300 }),
        rate(14, 'Day', { price_per_period: 2_400, period_duration: DAY }),
        rate(15, 'Weekend', { base_rate: 3_900, price_per_period: 1_500, period_duration: DAY }),
      ],
      zones: createZones(),
      termsHtml: createLongTerms('Merrow City Bikes'),
      tutorial: slides('bike', ['Adjust the saddle.', 'Ride on the right, stop at red lights.']),
    }),
    createSystem(3, 'Switchback E-Bikes', 'scooter', systemGids.eBikes, {
      hasRates: true,
      billing: true,
      use_dynamic_pricing: true,
      use_user_device_gps: true,
      enable_photo_end_rental: false,
      always_show_rental_tutorial: true,
      credit_card_hold: 2_000,
      isMembersOnly: true,
      zones: createZones(),
      taxPercent: 6.5,
      rates: [
        rate(21, 'Off-peak', { base_rate: 100, price_per_period: 15, period_duration: 60 }),
        rate(22, 'Daytime', { base_rate: 100, price_per_period: 25, period_duration: 60 }),
        rate(23, 'Rush hour', { base_rate: 150, price_per_period: 35, period_duration: 60 }),
      ],
      tutorial: slides('scooter', ['Wear a helmet. Push off, then press the throttle.']),
    }),
    createSystem(4, 'Nightjar Lockers', 'locker', systemGids.lockers, {
      hasRates: true,
      billing: true,
      allow_rental_without_card: true,
      enable_photo_end_rental: true,
      operating_hours: true,
      open_time: 21 * HOUR,
      close_time: 9 * HOUR,
      taxPercent: 0,
      rates: [
        rate(31, 'Overnight', { price_per_period: 150, period_duration: HOUR, free_time: HOUR }),
      ],
    }),
    // A system without any settings: all optional fields are missing.
    { ...createSystem(5, 'Tamarack Park Games', 'game', systemGids.games, {}), termsHtml: '' },
    createSystem(6, 'Sandbar Beach Chairs', 'chair', systemGids.chairs, {
      hasRates: true,
      billing: true,
      rates: [rate(51, 'Day', { price_per_period: 1_200, period_duration: DAY })],
      hibernation: {
        title: 'Closed for the season',
        message: 'The beach opens again on the first of June.',
      },
    }),
  ];
}

export function createSystem(
  number: number,
  name: string,
  subject: Subject,
  systemGid: string,
  settings: Partial<System>,
): System {
  return {
    gid: systemGid,
    id: 40 + number,
    name,
    subject,
    currency: 'USD',
    taxPercent: 0,
    rates: [],
    isMembersOnly: false,
    termsHtml: `<h1>Terms of ${name}</h1><p>Bring everything back whole, and pay for the time used.</p>`,
    tutorial: [],
    zones: [],
    ...settings,
  };
}

/** Terms longer than a phone's screen: riders must scroll to the end before they can agree. */
function createLongTerms(name: string) {
  const rules = [
    'You ride at your own risk, and wear a helmet where the law asks for one.',
    'Only you ride the bike that you rent, and nobody rides with you.',
    'You stay within the service area, and off the motorway.',
    'You stop for people who walk, and you park where nobody falls over the bike.',
    'You tell us of any damage before you ride, and of any accident at once.',
    'You lock the bike when you leave it, and end the rental when you are done.',
    'You pay for the time between the start and the end of the rental.',
    'A bike that is not back within a day counts as lost, and costs what it is worth.',
  ];
  const sections = rules.map(
    (rule, index) => `<h2>${index + 1}. What we agree on</h2><p>${rule} ${rule}</p>`,
  );
  return `<h1>Terms of ${name}</h1>${sections.join('')}`;
}

function rate(number: number, name: string, prices: Rate): Rate {
  return { gid: gid('rate', number), name, ...prices };
}

function slides(subject: Subject, descriptions: string[]): TutorialSlide[] {
  return descriptions.map((description, index) => ({
    image_url: imageUrl(`${subject}-slide-${index + 1}.svg`),
    description,
  }));
}
