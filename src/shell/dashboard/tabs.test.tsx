import { act } from '@testing-library/react-native';
import { router, Stack, usePathname } from 'expo-router';
import { renderRouter } from 'expo-router/testing-library';
import { useEffect } from 'react';

import { useRegisterNavigation } from '../goHome';
import { useOpenTab, type TabName } from './tabs';

let openTab: (name: TabName) => void;
let path: string;

function TabbedLayout() {
  const open = useOpenTab();
  const currentPath = usePathname();
  useEffect(() => {
    openTab = open;
    path = currentPath;
  }, [open, currentPath]);
  return <Stack />;
}

function RootLayout() {
  useRegisterNavigation();
  return <Stack />;
}

const Page = () => null;

const routes = {
  _layout: RootLayout,
  '(dashboard)/_layout': TabbedLayout,
  '(dashboard)/index': Page,
  '(dashboard)/map': Page,
  '(dashboard)/profile': Page,
  'membership/_layout': TabbedLayout,
  'membership/index': Page,
};

test.each<TabName>(['home', 'account'])(
  'after the %s tab, the memberships and the map, back leads home and then out of the app',
  tab => {
    renderRouter(routes, { initialUrl: '/' });
    act(() => openTab(tab));
    act(() => router.push('/membership'));
    act(() => openTab('map'));
    expect(path).toBe('/map');

    act(() => router.back());
    expect(path).toBe('/');
    expect(router.canGoBack()).toBe(false);
  },
);
