/*
 * Holds the ordered table that turns a request into changes: a pattern must fit the whole text,
 * and its captures go to the function beside it. A function may return undefined to leave the text
 * to a later row. Order therefore carries meaning, and narrow rows stand before broad ones. "Call
 * him something else" has to meet the first row, or the later naming row would call him "Something
 * Else". Likewise "she should not sing" must meet the row for negations before the one for a plain
 * "should". Add a new row above any broader one that also fits its sentences.
 */
import { isAppearanceOnly } from '../editing/looks';
import { isClothingPhrase } from '../words/clothes';
import {
  createNameChange,
  createTextAdditionChange,
  DEGREE_WORDS_PATTERN,
  PERSONA_OBJECT_PATTERN,
  PERSONA_POSSESSIVE_PATTERN,
  PERSONA_SUBJECT_PATTERN,
  type PersonaChange,
} from './change';
import {
  BACKSTORY_PATTERN,
  createAgeStepChange,
  isAdjectiveOfNoun,
  isBodyPart,
  isThingWord,
  parseNounDescription,
  parsePhraseAfterHas,
  parsePhraseAfterIs,
} from './parseDetails';
import { parseQualityChange } from './quality';
import { toThirdPerson } from './statements';

/**
 * Reads a complete text with all the rules, and gives undefined if nothing is understood. It is
 * handed in as a parameter so that a row can have one part of its sentence read on its own; the
 * "instead of" row depends on this.
 */
type ReadAll = (text: string) => PersonaChange[] | undefined;
/**
 * The gaps are the captures in order, starting with the first group and not with the full match.
 * That is why the row for "change … from … to …" skips its first gap. Adding a capturing group to
 * a pattern shifts the gaps behind it, so use (?:…) unless the function needs the words.
 */
type Read = (gaps: string[], readAll: ReadAll) => PersonaChange | PersonaChange[] | undefined;
/**
 * Anchors a pattern to the whole text, ignoring case and letting a dot match line breaks. The
 * inner group matters for rows with a top-level "|": without it, "^" would bind to the first
 * alternative and "$" to the last, and fragments would match. There is no global flag, so the
 * shared expressions keep no position between uses.
 */
const sign = (pattern: string) => new RegExp(`^(?:${pattern})$`, 'is');

