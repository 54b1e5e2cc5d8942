import { ink } from '../ink';
import { bike } from './parts/bike';
import { kayak, paddle } from './parts/kayak';
import { door, latch } from './parts/locker';
import { at, ground, shade, tick } from './parts/scene';
import type { Pictures } from './picture';

const icon = (draw: string) => ({ width: 480, height: 360, draw: `${ground}${draw}` });

const shut = door({ width: 190, height: 284 }, 0);

const wheel = (x: number) => `
  <circle cx="${x}" cy="290" r="30" fill="${shade.steelLight}" stroke="${shade.rubber}"
    stroke-width="17"/>`;

const scooter = `
  <g fill="none" stroke-linecap="round" stroke-linejoin="round">
    <path d="M120 244Q126 276 160 276H290L336 250" stroke="${ink.teal}" stroke-width="24"/>
    <path d="M350 290L312 66" stroke="${ink.navy}" stroke-width="18"/>
    <path d="M312 66H290" stroke="${ink.navy}" stroke-width="14"/>
    <path d="M290 68H262" stroke="${ink.coral}" stroke-width="20"/>
    ${wheel(126)}${wheel(352)}
  </g>`;

const bus = `
  <rect x="50" y="78" width="380" height="200" rx="32" fill="${ink.teal}"/>
  <path d="M50 214H430V246Q430 278 398 278H82Q50 278 50 246Z" fill="${shade.deepTeal}"/>
  <path d="M78 112H150V180H78ZM170 112H242V180H170ZM262 112H334V180H262Z" fill="${ink.white}"
    stroke="${ink.white}" stroke-width="10" stroke-linejoin="round"/>
  <path d="M358 112H400Q412 112 412 124V244H358Z" fill="${ink.navy}"/>
  <circle cx="136" cy="282" r="28" fill="${shade.steelLight}" stroke="${shade.rubber}" stroke-width="17"/>
  <circle cx="322" cy="282" r="28" fill="${shade.steelLight}" stroke="${shade.rubber}" stroke-width="17"/>`;

const pin = `
  <path d="M0 0C-20 -50 -74 -84 -74 -142A74 74 0 0 1 74 -142C74 -84 20 -50 0 0Z" fill="${ink.coral}"/>
  <circle cy="-142" r="28" fill="${ink.white}"/>`;

const locationCheck = `
  ${ground}
  <path d="M-20 380Q260 300 420 420T1100 330M250 -20Q330 240 240 560M-20 120Q400 190 640 60T1100 90"
    fill="none" stroke="${ink.white}" stroke-width="34"/>
  <ellipse cx="420" cy="350" rx="250" ry="120" fill="${ink.teal}" opacity=".25"/>
  <ellipse cx="420" cy="350" rx="250" ry="120" fill="none" stroke="${ink.teal}" stroke-width="10"
    stroke-dasharray="30 22" stroke-linecap="round"/>
  <ellipse cx="420" cy="352" rx="46" ry="16" fill="${ink.navy}" opacity=".25"/>
  ${at(420, 350, pin, { scale: 1.35 })}
  <rect x="730" y="60" width="220" height="420" rx="38" fill="${ink.navy}"/>
  <rect x="746" y="76" width="188" height="388" rx="25" fill="${ink.white}"/>
  <rect x="810" y="90" width="60" height="12" rx="6" fill="${ink.navy}"/>
  ${at(840, 330, pin, { scale: 0.85 })}
  ${tick(936, 440)}`;

/** The lower left stays empty, because the app shows a badge there. */
const atTheLake = `
  ${ground}
  <circle cx="250" cy="150" r="62" fill="${ink.sun}"/>
  <path d="M500 130q8 -40 48 -36 22 -40 64 -20 44 -6 46 34 30 2 28 22Z" fill="${ink.white}"/>
  <path d="M0 300Q200 150 430 270T860 210T1080 250V540H0Z" fill="${ink.farHill}"/>
  <path d="M0 350Q240 300 560 352T1080 330V540H0Z" fill="${shade.paleTeal}"/>
  <path d="M0 452Q300 392 620 430T1080 408V540H0Z" fill="${ink.nearHill}"/>
  <path d="M120 376h90M250 396h60M440 372h70" stroke="${ink.white}" stroke-width="7"
    stroke-linecap="round"/>
  ${at(1000, 250, kayak, { scale: 0.88, turn: 7 })}${at(936, 256, paddle, { scale: 0.86, turn: -5 })}
  ${at(742, 440, bike(), { scale: 0.8 })}`;

export const places: Pictures = {
  'hardware1.png': { width: 1080, height: 540, draw: atTheLake },
  'location-check.png': { width: 1080, height: 540, draw: locationCheck },
  'door1.png': icon(
    at(
      145,
      38,
      `<rect x="-14" y="-14" width="218" height="312" rx="12" fill="${ink.navy}"/>
      ${shut.panel}${shut.slats(0.12, 0.18, 0.24)}${shut.on(0.82, 0.5, latch(shade.green))}`,
    ),
  ),
  'kayak1.png': icon(
    at(240, 180, kayak, { turn: 62 }) + at(246, 176, paddle, { turn: -62, scale: 0.82 }),
  ),
  'scooter1.png': icon(scooter),
  'bus1.png': icon(bus),
};
