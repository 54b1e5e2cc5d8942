import { getContrastTextColor } from './colors';

test.each([
  { color: undefined, text: '#16233E' },
  { color: '#182F59', text: '#FFFFFF' },
  { color: '#00B7BE', text: '#16233E' },
  { color: '#808080', text: '#16233E' },
  { color: '#7F7F7F', text: '#FFFFFF' },
  { color: '#fff', text: '#FFFFFF' },
])('a name on $color is $text', ({ color, text }) => {
  expect(getContrastTextColor(color)).toBe(text);
});
