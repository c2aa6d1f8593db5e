import type { PublicUser, ReceivedGift } from './common';

/** The price is in base units of 100 paid credits. */
export interface Tip {
  _id: string;
  name: string;
  price: number;
  imageUrl?: string;
}

export interface TipContext {
  type: 'storyline' | 'character';
  id: string;
  data: { title?: string };
}

export interface GiftLeaderboardEntry {
  /** The user who sent the gifts; missing if they are anonymous. */
  sender?: Pick<PublicUser, '_id' | 'username' | 'cover'>;
  anonymous: boolean;
  /** Total price of the gifts in US dollars. */
  totalValue?: number;
  gifts?: ReceivedGift[];
}
