import { ink } from '../ink';
import { grippingHand, pointingHand } from './hand';
import { along } from './motion';
import type { Pictures } from './picture';
import { leverTip, onWheel, pinHole, ringLock } from './ringLock';
import { arrow, at, ground, rays, shade, tick } from './scene';

const finger = (closed: number, away: number) => {
  const { x, y } = leverTip(closed);
  return at(x - away * 0.6, y - 16 - away, pointingHand, { turn: 152, scale: 0.95 });
};

const downArrow = arrow('M76 250Q66 320 92 384');

/** A cable's plug whose pin has its tip at 0, 0 and points right, held by a hand from above. */
const plug = `
  <path d="M-180 0Q-290 0 -460 190" fill="none" stroke="${ink.navy}" stroke-width="26"/>
  <path d="M-60 0H-4" stroke="${shade.steel}" stroke-width="22" stroke-linecap="round"/>
  <path d="M-196 0H-74" stroke="${ink.coral}" stroke-width="50" stroke-linecap="round"/>
  ${at(-104, 0, grippingHand, { turn: 180, scale: 0.8 })}`;

const hole = `<circle r="21" fill="${shade.navyDark}" stroke="${ink.white}" stroke-width="6"/>`;

const plugIn = (distance: number) =>
  at(pinHole.x, pinHole.y, hole) +
  at(pinHole.x - distance * 0.94, pinHole.y - distance * 0.34, plug, { turn: 20 });

/** In, then two short pulls that show that it holds. */
const pinDistance = (time: number) =>
  along(time, [0.4, 130], [1.1, 0], [1.6, 0], [1.75, 8], [1.9, 0], [2.05, 8], [2.2, 0]);

const soundWaves = (count: number) =>
  Array.from({ length: count }, (_, index) => {
    const size = 34 + index * 32;
    return `<path d="M${size * 0.7} ${-size * 0.7}A${size} ${size} 0 0 1 ${size * 0.7} ${size * 0.7}"
      fill="none" stroke="${ink.coral}" stroke-width="12" stroke-linecap="round"/>`;
  }).join('');

const hub = { x: 420, y: 590 };

export const ringLocks: Pictures = {
  'AxaV1/ringlock.gif': {
    width: 720,
    height: 540,
    seconds: 3.4,
    draw(time) {
      const closed = along(time, [0.5, 0], [1.3, 1]);
      const away = along(time, [1.6, 0], [2.1, 420]);
      return `${ground(720, 540)}
        ${at(hub.x, hub.y, ringLock({ closed }) + finger(closed, away))}
        ${time < 0.9 ? downArrow : ''}
        ${tick(620, 100, time, 1.7)}`;
    },
  },
  'AxaV2/cableLockV2.gif': {
    width: 720,
    height: 540,
    seconds: 3.6,
    draw: time => `${ground(720, 540)}
      ${at(430, 700, ringLock({ closed: 1 }) + plugIn(pinDistance(time)), { scale: 1.3 })}
      ${tick(620, 100, time, 2.3)}`,
  },
  'AxaV2/axa_locking_tutorial.gif': {
    width: 720,
    height: 540,
    seconds: 5,
    draw(time) {
      const closed = along(time, [0.4, 0], [1, 1]);
      const away = along(time, [1.2, 0], [1.6, 420]);
      const hand =
        time < 1.6
          ? finger(closed, away)
          : plugIn(pinDistance(time - 1.5) + along(time, [1.6, 200], [2, 0]));
      return `${ground(720, 540)}
        ${at(hub.x, hub.y, ringLock({ closed }) + hand)}
        ${time < 0.7 ? downArrow : ''}
        ${tick(620, 100, time, 3.8)}`;
    },
  },
  'AxaV2/axa_unlocking_tutorial.gif': {
    width: 720,
    height: 960,
    seconds: 4,
    draw(time) {
      const wheelTurn = along(time, [0.5, 0], [1.4, 10]);
      const closed = along(time, [1.8, 1], [2.5, 0]);
      const push = onWheel(-0.95 + wheelTurn / 57, 345);
      const away = along(time, [1.5, 0], [2, 420]);
      const { x, y } = leverTip(1);
      return `${ground(720, 960)}
        ${at(
          400,
          850,
          `${ringLock({ closed, wheelTurn })}
          ${time < 1 ? at(x + 130, y + 20, rays(30, 20, ink.coral)) : ''}
          ${at(push.x + away, push.y, pointingHand, { turn: -50 })}`,
          { scale: 1.2 },
        )}
        ${tick(590, 260, time, 2.6)}`;
    },
  },
  'omni/ringLockOmniNoCable.gif': {
    width: 720,
    height: 540,
    seconds: 4.4,
    draw(time) {
      const closed = along(time, [0.5, 0], [1.3, 1]);
      const away = along(time, [1.5, 0], [2, 420]);
      const beeps = [1.4, 2.4, 2.8].some(start => time >= start && time < start + 0.25);
      return `${ground(720, 540)}
        ${at(hub.x, hub.y, ringLock({ closed, make: 'slider' }) + finger(closed, away))}
        ${time < 0.9 ? downArrow : ''}
        ${beeps ? at(500, 150, soundWaves(2)) : ''}
        ${tick(620, 100, time, 3)}`;
    },
  },
  'omni/omniinstruction.png': {
    width: 1080,
    height: 810,
    draw: `${ground(1080, 810)}
      ${at(630, 885, ringLock({ closed: 1, make: 'slider' }) + finger(1, 0), { scale: 1.5 })}
      ${at(0, 0, downArrow, { scale: 1.5 })}`,
  },
};
