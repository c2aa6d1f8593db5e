/*
 * Rewrites what a player says into text about the persona, and sorts such text by topic.
 * toThirdPerson drops the subject, inflects the verbs and puts placeholders where words depend on
 * the pronoun, so that a text can be filled in later for any gender. findTopicOfStatement then
 * works on that result and recognizes its "{Her}" placeholder.
 */
import { table } from '../../../kit/table';
import { baseFormsOfIrregularVerbs, thirdPersonSingularOf } from '../../language/inflect';
import type { Gender } from '../../language/pronouns';
import { isVerb } from '../../storyteller/reading/verbs';

const shortForms: Record<string, string> = table({
  "i'm": 'i am',
  "i've": 'i have',
  "i'd": 'i would',
  "i'll": 'i will',
  "she's": 'she is',
  "he's": 'he is',
  "they're": 'they are',
  "they've": 'they have',
});
const thirdPersonVerbs: Record<string, string> = table({
  am: 'is',
  are: 'is',
  were: 'was',
  have: 'has',
  do: 'does',
  "don't": "doesn't",
  "haven't": "hasn't",
  "aren't": "isn't",
  "weren't": "wasn't",
});

/**
 * Left out are irregular verbs whose past looks like the present, such as "put". In the rule for
 * -ed, the letter before it keeps "need" and "feed" out. Expects lower case.
 */
export const isPastTenseVerb = (verb: string): boolean =>
  (baseFormsOfIrregularVerbs.has(verb) && !/^(?:read|put|cut|let|hit|hurt|set|cost)$/.test(verb)) ||
  (verb.length > 3 && /[^e]ed$/.test(verb));

