import { translate, translateComponent } from '@/localisation';
import { needsCard } from '@/offer/needsCard';
import { Analytics, failureDetails, failureText } from '@/services/analytics';
import type { PermissionResult } from '@/services/permissions';
import { recheckAfterFailure } from '@/services/recheckAfterFailure';
import type { PaymentCard } from '@/services/records';
import { settings } from '@/services/settings';
import { findNoAnswerError } from '@/services/withTimeout';

import { mustChooseRate, opensOverBluetooth } from '../choices/unitRules';
import type { CheckServices, RentalDraft } from './rentalDraft.types';
import { validatePayment } from './validatePayment';

/** What keeps the rental from starting, as something to show the rider. */
export type Blocker =
  | { show: 'error'; title?: string; message: string; position?: 'bottom' }
  | { show: 'rates' }
  | { show: 'location help'; permission: PermissionResult }
  | { show: 'bluetooth help' }
  | { show: 'invalid card'; reason: string }
  | { show: 'card sheet' }
  | { show: 'tutorial' }
  | { show: 'terms' }
  /** The rider has cancelled, or sees the reason already. */
  | { show: 'nothing' };

/** Answers with a blocker, with what it adds to the draft, or with nothing. */
type RentCheck = (
  draft: RentalDraft,
  services: CheckServices,
) =>
  | Blocker
  | Partial<RentalDraft>
  | undefined
  | Promise<Blocker | Partial<RentalDraft> | undefined>;

/** What happens between the press on "Rent" and the start of the rental, in this order. */
const rentChecks: readonly RentCheck[] = [
  requireRate,
  requireLocationPermission,
  requireBluetooth,
  waitForChoices,
  requireValidCard,
  requireTutorial,
  requireTerms,
  // Again: the operator may have replaced the chosen rate while the rider read the terms.
  requireRate,
  addPosition,
  // Last: nobody buys a membership for a rental that another check would then block.
  checkBeforePurchase,
  buyVexo,
];

/**
 * Runs the checks until one blocks the rental or the rider cancels. With `after`, only those that
 * follow that check: the rider has just agreed to the page that it had shown.
 */
export async function runRentChecks(
  draft: RentalDraft,
  services: CheckServices,
  after?: RentCheck,
) {
  const checks = after ? rentChecks.slice(rentChecks.indexOf(after) + 1) : rentChecks;
  let checked = draft;
  for (const check of checks) {
    const answer = await check(checked, services);
    const isBlocker = answer && 'show' in answer;
    if (!isBlocker) checked = { ...checked, ...answer };
    if (!services.isStillWanted()) {
      return { draft: checked, blocker: { show: 'nothing' } as const };
    }
    if (isBlocker) return { draft: checked, blocker: answer };
  }
  return { draft: checked };
}

function requireRate(draft: RentalDraft): Blocker | undefined {
  return mustChooseRate(draft) && !draft.rateId ? { show: 'rates' } : undefined;
}

async function requireLocationPermission(
  draft: RentalDraft,
  { allowLocation, startTracking }: CheckServices,
) {
  if (draft.system.use_user_device_gps !== true) return undefined;

  const { success, result } = await allowLocation();
  if (!success) return blockForLocation(draft, result);
  await startTracking();
}

async function requireBluetooth({ unit, rider }: RentalDraft, { allowBluetooth }: CheckServices) {
  const isAllowed = await allowBluetooth();
  if (isAllowed || !opensOverBluetooth(unit)) return undefined;

  void Analytics.track('Rental Blocked - No Bluetooth Permission', {
    hardware_id: unit.id,
    user_id: rider.metadata.id,
    hardware_type: unit.hardware_product?.name,
  });
  return { show: 'bluetooth help' } as const;
}

function waitForChoices(_draft: RentalDraft, { loadChoices }: CheckServices) {
  return loadChoices();
}

async function requireValidCard(draft: RentalDraft, { fetchCards }: CheckServices) {
  if (!needsCard(draft.system)) return undefined;

  const cards = await fetchCards();
  const card = draft.card ?? draft.findDefaultCard(cards);
  trackCard({ ...draft, card }, cards);

  const { reason, paymentMethod } = validatePayment(cards, card?.id, new Date());
  if (reason) {
    trackInvalidCard({ ...draft, card }, paymentMethod, reason);
    return { show: 'invalid card', reason } as const;
  }
  return card?.label ? { card } : ({ show: 'card sheet' } as const);
}

