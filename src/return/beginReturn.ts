import { type EndRentalParams, endRentalRoute } from '@/rental/routes';
import { openOverHome } from '@/shell/goHome';

/** Opens the return with its steps from the start. The one that the rider came from goes. */
export function beginReturn(params: EndRentalParams) {
  openOverHome('endRental', '[id]', endRentalRoute.write(params));
}
