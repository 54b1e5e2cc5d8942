import { ink } from '../../ink';
import { round, shade } from './scene';

const WHEEL_RADIUS = 330;
/** The lock is a ring around the tyre. */
const RING_RADIUS = 122;
/** Where the lock's body ends on either side, in radians from its top. */
const BODY_END = 2.1;

const yaw = (50 * Math.PI) / 180;
const pitch = (15 * Math.PI) / 180;
const lean = (10 * Math.PI) / 180;

type Point = { x: number; y: number };

/** Projects a point, given by its distance from the hub, as seen from behind on the left. */
function project(forward: number, up: number, right: number): Point {
  const depth = forward * Math.sin(yaw) + right * Math.cos(yaw);
  return {
    x: round(right * Math.sin(yaw) - forward * Math.cos(yaw)),
    y: round(-up * Math.cos(pitch) - depth * Math.sin(pitch)),
  };
}

const line = (points: Point[]) => `M${points.map(({ x, y }) => `${x} ${y}`).join('L')}`;

const curve = (from: number, to: number, point: (angle: number) => Point) =>
  line(Array.from({ length: 121 }, (_, index) => point(from + ((to - from) * index) / 120)));

export const onWheel = (angle: number, radius = WHEEL_RADIUS, right = 0) =>
  project(Math.sin(angle) * radius, Math.cos(angle) * radius, right);

/** A point of the lock's ring; 0 is its top, negative angles lie on the rider's side. */
const onRing = (angle: number, radius = RING_RADIUS) =>
  onWheel(lean, WHEEL_RADIUS - 14 + Math.cos(angle) * radius, Math.sin(angle) * radius);

const leverAngle = (closed: number) => -1.15 - closed * 0.8;

/** Where a finger pushes the lever. */
export const leverTip = (closed: number) => onRing(leverAngle(closed), RING_RADIUS + 66);

/** Where the closed bolt runs between two spokes. */
export const boltCrossing = onRing(Math.PI);

/** Where the pin of a cable goes in. */
export const pinHole = onRing(-0.62);

type State = {
  /** How far the bolt is through the spokes, from 0 to 1. */
  closed: number;
  lamp?: string;
  wheelTurn?: number;
  make?: 'lever' | 'slider';
};

/** A rear wheel with its ring lock, from behind on the left. The hub is 0, 0. */
export function ringLock({ closed, lamp, wheelTurn = 0, make = 'lever' }: State) {
  const boltEnd = -BODY_END - (2 * Math.PI - 2 * BODY_END + 0.1) * closed;
  const bolt = (to: number) =>
    closed > 0
      ? `<path d="${curve(-BODY_END + 0.2, to, onRing)}" stroke="${ink.coral}" stroke-width="24"/>`
      : '';
  const spokes = Array.from({ length: 18 }, (_, index) => {
    const angle = ((index * 20 + wheelTurn) * Math.PI) / 180;
    return line([onWheel(0, 0), onWheel(angle, WHEEL_RADIUS * 0.9)]);
  }).join('');
  const lever = leverAngle(closed);
  const light = onRing(0);

  return `<g fill="none" stroke-linecap="round" stroke-linejoin="round">
    <path d="${line([onWheel(lean, 0, 60), onWheel(lean, WHEEL_RADIUS * 2.4, 60)])}"
      stroke="${shade.deepTeal}" stroke-width="26"/>
    <path d="${curve(0, BODY_END, onRing)}" stroke="${shade.navyDark}" stroke-width="52"/>
    ${bolt(boltEnd)}
    <path d="${spokes}" stroke="${shade.steel}" stroke-width="7"/>
    <path d="${curve(0, 2 * Math.PI, angle => onWheel(angle, WHEEL_RADIUS * 0.9))}"
      stroke="${shade.steelLight}" stroke-width="22"/>
    <path d="${curve(0, 2 * Math.PI, angle => onWheel(angle))}"
      stroke="${shade.rubber}" stroke-width="46"/>
    <path d="${line([onWheel(0, 0, -60), onWheel(0, 0, 60)])}" stroke="${shade.rubber}"
      stroke-width="38"/>
    <path d="${line([onWheel(lean, 0, -60), onWheel(lean, WHEEL_RADIUS * 2.4, -60)])}"
      stroke="${ink.teal}" stroke-width="26"/>
    ${bolt(Math.max(boltEnd, -Math.PI))}
    <path d="${curve(-BODY_END, 0.4, onRing)}" stroke="${ink.navy}" stroke-width="60"/>
    <path d="${curve(leverAngle(0), leverAngle(1), onRing)}" stroke="${shade.navyLight}"
      stroke-width="14"/>
    ${
      make === 'lever'
        ? `<path d="${line([onRing(lever), onRing(lever, RING_RADIUS + 58)])}" stroke="${ink.coral}"
            stroke-width="30"/>`
        : `<circle cx="${onRing(lever, RING_RADIUS + 8).x}" cy="${onRing(lever, RING_RADIUS + 8).y}" r="34"
            fill="${ink.coral}"/>`
    }
    <circle cx="${light.x}" cy="${light.y}" r="12" fill="${lamp ?? (closed === 1 ? shade.green : ink.coral)}"/>
  </g>`;
}
