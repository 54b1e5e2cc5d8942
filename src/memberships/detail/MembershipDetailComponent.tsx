import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAppTranslation } from '@/localisation';
import { UniversalBackButton, useShownBackButton } from '@/shell/back-button';
import { SubmitButton } from '@/shell/components/SubmitButton';
import { GuardNextContent } from '@/shell/DoubleTapGuard';
import { Column, Spinner } from '@/theme';
import { brand } from '@/theme/brand';

import { Benefits } from '../benefits/Benefits';
import { detailWording, listBenefits, type MembershipBenefit } from '../benefits/listBenefits';
import { NoMembership } from '../helpers/NoMembership';
import { useMembership } from '../helpers/useMembership';
import { CancelRenewalSheet } from './CancelRenewalSheet';
import { getPlanState } from './getPlanState';
import { EmailDomains, JoinRequirement, RequiredDocuments } from './JoinConditions';
import { MembershipScroll } from './MembershipScroll';
import { CurrentPlan, PriceList } from './Plan';
import { useRenewal } from './useRenewal';

type MembershipDetailProps = {
  membershipId: string;
  renewMembershipId?: string;
  /** This and the next three props replace what the server says. */
  customBenefits?: readonly MembershipBenefit[];
  customMembershipName?: string;
  customMembershipColor?: string;
  customLogo?: string | number;
  isLocalLogo?: boolean;
};

/** The details of a membership: benefits, prices, how to join, and for members when it renews or ends. */
export function MembershipDetailComponent({
  membershipId,
  renewMembershipId = membershipId,
  customBenefits,
  customMembershipName,
  customMembershipColor,
  customLogo,
  isLocalLogo = false,
}: MembershipDetailProps) {
  const { t } = useAppTranslation();
  useShownBackButton();
  const { membership, userMembership, userMembershipFilter, isLoading, retry } =
    useMembership(membershipId);
  const [isCancelOpen, setCancelOpen] = useState(false);
  const { changeRenewal, isChanging } = useRenewal({
    membershipId,
    userMembership,
    userMembershipFilter,
    renewMembershipId,
    onChanged: () => setCancelOpen(false),
  });

  if (!membership) {
    return (
      <View style={styles.page}>
        <UniversalBackButton />
        {isLoading ? <LoadingSpinner /> : <NoMembership onRetry={retry} />}
      </View>
    );
  }

  const { name, color_primary, logo_url, auth_type, perks, prices, currency_code } = membership;
  const documents = membership.data?.docs;
  const renewLabel = userMembership && renewLabels[getPlanState(userMembership)];

  return (
    <View style={styles.page}>
      <UniversalBackButton />
      <MembershipScroll
        header={{
          membershipName: customMembershipName ?? name ?? '',
          colorPrimary: customMembershipColor ?? color_primary,
          logoUrl: customLogo ?? logo_url,
          isUriLogo: !isLocalLogo,
        }}
        contentContainerStyle={styles.scrollContent}
      >
        <View style={styles.sections}>
          {auth_type && !userMembership && <JoinRequirement authType={auth_type} />}
          <Benefits
            cardTitleSize="h6"
            benefits={customBenefits?.length ? customBenefits : listBenefits(perks, detailWording)}
          />
          {userMembership ? (
            <CurrentPlan
              userMembership={userMembership}
              currencyCode={currency_code}
              onCancel={() => setCancelOpen(true)}
            />
          ) : (
            <PriceList prices={prices} currencyCode={currency_code} />
          )}
          {!!documents?.length && <RequiredDocuments documents={documents} />}
          {auth_type === 'email' && !!membership.valid_emails?.length && (
            <EmailDomains domains={membership.valid_emails} />
          )}
        </View>
      </MembershipScroll>
      {renewLabel && (
        <View style={styles.renewBar}>
          <SubmitButton isBusy={isChanging} onPress={() => void changeRenewal('renew')}>
            {t(renewLabel)}
          </SubmitButton>
        </View>
      )}
      <CancelRenewalSheet
        isOpen={isCancelOpen}
        isBusy={isChanging}
        onClose={() => setCancelOpen(false)}
        onConfirm={() => void changeRenewal('cancel')}
      />
    </View>
  );
}

const LoadingSpinner = () => (
  <Column flex={1} justifyContent="center">
    <GuardNextContent />
    <Spinner size="large" color={brand.teal} />
  </Column>
);

const renewLabels = {
  'going on': undefined,
  'running out': 'turnonautorenew',
  ended: 'renewnow',
} as const;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  scrollContent: { paddingBottom: 100 },
  sections: { gap: 28, paddingTop: 24, paddingHorizontal: 20 },
  renewBar: {
    padding: 16,
    backgroundColor: 'white',
    boxShadow: '0 -2px 8px rgba(0, 0, 0, 0.08)',
  },
});
