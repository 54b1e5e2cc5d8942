import { useMutation } from '@tanstack/react-query';
import { router, useNavigation } from 'expo-router';
import { useRef, useState } from 'react';
import { Keyboard, KeyboardAvoidingView, ScrollView, StyleSheet } from 'react-native';

import { useAppTranslation } from '@/localisation';
import { pause } from '@/services/pause';
import { useProcedures } from '@/services/procedures';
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

import { emptyBoxes, readCode, type CodeBoxes } from './codeBoxes';
import { EmailCodeInput } from './EmailCodeInput';
import { useConfirmByCode } from './useConfirmByCode';
import type { VerifyEmailParams } from './verifyEmailRoute';

/** Leaves riders time to read the success toast before the screen closes. */
const READING_MS = 800;

/** Confirms a membership by the code that was sent to the rider's e-mail address. */
export function VerifyMembershipEmail(params: VerifyEmailParams) {
  const { email = '', membershipId } = params;
  const { t } = useAppTranslation();
  const { handleBack } = useBackButton();
  useShownBackButton();
  const navigation = useNavigation();
  const confirmByCode = useConfirmByCode(params);
  const [boxes, setBoxes] = useState(emptyBoxes);
  const latestCode = useRef<string>(undefined);
  const [isConfirmed, setConfirmed] = useState(false);
  const instruction = t('enterthecodesenttoemail').replace('@EMAIL_ADDRESS', () => email);

  function showSuccess(message: string) {
    showToast({
      type: 'success',
      position: 'top',
      visibilityTime: 3_000,
      title: t('success'),
      message,
    });
  }

  const { submit: confirmAndLeave, isSubmitting: isConfirming } = useSubmit(
    async (firstCode: string) => {
      let code = firstCode;
      let outcome = await confirmByCode(code);
      // A full field submits itself, even when the rider has replaced only one digit of a wrong code. So
      // try again with the digits that were typed meanwhile.
      while (outcome === 'wrong code' && latestCode.current && latestCode.current !== code) {
        code = latestCode.current;
        outcome = await confirmByCode(code);
      }
      if (outcome === 'wrong code') {
        return showErrorToast(t('thecodeyouenteredwasincorrect'), t('codeincorrect'));
      }
      if (outcome === 'failed') return showErrorToast(t('therewasanerrorverifying'));

      setConfirmed(true);
      showSuccess(t('successfullyaddedthemembership'));
      await pause(READING_MS);
      if (navigation.isFocused()) router.dismissTo('/membership');
    },
  );

  function submitCode(code: string | undefined) {
    if (isConfirmed) return;
    if (!code) return showErrorToast(t('pleaseenter4digitcode'), t('invalidcode'));
    if (!email) return showErrorToast(t('therewasanerrorverifying'));
    Keyboard.dismiss();
    void confirmAndLeave(code);
  }

  function handleBoxesChange(changed: CodeBoxes) {
    setBoxes(changed);
    const code = readCode(changed);
    latestCode.current = code;
    if (code) submitCode(code);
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
          <EmailCodeInput boxes={boxes} onChange={handleBoxesChange} />
          <SubmitButton
            isBusy={isConfirming || isConfirmed}
            onPress={() => submitCode(readCode(boxes))}
          >
            {t('confirm')}
          </SubmitButton>
          <Column alignItems="center" gap={24}>
            <ResendLink
              params={params}
              isDisabled={isConfirmed}
              onSent={() => showSuccess(email ? instruction : t('success'))}
            />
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

type ResendLinkProps = { params: VerifyEmailParams; isDisabled: boolean; onSent: () => void };

/** Requests the membership again, so that the server sends another code. */
function ResendLink({ params, isDisabled, onSent }: ResendLinkProps) {
  const { email = '', membershipId, membershipName = '', userId = '', fullName = '' } = params;
  const { t } = useAppTranslation();
  const procedures = useProcedures();
  const addUserMembership = useMutation(procedures.addUserMembership.mutationOptions());

  const { submit: resendCode, isSubmitting: isResending } = useSubmit(async () => {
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
    onSent();
  });

  function handleResend() {
    if (membershipId && !isDisabled) void resendCode();
  }

  if (isResending) return <Spinner color={brand.teal} />;
  return (
    <LinkText {...linkLook} accessibilityRole="button" onPress={handleResend}>
      {t('resendcode')}
    </LinkText>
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
