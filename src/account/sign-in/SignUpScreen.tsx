import { useMutation } from '@tanstack/react-query';
import { router, useFocusEffect, useIsFocused } from 'expo-router';
import { StatusBar } from 'expo-status-bar';
import { Suspense, useCallback, useRef, useState } from 'react';
import {
  Image,
  Keyboard,
  KeyboardAvoidingView,
  ScrollView,
  StatusBar as SystemBar,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';

import { useAppTranslation } from '@/localisation';
import { Analytics } from '@/services/analytics';
import { useProcedures } from '@/services/procedures';
import { storedKeys } from '@/services/storage/storedKeys';
import { withServerTimeout } from '@/services/withTimeout';
import { useBackButton } from '@/shell/back-button';
import { SubmitButton } from '@/shell/components/SubmitButton';
import { useSubmit } from '@/shell/components/useSubmit';
import { lazyComponent } from '@/shell/lazyComponent';
import { brand } from '@/theme/brand';

import { CaptchaGate, type CaptchaGateHandle } from './captcha/CaptchaGate';
import { describeSignInDevice } from './describeSignInDevice';
import { numberToSend, type PhoneEntry } from './phone/phoneEntry';
import { TermsAndPrivacy } from './TermsAndPrivacy';

// Loaded apart from the screen: it comes with the phone number formats of all countries.
const PhoneField = lazyComponent(() => import('./phone/PhoneField'));

const logo = require('@/assets/images/logo.png') as number;
const background = require('@/assets/images/sign-up-background.webp') as number;

/** The first screen of riders who are not signed in: asks for their phone number. */
export function SignUpScreen() {
  const { t, tc, ts } = useAppTranslation();
  const isFocused = useIsFocused();
  const { setShowBackButton } = useBackButton();
  const { height } = useWindowDimensions();
  const [entry, setEntry] = useState<PhoneEntry>();
  const captcha = useRef<CaptchaGateHandle>(null);
  const procedures = useProcedures();
  const login = useMutation(procedures.login.mutationOptions());

  useFocusEffect(useCallback(() => setShowBackButton(false), [setShowBackButton]));

  const { submit: handleLogin, isSubmitting } = useSubmit(async () => {
    if (!entry?.text) throw new Error(ts('auth.signUp.phoneValidationError'));
    const device = await describeSignInDevice();
    // Signing in must work even when the storage is full.
    void storedKeys.deviceId.write(device.deviceId).catch(() => {});

    Keyboard.dismiss();
    const captchaToken = await captcha.current?.requestToken();
    // The rider has closed the captcha, or it has expired or shown its error.
    if (captchaToken === undefined) return;
    if (!captchaToken) throw new Error(t('pleasetryagain'));

    trackLoginRequest(captchaToken);
    const number = numberToSend(entry);
    const { message } = await withServerTimeout(
      login.mutateAsync({ ...number, ...device, captchaToken }),
    );
    router.replace({
      pathname: message?.signUp ? '/sign-up-info' : '/verify-sms',
      params: {
        phone: message?.phone ?? number.phone,
        phoneWithCode: message?.phoneWithCode ?? number.countryCode + number.phone,
        countryCode: entry.country.callingCode,
      },
    });
    return 'navigated';
  });

  return (
    <View style={styles.page}>
      {isFocused && <StatusBar style="light" />}
      <View style={[styles.background, { height: height + (SystemBar.currentHeight ?? 0) }]}>
        <Image source={background} style={styles.picture} />
      </View>
      <KeyboardAvoidingView behavior="height" keyboardVerticalOffset={20} style={styles.page}>
        <ScrollView
          keyboardShouldPersistTaps="handled"
          // Keeps the white links above the background's sun, on which they could not be read.
          contentContainerStyle={[styles.content, { paddingBottom: height * 0.24 }]}
          showsVerticalScrollIndicator={false}
        >
          <Image accessibilityLabel="Velkaro" source={logo} style={styles.logo} />
          <Suspense fallback={<View style={styles.phoneField} />}>
            <PhoneField value={entry} onChange={setEntry} onSubmit={handleLogin} />
          </Suspense>
          <SubmitButton isBusy={isSubmitting} onPress={handleLogin}>
            {tc('button.continueSMS')}
          </SubmitButton>
          <TermsAndPrivacy />
        </ScrollView>
      </KeyboardAvoidingView>
      <CaptchaGate
        ref={captcha}
        screen="signin"
        errorMessage={ts('auth.signUp.phoneValidationError')}
      />
    </View>
  );
}

function trackLoginRequest(captchaToken: string) {
  const timestamp = new Date().toISOString();
  void Analytics.track('Captcha Login Mutation', { tokenLength: captchaToken.length, timestamp });
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  background: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    overflow: 'hidden',
    backgroundColor: brand.night,
  },
  // Aligned to the bottom: short screens cut the sky off, tall ones continue it in its colour.
  picture: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    height: 'auto',
    aspectRatio: 1080 / 2337,
  },
  content: {
    flexGrow: 1,
    justifyContent: 'center',
    alignSelf: 'center',
    gap: 16,
    width: '100%',
    maxWidth: 480,
    paddingTop: 48,
    paddingHorizontal: 24,
  },
  phoneField: { height: 52, borderRadius: 10, backgroundColor: 'white' },
  logo: { alignSelf: 'center', width: 220, height: 60, marginBottom: 24 },
});
