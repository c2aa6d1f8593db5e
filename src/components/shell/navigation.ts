/*
 * Defines the entries of the tab bar and the sidebar in one ordered list, from which the other
 * lists are cut by position. The profile must stay last, at index 4, or both cuts take the wrong
 * entries.
 */
import { SITE } from '@/config/platform';
import type { MainTabName } from '@/constants/tabImages';

export interface NavEntry {
  name: MainTabName | 'music';
  labelKey: string;
  route: '/' | `/${string}`;
}

export const TAB_BAR_ENTRIES = [
  { name: 'index', labelKey: 'common.home', route: '/' },
  { name: 'explore', labelKey: 'common.explore', route: '/explore' },
  { name: 'creation', labelKey: 'common.creation', route: '/creation' },
  { name: 'chats', labelKey: 'common.chats', route: '/chats' },
  { name: 'profile', labelKey: 'common.profile', route: '/profile' },
] as const satisfies NavEntry[];

export const PROFILE_TAB_ENTRY = TAB_BAR_ENTRIES[4];
/** The main screens without the profile, which some bars show separately as the user's picture. */
export const MAIN_TABS = TAB_BAR_ENTRIES.slice(0, 4);

const MUSIC: NavEntry = { name: 'music', labelKey: 'common.music', route: '/music' };
export const SIDEBAR_ENTRIES: NavEntry[] = SITE.music ? [...MAIN_TABS, MUSIC] : MAIN_TABS;

/**
 * Every path begins with '/', so home needs an exact match. The others also match their subpages:
 * '/chats/1' marks 'chats'.
 */
export const isActiveEntry = (name: string, path: string) =>
  name === 'index' ? path === '/' : path.startsWith(`/${name}`);
