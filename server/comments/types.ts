import type { UserComment, VoteType } from '@/types/comment';
import type { Row } from '../../kit/row';

export interface StoredComment extends UserComment, Row {
  createdAt: string;
  /**
   * Translations shipped with the sample data. They become visible to all readers of a language once one of them asks
   * for it.
   */
  translated?: Record<string, string>;
  /** The author of an anonymous comment; never sent to clients. */
  _senderId?: string;
}

export interface StoredVote extends Row {
  _userId: string;
  vote: VoteType;
  /** The vote doesn't change the public count. */
  isUncounted?: boolean;
}

export interface CommentVote extends StoredVote {
  _commentId: string;
}

export interface ReviewVote extends StoredVote {
  _reviewId: string;
}
