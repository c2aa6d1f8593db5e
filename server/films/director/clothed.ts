import type { Event, Told } from '../../language/grammar/told';

/** "He feeds the pigeons. He wears a flat cap": that isn't what he does then, it is how he looks all the time. */

export const CLOTHES =
  /(?:hat|coat|shirt|boots?|shoes?|slippers|socks?|gloves?|mittens?)$|^(?:cap|crown|helmet|glasses|sunglasses|scarf|jacket|cape|cloak|dress|suit|tuxedo|pyjamas|pajamas|jumper|sweater|hoodie|cardigan|trousers|jeans|shorts|skirt|apron|robe|uniform|armou?r|beanie|beret|kimono|waistcoat|vest|dungarees|gown|turban|headscarf|veil)$/;

export function clothed(told: Told): Told {
  const isWorn = ({ verb, by, what, isNot, phase }: Event) =>
    /^(?:wear|have)$/.test(verb) &&
    !isNot &&
    !phase &&
    by.length === 1 &&
    told.named[by[0]!]!.kind === 'person' &&
    what.length > 0 &&
    what.every(id => CLOTHES.test(told.named[id]!.noun));
  const worn = told.events.filter(isWorn);
  // Whoever does nothing else is seen as they are told already.
  if (!worn.length || worn.length === told.events.length) return told;
  const named = told.named.map(one => {
    const own = worn.filter(({ by }) => by[0] === one.id).flatMap(({ what }) => what);
    const missing = own.filter(id => !one.told.includes(told.named[id]!.told));
    if (!missing.length) return one;
    return {
      ...one,
      told: `${one.told} in ${missing.map(id => told.named[id]!.told).join(' and ')}`,
      bonds: [...one.bonds, ...missing.map(id => ({ how: 'with', id }))],
    };
  });
  return { ...told, named, events: told.events.filter(one => !worn.includes(one)) };
}
