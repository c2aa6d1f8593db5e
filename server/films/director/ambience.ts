import type { Event, Named, Told } from '../../../models/language/grammar/told';

/**
 * The moon, rain on a window, steam that rises from a cup: such things are there by themselves, and nobody makes a film of them if
 * anybody or anything else is told of. They are light and weather then, and stand nowhere.
 */

const AIR =
  /^(?:steam|smoke|mist|fog|haze|dust|rain|raindrops?|drops?|droplets?|sparks?|embers?|syrup|snow|snowflakes?|wind|breeze|lights?|neons?|neon lights?|sunlight|moonlight|starlight|sunshine|lamplight|candlelight|firelight|sunbeams?|rays?|beams?|glow|reflections?)$/;
const SKY = /^(?:moon|sun|stars?|sky)$/;
/** Who is up there sees them from near by. */
const ALOFT =
  /^(?:astronaut|cosmonaut|rocket|rover|lander|colonist|telescope|planet|earth|space|galaxy|comet|satellite|spaceship|starship|ufo|orbit)$/;
/** "A strange green light" is more than light, and two moons are no sky of ours. */
const PLAIN =
  /^(?:full|bright|big|huge|pale|crescent|half|warm|soft|golden|dim|low|gentle|cold|neon|city|street|morning|evening|afternoon|little|light|heavy|thick|thin|clear|silver|starry|red|orange|pink|blue|dark|setting|rising)$/;
const STIRS =
  /^(?:come|rise|curl|drift|fall|shine|pour|stream|blow|swirl|reflect|flicker|glow|sparkle|shimmer|glitter|glint|drip|hang|float|billow|waft|dance|twinkle|trickle|run|tap|patter|drum|flow|filter|drop|fly)$/;
/** What one hears of a place. */
const SOUNDS = /^(?:sing|chirp|tweet|twitter|rustle|hoot|croak|lap)$/;
const HEARD = /^(?:birds?|crickets?|cicadas?|frogs?|leaf|leaves|waves?|songbirds?)$/;
/** Whatever has one is there already. */
const CHIMNEY = /^(?:chimney|funnel|smokestack|exhaust)$/;

const isPlain = ({ qualities, count }: Named) => qualities.every(one => PLAIN.test(one)) && count !== 2;
/** Under trees in blossom petals fall all the time. */
const PETALS = /^(?:petals?|blossoms?|leaf|leaves)$/;
const BLOSSOMING = /\b(?:cherry|sakura|blossom\w*|orchard|plum|almond)\b/i;
const isAir = (one: Named) => (one.kind === 'weather' || AIR.test(one.noun)) && isPlain(one);

/** "A book lying open" is an open book, and a stove on which something boils is a part of its kitchen. */
function lying(told: Told): Told {
  const isOpen = ({ verb, particle, by }: Event) => verb === 'lie' && particle === 'open' && by.length > 0;
  const isCooked = ({ verb, what }: Event) => COOKS.test(verb) && !what.length;
  const open = told.events.filter(isOpen);
  const stoves = new Set(
    told.events
      .filter(isCooked)
      .flatMap(({ where }) => where.flatMap(({ id }) => (isStove(told.named[id]!) ? id : []))),
  );
  if (!open.length && !stoves.size) return told;
  return {
    named: told.named.map((one): Named => {
      const lies = open.find(({ by }) => by.includes(one.id));
      if (stoves.has(one.id)) return { ...one, kind: 'weather' };
      if (!lies) return one;
      const { told: words, qualities, bonds } = one;
      return {
        ...one,
        told: words.replace(/^(?:an?|the) /i, 'an open '),
        qualities: ['open', ...qualities],
        bonds: [...bonds, ...lies.where],
      };
    }),
    events: told.events.flatMap(one =>
      isOpen(one) ? [] : { ...one, where: one.where.filter(({ id }) => !stoves.has(id)) },
    ),
    sights: [...told.sights, ...open.map(({ by, told: words }) => ({ ids: by, told: words }))],
  };
}
const COOKS = /^(?:steam|boil|simmer|bubble|smoke|cook|whistle|sizzle)$/;
const isStove = ({ noun }: Named) => /^(?:stove|oven|hob|cooker|range)$/.test(noun);

