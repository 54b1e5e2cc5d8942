import { useQuery } from '@tanstack/react-query';

import { useAppTranslation } from '@/localisation';
import { needsCard, PaymentMethodStepComponent, PricingComponent } from '@/offer';
import { formatReturnDateAndTime } from '@/services/format';
import { useProcedures } from '@/services/procedures';
import type { Rental } from '@/services/records';
import { RentalStep } from '@/steps';
import { Column, Text } from '@/theme';

import { MembershipInfoDisplay } from './MembershipInfoDisplay';
import { ratesToShow } from './ratesToShow';
import { VoucherCard } from './VoucherCard';

/** The space on either side of a ride's cards. */
export const SIDE_PADDING = 16;

type AgreementsProps = {
  rental: Rental;
  /** Shows the payment card even if the system needs none. */
  alwaysShowsPaymentCard?: boolean;
  /** Opens the page about the benefits of the vexo membership. */
  onLearnMore: () => void;
  onVoucherExpand?: () => void;
};

/** What rider and operator have agreed on: price, membership, return time, voucher and payment card. */
export function Agreements({
  rental,
  alwaysShowsPaymentCard = false,
  onLearnMore,
  onVoucherExpand,
}: AgreementsProps) {
  const { t } = useAppTranslation();
  const { billing, end_by } = rental;
  const system_id = rental.system?.id;
  const procedures = useProcedures();
  const input = { system_id: system_id ?? '' };
  const enabled = Boolean(system_id);
  const { data: system } = useQuery(procedures.getSystem.queryOptions(input, { enabled }));
  const { data: systemRates } = useQuery(
    procedures.getSystemRates.queryOptions(input, { enabled }),
  );
  const rates = ratesToShow(rental, system, systemRates);

  return (
    <>
      <Text look="cardHeading" accessibilityRole="header" marginBottom={12}>
        {t('rental.rentalAgreements')}
      </Text>
      {rates.length > 0 && (
        // Several prices have lines around them that reach to the edges of the window.
        <Column marginBottom={16} marginHorizontal={-SIDE_PADDING}>
          <PricingComponent rates={rates} system_id={system_id} />
        </Column>
      )}
      {billing?.perk?.membership_id && (
        <MembershipInfoDisplay
          membershipId={billing.perk.membership_id}
          onLearnMore={onLearnMore}
        />
      )}
      {end_by && <RentalStep type="calendar" completed title={formatReturnDateAndTime(end_by)} />}
      <VoucherCard rental={rental} onExpand={onVoucherExpand} />
      {(alwaysShowsPaymentCard || !system || needsCard(system)) && <ChargedCard rental={rental} />}
    </>
  );
}

function ChargedCard({ rental: { payment_method_id } }: { rental: Rental }) {
  const procedures = useProcedures();
  const { data, isLoading } = useQuery(
    procedures.getPaymentMethods.queryOptions(
      { paymentMethodId: payment_method_id ?? '' },
      { enabled: Boolean(payment_method_id) },
    ),
  );
  const { last4, brand: brandName } = data?.card ?? {};

  return (
    <PaymentMethodStepComponent
      paymentOption={{
        label: `   •••• ${last4 || 'Unknow'}`,
        brand: brandName || 'unknown',
        isLoading,
      }}
    />
  );
}
