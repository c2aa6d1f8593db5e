import type { Amount } from './amount';
import type { Localised, PublicUser } from './common';
import type { Earning, Payout } from './payout';

type Decimal = { $numberDecimal: string };

/** Credits are in base units of 100. */
export interface Product {
  _id: string;
  balance: Decimal;
  offer?: { bonusBalance: Decimal; percentage?: Decimal };
  /** Price at the payment provider. Products without it can't be bought. */
  revenueMonster?: { priceUsd: Decimal };
  oneTimeOffer?: boolean;
  custom?: true;
  amountUsd?: number;
}

export interface CustomTopupTerms {
  minUsd: number;
  maxUsd: number;
  usdPer100Arcane: number;
  /** Bonus for larger amounts, highest amount first. */
  bonusTiers?: { fromUsd: number; rate: number }[];
}

export type PaymentProvider = 'revenue-monster' | 'paypal' | 'nowpayments';

/** All status values that are not listed mean that the payment has failed. */
export interface GatewayOrder {
  status: 'pending' | 'success' | 'partial' | 'cancelled' | 'expired' | 'failed' | 'unknown';
  creditedAmount?: number;
}

/** The amount is negative for expenses. */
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
  /** Sender of a gift; missing if it is anonymous. */
  sender?: Pick<PublicUser, '_id' | 'username' | 'cover'>;
  earning?: Earning;
  payout?: Payout;
  adminReason?: string;
  metadata?: {
    payoutId?: string | Partial<Payout>;
    payoutStatus?: string;
    anonymous?: boolean;
    contextType?: 'storyline' | 'character';
    isBatch?: boolean;
    fromEarnings?: boolean;
  };
  _storylineId?: string;
  _characterId?: string;
}

export interface SentGifts {
  tips?: { quantity?: number; _tipId?: { _id?: string; name?: string; imageUrl?: string } }[];
  totalQuantity?: number;
  /** Price of the gifts in base units of 100 paid credits. */
  totalAmount?: Amount;
  /** The recipient's share in US dollars. */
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
  /** Number of consecutive days with a check-in, including today. */
  currentStreak: number;
  freeBalanceLimitReached?: boolean;
  /** Limit of free credit, in credits. */
  freeBalanceLimit?: number;
  todayCheckIn?: { streak: number };
  /** Number of the day in the streak for which the next reward is given. */
  actualNextDay?: number;
}

export interface SisterTransferStatus {
  eligible: boolean;
  canTransferIn: boolean;
  /** Amount that can be transferred, in whole units; each becomes one credit. */
  sisterAvailable?: number;
  sisterName?: string;
  sisterUsername?: string;
}
