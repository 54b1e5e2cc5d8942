import { translate, translateComponent } from '@/localisation';
import { Analytics, failureDetails } from '@/services/analytics';
import { recheckAfterFailure } from '@/services/recheckAfterFailure';
import { settings } from '@/services/settings';
import { findNoAnswerError } from '@/services/withTimeout';

import type { CheckAnswer, CheckServices, RentalDraft } from './rentalDraft.types';

const mustBuyVexo = ({ membershipId, hasVexo }: RentalDraft) =>
  membershipId === settings.VEXO_ID && !hasVexo;

/** Skips the purchase if somebody has taken the unit, or if the rider holds vexo by now. */
export async function recheckBeforePurchase(
  draft: RentalDraft,
  { isUnitTaken, fetchHeldVexo }: CheckServices,
): Promise<CheckAnswer> {
  if (!mustBuyVexo(draft)) return undefined;
  const [isTaken, heldVexo] = await Promise.all([isUnitTaken(), fetchHeldVexo()]);
  // `isUnitTaken` has refreshed the unit's screen, which now says itself that the unit is in use.
  return isTaken ? { show: 'nothing' } : { hasVexo: !!heldVexo?.active };
}

/** Buys the vexo membership if the rider has chosen it together with the rental. */
export async function buyVexo(
  draft: RentalDraft,
  { isStillWanted, buyMembership, fetchHeldVexo }: CheckServices,
): Promise<CheckAnswer> {
  if (!mustBuyVexo(draft)) return undefined;
  try {
    const purchase = {
      user_id: draft.rider.metadata.id ?? '',
      membership_id: settings.VEXO_ID,
      membership_price_id: draft.vexoOffer?.prices?.[0]?.id ?? '',
    };
    const { id, error_type } = await buyMembership(purchase, isStillWanted);
    if (id || error_type === 'duplicate') return { hasVexo: true };
  } catch (error) {
    // The payment may have succeeded and only its answer got lost, so look for the membership.
    const isHeld = async () => !!(await fetchHeldVexo())?.active;
    if (await recheckAfterFailure(error, isHeld)) return { hasVexo: true };
    if (findNoAnswerError(error)) throw error;
    trackPurchaseFailed(draft, error);
    return {
      show: 'error',
      title: translateComponent('rental.toast.error.membershipPaymentFailed'),
      message: translateComponent('rental.toast.error.membershipPaymentFailedDesc'),
      position: 'bottom',
    };
  }
  return { show: 'error', message: translate('themembershipcouldnotbeadded') };
}

function trackPurchaseFailed({ unit }: RentalDraft, error: unknown) {
  const hardware_id = unit.id;
  void Analytics.track('Rental Completion Error', { hardware_id, ...failureDetails(error) });
}
