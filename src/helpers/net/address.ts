import type { Params } from './apiTypes';

const encode = (value: unknown) => encodeURIComponent(String(value));

/** The query text of parameters: absent values are left out, a list repeats its name as `tags[]`. */
export function queryText(params: Params = {}) {
  return Object.entries(params)
    .flatMap(([name, value]) =>
      Array.isArray(value) ? value.map(one => [`${encode(name)}[]`, one]) : [[encode(name), value]],
    )
    .filter(([, value]) => value !== undefined && value !== null)
    .map(([name, value]) => `${name}=${encode(value)}`)
    .join('&');
}

/** The full address of a path, which may begin with a slash and may carry its own query. */
export function addressOf(base: string, path: string, params?: Params) {
  const address = `${base}/${path.replace(/^\/+/, '')}`;
  const query = queryText(params);
  return query ? `${address}${address.includes('?') ? '&' : '?'}${query}` : address;
}
