/*
 * Joins a base address, a path and encoded parameters into one URL.
 */
import type { QueryParams } from './apiTypes';

const encode = (value: unknown) => encodeURIComponent(String(value));

/**
 * `{ tags: ['a', 'b'], page: null }` gives `tags[]=a&tags[]=b`. Null and undefined are dropped,
 * inside arrays too, and an empty array adds nothing.
 */
export function formatQueryString(params: QueryParams = {}) {
  return Object.entries(params)
    .flatMap(([name, value]) =>
      Array.isArray(value) ? value.map(one => [`${encode(name)}[]`, one]) : [[encode(name), value]],
    )
    .filter(([, value]) => value !== undefined && value !== null)
    .map(([name, value]) => `${name}=${encode(value)}`)
    .join('&');
}

/** `path` may begin with a slash and may already contain parameters. */
export function buildUrl(base: string, path: string, params?: QueryParams) {
  const address = `${base}/${path.replace(/^\/+/, '')}`;
  // Empty if no parameter has a value, and then no "?" is added.
  const query = formatQueryString(params);
  return query ? `${address}${address.includes('?') ? '&' : '?'}${query}` : address;
}
