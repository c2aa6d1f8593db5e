/*
 * Checks that a language prefix is dropped only in lower case and before storylines or characters,
 * and `.html` only before a query, a hash or the end.
 */
import { redirectSystemPath } from './systemPath';

test.each([
  ['/ja/storylines/1.html', '/storylines/1'],
  ['/zh-tw/characters/7.html?referralCode=AB#top', '/characters/7?referralCode=AB#top'],
  ['https://veskara.example/pt-br/storylines/2', 'https://veskara.example/storylines/2'],
  ['/JA/storylines/1', '/JA/storylines/1'],
  ['/ja/chats/1', '/ja/chats/1'],
  ['/storylines/1.htmlx', '/storylines/1.htmlx'],
])('deep link %s opens %s', (path, opened) => expect(redirectSystemPath({ path })).toBe(opened));

test('deep link without a path is returned unchanged', () => {
  // Calling `replace` on undefined throws, and the catch returns the input.
  expect(redirectSystemPath({ path: undefined as unknown as string })).toBeUndefined();
});
