/**
 * Collects the breakpoints, widths, spacing and card sizes on which screens base their layout. The
 * breakpoints rise from small screens to desktops, and several groups have separate values for
 * desktops.
 */
export const SMALL_SCREEN_BREAKPOINT = 400;
export const TABLET_BREAKPOINT = 768;
export const DESKTOP_BREAKPOINT = 1024;
/** In narrower windows, nothing is shown beside the story, not even in landscape. */
export const SPLIT_VIEW_MIN_WIDTH = 480;

export const CONSTRAINED_WIDTH = 600;
export const DESKTOP_CONTENT_MAX_WIDTH = 1400;
/** Maximum width of story text, because longer lines are hard to read. */
export const STORY_COLUMN_WIDTH = 606;
export const SIDEBAR_WIDTH = 240;
/**
 * Collapsing the sidebar frees 172 of its 240 units for the content.
 */
export const SIDEBAR_COLLAPSED_WIDTH = 68;
/** Height of the header without the safe area of the device. */
export const HEADER_CONTENT_HEIGHT = 50;

export const DETAIL_DESKTOP_MAX_WIDTH = 1120;
export const DETAIL_DESKTOP_PADDING_H = 32;
export const DETAIL_DESKTOP_COLUMN_GAP = 16;
export const DETAIL_DESKTOP_HERO_WIDTH = 400;
/**
 * Derived from the width to keep the image at 3:4, the same ratio as `HERO_IMAGE_ASPECT_RATIO`:
 * 400 * 4 / 3 is about 533.3, so the height is not a whole number.
 */
export const DETAIL_DESKTOP_HERO_HEIGHT = (DETAIL_DESKTOP_HERO_WIDTH * 4) / 3;
export const HERO_IMAGE_ASPECT_RATIO = 0.75;
export const MAX_SCREEN_WIDTH_FOR_HERO = 450;

/**
 * The names are multiples of 8: `half` is 4, `onePointFive` is 12 and `threePointFive` is 28. A
 * new step should keep to this.
 */
export const SPACING = {
  half: 4,
  threeQuarters: 6,
  one: 8,
  onePointTwoFive: 10,
  onePointFive: 12,
  two: 16,
  twoPointFive: 20,
  three: 24,
  threePointFive: 28,
} as const;

export const CARD_CONSTANTS = {
  MIN_CARD_WIDTH: 150,
  MAX_CARD_WIDTH: 200,
  SPACE_BETWEEN_CARDS: 8,
  CARD_HORIZONTAL_MARGINS: 8,
  DEFAULT_HORIZONTAL_PADDING: 24,
  CARD_ASPECT_RATIO: 5 / 3,
  CARD_VERTICAL_MARGINS: 8,
  ABSOLUTE_MIN_CARD_WIDTH: 110,
  ABSOLUTE_MAX_CARD_WIDTH: 185,
  ABSOLUTE_MAX_CARD_WIDTH_DESKTOP: 220,
} as const;

export const ACTIVITY_CARD_CONSTANTS = {
  CARD_HEIGHT: 160,
  CARD_HEIGHT_DESKTOP: 200,
  THUMB_WIDTH: 110,
  THUMB_WIDTH_DESKTOP: 150,
} as const;

/**
 * The more columns there are, the narrower an icon may be: 100 for two, 85 for three and 70 for
 * four. The absolute minimum of 65 is lower than all of these.
 */
export const ICON_LAYOUT = {
  MIN_WIDTH_FOR_FOUR_COLUMNS: 70,
  MIN_WIDTH_FOR_THREE_COLUMNS: 85,
  MIN_WIDTH_FOR_TWO_COLUMNS: 100,
  ABSOLUTE_MIN_ICON_WIDTH: 65,
  ABSOLUTE_MAX_ICON_WIDTH: 90,
  DEFAULT_HORIZONTAL_PADDING: 24,
  ICON_SPACING: 8,
} as const;

/**
 * A box of `BADGE_HEIGHT` with `BADGE_RADIUS` has fully rounded ends, because 12 is more than half
 * of 20. With `TAG_RADIUS`, a tag of the same height keeps straight sides.
 */
export const SKELETON_EXPLORE_CARD = {
  TITLE_HEIGHT: 17,
  DESCRIPTION_HEIGHT: 11,
  TAG_HEIGHT: 20,
  FOOTER_HEIGHT: 14,
  BADGE_HEIGHT: 20,
  SMALL_RADIUS: 4,
  TAG_RADIUS: 7,
  BADGE_RADIUS: 12,
} as const;
