/*
 * Rewrites a wish so that what can't be seen directly is told as something that can. One half
 * swaps everyday phrases for visible deeds by way of a table, which is unfolded into patterns and
 * replacements when the module is loaded. The other half turns growing up and getting old into
 * becoming somebody else. Both take a text and give a text back, and leave alone what they don't
 * recognize.
 */
import { table } from '../../kit/table';
import { retold } from '../../language/filled';
import { byOneOf, doingOf } from '../../language/inflect';

/** What people do every day, by what is to be seen of it. */
const DAILY: readonly (readonly [verb: string, what: string, seen: string, rest: string])[] = [
  ['do', '(?:the |his |her |their )?(?:dishes|washing[- ]up)', 'wash', 'a plate in the kitchen'],
  ['do', '(?:the |his |her |their )?(?:laundry|washing)', 'wash', 'a shirt'],
  ['do', '(?:the |his |her |their |my )?(?:homework|taxes|paperwork|math|maths)', 'write', 'at a desk'],
  ['do', '(?:some )?(?:yoga|pilates)', 'meditate', ''],
  ['do', '(?:some )?(?:push-?ups|pushups|sit-?ups|exercises?|crossfit)', 'lift', 'weights in a gym'],
  ['do', '(?:the )?(?:cooking|baking)', 'cook', 'in the kitchen'],
  ['work', 'out', 'lift', 'weights in a gym'],
  ['work', 'in (?:an|the|his|her|my) office', 'type', 'at a computer in an office'],
  [
    'work',
    '(?:from home|(?:on|at) (?:an?|the|his|her) (?:computer|laptop)|on (?:an?|the|his|her) (?:novel|book|thesis))',
    'type',
    'at a computer',
  ],
  ['text', '?(?:his|her|their|my|the|an?) [\\p{L}-]{2,12}', 'smile', 'with a phone'],
  ['take', '(?:an? )?selfies?', 'smile', 'with a phone'],
  ['scroll', '(?:(?:on|through) )?(?:an?|the|his|her|their) (?:phone|instagram|tiktok)', 'smile', 'with a phone'],
  ['take', 'a (?:[\\p{L}-]{2,8} )?shower', 'take', 'a bath'],
  ['take', 'a (?:[\\p{L}-]{2,8} )?nap', 'sleep', 'in a bed'],
  ['cook|make|prepare', '(?:the |some )?(?:dinner|lunch|breakfast|a meal|food)', 'cook', 'in the kitchen'],
  [
    'have',
    '(?:an? |their |the )?(?:[\\p{L}-]{2,10} )?(?:dinner|lunch|breakfast|supper|meal)(?: together)?(?! (?:with|in|at|on) )',
    'eat',
    'soup in the kitchen',
  ],
  ['have', '(?:an? |their |the )?(?:[\\p{L}-]{2,10} )?(?:dinner|lunch|breakfast|supper|meal)', 'eat', 'soup'],
  ['pay', '(?:the|his|her|their|for the) (?:bill|check|meal|dinner)', 'give', 'money to a waiter'],
  ['go', '(?:grocery )?shopping', 'walk', 'with a bag through a shop'],
  [
    'watch',
    '(?:an? |the )?(?:[\\p{L}-]{2,10} )?(?:movies?|films?|netflix|series|show|football|soccer)',
    'watch',
    'television',
  ],
  ['play', '(?:poker|blackjack|uno|bridge)', 'play', 'cards'],
  ['sing', 'karaoke', 'sing', 'with a microphone'],
  ['get', 'married', 'kiss', 'a bride in a church'],
  ['get|have', '(?:an? )?(?:new )?hair ?cut', 'cut', 'his hair'],
  ['get|be', '(?:very |so )?drunk', 'drink', 'beer'],
  ['get', 'fired', 'leave', 'an office with a box'],
  ['lose', '(?:his|her|their|my) job', 'leave', 'an office with a box'],
  ['win', '(?:the|a) (?:lottery|jackpot)', 'cheer', 'with money'],
  ['fail', '(?:(?:the|his|her|an?) )?(?:[\\p{L}-]{2,8} )?(?:test|exam)s?', 'cry', 'with a letter'],
  ['give|hold', '(?:(?:an?|the|his|her) )?(?:[\\p{L}-]{2,12} )?(?:speech|lecture|talk|presentation)', 'speak', ''],
  ['tell', '(?:an? |the )?(?:lies|lie|truth)', 'speak', ''],
  ['fart', '?(?:loudly|hard)', 'burp', ''],
  ['rob', '(?:an?|the) (?:bank|store|shop|casino|museum)', 'run', 'with a bag of money through the lobby'],
  ['reach|hold|stretch', 'out (?:his|her|their|its|an?|one) (?:[\\p{L}-]{2,8} )?(?:hand|arm)s?', 'point', ''],
  ['vote', '', 'put', 'a letter into a box'],
  ['apologize|apologise', '', 'bow', ''],
  ['become', 'famous', 'wave', 'to a crowd'],
  ['breakdance', '', 'dance', ''],
  ['learn', '(?:how )?to love', 'smile', 'at a flower'],
  ['rule', '(?:the|over the) (?:world|kingdom|land)', 'sit', 'on a throne'],
  ['wilt|wither', '?away', 'die', ''],
];

