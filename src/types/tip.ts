import type { PublicUser, ReceivedGift } from './common';

/** A gift of the catalogue; its price is in paid-credit base units. */
export interface Tip {
  _id: string;
  name: string;
  price: number;
  imageUrl?: string;
}

/** What a gift is for. */
export interface TipContext {
  type: 'storyline' | 'character';
  id: string;
  data: { title?: string };
}

/** What one person has given to a storyline. */
export interface GiftLeaderboardEntry {
  /** Absent for somebody who would not be named. */
  sender?: Pick<PublicUser, '_id' | 'username' | 'cover'>;
  anonymous: boolean;
  /** In dollars. */
  totalValue?: number;
  gifts?: ReceivedGift[];
}
