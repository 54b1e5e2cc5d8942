import { memo } from 'react';
import { View } from 'react-native';

import { useAppTranslation } from '@/localisation';
import { getVoucherDescription } from '@/services/format';
import { useSingleTap } from '@/shell/components/useSingleTap';
import { liveRegion } from '@/shell/platform/announce';

import { StepBody } from './bodies/StepBody';
import { StepConfirmButton } from './bodies/StepConfirmButton';
import { EndRentalStep } from './cards/EndRentalStep';
import { useRevealed } from './frame/StepScroll';
import { useLocationCheck } from './location/useLocationCheck';
import { useRentalPermission } from './location/useRentalPermission';
import { useLockStep } from './locks/useLockStep';
import { isOpen, locationSubtitle, mayTickOff, stepTitle } from './stepCard';
import type { EndRentalStepFactoryProps } from './stepFactory.types';

/**
 * One step of a list: its card, and the work that the step does by itself. It is drawn again only
 * when one of its own values has changed.
 */
export const EndRentalStepFactory = memo(function EndRentalStepFactory(
  props: EndRentalStepFactoryProps,
) {
  // The hooks need a component of their own: right inside `memo`, React 19.2 gives effect events
  // their first values for good, and the step would go on working with those.
  return <Step {...props} />;
});

function Step(props: EndRentalStepFactoryProps) {
  const { step, state, isCurrentStep, rental, voucher, photo, onCameraClick, onStepComplete } =
    props;
  const { id, componentType: type } = step;
  const { completed, disabled, error } = state;
  const { canNotRepeat, canRepeat, accessibilityButton } = step.props ?? {};

  const { t } = useAppTranslation();
  const { ensurePermission, askForExactPosition, permissionModal } = useRentalPermission(
    rental.id ?? '',
  );
  useLocationCheck({ ...props, askForExactPosition });
  const lock = useLockStep(props);

  const revealed = useRevealed(isCurrentStep && !completed);

  const coupon = voucher?.voucher ?? rental.billing?.coupon;
  const appliedVoucher = coupon?.code || '';
  const view = { ...props, appliedVoucher };

  const press = useSingleTap(() => {
    if (step.lock?.does === 'let go' && isCurrentStep) lock.letGo();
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
      <View {...revealed} {...liveRegion}>
        <EndRentalStep
          type={type}
          title={stepTitle(view, t)}
          subtitle={
            type === 'location'
              ? locationSubtitle(view, t)
              : type === 'voucher'
                ? getVoucherDescription(coupon ?? {}, rental.billing?.currency)
                : ''
          }
          expanded={isOpen(view) || (error && mayTickOff(view))}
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
          onPress={press}
          accessibilityButton={
            accessibilityButton?.enabled && (
              <StepConfirmButton
                label={
                  accessibilityButton.translationKey
                    ? t(accessibilityButton.translationKey)
                    : accessibilityButton.text
                }
                rental={rental}
                onPress={press}
                marginTop={12}
              />
            )
          }
        >
          {isOpen(view) && (
            <StepBody {...props} ensurePermission={ensurePermission} onConfirm={press} />
          )}
          {mayTickOff(view) && (
            <StepConfirmButton
              label={t('endRental.steps.unlockPadlock.unlocked')}
              rental={rental}
              onPress={press}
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
