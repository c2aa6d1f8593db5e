/*
 * Checks when homeFor finds a picture for the first sitter's story and when it finds none.
 */
import type { Sitter } from '../../models/artist/studio';
import type { DrawnPlan } from './drawn';
import { homeFor } from './homes';

const dotty = { cast: 'villain-probation/dottie', face: {} } as Sitter;
const planned = (where: object) => ({ shots: [{ take: { where } }] }) as unknown as DrawnPlan;

test('whoever is named without a place is at home, and elsewhere if one is told', () => {
  const pictureOf = (where: object, sitters = [dotty]) => homeFor(sitters, planned(where))?.picture;
  expect(pictureOf({ isNamed: false, place: 'street' })).toBe('media://scenes/villain-probation.webp');
  expect(pictureOf({ isNamed: true, place: 'desert' })).toBeUndefined();
  // A told hour alone means that this isn't simply home, and without a place there is no noun to
  // look for among the home's words.
  expect(pictureOf({ isNamed: false, hour: 'night' })).toBeUndefined();
  expect(pictureOf({ isNamed: false }, [])).toBeUndefined();
});
