import { table } from '../../../kit/table';
import { drawnAs } from '../../../models/artist/reading';
import { kindsOf } from '../../../models/language/ancestry';
import type { Kind, Named, Told } from '../../../models/language/grammar/told';
import { isCreature } from '../doers';
import { thingFor } from '../takes/things';
import { MEMBERS } from './groups';
import { HATS } from './hats';
import { hasSet } from './places';

/**
 * Whoever reads a text goes by the words; what can be drawn, and as what, is known here. A queen is nobody's pet, a pilot seat no
 * place to be, and a porch no thing that somebody has.
 */
export function asDrawn(told: Told): Told {
  const bonds = [...told.events.flatMap(({ where }) => where), ...told.named.flatMap(one => one.bonds)];
  const there = new Set(bonds.map(({ id }) => id));
  const done = new Set(told.events.flatMap(({ by, what }) => [...by, ...what]));
  const doers = new Set(told.events.filter(({ verb }) => !BEFALLS.test(verb)).flatMap(({ by }) => by));
  const befallen = new Set(
    told.events.flatMap(({ verb, by, what }) => (BEFALLS.test(verb) ? by : DESTROYS.test(verb) ? what : [])),
  );
  const lifted = new Set(told.events.flatMap(({ verb, what }) => (LIFTS.test(verb) ? what : [])));
  const aboard = new Set(
    [
      ...told.events.flatMap(({ verb, where }) => (BOARDING.test(verb) ? [] : where)),
      ...told.named.flatMap(({ bonds }) => bonds),
    ].flatMap(({ how, id }) => (ABOARD.test(how) && !done.has(id) ? id : [])),
  );
  const entered = new Set(bonds.flatMap(({ how, id }) => (/^(?:into|in|inside|at)$/.test(how) ? id : [])));
  // "Like a wall", "like a hand through hair": neither is there.
  const seen = new Set(told.sights.flatMap(({ ids }) => ids.slice(0, 1)));
  const likened = new Set(
    bonds.flatMap(({ how, id }) => (/^(?:like|as|than)$/.test(how) && !done.has(id) && !seen.has(id) ? id : [])),
  );
  const roles = new Set(told.named.flatMap(one => roleOf(one, told)?.id ?? []));
  const images = new Map(
    told.named.flatMap(one => (IMAGES.test(one.noun) && one.of !== undefined ? [[one.of, one]] : [])),
  );
  return {
    ...told,
    named: told.named.map(read => {
      if (read.noun === 'camera' && read.kind === 'idea') return read;
      if (roles.has(read.id)) return { ...read, kind: 'idea', noun: 'likeness', name: 'likeness' };
      const given = inTrade(meant(playing(read, told), told));
      // "A hologram of a fish" is a fish of light.
      if (images.has(given.id) || likened.has(given.id))
        return { ...given, kind: 'idea', noun: 'likeness', name: 'likeness' };
      const shown = IMAGES.test(given.noun) && given.of !== undefined ? told.named[given.of] : undefined;
      const one = shown
        ? { ...given, ...shown, id: given.id, qualities: [given.noun, ...given.qualities, ...shown.qualities] }
        : given;
      // Glasses are no glass, and a hand on the glass of a window is on the window.
      if (one.noun === 'glass' && (/glasses/.test(one.told) || told.named.some(({ noun }) => noun === 'window'))) {
        const noun = /glasses/.test(one.told) ? 'spectacles' : 'window';
        return { ...one, noun, name: noun, kind: 'thing', count: 1 };
      }
      const kind = kindOf(one);
      // "A wolf pack" is wolves.
      const [before, ...rest] = one.name.split(' ').reverse();
      if (rest.length === 1 && HERDS.test(before!) && thingFor(rest[0]!)?.as === rest[0])
        return { ...one, noun: rest[0]!, name: rest[0]!, kind: 'animal', count: 'many' };
      // "A ring of bubbles" is bubbles.
      if (one.of !== undefined && GATHERED.test(one.noun) && !LIVING.test(told.named[one.of]!.kind))
        return { ...one, kind: 'part' };
      // "A wall of white"
      const matter = one.of ?? one.bonds.find(({ how }) => how === 'of')?.id;
      if (one.noun === 'wall' && matter !== undefined && /^(?:idea|weather)$/.test(told.named[matter]!.kind))
        return { ...one, kind: 'idea', noun: 'likeness', name: 'likeness' };
      // "The coffin lid": the coffin.
      const whole = one.name.split(' ').slice(0, -1).join(' ');
      if (one.kind === 'part' && one.of === undefined && whole && thingFor(whole)?.as === whole)
        return { ...one, noun: whole, name: whole, kind: 'thing' };
      // "On the night bus": one sees it from inside.
      if (CARRYING.test(one.noun) && aboard.has(one.id)) return { ...one, kind: 'place' };
      // "A duck walks into a bar", "karaoke bar": that is no table.
      if (
        one.noun === 'bar' &&
        one.kind === 'thing' &&
        (entered.has(one.id) || (one.name !== 'bar' && hasSet(one.name)))
      )
        return { ...one, kind: 'place' };
      // A lit window of a house is seen with the house.
      if (kind === 'thing' && /^windows?$/.test(one.noun)) {
        const house = one.bonds.find(({ how, id }) => /^(?:in|of)$/.test(how) && isBuilt(told.named[id]!));
        if (house) return { ...one, kind: 'part', of: house.id };
      }
      // A class that laughs is pupils, and no room.
      if (one.noun === 'class' && told.events.some(({ by }) => by.includes(one.id)))
        return { ...one, kind: 'person', count: 'many' };
      // "The whole village stands on the shore": that is its people.
      if (kind === 'place' && (doers.has(one.id) || one.qualities.some(how => MINDS.test(how))) && MEMBERS[one.noun])
        return { ...one, kind: 'person', count: 'many' };
      // "Puts up a tent": nobody is in it.
      const isThing =
        kind === 'place' &&
        done.has(one.id) &&
        !there.has(one.id) &&
        (isLow(one) ||
          (lifted.has(one.id) && thingFor(one.noun) !== undefined) ||
          (befallen.has(one.id) && isBuiltUp(one)));
      return { ...one, kind: isThing ? 'thing' : kind };
    }),
  };
}
/** "Tomasz, he is an old soldier": one man, and not two. */
const roleOf = ({ kind, noun, bonds }: Named, { named }: Told) =>
  kind === 'person' && /^(?:man|woman|person|character)$/.test(noun)
    ? bonds
        .flatMap(({ how, id }) => (how === 'is' ? named[id]! : []))
        .find(one => one.kind === 'person' && !one.called && !/^the /i.test(one.told))
    : undefined;
