import type { Amount } from './amount';
import type { Localised, PublicUser } from './common';
import type { Earning, Payout } from './payout';

type Decimal = { $numberDecimal: string };

/** A pack of paid credit, or the amount that somebody has typed. Its credit is in base units. */
export interface Product {
  _id: string;
  balance: Decimal;
  offer?: { bonusBalance: Decimal; percentage?: Decimal };
  /** Its price at the payment gateways. Without one nobody can pay for it. */
  revenueMonster?: { priceUsd: Decimal };
  /** It can be bought once only. */
  oneTimeOffer?: boolean;
  custom?: true;
  amountUsd?: number;
}

/** What an amount of one's own may be, and what it brings. */
export interface CustomTopupTerms {
  minUsd: number;
  maxUsd: number;
  usdPer100Arcane: number;
  /** The highest first. */
  bonusTiers?: { fromUsd: number; rate: number }[];
}

export type PaymentProvider = 'revenue-monster' | 'paypal' | 'nowpayments';

/** Any other status than these means that the payment has failed. */
export interface GatewayOrder {
  status: 'pending' | 'success' | 'partial' | 'cancelled' | 'expired' | 'failed' | 'unknown';
  creditedAmount?: number;
}

/** A row of the ledger. Its amount is below zero where credit went. */
export interface Transaction {
  _id: string;
  amount: Decimal;
  balanceType: 'free' | 'paid' | 'earnings';
  type: 'credit' | 'debit';
  purposeType: string;
  storyline?: { _id?: string; title?: string } & Localised;
  character?: { _id?: string; name?: string } & Localised;
  chatName?: string;
  createdAt: string;
  updatedAt?: string;
  freeBalanceAfter?: Decimal;
  paidBalanceAfter?: Decimal;
  earningsBalanceAfter?: Decimal;
  hasUsageDetails?: boolean;
  tip?: SentGifts;
  /** Who sent a gift, if they signed it. */
  sender?: Pick<PublicUser, '_id' | 'username' | 'cover'>;
  /** What a commission was earned with. */
  earning?: Earning;
  payout?: Payout;
  /** Why somebody of the house gave or took an amount. */
  adminReason?: string;
  metadata?: {
    /** The payout, or only its id. */
    payoutId?: string | Partial<Payout>;
    payoutStatus?: string;
    anonymous?: boolean;
    contextType?: 'storyline' | 'character';
    isBatch?: boolean;
    /** Paid credit that somebody made of their earnings. */
    fromEarnings?: boolean;
  };
  _storylineId?: string;
  _characterId?: string;
}

/** The gifts that somebody sent at once. */
export interface SentGifts {
  tips?: { quantity?: number; _tipId?: { _id?: string; name?: string; imageUrl?: string } }[];
  totalQuantity?: number;
  /** In base units of paid credit. */
  totalAmount?: Amount;
  /** What their receiver gets, in dollars. */
  creatorAmount?: Amount;
}

export interface TransactionUsage {
  _id: string;
  modelName?: string;
  type: string;
  totalCost: number | string;
  balanceTypes?: ('free' | 'paid')[];
  balanceDistribution?: { fromPaid?: number | string };
}

/** Credit that was held for some work: it still is, or it came back. */
export interface Reservation {
  _id: string;
  amount: Amount | string;
  status: 'pending' | 'cancelled';
  purposeType: string;
  _chatId?: { storyline?: { title?: string } & Localised; history?: { name?: string } };
  createdAt: string;
}

export interface CheckInStatus {
  hasCheckedInToday: boolean;
  /** Days in a row, today's included. */
  currentStreak: number;
  /** A reward would bring nothing now. */
  freeBalanceLimitReached?: boolean;
  /** As it is shown. */
  freeBalanceLimit?: number;
  todayCheckIn?: { streak: number };
  /** What the next day counts as. */
  actualNextDay?: number;
}

/** What somebody has on the sister edition and can bring along. */
export interface SisterTransferStatus {
  eligible: boolean;
  canTransferIn: boolean;
  /** Whole units, each of which becomes one of the credit shown here. */
  sisterAvailable?: number;
  sisterName?: string;
  sisterUsername?: string;
}
