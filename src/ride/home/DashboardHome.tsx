import { router } from 'expo-router';
import { Suspense, useEffect, useEffectEvent } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { useAppTranslation } from '@/localisation';
import { Analytics } from '@/services/analytics';
import { useAuth } from '@/services/auth';
import type { Rental } from '@/services/records';
import { AdaptiveSafeAreaView } from '@/shell/components/AdaptiveSafeAreaView';
import { PageContainer } from '@/shell/components/PageContainer';
import { useActionPrompt } from '@/shell/dashboard/ActionPrompt';
import { lazyPart } from '@/shell/lazyPart';
import { OnceDrawn } from '@/shell/OnceDrawn';
import { RefreshControl } from '@/shell/platform/refresh';
import { Row, Spinner, Text } from '@/theme';
import { brand } from '@/theme/brand';

import { ActiveRentals } from './ActiveRentals';
import { HistoryHeader } from './HistoryHeader';
import { RentalHistory } from './RentalHistory';
import { isNewRider } from './sections';
import { useHomeRentals } from './useHomeRentals';

const WelcomeScreen = lazyPart(() => import('./welcome/WelcomeScreen'));
const RideServices = lazyPart(() => import('./RideServices'));
const AppReview = lazyPart(() => import('./review/AppReview'));

export function DashboardHome() {
  const { user } = useAuth();
  // Until the phone has said who rides, there is nobody whose rentals could be asked for.
  return user.userToken ? <RentalsOfRider key={user.phone} /> : null;
}

function RentalsOfRider() {
  const { ts } = useAppTranslation();
  const home = useHomeRentals();
  const { active, history } = home;
  const running = active.state === 'known' ? active.rentals : undefined;
  const ended = history.state === 'known' ? history.rentals : undefined;
  const hasSettled = active.state !== 'loading' && history.state !== 'loading';

  useActionPromptFor({ hasRentals: Boolean(running?.length || ended?.length), hasSettled });
  useScreenView(hasSettled, { running: running?.length ?? 0, ended: ended?.length ?? 0 });

  return (
    <AdaptiveSafeAreaView includeTop includeBottom={false} style={styles.page}>
      <PageContainer>
        <FlatList
          data={ended}
          keyExtractor={({ id }) => id}
          initialNumToRender={6}
          renderItem={renderEnded}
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
          ListFooterComponent={
            ended?.length && (home.isRefreshing || home.isLoadingMore) ? <LoadingMore /> : null
          }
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
      {/* Each on its own, and only when the rentals can be pressed. */}
      {running && (
        <OnceDrawn>
          <RideServices rentals={running} ended={ended} />
        </OnceDrawn>
      )}
      {hasSettled && (
        <OnceDrawn>
          <AppReview
            minAppOpens={5}
            minRentals={5}
            minDaysSinceLastRequest={90}
            rentalCount={ended?.length}
            // Rentals that could not be loaded may run.
            isRiding={running?.length !== 0}
          />
        </OnceDrawn>
      )}
    </AdaptiveSafeAreaView>
  );
}

function openEnded({ id }: Rental) {
  void Analytics.track('Rental History Item Clicked', { rental_id: id });
  router.navigate({ pathname: '/rentalDetails/end/[id]', params: { id } });
}

const renderEnded = ({ item }: { item: Rental }) => (
  <RentalHistory rental={item} onPress={openEnded} />
);

const Gap = () => <View style={styles.gap} />;

function LoadingMore() {
  const { ts } = useAppTranslation();
  return (
    <Row gap={8} padding={16} alignItems="center" justifyContent="center">
      <Spinner size="small" color={brand.teal} />
      <Text fontSize={13} color={brand.muted}>
        {ts('dashboard.loadingMore')}
      </Text>
    </Row>
  );
}

/** Invites the rider to scan, and tells a new one where to begin. */
function useActionPromptFor({
  hasRentals,
  hasSettled,
}: {
  hasRentals: boolean;
  hasSettled: boolean;
}) {
  const { ts } = useAppTranslation();
  const { setActionPrompt } = useActionPrompt();
  const invite = useEffectEvent(setActionPrompt);

  useEffect(() => {
    if (hasRentals) invite(true);
    else if (hasSettled) invite(true, ts('dashboard.scanQR'));
  }, [hasRentals, hasSettled, ts]);
}

type Counts = { running: number; ended: number };

function useScreenView(hasSettled: boolean, counts: Counts) {
  const view = useEffectEvent(() => {
    void Analytics.trackScreenView('Dashboard', {
      active_rental_count: counts.running,
      completed_rental_count: counts.ended,
    });
  });

  useEffect(() => {
    if (hasSettled) view();
  }, [hasSettled]);
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  content: { paddingHorizontal: 20, paddingTop: 12, paddingBottom: 24 },
  gap: { height: 8 },
});
