import { router } from 'expo-router';

import { useAppTranslation } from '@/localisation';
import { RentalDetailsGrid } from '@/offer';
import { Analytics } from '@/services/analytics';

import { cardHold } from '../choices/unitRules';
import type { UnitForRent } from '../choices/useUnit';
import { formatTimeFromSeconds } from '../return-time/returnTime';

type UnitDetailsProps = { found: UnitForRent; membershipId: string | undefined };

/** The rules of the unit's system, and the ways to its tutorial, its area and its terms. */
export function UnitDetails({ found, membershipId }: UnitDetailsProps) {
  const { unit, system, memberships, network } = found;
  const { operating_hours, open_time, close_time, maxOpenRentals } = system;
  const { t } = useAppTranslation();
  const page = { id: unit.id, systemGid: unit.system_gid ?? '' };

  function openHours() {
    if (!operating_hours) return undefined;
    if (!open_time || !close_time) return t('notavailable');
    return `${formatTimeFromSeconds(open_time)} - ${formatTimeFromSeconds(close_time)}`;
  }

  return (
    <RentalDetailsGrid
      rentalCreditCardHold={cardHold(membershipId, system, memberships, network)}
      maxOpenRentals={maxOpenRentals}
      operatingHours={openHours()}
      onTutorialPress={() => {
        const hardware_type = unit.hardware_product?.name ?? '';
        void Analytics.track('Tutorial Video Opened', { hardware_type });
        router.navigate({ pathname: '/tutorial/[id]', params: page });
      }}
      onServiceAreaPress={() => router.navigate({ pathname: '/map', params: { showBack: 'true' } })}
      onTosPress={() =>
        router.navigate({
          pathname: '/tos/[id]',
          params: { ...page, systemOldId: system.id ?? '' },
        })
      }
    />
  );
}
