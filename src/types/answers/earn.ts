import type { AdWatchStatus, AssistantClaim, Offer, OfferProgress, Survey } from '../earn';
import type { GiftAllocation, GiftEvent, GiftPreview } from '../redemption';

export interface EarnAnswers {
  /** With the parameter `countOnly`, the response contains only the number of offers. */
  'GET torox/offers': { offers?: Offer[]; count?: number; closed?: boolean };
  'GET torox/progress': { progress?: OfferProgress[] };
  'GET torox/support': { url?: string };
  'GET cpx/surveys': { surveys?: Survey[]; available?: number; closed?: boolean };
  'GET admob/status': AdWatchStatus;
  /** Tells the server that an ad starts. The ID is sent again when the user has watched it to the end. */
  'POST admob/ads': { adId: string };
  'POST admob/ads/:adId/seen': null;
  'GET renvi/claim-status': AssistantClaim;
  'POST ai-framework-handoff': { redirectUrl?: string };
}

export interface RedemptionAnswers {
  'GET gifts/active-event': { data: GiftEvent | null };
  'GET gifts/preview': GiftPreview;
  'POST gifts/pick': { allocation: GiftAllocation };
  'GET auth/gifts': { data: GiftAllocation[]; totalPages: number };
}
