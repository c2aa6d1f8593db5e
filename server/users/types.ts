import type { ReportReason } from '@/constants/comments';
import type { BalanceType, ReservationStatus, TransactionType } from '@/constants/ledger';
import type { MediaRecord } from '@/types/media';
import type { UserProfile } from '@/types/user';
import type { Row } from '../../kit/row';
import type { PaidRewardTask } from '../rewards/types';

export interface StoredContentReport extends Row {
  /** Missing for visitors without an account. */
  _userId?: string;
  /** The reported content, such as "media/<id>". */
  about: string;
  type: ReportReason;
  description?: string;
  _chatId?: string;
  _messageChoiceId?: string;
}

/** Sign-in data is stored in `accounts`, not here. */
export interface User extends UserProfile, Row {
  /** Normalized user name for searches. */
  nameKey: string;
  /** Normalized name without spaces and punctuation, to find names that look the same. */
  looks?: string;
  /** The previous name, which stays reserved for a while. */
  formerNameKey?: string;
  /** When the welcome credit was given; guests only get a smaller amount. */
  welcomedAt?: string;
  /** The user had an account before and has already received the welcome credit. */
  isBack?: boolean;
  ageVerifiedAt?: string;
  /** From older versions: a hash of the network and day of registration. */
  circle?: string;
  /** From older versions: when the user gets the welcome credit. */
  settlesAt?: string;
  /**
   * From older versions: the number of turns after which the user gets the welcome credit, and whether the first credit
   * is included.
   */
  welcomeIn?: { moves: number; withFirst?: boolean };
  /** The user whose referral code was used. */
  _refereeId?: string;
}

export interface Reservation extends Row {
  _userId: string;
  status: ReservationStatus;
  purposeType: string;
  amount: number;
  /** The reserved amount of each balance. */
  shares: Record<BalanceType, number>;
  _chatId?: string;
  job?: RemoteModelJob;
}

/** The job of a remote model. It continues after a restart of the server, and so does the reservation. */
export interface RemoteModelJob {
  id: string;
  mediaId: string;
  source: MediaRecord['videoGenUsageSnapshot'];
}

/**
 * One-time rewards that the owner of a mailbox or provider account has received. The id is a keyed hash. The record
 * stays when the account is deleted, because the user may return.
 */
export interface StoredOneTimeRewards extends Row, OneTimeRewards {}

export interface OneTimeRewards {
  /** Number of credits transferred from the sister edition. */
  sisterUnits: number;
  /** Completed partner tasks: each step is paid only once, even with a new account. */
  tasks?: readonly PaidRewardTask[];
}

/** Creators' earnings in dollars, which can't be spent directly. */
export type LedgerBalance = BalanceType | 'earnings';

/** An entry of a user's ledger. Amounts are in units of 100 credits, or in dollars for earnings. */
export interface LedgerEntry extends Row {
  _userId: string;
  type: TransactionType;
  balanceType: LedgerBalance;
  amount: number;
  /** Reason for the payment, such as "chat-llm". */
  purposeType: string;
  freeBalanceAfter: number;
  paidBalanceAfter: number;
  earningsBalanceAfter?: number;
  modelName?: string;
  [reference: `_${string}`]: string | undefined;
}

export interface ReservedUserName extends Row {
  nameKey: string;
  /** Hashes of the account's sign-in methods, so that a returning user can have the name again. */
  owners: string[];
}

export interface ModelMessageCount extends Row {
  _userId: string;
  modelType: 'llm';
  modelKey: string;
  counts: { messages: number };
}

export interface AppRating extends Row {
  _userId: string;
  rating: 'like' | 'dislike';
  text?: string;
  _chatId?: string;
  _storylineId?: string;
}

export interface LikeOrSave extends Row {
  _userId: string;
  type: 'likes' | 'collects';
  _storylineId?: string;
  _characterId?: string;
  _musicPlaylistId?: string;
  /** This like or save isn't included in the public count. */
  isUncounted?: boolean;
}

export interface FollowOrBlock extends Row {
  _userId: string;
  _targetUserId: string;
  /** This follow isn't included in the public number of followers. */
  isUncounted?: boolean;
}
