/*
 * Builds what a reader gets when opening a storyline, a character, a character's copy inside a
 * story or a creator's page. For works, the right to read is checked first; then author names and
 * the reader's own likes, follows and blocks are added. Copies in a story are merged with the live
 * characters where the reader may see those. Secret texts of a story aren't stripped here, only
 * marked through `secretMode`, on which `removeSecretsForReader` acts.
 */
import type { Character } from '@/types/character';
import type { PublicUser } from '@/types/common';
import type { Storyline } from '@/types/storyline';
import { notFound } from '../../kit/errors';
import type { Store } from '../collections';
import { refreshPlaylistsInStory } from '../music/library';
import { hasBlocked } from '../users/blocks';
import type { User } from '../users/types';
import { getPublicProfile } from '../users/user';
import { addAuthorName, addAuthorNamesToStoryAndCast, createAuthorNameAdder } from './authorNames';
import { applySecretModeOfStoryAndCast, applySecretModeOfStoryToCharacter, applySecretModeToCast } from './secrets';
import { applyUnpublishedChanges, canReadWork, isPublicWork } from './visibility';
import type { WorkSummary } from './workSummaries';

interface Reader {
  store: Store;
  user: User | null;
}

export function getStorylineForReader(reader: Reader, id: string, asDraft = false): Storyline {
  const { store, user } = reader;
  const storyline = store.storylines.need(id);
  const isOwn = user !== null && storyline._userId === user._id;
  // A story that the reader may not open is reported as not found, before anything is derived from
  // it.
  if (!canReadWork(user, storyline)) throw notFound('This storyline');

  // `asDraft` has no effect for other users; they get the published state.
  const written = asDraft && isOwn ? applyUnpublishedChanges(storyline) : storyline;
  // Characters in the story may belong to other users, who may have made them secret since.
  const shown = (isOwn ? applySecretModeToCast : applySecretModeOfStoryAndCast)(store, written, user);
  const cast = [...(written.characterSnapshots ?? []), ...(written.personaSnapshots ?? [])];
  // Characters may have grown since they were added. If they are too large, the story's copies are shown, without
  // secrets.
  const areLight = store.characters.areLight(cast.map(({ _id }) => _id));
  /**
   * Unlisted characters can be changed without a review. Such changes must not appear in public stories, or in stories
   * with another author's characters.
   */
  const isReviewed = ({ _userId }: Character) =>
    isPublicWork(storyline) || (!isOwn && (_userId ?? null) !== (storyline._userId ?? null));
  const sign = createAuthorNameAdder(store);
  /** Deleted characters stay in the story. Changes to a private character are shown only to its author. */
  const now = (copies: Character[] = []) =>
    copies.map(one => {
      const copy = sign(one);
      if (!areLight) return copy;
      const live = store.characters.get(copy._id);
      if (!live) return { ...copy, deleted: true };
      // A character's author sees the live version. For others, a reviewed setting demands a
      // public, approved character; elsewhere it is enough that they may read it. So an unlisted
      // character keeps its old copy in a public story, but is current in an unlisted story by the
      // same author.
      const isShown = live._userId === user?._id || (isReviewed(live) ? isPublicWork(live) : canReadWork(user, live));
      // Live fields win, while fields that only the copy has survive. If the live state is
      // withheld, its `version` is still passed on beside the older texts.
      return isShown ? sign({ ...copy, ...live }) : { ...copy, version: live.version };
    });
  // Of 5 pictures with 2 hidden, others get 3 and a `hiddenMediaCount` of 2; the owner gets 5 and
  // 0.
  const media = shown.media?.filter(({ hidden }) => isOwn || !hidden);
  // The spread comes first, because the filtered `media` and the marks below must replace what the
  // stored story holds.
  return {
    ...addAuthorNamesToStoryAndCast(store, refreshPlaylistsInStory(store, shown)),
    media,
    hiddenMediaCount: (shown.media?.length ?? 0) - (media?.length ?? 0),
    characters: now(shown.characterSnapshots),
    personas: now(shown.personaSnapshots),
    ...(isOwn && shown._dmConfigId && { dmConfig: store.masters.get(shown._dmConfigId) ?? null }),
    ...getAuthorAndReaderMarks(reader, shown, { _storylineId: id }),
  };
}

