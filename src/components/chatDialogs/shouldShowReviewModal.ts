/**
 * Allows the review dialog if it hasn't been asked yet and any postponement is at least three days
 * old (3 × 86,400,000 = 259,200,000 ms).
 */
const PAUSE_MS = 3 * 86_400_000;

export const shouldShowReviewModal = (askedForReview: boolean, reviewLaterTimestamp: number | null) =>
  !askedForReview && (!reviewLaterTimestamp || Date.now() - reviewLaterTimestamp >= PAUSE_MS);
