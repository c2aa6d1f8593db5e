/*
 * Recognises a short request to alter an existing character and turns it into a `Change`.
 * `changeIn` strips polite words, tries the patterns of `signs` in order and hands the captured
 * words to a small reader such as `having`, `being` or `without`. Messages that fit no pattern get
 * a few looser checks. An undefined result means that the message is no small change.
 */
import { table } from '../../kit/table';
import { byOneOf } from '../../language/inflect';
import { upperFirst } from '../../language/pronouns';
import { withStraightQuotes } from '../../language/quotes';
import { isVerb } from '../../storyteller/reading/verbs';
import { aboutThem, type Topic, topicOf } from './about';
import { callingIn, type Facts, noFacts, readFacts } from './index';
import { ageIn, genderIn, isGenderAlone } from './who';

/** What a small wish changes of somebody who is there already, and nothing else. */
export interface Change {
  /**
   * Holds empty facts when the wish only removes something or asks for something without giving
   * it.
   */
  told: Facts;
  /** Sentences with this word make way for what was told. */
  instead?: string;
  /** What is told with these words goes. */
  gone?: string[];
  /**
   * Set when the content itself is left open, as in "a better name" or "give her a secret".
   */
  wants?: 'name' | 'secret' | 'wants';
}

/**
 * These three are pasted into many patterns. They do not capture, so the gaps of a sign keep their
 * positions.
 */
const THEM = '(?:her|him|them|me|my character|the character)';
const THEIR = '(?:her|his|their|my|the)';
const THEY = '(?:she|he|they|i|it)';
const fillers =
  /^(?:please|and|also|but|well|ok|okay|hm+|oh|no|yes|hey|actually|maybe|perhaps|can you|could you|would you|i want you to|i'd like you to|let's|now|then)[, ]+/i;
/**
 * The lookbehinds let a match start only at the beginning of a run of spaces or marks, which
 * avoids trying again from each character inside it.
 */
const tail =
  /(?<![\s,.!?])[\s,.!?]+$|(?<![\s,])[\s,]+(?:please|too|as well|instead|now|then|though|at least)[\s.!?]*$/i;

/**
 * Anchored at both ends, so a sign must account for the whole text and its last gap takes all that
 * remains.
 */
const sign = (pattern: string) => new RegExp(`^${pattern}$`, 'i');
/** Each with what it makes of its gaps. The first that fits counts. */
const signs: [RegExp, (gaps: string[]) => Change | undefined][] = [
  [
    sign(`(?:.* )?(?:better|new|another|different|other|nicer|cooler|shorter) name`),
    () => ({ told: noFacts(), wants: 'name' }),
  ],
  [sign(`(?:call|name|rename) ${THEM}(?: to| as)? (.+)`), ([name]) => named(name!)],
  [sign(`(?:change )?${THEIR} name (?:to|is|should be|is now) (.+)`), ([name]) => named(name!)],
  [sign(`${THEY}(?:'s| is| should be| am) (?:called|named) (.+)`), ([name]) => named(name!)],
  [sign(`(?:change )?${THEIR} age (?:to|is|should be) (.+)`), ([age]) => being(age!)],
  [
    sign(`(?:remove|delete|drop|lose|cut|forget|skip|take (?:away|out|off)|get rid of|without|no more|no) (.+)`),
    ([what]) => without(what!),
  ],
  [
    sign(`${THEY} (?:doesn't|does not|don't|do not|no longer|isn't|is not|isn't) (.+?) any ?more`),
    ([what]) => without(what!),
  ],
  [sign(`add that (.+)`), ([what]) => said(what!)],
  [sign(`(?:give|get|buy|hand|lend|grant) ${THEM} (.+)`), ([what]) => having(what!)],
  [sign(`(?:let|make|have) ${THEM} (?:have|carry|wear|own|keep|hold|get) (.+)`), ([what]) => having(what!)],
  [sign(`(?:can|could|may|should) ${THEY} (?:have|get|carry|wear) (.+)`), ([what]) => having(what!)],
  [
    sign(`${THEY} (?:needs?|gets?|(?:should|could|must) (?:have|get|carry|wear)) (?!to )(.+)`),
    ([what]) => having(what!),
  ],
  [sign(`(?:add|include|with|plus) (.+)`), ([what]) => having(what!)],
  [
    sign(`(?:change|turn|make) ${THEIR} (hair|eyes|skin|beard|face|coat|voice|height) (?:to |into )?(.+)`),
    ([noun, how]) => shown(noun!, how!),
  ],
  [
    sign(`${THEIR} (hair|eyes|skin|beard|face|coat|voice) (?:should be|is|are) (.+)`),
    ([noun, how]) => shown(noun!, how!),
  ],
  [
    sign(`(the .+?) (?:should|could|must) be (.+)`),
    ([thing, how]) => told(`${upperFirst(thing!)} is ${how}`, 'habits'),
  ],
  [sign(`(?:make|let|have) ${THEM} (?:be |look |seem |sound )?(.+)`), ([how]) => being(how!)],
  [sign(`${THEY} (?:should|could|must|might|has to|needs to) be (.+)`), ([how]) => being(how!)],
  [sign(`(?:i'd like|i want|i'd prefer|i would like|i wish) ${THEM} (?:to be|were|was) (.+)`), ([how]) => being(how!)],
  [sign(`((?:a bit |a little |much |slightly )?(?:more|less) [a-z-]+)`), ([how]) => being(how!)],
];

