/*
 * Recognises a volcano and a leap from a roof into a pool. The volcano needs no event at all and
 * is refused by what speaks against it, whereas the leap has to be told with its doer, its start
 * and a pool. Both hand what they find to `drawnIn` and answer with a pose, or with undefined.
 */
import { besides, doersOf, everybody, isAlive, type Reader, seenIn } from '../reading';
import { drawnIn } from './reading';

/** What one had better see from far away. */

const BREAKS =
  /^(?:erupt|explode|wake|blow|burst|spit|spew|go|awake|awaken|rumble|smoke|pour|run|flee|escape|fly|ring|start|rain|fall|begin|scream|watch|row|look|panic|sail|leave|cheer|catch|eat|burn|flow|rise|destroy|collect)$/;
/** "A volcano erupts behind a village", "and the people flee in boats", "but it's popcorn"; "volcano". */
const volcanic: Reader = reading => {
  const { told } = reading;
  const mountain = told.named.find(({ noun, name }) => noun === 'volcano' && !/school|toy|model/.test(name));
  if (
    !mountain ||
    reading.says(
      /\b(?:school|science (?:fair|project)|inside|crater lake|extinct|on top of|into the|surf\w*|proposes?)\b/i,
    )
  )
    return undefined;
  // Whoever does something else there is what it is about.
  const own = seenIn(reading, BREAKS);
  // `includes` compares the objects themselves, so `seenIn` has to hand back the reading's own
  // events, not copies. A verb that isn't in BREAKS is harmless as long as nobody alive does it.
  if (reading.events.some(one => !own.includes(one) && one.by.some(id => isAlive(told.named[id]!)))) return undefined;
  // Birds don't count as people who flee; the pattern below has them among the things to be drawn.
  const by = everybody(reading).filter(id => !/^(?:bird|gull|crow)$/.test(reading.company.cast[id]!.noun));
  const found = drawnIn(
    reading,
    /^(?:volcano|village|town|city|house|bell|church bell|church|bird|gull|crow|.*boat|ship|popcorn|confetti|jam|strawberry jam|strawberry|ketchup|honey|cream|ice cream|flower|sweet|lava|spoon|chocolate|candy|cheese|ash|smoke|sky|fire|island|sea|ocean|roof|mountain|street)$/,
    by,
  );
  return { pose: 'volcanic', by: by.slice(0, 5), ...found, events: own, isAlone: true, isWhole: true };
};

/** "Skateboards off a roof and lands in a pool." */
const plopping: Reader = reading => {
  const { told } = reading;
  // "off" and "roof" must belong to the same bond: jumping on a roof, or off a wall near a house,
  // isn't enough.
  const event = reading.event(
    /^(?:jump|skateboard|skate|dive|leap|ride|roll|fly|fall|cycle|slide|drive|run|flip|backflip|do|drop)$/,
    one =>
      one.where.some(
        ({ how, id }) =>
          /^(?:off|from)$/.test(how) && /^(?:roof|rooftop|house|garage|balcony)$/.test(told.named[id]!.noun),
      ),
  );
  const by = event ? doersOf(reading, event).slice(0, 1) : [];
  // The pool may be told anywhere, since landing in it is often an event of its own.
  if (!event || !by.length || !told.named.some(({ noun }) => /^(?:pool|swimming pool)$/.test(noun))) return undefined;
  const found = drawnIn(
    reading,
    /^(?:roof|rooftop|house|garage|balcony|pool|swimming pool|skateboard|water|splash)$/,
    by,
  );
  return {
    pose: 'plopping',
    by,
    ...found,
    events: besides(reading, [event], /^(?:land|splash|cheer|laugh|swim|fall|come|jump)$/),
    hour: 'day',
    isAlone: true,
    isWhole: true,
  };
};

export const wild: readonly Reader[] = [volcanic, plopping];
