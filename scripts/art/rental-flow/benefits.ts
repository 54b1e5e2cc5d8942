import { brandMark } from '../../../src/assets/brandMark';
import { ink } from '../ink';
import { racket, volleyball } from './lawnGames';
import { bike } from './parts/bike';
import { kayak } from './parts/kayak';
import { at, ground, shade } from './parts/scene';
import type { Pictures } from './picture';

const benefit = (draw: string) => ({ width: 300, height: 360, draw: `${ground}${draw}` });

const clock = `
  <circle cx="150" cy="190" r="104" fill="${ink.white}" stroke="${ink.navy}" stroke-width="20"/>
  <path d="M150 128V190L192 214" fill="none" stroke="${ink.navy}" stroke-width="16"
    stroke-linecap="round" stroke-linejoin="round"/>
  <path d="M150 80C110 20 50 40 84 78Q104 92 150 84Q196 92 216 78C250 40 190 20 150 80Z"
    fill="${ink.coral}"/>
  <circle cx="150" cy="80" r="17" fill="${shade.coralDark}"/>`;

const percent = `
  <path d="M150 62L184 86L226 84L238 124L272 150L258 189L272 228L238 252L226 292L184 290L150 316L116 290
    L74 292L62 252L28 228L42 189L28 150L62 124L74 84L116 86Z" fill="${ink.coral}" stroke="${ink.coral}"
    stroke-width="12" stroke-linejoin="round"/>
  <g fill="none" stroke="${ink.white}" stroke-width="17" stroke-linecap="round">
    <path d="M196 138L104 240"/><circle cx="110" cy="146" r="22"/><circle cx="190" cy="232" r="22"/>
  </g>`;

const coin = (x: number, y: number) => `
  <path d="M${x - 66} ${y}v26a66 24 0 0 0 132 0v-26Z" fill="${shade.sunDark}"/>
  <ellipse cx="${x}" cy="${y}" rx="66" ry="24" fill="${ink.sun}"/>
  <ellipse cx="${x}" cy="${y}" rx="40" ry="13" fill="none" stroke="${shade.sunDark}" stroke-width="6"/>`;

const coins = [
  [104, 270],
  [104, 236],
  [104, 202],
  [196, 290],
  [196, 256],
  [196, 222],
  [196, 188],
  [196, 154],
  [196, 120],
]
  .map(([x = 0, y = 0]) => coin(x, y))
  .join('');

const noFee = `
  <path d="M62 118L150 52L238 118V292Q238 308 222 308H78Q62 308 62 292Z" fill="${ink.teal}"
    stroke="${ink.teal}" stroke-width="12" stroke-linejoin="round"/>
  <circle cx="150" cy="112" r="17" fill="${ink.sky}"/>
  <circle cx="150" cy="214" r="52" fill="${ink.sun}"/>
  <circle cx="150" cy="214" r="34" fill="none" stroke="${shade.sunDark}" stroke-width="8"/>
  <path d="M88 272L212 156" stroke="${ink.white}" stroke-width="34" stroke-linecap="round"/>
  <path d="M88 272L212 156" stroke="${ink.coral}" stroke-width="18" stroke-linecap="round"/>`;

const vexoMark = `
  <circle cx="96" cy="96" r="96" fill="${ink.navy}"/>
  <g transform="translate(${92 - 62} ${96 - (62 * brandMark.height) / brandMark.width}) scale(${124 / brandMark.width})">
    <path d="${brandMark.letter}" fill="${ink.white}"/>
    <path d="${brandMark.stripes[0]}" fill="${ink.teal}"/>
    <path d="${brandMark.stripes[1]}" fill="${ink.coral}"/>
  </g>`;

export const benefits: Pictures = {
  'membership/freeTime.png': benefit(clock),
  'membership/discount.png': benefit(percent),
  'membership/moneyOff.png': benefit(coins),
  'membership/noBase.png': benefit(noFee),
  'vexo/vexoMini.png': { width: 192, height: 192, draw: vexoMark },
  'vexo/bike.png': benefit(at(149, 250, bike(), { scale: 0.64 })),
  'vexo/ebike.png': benefit(at(149, 250, bike({ electric: true }), { scale: 0.64 })),
  'vexo/kayak.png': benefit(
    at(104, 180, kayak, { scale: 0.76 }) +
      at(214, 120, racket, { turn: 14, scale: 0.62 }) +
      at(212, 276, volleyball, { scale: 0.56 }),
  ),
};
