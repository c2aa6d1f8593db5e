import { refineText, suggestReplies, writeTurn } from './help';
import { type RemoteSettings, remoteTeller } from './remote';
import { byFirstNames } from './renamed';
import { summarise } from './summary';
import { tellTale } from './tell';
import type { Teller } from './teller';

export type { RemoteSettings } from './remote';
export type { AssistAsk, SummaryAsk, Teller } from './teller';
export { type Kept, type StoryEvent, type Storyteller, type TellingOptions, type Turn, withEvent } from './turn';

/** The teller of this house: no model, no network. */
const houseTeller: Teller = {
  reply: tellTale,
  summarise: async (turn, ask) => ({ result: summarise(turn, ask) }),
  async suggest(turn) {
    const { turn: own, outside } = byFirstNames(turn);
    return { result: outside(suggestReplies(own)) };
  },
  assist: async (turn, { mode, text, instruction }) => ({
    result: mode === 'refine' ? refineText(text) : writeTurn(turn, text, instruction),
  }),
};

/** Who tells the stories of this server: the endpoint that was named, or its own teller. */
export const createTeller = (endpoint?: RemoteSettings, log?: (line: string) => void): Teller =>
  endpoint ? remoteTeller(endpoint, log) : houseTeller;
