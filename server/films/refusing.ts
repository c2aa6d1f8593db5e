import { listed } from '../drawing/unknown';
import { type ApiError, cannotMake } from '../kit/errors';
import { remainsOf } from './remains';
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
  return alone([...words.slice(0, from), ...words.slice(end + 1)].join(' '));
}

const quoted = (words: readonly string[]) => listed(words.map(word => `“${word}”`));
/** So many films are thought of, at most, before somebody is told that there is none. */
const TRIES = 9;

/** Nothing ends like that. */
const HANGING =
  /(?: (?:next|close|trying|really|hard|not|very|so|all|is|are|was|want|wants|able|her|his|their|one|completely))+$/i;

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
    .map(i => alone(words.slice(0, i).join(' ')).replace(HANGING, ''))
    .filter((one, i, all) => one !== told && / .* /.test(one) && all.indexOf(one) === i);
}

/** Sentences that have become one. */
const asOne = (told: string) =>
  told.replace(/(?<=[,;] |\b(?:and|then|while) )(?:An?|The|She|He|They|It|His|Her|Someone|Something)\b/g, word =>
    word.toLowerCase(),
  );

/** "Ines, she is standing on a roof?": nobody would say it like that. */
const plainSentence = (offer: string) =>
  offer
    .replace(/^([^,.;]{2,40}), (?:he|she|they|it) (?:is|are) (?=\p{L}{2,14}ing\b)/iu, '$1 ')
    // "Drifts past a planet, heading"
    .replace(/, \p{L}{2,14}ing$/u, '')
    .replace(/(?<=\p{L})[.!?,;]+ *$/u, '');

/** "Pouring (the rain)", "bus": without that, as far as it can be taken out. */
function without(told: string, lack: string) {
  const [, look] = /^([\p{L}-]+) \(/u.exec(lack) ?? [];
  // "At the bus stop" has more to it than a bus.
  const isWhole = told.split(/(?<=[,.;:!?])| /).some((word, i, all) => {
    const next = all[i + 1];
    return word.toLowerCase() === lack.toLowerCase() && (!next || /^(?:[,.;]|and$)/.test(next) || PLACING.test(next));
  });
  if (!look) return (isWhole && withoutPhrase(told, lack)) || told;
  const at = told.toLowerCase().indexOf(`${look.toLowerCase()} `);
  return at < 0 ? told : told.slice(0, at) + told.slice(at + look.length + 1);
}

/**
 * Says what can't be filmed, and what can be once that is left out; `judge` answers what such a film would lack, or
 * throws what it can't show.
 */
export async function refusalOf(
  text: string,
  first: Unfilmed,
  judge: (wish: string) => Promise<readonly string[]>,
): Promise<ApiError> {
  let tries = TRIES;
  /** What such a film would lack, or what it can't show. */
  const tried = async (offer: string): Promise<readonly string[] | Unfilmed> => {
    tries--;
    try {
      return await judge(offer);
    } catch (error) {
      if (error instanceof Unfilmed) return error;
      throw error;
    }
  };
  const offered = async (lost: string, told: string, lacks: readonly string[]) => {
    const offer = asOne(told);
    const cleaned = lacks.reduce(without, offer);
    const left = lacks.length && cleaned !== offer ? await tried(cleaned) : lacks;
    const isClean = !(left instanceof Unfilmed) && left.length < lacks.length;
    const best = isClean ? cleaned : offer;
    // Nobody is offered what was refused in the same breath.
    const named = lacks.filter(lack => !best.toLowerCase().includes(lack.toLowerCase().split(' ')[0]!));
    return refused(listed([lost, ...named]), plainSentence(best));
  };

  const plain = first.isDeed ? undefined : withoutPhrase(text, first.what);
  const lacking = plain ? await tried(plain) : first;
  if (plain && !(lacking instanceof Unfilmed)) return offered(first.what, plain, lacking);

  const parts = partsOf(text);
  const lost: string[] = [];
  let unfilmed = first;
  while (tries > 0 && parts.length) {
    const at = parts.length > 1 ? partWith(parts, unfilmed.what) : 0;
    if (at < 0) break;
    const part = parts[at]!;
    // What it begins with is what it is about.
    for (const told of at === 0 ? shortened(part.told).slice(0, 4) : []) {
      const whole = joined(parts.map(one => (one === part ? { ...part, told, whole: told } : one)));
      const lacks = await tried(whole);
      if (!(lacks instanceof Unfilmed))
        return offered(quoted([...lost, alone(part.told.slice(told.length))]), whole, lacks);
    }
    lost.push(part.told);
    parts.splice(at, 1);
    if (!parts.length) break;
    const rest = joined(parts);
    const lacks = await tried(rest);
    if (!(lacks instanceof Unfilmed)) return offered(quoted(lost), rest, lacks);
    unfilmed = lacks;
  }
  const what = first.isDeed ? `“${first.what}”` : first.what;
  for (const offer of remainsOf(text)) {
    const lacks = offer.toLowerCase().includes(first.what.toLowerCase()) ? first : await tried(offer);
    if (!(lacks instanceof Unfilmed) && !lacks.length) return refused(what, offer);
  }
  return refused(what);
}

const refused = (what: string, offer?: string) =>
  cannotMake(
    offer
      ? `I can't film ${what} yet, but I can film “${offer}”.`
      : `I can't film ${what} yet. Tell me what else is to be seen there, and I will film that.`,
    offer,
  );
