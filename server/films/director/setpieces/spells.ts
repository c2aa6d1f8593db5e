/*
 * Stages magic, fear and enclosed or wild places: light pouring from a door, people turned into
 * animals, fright, walls that close in, a nest, a giant, northern lights and a letter being
 * written. Each reader settles who plays which part from grammar, height and kind, then claims the
 * events its pose can show. The readers stand alone except for turned, which hands over to
 * selfTurned when nobody is acted upon. Most conditions serve to refuse, as a scene that tells
 * more than the pose shows should get undefined.
 */
import type { Event, Named } from '../../../../models/language/grammar/told';
import { besides, idsOf, isIn, type Reader } from './reading';

/** What magic, fear and old walls do to people. */

const LIGHT =
  /^(?:light|glow|brightness|radiance|sunlight|beam|ray|sunshine|snow|snowflake|butterfly|firefly|star|leaf|petal|confetti|bubble|sparkle|glitter|stardust)$/;
const POURS =
  /^(?:come|pour|shine|spill|stream|burst|flood|fall|glow|beam|shoot|flow|blast|emerge|radiate|blaze|blow|fly|swirl|whirl|float|rise|drift)$/;
/**
 * Not anchored, unlike LIGHT and POURS, so a longer name such as "treasure chest" counts through
 * the word inside it.
 */
const VESSELS =
  /door|gate|chest|coffin|wardrobe|fridge|box|suitcase|casket|hatch|locker|safe|trapdoor|sarcophagus|trunk|closet|cupboard|tome|book|jar/;
/** "They open it, and light comes out": of a door, a chest or whatever it is. */
export const radiance: Reader = reading => {
  // Three tellings are tried in turn: light lying behind a vessel that opens, light on a face told
  // without an event of its own, and light or petals that pour out as doers. The first two return
  // early, and the last needs both vessel and shines.
  const vessel = reading.all.find(one => !one.isAlive && VESSELS.test(one.name));
  const shines = vessel && reading.event(POURS, one => one.by.some(id => LIGHT.test(reading.told.named[id]!.noun)));
  // "A door opens, and there is light behind it."
  const isBehind =
    vessel &&
    !reading.alive.length &&
    reading.told.named.some(one => LIGHT.test(one.noun) && one.bonds.some(({ id }) => id === vessel.named.id)) &&
    reading.event(/^(?:open|unlock|creak|swing)$/, one => isIn(one, vessel.named.id));
  if (isBehind)
    return {
      pose: 'radiance',
      by: [],
      to: idsOf([vessel]),
      events: [isBehind],
      shows: reading.called(/^(?:light|glow|ray|beam)s?$/),
    };
  // Any opening or finding counts here, not just that of the vessel. The lit case checks the link
  // to the vessel itself.
  const opened = reading.event(/^(?:open|unlock|push|lift|creak|swing|find|discover|pull)$/);
  // "And golden light shines on her face": that is no event, and what it is all about.
  const isLit =
    opened && vessel && reading.says(/\b(?:light|glow|glows|glowing|shines?)\b[^.!?]{0,24}\b(?:face|eyes|room)\b/i);
  // The light word and the face, eyes or room must lie within 24 characters in one sentence: in
  // "light shines on her face" 15 lie between. If something really pours, shines is set and the
  // fuller staging below takes over.
  if (isLit && !shines && isIn(opened, vessel.named.id))
    return {
      pose: 'radiance',
      by: idsOf(reading.alive.slice(0, 3)),
      to: idsOf([vessel]),
      events: [opened],
      shows: reading.called(/^(?:light|glow|face|eye)s?$/),
    };
  if (!vessel || !shines) return undefined;
  // Without an opening the wording must say where the light comes from. "Light shines from the
  // chest" passes, "light falls on the box" does not.
  if (!opened && !/\b(?:out of|from|behind|through|under)\b/.test(shines.told)) return undefined;
  const own = reading.events.filter(one => one === shines || isIn(one, vessel.named.id));
  const by = reading.alive.filter(one => one.named.kind !== 'thing').slice(0, 3);
  // What pours is named in shows by its telling id and put in drawn by its cast ids. The vessel is
  // kept out of drawn because it is already in to.
  return {
    pose: 'radiance',
    by: idsOf(by),
    to: idsOf([vessel]),
    events: own,
    shows: [...reading.called(/^(?:light|glow|ray|beam|bottom|face|bedroom|room)s?$/), ...shines.by],
    drawn: idsOf(reading.members(shines.by).filter(one => one !== vessel)),
  };
};

