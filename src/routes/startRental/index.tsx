import { startRentalRoute } from '@/rental/routes';
import { StartRental } from '@/start-rental/start-screen/StartRental';

export default function StartRentalRoute() {
  return <StartRental params={startRentalRoute.useParams()} />;
}
