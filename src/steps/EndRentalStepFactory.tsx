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
import { canConfirmByHand, isCardOpen, locationSubtitle, stepTitle } from './stepCard';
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
  const { step, state, isCurrentStep, rental, voucher, photo, onCameraClick, onStepComplete } =
    props;
  const { id, componentType: type } = step;
  const { completed, disabled, error } = state;
  const { canNotRepeat, canRepeat, accessibilityButton } = step.props ?? {};

  const { t } = useAppTranslation();
  const { ensurePermission, askForExactPosition, permissionModal } = useLocationPermission(
    rental.id ?? '',
  );
  useLocationCheck({ ...props, askForExactPosition });
  const lock = useLockStep(props);

  const scrollProps = useScrollIntoView(isCurrentStep && !completed);

  const coupon = voucher?.voucher ?? rental.billing?.coupon;
  const appliedVoucher = coupon?.code || '';
  const view = { ...props, appliedVoucher };

  function subtitle() {
    if (type === 'location') return locationSubtitle(view, t);
    if (type === 'voucher') return getVoucherDescription(coupon ?? {}, rental.billing?.currency);
    return '';
  }

  const handlePress = useSingleTap(() => {
    if (step.lock?.does === 'disconnect' && isCurrentStep) lock.disconnect();
    if (canNotRepeat && completed) return;

    switch (type) {
      case 'info':
      case 'custom':
        onStepComplete(id, !completed);
        break;
      case 'toggle':
        onStepComplete(id, !completed);
        props.onStepExpand(id, false);
        break;
      case 'checkbox':
        if (completed) onStepComplete(id, false);
        break;
      case 'location':
        if (error) props.onStepRetry(id);
        else if (canRepeat && completed) onStepComplete(id, false);
        break;
      case 'photo':
        if (photo) onCameraClick?.();
        break;
      case 'voucher':
        props.onStepExpand(id, !state.expanded);
    }
  });

  return (
    <>
      <View {...scrollProps} {...liveRegion}>
        <EndRentalStep
          type={type}
          title={stepTitle(view, t)}
          subtitle={subtitle()}
          expanded={isCardOpen(view) || (error && canConfirmByHand(view))}
          completed={type === 'voucher' ? appliedVoucher !== '' : completed}
          disabled={type !== 'voucher' && disabled}
          preCompleted={step.preCompleted}
          isCurrentStep={isCurrentStep}
          stepError={error}
          photo={photo}
          onCameraClick={onCameraClick}
          autoCompleted={step.props?.autoCompleted || step.props?.detectCableLock}
          newCheckListConfig={props.newCheckListConfig}
          mustShowIcon={step.props?.mustShowIcon}
          notchPosition={step.props?.notchPosition}
          onPress={handlePress}
          accessibilityButton={
            accessibilityButton?.enabled && (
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
            )
          }
        >
          {isCardOpen(view) && (
            <StepBody {...props} ensurePermission={ensurePermission} onConfirm={handlePress} />
          )}
          {canConfirmByHand(view) && (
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
      {permissionModal}
    </>
  );
}
