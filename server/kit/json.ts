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
  let level = [value];
  for (let depth = 0; level.length; depth++) {
    if (depth > DEEPEST) throw badRequest('The body is nested too deeply.');
    level = level.flatMap(one => (typeof one === 'object' && one !== null ? Object.values(one) : []));
  }
  return value;
}
