import { table } from '../../../../../kit/table';
import { hashOf } from '../../../../../models/artist/reading';
import type { Hour, Weather } from '../../../sets/set';
import type { Scene } from '../../stage';
import { canvasOf } from '../canvas';
import { type Land, tonesOf } from './kit';
import { groundIn } from './reading';

/** Which land a wish tells of, at what hour, in what weather. */

/** How far down the sky goes, in parts of half the picture: upright, and wide. */
const LOW: Readonly<Record<string, readonly [number, number]>> = table({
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
  cave: [0, 0],
  garden: [0, 0],
  harbour: [-0.06, -0.04],
  island: [0.3, 0.3],
  jungle: [0, 0],
  space: [0, 0],
  underwater: [0, 0],
});

/** Stars fall by night, and lamps are lit in the rain. */
function usual(told: string, weather?: Weather): Hour {
  if (
    /\b(?:milky way|galaxy|stars?|meteors?|comet|firefl(?:y|ies)|graveyards?|cemetery|fireworks?|new year|neon|future|tokyo|volcano|lights|lanterns?)\b/.test(
      told,
    )
  )
    return 'night';
  if (/\b(?:sunrise|sun (?:\w+ )?(?:ris|com)\w*)\b/.test(told)) return 'dawn';
  if (/\b(?:green|sunny|blue sky|rainbow|summer|hot)\b/.test(told)) return 'day';
  if (weather === 'storm' || weather === 'snow') return hashOf(told) % 2 ? 'night' : 'dusk';
  if (weather === 'rain') return 'dusk';
  return weather ? 'dawn' : (['day', 'dusk', 'day', 'dawn'] as const)[hashOf(told) % 4]!;
}

export function landIn(scene: Scene, asked?: string): Land & { ground: string } {
  const { time, seconds, beat, where } = scene;
  const canvas = canvasOf(scene);
  const told = (beat.told ?? '').toLowerCase();
  const ground = asked ?? groundIn(told) ?? 'mountains';
  // Where there is a rainbow, the sun shines through the rain.
  const weather = /\brainbow/.test(told) ? undefined : where?.weather;
  const isSnowy = weather === 'snow' || /\b(?:snow\w*|winter\w*|christmas|ice|icy|frozen|arctic|frost\w*)\b/.test(told);
  const isAutumn = /\b(?:autumn|leaves (?:\w+ )?fall\w*|falling leaves|fall leaves|october|november)\b/.test(told);
  const hour = where?.hour ?? usual(told, weather);
  return {
    ...canvas,
    ground,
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
}
