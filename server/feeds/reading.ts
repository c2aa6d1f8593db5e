import type { Character } from '@/types/character';
import type { PublicUser } from '@/types/common';
import type { Storyline } from '@/types/storyline';
import { notFound } from '../../kit/errors';
import type { Store } from '../collections';
import { withSoundtrack } from '../music/library';
import { hasBlocked } from '../users/blocks';
import type { User } from '../users/types';
import { publicProfile } from '../users/user';
import type { Brief } from './briefs';
import { signed, signedWhole, signerOf } from './bylines';
import { inStory, withNewSecrets, withSecretsOfCast } from './secrets';
import { isOpen, isReadable, withRevision } from './visibility';

interface Reader {
  store: Store;
  user: User | null;
}

/** A storyline as its own page shows it: with its cast as they are now, and with what the reader has done with it. */
export function storylineFor(reader: Reader, id: string, asDraft = false): Storyline {
  const { store, user } = reader;
  const storyline = store.storylines.need(id);
  const isOwn = user !== null && storyline._userId === user._id;
  if (!isReadable(user, storyline)) throw notFound('This storyline');

  const written = asDraft && isOwn ? withRevision(storyline) : storyline;
  // Some of its people may be others', who have hidden something since.
  const shown = (isOwn ? withSecretsOfCast : withNewSecrets)(store, written, user);
  const cast = [...(written.characterSnapshots ?? []), ...(written.personaSnapshots ?? [])];
  // People can grow without end after they were cast: then they are shown as the story has them, but for their secrets.
  const areLight = store.characters.areLight(cast.map(({ _id }) => _id));
  /**
   * An unlisted character changes without a review: a story that everybody finds doesn't show that, nor does anybody's to
   * its visitors where the character is somebody else's.
   */
  const isReviewed = ({ _userId }: Character) =>
    isOpen(storyline) || (!isOwn && (_userId ?? null) !== (storyline._userId ?? null));
  const sign = signerOf(store);
  /** Who has gone is still in the story; what somebody makes of their own character is theirs until it is public. */
  const now = (copies: Character[] = []) =>
    copies.map(one => {
      const copy = sign(one);
      if (!areLight) return copy;
      const live = store.characters.get(copy._id);
      if (!live) return { ...copy, deleted: true };
      const isShown = live._userId === user?._id || (isReviewed(live) ? isOpen(live) : isReadable(user, live));
      return isShown ? sign({ ...copy, ...live }) : { ...copy, version: live.version };
    });
  const media = shown.media?.filter(({ hidden }) => isOwn || !hidden);
  return {
    ...signedWhole(store, withSoundtrack(store, shown)),
    media,
    hiddenMediaCount: (shown.media?.length ?? 0) - (media?.length ?? 0),
    characters: now(shown.characterSnapshots),
    personas: now(shown.personaSnapshots),
    ...(isOwn && shown._dmConfigId && { dmConfig: store.masters.get(shown._dmConfigId) ?? null }),
    ...marksFor(reader, shown, { _storylineId: id }),
  };
}

/** For their author: with what has become of the change that waits beside a public character. */
export function withDecision<T extends Character>(character: T): T {
  const { status, reason } = character.draft ?? {};
  return status ? { ...character, status, reason } : character;
}

/** A character as their own page shows them. */
export function characterFor(reader: Reader, id: string): Character {
  const character = reader.store.characters.need(id);
  const isOwn = reader.user !== null && character._userId === reader.user._id;
  if (!isReadable(reader.user, character)) throw notFound('This character');
  const shown = signed(reader.store, isOwn ? withDecision(character) : character);
  return { ...shown, ...marksFor(reader, character, { _characterId: id }) };
}

/** A character as a storyline has them, which may be older than the character itself, or all that there is. */
export function characterIn(reader: Reader, storylineId: string, id: string, asDraft = false) {
  const story = storylineFor(reader, storylineId, asDraft);
  const { title, characterSnapshots = [], personaSnapshots = [], _userId } = story;
  const copy = [...characterSnapshots, ...personaSnapshots].find(({ _id }) => _id === id);
  if (!copy) throw notFound('This character');
  const live = reader.store.characters.get(id);
  return {
    _userId,
    ...signed(reader.store, reader.user?._id === _userId ? copy : inStory(story, copy)),
    user: creatorFor(reader, copy),
    _snapshotStorylineTitle: title,
    liveViewable: live !== undefined && isReadable(reader.user, live),
  };
}

/** Who made a record, and what the reader has done with it. */
function marksFor(
  reader: Reader,
  record: Storyline | Character,
  about: { _storylineId?: string; _characterId?: string },
) {
  const { store, user } = reader;
  const has = (type: 'likes' | 'collects') =>
    user !== null && store.activities.count({ _userId: user._id, ...about, type }) > 0;
  return { user: creatorFor(reader, record), liked: has('likes'), saved: has('collects') };
}

function creatorFor({ store, user }: Reader, { _userId, user: known }: Storyline | Character): PublicUser | undefined {
  const creator = store.users.get(_userId);
  return creator ? publicUserFor({ store, user }, creator) : known;
}

/** Somebody as others see them. */
function publicUserFor({ store, user }: Reader, creator: User): PublicUser {
  const { _id, username, cover, backgroundCover, verifiedCreator, followerCount, bio } = creator;
  const followed = user !== null && store.follows.count({ _userId: user._id, _targetUserId: _id }) > 0;
  const blocked = user !== null && hasBlocked(store, user, _id);
  const closed = creator.receiveGifts === false && { receiveGifts: false };
  const isMet = creator.isAnonymous && user?._id !== _id;
  const shown = isMet ? publicProfile(creator) : { _id, username, cover, backgroundCover, bio };
  return { ...shown, verifiedCreator, followerCount, followed, blocked, ...closed };
}

/** Somebody as their own page shows them: what others may open there is counted. */
export function creatorPageFor(reader: Reader, creator: User) {
  const { store, user } = reader;
  const { overview, storylines, characters } = store;
  const countOf = (records: typeof storylines | typeof characters, listed: () => Brief[]) =>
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
