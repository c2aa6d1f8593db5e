/*
 * Gathers the texts, picture and counts for a record's share card, without drawing anything.
 * Stories and characters share one result shape, but read different fields, and only stories get
 * counts. Missing names fall back to translated texts.
 */
import type { TFunction } from 'i18next';
import { getLocalisedField, replaceUserPlainText } from '@/helpers/text/localised';
import type { Engagement } from '@/types/common';
import type { DetailKind, DetailRecord } from '@/types/detailPage';
import type { Glyph } from '@/types/glyph';

/**
 * The order here is the order of the counts on the card.
 */
const COUNTS: readonly [keyof Engagement, Glyph][] = [
  ['messageCount', ['ion', 'chatbubble-ellipses']],
  ['chatCount', ['ion', 'chatbubbles']],
  ['likeCount', ['ion', 'heart']],
  ['collectCount', ['ion', 'bookmark']],
  ['commentCount', ['community', 'comment-processing']],
];

const MIN_SHOWN_PLAYS = 10;

/**
 * The extension may stand anywhere in the URL, so one followed by a query still matches.
 */
const isVideo = (url: string) => /\.(mp4|webm|mov|avi|m4v)/i.test(url);

type Shown = Partial<DetailRecord>;

/**
 * For a story, a still cover comes first, then the first character's cover, then a picture that
 * isn't hidden; a video cover is used only if all of these are missing.
 */
function backgroundOf(kind: DetailKind, { cover, backgroundCover, characterSnapshots, media }: Shown) {
  if (kind === 'character') return cover?.url || backgroundCover;
  if (cover?.url && !isVideo(cover.url)) return cover.url;
  // Hidden pictures must not be shared. Authors can see them, but readers first have to unlock them.
  return characterSnapshots?.[0]?.cover?.url || media?.find(({ hidden }) => !hidden)?.url || cover?.url;
}

export function createShareCardContent(kind: DetailKind, record: Shown, t: TFunction) {
  const isStory = kind === 'storyline';
  const { creatorUsername, user, engagement, languageCode } = record;
  const creator = creatorUsername || user?.username || t('shareCard.creator');
  // The character whose name fills the placeholders in the summary: a story lends its first one,
  // and a character is its own.
  const character = isStory ? record.characterSnapshots?.[0] : record;
  const summary = getLocalisedField(record, isStory ? 'plotSummary' : 'descriptionSummary') ?? '';
  return {
    background: backgroundOf(kind, record) || undefined,
    title: isStory
      ? getLocalisedField(record, 'title') || t('shareCard.untitledStory')
      : getLocalisedField(record, 'name') || t('shareCard.unknownCharacter'),
    summary: replaceUserPlainText(summary, null, character, languageCode),
    creator,
    initial: [...creator][0]?.toUpperCase() ?? '?',
    avatar: user?.cover?.url,
    counts: isStory
      ? COUNTS.flatMap(([name, glyph]) => {
          // A missing count becomes 0, which is below the minimum and so is left out.
          const count = engagement?.[name] ?? 0;
          return count >= MIN_SHOWN_PLAYS ? [{ glyph, count }] : [];
        })
      : [],
  };
}
