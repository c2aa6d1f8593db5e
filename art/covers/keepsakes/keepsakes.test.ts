/*
 * Checks the things that characters hold and the wallpapers behind them. One test gathers the fill
 * colours of held drawings and looks for repeats within a story, then looks for repeated
 * wallpapers. The other places a resting body, finds its neck and measures how far each hand is
 * from its grasp. Both collect the offenders in a list and expect it to be empty, so a failure
 * names them.
 */
import { handDistanceTo, measureBuild } from '../../bodies/personMeasurements';
import { computePhysique } from '../../bodies/physique';
import { portraitSettings } from '../../bodies/portraitSettings';
import { createRestingPose } from '../../bodies/resting';
import { type FaceName, faces } from '../../heads/faces';
import { chooseCastBackgroundColours } from '../../places/portraitBackgroundColours';
import { keepsakesByCastMember } from '.';

const names = Object.keys(keepsakesByCastMember) as FaceName[];
const storyOf = (name: string) => name.split('/')[0]!;
/**
 * Keeps second and later occurrences, so an empty result means that the list has no duplicates.
 */
const twice = (list: string[]) => list.filter((one, i) => list.indexOf(one) !== i);

/**
 * The colours are joined in drawing order, so two things count as alike only if the same hex fills
 * follow each other in the same order.
 */
const coloursOf = (drawing: string) => [...drawing.matchAll(/ fill="(#\w+)"/g)].map(([, colour]) => colour).join('');

test('characters of a story have different belongings and wallpapers', () => {
  // The set lets one character hold several things of equal colours. The story in front of the
  // colours limits a clash to characters of one story.
  const held = names.flatMap(name => [
    ...new Set(
      (keepsakesByCastMember[name]?.grasps ?? [])
        .map(one => coloursOf(one.drawing))
        .filter(Boolean)
        .map(colours => `${storyOf(name)} ${colours}`),
    ),
  ]);
  expect(twice(held)).toEqual([]);
  const everybody = Object.keys(portraitSettings) as FaceName[];
  expect(twice(everybody.map(name => portraitSettings[name][2](chooseCastBackgroundColours(name))))).toEqual([]);
});

test('the hands of characters reach the objects that they hold', () => {
  const missed = names.flatMap(name => {
    const { grasps = [] } = keepsakesByCastMember[name]!;
    const face = faces[name];
    if (face.build === 'child') return [];
    const stance = createRestingPose('attention', computePhysique(face, face.build ?? 'slim'));
    // Grasps are measured from the neck, so its position is added before comparing.
    const [nx, ny] = measureBuild(face.build ?? 'slim').neckOf(stance);
    // `isFar` swaps the hands, and `other` is an offset from `at`: with `at` [10, 20] and `other`
    // [30, -5], the second hand must come within 12 of [40, 15] from the neck.
    return grasps
      .flatMap(({ at, other, isFar }) => [
        { hand: isFar ? (0 as const) : (1 as const), to: at },
        ...(other ? [{ hand: isFar ? (1 as const) : (0 as const), to: [at[0] + other[0], at[1] + other[1]] }] : []),
      ])
      .filter(({ hand, to }) => handDistanceTo(face, stance, hand, [nx + to[0]!, ny + to[1]!]) > 12)
      .map(({ hand }) => `${name} ${hand}`);
  });
  expect(missed).toEqual([]);
});
