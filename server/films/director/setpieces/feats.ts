/*
 * Finds mishaps and flights in what is told: stunts on stairs, things let go, people borne away,
 * and slips. A reader looks for the one event that makes its picture, gathers actors and things
 * around it, and gives undefined if that event or somebody it needs is missing. Two sorts of ids
 * meet here: those in events index told.named, while castOf gives ids for company.cast. What goes
 * into by, to, what and drawn has to be of the second sort, whereas shows takes the first.
 */
import type { Event } from '../../../../models/language/grammar/told';
import { SORTS } from '../sorts';
import {
  besides,
  castOf,
  doersOf,
  heldIn,
  idOf,
  isAlive,
  membersOf,
  objectsOf,
  type Reader,
  type Reading,
} from './reading';

/** Who falls, jumps, lets go or is carried off. */

const LAUGHS =
  /^(?:laugh|look|see|watch|clap|cheer|gasp|stare|point|film|help|land|fall|cry|smile|get|stand|sit|lie|shout|scream)$/;

const RIDES = /^(?:skateboarder|skater|cyclist|biker|bmx|snowboarder|scooter|skateboard|bicycle|bike|bmx bike)$/;
const stunting: Reader = reading => {
  const { told, text } = reading;
  // The pattern matches the board as well as the skater, so isAlive is asked first. A girl counts
  // through her bond: "on" a skateboard makes her the rider.
  const rider = told.named.find(
    one =>
      isAlive(one) &&
      (RIDES.test(one.noun) || one.bonds.some(({ how, id }) => how === 'on' && RIDES.test(told.named[id]!.noun))),
  );
  if (!rider) return undefined;
  // Stairs or ramp must be told in the rider's own event, not just anywhere in the text.
  const event = told.events.find(
    one =>
      !one.isNot &&
      one.by.includes(rider.id) &&
      /^(?:jump|leap|ride|fly|skate|roll|hop)$/.test(one.verb) &&
      /\b(?:steps?|stairs|staircase|ramp|stairway|handrail|rail|kerb)\b/.test(one.told),
  );
  if (!event) return undefined;
  const rest = besides(
    reading,
    [event],
    /^(?:trip|fall|crash|land|stumble|hit|bail|slip|laugh|cheer|clap|win|smile|try|roll)$/,
  );
  // Whatever a later mishap strikes becomes to: if the skater jumps the stairs and hits a bin,
  // that is the bin. Without such a mishap to stays empty.
  const obstacle = rest
    .filter(one => one !== event && /^(?:trip|fall|crash|stumble|hit|slip)$/.test(one.verb))
    .flatMap(one => objectsOf(reading, one));
  return {
    pose: 'stunting',
    by: castOf(reading, [rider.id]).slice(0, 1),
    to: castOf(reading, obstacle.map(idOf)).slice(0, 1),
    drawn: castOf(
      reading,
      told.named
        .filter(({ noun }) =>
          /^(?:step|stairs?|staircase|ramp|rail|handrail|library|skateboard|bicycle|bike|scooter)$/.test(noun),
        )
        .map(idOf),
    ),
    events: rest,
    place: /\bindoors|\bmall\b/.test(text) ? 'shopping mall' : 'street',
    isFixed: true,
  };
};

const SLIPS = /^(?:slip|trip|stumble|faint|collapse)$/;
const slipping: Reader = reading => {
  // A bare "fall" is not enough; it has to be over something, as in "falls over the dog".
  const event = reading.told.events.find(
    one =>
      !one.isNot &&
      one.by.length > 0 &&
      // Whoever faints does so before what has frightened them, and one wants to see both.
      !(one.verb === 'faint' && reading.told.events.length > 1) &&
      (SLIPS.test(one.verb) || (one.verb === 'fall' && /\bfall\w* over (?:an?|the|his|her|their)\b/.test(one.told))),
  );
  // Only the first fitting event is looked at: if it leads off a roof or into water, no later slip
  // is tried.
  if (!event || /\b(?:cliff|roof|off|stairs|bridge|water|lake|sea|pool|river)\b/.test(event.told)) return undefined;
  const by = doersOf(reading, event).slice(0, 1);
  const over = event.where.filter(({ how }) => /^(?:on|over|in|onto|into|across)$/.test(how)).map(({ id }) => id);
  // What one trips over must be drawn, lower than 1.2 and no place, so a street slipped on is not
  // taken for an obstacle.
  const [thing] = membersOf(reading, over).filter(
    one => one.ids.length > 0 && one.high < 1.2 && one.named.kind !== 'place',
  );
  // Chosen by doer and verb, not by position in the text; these events tell what was in the hands
  // of whoever falls.
  const before = reading.told.events.filter(
    one =>
      one !== event &&
      one.by.some(id => event.by.includes(id)) &&
      /^(?:carry|hold|walk|bring|come|go|stroll|serve)$/.test(one.verb),
  );
  // "And the cake lands on the bride": somebody gets it.
  const lands = reading.told.events.filter(
    one =>
      one !== event &&
      !one.isNot &&
      /^(?:throw|land|fly|hit|spill|drop|fall|pour)$/.test(one.verb) &&
      one.where.some(
        ({ how, id }) => /^(?:at|on|onto|over|in|into)$/.test(how) && reading.told.named[id]!.kind !== 'place',
      ),
  );
  // A target brings along whatever its own "of" points to, so a cake on a dress that is of the
  // bride reaches the bride too. Without "of" the id is merely repeated.
  const aims = lands.flatMap(one => one.where.flatMap(({ id }) => [id, reading.told.named[id]!.of ?? id]));
  const victims = castOf(reading, aims).filter(id => !by.includes(id) && reading.company.cast[id]!.look);
  // What flies may be the object ("throws the cake") or the subject ("the cake lands"), so by is
  // added to what before the search.
  const lost = carriedIn(
    reading,
    lands.map(one => ({ ...one, what: [...one.what, ...one.by] })),
  );
  // The obstacle precedes the victim in to, but with no obstacle the victim comes first, so
  // position alone does not tell them apart. For what, things held or carried win over things that
  // landed.
  return {
    pose: 'slipping',
    by,
    to: [...(thing ? thing.ids.slice(0, 1) : []), ...victims.slice(0, 1)],
    what: heldIn(reading, [event, ...before]) ?? carriedIn(reading, before) ?? lost,
    events: besides(reading, [event, ...before, ...lands], LAUGHS),
    place: 'street',
  };
};
/**
 * Gives the first small thing, or undefined. It is declared below its user, which works because
 * slipping runs only once the module has been evaluated.
 */
