import { translate, translateComponent } from '@/localisation';
import { needsCard } from '@/offer/needsCard';
import { Analytics, failureDetails, failureText } from '@/services/analytics';
import { findDone } from '@/services/findDone';
import { noAnswerIn } from '@/services/inTime';
import type { PermissionResult } from '@/services/permissions';
import { settings } from '@/services/settings';

import { mustChooseRate, opensByPhone } from '../choices/unitRules';
import type { Surroundings, Trip } from './trip';
import { validatePayment } from './validatePayment';

/** Where the road ends before the rental starts, and what the rider is shown there. */
export type Stop =
  | { show: 'error'; title?: string; message: string; position?: 'bottom' }
  | { show: 'rates' }
  | { show: 'location help'; permission: PermissionResult }
  | { show: 'bluetooth help' }
  | { show: 'card trouble'; reason: string }
  | { show: 'card sheet' }
  | { show: 'tutorial' }
  | { show: 'terms' }
  /** The rider does not want to go on. */
  | { show: 'nothing' };

/** Nothing, or what was found out: go on. */
export type Check = (
  trip: Trip,
  surroundings: Surroundings,
) => Stop | Partial<Trip> | undefined | Promise<Stop | Partial<Trip> | undefined>;

/** From the press on "Rent" to the start of the rental. */
export const startRoad: readonly Check[] = [
  rateIsChosen,
  locationIsAllowed,
  lockCanBeReached,
  choicesAreLoaded,
  cardCanPay,
  tutorialIsSeen,
  termsAreAgreed,
  // Once more: the operator may have replaced it meanwhile.
  rateIsChosen,
  positionIsFound,
  // The last ones: nobody pays for the sake of a rental that then cannot start.
  purchaseIsNeeded,
  membershipIsBought,
];

/**
 * Goes from check to check until one stops the rider, or the rider calls the start off; `after` is
 * where the rider was stopped.
 */
export async function walk(trip: Trip, surroundings: Surroundings, after?: Check) {
  const checks = after ? startRoad.slice(startRoad.indexOf(after) + 1) : startRoad;
  let found = trip;
  for (const check of checks) {
    const answer = await check(found, surroundings);
    const isStop = answer && 'show' in answer;
    if (!isStop) found = { ...found, ...answer };
    if (!surroundings.isWanted()) return { trip: found, stop: { show: 'nothing' } as const };
    if (isStop) return { trip: found, stop: answer };
  }
  return { trip: found };
}

function rateIsChosen(trip: Trip): Stop | undefined {
  return mustChooseRate(trip) && !trip.rateId ? { show: 'rates' } : undefined;
}

async function locationIsAllowed(trip: Trip, { allowLocation, startTracking }: Surroundings) {
  if (trip.system.use_user_device_gps !== true) return undefined;

  const { success, result } = await allowLocation();
  if (!success) return blockForLocation(trip, result);
  await startTracking();
}

async function lockCanBeReached({ unit, rider }: Trip, { allowBluetooth }: Surroundings) {
  const isAllowed = await allowBluetooth();
  if (isAllowed || !opensByPhone(unit)) return undefined;

  void Analytics.track('Rental Blocked - No Bluetooth Permission', {
    hardware_id: unit.id,
    user_id: rider.metadata.id,
    hardware_type: unit.hardware_product?.name,
  });
  return { show: 'bluetooth help' } as const;
}

function choicesAreLoaded(_trip: Trip, { loadChoices }: Surroundings) {
  return loadChoices();
}

async function cardCanPay(trip: Trip, { fetchCards }: Surroundings) {
  const { system, unit, rider } = trip;
  if (!needsCard(system)) return undefined;

  const cards = await fetchCards();
  const card = trip.card ?? trip.usualCard(cards);
  const { firstName, lastName, id: user_id, stripeCustomerId } = rider.metadata;
  void Analytics.track('Payment Method Selected', {
    user_id,
    user_phone: rider.phone,
    user_name: [firstName, lastName].join(' '),
    customer_id: stripeCustomerId,
    payment_method: card,
    hardware_id: unit.id,
    system_gid: unit.system_gid,
    // The query's result, and in it the server's answer.
    resultData: { data: { data: cards } },
  });

  const { reason, paymentMethod } = validatePayment(cards, card?.id, new Date());
  if (!reason) return card?.label ? { card } : ({ show: 'card sheet' } as const);

  void Analytics.track('Payment Validation Failed', {
    user_id,
    reason,
    payment_method_id: card?.id,
    payment_method_type: paymentMethod?.card?.funding,
    hardware_id: unit.id,
  });
  return { show: 'card trouble', reason } as const;
}

/** The rider goes on from here by agreeing on the page that is shown. */
export function tutorialIsSeen({ system, tutorial, hasSeenTutorial }: Trip): Stop | undefined {
  const mustSee = system.always_show_rental_tutorial || !hasSeenTutorial;
  return tutorial.length && mustSee ? { show: 'tutorial' } : undefined;
}

/** Likewise. A system without terms has nothing to agree to. */
export async function termsAreAgreed(
  { hasAgreedToTerms }: Trip,
  { fetchTerms }: Surroundings,
): Promise<Stop | undefined> {
  if (hasAgreedToTerms) return undefined;
  return (await fetchTerms())?.trim() ? { show: 'terms' } : undefined;
}

const mustBuy = ({ membershipId, holdsNetwork }: Trip) =>
  membershipId === settings.VEXO_ID && !holdsNetwork;

async function purchaseIsNeeded(
  trip: Trip,
  { isUnitTaken, fetchHeldNetwork }: Surroundings,
): Promise<Stop | Partial<Trip> | undefined> {
  if (!mustBuy(trip)) return undefined;
  const [isTaken, held] = await Promise.all([isUnitTaken(), fetchHeldNetwork()]);
  // The unit's screen tells so.
  return isTaken ? { show: 'nothing' } : { holdsNetwork: !!held?.active };
}

async function membershipIsBought(
  trip: Trip,
  { buyMembership, fetchHeldNetwork }: Surroundings,
): Promise<Stop | Partial<Trip> | undefined> {
  if (!mustBuy(trip)) return undefined;
  try {
    const { id, error_type } = await buyMembership({
      user_id: trip.rider.metadata.id ?? '',
      membership_id: settings.VEXO_ID,
      membership_price_id: trip.network?.prices?.[0]?.id ?? '',
    });
    if (id || error_type === 'duplicate') return { holdsNetwork: true };
  } catch (error) {
    // It may have been paid all the same, and only the answer got lost.
    const isHeld = async () => !!(await fetchHeldNetwork())?.active;
    if (await findDone(error, isHeld)) return { holdsNetwork: true };
    if (noAnswerIn(error)) throw error;
    void Analytics.track('Rental Completion Error', {
      hardware_id: trip.unit.id,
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

async function positionIsFound(trip: Trip, { allowLocation, findPosition }: Surroundings) {
  const { system, unit, rider } = trip;
  if (system.use_user_device_gps !== true) return undefined;

  const { success, result } = await allowLocation();
  if (!success) return blockForLocation(trip, result, 'completeRental');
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
  { unit, rider }: Trip,
  permission: PermissionResult,
  stage?: 'completeRental',
): Stop {
  void Analytics.track('Rental Blocked - Location Permission', {
    hardware_id: unit.id,
    user_id: rider.metadata.id,
    hardware_type: unit.hardware_product?.name,
    permission_status: permission.status,
    stage,
  });
  return { show: 'location help', permission };
}
