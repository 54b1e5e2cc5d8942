import { router } from 'expo-router';
import { useState } from 'react';

import { PaymentSheet } from '@/account/payment/PaymentSheet';
import { getStartRentalConfigByHardware } from '@/catalogue/startRentalConfigs';
import { useAppTranslation } from '@/localisation';
import { GuestPassPromoScreen, needsCard } from '@/offer';
import { Analytics } from '@/services/analytics';
import { useAuth } from '@/services/auth';
import { getGalleryUrls, useStationGallery } from '@/services/procedures';
import { settings } from '@/services/settings';

import { getTosTittle } from '../gates/getTosTittle';
import { TutorialScreen } from '../gates/TutorialScreen';
import { WebViewScreen } from '../gates/WebViewScreen';
import { StartRentalSteps } from '../panel/StartRentalSteps';
import { RoadHelp } from '../road/RoadHelp';
import { useStartRoad } from '../road/useStartRoad';
import { RentalDetailsSheetLayout } from '../sheet/RentalDetailsSheetLayout';
import { UnavailableHardwareUI } from './UnavailableHardwareUI';
import { cardHold, countsIn } from './unitRules';
import { useCard } from './useCard';
import { useChoices, type LinkedChoices } from './useChoices';
import { useLockKeys } from './useLockKeys';
import type { UnitForRent } from './useUnit';
import { useStartFailure } from './useStartFailure';
import { useVoucher } from './useVoucher';

type UnitToRentProps = { found: UnitForRent; linked: LinkedChoices };

/** A unit's details and the rider's choices, and what stands between them and the rental. */
export function UnitToRent({ found, linked }: UnitToRentProps) {
  const { unit, system, rates, tutorial, network, memberships } = found;
  const { t, tc } = useAppTranslation();
  const { user: rider } = useAuth();
  const gallery = useStationGallery(rider.phone, rider.userToken, unit.station_gid);
  const choices = useChoices(found, linked);
  const { voucher, pickVoucher, applyCode } = useVoucher(system, linked.voucherId);
  const cards = useCard(rider, unit.id, linked);
  const keys = useLockKeys(unit);
  useStartFailure(linked.errorCode, cards.card?.label, cards.openSheet);
  const [isPromoOpen, setPromoOpen] = useState(false);
  const [isRateListOpen, setRateListOpen] = useState(false);

  const { membershipId, holdsNetwork } = choices;
  const road = useStartRoad(
    {
      rider,
      unit,
      system,
      rates,
      network,
      keys,
      ...choices,
      voucherId: voucher?.gid,
      card: cards.card,
      hasTutorial: tutorial.length > 0,
    },
    {
      openCards: cards.openSheet,
      openRates: () => setRateListOpen(true),
      onNetworkBought: choices.noteNetworkBought,
    },
  );

  const productName = unit.hardware_product?.name ?? '';
  const systemGid = unit.system_gid ?? '';
  const isRented = !!unit.active_rental_id;
  const wantsNetwork = membershipId ? membershipId === settings.VEXO_ID : isPromoOpen;
  const openMap = () => router.navigate({ pathname: '/map', params: { showBack: 'true' } });

  function handleButtonPress() {
    if (!isPromoOpen) {
      road.handleRent();
      return;
    }
    choices.pickMembership(settings.VEXO_ID);
    setPromoOpen(false);
  }

  function buttonTitle() {
    if (isRented) return tc('button.goBack');
    return tc(wantsNetwork && !holdsNetwork ? 'rental.start.rentandsuscribe' : 'rental.start.rent');
  }

  const agreement = { onAgree: road.handleAgree, isLoading: road.isBusy };
  return (
    <>
      {road.gate === 'tutorial' ? (
        <TutorialScreen
          hardwareGid={unit.id}
          systemGid={systemGid}
          onBack={road.closeGate}
          agreement={agreement}
        />
      ) : road.gate === 'terms' ? (
        <WebViewScreen
          systemOldId={system.id ?? ''}
          onBack={road.closeGate}
          agreement={{ ...agreement, productName: getTosTittle(productName) }}
        />
      ) : (
        <RentalDetailsSheetLayout
          number={unit.number ?? 0}
          type={productName}
          systemGid={systemGid}
          images={getGalleryUrls(gallery.data)}
          location={unit.system?.name}
          onLocationPress={openMap}
          headerText={t('rentaldetails')}
          buttonTitle={buttonTitle()}
          onButtonPress={handleButtonPress}
          isLoading={road.isBusy}
        >
          {isPromoOpen ? (
            <GuestPassPromoScreen onBack={() => setPromoOpen(false)} />
          ) : isRented ? (
            <UnavailableHardwareUI productName={productName} />
          ) : (
            <StartRentalSteps
              config={getStartRentalConfigByHardware(unit)}
              system={system}
              rates={rates}
              rateId={choices.rateId}
              onRateSelect={choices.pickRate}
              isRateListOpen={isRateListOpen}
              onRateListOpenChange={setRateListOpen}
              membershipId={membershipId}
              hasVexoMembership={holdsNetwork}
              systemHasVexoAsPerk={countsIn(systemGid, network)}
              onMembershipPress={choices.pickMembership}
              onVexoLearnMore={() => setPromoOpen(true)}
              onConfirmDate={choices.pickReturn}
              voucher={voucher}
              handleApplyVoucher={applyCode}
              handleExistingVoucher={pickVoucher}
              needsCard={needsCard(system)}
              paymentOption={{ ...cards.card, isLoading: cards.isLoading }}
              onPaymentMethodPress={cards.openSheet}
              rentalCreditCardHold={cardHold(membershipId, system, memberships, network)}
              onTutorialPress={() => {
                void Analytics.track('Tutorial Video Opened', { hardware_type: productName });
                router.navigate({
                  pathname: '/tutorial/[id]',
                  params: { id: unit.id, systemGid },
                });
              }}
              onServiceAreaPress={openMap}
              onTosPress={() =>
                router.navigate({
                  pathname: '/tos/[id]',
                  params: { id: unit.id, systemGid, systemOldId: system.id ?? '' },
                })
              }
            />
          )}
        </RentalDetailsSheetLayout>
      )}
      <PaymentSheet payment={cards.payment} onResult={cards.handleResult} />
      <RoadHelp help={road.help} onDismiss={road.dismissHelp} unit={unit} rider={rider} />
    </>
  );
}
