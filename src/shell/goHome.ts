import { useNavigationContainerRef } from 'expo-router';
import type { NavigationRoute, ParamListBase } from 'expo-router/react-navigation';
import { useLayoutEffect } from 'react';

const tabScreens = { '/': 'index', '/scan': 'scan', '/map': 'map', '/profile': 'profile' } as const;

export type TabPath = keyof typeof tabScreens;

export const isTabPath = (path: string): path is TabPath => Object.hasOwn(tabScreens, path);

let navigation: ReturnType<typeof useNavigationContainerRef> | undefined;

/** Call this in the root layout: all functions of this file use its navigation. */
export function useRegisterNavigation() {
  const container = useNavigationContainerRef();
  useLayoutEffect(() => {
    navigation = container;
  }, [container]);
}

type Params = Record<string, string | undefined>;
type ScreenRoute = { key?: string; name: string; params?: Params };
type GroupRoute = { key: string; name: string; state: { routes: ScreenRoute[] } };

/**
 * Shows a tab of the dashboard and closes all other screens but the home tab, which stays mounted below
 * it: the first press of "back" leads there, the next one out of the app.
 */
export function goHome(tab: TabPath = '/', params?: Params) {
  const { dashboard, home } = dashboardRoutes();
  const routes = tab === '/' ? [{ ...home, params }] : [home, { name: tabScreens[tab], params }];
  resetTo({ ...dashboard, state: { routes } });
}

/**
 * Opens a screen of the route group `group` over the home tab, and closes all others. Only `startRental`
 * screens stay open below it, because they may still be waiting for a lock.
 */
export function openOverHome(group: string, screen: string, params: Params) {
  const { dashboard, home } = dashboardRoutes();
  const rentalStarts = appStack()?.routes.filter(({ name }) => name === 'startRental') ?? [];
  resetTo(
    { ...dashboard, state: { routes: [home] } },
    ...rentalStarts,
    // A new key, because with an earlier one the router would show the old screen again, with its state.
    { key: `${group}-${Date.now()}`, name: group, state: { routes: [{ name: screen, params }] } },
  );
}

/** Whether the address of the screen in front contains this rental's id. */
export function isRentalInFront(rentalId: string) {
  const { params = {} } = navigation?.getCurrentRoute() ?? {};
  return Object.values(params).includes(rentalId);
}

/** The routes of the dashboard and its home tab. Reusing their keys keeps open screens mounted. */
function dashboardRoutes() {
  const dashboard = appStack()?.routes.find(({ name }) => name === '(dashboard)');
  const key = dashboard?.state?.routes.find(({ name }) => name === tabScreens['/'])?.key;
  return {
    dashboard: { key: dashboard?.key ?? 'dashboard', name: '(dashboard)' },
    home: { key, name: tabScreens['/'] },
  };
}

function resetTo(...routes: (GroupRoute | NavigationRoute<ParamListBase, string>)[]) {
  const stack = appStack();
  if (stack) navigation?.resetRoot({ ...stack, index: routes.length - 1, routes });
}

/** The state of the root layout's stack, or undefined before the first screen. */
function appStack() {
  // `current` is null while Android has closed all screens: their work may go on. expo-router wraps the root
  // layout in a route of its own.
  const stack = navigation?.current?.getRootState().routes[0]?.state;
  // Until the stack has mounted, its state is marked as stale.
  return stack?.stale === false ? stack : undefined;
}
