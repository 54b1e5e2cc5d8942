export { SignUpScreen as default } from '@/account/sign-in/SignUpScreen';
