const keys = new WeakMap<object, number>();
let count = 0;

/**
 * Tells one request in the store from the next. What is drawn for a request begins anew with it, and its timers end
 * with it: the dismissal of one question never takes away the question that replaced it.
 */
export function requestKey(request: object) {
  const known = keys.get(request) ?? ++count;
  keys.set(request, known);
  return known;
}
