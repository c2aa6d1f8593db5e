/*
 * Checks how file names are split: the extension in lower case, the title trimmed, a final dot
 * kept.
 */
import { splitName } from './trackUpload';

jest.mock('@/helpers/net/api', () => ({ api: {} }));

test.each([
  ['Low Tide.MP3', 'mp3', 'Low Tide'],
  ['a.b.mp3', 'mp3', 'a.b'],
  ['demo.', '', 'demo.'],
  ['demo', '', 'demo'],
  ['  .mp3', 'mp3', ''],
])('the file %j ends in %j and is called %j', (name, extension, title) => {
  expect(splitName(name)).toEqual({ extension, title });
});
