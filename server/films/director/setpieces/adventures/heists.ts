import { idsOf, type Reader } from '../reading';
import { isAll, people } from './reading';

/** Over roofs, into computers and away between the stars. */

const ROOFS =
  /\b(?:over|across|along|on|onto|from|between|over the|through)\b[^.,]{0,24}\b(?:roof ?tops?|roofs?)\b|\broof ?(?:top)? to roof ?(?:top)?\b/i;

/** "A thief runs across the rooftops, full moon behind her." */
export const rooftops: Reader = reading => {
  const runs = reading.event(
    /^(?:run|jump|leap|hop|sprint|dash|race|flee|escape|bound)$/,
    one => people(reading, one.by).length === 1,
  );
  if (!runs || !reading.says(ROOFS)) return undefined;
  const [one] = people(reading, runs.by);
  const others = reading.alive.filter(
    other => other !== one && other.named.kind !== 'part' && !/^fish$/.test(other.named.noun),
  );
  if (
    !one ||
    one.ids.length > 1 ||
    others.length ||
    !isAll(
      reading,
      [runs],
      /^(?:run|jump|leap|hop|land|steal|steel|carry|have|hold|laugh|shine|be|wear|flee|escape|roll|grin)$/,
    )
  )
    return undefined;
  const loot = reading.all.find(({ named }) => /^(?:fish|bag|sack)$/.test(named.noun));
  return {
    pose: 'rooftops',
    by: idsOf([one]),
    what: loot?.ids[0],
    events: reading.events.filter(({ verb }) => !/^(?:land|roll)$/.test(verb)),
    shows: reading.called(
      /^(?:moon|roof|rooftop|bag|sack|loot|star|city|town|market|night|sunset|gold|jewel|chimney)s?$/,
    ),
    place: 'rooftop',
    isFixed: true,
  };
};

/** "A hacker girl types really fast, then all the screens go red." */
export const hacking: Reader = reading => {
  const types = reading.event(/^(?:type|hack|code|program)$/, one => people(reading, one.by).length === 1);
  const [one] = types ? people(reading, types.by) : [];
  if (!types || one?.ids.length !== 1 || one.named.kind !== 'person') return undefined;
  if (
    !reading.says(/\b(?:hack\w*|screens?|monitors?|cyber\w*)\b/i) ||
    reading.alive.some(other => other !== one && other.named.kind !== 'part')
  )
    return undefined;
  if (
    !isAll(
      reading,
      [types],
      /^(?:go|turn|become|flash|blink|be|say|light|change|show|get|crack|hack|freeze|type|appear|glow)$/,
    )
  )
    return undefined;
  return {
    pose: 'hacking',
    by: idsOf([one]),
    events: reading.events,
    shows: reading.called(
      /^(?:screen|monitor|computer|laptop|keyboard|neon|light|code|alarm|warning|error|desk|key|system)s?$/,
    ),
    place: 'control room',
    isFixed: true,
    hour: 'night',
  };
};

/** "Stars become long lines." */
export const hyperspace: Reader = reading => {
  if (
    !reading.says(
      /\b(?:hyper ?(?:space|drive|jump)|warp ?(?:speed|drive|jump)?|light ?speed|speed of light|stars? (?:become|turn|stretch)\w* (?:in)?(?:to )?(?:long )?(?:lines|streaks))\b/i,
    )
  )
    return undefined;
  const ship = reading.named(/^(?:space ?ship|star ?ship|ship|rocket|shuttle|spacecraft|cruiser|freighter)$/);
  if (
    !ship ||
    reading.says(/\b(?:fleet|hundred|warships|planet|cockpit|out of)\b/i) ||
    reading.alive.some(one => one.named.kind !== 'part' && !/^hyper/.test(one.named.noun))
  )
    return undefined;
  return {
    pose: 'hyperspace',
    by: [],
    events: reading.events,
    shows: reading.called(
      /^(?:.*ship|shuttle|rocket|cruiser|freighter|spacecraft|hyper.*|star|line|streak|light|warp|speed|space|jump)s?$/,
    ),
    place: 'space',
    isFixed: true,
  };
};
