import type { Character } from '@/types/character';
import type { Storyline } from '@/types/storyline';
import type { User } from '../users/types';

type Work = Storyline | Character;

/** Works imported from the sister edition can have a more restricted visibility here. */
const visibilityOf = ({ visibility, localVisibility }: Work) => localVisibility ?? visibility;

export const isApprovedWork = ({ visibility, status }: Work) =>
  visibility === 'public' && (status ?? 'approved') === 'approved';

/** Check this wherever other users' works are shown or used. Works in review can't be opened by other users. */
export function canReadWork(user: { _id: string } | null, work: Work) {
  if (user !== null && work._userId === user._id) return true;
  const visibility = visibilityOf(work);
  return visibility !== 'hidden' && visibility !== 'private' && (work.visibility !== 'public' || isApprovedWork(work));
}

export function applyUnpublishedChanges<T extends Storyline>(storyline: T): T {
  const { body, bodyUnset = [] } = storyline.revision ?? {};
  return { ...storyline, ...body, ...Object.fromEntries(bodyUnset.map(field => [field, undefined])) };
}

export const isPublicWork = (work: Work) => isApprovedWork(work) && visibilityOf(work) === 'public';

export interface PublishedWork {
  _userId?: string | null;
  visibility?: string;
}

/** Works by guests aren't listed and can be opened only by their link. */
export const isListedWork = (
  { users }: { users: { get(id?: string | null): User | undefined } },
  { _userId, visibility }: PublishedWork,
) => visibility === 'public' && !users.get(_userId)?.isAnonymous;
