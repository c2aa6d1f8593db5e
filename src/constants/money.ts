/** The server sends balances and prices in base units; one base unit is shown as 100 credits. */
export const MANA_MULTIPLIER = 100;

// In US dollars.
export const MIN_CONVERSION_AMOUNT = 0.01;
export const MIN_WITHDRAWAL = 50;

export const PERCENT_TO_DECIMAL = 100;
export const TOKENS_PER_MILLION = 1_000_000;
/** Number of reference images in price estimates for scenes, unless the model allows fewer. */
export const SCENE_PRICE_REF_COUNT = 3;

export const BALANCE_DISPLAY_LENGTH = 6;
export const BALANCE_DISPLAY_LENGTH_LONG = 9;
export const GIFT_COUNT_THRESHOLD = 1000;
/** Users with this much free credit (in base units; 1 is 100 credits) get no more for watching ads. */
export const MAX_BALANCE_FOR_AD_REWARDS = 5;
