import type { ReactNode } from 'react';

import { useAppTranslation } from '@/localisation';
import { formatMembershipPrice } from '@/offer';
import { formatCurrency } from '@/services/format';
import type { Membership, UserMembership } from '@/services/records';
import { LinkText } from '@/shell/components/LinkText';
import { Column, Text } from '@/theme';
import { brand } from '@/theme/brand';
import { getResponsiveFontSize } from '@/theme/textScaling';

import { Section } from '../helpers/Section';
import { getPlanState } from './getPlanState';

type CurrentPlanProps = {
  userMembership: UserMembership;
  currencyCode: Membership['currency_code'];
  onCancel: () => void;
};

/** What a member pays, and until when. */
export function CurrentPlan({ userMembership, currencyCode, onCancel }: CurrentPlanProps) {
  const { t } = useAppTranslation();
  const { canceled, canceled_on, expires_on, renews_on, membership_price } = userMembership;
  if (!membership_price) return <Section title={t('planinformation')} />;

  const { price, renewal_interval, auto_renews } = membership_price;
  const perInterval = renewal_interval ? ` / ${renewal_interval}` : '';
  const state = getPlanState(userMembership);
  return (
    <Section title={t('planinformation')}>
      <Column gap={8}>
        <Text look="title" lineHeight={getResponsiveFontSize('h4') * 1.3}>
          {formatCurrency(price, currencyCode) + perInterval}
        </Text>
        {auto_renews && renews_on && !canceled_on && (
          <PlanLine>{`${t('autoRenewsOn')} ${formatEnglishDate(renews_on)}`}</PlanLine>
        )}
        {state === 'running out' && (
          <>
            <Text color={brand.darkRed} fontWeight={700} fontSize={getResponsiveFontSize('h6')}>
              {t('autoRenewalCanceled')}
            </Text>
            <PlanLine>{`${t('yourSubscriptionEndsOn')} ${formatEnglishDate(expires_on)}`}</PlanLine>
          </>
        )}
        {state === 'ended' && (
          <PlanLine>{`${t('yourSubscriptionEndedOn')} ${formatEnglishDate(expires_on)}`}</PlanLine>
        )}
        {auto_renews === false && expires_on && (
          <PlanLine>{`${t('expiresOn')} ${formatEnglishDate(expires_on)}`}</PlanLine>
        )}
        {auto_renews && !canceled && (
          <LinkText
            accessibilityRole="button"
            alignSelf="flex-start"
            fontSize={getResponsiveFontSize('regular')}
            onPress={onCancel}
          >
            {t('cancel')}
          </LinkText>
        )}
      </Column>
    </Section>
  );
}

const PlanLine = ({ children }: { children: ReactNode }) => <Text look="body">{children}</Text>;

function formatEnglishDate(instant: string | null | undefined) {
  const parts = { month: 'long', day: 'numeric', year: 'numeric' } as const;
  return instant ? new Date(instant).toLocaleDateString('en-US', parts) : '';
}

type PriceListProps = {
  prices: Membership['prices'];
  currencyCode: Membership['currency_code'];
};

export function PriceList({ prices, currencyCode }: PriceListProps) {
  const { t } = useAppTranslation();
  if (!prices?.length) return null;
  const look = prices.length === 1 ? onlyPriceLook : listedPriceLook;
  return (
    <Section title={t('planinformation')}>
      {prices.map(price => (
        <Column key={price.id} {...look.box}>
          <Text
            color={brand.text}
            fontWeight={look.fontWeight}
            fontSize={look.fontSize}
            lineHeight={look.fontSize * 1.3}
          >
            {formatMembershipPrice(price, currencyCode)}
          </Text>
        </Column>
      ))}
    </Section>
  );
}

const onlyPriceLook = { box: {}, fontWeight: 700, fontSize: getResponsiveFontSize('h3') } as const;

const listedPriceLook = {
  box: { padding: 16, borderRadius: 12, backgroundColor: brand.paleGray },
  fontWeight: 600,
  fontSize: getResponsiveFontSize('medium'),
} as const;
