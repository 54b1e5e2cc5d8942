export { SlideLayout as default } from '@/shell/layouts';
