export { PartnerPrivacyScreen as default } from '@/account/legal/partnerPages';
