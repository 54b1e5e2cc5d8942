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

  const { submit: checkCode, isSubmitting: isChecking } = useSubmit(async (smsCode: string) => {
    const { language } = i18n;
    // The server accepts a code only once: if a later step failed, use the token from the first try.
    const earlier = smsVerify.variables?.smsCode === smsCode ? smsVerify.data : undefined;
    const token =
      earlier?.message?.token ||
      (await withServerTimeout(smsVerify.mutateAsync({ phone, smsCode, language }))).message?.token;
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
          <SMSCodeInput length={4} isReadOnly={isChecking} onCodeFilled={checkCode} />
          <Column height={24}>{isChecking && <Spinner color={brand.indigo} />}</Column>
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
