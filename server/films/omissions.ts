import { drawnAs } from '../drawing/reading';
import { type Clause, clausesIn } from './clauses';
import { isHandling } from './deeds';
import { NATURE } from './doers';
import { inKnownWords } from './synonyms';
import type { Doing } from './telling';
import { forms, wayOf } from './verbs';

/** "Starts to cry" is one deed. */
const BEGINS = /^(?:start|begin|stop|keep|try|continue)$/;

/** "Lights in the windows" are no deed. */
const isThing = (word: string) => NATURE.test(word.toLowerCase()) || drawnAs(word.toLowerCase()) !== undefined;

/** What is done in a wish and not in the film, in the words of the wish, and whether that is all that is done. */
export function omittedIn(told: string, { acts, seen, lost }: Pick<Doing, 'acts' | 'seen' | 'lost'>) {
  const text = inKnownWords(told);
  const drawn = new Set<string | undefined>((seen.toLowerCase().match(/\p{L}+/gu) ?? []).map(word => drawnAs(word)));
  const deeds = clausesIn(text, forms).filter(
    ({ verb, rest, from, to }) => !BEGINS.test(verb) && (wayOf(verb, rest) || !isThing(text.slice(from, to))),
  );
  const omitted = deeds.flatMap((clause, i) => {
    const way = wayOf(clause.verb, clause.rest);
    const told = toldOf(text, clause, deeds[i + 1]);
    const isLost =
      clause.who !== '' && lost.includes(clause.who) && !clause.who.split(' ').some(word => NATURE.test(word));
    if (!way || isLost) return [told];
    // What is thrown, and is nowhere to be seen before, isn't thrown.
    const act = acts.find(({ deed, thing }) => deed === way.deed && isHandling(deed) && thing !== undefined);
    return act && !drawn.has(act.thing) ? [told] : [];
  });
  return { omitted, isAll: omitted.length > 0 && omitted.length === deeds.length };
}

/** "A wolf chases her" */
function toldOf(text: string, { who, rest, from, to }: Clause, next?: Clause) {
  const until = next && next.starts > to ? next.starts - to : rest.length;
  const [what = ''] = rest.slice(0, until).split(/[.,;:!?]| (?:and|while|as|then|when|until|but) /);
  return `${who} ${text.slice(from, to)}${what}`;
}
