/*
 * Turns a wish phrased as an order into a plain telling: "make a raccoon break into a shop"
 * becomes "a raccoon breaks into a shop". An order at the very beginning is tried first; failing
 * that, a leading "show a …" loses its verb. Then a mention of the given picture is cut off the
 * front, and orders further on are turned round. Verbs after "and" or "then" follow suit only if
 * isOrdered was set on the way.
 */
import { drawnAs } from '../drawing/reading';
import { table } from '../kit/table';
import { byOneOf } from '../language/inflect';
import { forms } from './verbs';

/** What is asked of whoever makes the film, and of nobody in it. */

const SUBJECTS = table<Readonly<Record<string, string>>>({ him: 'he', her: 'she', it: 'it', them: 'they' });
/** "Make him draw his sword": he does. */
const MAKE =
  /(^|[.;!?] ?|, ?|\b(?:and|then|but) )(?:please )?(?:make|let|have) (him|her|it|them|(?:the|his|her|my|our|their) (?:[\p{L}'’-]{1,20} ){0,2}?[\p{L}-]{2,20}|\p{Lu}\p{L}{1,20}) (\p{L}{2,16})(?=$|[\s.,;!])/gu;
/** "And the lantern glow" */
const ALSO = /(\band (?:the|his|her|its|their) [\p{L}-]{2,20}) (\p{L}{2,16})(?=$|[\s.,;!])/gu;
/** "… moves and then go out" */
const NEXT = /(\b(?:and then|then|and) )(\p{L}{2,16})(?=$|[\s.,;!])/gu;
/** "Our cover, but …", "this picture with …" */
const GIVEN =
  /^\W{0,3}(?:(?:exactly )?(?:the )?same|this|my|our|the|that) (?:[\p{L}-]{2,14} )?(?:picture|cover|image|photo|portrait|illustration|artwork|drawing)(?: as (?:it is|before))?,? (?:but|with|and|where|except(?: that)?|only) /iu;

/** "Make a raccoon break into a shop", "get a dog to drive" */
const BEGIN =
  /^\W{0,3}(?:(?:please|can you|could you) )?(make|let|have|get|show)(?: me)? (?=(?:an?|two|three|four|five|some|many|my|the) )/iu;
/** "Show a farmer chasing a pig" */
const SHOW = /^\W{0,3}(?:please )?(?:show|film|animate|draw)(?: me| us)? (?=(?:an?|two|three|four|some|many) )/iu;
const isBase = (verb: string) => forms.get(verb)?.kind === 'many';

function begun(wish: string) {
  const [lead = '', how = ''] = BEGIN.exec(wish) ?? [];
  const words = wish.slice(lead.length).split(' ');
  // The verb is a base form from the third word on, with something that can be drawn right before
  // it or before its "to". In "a dog to drive" it is found at 3, because "dog" stands two places
  // back.
  const at = words.findIndex(
    (word, i) =>
      i > 1 && isBase(word.toLowerCase()) && drawnAs(words[i - (words[i - 1] === 'to' ? 2 : 1)]!) !== undefined,
  );
  const isFar =
    at < 0 || at > 6 || words.slice(0, at).some((word, i) => /[.,;:]$/.test(word) || (i > 1 && isBase(word)));
  // This has to come before words[at] is used, since at may still be -1. "Get" counts as an order
  // only with a "to" before the verb.
  if (!lead || isFar || (/^get$/i.test(how) && words[at - 1] !== 'to')) return undefined;
  const who = words.slice(0, at).filter(word => word !== 'to');
  const areMany = /^(?:two|three|four|five|some|many)$/i.test(who[0]!) || /[^s]s$/.test(who.at(-1)!);
  return { areMany, told: [...who, areMany ? words[at]! : byOneOf(words[at]!), ...words.slice(at + 1)].join(' ') };
}

export function withoutOrders(wish: string) {
  const first = begun(wish);
  // Several of them keep the base form, so the verbs that follow must keep it too.
  let isOrdered = first?.areMany === false;
  const told = (first?.told ?? wish.replace(SHOW, ''))
    .replace(GIVEN, '')
    .replace(MAKE, (all, lead: string, who: string, verb: string) => {
      if (!isBase(verb)) return all;
      isOrdered = true;
      return `${lead}${SUBJECTS[who] ?? who} ${who === 'them' ? verb : byOneOf(verb)}`;
    });
  return isOrdered
    ? told
        .replace(ALSO, (all, who: string, verb: string) => (isBase(verb) ? `${who} ${byOneOf(verb)}` : all))
        .replace(NEXT, (all, lead: string, verb: string) => (isBase(verb) ? `${lead}${byOneOf(verb)}` : all))
    : told;
}
