import { en } from '@/locales/en';
import { languageOf } from '@/locales/languageOf';
import { i18n, translate } from '@/localisation';
import { timeForHumans } from '@/services/format';
import type { Perk } from '@/services/records';

import { getIconFromMobilityType } from '../helpers/getIconFromMobilityType';

export type MembershipBenefit = {
  title: string;
  /** An empty line is not drawn. */
  subtitle: string;
  additionalInfo: string;
  icon: number;
};

type Word = Extract<
  keyof typeof en,
  | 'atLocation'
  | 'freeDaily'
  | 'thenStandardRatesApply'
  | 'discount'
  | 'onAllRides'
  | 'off'
  | 'perRide'
  | 'noBaseFare'
  | 'payOnlyForUsageTime'
  | 'advanceReservations'
  | 'availableOnAllVehicles'
  | 'fixedTimeSlotsOnly'
  | 'stationAccess'
  | 'selectedStation'
  | 'network'
  | 'systemAccess'
  | 'networkAccess'
  | 'standardHoursOnly'
>;

type Wording = {
  say: (word: Word) => string;
  /** Follows a system's name. */
  system: () => string;
  /** Without these, every picture shows what the benefit is for. */
  pictures?: Record<'freeTime' | 'discount' | 'moneyOff' | 'noBase', number>;
};

/** In the rider's language, for a membership's own screen. */
export const detailWording: Wording = {
  say: word => translate(word),
  system: () => {
    const access = translate('systemAccess');
    // Luxembourgish begins this text with a noun, and nouns with a capital.
    return languageOf(i18n.language) === 'lb' ? access : access.toLowerCase();
  },
  pictures: {
    freeTime: require('@/assets/images/membership/freeTime.png') as number,
    discount: require('@/assets/images/membership/discount.png') as number,
    moneyOff: require('@/assets/images/membership/moneyOff.png') as number,
    noBase: require('@/assets/images/membership/noBase.png') as number,
  },
};

/** English in every language, for the screen on which riders join. */
export const joinWording: Wording = {
  say: word => (word === 'discount' ? 'discount' : en[word]),
  system: () => 'system',
};

/** What a membership gives, a card for each benefit; withdrawn ones are left out. */
export function listBenefits(
  perks: readonly Perk[] | null | undefined,
  wording: Wording,
): MembershipBenefit[] {
  const benefits: MembershipBenefit[] = [];
  for (const perk of perks ?? []) {
    if (perk.archived_on) continue;
    benefits.push(...ownBenefits(perk, wording));
    if (!benefits.length || isForOneStationAlone(perk)) benefits.push(...access(perk, wording));
  }
  return benefits;
}

function ownBenefits(perk: Perk, { say, system, pictures }: Wording) {
  const { free_time, discount, money_off, waive_base_rate, reservation, no_flex } = perk;
  const { station_name, system_name, currency_code } = perk;
  const icon = getIconFromMobilityType(perk.mobility_type);
  const benefits: MembershipBenefit[] = [];

  let place = '';
  if (station_name) place = `${say('atLocation')} ${station_name}`;
  else if (system_name) place = `${system_name} ${system()}`;

  if (isAbove0(free_time)) {
    benefits.push({
      title: `${timeForHumans(free_time)} ${say('freeDaily')}`,
      subtitle: place,
      additionalInfo: waive_base_rate ? '' : say('thenStandardRatesApply'),
      icon: pictures?.freeTime ?? icon,
    });
  }
  if (isAbove0(discount)) {
    benefits.push({
      title: `${discount}% ${say('discount')}`,
      subtitle: place || say('onAllRides'),
      additionalInfo: '',
      icon: pictures?.discount ?? icon,
    });
  }
  if (isAbove0(money_off)) {
    const otherCurrency = currency_code && currency_code !== 'USD' ? ` (${currency_code})` : '';
    benefits.push({
      title: `$${(money_off / 100).toFixed(2)} ${say('off')}${otherCurrency}`,
      subtitle: place || say('perRide'),
      additionalInfo: '',
      icon: pictures?.moneyOff ?? icon,
    });
  }
  if (waive_base_rate) {
    benefits.push({
      title: say('noBaseFare'),
      subtitle: place || say('onAllRides'),
      additionalInfo: say('payOnlyForUsageTime'),
      icon: pictures?.noBase ?? icon,
    });
  }
  if (reservation) {
    benefits.push({
      title: say('advanceReservations'),
      subtitle: place || say('availableOnAllVehicles'),
      additionalInfo: no_flex ? say('fixedTimeSlotsOnly') : '',
      icon,
    });
  }
  return benefits;
}

const isAbove0 = (value: number | null | undefined): value is number => !!value && value > 0;

function isForOneStationAlone(perk: Perk) {
  const { free_time, discount, money_off, waive_base_rate, reservation } = perk;
  const hasMore = free_time || discount || money_off || waive_base_rate || reservation;
  return !!perk.station_name && !hasMore;
}

function access(perk: Perk, { say }: Wording): MembershipBenefit[] {
  const { station_name, station_id, system_name, system_uuid, no_flex } = perk;
  const icon = getIconFromMobilityType(perk.mobility_type);
  if (station_name || station_id) {
    return [
      {
        title: say('stationAccess'),
        subtitle: station_name || say('selectedStation'),
        additionalInfo: system_name ? `${system_name} ${say('network')}` : '',
        icon,
      },
    ];
  }
  if (system_name || system_uuid) {
    return [
      {
        title: say('systemAccess'),
        subtitle: system_name || say('networkAccess'),
        additionalInfo: no_flex ? say('standardHoursOnly') : '',
        icon,
      },
    ];
  }
  return [];
}
