import type { Character } from './character';
import type { ContentRating, Engagement, Localised, MediaRef, ReviewStatus, Visibility } from './common';
import type { StorylineRevision } from './storyline';

export interface FeedItem extends Localised {
  _id: string;
  /** "storyline" or "character"; may be missing in lists with only one type. */
  type?: string;
  title?: string;
  name?: string;
  plotSummary?: string;
  descriptionSummary?: string;
  cover?: MediaRef;
  media?: { url?: string }[];
  videoCover?: { url?: string } | null;
  videoCoverThumbnail?: { url?: string } | null;
  characters?: Pick<Character, '_id' | 'name'>[];
  characterSnapshots?: Pick<Character, '_id' | 'name' | 'cover'>[];
  creatorUsername?: string;
  engagement?: Engagement;
  publishedAt?: string;

  category?: string;
  tagSnapshots?: { name: string }[];
  featured?: boolean;
  _dmConfigId?: string | null;
  dmV2Ready?: boolean;
  visualNovelReady?: boolean;
  targetAudience?: { gender?: string | null };
  contentRating?: ContentRating;
  nsfw?: boolean;
  draft?: boolean | { flagged?: boolean };

  // This and the following fields exist only in the creator's own lists.
  status?: ReviewStatus;
  visibility?: Visibility;
  monetized?: boolean;
  reason?: string;
  version?: number;
  pendingRevision?: Pick<StorylineRevision, 'status' | 'targetVersion' | 'revisionVersion'>;
  mirroredFrom?: unknown;
  localVisibility?: Visibility;

  /** True for an empty cell at the end of a grid's last row. */
  isPadding?: boolean;
}

/**
 * Lists that show cards. The server counts views by these names, and links to the detail page contain them as `src`.
 */
export type FeedSource =
  | 'explore'
  | 'discovery'
  | 'home_recently'
  | 'home_hero'
  | 'home_weekly'
  | 'home_featured'
  | 'home_trending'
  | 'home_category'
  | 'home_most_message'
  | 'home_most_like'
  | 'home_lucky'
  | 'home_dm_ready'
  | 'home_vn_ready'
  | 'related'
  | 'music_playlist';

export interface FeedEventBatch {
  groups: { source: string; storyline: string[]; character: string[] }[];
}