function playing(one: Named, told: Told): Named {
  const role = roleOf(one, told);
  if (!role) return one;
  const { noun, name, told: words, qualities } = role;
  return { ...one, noun, name, told: words, qualities: [...new Set([...qualities, ...one.qualities])] };
}

/** "A samurai cat", "a frog wizard": an animal, with what one knows a samurai by. */
function inTrade(one: Named): Named {
  const words = one.name.split(' ');
  const trade = words.find(word => word in HATS);
  const animal = words.find(word => {
    const thing = word === trade ? undefined : thingFor(word);
    return thing?.as === word && isCreature(thing.thing.name);
  });
  // "My wolf companion" is a wolf.
  if (animal && !trade && FRIENDS.test(words.at(-1)!) && words.length > 1)
    return { ...one, noun: animal, name: animal, kind: 'animal' };
  if (!trade || !animal) return one;
  return { ...one, noun: animal, name: animal, kind: 'animal', qualities: [trade, ...one.qualities] };
}

const FRIENDS =
  /^(?:companion|friend|buddy|pal|sidekick|partner|mate|guide|familiar|brother|sister|mother|father|guard|pet)$/;

/** What words say that are mostly something else, and whose shoulder it is. */
function meant(given: Named, { named, events }: Told): Named {
  // Whoever is on the phone has it in their hand.
  const bonds = given.bonds.map(bond =>
    bond.how === 'on' && /^(?:phone|telephone|radio|cellphone)$/.test(named[bond.id]!.noun)
      ? { ...bond, how: 'with' }
      : bond,
  );
  const one = { ...given, bonds };
  const { noun, id, of } = one;
  // "Five astronauts on the moon": there they are.
  if (noun === 'moon' && named.some(other => /^(?:astronaut|cosmonaut|rover|lander|rocket|colonist)$/.test(other.noun)))
    return { ...one, kind: 'place' };
  const small = MINIATURES[noun];
  if (small && isHeldIn(one, named)) return { ...one, noun: small, name: small, kind: 'thing', qualities: [] };
  // "They look out to the water", "steam on the water": only what somebody drinks or pours is in a glass.
  if (noun === 'water' && !events.some(({ verb, what }) => what.includes(id) && IN_GLASS.test(verb)))
    return { ...one, kind: 'weather' };
  if (noun === 'lamp' && named.some(other => /^(?:genie|djinn|aladdin)$/.test(other.noun)))
    return { ...one, noun: 'oillamp', name: 'oillamp' };
  // What comes out of the pages comes out of the book.
  const book = named.find(other => other.id < id && /book$|^(?:tome|diary|novel)$/.test(other.noun));
  if (noun === 'page' && book && !events.some(({ by, what }) => [...by, ...what].includes(id)))
    return { ...one, kind: 'part', of: book.id };
  // A page of a book serves no king.
  if (noun === 'page' && named.some(other => /book$|^(?:diary|novel|bible|tome|manual)$/.test(other.noun)))
    return { ...one, noun: 'letter', name: 'letter', kind: 'thing', count: 1 };
  // What is in a pocket is in nobody's bag.
  if (noun === 'pocket') return { ...one, kind: 'part', name: noun };
  // The sun that comes in is light in a room.
  if (
    noun === 'sun' &&
    events.some(
      ({ verb, particle, by }) =>
        by.includes(id) && particle !== 'up' && /^(?:come|shine|pour|stream|fall)$/.test(verb),
    )
  )
    return { ...one, kind: 'weather' };
  // Whoever howls at the moon isn't there.
  if (
    /^(?:moon|sun|stars?|sky)$/.test(noun) &&
    events.some(({ verb, where }) => CALLS.test(verb) && where.some(at => at.id === id))
  )
    return { ...one, kind: 'weather' };
  // "Trenchcoat": no name, though no dictionary has it.
  const known = one.called && one.called === one.called.toLowerCase() ? endOf(one.called) : undefined;
  if (known) return { ...one, noun: known, name: known, kind: 'thing', called: undefined, sex: undefined };
  // "The doors swing open": of one entrance.
  if (noun === 'door' && one.count === 'many' && /^the (?:\p{L}+ )?doors$/iu.test(one.told))
    return { ...one, count: 1 };
  // Whoever only drives is seen in their car.
  const told = events.filter(({ by, what, where }) => [...by, ...what, ...where.map(at => at.id)].includes(id));
  if (
    one.name === 'car' &&
    told.length &&
    told.every(({ verb, what }) => /^(?:drive|race)$/.test(verb) && what.includes(id))
  )
    return { ...one, noun: 'convertible', name: 'convertible' };
  // "With a red cape": no headland.
  if (noun === 'cape' && one.kind === 'place' && !one.called) return { ...one, kind: 'thing' };
  if (noun === 'rover' && named.some(other => isOf(other.noun, 'planet', 'celestial body')))
    return { ...one, noun: 'robot', name: 'robot', kind: 'thing' };
  if (one.name === 'sea dog') return { ...one, noun: 'sailor', name: 'sailor' };
  // A fox spirit is a fox.
  const [before = ''] = one.name.split(' ').slice(0, -1);
  if (SPIRIT.test(noun) && isOf(before, 'animal') && thingFor(before)?.as === before)
    return { ...one, noun: before, name: before, kind: 'animal', qualities: ['ghostly', ...one.qualities] };
  // Nobody looks out to a glass of water.
  if (noun === 'water' && !events.some(({ verb, what }) => what.includes(id) && POURED.test(verb)))
    return { ...one, kind: 'weather' };
  if (noun === 'wave' && !events.some(({ by }) => by.includes(id))) return { ...one, kind: 'weather' };
  if (/^(?:end|bottom|top|side|edge)$/.test(noun) && of !== undefined && named[of]!.kind === 'thing')
    return { ...one, kind: 'part' };
  // "A tiny city in a bubble": nobody is there.
  if (one.kind === 'place' && one.bonds.some(bond => bond.how === 'in' && isHeld(named[bond.id]!)))
    return { ...one, kind: 'thing' };
  // A sea monster is one, and no man of the sea.
  if (MONSTER.test(noun) && one.name !== noun) return { ...one, name: noun };
  if (noun === 'canvas' && named.some(other => PICTURE.test(other.noun)))
    return { ...one, noun: 'portrait', name: 'portrait' };
  // The lights in the windows belong to the ship that passes.
  if (noun === 'window' && one.count === 'many') {
    const ship = named.find(other => other.id < id && isOf(other.noun, 'vehicle', 'craft', 'building'));
    if (ship) return { ...one, kind: 'part', of: ship.id };
  }
  if (/^head(?:light|lamp)s?$/.test(noun) && of === undefined) {
    const car = named.find(other => isOf(other.noun, 'vehicle'));
    if (car) return { ...one, kind: 'part', of: car.id };
  }
  // What happens to a hull happens to the ship.
  const whole = of === undefined ? undefined : named[of]!;
  if (whole && PIECES.test(noun) && isOf(whole.noun, 'vehicle', 'craft'))
    return { ...one, noun: whole.noun, name: whole.name, kind: 'thing', of: undefined };
  // Whoever shakes hands does so with their own.
  const doer = events.find(({ by, what }) => what.includes(id) && by.length && !by.includes(id))?.by[0];
  if (one.kind === 'part' && of === undefined && doer !== undefined && named[doer]!.kind === 'person')
    return { ...one, of: doer };
  // Nobody climbs on their own back.
  if (one.kind === 'part' && of !== undefined && LEANT.test(noun)) {
    const isOwn = events.some(
      ({ by, where }) =>
        by.includes(of) &&
        !where.some(({ how }) => how === 'with') &&
        where.some(at => at.id === id && ONTO.test(at.how)),
    );
    const other = named.findLast(two => two.id < id && two.id !== of && /^(?:person|animal)$/.test(two.kind));
    if (isOwn && other) return { ...one, of: other.id };
  }
  return one;
}
/** What a word ends with that is a thing by itself. */
function endOf(word: string) {
  for (let at = 3; at <= word.length - 3; at++) {
    const end = word.slice(at);
    if (thingFor(end)?.as === end) return end;
  }
  return undefined;
}

