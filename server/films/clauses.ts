import { movers } from '../drawing/habits';
import { drawnAs, isNoun } from '../drawing/reading';
import { isKnownWord } from '../drawing/reading/naming';
import { places } from '../drawing/words';
import { byOneOf, doingOf } from '../language/inflect';
import { usesOf } from '../language/wordClasses';

/** Takes a wish apart into what is done in it, and by whom. */

export interface Clause {
  /** The verb as one would look it up. */
  verb: string;
  /** Whoever does it: a part of the wish, and the word in it that names them. */
  who: string;
  head: string;
  /** Whatever is said between this and the next thing that is done. */
  rest: string;
  /** Where the verb stands, with "begins to" and the like. */
  from: number;
  to: number;
  /** Where the words about whoever does it begin. */
  starts: number;
  /** Said only to tell which one it is: "who holds a lantern". */
  isWho?: boolean;
  /** They are spoken of as "he" or "she", whoever did something before. */
  pronoun?: string;
  /** Nobody here knows this verb. */
  isStrange?: boolean;
}

/** Words, and the marks between them. */
export const WORDS = /[\p{L}\p{N}]+(?:['’-][\p{L}\p{N}]+)*|[.,;:!?()]/gu;
export const set = (words: string) => new Set(words.trim().split(/\s+/));
const LEADS =
  set(`a an the this that these those his her its their my your our some any no each every two three four five
  six seven eight nine ten several many few both another one first last hundreds thousands dozens`);
const PLACING =
  set(`of in on at by with without from to into onto through across over under behind between against along
  around near beside next like above below beneath inside outside past towards toward for after before during off out up
  down away back among upon about`);
const JOINS = set('and while as when then until but who that which where because so or if before after');
const BEFORE =
  set(`is are am was were be being been begins begin starts start started starting beginning tries try keeps keep gets
  get can will would suddenly then just also still finally all slowly quickly to happily almost never not comes goes below nearby`);
const PRONOUNS = set(
  'he she it they we you i who that which everybody everyone somebody someone something nobody both all one',
);
const MANY = set(
  'people children men women kids they we you i friends birds fish sheep deer geese mice police couple who',
);
const ADVERB = /^(?!\p{L}*(?:fly|family|lily|belly|jelly|bully|lonely|elderly|friendly)$)\p{L}{3,}ly$/u;

export interface Form {
  verb: string;
  kind: 'one' | 'many' | 'ing';
}

/** Every form in which these verbs are told. */
export const formsOf = (verbs: Iterable<string>): ReadonlyMap<string, Form> =>
  new Map(
    [...verbs].flatMap((verb): [string, Form][] => [
      [verb, { verb, kind: 'many' }],
      // "Flys" is typed in a hurry.
      [`${verb}s`, { verb, kind: 'one' }],
      [byOneOf(verb), { verb, kind: 'one' }],
      [doingOf(verb), { verb, kind: 'ing' }],
      [`${verb}ing`, { verb, kind: 'ing' }],
    ]),
  );

interface Token {
  word: string;
  /** Somebody is called that. */
  isName: boolean;
  from: number;
  to: number;
}

const isMark = ({ word }: Token) => /^[^\p{L}\p{N}]/u.test(word);
const isSmall = (word: string) => LEADS.has(word) || PLACING.has(word) || JOINS.has(word) || ADVERB.test(word);
export const isNamed = (word: string) => isNoun(word) || places.has(word) || drawnAs(word) !== undefined;

/** Many small things that no table lists. */
const MASSES = /^(?:leaves|waves|lights|flames|drops|sparks|clouds)$/;

/** Where "a robot and a girl" begins, whose last word stands there. */
function pairAt(tokens: Token[], end: number): number | undefined {
  const isOne = (token?: Token) => token !== undefined && (token.isName || isNamed(token.word));
  // "My friend and me eating"
  if (!isOne(tokens[end]) && !/^(?:me|i|him|her|us)$/.test(tokens[end]?.word ?? '')) return undefined;
  let and = end;
  while (and > 0 && end - and < 5 && tokens[and]!.word !== 'and' && !isMark(tokens[and]!)) and--;
  const isTeller = /^(?:me|i|you)$/.test(tokens[and - 1]?.word ?? '');
  if (tokens[and]?.word !== 'and' || !(isTeller || isOne(tokens[and - 1]))) return undefined;
  let first = and - 1;
  while (first > 0 && !isMark(tokens[first - 1]!) && !JOINS.has(tokens[first - 1]!.word)) first--;
  return first;
}

/** "Two samurai": several of them, though the word does not say so. */
const isCounted = (tokens: Token[], noun: number) =>
  tokens.slice(Math.max(0, noun - 2), noun).some(({ word }) => /^(?:two|three|four|five|many|several)$/.test(word));

/** Whether the word there says what is done, and not what there is: "a man hammers", but "two hammers". */
function verbAt(tokens: Token[], i: number, forms: ReadonlyMap<string, Form>, last: number): Form | undefined {
  const { word } = tokens[i]!;
  const form = forms.get(word);
  const next = tokens[i + 1];
  const isOpen =
    !next ||
    isMark(next) ||
    isSmall(next.word) ||
    PRONOUNS.has(next.word) ||
    /^(?:him|them|her|goodbye|hello|dead|alive|hard|fast|high|low|free|still|silent|asleep|open|shut|home)$/.test(
      next.word,
    );
  let k = i - 1;
  while (k >= 0 && (BEFORE.has(tokens[k]!.word) || ADVERB.test(tokens[k]!.word))) k--;
  const before = tokens[k];
  const isLed = i > k + 1 && BEFORE.has(tokens[i - 1]!.word) && tokens[i - 1]!.word !== 'then';
  const isOwned =
    before !== undefined && /['’]s$/.test(before.word) && !/^(?:it|he|she|that|who)['’]s$/.test(before.word);
  // "Breathes fire": what follows a verb is none.
  const isObject = last >= 0 && k === last && i === k + 1 && form?.kind !== 'ing';
  if (isOwned || isObject) return undefined;
  const isAfterNoun =
    before !== undefined &&
    !isMark(before) &&
    !LEADS.has(before.word) &&
    !PLACING.has(before.word) &&
    !JOINS.has(before.word);
  const isJoined = before !== undefined && (isMark(before) || JOINS.has(before.word));
  if (!form) {
    // "A robot flambées": whatever that is, it is done.
    const isStrange =
      isOpen &&
      /^\p{L}{3,}[^s]s$/u.test(word) &&
      !isNamed(word) &&
      !isSmall(word) &&
      isAfterNoun &&
      isNamed(before.word) &&
      !/s$/.test(before.word);
    // "The detective pins a photo": what stands between somebody and something is done.
    const isDone =
      next !== undefined &&
      // One spy is no "spy photographs".
      (/^(?:an?|the|his|her|its|their|some|two|three)$/.test(next.word) ||
        (!isMark(next) && tokens.slice(Math.max(0, k - 3), k).some(one => /^an?$/.test(one.word)))) &&
      /^\p{L}{3,}[^s]s$/u.test(word) &&
      isAfterNoun &&
      !/s$/.test(before.word) &&
      drawnAs(before.word) === 'person' &&
      !isSmall(word);
    if (isDone) return { verb: word.replace(/s$/, ''), kind: 'one' };
    // "Two spies swap suitcases"
    const isOfMany =
      next !== undefined &&
      before !== undefined &&
      /^\p{L}{3,}$/u.test(word) &&
      isNamed(next.word) &&
      !isNamed(word) &&
      !isSmall(word) &&
      /[^s]s$/.test(before.word) &&
      drawnAs(before.word) === 'person';
    return isStrange || isOfMany ? { verb: word.replace(/s$/, ''), kind: isOfMany ? 'many' : 'one' } : undefined;
  }
  const follows = next && forms.get(next.word);
  switch (form.kind) {
    case 'one': {
      if (
        MASSES.test(word) &&
        (follows?.kind === 'ing' || /^(?:huge|giant|high|big|heavy|massive|wild|stormy)$/.test(before?.word ?? ''))
      )
        return undefined;
      if (
        follows?.kind === 'many' &&
        (isNamed(word) || MASSES.test(word)) &&
        !isNamed(next!.word) &&
        form.verb !== 'let'
      )
        return undefined;
      if (next && /^(?:is|are|was|were)$/.test(next.word)) return undefined;
      if (before && PRONOUNS.has(before.word)) return form;
      // "Then gives her his sword": a step of its own.
      if (!before) return isOpen && !isNamed(word) ? form : undefined;
      if (isJoined) return k > 0 && (isOpen || !isNamed(word)) ? form : undefined;
      if (!isAfterNoun) return undefined;
      // "City lights at night": one fairy would have an article.
      const start = tokens.slice(0, k + 1).findLastIndex(one => isMark(one) || JOINS.has(one.word));
      const isLedIn =
        tokens.slice(start + 1, k + 1).some(one => LEADS.has(one.word)) ||
        !isNamed(word) ||
        drawnAs(before.word) === 'person' ||
        // "Anna drops a plate", "Anna waves"
        (before.isName && (word === 'waves' || /^(?:an?|the|his|her|their|it)$/.test(next?.word ?? ''))) ||
        movers.has(drawnAs(before.word) as never);
      // "Man lifts trophy"
      const isBrief = drawnAs(before.word) === 'person' && next !== undefined && isNamed(next.word);
      return isLedIn && (isOpen || isBrief || !isNamed(word)) ? form : undefined;
    }
    case 'ing': {
      if (isLed) return form;
      // "A giant glowing portal"
      if (before?.word === 'giant' && next && isNamed(next.word)) return undefined;
      // "A wet playing card"
      const { adjective = 0, noun = 0 } = usesOf(before?.word ?? '');
      const isLook = adjective > noun && LEADS.has(tokens[k - 1]?.word ?? '');
      if (isLook && i === k + 1 && next && isNamed(next.word)) return undefined;
      if (isAfterNoun) return form;
      return isOpen && (isJoined || !before) ? form : undefined;
    }
    case 'many': {
      // "With a big smile"
      const isNoun =
        /^an?$/.test(tokens[k - 1]?.word ?? '') &&
        (usesOf(before!.word).adjective ?? 0) > (usesOf(before!.word).noun ?? 0);
      if (isNoun && i === k + 1) return undefined;
      if (isLed || (before?.word === 'both' && isOpen)) return form;
      // "Lets go of a balloon"
      if (before && /^lets?$/.test(before.word)) return undefined;
      // "Fans wave flags"
      if (
        isAfterNoun &&
        (MANY.has(before.word) || /(?:[^s]s|children|men|people)$/.test(before.word) || isCounted(tokens, k))
      )
        return isOpen || !isNamed(word) || (drawnAs(before.word) === 'person' && /s$/.test(next.word))
          ? form
          : undefined;
      // "The lights of the city turn on", "watches a rocket take off"
      const led = tokens
        .slice(0, k + 1)
        .findLastIndex(one => isMark(one) || JOINS.has(one.word) || forms.has(one.word));
      const lead = tokens.slice(led + 1, k + 1);
      const of = lead.findIndex(one => PLACING.has(one.word));
      const isSeen = /^(?:watch|see|let|make|hear|help)/.test(tokens[led]?.word ?? '');
      if (isAfterNoun && isOpen && ((isSeen && k > led) || (of > 0 && /[^s]s$/.test(lead[of - 1]!.word)))) return form;
      // "A robot and a girl hold hands"
      const first = isAfterNoun ? pairAt(tokens, k) : undefined;
      if (
        first !== undefined &&
        last < first &&
        (before!.isName || drawnAs(before!.word)) &&
        (isOpen || !isNamed(word))
      )
        return form;
      // "People laugh and dance"
      // "Two sisters find a box, open it and look inside"
      const { verb: done = 0, noun: thing = 0 } = usesOf(word);
      const isNext =
        before?.word === ',' &&
        last >= 0 &&
        ((done > 2 * thing && next !== undefined && isNamed(next.word)) ||
          /^(?:it|them|him|her|an?|the|his|their|my|our|some|everything|everyone|two|three|up|down|out|away)$/.test(
            next?.word ?? '',
          ));
      const isList =
        (before?.word === 'and' || isNext) && tokens.slice(0, k).some(one => forms.get(one.word)?.kind === 'many');
      return isList && (isOpen || (next !== undefined && isNamed(next.word))) ? form : undefined;
    }
  }
}

/** The word that says who it is: "the door of a cottage" is a door. */
const GROUPS =
  /^(?:group|crowd|flock|herd|pack|bunch|couple|pair|band|team|class|row|line|hundreds|thousands|dozens|lots|lot)$/;

function headOf(all: string[]) {
  // "A group of singers" are singers.
  const group = all.findIndex((word, i) => word === 'of' && GROUPS.test(all[i - 1] ?? ''));
  const words = all.slice(group + 1);
  const of = words.findIndex((word, i) => i > 0 && PLACING.has(word));
  const own = (of < 0 ? words : words.slice(0, of)).filter(word => !BEFORE.has(word) && !ADVERB.test(word));
  return own.findLast(isNamed) ?? own.findLast(word => !LEADS.has(word)) ?? words.findLast(isNamed) ?? '';
}

/** What a wish tells, in the order in which it is told. */
export function clausesIn(text: string, forms: ReadonlyMap<string, Form>): Clause[] {
  const tokens = [...text.matchAll(WORDS)].map(
    ({ 0: word, index }): Token => ({
      word: word.toLowerCase(),
      isName: /^\p{Lu}\p{Ll}+$/u.test(word) && !isKnownWord(word.toLowerCase()),
      from: index,
      to: index + word.length,
    }),
  );
  const found: ({ i: number } & Form)[] = [];
  for (const i of tokens.keys()) {
    const form = verbAt(tokens, i, forms, found.at(-1)?.i ?? -1);
    if (form) found.push({ i, ...form });
  }
  const clauses: Clause[] = [];
  let after = 0;
  for (const [k, { i, verb }] of found.entries()) {
    let first = i;
    while (first > after && (BEFORE.has(tokens[first - 1]!.word) || ADVERB.test(tokens[first - 1]!.word))) first--;
    // The last thing that parts it from what is told before is where its own words begin.
    let start = first - 1;
    // "Hammers a sword then holds it up": the sword does not.
    const isNext = after > 0 && tokens[first]!.word === 'then' && first > after;
    const isNew = isNext && tokens.slice(after, first).some(one => isMark(one) || JOINS.has(one.word));
    while ((!isNext || isNew) && start >= after && !isMark(tokens[start]!) && !JOINS.has(tokens[start]!.word)) start--;
    const pair = forms.get(tokens[i]!.word)?.kind === 'one' ? undefined : pairAt(tokens, first - 1);
    if (pair !== undefined && pair >= after) start = pair - 1;
    const isWho = /^(?:who|that|which)$/.test(tokens[start]?.word ?? '');
    const wordsOf = (from: number, to: number) => tokens.slice(from, to).flatMap(one => (isMark(one) ? [] : one.word));
    const last = clauses.at(-1);
    let own = wordsOf(isWho ? after : start + 1, isWho ? start : first);
    let begin = start + 1;
    if (!own.some(word => isNamed(word) || PRONOUNS.has(word) || !isSmall(word)) && !last) {
      own = wordsOf(0, first);
      begin = 0;
    }
    const isSame = !own.some(word => !isSmall(word) || PRONOUNS.has(word)) || /^(?:he|she|they)$/.test(own.join(' '));
    // "A woman who holds a lantern walks": the lantern does not.
    const isBack = last?.isWho && start < after && forms.get(tokens[i]!.word)?.kind === 'one';
    const isOld = (isSame || isBack) && last !== undefined;
    const who = isOld ? last.who : own.join(' ');
    const head = isOld ? last.head : headOf(own);
    if (last) {
      const until = tokens[Math.max(after, begin - 1)]?.from ?? text.length;
      last.rest = text.slice(last.to, start >= after ? Math.max(last.to, until) : tokens[first]!.from).trimEnd();
    }
    clauses.push({
      verb,
      who,
      head,
      rest: text.slice(tokens[i]!.to),
      from: tokens[first]!.from,
      to: tokens[i]!.to,
      starts: tokens[begin]?.from ?? tokens[first]!.from,
      ...(!forms.has(tokens[i]!.word) && { isStrange: true }),
      ...(isWho && { isWho }),
      ...(/^(?:he|she|they)$/.test(own.join(' ')) && { pronoun: own.join(' ') }),
    });
    after = i + 1;
    if (k === found.length - 1) {
      const end = tokens.findIndex((one, at) => at > i && /[.;!?]/.test(one.word));
      clauses.at(-1)!.rest = text.slice(tokens[i]!.to, end < 0 ? text.length : tokens[end]!.from);
    }
  }
  return clauses;
}