/** What begins with a question mark needn't be said. */
const restOf = (what: string) => (what.startsWith('?') ? `(?: ${what.slice(1)})?` : what && ` ${what}`);
/**
 * The same form is used for the verb that is looked for and for the one put in its place, so the
 * sentence stays grammatical.
 */
const FORMS = [(verb: string) => verb, byOneOf, doingOf];
/**
 * From "work|..." and the like comes one pair per verb and form: "they work out" becomes "they
 * lift weights in a gym". A word has to stand before the verb, so a text that begins with it isn't
 * touched. Flattening by two levels leaves the pairs whole; a third would tear pattern and
 * replacement apart. The order of the table is kept, so the narrower of two similar entries has to
 * stay first, as with dinner in the kitchen and dinner elsewhere.
 */
const SAID = DAILY.map(([verbs, what, seen, rest]) =>
  verbs
    .split('|')
    .map(verb =>
      FORMS.map((form): [RegExp, string] => [
        new RegExp(`(?<=\\p{L} )${form(verb)}${restOf(what)}(?![\\p{L}-])`, 'giu'),
        `${form(seen)}${rest && ` ${rest}`}`,
      ]),
    ),
).flat(2);

/** Two who get married need nobody else for it. */
const MARRIED =
  /((?:\btwo (?:[\p{L}-]{2,12} ){1,2}|\band (?:an? |the |his |her )?[\p{L}-]{2,14} ))(?:get|getting|are getting) married\b/giu;

/**
 * Couples come first, because the table would give them a bride as well. "A man and a woman get
 * married" becomes "a man and a woman kissing in the church", and nothing is left for the entry
 * about marrying.
 */
export const asSeenDaily = (told: string) => retold(told.replace(MARRIED, '$1kissing in the church'), SAID);

/**
 * This also decides who can grow up at all: whoever isn't listed stays as he is.
 */
const GROWN = table<Readonly<Record<string, string>>>({
  boy: 'man',
  girl: 'woman',
  baby: 'man',
  kid: 'man',
  child: 'man',
});
/**
 * The outer group is everything that is said of somebody, the inner one the noun alone. The
 * replacements in asAged rely on this order, with the group of BESIDE as the third.
 */
const SOMEBODY =
  '((?:an?|the|his|her|my|their) (?:[\\p{L}-]{2,12} )?(man|woman|boy|girl|baby|kid|child|king|queen|prince|princess|couple|wizard|witch|soldier|farmer|knight))';
/**
 * The question mark is inside the group, so without such a place it holds an empty text and not
 * undefined, which would be written into the sentence. As asAged turns "in its shade" into "under
 * it" beforehand, that is found here, too.
 */
const BESIDE = '((?: (?:next to|beside|near|under|in front of) (?:it|him|her|(?:an?|the) [\\p{L}-]{2,12}))?)';
/**
 * The look back near the end asks for a word of age, so "gets" needs "old" after it, while "ages"
 * is enough by itself. "A boy grows up and gets old" is taken as a whole and becomes "a boy
 * becomes an old man".
 */
const AGES = new RegExp(
  `${SOMEBODY}${BESIDE} (?:slowly )?(?:(?:grows?|growing) up(?:, | and |, and )(?:then )?)?(?:(?:grow|gett|becom|turn)(?:s|ing)|gets?|becomes|growing|getting|ages|aging|ageing|becoming)(?: (?:very |really )?old(?:er)?)?(?! (?:an?|the|in|into|up|a) )(?<=old|older|ages|aging|ageing)(?![\\p{L}-])`,
  'giu',
);
/**
 * This has to be tried after AGES, or "grows up and gets old" would lose its first half to it.
 */
const GROWS_UP = new RegExp(`${SOMEBODY}${BESIDE} (?:slowly )?(?:grows?|growing) up(?![\\p{L}-])`, 'giu');

/** "A boy grows up and gets old": he is somebody else to look at by then. */
export const asAged = (told: string) =>
  told
    .replace(/ in (?:its|the) shade\b(?! of)/gi, ' under it')
    .replace(AGES, (_, who: string, noun: string, beside: string) => {
      // The patterns ignore case, but the keys of GROWN are in small letters.
      const one = noun.toLowerCase();
      // A king has no other word in GROWN and becomes an old king.
      return `${who}${beside} becomes an old ${GROWN[one] ?? one}`;
    })
    .replace(GROWS_UP, (all, who: string, noun: string, beside: string) => {
      // Here a missing word means that nothing is changed: a princess who grows up goes on as she
      // was told.
      const grown = GROWN[noun.toLowerCase()];
      return grown ? `${who}${beside} becomes a ${grown}` : all;
    });
