import { ink } from '../ink';
import { bike } from './bike';
import { pointingHand } from './hand';
import { kayak, lifeVest, paddle } from './kayak';
import { door, latch } from './locker';
import { along } from './motion';
import type { Pictures } from './picture';
import { at, ground, shade, tick } from './scene';

/** A phone held crosswise, 680 by 440, whose camera sees the first 556 by 400 of a scene. */
const phone = (scene: string, { frame = shade.green as string, shutter = 21 } = {}) => `
  <rect width="680" height="440" rx="54" fill="${ink.navy}"/>
  <clipPath id="screen"><rect x="20" y="20" width="560" height="400" rx="34"/></clipPath>
  <g clip-path="url(#screen)">${scene}
    <path d="M46 94V66Q46 46 66 46H94M46 346V374Q46 394 66 394H94M506 46H534Q554 46 554 66V94
      M554 346V374Q554 394 534 394H506" fill="none" stroke="${frame}" stroke-width="12"
      stroke-linecap="round"/>
  </g>
  <circle cx="630" cy="220" r="31" fill="none" stroke="${ink.white}" stroke-width="7"/>
  <circle cx="630" cy="220" r="${shutter}" fill="${ink.white}"/>`;

const outdoors = `
  <rect width="680" height="440" fill="${ink.white}"/>
  <path d="M0 250Q160 160 330 240T680 190V440H0Z" fill="${ink.sky}"/>
  <path d="M0 330H680V440H0Z" fill="${ink.farHill}"/>`;

/** The rider steps back until all of the bike is in the picture. */
const steppingBack = (electric: boolean) => (time: number) => {
  const near = along(time, [0.6, 2.1], [1.5, 1.08]);
  const flash = along(time, [2, 0], [2.1, 1], [2.3, 0]);
  const away = along(time, [1.2, 330], [1.9, 0], [2.3, 0], [2.8, 330]);
  return `${ground(720, 540)}
    ${at(
      20,
      50,
      phone(
        `${outdoors}
        ${at(298 - (near - 1.08) * 60, 366 + (near - 1.08) * 100, bike({ electric }), { scale: near })}
        ${flash > 0 ? `<rect width="680" height="440" fill="${ink.white}" opacity="${flash}"/>` : ''}`,
        {
          frame: near > 1.08 ? ink.coral : shade.green,
          shutter: away < 10 ? 15 : 21,
        },
      ),
    )}
    ${at(650 + away * 0.5, 272 + away, pointingHand, { turn: -24, scale: 0.8 })}
    ${tick(640, 90, time, 2.5)}`;
};

const shut = door({ width: 210, height: 300 }, 0);

export const photos: Pictures = {
  'velkaro/E-bike bike ending early GIF.gif': {
    width: 720,
    height: 540,
    seconds: 3.8,
    draw: steppingBack(true),
  },
  'velkaro/Pedal bike ending early GIF.gif': {
    width: 720,
    height: 540,
    seconds: 3.8,
    draw: steppingBack(false),
  },
  'velkaro/bikeEndRentalCamera.png': {
    width: 1080,
    height: 810,
    draw: `${ground(1080, 810)}
      ${at(
        30,
        75,
        phone(`${outdoors}${at(298, 366, bike(), { scale: 1.08 })}
          <circle cx="220" cy="220" r="50" fill="none" stroke="${ink.coral}" stroke-width="10"/>`),
        { scale: 1.5 },
      )}`,
  },
  'kayak/camera_instruction.png': {
    width: 1080,
    height: 810,
    draw: `${ground(1080, 810)}
      ${at(
        30,
        75,
        phone(`${outdoors}
          ${at(
            110,
            62,
            `<rect x="-12" y="-12" width="234" height="324" rx="10" fill="${ink.navy}"/>
            ${shut.panel}${shut.slats(0.12, 0.18, 0.24)}
            ${shut.on(0.84, 0.5, latch(shade.green))}`,
          )}
          ${at(474, 216, kayak, { scale: 0.78 })}${at(402, 220, paddle, { scale: 0.78 })}
          ${at(322, 330, lifeVest, { scale: 0.8 })}`),
        { scale: 1.5 },
      )}`,
  },
  'bike1.png': {
    width: 1080,
    height: 810,
    draw: `${ground(1080, 810)}${at(536, 690, bike(), { scale: 2.2 })}`,
  },
};