/** "My boss is turning into a toad": nobody does it to them. */
const selfTurned: Reader = reading => {
  // "Becomes a toad" has the toad as its object, "turns into a toad" has it behind a preposition,
  // so the two are looked up differently.
  const into = (one: Event) =>
    one.verb === 'become' ? one.what.map(id => reading.told.named[id]!)[0] : reading.at(one, /^(?:into|to)$/);
  // The new shape must be exactly one member of the cast. This also rules out places, so "turns
  // into the street" is no transformation.
  const isOther = (one?: Named) => one !== undefined && one.kind !== 'place' && reading.members([one.id]).length === 1;
  const sneezes = reading.event(/^sneeze$/);
  // One single being may change, and it must be taller than 0.3. A pair or a group is refused.
  const event = reading.event(/^(?:turn|transform|change|morph|become)$/, one => {
    const [by, ...more] = reading.members(one.by);
    return !more.length && by?.ids.length === 1 && by.high > 0.3 && isOther(into(one));
  });
  // Both assertions rest on isOther, which has already found the new shape and its one member.
  const other = event && reading.members([into(event)!.id])[0]!;
  if (!event || !other || other.ids.length > 1) return undefined;
  // With no caster, by stays empty and whoever changes stands in to, the place turned gives its
  // victim. A sneeze is put before the change.
  return {
    pose: 'turned',
    by: [],
    to: idsOf(reading.members(event.by)),
    what: other.ids[0],
    events: sneezes ? [sneezes, event] : [event],
    isAlone: true,
  };
};

/** "Turns the teacher into a frog." */
export const turned: Reader = reading => {
  // Three things must hold at once: a shape to turn into, a cast member for it, and a living
  // victim among the objects.
  const event = reading.event(/^(?:turn|transform|change|zap|enchant|curse|morph|bewitch)$/, one => {
    const into = reading.at(one, /^(?:into|to)$/);
    return (
      into !== undefined &&
      reading.members([into.id]).length > 0 &&
      reading.members(one.what).some(each => each.isAlive)
    );
  });
  // Reached when no event has a living victim as its object, as when somebody changes by
  // themselves.
  if (!event) return selfTurned(reading);
  const victims = reading.members(event.what).filter(one => one.isAlive);
  const others = reading.members([reading.at(event, /^(?:into|to)$/)!.id]);
  // Victims are taken out of the casters, so whoever enchants themselves appears once, as the
  // victim.
  const by = reading.members(event.by).filter(one => !victims.includes(one));
  // Waving, mumbling and the like are claimed with the change, as they belong to casting it.
  const own = reading.events.filter(one => one === event || SPELLS.test(one.verb));
  return {
    pose: 'turned',
    by: idsOf(by),
    to: idsOf(victims.slice(0, 1)),
    what: others[0]?.ids[0],
    events: own,
    shows: reading.called(/^(?:spell|wand|magic)s?$/),
  };
};
const SPELLS = /^(?:try|cast|say|wave|practise|practice|point|mumble|whisper)$/;

const AFRAID =
  /\b(?:scared|afraid|terrified|frightened|petrified|fears?|flee(?:s|ing) from|runs? away from|screams? at)\b/i;
const SCARES =
  /vacuum|hoover|bread|garlic|cucumber|balloon|mirror|toaster|umbrella|scissors|broccoli|sock|shoe|doll|clown|teddy|banana|mop|broom|blender|robot|printer|hairdryer|kettle|carrot|onion|book|phone|pumpkin/;
