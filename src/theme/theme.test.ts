import { config, matchMedia } from '@/theme';

import { resolveBoxStyle, resolveTextStyle } from './styleProps';
import { sizeToSpace } from './tokens';

const { light } = config.themes;

test.each([
  [0, 0],
  [8, 1.5],
  [12, 4],
  [16, 5],
  [20, 2],
  [40, 16],
  [44, 18],
  [284, 186],
])('the token for a size of %d is a padding of %d', (size, space) => {
  expect(sizeToSpace(size)).toBe(space);
});

test('`$4` is another number for paddings, widths, corners and font sizes', () => {
  const box = { padding: '$4', marginTop: '$-4', width: '$4', borderRadius: '$4' } as const;
  expect(resolveBoxStyle(box, light)).toEqual({
    padding: 18,
    marginTop: -18,
    width: 44,
    borderRadius: 9,
  });
  expect(resolveTextStyle({ fontSize: '$4' }, light)).toMatchObject({
    fontSize: 18,
    lineHeight: 24,
  });
});

test('a colour comes from the theme or from the colour table', () => {
  const { dark } = config.themes;
  expect(resolveBoxStyle({ backgroundColor: '$background' }, dark)).toEqual({
    backgroundColor: 'hsl(220, 58%, 22%)',
  });
  expect(resolveBoxStyle({ backgroundColor: '$blue9Light' }, dark)).toEqual({
    backgroundColor: 'hsl(206, 100%, 50.0%)',
  });
});

test.each([
  { style: { fontWeight: 700 }, drawn: { fontFamily: 'MontserratBold' } },
  {
    style: { fontWeight: 500, fontStyle: 'italic' },
    drawn: { fontFamily: 'MontserratMediumItalic' },
  },
  { style: { fontStyle: 'italic' }, drawn: { fontFamily: 'Montserrat', fontStyle: 'italic' } },
] as const)('$style is drawn as $drawn', ({ style, drawn }) => {
  const { fontFamily, fontStyle, fontWeight } = resolveTextStyle(style, light);
  expect({ fontFamily, fontStyle, fontWeight }).toEqual(drawn);
});

test('a text takes the style of its `look`, but its other props win', () => {
  const note = resolveTextStyle({ look: 'note' }, light);
  expect(resolveTextStyle({ look: 'note', color: 'white' }, light)).toEqual({
    ...note,
    color: 'white',
  });
  expect(resolveTextStyle({ look: 'heading' }, light)).toMatchObject({
    fontFamily: 'MontserratBold',
  });
});

test.each([
  { width: 390, names: ['xxs', 'xs', 'sm', 'md', 'lg', 'xl'] },
  { width: 661, names: ['sm', 'md', 'lg', 'xl', 'gtXs'] },
])('a window $width wide is $names', ({ width, names }) => {
  const matching = Object.entries(matchMedia(width)).filter(([, holds]) => holds);
  expect(matching.map(([name]) => name)).toEqual(names);
});
