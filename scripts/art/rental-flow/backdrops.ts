import { dusk, spruce } from '../dusk';
import { ink } from '../ink';
import { bike } from './parts/bike';
import { kayak, paddle } from './parts/kayak';
import { at, shade } from './parts/scene';
import type { Pictures } from './picture';

/**
 * A full-screen background for white text, drawn in 540 by 960. It must be plain and dark above 240
 * and below 720, where the text stands. Phones cut off up to a quarter at the sides.
 */
const backdrop = (draw: string) => ({
  width: 1080,
  height: 1920,
  draw: `<g transform="scale(2)">${draw}</g>`,
});

const sky = (horizon: number) => `
  <linearGradient id="sky" x2="0" y2="1">
    <stop stop-color="${dusk.night}"/><stop offset=".45" stop-color="#1E4257"/>
    <stop offset=".75" stop-color="#47606F"/><stop offset=".9" stop-color="#B8706C"/>
    <stop offset="1" stop-color="${ink.coral}"/>
  </linearGradient>
  <rect width="540" height="${horizon}" fill="url(#sky)"/>
  <path stroke="${ink.white}" stroke-width="2.4" stroke-linecap="round" opacity=".7"
    d="M62 102v.1M130 58v.1M206 148v.1M296 76v.1M362 170v.1M440 50v.1M488 128v.1M38 210v.1M166 234v.1
      M458 232v.1M270 204v.1"/>`;

const mountains = (horizon: number) =>
  at(
    0,
    horizon,
    `
  <path fill="${dusk.farMountain}"
    d="M-10 -50L52 -98L86 -74L164 -142L226 -82L258 -104L346 -34L440 -88L478 -66L560 -124V2H-10Z"/>
  <path fill="${dusk.sunlitSlope}"
    d="M164 -142L226 -82L206 -88L218 -54L190 -74L182 -44L170 -78ZM52 -98L86 -74L78 -56L64 -70Z"/>
  <path fill="${dusk.nearMountain}" d="M0 -26Q60 -54 120 -38T250 -20T370 -12T460 -34T540 -44V2H0Z"/>`,
  );

const lake = (top: number, height: number) => `
  <linearGradient id="lake" x2="0" y2="1">
    <stop stop-color="#C4766F"/><stop offset=".25" stop-color="#4E6473"/>
    <stop offset="1" stop-color="#173247"/>
  </linearGradient>
  <rect y="${top}" width="540" height="${height}" fill="url(#lake)"/>`;

const lockerDoor = (x: number, color: string) => `
  <rect x="${x}" y="412" width="62" height="186" rx="3" fill="${color}"/>
  <path d="M${x + 18} 432h26m0 9h-26m0 9h26" fill="none" stroke="${dusk.shore}" stroke-width="3"
    opacity=".5"/>
  <rect x="${x + 48}" y="496" width="7" height="22" rx="3.5" fill="${dusk.shore}"/>`;

const kayakLockers = `
  ${sky(560)}
    ${mountains(560)}${lake(560, 60)}
  ${spruce(36, 620, 250, dusk.nearTree)}${spruce(516, 616, 200, dusk.nearTree)}
  <path d="M0 600H540V960H0Z" fill="${dusk.shore}"/>
  <path d="M86 396H454V606H86Z" fill="${dusk.nearTree}"/>
  <path d="M70 398L88 372H452L470 398Z" fill="${shade.deepTeal}"/>
  ${lockerDoor(98, ink.teal)}${lockerDoor(168, ink.teal)}${lockerDoor(308, ink.teal)}
  ${lockerDoor(378, ink.teal)}
  <rect x="238" y="412" width="62" height="186" fill="${ink.sun}"/>
  ${at(272, 505, kayak, { scale: 0.42 })}
  <path d="M238 412L212 402V612L238 598Z" fill="${shade.deepTeal}"/>
  <path d="M238 598H300L340 690H214Z" fill="${ink.sun}" opacity=".22"/>
  <path d="M0 720Q150 690 300 716T540 706V960H0Z" fill="${dusk.nearTree}"/>`;

