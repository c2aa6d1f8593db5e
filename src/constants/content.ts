/**
 * Defines the string values that identify kinds of content, creator tabs and profile panels. The
 * types of tabs and panels are derived from their tables, so a new entry extends the type by
 * itself.
 */
export const CONTENT_TYPES = { STORYLINE: 'storyline', CHARACTER: 'character', DM_CONFIG: 'dmConfig' } as const;
export const SORT_BY_CREATED_AT = 'createdAt';

export const CREATOR_TAB = { STORYLINE: 'storyline', CHARACTER: 'character' } as const;
export type CreatorTab = (typeof CREATOR_TAB)[keyof typeof CREATOR_TAB];

export const PROFILE_PANEL = {
  CONTENT: 'content',
  FOLLOWERS: 'followers',
  SHARE: 'share',
  REPORT: 'report',
  BLOCK: 'block',
  ACCOUNT_SETTINGS: 'accountSettings',
  BLOCKED_LIST: 'blockedList',
  HIDDEN_CONTENT: 'hiddenContent',
  CONTENT_PREFERENCES: 'contentPreferences',
  CREATOR_SETTINGS: 'creatorSettings',
} as const;
export type ProfilePanel = (typeof PROFILE_PANEL)[keyof typeof PROFILE_PANEL];
