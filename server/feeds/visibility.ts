import type { Character } from '@/types/character';
import type { Storyline } from '@/types/storyline';
import type { User } from '../users/types';

type Work = Storyline | Character;

/** What comes from the sister edition may be shown to fewer people here. */
const visibilityOf = ({ visibility, localVisibility }: Work) => localVisibility ?? visibility;

/** Published, and found good. */
export const isApproved = ({ visibility, status }: Work) =>
  visibility === 'public' && (status ?? 'approved') === 'approved';

/**
 * Whether somebody may read a storyline or a character as it is now: their own, what is public, and what is open to whoever
 * has its link. What is to be public waits for its review. Whatever shows or uses the work of others asks this.
 */
export function isReadable(user: { _id: string } | null, work: Work) {
  if (user !== null && work._userId === user._id) return true;
  const visibility = visibilityOf(work);
  return visibility !== 'hidden' && visibility !== 'private' && (work.visibility !== 'public' || isApproved(work));
}

/** The update of a published storyline, laid over what everybody else reads. */
export function withRevision<T extends Storyline>(storyline: T): T {
  const { body, bodyUnset = [] } = storyline.revision ?? {};
  return { ...storyline, ...body, ...Object.fromEntries(bodyUnset.map(field => [field, undefined])) };
}

/** What everybody may find. */
export const isOpen = (work: Work) => isApproved(work) && visibilityOf(work) === 'public';

export interface PublishedWork {
  _userId?: string | null;
  visibility?: string;
}

/** Whether lists may show it. The work of guests is found only by its link. */
export const isListed = (
  { users }: { users: { get(id?: string | null): User | undefined } },
  { _userId, visibility }: PublishedWork,
) => visibility === 'public' && !users.get(_userId)?.isAnonymous;
