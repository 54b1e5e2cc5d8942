import { useQuery } from '@tanstack/react-query';
import { useEffect, useRef, useState } from 'react';
import { Keyboard, KeyboardAvoidingView, StyleSheet, type ScrollView } from 'react-native';

import { useAppTranslation, type TextKey } from '@/localisation';
import { isMembershipOver } from '@/offer';
import { useProcedures } from '@/services/procedures';
import type { Membership, UserMembership } from '@/services/records';
import { SubmitButton } from '@/shell/components/SubmitButton';
import { showToast } from '@/shell/toast';
import { Column } from '@/theme';

import { Benefits } from '../benefits/Benefits';
import { joinWording, listBenefits } from '../benefits/listBenefits';
import { MembershipScroll } from '../detail/MembershipScroll';
import { DocumentItem } from '../documents/DocumentItem';
import { DocumentsSheet } from '../documents/DocumentsSheet';
import { useMembershipDocuments } from '../documents/useMembershipDocuments';
import { Section } from '../helpers/Section';
import { EmailFields, PasswordField } from './JoinFields';
import { getJoinMethod, hasAcceptedDomain, type JoinMethod } from './joinRules';
import { PriceChoice } from './PriceChoice';
import { showJoinError } from './showJoinError';
import { useJoinMembership } from './useJoinMembership';

type JoinMembershipProps = { membership: Membership; userMembership: UserMembership | undefined };

/** A membership's page for riders who may join: its benefits and prices, and what joining takes. */
export function JoinMembership({ membership, userMembership }: JoinMembershipProps) {
  const { t } = useAppTranslation();
  const procedures = useProcedures();
  const [fields, setFields] = useState({ email: '', fullName: '', password: '' });
  // The price's id, not its index: a refetch may reorder the prices.
  const [chosenPriceId, setChosenPriceId] = useState(membership.prices?.[0]?.id);
  const [isDocumentsSheetOpen, setDocumentsSheetOpen] = useState(false);
  const scrollView = useRef<ScrollView>(null);

  // The text fields are at the end of the page, which the keyboard would cover.
  useEffect(() => {
    const scrollToFields = () => scrollView.current?.scrollToEnd();
    const subscription = Keyboard.addListener('keyboardDidShow', scrollToFields);
    return () => subscription.remove();
  }, []);

  // `||`, not `??`: servers may send an empty string in place of an empty list.
  const prices = membership.prices || [];
  const documents = useMembershipDocuments(membership.id, membership.data?.docs || []);
  const chosenPrice = prices.find(({ id }) => id === chosenPriceId) ?? prices[0];

  const cards = useQuery(procedures.userCards.queryOptions());
  const { join, isJoining } = useJoinMembership({
    membership,
    documents: documents.pickedFiles,
    hasCard: !!cards.data?.stripe?.length,
  });
  // Keep the form while joining, even if the new membership has already arrived.
  const isSubscribed = !isJoining && !!userMembership && !isMembershipOver(userMembership);

  function editFields(change: Partial<typeof fields>) {
    // Autofill may change several fields before the next render, so build on the latest texts.
    setFields(latest => ({ ...latest, ...change }));
  }

  function handleEmailSubmit() {
    // Autofill adds a trailing space that riders do not see.
    const email = fields.email.trimEnd();
    const isAccepted = hasAcceptedDomain(email, membership.valid_emails);
    if (!email) showJoinError('no_email', membership);
    else if (!isAccepted) showJoinError('invalid_email', membership);
    else void join({ email, full_name: fields.fullName });
  }

  function handlePasswordSubmit() {
    const { password } = fields;
    if (!password) showJoinError('no_password', membership);
    else void join({ password });
  }

  function handleRequestAccess() {
    if (documents.isRequiredMissing) setDocumentsSheetOpen(true);
    else void join({});
  }

  function handleSubmitDocuments() {
    if (documents.isRequiredMissing) {
      showToast({
        type: 'error',
        title: t('missingrequireddocuments'),
        message: t('pleaseuploadallrequireddocuments'),
      });
      return;
    }
    setDocumentsSheetOpen(false);
    void join({});
  }

  const joinButtons: Record<JoinMethod, { label: TextKey; onPress: () => void }> = {
    email: { label: 'continue', onPress: handleEmailSubmit },
    password: { label: 'confirm', onPress: handlePasswordSubmit },
    admin: { label: 'requestaccess', onPress: handleRequestAccess },
    purchase: {
      label: 'subscribe',
      onPress: () => void join({ membership_price_id: chosenPrice?.id }),
    },
    free: { label: 'join', onPress: () => void join({}) },
  };
  const method = isSubscribed ? undefined : getJoinMethod(membership);
  const joinButton = method && joinButtons[method];

  const documentItems = documents.requested.map((document, index) => (
    <DocumentItem
      key={index}
      document={document}
      onPick={() => void documents.pickDocument(document.name)}
      onRemove={() => documents.removeDocument(document.name)}
      isDisabled={isJoining}
    />
  ));

  return (
    <KeyboardAvoidingView behavior="padding" style={styles.page}>
      <MembershipScroll
        ref={scrollView}
        header={{
          membershipName: membership.name ?? '',
          colorPrimary: membership.color_primary,
          logoUrl: membership.logo_url,
        }}
        keyboardShouldPersistTaps="handled"
      >
        <Column gap={32} paddingVertical={24} paddingHorizontal={20}>
          <Benefits benefits={listBenefits(membership.perks, joinWording)} cardTitleSize="h5" />
          {!!prices.length && (
            <PriceChoice
              prices={prices}
              currencyCode={membership.currency_code}
              chosenPriceId={chosenPrice?.id}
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
            <EmailFields
              email={fields.email}
              fullName={fields.fullName}
              onChange={editFields}
              domains={membership.valid_emails}
              isReadOnly={isJoining}
            />
          )}
          {method === 'password' && (
            <PasswordField
              password={fields.password}
              onChange={password => editFields({ password })}
              onSubmit={handlePasswordSubmit}
              isReadOnly={isJoining}
            />
          )}
        </Column>
      </MembershipScroll>
      {joinButton && (
        <Column style={styles.actions}>
          <SubmitButton isBusy={isJoining} onPress={joinButton.onPress}>
            {t(joinButton.label)}
          </SubmitButton>
        </Column>
      )}
      <DocumentsSheet
        isOpen={isDocumentsSheetOpen}
        onClose={() => setDocumentsSheetOpen(false)}
        onSubmit={handleSubmitDocuments}
      >
        {documentItems}
      </DocumentsSheet>
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  actions: {
    paddingVertical: 12,
    paddingHorizontal: 20,
    backgroundColor: 'white',
    boxShadow: '0 -2px 12px rgba(22, 35, 62, 0.1)',
  },
});
