/*
 * Cuts a prompt into phrases of plain lower-case words, each with the small words, negation and
 * punctuation that came before it. The text is translated, freed of artist styles and has its
 * compounds replaced before it is read word by word. A last pass joins phrases that describe the
 * same thing, with `hasNoun` from the caller deciding which ones can stand alone.
 */
import { compoundPhraseReplacements, thingByWord } from './nouns';
import type { PromptPhrase } from './phrase';
import { translateToEnglish } from './translateToEnglish';

const MAX_LENGTH = 3000;
const PHRASE_STARTS = new Set(
  (
    'hurdling coiling ' +
    'a an the this that these those some my your our its and with wearing in on at his her hers their by under beside near holding lifting but of from to ' +
    'through over above behind between into onto against around across along inside outside while who which is are was has have having next ' +
    'before after during as like for instead then also plus including upon crossing riding driving toward towards below beneath atop amid among within she he they it him them where'
  ).split(' '),
);
const LESS = new Set('no without remove removing minus delete erase replace not never'.split(' '));

const LOOKS = /\b(?:hair|eyes|skin|beard|dress|coat|cloak|jacket|shirt|robe|armou?r)\b/;

export const ARTIST_STYLE_PATTERN =
  /\b(?:in the style of|styled? like|inspired by|by|drawn by|painted by)\s+(?:the\s+)?(?=[A-Z])[^,.;]*/g;

const ANY_COMPOUND = new RegExp(compoundPhraseReplacements.map(([{ source }]) => source).join('|'), 'i');

/**
 * Turns "knight's" into "knight", but leaves "it's" alone because fewer than three letters precede
 * the apostrophe.
 */
const plain = (word: string) => word.replace(/^(\p{L}{3,})(?:'s|’s)$/u, '$1');

export function splitIntoPhrases(text: string, hasNoun: (tokens: string[]) => boolean): PromptPhrase[] {
  // Styles must go before lower-casing, since their pattern recognises a name by its capital
  // letter.
  let spoken = translateToEnglish(text.slice(0, MAX_LENGTH)).replace(ARTIST_STYLE_PATTERN, '').toLowerCase();
  // One combined test spares most texts the loop. A plural stays plural if the replacement is a
  // known thing without a final "s".
  if (ANY_COMPOUND.test(spoken))
    for (const [words, one] of compoundPhraseReplacements)
      spoken = spoken.replace(words, found =>
        /[^s]s$/.test(found) && !/s$/.test(one) && thingByWord.has(one) ? `${one}s` : one,
      );
  const phrases: PromptPhrase[] = [];
  let current: PromptPhrase = { tokens: [], opens: [], isLess: false, after: '' };
  // Without words so far, the phrase stays open and keeps its small words and negation, so "with
  // no gloves" becomes one phrase.
  const next = (after: PromptPhrase['after']) => {
    if (current.tokens.length) {
      phrases.push(current);
      current = { tokens: [], opens: [], isLess: false, after };
    } else if (after) current.after = after;
  };
  // Digits and hyphens match nothing and separate words: "t-shirt" gives "t" and "shirt".
  for (const [token] of spoken.matchAll(/[\p{L}'’]+|[,.;:!?\n()]/gu)) {
    const word = plain(token);
    if (/^[,.;:!?\n()]$/.test(word)) next(/[,;:()]/.test(word) ? ',' : '.');
    else if (LESS.has(word)) {
      next('');
      current.isLess = true;
    } else if (PHRASE_STARTS.has(word)) {
      // In "long and red hair", both adjectives describe the hair.
      if (word === 'and' && current.tokens.length && !hasNoun(current.tokens)) continue;
      next('');
      current.opens.push(word);
    } else current.tokens.push(word);
  }
  next('');
  // An adjective without a noun describes the noun before it, as in "her hair short and black".
  return phrases.reduce<PromptPhrase[]>((list, phrase) => {
    const before = list.at(-1);
    const isMore =
      before && phrase.opens.join() === 'and' && !phrase.after && !phrase.isLess && !hasNoun(phrase.tokens);
    // Adds to the earlier phrase in place, so "hair short" becomes "hair short black". Nouns
    // outside LOOKS keep the phrases separate.
    if (isMore && LOOKS.test(before.tokens.join(' '))) before.tokens.push(...phrase.tokens);
    // In "a stack of books" or "on the back of a turtle", only the last noun is drawn.
    else if (before && phrase.opens[0] === 'of' && !phrase.after && !hasNoun(before.tokens))
      list.splice(-1, 1, {
        ...before,
        opens: [...before.opens, ...phrase.opens.slice(1)],
        tokens: [...before.tokens, ...phrase.tokens],
      });
    else list.push(phrase);
    return list;
  }, []);
}
