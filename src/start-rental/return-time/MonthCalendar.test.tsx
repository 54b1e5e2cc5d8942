import { render, screen } from '@testing-library/react-native';

import { MonthCalendar } from './MonthCalendar';

jest.mock('@/locales/deviceTag', () => ({ deviceTag: 'fa-IR-u-mu-celsius' }));

test('a Persian phone names the Gregorian month whose days are shown', () => {
  jest.useFakeTimers({ now: new Date(2026, 11, 25) });
  render(
    <MonthCalendar monthsAhead={0} onTurnMonth={() => {}} chosenDays={[]} onPressDay={() => {}} />,
  );
  expect(screen.getByRole('header')).toHaveTextContent('دسامبر 2026');
});
