import type { ComponentProps } from 'react';

import { useAppTranslation, type TextKey } from '@/localisation';
import type { Membership, MembershipDocument } from '@/services/records';
import { Column, Icon, Row, Text } from '@/theme';
import { brand } from '@/theme/brand';
import { getResponsiveFontSize } from '@/theme/textScaling';

import { Section } from '../helpers/Section';

const regularSize = getResponsiveFontSize('regular');

const requirementTexts: Record<string, TextKey> = {
  email: 'emailauthorizationrequired',
  password: 'passwordrequired',
  admin: 'adminapprovalrequired',
};

/** Says what is needed to join, such as a password. */
export function JoinRequirement({ authType }: { authType: string }) {
  const { t } = useAppTranslation();
  return (
    <IconRow icon="lock-closed-outline">
      {t(requirementTexts[authType] ?? 'authorizationrequired')}
    </IconRow>
  );
}

export function RequiredDocuments({ documents }: { documents: readonly MembershipDocument[] }) {
  const { t } = useAppTranslation();
  const requiredCount = documents.filter(({ required }) => required).length;
  return (
    <Section title={t('requireddocuments')}>
      <IconRow icon="document-text-outline">
        {`${requiredCount} ${t('requireddocumentsforactivation')}`}
      </IconRow>
      {documents.map(({ name, description, required }, index) => (
        <Column key={index} gap={4} padding={16} borderRadius={12} backgroundColor={brand.paleGray}>
          <Text look="label">{name}</Text>
          {!!description && <Text look="note">{description}</Text>}
          {required && (
            <Text look="note" color={brand.darkRed}>
              {`* ${t('required')}`}
            </Text>
          )}
        </Column>
      ))}
    </Section>
  );
}

export function EmailDomains({ domains }: { domains: NonNullable<Membership['valid_emails']> }) {
  const { t } = useAppTranslation();
  return (
    <Section title={t('validemaildomains')}>
      <Text look="body">{t('emailmustendinoneofthefollowingdomains')}</Text>
      <Row flexWrap="wrap" gap={8}>
        {domains.map(domain => (
          <Text
            key={domain}
            color={brand.text}
            fontWeight={500}
            fontSize={regularSize}
            paddingVertical={8}
            paddingHorizontal={14}
            borderRadius={18}
            backgroundColor={brand.paleTeal}
          >
            {domain}
          </Text>
        ))}
      </Row>
    </Section>
  );
}

type IconRowProps = { icon: ComponentProps<typeof Icon>['name']; children: string };

function IconRow({ icon, children }: IconRowProps) {
  return (
    <Row alignItems="center" gap={10}>
      <Icon name={icon} color={brand.teal} size={22} />
      <Text flex={1} color={brand.text} fontWeight={500} fontSize={regularSize}>
        {children}
      </Text>
    </Row>
  );
}
