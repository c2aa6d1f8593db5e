import type { PublicUser, ReceivedGift } from './common';

/** Gift from the catalogue; its price is in base units of paid credit. */
export interface Tip {
  _id: string;
  name: string;
  price: number;
  imageUrl?: string;
}

/** Content for which a gift is sent. */
export interface TipContext {
  type: 'storyline' | 'character';
  id: string;
  data: { title?: string };
}

/** A user's total gifts for a story. */
export interface GiftLeaderboardEntry {
  /** Missing for anonymous gifts. */
  sender?: Pick<PublicUser, '_id' | 'username' | 'cover'>;
  anonymous: boolean;
  /** Total price of the gifts in US dollars. */
  totalValue?: number;
  gifts?: ReceivedGift[];
}
