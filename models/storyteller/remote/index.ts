/*
 * Assembles a StorytellerService from functions that all share one endpoint client, so the
 * settings, the log and whatever the client keeps between requests apply to replies, summaries,
 * suggestions, writing help and translations alike.
 */
import type { LogLineWriter } from '../../remote/service';
import type { StorytellerService } from '../storytellerService';
import { createModelEndpointClient, type ModelEndpointSettings } from './endpoint';
import { createRemoteReplyWriter } from './reply';
import { assistWritingWithModel, suggestPlayerMessagesWithModel, summariseWithModel, translate } from './writing';

export type { ModelEndpointSettings } from './endpoint';

export function createRemoteStoryteller(
  settings: ModelEndpointSettings,
  log: LogLineWriter = console.error,
): StorytellerService {
  // Created once per storyteller, because a second client would not know which parameters the
  // endpoint has already refused.
  const endpoint = createModelEndpointClient(settings, log);
  return {
    reply: createRemoteReplyWriter(endpoint),
    summarise: (turn, ask) => summariseWithModel(endpoint, turn, ask),
    suggest: turn => suggestPlayerMessagesWithModel(endpoint, turn),
    assist: (turn, ask) => assistWritingWithModel(endpoint, turn, ask),
    translate: (text, language) => translate(endpoint, text, language),
    model: endpoint,
  };
}
