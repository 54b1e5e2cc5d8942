import { useQuery } from '@tanstack/react-query';
import { router } from 'expo-router';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useAppTranslation } from '@/localisation';
import { Analytics } from '@/services/analytics';
import { useAuth } from '@/services/auth';
import { useProcedures } from '@/services/procedures';
import type { UserMembership } from '@/services/records';
import { settings } from '@/services/settings';
import { BelowBackButton, UniversalBackButton, useShownBackButton } from '@/shell/back-button';
import { Notice } from '@/shell/components/Notice';
import { PageContainer } from '@/shell/components/PageContainer';
import { RefreshControl } from '@/shell/platform/refresh';
import { brand } from '@/theme/brand';

import { Section } from '../helpers/Section';
import { vexoMiniLogo } from '../helpers/vexoMiniLogo';
import { verifyEmailRoute } from '../verify-email/verifyEmailRoute';
import { AddButton } from './AddButton';
import { generatePerksDescription } from './generatePerksDescription';
import { groupMemberships } from './groupMemberships';
import { MembershipInfoItem, MembershipSkeleton } from './MembershipInfoItem';

/** The memberships that the rider holds, and those that wait for the code from an e-mail. */
export function MembershipListScreen() {
  const { t } = useAppTranslation();
  const { user } = useAuth();
  useShownBackButton();
  const procedures = useProcedures();
  const { data, isFetching, refetch } = useQuery(
    procedures.userMembership.queryOptions({
      query: { limit: 100, user_id: user.metadata.id ?? undefined },
    }),
  );
  const [isRefreshing, setRefreshing] = useState(false);
  const { pending, active } = groupMemberships(data?.data ?? []);

  useEffect(() => void Analytics.trackScreenView('Memberships'), []);

  async function refresh() {
    setRefreshing(true);
    await refetch();
    setRefreshing(false);
  }

  function openSearch() {
    void Analytics.track('Add Membership Clicked', {});
    router.push('/membership/add');
  }

  return (
    <PageContainer>
      <UniversalBackButton />
      <AddButton onPress={openSearch} />
      <BelowBackButton>
        <ScrollView
          refreshControl={
            <RefreshControl
              refreshing={isRefreshing}
              onRefresh={() => void refresh()}
              tintColor={brand.teal}
              colors={[brand.teal]}
            />
          }
          contentContainerStyle={styles.content}
        >
          {isFetching && !data ? (
            <View>
              {[0, 1, 2, 3].map(row => (
                <MembershipSkeleton key={row} />
              ))}
            </View>
          ) : (
            <>
              {pending.length > 0 && (
                <Section title={t('pending')} titleSize="h3">
                  {pending.map(userMembership => (
                    <PendingMembershipRow key={userMembership.id} userMembership={userMembership} />
                  ))}
                </Section>
              )}
              <Section title={t('myMembership')} titleSize="h3">
                {active.map(userMembership => (
                  <ActiveMembershipRow key={userMembership.id} userMembership={userMembership} />
                ))}
                {!data && (
                  <Notice text={t('erroroccouredpleasetrylater')} onRetry={() => void refetch()} />
                )}
              </Section>
            </>
          )}
        </ScrollView>
      </BelowBackButton>
    </PageContainer>
  );
}

function PendingMembershipRow({ userMembership }: { userMembership: UserMembership }) {
  const { t } = useAppTranslation();
  const { id: userId, fullName } = useAuth().user.metadata;
  const { id, email, membership } = userMembership;

  function handlePendingPress() {
    void Analytics.track('Pending Membership Clicked', {
      membership_id: membership?.id,
      user_membership_id: id,
    });
    const params = {
      id,
      email: email ?? '',
      membershipId: membership?.id,
      membershipName: membership?.name ?? '',
      userId: userId ?? '',
      fullName: fullName ?? '',
    };
    verifyEmailRoute.open(params, 'push');
  }

  return (
    <MembershipInfoItem
      title={membership?.name ?? ''}
      subtitle={t('emailauthorizationpending')}
      logoUrl={membership?.logo_url}
      onPress={handlePendingPress}
    />
  );
}

function ActiveMembershipRow({ userMembership }: { userMembership: UserMembership }) {
  const { t } = useAppTranslation();
  const { membership } = userMembership;
  const id = membership?.id ?? userMembership.membership_id ?? undefined;
  const isVexo = id === settings.VEXO_ID;

  function openMembership() {
    if (!id) return;
    void Analytics.track('Membership Item Clicked', { membership_id: id });
    router.navigate({
      pathname: isVexo ? '/membership/vexo/[id]' : '/membership/[id]',
      params: { id },
    });
  }

  return (
    <MembershipInfoItem
      title={isVexo ? t('vexoNameLong') : (membership?.name ?? t('membership'))}
      subtitle={generatePerksDescription(id, membership?.perks)}
      logoUrl={isVexo ? vexoMiniLogo : membership?.logo_url}
      isLocalLogo={isVexo}
      onPress={openMembership}
    />
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: 24, paddingBottom: 32, paddingHorizontal: 20 },
});
