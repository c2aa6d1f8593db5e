/*
 * Removes things, qualities, people and denied statements from a persona text while keeping the
 * remaining sentences grammatical. A request is parsed into a main word and its companion words;
 * `removeTargetFromText` then goes through the sentences, and `removeFromSentence` cuts each
 * mention by way of `withoutOne`. That function splits the sentence into parts, decides how much
 * must go with the word, and hands the remains to `joinParts`. Words are compared by their
 * possible base forms, so "smokes" also finds "smoking". An undefined result for a sentence means
 * that nothing is left and the sentence is dropped.
 */
import { type Gender, lowerFirst, upperFirst } from '../../language/pronouns';
import { isVerb } from '../../storyteller/reading/verbs';
import { joined, joinWithCorrectArticle, type SentencePart, splitSentenceIntoParts } from './clauses';
import { isAboutOtherPerson } from './grammaticalPerson';
import { rewriteSentences, splitPositionedSentences } from './sentences';

/** "The scar on her chin" is reduced to "scar", and "that she smokes" to "smoking". */
interface Named {
  /** The main word of the phrase. */
  head: string;
  /**
   * The remaining content words of the request. They narrow down which mention is meant, as "chin"
   * does for "the scar on her chin".
   */
  others: string[];
  /** The word is an adjective, which is removed without its noun: "a blind clockmaker" becomes "a clockmaker". */
  isQuality: boolean;
}

/**
 * These words never identify a target. A request made up only of them has no main word, and
 * `parseRemovalTarget` returns undefined.
 */
const SMALL =
  /^(?:the|her|his|their|my|your|that|this|those|these|all|a|an|to|of|with|and|she|he|they|i|is|am|are|was|were|has|have|had|be|like|any|more|some|part|bit|about|thing|things|line|sentence|stuff|on|in|at|for|from|it|every|everything|anything|mentions?|not|so|too|being|very|where|when|says?|own|because|whole|doesn't|don't)$/i;
/**
 * Strips the wrapping of a request: "the part about her scar" becomes "her scar".
 */
const ABOUT =
  /^(?:the |every |any |all )?(?:parts?|bits?|things?|lines?|sentences?|stuff|mentions?|everything|anything|references?)(?: (?:about|of|with|where|that|saying|to|on|mentioning))+ /i;
const BORDER =
  / (?:on|in|at|with|from|of|for|about|that|who|which|because|when|where|to|under|over|above|called|named) /i;

/**
 * The pattern is global and shared. `match` and `matchAll` start from the beginning, but `exec` or
 * `test` would carry `lastIndex` over to the next call. Hyphens and apostrophes stay inside a
 * word.
 */
