export type SisterKind = 'stories' | 'characters' | 'chats' | 'follows' | 'likes' | 'saves';

/** What somebody has with the sister edition, and could bring along. */
export interface SisterImport {
  eligible?: boolean;
  available?: boolean;
  /** Why not. */
  reason?: string;
  sisterUsername?: string;
  /** How many imports are not finished yet. */
  pending?: number;
  summary?: Partial<Record<'following' | 'stories' | 'characters' | 'chats' | 'likes' | 'saves', number>>;
}

/** The first four can be imported. */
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
  /** Without it the item is a story, where it can be either. */
  category?: 'character' | 'story';
  /** On the sister edition. */
  visibility?: string;
  /** Of the copy that is here, when there is one. */
  hereVisibility?: string;
  /** The story that it needs is the user's own. */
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
