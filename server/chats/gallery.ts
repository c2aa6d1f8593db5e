/*
 * Builds the gallery of a chat and changes generated media inside its messages.
 * `loadRevealedPicturesOfChat` reads the messages that hold media, learns from them which hidden
 * pictures the story has shown, and sorts the pictures of the story and its characters into open
 * ones and mere counts of locked ones. The functions at the end find one message by the id of its
 * media and rewrite the choices that contain it.
 */
import {
  hasMediaInReply,
  listMediaOfReply,
  removeMediaFromReply,
  replaceEditedMediaInReply,
  STORY_MEDIA_KINDS,
} from '@/helpers/story/mediaOfReply';
import type { Character } from '@/types/character';
import type { ChatGalleryCollection, CollectionSection } from '@/types/gallery';
import type { MediaEntry, MediaRecord } from '@/types/media';
import type { Message, MessageChoice } from '@/types/message';
import { removeSecretPictureDescription } from '../../kit/secretMode';
import type { Store } from '../collections';
import { applySecretModeOfStoryToCharacter } from '../feeds/secrets';
import { getPlaythroughWithNewCharacters } from './chatInfo';
import { changeMessage, readMessages, selectedChoice } from './records';
import type { Branch, StoredChat } from './types';

/**
 * Every stored message with an image, a comic page or a video contains this text. So the database can find these
 * messages without reading the others.
 */
export const MARKER_OF_MESSAGES_WITH_MEDIA = '"mediaSnapshot';

export async function loadRevealedPicturesOfChat(store: Store, chat: StoredChat): Promise<ChatGalleryCollection> {
  const branch = store.branches.need(chat._chatHistoryId);
  // Using this playthrough instead of the stored one brings in newcomers and applies the current
  // secret mode.
  const { players = [], storylineSnapshot, storyCharacters = [] } = getPlaythroughWithNewCharacters(store, branch);
  const messages = await readMessages(store, branch, MARKER_OF_MESSAGES_WITH_MEDIA);
  const shown = listRevealedPictureIds(messages);
  // Makes one section from a character or from the story itself. Unless the chat's owner is also
  // the record's author, each open picture passes through `removeSecretPictureDescription`.
  const section = (record: Partial<Character> & { _id: string; title?: string }, kind?: string): CollectionSection => {
    const { media, ...found } = selectRevealedPictures(record.media, shown);
    const isAuthor = record._userId === chat._userId;
    return {
      _id: record._id,
      kind,
      name: record.name,
      title: record.title,
      cover: record.cover,
      media: (isAuthor ? media : media.map(one => removeSecretPictureDescription(record, one))) as MediaRecord[],
      ...found,
    };
  };
  // Players whose snapshot has no id are left out, because a section needs one. Cast members first
  // take on the secret mode of the story.
  const characters = [
    ...players.flatMap(({ characterSnapshot }) =>
      characterSnapshot?._id ? [section({ ...characterSnapshot, _id: characterSnapshot._id }, 'player')] : [],
    ),
    ...(storylineSnapshot?.characterSnapshots ?? []).map(one =>
      section(applySecretModeOfStoryToCharacter(storylineSnapshot, one), 'character'),
    ),
    ...storyCharacters.map(one => section(one, 'story')),
  ];
  const { media, secretMode, _userId } = storylineSnapshot ?? {};
  const whole = section({ _id: chat._storylineId, media, secretMode, _userId });
  const isDrawn = ({ compositionType }: MediaRecord) => compositionType === 'illustration';
  // Locked illustrations are taken out of the story's counts here and return as a separate entry
  // in `locked`, so the sums below don't count them twice.
  const { illustration: lockedCount = 0, ...lockedScenes } = whole.lockedMediaCounts;
  const items = whole.media.filter(isDrawn);
  const storyline = { ...whole, media: whole.media.filter(one => !isDrawn(one)), lockedMediaCounts: lockedScenes };
  const sections = [storyline, ...characters];

  const made = listGeneratedMedia(messages);
  const locked = [...sections.map(one => one.lockedMediaCounts), { illustration: lockedCount }];
  const hidden = locked.flatMap(counts => Object.values(counts)).reduce((sum, count) => sum + count, 0);
  const visible = [...sections.flatMap(({ media }) => media), ...items];
  // Ordinary pictures that were open from the start don't count as collected. With 5 visible
  // pictures, of which 1 was hidden and 2 others are illustrations, and 4 locked ones, the player
  // has 3 of 7.
  const collected = visible.filter(one => one.hidden || isDrawn(one)).length;
  const shownBy = countBy(visible.map(({ compositionType }) => compositionType));
  // Adds open and locked pictures of a type: 3 open backgrounds and 2 locked ones give 5.
  const count = (type: string) =>
    (shownBy[type] ?? 0) + locked.reduce((sum, counts) => sum + ((counts as Record<string, number>)[type] ?? 0), 0);
  return {
    storyline,
    characters,
    illustrations: { items, lockedCount, total: items.length + lockedCount },
    totals: { collected, total: collected + hidden },
    counts: {
      ...Object.fromEntries(
        ['foreground', 'background', 'appearance', 'illustration'].map(type => [type, count(type)]),
      ),
      ...Object.fromEntries(STORY_MEDIA_KINDS.map(kind => [kind, made.filter(one => one.kind === kind).length])),
    },
  };
}

