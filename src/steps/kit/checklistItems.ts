import { lifeJacketPath, paddlePath } from './itemPaths';

type Shape = {
  d: string;
  /** Draws a line instead of filling the shape. */
  lineWidth?: number;
  whiteEdgeWidth?: number;
  /** White instead of the item's colour. */
  isWhite?: true;
  transform?: string;
};

export type ChecklistItem = {
  name: string;
  width: number;
  /** The drawing's height, without the checkbox below it. Default: 59. */
  height?: number;
  shapes: Shape[];
};

const circle = (x: number, y: number, r: number) =>
  `M${x - r} ${y}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0Z`;

/** "ALL" in thin strokes, 20 wide and 8 high. */
const allLetters = 'M0 8L3 0L6 8M1 5.5H5M9 0V8H13M16 0V8H20';

const threeAround = (shapes: Shape[], x: number, y: number) =>
  [0, 120, 240].flatMap(degrees =>
    shapes.map(shape => ({ ...shape, transform: `translate(${x} ${y}) rotate(${degrees})` })),
  );

/** 21 wide and 48 high. */
const pickleballRacket =
  'M6 0H15Q21 0 21 6V22Q21 28 16 30L14 32V45Q14 48 10.5 48T7 45V32L5 30Q0 28 0 22V6Q0 0 6 0Z';

const pickleballHoles = [
  [0, 0],
  [6.5, 0],
  [-6.5, 0],
  [3.3, -6],
  [-3.3, -6],
  [3.3, 6],
  [-3.3, 6],
] as const;

const golfBallDimples = [
  [11, 9],
  [20, 9],
  [15.5, 12.5],
  [7.5, 15.5],
  [23.5, 15.5],
  [11, 20],
  [20, 20],
  [15.5, 23.5],
] as const;

