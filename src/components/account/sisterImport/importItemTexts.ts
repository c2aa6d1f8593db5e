/*
 * Builds the texts below an item's title: a subtitle of facts that depend on the kind, and a note
 * that depends on the status. Each kind has a function that returns text pieces, with an empty
 * string for a missing fact. The formatter drops those and joins the rest. Wording is looked up
 * through the t that is passed in.
 */
import { formatDate } from '@/helpers/text/dates';
import type { SisterItem, SisterKind } from '@/types/sisterImport';

export type TranslateWithEditionName = (key: string, values?: object) => string;

const dated = (t: TranslateWithEditionName, key: string, date: string | undefined) =>
  date ? t(`sisterImport.subtitle.${key}`, { date: formatDate(date, 'D MMM YYYY') }) : '';

/**
 * A missing count is shown as 0. Chapters are checked by their caller, so 0 chapters are left out.
 */
const counted = (t: TranslateWithEditionName, key: string, count = 0) => t(`sisterImport.subtitle.${key}`, { count });

/**
 * A visibility without a translation is shown as its raw value.
 */
const seenBy = (t: TranslateWithEditionName, { visibility }: SisterItem) =>
  visibility ? t(`sisterImport.subtitle.${visibility}`, { defaultValue: visibility }) : '';

const parts: Record<SisterKind, (t: TranslateWithEditionName, item: SisterItem) => string[]> = {
  stories: (t, item) => [seenBy(t, item), counted(t, 'cast', item.castCount), dated(t, 'updated', item.updatedAt)],
  characters: (t, item) => [seenBy(t, item), dated(t, 'updated', item.updatedAt)],
  chats: (t, item) => [
    counted(t, 'messages', item.messageCount),
    item.chapterCount ? counted(t, 'chapters', item.chapterCount) : '',
    dated(t, 'lastPlayed', item.latestMessageCreatedAt),
  ],
  follows: (t, item) => [counted(t, 'followers', item.followerCount)],
  likes: (t, item) => [whatItIs(t, item), dated(t, 'liked', item.createdAt)],
  saves: (t, item) => [whatItIs(t, item), dated(t, 'saved', item.createdAt)],
};

/**
 * May stand below parts, because it is called only when a subtitle is built, after the module has
 * loaded.
 */
const whatItIs = (t: TranslateWithEditionName, { category }: SisterItem) =>
  t(category === 'character' ? 'sisterImport.subtitle.character' : 'sisterImport.subtitle.story');

/**
 * A chat with 12 messages, no chapters and no date yields one piece, without stray dots.
 */
export const formatImportItemSubtitle = (t: TranslateWithEditionName, kind: SisterKind, item: SisterItem) =>
  parts[kind](t, item).filter(Boolean).join(' · ');

const NOTED = ['skipped', 'failed', 'archived', 'noProfile'] as const;

export function describeImportItemStatus(
  t: TranslateWithEditionName,
  { status, hereVisibility, ownStory, category }: SisterItem,
) {
  if (status === 'mirrored')
    return t(hereVisibility === 'public' ? 'sisterImport.notes.mirroredPublic' : 'sisterImport.notes.mirroredHidden');
  if (status === 'needsStory')
    return t(ownStory ? 'sisterImport.notes.needsStoryOwn' : 'sisterImport.notes.needsStoryOther');
  if (status === 'needsTarget') {
    return t(
      category === 'character' ? 'sisterImport.notes.needsTargetCharacter' : 'sisterImport.notes.needsTargetStory',
    );
  }
  // find returns the status narrowed to the four noted ones, or undefined. Other statuses give an
  // empty string, for which ItemRow draws no note.
  const known = NOTED.find(one => one === status);
  return known ? t(`sisterImport.notes.${known}`) : '';
}