/**
 * Only the selected choice of a message reveals pictures; those in its other choices don't count
 * as shown.
 */
export const listRevealedPictureIds = (messages: readonly Message[]) =>
  new Set(messages.flatMap(message => selectedChoice(message)?.mediaSnapshots ?? []).map(({ _id }) => _id));

/**
 * Pictures without a url are neither listed nor counted as locked. A hidden picture opens when its
 * `mediaId` was shown, or its `_id` if it has no `mediaId`. So one with `_id` a and `mediaId` b
 * opens through b, but appears as a in `unlockedMediaIds`.
 */
export function selectRevealedPictures(pictures: readonly MediaEntry[] = [], shown: ReadonlySet<string>) {
  const all = pictures.filter(({ url }) => url);
  const isOpen = ({ hidden, _id, mediaId }: MediaEntry) => !hidden || shown.has(mediaId ?? _id);
  const media = all.filter(isOpen);
  return {
    media,
    lockedMediaCounts: countBy(all.filter(one => !isOpen(one)).map(({ compositionType }) => compositionType)),
    unlockedMediaIds: media.filter(({ hidden }) => hidden).map(({ _id }) => _id),
  };
}

function countBy(names: readonly (string | undefined)[]) {
  const counts: Record<string, number> = {};
  // A picture without a type counts as foreground.
  for (const name of names) counts[name ?? 'foreground'] = (counts[name ?? 'foreground'] ?? 0) + 1;
  return counts;
}

/**
 * Unlike the revealed pictures, this covers all choices of a message, not just the selected one.
 * The order is reversed, so media from the end of the list come first.
 */
export const listGeneratedMedia = (messages: readonly Message[]) =>
  messages.flatMap(({ choices }) => choices.flatMap(listMediaOfReply)).toReversed();

/**
 * `holding` narrows the search in the store; `hasMediaInReply` then decides whether a choice
 * really has the media.
 */
const findMessageWithMedia = (store: Store, branch: Branch, id: string): Message | undefined =>
  store.messages
    .where({ _branchId: branch._id }, { holding: id })
    .map(({ message }) => message)
    .find(({ choices }) => choices.some(choice => hasMediaInReply(choice, id)));

/**
 * Changes each choice of the found message that contains the media and leaves the others as they
 * are. The result is false when no message has it, so callers can tell that nothing was changed.
 */
const changeMade = (store: Store, branch: Branch, id: string, change: (choice: MessageChoice) => MessageChoice) => {
  const message = findMessageWithMedia(store, branch, id);
  if (!message) return false;
  const changed = ({ choices, ...rest }: Message) => ({
    ...rest,
    choices: choices.map(choice => (hasMediaInReply(choice, id) ? change(choice) : choice)),
  });
  return Boolean(changeMessage(store, branch, message._id, changed));
};

export const removeGeneratedMedia = (store: Store, branch: Branch, id: string) =>
  changeMade(store, branch, id, choice => removeMediaFromReply(choice, id));

/**
 * The message is looked up by the id of the edited record, which must therefore equal the id that
 * the reply already holds.
 */
export const replaceGeneratedMedia = (store: Store, branch: Branch, edited: MediaRecord) =>
  changeMade(store, branch, edited._id, choice => replaceEditedMediaInReply(choice, edited));
