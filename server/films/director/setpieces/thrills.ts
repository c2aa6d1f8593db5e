/*
 * Matches scenes of sport and speed, from roller coasters to surfers under a wave, and collects
 * the matchers in one list. They test the raw text first or find one key event, then work out who
 * takes part. Two kinds of number run through them: ids of named things, which index `told.named`,
 * and ids of the cast, which index `company.cast`; `castOf` leads from the first to the second. In
 * the results `shows` holds named ids, while `by`, `to`, `what`, `mount` and `drawn` hold cast
 * ids, so the two must not be mixed.
 */
import { SORTS } from '../sorts';
import {
  alive,
  besides,
  castOf,
  doersOf,
  find,
  idOf,
  isAlive,
  isAll,
  membersOf,
  named,
  objectsOf,
  type Reader,
} from './reading';

/** Roller coasters, summits, hurdles, and dogs that catch what is thrown. */

export const coasting: Reader = reading => {
  const { text } = reading;
  const ride = named(reading, /^(?:roller ?-?coaster)$/)[0];
  // Somebody who builds a coaster, looks at it or falls off it isn't riding it.
  if (!ride || /\b(?:builds?|sees|looks? at|falls? off|in the background)\b/i.test(text)) return undefined;
  const by = alive(reading);
  if (!by.length) return undefined;
  // At most four ride. Whoever is in `by` is filtered out of `drawn`, so that no one is listed
  // twice; the other matchers here do the same.
  return {
    pose: 'coasting',
    by: by.slice(0, 4),
    drawn: castOf(reading, [ride.id, ...named(reading, /^(?:hand|arm)$/).map(idOf)]).filter(id => !by.includes(id)),
    shows: named(reading, /coaster|^(?:hand|arm|hair|fair|drop|park|top|tooth|teeth|dentures|braid)$/).map(idOf),
    events: besides(
      reading,
      [],
      /^(?:go|ride|scream|shout|laugh|cheer|raise|hold|sit|be|drop|plunge|fall|climb|race|throw|enjoy|have|fly|put|close|cry|lose)$/,
    ),
    place: 'fair',
    hour: 'day',
    isAlone: true,
  };
};

const TOPS = /^(?:summit|top|peak|mountaintop|mountain top|everest)$/;
const summiting: Reader = reading => {
  const { text } = reading;
  if (!/\b(?:mountain\w*|summit|peak|everest|climber|alps|himalaya\w*|hikers?)\b/i.test(text)) return undefined;
  // The top may be the object ("reaches the summit") or part of a phrase ("makes it to the top"),
  // and one of the two is enough.
  const event = find(
    reading,
    one =>
      /^(?:reach|climb|conquer|stand|make|get|arrive|come|summit|scale)$/.test(one.verb) &&
      (objectsOf(reading, one).some(({ noun }) => TOPS.test(noun)) ||
        /\b(?:to|on|at|up) (?:the )?(?:top|summit|peak)\b/i.test(one.told)),
  );
  const by = event ? doersOf(reading, event).slice(0, 3) : [];
  // A verb outside this list means that more is going on than standing on a summit. The list is
  // wider than the one for `besides` below: cry, hug, see, put, wave, enjoy, take and fall are
  // accepted here without being named there.
  const isOnly = isAll(
    reading,
    event ? [event] : [],
    /^(?:raise|cheer|shout|scream|look|cry|plant|hug|smile|climb|stand|see|put|lift|throw|wave|enjoy|take|rise|breathe|fall)$/,
  );
  if (!event || !by.length || !isOnly || /\b(?:tower|stairs|castle|tree|dragon|sword|wall)\b/i.test(text))
    return undefined;
  return {
    pose: 'summiting',
    by,
    drawn: castOf(reading, named(reading, /^(?:flag|mountain|arm|hand|banner)$/).map(idOf)).filter(
      id => !by.includes(id),
    ),
    shows: named(
      reading,
      /^(?:flag|mountain|summit|top|peak|arm|hand|world|view|cloud|sun|sunrise|sky|banner|snow)$/,
    ).map(idOf),
    events: besides(
      reading,
      [event],
      /^(?:raise|cheer|shout|scream|look|plant|smile|climb|stand|lift|throw|rise|breathe)$/,
    ),
    place: 'mountains',
    isAlone: true,
  };
};

