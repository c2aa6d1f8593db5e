/*
 * Recognises a story in which a person puts something wearable on another figure, or takes it off
 * them, and turns it into a "bestowing" scene. The reader settles on one event, then on the thing
 * worn, then on the two figures, and gives undefined when the event or either figure can't be had.
 * whoseOf turns a body part into its owner, so that a head or a neck leads to somebody. Only then
 * are the story's events sifted for those that fit the same picture.
 */
import type { Event } from '../../../../models/language/grammar/told';
import { castOf, idsOf, membersOf, type Reader, type Reading } from './reading';

/** What somebody puts on somebody else, gives them to wear, or takes from them. */

const WORN =
  /\b(?:crown|tiara|diadem|wreath|garland|hat|cap|beanie|helmet|hood|veil|halo|horns|mask|headphones|scarf|cloak|cape|coat|blanket|shawl|jacket|robe|mantle|necklace|amulet|pendant|locket|pearls|medal|badge|brooch|ribbon|bow|collar|bandana|glasses|spectacles|sunglasses)s?$/i;
/**
 * A flower counts as worn only if the event's own words also name hair, an ear or a head: "puts a
 * rose in her hair" does, "puts a rose in a vase" doesn't.
 */
const IN_HAIR = /\b(?:flower|rose|daisy|tulip|lily|poppy|blossom|sunflower|orchid|feather|leaf)s?$/i;
const PUTS =
  /^(?:put|place|set|pin|hang|wrap|drape|tie|slip|fasten|tuck|lay|fix|stick|clip|loop|attach|throw|lower|knot|weave|bestow)$/;
const GIVES = /^(?:give|hand|offer|pass|present|lend|award|bestow)$/;
const TAKES = /^(?:steal|snatch|take|grab|pluck|remove|swipe|rob)$/;
const CROWNS = /^(?:crown|garland)$/;
const ON = /^(?:on|onto|upon|around|round|over|in|into|about|behind|to|across)$/;

/** "On the girl's head", "around its neck": whose that is. */
const whoseOf = (reading: Reading, { to, where }: Event, how: RegExp) =>
  [...to, ...where.filter(bond => how.test(bond.how)).map(({ id }) => id)]
    .flatMap(id => {
      // A part with a known owner gives way to that owner. Anything else, an ownerless part
      // included, stays as it is and must pass the test at the end of the chain.
      const { kind, of } = reading.told.named[id]!;
      return kind === 'part' && of !== undefined ? [of] : [id];
    })
    .flatMap(id => membersOf(reading, [id]))
    .find(one => one.ids.length === 1 && (one.isAlive || /^(?:snowman|scarecrow|statue|robot)$/.test(one.name)));

const SHOWN =
  /^(?:smile|cry|weep|kneel|bow|look|see|be|laugh|grin|hug|let|freeze|shiver|stand|sit|sleep|blush|cheer|clap|feel|become|wear|get|bend|lean|thank|beam)$/;

/** "The king takes off his crown and puts it on the little girl's head", "a thief steals the crown of the sleeping king". */
export const bestowing: Reader = reading => {
  const wornIn = (event: Event) =>
    event.what.find(id => {
      const { noun, name } = reading.told.named[id]!;
      return WORN.test(noun) || WORN.test(name) || (IN_HAIR.test(noun) && /\b(?:hair|ears?|head)\b/i.test(event.told));
    });
  // The order decides when several events fit. A crowning verb needs no worn thing, since its
  // object is whoever is crowned; the others need one, and taking also needs a "from" or "off".
  const event =
    reading.event(CROWNS) ??
    reading.event(PUTS, one => wornIn(one) !== undefined) ??
    reading.event(GIVES, one => wornIn(one) !== undefined) ??
    reading.event(TAKES, one => wornIn(one) !== undefined && one.where.some(({ how }) => /^(?:from|off)$/.test(how)));
  if (!event) return undefined;
  const isTaken = TAKES.test(event.verb);
  const thing = wornIn(event);
  const one = reading.members(event.by).find(({ isAlive, named }) => isAlive && named.kind === 'person');
  // The thing's owner helps only when it is taken; for a thing put on, the owner may well be the
  // giver.
  const owner = isTaken && thing !== undefined ? reading.told.named[thing]!.of : undefined;
  const other = CROWNS.test(event.verb)
    ? reading.members(event.what).find(({ isAlive }) => isAlive)
    : (whoseOf(reading, event, isTaken ? /^(?:from|off|of)$/ : ON) ??
      membersOf(reading, owner === undefined ? [] : [owner]).find(({ isAlive }) => isAlive));
  // It has a hat that nobody takes off.
  if (other?.name === 'scarecrow') return undefined;
  // One figure each, and not the same one: a king who puts on his own crown is turned away here,
  // and so is a crowd of several figures that crowns him.
  if (!one || !other || one.ids[0] === other.ids[0] || one.ids.length > 1 || other.ids.length > 1) return undefined;
  // Whatever else happens is what such a picture is about, or another one shows it.
  const own = reading.events.filter(
    each =>
      each === event ||
      (thing !== undefined &&
        each.what.includes(thing) &&
        /^(?:take|remove|lift|pull|wear|hold|unwrap|untie)$/.test(each.verb)) ||
      (SHOWN.test(each.verb) && [...one.ids, ...other.ids].some(id => castOf(reading, each.by).includes(id))),
  );
  const guests = reading.alive.filter(each => each !== one && each.named.id !== other.named.id);
  const what = thing === undefined ? undefined : reading.members([thing])[0];
  // The receiver comes first in to, so the cut to three falls on the guests.
  return {
    pose: 'bestowing',
    by: idsOf([one]),
    to: [...idsOf([other]), ...idsOf(guests.filter(({ named }) => named.kind === 'person'))].slice(0, 3),
    what: what?.ids[0],
    events: own,
    shows: [
      ...(thing === undefined ? [] : [thing]),
      ...reading.called(/^(?:head|hair|neck|shoulder|chest|ear|hand|nose|face|smile|tear)s?$/),
    ],
  };
};
