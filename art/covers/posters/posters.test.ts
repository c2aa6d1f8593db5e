/*
 * Paints cast portraits on small canvases and checks the resulting values, not the SVG: each kind
 * of clothing must cover enough of a square, and a change of clothes must show.
 */
import { castOutfits } from '../../clothes/outfits';
import type { Face } from '../../heads/face';
import { type FaceName, faces } from '../../heads/faces';
import { LightCanvas } from '../../lib/light';
import { type CastOutfitName, findCastFace, findCastPortraitLayout } from '.';
import { paintCastPortrait, withPortraitMood } from './portrait';

const everybody = Object.keys(faces).flatMap(name => [
  name as CastOutfitName,
  ...Object.keys(castOutfits[name as FaceName] ?? {}).map(outfit => `${name}#${outfit}` as CastOutfitName),
]);

// This also finds clothes that are clipped twice below the picture, which would crash the renderer.
test('portraits fill enough of a square picture, whatever the character wears', () => {
  // Names with the same garments share a key, so a later name replaces an earlier one and each
  // kind of clothing is painted once.
  const kinds = new Map(
    everybody.map(name => [`${findCastPortraitLayout(name).cloth ?? findCastFace(name).dress}`, name]),
  );
  const lost = [...kinds.values()].filter(name => {
    const mask = paintCastPortrait(new LightCanvas(40, 40), name, withPortraitMood(name, findCastFace(name)));
    // The limit for 40 by 40 pixels is 1600 * 0.24 = 384.
    return mask.reduce((sum, one) => sum + one) < 40 * 40 * 0.24;
  });
  expect(lost).toEqual([]);
}, 60_000);

test.each<[string, Partial<Face>]>([
  ['a red coat', { dress: 'coat', colour: '#D8201E' }],
  ['stripes', { pattern: 'stripes' }],
  ['an apron', { wear: ['apron'] }],
  ['a hat', { wear: ['bowler'] }],
])('a portrait changes visibly when the character wears %s', (_, given) => {
  const drawn = [{}, given].map(one => {
    const canvas = new LightCanvas(90, 150);
    paintCastPortrait(canvas, 'wrong-window/theo', { ...faces['wrong-window/theo'], ...one });
    return canvas.data;
  });
  // Differences up to 0.05 do not count as visible; more than 2 in 100 values must differ by more
  // than that.
  const changed = drawn[0]!.filter((value, i) => Math.abs(value - drawn[1]![i]!) > 0.05).length;
  expect(changed / drawn[0]!.length).toBeGreaterThan(0.02);
});
