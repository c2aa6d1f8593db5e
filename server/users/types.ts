import type { ReportReason } from '@/constants/comments';
import type { BalanceType, ReservationStatus, TransactionType } from '@/constants/ledger';
import type { MediaRecord } from '@/types/media';
import type { UserProfile } from '@/types/user';
import type { Row } from '../../kit/row';
import type { DoneTask } from '../rewards/types';

/** What somebody finds wrong, for whoever looks after this place. */
export interface Report extends Row {
  /** Visitors without an account have none. */
  _userId?: string;
  /** Where the thing stands, such as "media/<id>". */
  about: string;
  type: ReportReason;
  description?: string;
  _chatId?: string;
  _messageChoiceId?: string;
}

/** A person as the application shows them. How they sign in stands in their account. */
export interface User extends UserProfile, Row {
  /** The user name as it is looked up. */
  nameKey: string;
  /** The same as one sees it at a glance. */
  looks?: string;
  /** The one before, which stays theirs for a while. */
  formerNameKey?: string;
  /** When the credit for a full account was given; guests have only the smaller one they began with. */
  welcomedAt?: string;
  /** They had an account before, and what newcomers are given. */
  isBack?: boolean;
  ageVerifiedAt?: string;
  /** Of earlier versions: a mark of the place and the day on which they came. */
  circle?: string;
  /** The same: when they get what newcomers are given. */
  settlesAt?: string;
  /** The same: with so many more moves in stories, and what everybody begins with, too. */
  welcomeIn?: { moves: number; withFirst?: boolean };
  /** Who brought this user here. */
  _refereeId?: string;
}

/** Credit that is held while something is made for it. What was made is paid, and its row goes. */
export interface Reservation extends Row {
  _userId: string;
  status: ReservationStatus;
  purposeType: string;
  amount: number;
  /** The part of it that each balance holds. */
  shares: Record<BalanceType, number>;
  _chatId?: string;
  job?: RemoteJob;
}

/** What a remote model is making: it goes on when the server ends, and so does the hold of its price. */
export interface RemoteJob {
  /** By which the model knows it. */
  id: string;
  /** The record that gets the file. */
  mediaId: string;
  source: MediaRecord['videoGenUsageSnapshot'];
}

/**
 * What a mailbox, or an account at a provider, was given that everybody is given once. It is known by a keyed mark that says
 * nothing of whose it was, and stays when they leave: they may come back.
 */
export interface Given extends Row, Had {}

export interface Had {
  /** Units brought here from the sister edition. */
  sisterUnits: number;
  /** What partners have paid for: each step is paid once, in whichever account. */
  tasks?: readonly DoneTask[];
}

/** Creators earn dollars, which nothing here is paid with. */
export type LedgerBalance = BalanceType | 'earnings';

/** One row of somebody's ledger, in base units. */
export interface LedgerRow extends Row {
  _userId: string;
  type: TransactionType;
  balanceType: LedgerBalance;
  amount: number;
  /** What moved the credit, in the ledger's words, such as "chat-llm". */
  purposeType: string;
  freeBalanceAfter: number;
  paidBalanceAfter: number;
  earningsBalanceAfter?: number;
  /** The model that made what was paid. */
  modelName?: string;
  [reference: `_${string}`]: string | undefined;
}

/** The name of somebody who has left. Others would be taken for them, so it rests as long as one that was changed. */
export interface LeftName extends Row {
  nameKey: string;
  /** The marks of the ways into their account: whoever comes back has it again. */
  owners: string[];
}

/** How much somebody has written with one group of models. */
export interface ModelUse extends Row {
  _userId: string;
  modelType: 'llm';
  modelKey: string;
  counts: { messages: number };
}

/** What a player thinks of the application. */
export interface AppRating extends Row {
  _userId: string;
  rating: 'like' | 'dislike';
  text?: string;
  _chatId?: string;
  _storylineId?: string;
}

/** Something that a reader likes or has saved. */
export interface Activity extends Row {
  _userId: string;
  type: 'likes' | 'collects';
  _storylineId?: string;
  _characterId?: string;
  _musicPlaylistId?: string;
  /** It adds nothing to what everybody sees. */
  isUncounted?: boolean;
}

/** What one user has done to another: followed or blocked them. */
export interface Pair extends Row {
  _userId: string;
  _targetUserId: string;
  /** It adds nothing to what everybody sees. */
  isUncounted?: boolean;
}
