import type { MediaRef, PublicUser } from './common';

export type VoteType = 'up-vote' | 'down-vote';

/** Missing counts, flags and lists mean 0, false and empty. */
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
  /** The current user's vote: empty or one entry. */
  userVote?: { _userId: string; type: VoteType }[];
  replyCount?: number;
  depth?: number;
  _parentCommentId?: string;
  /** Only in server responses: the first replies, or all nested replies in a thread. */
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
  /** "tip" marks a comment that was sent with a gift. */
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

export interface UserCommentThread {
  comment: UserComment;
  parentContext?: UserComment[];
  replies?: UserComment[];
}

export interface CommentFocus {
  /** With the value "true", the page scrolls to its comments. */
  focusComments?: string;
  focusCommentId?: string;
}
