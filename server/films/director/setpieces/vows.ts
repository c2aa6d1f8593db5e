import type { Event } from '../../../../models/language/grammar/told';
import { SORTS } from '../sorts';
import { allOf, besides, castOf, doersOf, isAlive, membersOf, type Reader, type Reading } from './reading';

/** Somebody asks, and the other answers; or a ring is given to whom one has had for fifty years. */

const ASKS = /\bpropos(?:es?|ed|ing|al)\b|\bmarry (?:me|him|her|them|us)\b|\bengage(?:d|ment)\b/i;
const KNEE = /\b(?:one|his|her|a|the) knee\b/i;
const GIVES =
  /^(?:give|put|slip|slide|place|offer|hand|show|present|pull|hold|kneel|ask|go|get|drop|fall|surprise|bring|buy)$/;
const LEAVES =
  /\b(?:says? no|refus\w*|runs? (?:away|off)|walks? (?:away|off)|leaves|turns? (?:him|her) down|throws? (?:it|(?:the|his|her) ring))\b/i;
const STRANGE = /\b(?:hobbits?|volcano|magic\w*|pawn|boxing|jewell?er|king|knights?|knighted|asleep|sleeping)\b/i;

/** Whoever goes down on a knee is the one who asks, whatever else is said of it before. */
const kneeling = (reading: Reading) => reading.event(/^(?:kneel|go|get|fall|drop|be)$/, isOnKnee);
const isOnKnee = ({ verb, told }: Event) => verb === 'kneel' || KNEE.test(told);

/** Birds love what glitters. */
const LOST =
  /^(?:steal|snatch|take|grab|fly|eat|swallow|drop|fall|roll|slip|sink|lose|land|run|plop|vanish|disappear|bounce)$/;

const proposing: Reader = reading => {
  const { told, text } = reading;
  const isRing = /\brings?\b/i.test(text);
  const isAsked = ASKS.test(text) || /\bsays? yes\b/i.test(text);
  const knee = kneeling(reading);
  const event =
    (knee && (isRing || isAsked || (/\bone knee\b/i.test(text) && allOf(reading).length < 3)) ? knee : undefined) ??
    reading.event(/^propose$/) ??
    reading.event(/^(?:ask|marry)$/, one => ASKS.test(one.told)) ??
    reading.event(GIVES, one => (isRing || isAsked) && (ASKS.test(text) || /\bring\b/i.test(one.told)));
  if (!event || (event.verb !== 'propose' && STRANGE.test(text)) || /\btoasts?\b/i.test(event.told)) return undefined;
  // "I want to ask Anna if she marries me, man on one knee": he is that one.
  const asker = /^(?:ask|marry)$/.test(event.verb) ? castOf(reading, reading.called(/^(?:man|guy|boy|dude)$/)) : [];
  const by = [...asker, ...doersOf(reading, event)].slice(0, 1);
  if (!by.length) return undefined;
  const loses = isRing
    ? reading.event(
        LOST,
        one => one !== event && /\b(?:ring|it|away|off)\b/i.test(one.told) && !/\b(?:knee|boat|love)\b/i.test(one.told),
      )
    : undefined;
  const thieves = loses
    ? doersOf(reading, loses).filter(id => !by.includes(id) && !reading.company.cast[id]!.look)
    : [];
  // "One kneels, the other covers his mouth": whoever answers, and then whomever he has asked.
  const answers = reading.events
    .filter(one => one !== event && /^(?:say|cover|cry|hug|kiss|laugh|nod|accept)$/.test(one.verb))
    .flatMap(one => doersOf(reading, one));
  const asked = castOf(
    reading,
    [...event.what, ...event.to, ...event.where.map(({ id }) => id), ...event.by].filter(id =>
      isAlive(told.named[id]!),
    ),
  );
  const all = allOf(reading, [...answers, ...asked, ...doersOf(reading, event)]);
  const others = all.filter(id => !by.includes(id) && !thieves.includes(id));
  const to = [...others.filter(id => reading.company.cast[id]!.look), ...others].slice(0, 1);
  // With an onion ring, a pebble or a doughnut.
  const [gift] = membersOf(
    reading,
    event.where.filter(({ how }) => how === 'with').map(({ id }) => id),
  ).filter(one => one.named.noun !== 'ring' && !one.isAlive && one.ids.length > 0 && SORTS.small(one));
  const shows = reading.called(
    /^(?:ring|engagement ring|wedding ring|diamond|knee|finger|hand|box|fireworks?|ferris ?wheel|ferry|wheel|top|boat|row\w* ?boat|canoe|gondola|cabin|(?:hot )?air ?balloon|balloon|airballoon|tower|eiffel tower|tears?|anniversary|proposal|yes|mouth|face|drain|crowd|everybody|everyone)$/,
  );
  const isLeft = LEAVES.test(text);
  return {
    pose: 'proposing',
    by,
    to: [...to, ...thieves.slice(0, 1)],
    what: gift?.ids[0],
    drawn: [
      ...castOf(reading, shows),
      ...others,
      ...(loses
        ? castOf(
            reading,
            loses.where.map(({ id }) => id),
          )
        : []),
    ].filter(id => ![...by, ...to, ...thieves, gift?.ids[0]].includes(id)),
    shows: [...shows, ...(loses ? loses.where.map(({ id }) => id) : [])],
    events: besides(
      reading,
      loses ? [event, loses] : [event],
      isLeft
        ? /^(?:propose|kneel|open|get|be|hold|cry|say|watch|refuse|leave|walk|run|go|ask|turn|throw|toss)$/
        : /^(?:propose|kneel|marry|open|get|be|hold|cry|weep|say|laugh|clap|cheer|hug|embrace|kiss|nod|smile|watch|accept|applaud|answer|ask|put|place|slip|slide|give|explode|burst|light|rain|snow|take|pull|show|stand|love|cover|happen|understand)$/,
    ),
    place: 'park',
    // One sees that tower from a park, and not from inside.
    isFixed: /\b(?:under|before|near|at|by|below|in front of) (?:the )?eiffel/i.test(text),
    hour: /\bfireworks?\b/i.test(text) ? 'night' : undefined,
    isOwn: all.length < 5,
  };
};

export const vows: readonly Reader[] = [proposing];
