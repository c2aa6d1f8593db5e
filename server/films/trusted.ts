import { drawnAs } from '../drawing/reading';
import { places } from '../drawing/words';
import { kindsOf } from '../language/ancestry';
import { basesOf } from '../language/wordClasses';
import { type Word, wordsOf } from '../language/wordsOf';
import { set } from './clauses';
import { isCreature, NATURE } from './doers';
import { isSeen } from './scenes/heart';
import type { Deed, Script } from './scenes/script';

/**
 * What the stage is trusted with: one or two plain deeds of somebody who is named, where all that is named stands there. However much
 * more of a wish could be read, a film without its event is worse than none: whatever is found here is refused.
 */

const DEEDS = set(`
  walk run jog stroll wander sprint dash trot hurry rush jump leap hop fly soar swim ride drive sail row climb chase follow pursue race gallop arrive
  smile grin laugh giggle cry weep sob wave sleep nap snooze doze sit sing dance hug embrace cuddle kiss kneel bow read eat drink feed water give hand throw toss
  fight duel land explode cook open appear grow cast
`);
/** Nobody sees whether these are done, or they are all that somebody is doing anyway. */
const AT_REST = set(`
  be have stand wait look watch see stare gaze hold wear go come feel seem rain snow shine blow drift glow flicker
  sway rise set smoke steam film show repeat loop say speak talk whisper shout
`);
/** Of more that happens one after the other, the last is seen too shortly, or done by the wrong one. */
const MOST = 2;

/** Where a deed was understood as one of these, it was mostly another. */
const GUESSED = new Set<Deed>(['work', 'crash', 'vanish', 'become', 'wield', 'pour', 'tip', 'stay', 'pose']);

/** Said of a film, of a place or of how somebody is, and nothing to be looked for there. */
const SAID = set(`
  round end loop cover window roof chimney   front behind pair couple side way middle centre center end time moment bit lot kind speed motion style anime colour color camera film
  day night morning evening afternoon noon midnight dawn dusk sunset sunrise summer winter autumn spring weather air light sky ground
  hair eye face hand arm head foot leg shoulder back smile breath wind rain snow fog mist storm
  red blue green yellow orange white black grey gray brown pink purple golden silver
`);