const told = (text: string, topic: Topic = topicOf(text)): Change => ({ told: { ...noFacts(), [topic]: [text] } });

/**
 * Keeps at most four words, so a longer remark after "call her" does not become the name in full.
 */
const named = (name: string): Change => ({
  told: { ...noFacts(), name: name.split(' ').slice(0, 4).map(upperFirst).join(' ') },
});

const things: Record<string, Change['wants']> = table({
  secret: 'secret',
  wish: 'wants',
  goal: 'wants',
  dream: 'wants',
});
const isLook = (text: string) => topicOf(text) === 'looks';

/**
 * "a knife" becomes "Has a knife". What `topicOf` counts as looks stands without "Has", and a
 * mention of hair or eyes also sets `instead`, so that the old sentence about them makes way.
 */
function having(what: string): Change {
  // The article is cut before the lookup: "a goal" finds `goal` and asks for `wants`.
  const wanted = things[what.replace(/^an? /i, '').toLowerCase()];
  if (wanted) return { told: noFacts(), wants: wanted };
  const thing = aboutThem(what);
  const [noun] = /\b(?:hair|eyes)\b/i.exec(what) ?? [];
  return { ...told(isLook(what) ? upperFirst(thing) : `Has ${thing}`), instead: noun?.toLowerCase() };
}

/**
 * "change her hair to green" gives "Green hair" under looks and replaces the sentence with "hair".
 */
const shown = (noun: string, how: string): Change => ({
  ...told(`${upperFirst(how)} ${noun}`, 'looks'),
  instead: noun,
});

const seen = /^(?:taller|shorter|thinner|slimmer|bigger|smaller|stronger|prettier|uglier|broader)$/i;
const howMuch = /^(?:a bit |a little |much |slightly |even |far )/i;

/**
 * Tries the readings from narrow to broad: an age, a kind of person or gender, a visible
 * comparison, another comparison, an action, and finally a plain habit. The order matters, because
 * the last case accepts whatever reaches it.
 */
function being(how: string): Change {
  const plain = how.replace(howMuch, '');
  // `ageIn` is given words as they stand in a sentence, so "41" is passed as "is 41".
  const age = ageIn(['is', ...plain.split(' ')]);
  if (age) return { told: { ...noFacts(), age } };
  if (/^(?:an?|the) /i.test(plain) || isGenderAlone(plain)) {
    // The "she" only completes the sentence for `readFacts`. It says nothing about the character,
    // so the gender is taken from the bare words instead of from these facts. Where
    // `isGenderAlone` holds, no phrase is told and only the gender can change.
    const facts = readFacts(`she is ${plain}`);
    const gender = genderIn(plain, []);
    const { phrase, tempers } = facts;
    return {
      told: { ...noFacts(), ...(phrase && !isGenderAlone(plain) && { phrase, tempers }), ...(gender && { gender }) },
    };
  }
  if (seen.test(plain)) return told(`${upperFirst(plain)} than most`, 'looks');
  // "more patient" becomes "Is more patient than {she} used to be". The gap is left open, in the
  // form that `forGender` fills.
  if (/^(?:more|less) |^[a-z]{2,12}er$/i.test(plain))
    return told(`Is ${plain.toLowerCase()} than {she} used to be`, 'habits');
  const [verb = '', ...rest] = plain.split(' ');
  // "make her talk to moss" arrives as "talk to moss" and is read again as "she talks to moss". A
  // single word never takes this path.
  if (rest.length && isVerb(verb.toLowerCase())) return said(`she ${byOneOf(verb.toLowerCase())} ${rest.join(' ')}`);
  return { told: { ...told(`Is ${plain}`, 'habits').told, tempers: readFacts(plain).tempers } };
}

