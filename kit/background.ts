import { runAsClient } from './requestContext';
import { yieldToOthers } from './yieldToOthers';

/**
 * Runs work that no user has called for, such as timers and startup tasks. It doesn't count towards a user's daily
 * limits and may exceed the normal size of a record.
 */
export const runAsServer = <T>(work: () => T): T => runAsClient('', work);

/** Runs the work for each item; an error in one item doesn't stop the others. */
export function runEachAsServer<T>(all: Iterable<T>, work: (one: T) => unknown) {
  for (const one of all) {
    try {
      runAsServer(() => work(one));
    } catch (error) {
      console.error('This could not be finished:', error);
    }
  }
}

/** Like `runEachAsServer`, but lets other work run after each item. */
export async function runEachInSteps<T>(all: Iterable<T>, isOpen: () => boolean, work: (one: T) => unknown) {
  for (const one of all) {
    if (!isOpen()) return;
    runEachAsServer([one], work);
    await yieldToOthers();
  }
}

/** Runs the work after the promise has resolved, and logs errors because no caller can catch them. */
export function runAfterPromise(wait: Promise<unknown>, work: () => unknown) {
  wait.then(() => runAsServer(work)).catch(error => console.error('This could not be done:', error));
}
