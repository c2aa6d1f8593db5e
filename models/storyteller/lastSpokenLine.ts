import type { Character } from '@/types/character';
import { assignSpeakersToPassages, type PassagePart, splitReplyIntoPassages } from '../passages/moments';

/**
 * Number of passages at the end of a reply that are searched for the speaker. This is enough to find out who "she" is.
 */
const LAST_PASSAGES = 20;

export function findLastSpokenLine(
  cast: readonly Character[],
  text: string,
): (PassagePart & { speaker: Character }) | undefined {
  const passages = splitReplyIntoPassages(text.replace(/\n+/g, '\n\n')).slice(-LAST_PASSAGES);
  if (!passages.length) return undefined;
  return assignSpeakersToPassages(passages, cast).findLast(
    (passage): passage is PassagePart & { speaker: Character } =>
      passage.speaker !== undefined && cast.includes(passage.speaker) && Boolean(passage.speaker.media?.length),
  );
}
