import { SORTS } from '../sorts';
import { besides, castOf, doersOf, idOf, idsOf, isAlive, membersOf, type Reader } from './reading';

/** Somebody asks, and the other answers; or a ring is given to whom one has had for fifty years. */

const ASKS = /\bpropos(?:es?|ed|ing|al)\b|\bmarry (?:me|him|her|them)\b|\b(?:one|his|her|a) knee\b|\bengagement\b/i;
const GIVES =
  /^(?:give|put|slip|slide|place|offer|hand|show|present|pull|hold|kneel|ask|go|get|drop|surprise|bring|buy)$/;
const LEAVES =
  /\b(?:says? no|refus\w*|runs? (?:away|off)|walks? (?:away|off)|leaves|turns? (?:him|her) down|throws? (?:it|(?:the|his|her) ring))\b/i;
const STRANGE =
  /\b(?:dragons?|wizards?|hobbits?|volcano|magic\w*|thie(?:f|ves)|steals?|stolen|pawn|boxing|swallow\w*|jewell?er|king|queen|knight|drops? the ring|loses|asleep|sleeping)\b/i;

const proposing: Reader = reading => {
  const { told, text } = reading;
  const isRing = /\brings?\b/i.test(text);
  const event =
    reading.event(/^propose$/) ??
    reading.event(GIVES, one => (isRing || /\bmarry\b/i.test(text)) && (ASKS.test(text) || /\bring\b/i.test(one.told)));
  if (!event || (event.verb !== 'propose' && STRANGE.test(text)) || /\btoasts?\b/i.test(event.told)) return undefined;
  const by = doersOf(reading, event).slice(0, 1);
  const others = castOf(
    reading,
    [...event.what, ...event.to, ...event.where.map(({ id }) => id), ...event.by, ...told.named.map(idOf)].filter(id =>
      isAlive(told.named[id]!),
    ),
  );
  const to = [...others, ...doersOf(reading, event)].filter(id => !by.includes(id)).slice(0, 1);
  if (!by.length || !to.length) return undefined;
  // With an onion ring, a pebble or a doughnut.
  const [gift] = membersOf(
    reading,
    event.where.filter(({ how }) => how === 'with').map(({ id }) => id),
  ).filter(one => one.named.noun !== 'ring' && !one.isAlive && one.ids.length > 0 && SORTS.small(one));
  const shows = reading.called(
    /^(?:ring|engagement ring|wedding ring|diamond|knee|finger|hand|box|fireworks?|ferris ?wheel|ferry|wheel|top|boat|row\w* ?boat|canoe|gondola|cabin|(?:hot )?air ?balloon|balloon|airballoon|tower|eiffel tower|tears?|anniversary|proposal|crowd|everybody|everyone)$/,
  );
  const isLeft = LEAVES.test(text);
  return {
    pose: 'proposing',
    by,
    to,
    what: gift?.ids[0],
    drawn: castOf(reading, shows).filter(id => ![...by, ...to, gift?.ids[0]].includes(id)),
    shows,
    events: besides(
      reading,
      [event],
      isLeft
        ? /^(?:propose|kneel|open|get|be|hold|cry|say|watch|refuse|leave|walk|run|go|ask|turn|throw|toss)$/
        : /^(?:propose|kneel|open|get|be|hold|cry|weep|say|laugh|clap|cheer|hug|embrace|kiss|nod|smile|watch|accept|applaud|answer|ask|put|place|slip|slide|give|explode|burst|light|rain|snow|fall|take|pull|drop|show|stand|love)$/,
    ),
    place: 'park',
    hour: /\bfireworks?\b/i.test(text) ? 'night' : undefined,
    isOwn: event.verb === 'propose' && idsOf(reading.alive).length < 4,
  };
};

export const vows: readonly Reader[] = [proposing];
