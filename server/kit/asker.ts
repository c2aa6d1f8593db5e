import { AsyncLocalStorage } from 'node:async_hooks';

const asking = new AsyncLocalStorage<string>();

/** Does the work for somebody: whatever it has to wait for knows whose turn it is. */
export const askedBy = <T>(who: string, work: () => T): T => asking.run(who, work);

/** Whom the work that is being done is for. */
export const asker = () => asking.getStore() ?? '';
