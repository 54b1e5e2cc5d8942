export { MembershipSearchScreen as default } from '@/memberships/search/MembershipSearchScreen';
