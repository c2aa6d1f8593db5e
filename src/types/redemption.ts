/** What a gift code brings: credit, or a thing that is handed out. */
export interface RedemptionGift {
  /** "virtual" is credit; anything else is a thing. */
  type?: string;
  name?: string;
  imageUrl?: string;
  /** In base units; any balance but "free" is the paid one. */
  virtualGift?: { amount?: number; balanceType?: string };
}

/** A gift that somebody has received for a code. */
export interface GiftAllocation {
  _id?: string;
  id?: string;
  gift?: RedemptionGift;
  /** Anything but `true` is still to be handed out. */
  redeemed?: boolean;
  giftTicket?: { redeemCode?: string; giftEvent?: Pick<GiftEvent, 'location'> };
  createdAt?: string;
}

export interface GiftEvent {
  eventName?: string;
  description?: string;
  location?: string;
  startDate?: string;
  endDate?: string;
  posterImageUrl?: string;
  days?: { dayNumber: number; label?: string; posterImageUrl?: string }[];
}

/** What is known of a code before it is redeemed. */
export interface GiftPreview {
  status: 'valid' | 'used' | 'expired' | 'not_started' | 'not_found';
  prize?: RedemptionGift;
  eventName?: string;
  expiresAt?: string;
  validFrom?: string;
}
