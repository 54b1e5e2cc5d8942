export { IssueReportingScreen as default } from '@/reports/issue-report/IssueReportingScreen';
