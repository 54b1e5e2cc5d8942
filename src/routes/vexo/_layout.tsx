export { LinkLandingLayout as default } from '@/shell/LinkLandingLayout';
