import { listed } from '../drawing/unknown';
import { ApiError } from '../kit/errors';
import { alone, joined, type Part, partsOf } from './steps';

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
function partWith(parts: readonly Part[], what: string) {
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
  return alone([...words.slice(0, from), ...words.slice(end + 1)].join(' '));
}

const quoted = (words: readonly string[]) => listed(words.map(word => `“${word}”`));
const TRIES = 4;

/**
 * Says what can't be filmed, and what can be once that is left out; `judge` answers what such a film would lack, or
 * throws what it can't show.
 */
export async function refusalOf(
  text: string,
  first: Unfilmed,
  judge: (wish: string) => Promise<readonly string[]>,
): Promise<ApiError> {
  const plain = first.isDeed ? undefined : withoutPhrase(text, first.what);
  const lacking = plain && (await judge(plain).catch(() => undefined));
  if (lacking) return refused(`${listed([first.what, ...lacking])} yet, but I can film “${plain}”.`);
  const parts = partsOf(text);
  const lost: string[] = [];
  let unfilmed = first;
  for (let i = 0; i < TRIES && parts.length > 1; i++) {
    const at = partWith(parts, unfilmed.what);
    if (at < 0) break;
    lost.push(parts[at]!.told);
    parts.splice(at, 1);
    const rest = joined(parts);
    try {
      const lacks = await judge(rest);
      return refused(`${listed([quoted(lost), ...lacks])} yet, but I can film “${rest}”.`);
    } catch (error) {
      if (!(error instanceof Unfilmed)) throw error;
      unfilmed = error;
    }
  }
  return refused(
    first.isDeed
      ? `“${first.what}” yet. Try a person, an animal, a vehicle or a place, and say what happens there.`
      : `${first.what} yet. Try another word for it, or something else in its place.`,
  );
}

const refused = (what: string) => new ApiError(422, `I can't film ${what}`);
