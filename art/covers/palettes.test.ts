/*
 * Checks that palettes match the covers they describe and that characters stand out from their
 * backgrounds.
 */
import { type FaceName, faces } from '../heads/faces';
import { colourDifference } from '../lib/colour';
import { chooseCastBackgroundColours } from '../places/portraitBackgroundColours';
import { storyPalette } from './palettes';
import { storyCovers } from './prints';

test('every colour of a story’s palette occurs on its cover', () => {
  const strange = Object.entries(storyCovers).flatMap(([story, draw]) => {
    // Palettes are written in capitals, so the cover must be too before searching it.
    const cover = draw().toUpperCase();
    return storyPalette(story).filter(colour => !cover.includes(colour));
  });
  expect(strange).toEqual([]);
});

test('the skin, hair and clothes of characters differ in colour from their background', () => {
  const lost = (Object.keys(faces) as FaceName[]).filter(name => {
    const { skin, hairColour, colour } = faces[name];
    // One colour too close to the ground is enough to report the character.
    return [skin, hairColour, colour].some(
      one => colourDifference(one, chooseCastBackgroundColours(name).ground) < 0.07,
    );
  });
  expect(lost).toEqual([]);
});