const chair = (color: string) => `
  <path d="M-34 -66H34L40 0H-40Z" fill="${color}" stroke="${color}" stroke-width="6"
    stroke-linejoin="round"/>
  <path d="M-30 -40H30M-32 -18H32" stroke="${ink.white}" stroke-width="7" opacity=".75"/>
  <path d="M-42 -2L-50 34M42 -2L50 34M-48 0H48" stroke="${dusk.nearTree}" stroke-width="7"
    stroke-linecap="round"/>`;

const sitter = (head: string) => `
  <path d="M-26 -60Q-24 -94 0 -94T26 -60Z" fill="${dusk.nearTree}"/>
  <path d="M0 -88V-100" stroke="${shade.skinDark}" stroke-width="15"/>${head}`;

const bun = `
  <circle cy="-116" r="20" fill="${shade.skinDark}"/><circle cy="-138" r="10" fill="${shade.skinDark}"/>`;

const sunHat = `
  <path d="M-19 -112Q-20 -138 0 -138T19 -112Z" fill="${shade.sunDark}"/>
  <ellipse cy="-110" rx="36" ry="9" fill="${ink.sun}"/>`;

const shore = `
  ${sky(470)}
  <circle cx="352" cy="424" r="42" fill="${ink.sun}"/>
  ${mountains(470)}${lake(470, 170)}
  <path stroke="${ink.sun}" stroke-width="4" stroke-linecap="round" opacity=".75"
    d="M312 480h78M330 494h50M318 508h38M342 522h24"/>
  <path d="M0 600Q140 574 290 596T540 588V960H0Z" fill="${dusk.nearMountain}"/>
  ${at(196, 650, sitter(bun) + chair(ink.coral))}
  ${at(316, 654, sitter(sunHat) + chair(ink.teal))}
  ${at(446, 650, kayak, { scale: 0.38, turn: 68 })}
  <path d="M0 726Q150 696 300 722T540 712V960H0Z" fill="${dusk.shore}"/>`;

const ripple = (x: number, y: number, width: number) =>
  `M${x} ${y}q${width / 4} -9 ${width / 2} 0t${width / 2} 0`;

/** A paddler from above, with a wake behind the kayak. */
export const paddler = `<path d="M-56 40Q-84 190 -150 330M56 40Q84 190 150 330M-30 200Q-44 280 -76 350M30 200Q44 280 76 350"
    fill="none" stroke="${ink.white}" stroke-width="5" stroke-linecap="round" opacity=".3"/>
  ${kayak}
  <path d="M-46 -6Q-44 -34 0 -34T46 -6Q40 24 0 24T-46 -6Z" fill="${ink.sun}"/>
  <path d="M-40 -8L-58 -62M40 -8L66 -44" stroke="${shade.skin}" stroke-width="17"
    stroke-linecap="round"/>
  ${at(4, -54, paddle, { turn: 98, scale: 0.95 })}
  <circle cy="-8" r="25" fill="${shade.skinDark}"/>`;

const openWater = `
  <linearGradient id="water" x2="0" y2="1">
    <stop stop-color="${dusk.night}"/><stop offset=".5" stop-color="#1F6073"/>
    <stop offset="1" stop-color="${dusk.shore}"/>
  </linearGradient>
  <rect width="540" height="960" fill="url(#water)"/>
  <path fill="none" stroke="${ink.white}" stroke-width="4" stroke-linecap="round" opacity=".13"
    d="${ripple(60, 150, 90)}${ripple(360, 110, 120)}${ripple(210, 226, 70)}${ripple(420, 300, 80)}
      ${ripple(40, 380, 110)}${ripple(410, 590, 100)}${ripple(70, 640, 80)}${ripple(230, 790, 120)}
      ${ripple(60, 850, 70)}${ripple(390, 760, 90)}"/>
  ${at(270, 470, paddler, { turn: 24 })}`;

