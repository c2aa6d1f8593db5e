export const PAGE_SIZE_SM = 10;
export const PAGE_SIZE_MD = 20;
export const PAGE_SIZE_LG = 30;
export const NOTIFICATION_PAGE_SIZE = 15;
export const REDEMPTION_GIFT_PAGE_SIZE = 5;

export const SKELETON_COUNT = 10;
export const RELATED_SKELETON_COUNT = 4;
/** Rows per page in a profile's content grid, and number of placeholder rows while it loads. */
export const PROFILE_CONTENT_SKELETON_ROWS = 3;

const placeholders = (count: number, prefix: string) => Array.from({ length: count }, (_, i) => ({ _id: prefix + i }));

export const SKELETON_DATA = placeholders(10, 'skeleton-');
export const SKELETON_DATA_GRID = placeholders(9, 'skeleton-grid-');

export const SEARCH_DEBOUNCE_MS = 300;
export const MAX_BADGE_COUNT = 99;
/** In browsers, a card's cover video plays when at least this fraction of the card is visible. */
export const VIDEO_BG_VISIBILITY_THRESHOLD = 0.3;

export const GRID_LIST_DEFAULTS = {
  REFRESH_THROTTLE_MS: 1000,
  FOCUS_REFRESH_DELAY_MS: 300,
  NOTIFICATION_REFRESH_DELAY_MS: 500,
  LOAD_MORE_THROTTLE_MS: 1000,
  BOTTOM_EXTRA_PADDING: 80,
  DRAW_DISTANCE: 200,
  END_REACHED_THRESHOLD: 0.5,
  LOCK_ICON_SIZE: 64,
} as const;

/** When a card in a feed counts as seen. */
export const VIEWABILITY_CONFIG = { itemVisiblePercentThreshold: 50, minimumViewTime: 200 } as const;
