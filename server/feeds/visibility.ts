import type { Character } from '@/types/character';
import type { Storyline } from '@/types/storyline';
import type { User } from '../users/types';

type Work = Storyline | Character;

/** Works imported from the sister edition can have a more restricted visibility here. */
const visibilityOf = ({ visibility, localVisibility }: Work) => localVisibility ?? visibility;

/** Whether the work is public and was approved by a review. */
export const isApprovedWork = ({ visibility, status }: Work) =>
  visibility === 'public' && (status ?? 'approved') === 'approved';

/**
 * Whether a user may open a storyline or character: their own, and those that are public or available by link. Works in
 * review can't be opened by others. Check this wherever other users' works are shown or used.
 */
export function canReadWork(user: { _id: string } | null, work: Work) {
  if (user !== null && work._userId === user._id) return true;
  const visibility = visibilityOf(work);
  return visibility !== 'hidden' && visibility !== 'private' && (work.visibility !== 'public' || isApprovedWork(work));
}

/** A published storyline with its unpublished changes applied. */
export function applyUnpublishedChanges<T extends Storyline>(storyline: T): T {
  const { body, bodyUnset = [] } = storyline.revision ?? {};
  return { ...storyline, ...body, ...Object.fromEntries(bodyUnset.map(field => [field, undefined])) };
}

/** Whether all users can find the work. */
export const isPublicWork = (work: Work) => isApprovedWork(work) && visibilityOf(work) === 'public';

export interface PublishedWork {
  _userId?: string | null;
  visibility?: string;
}

/** Whether the work may appear in lists. Works by guests can be opened only by their link. */
export const isListedWork = (
  { users }: { users: { get(id?: string | null): User | undefined } },
  { _userId, visibility }: PublishedWork,
) => visibility === 'public' && !users.get(_userId)?.isAnonymous;
