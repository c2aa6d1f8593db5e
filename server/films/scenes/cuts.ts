import { read } from '../../drawing/reading';
import { clausesIn } from '../clauses';
import { forms } from '../verbs';

/** What is seen in one place, and what in the next. */

const DOOR =
  /^(.{0,120}?\b(?:opens?|opening|unlocks?|enters?|pushes open|kicks open|walks? through|steps? through)\b[^,.;]{0,40}?\b(?:doors?|gates?|portal|hatch|curtains?)\b[^.;]{0,60}?)(?:,| and| then)+ (?:(?:he|she|it|they) )?(?:finds?|sees?|discovers?|looks? into|walks? into|steps? into|enters?|faces|reveals?|behind (?:it|them) (?:is|are|stands?|waits?)|there (?:is|are)) ((?:an?|the|his|her|two|three|some|many) .+)$/i;
const OUT =
  /^(.{0,80}?\b(?:out of|through|out|at|by|from) (?:the|an?|his|her) window\b[^,.;]{0,30}?)(?:,| and| then)+ (?:(?:he|she|it|they) )?(?:sees?|spots?|notices?|discovers?) ((?:an?|the|his|her|two|three|some|many) .+)$/i;
const CUT =
  /(?:^|[.;,] ?)(?:then )?(?:(?:we |the film |it )?cuts? to|then we see|next (?:shot|scene)|meanwhile)[:,]? /i;
const WHO =
  /^\W*((?:(?:an?|the|my|two|three|his|her) )?(?:[\p{L}-]+ ){0,3}?[\p{L}-]+?)(?= (?:(?:in|with|wearing) (?:an?|the|his|her)\b|\p{L}+s\b|\p{L}+ing\b))/iu;

/** The parts of a wish, each a text of its own; whoever is only "he" in a later one is named there. */
export function cutsOf(text: string, most: number): string[] {
  const [who = ''] = WHO.exec(text)?.slice(1) ?? [];
  const door = most > 1 ? DOOR.exec(text) : null;
  if (door) {
    const [, before = '', sight = ''] = door;
    const hasPlace = read(sight.split(/ with | where /)[0]!).place !== undefined;
    if (hasPlace) return [before, `${who} walks into ${sight}`];
    // Whoever opens the door of an office is in it by then.
    if (!read(before).place) return [before, `${who} looks at ${sight}`];
  }
  // What is seen out of a window is outside.
  const out = most > 1 ? OUT.exec(text) : null;
  if (out) return [out[1]!, read(out[2]!).place === undefined ? `${out[2]} in the street` : out[2]!];
  const parts = text
    .split(CUT)
    .flatMap((shot, i) => shot.split(/(?<=[.!?])\s+/).map((part, k) => ({ part: part.trim(), isCut: i > 0 && !k })))
    .filter(({ part }) => part);
  const joined: string[] = [];
  for (const { part, isCut } of parts) {
    const last = joined.at(-1);
    // The same place needs no other picture, unless it is asked for.
    const place = last === undefined ? undefined : read(part).place;
    // "A translator. She burns letters behind a farm": that is where she is.
    const isSame = last !== undefined && /^(?:he|she|it|they) /i.test(part) && !clausesIn(last, forms).length;
    const isElsewhere = !isSame && last !== undefined && place !== undefined && place !== read(last).place;
    if (last !== undefined && !isCut && isOnlyWhere(part)) {
      const where = part.replace(/[.!?]$/, '');
      joined.splice(-1, 1, `${/^(?:in|on|at|by) /i.test(where) ? where : `In a ${where}`}, ${last}`);
      continue;
    }
    if (last === undefined || ((isElsewhere || isCut) && joined.length < most))
      joined.push(last ? named(part, who) : part);
    else joined.splice(-1, 1, `${last.replace(/[.!?]$/, ',')} ${part}`);
  }
  return joined;
}

/** "Small kitchen, early morning.": said of all that was told before. */
const isOnlyWhere = (part: string) => {
  const { place, people, things } = read(part);
  return place !== undefined && !people.length && !things.length && part.length < 60 && !clausesIn(part, forms).length;
};

const named = (part: string, who: string) => (who ? part.replace(/^(?:he|she|it|they)\b/i, () => who) : part);
