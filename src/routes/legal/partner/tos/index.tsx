export { PartnerTermsScreen as default } from '@/account/legal/partnerPages';
