import { loadLanguage } from '@/locales/tables.web';
import { askForHome } from '@/ride/home/homeQueries';
import { Analytics } from '@/services/analytics';
import { readUserAtLaunch } from '@/services/auth/storedUser';

async function start() {
  // The texts of the rider's language are a download of their own here; no lookup may wait for them.
  await loadLanguage();

  // Everybody starts where they belong. Led there by the first route, they would wait while the app
  // is drawn twice. Any other address opens a screen that may act on its rider at once: it learns of
  // them later, when the router can be used.
  if (location.pathname === '/') {
    const user = await readUserAtLaunch();
    history.replaceState(null, '', user.userToken ? '/(dashboard)' : '/sign-up');
    if (user.userToken) {
      askForHome(user);
      void Analytics.identify(user.phone);
    }
  }

  require('expo-router/entry');
}

void start();