/** The first pattern with a result is used. */
export const changePatterns: [RegExp, Read][] = [
  [
    sign(
      `(?:remove|change|replace) (?:${PERSONA_POSSESSIVE_PATTERN}|this) name|(?:rename|call) ${PERSONA_OBJECT_PATTERN}(?: something else| differently)?`,
    ),
    () => ({ kind: 'invent', what: 'name' }),
  ],
  [
    sign(`(?:set|let) __ (?:be |play |take place |happen )?(?:in|at|on|during) (.+)`),
    ([when]) => createTextAdditionChange(/^(?:an?|the) /i.test(when!) ? `You are in ${when}` : `It is ${when}`, 'past'),
  ],
  [
    sign(
      `(${PERSONA_POSSESSIVE_PATTERN} [a-z ]+?) (?:should be |is |must be |could be )?(?:gone|healed|should (?:go|disappear|vanish|go away))`,
    ),
    ([what]) => ({ kind: 'go', what: what! }),
  ],
  [
    sign(`${PERSONA_SUBJECT_PATTERN}(?:'s|'m| is| am| are) not (.+?) but (.+)`),
    ([what, by]) => ({ kind: 'swap', what: what!, by: by! }),
  ],
  [
    sign(`(?:nobody|no one|no-one) (?:knows|(?:should|must|may|can) know) (?:that )?(.+)`),
    ([what]) => createTextAdditionChange(`Nobody knows that ${what}`, 'secret'),
  ],
  [
    sign(`${PERSONA_SUBJECT_PATTERN}(?:'s| has| have)? (?:quit|stopped|gave up|given up|stops) ([a-z]+ing)(.*)`),
    ([what]) => ({ kind: 'go', what: what!, otherwise: 'said' }),
  ],
  [
    sign(`(?:.* )?(?:better|new|another|different|other|nicer|cooler|shorter|longer|prettier|second) name`),
    () => ({ kind: 'invent', what: 'name' }),
  ],
  [
    sign(`(?:call|name|rename) ${PERSONA_POSSESSIVE_PATTERN} ([a-z]+) (?:to |as )?(\\S.*)`),
    ([of, name]) => (isThingWord(of!) ? createNameChange(name!, of) : undefined),
  ],
  [
    sign(`(?:change |make )?${PERSONA_POSSESSIVE_PATTERN} ([a-z]+)(?:'s|s') name (?:to |is |should be |into )?(.+)`),
    ([of, name]) => createNameChange(name!, of),
  ],
  [
    sign(`(?:change )?the name of ${PERSONA_POSSESSIVE_PATTERN} ([a-z]+) (?:to|is|should be) (.+)`),
    ([of, name]) => createNameChange(name!, of),
  ],
  [
    sign(
      `${PERSONA_POSSESSIVE_PATTERN} ([a-z ]{2,30}?)(?:'s| is| was| should be| could be| must be) (?:called|named) (.+)`,
    ),
    ([of, name]) =>
      /^(?:persona|character)$/i.test(of!) ? createNameChange(name!) : createNameChange(name!, of!.split(' ').at(-1)),
  ],
  [
    sign(
      `(?:change |make )?${PERSONA_POSSESSIVE_PATTERN} (?:last name|surname|family name) (?:to |is |should be )?(.+)`,
    ),
    ([name]) => ({ ...createNameChange(name!), isLast: true }),
  ],
  [sign(`(?:call|name|rename) ${PERSONA_OBJECT_PATTERN}(?: to| as)? (.+)`), ([name]) => createNameChange(name!)],
  [
    sign(`(?:change |make )?${PERSONA_POSSESSIVE_PATTERN} (?:first )?name (?:to|is|should be|is now|into|be) (.+)`),
    ([name]) => (parseQualityChange(name!) ? { kind: 'invent', what: 'name' } : createNameChange(name!)),
  ],
  [sign(`(?:rename|name) (?:to|it) (.+)`), ([name]) => createNameChange(name!)],
  [
    sign(`${PERSONA_SUBJECT_PATTERN}(?:'s|'m| is| should be| am| are)(?: now)? (?:called|named) (.+)`),
    ([name]) =>
      / (?:by|because|when|at|in|among|after|for|since) /i.test(name!) ? undefined : createNameChange(name!),
  ],

  [
    sign(`(?:change |make |set )?${PERSONA_POSSESSIVE_PATTERN} age (?:to |is |should be )?(.+)`),
    ([age]) => parsePhraseAfterIs(age!),
  ],
  [sign(`(?:add|plus) (\\w+) years`), ([years]) => createAgeStepChange(years!, 1)],

  [
    sign(`(?:take|cut|leave|throw|cross|give|put) (.+) (?:away|out|off)(?: of (?:it|the text|the description))?`),
    ([what]) => ({ kind: 'go', what: what! }),
  ],
  [
    sign(`(?:put|place|seat|sit|set) ${PERSONA_OBJECT_PATTERN} ((?:in|into|on|onto|at|behind|under|near|by) .+)`),
    ([where]) => {
      // "into" and "onto" become "in" and "on", so one check for clothes is enough and the
      // sentence built below reads as a state, not a movement.
      const plain = where!.replace(/^(in|on)to /i, '$1 ');
      // Only "in" can introduce something worn. For "on a horse" this stays undefined, and the
      // place is used.
      const worn = /^in (.+)$/i.exec(plain)?.[1];
      // "Put her into a red coat" gives "Wears a red coat" under looks, provided the phrase counts
      // as clothing. "Put her on a horse" gives "Is on a horse" under habits. The topic differs
      // because clothes are part of the appearance and a place is not.
      return worn && isClothingPhrase(worn)
        ? createTextAdditionChange(`Wears ${toThirdPerson(worn)}`, 'looks')
        : createTextAdditionChange(`Is ${toThirdPerson(plain)}`, 'habits');
    },
  ],
  [sign(`${PERSONA_SUBJECT_PATTERN} with (.+)`), ([what]) => parsePhraseAfterHas(what!)],
  [
    sign(
      `(?:remove|delete|drop|lose|cut(?: out)?|forget(?: about)?|skip|take (?:away|out|off)|get rid of|without|no more|no|not|leave out|erase|scrap|ditch|shave off|strip|throw away|omit|stop mentioning|don't mention) (.+)`,
    ),
    ([what]) => ({ kind: 'go', what: what!.replace(/ any ?more$/i, '') }),
  ],
  [
    sign(
      `${PERSONA_SUBJECT_PATTERN}(?: (?:doesn't|does not|don't|do not|no longer|isn't|is not|aren't|am not|shouldn't|should not|should no longer|can't|needn't|should stop|must not|mustn't|has no|have no|should have no)|(?:'s|'m|'re) (?:not|no longer)) (.+)`,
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
    ([by, what], readAll) => readReplacement(what!, by!, readAll),
  ],
  [
    sign(`(?:change|turn|make|switch) (.+?) from (.+) (?:to|into) (.+)`),
    ([, what, by]) => ({ kind: 'swap', what: what!, by: by! }),
  ],
  [
    sign(`(?:change|turn|make|switch|dye|paint|colou?r) ${PERSONA_POSSESSIVE_PATTERN} (.+?) (?:to|into) (.+)`),
    ([what, by]) => parseNounDescription(what!, by!),
  ],
  [
    sign(`(?:change|turn|switch|rename) (?!${PERSONA_OBJECT_PATTERN} )(.+?) (?:to|into) (.+)`),
    ([what, by]) => ({ kind: 'swap', what: what!, by: by! }),
  ],
  [sign(`(?:change|turn|make) ${PERSONA_OBJECT_PATTERN} (?:to|into) (.+)`), ([how]) => parsePhraseAfterIs(how!)],
  [
    sign(`(?:dye|paint|colou?r|make) ${PERSONA_POSSESSIVE_PATTERN} ([a-z]+) (.+)`),
    ([noun, how]) =>
      isThingWord(noun!) || isBodyPart(noun!) || BACKSTORY_PATTERN.test(noun!) || isAdjectiveOfNoun(noun!, how!)
        ? parseNounDescription(noun!, how!)
        : undefined,
  ],
  [
    sign(
      `${PERSONA_POSSESSIVE_PATTERN} ([a-z ]{2,30}?) (?:should be|could be|must be|is|are|needs to be|should become)(?: now)? (.+)`,
    ),
    ([noun, how]) => parseNounDescription(noun!, how!),
  ],

  [
    sign(
      `(?:add|put|write) (.+) (?:to|in|into|under) (?:the (?:list of )?|${PERSONA_POSSESSIVE_PATTERN} (?:list of )?)([a-z]+)`,
    ),
    ([what, under]) => ({ ...createTextAdditionChange(`Has ${toThirdPerson(what!)}`, 'habits'), under }),
  ],
  [sign(`(?:give|get|buy|hand|lend|grant) ${PERSONA_OBJECT_PATTERN} (.+)`), ([what]) => parsePhraseAfterHas(what!)],
  [
    sign(`(?:can|could|may|should) ${PERSONA_SUBJECT_PATTERN} (?:have|get|carry|wear) (.+)`),
    ([what]) => parsePhraseAfterHas(what!),
  ],
  [sign(`(?:can|could|may|should) ${PERSONA_SUBJECT_PATTERN} be (.+)`), ([how]) => parsePhraseAfterIs(how!)],
  [
    sign(`(?:can|could) ${PERSONA_SUBJECT_PATTERN} (.+)`),
    ([what]) => createTextAdditionChange(`Can ${toThirdPerson(what!)}`, 'habits'),
  ],
  [
    sign(
      `${PERSONA_SUBJECT_PATTERN} (?:needs?|gets?|(?:should|could|must|might) (?:have|get|carry|wear|own)) (?!to )(.+)`,
    ),
    ([what]) => parsePhraseAfterHas(what!),
  ],
  [
    sign(
      `(?:make|let|have) ${PERSONA_OBJECT_PATTERN} (?:to )?(?:be |become |look |seem |sound |appear |act |feel )?(.+)`,
    ),
    ([how]) => parsePhraseAfterIs(how!),
  ],
  [
    sign(
      `${PERSONA_SUBJECT_PATTERN} (?:should|could|must|might|has to|needs to|ought to|can(?= (?:be|become|look|seem) )) (.+)`,
    ),
    ([how]) => parsePhraseAfterIs(how!),
  ],
  [
    sign(`(?:add|include|with|plus|mention|write about|put(?: in)?|place) (.+)`),
    ([what]) => parsePhraseAfterHas(what!),
  ],
  [sign(`(${DEGREE_WORDS_PATTERN}(?:more|less) [a-z-]+)`), ([how]) => parsePhraseAfterIs(how!)],
  [
    sign(`(${DEGREE_WORDS_PATTERN}[a-z-]{3,20}er)`),
    ([how]) => (parseQualityChange(how!) ? parsePhraseAfterIs(how!) : undefined),
  ],
];

/**
 * Captures what follows the last linking word. The leading ".*" is greedy, so later words are
 * tried first: "She should live in Paris" gives "Paris", and "She's a baker" gives "a baker"
 * through the contraction. If no such word occurs, there is no match and the caller needs a
 * fallback.
 */
const LAST = new RegExp(
  `^(?:.* )?(?:in|at|as|on|from|to|with|of|like|likes|love|loves|hates?|wears?|be|is|am|are|has|have|\\S+'(?:s|m|re)|${PERSONA_OBJECT_PATTERN}|add|use|write|say|into) (?!(?:in|at|from) )(.+)$`,
  'i',
);
/** In "She should live in Paris instead of Marl", the new words ("live in Paris") decide what is changed. */
function readReplacement(what: string, by: string, readAll: ReadAll): PersonaChange | PersonaChange[] | undefined {
  // Finds a noun phrase at the very end: a determiner, up to three words and a last word. The
  // words between may not be determiners, so "give her a black cat" yields "a black cat" and not
  // "her a black cat". The lookbehind keeps a determiner from starting inside a word; otherwise
  // "Maria baker" would yield "a baker".
  const owned =
    /(?<![\p{L}'])(?:an?|the|her|his|their|my|two|three) (?:(?!(?:an?|the|her|his|their|my) )\S+ ){0,3}\S+$/iu.exec(
      by,
    )?.[0];
  const last = LAST.exec(by)?.[1];
  // The new words should have the same shape as the old ones. For "she has a house in Paris
  // instead of a flat", the old words have an article, so "a house in Paris" is taken where the
  // last linking word would leave just "Paris". For "Marl", which has no article, "Paris" is
  // right. The full text is used if neither search finds anything.
  const fresh = /^(?:an?|the|her|his|their|my) /i.test(what) && owned ? owned : (last ?? by);
  // Reads the new half as a request of its own. This half is shorter than the whole sentence, so
  // the recursion ends. Only its first change is used, and an unreadable half gives undefined.
  const [otherwise] = readAll(by) ?? [];
  // When both halves concern appearance, setting the new look is enough, and the old words need no
  // change of their own.
  if (otherwise?.kind === 'look' && isAppearanceOnly(what)) return otherwise;
  // Covers a new thing with "a" or "an" set against a bare word, as in "give her a cat instead of
  // siblings". If the first half reads as an addition, the two halves become separate changes
  // rather than an exchange of words.
  if (otherwise?.kind === 'add' && /^an? /i.test(fresh) && !/^(?:an?|the|her|his|their|my) /i.test(what)) {
    // The article is supplied because the old words came without one: "siblings" is removed as
    // "the siblings".
    return [{ kind: 'go', what: `the ${what}` }, otherwise];
  }
  // In the remaining cases the words are exchanged. The separate reading of the new half travels
  // along as otherwise, and the property is absent when there was none.
  return { kind: 'swap', what, by: fresh, ...(otherwise && { otherwise }) };
}
