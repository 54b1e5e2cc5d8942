import { loadLanguage } from '@/locales/tables.web';
import { prefetchHome } from '@/ride/home/homeQueries';
import { Analytics } from '@/services/analytics';
import { readUserAtLaunch } from '@/services/auth/storedUser';

async function start() {
  // Browsers download the texts of a language; screens read them without waiting, so load them first.
  await loadLanguage();

  // Choose the first screen before anything is drawn: a redirect by the router would draw the app
  // twice. Not at other addresses: their screens may navigate as soon as they know the rider, and the
  // router cannot do that before the first render.
  if (location.pathname === '/') {
    const user = await readUserAtLaunch();
    history.replaceState(null, '', user.userToken ? '/(dashboard)' : '/sign-up');
    if (user.userToken) {
      prefetchHome(user);
      void Analytics.identify(user.phone);
    }
  }

  require('expo-router/entry');
}

void start();