/** "An elephant that is afraid of a mouse": whoever is large is beside themselves, and the small one wonders. */
export const fright: Reader = reading => {
  // The text says only that there is fear. Who fears whom is settled below by height and kind, not
  // by grammar.
  if (!AFRAID.test(reading.text)) return undefined;
  const [a, b] = reading.alive;
  const things = reading.all.filter(one => !one.isAlive && one.named.kind === 'thing' && one.high < 1.2);
  // Something 0.6 or taller needs a name from SCARES. At 0.9 a vacuum passes and a chair does not;
  // at 1.3 the vacuum has already been dropped by the limit of 1.2. A lone animal may then have
  // any number of events, while anyone else is let through with fewer than three.
  const [dread] = things.filter(one => one.high < 0.6 || SCARES.test(`${one.named.noun} ${one.name}`));
  // "A ghost who is scared of the hoover."
  if (a && !b && dread && a.ids.length === 1 && (a.named.kind === 'animal' || reading.events.length < 3))
    return {
      pose: 'fright',
      by: idsOf([a]),
      to: idsOf([dread]),
      events: reading.events,
      drawn: idsOf(things.filter(one => one !== dread)),
      shows: reading.called(/^lol$/),
    };
  if (!a || !b || reading.alive.length > 2) return undefined;
  const small = [a, b].find(one => one.high <= 0.45 && one.named.kind === 'animal');
  const large = small === a ? b : a;
  // The gap in height carries the joke. Beside an animal of 0.4 the other must reach 0.96, so 0.9
  // is refused and 1.0 passes. When small is missing, large is meaningless, hence the order of the
  // two tests.
  if (!small || large.high < small.high * 2.4) return undefined;
  return {
    pose: 'fright',
    by: idsOf([large]),
    to: idsOf([small]),
    events: reading.events,
    shows: reading.called(large.named.kind === 'person' ? /^(?:chair|stool|lol)s?$/ : /^(?:lol|tree|stool|chair)$/),
  };
};

/** "The walls begin to move", "start closing in on him". */
export const closing: Reader = reading => {
  // Up to three words may stand between wall and verb, so "walls begin to move" passes with two.
  // The wording alone decides: both by and events may end up empty.
  if (
    !reading.says(/\bwalls? (?:\w+ ){0,3}(?:mov|clos|com|slid|shift|push|press|narrow)\w*|\b(?:mov|clos)ing walls\b/i)
  )
    return undefined;
  const by = reading.alive.filter(one => one.named.kind === 'person').slice(0, 1);
  const own = reading.events.filter(one =>
    /^(?:move|close|come|go|walk|enter|start|slide|run|push|explore|step|find)$/.test(one.verb),
  );
  return {
    pose: 'closing',
    by: idsOf(by),
    events: own,
    shows: reading.called(/^(?:wall|torch|temple|stone|tomb|start|film|dust|trap)s?$/),
    place: 'tomb',
    isFixed: true,
  };
};

/** "A griffin feeds its babies in the nest." */
export const nest: Reader = reading => {
  // The feeder must be an animal, so a child who feeds birds does not start this pose.
  const feeds = reading.event(/^(?:feed|bring|look|guard|care|protect|nurse|give)$/, one =>
    reading.members(one.by).some(each => each.named.kind === 'animal'),
  );
  if (!feeds || !reading.says(/\bnests?\b/i)) return undefined;
  const by = reading.members(feeds.by).slice(0, 1);
  // The young are the first other animal alive. If they have no member of their own, to is empty
  // and shows still names them.
  const to = reading.alive.filter(one => !by.includes(one) && one.named.kind === 'animal').slice(0, 1);
  return {
    pose: 'nest',
    by: idsOf(by),
    to: idsOf(to),
    events: [feeds],
    shows: reading.called(/^(?:nest|baby|chick|young|hatchling|fish|worm|food|egg|chicks|mouth)s?$/),
    place: 'cliff',
    isFixed: reading.isAnywhere,
  };
};

