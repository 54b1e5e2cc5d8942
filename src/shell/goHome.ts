// It is no hook but in name: it hands out the app's navigation, and that anywhere.
import { useNavigationContainerRef as getNavigation } from 'expo-router';

const screens = { '/': 'index', '/scan': 'scan', '/map': 'map', '/profile': 'profile' } as const;

export type HomeTab = keyof typeof screens;

/**
 * Leads to a tab of the dashboard from anywhere: out of nested stacks, and from an address that was
 * opened directly. One dashboard is left, the one that was there if there was one, and nothing over
 * or under it. Below any other tab lies the home tab: a back press leads there, then out.
 */
export function goHome(tab: HomeTab = '/', params?: Record<string, string | undefined>) {
  const navigation = getNavigation();
  // The router wraps the app's own stack in a route of its own.
  const stack = navigation.getRootState().routes[0]?.state;
  if (stack?.stale !== false) return; // Before the app's first screen.

  const dashboard = stack.routes.find(({ name }) => name === '(dashboard)');
  const home = {
    key: dashboard?.state?.routes.find(({ name }) => name === screens['/'])?.key,
    name: screens['/'],
  };
  const routes = tab === '/' ? [{ ...home, params }] : [home, { name: screens[tab], params }];
  navigation.resetRoot({
    ...stack,
    index: 0,
    routes: [{ key: dashboard?.key ?? 'dashboard', name: '(dashboard)', state: { routes } }],
  });
}
