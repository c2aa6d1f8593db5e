import { AFLOAT, groundIn, isWet, SEEN, STANDS, STIRS } from '../../takes/setpieces/lands/reading';
import type { Reader } from './reading';

/** Each of these has a picture of its own. */
const ELSEWHERE =
  /\b(?:northern lights?|aurora|tornado|volcano\w*|avalanche|tsunami|fireworks?|underwater|under water|window(?:sill)?s? with)\b/i;

/** "Fog rolls over a lake at dawn": nobody is there, and all of it is one picture. */
export const land: Reader = reading => {
  const { told, text, company } = reading;
  const ground = groundIn(text.toLowerCase());
  if (!ground || ELSEWHERE.test(text)) return undefined;
  const is = (words: RegExp, id: number) => {
    const { noun, name } = told.named[id]!;
    return words.test(noun.toLowerCase()) || words.test(name.toLowerCase());
  };
  const all = told.named.map(({ id }) => id);
  const isSeen = (id: number) => is(SEEN, id) || (is(STANDS, id) && (isWet(ground) || !is(AFLOAT, id)));
  if (!all.every(isSeen) || !reading.events.every(({ verb }) => STIRS.test(verb))) return undefined;
  return {
    pose: 'land',
    by: [],
    events: reading.events,
    shows: all,
    drawn: all.flatMap(id => company.members[id]?.ids ?? []),
  };
};
