import { AsyncLocalStorage } from 'node:async_hooks';

const asking = new AsyncLocalStorage<{ who: string; line: string; place: string }>();

/**
 * Does the work for somebody: whatever it has to wait for knows whose turn it is. Some share a line: whoever can be a
 * hundred people at once would have a hundred turns. Whoever has a hundred accounts is still at one place.
 */
export const askedBy = <T>(who: string, work: () => T, line = who, place = line): T =>
  asking.run({ who, line, place }, work);

/** Whom the work that is being done is for. */
export const asker = () => asking.getStore()?.who ?? '';

/** The line that they wait in, where many wait for the same. */
export const lineOfAsker = () => asking.getStore()?.line ?? '';

/** Where they are: places take turns, and at each of them its people. */
export const placeOfAsker = () => asking.getStore()?.place ?? '';
