import { loadLanguage } from '@/locales/tables.web';
import { readUserAtLaunch } from '@/services/auth/storedUser';

async function start() {
  // The texts of the rider's language are a download of their own here; no lookup may wait for them.
  await loadLanguage();

  // Someone who is not signed in starts at sign-up. Led there by the first route, they would wait
  // while the app is drawn twice.
  if (location.pathname === '/') {
    const { userToken } = await readUserAtLaunch();
    if (!userToken) history.replaceState(null, '', '/sign-up');
  }

  require('expo-router/entry');
}

void start();
