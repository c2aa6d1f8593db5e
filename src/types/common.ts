/** Translated copies of a record's fields. `l` picks the best one for the reader. */
export interface Localised {
  locale?: { data?: Record<string, unknown> };
  localeSnapshot?: { data?: Record<string, unknown> };
  /** By language code, each holding field name to value. */
  searchFields?: Record<string, Record<string, unknown>>;
  languageCode?: string;
}

/** One page of a long list as the server answers it, counted from 1. */
export interface Page<T> {
  data: T[];
  page: number;
  total: number;
  totalPages: number;
  hasNext: boolean;
}

export type ContentRating = 'sfw' | 'm17' | '18+';
export type Visibility = 'private' | 'unlisted' | 'public' | 'hidden';
export type ReviewStatus = 'pending' | 'reviewing' | 'approved' | 'rejected' | 'appealing';

/** A picture or clip where a record refers to one. */
export interface MediaRef {
  _id?: string;
  url?: string;
  type?: string;
  compositionType?: string;
  originalUrl?: string;
  thumbnailUrl?: string;
  sourceImageUrl?: string;
  lastFrameUrl?: string;
  aspectRatio?: number | string;
  width?: number;
  height?: number;
  hidden?: boolean;
  /** The dark colour into which the picture fades below words, as "#0b2a33". */
  tone?: string;
  /** Where its point is, in percent from its upper edge to its lower one: what is too high for its place is cut around it. */
  point?: number;
}

/** What everybody may see of a user. */
export interface PublicUser {
  _id: string | null;
  username: string;
  cover?: MediaRef | null;
  backgroundCover?: string | null;
  verifiedCreator?: boolean;
  followerCount?: number;
  bio?: string;
  /** The viewer follows this user. */
  followed?: boolean;
  /** false: they take no gifts. */
  receiveGifts?: boolean;
  /** The viewer has blocked this user. */
  blocked?: boolean;
  deleted?: boolean;
}

export interface Tag extends Localised {
  _id: string;
  name: string;
  /** The group that it belongs to in the catalogue, and that group's place. */
  type?: string;
  order?: number;
}

/** Counters of a storyline or character; an absent one reads as 0. */
export interface Engagement {
  likeCount?: number;
  collectCount?: number;
  commentCount?: number;
  chatCount?: number;
  messageCount?: number;
  uniqueUserCount?: number;
  totalTipsCount?: number;
  impressionCount?: number;
  feedViewCount?: number;
  /** Average messages per user. */
  engagementDepth?: number;
  /** Average chats per user. */
  replayabilityScore?: number;
}

export interface ReceivedGift {
  _tipId: string;
  name?: string;
  imageUrl?: string;
  count: number;
}
