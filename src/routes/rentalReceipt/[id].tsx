import { rentalReceiptRoute } from '@/rental/routes';
import { ConfirmationScreen } from '@/return/receipt/ConfirmationScreen';

export default function Screen() {
  return <ConfirmationScreen {...rentalReceiptRoute.useParams()} />;
}
