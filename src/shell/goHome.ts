import { useNavigationContainerRef } from 'expo-router';
import type { NavigationRoute, ParamListBase } from 'expo-router/react-navigation';
import { useLayoutEffect } from 'react';

const screens = { '/': 'index', '/scan': 'scan', '/map': 'map', '/profile': 'profile' } as const;

export type HomeTab = keyof typeof screens;

export const isHomeTab = (path: string): path is HomeTab => Object.hasOwn(screens, path);

let navigation: ReturnType<typeof useNavigationContainerRef> | undefined;

/** Belongs into the root layout: `goHome` and `openOverHome` work from anywhere with its navigation. */
export function useWaysHome() {
  const container = useNavigationContainerRef();
  useLayoutEffect(() => {
    navigation = container;
  }, [container]);
}

type Params = Record<string, string | undefined>;
type Screen = { key?: string; name: string; params?: Params };
type Group = { key: string; name: string; state: { routes: Screen[] } };

/**
 * Leads to a tab of the dashboard from anywhere: out of nested stacks, and from an address that was
 * opened directly. One dashboard is left, the one that was there if there was one, and nothing over
 * or under it. Below any other tab lies the home tab: a back press leads there, then out.
 */
export function goHome(tab: HomeTab = '/', params?: Params) {
  const { dashboard, home } = findDashboard();
  const routes = tab === '/' ? [{ ...home, params }] : [home, { name: screens[tab], params }];
  resetTo({ ...dashboard, state: { routes } });
}

/**
 * Begins a flow's screen anew, with the dashboard below it and none of the flow's earlier screens. Only
 * the start of another rental stays there too: its rider waits for a lock.
 */
export function openOverHome(group: string, screen: string, params: Params) {
  const { dashboard, home } = findDashboard();
  const starts = appStack()?.routes.filter(({ name }) => name === 'startRental') ?? [];
  resetTo(
    { ...dashboard, state: { routes: [home] } },
    ...starts,
    // With the key of an earlier one it would be that, steps and all.
    { key: `${group}-${Date.now()}`, name: group, state: { routes: [{ name: screen, params }] } },
  );
}

/** Whether the screen in front is about this rental, by its address. */
export function isInFront(rentalId: string) {
  const { params = {} } = navigation?.getCurrentRoute() ?? {};
  return Object.values(params).includes(rentalId);
}

function findDashboard() {
  const dashboard = appStack()?.routes.find(({ name }) => name === '(dashboard)');
  const key = dashboard?.state?.routes.find(({ name }) => name === screens['/'])?.key;
  return {
    dashboard: { key: dashboard?.key ?? 'dashboard', name: '(dashboard)' },
    home: { key, name: screens['/'] },
  };
}

function resetTo(...routes: (Group | NavigationRoute<ParamListBase, string>)[]) {
  const stack = appStack();
  if (stack) navigation?.resetRoot({ ...stack, index: routes.length - 1, routes });
}

/** Missing before the app's first screen. */
function appStack() {
  // The router wraps the app's own stack in a route of its own.
  const stack = navigation?.getRootState().routes[0]?.state;
  return stack?.stale === false ? stack : undefined;
}
