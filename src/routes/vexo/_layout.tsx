export { VexoLayout as default } from '@/shell/VexoLayout';
