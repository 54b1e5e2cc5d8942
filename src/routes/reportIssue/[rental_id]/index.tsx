import { hullCheckRoute } from '@/rental/routes';
import { HullCheckScreen } from '@/return/hull-check/HullCheckScreen';

export default function Screen() {
  const params = hullCheckRoute.useParams();
  // Sent here again to report a damage, the rider starts with that.
  return <HullCheckScreen key={String(params.user_report_damage)} {...params} />;
}
