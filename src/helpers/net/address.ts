import type { Params } from './apiTypes';

const encode = (value: unknown) => encodeURIComponent(String(value));

/** The query text of parameters: absent values are left out, a list repeats its key. */
export function queryText(params: Params = {}) {
  return Object.entries(params)
    .flatMap(([key, value]) => (Array.isArray(value) ? value : [value]).map(one => [key, one] as const))
    .filter(([, value]) => value !== undefined && value !== null)
    .map(([key, value]) => `${encode(key)}=${encode(value)}`)
    .join('&');
}

/** The full address of a path, which may begin with a slash and may carry its own query. */
export function addressOf(base: string, path: string, params?: Params) {
  const address = `${base}/${path.replace(/^\/+/, '')}`;
  const query = queryText(params);
  return query ? `${address}${address.includes('?') ? '&' : '?'}${query}` : address;
}