/** "And then there's four", "now nobody is there": that is what the film is about. */
const CHANGED =
  /\b(?:then|now|suddenly|next|afterwards|again|when)\b[^.;!?]{0,40}\b(?:there(?:['’]?s| is| are)|nobody|no one|only one|one more|another one|(?:is|are) (?:gone|back))\b[^.;!?]{0,60}/i;
const COUNTED =
  /(?<=\p{L}{2} )\bthere(?:['’]?s| is| are) (?:now |only |suddenly )?(?:two|three|four|five|six|seven|\d|another|one more)\b[^.,;!?]{0,40}/iu;
/** Somebody as large as that needs another picture than whoever stands in a meadow. */
const SIZED =
  /\b(?:giant|huge|enormous|gigantic|massive|colossal|tiny|miniature)(?: [\p{L}-]{2,14}){0,2} (?:robots?|machines?|m[ae]n|wom[ae]n|girls?|boys?|cats?|dogs?|monsters?|creatures?|insects?|spiders?|goose|geese|bears?|golems?|demons?|houses?)\b/iu;
const BY_ITSELF =
  /\b(?:by (?:itself|themselves)|on (?:its|their) own|one (?:by|after) (?:one|another|the other)|each time|from one .{2,30} to (?:the next|another))\b/i;

const isEvent = (word: string) => kindsOf(word).some(kind => /^(?:event|act|human action)$/.test(kind));
/** "Very calm", "full of hope" */
const isFelt = ({ word }: Word) => !isSeen(word) && !isEvent(word);
const isOf = (word: string, known: ReadonlySet<string>) => basesOf(word).some(([base]) => known.has(base));

const MARKS = ['. ', ', ', '; ', '! ', '? ', ': ', ' and ', ' then ', ' but ', ' while '];
/** As far as it was told in one breath. */
function around(text: string, { from, to }: Pick<Word, 'from' | 'to'>) {
  const before = text.slice(0, from);
  const start = Math.max(
    0,
    ...MARKS.map(mark => before.lastIndexOf(mark) + mark.length).filter((at, i) => at >= MARKS[i]!.length),
  );
  const end = text.slice(to).search(/[,.;:!?]| (?:and|then|but|while) /);
  return text.slice(start, end < 0 ? text.length : to + end).trim();
}

/** "Something sad": nobody knows what they would get. */
const VAGUE = /^\W*(?:something|anything)\b[^,.;]{0,60}/i;
/** What is filmed as a picture is a place to look at, and whatever is built there. */
const isLand = ({ word }: Word) =>
  isOf(word, SAID) ||
  isOf(word, AT_REST) ||
  basesOf(word).some(([base]) => {
    const drawn = drawnAs(base);
    return places.has(base) || NATURE.test(base) || (drawn !== undefined && !isCreature(drawn));
  });

const WATER = /\b(?:on|in|into|under|over) the (?:water|sea|ocean|lake|river|waves)\b/i;
const WET = /\b(?:water|sea|ocean|lake|river|harbour|beach|underwater|waves)\b/;
/** "With a spoon", "beside a vase": that is told below the film. */
const isBeside = (words: readonly Word[], at: number) =>
  words.slice(Math.max(0, at - 3), at).some(({ word }) => /^(?:with|beside|near|wearing)$/.test(word));

/** All that stands there, by its words. */
const standingIn = (scripts: readonly Script[]) =>
  new Set(
    scripts
      .flatMap(({ setting, lands, roles }) => [
        setting,
        ...lands,
        ...roles.flatMap(({ told, noun, name }) => [told, noun, name]),
      ])
      .join(' ')
      .toLowerCase()
      .split(/[^\p{L}-]+/u)
      .flatMap(word => [word, ...basesOf(word).map(([base]) => base)]),
  );

/** Whether anything happens there besides the weather. */
export const isEventful = (told: string) =>
  CHANGED.test(told) ||
  BY_ITSELF.test(told) ||
  wordsOf(told).some(({ is, word }) => is === 'verb' && !isOf(word, AT_REST));

/** What falls there by nature is no event. */
const FALLING =
  /\b(rain|snow|snowflakes|leaves|petals|blossoms|stars?|night|light|shadows?) (?:(?:is|are) )?(?:slowly |softly |gently )?fall(?:s|ing)?\b/gi;

const isDone = ({ is, word }: Word) => !isOf(word, AT_REST) && (is === 'verb' || (is === 'noun' && isOf(word, DEEDS)));

/** The first deed that isn't one of those above, or is one too many. */
function strangeIn(text: string) {
  const plain = text.replace(FALLING, '$1');
  const done = wordsOf(plain).filter(isDone);
  const strange = done.find(({ word }) => !isOf(word, DEEDS)) ?? done[MOST];
  return strange && around(plain, strange);
}

/** What is filmed as a picture has no event: nothing is done there, and nobody is asked for. */
function unseenIn(told: string, read: string) {
  const [vague] = VAGUE.exec(told) ?? [];
  const words = wordsOf(read.replace(FALLING, '$1'));
  const other = words.find(
    (one, i) => isDone(one) || (one.is === 'noun' && words[i + 1]?.is !== 'noun' && !isLand(one) && !isFelt(one)),
  );
  return vague ?? (other && around(read, other));
}

function missingIn(read: string, scripts: readonly Script[]) {
  const words = wordsOf(read);
  const there = standingIn(scripts);
  const asides = new Set(scripts.flatMap(script => script.asides).flatMap(aside => aside.toLowerCase().split(' ')));
  const isThere = ({ word }: Word) => isOf(word, there) && !isEvent(word);
  const missing = words.find(
    (one, i) =>
      one.is === 'noun' &&
      !isDone(one) &&
      !isFelt(one) &&
      !isOf(one.word, SAID) &&
      !isOf(one.word, AT_REST) &&
      !isThere(one) &&
      !(asides.has(one.word) && isBeside(words, i)),
  );
  return missing && around(read, missing);
}

/** So many different things find their place there. */
const KINDS = 3;

/** What a wish tells of which nothing would be found in its film: `told` as it was typed, `read` in the words of the stage. */
export function untrustedIn(told: string, read: string, scripts?: readonly Script[]): string | undefined {
  const [changed] = CHANGED.exec(told) ?? COUNTED.exec(told) ?? SIZED.exec(told) ?? [];
  if (changed) return changed;
  const byItself = BY_ITSELF.exec(told);
  if (byItself) return around(told, { from: byItself.index, to: byItself.index + byItself[0].length });
  const strange = strangeIn(told) ?? strangeIn(read);
  if (strange) return strange;
  if (!scripts) return unseenIn(told, read);
  const guessed = scripts
    .flatMap(({ beats }) => beats)
    .find(({ deed, told: what = '' }) => GUESSED.has(deed) && !wordsOf(what).some(({ word }) => isOf(word, DEEDS)));
  if (guessed?.told) return guessed.told;
  const missing = missingIn(read, scripts);
  if (missing) return missing;
  // "Fight on the water": not on the grass before a temple.
  const [wet] = WATER.exec(read) ?? [];
  if (wet && scripts.every(({ ground, setting }) => ground === 'flat' && !WET.test(setting))) return wet;
  const seen = scripts.flatMap(({ roles }) => roles.filter(role => !role.isHidden && !role.isScenery && !role.isTool));
  // What is told of two places is two films.
  return scripts.length > 1 || new Set(seen.map(({ name, noun }) => name + noun)).size > KINDS ? told : undefined;
}
