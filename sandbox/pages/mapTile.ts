import { cityCentre, metresPerLongitude, METRES_PER_DEGREE } from '../world/places';

/** A point of the map, in metres north and east of the city's centre. */
type Spot = [north: number, east: number];

const colors = {
  land: '#F3F0E8',
  block: '#EBE6DA',
  water: '#AAD7E6',
  sand: '#F6E7B8',
  park: '#CDE6BC',
  wood: '#B9D9AC',
  street: '#FFFFFF',
  road: '#FFF6D6',
  edge: '#D9D2C2',
  rail: '#B7B1A6',
};

const lake: Spot[] = [
  [30_000, -2_500],
  [9_000, -900],
  [5_200, -1_900],
  [3_400, -1_300],
  [2_400, -1_700],
  [1_500, -1_350],
  [600, -1_700],
  [-700, -1_350],
  [-1_550, -1_150],
  [-2_500, -1_800],
  [-3_600, -1_250],
  [-5_500, -2_100],
  [-30_000, -900],
  [-30_000, -16_000],
  [30_000, -14_000],
];
const river: Spot[] = [
  [-1_550, -1_500],
  [-1_500, -700],
  [-1_750, 200],
  [-1_300, 1_100],
  [-1_900, 2_100],
  [-1_500, 3_400],
  [-3_000, 6_000],
  [-2_000, 12_000],
];
const woods: Spot[][] = [
  [
    [5_600, 3_000],
    [3_000, 3_300],
    [300, 3_100],
    [-900, 3_700],
    [-600, 6_500],
    [3_000, 7_500],
    [6_500, 5_600],
  ],
  [
    [-4_900, -300],
    [-4_700, 1_500],
    [-5_900, 2_900],
    [-8_500, 1_800],
    [-8_000, -700],
  ],
];
const parks: Spot[][] = [
  [
    [2_950, 50],
    [2_900, 800],
    [2_050, 900],
    [1_950, 0],
  ],
  [
    [2_180, 1_430],
    [2_180, 1_730],
    [1_780, 1_730],
    [1_780, 1_430],
  ],
  [
    [-2_700, 650],
    [-2_650, 1_350],
    [-3_350, 1_400],
    [-3_400, 700],
  ],
  [
    [230, 70],
    [230, 230],
    [70, 230],
    [70, 70],
  ],
];
const beaches: Spot[] = [
  [1_050, -1_540],
  [-2_500, -1_790],
];
const pond: Spot = [2_300, 330];

/** The quarters between the main roads. Each has a grid of streets, turned by some degrees. */
const quarters: { outline: Spot[]; turn: number; block: [width: number, height: number] }[] = [
  {
    outline: [
      [1_100, -1_900],
      [1_300, 750],
      [-1_450, 600],
      [-1_450, -1_900],
    ],
    turn: -4,
    block: [150, 110],
  },
  {
    outline: [
      [1_300, 750],
      [1_200, 2_500],
      [-1_500, 2_600],
      [-1_450, 600],
    ],
    turn: 7,
    block: [190, 140],
  },
  {
    outline: [
      [4_100, -1_900],
      [4_000, 2_300],
      [1_200, 2_500],
      [1_100, -1_900],
    ],
    turn: 3,
    block: [230, 160],
  },
  {
    outline: [
      [-1_500, -1_900],
      [-1_500, 2_600],
      [-3_900, 2_100],
      [-4_100, -1_900],
    ],
    turn: -9,
    block: [220, 150],
  },
];
const roads: Spot[][] = [
  [
    [14_000, 300],
    [5_200, -1_000],
    [3_300, -850],
    [1_100, -950],
    [-1_450, -850],
    [-3_500, -900],
    [-7_000, -1_400],
    [-14_000, 600],
  ],
  [
    [4_200, 1_900],
    [1_250, 750],
    [-1_450, 600],
    [-4_000, 400],
    [-14_000, 5_000],
  ],
  [
    [250, -1_300],
    [250, 750],
    [150, 2_600],
    [700, 5_000],
    [-500, 14_000],
  ],
  [
    [1_100, -950],
    [1_250, 750],
    [1_200, 2_500],
    [-1_500, 2_600],
    [-3_900, 2_100],
    [-3_500, -900],
  ],
];
const railway: Spot[] = [
  [14_000, 4_500],
  [4_500, 2_500],
  [1_500, 1_050],
  [-900, 480],
  [-1_700, -420],
  [-4_500, -500],
  [-14_000, -400],
];

const names: { name: string; at: Spot; size: number; color: string; turn?: number }[] = [
  { name: 'Lake Merrow', at: [-300, -2_050], size: 15, color: '#4A8FA6', turn: -90 },
  { name: 'Mill Creek', at: [-1_500, 1_900], size: 11, color: '#4A8FA6', turn: 28 },
  { name: 'Orchard Park', at: [2_700, 450], size: 11, color: '#5B8A48' },
];

/**
 * Draws a tile of the sandbox's map: the town of Merrow between a lake and hills. Tiles are
 * numbered as in all web maps.
 */
