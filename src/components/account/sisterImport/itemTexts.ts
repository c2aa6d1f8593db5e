/*
 * Turns an item of the import into a subtitle and a status note, using the lookup function it is
 * given. The subtitle is put together from pieces chosen by kind, where an empty piece stands for
 * an absent fact and is dropped before joining. Keys start at subtitle or notes, so say has to
 * resolve them within the page's own texts.
 */
import dayjs from 'dayjs';
import type { SisterItem, SisterKind } from '@/types/sisterImport';

/** Looks a text of this page up. */
export type Say = (key: string, values?: object) => string;

const dated = (say: Say, key: string, date: string | undefined) =>
  date ? say(`subtitle.${key}`, { date: dayjs(date).format('D MMM YYYY') }) : '';

/**
 * Undefined becomes 0, so a story without a castCount still gets a cast piece.
 */
const counted = (say: Say, key: string, count = 0) => say(`subtitle.${key}`, { count });

/**
 * The raw visibility serves as the text when no translation exists for it.
 */
const seenBy = (say: Say, { visibility }: SisterItem) =>
  visibility ? say(`subtitle.${visibility}`, { defaultValue: visibility }) : '';

const parts: Record<SisterKind, (say: Say, item: SisterItem) => string[]> = {
  stories: (say, item) => [
    seenBy(say, item),
    counted(say, 'cast', item.castCount),
    dated(say, 'updated', item.updatedAt),
  ],
  characters: (say, item) => [seenBy(say, item), dated(say, 'updated', item.updatedAt)],
  // Chapters appear from 1 upwards; 0 and undefined are both left out.
  chats: (say, item) => [
    counted(say, 'messages', item.messageCount),
    item.chapterCount ? counted(say, 'chapters', item.chapterCount) : '',
    dated(say, 'lastPlayed', item.latestMessageCreatedAt),
  ],
  follows: (say, item) => [counted(say, 'followers', item.followerCount)],
  likes: (say, item) => [whatItIs(say, item), dated(say, 'liked', item.createdAt)],
  saves: (say, item) => [whatItIs(say, item), dated(say, 'saved', item.createdAt)],
};

const whatItIs = (say: Say, { category }: SisterItem) =>
  say(category === 'character' ? 'subtitle.character' : 'subtitle.story');

/**
 * For a follow there is a single piece, so no separator appears.
 */
export const subtitleOf = (say: Say, kind: SisterKind, item: SisterItem) =>
  parts[kind](say, item).filter(Boolean).join(' · ');

/** What there is to say about where an item stands. */
export function noteOf(say: Say, { status, hereVisibility, ownStory, category }: SisterItem) {
  if (status === 'mirrored') return say(hereVisibility === 'public' ? 'notes.mirroredPublic' : 'notes.mirroredHidden');
  if (status === 'needsStory') return say(ownStory ? 'notes.needsStoryOwn' : 'notes.needsStoryOther');
  if (status === 'needsTarget') {
    return say(category === 'character' ? 'notes.needsTargetCharacter' : 'notes.needsTargetStory');
  }
  // These four statuses have a note key of the same name. For others the result is empty.
  return ['skipped', 'failed', 'archived', 'noProfile'].includes(status) ? say(`notes.${status}`) : '';
}
