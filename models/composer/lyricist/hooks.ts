/*
 * Chooses the short phrase that a chorus repeats. `findChorusHook` tries its sources in order: the
 * hook of the theme, then an address, name or sentence for a hero who is a person, then the name
 * or description of something else. `shortenForChorus` brings long text closer to nine syllables
 * by cutting where a new part begins. `chorusPhraseOrDefault` replaces a missing or empty-sounding
 * phrase with one that suits the theme.
 */
import { table } from '../../../kit/table';
import type { LyricFact } from './facts';
import { capitalizeLine, countSyllables, removeFinalPunctuation } from './lines';
import type { SongSubject } from './songSubject';
import type { SongTheme } from './words/theme';

const MAX_HOOK_SYLLABLES = 9;
const JOINT =
  /^(?:in|on|at|without|with|near|by|from|for|after|before|across|through|over|since|when|while|because|until|and|but|who|that|called|to|of|as|under|where|every|next|last|during|behind|so|then)$/i;
/**
 * Words that can't end a phrase, because they need the word after them.
 */
const CLINGS = /^(?:the|a|an|my|our|your|his|her|to|of|in|on|at|and|is|are|was|were|not|that|who)$/i;

/**
 * Cuts from the end, one part at a time: "the old man with the dog in the house by the sea" has
 * twelve syllables and loses "by the sea". The first two words are kept, and text without a place
 * to cut stays long, so nine syllables are not guaranteed.
 */
export function shortenForChorus(text: string) {
  let words = removeFinalPunctuation(text).split(' ');
  const clause = words.findIndex(
    (word, i) => i > 1 && /^(?:where|when|who|that|which|because|while|but|so)$/i.test(word),
  );
  if (clause > 0 && countSyllables(text) > MAX_HOOK_SYLLABLES + 1) words = words.slice(0, clause);
  while (words.length > 2 && countSyllables(words.join(' ')) > MAX_HOOK_SYLLABLES) {
    // The phrase is not cut at the "and" of "between … and …".
    const at = words.findLastIndex(
      (word, i) => i > 1 && JOINT.test(word) && !(word === 'and' && words[i - 2] === 'between'),
    );
    if (at < 2) break;
    words = words.slice(0, at);
    // A time such as "the night" in front of the cut introduced the part that is now gone, so it
    // goes too.
    if (
      words.length > 3 &&
      /^the (?:night|day|morning|evening|week|year|minute|hour)$/i.test(words.slice(-2).join(' '))
    )
      words = words.slice(0, -2);
    while (words.length > 2 && CLINGS.test(words.at(-1)!)) words.pop();
  }
  return words.join(' ');
}

/**
 * Something introduced as "a dragon and a knight" is known by the time of the chorus: "the dragon
 * and the knight".
 */
export const withDefiniteArticles = (text: string) => text.replace(/^an? /i, 'the ').replace(/ and an? /g, ' and the ');
export const PARTNER_PATTERN = /\b(?:wife|husband|girlfriend|boyfriend|fianc\p{L}+|partner|crush)\b/iu;

/**
 * Goes from personal to general, and always finds something: "my best friend from school" becomes
 * "my friend", "our new boss" becomes "Boss".
 */
function findFormOfAddress({ name, call, text }: SongSubject) {
  if (call ?? name) return call ?? name;
  const little = /^(?:an?|the|my|our) (?:little|baby|small|tiny|sleepy) (\p{L}+)$/iu.exec(text)?.[1];
  if (little) return `little ${little}`;
  if (PARTNER_PATTERN.test(text)) return 'my love';
  if (/\b(?:baby|newborn|child|little (?:girl|boy|one))\b/i.test(text)) return 'little one';
  const own =
    /^(?:my|our) (?:\S+ )*?(friends?|sister|brother|son|daughter|boss|teacher|team|colleagues?|neighbou?rs?)\b/i.exec(
      text,
    )?.[1];
  if (own) return /^(?:boss|teacher)$/i.test(own) ? capitalizeLine(own) : `my ${own.toLowerCase()}`;
  if (/^(?:my|our) /i.test(text)) return shortenForChorus(text);
  return /^the /i.test(text) ? shortenForChorus(text.slice(4)) : 'my dear';
}

