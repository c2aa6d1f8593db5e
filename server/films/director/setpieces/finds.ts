/*
 * Recognises two finds: a container opened or dug up with something in it, and a building standing
 * alone on another world. Both readers return undefined unless the text and the named things fit,
 * and otherwise give a pose with its roles and events. They are independent of each other and keep
 * no state.
 */
import { thingFor } from '../../takes/things';
import { idsOf, isIn, type Reader } from './reading';

/** What somebody finds where nobody has looked for it. */

const VESSELS =
  /^(?:chest|lockedchest|treasure|box|carton|gift|suitcase|backpack|handbag|fridge|toolbox|sack|coffin|sarcophagus|safe|locker)$/;
/** "He opens it, and it's full of socks." */
export const trove: Reader = reading => {
  const vessel = reading.all.find(one => !one.isAlive && VESSELS.test(one.name));
  // "They dig it up, and there are only socks in it."
  const opens =
    vessel &&
    (reading.event(/^(?:open|unlock|lift|force|break)$/, one => isIn(one, vessel.named.id)) ??
      reading.event(/^(?:dig|unearth|find|discover)$/, one => isIn(one, vessel.named.id)));
  if (
    !vessel ||
    !opens ||
    !reading.says(
      /\b(?:full of|full with|filled with|inside|in it|in there|finds?|only|nothing but|there(?:'s| is| are))\b/i,
    )
  )
    return undefined;
  const by = reading
    .members(opens.by)
    .filter(one => one.isAlive && one.named.kind === 'person')
    .slice(0, 1);
  // Contents can be told in three ways: as a bond of the vessel ("a box of socks"), as a bond of
  // the thing ("socks in the box") or as the object of finding or being. They are tried in that
  // order.
  const full = vessel.named.bonds.filter(({ how }) => /^(?:of|with)$/.test(how)).map(({ id }) => id);
  const inner = reading.told.named
    .filter(one => one.bonds.some(({ how, id }) => /^(?:in|inside)$/.test(how) && id === vessel.named.id))
    .map(({ id }) => id);
  const found = reading.events
    .filter(one => one !== opens && /^(?:find|see|discover|be)$/.test(one.verb))
    .flatMap(one => one.what);
  // The first candidate lower than 0.8 wins. Living ones are passed over, except toys such as
  // dolls and teddy bears.
  const [what] = reading
    .members([...full, ...inner, ...found])
    .filter(one => one !== vessel && (!one.isAlive || /rubberduck|teddybear|doll/.test(one.name)) && one.high < 0.8);
  // "The treasure chest opens": somebody has to see that.
  const isTreasure = /\b(?:treasure|chest)\b/.test(`${vessel.named.noun} ${vessel.named.name}`);
  if ((!by.length && !isTreasure) || !what) return undefined;
  // How they come to it is seen there, too.
  const own = reading.events.filter(
    one =>
      one === opens ||
      (/^(?:find|see|discover|be|dig|unearth|get|haul|bring|pull|break)$/.test(one.verb) &&
        (isIn(one, what.named.id) || isIn(one, vessel.named.id))),
  );
  // Only a treasure or chest goes to the beach, and only if the text speaks of digging, pirates or
  // the like. Otherwise no place is given.
  const isDug = isTreasure && reading.says(/\b(?:treasure|pirates?|dig\w*|dug|buried|island)\b/i);
  return {
    pose: 'trove',
    by: idsOf(by).slice(0, 1),
    to: idsOf([vessel]),
    what: what?.ids[0],
    events: own,
    ...(isDug && { place: 'beach', isFixed: reading.isAnywhere }),
  };
};

/** "The last lighthouse on Mars." */
export const outpost: Reader = reading => {
  // One event with a livelier verb and the story is about more than the building.
  if (reading.events.some(({ verb }) => !/^(?:stand|shine|glow|turn|be|live|show)$/.test(verb))) return undefined;
  // "The last lighthouse on Mars" gives "lighthouse"; "a phone box on the moon" gives "phone box",
  // because box, house and station may follow as a second word.
  const [, noun = ''] =
    /\b([a-z]+(?: (?:box|house|station))?) on (?:the )?(?:planet )?(?:mars|moon|saturn|venus|jupiter)\b/i.exec(
      reading.text,
    ) ?? [];
  // A noun without a known thing counts as height 0 and is turned down, as is anything lower than
  // 0.8.
  if (!noun || (thingFor(noun)?.high ?? 0) < 0.8) return undefined;
  const to = reading.all.find(one => !one.isAlive && one.named.noun === noun.toLowerCase());
  // Saturn, Venus and Jupiter get the moon's ground, too.
  const place = /\bmars\b/i.test(reading.text) ? 'mars' : 'moon';
  // For "phone box" a named "box" is covered as well, since the noun ends with it.
  return {
    pose: 'outpost',
    to: idsOf(to ? [to] : []),
    by: idsOf(reading.alive),
    events: reading.events,
    shows: reading.told.named
      .filter(one => /^(?:mars|moon|light|beam)s?$/.test(one.noun) || noun.toLowerCase().endsWith(one.noun))
      .map(({ id }) => id),
    place,
    isFixed: true,
  };
};
