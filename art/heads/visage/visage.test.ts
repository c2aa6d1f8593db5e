/*
 * Checks the drawn heads at three levels: the SVG text, the looks that faces resolve to, and the
 * brightness of rendered pixels. The tests share no state, and the first two collect all offenders
 * in a list, so a failure names them.
 */
import { renderFlatPrint } from '../../lib/flatPrint';
import { faces } from '../faces';
import { drawThreeDimensionalHead } from '.';
import { castFaceLooks } from './cast';
import { findFaceLook } from './findFaceLook';
import { styles } from './hairstyles';

test('a turned head is drawn without invalid numbers for every hairstyle', () => {
  const face = faces['milk-round/dilys'];
  const faults = Object.keys(styles).filter((hair, i) => {
    // The turn changes with the index, so each hairstyle is tried at one of three turns, not at
    // all of them.
    const look = { ...face.look, hair: hair as keyof typeof styles, turn: [-40, 0, 88][i % 3]!, nod: 12 };
    // Failed arithmetic does not throw but ends up as a word in the SVG text, which the pattern
    // finds.
    return /NaN|undefined|Infinity/.test(drawThreeDimensionalHead({ ...face, look }));
  });
  expect(faults).toEqual([]);
});

test('characters of a story look different even without their hair', () => {
  const storyOf = (name: string) => name.split('/')[0]!;
  const cast = Object.keys(castFaceLooks).filter(name => !['player', 'stranger'].includes(storyOf(name)));
  // Comparing with later names alone tests each pair once. Two characters of one story may share
  // one of shape, nose and eyes, but not two.
  const alike = cast.flatMap((name, i) =>
    cast.slice(i + 1).filter(other => {
      const [a, b] = [castFaceLooks[name]!, castFaceLooks[other]!];
      const shared = [a.shape === b.shape, a.nose === b.nose, a.eyes === b.eyes].filter(Boolean).length;
      return storyOf(name) === storyOf(other) && shared > 1;
    }),
  );
  expect(alike).toEqual([]);
});

test('a face that is described only by numbers reflects the person’s build and beard', () => {
  const face = { hair: 5, hairColour: '#3A2018', skin: '#C98F64', eyes: 6, dress: 'coat', colour: '#3A5A7A' } as const;
  // Compares with the same face without a build, so the test does not depend on the exact ages.
  expect(findFaceLook({ ...face, build: 'old' }).age).toBeGreaterThan(findFaceLook(face).age + 0.5);
  expect(findFaceLook({ ...face, build: 'child' }).shape).toBe('small');
  expect(findFaceLook({ ...face, beard: 2 }).beard).toBe('full');
});

test.each(['#F8E2D0', '#C98F64', '#5E3A28', '#A8D8D0'])(
  'the shaded side of a face in the skin colour %s is darker, but not too dark',
  skin => {
    const look = { shape: 'oval', hair: 'bald', turn: 0, nod: 0 } as const;
    const head = drawThreeDimensionalHead({
      hair: 25,
      hairColour: '#3A2018',
      skin,
      eyes: 6,
      dress: 'coat',
      colour: '#3A5A7A',
      look,
    });
    const side = 250;
    const pixels = renderFlatPrint(head, side, side, {});
    // Takes places in thousandths of the picture: x = 316 becomes column 79 of 250. The pixels
    // have four bytes each, and the weights follow the eye's sensitivity to red, green and blue.
    const brightAt = (x: number, y: number) => {
      const at = (Math.round((y * side) / 1000) * side + Math.round((x * side) / 1000)) * 4;
      return pixels[at]! * 0.3 + pixels[at + 1]! * 0.59 + pixels[at + 2]! * 0.11;
    };
    // Both points lie at the same height on opposite sides of the face, so their ratio measures
    // the side shadow.
    const [dark, lit] = [brightAt(316, 570), brightAt(640, 570)];
    expect(dark / lit).toBeGreaterThan(0.74);
    expect(dark / lit).toBeLessThan(0.96);
  },
);
