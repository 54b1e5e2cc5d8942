import { act } from '@testing-library/react-native';
import { router, Stack, type Href, useGlobalSearchParams, usePathname } from 'expo-router';
import { renderRouter } from 'expo-router/testing-library';
import { useEffect } from 'react';

import { goHome, openOverHome, useRegisterNavigation } from './goHome';

let path: string;
let params: object;
const dashboards = new Set<symbol | undefined>();

function Layout() {
  useRegisterNavigation();
  const currentPath = usePathname();
  const currentParams = useGlobalSearchParams();
  useEffect(() => {
    path = currentPath;
    params = currentParams;
  }, [currentPath, currentParams]);
  return <Stack />;
}

function Dashboard() {
  useEffect(() => {
    const mounted = Symbol();
    dashboards.add(mounted);
    return () => {
      dashboards.delete(mounted);
    };
  }, []);
  return <Stack />;
}

const Page = () => null;
const routes = {
  _layout: Layout,
  '(dashboard)/_layout': Dashboard,
  '(dashboard)/index': Page,
  '(dashboard)/map': Page,
  '(dashboard)/scan': Page,
  'ride/_layout': () => <Stack />,
  'ride/[id]': Page,
  'ride/locks': Page,
  'receipt/[id]': Page,
  'startRental/_layout': () => <Stack />,
  'startRental/index': Page,
};

test.each([
  { from: 'another tab', open: ['/', '/map'] },
  { from: 'a flow over the dashboard', open: ['/', '/ride/1', '/ride/locks', '/receipt/1'] },
  { from: 'a nested stack that a link opened', open: ['/ride/1', '/ride/locks'] },
  { from: 'a single screen that a link opened', open: ['/receipt/1'] },
  { from: 'a second dashboard', open: ['/', '/ride/1', '/(dashboard)/map', '/(dashboard)/scan'] },
])('from $from, goHome leaves one dashboard and no way back', ({ open: [first, ...others] }) => {
  renderRouter(routes, { initialUrl: first });
  for (const address of others) act(() => router.push(address as Href));
  const hadDashboard = dashboards.size > 0;
  const [oldest] = dashboards;

  act(() => goHome());
  expect(path).toBe('/');
  expect(dashboards.size).toBe(1);
  expect(dashboards.has(oldest)).toBe(hadDashboard);
  expect(router.canGoBack()).toBe(false);

  act(() => goHome('/scan', { hardwareName: 'Kayak' }));
  expect(path).toBe('/scan');
  expect(params).toEqual({ hardwareName: 'Kayak' });
  act(() => router.back());
  expect(path).toBe('/');
  expect(router.canGoBack()).toBe(false);
});

test.each([[['/', '/ride/1', '/ride/locks']], [['/ride/1', '/receipt/1']]])(
  'a screen that opens over home after %j replaces these',
  ([first, ...others]) => {
    renderRouter(routes, { initialUrl: first });
    for (const address of others) act(() => router.push(address as Href));

    act(() => openOverHome('ride', '[id]', { id: '2', isLate: 'true' }));
    expect(path).toBe('/ride/2');
    expect(params).toEqual({ id: '2', isLate: 'true' });
    act(() => router.back());
    expect(path).toBe('/');
    expect(router.canGoBack()).toBe(false);
  },
);

test('the start of one rental stays open below the return of another', () => {
  renderRouter(routes, { initialUrl: '/' });
  for (const address of ['/startRental', '/ride/1']) act(() => router.push(address as Href));
  act(() => openOverHome('ride', '[id]', { id: '1' }));
  expect(path).toBe('/ride/1');
  act(() => router.back());
  expect(path).toBe('/startRental');
});

test('work that goes on after Android has closed all screens may still ask for another one', () => {
  renderRouter(routes, { initialUrl: '/' }).unmount();
  expect(() => goHome()).not.toThrow();
});