function trackCard({ rider, unit, card }: RentalDraft, cards: readonly PaymentCard[]) {
  const { firstName, lastName, id, stripeCustomerId } = rider.metadata;
  void Analytics.track('Payment Method Selected', {
    user_id: id,
    user_phone: rider.phone,
    user_name: [firstName, lastName].join(' '),
    customer_id: stripeCustomerId,
    payment_method: card,
    hardware_id: unit.id,
    system_gid: unit.system_gid,
    // Nested like the query's result around the server's answer.
    resultData: { data: { data: cards } },
  });
}

function trackInvalidCard(
  { rider, unit, card }: RentalDraft,
  paymentMethod: PaymentCard | undefined,
  reason: string,
) {
  void Analytics.track('Payment Validation Failed', {
    user_id: rider.metadata.id,
    reason,
    payment_method_id: card?.id,
    payment_method_type: paymentMethod?.card?.funding,
    hardware_id: unit.id,
  });
}

export function requireTutorial({
  system,
  tutorial,
  hasSeenTutorial,
}: RentalDraft): Blocker | undefined {
  const mustSee = system.always_show_rental_tutorial || !hasSeenTutorial;
  return tutorial.length && mustSee ? { show: 'tutorial' } : undefined;
}

export async function requireTerms(
  { hasAgreedToTerms }: RentalDraft,
  { fetchTerms }: CheckServices,
): Promise<Blocker | undefined> {
  if (hasAgreedToTerms) return undefined;
  return (await fetchTerms())?.trim() ? { show: 'terms' } : undefined;
}

const mustBuyVexo = ({ membershipId, hasVexo }: RentalDraft) =>
  membershipId === settings.VEXO_ID && !hasVexo;

async function checkBeforePurchase(
  draft: RentalDraft,
  { isUnitTaken, fetchHeldVexo }: CheckServices,
): Promise<Blocker | Partial<RentalDraft> | undefined> {
  if (!mustBuyVexo(draft)) return undefined;
  const [isTaken, heldVexo] = await Promise.all([isUnitTaken(), fetchHeldVexo()]);
  // Asking has refreshed the unit's screen, which now says that the unit is in use.
  return isTaken ? { show: 'nothing' } : { hasVexo: !!heldVexo?.active };
}

async function buyVexo(
  draft: RentalDraft,
  { buyMembership, fetchHeldVexo }: CheckServices,
): Promise<Blocker | Partial<RentalDraft> | undefined> {
  if (!mustBuyVexo(draft)) return undefined;
  try {
    const { id, error_type } = await buyMembership({
      user_id: draft.rider.metadata.id ?? '',
      membership_id: settings.VEXO_ID,
      membership_price_id: draft.vexoOffer?.prices?.[0]?.id ?? '',
    });
    if (id || error_type === 'duplicate') return { hasVexo: true };
  } catch (error) {
    // The payment may have succeeded and only its answer got lost, so look for the membership.
    const isHeld = async () => !!(await fetchHeldVexo())?.active;
    if (await recheckAfterFailure(error, isHeld)) return { hasVexo: true };
    if (findNoAnswerError(error)) throw error;
    void Analytics.track('Rental Completion Error', {
      hardware_id: draft.unit.id,
      ...failureDetails(error),
    });
    return {
      show: 'error',
      title: translateComponent('rental.toast.error.membershipPaymentFailed'),
      message: translateComponent('rental.toast.error.membershipPaymentFailedDesc'),
      position: 'bottom',
    };
  }
  return { show: 'error', message: translate('themembershipcouldnotbeadded') };
}

async function addPosition(draft: RentalDraft, { allowLocation, findPosition }: CheckServices) {
  const { system, unit, rider } = draft;
  if (system.use_user_device_gps !== true) return undefined;

  const { success, result } = await allowLocation();
  if (!success) return blockForLocation(draft, result, 'completeRental');
  try {
    const { latitude, longitude } = await findPosition();
    return { position: { latitude, longitude } };
  } catch (error) {
    void Analytics.track('Rental Blocked - GPS Failure', {
      hardware_id: unit.id,
      user_id: rider.metadata.id,
      error_message: failureText(error),
    });
    return { show: 'error', message: translate('erroroccouredpleasetrylater') } as const;
  }
}

function blockForLocation(
  { unit, rider }: RentalDraft,
  permission: PermissionResult,
  stage?: 'completeRental',
): Blocker {
  void Analytics.track('Rental Blocked - Location Permission', {
    hardware_id: unit.id,
    user_id: rider.metadata.id,
    hardware_type: unit.hardware_product?.name,
    permission_status: permission.status,
    stage,
  });
  return { show: 'location help', permission };
}
