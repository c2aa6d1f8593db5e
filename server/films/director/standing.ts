import { literally } from '@/helpers/text/literally';
import { beastNamed } from '../../../models/artist/beasts';
import type { Bond, Event, Named, Told } from '../../../models/language/grammar/told';

/**
 * Whoever plays the guitar, reads a newspaper or wears a cape stands on two legs and has hands, even if they are a frog: they are
 * somebody with the head of that animal, and do whatever people do.
 */

const CLOTHES =
  /^(?:\w*coat|cape|cloak|scarf|dress|gown|suit|tuxedo|jacket|\w*shirt|hoodie|jumper|sweater|cardigan|uniform|costume|apron|p[ya]jamas?|overalls|dungarees|kimono|robe|waistcoat|vest|tutu|skirt|trousers|pants|jeans|shorts|boots?|shoes?|slippers?|socks?|gloves?|mittens?|wig|mask|spacesuit|armou?r|clothes|tie|hat|\w+hat|cap|nightcap|crown|tiara|helmet|beanie|beret|glass|glasses|sunglasses|spectacles|goggles|headphones?)$/;
const WORN = /^(?:in|with|wearing)$/;

const RIDDEN = /^(?:bicycle|bike|skateboard|scooter|motorbike|motorcycle|unicycle|tricycle|moped|skates?|skis?)$/;

/** Whoever has one is on their way to work. */
const WORKING = /^(?:briefcase|backpack|laptop)$/;

/** Of animals nobody says so, whatever it is done to. */
const HUMAN =
  /^(?:read|cook|bake|fry|knit|write|type|paint|iron|sew|brew|juggle|conduct|teach|drive|cycle|skateboard|snowboard|waltz|tap-dance|moonwalk|vacuum|sweep|mop|photograph|breakdance|tango|dj)$/;
/** "Plays the drums", "rides a bicycle", "blows out the candles": with these, only people do. */
const WITH: readonly (readonly [RegExp, RegExp])[] = [
  [
    /^(?:play|practise|practice|strum|perform)$/,
    /^(?:piano|guitar|violin|fiddle|drums?|saxophone|sax|trumpet|cello|accordion|banjo|flute|lute|harp|ukulele|organ|keyboard|trombone|clarinet|chess|cards?|poker|checkers|tennis|golf)$/,
  ],
  [/^(?:ride|pedal)$/, RIDDEN],
  [/^(?:blow|light)$/, /^(?:candles?|lanterns?|lamps?)$/],
  [/^(?:drink|sip|pour|stir|serve)$/, /^(?:tea|coffee|cocoa|beer|wine|cocktail|cup|mug|soup|chocolate)$/],
  [/^(?:do|practise|practice)$/, /^(?:yoga|karate|ballet|homework|dishes|laundry|magic|push-?ups?)$/],
  [/^(?:run|rush|hurry|go|walk|commute)$/, WORKING],
  [/^have$/, /^(?:party|picnic|tea|coffee|dinner|lunch|breakfast)$/],
  [/^(?:make|prepare)$/, /^(?:pancakes?|pizza|breakfast|dinner|lunch|soup|coffee|tea|cakes?|cookies?|sandwich)$/],
  [
    /^(?:hold|open|carry|wave)$/,
    /^(?:umbrella|sword|wand|lantern|lamp|candle|torch|sign|microphone|briefcase|suitcase|camera)$/,
  ],
];

const beastOf = ({ kind, noun }: Named) => (kind === 'animal' ? beastNamed(noun) : undefined);

const isHuman = ({ verb, what, where }: Event, named: readonly Named[]) =>
  HUMAN.test(verb) ||
  WITH.some(
    ([deed, thing]) =>
      deed.test(verb) && [...what, ...where.map(({ id }) => id)].some(id => thing.test(named[id]!.noun)),
  );

/** Whose clothes one knows them by: "like a superhero". */
const ROLES =
  /^(?:superhero|superman|batman|astronaut|pirate|king|queen|princess|wizard|witch|knight|detective|ninja|cowboy|chef|ballerina|vampire|viking|samurai)$/;

/** "A ninja cat", and no king penguin. */
const TRADES = /^(?:superhero|astronaut|pirate|wizard|knight|detective|ninja|samurai|cowboy|chef|viking)$/;

