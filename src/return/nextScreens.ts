import {
  type EndRentalParams,
  endRentalRoute,
  type RentalReceiptParams,
  rentalReceiptRoute,
} from '@/rental/routes';
import { openOverHome } from '@/shell/goHome';

// None of them leaves the rental's own screens below: they would go on showing a ride, and open its lock.

/** Opens the return with its steps from the start. */
export const beginReturn = (params: EndRentalParams) =>
  openOverHome('endRental', '[id]', endRentalRoute.write(params));

export const openReceipt = (params: RentalReceiptParams) =>
  openOverHome('rentalReceipt', '[id]', rentalReceiptRoute.write(params));

/** The rider goes on with the rental. */
export const openRide = (id: string) => openOverHome('rentalDetails/active', '[id]', { id });