/**
 * A draft's status brings its `reason` along even if undefined, so no reason of the published
 * state is left beside it.
 */
export function addReviewStatus<T extends Character>(character: T): T {
  const { status, reason } = character.draft ?? {};
  return status ? { ...character, status, reason } : character;
}

export function getCharacterForReader(reader: Reader, id: string): Character {
  const character = reader.store.characters.need(id);
  const isOwn = reader.user !== null && character._userId === reader.user._id;
  if (!canReadWork(reader.user, character)) throw notFound('This character');
  const shown = addAuthorName(reader.store, isOwn ? addReviewStatus(character) : character);
  return { ...shown, ...getAuthorAndReaderMarks(reader, character, { _characterId: id }) };
}

/** This copy may be older than the character itself, which may also have been deleted. */
export function getCharacterInStoryline(reader: Reader, storylineId: string, id: string, asDraft = false) {
  // The right to read is checked for the story, not the character, so a copy can be shown even if
  // the live character is private or deleted.
  const story = getStorylineForReader(reader, storylineId, asDraft);
  const { title, characterSnapshots = [], personaSnapshots = [], _userId } = story;
  const copy = [...characterSnapshots, ...personaSnapshots].find(({ _id }) => _id === id);
  if (!copy) throw notFound('This character');
  const live = reader.store.characters.get(id);
  // The story's `_userId` comes before the spread, so it applies only to copies that name no
  // author themselves.
  return {
    _userId,
    ...addAuthorName(
      reader.store,
      reader.user?._id === _userId ? copy : applySecretModeOfStoryToCharacter(story, copy),
    ),
    user: creatorFor(reader, copy),
    _snapshotStorylineTitle: title,
    liveViewable: live !== undefined && canReadWork(reader.user, live),
  };
}

function getAuthorAndReaderMarks(
  reader: Reader,
  record: Storyline | Character,
  about: { _storylineId?: string; _characterId?: string },
) {
  const { store, user } = reader;
  const has = (type: 'likes' | 'collects') =>
    user !== null && store.activities.count({ _userId: user._id, ...about, type }) > 0;
  return { user: creatorFor(reader, record), liked: has('likes'), saved: has('collects') };
}

/**
 * If the account is gone, the author data stored in the record is used.
 */
function creatorFor({ store, user }: Reader, { _userId, user: known }: Storyline | Character): PublicUser | undefined {
  const creator = store.users.get(_userId);
  return creator ? publicUserFor({ store, user }, creator) : known;
}

function publicUserFor({ store, user }: Reader, creator: User): PublicUser {
  const { _id, username, cover, backgroundCover, verifiedCreator, followerCount, bio } = creator;
  const followed = user !== null && store.follows.count({ _userId: user._id, _targetUserId: _id }) > 0;
  const blocked = user !== null && hasBlocked(store, user, _id);
  // Sent only if gifts were turned off explicitly; a missing setting adds no field.
  const closed = creator.receiveGifts === false && { receiveGifts: false };
  // Other users see a guest through `getPublicProfile`, while guests get their own fields
  // directly.
  const isMet = creator.isAnonymous && user?._id !== _id;
  const shown = isMet ? getPublicProfile(creator) : { _id, username, cover, backgroundCover, bio };
  return { ...shown, verifiedCreator, followerCount, followed, blocked, ...closed };
}

export function getCreatorPage(reader: Reader, creator: User) {
  const { store, user } = reader;
  const { overview, storylines, characters } = store;
  // Creators count all their works, others only the open ones in the overview. `listed` is called
  // without its `overview` object, so those methods must not rely on `this`.
  const countOf = (records: typeof storylines | typeof characters, listed: () => WorkSummary[]) =>
    user?._id === creator._id
      ? records.count({ _userId: creator._id })
      : listed().filter(({ _userId, isOpen }) => _userId === creator._id && isOpen).length;
  return {
    ...publicUserFor(reader, creator),
    storylineCount: countOf(storylines, overview.storylines),
    characterCount: countOf(characters, overview.characters),
    giftsReceived: creator.giftsReceived,
  };
}
