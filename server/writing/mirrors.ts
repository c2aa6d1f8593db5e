/*
 * Lets authors manage works that were mirrored from the sister edition: they can restrict where a
 * mirrored story or character is visible here, or make an editable copy of a story. The routes
 * first check ownership and then that the work is really mirrored. Copying a story also copies
 * those of its characters that belong to the user, so the new story refers to records that can be
 * edited.
 */
import type { WritingAnswers } from '@/types/answers/writing';
import type { Character } from '@/types/character';
import type { Storyline } from '@/types/storyline';
import { defineApiArea } from '../../kit/area';
import { ApiError, badRequest } from '../../kit/errors';
import { requireOwner } from '../../kit/lists';
import type { Row } from '../../kit/row';
import { oneOf, optionalOrNull } from '../../kit/shape';
import type { Store } from '../collections';
import type { User } from '../users/types';

const localVisibility = optionalOrNull(oneOf('unlisted', 'private'));

/** Stories that are written on the sister edition and also shown here. */
export const mirroredStoryRoutes = defineApiArea<WritingAnswers>(({ post, put }) => {
  put('storylines/:storylineId/mirror-visibility', { body: { localVisibility } }, ({ params, body, store, user }) => {
    const { _id } = mirrored(requireOwner(store.storylines.need(params.storylineId), user));
    // Null and a missing value both become undefined, which stands for no local restriction.
    store.storylines.change(_id, { localVisibility: body.localVisibility ?? undefined });
  });
  put('characters/:characterId/mirror-visibility', { body: { localVisibility } }, ({ params, body, store, user }) => {
    const { _id } = mirrored(requireOwner(store.characters.need(params.characterId), user));
    store.characters.change(_id, { localVisibility: body.localVisibility ?? undefined });
  });

  post('storylines/:storylineId/import-copy', ({ params, store, user }) => {
    const storyline = mirrored(requireOwner(store.storylines.need(params.storylineId), user));
    // The copy stores the original's id in _originalId, which is how a second request finds it and
    // gets a 409 with its id.
    const known = store.storylines.one({ _userId: user._id, _originalId: storyline._id });
    if (known) throw new ApiError(409, 'You have already copied this story.', { data: { copyId: known._id } });
    const copyCast = (cast: Character[] = []) => cast.map(one => copyOwnCharacter(store, user, one));
    // The spread comes first, so the copied casts replace the original snapshots.
    const { _id } = store.storylines.add({
      ...copied(storyline),
      _originalId: storyline._id,
      characterSnapshots: copyCast(storyline.characterSnapshots),
      personaSnapshots: copyCast(storyline.personaSnapshots),
    });
    return { _id };
  });
});

/**
 * Returns its argument, so that it can wrap the ownership check in a single expression.
 */
function mirrored<T extends Storyline | Character>(work: T): T {
  if (!work.mirroredFrom) throw badRequest('This does not come from the partner platform.');
  return work;
}

/** Likes, gifts and other data from readers aren't copied. */
function copied<T extends (Storyline | Character) & Row>(work: T) {
  // Fields taken out here are left behind. The rest, including _userId, goes into the copy, so a
  // new field on these types is copied unless it is listed here.
  const { _id, createdAt, updatedAt, publishedAt, mirroredFrom, localVisibility, engagement, giftsReceived, ...rest } =
    work;
  // Without status and reason, the private copy doesn't inherit the review result of the original.
  const { status, reason, ...written } = rest;
  return { ...written, visibility: 'private' as const, version: 1, editedAt: new Date().toISOString() };
}

function copyOwnCharacter(store: Store, user: User, character: Character): Character {
  // Characters of other authors stay as snapshots that point to the original record.
  if (character._userId !== user._id) return character;
  // The current record is preferred to the older snapshot, which serves only if the record is
  // gone. The later visibility overrides the private one set by copied.
  return store.characters.add({ ...copied(store.characters.get(character._id) ?? character), visibility: 'hidden' });
}
