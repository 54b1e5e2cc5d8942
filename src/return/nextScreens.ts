import {
  type EndRentalParams,
  endRentalRoute,
  type RentalReceiptParams,
  rentalReceiptRoute,
} from '@/rental/routes';
import { openOverHome } from '@/shell/goHome';

// These close the rental's earlier screens: one left below would go on showing the ride, and open its lock.

/** Opens a new return at its first step, also in place of the one that is open. */
export const openReturn = (params: EndRentalParams) =>
  openOverHome('endRental', '[id]', endRentalRoute.toSearchParams(params));

export const openReceipt = (params: RentalReceiptParams) =>
  openOverHome('rentalReceipt', '[id]', rentalReceiptRoute.toSearchParams(params));

/** Leads back to the rental, for a rider who does not return the unit now. */
export const openRide = (id: string) => openOverHome('rentalDetails/active', '[id]', { id });
