import { router } from 'expo-router';

import { useAppTranslation } from '@/localisation';
import { RentalDetailsGrid } from '@/offer';
import { Analytics } from '@/services/analytics';
import { formatOpeningHours } from '@/services/format';

import { cardHold } from '../choices/unitRules';
import type { UnitForRent } from '../choices/useUnit';

type UnitDetailsProps = { found: UnitForRent; membershipId: string | undefined };

/** The rules of the unit's system, and the ways to its tutorial, its area and its terms. */
export function UnitDetails({ found, membershipId }: UnitDetailsProps) {
  const { unit, system, memberships, network } = found;
  const { operating_hours, maxOpenRentals } = system;
  const { t } = useAppTranslation();
  const page = { id: unit.id, systemGid: unit.system_gid ?? '' };

  return (
    <RentalDetailsGrid
      rentalCreditCardHold={cardHold(membershipId, system, memberships, network)}
      maxOpenRentals={maxOpenRentals}
      operatingHours={
        operating_hours ? (formatOpeningHours(system) ?? t('notavailable')) : undefined
      }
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
