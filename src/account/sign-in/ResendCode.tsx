import { useMutation } from '@tanstack/react-query';
import { useEffect, useState } from 'react';

import { useAppTranslation } from '@/localisation';
import { useProcedures } from '@/services/procedures';
import { LinkText } from '@/shell/components/LinkText';
import { Column, Text } from '@/theme';
import { brand } from '@/theme/brand';
import { getResponsiveFontSize } from '@/theme/textScaling';

import { describeSignInDevice } from './describeSignInDevice';

const RESEND_AFTER_SECONDS = 54;

export function ResendCode({ phone, countryCode }: { phone: string; countryCode: string }) {
  const { tc } = useAppTranslation();
  const { secondsLeft, restart } = useCountdown(RESEND_AFTER_SECONDS);
  const isWaiting = secondsLeft > 0;
  const procedures = useProcedures();
  const login = useMutation(procedures.login.mutationOptions());

  async function handleResend() {
    restart();
    const device = await describeSignInDevice();
    await login.mutateAsync({ phone, countryCode, ...device, whiteLabelId: 0 });
  }

  return (
    <Column alignItems="center" gap={12}>
      {isWaiting && (
        <Text look="body" color="$color11">
          {tc('auth.signIn.smsCodeReSendIn')}{' '}
          <Text look="body" color={brand.darkRed}>
            00:{String(secondsLeft).padStart(2, '0')}
          </Text>
        </Text>
      )}
      <LinkText
        accessibilityRole="button"
        aria-disabled={isWaiting}
        fontSize={getResponsiveFontSize('regular')}
        opacity={isWaiting ? 0.5 : 1}
        // A failure needs no message: riders who get no code tap again after the countdown.
        onPress={isWaiting ? undefined : () => void handleResend().catch(() => {})}
      >
        {tc('auth.signIn.smsCodeReSend')}
      </LinkText>
    </Column>
  );
}

/** Counts by the clock, not by ticks: timers stop while the rider reads the SMS in another app. */
function useCountdown(seconds: number) {
  const [startedAt, setStartedAt] = useState(Date.now);
  const [now, setNow] = useState(startedAt);
  const secondsLeft = Math.max(0, seconds - Math.round((now - startedAt) / 1_000));
  const isFinished = secondsLeft === 0;

  useEffect(() => {
    if (isFinished) return;
    const timer = setInterval(() => setNow(Date.now()), 1_000);
    return () => clearInterval(timer);
  }, [isFinished]);

  function restart() {
    setStartedAt(Date.now());
    setNow(Date.now());
  }

  return { secondsLeft, restart };
}
