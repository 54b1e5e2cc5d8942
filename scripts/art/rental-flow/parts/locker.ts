import { ink } from '../../ink';
import { round, shade } from './scene';

type Size = { width: number; height: number };

/**
 * A door that is hinged on the left and opens towards the viewer, from 0 to 90 degrees. `on` places
 * a drawing on it: `across` and `down` are shares of the door's width and height, from 0 to 1.
 */
export function door({ width, height }: Size, degrees: number) {
  const angle = (degrees * Math.PI) / 180;
  const narrowed = Math.cos(angle);
  const nearer = 0.3 * Math.sin(angle) * (width / height);
  const point = (across: number, down: number) => ({
    x: round(across * width * narrowed),
    y: round(height * (0.5 + (down - 0.5) * (1 + nearer * across))),
  });
  const corners = (...parts: [number, number][]) =>
    parts
      .map(([across, down]) => point(across, down))
      .map(({ x, y }) => `${x} ${y}`)
      .join('L');

  return {
    point,
    panel: `
      <path d="M${corners([0, 0], [1, 0], [1, 1], [0, 1])}Z" fill="${ink.teal}"
        stroke="${ink.teal}" stroke-width="6" stroke-linejoin="round"/>
      <path d="M${corners([1, 0], [1, 1])}" stroke="${shade.deepTeal}" stroke-width="8"
        stroke-linecap="round"/>`,
    slats: (...downs: number[]) =>
      `<path fill="none" stroke="${shade.deepTeal}" stroke-width="9" stroke-linecap="round" d="${downs
        .map(down => `M${corners([0.28, down], [0.72, down])}`)
        .join('')}"/>`,
    on: (across: number, down: number, drawing: string) => {
      const { x, y } = point(across, down);
      return `<g transform="translate(${x} ${y}) scale(${round(Math.max(narrowed, 0.05))} 1)">${drawing}</g>`;
    },
  };
}

/** The inside of an open locker between two closed ones. Its top left corner is at 0, 0. */
export function openLocker({ width, height }: Size, things: string) {
  const neighbour = (x: number) => `
    <rect x="${x}" width="${width}" height="${height}" rx="4" fill="${shade.paleTeal}"/>
    <path d="M${x + width * 0.28} ${height * 0.12}h${width * 0.44}m0 ${height * 0.05}h${-width * 0.44}m0
      ${height * 0.05}h${width * 0.44}" fill="none" stroke="${shade.paleTealDark}" stroke-width="9"
      stroke-linecap="round"/>
    <rect x="${x + width * 0.88}" y="${height * 0.31}" width="30" height="84" rx="15"
      fill="${shade.paleTealDark}"/>`;
  return `
    <rect x="${-width - 34}" y="-18" width="${3 * width + 68}" height="${height + 36}"
      fill="${ink.white}"/>
    ${neighbour(-width - 18)}${neighbour(width + 18)}
    <rect width="${width}" height="${height}" fill="${shade.inside}"/>
    <path d="M0 0H${width}V22H26V${height}H0Z" fill="${shade.insideDark}"/>
    <path d="M0 ${height - 24}H${width}V${height}H0Z" fill="${shade.steel}"/>
    ${things}`;
}

/** A door's lock with its lamp. */
export const latch = (color: string) => `
  <rect x="-17" y="-42" width="34" height="84" rx="15" fill="${ink.navy}"/>
  <circle cy="-18" r="9" fill="${color}"/>`;
