import { ink } from '../ink';
import { paddler, rider } from './backdrops';
import { beanBag, cornholeBoard, lawn, racket, volleyball } from './lawnGames';
import { bike } from './parts/bike';
import { grippingHand } from './parts/hand';
import { kayak, lifeVest, paddle } from './parts/kayak';
import { door, latch, openLocker } from './parts/locker';
import { at, ground, shade, tick } from './parts/scene';
import type { Pictures } from './picture';

/** A step of the introduction for new riders. The app shows it in 330 by 280. */
const step = (draw: string) => ({ width: 720, height: 611, draw });

const code = `
  <rect x="-54" y="-54" width="108" height="108" rx="10" fill="${ink.white}"/>
  <g fill="none" stroke="${ink.navy}" stroke-width="8">
    <path d="M-40 -40h24v24h-24ZM16 -40h24v24h-24ZM-40 16h24v24h-24Z"/>
    <path d="M-6 -44v18M6 -18v14M-44 -4h18M-12 4h24M22 -4h22M4 18v26M18 22h12M30 36h14M-8 30h6"/>
  </g>`;

/** A phone, 230 by 430, that has found a QR code. */
const scanner = `
  ${at(26, 250, grippingHand, { turn: -6, scale: 0.9 })}
  <rect x="-115" y="-215" width="230" height="430" rx="38" fill="${ink.navy}"/>
  <rect x="-99" y="-199" width="198" height="398" rx="26" fill="${ink.sky}"/>
  ${at(0, -16, code, { scale: 1.1 })}
  <path d="M-82 -62V-82Q-82 -98 -66 -98H-46M46 -98H66Q82 -98 82 -82V-62M82 30V50Q82 66 66 66H46
    M-46 66H-66Q-82 66 -82 50V30" fill="none" stroke="${shade.green}" stroke-width="11"
    stroke-linecap="round"/>
  <rect x="-62" y="120" width="124" height="36" rx="18" fill="${ink.teal}"/>`;

const scan = (thing: string) => step(`${ground}${thing}${at(540, 320, scanner)}`);

const outdoors = `
  ${ground}
  <circle cx="590" cy="110" r="46" fill="${ink.sun}"/>
  <path d="M0 400Q170 270 360 380T720 320V611H0Z" fill="${ink.farHill}"/>
  <path d="M0 500Q260 440 460 480T720 460V611H0Z" fill="${ink.nearHill}"/>`;

const ripple = (x: number, y: number) => `M${x} ${y}q22 -10 44 0t44 0`;

const water = `
  <rect width="720" height="611" fill="${ink.nearHill}"/>
  <path d="${ripple(60, 90)}${ripple(250, 60)}${ripple(560, 130)}${ripple(80, 330)}${ripple(580, 420)}
      ${ripple(140, 540)}${ripple(430, 560)}" fill="none" stroke="${ink.white}" stroke-width="7"
    stroke-linecap="round" opacity=".45"/>`;

const rack = (x: number) => `
  <path d="M${x} 520V410Q${x} 376 ${x + 34} 376T${x + 68} 410V520" fill="none"
    stroke="${shade.steel}" stroke-width="16" stroke-linecap="round"/>`;

const station = `
  <path d="M96 520V110" stroke="${ink.navy}" stroke-width="18" stroke-linecap="round"/>
  <rect x="36" y="66" width="120" height="120" rx="26" fill="${ink.navy}"/>
  <path d="M78 156V96H102Q122 96 122 114T102 132H78" fill="none" stroke="${ink.white}"
    stroke-width="14" stroke-linecap="round" stroke-linejoin="round"/>`;

const size = { width: 340, height: 440 };
const shut = door(size, 0);
const ajar = door(size, 64);

const shutDoor = at(
  70,
  90,
  `<rect x="-14" y="-14" width="368" height="468" rx="14" fill="${ink.navy}"/>
  ${shut.panel}${shut.slats(0.12, 0.17, 0.22)}${shut.on(0.86, 0.5, latch(shade.green))}
  ${at(130, 270, code)}`,
);

const putBack = (things: string) =>
  step(`${ground}
    ${at(190, 84, `${openLocker(size, things)}${ajar.panel}${ajar.slats(0.12, 0.17, 0.22)}`)}
    ${tick(620, 110)}`);

export const welcome: Pictures = {
  'welcome/bike1.png': scan(
    `<path d="M0 520H720V611H0Z" fill="${ink.farHill}"/>
    ${at(218, 530, bike())}${at(262, 316, code, { scale: 0.62 })}`,
  ),
  'welcome/bike2.png': step(outdoors + at(350, 530, rider, { scale: 0.94 })),
  'welcome/bike3.png': step(`${ground}
    <path d="M0 510H720V611H0Z" fill="${ink.farHill}"/>
    ${station}${rack(560)}${rack(330)}${at(400, 520, bike(), { scale: 1.12 })}${tick(620, 110)}`),

  'welcome/kayak1.png': scan(
    `${at(170, 306, kayak, { scale: 1.25, turn: 14 })}${at(310, 306, paddle, { scale: 1.2, turn: 14 })}
    ${at(150, 400, code, { scale: 0.62, turn: 14 })}`,
  ),
  'welcome/kayak2.png': step(water + at(360, 290, paddler, { turn: 62, scale: 1.12 })),
  'welcome/kayak3.png': putBack(
    `${at(264, 224, kayak)}${at(190, 224, paddle)}${at(132, 356, lifeVest, { scale: 0.8 })}`,
  ),

  'welcome/door1.png': scan(shutDoor),
  'welcome/door2.png': step(`
    <g transform="scale(.76)">${lawn}</g>
    ${at(190, 270, cornholeBoard, { scale: 1.05 })}
    ${at(330, 520, beanBag(ink.coral, ink.white), { turn: -12 })}
    ${at(150, 540, beanBag(ink.navy, ink.white), { turn: 9 })}
    ${at(440, 190, racket, { turn: -16 })}${at(580, 250, racket, { turn: 22 })}
    ${at(560, 480, volleyball)}`),
  'welcome/door3.png': putBack(
    `${at(232, 296, cornholeBoard, { scale: 0.62 })}${at(136, 366, volleyball, { scale: 0.6 })}
    ${at(150, 180, racket, { scale: 0.62, turn: -10 })}`,
  ),
};
