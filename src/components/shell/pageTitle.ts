import { table } from '@/constants/table';

export const DEFAULT_PAGE_TITLE_KEY = 'pageTitles.home';

const TITLE_KEYS = table({
  '/profile': 'common.profile',
  '/explore': 'pageTitles.explore',
  '/chats': 'pageTitles.chats',
  '/creation': 'pageTitles.creation',
  '/referral': 'pageTitles.referral',
  '/store': 'title.store',
} as Record<string, string>);

/** Translation key of the window's title for a path; null for pages that use the name of their content. */
export function getPageTitleKey(path: string) {
  if (/\/(storylines|characters)\//.test(path) && !path.includes('/edit')) return null;
  return TITLE_KEYS[path.includes('/referral/') ? '/referral' : path] ?? DEFAULT_PAGE_TITLE_KEY;
}
