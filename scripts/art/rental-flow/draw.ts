/**
 * Draws the pictures of the rental flows into src/assets/images, all or those whose names
 * contain the given words: `node --import tsx scripts/art/rental-flow/draw.ts padlock`.
 */
import { spawnSync } from 'node:child_process';
import { mkdirSync, mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';

import { chromium } from '@playwright/test';

import { requireBrowser } from '../../requirements.mjs';
import { backdrops } from './backdrops';
import { benefits } from './benefits';
import { lawnGames } from './lawnGames';
import { lockers } from './lockers';
import { padlocks } from './padlocks';
import { photos } from './photos';
import type { Animation, Pictures, Still } from './picture';
import { places } from './places';
import { racks } from './racks';
import { ringLocks } from './ringLocks';
import { welcome } from './welcome';

const folder = join(__dirname, '../../../src/assets/images');

const pictures: Pictures = {
  ...backdrops,
  ...benefits,
  ...lawnGames,
  ...lockers,
  ...padlocks,
  ...photos,
  ...places,
  ...racks,
  ...ringLocks,
  ...welcome,
};

/** The length of a frame in hundredths of a second, the unit of GIF files. */
const FRAME = 10;

const missing = ['ffmpeg', 'gifsicle', 'pngquant'].filter(tool => spawnSync(tool).error);
if (missing.length > 0) {
  console.error(`Install what is missing: apt-get install ${missing.join(' ')}`);
  process.exit(1);
}

function run(tool: string, ...options: string[]) {
  const { status, stderr } = spawnSync(tool, options, { encoding: 'utf8' });
  if (status !== 0) throw new Error(`${tool} failed: ${stderr}`);
}

/** Draws the frames of an animation. Equal frames in a row become one with a longer delay. */
function drawFrames({ seconds, draw }: Animation) {
  const frames: { svg: string; delay: number }[] = [];
  for (let time = 0; time < seconds * 100; time += FRAME) {
    const svg = draw(time / 100);
    const last = frames.at(-1);
    if (last?.svg === svg) last.delay += FRAME;
    else frames.push({ svg, delay: FRAME });
  }
  return frames;
}

async function drawAll(names: string[]) {
  const browser = await chromium.launch({ executablePath: requireBrowser() });
  const page = await browser.newPage();

  async function shoot(svg: string, { width, height }: Still | Animation, path: string) {
    await page.setContent(`
      <style>body { margin: 0 } svg { display: block }</style>
      <svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">${svg}</svg>`);
    await page.screenshot({ path, omitBackground: true });
  }

  for (const name of names) {
    const picture = pictures[name];
    if (!picture) continue;
    const { width, height } = picture;
    const file = join(folder, name);
    mkdirSync(dirname(file), { recursive: true });
    await page.setViewportSize({ width, height });

    if (!('seconds' in picture)) {
      await shoot(picture.draw, picture, file);
      run('pngquant', '--force', '--nofs', '--strip', '--speed=1', `--output=${file}`, '256', file);
      continue;
    }
    const work = mkdtempSync(join(tmpdir(), 'rental-flow-'));
    const frames = drawFrames(picture);
    for (const [index, { svg }] of frames.entries()) {
      await shoot(svg, picture, join(work, `${index}.png`));
    }
    const colours = 'split[a][b];[a]palettegen=max_colors=48[p];[b][p]paletteuse=dither=none';
    const raw = join(work, 'raw.gif');
    run('ffmpeg', '-i', join(work, '%d.png'), '-vf', colours, raw);
    const delays = frames.flatMap(({ delay }, index) => [`--delay=${delay}`, `#${index}`]);
    run('gifsicle', '--unoptimize', raw, ...delays, '-O3', '--loop', '-o', file);
    rmSync(work, { recursive: true });
  }
  await browser.close();
}

const words = process.argv.slice(2);
void drawAll(
  Object.keys(pictures).filter(
    name => words.length === 0 || words.some(word => name.includes(word)),
  ),
);
