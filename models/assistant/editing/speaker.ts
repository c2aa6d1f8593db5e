/*
 * Determines how a persona text refers to its persona and words new sentences to match.
 * `speakerIn` reads gender and grammatical person from the text, `wholeSentence` turns a short
 * note into a sentence with placeholders, and `spokenAs` fills these in for the speaker found.
 */
import { forGender, type Gender, lowerFirst, upperFirst } from '../../language/pronouns';
import { toldIn } from '../../language/telling';
import { fitting } from '../reading/about';
import { isRelated } from '../words/related';
import { partsOf } from './clauses';
import { sentencesOf, type Told } from './sentences';

/** The grammatical person of a text: "she", "I", "you", or only the name. */
export interface Speaker {
  name: string;
  gender?: Gender;
  person?: 'i' | 'you';
}

const OWN = /(?<![\p{L}'’])I(?:['’]m|['’]ve|['’]d| \p{Ll})/u;
const ADDRESSED = /^You(?:['’]re|['’]ve| \p{Ll})/mu;
const SPOKEN =
  /\b(?:(?<she>she|her|hers|she\/her)|(?<he>he|him|his|he\/him)|(?<they>they\/them|they are|they have))\b/i;

export function speakerIn(text: string, name: string, known?: Gender): Speaker {
  const told = toldIn(text);
  const own = sentencesOf(told).filter(one => !isOfOthers(one));
  // The first pronoun outside sentences about others decides the gender; without one, the known
  // gender is used.
  const { groups = {} } = SPOKEN.exec(own.map(one => one.text).join('. ')) ?? {};
  const gender = (['she', 'he', 'they'] as const).find(one => groups[one]) ?? known;
  // "I" takes precedence over "you", which counts only at the start of a line.
  const person = OWN.test(told) ? 'i' : ADDRESSED.test(told) ? 'you' : undefined;
  return { name: name.split(' ')[0] ?? '', gender, person };
}

/** Whether the sentence is about another person: "Her sister is a thief". */
export function isOfOthers({ text }: Pick<Told, 'text'>): boolean {
  const [first = '', ...rest] = text.split(/[^\p{L}'’-]+/u);
  return (
    /^(?:her|his|their|my|your|the|an?|one)$/i.test(first) &&
    rest.slice(0, 3).some(isRelated) &&
    partsOf(text)[0]?.kind === 'clause'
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

/** Fills the placeholders of a sentence to match the grammatical person of the text. */
export function spokenAs(told: string, { gender, person, name }: Speaker): string {
  const sentence = told.replace(WHOLE, '');
  if (person) {
    const own = OWN_WORDS[person];
    const filled = sentence
      .replace(/\{verb:(\w+)\}/g, (_, verb: string) => own.get(verb) ?? verb)
      .replace(/\{(\w+)\}/g, (gap, word: string) => own.get(word.toLowerCase()) ?? gap);
    return upperFirst(filled);
  }
  if (gender) return forGender(sentence, gender);
  // Without a gender, the name replaces the opening "{She}". Its verb is set aside as "{one:…}"
  // and filled in the singular, giving "Anna has", while the rest is worded for "they".
  return forGender(
    name
      ? forGender(sentence.replace(/^\{She\}/, () => name).replace(/^(\S+ )\{verb:/, '$1{one:'), 'they').replace(
          /\{one:(\w+)\}/,
          (_, verb: string) => forGender(`{verb:${verb}}`, 'she'),
        )
      : sentence,
    'they',
  );
}

/** Marks a sentence that has its own subject, such as "Anna survived". */
export const WHOLE = '{=}';

/** Turns "Has a knife" into a sentence with placeholders: "{She} {verb:have} a knife". */
export function wholeSentence(told: string): string {
  if (/^\{/.test(told)) return told;
  const [part] = partsOf(told);
  const [first = '', ...rest] = told.split(' ');
  if (part?.kind === 'clause') return told;
  if (part?.kind === 'deed' || /^quit\b/i.test(told) || /^(?:has|is)$/i.test(first)) {
    // Later deeds share the same subject, so their first verbs are adapted as well.
    const more = partsOf(told)
      .slice(1)
      .map(({ joint, text, kind }) => joint + (kind === 'deed' ? text.replace(/^\S+/, verb => fitting(verb)) : text));
    const own = part ? part.text.split(' ').slice(1) : rest;
    return `{She} ${[fitting(first.toLowerCase()), ...own].join(' ')}${more.join('')}`;
  }
  // Anything else is taken as a possession: "Grey eyes" becomes "{She} {verb:have} grey eyes".
  return `{She} {verb:have} ${lowerFirst(told)}`;
}
