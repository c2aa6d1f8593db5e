export interface Localised {
  locale?: { data?: Record<string, unknown> };
  localeSnapshot?: { data?: Record<string, unknown> };
  /** Translated texts by language code, then by field name. */
  searchFields?: Record<string, Record<string, unknown>>;
  languageCode?: string;
}

/** Page numbers start at 1. */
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
  /** Dark colour to which the image fades behind text, such as "#0b2a33". */
  tone?: string;
  /** Vertical position of the image's most important part, in percent from the top. The image is cropped around it. */
  point?: number;
}

export interface PublicUser {
  _id: string | null;
  username: string;
  cover?: MediaRef | null;
  backgroundCover?: string | null;
  verifiedCreator?: boolean;
  followerCount?: number;
  bio?: string;
  followed?: boolean;
  /** A missing value means true. */
  receiveGifts?: boolean;
  blocked?: boolean;
  deleted?: boolean;
}

export interface Tag extends Localised {
  _id: string;
  name: string;
  /** Name of the group to which the tag belongs. */
  type?: string;
  order?: number;
}

/** Missing values mean 0. */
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
