import { runAsClient } from './requestContext';
import { yieldToOtherTasks } from './yieldToOtherTasks';

/** This work doesn't count towards a user's daily limits and may exceed the normal size of a record. */
export const runAsServer = <T>(work: () => T): T => runAsClient('', work);

export function runEachAsServer<T>(all: Iterable<T>, work: (one: T) => unknown) {
  for (const one of all) {
    try {
      runAsServer(() => work(one));
    } catch (error) {
      console.error('This could not be finished:', error);
    }
  }
}

export async function runEachWithPauses<T>(all: Iterable<T>, isOpen: () => boolean, work: (one: T) => unknown) {
  for (const one of all) {
    if (!isOpen()) return;
    runEachAsServer([one], work);
    await yieldToOtherTasks();
  }
}

export function runAfterPromise(wait: Promise<unknown>, work: () => unknown) {
  wait.then(() => runAsServer(work)).catch(error => console.error('This could not be done:', error));
}