const THROWN = /^(?:frisbee|ball|stick|tennis ball|bone|disc|football|boomerang)$/;
const fetching: Reader = reading => {
  const { told, text } = reading;
  // "Catch" needs just a thrown thing as its object. "Run", "play" and the like also need "after",
  // "for", "fetch" or "with" in the telling, and in both cases an animal must be among the doers.
  const event = find(
    reading,
    one =>
      (/^(?:catch|fetch|retrieve)$/.test(one.verb) ||
        (/^(?:chase|run|jump|play|leap)$/.test(one.verb) && /\b(?:after|for|fetch|with)\b/i.test(one.told))) &&
      objectsOf(reading, one).some(({ noun, name }) => THROWN.test(noun) || THROWN.test(name)) &&
      one.by.some(id => told.named[id]!.kind === 'animal'),
  );
  const by = event ? doersOf(reading, event).slice(0, 1) : [];
  // The catcher must be a cast member without a `look`; those who have one are candidates for `to`
  // below.
  if (!event || !by.length || reading.company.cast[by[0]!]!.look || /\b(?:cat|yarn|kitten|seal|goal\w*)\b/i.test(text))
    return undefined;
  // This can't come back empty, because the event was chosen by the same test. Change both
  // together.
  const thing = objectsOf(reading, event).find(({ noun, name }) => THROWN.test(noun) || THROWN.test(name))!;
  const to = alive(reading).filter(id => reading.company.cast[id]!.look);
  // The thing may have no place in the cast; `what` is then undefined and `drawn` stays empty.
  const [what] = castOf(reading, [thing.id]);
  return {
    pose: 'fetching',
    by,
    to: to.slice(0, 1),
    what,
    drawn: what === undefined ? [] : [what],
    shows: [thing.id],
    events: besides(
      reading,
      [event],
      /^(?:throw|run|jump|leap|catch|bring|wag|cheer|laugh|fly|land|play|return|come)$/,
    ),
    place: 'park',
    hour: 'day',
  };
};

const HURDLES = /^(?:fence|hurdle|jump|obstacle|hedge|gate|wall|ditch|barrier|log)$/;
const clearing: Reader = reading => {
  const { told } = reading;
  // "Clears" says by itself that something was in the way. The other verbs need a hurdle as their
  // object, or any leap for joy would match.
  const event = find(
    reading,
    one =>
      /^(?:jump|clear|leap|vault)$/.test(one.verb) &&
      (one.verb === 'clear' || objectsOf(reading, one).some(({ noun }) => HURDLES.test(noun))),
  );
  if (!event) return undefined;
  // Members without cast ids are dropped first, so `mount.ids[0]` below is there.
  const all = membersOf(reading, told.named.map(idOf)).filter(one => one.ids.length > 0);
  const mount = all.find(one => SORTS.mount(one) && one.named.kind === 'animal');
  const by = alive(reading)
    .filter(id => reading.company.cast[id]!.look)
    .slice(0, 1);
  // It takes both horse and rider: a horse that jumps alone is left to others.
  if (!mount || !by.length) return undefined;
  return {
    pose: 'clearing',
    by,
    mount: mount.ids[0],
    drawn: castOf(reading, named(reading, HURDLES).map(idOf)).filter(id => !by.includes(id)),
    shows: named(reading, /^(?:fence|hurdle|jump|obstacle|hedge|gate|wall|ditch|barrier|log|something|ear)$/).map(idOf),
    events: besides(reading, [event], /^(?:whisper|jump|clear|leap|land|ride|gallop|cheer|clap|win|smile|run)$/),
    place: 'meadow',
    isFixed: reading.isAnywhere,
    hour: 'day',
  };
};

const sledding: Reader = reading => {
  const { told, text } = reading;
  if (
    !/\b(?:sleds?|sledges?|sledging|sledding|toboggans?\w*|sleigh ride)\b/i.test(text) ||
    /\b(?:huskies|husky|reindeer|santa|pull(?:s|ed|ing)?)\b/i.test(text)
  )
    return undefined;
  // A snowman doesn't ride; he may be drawn or be what the sled runs into.
  const by = alive(reading).filter(id => reading.company.cast[id]!.noun !== 'snowman');
  if (!by.length) return undefined;
  const crash = told.events.find(one => /^(?:crash|hit|smash|bump|fly|slam)$/.test(one.verb));
  const first = crash ? doersOf(reading, crash).slice(0, 1) : [];
  const goal = crash ? castOf(reading, objectsOf(reading, crash).map(idOf)).filter(id => !by.includes(id)) : [];
  // Whoever crashes goes first. With riders 1 and 2 and a crash by 2, the set holds 2, 1; cutting
  // to three comes after that, so the one who crashes isn't lost. What was hit goes to `to` and is
  // kept out of `drawn`.
  return {
    pose: 'sledding',
    by: [...new Set([...first, ...by])].slice(0, 3),
    to: goal.slice(0, 1),
    drawn: castOf(reading, named(reading, /sled|sledge|toboggan|^(?:snowman|hill|tree)$/).map(idOf)).filter(
      id => !by.includes(id) && !goal.includes(id),
    ),
    shows: named(reading, /sled|sledge|toboggan|^(?:hill|snow|slope|mountain|snowman)$/).map(idOf),
    events: besides(
      reading,
      [],
      /^(?:race|slide|sled|ride|go|crash|hit|laugh|scream|fly|smash|bump|speed|cheer|come|land|fall|shoot)$/,
    ),
    place: 'snowfield',
    isAlone: true,
    hour: 'day',
  };
};

