/*
 * Orders surveys by turning each into a number with the rank function of the chosen sort and
 * comparing the numbers on a copy of the list.
 */
import type { Survey } from '@/types/earn';

export type SurveySort = (typeof SURVEY_SORTS)[number]['value'];
export const SURVEY_SORTS = [
  { value: 'recommended', translationKey: 'offers.sortRecommended', icon: 'star-outline' },
  { value: 'manaDesc', translationKey: 'offers.sortManaDesc', icon: 'arrow-down' },
  { value: 'quickest', translationKey: 'surveys.sortQuickest', icon: 'timer-outline' },
  { value: 'rated', translationKey: 'surveys.sortRated', icon: 'thumbs-up-outline' },
] as const;

/** Surveys of unknown length are sorted last. */
const UNKNOWN_MINUTES = 99;
/** The survey with the lowest value comes first. */
const RANKS: Readonly<Record<SurveySort, (survey: Survey) => number>> = {
  // Equal ranks leave a stable sort nothing to move, so the incoming order remains.
  recommended: () => 0,
  // Negated to put the highest reward first; a missing one counts as 0.
  manaDesc: ({ mana }) => -(mana || 0),
  // `||` also replaces 0, so zero minutes ranks as 99, behind a survey of 30.
  quickest: ({ minutes }) => minutes || UNKNOWN_MINUTES,
  rated: ({ ratingAvg }) => -(ratingAvg || 0),
};

export const sortSurveys = (surveys: readonly Survey[], sort: SurveySort) =>
  surveys.toSorted((a, b) => RANKS[sort](a) - RANKS[sort](b));
