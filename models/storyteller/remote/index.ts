import type { LogLine } from '../../remote/service';
import type { StorytellerService } from '../storytellerService';
import { createEndpoint, type RemoteSettings } from './endpoint';
import { createRemoteReplyWriter } from './reply';
import { assistWritingWithModel, suggestRepliesWithModel, summariseWithModel, translate } from './writing';

export type { RemoteSettings } from './endpoint';

/** Creates a storyteller that uses the model of an endpoint for all texts. */
export function createRemoteStoryteller(settings: RemoteSettings, log: LogLine = console.error): StorytellerService {
  const endpoint = createEndpoint(settings, log);
  return {
    reply: createRemoteReplyWriter(endpoint),
    summarise: (turn, ask) => summariseWithModel(endpoint, turn, ask),
    suggest: turn => suggestRepliesWithModel(endpoint, turn),
    assist: (turn, ask) => assistWritingWithModel(endpoint, turn, ask),
    translate: (text, language) => translate(endpoint, text, language),
    model: endpoint,
  };
}
