import { table } from '@/constants/table';
/** Title of the home page, and of pages without their own. */
export const DEFAULT_PAGE_TITLE = 'VELMORA NUVO - AI Roleplay & AI Story | Live Your Adventure';

const TITLES: Record<string, string> = table({
  '/profile': 'Profile - VELMORA NUVO',
  '/explore': 'Explore Stories - VELMORA NUVO',
  '/chats': 'My Chats - VELMORA NUVO',
  '/creation': 'Creator Studio - VELMORA NUVO',
  '/referral': 'Referral Program - VELMORA NUVO',
  '/store': 'Store - VELMORA NUVO',
});

/** The window's title for a path; undefined for pages that use the name of their content. */
export function pageTitle(path: string) {
  if (/\/(storylines|characters)\//.test(path) && !path.includes('/edit')) return null;
  return TITLES[path.includes('/referral/') ? '/referral' : path] ?? DEFAULT_PAGE_TITLE;
}
