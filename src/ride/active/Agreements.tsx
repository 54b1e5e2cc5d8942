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

/** What a ride's screen leaves free beside its cards. */
export const SIDES = 16;

type AgreementsProps = {
  rental: Rental;
  /** Shows the card whatever the system says of cards. */
  alwaysShowsCard?: boolean;
  /** Opens what the network's membership is good for. */
  onLearnMore: () => void;
  onVoucherExpand?: () => void;
};

/** What rider and operator have agreed on: price, membership, return time, voucher and card. */
export function Agreements({
  rental,
  alwaysShowsCard = false,
  onLearnMore,
  onVoucherExpand,
}: AgreementsProps) {
  const { t } = useAppTranslation();
  const { system: systemOfRental, billing, end_by } = rental;
  const system_id = systemOfRental?.id;
  const procedures = useProcedures();
  const ofSystem = [{ system_id: system_id ?? '' }, { enabled: Boolean(system_id) }] as const;
  const { data: system } = useQuery(procedures.getSystem.queryOptions(...ofSystem));
  const { data: systemRates } = useQuery(procedures.getSystemRates.queryOptions(...ofSystem));
  const rates = ratesToShow(rental, system, systemRates);

  return (
    <>
      <Text look="cardHeading" accessibilityRole="header" marginBottom={12}>
        {t('rental.rentalAgreements')}
      </Text>
      {rates.length > 0 && (
        // The lines around several prices are as wide as the window.
        <Column marginBottom={16} marginHorizontal={-SIDES}>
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
      {(alwaysShowsCard || !system || needsCard(system)) && <PaymentCard rental={rental} />}
    </>
  );
}

/** The card that pays. */
function PaymentCard({ rental: { payment_method_id } }: { rental: Rental }) {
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
