// Fixed sizes that only one screen uses.

export const HELP_HERO_HEIGHT_MOBILE = 200;
export const HELP_HERO_HEIGHT_TABLET = 240;

export const REFERRAL_CHART_CARD_MARGIN = 16;
export const REFERRAL_CHART_CARD_BORDER = 3;
export const REFERRAL_CHART_CARD_PADDING = 36;
export const REFERRAL_CHART_SCROLL_PADDING = 60;

export const REDEMPTION_LIST_ITEM_HEIGHT = 73;
export const REDEMPTION_QR_SIZE = 150;
export const REDEMPTION_QR_SCAN_FRAME_SIZE = 250;
export const REDEMPTION_QR_SCAN_BUTTON_MAX_WIDTH = 320;

// Sizes of the row of images and videos on detail pages.
export const GALLERY_ITEM_WIDTH = 75;
export const GALLERY_ITEM_MARGIN = 8;
export const GALLERY_ITEM_TOTAL_WIDTH = GALLERY_ITEM_WIDTH + GALLERY_ITEM_MARGIN;
export const GALLERY_LIST_HEIGHT = 100;

export const TAG_ESTIMATED_WIDTH = 80;
export const TAG_LIST_HEIGHT = 40;

// Sizes of the character list on story pages.
export const STORYLINE_CHARACTER_ITEM_WIDTH = 100;
export const STORYLINE_CHARACTER_ITEM_MARGIN = 10;
export const STORYLINE_CHARACTER_ITEM_TOTAL_WIDTH = STORYLINE_CHARACTER_ITEM_WIDTH + STORYLINE_CHARACTER_ITEM_MARGIN;
export const STORYLINE_CHARACTER_LIST_HEIGHT = 130;

/** For gallery items of unknown size. */
export const MEDIA_CARD_DEFAULT_HEIGHT = 200;
export const MEDIA_CARD_MIN_HEIGHT = 100;
export const MEDIA_CARD_MAX_HEIGHT = 400;

export const SECTION_COLUMN_WIDTH = 280;
export const SECTION_COLUMN_WIDTH_DESKTOP = 360;
export const COMMENT_ESTIMATED_HEIGHT = 120;
