import { join } from 'node:path';
import { createWorkerPool } from '../../kit/workerPool';
import type { StorytellerJob, StorytellerJobResults } from './desk';
import { createRemoteStoryteller, type ModelEndpointSettings } from './remote';
import type { StorytellerService } from './storytellerService';
import { createReplyStreamer } from './streamReply';
import type { Turn } from './turn';

export type { ModelEndpointSettings } from './remote';
export type { StorySummaryRequest, StorytellerService } from './storytellerService';
export { applyReplyEvent, type ReplyEvent, type StoredStoryChanges, type Turn } from './turn';

/** Preparing a long story takes seconds the first time. */
const TIMEOUT_MS = 30_000;

const openDesk = () =>
  createWorkerPool<StorytellerJob>(join(__dirname, 'desk.ts'), {
    timeoutMs: TIMEOUT_MS,
  });

/** `import()` would need the file extension where the browser tests run the server. */
const loadDesk = () => require('./desk') as typeof import('./desk');

/** Writing assistance needs only the newest messages; copying a whole story to the worker is slow. */
const lately = (turn: Turn): Turn => ({ ...turn, messages: turn.messages.slice(-50) });

/** Without `desk`, the storyteller runs in this process instead of worker threads. */
function createBuiltInStoryteller(desk?: ReturnType<typeof openDesk>): StorytellerService {
  const ask = async <About extends StorytellerJob['about']>(question: Extract<StorytellerJob, { about: About }>) =>
    // The built-in storyteller is loaded only when it is needed, because it takes about a hundred megabytes of memory.
    desk
      ? desk.ask<StorytellerJobResults[About]>(question)
      : (loadDesk().make(question) as StorytellerJobResults[About]);
  return {
    reply: createReplyStreamer(turn => ask({ about: 'reply', turn })),
    summarise: async (turn, request) => ({ result: await ask({ about: 'summary', turn: lately(turn), request }) }),
    suggest: async turn => ({ result: await ask({ about: 'suggestions', turn: lately(turn) }) }),
    assist: async (turn, request) => ({ result: await ask({ about: 'words', turn: lately(turn), request }) }),
    wake: () => desk?.wake(1),
    close: desk?.close,
  };
}

interface Options {
  endpoint?: ModelEndpointSettings;
  log?: (line: string) => void;
  /** The server has a single user, so no worker threads are needed. */
  isAlone?: boolean;
}

export const createStoryteller = ({ endpoint, log, isAlone }: Options = {}): StorytellerService =>
  endpoint ? createRemoteStoryteller(endpoint, log) : createBuiltInStoryteller(isAlone ? undefined : openDesk());
