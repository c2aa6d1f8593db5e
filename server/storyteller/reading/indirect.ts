/*
 * Turns a question, request or short statement round to the side of whoever heard it, so that they
 * can say it again. Speech is trimmed by patterns, given up with undefined when it is too long or
 * not understood, and otherwise sent through turnedWords, which swaps the persons; agreeing then
 * fits an auxiliary to its new subject. The patterns know small letters and straight apostrophes,
 * so speech has to come in that way; turnedWords writes curly ones. The spelled lookup comes from
 * the caller, and what it returns for a word replaces that word.
 */
import type { Ear } from './ear';
import { bases, byOneOf, pastOf } from './inflect';
import { baseOf, isVerb } from './verbs';

/** What was asked, as whoever was asked says it again. */
interface Indirect {
  /** The word that asks: "why", or "whether" where a yes or a no is wanted. */
  by: string;
  /** "why you woke up", to "Why did I wake up?" */
  clause: string;
  /** Whether it is about whoever was asked. */
  isOfThem: boolean;
}

/**
 * In a question these stand before the subject, so the first one found is where indirectOf splits
 * the words.
 */
const auxiliaries = new Set(
  "is are am was were do does did can could will would shall should may might must have has had isn't aren't wasn't weren't don't doesn't didn't can't couldn't won't wouldn't shouldn't haven't hasn't hadn't".split(
    ' ',
  ),
);
const pronouns = new Set(
  'i you he she it we they there this that these those everyone everybody anyone anybody someone somebody nobody one'.split(
    ' ',
  ),
);
/**
 * Such a word needs another after it to make a subject, so subjectLength starts at two words. For
 * heardIn it is one sign of a statement.
 */
const opening =
  /^(?:the|a|an|my|your|his|her|its|our|their|this|that|these|those|some|any|all|no|every|both|old|mr|mrs|miss|dr)$/;
/**
 * The space at the end is required, so a text that is nothing but "no" stays as it is.
 */
const small =
  /^(?:and|so|but|then|well|ok|okay|hey|oh|wait|no|yes|also|please|sorry|excuse me|tell me|um|uh|hm+|actually|just|now),? /;

/** From the other side: "you" for "I", "my" for "your". */
const turned: Record<string, string> = {
  i: 'you',
  me: 'you',
  my: 'your',
  mine: 'yours',
  myself: 'yourself',
  your: 'my',
  yours: 'mine',
  yourself: 'myself',
  we: 'we',
  this: 'this',
};

/**
 * Each word is turned once, by what it was before: "give me your lamp" becomes "give you my lamp".
 * With isObject false, "you" becomes "I" wherever it stands, as a subject needs. Don't feed the
 * result in again: it would be turned back, and its curly apostrophes would hide the owners.
 */
export const turnedWords = (words: readonly string[], spelled: Ear['spelled'], isObject = true): string =>
  words
    .map((word, i) => {
      // Adverbs are skipped to find the verb: in "you always cry" the next word is "cry", so "you"
      // is a subject and becomes "I". With no verb behind it, it becomes "me".
      const next = words.slice(i + 1).find(other => !adverbs.test(other)) ?? '';
      if (word === 'you') return !isObject || auxiliaries.has(next) || isVerb(next) ? 'I' : 'me';
      // An owner is looked up without its ending, since spelled is asked for the bare word; the
      // ending is put back below.
      const owner = word.endsWith("'s") ? spelled(word.slice(0, -2)) : undefined;
      return turned[word] ?? (owner ? `${owner}'s` : (spelled(word) ?? word));
    })
    .join(' ')
    .replace(/\bof (?:me|I)(?= (?:all|both|two|three)\b|$)/, 'of us')
    .replaceAll("'", '’');

