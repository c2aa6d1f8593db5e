/*
 * Checks drawn heads by their pixels and drawing styles by their names. The pixel tests render the
 * face outline or the hair without the features and read only opacity: one samples the spots where
 * features sit, the other compares the lowest hair row from the front and from the side. The last
 * test looks for drawing styles used twice within one story.
 */
import { type FaceName, faces } from '../../../heads/faces';
import { fill } from '../../../heads/visage/lines';
import { renderPixels } from '../../../lib/light';
import { findCastFace, findCastPortraitLayout } from '..';
import { buildFlatHead, withUprightHead } from '.';
import { findCastDrawingStyle } from './castDrawingStyles';
import { eyePosition } from './features';
import { behind, drawHairInFrontOfHead } from './hair';
import { drawProfileHair, isProfileView } from './profile';

const SIZE = 250;

test('eyes, nose and mouth lie within every face and are not covered by hair', () => {
  const names = (Object.keys(faces) as FaceName[]).filter(name => {
    const { machine, dragon, beast } = faces[name];
    return !machine && !dragon && !beast;
  });
  const faults = names.flatMap(name => {
    const face = findCastFace(name);
    const { form, cut, tones } = buildFlatHead(
      withUprightHead({ ...face, look: { ...face.look, ...findCastPortraitLayout(name).look } }),
    );
    // The sampled positions belong to the front view, so heads in profile are left out.
    if (isProfileView(form)) return [];
    const [skin, hair] = [fill(form.outline, '#FFFFFF'), drawHairInFrontOfHead(form, cut, tones)].map(one =>
      renderPixels(one, SIZE, SIZE),
    );
    // Spots are in a drawing of 1000 by 1000 units, and each pixel has four bytes, the last being
    // opacity. The spot (400, 500) is column 100 and row 125, so its byte is (125 * 250 + 100) * 4
    // + 3 = 125403.
    const isIn = (pixels: Buffer, [x, y]: readonly [number, number]) =>
      pixels[(Math.round((y * SIZE) / 1000) * SIZE + Math.round((x * SIZE) / 1000)) * 4 + 3]! > 127;
    // The mouth height repeats the 0.71 from features.ts, so a change there has to be made here
    // too.
    const spots = {
      eye: eyePosition(form, -1),
      'far eye': eyePosition(form, 1),
      nose: form.on(form.aside * 1.5, 0.4),
      mouth: form.on(form.aside, form.chin * 0.71),
    };
    return Object.entries(spots).flatMap(([what, spot]) => [
      ...(isIn(skin!, spot) ? [] : [`${name}: ${what} is beside the face`]),
      ...(isIn(hair!, spot) ? [`${name}: hair on ${what}`] : []),
    ]);
  });
  expect(faults).toEqual([]);
});

test.each(['long', 'waves', 'mane', 'swept', 'bob', 'short'] as const)(
  '%s hair keeps its length when the head turns to the side',
  hair => {
    const lowest = (turn: number) => {
      const face = { ...faces['seven-minutes/perpetua'], hairColour: '#00FF00', wear: [] };
      const { form, cut, tones } = buildFlatHead({ ...face, look: { ...face.look, hair, turn } });
      const drawing = isProfileView(form)
        ? drawProfileHair(form, cut, tones.colour)
        : behind(form, cut, tones) + drawHairInFrontOfHead(form, cut, tones);
      const pixels = renderPixels(drawing, SIZE, SIZE);
      // The last opaque byte divided by 4 and 250 gives its row, and by 250 again its share of the
      // image height. The limit of 0.12 below therefore stands for 30 rows.
      return pixels.findLastIndex((value, i) => i % 4 === 3 && value > 127) / 4 / SIZE / SIZE;
    };
    expect(Math.abs(lowest(90) - lowest(0))).toBeLessThan(0.12);
  },
);

test('characters of a story have different eyes, brows and mouths', () => {
  const drawn = (Object.keys(faces) as FaceName[]).flatMap(name => {
    const by = findCastDrawingStyle(name);
    const [story] = name.split('/');
    // The index keeps eyes, brows and mouth apart, so a name shared between kinds is no repeat.
    return by && story !== 'creators' ? [by.eyes, by.brows, by.mouth].map((way, i) => `${story} ${i} ${way}`) : [];
  });
  expect(drawn.filter((way, i) => drawn.indexOf(way) !== i)).toEqual([]);
});
