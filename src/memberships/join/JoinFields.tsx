import { useAppTranslation } from '@/localisation';
import type { Membership } from '@/services/records';
import { Input, Text, type InputProps } from '@/theme';
import { brand } from '@/theme/brand';
import { getResponsiveFontSize } from '@/theme/textScaling';

import { Section } from '../helpers/Section';
import { describeEmailDomains } from './showJoinError';

type EmailFieldsProps = {
  email: string;
  fullName: string;
  onChange: (change: { email?: string; fullName?: string }) => void;
  /** If given, the address must end in one of these. */
  domains: Membership['valid_emails'];
  isReadOnly: boolean;
};

/** For memberships that riders join by a code sent to their e-mail address. */
export function EmailFields({ email, fullName, onChange, domains, isReadOnly }: EmailFieldsProps) {
  const { t } = useAppTranslation();
  return (
    <Section title={t('emailauthorizationrequired')}>
      {!!domains?.length && <Explanation>{describeEmailDomains(domains)}</Explanation>}
      <Field
        accessibilityLabel={t('emailaddress')}
        placeholder={t('emailaddress')}
        inputMode="email"
        autoComplete="email"
        autoCapitalize="none"
        autoCorrect={false}
        readOnly={isReadOnly}
        value={email}
        onChangeText={text => onChange({ email: text })}
      />
      <Field
        accessibilityLabel={t('fullname')}
        placeholder={t('fullname')}
        autoComplete="name"
        autoCorrect={false}
        readOnly={isReadOnly}
        value={fullName}
        onChangeText={text => onChange({ fullName: text })}
      />
    </Section>
  );
}

type PasswordFieldProps = {
  password: string;
  onChange: (password: string) => void;
  onSubmit: () => void;
  isReadOnly: boolean;
};

/** For memberships with a password, which is the same for all members. */
export function PasswordField({ password, onChange, onSubmit, isReadOnly }: PasswordFieldProps) {
  const { t } = useAppTranslation();
  return (
    <Section title={t('passwordrequired')}>
      <Explanation>{t('entercorrectpassword')}</Explanation>
      <Field
        accessibilityLabel={t('password')}
        placeholder={t('password')}
        secureTextEntry
        // The password is not the rider's own: the phone must not offer a saved one, or save it.
        autoComplete="off"
        autoCapitalize="none"
        readOnly={isReadOnly}
        value={password}
        onChangeText={onChange}
        onSubmitEditing={onSubmit}
      />
    </Section>
  );
}

function Explanation({ children }: { children: string }) {
  const fontSize = getResponsiveFontSize('regular');
  return (
    <Text look="body" lineHeight={fontSize * 1.5}>
      {children}
    </Text>
  );
}

const Field = (props: InputProps) => (
  <Input
    minHeight="$4.5"
    borderColor={brand.fieldBorder}
    style={{ outlineColor: brand.teal }}
    {...props}
  />
);
