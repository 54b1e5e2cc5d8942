import { useQuery } from '@tanstack/react-query';
import { useEffect, useRef, useState } from 'react';
import { Keyboard, KeyboardAvoidingView, StyleSheet, type ScrollView } from 'react-native';

import { useAppTranslation, type TextKey } from '@/localisation';
import { isMembershipOver } from '@/offer';
import { useProcedures } from '@/services/procedures';
import type { Membership, MembershipDocument, UserMembership } from '@/services/records';
import { SubmitButton } from '@/shell/components/SubmitButton';
import { showToast } from '@/shell/toast';
import { Column, Input, Text, type InputProps } from '@/theme';
import { brand } from '@/theme/brand';
import { getResponsiveFontSize } from '@/theme/textScaling';

import { Benefits } from '../benefits/Benefits';
import { joinWording, listBenefits } from '../benefits/listBenefits';
import { MembershipScroll } from '../detail/MembershipScroll';
import { DocumentItem } from '../documents/DocumentItem';
import { DocumentsSheet } from '../documents/DocumentsSheet';
import { usePickedDocuments } from '../documents/usePickedDocuments';
import { Section } from '../helpers/Section';
import { getJoinMethod, hasAcceptedDomain, type JoinMethod } from './joinRules';
import { PriceChoice } from './PriceChoice';
import { describeEmailDomains, showJoinError } from './showJoinError';
import { useJoinMembership } from './useJoinMembership';

type JoinMembershipProps = {
  membership: Membership;
  /** The rider's record of this membership, if they have one. */
  userMembership: UserMembership | undefined;
};

