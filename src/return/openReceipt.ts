import { rentalReceiptRoute } from '@/rental/routes';
import { openOverHome } from '@/shell/goHome';

/** Nothing of the rental stays below: its screens would go on showing a ride, and open its lock. */
export function openReceipt(params: Parameters<typeof rentalReceiptRoute.write>[0]) {
  openOverHome('rentalReceipt', '[id]', rentalReceiptRoute.write(params));
}
