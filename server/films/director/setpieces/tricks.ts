/*
 * Stages small scenes of a creature and one object, or its own tail. A reader finds its event,
 * takes the first doer from the cast, checks the object and returns undefined when something
 * needed is absent. The step from an event to the lifeless, unborrowed cast things it touches is
 * shared through thingsIn.
 */
import type { Event } from '../../../../models/language/grammar/told';
import { besides, castOf, doersOf, find, isAlive, membersOf, objectsOf, type Reader, type Reading } from './reading';

/** A cat and a sofa, a seal and its ball, a dog and its tail, a hen and her egg. */

const thingsIn = (reading: Reading, event: Event) =>
  membersOf(
    reading,
    objectsOf(reading, event).map(({ id }) => id),
  ).filter(one => one.ids.length > 0 && !one.isAlive && !one.isBorrowed);

const clawing: Reader = reading => {
  const event = find(reading, one => /^(?:scratch|claw|shred|chew|gnaw|bite|rub)$/.test(one.verb));
  const by = event ? doersOf(reading, event).slice(0, 1) : [];
  const [thing] = event ? thingsIn(reading, event) : [];
  // A thing 0.3 high is refused and one of 0.4 passes. A doer with a look is refused as well.
  if (!event || !thing || thing.high < 0.4 || !by.length || reading.company.cast[by[0]!]!.look) return undefined;
  return { pose: 'clawing', by, to: thing.ids.slice(0, 1), events: besides(reading, [event], /^(?:look|stretch)$/) };
};

const balancing: Reader = reading => {
  const event = find(reading, one => one.verb === 'balance');
  const by = event ? doersOf(reading, event).slice(0, 1) : [];
  if (!event || !by.length) return undefined;
  const [held] = membersOf(reading, event.what).filter(one => one.ids.length > 0 && !one.isAlive);
  const [under] = thingsIn(reading, event).filter(one => one !== held);
  // With nothing held and nothing beneath, only a rope, tightrope, wire or line in the event's
  // words saves the pose.
  if (!held && !under && !/\b(?:rope|tightrope|wire|line)\b/i.test(event.told)) return undefined;
  // A held thing wins: with a ball held and a stool beneath, what is the ball and to stays empty.
  // With the stool alone, to gets the stool.
  return {
    pose: 'balancing',
    by,
    to: held || !under ? [] : under.ids.slice(0, 1),
    what: held?.ids[0],
    events: besides(reading, [event], /^(?:clap|fall|laugh|cheer|wobble|watch)$/),
    place: /\bseal|sea lion|walrus\b/i.test(event.told) ? 'beach' : 'park',
    isFixed: /\bseal|sea lion|walrus\b/i.test(event.told),
  };
};

const circling: Reader = reading => {
  // "Its tail" is enough, but "his tail" or "her tail" needs "own", because it could be somebody
  // else's.
  const event = find(
    reading,
    one =>
      /^(?:chase|catch|follow|bite)$/.test(one.verb) &&
      /\bits (?:own )?tail\b|\b(?:his|her) own tail\b/i.test(one.told),
  );
  const by = event ? doersOf(reading, event).slice(0, 1) : [];
  return event && by.length
    ? { pose: 'circling', by, events: besides(reading, [event], /^(?:fall|get|spin|sit)$/), place: 'garden' }
    : undefined;
};

const laying: Reader = reading => {
  const { told } = reading;
  const event = find(reading, one => one.verb === 'lay' && one.what.some(id => /^eggs?$/.test(told.named[id]!.noun)));
  const by = event ? doersOf(reading, event).slice(0, 1) : [];
  if (!event || !by.length || reading.company.cast[by[0]!]!.look || event.by.some(id => !isAlive(told.named[id]!)))
    return undefined;
  const [what] = castOf(reading, event.what);
  return {
    pose: 'laying',
    by,
    what,
    events: besides(reading, [event], /^(?:look|cluck|be|sit|stand)$/),
    place: 'farm',
  };
};

export const tricks: readonly Reader[] = [clawing, balancing, circling, laying];
