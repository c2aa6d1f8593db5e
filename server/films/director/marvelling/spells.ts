/*
 * Recognises pictures of magic, fear, giants, closing walls, nests, polar lights and letters. Some
 * finders start from an event and resolve its ids to members, others from words anywhere in the
 * text, where `tale.says` or a pattern on `tale.text` decides. What they return names the events
 * to be told, which may be fewer than the tale has, so the checks on other events and other living
 * members decide how much may be passed over. Finders keep no state between calls.
 */
import { type Find, isIn } from './find';

/** What magic, fear and old walls do to people. */

const LIGHT = /^(?:light|glow|brightness|radiance|sunlight|beam|ray|sunshine)$/;
/**
 * Holds everyday verbs such as `come` and `fall`, which is why radiance also asks that a noun from
 * LIGHT does them.
 */
const POURS = /^(?:come|pour|shine|spill|stream|burst|flood|fall|glow|beam|shoot|flow|blast|emerge|radiate|blaze)$/;
/**
 * Not anchored, unlike LIGHT and POURS, so a longer name that contains one of these words matches
 * too.
 */
const VESSELS = /door|gate|chest|coffin|wardrobe|fridge|box|suitcase|casket|hatch|locker|safe|trapdoor|sarcophagus/;
/** "They open it, and light comes out": of a door, a chest or whatever it is. */
export const radiance: Find = tale => {
  const vessel = tale.all.find(one => !one.isAlive && VESSELS.test(one.name));
  const shines = vessel && tale.event(POURS, one => one.by.some(id => LIGHT.test(tale.tale.told.named[id]!.noun)));
  if (!vessel || !shines) return undefined;
  const opened = tale.event(/^(?:open|unlock|push|lift|creak|swing|find|discover|pull)$/);
  // Either something is opened or found, or the light's own words say where it comes from: without
  // an opening, `light falls from the door` passes and `light shines on the door` does not.
  if (!opened && !/\b(?:out of|from|behind|through|under)\b/.test(shines.told)) return undefined;
  const own = tale.events.filter(one => one === shines || isIn(one, vessel.named.id));
  const by = tale.alive.filter(one => one.named.kind !== 'thing').slice(0, 3);
  return { as: 'radiance', by, to: [vessel], tells: own, draws: /^(?:light|glow|ray|beam|bottom)s?$/ };
};

/** "Turns the teacher into a frog." */
export const turned: Find = tale => {
  // All three must hold in the same event: an `into` or `to` bond, a member behind it, and a
  // living one among those it happens to. An event with an empty `what` is therefore passed over.
  const event = tale.event(/^(?:turn|transform|change|zap|enchant|curse|morph|bewitch)$/, one => {
    const into = tale.at(one, /^(?:into|to)$/);
    return (
      into !== undefined && tale.members([into.id]).length > 0 && tale.members(one.what).some(each => each.isAlive)
    );
  });
  if (!event) return undefined;
  const victims = tale.members(event.what).filter(one => one.isAlive);
  // The `!` relies on the predicate above, which accepted this event only with such a bond. Keep
  // the two patterns alike, or this can throw.
  const others = tale.members([tale.at(event, /^(?:into|to)$/)!.id]);
  // Whoever enchants themselves is shown as the victim only, and `by` may be empty.
  const by = tale.members(event.by).filter(one => !victims.includes(one));
  const own = tale.events.filter(one => one === event || SPELLS.test(one.verb));
  return { as: 'turned', by, to: victims.slice(0, 1), what: others[0], tells: own, draws: /^(?:spell|wand|magic)s?$/ };
};
const SPELLS = /^(?:try|cast|say|wave|practise|practice|point|mumble|whisper)$/;

const AFRAID =
  /\b(?:scared|afraid|terrified|frightened|petrified|fears?|flee(?:s|ing) from|runs? away from|screams? at)\b/i;
/** "An elephant that is afraid of a mouse": whoever is large is beside themselves, and the small one wonders. */
export const fright: Find = tale => {
  const [a, b] = tale.alive;
  if (!a || !b || tale.alive.length > 2 || !AFRAID.test(tale.text)) return undefined;
  // The small one must be an animal of at most 0.45, and the other at least 2.4 times as high:
  // beside an animal of 0.4 that means 0.96 or more. If neither is small, `small` is undefined and
  // the check below refuses.
  const small = [a, b].find(one => one.high <= 0.45 && one.named.kind === 'animal');
  const large = small === a ? b : a;
  if (!small || large.high < small.high * 2.4) return undefined;
  return { as: 'fright', by: [large], to: [small], tells: tale.events, draws: /^(?:chair|table|stool|lol)s?$/ };
};