const PIECES = /^(?:hull|engines?|sails?|mast|chimney|roof|bow|stern|wheels?|tail|cockpit)$/;
const isHeld = ({ kind, noun }: Named) => kind === 'thing' && (thingFor(noun)?.high ?? 0.3) < 0.6;
const MONSTER = /^(?:monster|beast|creature|dragon)$/;
const POURED = /^(?:drink|pour|spill|throw|fill|carry|bring|hold|sip|boil|give|offer|hand|put)$/;
const MINDS = /^(?:asleep|sleeping|silent|awake|afraid|happy|angry)$/;
const SPIRIT = /^(?:spirit|ghost|god|demon|monster)$/;
/** What is a place, or the weather, is a thing if it's inside one: a storm in a teacup. */
const MINIATURES = table<Readonly<Record<string, string>>>({
  city: 'tinycity',
  town: 'tinycity',
  village: 'tinycity',
  world: 'tinycity',
  storm: 'tinystorm',
  thunderstorm: 'tinystorm',
  hurricane: 'tinystorm',
  sea: 'tinysea',
  ocean: 'tinysea',
  ship: 'tinysea',
});
const INSIDE = /^(?:in|inside|within|on)$/;
const isHeldIn = ({ id, qualities, bonds }: Named, named: readonly Named[]) => {
  const isTiny = qualities.some(one => /^(?:tiny|little|small|whole|miniature|entire)$/.test(one));
  const isIn = (at: number) => isVessel(named[at]!);
  return (
    bonds.some(({ how, id: at }) => INSIDE.test(how) && isIn(at)) ||
    (isTiny && named.some(one => isVessel(one) && one.bonds.some(bond => bond.id === id)))
  );
};
const isVessel = ({ kind, noun, name }: Named) => {
  if (kind === 'person' || kind === 'animal' || hasSet(name) || /^(?:fire|flames?)$/.test(noun)) return false;
  const thing = thingFor(name) ?? thingFor(noun);
  return thing !== undefined && thing.high < 0.8;
};

