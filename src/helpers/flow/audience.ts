import type { AudienceGender } from '@/constants/looks';

/** Target audiences of stories, in the order in which they are sent and shown. */
export const GENDER_FILTER_KEYS: readonly AudienceGender[] = ['male', 'female', 'all'];

/** Audiences to filter by. The list is empty if the user chose nothing, every audience, or the option "all". */
export function getEffectiveGenders(filter: readonly string[] | null | undefined): readonly AudienceGender[] {
  const chosen = GENDER_FILTER_KEYS.filter(key => filter?.includes(key));
  return chosen.length === GENDER_FILTER_KEYS.length || chosen.join() === 'all' ? [] : chosen;
}

export const selectedAudiencesOrAll = (chosen: readonly string[]) => (chosen.length ? chosen : ['all']);

export const audienceQueryParam = (filter: readonly string[] | null | undefined) =>
  getEffectiveGenders(filter).join(',') || undefined;
