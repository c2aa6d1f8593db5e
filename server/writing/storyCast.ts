/*
 * Builds the list of character copies that is stored inside a story. `createStoryCast` merges
 * repeated ids, checks the size of the new characters, and then keeps the earlier copy or makes a
 * fresh one for each id. `canUseCharacter` is asked before a record is copied, but not for an
 * earlier copy that simply stays, so a story can still be saved after one of its characters has
 * become unavailable.
 */
import type { Character } from '@/types/character';
import type { Store } from '../collections';
import { canReadWork } from '../feeds/visibility';
import { isBlockedEitherWay } from '../users/blocks';
import type { User } from '../users/types';
import { type CharacterCopyInRequestBody, unavailableContentError } from './shapes';

interface Author {
  store: Store;
  user: User;
}

/**
 * A type guard that also accepts undefined, so the result of a lookup can be passed in directly.
 */
export const canUseCharacter = ({ store, user }: Author, character: Character | undefined): character is Character =>
  character !== undefined &&
  canReadWork(user, character) &&
  !isBlockedEitherWay(store, user._id, character._userId ?? '');

/**
 * Leaves out the fields that belong to the record and not to the story. The copy is shallow:
 * nested objects are shared with the character passed in.
 */
function copyCharacterForStory(character: Character): Character {
  const {
    draft: _,
    reason: __,
    engagement: ___,
    giftsReceived: ____,
    draftKey: _____,
    summarizedFrom: ______,
    ...copy
  } = character;
  return copy;
}

/** Copies are made on the server, because authors don't get the secret texts of other users' characters. */
export function createStoryCast(
  author: Author,
  sent: readonly CharacterCopyInRequestBody[],
  known: readonly Character[] = [],
): Character[] {
  const { characters, storylines } = author.store;
  // For a repeated id, the last request wins but keeps the first position: a (version 1), b, a
  // (version 2) becomes a (version 2), b.
  const wanted = [...new Map(sent.map(one => [one._id, one])).values()];
  const isNew = ({ _id }: CharacterCopyInRequestBody) => !known.some(copy => copy._id === _id);
  characters.mustFit(
    wanted.filter(isNew).map(({ _id }) => _id),
    'This cast',
    storylines.longest,
  );
  return wanted.map(({ _id, name, version, update }) => {
    const before = known.find(copy => copy._id === _id);
    const character = characters.get(_id);
    // If the story has version 3, `update` with version 4 asks for a fresh copy, and `update` with
    // version 3 does not.
    const isRenewed = update && version !== before?.version;
    // A renewal that is no longer permitted falls back to the earlier copy. The error below is
    // therefore reached only for characters that the story didn't have yet.
    if (before && !(isRenewed && canUseCharacter(author, character))) return before;
    if (!canUseCharacter(author, character))
      throw unavailableContentError(name ? `“${name}”` : 'A character in this cast');
    return copyCharacterForStory(character);
  });
}
