/*
 * Stages one being that wets others with a hose, a trunk or the like. The single reader takes the
 * first spraying event that has a doer, sorts its objects into the living, who get wet, and the
 * things, which are drawn.
 */
import { besides, castOf, doersOf, isAlive, objectsOf, type Reader } from './reading';

/** "An elephant sprays everybody", "a boy soaks his sister with the hose". */
const spraying: Reader = reading => {
  const event = reading.told.events.find(
    one => !one.isNot && /^(?:spray|squirt|splash|soak|hose|drench|shower)$/.test(one.verb) && one.by.length > 0,
  );
  const by = event ? doersOf(reading, event).slice(0, 1) : [];
  // A doer in the telling may have no cast id, and then nobody could hold the hose.
  if (!event || !by.length) return undefined;
  const objects = objectsOf(reading, event);
  // Places are left out of the test, so spraying in a garden is fine. One thing outside WET, such
  // as a wall, ends the reading.
  const things = objects.filter(one => one.kind !== 'place' && !isAlive(one));
  // Whoever sprays a wall paints it.
  if (things.some(({ noun }) => !WET.test(noun))) return undefined;
  return {
    pose: 'spraying',
    by,
    to: castOf(
      reading,
      objects.filter(isAlive).map(({ id }) => id),
    ).filter(id => !by.includes(id)),
    drawn: castOf(
      reading,
      things.map(({ id }) => id),
    ),
    events: besides(reading, [event], /^(?:laugh|scream|shout|run|shake|cheer|squeal|jump|get|be)$/),
    place: 'garden',
  };
};
const WET = /^(?:water|hose|garden hose|trunk|nose|bucket|pistol|water pistol|gun|foam|champagne|fountain|mud|soda)$/;

export const sprays: readonly Reader[] = [spraying];
