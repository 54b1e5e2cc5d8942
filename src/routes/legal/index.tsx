export { LegalScreen as default } from '@/account/legal/LegalScreen';
