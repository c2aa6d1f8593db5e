import { castOf, isAlive, type Reader, seenIn } from '../reading';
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

export const shows: readonly Reader[] = [twirling];
