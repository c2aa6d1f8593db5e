/*
 * Follows a wish from its text to the picture that its first role gets, with portraits looked up
 * in the real media folder. A name from the sample stories brings its face along, but not when the
 * wish gives other clothes.
 */
import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { plainly } from './manner';
import { asKnown } from './portrayed';
import { scenesIn } from './scenes';

const sourceOf = async (ref = '') => {
  const path = ref.replace('media://', '');
  const file = join(__dirname, '../world/media', path);
  return existsSync(file) ? { path, file } : null;
};

test.each([
  ['Malgrath takes a cake out of the oven', 'faces/villain-probation/malgrath.webp'],
  ['Inspector Pryce hugs a man', 'faces/ninth-log/maud.webp'],
  ['Malgrath in a pink dress waves', undefined],
  ['a woman waves', undefined],
])('%s: as they are in their story, unless the wish says otherwise', async (wish, face) => {
  const [script] = await asKnown({ sourceOf } as never, scenesIn(plainly(wish), 1)!);
  expect(script!.roles[0]!.like?.picture).toBe(face && `media://${face}`);
});
