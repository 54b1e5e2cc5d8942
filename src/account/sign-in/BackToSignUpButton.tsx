import { useFocusEffect } from 'expo-router';
import { useCallback } from 'react';
import type { ViewStyle } from 'react-native';

import { replaceRoute } from '@/services/auth';
import { RoundBackButton } from '@/shell/back-button';
import { onHardwareBack } from '@/shell/platform/hardwareBack';

function backToSignUp() {
  replaceRoute('/sign-up');
  return true;
}

/** Leads back to the sign-up screen. Makes Android's back button do the same, instead of closing the app. */
export function BackToSignUpButton({ style }: { style: ViewStyle }) {
  useFocusEffect(useCallback(() => onHardwareBack(backToSignUp), []));
  return <RoundBackButton onPress={backToSignUp} style={style} />;
}
