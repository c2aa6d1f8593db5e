/*
 * Recognises somebody crashing into something tall, and an odd pair having tea or a meal. Both
 * readers start from one event and take the cast from it, so figures told elsewhere don't get a
 * part. They give undefined if the event, the cast or the head count doesn't fit.
 */
import { idsOf, isIn, type Reader } from './reading';

/** What goes wrong, and what goes well against all odds. */

/** "A witch on her broom crashes into a tree." */
export const crashing: Reader = reading => {
  // Down a hill of snow that looks otherwise.
  if (reading.says(/\b(?:sled|toboggan)/i)) return undefined;
  // Crashing verbs just need a place they lead to. Running and flying are far too common for that,
  // so they have to be told as going into a tree, wall or the like.
  const hits = reading.event(/^(?:crash|smash|bump|slam|collide|run|fly)$/, one =>
    /^(?:crash|smash|bump|slam|collide)$/.test(one.verb)
      ? one.where.some(({ how }) => /^(?:into|against|in|with)$/.test(how))
      : /\b(?:straight |right )?into (?:an?|the) (?:tree|wall|lamp|pole|door|sign)/i.test(one.told),
  );
  if (!hits) return undefined;
  const by = reading
    .members(hits.by)
    .filter(one => one.isAlive)
    .slice(0, 1);
  const to = reading.members(hits.where.map(({ id }) => id)).filter(one => !one.isAlive && one.high > 0.9);
  if (!by.length || !to.length || by[0]!.ids.length > 1) return undefined;
  const rides = reading.event(
    /^(?:ride|fly|drive|race|ski|skate)$/,
    one => one !== hits && one.by.includes(by[0]!.named.id),
  );
  // Looks in the other event for what is ridden, then for what the figure is on, as with a witch
  // on her broom. What is hit can't be the mount as well.
  const [mount] = reading
    .members([
      ...(rides?.what ?? []),
      ...(rides?.where ?? []).map(({ id }) => id),
      ...by[0]!.named.bonds.filter(({ how }) => how === 'on').map(({ id }) => id),
    ])
    .filter(one => !to.includes(one) && !one.isAlive);
  const isInside = /hut|room|tower|kitchen|hall/.test(reading.where.place ?? '');
  return {
    pose: 'crashing',
    by: idsOf(by),
    to: idsOf(to.slice(0, 1)),
    mount: mount?.ids[0],
    events: [hits, ...(rides ? [rides] : [])],
    shows: reading.called(/^(?:leaf|star)s?$/),
    place: 'meadow',
    isFixed: reading.isAnywhere || isInside,
    hour: 'day',
  };
};

/** "A wizard and a dragon drink tea together." */
export const tea: Reader = reading => {
  const drinks = reading.event(/^(?:drink|have|sip|share|enjoy|take|eat|party)$/, one =>
    /\b(?:tea|coffee|cocoa|hot chocolate|tea party|breakfast|dinner|lunch|supper|cake)\b/i.test(one.told),
  );
  if (!drinks) return undefined;
  const by = reading.alive.filter(one => isIn(drinks, one.named.id));
  // Two people at a table are at home, or in a café.
  const isOdd = by.some(
    one =>
      one.named.kind === 'animal' ||
      /^(?:ghost|robot|alien|witch|monster|skeleton|yeti|troll|death|snowman)$/.test(one.named.noun),
  );
  // Figures are counted by id and not by entry, so one entry for two ghosts is enough, as is a
  // wizard and a dragon.
  if (!isOdd || by.flatMap(({ ids }) => ids).length !== 2) return undefined;
  const what = reading.members(drinks.what).find(one => !one.isAlive);
  return {
    pose: 'tea',
    by: idsOf(by),
    what: what?.ids[0],
    events: [drinks],
    shows: reading.called(
      /^(?:tea|coffee|cocoa|chocolate|cup|mug|teacup|teapot|table|party|breakfast|dinner|lunch|supper)s?$/,
    ),
  };
};
