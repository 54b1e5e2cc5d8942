import { hullCheckRoute } from '@/rental/routes';
import { HullCheckScreen } from '@/return/hull-check/HullCheckScreen';

export default function Screen() {
  const params = hullCheckRoute.useParams();
  // The key resets a hull check that is already open, so that a rider sent here to report damage starts with
  // the report.
  return <HullCheckScreen key={String(params.user_report_damage)} {...params} />;
}
