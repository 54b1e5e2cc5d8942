import { memo } from 'react';
import { View } from 'react-native';

import { useAppTranslation } from '@/localisation';
import { getVoucherDescription } from '@/services/format';
import { disconnectLock } from '@/services/locks';
import { useSingleTap } from '@/shell/components/useSingleTap';
import { liveRegion } from '@/shell/platform/announce';

import { StepBody } from './bodies/StepBody';
import { StepConfirmButton } from './bodies/StepConfirmButton';
import { EndRentalStep } from './cards/EndRentalStep';
import { useScrollIntoView } from './frame/StepScroll';
import { useLocationCheck } from './location/useLocationCheck';
import { useLocationPermission } from './location/useLocationPermission';
import { useLockStep } from './locks/useLockStep';
import { canConfirmUnlock, cardTexts, isCardOpen, type Translate } from './stepCard';
import type { EndRentalStepFactoryProps } from './stepFactory.types';

/** One step of a list: its card, and the work it does by itself, such as opening a lock. */
export const EndRentalStepFactory = memo(function EndRentalStepFactory(
  props: EndRentalStepFactoryProps,
) {
  // The hooks need a component of their own: directly inside `memo`, effect events keep the first
  // render's values in React 19.2 (https://github.com/react/react/issues/34818).
  return <StepCard {...props} />;
});

function StepCard(props: EndRentalStepFactoryProps) {
  const { step, state, isCurrentStep, rental } = props;
  const { completed, disabled, error } = state;
  const { accessibilityButton, autoCompleted, detectCableLock, mustShowIcon, notchPosition } =
    step.props ?? {};

  const { t } = useAppTranslation();
  const location = useLocationPermission(rental.id);
  useLocationCheck({ ...props, askForExactPosition: location.askForExactPosition });
  const { bluetoothModal } = useLockStep(props);
  const scrollProps = useScrollIntoView(isCurrentStep && !completed);

  const isOpen = isCardOpen(props);
  const hasUnlockedButton = canConfirmUnlock(props);

  const handlePress = useSingleTap(() => {
    if (step.lock?.does === 'disconnect' && isCurrentStep) void disconnectLock();
    pressStep(props);
  });

  const confirmStepButton = accessibilityButton?.enabled && (
    <StepConfirmButton
      label={
        accessibilityButton.translationKey
          ? t(accessibilityButton.translationKey)
          : accessibilityButton.text
      }
      rental={rental}
      onPress={handlePress}
      marginTop={12}
    />
  );

  return (
    <>
      <View {...scrollProps} {...liveRegion}>
        <EndRentalStep
          type={step.componentType}
          {...cardTexts(props, t)}
          // The card of a lock that failed is closed, unless it has to show the "Unlocked" button.
          expanded={isOpen || hasUnlockedButton}
          completed={completed}
          disabled={disabled}
          preCompleted={step.preCompleted}
          isCurrentStep={isCurrentStep}
          stepError={error}
          photo={props.photo}
          onCameraClick={props.onCameraClick}
          autoCompleted={autoCompleted || detectCableLock}
          newCheckListConfig={props.newCheckListConfig}
          mustShowIcon={mustShowIcon}
          notchPosition={notchPosition}
          onPress={handlePress}
          accessibilityButton={confirmStepButton}
          {...(step.componentType === 'voucher' && voucherCardProps(props, t))}
        >
          {isOpen && (
            <StepBody
              {...props}
              askForPermission={location.askForPermission}
              onConfirm={handlePress}
            />
          )}
          {hasUnlockedButton && (
            <StepConfirmButton
              label={t('endRental.steps.unlockPadlock.unlocked')}
              rental={rental}
              onPress={handlePress}
            />
          )}
        </EndRentalStep>
      </View>
      {bluetoothModal}
      {location.permissionModal}
    </>
  );
}

/** A voucher step is done while the rental has a voucher, and the rider can change that at any time. */
function voucherCardProps({ voucher, rental }: EndRentalStepFactoryProps, t: Translate) {
  const coupon = voucher?.appliedVoucher ?? rental.billing?.coupon;
  return {
    ...(coupon?.code && { title: t('endRental.steps.voucher.applied', { code: coupon.code }) }),
    subtitle: getVoucherDescription(coupon ?? {}, rental.billing?.currency),
    completed: Boolean(coupon?.code),
    preCompleted: false,
    disabled: false,
    mustShowIcon: true,
  };
}

/** Handles a press on the card's icon or on one of its confirm buttons. */
function pressStep({
  step,
  state: { completed, error, expanded },
  photo,
  onCameraClick,
  onStepComplete,
  onStepExpand,
  onStepRetry,
}: EndRentalStepFactoryProps) {
  const { id, componentType, props } = step;
  if (props?.canNotRepeat && completed) return;

  switch (componentType) {
    case 'info':
    case 'custom':
      onStepComplete(id, !completed);
      break;
    case 'toggle':
      onStepComplete(id, !completed);
      onStepExpand(id, false);
      break;
    case 'checkbox':
      if (completed) onStepComplete(id, false);
      break;
    case 'location':
      if (error) onStepRetry(id);
      else if (props?.canRepeat && completed) onStepComplete(id, false);
      break;
    case 'photo':
      if (photo) onCameraClick?.();
      break;
    case 'voucher':
      onStepExpand(id, !expanded);
  }
}
