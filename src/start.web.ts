import { loadLanguage } from '@/locales/tables.web';

// The texts of the rider's language are a download of their own here; no lookup may wait for them.
void loadLanguage().then(() => require('expo-router/entry'));
