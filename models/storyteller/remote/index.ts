import type { Log } from '../../remote/service';
import type { Teller } from '../teller';
import { createEndpoint, type RemoteSettings } from './endpoint';
import { remoteReply } from './reply';
import { assist, suggest, summarise, translate } from './writing';

export type { RemoteSettings } from './endpoint';

/** Creates a storyteller that uses the model of an endpoint for all texts. */
export function remoteTeller(settings: RemoteSettings, log: Log = console.error): Teller {
  const endpoint = createEndpoint(settings, log);
  return {
    reply: remoteReply(endpoint),
    summarise: (turn, ask) => summarise(endpoint, turn, ask),
    suggest: turn => suggest(endpoint, turn),
    assist: (turn, ask) => assist(endpoint, turn, ask),
    translate: (text, language) => translate(endpoint, text, language),
    model: endpoint,
  };
}
