import { router } from 'expo-router';
import { Suspense, useEffect, useEffectEvent } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { useAppTranslation } from '@/localisation';
import { Analytics } from '@/services/analytics';
import { useAuth } from '@/services/auth';
import type { Rental } from '@/services/records';
import { AfterFirstRender } from '@/shell/AfterFirstRender';
import { AdaptiveSafeAreaView } from '@/shell/components/AdaptiveSafeAreaView';
import { PageContainer } from '@/shell/components/PageContainer';
import { useActionPrompt } from '@/shell/dashboard/ActionPrompt';
import { lazyComponent } from '@/shell/lazyComponent';
import { RefreshControl } from '@/shell/platform/refresh';
import { Row, Spinner, Text } from '@/theme';
import { brand } from '@/theme/brand';

import { ActiveRentals } from './ActiveRentals';
import { HistoryHeader } from './HistoryHeader';
import { RentalHistory } from './RentalHistory';
import { isKnownEmpty } from './rentalList';
import { useHomeRentals } from './useHomeRentals';

const WelcomeScreen = lazyComponent(() => import('./welcome/WelcomeScreen'));
const RideServices = lazyComponent(() => import('./RideServices'));
const AppReview = lazyComponent(() => import('./review/AppReview'));

export function DashboardHome() {
  const { user } = useAuth();
  // Empty until the stored sign-in has been read.
  return user.userToken ? <RentalsOfRider key={user.phone} /> : null;
}

function RentalsOfRider() {
  const { ts } = useAppTranslation();
  const home = useHomeRentals();
  const { active, history } = home;
  const activeCount = active.rentals?.length ?? 0;
  const historyCount = history.rentals?.length ?? 0;
  const hasSettled = active.state !== 'loading' && history.state !== 'loading';
  const isNewRider = isKnownEmpty(active) && isKnownEmpty(history);
  const isLoadingHistory = historyCount > 0 && (home.isRefreshing || home.isLoadingMore);

  useScanBanner({ hasRentals: activeCount + historyCount > 0, hasSettled });
  useTrackScreenView(hasSettled, {
    active_rental_count: activeCount,
    completed_rental_count: historyCount,
  });

  return (
    <AdaptiveSafeAreaView includeTop includeBottom={false} style={styles.page}>
      <PageContainer>
        <FlatList
          data={history.rentals}
          keyExtractor={({ id }) => id}
          initialNumToRender={6}
          renderItem={renderEndedRental}
          contentContainerStyle={styles.content}
          ItemSeparatorComponent={Gap}
          ListHeaderComponent={
            <>
              {isNewRider && (
                <Suspense fallback={<Spinner color={brand.teal} />}>
                  <WelcomeScreen />
                </Suspense>
              )}
              <ActiveRentals home={home} />
              <HistoryHeader home={home} />
            </>
          }
          ListFooterComponent={isLoadingHistory ? <LoadingMore /> : null}
          refreshControl={
            <RefreshControl
              title={ts('dashboard.pullToRefresh')}
              refreshing={home.isRefreshing}
              onRefresh={home.refresh}
            />
          }
          onEndReached={home.loadMore}
          onEndReachedThreshold={0.1}
        />
      </PageContainer>
      {/* Two `AfterFirstRender`s, so that the second part does not wait for the first one's download. */}
      {active.rentals && (
        <AfterFirstRender>
          <RideServices active={active.rentals} history={history.rentals} />
        </AfterFirstRender>
      )}
      {hasSettled && (
        <AfterFirstRender>
          <AppReview
            minAppOpens={5}
            minRentals={5}
            minDaysSinceLastRequest={90}
            rentalCount={historyCount}
            // If the rentals could not be loaded, the rider may be riding.
            isRiding={!isKnownEmpty(active)}
          />
        </AfterFirstRender>
      )}
    </AdaptiveSafeAreaView>
  );
}

function openEndedRental({ id }: Rental) {
  void Analytics.track('Rental History Item Clicked', { rental_id: id });
  router.navigate({ pathname: '/rentalDetails/end/[id]', params: { id } });
}

const renderEndedRental = ({ item }: { item: Rental }) => (
  <RentalHistory rental={item} onPress={openEndedRental} />
);

const Gap = () => <View style={styles.gap} />;

function LoadingMore() {
  const { ts } = useAppTranslation();
  return (
    <Row gap={8} padding={16} alignItems="center" justifyContent="center">
      <Spinner size="small" color={brand.teal} />
      <Text fontSize={13} color={brand.secondaryText}>
        {ts('dashboard.loadingMore')}
      </Text>
    </Row>
  );
}

type HomeContent = { hasRentals: boolean; hasSettled: boolean };

function useScanBanner({ hasRentals, hasSettled }: HomeContent) {
  const { ts } = useAppTranslation();
  const { setActionPrompt } = useActionPrompt();
  const showBanner = useEffectEvent((text?: string) => setActionPrompt(true, text));

  useEffect(() => {
    if (hasRentals) showBanner();
    else if (hasSettled) showBanner(ts('dashboard.scanQR'));
  }, [hasRentals, hasSettled, ts]);
}

type RentalCounts = { active_rental_count: number; completed_rental_count: number };

function useTrackScreenView(hasSettled: boolean, counts: RentalCounts) {
  const track = useEffectEvent(() => void Analytics.trackScreenView('Dashboard', counts));
  useEffect(() => {
    if (hasSettled) track();
  }, [hasSettled]);
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  content: { paddingHorizontal: 20, paddingTop: 12, paddingBottom: 24 },
  gap: { height: 8 },
});
