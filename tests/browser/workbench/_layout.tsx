/** The real app's frame around routes for services that no screen of it uses yet. */
export { RootLayout as default } from '@/shell/RootLayout';
