/*
 * Stages four comic situations: a fight with a machine, a fall from a mount, a traffic jam and the
 * rules of a pool. A reader looks for the words, events and cast it needs, gives undefined as soon
 * as one is lacking, and otherwise returns a pose with its cast, events and place. The readers
 * keep no state and don't call each other. Two numberings run side by side: by, to and drawn hold
 * cast ids, while shows holds the ids of told nouns.
 */
import { idsOf, isIn, type Reader, seenIn } from './reading';

const MACHINES =
  /^(?:vending machine|machine|printer|copier|copy machine|photocopier|cash machine|snack machine|drinks machine|coffee machine)$/;
/** "A knight against a vending machine", "my boss fights the printer". */
export const machining: Reader = reading => {
  const machine = reading.named(MACHINES);
  const fights =
    machine &&
    reading.event(/^(?:fight|hit|kick|attack|shake|punch|beat|battle|duel|strike|yell|scream|argue)$/, one =>
      isIn(one, machine.id),
    );
  // Without a fight the list is empty, so one is undefined and the next check has to cope with
  // that.
  const [one] = fights ? reading.members(fights.by).filter(each => each.isAlive) : [];
  // The optional chaining also turns down a missing fighter, since undefined is not 'person'. An
  // entry that stands for two people has two ids and is refused, as is a second living entry.
  if (!fights || one?.named.kind !== 'person' || one.ids.length > 1 || reading.alive.length > 1) return undefined;
  // The fighter is kept out of drawn by object identity, which needs members and all to hand out
  // the same objects.
  return {
    pose: 'machining',
    by: one.ids,
    drawn: idsOf(reading.all.filter(each => each !== one)),
    events: [
      fights,
      ...seenIn(reading, /^(?:fight|hit|kick|shake|punch|eat|swallow|take|steal|win|lose|jam|break|get|want)$/),
    ],
    shows: [machine.id, ...reading.called(/^(?:coin|snack|can|drink|coke|paper|sword|chocolate|money|office)s?$/)],
    place: reading.says(/\b(?:printer|copier|office)\b/i) ? 'office' : 'hallway',
    isFixed: reading.isAnywhere,
  };
};

const MOUNTS = /^(?:horse|donkey|pony|unicorn|camel|pegasus|elephant|ostrich|llama|cow|bull|pig|zebra)$/;
/** "A knight falls off his horse." */
export const thrown: Reader = reading => {
  const mount = reading.alive.find(
    ({ named, name, ids }) => ids.length === 1 && (MOUNTS.test(named.noun) || MOUNTS.test(name)),
  );
  // The verb alone is not enough: "falls off his horse" passes through "off", be it in the told
  // words or the particle, but a horse that merely slips does not.
  const falls =
    mount &&
    reading.event(
      /^(?:fall|tumble|slide|slip|throw)$/,
      one => isIn(one, mount.named.id) && /\b(?:off|from|down)\b/i.test(`${one.told} ${one.particle ?? ''}`),
    );
  const one = reading.alive.find(({ named }) => named.kind === 'person');
  // Two living entries are fine here, because the mount counts as one of them.
  if (!mount || !falls || !one || one.ids.length > 1 || reading.alive.length > 2) return undefined;
  return {
    pose: 'thrown',
    by: one.ids,
    to: mount.ids,
    drawn: idsOf(reading.all.filter(each => each !== one && each !== mount)),
    events: [falls, ...seenIn(reading, /^(?:ride|gallop|trot|run|stop|land|refuse|go|sit)$/)],
    shows: reading.called(/^(?:mud|ground|puddle|grass|street|field)s?$/),
    place: 'meadow',
  };
};

/** "Stuck in a traffic jam", whoever that happens to. */
export const gridlock: Reader = reading => {
  if (!reading.says(/\b(?:traffic jam|rush hour traffic|stuck in traffic|gridlock)\b/i)) return undefined;
  // Drivers, cars and crowds belong to the jam itself, so they don't count as the one who is
  // stuck.
  const [one, ...more] = reading.alive.filter(
    ({ named }) => !/^(?:driver|car|everybody|everyone|people)$/.test(named.noun),
  );
  // Exactly one entry with one body may remain, no higher than 2.4.
  if (!one || more.length || one.ids.length > 1 || one.high > 2.4) return undefined;
  return {
    pose: 'gridlock',
    by: one.ids,
    drawn: idsOf(reading.all.filter(each => each !== one)),
    events: seenIn(reading, /^(?:be|stick|stay|sit|wait|honk|sigh|drive|stand|get)$/),
    shows: reading.called(/^(?:traffic|jam|traffic jam|car|road|street|highway|motorway|rush hour|horn|driver)s?$/),
    place: 'street',
    isFixed: true,
  };
};

/** "A mermaid on the edge of the pool reads the rules." */
export const poolrules: Reader = reading => {
  if (!reading.says(/\b(?:swimming )?pool\b/i) || !reading.says(/\brules?\b/i)) return undefined;
  // Only people are counted, so an animal at the pool doesn't refuse the scene but ends up in
  // drawn.
  const [one, ...more] = reading.alive.filter(({ named }) => named.kind === 'person');
  if (!one || more.length || one.ids.length > 1) return undefined;
  return {
    pose: 'poolrules',
    by: one.ids,
    drawn: idsOf(reading.all.filter(each => each !== one)),
    events: seenIn(reading, /^(?:read|sit|look|see|be|study)$/),
    shows: reading.called(/^(?:edge|pool|swimming pool|rule|sign|board|water)s?$/),
    place: 'swimming pool',
    isFixed: true,
  };
};
