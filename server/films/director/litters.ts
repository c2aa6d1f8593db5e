import type { Named, Told } from '../../../models/language/grammar/told';

/** "A penguin and its baby", "a griffin feeds its young": they are of the same kind. */

const YOUNG = /^(?:baby|child|kid|son|daughter|young|little one|infant|newborn)$/;
const GROWN = /^(?:mother|father|mum|mom|mummy|dad|parent|brother|sister|family)$/;

export function withLitters(told: Told): Told {
  const beasts = told.named.filter(({ kind }) => kind === 'animal');
  if (!beasts.length) return told;
  const kinOf = (one: Named): Named => {
    if (one.kind !== 'person' || !(YOUNG.test(one.noun) || GROWN.test(one.noun))) return one;
    const own = told.named[one.of ?? -1];
    // "The dog and the baby": that may be anybody's.
    const beast =
      own?.kind === 'animal' ? own : /^its\b/i.test(one.told) ? beasts.find(({ id }) => id < one.id) : undefined;
    if (!beast) return one;
    const name = YOUNG.test(one.noun) ? `baby ${beast.noun}` : beast.noun;
    return {
      ...one,
      kind: 'animal',
      noun: beast.noun,
      name,
      told: `a ${name}`,
      qualities: YOUNG.test(one.noun) ? ['baby'] : one.qualities.filter(word => word !== 'baby'),
    };
  };
  const named = told.named.map(kinOf);
  return named.some((one, i) => one !== told.named[i]) ? { ...told, named } : told;
}
