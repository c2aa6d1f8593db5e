import type { UserProfile } from '@/types/user';

const WEEK = 7 * 86_400_000;

/** What advertising promised is for those who are new here: visitors, guests, and whoever came within a week. */
export function seesFeatured(user: Pick<UserProfile, 'isAnonymous' | 'createdAt'> | null, now = Date.now()) {
  return !user || user.isAnonymous === true || now - Date.parse(user.createdAt ?? '') < WEEK;
}
