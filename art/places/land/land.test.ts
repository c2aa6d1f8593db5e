/*
 * Follows a wish from its text to the painted picture. Table tests feed sentences to
 * parseLandscape, others go through read and choosePlaceAndHour to see which place wins, and the
 * last one paints a small canvas and measures its colour. The seeds are fixed, so each run starts
 * from the same input.
 */
import { choosePlaceAndHour } from '../../../models/artist/choosePlaceAndHour';
import { read } from '../../../models/artist/reading';
import { createEmptySketch } from '../../../models/artist/reading/sketch';
import { LightCanvas } from '../../lib/light';
import { setting } from '../scenes/places';
import { scenePalettes } from '../scenes/sceneSky';
import { isShownInLandscape, type LandscapeParts, parseLandscape } from './landscapeParts';

// The second column lists just the parts that matter for the wish; undefined means that no
// landscape may be recognised. "a sea captain with a mountain lion" guards against taking "sea"
// and "mountain" for scenery.
test.each<[string, Partial<LandscapeParts> | undefined]>([
  ['a castle on a cliff above the sea', { site: 'cliff', water: 'sea', ground: 'water' }],
  ['a green valley between snowy mountains', { heights: 'mountains', isBetween: true }],
  ['a deer at the edge of a forest by a stream', { ground: 'grass', growth: 'forest', water: 'stream' }],
  ['a deer drinking from a forest stream', { ground: 'wood', water: 'stream' }],
  ['a fishing village at the foot of a cliff', { heights: 'cliff', built: 'village', water: 'sea' }],
  ['a desert village with palm trees', { ground: 'sand', built: 'village', growth: 'palms' }],
  ['an eagle on a mountain top', { ground: 'summit' }],
  ['a mill by the river', { water: 'river' }],
  ['a sea captain with a mountain lion', undefined],
  ['a village in the mountains', undefined],
  ['a girl in a meadow', undefined],
])('the landscape in a prompt is recognised: %s', (wish, land) => {
  const found = parseLandscape(wish, false);
  // toMatchObject ignores extra keys, so a row still passes when the parser also finds parts the
  // row doesn't name.
  if (land) expect(found).toMatchObject(land);
  else expect(found).toBeUndefined();
});

test('a picture of people is set in the named landscape, unless they are indoors', () => {
  const placeOf = (wish: string) =>
    choosePlaceAndHour(read(wish, createEmptySketch(), 7, true), { composition: 'illustration', seed: 7 }).place;
  expect(placeOf('a girl standing on a cliff above the sea')).toBe('land');
  expect(placeOf('a girl reading in a library by the sea in the mountains')).toBe('library');
  expect(placeOf('a boy riding a turtle through the ocean')).toBe('sea');
  // This wish stops after read, because the outlook is found on the reading itself, next to the
  // place.
  const seated = read('an old man sitting at a window overlooking the harbour', createEmptySketch(), 7, true);
  expect([seated.place, seated.outlook]).toEqual(['livingroom', 'harbour']);
});

test.each([
  ['three pirates digging on a beach', 'beach'],
  ['a cat sleeping outside in the sun', 'garden'],
  ['a man checks his watch', 'meadow'],
])('a video shows people and animals in a fitting place: %s', (wish, place) => {
  const frame = { composition: 'illustration', seed: 7, isAirClear: true } as const;
  expect(choosePlaceAndHour(read(wish, createEmptySketch(), 7, true), frame)).toEqual({ place, hour: 'day' });
});

test('if a prompt names a lake and the sea, only the one that is painted counts as shown', () => {
  // Both waters match, but LandscapeParts holds one, and the sea comes first in the parser's order
  // of waters. "dragon" matches no pattern, hence undefined instead of false.
  const land = parseLandscape('a castle on a hill between a lake and the sea', false)!;
  expect([
    isShownInLandscape(land, 'sea'),
    isShownInLandscape(land, 'lake'),
    isShownInLandscape(land, 'dragon'),
  ]).toEqual([true, false, undefined]);
});

/**
 * Averages blue minus red over a horizontal band, given as shares of the height. With 0.75 to 0.9
 * the loop covers rows 60 to 71, which makes 720 pixels.
 */
function blueOf(land: LandscapeParts, from: number, to: number) {
  const canvas = new LightCanvas(60, 80);
  setting(canvas, 'land', { ...scenePalettes.day, land }, 4);
  let sum = 0;
  let count = 0;
  for (let y = Math.floor(80 * from); y < 80 * to; y++)
    for (let x = 0; x < 60; x++, count++) {
      // Three numbers are stored per pixel, row by row, so i is the red value and i + 2 the blue
      // one.
      const i = (y * 60 + x) * 3;
      sum += canvas.data[i + 2]! - canvas.data[i]!;
    }
  return sum / count;
}

test('the foreground of a landscape is bluer with water than with grass', () => {
  const [sea, meadow] = [
    blueOf({ ground: 'water', water: 'sea', site: 'isle' }, 0.75, 0.9),
    blueOf({ ground: 'grass' }, 0.75, 0.9),
  ];
  expect(sea).toBeGreaterThan(meadow + 0.1);
});
