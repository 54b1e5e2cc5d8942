import { focusManager } from '@tanstack/react-query';

import { i18n, translate } from '@/localisation';
import type { StartRentalParams } from '@/rental/routes';
import { Analytics, failureText } from '@/services/analytics';
import { isConflict, readStartError } from '@/services/procedures';
import type { Rental } from '@/services/records';
import { createTimeoutError, findNoAnswerError } from '@/services/withTimeout';

import { findPerkId } from './findPerkId';
import { isRiderStillWaiting } from './rentPress';
import { purchaseNotice, showStartResult } from './showStartResult';
import type { RentalInput, StartRun } from './startRun.types';

/** Asks the server to start the rental. After a failure, reports it and resolves to undefined. */
export async function requestRental(run: StartRun) {
  const { params, services, callbacks } = run;
  trackStarting(params);
  let rental: Rental;
  let wasSent = false;
  try {
    const perkId = await findPerkId(run);
    if (run.isStopped) return undefined;
    if (!isRiderStillWaiting(run.begunAt)) throw createTimeoutError();
    wasSent = true;
    rental = await services.createRental(toRentalInput(params, perkId));
  } catch (error) {
    if (isConflict('startRental', error)) reportAlreadyBeingStarted(run);
    else reportStartError(run, error, wasSent);
    return undefined;
  }
  void Analytics.trackRentalStarted(rental.id, params.hardware_id, params.hardware_product_name);
  callbacks.onRental(rental);
  if (run.isStopped) {
    // The start screen has closed before the answer, so only this toast tells the rider.
    showStartResult(params, { rental });
    // Android may have closed all screens with it. A home that was opened since then has a cache of its own,
    // which must load the new rental.
    focusManager.onFocus();
  }
  return rental;
}

function trackStarting(params: StartRentalParams) {
  void Analytics.trackRentalStarting(
    params.hardware_id,
    params.hardware_product_name,
    params,
    params.user_id,
    params.system_id ?? '',
    params.membership_id ?? '',
    params.coupon_id ?? 'unknown',
  );
}

const toRentalInput = (params: StartRentalParams, perk_id: string | undefined): RentalInput => ({
  language: i18n.language,
  body: {
    hardware_id: params.hardware_id,
    user_id: params.user_id ?? '',
    latitude: params.latitude,
    longitude: params.longitude,
    unlock_hardware: false,
    retry_pending_charges: true,
    coupon_id: params.coupon_id,
    payment_method_id: params.payment_method_id,
    end_by: params.end_by,
    perk_id,
    rate_id: params.rate_id,
  },
});

function reportAlreadyBeingStarted({ params, callbacks }: StartRun) {
  const { hardware_id, hardware_product_name: hardware } = params;
  void Analytics.trackRentalStartError(hardware_id, hardware, 'RENTAL_ALREADY_BEING_STARTED');
  const message = translate('alreadyBeingStarted', { hardware }) + purchaseNotice(params);
  callbacks.onFailure({ message });
}

function reportStartError({ params, callbacks }: StartRun, error: unknown, wasSent: boolean) {
  const { type, text } = readStartError(error);
  const hasNoAnswer = !!findNoAnswerError(error);
  void Analytics.trackRentalStartError(
    params.hardware_id,
    params.hardware_product_name,
    hasNoAnswer ? failureText(error) : text,
  );
  callbacks.onFailure({
    message: text + purchaseNotice(params),
    errorType: type,
    mayHaveStarted: wasSent && hasNoAnswer,
  });
}
