import { listed } from '../drawing/unknown';
import { type ApiError, cannotMake } from '../kit/errors';
import { isEnglishWord } from '../language/wordClasses';
import { alone, joined, type Part, partsOf } from './steps';
import { isEventful } from './trusted';

/** What nobody here can film: a deed in the words in which it was read, or somebody or something. */
export class Unfilmed extends Error {
  constructor(
    readonly what: string,
    readonly isDeed = false,
  ) {
    super(what);
  }
}

const wordsOf = (text: string) => new Set(text.toLowerCase().match(/\p{L}{2,}/gu) ?? []);

/** The part in which that was told. */
export function partWith(parts: readonly Part[], what: string) {
  const words = wordsOf(what);
  const shared = parts.map(({ told }) => [...wordsOf(told)].filter(word => words.has(word)).length);
  const most = Math.max(...shared);
  return most > 0 ? shared.lastIndexOf(most) : -1;
}

const PLACING =
  /^(?:in|on|at|inside|near|by|with|from|to|into|through|across|over|along|down|under|beside|behind|before|around|towards?)$/i;
/** A phrase is no longer than that. */
const PHRASE = 5;

/** Only where it is, or what is there besides, can't be shown: the wish without that phrase. */
function withoutPhrase(text: string, what: string) {
  const words = text.split(' ');
  const head = what.toLowerCase().split(' ').at(-1)!;
  const end = words.findIndex(word => word.toLowerCase().replace(/[^\p{L}\p{N}-]/gu, '') === head);
  const from = words.slice(0, Math.max(0, end)).findLastIndex(word => PLACING.test(word));
  const isOne = words.slice(from, end).every(word => !/[,.;:!?]$|^and$/.test(word));
  if (from < 2 || end - from > PHRASE || !isOne) return undefined;
  return alone([...words.slice(0, from), ...words.slice(end + 1)].join(' ').replace(HANGING, ''));
}

export const quoted = (words: readonly string[]) => listed(words.map(word => `“${word}”`));
/** So many films are thought of, at most, before somebody is told that there is none. */
const TRIES = 4;

/** Nothing ends like that. */
const HANGING =
  /(?: (?:next|close|trying|really|hard|not|very|so|all|is|are|was|want|wants|able|her|his|their|one|completely|heading|going|coming|looking|getting))+$/i;

/** "Drifts past a planet, dark except for one window": the same without its end, the longest first. */
function shortened(told: string): string[] {
  const words = told.split(' ');
  const isEnd = (i: number) => {
    const isBeforePlace =
      PLACING.test(words[i]!) || /^(?:and|while|for|except|after|before|without|as|just)$/i.test(words[i]!);
    return i > 2 && (isBeforePlace || /[,;]$/.test(words[i - 1]!));
  };
  return words
    .flatMap((_, i) => (isEnd(i) ? i : []))
    .reverse()
    .map(i => alone(alone(words.slice(0, i).join(' ')).replace(HANGING, '').replace(/[,;]$/, '')))
    .filter((one, i, all) => one !== told && / .* /.test(one) && all.indexOf(one) === i);
}

/** "He sits beside her, it is late and is": no offer begins or ends like that, and nobody is asked to film half a sentence. */
const CLUMSY =
  /^(?:he|she|it|they|one|there|his|her|its|their|and|behind|inside|outside|in front|then|is|are|him|them|the camera)\b|\b(?:and|is|are|the|an?|of|to|with|its)$|[^\p{L}\p{N}\s,.'’“”"!?:;()-]/iu;
const LONGEST = 110;
/** "A shelf of umbrellas. One opens": that one does is what is missing. */
const isIn = (told: string, what: string) => told.includes(`. ${what}`);
/** "…, heading" led to what was left out. */
const plainSentence = (offer: string) => offer.replace(/(?<=\p{L})(?:, \p{L}+ing)?[.!?,;]* *$/u, '');

/** Says what can't be filmed, and what can be that has the same idea; `judge` answers what a film would lack, or throws. */
export async function refusalOf(
  text: string,
  first: Unfilmed,
  judge: (wish: string) => Promise<readonly string[]>,
): Promise<ApiError> {
  const parts = partsOf(text);
  const at = partWith(parts, first.what);
  const lost = parts[at];
  const isNamed = !first.isDeed && !isEnglishWord(first.what.split(' ').at(-1)!.toLowerCase());
  const partly = (told: readonly string[]) => quoted(told.map(one => (one.length < LONGEST ? one : first.what)));
  const what = isNamed ? first.what : partly([!lost || isIn(lost.told, first.what) ? first.what : lost.told]);

  /** Nobody is offered what the wish was typed for without that. */
  const isFine = (offer: string) =>
    offer !== text &&
    offer.length < LONGEST &&
    offer.split(' ').length > 2 &&
    (!CLUMSY.test(offer) || text.startsWith(offer)) &&
    (isEventful(offer) || !isEventful(text));
  const plain = first.isDeed ? undefined : withoutPhrase(text, first.what);
  const begun = at > 0 ? joined(parts.slice(0, at)) : undefined;
  const offers = [plain, begun, ...(lost && at === 0 ? shortened(lost.told) : [])].filter(one => one !== undefined);
  for (const offer of offers.filter(isFine).slice(0, TRIES)) {
    const lacks = await judge(offer).catch((error: unknown) => {
      if (error instanceof Unfilmed) return undefined;
      throw error;
    });
    if (lacks?.length === 0) return refused(what, plainSentence(offer));
  }
  return refused(what);
}

export const refused = (what: string, offer?: string) =>
  cannotMake(
    offer
      ? `I can't film ${what} yet, but I can film “${offer}”.`
      : `I can't film ${what} yet. Tell me what else is to be seen there, and I will film that.`,
    offer,
  );
