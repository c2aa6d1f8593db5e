import { type FaceName, faces } from '../heads/faces';
import { unlike } from '../lib/colour';
import { backingOf } from '../places/backings';
import { paletteOf } from './palettes';
import { prints } from './prints';

test('what people are painted with is on the cover of their story', () => {
  const strange = Object.entries(prints).flatMap(([story, draw]) => {
    const cover = draw().toUpperCase();
    return paletteOf(story).filter(colour => !cover.includes(colour));
  });
  expect(strange).toEqual([]);
});

test('everybody is seen before what is behind them', () => {
  const lost = (Object.keys(faces) as FaceName[]).filter(name => {
    const { skin, hairColour, colour } = faces[name];
    return [skin, hairColour, colour].some(one => unlike(one, backingOf(name).ground) < 0.07);
  });
  expect(lost).toEqual([]);
});
