import { hashOf } from '../../../../drawing/reading';
import type { Hour, Weather } from '../../../sets/set';
import type { Scene, Shown } from '../../stage';
import { canvasOf, whole } from '../canvas';
import { cloudsea, desert, field, forest, lake, mountains, river } from './grounds';
import { balloons, birds, heaven } from './heavens';
import { fogs, type Land, tonesOf } from './kit';
import { marks } from './marks';
import { groundIn } from './reading';
import { city, village } from './towns';
import { beach, sea } from './waters';

const grounds: Readonly<Record<string, (land: Land) => string>> = {
  beach,
  city,
  clouds: cloudsea,
  desert,
  field,
  forest,
  lake,
  mountains,
  river,
  sea,
  village,
};
/** How far down the sky goes, in parts of half the picture: upright, and wide. */
const LOW: Readonly<Record<string, readonly [number, number]>> = {
  city: [0.1, 0.2],
  clouds: [0.3, 0.3],
  desert: [0.12, 0.1],
  field: [-0.02, 0],
  forest: [0.24, 0.3],
  lake: [0.12, 0.1],
  river: [-0.12, -0.08],
  beach: [0.02, 0.02],
  sea: [0.06, 0.04],
  village: [-0.1, -0.08],
  mountains: [0.08, 0.06],
};

/** Stars fall by night, and lamps are lit in the rain. */
function usual(told: string, weather?: Weather): Hour {
  if (/\b(?:milky way|galaxy|stars?|meteors?|comet|lights|lanterns?)\b/.test(told)) return 'night';
  if (/\b(?:sunrise|sun (?:\w+ )?(?:ris|com)\w*)\b/.test(told)) return 'dawn';
  if (weather === 'storm' || weather === 'snow') return hashOf(told) % 2 ? 'night' : 'dusk';
  if (weather === 'rain') return 'dusk';
  return weather ? 'dawn' : (['day', 'dusk', 'day', 'dawn'] as const)[hashOf(told) % 4]!;
}

/** A land in which nobody is: its sky, its ground and all that stands there, painted as one picture. */
export function land(scene: Scene): Shown {
  const { time, seconds, beat, where } = scene;
  const canvas = canvasOf(scene);
  const told = (beat.told ?? '').toLowerCase();
  const ground = groundIn(told) ?? 'mountains';
  const weather = where?.weather;
  const isSnowy = weather === 'snow' || /\b(?:snow\w*|winter\w*|christmas|ice|icy|frozen|arctic|frost\w*)\b/.test(told);
  const isAutumn = /\b(?:autumn|fall leaves|october|november)\b/.test(told);
  const hour = where?.hour ?? usual(told, weather);
  const own: Land = {
    ...canvas,
    told,
    hour,
    weather,
    time,
    now: time * seconds,
    low: canvas.high * LOW[ground]![canvas.isTall ? 0 : 1],
    tones: tonesOf(hour, weather, isSnowy, isAutumn),
    isSnowy,
    isAutumn,
  };
  const drawing =
    heaven(own) +
    grounds[ground]!(own) +
    marks(own, ground) +
    (/balloons?\b/.test(told) ? balloons(own) : '') +
    (/\b(?:gulls?|seagulls?)\b/.test(told) ||
    (/^(?:sea|beach)$/.test(ground) && weather !== 'storm' && hour !== 'night')
      ? birds(own, /\b(?:one|a|single) (?:sea)?gull/.test(told) ? 1 : 5, '#FFFFFF', 1.1)
      : '') +
    (/\b(?:birds?|crows?|ravens?|swallows|geese)\b/.test(told) ? birds(own, 11, own.tones.dark, 1.1) : '') +
    (weather === 'fog' && ground !== 'forest' ? fogs(own, -0.1, 0.9, 0.6, 11) : '');
  return { ...whole(drawing, time, 0.09, undefined, [0, own.low * 0.6]), isLit: true };
}