export function JoinMembership({ membership, userMembership }: JoinMembershipProps) {
  const { t } = useAppTranslation();
  const procedures = useProcedures();
  const [email, setEmail] = useState('');
  const [fullName, setFullName] = useState('');
  const [password, setPassword] = useState('');
  // The price's id, not its index: a refetch may reorder the prices.
  const [chosenPriceId, setChosenPriceId] = useState(membership.prices?.[0]?.id);
  const [isSheetOpen, setSheetOpen] = useState(false);
  const scrollView = useRef<ScrollView>(null);

  // The text fields are at the end of the page, which the keyboard would cover.
  useEffect(() => {
    const scrollToFields = () => scrollView.current?.scrollToEnd();
    const subscription = Keyboard.addListener('keyboardDidShow', scrollToFields);
    return () => subscription.remove();
  }, []);

  const { documents, pickDocument, removeDocument } = usePickedDocuments(membership.id);

  const cards = useQuery(procedures.userCards.queryOptions());
  const hasCard = !!cards.data?.stripe?.length;
  const { join, isJoining } = useJoinMembership({ membership, documents, hasCard });

  // While joining, the form stays as it is even when the new record has already arrived.
  const isSubscribed = !isJoining && !!userMembership && !isMembershipOver(userMembership);
  const { name, valid_emails } = membership;
  // `||`, not `??`: servers may send an empty string in place of an empty list.
  const prices = membership.prices || [];
  const price = prices.find(({ id }) => id === chosenPriceId) ?? prices[0];
  const requestedDocuments = membership.data?.docs || [];
  const isDocumentMissing = ({ name: documentName, required }: MembershipDocument) =>
    !!required && !documents.some(picked => picked.documentName === (documentName ?? ''));

  function handleEmailSubmit() {
    // Autofill adds a trailing space that riders do not see.
    const address = email.trimEnd();
    if (!address) showJoinError('no_email', membership);
    else if (!hasAcceptedDomain(address, valid_emails)) showJoinError('invalid_email', membership);
    else void join({ email: address, full_name: fullName });
  }

  function handlePasswordSubmit() {
    if (!password) showJoinError('no_password', membership);
    else void join({ password });
  }

  function handleRequestAccess() {
    if (requestedDocuments.some(isDocumentMissing)) setSheetOpen(true);
    else void join({});
  }

  function handleSubmitDocuments() {
    if (requestedDocuments.some(isDocumentMissing)) {
      showToast({
        type: 'error',
        title: t('missingrequireddocuments'),
        message: t('pleaseuploadallrequireddocuments'),
      });
      return;
    }
    setSheetOpen(false);
    handleRequestAccess();
  }

  const buttons: Record<JoinMethod, { label: TextKey; onPress: () => void }> = {
    email: { label: 'continue', onPress: handleEmailSubmit },
    password: { label: 'confirm', onPress: handlePasswordSubmit },
    admin: { label: 'requestaccess', onPress: handleRequestAccess },
    purchase: { label: 'subscribe', onPress: () => void join({ membership_price_id: price?.id }) },
    free: { label: 'join', onPress: () => void join({}) },
  };
  const method = isSubscribed ? undefined : getJoinMethod(membership);
  const button = method && buttons[method];

  const documentItems = requestedDocuments.map((document, index) => {
    const documentName = document.name ?? '';
    return (
      <DocumentItem
        key={index}
        document={document}
        fileName={documents.find(picked => picked.documentName === documentName)?.fileName}
        onPick={() => void pickDocument(documentName)}
        onRemove={() => removeDocument(documentName)}
        isDisabled={isJoining}
      />
    );
  });

  return (
    <KeyboardAvoidingView behavior="padding" style={styles.page}>
      <MembershipScroll
        ref={scrollView}
        header={{
          membershipName: name ?? '',
          colorPrimary: membership.color_primary,
          logoUrl: membership.logo_url,
        }}
        keyboardShouldPersistTaps="handled"
      >
        <Column gap={32} paddingVertical={24} paddingHorizontal={20}>
          <Benefits benefits={listBenefits(membership.perks, joinWording)} titleSize="h5" />
          {!!prices.length && (
            <PriceChoice
              prices={prices}
              currencyCode={membership.currency_code}
              chosenPriceId={price?.id}
              onChoose={setChosenPriceId}
              isSubscribed={isSubscribed}
              isDisabled={isJoining}
            />
          )}
          {!isSubscribed && documentItems.length > 0 && (
            <Section title={t('requireddocuments')}>
              <Column gap={12}>{documentItems}</Column>
            </Section>
          )}
          {method === 'email' && (
            <Section title={t('emailauthorizationrequired')}>
              {!!valid_emails?.length && (
                <Explanation>{describeEmailDomains(valid_emails)}</Explanation>
              )}
              <Field
                accessibilityLabel={t('emailaddress')}
                placeholder={t('emailaddress')}
                inputMode="email"
                autoComplete="email"
                autoCapitalize="none"
                autoCorrect={false}
                readOnly={isJoining}
                value={email}
                onChangeText={setEmail}
              />
              <Field
                accessibilityLabel={t('fullname')}
                placeholder={t('fullname')}
                autoComplete="name"
                autoCorrect={false}
                readOnly={isJoining}
                value={fullName}
                onChangeText={setFullName}
              />
            </Section>
          )}
          {method === 'password' && (
            <Section title={t('passwordrequired')}>
              <Explanation>{t('entercorrectpassword')}</Explanation>
              <Field
                accessibilityLabel={t('password')}
                placeholder={t('password')}
                secureTextEntry
                // All members share this password: the phone must not offer a saved one, or save it.
                autoComplete="off"
                autoCapitalize="none"
                readOnly={isJoining}
                value={password}
                onChangeText={setPassword}
                onSubmitEditing={handlePasswordSubmit}
              />
            </Section>
          )}
        </Column>
      </MembershipScroll>
      {button && (
        <Column style={styles.actions}>
          <SubmitButton isBusy={isJoining} onPress={button.onPress}>
            {t(button.label)}
          </SubmitButton>
        </Column>
      )}
      <DocumentsSheet
        isOpen={isSheetOpen}
        onClose={() => setSheetOpen(false)}
        onSubmit={handleSubmitDocuments}
      >
        {documentItems}
      </DocumentsSheet>
    </KeyboardAvoidingView>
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

function Field(props: InputProps) {
  return <Input minHeight="$4.5" borderColor={brand.fieldLine} style={styles.field} {...props} />;
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  field: { outlineColor: brand.teal },
  actions: {
    paddingVertical: 12,
    paddingHorizontal: 20,
    backgroundColor: 'white',
    boxShadow: '0 -2px 12px rgba(22, 35, 62, 0.1)',
  },
});
