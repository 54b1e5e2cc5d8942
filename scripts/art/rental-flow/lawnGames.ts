import { ink } from '../ink';
import { door, latch } from './parts/locker';
import { at, shade, spot } from './parts/scene';
import { type Pictures, sheet } from './picture';

const shut = door({ width: 300, height: 600 }, 0);

export const cornholeBoard = `
  <path d="M-96 -190H96L120 190H-120Z" fill="${ink.teal}" stroke="${ink.teal}" stroke-width="16"
    stroke-linejoin="round"/>
  <path d="M0 -190L62 190H-62Z" fill="${ink.white}"/>
  <ellipse cy="-92" rx="42" ry="36" fill="${ink.navy}"/>`;

export const beanBag = (color: string, seam: string) => `
  <path d="M-44 -40Q0 -30 44 -40Q34 0 44 40Q0 30 -44 40Q-34 0 -44 -40Z" fill="${color}"
    stroke="${color}" stroke-width="14" stroke-linejoin="round"/>
  <path d="M-26 0H26" stroke="${seam}" stroke-width="6" stroke-linecap="round" stroke-dasharray="10 12"/>`;

export const racket = `
  <path d="M0 60V150" stroke="${shade.skinDark}" stroke-width="34" stroke-linecap="round"/>
  <path d="M-48 58H48L20 92H-20Z" fill="${shade.skin}"/>
  <path d="M-54 62A84 84 0 1 1 54 62Z" fill="${ink.coral}"/>
  <path d="M0 -86A84 84 0 0 1 54 62H0Z" fill="${shade.coralDark}"/>`;

export const volleyball = `
  <clipPath id="ball"><circle r="92"/></clipPath>
  <g clip-path="url(#ball)" fill="none" stroke="${ink.navy}" stroke-width="7">
    <circle r="92" fill="${ink.sun}" stroke="none"/>
    ${[0, 120, 240]
      .map(turn =>
        at(0, 0, '<path d="M0 0Q6 -60 88 -66M-30 -17Q-30 -84 60 -100M-58 -34Q-66 -74 -10 -110"/>', {
          turn,
        }),
      )
      .join('')}
  </g>`;

const bocceBall = (color: string, band: string) => `
  <circle r="52" fill="${color}"/>
  <path d="M-48 -18Q0 4 48 -18M-48 18Q0 40 48 18" fill="none" stroke="${band}" stroke-width="8"/>`;

const disc = `
  <ellipse rx="96" ry="40" cy="10" fill="${shade.coralDark}"/>
  <ellipse rx="96" ry="38" fill="${ink.coral}"/>
  <ellipse rx="58" ry="20" fill="none" stroke="${ink.white}" stroke-width="8"/>`;

export const lawn = `
  <rect width="1080" height="810" fill="${ink.farHill}"/>
  <path d="M120 0H390L180 810H-90ZM660 0H930L720 810H450ZM1200 0H1470L1260 810H990Z"
    fill="${shade.lawn}"/>`;

const brokenRacket = `
  <clipPath id="upper"><path d="M-100 -100H100V96L34 116L10 96L-12 122L-100 100Z"/></clipPath>
  <clipPath id="lower"><path d="M-100 100L-12 122L10 96L34 116L100 96V200H-100Z"/></clipPath>
  <g clip-path="url(#upper)">${racket}</g>
  ${at(30, 34, `<g clip-path="url(#lower)">${racket}</g>`, { turn: -24 })}`;

export const lawnGames: Pictures = {
  'lawngame1.png': {
    ...sheet,
    draw: `${lawn}
      ${at(260, 350, cornholeBoard, { scale: 1.4 })}
      ${at(150, 690, beanBag(ink.coral, ink.white), { turn: -12 })}
      ${at(300, 710, beanBag(ink.navy, ink.white), { turn: 9 })}
      ${at(590, 220, racket, { turn: -16, scale: 1.1 })}
      ${at(760, 290, racket, { turn: 22, scale: 1.1 })}
      <circle cx="580" cy="470" r="28" fill="${ink.white}"/>
      ${at(940, 200, volleyball, { scale: 1.1 })}
      ${at(500, 650, bocceBall(ink.navy, shade.navyLight))}
      ${at(640, 690, bocceBall(ink.teal, shade.deepTeal))}
      ${at(890, 600, disc, { turn: -10, scale: 1.25 })}`,
  },
  'lawngames/lawnGamesIssue.png': {
    ...sheet,
    draw: `${lawn}
      ${at(
        80,
        70,
        `<rect x="-16" y="-16" width="332" height="632" rx="12" fill="${ink.navy}"/>
        ${shut.panel}${shut.slats(0.1, 0.14, 0.18)}${shut.on(0.86, 0.5, latch(shade.green))}`,
      )}
      ${at(640, 490, spot, { scale: 2.5 })}
      ${at(670, 280, brokenRacket, { turn: 20, scale: 1.9 })}
      ${at(960, 190, volleyball)}
      ${at(520, 690, bocceBall(ink.navy, shade.navyLight))}
      ${at(960, 690, beanBag(ink.teal, ink.white), { turn: -12 })}`,
  },
};
