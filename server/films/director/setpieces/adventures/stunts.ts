/*
 * Reads four loud spectacles out of a scene: planes, monster trucks, fire engines and fights
 * between giants. The first three go by words in the text and then limit who else may be there; a
 * fight needs exactly two figures, because one is set against the other. Machines and the children
 * such stories are told for are filtered out of the heroes before counting, so they don't use up
 * the room for a driver.
 */
import { idsOf, type Reader, seenIn } from '../reading';
import { heroesOf } from './reading';

/** For boys of every age: planes that write, trucks that jump, engines with sirens, and whoever is taller than the houses. */

/** "A plane writes LOVE in the sky", "a biplane doing loops". */
export const stunts: Reader = reading => {
  const isPlane = reading.says(/\b(?:planes?|aeroplanes?|airplanes?|biplanes?|stunt pilots?|aircraft|sky ?writ\w+)\b/i);
  // Writing alone isn't enough, it must be on the sky or in smoke: a passenger who writes a letter
  // doesn't make a stunt.
  const writes =
    reading.says(/\b(?:writes?|writing|wrote|draws?|drawing|sky ?writ\w+|spells?|paints?)\b/i) &&
    reading.says(/\b(?:sky|clouds?|air|smoke)\b/i);
  const loops = reading.says(/\b(?:loops?|loopings?|loop-the-loop|stunts?|aerobatics?|barrel rolls?)\b/i);
  // A pilot is the only hero allowed, in any noun that contains the word, such as "stunt pilot".
  if (!isPlane || !(writes || loops) || heroesOf(reading).some(({ named }) => !/pilot/.test(named.noun)))
    return undefined;
  // The pilot passes the check but isn't shown: `by` is empty, and persons and animals are left
  // out of `shows`. What is written stays in.
  return {
    pose: 'stunts',
    by: [],
    events: seenIn(reading, /^(?:write|draw|spell|paint|do|make|fly|loop|leave|be|perform|turn|trail|show|read|roll)$/),
    shows: reading.told.named.filter(({ kind }) => kind !== 'person' && kind !== 'animal').map(({ id }) => id),
    place: 'sky',
    isFixed: true,
    hour: 'day',
  };
};

/** "A monster truck jumps over ten cars." */
export const crushing: Reader = reading => {
  if (!reading.says(/\bmonster ?trucks?\b/i)) return undefined;
  // The anchors belong to the last group only. "Truck driver" is dropped for containing "truck",
  // but "boyfriend" isn't a "boy" and stays.
  const all = heroesOf(reading).filter(
    ({ named }) => !/truck|monster|^(?:son|boy|kid|child|grandson|nephew)$/.test(named.noun),
  );
  if (all.flatMap(({ ids }) => ids).length > 1) return undefined;
  return {
    pose: 'crushing',
    by: idsOf(all),
    events: seenIn(
      reading,
      /^(?:jump|drive|crush|leap|fly|roll|go|race|smash|land|ride|be|love|want|squash|cheer|run|do)$/,
    ),
    shows: reading.called(
      /^(?:.*truck|monster|car|ramp|crowd|people|dust|mud|arena|stadium|fire|flame|wheel|son|boy|everybody|everyone)s?$/,
    ),
    place: 'stadium',
    isFixed: true,
    hour: 'day',
  };
};

/** "A fire engine races to a fire with sirens, for my son." */
export const sirens: Reader = reading => {
  const isEngine = reading.says(/\b(?:fire ?engines?|fire ?trucks?|fire brigade)\b/i);
  const all = heroesOf(reading).filter(
    ({ named }) => !/engine|truck|^(?:son|boy|kid|child|grandson|nephew)$/.test(named.noun),
  );
  // Two ids may pass, though only the first gets into `by`. A rescue or a song refuses the picture
  // whoever does it.
  if (
    !isEngine ||
    all.flatMap(({ ids }) => ids).length > 2 ||
    reading.event(/^(?:rescue|save|sleep|dance|wash|sing|climb)$/)
  )
    return undefined;
  return {
    pose: 'sirens',
    by: idsOf(all).slice(0, 1),
    events: seenIn(
      reading,
      /^(?:race|drive|come|go|rush|arrive|spray|put|put out|extinguish|burn|be|love|fight|hurry|speed|flash|wail|stop)$/,
    ),
    shows: reading.called(
      /^(?:.*engine|.*truck|fire|siren|light|house|water|hose|flame|smoke|son|boy|firefighter|fireman|firemen|street|building)s?$/,
    ),
    place: 'street',
    isFixed: true,
    hour: 'day',
  };
};

const GIANT = /\b(?:giant|huge|gigantic|enormous|massive|kaiju|godzilla|king kong|mechs?|mecha|titans?|colossal)\b/i;
/** "A giant robot fights a dinosaur in the city." */
export const titans: Reader = reading => {
  const fights = reading.event(/^(?:fight|battle|wrestle|box|attack|clash|punch|duel|brawl)$/);
  const all = heroesOf(reading);
  // The same id can come from two entries, and [1, 2, 1] must count as two. One entry with two ids
  // is a pair as well.
  const ids = [...new Set(idsOf(all))];
  // "Vs." ends in a dot, where a word boundary before a space would fail, so a space or the end is
  // looked for instead. "Godzilla" and "kaiju" are in both the list of giants and that of towns,
  // and so meet both conditions alone.
  if (
    !(fights || reading.says(/\b(?:vs\.?|versus)(?= |$)/i)) ||
    ids.length !== 2 ||
    !GIANT.test(reading.text) ||
    !reading.says(/\b(?:city|tokyo|new york|town|skyscrapers?|downtown|london|paris|buildings?|godzilla|kaiju)\b/i)
  )
    return undefined;
  // The sides follow the order of the heroes, not who attacks whom.
  return {
    pose: 'titans',
    by: ids.slice(0, 1),
    to: ids.slice(1),
    events: seenIn(
      reading,
      /^(?:fight|battle|wrestle|box|attack|clash|punch|duel|brawl|destroy|smash|run|flee|burn|be|fall|explode|crush|stomp|roar)$/,
    ),
    shows: reading.called(
      /^(?:.*city|tokyo|new york|town|skyscraper|building|car|street|people|fire|explosion|house|smoke|barrel|fight|battle)s?$/,
    ),
    place: 'city',
    isFixed: true,
  };
};
