import {
  type EndRentalParams,
  endRentalRoute,
  type RentalReceiptParams,
  rentalReceiptRoute,
} from '@/rental/routes';
import { openOverHome } from '@/shell/goHome';

// Each of these functions also closes the rental's earlier screens. Otherwise a rider could go back to the
// ride after its end, and open the lock.

/** Opens a return at its first step. A return that is already open starts over. */
export const openReturn = (params: EndRentalParams) =>
  openOverHome('endRental', '[id]', endRentalRoute.toSearchParams(params));

export const openReceipt = (params: RentalReceiptParams) =>
  openOverHome('rentalReceipt', '[id]', rentalReceiptRoute.toSearchParams(params));

export const openRide = (id: string) => openOverHome('rentalDetails/active', '[id]', { id });