const NAME_AFTER_CALLED = /\b(?:called|named) ((?:\p{Lu}[\p{L}'-]+ ?)+)/u;

/**
 * Uses the first fact about the hero that is short enough and doesn't end in a clinging word. A
 * person gets "who", which makes a phrase to call out, and a limit of eight syllables instead of
 * ten.
 */
function findShortSentence(hero: SongSubject, facts: readonly LyricFact[]) {
  const does = facts
    .filter(({ clause }) => clause.who === hero.text)
    .map(({ clause }) => shortenForChorus(clause.does.split(',')[0]!));
  const said = does.map(one =>
    hero.isSomebody ? `${withDefiniteArticles(hero.text)} who ${one}` : `${withDefiniteArticles(hero.text)} ${one}`,
  );
  const longest = hero.isSomebody ? MAX_HOOK_SYLLABLES - 1 : MAX_HOOK_SYLLABLES + 1;
  return said.find(one => countSyllables(one) <= longest && !CLINGS.test(one.split(' ').at(-1)!));
}

/**
 * Matches the whole phrase, so "the night" is refused but "the night train" is allowed.
 */
const UNREPEATABLE_PHRASES =
  /^(?:(?:the|an?|this|that) (?:person|people|man|woman|guy)|(?:(?:the|an?|my|our|his|her|this|that|some|all) )?(?:\p{L}+ly |last |first |next |new |old )?(?:scenes?|songs?|things?|stuff|nights?|days?|words?|ways?|times?|years?|months?|weeks?|everything|something|nothing|ones?|lot|bit|parts?|kinds?|sorts?|story|film|movie|end|start|place|fact|reason|idea|character|hero|voice|version|moment|occasion|group|number|half|rest|others?|and|or|but|not|no|yes|for|with|about|of|in|on|at|to|from|by|is|are|was|were|it|he|she|they|we|you|i|me|him|us|them|who|what|when|where|why|how|please|just|only|here|there|now|then|so|too))$/iu;
const DEFAULT_CHORUS_PHRASES: Readonly<Record<string, string>> = table({
  mourning: "You're still here with me",
  missing: 'Come home, come home',
  love: 'Come dance with me',
  friend: 'You and me',
  two: 'You and me',
  family: 'This one is for you',
  child: 'Look at you now',
  pet: 'Good old friend',
  breakup: 'And then you were gone',
  'better off': "I'm better off without you",
  roast: 'What would we do without you',
  'fed up': "I've had enough",
  villain: 'Lock your windows, bar your door',
  battle: 'Hold the line',
  tale: 'Tell it once again',
  party: 'One more time',
  quiet: 'Let it rain',
  motivation: 'One more time',
  sport: 'Sing it for us',
});

/**
 * Also refuses text without two letters in a row, such as a number or punctuation.
 */
export const chorusPhraseOrDefault = (found: string | undefined, theme: SongTheme) =>
  !found || UNREPEATABLE_PHRASES.test(found.trim()) || !/\p{L}{2}/u.test(found)
    ? (DEFAULT_CHORUS_PHRASES[theme.name] ?? 'Sing it with me')
    : found;

/** Finds the phrase that the chorus repeats; undefined if a sentence from the prompt fits better than a name. */
export function findChorusHook(
  theme: SongTheme,
  hero: SongSubject | undefined,
  facts: readonly LyricFact[],
  called: string | undefined,
  things: readonly string[],
) {
  const name = hero && findFormOfAddress(hero);
  // The replacements are functions so that a `$` in a name is inserted as it is.
  if (theme.hook)
    return theme.hook.replace('{N}', () => name ?? 'my dear').replace('{little}', () => hero?.name ?? 'little one');
  if (hero?.isSomebody) {
    // In a song about a breakup, a sentence such as "You took the dog" fits better than the name.
    if ((/^(?:he|she|they)$/.test(hero.text) || /^(?:better off|breakup)$/.test(theme.name)) && facts.length)
      return undefined;
    // Pairs the target of a roast with an object from the facts. An article is removed before
    // "the" is added, so "a car" gives "the car" and "socks" gives "the socks".
    const o = facts.find(fact => fact.o)?.o;
    if (theme.name === 'roast' && hero.name && o)
      return `${hero.name} and ${/^(?:the|my|our|his|her) /.test(o) ? o : `the ${withDefiniteArticles(o).replace(/^the /, '')}`}`;
    if (theme.isSungTo) return findFormOfAddress(hero);
    return (
      hero.name ??
      (/^(?:my|our) /i.test(hero.text) ? undefined : findShortSentence(hero, facts)) ??
      shortenForChorus(withDefiniteArticles(hero.text))
    );
  }
  if (!hero && !called && facts.length) return undefined;
  // A capitalized name after "called" or "named" comes first. The hero's own name is used for "the
  // village Arlen", which ends with it, but not for "the Arlen bridge", where it is part of a
  // longer description.
  const place =
    NAME_AFTER_CALLED.exec(called ?? hero?.text ?? '')?.[1]?.trim() ??
    (called || (/^(?:the|an?) /i.test(hero?.text ?? '') && !hero!.text.endsWith(hero!.name ?? ' '))
      ? undefined
      : hero?.name);
  const whole = hero && !called ? findShortSentence(hero, facts) : undefined;
  return place ?? whole ?? shortenForChorus(called ?? withDefiniteArticles(hero?.text ?? things[0] ?? 'this song'));
}
