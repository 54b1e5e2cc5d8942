import { memo } from 'react';
import { View } from 'react-native';

import { useAppTranslation } from '@/localisation';
import { getVoucherDescription } from '@/services/format';
import { useSingleTap } from '@/shell/components/useSingleTap';
import { liveRegion } from '@/shell/platform/announce';

import { StepBody } from './bodies/StepBody';
import { StepConfirmButton } from './bodies/StepConfirmButton';
import { EndRentalStep } from './cards/EndRentalStep';
import { useScrollIntoView } from './frame/StepScroll';
import { useLocationCheck } from './location/useLocationCheck';
import { useLocationPermission } from './location/useLocationPermission';
import { useLockStep } from './locks/useLockStep';
import { canConfirmByHand, isCardOpen, stepSubtitle, stepTitle } from './stepCard';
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
  const { step, state, isCurrentStep, rental, voucher, photo, onCameraClick } = props;
  const { completed, disabled, error } = state;
  const { accessibilityButton, autoCompleted, detectCableLock, mustShowIcon, notchPosition } =
    step.props ?? {};
  const isVoucher = step.componentType === 'voucher';

  const { t } = useAppTranslation();
  const location = useLocationPermission(rental.id ?? '');
  useLocationCheck({ ...props, askForExactPosition: location.askForExactPosition });
  const lock = useLockStep(props);
  const scrollProps = useScrollIntoView(isCurrentStep && !completed);

  const coupon = voucher?.voucher ?? rental.billing?.coupon;
  const appliedVoucher = coupon?.code || '';
  const view = { ...props, appliedVoucher };
  const isOpen = isCardOpen(view);
  const canConfirmUnlock = canConfirmByHand(view);

  const handlePress = useSingleTap(() => {
    if (step.lock?.does === 'disconnect' && isCurrentStep) lock.disconnect();
    pressStep(props);
  });

  const wideButton = accessibilityButton?.enabled && (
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
          title={stepTitle(view, t)}
          subtitle={
            isVoucher
              ? getVoucherDescription(coupon ?? {}, rental.billing?.currency)
              : stepSubtitle(view, t)
          }
          expanded={isOpen || (error && canConfirmUnlock)}
          completed={isVoucher ? appliedVoucher !== '' : completed}
          disabled={!isVoucher && disabled}
          preCompleted={step.preCompleted}
          isCurrentStep={isCurrentStep}
          stepError={error}
          photo={photo}
          onCameraClick={onCameraClick}
          autoCompleted={autoCompleted || detectCableLock}
          newCheckListConfig={props.newCheckListConfig}
          mustShowIcon={mustShowIcon}
          notchPosition={notchPosition}
          onPress={handlePress}
          accessibilityButton={wideButton}
        >
          {isOpen && (
            <StepBody
              {...props}
              ensurePermission={location.ensurePermission}
              onConfirm={handlePress}
            />
          )}
          {canConfirmUnlock && (
            <StepConfirmButton
              label={t('endRental.steps.unlockPadlock.unlocked')}
              rental={rental}
              onPress={handlePress}
              marginTop={error ? 0 : 12}
            />
          )}
        </EndRentalStep>
      </View>
      {lock.permissionModal}
      {location.permissionModal}
    </>
  );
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
