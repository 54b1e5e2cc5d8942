import { act } from '@testing-library/react-native';
import { router, Stack, usePathname } from 'expo-router';
import { renderRouter } from 'expo-router/testing-library';
import { useEffect } from 'react';

import { useRegisterNavigation } from '@/shell/goHome';

import { openHardware } from './openHardware';

let path: string;

function Layout() {
  useRegisterNavigation();
  const currentPath = usePathname();
  useEffect(() => {
    path = currentPath;
  }, [currentPath]);
  return <Stack />;
}

const Page = () => null;
const routes = {
  _layout: Layout,
  '(dashboard)/_layout': () => <Stack />,
  '(dashboard)/index': Page,
  '(dashboard)/map': Page,
  '(dashboard)/scan': Page,
  'vexo/index': Page,
  'hardware/[id]': Page,
};

test.each([
  { when: 'from the tab', start: '/', goOn: () => router.push('/scan') },
  { when: 'after a reload', start: '/scan', goOn: () => {} },
  {
    when: 'from a link that came while the map was open',
    start: '/map',
    goOn() {
      router.push('/vexo');
      router.replace('/scan?qr_code=12');
    },
  },
])('the back button leads home from a unit that was scanned $when', ({ start, goOn }) => {
  renderRouter(routes, { initialUrl: start });
  act(goOn);
  expect(path).toBe('/scan');

  act(() => openHardware('H1'));
  expect(path).toBe('/hardware/H1');
  act(() => router.back());
  expect(path).toBe('/');
  expect(router.canGoBack()).toBe(false);
});
