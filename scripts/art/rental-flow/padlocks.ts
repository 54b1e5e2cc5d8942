import { ink } from '../ink';
import { pointingHand } from './parts/hand';
import { animate } from './parts/motion';
import { at, ground, rays, shade } from './parts/scene';
import { type Pictures, card } from './picture';

/** A padlock whose button is at 0, 0. `open` is how far the shackle is out, from 0 to 1. */
const padlock = (open: number, pressed: boolean, light: string) => `
  ${at(
    0,
    -open * 54,
    `<path d="M-78 -60V-190A78 78 0 0 1 78 -190V-112" fill="none" stroke="${shade.steel}"
      stroke-width="40" stroke-linecap="round"/>
    <path d="M-86 -60V-190A86 86 0 0 1 0 -276" fill="none" stroke="${shade.steelLight}"
      stroke-width="10"/>`,
  )}
  <rect x="-140" y="-130" width="280" height="260" rx="54" fill="${ink.navy}"/>
  <path d="M0 -130H86Q140 -130 140 -76V76Q140 130 86 130H0Z" fill="${shade.navyDark}"/>
  <circle r="66" fill="none" stroke="${light}" stroke-width="16"/>
  <circle r="${pressed ? 41 : 46}" fill="${pressed ? shade.steel : shade.steelLight}"/>`;

export const padlocks: Pictures = {
  'padlock/padlock.gif': {
    ...card,
    seconds: 3.8,
    draw(time) {
      const away = animate(time, [0, 26], [0.3, 0], [2.1, 0], [2.6, 330]);
      const held = Math.min(Math.max((time - 0.3) / 1.5, 0), 1);
      const green = held === 1;
      const open = animate(time, [2, 0], [2.25, 1]);
      const ring = 2 * Math.PI * 66;
      return `${ground}
        ${at(
          340,
          362,
          `${padlock(open, away < 3, green ? shade.green : ink.coral)}
          <circle r="66" transform="rotate(-90)" fill="none" stroke="${shade.green}" stroke-width="16"
            stroke-dasharray="${(ring * held).toFixed(1)} ${ring.toFixed(1)}"/>
          ${green ? rays(92, 22, shade.green) : ''}
          ${at(away * 0.7, away, pointingHand, { turn: -38 })}`,
        )}`;
    },
  },
};
