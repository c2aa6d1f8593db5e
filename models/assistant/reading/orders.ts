/*
 * Recognises orders to edit a persona, such as "remove her hat" or "call him Mo", and turns each
 * into a change that says what to add, remove, swap or rename. The patterns are tried from top to
 * bottom, so their order is part of the logic: narrow wordings stand before the broad ones that
 * would also match them. "Call her something else" has to be caught as a wish for a new name
 * before the general "call her" pattern takes "something else" for the name itself. Sentences with
 * "instead of" go to insteadOf, which reads the new half as an order of its own.
 */
import { isLook } from '../editing/looks';
import { isWorn } from '../words/clothes';
import { aboutThem } from './about';
import { AMOUNT, add, type Change, named, THEIR, THEM, THEY } from './change';
import { being, formed, having, isBody, isOfNoun, isThing, STORY, yearsBy } from './details';
import { degreeIn } from './quality';

/**
 * Handed to the functions below so that one of them can have part of its text read as a complete
 * order. It gives undefined if that part is no order.
 */
type ReadAll = (text: string) => Change[] | undefined;
/**
 * The gaps are the pattern's groups without the whole match, so the first group is at index 0. A
 * function may skip one, as "change the coat from red to blue" does with "the coat". Returning
 * undefined declines the match and leaves the text to later patterns: "she is called away by duty"
 * is refused as a name because of " by ".
 */
type Read = (gaps: string[], readAll: ReadAll) => Change | Change[] | undefined;
/**
 * The outer group makes both anchors apply to every alternative, so a pattern has to cover the
 * complete text. It is non-capturing for a reason: one more capturing group, here or in a shared
 * piece such as THEIR, would shift the positions that the functions read.
 */
const sign = (pattern: string) => new RegExp(`^(?:${pattern})$`, 'is');

