import type { UserComment, VoteType } from '@/types/comment';
import type { Row } from '../../kit/row';

/** What people say about a story or a character, as it is kept. */
export interface StoredComment extends UserComment, Row {
  createdAt: string;
  /** Translations that came with it; once somebody has asked for one, it shows to all who read that language. */
  translated?: Record<string, string>;
  /** Who wrote it, where nobody is told. */
  _senderId?: string;
}

/** What somebody thinks of what another has said. */
export interface Vote extends Row {
  _userId: string;
  vote: VoteType;
  /** It adds nothing to what everybody sees. */
  isUncounted?: boolean;
}

/** What a reader thinks of somebody's comment. */
export interface CommentVote extends Vote {
  _commentId: string;
}

/** What a reader thinks of somebody's review. */
export interface ReviewVote extends Vote {
  _reviewId: string;
}
