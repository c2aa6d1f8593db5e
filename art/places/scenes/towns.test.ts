/*
 * Checks which town and place the reader finds in a prompt, including prompts where a more
 * particular place wins over the town.
 */
import { read } from '../../../models/artist/reading';
import { createEmptySketch } from '../../../models/artist/reading/sketch';

test.each([
  ['a girl in a yellow coat walking through Paris', { town: 'paris', place: 'metropolis' }],
  ['a woman standing in front of the Eiffel Tower', { town: 'paris', place: 'metropolis', things: [] }],
  ['a taxi driving through New York', { town: 'newyork', place: 'street' }],
  ['eine Frau in Tokio', { town: 'tokyo', place: 'metropolis' }],
  ['a caravan of camels, pyramids in the distance', { town: 'giza', place: 'metropolis' }],
  ['a spy on a rooftop in London', { town: 'london', place: 'rooftop' }],
  ['a steampunk airship above victorian london', { town: 'london', place: 'steamcity' }],
  ['a couple in a café in Paris', { place: 'cafe' }],
  ['a pyramid in the jungle', { place: 'jungle' }],
])('the town and place in a prompt are recognised: %s', (wish, sketch) => {
  // Putting town back as an explicit key makes it present even when unset, so rows that list no
  // town, such as the café in Paris, assert that none was recognised.
  const { town, ...rest } = read(wish, createEmptySketch(), 1, true);
  expect({ town, ...rest }).toMatchObject({ town: undefined, ...sketch });
});
