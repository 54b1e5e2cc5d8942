import { loadLanguage } from '@/locales/tables.web';
import { prefetchHome } from '@/ride/home/homeQueries';
import { Analytics } from '@/services/analytics';
import { readUserAtLaunch } from '@/services/auth/storedUser';

async function start() {
  // Browsers download the texts of a language; screens read them without waiting, so load them first.
  await loadLanguage();

  // Choose the first screen before anything is drawn: a redirect by the router would draw the app twice. At
  // other addresses, don't read the user yet: a screen might then navigate before the router's first render,
  // which fails.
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
