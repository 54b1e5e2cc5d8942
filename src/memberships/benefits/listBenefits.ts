import { en } from '@/locales/en';
import { languageOf } from '@/locales/languageOf';
import { i18n, translate, type TextKey } from '@/localisation';
import { timeForHumans } from '@/services/format';
import type { Perk } from '@/services/records';

import { getIconFromMobilityType } from '../helpers/getIconFromMobilityType';

export type MembershipBenefit = {
  title: string;
  /** Hidden if empty. */
  subtitle: string;
  additionalInfo: string;
  icon: number;
};

type Wording = {
  t: (key: keyof typeof en & TextKey) => string;
  /** What follows the name of a system, such as "system access" in "Kayaks system access". */
  systemSuffix: () => string;
  /** Pictures for these kinds of benefit. Without one, a benefit shows its type of vehicle. */
  pictures?: Record<'freeTime' | 'discount' | 'moneyOff' | 'noBase', number>;
};

/** For a membership's own screen, in the rider's language. */
export const detailWording: Wording = {
  t: key => translate(key),
  systemSuffix: () => {
    const access = translate('systemAccess');
    // In Luxembourgish this text begins with a noun, and nouns keep their capital letter.
    return languageOf(i18n.language) === 'lb' ? access : access.toLowerCase();
  },
  pictures: {
    freeTime: require('@/assets/images/membership/freeTime.png') as number,
    discount: require('@/assets/images/membership/discount.png') as number,
    moneyOff: require('@/assets/images/membership/moneyOff.png') as number,
    noBase: require('@/assets/images/membership/noBase.png') as number,
  },
};

/** For the screen on which riders join: in English, except for durations. */
export const joinWording: Wording = {
  // In lower case, because the word stands within a longer text.
  t: key => (key === 'discount' ? 'discount' : en[key]),
  systemSuffix: () => 'system',
};

/** The benefit cards of a membership. Archived perks are left out. */
export function listBenefits(
  perks: readonly Perk[] | null | undefined,
  wording: Wording,
): MembershipBenefit[] {
  const benefits: MembershipBenefit[] = [];
  for (const perk of perks ?? []) {
    if (perk.archived_on) continue;
    benefits.push(...listPerkBenefits(perk, wording));
    // Access to a system goes without saying once another benefit is listed before it.
    if (!benefits.length || isOnlyStationAccess(perk)) {
      const access = describeAccess(perk, wording);
      if (access) benefits.push(access);
    }
  }
  return benefits;
}

function listPerkBenefits(perk: Perk, wording: Wording) {
  const { free_time, discount, money_off, waive_base_rate, reservation, no_flex } = perk;
  const { t, pictures } = wording;
  const icon = getIconFromMobilityType(perk.mobility_type);
  const place = describePlace(perk, wording);
  const benefits: MembershipBenefit[] = [];

  if (isPositive(free_time)) {
    benefits.push({
      title: `${timeForHumans(free_time)} ${t('freeDaily')}`,
      subtitle: place,
      additionalInfo: waive_base_rate ? '' : t('thenStandardRatesApply'),
      icon: pictures?.freeTime ?? icon,
    });
  }
  if (isPositive(discount)) {
    benefits.push({
      title: `${discount}% ${t('discount')}`,
      subtitle: place || t('onAllRides'),
      additionalInfo: '',
      icon: pictures?.discount ?? icon,
    });
  }
  if (isPositive(money_off)) {
    const { currency_code } = perk;
    const currencyNote = currency_code && currency_code !== 'USD' ? ` (${currency_code})` : '';
    benefits.push({
      title: `$${(money_off / 100).toFixed(2)} ${t('off')}${currencyNote}`,
      subtitle: place || t('perRide'),
      additionalInfo: '',
      icon: pictures?.moneyOff ?? icon,
    });
  }
  if (waive_base_rate) {
    benefits.push({
      title: t('noBaseFare'),
      subtitle: place || t('onAllRides'),
      additionalInfo: t('payOnlyForUsageTime'),
      icon: pictures?.noBase ?? icon,
    });
  }
  if (reservation) {
    benefits.push({
      title: t('advanceReservations'),
      subtitle: place || t('availableOnAllVehicles'),
      additionalInfo: no_flex ? t('fixedTimeSlotsOnly') : '',
      icon,
    });
  }
  return benefits;
}

/** The station or the system in which a perk is valid; empty if it names neither. */
function describePlace({ station_name, system_name }: Perk, { t, systemSuffix }: Wording) {
  if (station_name) return `${t('atLocation')} ${station_name}`;
  return system_name ? `${system_name} ${systemSuffix()}` : '';
}

const isPositive = (value: number | null | undefined): value is number => !!value && value > 0;

function isOnlyStationAccess(perk: Perk) {
  const { free_time, discount, money_off, waive_base_rate, reservation } = perk;
  const hasOtherBenefit = free_time || discount || money_off || waive_base_rate || reservation;
  return !!perk.station_name && !hasOtherBenefit;
}

function describeAccess(perk: Perk, { t }: Wording): MembershipBenefit | undefined {
  const { station_name, station_id, system_name, system_uuid, no_flex } = perk;
  const icon = getIconFromMobilityType(perk.mobility_type);
  if (station_name || station_id) {
    return {
      title: t('stationAccess'),
      subtitle: station_name || t('selectedStation'),
      additionalInfo: system_name ? `${system_name} ${t('network')}` : '',
      icon,
    };
  }
  if (system_name || system_uuid) {
    return {
      title: t('systemAccess'),
      subtitle: system_name || t('networkAccess'),
      additionalInfo: no_flex ? t('standardHoursOnly') : '',
      icon,
    };
  }
  return undefined;
}