/** "am" with "I", "are" with "you". */
export function agreeing(auxiliary: string, subject: string, isMany: boolean): string {
  // What "there" agrees with comes after it, so the auxiliary keeps the number it was asked with.
  if (subject === 'there') return auxiliary.replace("'", '’');
  // The short match leaves "n't" to the second group: "isn't" gives "is", and "can't" gives "ca",
  // which is whole again once the ending is put back.
  const [, verb = auxiliary, not = ''] = /^(\w+?)(n't)?$/.exec(auxiliary) ?? [];
  // "I" does not count as one here, which gives it "have" and "do"; "am" and "was" are chosen for
  // it separately.
  const isOne = !/^(?:I|you|we|they|these|those)$/.test(subject) && !isMany;
  const fitting = /^(?:am|is|are)$/.test(verb)
    ? subject === 'I'
      ? 'am'
      : isOne
        ? 'is'
        : 'are'
    : /^(?:was|were)$/.test(verb)
      ? isOne || subject === 'I'
        ? 'was'
        : 'were'
      : /^(?:have|has)$/.test(verb)
        ? isOne
          ? 'has'
          : 'have'
        : /^(?:do|does)$/.test(verb)
          ? isOne
            ? 'does'
            : 'do'
          : verb;
  // "am" takes no "n't", so "aren't" with "I" comes out as "am not".
  return not ? (fitting === 'am' ? 'am not' : `${fitting}n’t`) : fitting;
}

const adverbs = /^(?:always|ever|never|often|usually|sometimes|still|also|only|just|all|both|\p{L}+ly)$/u;

/**
 * An "s" after s, u, i or a is no plural, which keeps out "glass", "bus", "this" and "gas".
 */
const isPluralNoun = (word: string) =>
  /[^suia]s$/.test(word) || /^(?:people|children|geese|men|women|feet|sheep)$/.test(word);

/** How many words the subject takes that stands after the auxiliary. */
function subjectLength(words: readonly string[], isBe: boolean, isComplete: boolean): number {
  // The answer is a count from the start of the words, and 0 means that no end of the subject was
  // found. isComplete says that all the words after a form of "be" may belong to it.
  const [first = ''] = words;
  // "Is this place clean?"
  if (isBe && /^(?:this|that)$/.test(first) && words.length > 2 && !opening.test(words[1]!))
    return isComplete ? words.length : 2;
  // "What is that noise?"
  if (isBe && isComplete && /^(?:this|that|these|those)$/.test(first)) return words.length;
  // A pronoun is the whole subject, or two words with "else". "Do those geese bite" goes on to the
  // search below, because "those" has a noun after it there.
  if (pronouns.has(first) && !(/^(?:this|that|these|those)$/.test(first) && words[1] && !isBe))
    return words[1] === 'else' ? 2 : 1;
  const start = opening.test(first) ? 2 : 1;
  // "What colour is the old balloon in the hall": all of it, but "What is the goat called?"
  if (isBe && isComplete)
    return (
      words.length -
      (!/^(?:for|of|about|to|in|by)$/.test(words.at(-2) ?? '') &&
      /^(?:called|named|worth|like|for|about|made|\p{L}+ing)$/u.test(words.at(-1)!)
        ? 1
        : 0)
    );
  // Without "be" the subject ends before the first verb: "the goat eat tins" gives 2. With "be" it
  // ends at the first word that doesn't follow one like "old": "the old goat hungry" gives 3.
  for (let at = start; at < words.length; at++) {
    const word = words[at]!;
    // "of" and the word after it belong to the subject; this step and the loop's own pass over
    // both.
    if (word === 'of') {
      at++;
      continue;
    }
    if (
      isBe ? !/^(?:old|little|big|other|young)$/.test(words[at - 1]!) : isVerb(word) || word === 'be' || word === 'have'
    )
      return at;
  }
  // "Do trees gossip?"
  return isBe || (start === 1 && isPluralNoun(first) && words.length > 1) ? start : 0;
}

/** "why I’m sad", as people say it, but "what I am". */
const shortened = (clause: string) =>
  (clause.split(' ').length > 6
    ? clause.replace(
        / (?<= \p{L}+ \p{L}+ \p{L}+ \p{L}+ )(?:next to|in|on|at|with|for|from|under|behind) [^ ]+(?: [^ ]+){0,3}$/u,
        '',
      )
    : clause
  )
    .replace(/\bI am (?=\p{L})/u, 'I’m ')
    .replace(/\b(you|we|they) are (?=\p{L})/u, '$1’re ')
    .replace(/\b(he|she|it|there) is (?=\p{L})/u, '$1’s ');

/**
 * Counted in words after the trimming; a longer question is not said again.
 */
const LONGEST = 11;

/** A question that was understood whole, said again by whoever was asked: "Can geese swim?" as "whether geese can swim". */
export function indirectOf(question: string, spelled: Ear['spelled']): Indirect | undefined {
  let text = question
    .replace(/[?!.].*/s, '')
    .replace(/[^\p{L}' ,-]/gu, '')
    .trim();
  // Small words and names pile up, as in "oh, well, so why", and each pattern takes one from the
  // front at a time, hence three passes.
  for (let i = 0; i < 3; i++) text = text.replace(small, '').replace(/^(\p{L}+), /u, '');
  text = text
    .replace(/,.*/s, '')
    .replace(/^(how|who|what|where|why|when)'s\b/, '$1 is')
    .replace(/^what're\b/, 'what are')
    .replace(/\b((?:any|some|every)(?:one|body)) (?:here|there)\b/, '$1')
    .replace(/\byou (?:two|both|all|three|guys|lot)\b/, 'we')
    .replace(/ or (?:is|are|do|does|did|am|was) .*/s, '')
    .replace(/^how come\b/, 'why it is that')
    .replace(
      /\b(?:on earth|the hell|the heck|the fuck|exactly|at least|even|really|actually|anyway|though|by the way|please|again|then)(?= |$)/g,
      '',
    )
    .replace(
      / (?<=\p{L}+ \p{L}+ \p{L}+ )(?:if|when|because|while|before|after|so that|and|but|that|who|which) .*/su,
      '',
    )
    .replace(/ +/g, ' ')
    .trim();
  if (text.startsWith('whether ')) {
    const own = text.split(' ').slice(1, LONGEST);
    if (own[0] === 'you') {
      const verb = own[1] === 'are' ? 'am' : (own[1] ?? '');
      return {
        by: 'whether',
        clause: shortened(`whether I ${[verb, turnedWords(own.slice(2), spelled)].join(' ')}`),
        isOfThem: true,
      };
    }
    return { by: 'whether', clause: `whether ${turnedWords(own, spelled)}`, isOfThem: false };
  }
  const words = text.split(' ');
  // "Why did you stop, Saoirse" often comes without its comma.
  if (
    words.length > 3 &&
    (words.includes('you') || words.includes('your')) &&
    spelled(words.at(-1)!) &&
    !/^(?:is|are|was|like|love|hate|know|about|with|to|from|of|for|at|the|and)$/.test(words.at(-2)!)
  )
    words.pop();
  if (words.length < 2 || words.length > LONGEST) return undefined;
  const isWh = /^(?:who|whom|whose|what|which|where|when|why|how)$/.test(words[0]!);
  // This is -1 when there is no auxiliary, as in "who paid you"; the steps below have to allow for
  // that.
  const at = words.findIndex(word => auxiliaries.has(word));
  // Without a question word, a question must begin with its auxiliary. Otherwise it may be a plain
  // statement.
  if (!isWh && at !== 0) return undefined;
  // Inside this function the name hides the pattern of the same name further down. In "what colour
  // is the balloon" it holds "what colour", which stays in front of the subject.
  const asked = words.slice(0, Math.max(at, 0));
  const by = isWh ? words[0]! : 'whether';
  const start = isWh ? turnedWords(asked, spelled) : 'whether';
  const after = words.slice(at + 1);
  // "Who paid you?" and "What is burning?" ask for the subject itself.
  const isBe = /^(?:is|are|am|was|were)(?:n't)?$/.test(words[at] ?? '');
  // Here the question word is itself the subject, so the order of words stays. After an auxiliary
  // such as "can", a pronoun, an article or a word known to spelled would be the real subject:
  // "who can swim" passes, "who can the goat see" does not.
  const isOfSubject =
    isWh &&
    /^(?:who|what|which|whose|how many)\b/.test(text) &&
    (at < 0 ||
      at > 4 ||
      (at > 1 && bases.has(words[1]!)) ||
      (isBe
        ? /ing$|ed$|^(?:in|on|under|behind|at|up|down|out|inside|here|next|wrong|left|missing|going|happening)$/.test(
            after[0] ?? '',
          )
        : !/^do|^did/.test(words[at]!) &&
          !pronouns.has(after[0] ?? '') &&
          !opening.test(after[0] ?? '') &&
          !spelled(after[0] ?? '')));
  if (isOfSubject) {
    // With no auxiliary, a verb has to be the second or third word, or this is no question that
    // can be said again.
    if (at < 0 && !isVerb(words[1]!) && !isVerb(words[2] ?? '')) return undefined;
    // What nobody turns round would only be pasted back.
    const isTurned = words.some(word => /^(?:you|your)$/.test(word));
    const short = at !== 1 ? [by, 'did', 'that'] : isBe ? [by, 'that', 'is'] : [by, words[1]!, 'do', 'that'];
    // A question with "you" or "your" changes when it is turned, so it may run to eight words
    // before it is cut short, others to five.
    const isLong = words.length > (isTurned ? 8 : 5);
    const said = !isLong ? words : words[1] === 'happens' ? [by, 'happens', 'then'] : short;
    return { by, clause: turnedWords(said, spelled), isOfThem: false };
  }
  if (at < 0 || !after.length) return undefined;
  const auxiliary = words[at]!;
  // A bare "how" with more than three words after it must leave room for a rest: "how is the old
  // goat today" gives "how the old goat is today".
  const isComplete = isWh && !/^(?:why|when)\b/.test(by) && !(by === 'how' && asked.length === 1 && after.length > 3);
  // Here everything after "be" would be taken for the subject, and more than five words are given
  // up.
  if (isBe && isComplete && after.length > 5) return undefined;
  const length = subjectLength(after, isBe, isComplete);
  // "Who does the cooking?"
  if (!length && by === 'who')
    return { by, clause: turnedWords(words.length > 5 ? ['who', 'does', 'that'] : words, spelled), isOfThem: false };
  if (!length) return undefined;
  const own = after.slice(0, length);
  const rest = after.slice(length);
  const subject = own.length === 1 && own[0] === 'you' ? 'I' : turnedWords(own, spelled, false);
  // A name may end in "s" too, so a last word that spelled knows does not make the subject plural.
  const isMany = !spelled(own.at(-1)!) && isPluralNoun(own.at(-1)!);
  const object = turnedWords(rest, spelled);
  // "Do you snore?" wants a yes or a no of whoever is asked.
  if (!isWh && subject === 'I') return undefined;
  // Empty parts are dropped before joining, so callers may pass an empty adverb or object without
  // leaving double spaces.
  const write = (...parts: string[]) => ({
    by,
    clause: shortened([start, subject, ...parts].filter(Boolean).join(' ')),
    isOfThem: subject === 'I' || subject.startsWith('my '),
  });
  if (/^(?:do|does|did)$/.test(auxiliary)) {
    const at = rest.findIndex(word => !adverbs.test(word));
    const [verb, ...others] = rest.slice(Math.max(at, 0));
    const how = rest.slice(0, Math.max(at, 0)).join(' ');
    // After "do" the verb stands in its plain form, so another form shows that the subject was not
    // split off rightly.
    if (!verb || verb !== baseOf(verb)) return undefined;
    const isOne = !/^(?:I|you|we|they|these|those)$/.test(subject) && !isMany;
    const form = auxiliary === 'did' ? pastOf(verb) : isOne ? byOneOf(verb) : verb;
    return write(how, form, turnedWords(others, spelled));
  }
  return write(agreeing(auxiliary, subject, isMany), object);
}

const asked =
  /^(?:(?:can|could|will|would|won't|may|might|shall|should) (?:you|i|we|somebody|someone|anybody|anyone)(?: please)?(?: all)?|would you (?:like|mind|care)(?: to)?|do you (?:want|mind|think (?:we|i) (?:should|could))(?: to)?|(?:i think |maybe |perhaps )?(?:we|you) (?:should|could|must|have to|need to|ought to|had better)|why don't (?:we|you)|let's|(?:is it ok(?:ay)?|am i allowed|are we allowed) (?:if i|to)|i want you to|please|everybody|everyone) /;
const LONGEST_FAVOUR = 6;

/** What somebody is asked to do, or to allow: "open the door", as they would say it again. */
export function favourIn(speech: string, spelled: Ear['spelled'], isOrder: boolean): string | undefined {
  let text = speech
    .replace(/^[\p{L}]+(?: [\p{L}]+)?, /u, '')
    .replace(/[?!.,;:].*/s, '')
    .trim();
  const [name = ''] = text.split(' ');
  // A name may also come without a comma; it goes together with the space after it.
  if (spelled(name)) text = text.slice(name.length + 1);
  const bare = text.replace(asked, '');
  // When no asking words were cut off, the speech counts as a favour only if the caller knows it
  // for an order.
  if (bare === text && !isOrder) return undefined;
  const words = bare
    .replace(/^(?:please|just|always|never|really) /, '')
    .replace(/ (?:please|now|if|when|because|so|and|but|then)\b.*$/, '')
    .match(/[\p{L}'-]+/gu);
  // The first word must be a verb in its plain form. A wish such as "like" or "want" names nothing
  // to be done.
  if (
    !words ||
    words.length > LONGEST_FAVOUR ||
    /^(?:like|want|mind|care|rather|be)$/.test(words[0]!) ||
    !isVerb(baseOf(words[0]!)) ||
    words[0] !== baseOf(words[0]!)
  )
    return undefined;
  return turnedWords(words, spelled);
}

const LONGEST_SAYING = 5;

/** A short statement, said again by whoever heard it: "your cat ate it". */
export function heardIn(speech: string, spelled: Ear['spelled']): string | undefined {
  // Commas stay attached to the words, so that the check below can turn down speech with a comma
  // in the middle.
  const words =
    speech
      .replace(/(?<![?!.,;:])[?!.,;:]+$/, '')
      .replace(/^(?:well|so|but|and|because|actually|also|oh),? /, '')
      .match(/[\p{L}',-]+/gu) ?? [];
  if (words.length < 3 || words.length > LONGEST_SAYING || words.some(word => word.includes(','))) return undefined;
  const [first = '', second = ''] = words;
  const isTold = pronouns.has(first) || opening.test(first) || spelled(first);
  if (!isTold) return undefined;
  const short = /^(i|you|we|they|he|she|it|that|there|this)'(m|re|ve|ll|d|s)$/.exec(first);
  const full = { m: 'am', re: 'are', ve: 'have', ll: 'will', d: 'would', s: 'is' };
  const subject = short?.[1] ?? first;
  const verb = short ? full[short[2] as 's'] : second;
  // Before such a word the "'s" may stand for "has" as well as "is", so nothing is said again.
  if (short?.[2] === 's' && /(?:en|ed|got|been)$/.test(second)) return undefined;
  // For other subjects the verb stays right when the persons are swapped; "i" and "you" change
  // places and need a new form.
  if (!/^(?:i|you)$/.test(subject)) return turnedWords(words, spelled);
  const own = subject === 'i' ? 'you' : 'I';
  const rest = words.slice(short ? 1 : 2);
  // "i was very cold" becomes "you were very cold", while a verb like "lost" fits both persons as
  // it is.
  const fitting = auxiliaries.has(verb) ? agreeing(verb, own, false) : verb;
  return [own, fitting, turnedWords(rest, spelled)].filter(Boolean).join(' ');
}

/** What somebody is asked to tell about: "my worst night" in "Tell me about your worst night". */
export function subjectIn(speech: string, { spelled }: Ear): string | undefined {
  const [, subject] =
    /\b(?:(?:tell|talk to|remind|speak to) (?:me|us)(?: \w+)? (?:about|of)|tell me the story of|describe|explain|what about|how about|what do you think (?:of|about)|what's your opinion (?:of|on|about)|do you know (?:anything )?about) ([\p{L}' -]+)/u.exec(
      speech,
    ) ?? [];
  const most =
    /^what(?:'s| is| was) (the (?:\p{L}+est|most \p{L}+|best|worst|first|last) \p{L}+ (?:that )?you[\p{L}' ]*)/u.exec(
      speech,
    )?.[1];
  const words = (most ?? subject)?.trim().split(' ') ?? [];
  return words.length && words.length <= (most ? 8 : 5) ? turnedWords(words, spelled) : undefined;
}

/** What stands last in "tea or coffee?" */
export const otherIn = (question: string): string | undefined =>
  / or ((?!not\b|else\b|what\b)[\p{L}'-]+(?: [\p{L}'-]+){0,2})[?. ]*$/u.exec(question)?.[1]?.replaceAll("'", '’');