/** Patterns with a function that reads their groups. The first one with a result counts. */
export const signs: [RegExp, Read][] = [
  [
    sign(`(?:remove|change|replace) (?:${THEIR}|this) name|(?:rename|call) ${THEM}(?: something else| differently)?`),
    () => ({ kind: 'invent', what: 'name' }),
  ],
  [
    sign(`(?:set|let) __ (?:be |play |take place |happen )?(?:in|at|on|during) (.+)`),
    ([when]) => add(/^(?:an?|the) /i.test(when!) ? `You are in ${when}` : `It is ${when}`, 'past'),
  ],
  [
    sign(
      `(${THEIR} [a-z ]+?) (?:should be |is |must be |could be )?(?:gone|healed|should (?:go|disappear|vanish|go away))`,
    ),
    ([what]) => ({ kind: 'go', what: what! }),
  ],
  [sign(`${THEY}(?:'s|'m| is| am| are) not (.+?) but (.+)`), ([what, by]) => ({ kind: 'swap', what: what!, by: by! })],
  [
    sign(`(?:nobody|no one|no-one) (?:knows|(?:should|must|may|can) know) (?:that )?(.+)`),
    ([what]) => add(`Nobody knows that ${what}`, 'secret'),
  ],
  [
    sign(`${THEY}(?:'s| has| have)? (?:quit|stopped|gave up|given up|stops) ([a-z]+ing)(.*)`),
    ([what]) => ({ kind: 'go', what: what!, otherwise: 'said' }),
  ],
  [
    sign(`(?:.* )?(?:better|new|another|different|other|nicer|cooler|shorter|longer|prettier|second) name`),
    () => ({ kind: 'invent', what: 'name' }),
  ],
  [
    sign(`(?:call|name|rename) ${THEIR} ([a-z]+) (?:to |as )?(\\S.*)`),
    ([of, name]) => (isThing(of!) ? named(name!, of) : undefined),
  ],
  [
    sign(`(?:change |make )?${THEIR} ([a-z]+)(?:'s|s') name (?:to |is |should be |into )?(.+)`),
    ([of, name]) => named(name!, of),
  ],
  [sign(`(?:change )?the name of ${THEIR} ([a-z]+) (?:to|is|should be) (.+)`), ([of, name]) => named(name!, of)],
  [
    sign(`${THEIR} ([a-z ]{2,30}?)(?:'s| is| was| should be| could be| must be) (?:called|named) (.+)`),
    ([of, name]) => (/^(?:persona|character)$/i.test(of!) ? named(name!) : named(name!, of!.split(' ').at(-1))),
  ],
  [
    sign(`(?:change |make )?${THEIR} (?:last name|surname|family name) (?:to |is |should be )?(.+)`),
    ([name]) => ({ ...named(name!), isLast: true }),
  ],
  [sign(`(?:call|name|rename) ${THEM}(?: to| as)? (.+)`), ([name]) => named(name!)],
  [
    sign(`(?:change |make )?${THEIR} (?:first )?name (?:to|is|should be|is now|into|be) (.+)`),
    ([name]) => (degreeIn(name!) ? { kind: 'invent', what: 'name' } : named(name!)),
  ],
  [sign(`(?:rename|name) (?:to|it) (.+)`), ([name]) => named(name!)],
  [
    sign(`${THEY}(?:'s|'m| is| should be| am| are)(?: now)? (?:called|named) (.+)`),
    ([name]) => (/ (?:by|because|when|at|in|among|after|for|since) /i.test(name!) ? undefined : named(name!)),
  ],

  [sign(`(?:change |make |set )?${THEIR} age (?:to |is |should be )?(.+)`), ([age]) => being(age!)],
  [sign(`(?:add|plus) (\\w+) years`), ([years]) => yearsBy(years!, 1)],

  [
    sign(`(?:take|cut|leave|throw|cross|give|put) (.+) (?:away|out|off)(?: of (?:it|the text|the description))?`),
    ([what]) => ({ kind: 'go', what: what! }),
  ],
  [
    sign(`(?:put|place|seat|sit|set) ${THEM} ((?:in|into|on|onto|at|behind|under|near|by) .+)`),
    ([where]) => {
      // After the move the persona simply is there, so the direction becomes a place: "into a
      // cellar" turns into "in a cellar".
      const plain = where!.replace(/^(in|on)to /i, '$1 ');
      // "In" introduces clothes as well as places. "In a red coat" is tested as something worn,
      // while "on a stool" gives undefined here and is stored as a habit.
      const worn = /^in (.+)$/i.exec(plain)?.[1];
      return worn && isWorn(worn) ? add(`Wears ${aboutThem(worn)}`, 'looks') : add(`Is ${aboutThem(plain)}`, 'habits');
    },
  ],
  [sign(`${THEY} with (.+)`), ([what]) => having(what!)],
  [
    sign(
      `(?:remove|delete|drop|lose|cut(?: out)?|forget(?: about)?|skip|take (?:away|out|off)|get rid of|without|no more|no|not|leave out|erase|scrap|ditch|shave off|strip|throw away|omit|stop mentioning|don't mention) (.+)`,
    ),
    ([what]) => ({ kind: 'go', what: what!.replace(/ any ?more$/i, '') }),
  ],
  [
    sign(
      `${THEY}(?: (?:doesn't|does not|don't|do not|no longer|isn't|is not|aren't|am not|shouldn't|should not|should no longer|can't|needn't|should stop|must not|mustn't|has no|have no|should have no)|(?:'s|'m|'re) (?:not|no longer)) (.+)`,
    ),
    ([what]) => ({
      kind: 'go',
      what: what!.replace(/ any ?more$/i, '').replace(/^(?:be|have|being|having) /i, ''),
      otherwise: 'said',
    }),
  ],

  [
    sign(`(?:replace|swap|exchange|substitute|trade) (.+?) (?:with|by|for|against) (.+)`),
    ([what, by]) => ({ kind: 'swap', what: what!, by: by! }),
  ],
  [
    sign(`(.+?)(?: instead of| rather than|, not| and not| but not) (.+)`),
    ([by, what], readAll) => insteadOf(what!, by!, readAll),
  ],
  [
    sign(`(?:change|turn|make|switch) (.+?) from (.+) (?:to|into) (.+)`),
    ([, what, by]) => ({ kind: 'swap', what: what!, by: by! }),
  ],
  [
    sign(`(?:change|turn|make|switch|dye|paint|colou?r) ${THEIR} (.+?) (?:to|into) (.+)`),
    ([what, by]) => formed(what!, by!),
  ],
  [
    sign(`(?:change|turn|switch|rename) (?!${THEM} )(.+?) (?:to|into) (.+)`),
    ([what, by]) => ({ kind: 'swap', what: what!, by: by! }),
  ],
  [sign(`(?:change|turn|make) ${THEM} (?:to|into) (.+)`), ([how]) => being(how!)],
  [
    sign(`(?:dye|paint|colou?r|make) ${THEIR} ([a-z]+) (.+)`),
    ([noun, how]) =>
      isThing(noun!) || isBody(noun!) || STORY.test(noun!) || isOfNoun(noun!, how!) ? formed(noun!, how!) : undefined,
  ],
  [
    sign(`${THEIR} ([a-z ]{2,30}?) (?:should be|could be|must be|is|are|needs to be|should become)(?: now)? (.+)`),
    ([noun, how]) => formed(noun!, how!),
  ],

  [
    sign(`(?:add|put|write) (.+) (?:to|in|into|under) (?:the (?:list of )?|${THEIR} (?:list of )?)([a-z]+)`),
    ([what, under]) => ({ ...add(`Has ${aboutThem(what!)}`, 'habits'), under }),
  ],
  [sign(`(?:give|get|buy|hand|lend|grant) ${THEM} (.+)`), ([what]) => having(what!)],
  [sign(`(?:can|could|may|should) ${THEY} (?:have|get|carry|wear) (.+)`), ([what]) => having(what!)],
  [sign(`(?:can|could|may|should) ${THEY} be (.+)`), ([how]) => being(how!)],
  [sign(`(?:can|could) ${THEY} (.+)`), ([what]) => add(`Can ${aboutThem(what!)}`, 'habits')],
  [
    sign(`${THEY} (?:needs?|gets?|(?:should|could|must|might) (?:have|get|carry|wear|own)) (?!to )(.+)`),
    ([what]) => having(what!),
  ],
  [
    sign(`(?:make|let|have) ${THEM} (?:to )?(?:be |become |look |seem |sound |appear |act |feel )?(.+)`),
    ([how]) => being(how!),
  ],
  [
    sign(`${THEY} (?:should|could|must|might|has to|needs to|ought to|can(?= (?:be|become|look|seem) )) (.+)`),
    ([how]) => being(how!),
  ],
  [sign(`(?:add|include|with|plus|mention|write about|put(?: in)?|place) (.+)`), ([what]) => having(what!)],
  [sign(`(${AMOUNT}(?:more|less) [a-z-]+)`), ([how]) => being(how!)],
  [sign(`(${AMOUNT}[a-z-]{3,20}er)`), ([how]) => (degreeIn(how!) ? being(how!) : undefined)],
];

