const PAUSE_MS = 3 * 86_400_000;

/** Asks nobody twice who has answered, and nobody within three days who had no time. */
export const shouldShowReviewModal = (askedForReview: boolean, reviewLaterTimestamp: number | null) =>
  !askedForReview && (!reviewLaterTimestamp || Date.now() - reviewLaterTimestamp >= PAUSE_MS);
