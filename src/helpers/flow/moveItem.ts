/**
 * Removes first, then inserts, so `to` counts in the shortened list: moving 0 to 2 turns abc into
 * bca.
 */
export function moveItem<Item>(list: readonly Item[], from: number, to: number): Item[] {
  const next = [...list];
  next.splice(to, 0, ...next.splice(from, 1));
  return next;
}
