/**
 * Draws the app's pictures into src/assets/images: `node --import tsx scripts/art.ts`.
 * Needs Chromium; CHROMIUM says where, if not in its usual place.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';

import { chromium } from '@playwright/test';

import { brandMark } from '../src/assets/brandMark';

const root = join(__dirname, '..');

const ink = {
  navy: '#182F59',
  teal: '#00B7BD',
  coral: '#F57E75',
  white: '#FFFFFF',
  sky: '#DDF4F5',
  sun: '#FFD166',
  farHill: '#9FDCD6',
  nearHill: '#4FBFB4',
  meadow: '#2E9E95',
};

type Inks = { letter: string; stripes: [long: string, short: string] };

const onNavy: Inks = { letter: ink.white, stripes: [ink.teal, ink.coral] };
const onWhite: Inks = { letter: ink.navy, stripes: [ink.teal, ink.coral] };
const plain = (color: string): Inks => ({ letter: color, stripes: [color, color] });

/** The mark, this wide, with its middle at x and y. */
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

const pictures: Record<string, { width: number; height?: number; draw: string }> = {
  icon: { width: 1024, draw: ground(1024, ink.navy) + mark(640, 498, 512, onNavy) },
  // Phones cut the adaptive icon to a shape of their own: only the middle is sure to show.
  'adaptive-foreground': { width: 1024, draw: mark(500, 500, 512, onNavy) },
  'adaptive-monochrome': { width: 1024, draw: mark(500, 500, 512, plain(ink.white)) },
  favicon: {
    width: 96,
    draw: `<rect width="96" height="96" rx="22" fill="${ink.navy}"/>${mark(68, 47, 48, onNavy)}`,
  },
  splash: { width: 1024, draw: mark(560, 500, 512, onWhite) },
  // Android keeps only the shape and colours it itself.
  notification: { width: 96, draw: mark(84, 48, 48, plain(ink.white)) },
  logo: {
    width: 880,
    height: 240,
    draw: `${mark(264, 146, 120, onNavy)}
      <text x="316" y="166" font-family="Montserrat" font-size="142" letter-spacing="-4"
        fill="${ink.white}">Velkaro</text>`,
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
};

async function drawAll() {
  const font = readFileSync(
    join(root, 'node_modules/@expo-google-fonts/montserrat/700Bold/Montserrat_700Bold.ttf'),
    'base64',
  );
  const browser = await chromium.launch({
    executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium-headless-shell',
  });
  const page = await browser.newPage();

  for (const [name, { width, height = width, draw }] of Object.entries(pictures)) {
    await page.setViewportSize({ width, height });
    await page.setContent(`
      <style>
        @font-face { font-family: Montserrat; src: url(data:font/ttf;base64,${font}) }
        body { margin: 0 }
        svg { display: block }
      </style>
      <svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">${draw}</svg>`);
    await page.evaluate(() => document.fonts.ready);
    await page.screenshot({
      path: join(root, `src/assets/images/${name}.png`),
      omitBackground: true,
    });
  }
  await browser.close();
}

void drawAll();