const small = /^(?:the|her|his|their|my|that|this|a|an|to|of|with|and|talk|has|have|like|any|more|part|about|thing)$/i;
/**
 * "talk to moss" leaves only "moss", since "talk" and "to" are in `small`. If no word is left
 * there is nothing to look for, and the result is undefined instead of an empty list.
 */
function without(what: string): Change | undefined {
  const gone = what
    .toLowerCase()
    .split(/[^\p{L}'-]+/u)
    .filter(word => word && !small.test(word));
  return gone.length ? { told: noFacts(), gone } : undefined;
}

/** "She has a dog called Pim" names the dog, and "her sister is a thief" says what the sister is. */
function said(sentence: string): Change {
  const [whose = '', whom = ''] = sentence.toLowerCase().split(' ');
  // A sentence about somebody else, such as "her sister Nora is a thief", is kept whole, because
  // reading it for facts would make the character the thief. "My character" is the character, so
  // it goes on to the reading below.
  if (/^(?:her|his|their|my)$/.test(whose) && whom !== 'character')
    return told(upperFirst(aboutThem(sentence, genderIn(undefined, [whose]))));
  // The name is dropped, since in "she has a dog called Pim" it belongs to the dog.
  const { name: _, ...facts } = readFacts(sentence);
  const { phrase, age, gender, ...lists } = facts;
  // A gender alone is not enough, because it comes with a mere "she". The sentence itself is then
  // told, so its content is not lost.
  if (phrase || age || Object.values(lists).some(list => list.length)) return { told: facts };
  return told(upperFirst(aboutThem(sentence, gender ?? genderIn(undefined, [sentence.split(' ')[0] ?? '']))));
}

/**
 * Tells "a botanist", who may be a new character, from "a hat", which is something to own. The
 * ending "er" or "or" counts only if the rest is a verb, as "talk" is in "talker".
 */
const isPerson = (phrase: string) =>
  Boolean(callingIn(phrase) || genderIn(phrase, [])) ||
  /(?:ist|ian|eer|man|woman|ess|smith|monger|keeper|maker|wright)$/i.test(phrase) ||
  (/(?:er|or)$/i.test(phrase) && isVerb((phrase.split(' ').at(-1) ?? '').toLowerCase().replace(/(?:er|or)$/, '')));

/** The small wish in a message, or undefined where somebody is described anew or something else is said. */
export function changeIn(message: string): Change | undefined {
  // Curly apostrophes have to become straight ones first, since the patterns know only those.
  let text = withStraightQuotes(message).replace(/["*_]/g, '').replace(/\s+/g, ' ').trim().slice(0, 300);
  // Removing one word can expose another, so this repeats until nothing changes. "ok, please add a
  // hat too, please" first becomes "please add a hat too" and then "add a hat".
  for (let before = ''; before !== text; ) {
    before = text;
    text = text.replace(tail, '').replace(fillers, '');
  }
  // More than one sentence tells of somebody.
  if (!text || /[.!?;\n]/.test(text)) return undefined;
  // The first sign that fits decides, even if its reader returns undefined.
  for (const [pattern, read] of signs) {
    const gaps = pattern.exec(text);
    if (gaps) return read(gaps.slice(1));
  }
  const phrase = /^(?:an?|the) ([^,]+)$/i.exec(text)?.[1];
  // Only the words before "who", "called" and the like are judged, so "a dog called Pim" is tested
  // as "dog". A person falls through to undefined.
  if (phrase && !isPerson(phrase.split(/ (?:who|that|with|from|called|named|in|of) /i)[0]!)) return having(text);
  // Catches a bare look such as "green hair". The limit of four words keeps longer descriptions
  // out.
  if (!phrase && text.split(' ').length <= 4 && /\b(?:hair|eyes|scars?|beard|glasses|freckles)$/i.test(text))
    return having(text);
  // `THEIR` includes "the", which may begin a sentence about something else, so that word is ruled
  // out again.
  return new RegExp(`^(?:${THEY}|${THEIR})(?:'s|'re|'ve)? `, 'i').test(text) && !/^the /i.test(text)
    ? said(text)
    : undefined;
}
