export { BlackSlideLayout as default } from '@/shell/layouts';
