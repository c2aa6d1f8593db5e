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

export function withoutOrders(wish: string) {
  const isBase = (verb: string) => forms.get(verb)?.kind === 'many';
  let isOrdered = false;
  const told = wish.replace(GIVEN, '').replace(MAKE, (all, lead: string, who: string, verb: string) => {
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