/** "The walls begin to move", "start closing in on him". */
export const closing: Find = tale => {
  // Up to three words may stand between the walls and their verb, so `walls slowly start to move`
  // still matches. The verbs are stems: `clos` covers `closes` and `closing`.
  if (!tale.says(/\bwalls? (?:\w+ ){0,3}(?:mov|clos|com|slid|shift|push|press|narrow)\w*|\b(?:mov|clos)ing walls\b/i))
    return undefined;
  // Nobody needs to be there: `by` may be empty, and the walls alone make the picture.
  const by = tale.alive.filter(one => one.named.kind === 'person').slice(0, 1);
  const own = tale.events.filter(one =>
    /^(?:move|close|come|go|walk|enter|start|slide|run|push|explore|step|find)$/.test(one.verb),
  );
  return {
    as: 'closing',
    by,
    tells: own,
    draws: /^(?:wall|torch|temple|stone|tomb|start|film|dust|trap)s?$/,
    place: 'tomb',
    isThere: true,
  };
};

/** "A griffin feeds its babies in the nest." */
export const nest: Find = tale => {
  const feeds = tale.event(/^(?:feed|bring|look|guard|care|protect|nurse|give)$/, one =>
    tale.members(one.by).some(each => each.named.kind === 'animal'),
  );
  if (!feeds || !tale.says(/\bnests?\b/i)) return undefined;
  const by = tale.members(feeds.by).slice(0, 1);
  // The young are optional. `to` stays empty if no other living animal was told of.
  const to = tale.alive.filter(one => !by.includes(one) && one.named.kind === 'animal').slice(0, 1);
  return {
    as: 'nest',
    by,
    to,
    tells: [feeds],
    draws: /^(?:nest|baby|chick|young|hatchling|fish|worm|food|egg|chicks|mouth)s?$/,
    place: 'cliff',
  };
};

/** "A giant picks up a tiny farmer", "a giant walks through the town". */
export const giant: Find = tale => {
  const large = tale.alive.find(one => /^(?:giant|giantess|titan|colossus|ogre|cyclops)$/.test(one.named.noun));
  if (!large) return undefined;
  // Only what the giant does counts, and only with a verb from GIANT; one that merely sleeps
  // leaves this empty and is refused.
  const own = tale.events.filter(one => one.by.includes(large.named.id) && GIANT.test(one.verb));
  if (!own.length) return undefined;
  // Others are taken only if they take part in one of those events, so a bystander elsewhere in
  // the tale is not put into the giant's hand.
  const to = tale.alive.filter(one => one !== large && own.some(event => isIn(event, one.named.id)));
  return {
    as: 'giant',
    by: [large],
    to: to.slice(0, 1),
    tells: own,
    draws: /^(?:hand|palm|house|village|town|city|roof|street|mountain)s?$/,
    place: 'mountains',
    isThere: true,
  };
};
const GIANT =
  /^(?:pick|lift|hold|catch|grab|take|look|carry|raise|walk|step|stomp|go|come|march|wander|talk|tower|find|stare)$/;

/** "Two people under the northern lights." */
export const polar: Find = tale => {
  if (!tale.says(/\b(?:northern lights?|polar lights?|aurora(?: borealis)?)\b/i)) return undefined;
  // Since the next line compares counts, anyone alive who is dropped here, an animal or somebody
  // told of only as `i`, `me` or `gf`, refuses the picture. With nobody alive at all, 0 > 0 is
  // false and the lights are shown alone.
  const by = tale.alive.filter(one => one.named.kind === 'person' && !/^(?:gf|i|me)$/i.test(one.named.noun));
  if (tale.alive.length > by.length || by.length > 3) return undefined;
  return {
    as: 'polar',
    by,
    tells: tale.events,
    draws: /^(?:lights?|aurora|hand|lake|sky|ice|snow|star|iceland|gf|I)s?$/,
    place: 'snowfield',
    hour: 'night',
  };
};

/** "A soldier writes a letter home." */
export const letter: Find = tale => {
  const writes = tale.event(/^(?:write|sign|compose)$/, one =>
    tale.tale.told.named.some(({ id, noun }) => isIn(one, id) && SHEETS.test(noun)),
  );
  const by = writes
    ? tale
        .members(writes.by)
        .filter(one => one.named.kind === 'person')
        .slice(0, 1)
    : [];
  // One event besides the writing is tolerated, though it is not told; a third refuses the
  // picture.
  if (!writes || !by.length || tale.events.length > 2) return undefined;
  return {
    as: 'letter',
    by,
    tells: [writes],
    draws:
      /^(?:letter|diary|note|postcard|journal|poem|book|candle|candlelight|tent|pen|quill|table|desk|paper|page|home|window)s?$/,
    hour: 'night',
  };
};
const SHEETS = /^(?:letter|diary|note|postcard|journal|poem|will|novel|memoir|report|love letter)s?$/;