const IN_GLASS = /^(?:drink|pour|sip|spill|throw|hold|carry|bring|take|give|offer|get|fetch|boil|hand|place|put|gulp)$/;
const CALLS = /^(?:howl|bark|sing|shout|cry|scream|meow|growl|roar|bay|yell)$/;
const PICTURE = /^(?:portrait|painting|picture)$/;
const LEANT = /^(?:back|shoulders?|lap|arms?|ear|hand|finger|palm|head)$/;
const ONTO = /^(?:on|onto|against|into|in)$/;
const BEFALLS =
  /^(?:burn|fall|sleep|lie|shine|glow|appear|vanish|collapse|crumble|explode|sink|shake|turn|change|wake|be)$/;
const LIFTS = /^(?:pick|lift|hold|carry|throw|catch|drop|swallow|eat|raise)$/;
const DESTROYS = /^(?:destroy|burn|crush|smash|demolish|explode|blow|shoot|hit|strike)$/;
const IMAGES = /^(?:hologram|statue|drawing|toy|model|sculpture|figurine)$/;
/** One sees it from outside. */
const BOARDING = /^(?:get|board|climb|clamber|hop|jump|leap|step|squeeze|pile|slip|load)$/;
const ABOARD = /^(?:in|on|aboard|inside|into|onto)$/;
const CARRYING = /^(?:bus|train|tram|plane|airplane|aeroplane|submarine|taxi|subway|cab|elevator|lift)$/;
/** Her ring is on her finger. */
const LIVING = /^(?:person|animal)$/;
const GATHERED =
  /^(?:ring|circle|pile|bunch|line|row|sea|swarm|heap|pack|herd|flock|school|colony|crowd|group|dozen|bowl|slice|piece|drop|pair)$/;
