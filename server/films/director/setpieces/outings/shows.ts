import { besides, castOf, doersOf, isAlive, type Reader, seenIn } from '../reading';
import { drawnIn } from './reading';

/** Whoever dances or plays, and where. */

const BALLET = /\b(?:ballerinas?|ballet|tutu|pirouett\w*)\b/i;
/** "A ballerina dances alone on a stage", "in a music box, slower and slower". */
const twirling: Reader = reading => {
  const { told } = reading;
  if (!reading.says(BALLET)) return undefined;
  const all = told.named.filter(isAlive);
  const who =
    all.find(({ noun, name }) => BALLET.test(noun) || BALLET.test(name)) ??
    reading
      .event(/^(?:dance|spin|twirl|turn|pirouette)$/)
      ?.by.map(id => told.named[id]!)
      .find(isAlive) ??
    all[0];
  const by = who ? castOf(reading, [who.id]).slice(0, 1) : [];
  const others = all.filter(
    one => one !== who && !/^(?:person|audience|crowd|people|everybody|everyone|daughter)$/.test(one.noun),
  );
  if (!by.length || others.length) return undefined;
  const found = drawnIn(
    reading,
    /^(?:stage|spotlight|light|city light|seat|theat(?:re|er)|costume|ballerina costume|box|music box|piano|roof|rooftop|lake|ice|flower|rose|petal|person|audience|crowd|end|snow|city|moon|daughter|ballerina|curtain|music)$/,
    by,
  );
  return {
    pose: 'twirling',
    by,
    ...found,
    events: seenIn(
      reading,
      /^(?:dance|spin|twirl|turn|pirouette|stop|clap|applaud|cheer|fall|come|go|show|perform|be|start|shine|light|practise|practice|remember|want)$/,
    ),
    hour: reading.says(/\b(?:roof\w*|lake|ice)\b/i) ? 'night' : undefined,
    isAlone: true,
    isWhole: true,
  };
};

const TUNE =
  /^(?:violin|fiddle|cello|guitar|electric ?guitar|saxophone|trumpet|accordion|flute|harp|ukulele|banjo|harmonica)$/;
const MUSICIAN =
  /^(?:violinist|cellist|guitarist|saxophonist|trumpeter|musician|accordionist|flautist|fiddler|harpist)$/;
const ODD =
  /^(?:platform|subway|underground|metro|train|deck|ship|boat|balcony|roof|rooftop|window|car|taxi|bus|van|truck)$/;
/** "Plays on the platform as the last train leaves", "on the roof, and she opens her window", "on a sinking ship". */
const reciting: Reader = reading => {
  const { told } = reading;
  const event = reading.event(
    /^(?:play|perform|strum|practise|practice)$/,
    one =>
      one.by.some(id => isAlive(told.named[id]!)) &&
      (one.what.some(id => TUNE.test(told.named[id]!.noun)) || one.by.some(id => MUSICIAN.test(told.named[id]!.noun))),
  );
  const by = event ? doersOf(reading, event).slice(0, 1) : [];
  const where = event?.where.find(
    ({ how, id }) => /^(?:on|on top of|atop|in|from|at)$/.test(how) && ODD.test(told.named[id]!.noun),
  );
  if (!event || !by.length || !where) return undefined;
  // Whoever dances to it is another picture.
  if (reading.event(/^(?:dance|give|put|throw|fight|steal)$/)) return undefined;
  const guests = told.named.filter(
    one => isAlive(one) && !event.by.includes(one.id) && !/^(?:commuter|passenger|person|crowd|people)$/.test(one.noun),
  );
  const to = castOf(
    reading,
    guests.map(({ id }) => id),
  )
    .filter(id => !by.includes(id))
    .slice(0, 1);
  const [what] = castOf(reading, event.what);
  const found = drawnIn(
    reading,
    /^(?:platform|subway|underground|metro|train|station|deck|ship|boat|water|knee|balcony|roof|rooftop|window|shutter|street|car|city|fire|flame|commuter|passenger|person|crowd|song|music|tune|night)$/,
    [...by, ...to, ...(what === undefined ? [] : [what])],
  );
  return {
    pose: 'reciting',
    by,
    to,
    what,
    ...found,
    events: besides(
      reading,
      [event],
      /^(?:leave|depart|go|rush|pass|hurry|stop|listen|open|sink|rise|burn|clap|applaud|cheer|smile|watch|look|come|cry|lean|stand|hear)$/,
    ),
    hour: 'night',
    isAlone: true,
    isWhole: true,
  };
};

export const shows: readonly Reader[] = [twirling, reciting];
