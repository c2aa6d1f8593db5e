/*
 * Finds out how a text speaks about its persona and writes new sentences in the same way.
 * detectGrammaticalPerson derives first name, gender and person from narration;
 * toSentenceWithPlaceholders turns a short note into a neutral sentence, which
 * fillPersonPlaceholders then fills for that speaker. isAboutOtherPerson keeps sentences about
 * relatives and friends out of the gender search.
 */
import { removeSpeechAndThoughts } from '../../language/narrationText';
import { fillPronounPlaceholders, type Gender, lowerFirst, upperFirst } from '../../language/pronouns';
import { createVerbPlaceholder } from '../reading/statements';
import { isRelativeOrFriend } from '../words/related';
import { splitSentenceIntoParts } from './clauses';
import { type PositionedSentence, splitPositionedSentences } from './sentences';

export interface GrammaticalPerson {
  name: string;
  gender?: Gender;
  person?: 'i' | 'you';
}

const OWN = /(?<![\p{L}'’])I(?:['’]m|['’]ve|['’]d| \p{Ll})/u;
const ADDRESSED = /^You(?:['’]re|['’]ve| \p{Ll})/mu;
/**
 * "they" alone often means other people, so it counts only in "they/them", "they are" and "they
 * have".
 */
const SPOKEN =
  /\b(?:(?<she>she|her|hers|she\/her)|(?<he>he|him|his|he\/him)|(?<they>they\/them|they are|they have))\b/i;

export function detectGrammaticalPerson(text: string, name: string, known?: Gender): GrammaticalPerson {
  const told = removeSpeechAndThoughts(text);
  const own = splitPositionedSentences(told).filter(one => !isAboutOtherPerson(one));
  const { groups = {} } = SPOKEN.exec(own.map(one => one.text).join('. ')) ?? {};
  // One match fills one group, so the earliest pronoun decides; the known gender is used if there
  // is none.
  const gender = (['she', 'he', 'they'] as const).find(one => groups[one]) ?? known;
  // "I" wins if a text has both forms.
  const person = OWN.test(told) ? 'i' : ADDRESSED.test(told) ? 'you' : undefined;
  return { name: name.split(' ')[0] ?? '', gender, person };
}

/**
 * "Her brother is tall" is about somebody else, while the fragment "Her brother" is not, because
 * its first part is no clause.
 */
export function isAboutOtherPerson({ text }: Pick<PositionedSentence, 'text'>): boolean {
  const [first = '', ...rest] = text.split(/[^\p{L}'’-]+/u);
  return (
    /^(?:her|his|their|my|your|the|an?|one)$/i.test(first) &&
    rest.slice(0, 3).some(isRelativeOrFriend) &&
    splitSentenceIntoParts(text)[0]?.kind === 'clause'
  );
}

const OWN_WORDS = {
  i: new Map([
    ['she', 'I'],
    ['her', 'my'],
    ['them', 'me'],
    ['hers', 'mine'],
    ['self', 'myself'],
    ['be', 'am'],
  ]),
  you: new Map([
    ['she', 'you'],
    ['her', 'your'],
    ['them', 'you'],
    ['hers', 'yours'],
    ['self', 'yourself'],
    ['be', 'are'],
  ]),
};

export function fillPersonPlaceholders(text: string, { gender, person, name }: GrammaticalPerson): string {
  const sentence = text.replace(OWN_SUBJECT_MARK, '');
  if (person) {
    const own = OWN_WORDS[person];
    // Verbs without an entry keep their base form, which fits both "I" and "you": "{verb:have}"
    // gives "have", "{verb:be}" gives "am" or "are".
    const filled = sentence
      .replace(/\{verb:(\w+)\}/g, (_, verb: string) => own.get(verb) ?? verb)
      .replace(/\{(\w+)\}/g, (gap, word: string) => own.get(word.toLowerCase()) ?? gap);
    return upperFirst(filled);
  }
  if (gender) return fillPronounPlaceholders(sentence, gender);
  // Without a known gender the name is the subject and needs a singular verb, though later
  // pronouns are "they". For Anna, "{She} {verb:have} a knife" becomes "Anna {one:have} a knife";
  // the renamed gap outlasts the filling for "they" and is then filled as for "she", giving "Anna
  // has a knife".
  return fillPronounPlaceholders(
    name
      ? fillPronounPlaceholders(
          sentence.replace(/^\{She\}/, () => name).replace(/^(\S+ )\{verb:/, '$1{one:'),
          'they',
        ).replace(/\{one:(\w+)\}/, (_, verb: string) => fillPronounPlaceholders(`{verb:${verb}}`, 'she'))
      : sentence,
    'they',
  );
}

/** Marks a sentence that has its own subject, such as "Anna survived". */
export const OWN_SUBJECT_MARK = '{=}';

/** Turns "Has a knife" into a sentence with placeholders: "{She} {verb:have} a knife". */
export function toSentenceWithPlaceholders(text: string): string {
  // This also lets sentences with OWN_SUBJECT_MARK through, as the mark starts with a brace.
  if (/^\{/.test(text)) return text;
  const [part] = splitSentenceIntoParts(text);
  const [first = '', ...rest] = text.split(' ');
  if (part?.kind === 'clause') return text;
  if (part?.kind === 'deed' || /^quit\b/i.test(text) || /^(?:has|is)$/i.test(first)) {
    // Later deeds share the subject, so their verbs need placeholders too: "Has a knife and hates
    // rain" has two verbs to adapt. Other parts are copied.
    const more = splitSentenceIntoParts(text)
      .slice(1)
      .map(
        ({ joint, text, kind }) =>
          joint + (kind === 'deed' ? text.replace(/^\S+/, verb => createVerbPlaceholder(verb)) : text),
      );
    const own = part ? part.text.split(' ').slice(1) : rest;
    return `{She} ${[createVerbPlaceholder(first.toLowerCase()), ...own].join(' ')}${more.join('')}`;
  }
  // A bare thing becomes a possession: "A scar" gives "{She} {verb:have} a scar".
  return `{She} {verb:have} ${lowerFirst(text)}`;
}
