import { startRentalCheckRoute } from '@/rental/routes';
import { StartRentalCheck } from '@/reports/start-check/StartRentalCheck';

export default function Screen() {
  return <StartRentalCheck {...startRentalCheckRoute.useParams()} />;
}
