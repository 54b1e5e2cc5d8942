/** The app's own root layout, around screens that exist only for the browser tests. */
export { RootLayout as default } from '@/shell/RootLayout';
