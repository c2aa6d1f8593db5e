/*
 * Reduces a feed record to the values a card draws, so that the fallbacks between story, character
 * and list are settled in one place. createCardContent combines the localised texts, the category
 * look and the age rating; it reads the clock only when the caller passes no time.
 */
import { isLocaleLoaded } from '@/config/i18n';
import { CATEGORY_STYLES, type ContentCategoryStyle } from '@/constants/looks';
import { coverCardUrl } from '@/helpers/media/mediaUrls';
import { getEngagementDepth } from '@/helpers/text/grades';
import { getLocalisedField, replaceUserPlainText } from '@/helpers/text/localised';
import type { FeedItem } from '@/types/feed';
import type { UserProfile } from '@/types/user';

interface Reader {
  /** Content type for records that don't name theirs. */
  type?: string;
  /** Included so that cached cards are computed again when the language changes. */
  language?: string;
  user?: Pick<UserProfile, 'defaultCharacter'> | null;
  now?: number;
}

/**
 * A storyline exactly 72 hours old is no longer new, as the comparison is strict. An unreadable
 * date gives NaN and isn't new either.
 */
const NEW_FOR_MS = 72 * 3600_000;
const HIGH_ENGAGEMENT = 150;

export function createCardContent(item: FeedItem, { type, user, now = Date.now() }: Reader) {
  // The record's own type wins over the list's. A list of type 'creation' leaves untyped records
  // without a content type.
  const contentType = item.type || (type === 'creation' ? undefined : type);
  const summary = getLocalisedField(item, 'plotSummary') || getLocalisedField(item, 'descriptionSummary');
  const character = item.characters?.[0] ?? item.characterSnapshots?.[0];
  // tone and point are taken from one cover: the story's if it has a url, otherwise that of the
  // first character snapshot.
  const picture = item.cover?.url ? item.cover : item.characterSnapshots?.[0]?.cover;
  const grade = getEngagementDepth(item.engagement?.engagementDepth);
  return {
    contentType,
    look: lookOf(contentType),
    title: getLocalisedField(item, 'title') || getLocalisedField(item, 'name'),
    summary: replaceUserPlainText(summary, user, character, getCardLanguageIfLoaded(item)),
    cover: coverCardUrl(item.cover) ?? coverCardUrl(item.characterSnapshots?.[0]?.cover) ?? item.media?.[0]?.url,
    tone: picture?.tone,
    point: picture?.point,
    video: item.videoCoverThumbnail?.url || item.videoCover?.url,
    isNew: item.publishedAt !== undefined && now - Date.parse(item.publishedAt) < NEW_FOR_MS,
    engagementColor: grade.ratio >= HIGH_ENGAGEMENT ? grade.color : undefined,
    rating: getVisibleAgeRating(item),
    messageCount: item.engagement?.messageCount ?? 0,
    chatCount: item.engagement?.chatCount ?? 0,
  };
}

/**
 * Uses only translations that are already loaded, because a mixed list would otherwise load tables for many languages.
 */
export const getCardLanguageIfLoaded = ({ languageCode }: Pick<FeedItem, 'languageCode'>) =>
  languageCode && isLocaleLoaded(languageCode) ? languageCode : undefined;

function lookOf(contentType: string | undefined): ContentCategoryStyle {
  const look = CATEGORY_STYLES[contentType ?? ''];
  if (look) return look;
  // An unlisted type such as 'likes' keeps the default style but shows its own name.
  return { ...CATEGORY_STYLES.default, text: contentType ?? CATEGORY_STYLES.default.text };
}

/** Returns undefined for content without a restriction. */
export function getVisibleAgeRating({ contentRating, nsfw, draft }: FeedItem): 'M' | '18+' | undefined {
  // typeof null is 'object' too, hence the optional access.
  const isFlagged = typeof draft === 'object' && draft?.flagged === true;
  // nsfw counts only if there is no contentRating.
  const rating = contentRating ?? (nsfw ? '18+' : 'sfw');
  if (isFlagged) return '18+';
  // Ratings other than 'sfw' and 'm17' get the strictest label.
  return rating === 'sfw' ? undefined : rating === 'm17' ? 'M' : '18+';
}