/** "Cherry blossom falling on a samurai": that is where he is. */
function underTrees(told: Told): Told {
  const isThere = told.named.some(one => BLOSSOMING.test(`${one.name} ${one.qualities.join(' ')}`));
  const falls = ({ verb, by, what }: Event) =>
    /^(?:fall|drift|float|fly|swirl|rain|blow|dance|flutter|whirl|drop)$/.test(verb) &&
    !what.length &&
    by.length > 0 &&
    by.every(id => PETALS.test(told.named[id]!.noun));
  if (!isThere || !told.events.some(falls) || !told.named.some(({ kind }) => /^(?:person|animal)$/.test(kind)))
    return told;
  return {
    ...told,
    named: told.named.map((one): Named => (PETALS.test(one.noun) ? { ...one, kind: 'weather' } : one)),
    events: told.events.filter(one => !falls(one)),
  };
}

export function withAmbience(given: Told): Told {
  const told = underTrees(lying(given));
  const { named, events, sights } = told;
  const isAloft = named.some(({ noun }) => ALOFT.test(noun));
  const isAround = (id: number) => isAir(named[id]!) || (!isAloft && SKY.test(named[id]!.noun) && isPlain(named[id]!));
  const stirs = ({ verb, particle, by, what, isNot }: Event) =>
    by.length > 0 &&
    !what.length &&
    (!particle || /^(?:up|down)$/.test(particle)) &&
    !isNot &&
    ((STIRS.test(verb) && by.every(id => isAir(named[id]!))) ||
      (SOUNDS.test(verb) && by.every(id => HEARD.test(named[id]!.noun))));
  const idle = events.filter(stirs);
  const still = sights.filter(({ ids }) => ids.length > 0 && ids.every(isAround));
  const doing = events.filter(one => !idle.includes(one));
  const seen = sights.filter(one => !still.includes(one));
  const known = new Set([
    ...doing.flatMap(({ by, what, to, where }) => [...by, ...what, ...to, ...where.map(({ id }) => id)]),
    ...seen.flatMap(({ ids }) => ids),
  ]);
  for (const id of [...known]) for (const bond of named[id]!.bonds) known.add(bond.id);
  // "Steam coming from the cup": then the cup is to be seen.
  const sources = idle.flatMap(({ where, told: words }) =>
    where.flatMap(({ how, id }) =>
      /^(?:from|out of)$/.test(how) && !known.has(id) && named[id]!.kind === 'thing' && !CHIMNEY.test(named[id]!.noun)
        ? { ids: [id], told: words }
        : [],
    ),
  );
  const isSomething = (id: number) => /^(?:person|animal|thing|place)$/.test(named[id]!.kind) && !isAround(id);
  // "Full moon over the sea": the sea.
  const lands = still.flatMap(({ ids }) =>
    ids.flatMap(id => named[id]!.bonds.flatMap(bond => (named[bond.id]!.kind === 'place' ? bond.id : []))),
  );
  if (!(idle.length || still.length) || ![...known, ...lands, ...sources.flatMap(({ ids }) => ids)].some(isSomething))
    return told;
  const source = new Set(sources.flatMap(({ ids }) => ids));
  const away = new Set(
    [...idle.flatMap(({ by, where }) => [...by, ...where.map(({ id }) => id)]), ...still.flatMap(({ ids }) => ids)]
      .flatMap(id => [id, ...named[id]!.bonds.map(bond => bond.id)])
      .filter(id => !known.has(id) && !source.has(id) && named[id]!.kind !== 'place' && named[id]!.kind !== 'time'),
  );
  return {
    ...told,
    named: named.map(one => (away.has(one.id) ? { ...one, kind: 'weather' } : one)),
    events: doing,
    sights: [...seen, ...sources],
  };
}
