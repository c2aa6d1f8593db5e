import { join } from 'node:path';
import { createStudio } from '../kit/thread';
import type { Answers, Question } from './desk';
import { type RemoteSettings, remoteTeller } from './remote';
import { tellBy } from './tell';
import type { Teller } from './teller';

export type { RemoteSettings } from './remote';
export type { AssistAsk, SummaryAsk, Teller } from './teller';
export { type Kept, type StoryEvent, type Storyteller, type TellingOptions, type Turn, withEvent } from './turn';

/** A long story takes seconds to be read for the first time, and nobody waits longer for a reply. */
const PATIENCE_MS = 30_000;

/** The teller of this house: no model, no network. It thinks in threads of its own, while others go on. */
function houseTeller(): Teller {
  const desk = createStudio<Question>(join(__dirname, 'desk.ts'), { threads: 2, patience: PATIENCE_MS });
  const ask = <About extends Question['about']>(question: Extract<Question, { about: About }>) =>
    desk.ask<Answers[About]>(question);
  return {
    reply: tellBy(turn => ask({ about: 'reply', turn })),
    summarise: async (turn, wish) => ({ result: await ask({ about: 'summary', turn, wish }) }),
    suggest: async turn => ({ result: await ask({ about: 'suggestions', turn }) }),
    assist: async (turn, wish) => ({ result: await ask({ about: 'words', turn, wish }) }),
    wake: desk.wake,
    close: desk.close,
  };
}

/** Who tells the stories of this server: the endpoint that was named, or its own teller. */
export const createTeller = (endpoint?: RemoteSettings, log?: (line: string) => void): Teller =>
  endpoint ? remoteTeller(endpoint, log) : houseTeller();
