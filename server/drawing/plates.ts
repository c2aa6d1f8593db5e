import sharp from 'sharp';
import { Canvas } from '../../assets/src/world/light';
import { fog } from '../../assets/src/world/scenery';
import { shownIn } from './backdrops';
import { grown } from './effects';
import { type Frame, nightfall, PIXELS, paintPlace, planOf } from './painting';
import type { PlaceName } from './places';
import { usualHours, whereabouts } from './planning';
import { blank, read } from './reading';
import { painted as rooms } from './rooms';
import type { ThingName } from './things';

/** A place for a film, with nobody in it: whoever acts there is laid over it. */

export interface PlateWish {
  /** Where, when and in what weather. */
  setting: string;
  width: number;
  height: number;
  seed: number;
  /** The same land a little further on, in the same light. */
  further?: number;
  /** Of a given picture with whoever is in it. */
  isPeopled?: boolean;
  /** Somebody stands on the ground there. */
  isStoodOn: boolean;
  /** The film has a moon of its own, or passes the land. */
  isMoonless: boolean;
  /** Nothing is seen but water below. */
  isAfloat: boolean;
  /** The drawings of whatever the film has there itself. */
  things: readonly string[];
}

export interface PlateDrawing {
  picture: Uint8Array;
  place: PlaceName;
  isIndoors: boolean;
  /** Its lower part is water. */
  isWet: boolean;
  /** What it has already, by the names of things. */
  shows: readonly string[];
}

/** `given` is a place of one of the stories, which has a drawing of its own, or a picture. */
export async function plateOf(
  { setting, width, height, seed, further = 0, isStoodOn, isMoonless, isAfloat, things }: PlateWish,
  given?: Pick<Frame, 'scene' | 'ground'>,
): Promise<PlateDrawing> {
  const told = read(setting, blank(), seed);
  const frame = { width, height, composition: 'illustration' as const, seed, ...given };
  const [stranger] = read('a person', blank(), seed).people;
  // Whoever stands there needs ground, and whoever sails water.
  const { land: said } = told;
  const land = said && isStoodOn && said.ground === 'water' ? { ...said, ground: 'grass' as const } : said;
  const asked = whereabouts({ ...told, things: [], people: isStoodOn ? [stranger!] : [] }, frame).place;
  const place = asked === 'land' && isAfloat && land?.water ? (land.water === 'sea' ? 'sea' : 'lake') : asked;
  const isSunny = told.weather !== 'rain' && (usualHours[place] ?? ['day']).includes('day');
  const sketch = {
    ...told,
    land,
    place,
    hour: told.hour ?? (isSunny ? ('day' as const) : undefined),
    people: [],
    things: things.map(name => ({ name: name as ThingName })),
  };
  const part = Math.min(1, Math.sqrt(PIXELS / (width * height)));
  // The shore is cut off.
  const depth = Math.round(height * part * (isAfloat ? 1.12 : 1));
  const canvas = new Canvas(Math.round(width * part), depth);
  const plan = planOf(sketch, frame);
  await paintPlace(
    canvas,
    {
      ...plan,
      palette: {
        ...plan.palette,
        isMoonless,
        isBedless: things.includes('bed'),
        isTorchless: things.includes('torch'),
      },
    },
    { ...frame, seed: seed + further },
    false,
  );
  if (sketch.field) grown(canvas, sketch.field, plan.lit, seed, 0.5);
  const isIndoors = Object.hasOwn(rooms, place);
  if (isIndoors && plan.hour === 'night') nightfall(canvas);
  if (sketch.weather === 'fog' && !isIndoors)
    fog(canvas, canvas.depth * 0.6, canvas.depth * 0.5, plan.palette.sky.at(-1)!, { strength: 0.75 });
  canvas.bloom(0.35);
  const whole = await canvas.develop({ grain: 0.006, saturation: 1.1, vignette: 0.2 });
  const { data, info } = await whole.raw().toBuffer({ resolveWithObject: true });
  const size = { width: info.width, height: Math.min(info.height, Math.round(height * part)), channels: 3 as const };
  const shown = data.subarray(0, size.width * size.height * 3);
  const picture = sharp(shown, { raw: size }).resize(width, height, { fit: 'fill', kernel: 'lanczos3' });
  return {
    picture: await picture.png({ compressionLevel: 1 }).toBuffer(),
    place,
    isIndoors,
    shows: shownIn(place, { ...plan.palette, isMoonless }),
    isWet: /^(?:sea|lake|harbour|fishingvillage)$/.test(place) || (place === 'land' && land?.ground === 'water'),
  };
}
