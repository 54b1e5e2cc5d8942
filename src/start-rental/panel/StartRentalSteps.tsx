import { getStartRentalConfigByHardware } from '@/catalogue/startRentalConfigs';
import { needsCard, PaymentMethodStepComponent, PricingComponent } from '@/offer';
import { Analytics } from '@/services/analytics';
import { settings } from '@/services/settings';
import { Column } from '@/theme';

import { hasPerkIn, mustChooseRate } from '../choices/unitRules';
import type { CardChoice } from '../choices/useCardChoice';
import type { RentalChoices } from '../choices/useRentalChoices';
import type { UnitForRent } from '../choices/useUnitForRent';
import type { VoucherChoice } from '../choices/useVoucherChoice';
import { MembershipInfo } from './MembershipInfo';
import { RateSelector } from './RateSelector';
import { ReturnTimeStep } from './ReturnTimeStep';
import { SystemRules } from './SystemRules';
import { VoucherStep } from './VoucherStep';

const MAX_PRICES = 4;

type StartRentalStepsProps = {
  unitForRent: UnitForRent;
  choices: RentalChoices;
  voucherChoice: VoucherChoice;
  cardChoice: CardChoice;
  isRateListOpen: boolean;
  onRateListOpenChange: (isOpen: boolean) => void;
  onVexoLearnMore: () => void;
};

/** The details of a unit and the choices that its rider can make before renting. */
export function StartRentalSteps({
  unitForRent,
  choices,
  voucherChoice,
  cardChoice,
  isRateListOpen,
  onRateListOpenChange,
  onVexoLearnMore,
}: StartRentalStepsProps) {
  const { unit, system, rates } = unitForRent;
  const systemGid = system.gid ?? undefined;
  const steps = new Map(
    getStartRentalConfigByHardware(unit).steps.map(step => [step.componentType, step]),
  );
  const voucherStep = steps.get('voucher');
  const hasVexoPerk = hasPerkIn(unit.system_gid, unitForRent.vexoOffer);
  const canChooseReturnTime = system.operating_hours && hasVexoPerk;

  function handleMembershipPress(membershipId: string | undefined) {
    trackVexoChoice(choices.membershipId, membershipId);
    choices.pickMembership(membershipId);
  }

  return (
    <Column gap={16}>
      {mustChooseRate(unitForRent) ? (
        <Column paddingHorizontal={16}>
          <RateSelector
            rates={rates}
            selectedRateId={choices.rateId}
            onRateSelect={choices.pickRate}
            isOpen={isRateListOpen}
            onOpenChange={onRateListOpenChange}
          />
        </Column>
      ) : (
        <PricingComponent rates={rates.slice(0, MAX_PRICES)} system_id={systemGid} />
      )}

      <Column paddingHorizontal={16}>
        {steps.has('membership') && (
          <MembershipInfo
            system_id={systemGid}
            membershipId={choices.membershipId}
            hasVexo={choices.hasVexo}
            vexoOffer={choices.canBuyVexo ? unitForRent.vexoOffer : undefined}
            systemHasVexoAsPerk={hasVexoPerk}
            benefits="Free 2 Hours + Guest Pass"
            handleMembershipPress={handleMembershipPress}
            onLearnMore={onVexoLearnMore}
          />
        )}
        {canChooseReturnTime && <ReturnTimeStep system={system} choices={choices} />}
        {voucherStep && (
          <VoucherStep {...voucherStep.props} system_id={systemGid} voucherChoice={voucherChoice} />
        )}
        {needsCard(system) && steps.has('payment') && (
          <PaymentMethodStepComponent
            paymentOption={{ ...cardChoice.card, isLoading: cardChoice.isLoading }}
            onPress={cardChoice.openCardSheet}
          />
        )}
        <SystemRules unitForRent={unitForRent} membershipId={choices.membershipId} />
      </Column>
    </Column>
  );
}

function trackVexoChoice(earlierId: string | undefined, chosenId: string | undefined) {
  const { VEXO_ID } = settings;
  if (chosenId === VEXO_ID) void Analytics.track('Rental - Membership - Vexo selected', {});
  if (!chosenId && earlierId === VEXO_ID) {
    void Analytics.track('Rental - Membership - Vexo deselected', {});
  }
}
