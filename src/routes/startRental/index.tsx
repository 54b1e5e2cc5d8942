import { startRentalRoute } from '@/rental/routes';
import { StartRental } from '@/start-rental/start-screen/StartRental';

export default function Screen() {
  return <StartRental params={startRentalRoute.useParams()} />;
}
