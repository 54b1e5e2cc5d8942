export { DashboardHome as default } from '@/ride/home/DashboardHome';
