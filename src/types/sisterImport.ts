export type SisterKind = 'stories' | 'characters' | 'chats' | 'follows' | 'likes' | 'saves';

export interface SisterImport {
  eligible?: boolean;
  available?: boolean;
  reason?: string;
  sisterUsername?: string;
  pending?: number;
  summary?: Partial<Record<'following' | 'stories' | 'characters' | 'chats' | 'likes' | 'saves', number>>;
}

/** Status of an item. Items with the first four values can be imported. */
export type SisterItemStatus =
  | 'available'
  | 'skipped'
  | 'failed'
  | 'mirrored'
  | 'imported'
  | 'queued'
  | 'running'
  | 'archived'
  | 'needsStory'
  | 'needsTarget'
  | 'noProfile';

export interface SisterItem {
  id: string;
  status: SisterItemStatus;
  title?: string;
  cover?: string;
  /** Type of the item. If it is missing in a list with both types, the item is a story. */
  category?: 'character' | 'story';
  /** Who can see the item on the sister edition. */
  visibility?: string;
  /** Who can see the imported copy, if it exists. */
  hereVisibility?: string;
  /** True if the story that must be imported first belongs to the user. */
  ownStory?: boolean;
  castCount?: number;
  updatedAt?: string;
  messageCount?: number;
  chapterCount?: number;
  latestMessageCreatedAt?: string;
  followerCount?: number;
  createdAt?: string;
}

export const canImport = ({ status }: SisterItem) => ['available', 'skipped', 'failed', 'mirrored'].includes(status);
export const isOnItsWay = ({ status }: SisterItem) => status === 'queued' || status === 'running';