/**
 * Finds what follows the last linking word. The greedy start pushes the match as far right as it
 * can go, so "She loves to live in Paris" gives "Paris" and not "live in Paris".
 */
const LAST = new RegExp(
  `^(?:.* )?(?:in|at|as|on|from|to|with|of|like|likes|love|loves|hates?|wears?|be|is|am|are|has|have|\\S+'(?:s|m|re)|${THEM}|add|use|write|say|into) (?!(?:in|at|from) )(.+)$`,
  'i',
);
/** "She should live in Paris instead of Marl": the new part decides what kind of change it is. */
function insteadOf(what: string, by: string, readAll: ReadAll): Change | Change[] | undefined {
  // Looks for a noun phrase at the very end: an article, possessive or small number, up to three
  // words, then the noun. No second article may stand in between, so "give her a red coat" yields
  // "a red coat" rather than one that starts at "her".
  const owned =
    /(?<![\p{L}'])(?:an?|the|her|his|their|my|two|three) (?:(?!(?:an?|the|her|his|their|my) )\S+ ){0,3}\S+$/iu.exec(
      by,
    )?.[0];
  const last = LAST.exec(by)?.[1];
  // If the old thing is named with an article or possessive, the new one should be a full noun
  // phrase too. With "add a coat with buttons" instead of "the hat", LAST alone would give
  // "buttons", while owned gives "a coat with buttons". In "She should live in Paris instead of
  // Marl" neither half has an article, so "Paris" replaces "Marl".
  const fresh = /^(?:an?|the|her|his|their|my) /i.test(what) && owned ? owned : (last ?? by);
  // The new half is shorter than the text it was cut from, so this repeated reading comes to an
  // end. Just its first change is used.
  const [otherwise] = readAll(by) ?? [];
  // When both halves are about a look, the change for the new look is enough by itself and nothing
  // is swapped.
  if (otherwise?.kind === 'look' && isLook(what)) return otherwise;
  // A bare noun against a new thing with "a", as in "she has a scar instead of glasses", is no
  // word-for-word exchange. If the new half reads as an addition, it becomes two changes: "the
  // glasses" go, and the scar is added.
  if (otherwise?.kind === 'add' && /^an? /i.test(fresh) && !/^(?:an?|the|her|his|their|my) /i.test(what)) {
    return [{ kind: 'go', what: `the ${what}` }, otherwise];
  }
  // The swap carries the reading of the new half along as otherwise; the key is absent when that
  // half could not be read as an order.
  return { kind: 'swap', what, by: fresh, ...(otherwise && { otherwise }) };
}
