export { UserVouchers as default } from '@/account/UserVouchers';
