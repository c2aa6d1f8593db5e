/*
 * Checks how file names are derived from URLs, with a fixed time of 7 in place of the clock for
 * shared files.
 */
import { coverFileNameOfUrl, createSharedFileName } from './shareName';

test.each([
  ['https://media.example/a/abc.PNG?size=2', 'share_7.png'],
  ['https://media.example/a.b/picture', 'share_7.webp'],
  ['https://media.example/picture.', 'share_7.webp'],
])('file at %s is shared under the name %s', (url, name) => expect(createSharedFileName(url, 7)).toBe(name));

// `abc%2f..` decodes to `abc/..`, whose last part is only dots, so the default name is used.
test.each([
  ['https://media.example/covers/lantern.webp?size=2', 'lantern.webp'],
  ['https://media.example/o/abc%2Fcover.webp?token=1', 'cover.webp'],
  ['https://media.example/o/abc%2f..', 'cover.jpg'],
  ['https://media.example/covers/', 'cover.jpg'],
])('cover at %s gets the file name %s', (url, name) => expect(coverFileNameOfUrl(url)).toBe(name));
