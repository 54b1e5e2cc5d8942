import { ink } from '../ink';
import { bike } from './parts/bike';
import { pointingHand } from './parts/hand';
import { kayak, lifeVest, paddle } from './parts/kayak';
import { door, latch } from './parts/locker';
import { animate } from './parts/motion';
import { at, ground, shade, spot, tick } from './parts/scene';
import { type Pictures, card, sheet } from './picture';

/** A phone in landscape, 680 by 440. Its screen shows 560 by 400 of a scene. */
const phone = (scene: string, { frame = shade.green, shutter = 21 } = {}) => `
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
  const near = animate(time, [0.7, 2.1], [1.4, 1.08]);
  const flash = time >= 2 && time < 2.15;
  const handDistance = animate(time, [1.2, 330], [1.9, 0], [2.3, 0], [2.8, 330]);
  return `${ground}
    ${at(
      20,
      50,
      phone(
        `${outdoors}
        ${at(298 - (near - 1.08) * 60, 366 + (near - 1.08) * 100, bike({ electric }), { scale: near })}
        ${flash ? `<rect width="680" height="440" fill="${ink.white}"/>` : ''}`,
        {
          frame: near > 1.08 ? ink.coral : shade.green,
          shutter: handDistance < 10 ? 15 : 21,
        },
      ),
    )}
    ${at(650 + handDistance * 0.5, 272 + handDistance, pointingHand, { turn: -24, scale: 0.8 })}
    ${tick(640, 90, time, 2.5)}`;
};

const throughPhone = (things: string) => ({
  ...sheet,
  draw: ground + at(30, 75, phone(outdoors + things), { scale: 1.5 }),
});

const shut = door({ width: 210, height: 300 }, 0);

export const photos: Pictures = {
  'velkaro/E-bike bike ending early GIF.gif': {
    ...card,
    seconds: 3.8,
    draw: steppingBack(true),
  },
  'velkaro/Pedal bike ending early GIF.gif': {
    ...card,
    seconds: 3.8,
    draw: steppingBack(false),
  },
  'velkaro/bikeEndRentalCamera.png': throughPhone(
    at(220, 220, spot) + at(298, 366, bike(), { scale: 1.08 }),
  ),
  'kayak/camera_instruction.png': throughPhone(`
    ${at(
      110,
      62,
      `<rect x="-12" y="-12" width="234" height="324" rx="10" fill="${ink.navy}"/>
      ${shut.panel}${shut.slats(0.12, 0.18, 0.24)}${shut.on(0.84, 0.5, latch(shade.green))}`,
    )}
    ${at(474, 216, kayak, { scale: 0.78 })}${at(402, 220, paddle, { scale: 0.78 })}
    ${at(322, 330, lifeVest, { scale: 0.8 })}`),
  'bike1.png': {
    ...sheet,
    draw: `${ground}${at(536, 690, bike(), { scale: 2.2 })}`,
  },
};