/** Whatever an animal has on; if it is the only one who is there, that is all that is worn. */
function wornBy(one: Named, { named, events }: Told, isAlone: boolean): readonly number[] {
  const isWorn = ({ how, id }: Bond) => {
    const { noun, told, count } = named[id]!;
    // "A mouse in a shoe" lives there, and so does a fish in a glass.
    return (
      WORN.test(how) &&
      CLOTHES.test(noun) &&
      (noun !== 'glass' || /glasses/.test(told)) &&
      !(IN.test(noun) && count === 1)
    );
  };
  const own = events.filter(({ by }) => by.includes(one.id));
  const others = isAlone ? named.filter(({ kind }) => kind !== 'animal').flatMap(({ bonds }) => bonds) : [];
  const put = own.flatMap(({ verb, what }) => (verb === 'wear' ? what.map(id => ({ how: 'with', id })) : []));
  // "Brushes his teeth in pyjamas"; whoever sleeps in a hat is in it.
  const beside = [
    ...own.flatMap(({ where }) => where).filter(({ how, id }) => how === 'with' || !ROOMY.test(named[id]!.noun)),
    ...others.filter(({ how }) => how === 'with'),
  ];
  return [...new Set([...one.bonds, ...put, ...beside].filter(isWorn).map(({ id }) => id))];
}
const IN = /^(?:boot|shoe)$/;
const ROOMY = /hat$|^(?:cap|helmet|crown|boots?|shoes?|glass|clothes|coat)$/;

export function onTwoLegs(told: Told): Told {
  const { named, events } = told;
  const beasts = named.filter(beastOf);
  if (!beasts.length) return told;
  // Whoever is read to, or danced with, does so as well.
  const doers = new Set(
    events
      .filter(one => isHuman(one, named))
      .flatMap(({ by, to, where }) => [
        ...by,
        ...to,
        ...where.flatMap(({ how, id }) => (/^(?:to|with|for)$/.test(how) ? id : [])),
      ]),
  );
  const isAlone = beasts.length === 1 && !named.some(({ kind, noun }) => kind === 'person' && !ROLES.test(noun));
  const clothes = new Map(beasts.map(({ id }) => [id, wornBy(named[id]!, told, isAlone)]));
  const worn = new Set([...clothes.values()].flat());
  const without = (bonds: readonly Bond[]) => bonds.filter(({ id }) => !worn.has(id));
  return {
    ...told,
    events: events.map(one => ({ ...one, where: without(one.where) })),
    named: named.map(one => {
      const beast = beastOf(one);
      const own = clothes.get(one.id) ?? [];
      const role =
        events
          .filter(({ by }) => by.includes(one.id))
          .flatMap(({ where }) => where.map(({ how, id }) => (how === 'like' ? named[id]!.noun : '')))
          .find(noun => ROLES.test(noun)) ??
        one.name
          .split(' ')
          .slice(0, -1)
          .find(word => TRADES.test(word));
      const isLate = named.some(({ noun }) => noun === 'briefcase') && doers.has(one.id);
      const rides = one.bonds.some(({ how, id }) => how === 'on' && RIDDEN.test(named[id]!.noun));
      if (!beast || !(own.length || role || rides || doers.has(one.id))) return { ...one, bonds: without(one.bonds) };
      const noun = `${beast}folk`;
      const words = one.told.replace(
        new RegExp(`(?<!\\p{L})${literally(one.noun)}(?:e?s)?(?!\\p{L})`, 'iu'),
        () => noun,
      );
      // Where they sit is nothing that they wear.
      const looks = words.includes(noun)
        ? words.replace(/ (?:on|at) (?:an?|the|his|her|their) [\p{L} ]{1,40}$/u, '')
        : `a ${noun}`;
      const missing = own.flatMap(id => (looks.includes(named[id]!.told) ? [] : `with ${named[id]!.told}`));
      return {
        ...one,
        kind: 'person',
        // Nobody puts them in a dress unasked.
        sex: one.sex ?? 'he',
        noun,
        name: noun,
        told: [
          looks,
          ...(role ? [`in a ${role} costume`] : isLate && !own.length ? ['in a suit'] : []),
          ...missing,
        ].join(' '),
        bonds: [...without(one.bonds), ...own.map(id => ({ how: 'with', id }))],
      };
    }),
  };
}

/** What people read of them is what they wrote. */
export const asAnimal = (told: string) => told.replace(/(?<=\p{L})folk\b/gu, '');
