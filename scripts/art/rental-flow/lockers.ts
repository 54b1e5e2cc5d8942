import { ink } from '../ink';
import { bike } from './parts/bike';
import { grippingHand, pushingHand } from './parts/hand';
import { hull, kayak, lifeVest, paddle } from './parts/kayak';
import { door, latch, openLocker } from './parts/locker';
import { animate } from './parts/motion';
import { arrow, at, ground, rays, round, shade, tick } from './parts/scene';
import { type Pictures, card, page, sheet } from './picture';

const kayakGear = `
  ${at(316, 236, kayak)}${at(232, 236, paddle)}${at(178, 372, lifeVest, { scale: 0.9 })}`;

const tHandle = (turn: number) => `
  <circle r="74" fill="${shade.steelLight}"/>
  <circle r="74" fill="none" stroke="${shade.steel}" stroke-width="10"/>
  <rect x="-96" y="-23" width="192" height="46" rx="23" fill="${ink.coral}"
    transform="rotate(${round(turn)})"/>
  <circle r="13" fill="${shade.coralDark}"/>`;

const counterClockwise = arrow('M96 -82A126 126 0 0 0 -104 -70', ink.white);

const swingDoor = door({ width: 620, height: 690 }, 24);

const swingHandle = `
  <rect x="-44" y="-190" width="88" height="380" rx="40" fill="${shade.steelLight}"/>
  <rect x="-24" y="-170" width="48" height="260" rx="24" fill="${shade.steel}"/>
  <path d="M0 120L-210 60" stroke="${ink.coral}" stroke-width="56" stroke-linecap="round"/>
  <circle cy="120" r="22" fill="${shade.coralDark}"/>
  ${arrow('M-56 -130A240 240 0 0 0 -196 -40', ink.white)}
  <path d="M-150 128H-106L-94 208H-56L-128 300L-200 208H-162Z" fill="${ink.white}"
    stroke="${ink.white}" stroke-width="8" stroke-linejoin="round"/>`;

const magnifier = `
  <path d="M86 86L190 190" stroke="${ink.navy}" stroke-width="44" stroke-linecap="round"/>
  <circle r="120" fill="${shade.coralLight}" stroke="${ink.navy}" stroke-width="26"/>
  <path d="M-10 -66L14 -30L-12 -4L16 26L-4 62M14 -30L44 -44M-12 -4L-46 8" fill="none" stroke="${shade.coralDeep}"
    stroke-width="14" stroke-linecap="round" stroke-linejoin="round"/>
  <path d="M-76 -36A84 84 0 0 1 -36 -76" fill="none" stroke="${ink.white}" stroke-width="12"
    stroke-linecap="round"/>`;

export const lockers: Pictures = {
  'kayak-locking.gif': {
    ...card,
    seconds: 3.2,
    draw(time) {
      const size = { width: 390, height: 460 };
      const front = door(size, animate(time, [0.5, 72], [1.5, 0]));
      const hand = front.point(0.86, 0.62);
      const away = animate(time, [1.9, 0], [2.4, 330]);
      const shut = time >= 1.5;
      return `${ground}
        ${at(
          165,
          40,
          `${openLocker(size, kayakGear)}${front.panel}${front.slats(0.12, 0.17, 0.22)}
          ${front.on(0.92, 0.4, latch(shut ? shade.green : ink.coral))}
          ${shut && time < 1.9 ? at(392, 184, rays(58, 24, ink.coral)) : ''}
          ${at(hand.x - 20, hand.y + away, pushingHand, { scale: 0.72 })}`,
        )}
        ${tick(625, 100, time, 1.9)}`;
    },
  },
  'kayak-unlocking.gif': {
    ...page,
    seconds: 3.6,
    draw(time) {
      const size = { width: 390, height: 560 };
      const front = door(size, animate(time, [1.2, 0], [2, 66]));
      const grip = front.point(0.5, 0.02);
      const clicked = time >= 0.6;
      return `${ground}
        ${at(
          165,
          220,
          `${openLocker(size, at(0, 50, kayakGear))}${front.panel}${front.slats(0.82, 0.87, 0.92)}
          ${front.on(0.92, 0.14, latch(clicked ? shade.green : ink.coral))}
          ${clicked && time < 1.2 ? at(360, 78, rays(58, 26, ink.coral)) : ''}
          ${at(grip.x - 34, grip.y, grippingHand, { turn: 10, scale: 0.85 })}`,
        )}`;
    },
  },
  'thandle/thandle.gif': {
    width: 720,
    height: 720,
    seconds: 3.6,
    draw(time) {
      const size = { width: 420, height: 480 };
      const front = door(size, animate(time, [1.6, 0], [2.4, 62]));
      const handle = tHandle(animate(time, [0.5, 0], [1.4, -90]));
      return `${ground}
        ${at(
          150,
          120,
          `${openLocker(size, at(212, 452, bike({ lock: 'none' }), { scale: 0.82 }))}${front.panel}
          ${front.on(0.6, 0.52, handle + (time < 1.5 ? counterClockwise : ''))}`,
        )}`;
    },
  },
  'swing/img.png': {
    ...sheet,
    draw: `${ground}
      ${at(
        250,
        60,
        `${openLocker({ width: 620, height: 690 }, '')}${swingDoor.panel}
        ${swingDoor.on(0.62, 0.5, swingHandle)}`,
      )}`,
  },
  'kayak/hulk_check.png': {
    width: 900,
    height: 1080,
    draw: `${ground}
      ${at(350, 540, hull, { scale: 2.35, turn: 8 })}
      ${at(745, 400, paddle, { scale: 1.7, turn: 8 })}
      ${at(700, 880, lifeVest, { scale: 1.9 })}
      ${at(420, 470, magnifier)}`,
  },
  /** Fills a screen, which cuts off up to a quarter of its height. */
  'kayak/hull_kayak.png': {
    width: 1080,
    height: 1920,
    draw: `${ground}
      <circle cx="830" cy="300" r="84" fill="${ink.sun}"/>
      <path d="M0 470Q240 310 520 430T1080 350V700H0Z" fill="${ink.farHill}"/>
      <path d="M0 560Q300 450 620 540T1080 500V700H0Z" fill="${ink.nearHill}"/>
      <path d="M0 620H1080V900H0Z" fill="${shade.paleTeal}"/>
      <path d="M90 690h150m90 0h60M640 668h190M760 740h120M180 760h90" stroke="${ink.white}"
        stroke-width="12" stroke-linecap="round" opacity=".8"/>
      <path d="M0 820Q280 770 560 810T1080 790V1920H0Z" fill="${ink.white}"/>
      <path d="M0 860Q280 810 560 850T1080 830V1920H0Z" fill="${shade.lawn}"/>
      ${at(400, 1270, hull, { scale: 2.1, turn: 14 })}
      ${at(840, 1170, paddle, { scale: 1.5, turn: 14 })}
      ${at(800, 1600, lifeVest, { scale: 1.9, turn: -6 })}
      ${at(480, 1200, magnifier)}`,
  },
};
