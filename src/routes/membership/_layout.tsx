export { MembershipLayout as default } from '@/shell/dashboard/DashboardLayout';
