import { read } from '../../drawing/reading';
import { joined, type Part, partsOf } from '../steps';
import { isInRoom, isWalled } from './grounds';
import { scriptOf } from './reading';
import type { Role, Script } from './script';

/** What goes on in another place, or years later, is another picture: nobody rides to a beach in a living room. */

const MOST_STEPS = 5;
const TRAVEL =
  /^(.{0,120}?\b(?:rid|driv|run|walk|travel|fl|sail|go|cycl|hik|hurr|rush|rac|swim)(?:e?s|ies|ing)?) to ((?:the|an?|his|her|their) [\w '-]{2,30})$/i;
const DREAM =
  /^(.{0,60}?) (?:dream|daydream|imagin|remember)(?:e?s|ing)?(?: (?:of|about|that|how))? (?:being |that )?(.{3,120})$/i;
const SOMEBODY = /^(?:an?|the|my|his|her) (?:[\w-]{2,14} )?[\w-]{2,14}(?= [\w-]{2,14}s\b)/i;
/** "Runs home and hugs his grandma" */
const HOMEWARD =
  /^(.{0,60}?\b(?:run|walk|rid|driv|hurr|rush|rac)(?:e?s|ies|ing|ning)?) (?:back )?home\b([^,.]{0,60})$/i;
/** They are somewhere else by that. */
const MOVING = /^(?:go|leave|exit|arrive|approach|chase|climb|throw|dive|enter|soar|land|hop)$/;
const FAR_OFF = /^(?:space|moonscape|mars|underwater)$/;
/** By then time has passed. */
const GROWING = /^(?:grow|become)$/;

/** What "it" is by then: the bottle, and no longer the letter in it; the tree, and no longer the seed. */
function thingOf({ beats, roles }: Script) {
  const last = beats.findLast(({ deed, what, to }) => what !== undefined || to?.length || GROWING.test(deed));
  const id = /^(?:place|become)$/.test(last?.deed ?? '') ? last!.to?.[0] : (last?.what ?? last?.to?.[0] ?? last?.by[0]);
  const role = roles[id ?? -1];
  return role?.name === 'sprout' ? 'a tree' : role?.told;
}

const withThing = (text: string, first: Script) => {
  const thing = thingOf(first);
  return thing ? text.replace(/\bit\b/i, () => thing) : text;
};

const insideOf = ({ noun }: Role) => (/^(?:house|cottage|cabin|hut|home|farmhouse)$/.test(noun) ? 'livingroom' : noun);

/** Whether what comes next is seen elsewhere: then both texts. */
function partedAt(parts: readonly Part[], i: number, seed: number): [string, string] | undefined {
  const { isSame, isMeanwhile, told } = parts[i]!;
  // "Laughing and running through a garden": they do both there.
  const areBoth = isSame && /^\p{L}+ing\b/iu.test(told) && /\b\p{L}+ing$/iu.test(parts[i - 1]!.told);
  if (isMeanwhile || areBoth) return undefined;
  const [before, next] = [joined(parts.slice(0, i)), joined(parts.slice(i))];
  const [, way, there] = (i > 1 && isSame && TRAVEL.exec(before)) || [];
  if (way && read(there!).place) return [`${way} away`, `${next} ${isInRoom(there!) ? 'in' : 'at'} ${there}`];
  const [, homeward, through] = (i === 1 && isSame && HOMEWARD.exec(before)) || [];
  if (homeward) return [`${homeward}${through || ' away'}`, `${next} in a livingroom`];
  const first = scriptOf(before, seed);
  const after = withThing(next, first);
  const last = first.beats.at(-1);
  if (!isSame) {
    const isSeated =
      GROWING.test(last?.deed ?? '') && /\b(?:sit|li|sleep|rest|stand|play|read)(?:e?s|ing)\b/.test(after);
    return isSeated ? [before, after] : undefined;
  }
  const building = last?.deed === 'enter' && !isWalled(first.setting) ? first.roles[last.to?.[0] ?? -1] : undefined;
  if (building) return [before, `${after} in a ${insideOf(building)}`];
  const second = scriptOf(after, seed);
  const [begun] = second.beats;
  if (!begun || !MOVING.test(begun.deed)) return undefined;
  // Whoever comes out of a house was in it.
  const house = begun.deed === 'exit' && !first.lands.length && second.roles[begun.to?.[0] ?? -1];
  if (house) return [`${before} in a ${insideOf(house)}`, after];
  const isFar = ({ setting }: Script) => FAR_OFF.test(read(setting).place ?? '');
  const isElsewhere = isWalled(first.setting) !== isWalled(second.setting) || isFar(first) !== isFar(second);
  return isElsewhere && second.lands.length ? [before, after] : undefined;
}

const TIED = /\b(?:him|them|it|each other|one another|the other|at (?:him|her|them|it))\b/i;
const [FEWEST_SIGHTS, MOST_SIGHTS] = [3, 4];

/** "An army marches, a dragon roars, the hero raises his sword": nobody of them has to do with the others. */
function sightsIn(parts: readonly Part[]): string[] | undefined {
  if (parts.length < FEWEST_SIGHTS || parts.length > MOST_SIGHTS) return undefined;
  const nouns = parts.map(({ told }) => new Set(told.toLowerCase().match(/\p{L}{4,}/gu)));
  const isApart = parts.every(
    ({ told, isSame, isMeanwhile }, i) =>
      (!i || (!isSame && !isMeanwhile)) &&
      /^(?:an?|the|two|three|some) /i.test(told) &&
      !TIED.test(told) &&
      !nouns.some((others, at) => at !== i && [...nouns[i]!].some(word => others.has(word))),
  );
  return isApart ? parts.map(({ told }) => told) : undefined;
}

/** The same wish as it is seen in one place, and then in the next. */
export function partedByPlace(text: string, seed: number): string[] {
  const parts = partsOf(text);
  if (parts.length > MOST_STEPS) return [text];
  const sights = sightsIn(parts);
  if (sights) return sights;
  const asleep = parts.findIndex(({ whole }) => DREAM.test(` ${whole}`));
  const [, named = '', dream] = DREAM.exec(` ${parts[asleep]?.whole ?? ''}`) ?? [];
  const dreamer = named.trim() || (SOMEBODY.exec(parts[0]?.told ?? '')?.[0] ?? '');
  // Whoever remembers something was young then.
  const isPast = asleep > 0 && /\bremember/.test(parts[asleep]!.whole);
  const who = isPast ? dreamer.replace(/\ban? (?:very )?old\b/i, 'a young') : dreamer;
  if (dream)
    return [
      asleep ? joined(parts.slice(0, asleep)) : `${who} sleeps`,
      joined([
        { ...parts[asleep]!, whole: /^(?:an?|the) /i.test(dream) ? `${who} in ${dream}` : `${who} ${dream}` },
        ...parts.slice(asleep + 1),
      ]),
    ];
  for (let i = parts.length - 1; i > 0; i--) {
    const found = partedAt(parts, i, seed);
    if (found) return found;
  }
  return [text];
}
