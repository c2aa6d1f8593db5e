import type { Character } from '@/types/character';
import type { PublicUser } from '@/types/common';
import type { Storyline } from '@/types/storyline';
import type { Store } from '../collections';
import { notFound } from '../kit/errors';
import type { User } from '../users/user';

interface Reader {
  store: Store;
  user: User | null;
}

/** Whether somebody may open a storyline or a character by its id. */
export const isReadable = (user: { _id: string } | null, { visibility, _userId }: Storyline | Character) =>
  visibility !== 'hidden' && (visibility !== 'private' || (user !== null && _userId === user._id));

/** A storyline as its own page shows it: with its cast as they are now, and with what the reader has done with it. */
export function storylineFor(reader: Reader, id: string, asDraft = false): Storyline {
  const { store, user } = reader;
  const storyline = store.storylines.need(id);
  const isOwn = user !== null && storyline._userId === user._id;
  if (!isReadable(user, storyline)) throw notFound('This storyline');

  const shown = asDraft && isOwn ? withRevision(storyline) : storyline;
  const now = (copies: Character[] = []) => copies.map(copy => ({ ...copy, ...store.characters.get(copy._id) }));
  const media = shown.media?.filter(({ hidden }) => isOwn || !hidden);
  const has = (type: 'likes' | 'collects') =>
    user !== null && store.activities.count({ _userId: user._id, _storylineId: id, type }) > 0;
  return {
    ...shown,
    media,
    hiddenMediaCount: (shown.media?.length ?? 0) - (media?.length ?? 0),
    characters: now(shown.characterSnapshots),
    personas: now(shown.personaSnapshots),
    user: creatorFor(reader, shown),
    liked: has('likes'),
    saved: has('collects'),
  };
}

/** The update of a published storyline, laid over what everybody else reads. */
function withRevision(storyline: Storyline): Storyline {
  const { body, bodyUnset = [] } = storyline.revision ?? {};
  return { ...storyline, ...body, ...Object.fromEntries(bodyUnset.map(field => [field, undefined])) };
}

function creatorFor({ store, user }: Reader, { _userId, user: known }: Storyline): PublicUser | undefined {
  const creator = store.users.get(_userId);
  if (!creator) return known;
  const { _id, username, cover, backgroundCover, verifiedCreator, followerCount, bio } = creator;
  const followed = user !== null && store.follows.count({ _userId: user._id, _targetUserId: _id }) > 0;
  return { _id, username, cover, backgroundCover, verifiedCreator, followerCount, bio, followed };
}