export function drawMapTile(zoom: number, column: number, row: number) {
  const tilesPerRow = 2 ** zoom;
  const west = metresEast((column / tilesPerRow) * 360 - 180);
  const east = metresEast(((column + 1) / tilesPerRow) * 360 - 180);
  const top = -metresNorth(latitudeAt(row / tilesPerRow));
  const bottom = -metresNorth(latitudeAt((row + 1) / tilesPerRow));

  const metresPerPixel = (east - west) / TILE_PIXELS;
  /** A line's width in metres, but never thinner than `minPixels` on the screen. */
  const width = (metres: number, minPixels: number) =>
    `stroke-width="${Math.max(metres, minPixels * metresPerPixel).toFixed(1)}"`;
  const showsStreets = metresPerPixel < 20;

  return `<svg xmlns="http://www.w3.org/2000/svg" width="${TILE_PIXELS}" height="${TILE_PIXELS}"
  viewBox="${west} ${top} ${east - west} ${bottom - top}" preserveAspectRatio="none"
  fill="none" stroke-linejoin="round" stroke-linecap="round">
  <rect x="${west}" y="${top}" width="${east - west}" height="${bottom - top}" fill="${colors.land}"/>
  <path d="${woods.map(softOutline).join('')}" fill="${colors.wood}"/>
  ${quarters.map((quarter, index) => drawQuarter(quarter, index, showsStreets && width(9, 0.6))).join('')}
  <path d="${parks.map(outline).join('')}" fill="${colors.park}"/>
  <circle cx="${pond[1]}" cy="${-pond[0]}" r="110" fill="${colors.water}"/>
  ${beaches.map(([north, offshore]) => `<ellipse cx="${offshore}" cy="${-north}" rx="190" ry="420" fill="${colors.sand}"/>`).join('')}
  <path d="${softOutline(lake)}" fill="${colors.water}"/>
  <path d="${softLine(river)}" stroke="${colors.water}" ${width(90, 3)}/>
  <path d="${line(railway)}" stroke="${colors.rail}" ${width(7, 1)}/>
  <path d="${roads.map(line).join('')}" stroke="${colors.edge}" ${width(28, 3.4)}/>
  <path d="${roads.map(line).join('')}" stroke="${colors.road}" ${width(22, 2.2)}/>
  ${metresPerPixel < 20 ? names.map(each => drawName(each, metresPerPixel)).join('') : ''}
</svg>`;
}

const TILE_PIXELS = 256;

const metresEast = (longitude: number) => (longitude - cityCentre.longitude) * metresPerLongitude;
const metresNorth = (latitude: number) => (latitude - cityCentre.latitude) * METRES_PER_DEGREE;

/** The latitude at a height of the web map (Web Mercator): 0 is its top edge, 1 its bottom edge. */
const latitudeAt = (height: number) =>
  (Math.atan(Math.sinh(Math.PI * (1 - 2 * height))) * 180) / Math.PI;

const xy = ([north, east]: Spot) => `${east} ${-north}`;
const line = (spots: Spot[]) => `M${spots.map(xy).join('L')}`;
const outline = (spots: Spot[]) => `${line(spots)}Z`;

const between = ([north, east]: Spot, [north2, east2]: Spot): Spot => [
  (north + north2) / 2,
  (east + east2) / 2,
];

/** Rounds the corners by curves from the middle of one edge to the middle of the next. */
const bends = (corners: Spot[], next: Spot[]) =>
  corners.map((corner, index) => `Q${xy(corner)} ${xy(between(corner, next[index] ?? corner))}`);

const softLine = (spots: Spot[]) =>
  `M${xy(spots[0] ?? [0, 0])}${bends(spots, spots.slice(1)).join('')}`;

function softOutline(spots: Spot[]) {
  const [first = [0, 0], ...others] = spots;
  const next: Spot[] = [...others, first];
  return `M${xy(between(next.at(-2) ?? first, first))}${bends(spots, next).join('')}Z`;
}

function drawQuarter(
  { outline: corners, turn, block: [width, height] }: (typeof quarters)[number],
  index: number,
  streetWidth: string | false,
) {
  const shape = `<path d="${outline(corners)}" fill="${colors.block}"/>`;
  if (!streetWidth) return shape;

  const REACH = 5_000;
  const count = (size: number) =>
    Array.from({ length: (2 * REACH) / size }, (_, at) => at * size - REACH);
  const streets =
    count(width)
      .map(x => `M${x} ${-REACH}V${REACH}`)
      .join('') +
    count(height)
      .map(y => `M${-REACH} ${y}H${REACH}`)
      .join('');
  return `<clipPath id="q${index}"><path d="${outline(corners)}"/></clipPath>${shape}
  <g clip-path="url(#q${index})"><path d="${streets}" transform="rotate(${turn})" stroke="${colors.street}" ${streetWidth}/></g>`;
}

function drawName(
  { name, at, size, color, turn = 0 }: (typeof names)[number],
  metresPerPixel: number,
) {
  return `<text transform="translate(${xy(at)}) rotate(${turn}) scale(${metresPerPixel})" fill="${color}"
  font-family="system-ui, sans-serif" font-size="${size}" font-style="italic" text-anchor="middle">${name}</text>`;
}
