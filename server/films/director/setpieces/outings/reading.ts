import type { Named } from '../../../../../models/language/grammar/told';
import { castOf, idOf, named, type Reading } from '../reading';

/** What a picture draws by itself, so that nobody is cast for it; whoever plays a part in it stays. */
export function drawnIn(reading: Reading, words: RegExp, players: readonly number[] = []) {
  const ids = named(reading, words).map(idOf);
  return { shows: ids, drawn: castOf(reading, ids).filter(id => !players.includes(id)) };
}

/** "She is an old woman", "a girl who is a ballerina": one and the same. */
export const isSame = (one: Named, other: Named) =>
  one === other ||
  [
    [one, other],
    [other, one],
  ].some(([a, b]) => a!.bonds.some(({ how, id }) => how === 'is' && id === b!.id));

/** "… for my parents", at the end: they are to see it, and aren't there. */
export const isGivenTo = ({ text }: Reading, { noun }: Named) =>
  (/\bfor (?:my|our) ([^.!?]{1,60})[.!? ]*$/i.exec(text)?.[1] ?? '')
    .toLowerCase()
    .split(/[^a-z]+/)
    .includes(noun);
