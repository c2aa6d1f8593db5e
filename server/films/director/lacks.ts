import type { Event, Named, Told } from '../../language/grammar/told';
import type { Take } from '../takes/take';
import type { Company } from './cast';
import { plainer } from './instead';
import { actsIn } from './acts';
import type { Moment } from './moments';

/** What was named and isn't to be seen, in the words of the wish, shortly. */

const PRONOUN =
  /^(?:he|she|it|they|i|me|we|us|you|him|her|them|one|someone|somebody|something|nobody|nothing|that|this)$/i;
/** What any place has, or nobody misses. */
const AROUND =
  /^(?:lights?|lamplight|moonlight|sunlight|air|dust|steam|smoke|shadows?|darkness|ceiling|floor|ground|wall|white|black|something|thing|things|object|part|side|way|end|sound|noise|silence|footsteps?)$/;
/** Nobody wants to read more than that. */
const [LONGEST, MOST] = [48, 3];

const shortly = (told: string) => {
  const plain = told.replace(/(?<![\s.,;:!?])[\s.,;:!?]+$/, '').trim();
  return plain.length <= LONGEST ? plain : `${plain.slice(0, plain.lastIndexOf(' ', LONGEST))} …`;
};

/** What isn't done as it is told, or in a way that shows nearly the same: only looking at it is something else. */
export const lostIn = (events: readonly Event[], moments: readonly Moment[], takes: readonly Take[]) =>
  events.filter(
    event =>
      !event.isNot &&
      event.verb !== 'wear' &&
      !moments.some(
        ({ event: own, doing }) =>
          own === event &&
          takes.some(
            ({ beat }) => beat?.told === doing.told && [doing.deed, ...plainer(doing.deed)].includes(beat!.deed),
          ),
      ),
  );

export function lacksOf(
  { named, events }: Told,
  { members, strange }: Company,
  moments: readonly Moment[],
  pictures: readonly Take[],
): string[] {
  const takes = [...pictures, ...actsIn(pictures)];
  const seen = new Set(takes.flatMap(({ cast }) => cast.map(({ told }) => told)));
  const shown = new Set(takes.flatMap(({ beat }) => beat?.told ?? []));
  const isMissing = ({ id, noun }: Named) =>
    !PRONOUN.test(noun) && (strange.some(one => one.id === id) || members[id]!.ids.length === 0);
  // What a reflection does is seen in the mirror.
  const told = new Set(events.flatMap(event => (shown.has(event.told) ? event.by : [])));
  const lost = lostIn(events, moments, takes).map(({ told }) => told);
  const things = named
    .filter(one => /^(?:person|animal|thing)$/.test(one.kind) && isMissing(one) && !AROUND.test(one.noun))
    .filter(one => !seen.has(one.told) && !(told.has(one.id) && members[one.id]!.isBorrowed))
    .map(({ told, name }) => told || name);
  return [...new Set([...lost, ...things.filter(one => !lost.some(told => told.includes(one)))].map(shortly))]
    .filter(Boolean)
    .slice(0, MOST);
}
