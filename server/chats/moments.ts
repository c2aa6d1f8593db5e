import type { Character } from '@/types/character';
import type { MediaEntry } from '@/types/media';
import type { MessageChoice } from '@/types/message';
import { badRequest } from '../kit/errors';
import type { Branch } from './records';

/** One passage of a reply as it could be staged: who speaks, and where. */
export interface Moment {
  text: string;
  speaker?: Character;
  background?: MediaEntry;
  figure?: MediaEntry;
}

const isShown = ({ url, hidden, type }: MediaEntry) => Boolean(url) && !hidden && type !== 'video';

/** Who of the cast says something in a passage. */
export const speakerIn = (text: string, cast: readonly Character[] = []) =>
  /[“"„«「]/.test(text) ? cast.find(({ name }) => name && text.includes(name.split(' ')[0]!)) : undefined;

/** Cuts a reply into passages and finds a place and a face for each among the story's own pictures. */
export function momentsOf({ play }: Branch, { content = '', mediaSnapshots = [] }: MessageChoice): Moment[] {
  const { media = [], characterSnapshots = [] } = play.storylineSnapshot ?? {};
  const places = media.filter(entry => entry.compositionType === 'background' && isShown(entry));
  const told = mediaSnapshots.findLast(({ compositionType }) => compositionType === 'background');
  const start = Math.max(
    0,
    places.findIndex(({ url }) => url === told?.url),
  );
  const passages = content
    .split(/\n{2,}/)
    .map(passage => passage.trim())
    .filter(passage => /\p{L}/u.test(passage) && !/^\d+\. /.test(passage));
  if (!passages.length) throw badRequest('There is nothing to show in this reply.');
  return passages.map((text, i) => {
    const speaker = speakerIn(text, characterSnapshots);
    return {
      text,
      speaker,
      background: places[(start + Math.floor(i / 4)) % places.length],
      figure: speaker?.media?.find(entry => entry.compositionType === 'foreground' && isShown(entry)),
    };
  });
}
