/** Users must have sent this many messages to a model before they can review it. */
export const REVIEW_MIN_MESSAGES = 100;
export const MODEL_REVIEW_MAX_CHARACTERS = 1000;
