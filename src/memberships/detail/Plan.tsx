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
  const interval = renewal_interval ? ` / ${renewal_interval}` : '';
  const state = getPlanState(userMembership);
  return (
    <Section title={t('planinformation')}>
      <Column gap={8}>
        <Text look="title" lineHeight={getResponsiveFontSize('h4') * 1.3}>
          {formatCurrency(price, currencyCode) + interval}
        </Text>
        {auto_renews && renews_on && !canceled_on && (
          <Line>{`${t('autoRenewsOn')} ${formatDate(renews_on)}`}</Line>
        )}
        {state === 'running out' && (
          <>
            <Text color={brand.darkRed} fontWeight={700} fontSize={getResponsiveFontSize('h6')}>
              {t('autoRenewalCanceled')}
            </Text>
            <Line>{`${t('yourSubscriptionEndsOn')} ${formatDate(expires_on)}`}</Line>
          </>
        )}
        {state === 'ended' && (
          <Line>{`${t('yourSubscriptionEndedOn')} ${formatDate(expires_on)}`}</Line>
        )}
        {auto_renews === false && expires_on && (
          <Line>{`${t('expiresOn')} ${formatDate(expires_on)}`}</Line>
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

const Line = ({ children }: { children: ReactNode }) => <Text look="body">{children}</Text>;

/** Such as "December 31, 2026", which stays English in every language. */
function formatDate(instant: string | null | undefined) {
  const parts = { month: 'long', day: 'numeric', year: 'numeric' } as const;
  return instant ? new Date(instant).toLocaleDateString('en-US', parts) : '';
}

/** What the membership costs those who join. */
export function PriceList({ prices, currency_code }: Pick<Membership, 'prices' | 'currency_code'>) {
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
            {formatMembershipPrice(price, currency_code)}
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
