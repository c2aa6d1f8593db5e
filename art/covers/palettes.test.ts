import { type FaceName, faces } from '../heads/faces';
import { colourDifference } from '../lib/colour';
import { chooseCastBackgroundColours } from '../places/portraitBackgroundColours';
import { storyPalette } from './palettes';
import { storyCovers } from './prints';

test('what people are painted with is on the cover of their story', () => {
  const strange = Object.entries(storyCovers).flatMap(([story, draw]) => {
    const cover = draw().toUpperCase();
    return storyPalette(story).filter(colour => !cover.includes(colour));
  });
  expect(strange).toEqual([]);
});

test('characters are visible before the background', () => {
  const lost = (Object.keys(faces) as FaceName[]).filter(name => {
    const { skin, hairColour, colour } = faces[name];
    return [skin, hairColour, colour].some(
      one => colourDifference(one, chooseCastBackgroundColours(name).ground) < 0.07,
    );
  });
  expect(lost).toEqual([]);
});
