import { useMutation } from '@tanstack/react-query';
import { router } from 'expo-router';
import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useAppTranslation } from '@/localisation';
import { Analytics, failureDetails } from '@/services/analytics';
import { serverInTime } from '@/services/inTime';
import { useProcedures } from '@/services/procedures';
import { SubmitButton } from '@/shell/components/SubmitButton';
import { useSubmit } from '@/shell/components/useSubmit';

import { DetailsForm, type DetailsFormHandle } from '../rider-details/DetailsForm';
import { firstWrong, type DetailName, type RiderDetails } from '../rider-details/riderDetails';
import { BackToPhone } from './BackToPhone';
import { CaptchaGate, type CaptchaGateHandle } from './captcha/CaptchaGate';
import { signInDevice } from './signInDevice';

type SignUpInfoScreenProps = { phone: string; phoneWithCode: string; countryCode: string };

/** Who the rider is, asked once when a number is new. */
export function SignUpInfoScreen({ phone, phoneWithCode, countryCode }: SignUpInfoScreenProps) {
  const { ts } = useAppTranslation();
  const { top } = useSafeAreaInsets();
  const [details, setDetails] = useState<RiderDetails>({ firstName: '', lastName: '', email: '' });
  const [checked, setChecked] = useState<DetailName[]>([]);
  const form = useRef<DetailsFormHandle>(null);
  const captcha = useRef<CaptchaGateHandle>(null);
  const procedures = useProcedures();
  const setUserInfo = useMutation(procedures.setUserInfo.mutationOptions());

  function check(name: DetailName) {
    if (!checked.includes(name)) setChecked([...checked, name]);
  }

  function edit(name: DetailName, text: string) {
    // Phones may fill in all fields before they draw the first.
    setDetails(now => ({ ...now, [name]: text }));
    if (name === 'email') check(name);
    // Emptied again, a name is marked at the next "Continue" only.
    else if (text.trim()) setChecked(checked.filter(each => each !== name));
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
      const rider = { firstName, lastName, countryCode, phone, email: email.trimEnd() };
      const proof = captchaToken ? { captchaToken } : {};
      await serverInTime(setUserInfo.mutateAsync({ ...rider, ...device, ...proof }));
    } catch (error) {
      void Analytics.track('Sign Up Info Error', failureDetails(error));
      throw error;
    }
    router.push({ pathname: '/verify-sms', params: { phone: phoneWithCode, countryCode } });
    return 'left';
  });

  function handleSubmit() {
    const wrong = firstWrong(details);
    if (!wrong) return void submit();
    check(wrong);
    form.current?.focus(wrong);
  }

  return (
    <>
      <BackToPhone style={{ top: Math.max(top, 10), left: 16 }} />
      <DetailsForm
        ref={form}
        fields={{
          firstName: {
            label: ts('auth.signUpInfo.firstName'),
            placeholder: ts('auth.signUpInfo.firstNamePlaceholder'),
          },
          lastName: {
            label: ts('auth.signUpInfo.lastName'),
            placeholder: ts('auth.signUpInfo.lastNamePlaceholder'),
          },
          email: {
            label: ts('auth.signUpInfo.emailAddress'),
            placeholder: ts('auth.signUpInfo.emailPlaceholder'),
          },
        }}
        values={details}
        checked={checked}
        explained={['email']}
        onEdit={edit}
      >
        <SubmitButton isBusy={isSubmitting} onPress={handleSubmit}>
          {ts('auth.signUpInfo.continue')}
        </SubmitButton>
      </DetailsForm>
      <CaptchaGate ref={captcha} screen="signup-info" />
    </>
  );
}
