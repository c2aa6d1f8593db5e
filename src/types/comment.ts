import type { MediaRef, PublicUser } from './common';

export type VoteType = 'up-vote' | 'down-vote';

/** One comment or reply on a storyline or character. Absent counts, flags and lists read as 0, false and empty. */
export interface UserComment {
  _id: string;
  _storylineId?: string;
  _characterId?: string;
  _userId?: string;
  user?: PublicUser;
  createdAt: string;
  content: string;
  gif?: CommentGif | null;
  upVoteCount?: number;
  downVoteCount?: number;
  /** The viewer's own vote: empty, or one entry. */
  userVote?: { _userId: string; type: VoteType }[];
  replyCount?: number;
  depth?: number;
  _parentCommentId?: string;
  /** Only in server answers: a preview of the first replies, or in a thread the whole tree. */
  replies?: UserComment[];
  spoiler?: boolean;
  spoilerMarkedBy?: 'author' | 'creator' | null;
  pinned?: boolean;
  isEdited?: boolean;
  contentDeleted?: boolean;
  removed?: boolean;
  deleted?: boolean;
  hidden?: boolean;
  pendingReview?: boolean;
  anonymous?: boolean;
  /** "tip" marks a comment that came with a gift. */
  commentType?: string;
  tip?: { tips: { _tipId: { name?: string; imageUrl?: string }; quantity: number }[] };
  mentions?: { username: string; _userId: string }[];
  reactions?: string[];
  translations?: Record<string, { content: string }>;
  detectedLang?: string;
  storyline?: CommentTarget;
  character?: CommentTarget;
}

export interface CommentTarget {
  _id: string;
  name?: string;
  cover?: MediaRef;
  creatorUsername?: string;
}

export interface CommentGif {
  id: string;
  url: string;
  previewUrl?: string;
  posterUrl?: string;
  width?: number;
  height?: number;
  title?: string;
}

/** One comment with its ancestors, the top one first, and everything said below it. */
export interface UserCommentThread {
  comment: UserComment;
  parentContext?: UserComment[];
  replies?: UserComment[];
}

/** What the address of a page may say of its comments. */
export interface CommentFocus {
  /** "true": begins at the comments. */
  focusComments?: string;
  /** Begins with the thread of this comment. */
  focusCommentId?: string;
}
