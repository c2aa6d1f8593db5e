/*
 * Translates between the labels of the search options and the values the backend and the URL
 * parameters use; unknown parameters fall back to a default label.
 */
import { CONTENT_FROM_MAP, SORT_BY_MAP } from '@/constants/search';

/**
 * Searches the map backwards, by value; if two labels share a value, the first one wins.
 */
const labelOf = (map: Readonly<Record<string, string | undefined>>, value: string | null | undefined) =>
  value ? Object.keys(map).find(label => map[label] === value) : undefined;

export const mapSortByToBackend = (label: string) => SORT_BY_MAP[label];
export const mapContentFromToBackend = (label: string) => CONTENT_FROM_MAP[label];
/**
 * Any label other than 'Ascending' sorts descending.
 */
export const getSortOrder = (label: string) => (label === 'Ascending' ? 'asc' : 'desc');

export const findSortOptionFromParam = (value: string | null | undefined) => labelOf(SORT_BY_MAP, value) ?? 'Relevance';
export const findContentFromOptionFromParam = (value: string | null | undefined) =>
  labelOf(CONTENT_FROM_MAP, value) ?? 'All Time';
