import { useMutation, useQueryClient } from '@tanstack/react-query';
import { router, useNavigation } from 'expo-router';
import { useRef, useState } from 'react';
import { Keyboard, KeyboardAvoidingView, ScrollView, StyleSheet } from 'react-native';

import { useAppTranslation } from '@/localisation';
import { pause } from '@/services/pause';
import { isWrongEmailCode, useProcedures } from '@/services/procedures';
import {
  TopFade,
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

import { useFetchUserMemberships } from '../helpers/useFetchUserMemberships';
import { emptyBoxes, readCode, type CodeBoxes } from './codeBoxes';
import { EmailCodeInput } from './EmailCodeInput';
import type { VerifyEmailParams } from './verifyEmailRoute';

/** Leaves riders time to read the success toast before the screen closes. */
const READING_MS = 800;

/** Confirms a membership by the code that was sent to the rider's e-mail address. */
export function VerifyMembershipEmail(params: VerifyEmailParams) {
  const { id, email = '', membershipId, membershipName = '', userId = '', fullName = '' } = params;
  const { t } = useAppTranslation();
  const { handleBack } = useBackButton();
  useShownBackButton();
  const navigation = useNavigation();
  const procedures = useProcedures();
  const cache = useQueryClient();
  const fetchUserMemberships = useFetchUserMemberships();
  const verifyCode = useMutation(procedures.verifyMembershipEmailCode.mutationOptions());
  const addUserMembership = useMutation(procedures.addUserMembership.mutationOptions());
  const [boxes, setBoxes] = useState(emptyBoxes);
  const latestCode = useRef<string>(undefined);
  const [isVerified, setVerified] = useState(false);
  const instruction = t('enterthecodesenttoemail').replace('@EMAIL_ADDRESS', () => email);

  /** Whether the membership is confirmed already, as when the answer to a correct code got lost. */
  async function isConfirmed() {
    const query = { limit: 100, user_id: userId, membership_id: membershipId };
    const records = await fetchUserMemberships(query).catch(() => []);
    return records.some(record => record.id === id && !!record.approved_on);
  }

  /** Answers whether the membership is confirmed. If not, the rider has been shown why. */
  async function verify(auth_code: string): Promise<boolean> {
    try {
      await verifyCode.mutateAsync({ userMembershipId: id, body: { auth_code, email } });
      void cache.invalidateQueries(procedures.userMembership.pathFilter());
      return true;
    } catch (error) {
      if (await isConfirmed()) return true;
      if (!isWrongEmailCode(error)) {
        showErrorToast(t('therewasanerrorverifying'));
        return false;
      }
      // Typing over a refused code submits mixtures of both codes, so go on with the latest one.
      const latest = latestCode.current;
      if (latest && latest !== auth_code) return verify(latest);
      showErrorToast(t('thecodeyouenteredwasincorrect'), t('codeincorrect'));
      return false;
    }
  }

  const verification = useSubmit(async (code: string) => {
    if (!(await verify(code))) return;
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
    latestCode.current = code;
    if (code) submitCode(code);
  }

  function handleResend() {
    if (membershipId && !isVerified) void resending.submit();
  }

  /** Returns to the join screen, or opens it for riders who came from their list of memberships. */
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
          <EmailCodeInput boxes={boxes} onChange={handleChange} />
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
        <TopFade />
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
