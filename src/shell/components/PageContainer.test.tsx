import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { PageContainer } from './PageContainer';

const page = (loading: boolean) => (
  <PageContainer loading={loading}>
    <Text>Receipts</Text>
  </PageContainer>
);
const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));
const shown = () => ({
  loader: screen.queryByText('Loading...') !== null,
  page: screen.queryByText('Receipts') !== null,
});

beforeEach(() => jest.useFakeTimers());

test('the page appears once the loader has faded, which is then removed', () => {
  render(page(true));
  expect(shown()).toEqual({ loader: true, page: false });

  screen.rerender(page(false));
  pass(249);
  expect(shown()).toEqual({ loader: true, page: false });
  pass(1);
  expect(shown()).toEqual({ loader: true, page: true });
  pass(50);
  expect(shown()).toEqual({ loader: false, page: true });
});

test('the loader covers the page again when it loads anew', () => {
  render(page(true));
  screen.rerender(page(false));
  pass(260);
  screen.rerender(page(true));
  expect(shown()).toEqual({ loader: true, page: false });
  pass(1_000);
  expect(shown()).toEqual({ loader: true, page: false });
});
