// Draws what a film shows: four moments of each of its takes, a row for each, and says how the wish was understood.
//   npx tsx scripts/takes.ts SHEET.jpg "A wish" [SHAPE: 16:9, 1:1, 9:16]
//   npx tsx scripts/takes.ts SHEET.jpg --read WISHES.txt [FROM TO]   (a wish a line and a row, eight moments of each film)
//   npx tsx scripts/takes.ts --read WISHES.txt [FROM TO]             (only what is understood)

import { readFileSync } from 'node:fs';
import sharp from 'sharp';
import { make } from '../models/artist/studio';
import { toldIn } from '../models/language/grammar';
import { linesOf } from '../models/language/grammar/linesOf';
import { reviewed } from '../server/films/director';
import { noted } from '../server/films/director/notation';
import { worded } from '../server/films/director/wording';
import { pictured } from '../server/films/drawn';
import { befriended } from '../server/films/folk';
import { namesIn } from '../server/films/introducing';
import { takeFilmed } from '../server/films/takes/filming';
import { whereOf } from '../server/films/takes/plates';
import type { Take } from '../server/films/takes/take';
import { stories } from '../world/stories';

/**
 * Length of a whole film; its takes share it equally.
 */
const SECONDS = 5;

/** Whoever types a wish knows all sample stories. */
const readers = {
  user: { _id: '' },
  artist: { who: (path: string) => make({ task: 'who', source: { path, file: '' } }) },
  store: {
    chats: { where: () => [] },
    characters: { where: () => stories.flatMap(({ slug, cast }) => cast.map(one => knownFrom(slug, one))) },
    overview: { characters: () => [] },
  },
} as unknown as Parameters<typeof befriended>[0];
/**
 * Gives a character of a story the form in which the readers return known characters.
 */
const knownFrom = (slug: string, { key, name }: { key: string; name: string }) => ({
  name,
  cover: { url: `faces/${slug}/${key}.webp` },
});

/**
 * Prints how a wish is read and returns its takes ready for drawing. People named in the wish are
 * found first, because the director needs their names to understand the prompt. With isWhole, the
 * grammar of the sentence is printed too.
 */
async function understood(wish: string, isWhole = false) {
  const { prompt, sitters } = await befriended(readers, wish);
  const { takes, lacks, refusal } = reviewed(prompt, SECONDS, { names: namesIn(sitters) });
  if (isWhole) for (const line of linesOf(toldIn(worded(prompt).told, namesIn(sitters)))) console.log(`      ${line}`);
  for (const take of takes) console.log(`   ${noted(take)}`);
  if (lacks.length) console.log(`   without: ${lacks.join(', ')}`);
  if (refusal) console.log(`   ${refusal}`);
  return pictured(takes, '', sitters);
}

type Tile = sharp.OverlayOptions;

/**
 * Films a take at the given moments, which are fractions of its length from 0 to 1, and returns a
 * PNG for each.
 */
async function momentsOf(take: Take, moments: readonly number[], seconds: number, width: number, height: number) {
  const frameAt = takeFilmed({ ...take, where: whereOf(take, 5) }, width, height);
  const tiles: Buffer[] = [];
  for (const time of moments) {
    const raw = await frameAt(time, seconds);
    tiles.push(
      await sharp(raw, { raw: { width, height, channels: 3 } })
        .png()
        .toBuffer(),
    );
  }
  return tiles;
}

/**
 * Characters that would be markup in the SVG become spaces.
 */
const labelled = (text: string, width: number) =>
  Buffer.from(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="18"><text x="4" y="13" font-size="13" font-family="sans-serif" fill="#FFF">${text.replace(/[<&]/g, ' ')}</text></svg>`,
  );

async function save(sheet: string, tiles: Tile[], width: number, height: number) {
  await sharp({ create: { width, height, channels: 3, background: '#000000' } })
    .composite(tiles)
    .jpeg({ quality: 86 })
    .toFile(sheet);
}

async function drawOne(sheet: string, wish: string, shape = '16:9') {
  const takes = await understood(wish, true);
  const [across, down] = shape.split(':').map(Number) as [number, number];
  // The longer side has 400 pixels: 16:9 gives 400 by 225, 9:16 gives 225 by 400.
  const width = Math.round(400 * Math.min(1, across / down));
  const height = Math.round((400 * down) / Math.max(down, across));
  const tiles: Tile[] = [];
  // Each take fills a row with its four moments from left to right.
  for (const [row, take] of takes.entries())
    for (const [i, input] of (
      await momentsOf(take, [0.04, 0.34, 0.66, 0.96], SECONDS / takes.length, width, height)
    ).entries())
      tiles.push({ input, left: i * (width + 4), top: row * (height + 4) });
  await save(sheet, tiles, 4 * (width + 4), takes.length * (height + 4));
}

/** So many moments fit into a row, upright as most people make their films. */
const MOST = 8;
/**
 * Gives each wish a row, numbered from its place in the file. Without a sheet it only prints what
 * is understood and films nothing.
 */
async function drawMany(sheet: string | undefined, wishes: readonly string[], from: number) {
  const [width, height] = [180, 240];
  const tiles: Tile[] = [];
  for (const [row, wish] of wishes.entries()) {
    console.log(`\n${from + row}. ${wish}`);
    const takes = await understood(wish);
    if (!sheet) continue;
    // A row has 18 pixels for the label, then the pictures, then a gap of 4.
    const top = row * (height + 22);
    tiles.push({ input: labelled(`${from + row}. ${wish}`, MOST * (width + 3)), left: 0, top });
    // The takes of a film divide the eight places evenly. Three takes get two moments each, at
    // 0.25 and 0.75, and leave two places black; a single take gets all eight. Beyond eight takes,
    // each gets one moment and the rest aren't drawn.
    const each = Math.max(1, Math.floor(MOST / takes.length));
    const moments = Array.from({ length: each }, (_, i) => (i + 0.5) / each);
    // The second moment of the third of three takes goes to column 2 * 2 + 1 = 5, counted from 0.
    for (const [i, take] of takes.slice(0, MOST).entries())
      for (const [j, input] of (await momentsOf(take, moments, SECONDS / takes.length, width, height)).entries())
        tiles.push({ input, left: (each * i + j) * (width + 3), top: top + 18 });
  }
  if (sheet) await save(sheet, tiles, MOST * (width + 3), wishes.length * (height + 22));
}

const given = process.argv.slice(2);
/**
 * Its position also tells whether a sheet is wanted: at 0 nothing comes before it, so there is
 * none.
 */
const at = given.indexOf('--read');
if (at < 0) void drawOne(given[0]!, given[1]!, given[2]);
else {
  // FROM counts from 0 and TO is left out: "10 20" reads the wishes 10 to 19. Without TO, it goes
  // on to the end of the file.
  const [file = '', from = '0', to] = given.slice(at + 1);
  const wishes = readFileSync(file, 'utf8').trim().split('\n');
  void drawMany(at ? given[0] : undefined, wishes.slice(Number(from), to ? Number(to) : undefined), Number(from));
}
