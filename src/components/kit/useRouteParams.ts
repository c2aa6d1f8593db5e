/*
 * Reads the parameters of the current route and brings them into a predictable form before a
 * screen uses them. The hook only adds memoization to normalizeRouteParams, which does the work
 * and can be called without React.
 */
import { useLocalSearchParams } from 'expo-router';
import { useMemo } from 'react';
import {
  EXPLORE_CHARACTER_SORT_BY_OPTIONS,
  EXPLORE_CONTENT_FROM_OPTIONS,
  EXPLORE_SORT_BY_OPTIONS,
  STORYLINE_CATEGORIES,
} from '@/constants/explore';
import { COMPOSITION_TYPES } from '@/constants/media';
import { table } from '@/constants/table';

type RouteParams = Record<string, string | string[] | undefined>;

/**
 * These keep every value when they are repeated, so their readers can receive an array.
 */
const LISTS = ['tags', '_characterIds', 'characterNames', 'slug'];
const YES_OR_NO = ['true', 'false', '1', '0'];
/**
 * Only names listed here are checked. The values of sortType are those of both sort lists
 * together, so a screen may receive one that belongs to the other list.
 */
const CHOICES: Record<string, readonly string[]> = table({
  ...Object.fromEntries(
    ['featured', 'nsfw', 'visualNovelReady', 'dmReady', 'dmV2', 'excludeDemonetized'].map(name => [name, YES_OR_NO]),
  ),
  sortType: [...EXPLORE_SORT_BY_OPTIONS, ...EXPLORE_CHARACTER_SORT_BY_OPTIONS],
  sortOrder: ['asc', 'desc'],
  period: EXPLORE_CONTENT_FROM_OPTIONS,
  category: STORYLINE_CATEGORIES,
  compositionType: [...COMPOSITION_TYPES, 'appearance'],
});

/** If a parameter occurs several times, the last value is used, except for lists; unknown options are removed. */
export function useRouteParams<Params extends object = RouteParams>(): Params {
  const params = useLocalSearchParams();
  return useMemo(() => normalizeRouteParams(params) as Params, [params]);
}

export const normalizeRouteParams = (params: RouteParams): RouteParams =>
  Object.fromEntries(
    Object.entries(params).flatMap(([name, said]) => {
      // For example, period=week and period=today arrive as an array and become "today", while
      // tags stays an array.
      const value = Array.isArray(said) && !LISTS.includes(name) ? said.at(-1) : said;
      // Undefined and empty values skip the check and are kept.
      const isUnknown = value && CHOICES[name] && !CHOICES[name].includes(String(value));
      // flatMap removes one level of arrays, so an empty array drops the parameter and the doubled
      // brackets keep the pair whole.
      return isUnknown ? [] : [[name, value]];
    }),
  );
