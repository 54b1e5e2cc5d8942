import { render, screen } from '@testing-library/react-native';

import { BatteryBadge, IconBadge } from './badges';

test('a badge says that there are no units, but nothing if their number is unknown', () => {
  render(<IconBadge badge={{ count: 0 }} />);
  expect(screen.getByText('0')).toBeTruthy();
  for (const count of [undefined, null, NaN]) {
    screen.update(<IconBadge badge={{ count }} />);
    expect(screen.toJSON()).toBeNull();
  }
});

test.each([
  { percent: 60, text: '60', color: '#059669' },
  { percent: 59.6, text: '60', color: '#d97706' },
  { percent: 25, text: '25', color: '#d97706' },
  { percent: 24.9, text: '25', color: '#dc2626' },
])('a battery level of $percent % is shown as $text on $color', ({ percent, text, color }) => {
  render(<BatteryBadge batteryPercent={percent} />);
  expect(screen.getByText(text).parent?.parent).toHaveStyle({ backgroundColor: color });
});
