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
import { isNewRider } from './rentalList';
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
  const running = active.state === 'known' ? active.rentals : undefined;
  const ended = history.state === 'known' ? history.rentals : undefined;
  const hasSettled = active.state !== 'loading' && history.state !== 'loading';
  const isLoadingHistory = Boolean(ended?.length) && (home.isRefreshing || home.isLoadingMore);
  // If the rentals could not be loaded, one may be running.
  const mayBeRiding = running === undefined || running.length > 0;

  useScanBanner({ hasRentals: Boolean(running?.length || ended?.length), hasSettled });
  useTrackScreenView(hasSettled, { running: running?.length ?? 0, ended: ended?.length ?? 0 });

  return (
    <AdaptiveSafeAreaView includeTop includeBottom={false} style={styles.page}>
      <PageContainer>
        <FlatList
          data={ended}
          keyExtractor={({ id }) => id}
          initialNumToRender={6}
          renderItem={renderEndedRental}
          contentContainerStyle={styles.content}
          ItemSeparatorComponent={Gap}
          ListHeaderComponent={
            <>
              {isNewRider(active, history) && (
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
      {running && (
        <AfterFirstRender>
          <RideServices rentals={running} ended={ended} />
        </AfterFirstRender>
      )}
      {hasSettled && (
        <AfterFirstRender>
          <AppReview
            minAppOpens={5}
            minRentals={5}
            minDaysSinceLastRequest={90}
            rentalCount={ended?.length}
            isRiding={mayBeRiding}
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

/** Shows the banner that invites the rider to scan. */
function useScanBanner({ hasRentals, hasSettled }: HomeContent) {
  const { ts } = useAppTranslation();
  const { setActionPrompt } = useActionPrompt();
  const setPrompt = useEffectEvent(setActionPrompt);

  useEffect(() => {
    if (hasRentals) setPrompt(true);
    else if (hasSettled) setPrompt(true, ts('dashboard.scanQR'));
  }, [hasRentals, hasSettled, ts]);
}

type Counts = { running: number; ended: number };

function useTrackScreenView(hasSettled: boolean, counts: Counts) {
  const track = useEffectEvent(() => {
    void Analytics.trackScreenView('Dashboard', {
      active_rental_count: counts.running,
      completed_rental_count: counts.ended,
    });
  });

  useEffect(() => {
    if (hasSettled) track();
  }, [hasSettled]);
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  content: { paddingHorizontal: 20, paddingTop: 12, paddingBottom: 24 },
  gap: { height: 8 },
});
