import type { AdWatchStatus, AssistantClaim, Offer, OfferProgress, Survey } from '../earn';
import type { GiftAllocation, GiftEvent, GiftPreview } from '../redemption';

/** What the calls answer by which players earn credit. */
export interface EarnAnswers {
  /** Asked with `countOnly`, it has the number of offers and not the offers. */
  'GET torox/offers': { offers?: Offer[]; count?: number; closed?: boolean };
  'GET torox/progress': { progress?: OfferProgress[] };
  /** The partner's own help. */
  'GET torox/support': { url?: string };
  'GET cpx/surveys': { surveys?: Survey[]; available?: number; closed?: boolean };
  'GET admob/status': AdWatchStatus;
  /** An ad begins; it is named again when it was seen to its end. */
  'POST admob/ads': { adId: string };
  'POST admob/ads/:adId/seen': null;
  'GET renvi/claim-status': AssistantClaim;
  'POST ai-framework-handoff': { redirectUrl?: string };
}

/** What the calls about gift codes answer. */
export interface RedemptionAnswers {
  'GET gifts/active-event': { data: GiftEvent | null };
  'GET gifts/preview': GiftPreview;
  'POST gifts/pick': { allocation: GiftAllocation };
  'GET auth/gifts': { data: GiftAllocation[]; totalPages: number };
}
