import { brand } from '@/theme/brand';

/** A decorative line around the prices, with its SVG path. */
export type Stroke = { color: string; path: string };
/** An SVG drawing, and where it lies behind the prices. */
export type StrokeDrawing = {
  width: number;
  height: number;
  strokes: Stroke[];
  position: { left?: `${number}%`; right?: `${number}%`; top?: `${number}%` };
};

/** An orange line above the row's left half, a green one below its right half. Both bend inwards. */
export function strokesForRow(windowWidth: number, fontScale: number): StrokeDrawing[] {
  const width = 0.975 * windowWidth;
  const x = (share: number) => share * width;
  const greenTopPercent = 32 + Math.max(0, (fontScale - 1) * 15);

  return [
    {
      width,
      height: 50,
      position: { left: '4%', top: '10%' },
      strokes: [
        {
          color: brand.orange,
          path: `M1 3H${x(0.44)}C${x(0.46)} 3 ${x(0.47)} 6.66 ${x(0.47)} 13.63V20`,
        },
      ],
    },
    {
      width,
      height: 50,
      position: { right: '-1.5%', top: `${greenTopPercent}%` },
      strokes: [
        {
          color: brand.lightGreen,
          path: `M${width - 22} 49H${x(0.505)}C${x(0.47)} 50 ${x(0.47)} 44.36 ${x(0.47)} 37.41V6`,
        },
      ],
    },
  ];
}

/** An orange line above each outer price, and a green one below and on both sides of the middle one. */
export function strokesForThree(windowWidth: number, fontScale: number): StrokeDrawing[] {
  const column = (windowWidth - 100) / 3;
  const left = 50 + column;
  const right = 50 + 2 * column;
  const height = 60 * fontScale;
  const bottom = 33.5 + height;

  return [
    {
      width: windowWidth,
      height: 34 + height,
      position: {},
      strokes: [
        {
          color: brand.orange,
          path: `M${0.04 * windowWidth} 2H${left - 13}C${left - 6.5} 2 ${left} 8 ${left} 15V22`,
        },
        {
          color: brand.orange,
          path: `M${0.96 * windowWidth} 2H${right + 13}C${right + 6.5} 2 ${right} 8 ${right} 15V22`,
        },
        {
          color: brand.lightGreen,
          path:
            `M${left + 0.5} 34V${21 + height}C${left + 0.5} ${bottom - 6} ${left + 6.5} ${bottom} ${left + 13} ${bottom}` +
            `H${right - 13}C${right - 6.5} ${bottom} ${right - 0.5} ${bottom - 6} ${right - 0.5} ${21 + height}V34`,
        },
      ],
    },
  ];
}

/**
 * Whether a grey line follows the price. Between the second and third of four prices there are coloured
 * lines instead.
 */
export function hasDivider(index: number, count: number) {
  return count > 2 && index < count - 1 && !(count === 4 && index === 1);
}
