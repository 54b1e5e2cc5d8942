import { useMutation } from '@tanstack/react-query';
import { router } from 'expo-router';
import { useRef, useState } from 'react';
import { Keyboard, KeyboardAvoidingView, ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useAppTranslation } from '@/localisation';
import { Analytics, failureDetails } from '@/services/analytics';
import { useProcedures } from '@/services/procedures';
import { getResponsiveFontSize } from '@/services/textScaling';
import { Column, Icon, Input, Text } from '@/theme';

import { BackToPhone } from './BackToPhone';
import { CaptchaGate, type CaptchaGateHandle } from './captcha/CaptchaGate';
import { ContinueButton } from './ContinueButton';
import { inTime } from '@/services/inTime';
import { problemIn, type RiderDetails } from './riderDetails';
import { signInDevice } from './signInDevice';
import { useSubmit } from './useSubmit';

const fields = [
  {
    name: 'firstName',
    label: 'auth.signUpInfo.firstName',
    placeholder: 'auth.signUpInfo.firstNamePlaceholder',
    input: { autoComplete: 'given-name' },
  },
  {
    name: 'lastName',
    label: 'auth.signUpInfo.lastName',
    placeholder: 'auth.signUpInfo.lastNamePlaceholder',
    input: { autoComplete: 'family-name' },
  },
  {
    name: 'email',
    label: 'auth.signUpInfo.emailAddress',
    placeholder: 'auth.signUpInfo.emailPlaceholder',
    input: { autoComplete: 'email', inputMode: 'email', autoCapitalize: 'none' },
  },
] as const;

type SignUpInfoScreenProps = { phone: string; phoneWithCode: string; countryCode: string };

/** Who the rider is, asked once when a number is new. */
export function SignUpInfoScreen({ phone, phoneWithCode, countryCode }: SignUpInfoScreenProps) {
  const { t, ts } = useAppTranslation();
  const { top } = useSafeAreaInsets();
  const [details, setDetails] = useState<RiderDetails>({ firstName: '', lastName: '', email: '' });
  const [checked, setChecked] = useState<{ [Field in keyof RiderDetails]?: boolean }>({});
  const captcha = useRef<CaptchaGateHandle>(null);
  const procedures = useProcedures();
  const setUserInfo = useMutation(procedures.setUserInfo.mutationOptions());

  function edit(field: keyof RiderDetails, text: string) {
    setDetails({ ...details, [field]: text });
    if (field === 'email') setChecked({ ...checked, email: true });
  }

  const { submit, isSubmitting } = useSubmit(async () => {
    Keyboard.dismiss();
    const captchaToken = await captcha.current?.pass();
    if (captchaToken === undefined) return;

    const tokenLength = captchaToken.length;
    const timestamp = new Date().toISOString();
    void Analytics.track('Captcha Signup Mutation', { tokenLength, timestamp });
    try {
      const { firstName, lastName, email } = details;
      const device = await signInDevice();
      const rider = { firstName, lastName, countryCode, phone, email };
      const proof = captchaToken ? { captchaToken } : {};
      await inTime(setUserInfo.mutateAsync({ ...rider, ...device, ...proof }));
    } catch (error) {
      void Analytics.track('Sign Up Info Error', failureDetails(error));
      throw error;
    }
    router.push({ pathname: '/verify-sms', params: { phone: phoneWithCode, countryCode } });
    return 'left';
  });

  function handleSubmit() {
    const wrong = fields.find(({ name }) => problemIn(name, details[name]));
    if (wrong) setChecked({ ...checked, [wrong.name]: true });
    else void submit();
  }

  return (
    <KeyboardAvoidingView behavior="padding" style={styles.page}>
      <BackToPhone style={{ top: Math.max(top, 10), left: 16 }} />
      <ScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.content, { paddingTop: Math.max(top, 10) + 56 }]}
      >
        <Column style={styles.picture} aria-hidden>
          <Icon name="person-outline" size={64} color="white" />
        </Column>
        {fields.map(({ name, label, placeholder, input }) => {
          const problem = checked[name] && problemIn(name, details[name]);
          return (
            <Column key={name} gap={6}>
              <Text fontWeight={500} fontSize={getResponsiveFontSize('label')}>
                {ts(label)}
              </Text>
              <Input
                {...input}
                accessibilityLabel={ts(label)}
                placeholder={ts(placeholder)}
                autoCorrect={false}
                minHeight="$4.5"
                style={styles.field}
                borderColor={problem ? '#D92D20' : '#C7CDD3'}
                value={details[name]}
                onChangeText={text => edit(name, text)}
              />
              {name === 'email' && problem && (
                <Text
                  role="alert"
                  color="#D92D20"
                  fontSize={getResponsiveFontSize('small')}
                  numberOfLines={2}
                >
                  {t(problem)}
                </Text>
              )}
            </Column>
          );
        })}
        <ContinueButton isBusy={isSubmitting} onPress={handleSubmit}>
          {ts('auth.signUpInfo.continue')}
        </ContinueButton>
      </ScrollView>
      <CaptchaGate ref={captcha} screen="signup-info" />
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  content: {
    flexGrow: 1,
    alignSelf: 'center',
    gap: 20,
    width: '100%',
    maxWidth: 480,
    paddingBottom: 32,
    paddingHorizontal: 24,
  },
  field: { outlineColor: '#00B7BE' },
  picture: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: 130,
    height: 130,
    borderRadius: 65,
    backgroundColor: '#C7CDD3',
  },
});
