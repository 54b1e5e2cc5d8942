import { render, screen } from '@testing-library/react-native';

import { MonthCalendar } from './MonthCalendar';

jest.mock('@/locales/deviceTag', () => ({ deviceTag: 'fa-IR-u-mu-celsius' }));

test('a Persian phone names the month whose days are shown', () => {
  jest.useFakeTimers({ now: new Date(2026, 11, 25) });
  render(<MonthCalendar monthsAhead={0} onTurnMonth={() => {}} days={[]} onPressDay={() => {}} />);
  expect(screen.getByRole('header')).toHaveTextContent('دسامبر 2026');
});
