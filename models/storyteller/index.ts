import { join } from 'node:path';
import { createWorkerPool } from '../../kit/workerPool';
import type { Answers, Question } from './desk';
import { type RemoteSettings, remoteTeller } from './remote';
import { tellBy } from './streamReply';
import type { Teller } from './teller';
import type { Turn } from './turn';

export type { RemoteSettings } from './remote';
export type { SummaryAsk, Teller } from './teller';
export { type Kept, type StoryEvent, type Turn, withEvent } from './turn';

/** A long story takes seconds to be read for the first time, and nobody waits longer for a reply. */
const TIMEOUT_MS = 30_000;

const openDesk = () =>
  createWorkerPool<Question>(join(__dirname, 'desk.ts'), {
    timeoutMs: TIMEOUT_MS,
  });

/** `import()` would need the file's ending where the browser tests run the server. */
const loadDesk = () => require('./desk') as typeof import('./desk');

/** As much of the story as whoever helps with words looks at. To hand over all of a long one takes a while. */
const lately = (turn: Turn): Turn => ({ ...turn, messages: turn.messages.slice(-50) });

/** The teller of this house: no model, no network. It thinks in threads of its own while others go on, or on the spot. */
function houseTeller(desk?: ReturnType<typeof openDesk>): Teller {
  const ask = async <About extends Question['about']>(question: Extract<Question, { about: About }>) =>
    // Its rules and texts weigh a hundred megabytes: this process loads them only where it has no thread for them.
    desk ? desk.ask<Answers[About]>(question) : (loadDesk().make(question) as Answers[About]);
  return {
    reply: tellBy(turn => ask({ about: 'reply', turn })),
    summarise: async (turn, wish) => ({ result: await ask({ about: 'summary', turn: lately(turn), wish }) }),
    suggest: async turn => ({ result: await ask({ about: 'suggestions', turn: lately(turn) }) }),
    assist: async (turn, wish) => ({ result: await ask({ about: 'words', turn: lately(turn), wish }) }),
    wake: () => desk?.wake(1),
    close: desk?.close,
  };
}

interface Options {
  endpoint?: RemoteSettings;
  log?: (line: string) => void;
  /** Nobody else waits for this server. */
  isAlone?: boolean;
}

/** Who tells the stories of this server: the endpoint that was named, or its own teller. */
export const createTeller = ({ endpoint, log, isAlone }: Options = {}): Teller =>
  endpoint ? remoteTeller(endpoint, log) : houseTeller(isAlone ? undefined : openDesk());
