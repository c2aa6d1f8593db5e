import { listed } from '../drawing/unknown';
import { ApiError } from '../kit/errors';
import { clausesIn, formsOf, isNamed } from './clauses';
import { verbs } from './scenes/verbs';
import { formsAlike } from './scenes/verbs/alike';

/** What nobody here can film: a deed in the words in which it was read, or somebody or something. */
export class Unfilmed extends Error {
  constructor(
    readonly what: string,
    readonly isDeed = false,
  ) {
    super(what);
  }
}

const forms = new Map(formsOf(verbs));
const JOINED = /(?:^|[,.;:!?]|\b(?:and|then|while|as|until|but|when|before|after))\s*$/i;
const JOINS = new Set('and then while as until but when before after finally'.split(' '));

/** Without what joins it to the rest of a wish. */
function alone(text: string) {
  const words = text.split(/[\s,.;:!?]/).filter(Boolean);
  const isJoin = (word: string | undefined) => word !== undefined && JOINS.has(word.toLowerCase());
  while (isJoin(words[0])) words.shift();
  while (isJoin(words.at(-1))) words.pop();
  const [first = '', last = ''] = [words[0], words.at(-1)];
  return text.slice(text.indexOf(first), text.lastIndexOf(last) + last.length);
}

interface Part {
  /** As somebody has typed it, and the same with whoever does it, where that was said before. */
  told: string;
  whole: string;
}

/** "And procrastinates": no dictionary here has it, and still it is done. */
const STRANGE = /(?:,| and|, and| then) (?=(\p{L}{2,}[^s]s)\b)/giu;

/** A wish in the steps that it tells: each could be left out. */
function partsOf(text: string): Part[] {
  const known = clausesIn(text, formsAlike(text, forms));
  const clauses = [
    ...known,
    ...[...text.matchAll(STRANGE)].flatMap(({ 0: join, 1: word = '', index }) => {
      const from = index + join.length;
      const before = known.findLast(clause => clause.from < from);
      return !before || isNamed(word.toLowerCase()) || known.some(clause => clause.from === from)
        ? []
        : { ...before, starts: from, from, isWho: false, pronoun: undefined };
    }),
  ].sort((a, b) => a.from - b.from);
  const starts = clauses
    .map((clause, i) => ({ ...clause, at: i ? clause.starts : 0 }))
    .filter(({ at, isWho }, i) => !i || (!isWho && JOINED.test(text.slice(0, at))));
  return starts.flatMap(({ at, who, pronoun, from }, i) => {
    const told = alone(text.slice(at, starts[i + 1]?.at));
    const isAlone = i > 0 && (at === from || pronoun !== undefined);
    const own = pronoun ? told.slice(pronoun.length).trim() : told;
    return told ? { told, whole: isAlone ? `${who} ${own}` : told } : [];
  });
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
  if (from < 2 || end - from > PHRASE) return undefined;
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
    const [opening, ...others] = parts;
    const told = [opening!.whole, ...others.map(({ told }) => told)];
    const rest = [told.slice(0, -1).join(', '), told.at(-1)].filter(Boolean).join(' and ');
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