export const SINGLE_WORD_PATTERN = /[\p{L}\d][\p{L}\d'’-]*/gu;
export const splitIntoWords = (text: string): string[] => text.match(SINGLE_WORD_PATTERN) ?? [];

export function parseRemovalTarget(what: string): Named | undefined {
  const plain = what.replace(ABOUT, '').replace(/^(?:that|the fact that) /i, '');
  const words = splitIntoWords(plain).filter(word => !SMALL.test(word));
  const [thing = ''] = plain.replace(/^(?:the|her|his|their|my|an?|any|all) /i, '').split(BORDER);
  // If the request starts with a verb, its last word is the target: "hates spiders" gives
  // "spiders", with "hates" as a companion. A leading article or possessive rules this out,
  // because then a noun follows.
  const isDeed = isVerb(words[0] ?? '') && !/^(?:an?|the|her|his|their|my|any|all) /i.test(plain);
  const object = isDeed && words.length > 1 ? words.at(-1) : undefined;
  const head =
    object ??
    splitIntoWords(thing)
      .filter(word => !SMALL.test(word))
      .at(-1) ??
    words[0];
  if (!head) return undefined;
  // Only a bare word counts as a quality: "blind" does, "the scar" does not.
  const isQuality = words.length === 1 && plain.trim() === head;
  return { head, others: words.filter(word => word !== head), isQuality };
}

/**
 * The endings yield candidates rather than one true stem. "stopped" gives "stopp", "stoppe" and
 * "stop", and a match needs only one form in common with the other word.
 */
const ENDINGS: readonly [RegExp, readonly string[]][] = [
  [/['’]s$/, ['']],
  [/(?<=[sxz]|sh|ch|o)es$/, ['']],
  [/(?<=[^aeiou])(?:ies|ied|iness)$/, ['y']],
  [/(?<=[^s])s$/, ['']],
  [/ness$/, ['']],
  [/(?:ing|ed)$/, ['', 'e']],
  [/([bdgmnprt])\1(?:ing|ed)$/, ['$1']],
];
const findBaseForms = (word: string) => {
  const small = word.toLowerCase();
  const found = ENDINGS.flatMap(([ending, others]) =>
    ending.test(small) && small.length > 4
      ? others.map(other => small.replace(ending, (_, letter: unknown) => (other === '$1' ? String(letter) : other)))
      : [],
  );
  // Four-letter words are too short for the list above, so only a plain plural is handled here:
  // "eyes" gives "eye", while "boss" stays whole.
  return [small, ...found, ...(small.length === 4 && /[^s]s$/.test(small) ? [small.slice(0, -1)] : [])];
};

const isOneOf = (bases: readonly string[], word: string) => findBaseForms(word).some(base => bases.includes(base));
export const isSameBaseWord = (one: string, other: string) => isOneOf(findBaseForms(one), other);

/** Finds a word in a text in any of its forms. */
export function findWordRange(word: string, text: string): [from: number, to: number] | undefined {
  // The first match counts. The range excludes its end, so it can be passed to `slice` directly.
  const bases = findBaseForms(word);
  for (const { 0: found, index } of text.matchAll(SINGLE_WORD_PATTERN)) {
    if (isOneOf(bases, found)) return [index, index + found.length];
  }
  return undefined;
}

const OPENER =
  / (?:with|without|who|which|that|whose|wearing|carrying|from|in|on|at|by|for|since|after|because|to|near|above|under)(?= )/g;
/**
 * Openers that still make sense with another object, so they can stay when only the first of
 * several things is removed.
 */
const WHO_HAS =
  /^ (?:with|without|wearing|carrying|from|in|for|(?:who|that|which) (?:has|had|wears|carries|owns|keeps|hates|loves|likes|is|was))(?= )/;
/**
 * A later part with one of these words probably refers to what was removed, so it cannot stand
 * first among the remaining parts.
 */
const DANGLING = /\b(?:it|its|itself)\b/i;
const isAside = (part: SentencePart | undefined) =>
  part?.kind === 'tail' &&
  /^, $/.test(part.joint) &&
  /^(?:which|who|that|whose|from|since|because|after|called|named)\b/.test(part.text);
const isNameAfterComma = (part: SentencePart | undefined) =>
  Boolean(part && part.joint === ', ' && /^\p{Lu}\S*$/u.test(part.text));

/** Returns undefined if nothing else was in the sentence. */
export function removeFromSentence(sentence: string, named: Named): string | undefined {
  // If no single part holds the main word and all its companions, the main word alone is enough.
  const isAll = splitSentenceIntoParts(sentence).some(({ text }) => holds(text, named));
  let text = sentence;
  // One pass removes one mention, so it is repeated until nothing changes, at most four times.
  for (let i = 0; i < 4; i++) {
    const now = withoutOne(text, isAll ? named : { ...named, others: [] });
    if (now === text) return text;
    if (!now) return undefined;
    text = now;
  }
  return text;
}

const holds = (text: string, { head, others }: Named) => [head, ...others].every(word => findWordRange(word, text));

function withoutOne(sentence: string, named: Named): string {
  const parts = splitSentenceIntoParts(sentence);
  const at = parts.findIndex(({ text }) => holds(text, named));
  const part = parts[at];
  const place = part && findWordRange(named.head, part.text);
  if (!part || !place) return sentence;
  const [from, to] = place;
  const after = part.text.slice(to);

  // A quality directly before its noun is cut alone. A following connective such as "and" or
  // "with" shows that there is no noun to keep.
  const isBeforeNoun =
    named.isQuality && /^ (?!(?:and|or|but|with|who|that|in|on|at|from|of|to|for|because|when)\b)\p{Ll}/u.test(after);
  if (isBeforeNoun && (!part.verb || from >= part.verb[1])) {
    // A degree word goes too: "a very shy clockmaker" leaves "a clockmaker". The article is joined
    // anew because the word after it has changed.
    const before = part.text.slice(0, from).replace(/(?:very|quite|rather|slightly|really|too|a bit|a little) $/, '');
    // Whether another adjective comes first, as in "a tall, shy clockmaker".
    const isRow = !before && part.joint === ', ' && / an? [\p{L}-]+$/iu.test(parts[at - 1]?.text ?? '');
    const now = { ...part, text: joinWithCorrectArticle(before, after.trimStart()), ...(isRow && { joint: ' ' }) };
    return joined(parts.map((one, i) => (i === at ? now : one)));
  }

  // Asides and a name after a comma describe the removed thing, so they go with it.
  let next = at + 1;
  while (isAside(parts[next]) || isNameAfterComma(parts[next])) next++;
  const rest = parts.slice(next);
  const [other] = rest;
  // The added space lets an opener match at the very start. It also makes each index point at the
  // first letter of the opener in `part.text`.
  const openers = [...` ${part.text.slice(0, from)}`.matchAll(OPENER)].map(({ index }) => index);
  // A relative clause makes no sense without its object, as in "who talks to", so it is removed completely.
  const isOne = /^ (?:who|that|which) \S+$/.test(` ${part.text}`.slice(openers.at(-2) ?? 0, openers.at(-1)));
  const opener = openers.at(isOne ? -2 : -1);
  // Whether the subject is separated from its verb by commas, as in "Her daughter Maja, 30, calls every Sunday".
  const isAlone = at === 0 && !part.verb && /^(?:her|his|their|my|your|the|\p{Lu}\S+ \p{Lu})/iu.test(part.text);
  const isSubject = part.verb ? from < part.verb[0] : isAlone && parts.some(({ kind }) => kind === 'deed');

  // Without their subject, the following deeds and things would belong to nobody, so everything up
  // to the next clause with its own subject is dropped.
  if (isSubject) {
    const end = rest.findIndex(({ kind }) => kind === 'clause');
    return joinParts(parts.slice(0, at), end < 0 ? [] : rest.slice(end));
  }
  if (opener !== undefined && (!part.verb || opener >= part.verb[1])) {
    const text = part.text.slice(part.verb?.[1] ?? 0, Math.max(opener - 1, 0)).trim();
    const head = part.text.slice(0, opener).trimEnd();
    const [having] = WHO_HAS.exec(` ${part.text}`.slice(opener)) ?? [];
    if (other?.kind === 'thing' && having) {
      // Removing the scar from "a man with a scar and a limp" keeps "with" for the limp, joined by
      // a space instead of "and".
      return joinParts([...parts.slice(0, at), { ...part, text: (head + having).trim() }], rest, ' ');
    }
    const [who] = /^ (?:who|that|which)(?!\S)/.exec(` ${part.text}`.slice(opener)) ?? [];
    if (who && other?.kind === 'deed') {
      return joinParts([...parts.slice(0, at), { ...part, text: head + who }], rest, ' ');
    }
    // A verb makes no sense without its object, as in "lives in" or "is afraid of", so both are removed.
    const isWhole = part.verb
      ? (/ /.test(text) && !/(?:years?|months?|days?|time|fell|up)$/.test(text)) ||
        /^(?:tall|short|old|young|blind|alone)$/.test(text)
      : Boolean(head);
    if (isWhole) return joinParts([...parts.slice(0, at), { ...part, text: head }], rest);
    // A place after the removed person can still complete the verb: "She lives with her brother in
    // Oslo" becomes "She lives in Oslo".
    const [place = ''] = / (?:in|near|above|outside|at) \p{Lu}.*$/su.exec(after) ?? [];
    if (place && part.verb && /^(?:liv|grew|work|stay|com|move)/.test(part.text.slice(part.verb[0])))
      return joinParts([...parts.slice(0, at), { ...part, text: part.text.slice(0, part.verb[1]) + place }], rest);
  }
  // If "a limp" is removed from "She has a limp and grey eyes", the verb stays for the eyes.
  if (part.verb && other?.kind === 'thing') {
    return joinParts([...parts.slice(0, at), { ...part, text: part.text.slice(0, part.verb[1]) }], rest, ' ');
  }
  const free = rest.findIndex(({ text }) => !DANGLING.test(text));
  const others = free < 0 ? [] : rest.slice(free);
  // When a clause goes but a deed follows, its subject is kept: "She smokes and hates dogs"
  // becomes "She hates dogs". For "She's", where the subject may not be separate from the verb,
  // the text before the apostrophe is used. This relies on a clause having a verb.
  if (part.kind === 'clause' && others[0]?.kind === 'deed') {
    const subject = part.text.slice(0, part.verb![0]) || `${/^\S+?(?=['’])/.exec(part.text)?.[0] ?? ''} `;
    return joinParts([...parts.slice(0, at), { ...part, text: subject.trimEnd() }], others, ' ');
  }
  return joinParts(parts.slice(0, at), others);
}

function joinParts(before: readonly SentencePart[], rest: readonly SentencePart[], joint?: string): string {
  const [first, ...others] = rest;
  // `joint` replaces the link before the first remaining part, but only if something stands before
  // it.
  const all = first && joint && before.length ? [...before, { ...first, joint }, ...others] : [...before, ...rest];
  const last = all.at(-1);
  const isWritten = all.some(({ verb, joint }) => verb || joint === ' and ') || /^with /.test(all.at(-2)?.text ?? '');
  // When the end of a list was cut, its new last item needs "and": "a scar, a limp and grey eyes"
  // becomes "a scar and a limp". Bare notes such as "tall, shy" keep their commas.
  const isList =
    isWritten &&
    !rest.length &&
    all.length > 1 &&
    last?.joint === ', ' &&
    last.kind !== 'tail' &&
    last.kind !== 'clause';
  if (isList) all[all.length - 1] = { ...last, joint: ' and ' };
  return upperFirst(joined(all).trim());
}

/**
 * Pronouns that do not fit the persona. At the start of the next sentence they are taken to mean
 * what was just removed.
 */
const OTHERS: Record<Gender | 'i', RegExp> = {
  she: /^(?:It|Its|He|His)\b/,
  he: /^(?:It|Its|She|Her)\b/,
  they: /^(?:It|Its)\b/,
  i: /^(?:It|Its|He|His|She|Her)\b/,
};

export function removeTargetFromText(text: string, named: Named, gender: Gender | 'i'): string {
  // If some sentence holds the whole target, sentences with only the main word are left alone.
  const isTold = splitPositionedSentences(text).some(one => holds(one.text, named));
  const isMeant = (sentence: string) => !isTold || named.others.every(word => findWordRange(word, sentence));
  let isGone = false;
  const names: Named[] = [];
  return rewriteSentences(text, ({ text: sentence, label }) => {
    // `isGone` stays set here, so a run such as "It sleeps. It bites." is dropped up to the first
    // sentence that starts differently.
    if (isGone && OTHERS[gender].test(sentence)) return undefined;
    isGone = false;
    let now: string | undefined = sentence;
    if (findWordRange(named.head, sentence) && isMeant(sentence)) {
      now = removeFromSentence(sentence, named);
      const [name] = /(?<=\b(?:called|named) )\p{Lu}[\p{L}'-]*/u.exec(sentence) ?? [];
      // After "a dog called Rex" is removed, later sentences that mention only "Rex" must lose him
      // too.
      if (name && !now?.includes(name)) names.push({ head: name, others: [], isQuality: false });
      isGone = true;
    }
    for (const name of names) now = now && removeFromSentence(now, name);
    // `removeFromSentence` returns a capital first letter, which is undone for a labelled line
    // that began in lower case.
    return now && label && !/\*/.test(label) && /^\p{Ll}/u.test(sentence) ? lowerFirst(now) : now;
  });
}

export const removeAllMentionsOf = (
  text: string,
  heads: readonly string[],
  gender: Gender = 'they',
): string | undefined =>
  heads.some(head => findWordRange(head, text))
    ? heads.reduce((all, head) => removeTargetFromText(all, { head, others: [], isQuality: false }, gender), text)
    : undefined;

const LOSS = /\b(?:lost|died|dead|killed|buried|mourns?|grieves?)\b/i;
/** `signs` matches the statements to remove; by default, these say that a person is dead or lost. */
export const removeContradictedStatements = (text: string, who: string, signs = LOSS) =>
  rewriteSentences(text, ({ text: sentence }) => {
    // The sign and the person must be in the same part, so another person's death in the same
    // sentence does not count.
    const isLost = splitSentenceIntoParts(sentence).some(
      part => signs.test(part.text) && findWordRange(who, part.text),
    );
    return isLost ? removeFromSentence(sentence, { head: who, others: [], isQuality: false }) : sentence;
  });

/** Removes what a negative statement contradicts, such as "Erik never left her". */
export function removeDeniedStatements(text: string, told: string): string | undefined {
  // "not very" and "not quite" weaken a quality instead of denying it, so they remove nothing.
  if (!DENIAL.test(told) || /\bnot (?:very|quite) /.test(told)) return undefined;
  const words = splitIntoWords(told.replace(/\{[^{}]*\}/g, '').replace(DENIAL, ' ')).filter(word => !SMALL.test(word));
  const [head, ...others] = words;
  if (!head) return undefined;
  const named = { head, others, isQuality: false };
  let isFound = false;
  const now = rewriteSentences(text, one => {
    const sentence = one.text;
    if (!others.length && isAboutOtherPerson(one)) return sentence;
    // A part that is itself negative already agrees with the denial and stays.
    const isMeant = splitSentenceIntoParts(sentence).some(part => holds(part.text, named) && !DENIAL.test(part.text));
    isFound ||= isMeant;
    return isMeant ? removeFromSentence(sentence, named) : sentence;
  });
  return isFound ? now : undefined;
}
const DENIAL = /(?<!\p{L})(?:never|not|no)(?!\p{L})|n['’]t(?!\p{L})/iu;

const PLACES = ['first', 'second', 'third', 'fourth'];
export function removeSentenceByPosition(text: string, what: string): string | undefined {
  const [, place = '', unit = ''] =
    /^(?:the )?(first|second|third|fourth|last) (sentence|paragraph|line|part)$/i.exec(what.trim()) ?? [];
  if (!unit) return undefined;
  // A position beyond the last sentence matches nothing, so the text is returned unchanged; for
  // lines the result is undefined.
  const pick = (length: number) => (/last/i.test(place) ? length - 1 : PLACES.indexOf(place.toLowerCase()));
  if (/sentence/i.test(unit)) {
    const at = pick(splitPositionedSentences(text).length);
    return rewriteSentences(text, (sentence, i) => (i === at ? undefined : sentence.text));
  }
  const lines = text.split(/\n+/).filter(line => line.trim());
  const gone = pick(lines.length);
  return (
    lines[gone] &&
    text
      .replace(lines[gone], () => '')
      .replace(/\n{3,}/g, '\n\n')
      .trim()
  );
}
