import { ink } from '../ink';
import { bike } from './parts/bike';
import { grippingHand } from './parts/hand';
import { animate } from './parts/motion';
import { arrow, at, ground, round, shade, tick } from './parts/scene';
import { type Pictures, card, page } from './picture';

type Point = readonly [x: number, y: number];
type Curve = readonly [Point, Point, Point, Point];

/** The first half of the cable: from the basket to the back of the rack's post. */
const cableToPost: Curve = [
  [330, 96],
  [350, 220],
  [600, 130],
  [604, 250],
];
/** The second half of the cable: from the back of the post to the lock on the fork. */
const cableToLock: Curve = [
  [604, 250],
  [606, 330],
  [440, 330],
  [318, 296],
];

/** Cuts off the rest of a curve. Also returns the position and direction of the new end. */
function cutCurve([a, b, c, d]: Curve, share: number) {
  const between = (from: Point, to: Point): Point => [
    round(from[0] + (to[0] - from[0]) * share),
    round(from[1] + (to[1] - from[1]) * share),
  ];
  const ab = between(a, b);
  const bc = between(b, c);
  const cd = between(c, d);
  const first = between(ab, bc);
  const second = between(bc, cd);
  const end = between(first, second);
  return {
    line: `M${a.join(' ')}C${[...ab, ...first, ...end].join(' ')}`,
    end,
    turn: (Math.atan2(second[1] - first[1], second[0] - first[0]) * 180) / Math.PI,
  };
}

const pin = `
  <path d="M0 0H52" stroke="${shade.steel}" stroke-width="16" stroke-linecap="round"/>
  <path d="M-16 0H22" stroke="${ink.coral}" stroke-width="34" stroke-linecap="round"/>`;

/** A dotted line that shows where the cable must go. */
const dottedLine = (curve: Curve) =>
  `<path d="${cutCurve(curve, 1).line}" fill="none" stroke="${shade.coralLight}" stroke-width="8"
    stroke-linecap="round" stroke-dasharray="2 20"/>`;

const cable = (line: string) =>
  `<path d="${line}" fill="none" stroke="${ink.coral}" stroke-width="18" stroke-linecap="round"/>`;

/** The front of a bike beside a rack. `out` is how far the cable is pulled out, from 0 to 1. */
function cableRoundRack(out: number, lamp: string, { showsDots = false, wheelTurn = 0 } = {}) {
  const first = cutCurve(cableToPost, Math.min(out * 2, 1));
  const second = cutCurve(cableToLock, Math.max(out * 2 - 1, 0));
  return `
    <path d="M0 500H720V900H0Z" fill="${ink.farHill}"/>
    ${at(-10, 500, bike({ lock: 'none', wheelTurn }), { scale: 2 })}
    ${showsDots ? dottedLine(cableToLock) : ''}
    ${out > 0.5 ? cable(second.line) + at(...second.end, pin, { turn: second.turn }) : ''}
    <path d="M560 500V150Q560 110 600 110H740" fill="none" stroke="${shade.steel}"
      stroke-width="34" stroke-linecap="round"/>
    ${showsDots ? dottedLine(cableToPost) : ''}${cable(first.line)}${out <= 0.5 ? at(...first.end, pin, { turn: first.turn }) : ''}
    <rect x="196" y="246" width="76" height="92" rx="22" fill="${ink.navy}"/>
    <circle cx="234" cy="276" r="11" fill="${lamp}"/>`;
}

export const racks: Pictures = {
  'kingmeter/rackLock.gif': {
    ...card,
    seconds: 4,
    draw(time) {
      const out = animate(time, [0.4, 0.12], [2, 1]);
      const lamp = out < 1 ? ink.coral : shade.green;
      return `${ground}
        ${cableRoundRack(out, lamp, { showsDots: out < 1 })}
        ${tick(640, 420, time, 2.6)}`;
    },
  },
  'kingmeter/kingmeter_unlocking_tutorial.gif': {
    ...page,
    seconds: 4.2,
    draw(time) {
      const out = animate(time, [1.4, 1], [2.8, 0.04]);
      const lamp = time < 1.3 ? ink.coral : shade.green;
      return `${ground}
        ${at(0, 200, cableRoundRack(out, lamp, { wheelTurn: animate(time, [0.5, 0], [1.2, 24]) }))}
        ${time < 1.2 ? arrow('M136 728A220 220 0 0 0 340 732', ink.white) : ''}
        ${tick(640, 420, time, 3)}`;
    },
  },
  'onBikeLock/oBikeLock.gif': {
    ...card,
    seconds: 3.8,
    draw(time) {
      const x = animate(time, [0.5, 232], [1.2, 320]);
      return `${ground}
        <path d="M0 470H720V540H0Z" fill="${ink.farHill}"/>
        <path d="M520 470V226Q520 186 560 186H620Q660 186 660 226V470Z" fill="${ink.navy}"/>
        ${at(x, 470, bike({ lock: 'none', wheelTurn: (x / 84) * 57 }), { scale: 1.1 })}
        <path d="M482 470V416Q482 386 512 386H660V470Z" fill="${shade.navyLight}"/>
        <circle cx="622" cy="228" r="17" fill="${time < 1.2 ? ink.coral : shade.green}"/>
        ${at(x - 46, 190, grippingHand, { turn: 180, scale: 0.66 })}
        ${time < 1 ? arrow('M390 90H500') : ''}
        ${time > 1.6 && time < 2.4 ? arrow('M110 90H30') : ''}
        ${tick(640, 100, time, 2.5)}`;
    },
  },
};
