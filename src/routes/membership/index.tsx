export { MembershipListScreen as default } from '@/memberships/list/MembershipListScreen';