const house = (x: number, width: number, height: number, color: string, lit: string) => `
  <path d="M${x} 620V${620 - height}L${x + width / 2} ${584 - height}L${x + width} ${620 - height}V620Z"
    fill="${color}"/>
  <path d="${lit}" stroke="${ink.sun}" stroke-width="15"/>`;

const station = `
  ${sky(620)}
  ${house(-10, 140, 170, dusk.nearMountain, 'M52 480v22M92 480v22M92 530v22')}
  ${house(126, 96, 230, dusk.farMountain, 'M156 424v22M192 474v22')}
  ${house(218, 124, 150, dusk.nearMountain, 'M254 502v22M304 502v22')}
  ${house(338, 88, 210, dusk.farMountain, 'M366 440v22M398 440v22M366 490v22')}
  ${house(420, 130, 160, dusk.nearMountain, 'M456 492v22M500 540v22')}
  <path d="M0 612H540V960H0Z" fill="${dusk.shore}"/>
  <circle cx="112" cy="322" r="62" fill="${ink.sun}" opacity=".16"/>
  <path d="M70 690V336Q70 306 98 306H112" fill="none" stroke="${dusk.nearTree}" stroke-width="9"
    stroke-linecap="round"/>
  <path d="M94 312H132" stroke="${ink.sun}" stroke-width="12" stroke-linecap="round"/>
  <path d="M0 684H540V700H0Z" fill="${dusk.nearMountain}"/>
  <path d="M386 690V566Q386 546 406 546H430Q450 546 450 566V690Z" fill="${shade.navyLight}"/>
  <circle cx="428" cy="572" r="8" fill="${shade.green}"/>
  ${at(236, 690, bike(), { scale: 0.8 })}
  <path d="M352 690V664Q352 648 368 648H450V690Z" fill="${ink.navy}"/>`;

export const rider = `
  ${bike({ lock: 'open' })}
  <g fill="none" stroke-linecap="round" stroke-linejoin="round">
    <path d="M-50 -252L26 -166L14 -62" stroke="${shade.navyLight}" stroke-width="32"/>
    <path d="M10 -54H34" stroke="${ink.white}" stroke-width="18"/>
    <path d="M-48 -262L-10 -372" stroke="${ink.sun}" stroke-width="54"/>
    <path d="M-8 -368L14 -300L50 -268" stroke="${shade.sunDark}" stroke-width="22"/>
    <path d="M4 -404L8 -424" stroke="${shade.skin}" stroke-width="22"/>
    <circle cx="14" cy="-440" r="30" fill="${shade.skin}"/>
    <path d="M-20 -444A34 34 0 0 1 48 -450Z" fill="${ink.coral}" stroke="${ink.coral}"
      stroke-width="8"/>
  </g>`;

const park = `
  ${sky(600)}
  <circle cx="392" cy="322" r="34" fill="${ink.sun}"/>
  <path d="M0 540Q120 470 260 520T540 490V700H0Z" fill="${dusk.farMountain}"/>
  <path d="M0 590Q160 530 320 570T540 560V740H0Z" fill="${dusk.nearMountain}"/>
  ${spruce(70, 640, 250, dusk.nearTree)}${spruce(128, 644, 160, dusk.shore)}
  ${spruce(478, 640, 220, dusk.nearTree)}${spruce(424, 642, 130, dusk.shore)}
  <path d="M0 636H540V960H0Z" fill="${dusk.shore}"/>
  <path d="M0 676H540V706H0Z" fill="${dusk.farMountain}"/>
  ${at(262, 690, rider, { scale: 0.74 })}`;

export const backdrops: Pictures = {
  'rental1.png': backdrop(kayakLockers),
  'rental2.png': backdrop(shore),
  'kayak3.png': backdrop(openWater),
  'AxaV1/bike1.png': backdrop(station),
  'AxaV1/bike2.png': backdrop(park),
};
