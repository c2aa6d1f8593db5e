import { drawnAs } from '../../drawing/reading';
import { knowing } from '../../kit/knowing';
import { kindsOf } from '../../language/ancestry';
import type { Kind, Named, Told } from '../../language/grammar/told';
import { makerFor } from '../sets/index';
import { nowhere } from '../sets/nowhere';
import { thingFor } from '../takes/things';

/**
 * Whoever reads a text goes by the words; what can be drawn, and as what, is known here. A queen is nobody's pet, a pilot seat no
 * place to be, and a porch no thing that somebody has.
 */
export function asDrawn(told: Told): Told {
  const there = new Set(
    [...told.events.flatMap(({ where }) => where), ...told.named.flatMap(({ bonds }) => bonds)].map(({ id }) => id),
  );
  const done = new Set(told.events.flatMap(({ by, what }) => [...by, ...what]));
  const aboard = new Set(
    [...told.events.flatMap(({ where }) => where), ...told.named.flatMap(({ bonds }) => bonds)].flatMap(
      ({ how, id }) => (ABOARD.test(how) && !done.has(id) ? id : []),
    ),
  );
  return {
    ...told,
    named: told.named.map(one => {
      const kind = kindOf(one);
      // "A ring of bubbles" is bubbles.
      if (one.of !== undefined && GATHERED.test(one.noun)) return { ...one, kind: 'part' };
      // "On the night bus": one sees it from inside.
      if (CARRYING.test(one.noun) && aboard.has(one.id)) return { ...one, kind: 'place' };
      // A lit window of a house is seen with the house.
      if (kind === 'thing' && /^windows?$/.test(one.noun)) {
        const house = one.bonds.find(({ how, id }) => /^(?:in|of)$/.test(how) && isBuilt(told.named[id]!));
        if (house) return { ...one, kind: 'part', of: house.id };
      }
      // "Puts up a tent": nobody is in it.
      const isThing = kind === 'place' && done.has(one.id) && !there.has(one.id) && isLow(one);
      return { ...one, kind: isThing ? 'thing' : kind };
    }),
  };
}
const ABOARD = /^(?:in|on|aboard|inside|into|onto)$/;
const CARRYING = /^(?:bus|train|tram|plane|airplane|aeroplane|submarine|taxi|subway|cab|elevator|lift)$/;
const GATHERED = /^(?:ring|circle|pile|bunch|line|row|sea|swarm|heap|dozen|bowl|slice|piece|drop|pair)$/;
const isBuilt = ({ noun }: Named) => isOf(noun, 'building', 'house', 'housing') || noun === 'block';
const isLow = ({ noun }: Named) => {
  const thing = thingFor(noun);
  return thing?.as === noun && thing.high < 2;
};

const PRONOUN =
  /^(?:he|she|they|it|i|me|you|we|us|somebody|someone|who|one|another|other|others|anyone|everybody|everyone|people)$/i;
const LAND = /^(?:clouds?|sky|mountains?|hills?|volcano|island|forest|woods|sea|ocean|desert|galaxy|planet)$/;
/** So small is no place, in grown people. */
const SMALL = 1.4;

const isOf = (noun: string, ...sorts: string[]) => {
  const kinds = kindsOf(noun);
  return sorts.some(one => kinds.includes(one));
};
const isObject = (noun: string) =>
  isOf(noun, 'artifact', 'animal', 'plant', 'natural object', 'plant part', 'body part');

/** Whether anybody has drawn such a place. */
export const hasSet = knowing(2000, place => makerFor({ place, told: '', company: [], seed: 1 }) !== nowhere);

function kindOf({ kind, noun, name, called, sex }: Named): Kind {
  if (/^(?:part|time|weather)$/.test(kind)) return kind;
  if (LAND.test(noun)) return 'place';
  const isPerson = drawnAs(noun) === 'person';
  const thing = thingFor(name) ?? thingFor(noun);
  const isThing = thing?.as === noun || thing?.as === name;
  switch (kind) {
    case 'animal':
      return isPerson ? 'person' : kind;
    case 'person':
      return isPerson || called || sex || PRONOUN.test(noun) || !isThing || !isObject(noun) ? kind : 'thing';
    case 'place':
      return thing && thing.high < SMALL && !hasSet(name) ? 'thing' : kind;
    default:
      if (isPerson || isOf(noun, 'person')) return 'person';
      return hasSet(name) && !isThing ? 'place' : thing ? 'thing' : kind;
  }
}
