import type { Event, Named, Told } from '../../language/grammar/told';

/** "He feeds the pigeons. He wears a flat cap": that isn't what he does then, it is how he looks all the time. */

export const CLOTHES =
  /(?:hat|coat|shirt|boots?|shoes?|slippers|socks?|gloves?|mittens?)$|^(?:cap|crown|helmet|glasses|sunglasses|scarf|jacket|cape|cloak|dress|suit|tuxedo|pyjamas|pajamas|jumper|sweater|hoodie|cardigan|trousers|jeans|shorts|skirt|apron|robe|uniform|armou?r|beanie|beret|kimono|waistcoat|vest|dungarees|gown|turban|headscarf|veil)$/;

export const clothed = (told: Told): Told => inWords(dressedBeside(dressedMeanwhile(told)));

/** "She has brown pigtails and a yellow dress": whoever draws her reads it with her name. */
function inWords(told: Told): Told {
  const missing = (one: Named) =>
    one.kind !== 'person'
      ? []
      : one.bonds
          .filter(({ how, id }) => /^(?:with|in)$/.test(how) && CLOTHES.test(told.named[id]!.noun))
          .map(({ id }) => told.named[id]!.told)
          .filter(words => !one.told.includes(words));
  return told.named.some(one => missing(one).length)
    ? {
        ...told,
        named: told.named.map(one => {
          const own = missing(one);
          return own.length ? { ...one, told: `${one.told} in ${own.join(' and ')}` } : one;
        }),
      }
    : told;
}

const HELD = /^(?:umbrella|sword|staff|lantern|cane|briefcase|guitar|bouquet|torch|backpack|axe|spear|shield)$/;
const LOOKS = /^(?:hair|beard|moustache|eyes?|braids?|pigtails?|ponytail|freckles?|curls?)$/;
/** "Grandma on a motorbike, sunglasses": she has them on, and they lie on no road. */
function dressedBeside(told: Told): Told {
  const people = told.named.filter(({ kind }) => kind === 'person');
  const [one] = people;
  const isLook = ({ noun, told: words, of, bonds }: Named) =>
    (CLOTHES.test(noun) || HELD.test(noun) || LOOKS.test(noun) || /^(?:sun)?glasses$/.test(words)) &&
    of === undefined &&
    !bonds.length;
  const own = told.sights.filter(({ ids }) => ids.length > 0 && ids.every(id => isLook(told.named[id]!)));
  if (people.length !== 1 || !one || !own.length || own.length === told.sights.length + told.events.length) return told;
  const ids = own.flatMap(sight => sight.ids);
  return {
    ...told,
    sights: told.sights.filter(sight => !own.includes(sight)),
    named: told.named.map(each =>
      each === one
        ? {
            ...one,
            told: `${one.told} with ${ids.map(id => told.named[id]!.told).join(' and ')}`,
            bonds: [...one.bonds, ...ids.map(id => ({ how: 'with', id }))],
          }
        : each,
    ),
  };
}

function dressedMeanwhile(told: Told): Told {
  const isWorn = ({ verb, by, what, isNot, phase }: Event) =>
    /^(?:wear|have)$/.test(verb) &&
    !isNot &&
    !phase &&
    by.length === 1 &&
    told.named[by[0]!]!.kind === 'person' &&
    what.length > 0 &&
    what.every(id => CLOTHES.test(told.named[id]!.noun) || LOOKS.test(told.named[id]!.noun)) &&
    what.some(id => CLOTHES.test(told.named[id]!.noun));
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
