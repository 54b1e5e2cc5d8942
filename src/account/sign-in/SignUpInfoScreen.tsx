import { useMutation } from '@tanstack/react-query';
import { router } from 'expo-router';
import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useAppTranslation } from '@/localisation';
import { Analytics, failureDetails } from '@/services/analytics';
import { useProcedures } from '@/services/procedures';
import { withServerTimeout } from '@/services/withTimeout';
import { SubmitButton } from '@/shell/components/SubmitButton';
import { useSubmit } from '@/shell/components/useSubmit';

import { DetailsForm, type DetailsFormHandle } from '../rider-details/DetailsForm';
import {
  findFirstInvalidDetail,
  type DetailName,
  type RiderDetails,
} from '../rider-details/riderDetails';
import { BackToSignUpButton } from './BackToSignUpButton';
import { CaptchaGate, type CaptchaGateHandle } from './captcha/CaptchaGate';
import { describeSignInDevice } from './describeSignInDevice';

type SignUpInfoScreenProps = { phone: string; phoneWithCode: string; countryCode: string };

/** Asks for the name and e-mail address of a rider whose phone number is new. */
export function SignUpInfoScreen({ phone, phoneWithCode, countryCode }: SignUpInfoScreenProps) {
  const { ts } = useAppTranslation();
  const { top } = useSafeAreaInsets();
  const [details, setDetails] = useState<RiderDetails>({ firstName: '', lastName: '', email: '' });
  const [validatedFields, setValidatedFields] = useState<DetailName[]>([]);
  const form = useRef<DetailsFormHandle>(null);
  const captcha = useRef<CaptchaGateHandle>(null);
  const procedures = useProcedures();
  const setUserInfo = useMutation(procedures.setUserInfo.mutationOptions());

  function showErrorOf(name: DetailName) {
    setValidatedFields(latest => (latest.includes(name) ? latest : [...latest, name]));
  }

  function edit(name: DetailName, text: string) {
    // Autofill may change several fields before the next render, so build on the latest state.
    setDetails(latest => ({ ...latest, [name]: text }));
    if (name === 'email') showErrorOf(name);
    // The rider's names are checked only on "Continue": typing hides their errors again.
    else if (text.trim()) setValidatedFields(latest => latest.filter(each => each !== name));
  }

  const { submit: signUp, isSubmitting } = useSubmit(async () => {
    Keyboard.dismiss();
    const captchaToken = await captcha.current?.requestToken();
    const isCaptchaUnsolved = captchaToken === undefined;
    if (isCaptchaUnsolved) return;

    trackSignUpRequest(captchaToken);
    const rider = { ...details, email: details.email.trimEnd(), countryCode, phone };
    const proof = captchaToken ? { captchaToken } : {};
    try {
      const device = await describeSignInDevice();
      await withServerTimeout(setUserInfo.mutateAsync({ ...rider, ...device, ...proof }));
    } catch (error) {
      void Analytics.track('Sign Up Info Error', failureDetails(error));
      throw error;
    }
    router.push({ pathname: '/verify-sms', params: { phone: phoneWithCode, countryCode } });
    return 'navigated';
  });

  function handleSubmit() {
    const invalidField = findFirstInvalidDetail(details);
    if (invalidField) {
      showErrorOf(invalidField);
      form.current?.focus(invalidField);
    } else {
      void signUp();
    }
  }

  return (
    <>
      <BackToSignUpButton style={{ top: Math.max(top, 10), left: 16 }} />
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
        validatedFields={validatedFields}
        fieldsWithErrorText={['email']}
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

function trackSignUpRequest(captchaToken: string) {
  const timestamp = new Date().toISOString();
  void Analytics.track('Captcha Signup Mutation', { tokenLength: captchaToken.length, timestamp });
}
