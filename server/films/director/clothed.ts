/*
 * Moves clothing that is told as an event or a sight of its own into the description of whoever
 * wears it. Both steps add the garment's words to the person's told text and a "with" bond to its
 * id. The garment keeps its entry in named, because ids serve as indexes into that list. The given
 * Told is never changed: a step returns a new one, or the same one if it finds nothing to move.
 */
import type { Event, Named, Told } from '../../../models/language/grammar/told';

/** "He feeds the pigeons. He wears a flat cap": that isn't what he does then, it is how he looks all the time. */

export const CLOTHES =
  /(?:hat|coat|shirt|boots?|shoes?|slippers|socks?|gloves?|mittens?)$|^(?:cap|crown|helmet|glasses|sunglasses|scarf|jacket|cape|cloak|dress|suit|tuxedo|pyjamas|pajamas|jumper|sweater|hoodie|cardigan|trousers|jeans|shorts|skirt|apron|robe|uniform|armou?r|beanie|beret|kimono|waistcoat|vest|dungarees|gown|turban|headscarf|veil)$/;

export const clothed = (told: Told): Told => dressedBeside(dressedMeanwhile(told));

const HELD = /^(?:umbrella|sword|staff|lantern|cane|briefcase|guitar|bouquet|torch|backpack|axe|spear|shield)$/;
const LOOKS = /^(?:hair|beard|moustache|eyes?|braids?|pigtails?|ponytail|freckles?|curls?)$/;
/** "Grandma on a motorbike, sunglasses": she has them on, and they lie on no road. */
function dressedBeside(told: Told): Told {
  const people = told.named.filter(({ kind }) => kind === 'person');
  const [one] = people;
  // Whatever has an owner or a bond already belongs with something, so it is left there.
  const isLook = ({ noun, told: words, of, bonds }: Named) =>
    (CLOTHES.test(noun) || HELD.test(noun) || LOOKS.test(noun) || /^(?:sun)?glasses$/.test(words)) &&
    of === undefined &&
    !bonds.length;
  // A sight without ids has to be ruled out first, since every() is true of an empty list.
  const own = told.sights.filter(({ ids }) => ids.length > 0 && ids.every(id => isLook(told.named[id]!)));
  // With two people nobody knows whose the sunglasses are. If such sights are all there is, they
  // stay, or nothing would be left to show.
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
  // At least one thing must be clothing: "has a hat and a beard" counts, "has a beard" alone stays
  // an event.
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
  if (!worn.length) return told;
  const named = told.named.map(one => {
    const own = worn.filter(({ by }) => by[0] === one.id).flatMap(({ what }) => what);
    // "A man in a flat cap" who "wears a flat cap" gets it once; the event goes all the same.
    const missing = own.filter(id => !one.told.includes(told.named[id]!.told));
    if (!missing.length) return one;
    return {
      ...one,
      told: `${one.told} in ${missing.map(id => told.named[id]!.told).join(' and ')}`,
      bonds: [...one.bonds, ...missing.map(id => ({ how: 'with', id }))],
    };
  });
  const events = told.events.filter(one => !worn.includes(one));
  // Whoever does nothing else is to be seen.
  const seen = new Set(told.sights.flatMap(({ ids }) => ids));
  // Only when no event is left: "He wears a flat cap" by itself becomes a sight of him, with the
  // event's words.
  const others = events.length ? [] : worn.filter(({ by }) => !seen.has(by[0]!));
  return {
    ...told,
    named,
    events,
    sights: [...told.sights, ...others.map(({ by, told: words }) => ({ ids: by, told: words }))],
  };
}
