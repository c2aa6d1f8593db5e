import type { UserProfile } from '@/types/user';

const WEEK = 7 * 86_400_000;

/**
 * Featured shelves show the stories that the advertising promotes, so only visitors, guests and accounts younger than a
 * week see them.
 */
export function canSeeFeaturedShelves(user: Pick<UserProfile, 'isAnonymous' | 'createdAt'> | null, now = Date.now()) {
  return !user || user.isAnonymous === true || now - Date.parse(user.createdAt ?? '') < WEEK;
}
