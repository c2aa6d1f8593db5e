/*
 * Recognises two scenes, a container opened on something small inside and a lone building on
 * another world, and returns their members and events, or undefined when a condition fails.
 */
import { thingFor } from '../../takes/things';
import { type Find, isIn } from './find';

/** What somebody finds where nobody has looked for it. */

const VESSELS =
  /^(?:chest|lockedchest|treasure|box|carton|gift|suitcase|backpack|handbag|fridge|toolbox|sack|coffin|sarcophagus|safe|locker)$/;
/** "He opens it, and it's full of socks." */
export const trove: Find = tale => {
  const vessel = tale.all.find(one => !one.isAlive && VESSELS.test(one.name));
  const opens = vessel && tale.event(/^(?:open|unlock|lift|force|break)$/, one => isIn(one, vessel.named.id));
  if (
    !vessel ||
    !opens ||
    !tale.says(/\b(?:full of|filled with|inside|in it|in there|finds?|only|nothing but|there(?:'s| is| are))\b/i)
  )
    return undefined;
  const by = tale
    .members(opens.by)
    .filter(one => one.isAlive && one.named.kind === 'person')
    .slice(0, 1);
  // What is inside is sought in three ways, and their order decides: bonded to the vessel by of or
  // with, as in "a box full of socks"; bonded in or inside it, as in "socks in the box"; or the
  // object of another event of finding or seeing.
  const full = vessel.named.bonds.filter(({ how }) => /^(?:of|with)$/.test(how)).map(({ id }) => id);
  const inner = tale.tale.told.named
    .filter(one => one.bonds.some(({ how, id }) => /^(?:in|inside)$/.test(how) && id === vessel.named.id))
    .map(({ id }) => id);
  const found = tale.events
    .filter(one => one !== opens && /^(?:find|see|discover|be)$/.test(one.verb))
    .flatMap(one => one.what);
  // The first candidate that is lifeless and under 0.8 wins; the toys named here pass even if they
  // are marked alive.
  const [what] = tale
    .members([...full, ...inner, ...found])
    .filter(one => one !== vessel && (!one.isAlive || /rubberduck|teddybear|doll/.test(one.name)) && one.high < 0.8);
  if (!by.length || !what || by[0]!.ids.length > 1) return undefined;
  const own = tale.events.filter(
    one => one === opens || (/^(?:find|see|discover|be)$/.test(one.verb) && isIn(one, what.named.id)),
  );
  return { as: 'trove', by, to: [vessel], what, tells: own };
};

/** "The last lighthouse on Mars." */
export const outpost: Find = tale => {
  if (tale.events.some(({ verb }) => !/^(?:stand|shine|glow|turn|be|live|show)$/.test(verb))) return undefined;
  const [, noun = ''] =
    /\b([a-z]+(?: (?:box|house|station))?) on (?:the )?(?:planet )?(?:mars|moon|saturn|venus|jupiter)\b/i.exec(
      tale.text,
    ) ?? [];
  // In "The last lighthouse on Mars" the capture is lighthouse, and "phone box on the moon" gives
  // both words. A thing that thingFor does not find counts as 0 high and fails like anything below
  // 0.8.
  if (!noun || (thingFor(noun)?.high ?? 0) < 0.8) return undefined;
  const to = tale.all.find(one => !one.isAlive && one.named.noun === noun.toLowerCase());
  const place = /\bmars\b/i.test(tale.text) ? 'mars' : 'moon';
  return {
    as: 'outpost',
    to: to ? [to] : [],
    by: tale.alive,
    tells: tale.events,
    draws: /^(?:mars|moon|light|beam|lighthouse|house|tree|castle|tower|church|phonebox)s?$/,
    place,
    isThere: true,
  };
};
