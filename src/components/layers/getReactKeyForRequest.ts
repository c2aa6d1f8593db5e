const keys = new WeakMap<object, number>();
let count = 0;

/**
 * A component with this key is mounted again for a new request, so that timers and answers of the old one can't affect
 * it.
 */
export function getReactKeyForRequest(request: object) {
  const known = keys.get(request) ?? ++count;
  keys.set(request, known);
  return known;
}
