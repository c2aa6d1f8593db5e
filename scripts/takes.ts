// Draws what a film shows: four moments of each of its takes, a row for each, and says how the wish was understood.
//   npx tsx scripts/takes.ts SHEET.jpg "A wish" [SHAPE: 16:9, 1:1, 9:16]
//   npx tsx scripts/takes.ts --read WISHES.txt      (a wish a line; only what is understood, and whether it can be shown)

import { readFileSync } from 'node:fs';
import sharp from 'sharp';
import { asFilmed, happeningIn, plainly } from '../server/films/manner';
import { toldInOrder } from '../server/films/moves';
import { takesOf } from '../server/films/takes/casting';
import { stagingFor } from '../server/films/takes/deeds';
import { takeFilmed } from '../server/films/takes/filming';
import { whereOf } from '../server/films/takes/plates';
import { sceneOf } from '../server/films/takes/stage';
import { storyIn } from '../server/films/takes/story';

const MOMENTS = [0.04, 0.34, 0.66, 0.96];
const SECONDS = 5;

function readWish(wish: string) {
  const scripts = storyIn(toldInOrder(plainly(asFilmed(wish))));
  if (!scripts) {
    console.log('  not played');
    return undefined;
  }
  for (const script of scripts) {
    const who = script.roles.map(({ name, told }, i) => `${i} ${name} (${told})`).join(', ');
    console.log(`  ${script.setting} [${script.ground}]: ${who}`);
    for (const { told, ...beat } of script.beats) console.log(`    ${told}\n      ${JSON.stringify(beat)}`);
    const { omitted, undone, asides } = script;
    if (omitted.length + asides.length || undone) console.log('    missing:', { omitted, undone, asides });
  }
  return scripts;
}

async function draw(sheet: string, wish: string, shape = '16:9') {
  console.log(happeningIn(asFilmed(wish)));
  const scripts = readWish(wish);
  const takes = scripts && takesOf(scripts);
  if (!takes) return console.log('  There is no staging for something in it.');
  const [across, down] = shape.split(':').map(Number) as [number, number];
  const [width, height] = [
    Math.round(400 * Math.min(1, across / down)),
    Math.round((400 * down) / Math.max(down, across)),
  ];
  const tiles: sharp.OverlayOptions[] = [];
  const start = Date.now();
  for (const [row, take] of takes.entries()) {
    const frameAt = takeFilmed({ ...take, where: whereOf(take, 5) }, width, height);
    for (const [column, time] of MOMENTS.entries()) {
      const raw = await frameAt(time, SECONDS / takes.length);
      const input = await sharp(raw, { raw: { width, height, channels: 3 } })
        .png()
        .toBuffer();
      tiles.push({ input, left: column * (width + 4), top: row * (height + 4) });
    }
  }
  const size = { width: MOMENTS.length * (width + 4), height: takes.length * (height + 4) };
  await sharp({ create: { ...size, channels: 3, background: '#000000' } })
    .composite(tiles)
    .jpeg({ quality: 88 })
    .toFile(sheet);
  console.log(`  ${sheet} (${Date.now() - start} ms)`);
}

function readAll(file: string) {
  let shown = 0;
  const wishes = readFileSync(file, 'utf8').trim().split('\n');
  for (const [i, wish] of wishes.entries()) {
    console.log(`\n${i + 1}. ${wish}`);
    const scripts = readWish(wish);
    const isShown = scripts && takesOf(scripts) !== undefined;
    if (isShown) shown++;
    else if (scripts)
      for (const { beat, ...take } of takesOf(scripts, 99, true) ?? [])
        if (!stagingFor(sceneOf({ ...take, beat }, 0, 2, 800, 820)))
          console.log(`  no staging: ${beat?.deed}, ${beat?.told}`);
  }
  console.log(`\n${shown} of ${wishes.length} can be shown`);
}

const [first = '', second = '', shape] = process.argv.slice(2);
void (first === '--read' ? readAll(second) : draw(first, second, shape));
