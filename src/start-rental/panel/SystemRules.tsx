import { router } from 'expo-router';

import { useAppTranslation } from '@/localisation';
import { RentalDetailsGrid } from '@/offer';
import { Analytics } from '@/services/analytics';
import { formatOpeningHours } from '@/services/format';

import { cardHoldCents } from '../choices/unitRules';
import type { UnitForRent } from '../choices/useUnitForRent';

type SystemRulesProps = { unitForRent: UnitForRent; membershipId: string | undefined };

/** The rules of the unit's system, with links to its tutorial, service area and terms. */
export function SystemRules({ unitForRent, membershipId }: SystemRulesProps) {
  const { unit, system } = unitForRent;
  const { operating_hours, maxOpenRentals } = system;
  const { t } = useAppTranslation();
  const page = { id: unit.id, systemGid: unit.system_gid ?? '' };

  return (
    <RentalDetailsGrid
      rentalCreditCardHold={cardHoldCents(membershipId, unitForRent)}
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
