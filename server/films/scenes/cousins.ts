/*
 * Rewords a told text in two passes, and gives text back. First, compounds of several words are
 * joined into the one word that has a drawing or is a place, unless their last word is known by
 * itself. Then names from the table give way to their cousins. The patterns are built once, when
 * the module loads.
 */
import { compounds } from '../../drawing/nouns';
import { drawnAs } from '../../drawing/reading';
import { places } from '../../drawing/words';
import { retold } from '../../language/filled';
import { singular } from './nouns';

/** What has no drawing is shown as what looks most like it. */
const COUSINS: readonly (readonly [names: string, known: string])[] = [
  ['robot vacuum(?: cleaner)?|roomba', 'little robot'],
  ['ex-?(?:girlfriend|wife)', 'woman'],
  ['ex(?:-?(?:boyfriend|husband))?', 'man'],
  ['lunch ?box|shoe ?box|tool ?box|cash ?box', 'box'],
  ['microwave|toaster', 'oven'],
  ['refrigerator|freezer|mini ?fridge', 'fridge'],
  ['ketchup|mustard|perfume|shampoo|sunscreen|toothpaste', 'bottle'],
  ['jam|yogh?urt|pickles?|olives|butter|peanut butter|mayonnaise', 'jar'],
  ['brownie|birthday cake|wedding cake|pudding', 'cake'],
  ['vape|e-cigarette', 'cigarette'],
  ['remote(?: control)?|walkie-talkie|calculator', 'phone'],
  ['flower ?pot', 'vase'],
  ['diploma|certificate|contract|invoice|bill|exams?|essay|homework|report card', 'letter'],
  ['wrist ?watch|stopwatch', 'pocketwatch'],
  ['yacht', 'sailboat'],
  ['ferry|cruise ship|cruise liner', 'ship'],
  ['vacuum(?: cleaner)?|mop', 'broom'],
  ['stroller|pram|shopping cart|shopping trolley', 'cart'],
  ['drill|wrench|pliers|screwdriver', 'hammer'],
  ['lawn ?mower', 'tractor'],
  ['seaweed|weed|houseplant', 'plant'],
  ['mouse ?trap|bear trap', 'cage'],
  ['alarm', 'alarmclock'],
  ['toothpick|needle', 'dagger'],
  ['keyboard(?! player)', 'laptop'],
  ['concrete|asphalt|pavement', 'street'],
  ['hamster wheel', 'wheel'],
  ['(?:caravan|trailer|camper|camping) ?(?:park|site)', 'meadow beside three vans'],
  ['head ?(?:tie|wrap)|turban', 'headscarf'],
  ['squid|cuttlefish', 'octopus'],
  ['gong', 'bell'],
  ['ingredients?', 'mushroom'],
  ['roast|sunday roast|roast beef|pork chop', 'steak'],
  ['express(?: train)?|freight train|goods train', 'train'],
  ['(?:village |church |summer |school )?f[eê]te', 'festival'],
];
/**
 * A name counts only after a word like "a", "the" or "with", with at most one other word between:
 * "a red toaster" becomes "a red oven". What stands before is only looked at, and so stays. No
 * letter or hyphen may follow, so "toasters" is left alone, and so is "an alarm clock" because of
 * its "clock".
 */
const SAID = COUSINS.map(([names, known]): [RegExp, string] => [
  new RegExp(
    `(?<=(?<![\\p{L}-])(?:an?|the|his|her|my|their|some|of|with|in|on|two|three) (?:[\\p{L}-]{2,12} )?)(?:${names})(?![\\p{L}-]| (?:of|player|salesman|clock))`,
    'giu',
  ),
  known,
]);

/** "A bus stop" is one thing, and neither a bus nor a stop. */
const JOINED = compounds.filter(
  ([, word]) => /^(?!highway$)\p{L}{4,}$/u.test(word) && (drawnAs(word) !== undefined || places.has(word)),
);
const isKnownByItself = (words: string) => {
  const last = singular(
    words
      .toLowerCase()
      .split(/[\s-]+/)
      .at(-1)!,
  );
  // What is written without a gap is one word already and stays.
  return !/[\s-]/.test(words) || drawnAs(last) !== undefined || places.has(last);
};
/**
 * Each compound is looked for in the text that the one before it left.
 */
const asOneWord = (told: string) =>
  JOINED.reduce((text, [said, word]) => text.replace(said, found => (isKnownByItself(found) ? found : word)), told);

/**
 * Joining comes first, so that no cousin replaces just a part of a compound: inside a joined word
 * the names don't match.
 */
export const asCousins = (told: string) => retold(asOneWord(told), SAID);
