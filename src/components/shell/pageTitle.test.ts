/*
 * Checks which paths get a title of their own, which fall back to the home title, such as
 * '/chats/1', and which get null.
 */
import { getPageTitleKey } from './pageTitle';

test.each([
  ['/', 'pageTitles.home'],
  ['/chats', 'pageTitles.chats'],
  ['/chats/1', 'pageTitles.home'],
  ['/referral/list', 'pageTitles.referral'],
  ['/storylines/1/edit', 'pageTitles.home'],
])('%s is titled "%s"', (path, key) => expect(getPageTitleKey(path)).toBe(key));

test.each(['/storylines/1', '/characters/1/media', '/storylines/1/characters/2'])(
  '%s has no default title, because the page sets its own',
  path => expect(getPageTitleKey(path)).toBeNull(),
);
