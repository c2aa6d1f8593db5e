/** Credits shown for one unit of the server: every balance, price and cost is multiplied by this before it is shown. */
export const MANA_MULTIPLIER = 100;

// Earnings are US dollars and are not multiplied.
export const MIN_CONVERSION_AMOUNT = 0.01;
export const MIN_WITHDRAWAL = 50;

/** A model's markup is a percentage. */
export const PERCENT_TO_DECIMAL = 100;
export const TOKENS_PER_MILLION = 1_000_000;
/** Reference pictures a scene's price estimate counts, unless the model takes fewer. */
export const SCENE_PRICE_REF_COUNT = 3;

/** Longest balance shown in full, in the headers and in the profile. */
export const BALANCE_DISPLAY_LENGTH = 6;
export const BALANCE_DISPLAY_LENGTH_LONG = 9;
export const GIFT_COUNT_THRESHOLD = 1000;
/** In base units: whoever has so much free credit gets none for watching an ad. */
export const AD_FREE_BALANCE_LIMIT = 5;
