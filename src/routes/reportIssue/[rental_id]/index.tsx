import { hullCheckRoute } from '@/rental/routes';
import { HullCheckScreen } from '@/return/hull-check/HullCheckScreen';

export default function Screen() {
  const params = hullCheckRoute.useParams();
  // The key resets a hull check that is already open: a rider who is sent here to report damage starts
  // with that.
  return <HullCheckScreen key={String(params.user_report_damage)} {...params} />;
}