export const checklistItems = {
  paddle: {
    name: 'Paddle',
    width: 44,
    height: 60,
    shapes: [{ d: paddlePath, transform: 'rotate(42 22 23) translate(2.2 -2) scale(1.07 1.16)' }],
  },
  lifeVest: {
    name: 'Life vest',
    width: 43,
    height: 60,
    shapes: [{ d: lifeJacketPath, transform: 'translate(.4 .5) scale(1.36)' }],
  },
  propeller: {
    name: 'Propeller',
    width: 47,
    shapes: [
      ...threeAround([{ d: 'M-3 -3C-12 -7 -11 -22 -1 -23C9 -24 10 -12 3.5 -4Z' }], 23.5, 27),
      { d: circle(23.5, 27, 5), whiteEdgeWidth: 1.5 },
    ],
  },
  cornholeBags: {
    name: 'Cornhole bags',
    width: 51,
    shapes: [
      {
        d: 'M10 5Q25.5 9 41 5Q47 4 46 10Q42 25.5 46 41Q47 47 41 46Q25.5 42 10 46Q4 47 5 41Q9 25.5 5 10Q4 4 10 5Z',
      },
      {
        d: 'M12.5 11Q25.5 14 38.5 11Q36 25.5 38.5 40Q25.5 37 12.5 40Q15 25.5 12.5 11Z',
        lineWidth: 1.5,
        isWhite: true,
      },
      { d: allLetters, lineWidth: 1.8, isWhite: true, transform: 'translate(15.5 21.5)' },
    ],
  },
  bocceBalls: {
    name: 'Bocce balls',
    width: 45,
    shapes: [
      { d: circle(22, 22, 21.4), lineWidth: 1.2 },
      { d: 'M2.2 13.9L3 12.1', lineWidth: 2.4, isWhite: true },
      { d: 'M7.5 9.5A19 19 0 0 1 15 4.8', lineWidth: 1.8 },
      { d: allLetters, lineWidth: 2, transform: 'translate(12 18)' },
    ],
  },
  bocceMiniBall: {
    name: 'Small bocce ball',
    width: 34,
    shapes: [
      { d: circle(16.5, 23.5, 15.9), lineWidth: 1.2 },
      { d: 'M1.8 17.5L2.4 16.1', lineWidth: 2.4, isWhite: true },
      { d: 'M7 17.5A11.5 11.5 0 0 1 13 12.5', lineWidth: 1.8 },
    ],
  },
  volleyball: {
    name: 'Volleyball',
    width: 47,
    shapes: threeAround(
      [
        {
          d: 'M0 0Q-8.3 -10.7 0 -21.8A21.8 21.8 0 0 1 18.5 -11.6Q3.6 -17.1 11.4 1.8Q6.7 -.9 0 0Z',
          whiteEdgeWidth: 0.5,
        },
        {
          d: 'M11.4 1.8Q3.6 -17.1 18.5 -11.6A21.8 21.8 0 0 1 18.9 10.9Q16.1 4.5 11.4 1.8Z',
          whiteEdgeWidth: 0.5,
        },
      ],
      23.5,
      25,
    ),
  },
  pickleballRackets: {
    name: 'Pickleball rackets',
    width: 30,
    shapes: [
      { d: pickleballRacket, transform: 'translate(7.5 0)' },
      { d: pickleballRacket, whiteEdgeWidth: 1.5, transform: 'translate(.75 5)' },
      { d: 'M8 36.5H16', lineWidth: 1.5, isWhite: true },
    ],
  },
  pickleballs: {
    name: 'Pickleballs',
    width: 33,
    shapes: [
      {
        d: circle(22.5, 14, 9.5) + circle(20, 9.5, 1.4) + circle(26, 11, 1.4) + circle(27, 17, 1.4),
      },
      {
        d:
          circle(13, 32, 13) +
          pickleballHoles.map(([x, y]) => circle(13 + x, 32 + y, 1.7)).join(''),
        whiteEdgeWidth: 1.5,
      },
    ],
  },
  golfClub: {
    name: 'Golf club',
    width: 40,
    shapes: [
      { d: 'M33 4L28.5 17', lineWidth: 4.5 },
      { d: 'M29 15.5L18.5 45', lineWidth: 2 },
      {
        d: 'M6 41.5L20.5 44.5Q22 45 21.5 46.5L20.8 49.5Q20.4 51 18.8 50.7L5 48Q1.5 47 2.5 43.5Q3.5 41 6 41.5Z',
      },
    ],
  },
  golfBall: {
    name: 'Golf ball',
    width: 31,
    shapes: [
      { d: circle(15.5, 15.5, 14.5), lineWidth: 1.2 },
      ...golfBallDimples.map(([x, y]) => ({ d: circle(x, y, 1.3) })),
      { d: 'M9 32H22Q21 36.5 17 37.5L15.5 50L14 37.5Q10 36.5 9 32Z' },
    ],
  },
  tennisRacket: {
    name: 'Racket',
    width: 38,
    shapes: [
      {
        d: 'M19 2A16.5 16.5 0 0 1 29.5 31.2H8.5A16.5 16.5 0 0 1 19 2ZM10.7 33H27.3Q23 35.5 22.3 38.5V50Q22.3 53 19 53T15.7 50V38.5Q15 35.5 10.7 33Z',
        transform: 'rotate(14 19 27)',
      },
    ],
  },
  tennisBall: {
    name: 'Ball',
    width: 38,
    shapes: [
      { d: circle(19, 20, 18.4), lineWidth: 1.2 },
      { d: 'M7 33Q8 17 34 11.5', lineWidth: 1.2 },
      { d: 'M9.5 12.5Q12 8 17 6.5Q14 9.5 12.5 13Q11 14.5 9.5 12.5Z' },
    ],
  },
  discGolf: {
    name: 'Disc',
    width: 59,
    shapes: [
      { d: 'M2 22A27.5 12.5 0 1 1 57 22A27.5 12.5 0 1 1 2 22Z', lineWidth: 1.2 },
      { d: 'M48 12.8L49.8 13.6', lineWidth: 2.4, isWhite: true },
      { d: 'M2 22V26A27.5 12.5 0 0 0 57 26V22', lineWidth: 1.2 },
      { d: 'M10 20.5A19.5 7.5 0 1 1 49 20.5A19.5 7.5 0 1 1 10 20.5Z', lineWidth: 1 },
      { d: 'M29.5 15.5L32 19.5L38 20.5L32 21.5L29.5 25.5L27 21.5L21 20.5L27 19.5Z' },
    ],
  },
  discBag: {
    name: 'Disc bag',
    width: 46,
    shapes: [
      { d: 'M9 18H37Q41 18 41 22V45Q41 49 37 49H9Q5 49 5 45V22Q5 18 9 18Z', lineWidth: 1.5 },
      { d: 'M12 18Q12 3 23 3T34 18', lineWidth: 1.5 },
      { d: 'M14 18Q14 11 23 11T32 18', lineWidth: 1.5 },
      { d: 'M5 27H41M12 49V36Q12 33 15 33H31Q34 33 34 36V49M20.5 27V30H25.5V27', lineWidth: 1.5 },
    ],
  },
} satisfies Record<string, ChecklistItem>;
