import { brand } from '@/theme/brand';

/** The share of the window's width that the title gets between its decorative lines: more in larger text. */
export function titleShare(fontScale: number) {
  return Math.min(0.75, 0.5 + (fontScale - 1) * 0.5);
}

/** Two decorative lines on either side of the title. The upper ones reach closer to it. */
export function bandLines(windowWidth: number, fontScale: number, titleHeight: number) {
  const side = (windowWidth * (1 - titleShare(fontScale))) / 2;
  const inner = Math.max(20, side * 0.7) + Math.max(10, side * 0.3);
  const edge = Math.max(10, side * 0.3);
  const middle = 0.5 - Math.min(0.15, (fontScale - 1) * 0.2);
  const upper = { color: brand.coral, y: titleHeight * (middle - 0.1) };
  const lower = { color: brand.teal, y: titleHeight * (middle + 0.1) };

  return [
    { ...upper, from: edge, to: inner },
    { ...lower, from: 0, to: 0.75 * inner },
    { ...upper, from: windowWidth - inner, to: windowWidth - edge },
    { ...lower, from: 1.1 * (windowWidth - inner), to: windowWidth },
  ];
}
