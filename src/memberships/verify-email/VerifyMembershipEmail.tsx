import { useMutation, useQueryClient } from '@tanstack/react-query';
import { router, useNavigation } from 'expo-router';
import { useRef, useState } from 'react';
import { Keyboard, KeyboardAvoidingView, ScrollView, StyleSheet } from 'react-native';

import { useAppTranslation } from '@/localisation';
import { pause } from '@/services/pause';
import { isWrongEmailCode, useProcedures } from '@/services/procedures';
import {
  SoftEdge,
  UniversalBackButton,
  useBackButton,
  useShownBackButton,
} from '@/shell/back-button';
import { LinkText } from '@/shell/components/LinkText';
import { PageContainer } from '@/shell/components/PageContainer';
import { SubmitButton } from '@/shell/components/SubmitButton';
import { useSubmit } from '@/shell/components/useSubmit';
import { showErrorToast, showToast } from '@/shell/toast';
import { Column, Spinner, Text } from '@/theme';
import { brand } from '@/theme/brand';
import { getResponsiveFontSize } from '@/theme/textScaling';

import { useFreshMemberships } from '../helpers/useFreshMemberships';
import { emptyBoxes, readCode, type CodeBoxes } from './codeBoxes';
import { CodeInput } from './CodeInput';
import type { VerifyEmailParams } from './verifyEmailRoute';

/** So long the rider can read that it worked. */
const READING_MS = 800;

/** Takes the code that was sent to the rider's address, and so confirms the membership. */
export function VerifyMembershipEmail(params: VerifyEmailParams) {
  const { id, email = '', membershipId, membershipName = '', userId = '', fullName = '' } = params;
  const { t } = useAppTranslation();
  const { handleBack } = useBackButton();
  useShownBackButton();
  const navigation = useNavigation();
  const procedures = useProcedures();
  const cache = useQueryClient();
  const fetchMemberships = useFreshMemberships();
  const verifyCode = useMutation(procedures.verifyMembershipEmailCode.mutationOptions());
  const addUserMembership = useMutation(procedures.addUserMembership.mutationOptions());
  const [boxes, setBoxes] = useState(emptyBoxes);
  const typed = useRef<string>(undefined);
  const [isVerified, setVerified] = useState(false);
  const instruction = t('enterthecodesenttoemail').replace('@EMAIL_ADDRESS', () => email);

  /** The answer to a right code may have got lost, and the code counts only once. */
  async function isConfirmed() {
    const query = { limit: 100, user_id: userId, membership_id: membershipId };
    const held = await fetchMemberships(query).catch(() => []);
    return held.some(record => record.id === id && !!record.approved_on);
  }

  const verification = useSubmit(async function verify(auth_code: string): Promise<void> {
    try {
      await verifyCode.mutateAsync({ userMembershipId: id, body: { auth_code, email } });
      void cache.invalidateQueries(procedures.userMembership.pathFilter());
    } catch (error) {
      if (!(await isConfirmed())) {
        if (isWrongEmailCode(error)) {
          // Typing over a refused code sends mixtures of both. Only the last one counts.
          if (typed.current && typed.current !== auth_code) return verify(typed.current);
          showErrorToast(t('thecodeyouenteredwasincorrect'), t('codeincorrect'));
        } else {
          showErrorToast(t('therewasanerrorverifying'));
        }
        return;
      }
    }
    setVerified(true);
    showSuccess(t('successfullyaddedthemembership'));
    await pause(READING_MS);
    if (navigation.isFocused()) router.dismissTo('/membership');
  });

  const resending = useSubmit(async () => {
    const body = {
      membership_id: membershipId ?? '',
      membership_name: membershipName,
      user_id: userId,
      email,
      full_name: fullName,
      resend: true,
    } as const;
    try {
      await addUserMembership.mutateAsync({ body });
    } catch {
      showErrorToast(t('erroroccouredpleasetrylater'));
      return;
    }
    showSuccess(email ? instruction : t('success'));
  });

  function showSuccess(message: string) {
    showToast({
      type: 'success',
      position: 'top',
      visibilityTime: 3_000,
      title: t('success'),
      message,
    });
  }

  function submitCode(code: string | undefined) {
    if (isVerified) return;
    if (!code) {
      showErrorToast(t('pleaseenter4digitcode'), t('invalidcode'));
    } else if (!email) {
      showErrorToast(t('therewasanerrorverifying'));
    } else {
      Keyboard.dismiss();
      void verification.submit(code);
    }
  }

  function handleChange(changed: CodeBoxes) {
    setBoxes(changed);
    const code = readCode(changed);
    typed.current = code;
    if (code) submitCode(code);
  }

  function handleResend() {
    if (membershipId && !isVerified) void resending.submit();
  }

  /** Under this screen lies the one where the address was typed, or else the rider's memberships. */
  function handleChangeAddress() {
    if (!membershipId) return handleBack();
    router.dismissTo({ pathname: '/membership/add/[id]', params: { id: membershipId } });
  }

  return (
    <KeyboardAvoidingView behavior="padding" style={styles.page}>
      <PageContainer>
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
          <Column gap={12}>
            <Text look="title" accessibilityRole="header" textAlign="center">
              {t('enteremailcode')}
            </Text>
            <Text
              look="body"
              lineHeight={getResponsiveFontSize('regular') * 1.5}
              textAlign="center"
            >
              {instruction}
            </Text>
          </Column>
          <CodeInput boxes={boxes} onChange={handleChange} />
          <SubmitButton
            isBusy={verification.isSubmitting || isVerified}
            onPress={() => submitCode(readCode(boxes))}
          >
            {t('confirm')}
          </SubmitButton>
          <Column alignItems="center" gap={24}>
            {resending.isSubmitting ? (
              <Spinner color={brand.teal} />
            ) : (
              <LinkText {...linkLook} accessibilityRole="button" onPress={handleResend}>
                {t('resendcode')}
              </LinkText>
            )}
            <LinkText {...linkLook} onPress={handleChangeAddress}>
              {t('enteradifferentemailaddress')}
            </LinkText>
          </Column>
        </ScrollView>
        <SoftEdge />
        <UniversalBackButton />
      </PageContainer>
    </KeyboardAvoidingView>
  );
}

const linkSize = getResponsiveFontSize('medium');
const linkLook = {
  color: brand.teal,
  fontSize: linkSize,
  lineHeight: linkSize * 1.3,
  textAlign: 'center',
} as const;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  content: {
    flexGrow: 1,
    alignSelf: 'center',
    gap: 32,
    width: '100%',
    maxWidth: 480,
    paddingTop: 128,
    paddingBottom: 32,
    paddingHorizontal: 24,
  },
});
