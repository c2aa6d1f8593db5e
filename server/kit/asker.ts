import { AsyncLocalStorage } from 'node:async_hooks';

const asking = new AsyncLocalStorage<{ who: string; line: string }>();

/**
 * Does the work for somebody: whatever it has to wait for knows whose turn it is. Some share a line: whoever can be a
 * hundred people at once would have a hundred turns.
 */
export const askedBy = <T>(who: string, work: () => T, line = who): T => asking.run({ who, line }, work);

/** Whom the work that is being done is for. */
export const asker = () => asking.getStore()?.who ?? '';

/** The line that they wait in, where many wait for the same. */
export const lineOfAsker = () => asking.getStore()?.line ?? '';
