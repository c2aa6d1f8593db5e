import { castOf, doersOf, isAlive, type Reader, type Reading, seenIn } from '../reading';
import { drawnIn } from './reading';

/** Who fishes, and what they catch. */

const FISHES =
  /^(?:fish|catch|angle|teach|show|learn|pull|hook|want|sit|love|drag|be|have|see|find|haul|lift|look|laugh|scream|fall|get|bite|hold|help|wait)$/;
const SEEN =
  /^(?:fish|catch fish|boat|rowboat|jetty|pier|dock|lake|sea|ice|hole|moon|net|rod|fishing rod|water|mist|morning mist|morning|inside|fishing|shore|river|hook|line|night)$/;

/** Whoever holds the rod, and nobody else has another part in it. */
function anglerIn(reading: Reading) {
  const { told } = reading;
  if (!reading.says(/\bfish\w*\b|\bnets?\b|\bhooks?\b|\bangl\w+\b/i)) return undefined;
  if (reading.events.some(one => !FISHES.test(one.verb))) return undefined;
  const people = told.named.filter(one => isAlive(one) && !/fish/.test(`${one.noun === 'fisherman' ? '' : one.noun}`));
  return people.length ? people : undefined;
}

const fishing: Reader = reading => {
  const all = anglerIn(reading);
  if (!all) return undefined;
  const ids = castOf(
    reading,
    all.map(({ id }) => id),
  );
  const isTaught = reading.event(/^(?:teach|show|help|learn)$/) !== undefined && all.length === 2;
  const pose = isTaught
    ? 'anglers'
    : all.length > 1
      ? undefined
      : reading.says(/\bmoon\b/i) && reading.event(/^(?:pull|catch|haul|fish|hook|find|lift)$/)
        ? 'moonfishing'
        : reading.says(/\bice\b/i) && reading.says(/\bhole\b/i)
          ? 'icefishing'
          : reading.says(/\b(?:bigger|larger|more big|greater|longer) than\b/i) ||
              reading.says(/\b(?:giant|gigantic|enormous|monster|huge|size of)\b/i)
            ? 'leviathan'
            : undefined;
  if (!pose || !ids.length) return undefined;
  const doers = isTaught ? doersOf(reading, reading.event(/^(?:teach|show|help|learn)$/)!) : [];
  const by = (isTaught && doers.length ? doers : ids).slice(0, 1);
  const to = isTaught ? ids.filter(id => !by.includes(id)).slice(0, 1) : [];
  const found = drawnIn(reading, SEEN, [...by, ...to]);
  return { pose, by, to, ...found, events: seenIn(reading, FISHES), isAlone: true, isWhole: true };
};

export const waters: readonly Reader[] = [fishing];
