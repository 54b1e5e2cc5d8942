import { endRentalRoute } from '@/rental/routes';
import { EndRental } from '@/return/return-screen/EndRental';

export default function Screen() {
  return <EndRental {...endRentalRoute.useParams()} />;
}