const adverb = /^(?:never|always|often|sometimes|only|still|once|just|really|also|[a-z]{3,20}ly)$/;
const auxiliary =
  /^(?:can|could|will|would|must|may|might|should|can't|cannot|couldn't|won't|wouldn't|had|did|didn't|wasn't|hadn't|used|was|is|has|does|doesn't|isn't)$/;
/**
 * Says nothing about whether the word is a verb at all; where that is in doubt, isVerb has to be
 * asked too.
 */
const isPresent = (verb: string) => !auxiliary.test(verb) && !isPastTenseVerb(verb);

export const thirdPersonPlaceholders: Record<Gender, Record<string, string>> = {
  she: { she: '{she}', her: '{her}', hers: '{hers}', herself: '{self}' },
  he: { he: '{she}', him: '{them}', his: '{her}', himself: '{self}' },
  they: { they: '{she}', them: '{them}', their: '{her}', theirs: '{hers}', themself: '{self}', themselves: '{self}' },
};
const first = { i: '{she}', me: '{them}', my: '{her}', mine: '{hers}', myself: '{self}' };

/**
 * Words that can follow "her" if it is an object, as in "saw her and left". Before other words it is a possessive, as
 * in "her coat".
 */
const ends = /^(?:and|but|to|in|on|at|with|for|when|because|if|,)$/;

/** Converts a statement to the third person: "I talk to my moss" becomes "talks to {her} moss". */
export function toThirdPerson(said: string, gender?: Gender): string {
  // First-person words are replaced in any case, but "she" or "his" only if the gender is given;
  // otherwise they stay as written.
  const gaps: Record<string, string> = { ...first, ...(gender && thirdPersonPlaceholders[gender]) };
  const all = said.split(' ').flatMap(word => shortForms[word.toLowerCase()]?.split(' ') ?? word);
  const start = /^(?:and|but|also|who|that|which|because|so|then)$/i.test(all[0] ?? '') ? 1 : 0;
  const subject = /^(?:i|she|he|they)$/i.test(all[start] ?? '') ? all[start]!.toLowerCase() : undefined;
  const words = all.slice(start + (subject ? 1 : 0));

  // Adds the verb that is missing in short statements: "always late" becomes "is always late".
  const [how = '', what = ''] = words.map(word => word.toLowerCase());
  if (!subject && adverb.test(how) && what && !isVerb(what) && !auxiliary.test(what)) words.unshift('is');

  let isThirdPersonNeeded = subject === 'i' || subject === 'they';
  // Kept apart because the flag above is switched off after each verb, while this still tells
  // whether later verbs need an ending.
  const isMany = isThirdPersonNeeded;
  return words
    .map((word, i) => {
      const small = word.toLowerCase();
      const next = words[i + 1]?.toLowerCase() ?? '';
      if (isThirdPersonNeeded && adverb.test(small)) return word;
      if (isThirdPersonNeeded) {
        isThirdPersonNeeded = false;
        return thirdPersonVerbs[small] ?? (isPresent(small) ? thirdPersonSingularOf(small) : word);
      }
      if (isMany && /^(?:and|but|or)$/.test(small)) isThirdPersonNeeded = isVerb(next) && isPresent(next);
      if (small === 'her' && gaps.her && (!next || ends.test(next))) return '{them}';
      // Asks for own keys, as a word like "constructor" would otherwise find an inherited member
      // of the object.
      const gap = Object.hasOwn(gaps, small) ? gaps[small] : undefined;
      // A placeholder at the start gets a capital: "my mother left" becomes "{Her} mother left".
      if (gap) return i ? gap : gap.replace(/\{(.)/, (_, letter: string) => `{${letter.toUpperCase()}`);
      return gaps[words[i - 1]?.toLowerCase() ?? ''] === '{she}' ? createVerbPlaceholder(small) : word;
    })
    .join(' ')
    .replaceAll(' ,', ',');
}

/** Replaces a verb by a placeholder, because it depends on the pronoun: "she has", but "they have". */
export function createVerbPlaceholder(verb: string) {
  if (/^(?:am|is|are)$/.test(verb)) return '{verb:be}';
  if (/^(?:have|has)$/.test(verb)) return '{verb:have}';
  if (!/^[a-z]+$/.test(verb) || adverb.test(verb) || !isPresent(verb)) return verb;
  // "carries" gives "carry". Short words are kept from this rule, so "dies" loses only its s and
  // gives "die".
  if (/[^aeiou]ies$/.test(verb) && verb.length > 4) return `{verb:${verb.slice(0, -3)}y}`;
  // "watches" gives "watch" and "goes" gives "go"; a double s at the end, as in "kiss", is left
  // alone.
  const base = /(?:sh|ch|x|z|o|ss)es$/.test(verb) ? verb.slice(0, -2) : verb.replace(/(?<!s)s$/, '');
  return `{verb:${base}}`;
}

export type PersonaTopic = 'looks' | 'habits' | 'past' | 'wants' | 'fears' | 'secret' | 'ties';

/**
 * The order is the precedence: a secret about a wish counts as a secret.
 */
const signs: [PersonaTopic, RegExp][] = [
  ['secret', /\b(?:secret|secretly|nobody knows|no one knows|hides that|pretends)\b/i],
  [
    'wants',
    /^(?:wants?|wanted|dreams? of|hopes?|wish(?:es)?|looking for|is looking for|looks for|searching for|searches for|is searching for|seeks?|needs?|must find|has to find)\b/i,
  ],
  ['fears', /^(?:is (?:afraid|scared|terrified)|afraid of|scared of|fears?|dreads?)\b/i],
  [
    'past',
    /^(?:comes from|was|used to|once)\b|\b(?:years? ago|as a (?:child|boy|girl|kid)|childhood|grew up|was born|orphaned)\b/i,
  ],
  [
    'looks',
    /\b(?:hair|haired|eyes?|eyed|tall|short|slim|thin|scars?|scarred|freckles?|freckled|beard|moustache|glasses|spectacles|tattoos?|tattooed|skin|wears?|wearing|dressed|coat|hat|face|smile|teeth|braids?|curls?|curly|horns?|wings|tail|limp|limps|looks like)\b/i,
  ],
];

export function findTopicOfStatement(text: string): PersonaTopic {
  const sign = signs.find(([, words]) => words.test(text));
  const verb = text.split(' ').find(word => !adverb.test(word.toLowerCase()) && !/^\{[Hh]er\}$/.test(word)) ?? '';
  const isTold = isPastTenseVerb(verb.toLowerCase()) || /^\{Her\} /.test(text);
  // A look told in the past is an event: "Lost an eye" belongs to the past despite the eye. Other
  // signs hold in any tense, and text without a sign is past or habit by its verb.
  return sign && (sign[0] !== 'looks' || !isTold) ? sign[0] : isTold ? 'past' : 'habits';
}
