/*
 * Builds a table of common grammatical words when the module loads, with all the classes a word
 * can have. The compact rows, the verb forms and the number words all go through one helper, which
 * collects readings of the same spelling in a single entry. A flag on the entry tells that the
 * dictionary knows further meanings.
 */
import { numbers } from '../numbers';
import type { GrammarWordClass, PossibleWordClass } from './grammarWordClasses';
import type { VerbForm } from './tree';

/**
 * One entry per spelling, shared by its classes: "that" is an article, a pronoun, a link and a
 * "who" word at once.
 */
interface Small {
  readings: PossibleWordClass[];
  /**
   * The dictionary also has a noun, a verb or an adjective with this spelling. "Down", for example, also means
   * feathers.
   */
  isAlsoOther: boolean;
}

/**
 * Function words for each word class. Words with a star can have other meanings, too, which are searched in the
 * dictionary.
 */
const ROWS: Partial<Record<GrammarWordClass, string>> = {
  article:
    'a an the this that these those some any no every each another both all half* such what several many few much more most enough a~couple~of a~lot~of lots~of lot~of',
  possessive: 'my your his her its our their whose',
  number: 'dozen hundred thousand million hundreds thousands dozens millions one',
  pronoun:
    'i you he she it we they me him her us them myself yourself himself herself itself ourselves themselves themself each~other one~another someone somebody something everyone everybody everything anyone anybody anything no~one nobody nothing none who this that these those both all some another others mine* yours hers theirs ours neither each each~one',
  lead: `to in on at by near under underneath beneath below over above behind beside besides between into onto through across around round* along inside* outside* within against toward towards from of with without for
    during after before among amongst amid upon atop past* off down* up like* as about than per via until till opposite* next~to in~front~of on~top~of out~of away~from close~to because~of instead~of as~well~as all~over all~around all~round except except~for apart~from along~with together~with beyond throughout amidst aboard`,
  particle:
    'up down* off on in out away back* over around round* along through forward* forwards apart together* aside by past* across open* ahead about inside* outside*',
  and: 'and or but & then nor plus',
  link: 'while as when whenever before after until till because so so~that if although though even~though even~if since once* as~if as~though where whereas that just~as how why whether what',
  who: 'who that which whom whose where',
  noun: 'private~eye stop~motion stop-motion others close-up closeup close~up can*',
  to: 'to',
  not: 'not never',
  there: 'there',
  adverb:
    'then very too also just* only* now here there not~quite almost still* again even always never already ever soon once* quite rather so away home* nearly upside~down one~by~one face~to~face at~least of~course at~last at~first hand~in~hand side~by~side in~slow~motion slow~motion a~bit a~little~bit below above inside* outside* nearby everywhere somewhere anywhere together* alone* anyway instead please in~half in~pieces far~away far~off today tonight tomorrow yesterday half at~once all~at~once all~alone once~more no~longer right~away left* right* one~after~another one~after~the~other one~after~one all more most',
};

/**
 * Base, spelling and form of the irregular verbs. "Had" is listed twice because it is both a past
 * form and a participle. Modal verbs share a base, so "could" is found as "can", and they all have
 * the form "did", which doesn't change with the subject.
 */
const VERBS: readonly (readonly [string, string, VerbForm])[] = [
  ['be', 'be', 'do'],
  ['be', 'am', 'does'],
  ['be', 'is', 'does'],
  ['be', 'are', 'do'],
  ['be', "'re", 'do'],
  ['be', "'m", 'does'],
  ['be', 'was', 'did'],
  ['be', 'were', 'did'],
  ['be', 'being', 'doing'],
  ['be', 'been', 'done'],
  ['have', 'have', 'do'],
  ['have', "'ve", 'do'],
  ['have', 'has', 'does'],
  ['have', 'had', 'did'],
  ['have', 'having', 'doing'],
  ['have', 'had', 'done'],
  ['do', 'do', 'do'],
  ['do', 'does', 'does'],
  ['do', 'did', 'did'],
  ['do', 'doing', 'doing'],
  ['do', 'done', 'done'],
  ...[
    ['can', 'can could'],
    ['will', "will would 'll 'd"],
    ['may', 'may might'],
    ['must', 'must should shall'],
  ].flatMap(([verb, forms]) => forms!.split(' ').map(form => [verb!, form, 'did'] as const)),
];

/**
 * These are bases, not spellings: "should" has to be looked up as "must" first.
 */
export const MODAL_VERBS = new Set(['can', 'will', 'may', 'must']);

/**
 * Filled by the statements below, in their order, which is also the order of the readings in an
 * entry.
 */
export const FUNCTION_WORDS = new Map<string, Small>();
/**
 * Adds a reading without replacing earlier ones. The entry is put into the map before it is
 * changed, which works because the map holds the same object.
 */
const add = (word: string, reading: PossibleWordClass, isAlsoOther = false) => {
  const known = FUNCTION_WORDS.get(word) ?? { readings: [], isAlsoOther: false };
  FUNCTION_WORDS.set(word, known);
  known.readings.push(reading);
  // One starred row is enough: "past" has a star as a preposition but none as a particle, and its
  // entry is still marked.
  known.isAlsoOther ||= isAlsoOther;
};

/**
 * Compared with the raw row entries, so a phrase must be written with "~" here and a starred word
 * would need its star. The mark applies in each class in which the word occurs.
 */
const MANY = new Set(
  'we they us them themselves each~other one~another both all these those others several many few hundreds thousands dozens'.split(
    ' ',
  ),
);
// Some rows run over several lines, so they are split at any white space, and spaces within a
// phrase are written as "~".
for (const [is, row] of Object.entries(ROWS))
  for (const one of row.trim().split(/\s+/)) {
    // "around*" becomes "around" with the flag set, and "next~to" becomes "next to".
    const word = one.replace('*', '').replaceAll('~', ' ');
    add(word, { is: is as GrammarWordClass, base: word, cost: 0, isMany: MANY.has(one) }, one.endsWith('*'));
  }
for (const [base, word, form] of VERBS) add(word, { is: 'verb', base, form, cost: 0 });
// Only the verb reading of "'s" is stored. The possessive is recognised by its spelling in the
// noun phrase code.
add("'s", { is: 'verb', base: 'be', form: 'does', cost: 0 });
// The position in the list is the number's value. Starting at 2 leaves out the words that aren't
// plural; "one" already comes from the rows above.
for (const [i, word] of numbers.entries()) if (i > 1) add(word, { is: 'number', base: word, cost: 0, isMany: true });
// Only "second" is marked as having other meanings, since it is also a unit of time.
for (const word of 'first second third fourth fifth last next other same own'.split(' '))
  add(word, { is: 'adjective', base: word, cost: 0 }, word === 'second');
