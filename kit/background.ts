import { runAs } from './requestContext';
import { yieldToOthers } from './yieldToOthers';

/**
 * What the server does by itself, after a while or for what it finds at its start. What it has to note then counts for
 * nobody's day, and a record that is full takes it all the same.
 */
export const runAsServer = <T>(work: () => T): T => runAs('', work);

/** The same to each of many: what fails for one keeps none of the others. */
export function runEachAsServer<T>(all: Iterable<T>, work: (one: T) => unknown) {
  for (const one of all) {
    try {
      runAsServer(() => work(one));
    } catch (error) {
      console.error('This could not be finished:', error);
    }
  }
}

/** The same where they may be many: after each, others have their turn. */
export async function runEachInSteps<T>(all: Iterable<T>, isOpen: () => boolean, work: (one: T) => unknown) {
  for (const one of all) {
    if (!isOpen()) return;
    runEachAsServer([one], work);
    await yieldToOthers();
  }
}

/** Does it after the wait. Nobody waits for it, so nobody else would hear of a failure. */
export function runAfter(wait: Promise<unknown>, work: () => unknown) {
  wait.then(() => runAsServer(work)).catch(error => console.error('This could not be done:', error));
}
