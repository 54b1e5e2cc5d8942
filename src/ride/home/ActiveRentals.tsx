import { router } from 'expo-router';
import { View } from 'react-native';

import { useAppTranslation } from '@/localisation';
import { Analytics } from '@/services/analytics';
import { toTitleCase } from '@/services/format/toTitleCase';
import type { Rental } from '@/services/records';
import { Notice } from '@/shell/components/Notice';
import { Text } from '@/theme';
import { brand } from '@/theme/brand';

import { handleEndRental } from '../handleEndRental';
import { RentalCard } from './RentalCard';
import { SectionTitle } from './SectionTitle';
import { RentalCardListSkeleton } from './skeletons';
import type { HomeRentals } from './useHomeRentals';

const locationLogo = require('@/assets/images/location-logo.png') as number;

/** The list of active rentals. Riders who have never rented see it only during a refresh. */
export function ActiveRentals({ home }: { home: HomeRentals }) {
  const { ts } = useAppTranslation();
  const { active, isRefreshing, totalEnded = 0 } = home;

  if (active.state === 'failed') {
    return <Notice text={active.reason} onRetry={home.tryAgain} />;
  }
  if (active.state === 'loading') {
    return (
      <>
        <SectionTitle>{ts('dashboard.livingLoading')}</SectionTitle>
        <RentalCardListSkeleton />
      </>
    );
  }
  if (active.rentals.length) {
    return (
      <>
        <SectionTitle>{ts('dashboard.living', { count: active.rentals.length })}</SectionTitle>
        <View style={{ gap: 16, marginBottom: 16 }}>
          {active.rentals.map(rental => (
            <ActiveRentalCard key={rental.id} rental={rental} />
          ))}
        </View>
      </>
    );
  }
  return isRefreshing || totalEnded > 0 ? <NoActiveRentals /> : null;
}

function ActiveRentalCard({ rental }: { rental: Rental }) {
  const { id, hardware, system } = rental;
  const product = hardware?.hardware_product_name;

  function openRental() {
    void Analytics.track('Active Rental Card Clicked', {
      rental_id: id,
      hardware_type: product ?? '',
    });
    router.navigate({ pathname: '/rentalDetails/active/[id]', params: { id } });
  }

  return (
    <RentalCard
      system_gid={system?.id ?? ''}
      equipmentType={toTitleCase(product) ?? 'Unknown'}
      equipmentNumber={hardware?.number ?? ''}
      logoImage={locationLogo}
      onPress={openRental}
      onEndRental={() => handleEndRental(rental, { source: 'dashboard' })}
    />
  );
}

function NoActiveRentals() {
  const { ts } = useAppTranslation();
  return (
    <>
      <SectionTitle>{ts('dashboard.living', { count: 0 })}</SectionTitle>
      <Text
        marginBottom={16}
        fontWeight={500}
        fontStyle="italic"
        fontSize={14}
        color={brand.secondaryText}
      >
        {ts('dashboard.nothingHereYet')}
      </Text>
    </>
  );
}