/** "A giant picks up a tiny farmer", "a giant walks through the town". */
export const giant: Reader = reading => {
  // Looks at the noun, so "giant" as a mere quality of something else is not enough.
  const large = reading.alive.find(one => /^(?:giant|giantess|titan|colossus|ogre|cyclops)$/.test(one.named.noun));
  if (!large) return undefined;
  // Claims just what the giant does itself, and without such a deed there is no pose.
  const own = reading.events.filter(one => one.by.includes(large.named.id) && GIANT.test(one.verb));
  if (!own.length) return undefined;
  // Whoever is in to must take part in a claimed event. The farmer who is picked up does, a farmer
  // elsewhere in the telling does not.
  const to = reading.alive.filter(one => one !== large && own.some(event => isIn(event, one.named.id)));
  return {
    pose: 'giant',
    by: idsOf([large]),
    to: idsOf(to.slice(0, 1)),
    events: own,
    shows: reading.called(/^(?:hand|palm|house|village|town|city|roof|street|mountain)s?$/),
    place: 'mountains',
    isFixed: true,
  };
};
const GIANT =
  /^(?:pick|lift|hold|catch|grab|take|look|carry|raise|walk|step|stomp|go|come|march|wander|talk|tower|find|stare)$/;

/** "Two people under the northern lights." */
export const polar: Reader = reading => {
  if (!reading.says(/\b(?:northern lights?|polar lights?|aurora(?: borealis)?)\b/i)) return undefined;
  const by = reading.alive.filter(one => !/^(?:gf|i|me)$/i.test(one.named.noun));
  // The first test refuses as soon as the filter above has removed somebody: with "I" and a friend
  // there are two alive against one kept. The second allows three people at most.
  if (reading.alive.length > by.length || by.length > 3) return undefined;
  // Over a village one wants to see the village.
  if (
    !by.length &&
    reading.says(/\b(?:villages?|towns?|city|castle|forest|woods|mountains?|sea|ocean|lighthouse|river|harbou?r)\b/i)
  )
    return undefined;
  return {
    pose: 'polar',
    by: idsOf(by),
    events: reading.events,
    shows: reading.called(
      /^(?:light|aurora|hand|lake|sky|ice|snow|star|iceland|gf|I|cabin|hut|cottage|house|tent|igloo|lodge|lamp|lantern|window|night)s?$/,
    ),
    place: 'snowfield',
    isFixed: reading.isAnywhere,
    hour: 'night',
  };
};

/** "A soldier writes a letter home." */
export const letter: Reader = reading => {
  // The sheet must be part of the writing itself. A letter lying elsewhere in the scene does not
  // count.
  const writes = reading.event(/^(?:write|sign|compose)$/, one =>
    reading.told.named.some(({ id, noun }) => isIn(one, id) && SHEETS.test(noun)),
  );
  const by = writes
    ? reading
        .members(writes.by)
        .filter(one => one.named.kind === 'person')
        .slice(0, 1)
    : [];
  const events = writes && besides(reading, [writes], /^(?:look|think|cry|weep|sigh|smile|fall|drop|run|stop|pause)$/);
  // Of a hand that writes one sees whose it is.
  const isHand = writes?.by.every(id => reading.told.named[id]!.kind === 'part');
  // Two events are tolerated in any case, more only if all of them are accounted for. Three told
  // and three claimed pass; four told with two claimed are refused.
  if (!events || !(by.length || isHand) || reading.events.length > Math.max(2, events.length)) return undefined;
  return {
    pose: 'letter',
    by: idsOf(by),
    isOwn: isHand,
    events,
    shows: reading.called(
      /^(?:letter|diary|note|postcard|journal|poem|book|candle|candlelight|tent|pen|quill|table|desk|paper|page|home|window|ink|tear|hand|stars?|camp ?fire)s?$/,
    ),
    hour: 'night',
  };
};
const SHEETS = /^(?:letter|diary|note|postcard|journal|poem|will|novel|memoir|report|love letter)s?$/;
