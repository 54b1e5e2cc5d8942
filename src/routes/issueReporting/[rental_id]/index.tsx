import { issueReportingRoute } from '@/rental/routes';
import { IssueReportingScreen } from '@/reports/issue-report/IssueReportingScreen';

export default function Screen() {
  return <IssueReportingScreen {...issueReportingRoute.useParams()} />;
}
