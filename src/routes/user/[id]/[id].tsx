export { ProfileEditScreen as default } from '@/account/profile-editing/ProfileEditScreen';
