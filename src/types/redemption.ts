export interface RedemptionGift {
  /** "virtual" means credits; all other values mean a physical gift. */
  type?: string;
  name?: string;
  imageUrl?: string;
  /** Credits of the gift, in base units of 100. All balance types except "free" mean paid credit. */
  virtualGift?: { amount?: number; balanceType?: string };
}

export interface GiftAllocation {
  _id?: string;
  id?: string;
  gift?: RedemptionGift;
  /** Only `true` means that the gift has been delivered. */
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

export interface GiftPreview {
  status: 'valid' | 'used' | 'expired' | 'not_started' | 'not_found';
  prize?: RedemptionGift;
  eventName?: string;
  expiresAt?: string;
  validFrom?: string;
}