/** "A marching band walks down the street", and who follows it. */
const marching: Reader = reading => {
  const { told, text } = reading;
  if (
    !/\b(?:marching band|brass band|parade)\b/i.test(text) ||
    /\b(?:float|balloon|dragon|army|soldiers?)\b/i.test(text)
  )
    return undefined;
  const to = alive(reading).filter(
    id => !/^(?:musician|band|drummer|trumpeter|crowd|person)$/.test(reading.company.cast[id]!.noun),
  );
  // The cast is split in two by noun: those who make the music or the crowd, and whoever else is
  // there.
  const players = alive(reading).filter(id => !to.includes(id));
  const own = told.events.filter(
    one =>
      !one.isNot &&
      /^(?:walk|march|come|play|drum|follow|dance|pass|go|clap|wave|cheer|join|drum along|watch|beat)$/.test(one.verb),
  );
  // With players, up to five of them march and one follower goes to `to`. With none, the first of
  // the others leads a scene called "following". With no living cast at all `by` is empty, the
  // pose is "marching" again and `isAlone` is true.
  const by = players.length ? players.slice(0, 5) : to.slice(0, 1);
  if (!own.length) return undefined;
  return {
    pose: players.length || !by.length ? 'marching' : 'following',
    by,
    to: players.length ? to.slice(0, 1) : [],
    drawn: castOf(reading, named(reading, /^(?:pot|drum|pan|spoon|trumpet|flag|band|marching band)$/).map(idOf)).filter(
      id => !by.includes(id) && !to.includes(id),
    ),
    shows: named(
      reading,
      /^(?:pot|drum|pan|spoon|trumpet|flag|band|marching band|brass band|parade|street|music)$/,
    ).map(idOf),
    events: own,
    place: 'street',
    isFixed: reading.isAnywhere || reading.where.place === 'rain',
    isAlone: !by.length,
    hour: 'day',
  };
};

const flaking: Reader = reading => {
  const { text } = reading;
  if (!/\bsnow ?flakes?\b/i.test(text) || !/\b(?:tongues?|mouths?|catch\w*)\b/i.test(text)) return undefined;
  const by = alive(reading);
  if (!by.length) return undefined;
  return {
    pose: 'flaking',
    by: by.slice(0, 4),
    drawn: castOf(reading, named(reading, /^(?:snowflake|tongue|mouth)$/).map(idOf)).filter(id => !by.includes(id)),
    shows: named(reading, /^(?:snowflake|tongue|mouth|snow|school|year)$/).map(idOf),
    events: besides(reading, [], /^(?:catch|run|come|laugh|fall|stick|snow|taste|stand|jump|play|open|land|eat|go)$/),
    place: 'snowfield',
    hour: 'day',
  };
};

const wipeout: Reader = reading => {
  const { told, text } = reading;
  const surfer = told.named.find(one => isAlive(one) && /^(?:surfer|surfer girl|surfer dude)$/.test(one.noun));
  const wave = named(reading, /^(?:wave|tsunami)$/)[0];
  if (!wave || !/\bsurf\w*/i.test(text)) return undefined;
  // The wave must do it, or somebody falls, or the telling has "off", "into" or "wip...". A surfer
  // who just catches a wave fits none of these and isn't thrown.
  const event = find(
    reading,
    one =>
      /^(?:wipe|wipe out|hit|swallow|knock|crash|fall|tumble|slip|catch|throw|bury|engulf|eat|take)$/.test(one.verb) &&
      (one.by.includes(wave.id) || one.verb === 'fall' || /\boff\b|\binto\b|\bwip/i.test(one.told)),
  );
  // A named surfer goes before anyone else alive; without one the first of the living has to do.
  const by = surfer ? castOf(reading, [surfer.id]).slice(0, 1) : alive(reading).slice(0, 1);
  if (!event || !by.length) return undefined;
  return {
    pose: 'wipeout',
    by,
    drawn: castOf(reading, [wave.id, ...named(reading, /^(?:surfboard|board)$/).map(idOf)]).filter(
      id => !by.includes(id),
    ),
    shows: [wave.id, ...named(reading, /^(?:surfboard|board|sea|ocean|water)$/).map(idOf)],
    events: besides(reading, [event], /^(?:ride|surf|come|laugh|scream|fall|swim|paddle|crash|break|stand|surface)$/),
    place: 'sea',
    hour: 'day',
    isAlone: true,
  };
};

/**
 * The matchers above that aren't exported by name can be reached from outside through this list
 * alone, so a new one has to be added here.
 */
export const thrills: readonly Reader[] = [
  coasting,
  summiting,
  fetching,
  clearing,
  sledding,
  marching,
  flaking,
  wipeout,
];
