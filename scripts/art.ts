/**
 * Draws the app's pictures into src/assets/images: `node --import tsx scripts/art.ts`.
 * The pictures of the rental flows have a script of their own: art/rental-flow/draw.ts.
 */
import { readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

import { chromium } from '@playwright/test';

import { brandMark } from '../src/assets/brandMark';
import { dusk, spruce } from './art/dusk';
import { ink } from './art/ink';
import { mapPictures } from './art/mapPictures';
import { membershipHero } from './art/membershipHero';
import { requireBrowser } from './requirements.mjs';

const root = join(__dirname, '..');

type Inks = { letter: string; stripes: [long: string, short: string] };

const onNavy: Inks = { letter: ink.white, stripes: [ink.teal, ink.coral] };
const onWhite: Inks = { letter: ink.navy, stripes: [ink.teal, ink.coral] };
const plain = (color: string): Inks => ({ letter: color, stripes: [color, color] });

/** The brand's mark with this width, centred at x and y. */
function mark(width: number, x: number, y: number, { letter, stripes }: Inks) {
  const scale = width / brandMark.width;
  const left = x - width / 2;
  const top = y - (brandMark.height * scale) / 2;
  return `<g transform="translate(${left} ${top}) scale(${scale})">
    <path d="${brandMark.letter}" fill="${letter}"/>
    <path d="${brandMark.stripes[0]}" fill="${stripes[0]}"/>
    <path d="${brandMark.stripes[1]}" fill="${stripes[1]}"/>
  </g>`;
}

const ground = (size: number, color: string) =>
  `<rect width="${size}" height="${size}" fill="${color}"/>`;

const pine = (x: number, y: number, height: number) => {
  const half = height * 0.24;
  const tier = (top: number, width: number) =>
    `<path d="M${x} ${y - height * top}l${half * width} ${height * 0.42}h${-2 * half * width}Z"/>`;
  return `<g fill="${ink.navy}" stroke="${ink.navy}" stroke-width="6" stroke-linejoin="round">
    ${tier(1, 0.7)}${tier(0.78, 0.88)}${tier(0.54, 1)}
    <path d="M${x} ${y - 14}v16" stroke-width="12"/>
  </g>`;
};

/** A round view over hills, with a phone standing in it. */
function outdoors(phoneScreen: string, badge: string) {
  return `
    <clipPath id="view"><circle cx="360" cy="360" r="330"/></clipPath>
    <g clip-path="url(#view)">
      ${ground(720, ink.sky)}
      <circle cx="590" cy="262" r="52" fill="${ink.sun}"/>
      <path d="M80 232q6-34 40-30 18-34 54-18 38-4 40 30 26 2 24 18Z" fill="${ink.white}"/>
      <path d="M0 430Q140 270 300 390T720 330V720H0Z" fill="${ink.farHill}"/>
      <path d="M0 500Q180 400 380 480T720 430V720H0Z" fill="${ink.nearHill}"/>
      <path d="M0 590Q240 500 460 560T720 540V720H0Z" fill="${ink.meadow}"/>
      ${pine(112, 560, 150)}${pine(174, 590, 110)}${pine(632, 500, 90)}
    </g>
    <ellipse cx="360" cy="640" rx="150" ry="16" fill="${ink.navy}" opacity=".25"/>
    <rect x="228" y="112" width="264" height="528" rx="44" fill="${ink.navy}"/>
    <rect x="244" y="128" width="232" height="496" rx="30" fill="${ink.white}"/>
    <rect x="324" y="142" width="72" height="14" rx="7" fill="${ink.navy}"/>
    ${mark(124, 360, 246, onWhite)}
    ${phoneScreen}
    ${badge}`;
}

/** A lake at dusk in 390 by 844. White text stands on the sky and the mountains, so both are dark. */
const lakeAtDusk = `
  <linearGradient id="sky" x2="0" y2="1">
    <stop stop-color="${dusk.night}"/><stop offset=".5" stop-color="#1E4257"/>
    <stop offset=".8" stop-color="#47606F"/><stop offset=".91" stop-color="#B8706C"/>
    <stop offset="1" stop-color="${ink.coral}"/>
  </linearGradient>
  <linearGradient id="lake" x2="0" y2="1">
    <stop stop-color="#C4766F"/><stop offset=".25" stop-color="#4E6473"/>
    <stop offset="1" stop-color="#173247"/>
  </linearGradient>
  <rect width="390" height="690" fill="url(#sky)"/>
  <path stroke="${ink.white}" stroke-width="2" stroke-linecap="round" opacity=".7"
    d="M46 92v.1M96 48v.1M150 128v.1M214 66v.1M262 150v.1M318 40v.1M352 118v.1M28 190v.1M120 214v.1
      M330 222v.1M196 184v.1M72 150v.1M290 96v.1M368 180v.1"/>
  <circle cx="262" cy="648" r="34" fill="${ink.sun}"/>
  <path fill="${dusk.farMountain}"
    d="M-10 646L38 606L62 624L118 566L164 616L186 598L250 664L318 618L346 634L400 580V692H-10Z"/>
  <path fill="${dusk.sunlitSlope}"
    d="M118 566L164 616L150 612L158 640L138 622L132 650L122 612Z
      M186 598L250 664L216 650L204 628L196 636ZM38 606L62 624L56 640L46 628Z
      M318 618L346 634L334 650L326 634Z"/>
  <path fill="${dusk.nearMountain}"
    d="M0 668Q40 644 84 656T176 670T262 682T330 664T390 652V694H0Z"/>
  <rect y="690" width="390" height="154" fill="url(#lake)"/>
  <path stroke="${ink.sun}" stroke-width="3" stroke-linecap="round" opacity=".75"
    d="M238 696h50M250 705h34M242 714h22M256 724h20"/>
  <path stroke="${ink.white}" stroke-width="2" stroke-linecap="round" opacity=".16"
    d="M60 706h56M190 738h40M318 716h44M96 748h34M280 744h22"/>
  <g transform="translate(150 716)">
    <path d="M-48 1Q0 12 48 1Q34 15 0 15T-48 1Z" fill="${ink.coral}"/>
    <path d="M-8 7Q-9 -10 0 -12Q9 -10 8 7Z" fill="${dusk.shore}"/>
    <circle cy="-19" r="5.6" fill="${dusk.shore}"/>
    <path d="M-30 -13L32 4" stroke="${dusk.shore}" stroke-width="2.2"/>
    <path d="M-39 -15.6l8 2.2M33 4.4l8 2.2" stroke="${ink.teal}" stroke-width="7"
      stroke-linecap="round"/>
  </g>
  <path fill="${dusk.shore}" d="M0 768Q70 742 150 772T300 784T390 764V844H0Z"/>
  ${spruce(26, 790, 156, dusk.nearTree)}${spruce(68, 792, 108, dusk.shore)}
  ${spruce(366, 790, 138, dusk.nearTree)}${spruce(334, 792, 86, dusk.shore)}
  <g transform="translate(232 768)" fill="none" stroke="${ink.sky}" stroke-width="2.6"
    stroke-linecap="round" stroke-linejoin="round">
    <circle cx="-21" r="14"/><circle cx="21" r="14"/>
    <path stroke="${ink.teal}" d="M-21 0L-9 -20H13L-1 0H-21M-1 0L-11 -24M21 0L11 -27"/>
    <path d="M-16 -25H-6M11 -27H17q4 0 3 5"/>
  </g>`;

const downloadArrow = (color: string) => `
  <g fill="none" stroke="${color}" stroke-width="22" stroke-linecap="round" stroke-linejoin="round">
    <path d="M360 352v96M316 410l44 44 44-44"/>
    <path d="M292 462v22a18 18 0 0 0 18 18h100a18 18 0 0 0 18-18v-22"/>
  </g>`;

const button = (color: string) =>
  `<rect x="276" y="544" width="168" height="40" rx="20" fill="${color}"/>`;

const badge = (color: string, sign: string) => `
  <circle cx="500" cy="150" r="66" fill="${ink.white}"/>
  <circle cx="500" cy="150" r="54" fill="${color}"/>
  <g fill="none" stroke="${ink.white}" stroke-width="14" stroke-linecap="round"
     stroke-linejoin="round">${sign}</g>`;

type Picture = { width: number; height?: number; draw: string; format?: 'png' | 'webp' };

const pictures: Record<string, Picture> = {
  icon: { width: 1024, draw: ground(1024, ink.navy) + mark(640, 498, 512, onNavy) },
  // Phones cut the adaptive icon to a shape of their own: only the middle is sure to show.
  'adaptive-foreground': { width: 1024, draw: mark(500, 500, 512, onNavy) },
  'adaptive-monochrome': { width: 1024, draw: mark(500, 500, 512, plain(ink.white)) },
  favicon: {
    width: 96,
    draw: `<rect width="96" height="96" rx="22" fill="${ink.navy}"/>${mark(68, 47, 48, onNavy)}`,
  },
  splash: { width: 1024, draw: mark(560, 500, 512, onWhite) },
  // Android uses only the shape of this icon and colours it itself.
  notification: { width: 96, draw: mark(84, 48, 48, plain(ink.white)) },
  logo: {
    width: 880,
    height: 240,
    draw: `${mark(264, 146, 120, onNavy)}
      <text x="316" y="166" font-family="Montserrat" font-size="142" letter-spacing="-4"
        fill="${ink.white}">Velkaro</text>`,
  },
  // Stands on the white tab of a running rental's card.
  'location-logo': {
    width: 440,
    height: 120,
    draw: `${mark(132, 73, 60, onWhite)}
      <text x="158" y="83" font-family="Montserrat" font-size="71" letter-spacing="-2"
        fill="${ink.navy}">Velkaro</text>`,
  },
  // The background of a rented unit's name and number, which cover its right part.
  'location-banner': {
    width: 620,
    height: 180,
    draw: `<rect width="620" height="180" fill="${ink.white}"/>
      <path d="M0 0H322L286 180H0Z" fill="${ink.navy}"/>
      <path d="M322 0H334L298 180H286Z" fill="${ink.teal}"/>${mark(180, 146, 90, onNavy)}`,
  },
  'update-required': {
    width: 720,
    draw: outdoors(
      downloadArrow(ink.coral) + button(ink.coral),
      badge(ink.coral, '<path d="M500 122v34M500 180v.1"/>'),
    ),
  },
  'update-available': {
    width: 720,
    draw: outdoors(
      downloadArrow(ink.teal) + button(ink.teal),
      badge(ink.teal, '<path d="M500 178v-54M476 146l24-24 24 24"/>'),
    ),
  },
  // New riders wait for this picture. As WebP it has a quarter of the size.
  'sign-up-background': {
    width: 1080,
    height: 2337,
    draw: `<g transform="scale(${1080 / 390})">${lakeAtDusk}</g>`,
    format: 'webp',
  },
  'velkaro-vexo/vexo-placeholder': { width: 1125, height: 525, draw: membershipHero },
  ...mapPictures,
};

async function drawAll() {
  const font = readFileSync(join(root, 'src/assets/fonts/MontserratBold.ttf'), 'base64');
  const browser = await chromium.launch({ executablePath: requireBrowser() });
  const page = await browser.newPage();

  for (const [name, picture] of Object.entries(pictures)) {
    const { width, height = width, draw, format = 'png' } = picture;
    await page.setViewportSize({ width, height });
    await page.setContent(`
      <style>
        @font-face { font-family: Montserrat; src: url(data:font/ttf;base64,${font}) }
        body { margin: 0 }
        svg { display: block }
      </style>
      <svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">${draw}</svg>`);
    await page.evaluate(() => document.fonts.ready);
    const path = join(root, `src/assets/images/${name}.${format}`);
    if (format === 'png') {
      await page.screenshot({ path, omitBackground: true });
    } else {
      const devTools = await page.context().newCDPSession(page);
      const { data } = await devTools.send('Page.captureScreenshot', { format, quality: 90 });
      writeFileSync(path, data, 'base64');
    }
  }
  await browser.close();
}

void drawAll();
