/** Whoever has sent fewer messages to a model has not met it yet, and cannot review it. */
export const REVIEW_MIN_MESSAGES = 100;
export const REVIEW_MAX_CHARACTERS = 1000;
