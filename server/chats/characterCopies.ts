/*
 * Reads and edits the copies of characters that belong to one chat, leaving the original
 * characters alone. Reading finds the person in the playthrough, applies the story's secrecy and
 * withholds images that aren't revealed yet. Edits go through changeCharacterCopy, which takes a
 * function from the current copy to the fields to replace; the text and picture functions here
 * compute such fields and store nothing themselves. The result of an edit is read back through the
 * same filter as any other read.
 */
import type { ChangedCharacter, ChatCharacter } from '@/types/chat';
import type { MediaEntry } from '@/types/media';
import { badRequest, notFound } from '../../kit/errors';
import { requireOwner } from '../../kit/lists';
import type { Store } from '../collections';
import { applySecretModeOfStoryToCharacter } from '../feeds/secrets';
import type { User } from '../users/types';
import { type ChatRequestContext, chatInfo, getPlaythroughWithNewCharacters } from './chatInfo';
import { listRevealedPictureIds, selectRevealedPictures } from './gallery';
import { updatePlaythroughState } from './people';
import { getMessagesOfBranch } from './records';
import type { StoredCharacterCopy, StoredChat } from './types';

/**
 * Looks through the players, then the story's cast, then the characters who joined later; the
 * first match wins. A player's snapshot is given the id of its player entry, because requests use
 * that one.
 */
function personIn(store: Store, chat: StoredChat, id: string) {
  const branch = store.branches.need(chat._chatHistoryId);
  const { players = [], storylineSnapshot, storyCharacters = [] } = getPlaythroughWithNewCharacters(store, branch);
  const people = [
    ...players.map(({ _characterId, characterSnapshot }) => ({ ...characterSnapshot, _id: _characterId })),
    ...(storylineSnapshot?.characterSnapshots ?? []),
    ...storyCharacters,
  ] as StoredCharacterCopy[];
  const person = people.find(({ _id }) => _id === id);
  if (!person) throw notFound('This character');
  // Authors who play their own story can see its secrets.
  return storylineSnapshot?._userId === chat._userId
    ? person
    : applySecretModeOfStoryToCharacter(storylineSnapshot, person);
}

export function getCharacterCopyForPlayer(store: Store, chat: StoredChat, id: string): StoredCharacterCopy {
  const person = personIn(store, chat, id);
  // Reading a whole story is slow, so it is read only for characters with hidden images.
  const showing = person.media?.some(({ hidden }) => hidden)
    ? getMessagesOfBranch(store, { _id: chat._chatHistoryId }, { holding: '"mediaSnapshots":[{' })
    : [];
  const found = selectRevealedPictures(person.media, listRevealedPictureIds(showing));
  // Adds up the groups: 2 locked images in one and 1 in another give 3.
  const hiddenMediaCount = Object.values(found.lockedMediaCounts).reduce((sum, count) => sum + count, 0);
  return { ...person, ...found, hiddenMediaCount };
}

export function changeCharacterCopy(
  reader: ChatRequestContext,
  chat: StoredChat,
  id: string,
  change: (copy: StoredCharacterCopy) => Partial<StoredCharacterCopy>,
): Required<ChangedCharacter> {
  const { store } = reader;
  // Throws for an unknown id before anything is written. It also supplies the secret mode as the
  // player meets it, which may come from the story and not from the stored copy.
  const { secretMode } = personIn(store, chat, id);
  // The change is laid over the stored record, not over the filtered one, so hidden fields survive
  // an edit. It runs for each entry with this id, so `change` should give the same result when
  // called again.
  const changed = <One extends { _id?: string }>(one: One): One =>
    one._id === id ? { ...one, ...change({ ...(one as unknown as StoredCharacterCopy), secretMode }) } : one;
  updatePlaythroughState(
    store,
    { _id: chat._chatHistoryId },
    ({ players = [], storylineSnapshot, storyCharacters = [] }) => ({
      players: players.map(player => ({
        ...player,
        characterSnapshot: player.characterSnapshot && changed(player.characterSnapshot),
      })),
      storylineSnapshot: storylineSnapshot && {
        ...storylineSnapshot,
        characterSnapshots: storylineSnapshot.characterSnapshots?.map(changed),
      },
      storyCharacters: storyCharacters.map(changed),
    }),
  );
  // Reads the character again instead of returning the changed record, so the response leaves out
  // what the player may not see.
  return { chatInfo: chatInfo(reader, chat), character: getCharacterCopyForPlayer(store, chat, id) };
}

type Words = Partial<Pick<ChatCharacter, 'name' | 'promptDescription' | 'characterNote' | 'exampleDialogue'>>;

