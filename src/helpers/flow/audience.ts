import type { AudienceGender } from '@/constants/looks';

/** The audiences in the order in which they are sent and shown. */
export const GENDER_FILTER_KEYS: readonly AudienceGender[] = ['male', 'female', 'all'];

/** The audiences that a choice narrows the lists to: none, when nobody, everyone or each of them was chosen. */
export function getEffectiveGenders(filter: readonly string[] | null | undefined): readonly AudienceGender[] {
  const chosen = GENDER_FILTER_KEYS.filter(key => filter?.includes(key));
  return chosen.length === GENDER_FILTER_KEYS.length || chosen.join() === 'all' ? [] : chosen;
}

/** What is on where people choose: whoever narrows nothing sees the stories for everyone, and all others. */
export const shownAudiences = (chosen: readonly string[]) => (chosen.length ? chosen : ['all']);

/** The same as the search is asked for it. */
export const audienceParam = (filter: readonly string[] | null | undefined) =>
  getEffectiveGenders(filter).join(',') || undefined;
