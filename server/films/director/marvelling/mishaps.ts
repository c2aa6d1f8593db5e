/*
 * Tests a tale for a crash into something tall and for an unlikely pair at table. Each finder
 * first looks for the telling event, resolves the ids in it to members, and returns undefined once
 * a condition fails, so a returned picture has somebody in `by`.
 */
import { type Find, isIn } from './find';

/** What goes wrong, and what goes well against all odds. */

/** "A witch on her broom crashes into a tree." */
export const crashing: Find = tale => {
  // Verbs that mean a collision need only a bond such as `into`; `run` and `fly` are everyday
  // verbs and must name a listed obstacle, as in `runs into a tree`.
  const hits = tale.event(/^(?:crash|smash|bump|slam|collide|run|fly)$/, one =>
    /^(?:crash|smash|bump|slam|collide)$/.test(one.verb)
      ? one.where.some(({ how }) => /^(?:into|against|in|with)$/.test(how))
      : /\b(?:straight |right )?into (?:an?|the) (?:tree|wall|lamp|pole|door|sign)/i.test(one.told),
  );
  if (!hits) return undefined;
  const by = tale
    .members(hits.by)
    .filter(one => one.isAlive)
    .slice(0, 1);
  const to = tale.members(hits.where.map(({ id }) => id)).filter(one => !one.isAlive && one.high > 0.9);
  if (!by.length || !to.length || by[0]!.ids.length > 1) return undefined;
  // Without `one !== hits`, a tale that only says `flies into a tree` would take the crash for its
  // own ride and tell it twice.
  const rides = tale.event(
    /^(?:ride|fly|drive|race|ski|skate)$/,
    one => one !== hits && one.by.includes(by[0]!.named.id),
  );
  // The ride's bonds may name the obstacle too, so it is filtered out before the first one left
  // becomes the mount.
  const [mount] = tale
    .members([
      ...(rides?.what ?? []),
      ...(rides?.where ?? []).map(({ id }) => id),
      ...by[0]!.named.bonds.filter(({ how }) => how === 'on').map(({ id }) => id),
    ])
    .filter(one => !to.includes(one) && !one.isAlive);
  const isInside = /hut|room|tower|kitchen|hall/.test(tale.tale.where.place ?? '');
  return {
    as: 'crashing',
    by,
    to: to.slice(0, 1),
    mount,
    tells: [hits, ...(rides ? [rides] : [])],
    draws: /^(?:leaf|star)s?$/,
    place: 'meadow',
    isThere: isInside,
    hour: 'day',
  };
};

/** "A wizard and a dragon drink tea together." */
export const tea: Find = tale => {
  const drinks = tale.event(/^(?:drink|have|sip|share|enjoy|take|eat)$/, one =>
    /\b(?:tea|coffee|cocoa|hot chocolate|tea party|breakfast|dinner|lunch|supper|cake)\b/i.test(one.told),
  );
  if (!drinks) return undefined;
  const by = tale.alive.filter(one => isIn(drinks, one.named.id));
  // Two people at a table are at home, or in a café.
  const isOdd = by.some(
    one =>
      one.named.kind === 'animal' ||
      /^(?:ghost|robot|alien|witch|monster|skeleton|yeti|troll|death|snowman)$/.test(one.named.noun),
  );
  // One odd guest is enough, but there must be two ids in all.
  if (!isOdd || by.flatMap(({ ids }) => ids).length !== 2) return undefined;
  const what = tale.members(drinks.what).find(one => !one.isAlive);
  return {
    as: 'tea',
    by,
    what,
    tells: [drinks],
    draws: /^(?:tea|coffee|cocoa|chocolate|cup|mug|teacup|teapot|table|party|breakfast|dinner|lunch|supper)s?$/,
  };
};
