import { ink } from '../ink';
import { grippingHand, pointingHand } from './parts/hand';
import { animate } from './parts/motion';
import { boltCrossing, leverTip, onWheel, pinHole, ringLock } from './parts/ringLock';
import { arrow, at, ground, round, shade, spot, tick } from './parts/scene';
import { type Pictures, card, page } from './picture';

const finger = (closed: number, away: number) => {
  const { x, y } = leverTip(closed);
  return at(x - away * 0.6, y - 16 - away, pointingHand, { turn: 152, scale: 0.95 });
};

const downArrow = arrow('M76 250Q66 320 92 384');

const PLUG_TURN = (20 * Math.PI) / 180;

/** A hand from above puts the pin of a station rack's cable into the lock. */
function plugIn(distance: number) {
  const onPlug = (length: number) => ({
    x: round(pinHole.x - length * Math.cos(PLUG_TURN)),
    y: round(pinHole.y - length * Math.sin(PLUG_TURN)),
  });
  const tip = onPlug(distance);
  const end = onPlug(distance + 190);
  const middle = onPlug(distance + 110);
  return `
    <path d="M-366 200V-330" stroke="${shade.steel}" stroke-width="36" stroke-linecap="round"/>
    <path d="M${end.x} ${end.y}Q${end.x - 60} ${end.y - 20} -366 -150" fill="none"
      stroke="${ink.navy}" stroke-width="24"/>
    <circle cx="-366" cy="-150" r="26" fill="${ink.navy}"/>
    <circle cx="${pinHole.x}" cy="${pinHole.y}" r="21" fill="${shade.navyDark}" stroke="${ink.white}"
      stroke-width="6"/>
    <g stroke-linecap="round">
      <path d="M${tip.x} ${tip.y}L${end.x} ${end.y}" stroke="${shade.steel}" stroke-width="22"/>
      <path d="M${onPlug(distance + 72).x} ${onPlug(distance + 72).y}L${end.x} ${end.y}"
        stroke="${ink.coral}" stroke-width="48"/>
    </g>
    ${at(middle.x, middle.y, grippingHand, { turn: 200, scale: 0.78 })}`;
}

/** The distance of a cable's pin from the lock: it goes in, then two short pulls test it. */
const pinDistance = (time: number) =>
  animate(time, [0.5, 90], [1.1, 0], [1.6, 0], [1.75, 8], [1.9, 0], [2.05, 8], [2.2, 0]);

const soundWaves = `
  <path d="M24 -24A34 34 0 0 1 24 24M46 -46A66 66 0 0 1 46 46" fill="none" stroke="${ink.coral}"
    stroke-width="12" stroke-linecap="round"/>`;

const hub = { x: 420, y: 590 };

export const ringLocks: Pictures = {
  'AxaV1/ringlock.gif': {
    ...card,
    seconds: 3.4,
    draw(time) {
      const closed = animate(time, [0.5, 0], [1.3, 1]);
      const away = animate(time, [1.6, 0], [2.1, 420]);
      return `${ground}
        ${at(hub.x, hub.y, ringLock({ closed }) + finger(closed, away))}
        ${time < 0.9 ? downArrow : ''}
        ${tick(620, 100, time, 1.7)}`;
    },
  },
  'AxaV2/cableLockV2.gif': {
    ...card,
    seconds: 3.6,
    draw: time => `${ground}
      ${at(500, 680, ringLock({ closed: 1 }) + plugIn(pinDistance(time)), { scale: 1.25 })}
      ${tick(620, 100, time, 2.3)}`,
  },
  'AxaV2/axa_locking_tutorial.gif': {
    ...card,
    seconds: 5,
    draw(time) {
      const closed = animate(time, [0.4, 0], [1, 1]);
      const away = animate(time, [1.2, 0], [1.6, 420]);
      const hand =
        time < 1.6
          ? finger(closed, away)
          : plugIn(pinDistance(time - 1.5) + animate(time, [1.6, 200], [2, 0]));
      return `${ground}
        ${at(hub.x, hub.y, ringLock({ closed }) + hand)}
        ${time < 0.7 ? downArrow : ''}
        ${tick(620, 100, time, 3.8)}`;
    },
  },
  'AxaV2/axa_unlocking_tutorial.gif': {
    ...page,
    seconds: 4,
    draw(time) {
      // At first a spoke blocks the bolt, until the hand has turned the wheel a little.
      const wheelTurn = animate(time, [0.7, 10], [1.3, 20]);
      const closed = animate(time, [1.7, 1], [2.5, 0]);
      const grip = onWheel(((wheelTurn - 72) * Math.PI) / 180);
      const away = animate(time, [1.5, 0], [2, 300]);
      return `${ground}
        ${at(
          330,
          790,
          `${time < 1.2 ? at(boltCrossing.x, boltCrossing.y, spot) : ''}
          ${ringLock({ closed, wheelTurn, lamp: closed === 0 ? shade.green : ink.coral })}
          ${at(grip.x + away, grip.y - 30, grippingHand, { turn: -78, scale: 0.9 })}`,
          { scale: 1.1 },
        )}
        ${time < 1 ? arrow('M612 480Q572 380 490 330') : ''}
        ${tick(570, 300, time, 2.6)}`;
    },
  },
  'omni/ringLockOmniNoCable.gif': {
    ...card,
    seconds: 4.4,
    draw(time) {
      const closed = animate(time, [0.5, 0], [1.3, 1]);
      const away = animate(time, [1.5, 0], [2, 420]);
      const beeps = [1.4, 2.4, 2.8].some(start => time >= start && time < start + 0.25);
      return `${ground}
        ${at(hub.x, hub.y, ringLock({ closed, make: 'slider' }) + finger(closed, away))}
        ${time < 0.9 ? downArrow : ''}
        ${beeps ? at(500, 150, soundWaves) : ''}
        ${tick(620, 100, time, 3)}`;
    },
  },
};
