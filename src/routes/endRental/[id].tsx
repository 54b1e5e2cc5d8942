import { endRentalRoute } from '@/rental/routes';
import { EndRental } from '@/return/end-rental/EndRental';

export default function Screen() {
  return <EndRental {...endRentalRoute.useParams()} />;
}
