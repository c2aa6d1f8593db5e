/*
 * Checks that the ending is taken in lower case and falls back to `webp`.
 */
import { fileNameOf } from './shareName';

test.each([
  ['https://media.example/a/abc.PNG?size=2', 'share_7.png'],
  ['https://media.example/a.b/picture', 'share_7.webp'],
  ['https://media.example/picture.', 'share_7.webp'],
])('%s is shared as %s', (url, name) => expect(fileNameOf(url, 7)).toBe(name));
