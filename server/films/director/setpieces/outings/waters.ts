/*
 * Recognises fishing and chooses its picture. A boat pulled by a fish is tried first, as that may
 * have nobody to name. After that the living are sorted into anglers, others and those who are
 * gone, and their number decides: two may become a lesson or sit side by side, one gets whatever
 * `catchIn` makes of the words, and more get nothing. Anything that fits no picture ends as
 * undefined.
 */
import { castOf, doersOf, isAlive, type Reader, type Reading, seenIn } from '../reading';
import { drawnIn } from './reading';

/** Who fishes, and what they catch. */

const FISHES =
  /^(?:fish|catch|angle|teach|show|learn|pull|hook|want|sit|love|drag|be|have|see|find|haul|lift|look|laugh|scream|fall|get|bite|hold|help|wait)$/;
const SEEN =
  /^(?:fish|catch fish|boat|rowboat|jetty|pier|dock|lake|sea|ice|hole|moon|net|rod|fishing rod|water|mist|morning mist|morning|inside|fishing|shore|river|hook|line|night)$/;

const LATE = /\b(?:late|dead|deceased)\b/i;
/** Whoever holds the rod, and who else is there. */
function anglersIn(reading: Reading) {
  if (
    !reading.says(/\bfish\w*\b|\bnets?\b|\bhooks?\b|\bangl\w+\b/i) ||
    reading.events.some(one => !FISHES.test(one.verb))
  )
    return undefined;
  // "fish" or "goldfish" is the catch and drops out, though it is alive; "fisherman" has "fish" in
  // it too and has to be let in by name.
  const all = reading.told.named.filter(one => isAlive(one) && (one.noun === 'fisherman' || !/fish/.test(one.noun)));
  const people = all.filter(({ kind }) => kind === 'person');
  // "My late husband loved fishing. A man sits in a boat": that is him.
  const there = people.filter(({ told }) => !LATE.test(told));
  // If everybody told of is late, they fish after all: "My late husband loved fishing" still has
  // its angler. Without any people, the animals take the rod.
  const anglers = there.length ? there : people.length ? people : all;
  return {
    anglers,
    others: all.filter(one => !people.includes(one) && !anglers.includes(one)),
    gone: people.filter(one => !anglers.includes(one)),
  };
}

/** What happens to them, by the name of its picture. */
function catchIn(reading: Reading) {
  // The order decides when several fit: a moon that is pulled up wins over an ice hole, that over
  // a giant fish, and calm comes last.
  if (reading.says(/\bmoon\b/i) && reading.event(/^(?:pull|catch|haul|fish|hook|find|lift)$/)) return 'moonfishing';
  if (reading.says(/\bice\b/i) && reading.says(/\bhole\b/i)) return 'icefishing';
  if (
    reading.says(
      /\b(?:bigger|larger|more big|greater|longer) than\b|\b(?:giant|gigantic|enormous|monster|huge|size of)\b/i,
    )
  )
    return 'leviathan';
  const isCalm = reading.says(/\b(?:quiet|calm|peaceful\w*|still|late|used to|heron|sits?|sitting)\b/i);
  const isAfloat = reading.told.named.some(({ noun }) => /boat$|^(?:canoe|dinghy)$/.test(noun));
  return isCalm && isAfloat && !reading.event(/^(?:pull|drag|catch|fall|bite)$/) ? 'lulled' : undefined;
}

const fishing: Reader = reading => {
  // "The fish pulls the boat": somebody sits in it.
  const pulls = reading.event(
    /^(?:pull|drag|tow)$/,
    one =>
      one.by.some(id => /^(?:fish|whale|shark|tuna)$/.test(reading.told.named[id]!.noun)) &&
      one.what.some(id => /boat$/.test(reading.told.named[id]!.noun)),
  );
  // With just a fish alive, `anglersIn` would find no angler and the scene would be lost, so this
  // has to come before it.
  if (pulls && reading.alive.length < 2)
    return {
      pose: 'leviathan',
      by: [],
      ...drawnIn(reading, SEEN),
      events: seenIn(reading, FISHES),
      isAlone: true,
      isWhole: true,
    };
  const found = anglersIn(reading);
  if (!found) return undefined;
  const { anglers, others, gone } = found;
  const ids = castOf(
    reading,
    anglers.map(({ id }) => id),
  );
  // "Grandpa and me fishing on the pier": they sit there side by side.
  const isAshore = reading.says(/\b(?:pier|jetty|dock|bank|shore)\b/i);
  // Teaching wins over mere fishing, and two who just fish need a pier or a shore in the text. Two
  // in a boat without a lesson get no pose.
  const teaches =
    anglers.length === 2
      ? (reading.event(/^(?:teach|show|help|learn)$/) ?? (isAshore ? reading.event(/^fish$/) : undefined))
      : undefined;
  const pose = teaches ? 'anglers' : anglers.length > 1 ? undefined : catchIn(reading);
  // A heron may watch the quiet boat, but any other pose is given up when somebody besides the
  // people is there.
  if (!pose || !ids.length || (others.length && pose !== 'lulled')) return undefined;
  // `??` and not `||`, since 0 is a valid id.
  const by = [(teaches && doersOf(reading, teaches)[0]) ?? ids[0]!];
  const guests = teaches
    ? ids
    : castOf(
        reading,
        others.map(({ id }) => id),
      );
  // In a lesson the guests are both anglers, so this leaves the other one: with ids 0 and 1 and 1
  // teaching, `to` is 0.
  const to = guests.filter(id => !by.includes(id)).slice(0, 1);
  const own = drawnIn(reading, SEEN, [...by, ...to]);
  return {
    pose,
    by,
    to,
    ...own,
    shows: [...own.shows, ...gone.map(({ id }) => id)],
    events: seenIn(reading, FISHES),
    isAlone: true,
    isWhole: true,
  };
};

export const waters: readonly Reader[] = [fishing];
