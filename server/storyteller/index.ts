import { remoteStoryteller } from './remote';
import { tellTale } from './tell';
import type { Storyteller } from './turn';

export { summarise } from './summary';
export { type StoryEvent, type Storyteller, type TellingOptions, type Turn, withEvent } from './turn';

/** The storyteller of this server: its own, or the endpoint that the environment names. */
export function createStoryteller(env: NodeJS.ProcessEnv = process.env): Storyteller {
  const { STORYTELLER_URL: url, STORYTELLER_MODEL: model, STORYTELLER_KEY: key } = env;
  return url ? remoteStoryteller({ url, model, key }) : tellTale;
}
