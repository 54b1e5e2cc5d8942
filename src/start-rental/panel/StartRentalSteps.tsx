import { getStartRentalConfigByHardware } from '@/catalogue/startRentalConfigs';
import { needsCard, PaymentMethodStepComponent, PricingComponent } from '@/offer';
import { Analytics } from '@/services/analytics';
import { settings } from '@/services/settings';
import { Column } from '@/theme';

import { countsIn, mustChooseRate } from '../choices/unitRules';
import type { CardChoice } from '../choices/useCard';
import type { Choices } from '../choices/useChoices';
import type { UnitForRent } from '../choices/useUnit';
import type { VoucherChoice } from '../choices/useVoucher';
import { MembershipInfo } from './MembershipInfo';
import { RateSelector } from './RateSelector';
import { ReturnTimeStep } from './ReturnTimeStep';
import { UnitDetails } from './UnitDetails';
import { VoucherStep } from './VoucherStep';

const MOST_PRICES = 4;

type StartRentalStepsProps = {
  found: UnitForRent;
  choices: Choices;
  voucher: VoucherChoice;
  card: CardChoice;
  isRateListOpen: boolean;
  onRateListOpenChange: (isOpen: boolean) => void;
  onVexoLearnMore: () => void;
};

/** What a rider sees and chooses before renting. */
export function StartRentalSteps({
  found,
  choices,
  voucher,
  card,
  isRateListOpen,
  onRateListOpenChange,
  onVexoLearnMore,
}: StartRentalStepsProps) {
  const { unit, system, rates } = found;
  const systemGid = system.gid ?? undefined;
  const steps = new Map(
    getStartRentalConfigByHardware(unit).steps.map(step => [step.componentType, step]),
  );
  const voucherStep = steps.get('voucher');
  const networkCounts = countsIn(unit.system_gid, found.network);

  function handleMembershipPress(chosen: string | undefined) {
    const { VEXO_ID } = settings;
    if (chosen === VEXO_ID) void Analytics.track('Rental - Membership - Vexo selected', {});
    if (!chosen && choices.membershipId === VEXO_ID) {
      void Analytics.track('Rental - Membership - Vexo deselected', {});
    }
    choices.pickMembership(chosen);
  }

  return (
    <Column gap={16}>
      {mustChooseRate(found) ? (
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
        <PricingComponent rates={rates.slice(0, MOST_PRICES)} system_id={systemGid} />
      )}

      <Column paddingHorizontal={16}>
        {steps.has('membership') && (
          <MembershipInfo
            system_id={systemGid}
            membershipId={choices.membershipId}
            hasVexo={choices.holdsNetwork}
            networkOffer={choices.isNetworkForSale ? found.network : undefined}
            systemHasVexoAsPerk={networkCounts}
            benefits="Free 2 Hours + Guest Pass"
            handleMembershipPress={handleMembershipPress}
            onLearnMore={onVexoLearnMore}
          />
        )}
        {system.operating_hours && networkCounts && (
          <ReturnTimeStep system={system} choices={choices} />
        )}
        {voucherStep && (
          <VoucherStep {...voucherStep.props} system_id={systemGid} choice={voucher} />
        )}
        {needsCard(system) && steps.has('payment') && (
          <PaymentMethodStepComponent
            paymentOption={{ ...card.card, isLoading: card.isLoading }}
            onPress={card.openSheet}
          />
        )}
        <UnitDetails found={found} membershipId={choices.membershipId} />
      </Column>
    </Column>
  );
}
