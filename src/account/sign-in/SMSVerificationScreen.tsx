import { useMutation } from '@tanstack/react-query';
import { KeyboardAvoidingView, ScrollView, StyleSheet } from 'react-native';

import { useAppTranslation } from '@/localisation';
import { replaceRoute, useAuth } from '@/services/auth';
import { useProcedures } from '@/services/procedures';
import { getUserInfo } from '@/services/rest';
import { withServerTimeout } from '@/services/withTimeout';
import { AdaptiveSafeAreaView } from '@/shell/components/AdaptiveSafeAreaView';
import { useSubmit } from '@/shell/components/useSubmit';
import { Column, Spinner, Text } from '@/theme';
import { brand } from '@/theme/brand';
import { getResponsiveFontSize } from '@/theme/textScaling';

import { BackToSignUpButton } from './BackToSignUpButton';
import { ResendCode } from './ResendCode';
import { SMSCodeInput } from './SMSCodeInput';
import { SmsIcon } from './SmsIcon';

type SMSVerificationScreenProps = {
  /** The number that the code was sent to. */
  phone: string;
  countryCode: string;
};

export function SMSVerificationScreen({ phone, countryCode }: SMSVerificationScreenProps) {
  const { t, tc, i18n } = useAppTranslation();
  const { login } = useAuth();
  const procedures = useProcedures();
  const smsVerify = useMutation(procedures.smsVerify.mutationOptions());

  async function exchangeCodeForToken(smsCode: string, language: string) {
    // The server accepts a code only once: if a later step failed, use the token from the first try.
    const isSecondTry = smsVerify.variables?.smsCode === smsCode;
    const earlierToken = isSecondTry && smsVerify.data?.message?.token;
    if (earlierToken) return earlierToken;
    const answer = await withServerTimeout(smsVerify.mutateAsync({ phone, smsCode, language }));
    return answer.message?.token;
  }

  const { submit: signIn, isSubmitting: isSigningIn } = useSubmit(async (smsCode: string) => {
    const { language } = i18n;
    const token = await exchangeCodeForToken(smsCode, language);
    if (!token) throw new Error(t('erroroccouredpleasetrylater'));
    const rider = await getUserInfo(phone, token, language);
    await login(phone, token, rider);
    replaceRoute('/(dashboard)');
    return 'navigated';
  });

  return (
    <AdaptiveSafeAreaView includeTop style={styles.page}>
      <KeyboardAvoidingView behavior="height" keyboardVerticalOffset={20} style={styles.page}>
        <BackToSignUpButton style={{ top: '2%', left: '2%' }} />
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
          <SmsIcon />
          <Text
            textAlign="center"
            maxWidth={280}
            numberOfLines={3}
            fontSize={getResponsiveFontSize('medium')}
          >
            {`${tc('auth.signIn.smsCodeSent')} **${phone.slice(-2)}`}
          </Text>
          <SMSCodeInput length={4} isReadOnly={isSigningIn} onCodeFilled={signIn} />
          <Column height={24}>{isSigningIn && <Spinner color={brand.indigo} />}</Column>
          <ResendCode phone={phone} countryCode={countryCode} />
        </ScrollView>
      </KeyboardAvoidingView>
    </AdaptiveSafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 24,
    padding: 20,
  },
});