export function applyTextChangesToCharacterCopy(copy: StoredCharacterCopy, words: Words): Partial<StoredCharacterCopy> {
  // A field that is undefined was not sent and stays as it is, while an empty string is a real
  // edit that clears the text.
  const given = Object.fromEntries(Object.entries(words).filter(([, text]) => text !== undefined)) as Words;
  // If the dialogue style is hidden from the player, an empty field doesn't mean that they deleted it.
  if (copy.secretMode && !copy.hasOwnDialogue && !given.exampleDialogue?.trim()) delete given.exampleDialogue;
  const { name, promptDescription, characterNote } = given;
  if (copy.secretMode && promptDescription !== undefined)
    throw badRequest('The creator has hidden this character’s description.');
  // Excludes a secret description. Otherwise, players could guess its sentences, because known sentences don't count as
  // changes.
  const written = (one: Words) => [!copy.secretMode && one.promptDescription, one.characterNote].join('\n');
  const before = `${written(copy)}\n${copy.description}`;
  const now = written({ ...copy, ...given });
  // Only new sentences count. If the note goes from "Wears a hat." to "Wears a hat. Limps badly.",
  // the first is already in `before` and only "Limps badly." is added.
  const added = splitIntoSentences([promptDescription, characterNote].join('\n')).filter(
    text => !before.includes(text),
  );
  // Earlier changes stay only while their words still stand in the texts. When none are left this
  // is an empty array, which is truthy, so the stored list is emptied and not skipped.
  const known = copy.changes?.filter(text => now.includes(text));
  // Holds the former name, which goes into previousNames, or a falsy value if the name is the same
  // or there was none before.
  const renamed = name !== undefined && name !== copy.name && copy.name;
  return {
    ...given,
    ...(given.exampleDialogue !== undefined && { hasOwnDialogue: true }),
    ...(renamed && { previousNames: [...(copy.previousNames ?? []), renamed] }),
    ...((known || added.length > 0) && { changes: [...(known ?? []), ...added].slice(-MAX_CHANGES) }),
    ...withoutTranslation(copy, Object.keys(given)),
  };
}

/**
 * The newest changes are kept: of 14, the first two are dropped.
 */
const MAX_CHANGES = 12;

/**
 * "No. Wears a hat; limps" gives "Wears a hat" and "limps": the semicolon is lost in the split,
 * and "No." is too short with its three characters.
 */
const splitIntoSentences = (text: string) =>
  text
    .split(/(?<=[.!?…])\s+|\n+|;\s+/)
    .map(part => part.trim())
    .filter(part => part.length > 3);

/**
 * Drops the translations of the edited fields, which would otherwise go on showing the old words.
 * Translations of the other fields stay.
 */
function withoutTranslation(copy: StoredCharacterCopy, names: readonly string[]): Partial<StoredCharacterCopy> {
  const without = (data: Record<string, unknown> = {}) =>
    Object.fromEntries(Object.entries(data).filter(([name]) => !names.includes(name)));
  const { locale, localeSnapshot, searchFields } = copy;
  return {
    ...(locale && { locale: { ...locale, data: without(locale.data) } }),
    ...(localeSnapshot && { localeSnapshot: { ...localeSnapshot, data: without(localeSnapshot.data) } }),
    ...(searchFields && {
      searchFields: Object.fromEntries(
        Object.entries(searchFields).map(([language, data]) => [language, without(data)]),
      ),
    }),
  };
}

/**
 * Also looks at the cover, which may be a picture that isn't in the media list. One without a URL
 * is treated as not found.
 */
export function requireCharacterPicture(copy: ChatCharacter, id: string): MediaEntry {
  const picture = copy.media?.find(({ _id }) => _id === id) ?? (copy.cover?._id === id ? copy.cover : undefined);
  if (!picture?.url) throw notFound('This image');
  return { ...(picture as MediaEntry), _id: id };
}

export function addCharacterPictures(
  store: Store,
  user: User,
  copy: StoredCharacterCopy,
  ids: readonly string[],
  type?: 'appearance',
) {
  const { media = [] } = copy;
  // Ids that are repeated or already in the list are skipped. One missing, foreign or unfinished
  // picture throws, so nothing is added at all.
  const added = ids
    .filter((id, i) => ids.indexOf(id) === i && !media.some(({ _id }) => _id === id))
    .map((id): MediaEntry => {
      // Only the named fields are copied to the character; the rest of the record is used just to
      // check its type, where a missing type counts as an image.
      const { url, width, height, description, imagePrompt, compositionType, ...record } = requireOwner(
        store.media.need(id),
        user,
      );
      if (!url || (record.type ?? 'image') !== 'image') throw badRequest('Only finished images can be added here.');
      const own = compositionType === 'background' || compositionType === 'appearance' ? compositionType : 'foreground';
      return { _id: id, url, width, height, description, imagePrompt, compositionType: type ?? own };
    });
  return withCover(copy, [...media, ...added]);
}

/**
 * The cover is cleared first if it is the deleted picture. Otherwise withCover would find its URL
 * and keep it.
 */
export const removeCharacterPicture = (copy: StoredCharacterCopy, id: string) =>
  withCover(
    copy.cover?._id === id ? { ...copy, cover: undefined } : copy,
    (copy.media ?? []).filter(({ _id }) => _id !== id),
  );

/** A character with images always has a cover: the chosen one, or the first that isn't secret. */
function withCover({ cover }: StoredCharacterCopy, media: MediaEntry[]): Partial<StoredCharacterCopy> {
  // Backgrounds and hidden images are passed over. If nothing else has a URL, the character is
  // left without a cover.
  const first = media.find(({ url, hidden, compositionType }) => url && !hidden && compositionType !== 'background');
  return { media, cover: cover?.url ? cover : first && toCharacterCover(first) };
}

/**
 * Leaves out the description and the prompt, so they don't travel with the cover.
 */
export const toCharacterCover = ({ _id, url, width, height }: MediaEntry) => ({ _id, url, width, height });
