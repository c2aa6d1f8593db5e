/*
 * Rewrites a typed wish in four passes, so that names stand out by their capital. The first two
 * raise small words that pass isName, judged by the words around them. The last two match only
 * capitalised words, so they must run afterwards: one folds a list of looks into a phrase, the
 * other restores a missing apostrophe.
 */
import { isKnownWord } from '../drawing/reading/naming';
import { mensNames, womensNames } from '../language/firstNames';
import { isEnglishWord } from '../language/wordClasses';
import { forms } from './verbs';

/** "zara kisses kael": whoever types in a hurry writes names small. */
export const christened = (wish: string) =>
  wish
    .replace(DOING, (name, next: string) =>
      isName(name) && (next === 'and' || isDone(next) || (isFirstName(name) && /ing$/.test(next))) ? large(name) : name,
    )
    .replace(MET, name => (isName(name) ? large(name) : name))
    .replace(LISTED, (_, name: string, looks: string) => `${name}${lookingLike(looks)} `)
    .replace(OWNING, (all, name: string) => (isName(name.toLowerCase()) ? `${name}'s` : all));

const WORN = 'coat|jacket|dress|hoodie|cloak|suit|robe|raincoat|shirt|jumper|cape|uniform';
/** "Kael, white hair, red eyes, black coat, walks" */
const LISTED = new RegExp(
  `(?<!\\p{L})(\\p{Lu}\\p{Ll}{2,13})((?:, (?:[\\p{L}-]{2,12} ){1,2}(?:hair|curls|eyes|beard|scarf|${WORN})){1,4}),? `,
  'gu',
);
const isClothes = new RegExp(`(?:${WORN}|scarf)$`, 'u');
/**
 * ", white hair, red eyes, black coat" becomes " in a black coat with white hair and red eyes".
 * The leading comma yields an empty piece, which the filter drops.
 */
function lookingLike(list: string) {
  const looks = list.split(', ').filter(Boolean);
  const worn = looks.filter(look => isClothes.test(look)).map(look => `in a ${look}`);
  const own = looks.filter(look => !isClothes.test(look));
  // Only the first garment is kept; further ones are lost.
  return ` ${[...worn.slice(0, 1), ...(own.length ? [`with ${own.join(' and ')}`] : [])].join(' ')}`;
}

/** "Sets Grimsbys hat on fire" */
const OWNING =
  /\b(\p{Lu}\p{Ll}{2,13})s(?= (?:(?:old|new|red|big|little|favou?rite) )?(?:hat|cap|coat|scarf|hand|face|head|hair|nose|back|shoulder|sword|phone|letter|book|house|car|bike|horse|dog|cat|room|bed|door|wedding|birthday)\b)/gu;
/**
 * The next word is captured but not consumed, so it can be matched as a name itself.
 */
const DOING = /(?<=^|\band |\bwhile |[,.;] ?)\p{Ll}{3,14}(?= (\p{L}+))/gu;
/** Nobody hugs a word that was only mistyped. */
const MET =
  /(?<=\b(?:and|kiss(?:es|ing)?|hugs?|hugging|fights?|fighting|meets?|meeting|loves?|loving|marr(?:y|ies|ying)|saves?|saving|with|vs\.?|versus) )\p{Ll}{3,14}(?=$|[,.;!]| (?:in|on|at|and|with|under|while|before|by)\b)/gu;

/** "Juno making toast" */
const isDone = (word: string) => forms.has(word.toLowerCase()) || /^\p{Ll}{2,12}ing$/u.test(word);
/** "Juno" and "julian" stand in dictionaries as well. */
const isFirstName = (word: string) => mensNames.has(word) || womensNames.has(word);
/**
 * Expects small letters. A first name is excused from the dictionary check only, not from the
 * other two.
 */
const isName = (word: string) => (!isEnglishWord(word) || isFirstName(word)) && !isKnownWord(word) && !isDone(word);
const large = (name: string) => `${name[0]!.toUpperCase()}${name.slice(1)}`;
