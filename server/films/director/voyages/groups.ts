import type { Named, Told } from '../../../../models/language/grammar/told';
import type { Craft } from '../../takes/voyages/voyage';
import type { Member } from '../cast';
import { type Afloat, craftOf, isSwimmer, SHORE, STILL, standsOn } from './crafts';

/** Who is in the boat, who in the water, and who sees it from the land. */

const INTO = /^(?:in|on|aboard)$/;
const FAR = /^(?:from|on|at|in|along|of|behind)$/;

export interface Groups {
  /** In what the crew is: on the land, if all they do is look at a ship. */
  craft: Craft;
  crew: readonly Member[];
  swimmers: readonly Member[];
  ashore: readonly Member[];
  /** Up in the lighthouse. */
  far: readonly Member[];
  /** The boat is out there, and nobody of them is in her. */
  isOut: boolean;
}

/** Where an event or their own words have them. */
export const placesOf = ({ named }: Member, { events }: Told) => [
  ...named.bonds,
  ...events.filter(({ by }) => by.includes(named.id)).flatMap(({ where }) => where),
];

/** All who live and of whom something is told. */
export function toldOf({ named, events, sights }: Told, members: readonly Member[]) {
  const isToldOf = ({ id, bonds }: Named) =>
    events.some(({ by, what, to, where }) => [...by, ...what, ...to, ...where.map(one => one.id)].includes(id)) ||
    sights.some(({ ids }) => ids.includes(id)) ||
    named.some(one => one.bonds.some(bond => bond.id === id && bond.how === 'with')) ||
    bonds.some(bond => INTO.test(bond.how) && craftOf(named[bond.id]!) !== undefined);
  const isAlive = (one: Member) => isSwimmer(one) || (one.isAlive && /^(?:person|animal)$/.test(one.named.kind));
  return members.filter(one => one.ids.length > 0 && !one.isBorrowed && isAlive(one) && isToldOf(one.named));
}

export function groupsOf(told: Told, living: readonly Member[], { craft, vessel }: Afloat): Groups {
  const { named, events } = told;
  // A hippo in a boat doesn't swim, and a father who swims after it does.
  const isIn = (one: Member) => one.named.bonds.some(({ how, id }) => id === vessel?.id && INTO.test(how));
  const swims = (one: Member) =>
    events.some(
      ({ verb, by, what }) =>
        by.includes(one.named.id) &&
        (/^(?:swim|drown)$/.test(verb) ||
          (one.name !== 'person' && what.length > 0 && /^(?:steal|snatch|grab)$/.test(verb))),
    );
  const swimmers = living.filter(one => (isSwimmer(one) && !isIn(one)) || swims(one));
  const rest = living.filter(one => !swimmers.includes(one));
  const isAt = (one: Member, isPlace: (each: Named) => boolean) =>
    placesOf(one, told).some(
      ({ how, id }) =>
        // The bridge of a ship is no land.
        FAR.test(how) &&
        id !== vessel?.id &&
        (vessel === undefined || named[id]!.of !== vessel.id) &&
        isPlace(named[id]!),
    );
  const far = rest.filter(one => isAt(one, ({ noun }) => noun === 'lighthouse'));
  const onLand = rest.filter(one => !far.includes(one) && isAt(one, ({ noun }) => SHORE.test(noun)));
  const isShip = vessel !== undefined && !STILL.test(craft) && craft !== 'basket';
  // "A ship burns out at sea": she is there, and whoever is on the shore sees it.
  const isOut = isShip && !swimmers.length && onLand.length + far.length === rest.length;
  const [lookout] = onLand;
  const seenFrom = lookout ? standsOn(placesOf(lookout, told).map(({ id }) => named[id]!)) : 'none';
  const own = isOut ? seenFrom : craft;
  const ashore = isOut || STILL.test(own) ? [] : onLand;
  const crew = rest.filter(one => !ashore.includes(one) && !far.includes(one));
  return { craft: own, crew, swimmers, ashore, far, isOut };
}
