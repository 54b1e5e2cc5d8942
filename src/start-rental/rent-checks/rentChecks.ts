import { translate } from '@/localisation';
import { Analytics, failureText } from '@/services/analytics';
import type { PermissionResult } from '@/services/permissions';

import { mustChooseRate, opensOverBluetooth } from '../choices/unitRules';
import { buyVexo, recheckBeforePurchase } from './buyVexo';
import type { Blocker, CheckServices, RentalDraft, RentCheck } from './rentalDraft.types';
import { requireValidCard } from './requireValidCard';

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
  // Last, so that nobody buys a membership for a rental that another check blocks.
  recheckBeforePurchase,
  buyVexo,
];

/**
 * Runs the checks until one blocks the rental or the rider cancels. After `passedCheck`, whose page the
 * rider has just agreed to, only the later checks run.
 */
export async function runRentChecks(
  draft: RentalDraft,
  services: CheckServices,
  passedCheck?: RentCheck,
) {
  const checks = rentChecks.slice(passedCheck ? rentChecks.indexOf(passedCheck) + 1 : 0);
  let checkedDraft = draft;
  for (const check of checks) {
    const answer = await check(checkedDraft, services);
    const isBlocker = answer && 'show' in answer;
    if (!isBlocker) checkedDraft = { ...checkedDraft, ...answer };
    if (!services.isStillWanted()) {
      return { draft: checkedDraft, blocker: { show: 'nothing' } as const };
    }
    if (isBlocker) return { draft: checkedDraft, blocker: answer };
  }
  return { draft: checkedDraft };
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

async function requireBluetooth(draft: RentalDraft, { allowBluetooth }: CheckServices) {
  const isAllowed = await allowBluetooth();
  if (isAllowed || !opensOverBluetooth(draft.unit)) return undefined;

  trackNoBluetooth(draft);
  return { show: 'bluetooth help' } as const;
}

function trackNoBluetooth({ unit, rider }: RentalDraft) {
  void Analytics.track('Rental Blocked - No Bluetooth Permission', {
    hardware_id: unit.id,
    user_id: rider.metadata.id,
    hardware_type: unit.hardware_product?.name,
  });
}

function waitForChoices(_draft: RentalDraft, { loadChoices }: CheckServices) {
  return loadChoices();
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

async function addPosition(draft: RentalDraft, { allowLocation, findPosition }: CheckServices) {
  if (draft.system.use_user_device_gps !== true) return undefined;

  const { success, result } = await allowLocation();
  if (!success) return blockForLocation(draft, result, 'completeRental');
  try {
    const { latitude, longitude } = await findPosition();
    return { position: { latitude, longitude } };
  } catch (error) {
    trackNoPosition(draft, error);
    return { show: 'error', message: translate('erroroccouredpleasetrylater') } as const;
  }
}

function trackNoPosition({ unit, rider }: RentalDraft, error: unknown) {
  void Analytics.track('Rental Blocked - GPS Failure', {
    hardware_id: unit.id,
    user_id: rider.metadata.id,
    error_message: failureText(error),
  });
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
