import { badRequest } from './errors';

/** Deeper than any record of ours. What goes beyond could be read, but never be written down or sent again. */
const DEEPEST = 50;

/** Reads JSON that came from outside, or refuses the call. */
export function readJson(text: string): unknown {
  let value: unknown;
  try {
    value = JSON.parse(text);
  } catch {
    throw badRequest('The body is not JSON.');
  }
  if (isTooDeep(value)) throw badRequest('The body is nested too deeply.');
  return value;
}

/** Everybody waits while a body is read, and it may hold a million things: none of them is copied for this. */
const isTooDeep = (value: unknown, depth = 0): boolean =>
  depth > DEEPEST ||
  (typeof value === 'object' &&
    value !== null &&
    (Array.isArray(value) ? value : Object.values(value)).some(one => isTooDeep(one, depth + 1)));
