// Draws all places of films small, side by side, with somebody in each.
//   npx tsx scripts/sets.ts SHEET.jpg [names, parted by commas; "name, night, rain" as "name/night/rain"] [SHAPE: 16:9, 1:1, 9:16] [--empty: nobody is there]

import sharp from 'sharp';
import { lookOf, whoIs } from '../server/films/people/casting';
import { makers, setFor } from '../server/films/sets/index';
import type { Hour, Weather } from '../server/films/sets/set';
import { takeFilmed } from '../server/films/takes/filming';
import type { Cast } from '../server/films/takes/take';

/**
 * Matches whole words only, and so tells an hour from a weather among the words after a place.
 */
const HOURS = /^(?:dawn|day|dusk|night)$/;
const PEOPLE = [
  'a woman in a red coat',
  'a man in a blue jacket',
  'a girl in a yellow dress',
  'an old man with a white beard',
];

/**
 * The seed picks the person in turn, so seed 5 gives the second of the four, the man in a blue
 * jacket.
 */
function personOf(seed: number): Cast {
  const told = PEOPLE[seed % PEOPLE.length]!;
  const part = { told, noun: 'person', name: 'person', wide: 0.4, high: 1 };
  const described = whoIs(part, seed);
  return { told, noun: 'person', name: 'person', part, look: lookOf(described), high: described.high };
}

async function draw(sheet: string, names: readonly string[], shape: string, isEmpty: boolean) {
  const [across, down] = shape.split(':').map(Number) as [number, number];
  // Upright shapes get narrower tiles: 16:9 becomes 320 by 180 pixels, 9:16 becomes 180 by 320.
  const width = down > across ? 180 : 320;
  const height = Math.round((width * down) / across);
  // A row holds at most five tiles of 320 pixels or eight of 180; fewer names make a narrower
  // sheet.
  const columns = Math.min(names.length, Math.floor(1600 / width));
  const tiles = await Promise.all(
    names.map(async (name, i) => {
      // For "harbor/night/rain" the place is "harbor", the hour "night" and the weather "rain".
      // The last two may come in either order, because the weather is the first word that isn't an
      // hour.
      const [place, ...rest] = name.split('/');
      const where = {
        place,
        told: name.replaceAll('/', ' '),
        hour: rest.find(word => HOURS.test(word)) as Hour | undefined,
        weather: rest.find(word => !HOURS.test(word)) as Weather | undefined,
        company: [],
        seed: i + 1,
      };
      const { isIndoors, ground } = setFor(where);
      const take = { setting: '', place: name, ground, isIndoors, isNight: false, before: [], after: [], where };
      // Films one frame, at 0.3 of a take of five seconds.
      const raw = await takeFilmed({ ...take, cast: isEmpty ? [] : [personOf(i)] }, width, height)(0.3, 5);
      // The characters < and & would be read as markup in the SVG, so they become spaces.
      const label = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="18"><text x="4" y="13" font-size="12" font-family="sans-serif" fill="#FFF">${name.replace(/[<&]/g, ' ')}</text></svg>`;
      const input = await sharp(raw, { raw: { width, height, channels: 3 } })
        .png()
        .toBuffer();
      // Each cell is 22 pixels higher than its picture: 18 for the label and 4 as a gap. With five
      // columns of 320 by 180, tile 6 lies at left 324, top 202, and its label at top 382.
      return [
        { input, left: (i % columns) * (width + 4), top: Math.floor(i / columns) * (height + 22) },
        {
          input: Buffer.from(label),
          left: (i % columns) * (width + 4),
          top: Math.floor(i / columns) * (height + 22) + height,
        },
      ];
    }),
  );
  await sharp({
    create: {
      width: columns * (width + 4),
      height: Math.ceil(names.length / columns) * (height + 22),
      channels: 3,
      background: '#000000',
    },
  })
    .composite(tiles.flat())
    .jpeg({ quality: 88 })
    .toFile(sheet);
}

const isEmpty = process.argv.includes('--empty');
/**
 * The flag is taken out first, so it can stand anywhere without shifting the other arguments.
 */
const [sheet = 'sets.jpg', wanted, shape = '16:9'] = process.argv.slice(2).filter(word => word !== '--empty');
/**
 * Without names, the sheet shows "nowhere" and the first name of each maker.
 */
const all = wanted
  ? wanted.split(',').map(name => name.trim())
  : ['nowhere', ...makers.map(({ names }) => names.split('|')[0]!)];
void draw(sheet, all, shape, isEmpty);