const HERDS = /^(?:pack|herd|flock|swarm|colony|family)$/;
const isBuilt = ({ noun }: Named) => isOf(noun, 'building', 'house', 'housing') || noun === 'block';
/** "The tower collapses": one sees it fall. */
const isBuiltUp = ({ noun }: Named) =>
  !/bridge$/.test(noun) && isOf(noun, 'building', 'house', 'structure') && thingFor(noun)?.as === noun;
const isLow = ({ noun }: Named) => {
  const thing = thingFor(noun);
  return thing?.as === noun && thing.high < 2;
};

const PRONOUN =
  /^(?:he|she|they|it|i|me|you|we|us|somebody|someone|who|one|another|other|others|anyone|everybody|everyone|people)$/i;
const LAND = /^(?:clouds?|sky|mountains?|hills?|volcano|island|forest|woods|sea|ocean|waves|desert|galaxy|planet)$/;
/** So small is no place, in grown people. */
const SMALL = 1.4;

/** By a dictionary: a bus is a vehicle. */
export const isOf = (noun: string, ...sorts: string[]) => {
  const kinds = kindsOf(noun);
  return sorts.some(one => kinds.includes(one));
};
const isObject = (noun: string) =>
  isOf(noun, 'artifact', 'animal', 'plant', 'natural object', 'plant part', 'body part');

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
      // A garden hose is no garden.
      if (thing && name.includes(' ') && !hasSet(name.split(' ').at(-1)!) && isObject(name.split(' ').at(-1)!))
        return 'thing';
      return thing && thing.high < SMALL && (!hasSet(name) || (name !== noun && thing.as === name)) ? 'thing' : kind;
    default:
      // A screw is a thing, whatever prisoners call their warders.
      if ((isPerson && !isThing && !isOf(noun, 'clothing')) || (!isThing && kind !== 'thing' && isOf(noun, 'person')))
        return 'person';
      return hasSet(name) && !isThing ? 'place' : thing ? 'thing' : kind;
  }
}
