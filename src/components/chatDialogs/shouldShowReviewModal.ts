const PAUSE_MS = 3 * 86_400_000;

/** Users who have given a rating aren't asked again; those who postponed it are asked again after three days. */
export const shouldShowReviewModal = (askedForReview: boolean, reviewLaterTimestamp: number | null) =>
  !askedForReview && (!reviewLaterTimestamp || Date.now() - reviewLaterTimestamp >= PAUSE_MS);
