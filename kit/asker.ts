import { AsyncLocalStorage } from 'node:async_hooks';
import type { ServerResponse } from 'node:http';

interface Asking {
  who: string;
  line: string;
  place: string;
  crowd: string;
  /** Of all who wait for what comes of it. */
  answers: Answer[];
}

type Answer = Pick<ServerResponse, 'destroyed' | 'writableFinished'>;

const asking = new AsyncLocalStorage<Asking>();

/**
 * Does the work for somebody: whatever it has to wait for knows whose turn it is. Some share a line: whoever can be a
 * hundred people at once would have a hundred turns. Whoever has a hundred accounts is still at one place. And whoever needs
 * no account can be at a hundred places: they are one crowd.
 */
export const askedBy = <T>(who: string, work: () => T, line = who, place = line, crowd = place, answer?: Answer): T =>
  asking.run({ who, line, place, crowd, answers: answer ? [answer] : [] }, work);

/** Whoever calls without an account, wherever they are. */
export const GUESTS = 'guests';

/** Whom the work that is being done is for. */
export const asker = () => asking.getStore()?.who ?? '';

/** The line that they wait in, where many wait for the same. */
export const lineOfAsker = () => asking.getStore()?.line ?? '';

/** Where they are. */
export const placeOfAsker = () => asking.getStore()?.place ?? '';

/** With whom they share a turn: crowds take turns, and in each of them its people. Mostly that is all of one place. */
export const crowdOfAsker = () => asking.getStore()?.crowd ?? '';

/**
 * Tells at any time whether all have hung up who waited for what is being done now. Whoever has been answered that it will be
 * there later has not.
 */
export function hangingUp(): () => boolean {
  const { answers = [] } = asking.getStore() ?? {};
  return () => answers.length > 0 && answers.every(({ destroyed, writableFinished }) => destroyed && !writableFinished);
}

/** What is done for whoever asks now is waited for by those, too, who call this function later. */
export function sharedWait() {
  const { answers = [] } = asking.getStore() ?? {};
  return () => void answers.push(...(asking.getStore()?.answers ?? []));
}

/** Does later what is still for whoever asks now. */
export function forAsker() {
  const now = asking.getStore();
  return <T>(work: () => T): T => (now ? asking.run(now, work) : work());
}
