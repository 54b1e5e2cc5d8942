import { act } from '@testing-library/react-native';
import { router, Stack, usePathname } from 'expo-router';
import { renderRouter } from 'expo-router/testing-library';
import { useEffect } from 'react';

import { BackButtonProvider, useBackButton } from './BackButtonProvider';
import { useBackAction } from './useBackAction';

let pressBack: () => void;
let path: string;

function Layout() {
  return (
    <BackButtonProvider>
      <Stack />
      <BackButton />
    </BackButtonProvider>
  );
}

function BackButton() {
  const { handleBack } = useBackButton();
  const currentPath = usePathname();
  useEffect(() => {
    pressBack = handleBack;
    path = currentPath;
  }, [handleBack, currentPath]);
  return null;
}

function LegalPage() {
  useBackAction(() => router.navigate('/(dashboard)/profile'));
  return null;
}

const Page = () => null;
const stackOfItsOwn = { 'legal/_layout': () => <Stack />, 'legal/index': LegalPage };

test.each([
  { kind: 'A screen', legal: { legal: LegalPage } },
  { kind: 'A screen in a stack of its own', legal: stackOfItsOwn },
])('$kind decides where back leads, for as long as it is in front', ({ legal }) => {
  const routes = { index: Page, '(dashboard)/profile': Page, wallet: Page, ...legal };
  renderRouter({ _layout: Layout, ...routes }, { initialUrl: '/wallet' });
  act(() => pressBack());
  expect(path).toBe('/');

  act(() => router.push('/legal'));
  act(() => pressBack());
  expect(path).toBe('/profile');

  for (const address of ['/wallet', '/legal', '/wallet'] as const) act(() => router.push(address));
  act(() => pressBack());
  expect(path).toBe('/legal');
  act(() => pressBack());
  expect(path).toBe('/profile');
});
