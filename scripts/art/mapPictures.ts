import { ink } from './ink';

/** The map's pins: 46 by 40 points, the tip in the middle of the bottom edge. */
const WIDTH = 46;
const HEIGHT = 40;

/** The colours of the pins, dark enough for the white signs on them. */
const colors = {
  bike: ink.navy,
  eBike: '#008E94',
  locker: '#4587C7',
  scooter: '#3B9A5F',
  kayak: '#E8734A',
  games: '#D4507A',
};

const DROP =
  'M23 39C21 35.6 18 33 14.4 31.4C8 28.6 4 23.4 4 17C4 7.6 12 1.2 23 1.2S42 7.6 42 17C42 23.4 38 28.6 31.6 31.4C28 33 25 35.6 23 39Z';

const drop = (color: string) =>
  `<path d="${DROP}" fill="${color}" stroke="white" stroke-width="1.6" stroke-linejoin="round"/>`;

/** White lines, in points from the middle of the pin's head. */
const sign = (lines: string) => `
  <g transform="translate(23 16.6)" fill="none" stroke="white" stroke-width="2"
    stroke-linecap="round" stroke-linejoin="round">${lines}</g>`;

const bike = `
  <circle cx="-7.6" cy="3.6" r="5"/><circle cx="7.6" cy="3.6" r="5"/>
  <path d="M-7.6 3.6L-4-3.4H4.8L-.2 3.6ZM-.2 3.6L-5-6.2M-7.2-6.4H-3M7.6 3.6L4-6.8H7"/>`;

const eBike = `<g transform="translate(0 3.4) scale(.94)">${bike}</g>
  <path d="M2.2-13.4L-3.2-7.3H-.3L-1.7-2.9L3.8-8.9H.9Z" fill="white" stroke="none"/>`;

const locker = `
  <rect x="-9" y="-9.6" width="18" height="19.4" rx="2.4"/>
  <rect x="-4.4" y="-1" width="8.8" height="7" rx="1.4" fill="white" stroke="none"/>
  <path d="M-2.6-.6V-2.6A2.6 2.6 0 0 1 2.6-2.6V-.6" stroke-width="1.7"/>`;

const scooter = `
  <path d="M1.6-9.6H5.4L8.2 3.4M-6.4 6.2H2.4Q3.2 1.8 7.6.8"/>
  <circle cx="-8.6" cy="6.4" r="2.5"/><circle cx="8.8" cy="6.4" r="2.5"/>`;

const kayak = `
  <path d="M-13.6 3.4Q0 6.2 13.6 3.4Q9.6 9.4 0 9.4T-13.6 3.4Z" fill="white" stroke-width="1.2"/>
  <circle cy="-7.4" r="2.8" fill="white" stroke="none"/>
  <path d="M0-1.6V3.4" stroke-width="5"/>
  <path d="M-9-4.6L9-.6" stroke-width="1.7"/>
  <path d="M-11.6-5.2L-9.6-4.7M9.6-.5L11.6 0" stroke-width="3.8"/>`;

const racket = `
  <path d="M-3.4-8.8A6.6 6.6 0 0 1 5.6.4Q2.6 3.2-1.2 1.8L-6.6 7.4-9 5 -3.4-.4Q-5.8-5.8-3.4-8.8Z" fill="white"/>
  <circle cx="8.6" cy="6" r="2.8" fill="white" stroke="none"/>`;

/** Two pins that share their tip. The one behind leans to the left, where no number covers it. */
const pair = (color: string, lines: string) => `
  <g transform="translate(23 39) scale(.9)">
    <g transform="rotate(-14) translate(-23 -39)">${drop(colors.kayak)}</g>
    <g transform="rotate(6) translate(-23 -39)">${drop(color)}</g>
    <g transform="translate(-20.7 -39)">${sign(lines)}</g>
  </g>`;

const pins = {
  'pedal-bike': drop(colors.bike) + sign(bike),
  'electric-bike': drop(colors.eBike) + sign(eBike),
  'bike-locker': drop(colors.locker) + sign(locker),
  'scooter-v2': drop(colors.scooter) + sign(scooter),
  kayak: drop(colors.kayak) + sign(kayak),
  'recreational-locker': drop(colors.games) + sign(racket),
  'dual-system-pedal-bike': pair(colors.bike, bike),
  'dual-system-electric-bike': pair(colors.eBike, eBike),
  'parking-green-template': drop(colors.scooter),
};

const pinPictures = Object.entries(pins).flatMap(([name, draw]) =>
  [1, 2, 3].map(scale => [
    `locationPins/${name}${scale === 1 ? '' : `@${scale}x`}`,
    {
      width: WIDTH * scale,
      height: HEIGHT * scale,
      draw: `<g transform="scale(${scale})">${draw}</g>`,
    },
  ]),
);

const placeholderPin = `
  <ellipse cx="120" cy="190" rx="30" ry="6" fill="${ink.navy}" opacity=".25"/>
  <path d="M120 190C106 162 74 138 74 98A46 46 0 0 1 166 98C166 138 134 162 120 190Z"
    fill="${ink.navy}" stroke="white" stroke-width="6" stroke-linejoin="round"/>
  <circle cx="120" cy="98" r="17" fill="white"/>`;

/** Shown for a station without a picture. Screens crop it to a circle. */
const stationPlaceholder = `
  <rect width="240" height="240" fill="${ink.sky}"/>
  <path d="M0 150Q60 112 122 142T240 126V240H0Z" fill="${ink.farHill}"/>
  <path d="M0 190Q84 152 150 180T240 172V240H0Z" fill="${ink.nearHill}"/>
  ${placeholderPin}`;

/** Shown for a unit without a picture, as wide as the screen. */
const unitPlaceholder = `
  <rect width="720" height="400" fill="${ink.sky}"/>
  <path d="M0 250Q150 176 330 232T720 196V400H0Z" fill="${ink.farHill}"/>
  <path d="M0 318Q220 236 420 300T720 276V400H0Z" fill="${ink.nearHill}"/>
  <g transform="translate(240 96)">${placeholderPin}</g>`;

export const mapPictures = {
  ...Object.fromEntries(pinPictures),
  'station-placeholder': { width: 240, draw: stationPlaceholder },
  'unit-placeholder': { width: 720, height: 400, draw: unitPlaceholder },
};
