import { useFocusEffect } from 'expo-router';
import { useCallback } from 'react';
import type { ViewStyle } from 'react-native';

import { replaceRoute } from '@/services/auth';
import { RoundBackButton } from '@/shell/back-button';
import { onHardwareBack } from '@/shell/platform/hardwareBack';

function backToPhone() {
  replaceRoute('/sign-up');
  return true;
}

/** Lets a rider mend the number. The phone's own back button, left alone, would end the app. */
export function BackToPhone({ style }: { style: ViewStyle }) {
  useFocusEffect(useCallback(() => onHardwareBack(backToPhone), []));
  return <RoundBackButton onPress={backToPhone} style={style} />;
}
