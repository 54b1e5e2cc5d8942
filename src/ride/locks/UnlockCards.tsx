import { router } from 'expo-router';

import { useAppTranslation } from '@/localisation';
import { CardContent } from '@/offer';
import { Analytics } from '@/services/analytics';
import type { Rental } from '@/services/records';
import { LinkText } from '@/shell/components/LinkText';
import { NotchedStepCard } from '@/steps';
import { StepContent, StepText } from '@/steps/cards/stepTexts';
import { LockIconButton } from '@/steps/kit/LockIconButton';

import type { LockKind } from './lockKind';
import type { LockAction } from './lockToasts';
import { useHardwareLockAction, useHardwareUnlockAction } from './useKeyAction';
import { useMacUnlock } from './useMacUnlock';
import { useServerUnlock } from './useServerUnlock';

type UnlockCardsProps = {
  rental: Rental;
  lock: LockKind;
  onWatchTutorial: () => void;
};

/** The cards that open the lock again during a ride, and close it if the phone can do that. */
export function UnlockCards({ rental, lock, onWatchTutorial }: UnlockCardsProps) {
  switch (lock.type) {
    case 'macAddress':
      return <MacUnlockCard rental={rental} lock={lock} />;
    case 'stepScreen':
      return <StepScreenCard rental={rental} lock={lock} />;
    case 'serverKeys':
      return <KeyedLockCards rental={rental} lock={lock} />;
    case 'server':
      return <ServerUnlockCard rental={rental} onWatchTutorial={onWatchTutorial} />;
  }
}

type LockProps<Type> = { rental: Rental; lock: Extract<LockKind, { type: Type }> };

function MacUnlockCard({ rental, lock }: LockProps<'macAddress'>) {
  const { unlock, isBusy } = useMacUnlock(rental, lock);
  return <LockCard isBusy={isBusy} onPress={unlock} />;
}

function StepScreenCard({ rental, lock }: LockProps<'stepScreen'>) {
  function openStepScreen() {
    void Analytics.track('Unlock Hardware Tapped', { rental_id: rental.id, handler: 'bluetooth' });
    const params = { id: rental.hardware?.id ?? '', rental_id: rental.id };
    router.replace({ pathname: lock.path, params });
  }
  return <LockCard onPress={openStepScreen} />;
}

function KeyedLockCards({ rental, lock }: LockProps<'serverKeys'>) {
  const unlocking = useHardwareUnlockAction(rental, lock);
  const locking = useHardwareLockAction(rental, lock);
  return (
    <>
      <LockCard isBusy={unlocking.isBusy} onPress={unlocking.startProcess} />
      <LockCard action="lock" isBusy={locking.isBusy} onPress={locking.startProcess} />
    </>
  );
}

function ServerUnlockCard({ rental, onWatchTutorial }: Omit<UnlockCardsProps, 'lock'>) {
  const { unlock, isBusy } = useServerUnlock(rental);
  return (
    <LockCard isBusy={isBusy} onPress={unlock}>
      <LinkText accessibilityRole="button" onPress={onWatchTutorial}>
        Watch tutorial here
      </LinkText>
    </LockCard>
  );
}

type LockCardProps = {
  action?: LockAction;
  isBusy?: boolean;
  onPress: () => void;
  children?: React.ReactNode;
};

function LockCard({ action = 'unlock', isBusy = false, onPress, children }: LockCardProps) {
  const { t } = useAppTranslation();
  const title = t(`rental.${action}`);

  return (
    <NotchedStepCard notchPosition={{ vertical: 'top', horizontal: 'right', offset: 30 }}>
      <CardContent>
        <StepContent gap={4}>
          <StepText>{title}</StepText>
          {children}
        </StepContent>
        <LockIconButton
          accessibilityLabel={title}
          showLock={action === 'lock'}
          loading={isBusy}
          onPress={onPress}
        />
      </CardContent>
    </NotchedStepCard>
  );
}
