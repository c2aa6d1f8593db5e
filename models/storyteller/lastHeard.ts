import type { Character } from '@/types/character';
import { type Moment, passagesIn, readPassages } from '../passages/moments';

/** Enough to know who "she" is at the end of a reply, however long it is. */
const LAST_PASSAGES = 20;

/** The last that somebody of the cast says in a reply, in the words that tell how they say it. */
export function lastHeard(cast: readonly Character[], text: string): (Moment & { speaker: Character }) | undefined {
  const passages = passagesIn(text.replace(/\n+/g, '\n\n')).slice(-LAST_PASSAGES);
  if (!passages.length) return undefined;
  return readPassages(passages, cast).findLast(
    (moment): moment is Moment & { speaker: Character } =>
      moment.speaker !== undefined && cast.includes(moment.speaker) && Boolean(moment.speaker.media?.length),
  );
}
