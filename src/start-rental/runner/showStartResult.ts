import { translate } from '@/localisation';
import type { StartRentalParams } from '@/rental/routes';
import { formatUnitName } from '@/services/format';
import type { Rental } from '@/services/records';
import { showToast } from '@/shell/toast';

import type { StartFailure } from './startRun.types';

type StartResult = { error?: StartFailure; rental?: Rental };

/** Shows a toast with the unit's name and the result of its start, if there is one yet. */
export function showStartResult(params: StartRentalParams, start: StartResult) {
  const result = describeResult(start);
  if (!result) return;
  const product = start.rental?.hardware?.hardware_product_name ?? params.hardware_product_name;
  const title = `${formatUnitName(product, params.hardware_number)}: ${result.title}`;
  showToast({ ...result, title, position: 'top' });
}

function describeResult({ error, rental }: StartResult) {
  if (!error) {
    return rental && { type: 'info' as const, title: translate('youhaveanactiverental') };
  }
  if (!rental) {
    const title = translate(error.mayHaveStarted ? 'error' : 'failedToStart');
    return { type: 'error' as const, title, message: error.message };
  }
  return {
    type: 'error' as const,
    title: translate('rental.toast.error.unlockFailed'),
    message: translate('rental.toast.error.unableToUnlock'),
  };
}

/** Tells riders who cannot use the unit that they have bought the membership all the same. */
export const purchaseNotice = ({ has_joined }: Pick<StartRentalParams, 'has_joined'>) =>
  has_joined ? `\n${translate('themembershiphasbeenpurchased')}` : '';
