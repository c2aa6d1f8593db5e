import type { AudienceGender } from '@/constants/looks';

/** The audiences in the order in which they are sent and shown. */
export const GENDER_FILTER_KEYS: readonly AudienceGender[] = ['male', 'female', 'all'];

/** The audiences that a choice narrows the lists to: none, when nobody or everybody was chosen. */
export function getEffectiveGenders(filter: readonly string[] | null | undefined): readonly AudienceGender[] {
  const chosen = GENDER_FILTER_KEYS.filter(key => filter?.includes(key));
  return chosen.length === GENDER_FILTER_KEYS.length ? [] : chosen;
}

/** The same as the search is asked for it. */
export const audienceParam = (filter: readonly string[] | null | undefined) =>
  getEffectiveGenders(filter).join(',') || undefined;
