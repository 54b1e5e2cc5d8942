import { useState } from 'react';

import type { StartRentalConfig } from '@/catalogue/startRental.types';
import { useAppTranslation } from '@/localisation';
import { PaymentMethodStepComponent, PricingComponent, RentalDetailsGrid } from '@/offer';
import { Analytics } from '@/services/analytics';
import type { Rate, RentalSystem, UserCoupon } from '@/services/records';
import { settings } from '@/services/settings';
import type { PaymentOption } from '@/services/storage/storedKeys';
import { RentalStep } from '@/steps/cards/RentalStep';
import { Column } from '@/theme';

import { ExtendTripModal } from '../return-time/ExtendTripModal';
import { formatTimeFromSeconds, returnByLabel } from '../return-time/returnTime';
import { MembershipInfo } from './MembershipInfo';
import { RateSelector } from './RateSelector';
import { VoucherStep } from './VoucherStep';

const MOST_PRICES = 4;

// For systems that do not say: 12 PM to 9:13 PM UTC.
const USUAL_OPEN_TIME = 43_200;
const USUAL_CLOSE_TIME = 76_400;

type StartRentalStepsProps = {
  config: StartRentalConfig;
  system: RentalSystem;
  rates: readonly Rate[];
  rateId: string | undefined;
  onRateSelect: (rateGid: string) => void;
  isRateListOpen: boolean;
  onRateListOpenChange: (isOpen: boolean) => void;

  membershipId: string | undefined;
  hasVexoMembership: boolean;
  systemHasVexoAsPerk: boolean;
  /** Gets nothing when the rider drops the choice. */
  onMembershipPress: (membershipId: string | undefined) => void;
  onVexoLearnMore: () => void;
  /** `isLong`: the rider needs the network's membership for it. */
  onConfirmDate: (returnAt: Date, isLong: boolean) => void;

  voucher: UserCoupon | undefined;
  handleApplyVoucher: (code: string) => void;
  handleExistingVoucher: (voucher: UserCoupon | undefined) => void;

  needsCard: boolean;
  paymentOption: Partial<PaymentOption> & { isLoading: boolean };
  onPaymentMethodPress: () => void;
  /** Cents. */
  rentalCreditCardHold: number;

  onTutorialPress: () => void;
  onServiceAreaPress: () => void;
  onTosPress: () => void;
};

/** What a rider sees and chooses before renting. */
export function StartRentalSteps({
  config,
  system,
  rates,
  rateId,
  onRateSelect,
  isRateListOpen,
  onRateListOpenChange,
  membershipId,
  hasVexoMembership,
  systemHasVexoAsPerk,
  onMembershipPress,
  onVexoLearnMore,
  onConfirmDate,
  voucher,
  handleApplyVoucher,
  handleExistingVoucher,
  needsCard,
  paymentOption,
  onPaymentMethodPress,
  rentalCreditCardHold,
  ...links
}: StartRentalStepsProps) {
  const { t } = useAppTranslation();
  const [returnTitle, setReturnTitle] = useState<string>();
  const [isPickerShown, setPickerShown] = useState(false);
  const { operating_hours, open_time, close_time, maxOpenRentals } = system;
  const systemGid = system.gid ?? undefined;
  const steps = new Map(config.steps.map(step => [step.componentType, step]));
  const voucherStep = steps.get('voucher');
  const mustChooseRate = !system.use_dynamic_pricing && rates.length > 1;
  const togglePicker = () => setPickerShown(!isPickerShown);

  function handleMembershipPress(chosen: string | undefined) {
    const { VEXO_ID } = settings;
    if (membershipId === VEXO_ID) setReturnTitle(undefined);
    if (chosen === VEXO_ID) void Analytics.track('Rental - Membership - Vexo selected', {});
    if (!chosen && membershipId === VEXO_ID) {
      void Analytics.track('Rental - Membership - Vexo deselected', {});
    }
    onMembershipPress(chosen);
  }

  function handleReturnTimePress(returnAt: Date, isLong: boolean) {
    setPickerShown(false);
    setReturnTitle(returnByLabel(returnAt));
    onConfirmDate(returnAt, isLong);
  }

  return (
    <Column gap={16}>
      {mustChooseRate ? (
        <Column paddingHorizontal={16}>
          <RateSelector
            rates={rates}
            selectedRateId={rateId}
            onRateSelect={onRateSelect}
            isOpen={isRateListOpen}
            onOpenChange={onRateListOpenChange}
          />
        </Column>
      ) : (
        <PricingComponent rates={rates.slice(0, MOST_PRICES)} system_id={systemGid} />
      )}

      <Column paddingHorizontal={16}>
        {steps.has('membership') && (
          <MembershipInfo
            system_id={systemGid}
            membershipId={membershipId}
            hasVexo={hasVexoMembership}
            systemHasVexoAsPerk={systemHasVexoAsPerk}
            benefits="Free 2 Hours + Guest Pass"
            handleMembershipPress={handleMembershipPress}
            onLearnMore={onVexoLearnMore}
          />
        )}
        {operating_hours && systemHasVexoAsPerk && (
          <RentalStep
            type="calendar"
            title={returnTitle ?? 'Return today. Max rental: 4 hours'}
            linkText="Extend with vexo Membership"
            completed
            actionable
            onPress={togglePicker}
            onLearnMore={togglePicker}
          />
        )}
        {voucherStep && (
          <VoucherStep
            {...voucherStep.props}
            system_id={systemGid}
            voucher={voucher}
            handleApplyVoucher={handleApplyVoucher}
            handleExistingVoucher={handleExistingVoucher}
          />
        )}
        {needsCard && steps.has('payment') && (
          <PaymentMethodStepComponent
            paymentOption={paymentOption}
            onPress={onPaymentMethodPress}
          />
        )}
        <RentalDetailsGrid
          {...links}
          rentalCreditCardHold={rentalCreditCardHold}
          maxOpenRentals={maxOpenRentals}
          operatingHours={
            !operating_hours
              ? undefined
              : open_time && close_time
                ? `${formatTimeFromSeconds(open_time)} - ${formatTimeFromSeconds(close_time)}`
                : t('notavailable')
          }
        />
      </Column>
      <ExtendTripModal
        visible={isPickerShown}
        onClose={() => setPickerShown(false)}
        onConfirmDate={handleReturnTimePress}
        hasVexo={hasVexoMembership}
        openTime={open_time || USUAL_OPEN_TIME}
        closeTime={close_time || USUAL_CLOSE_TIME}
      />
    </Column>
  );
}
