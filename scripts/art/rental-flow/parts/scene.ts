import { ink } from '../../ink';
import { animate } from './motion';

/** The colours of the rental flows' pictures, besides those in `ink`. */
export const shade = {
  navyLight: '#3E5A8C',
  navyDark: '#10213F',
  deepTeal: '#008A90',
  paleTeal: '#A6DFE0',
  paleTealDark: '#86CBCD',
  rubber: '#4A5F82',
  lawn: '#B4E5DF',
  inside: '#C3D5E4',
  insideDark: '#A5BCD0',
  steel: '#8FA5BC',
  steelLight: '#CBD7E3',
  coralLight: '#FBB5AE',
  coralDark: '#E2665D',
  coralDeep: '#C44F47',
  skin: '#D99A73',
  skinDark: '#B5754F',
  sunDark: '#F0B63C',
  green: '#2FBF71',
};

export const round = (value: number) => Math.round(value * 100) / 100;

export const ground = `<rect width="100%" height="100%" fill="${ink.sky}"/>`;

type Place = { scale?: number; turn?: number };

export const at = (x: number, y: number, drawing: string, { scale = 1, turn = 0 }: Place = {}) =>
  `<g transform="translate(${round(x)} ${round(y)}) rotate(${round(turn)}) scale(${round(scale)})">${drawing}</g>`;

/** An arrow along a path, which shows the way to move something. */
export const arrow = (line: string, color = ink.coral) => `
  <marker id="head${color.slice(1)}" viewBox="-3 -3 6 6" markerWidth="3.4" markerHeight="3.4" orient="auto">
    <path d="M-1.6 -2L1.6 0L-1.6 2Z" fill="${color}" stroke="${color}" stroke-width="1"
      stroke-linejoin="round"/>
  </marker>
  <path d="${line}" fill="none" stroke="${color}" stroke-width="18" stroke-linecap="round"
    marker-end="url(#head${color.slice(1)})"/>`;

/** A yellow circle, drawn behind the thing that the rider should look at. */
export const spot = `<circle r="64" fill="${ink.sun}"/>`;

const done = `
  <circle r="58" fill="${ink.white}"/><circle r="47" fill="${shade.green}"/>
  <path d="M-21 1L-6 17L22 -15" fill="none" stroke="${ink.white}" stroke-width="13"
    stroke-linecap="round" stroke-linejoin="round"/>`;

/** A tick that pops up once a lock holds or a photo is taken. */
export function tick(x: number, y: number, time = 1, start = 0) {
  const scale = animate(time, [start, 0], [start + 0.2, 1.15], [start + 0.3, 1]);
  return scale > 0 ? at(x, y, done, { scale }) : '';
}

/** Short lines around a point, which stand for a click or a light. */
export function rays(radius: number, length: number, color: string) {
  const lines = Array.from({ length: 8 }, (_, index) => {
    const x = Math.cos((index * Math.PI) / 4);
    const y = Math.sin((index * Math.PI) / 4);
    const end = radius + length;
    return `M${round(x * radius)} ${round(y * radius)}L${round(x * end)} ${round(y * end)}`;
  }).join('');
  return `<path d="${lines}" fill="none" stroke="${color}" stroke-width="10" stroke-linecap="round"/>`;
}