const carriedIn = (reading: Reading, events: readonly Event[]) =>
  membersOf(
    reading,
    events.flatMap(({ what }) => what),
  ).find(one => SORTS.small(one))?.ids[0];

const FLOATS =
  /^(?:balloons?|lantern|sky lantern|paper lantern|kite|dove|bird|butterfly|pigeon|airballoon|hot air balloon)$/;
const GLIDES =
  /^(?:paper (?:air)?plane|paper aeroplane|(?:toy |model )?(?:air|aero)?plane|glider|boomerang|confetti|paper bird)$/;
const releasing: Reader = reading => {
  const { told } = reading;
  // Things that float need only be let go. A thrown paper plane also needs a second event in which
  // the same id flies, so "throws a paper plane and it soars" fits and the throw alone does not.
  const event = told.events.find(
    one =>
      !one.isNot &&
      ((one.verb === 'let' && one.particle === 'go') || /^(?:release|lose|free|let go|launch)$/.test(one.verb)
        ? objectsOf(reading, one).some(({ noun }) => FLOATS.test(noun))
        : // What is thrown so that it flies does so.
          one.verb === 'throw' &&
          one.what.some(id => GLIDES.test(told.named[id]!.name)) &&
          told.events.some(
            each => /^(?:fly|soar|sail|glide|rise)$/.test(each.verb) && each.by.some(id => one.what.includes(id)),
          )),
  );
  if (!event) return undefined;
  // The assertion leans on the search above having used the same two patterns; if they drift
  // apart, thing.id can throw.
  const thing = objectsOf(reading, event).find(({ noun, name }) => FLOATS.test(noun) || GLIDES.test(name))!;
  const [what] = castOf(reading, [thing.id]);
  const landmarks = told.named.filter(({ noun }) =>
    /^(?:ferriswheel|tower|church|lighthouse|castle|carousel|skyscraper|eiffel tower)$/.test(noun),
  );
  return {
    pose: 'releasing',
    by: doersOf(reading, event).slice(0, 1),
    to: castOf(reading, landmarks.map(idOf)).slice(0, 1),
    what,
    events: besides(
      reading,
      [event],
      /^(?:watch|look|drift|fly|float|rise|soar|go|cry|wave|see|smile|disappear|vanish|sail|climb)$/,
    ),
    place: landmarks.length ? 'fair' : 'old town',
    shows: told.named.filter(({ noun }) => /^(?:roof|rooftop|sky|air)$/.test(noun)).map(idOf),
    isFixed: /\broof\w*\b/i.test(reading.text),
  };
};

const lifting: Reader = reading => {
  const { told } = reading;
  const CARRIES = /^(?:balloons?|umbrella|kite|wind|parachute|eagle|seagull|bird|gust|tornado|storm)$/;
  // Either a carrier takes somebody living ("the wind lifts a girl"), or a person flies with, by
  // or under balloons, an umbrella or a kite.
  const event = told.events.find(
    one =>
      !one.isNot &&
      /^(?:lift|carry|pull|blow|take|drag|sweep|fly|float|rise|soar)$/.test(one.verb) &&
      (one.by.some(id => CARRIES.test(told.named[id]!.noun))
        ? one.what.some(id => isAlive(told.named[id]!))
        : one.by.some(id => told.named[id]!.kind === 'person') &&
          one.where.some(
            ({ how, id }) =>
              /^(?:with|by|on|under|holding)$/.test(how) && /^(?:balloons?|umbrella|kite)$/.test(told.named[id]!.noun),
          )),
  );
  if (!event) return undefined;
  const all = [...event.by, ...event.what, ...event.where.map(({ id }) => id)].map(id => told.named[id]!);
  // Wind, storm and birds are no lifter themselves. If the wind carries a girl, her umbrella may
  // be named anywhere in the telling, but without such a thing there is no picture.
  const lifter =
    all.find(({ noun }) => /^(?:balloons?|umbrella|kite|parachute)$/.test(noun)) ??
    told.named.find(({ noun }) => /^(?:balloons?|umbrella|kite|parachute)$/.test(noun));
  const who = all.find(isAlive);
  if (!who || !lifter) return undefined;
  // One name can stand for several in the cast: the first is what, and the rest are still drawn.
  const things = castOf(reading, [lifter.id]);
  return {
    pose: 'lifting',
    by: castOf(reading, [who.id]).slice(0, 1),
    what: things[0],
    drawn: things.slice(1),
    events: besides(
      reading,
      [event],
      /^(?:fly|float|rise|soar|hold|wave|laugh|scream|shout|look|watch|point|sell|go|see|disappear|grab|cling|get|take|buy|find|catch)$/,
    ),
    place: 'old town',
  };
};

/**
 * A skater who jumps a ramp and then trips over a dog fits both stunting and slipping, so their
 * order here counts for whoever takes the first match.
 */
export const feats: readonly Reader[] = [stunting, releasing, lifting, slipping];
