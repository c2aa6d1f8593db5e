import { Canvas } from '../../assets/src/world/light';
import { fog } from '../../assets/src/world/scenery';
import { PIXELS, paintPlace, planOf } from './painting';
import type { PlaceName } from './places';
import { usualHours, whereabouts } from './planning';
import { blank, read } from './reading';
import { painted as rooms } from './rooms';

/** A place for a film, with nobody in it: whoever acts there is laid over it. */

export interface PlateWish {
  /** Where, when and in what weather. */
  setting: string;
  width: number;
  height: number;
  seed: number;
  /** Somebody stands on the ground there. */
  isStoodOn: boolean;
  /** The film has a moon of its own, or passes the land. */
  isMoonless: boolean;
}

export interface PlateDrawing {
  picture: Uint8Array;
  place: PlaceName;
  /** Nothing tall stands near: what is far away hardly passes when somebody goes along. */
  isOpen: boolean;
  isIndoors: boolean;
  /** The colour at the upper end of the sky, from 0 to 255. */
  sky: readonly [number, number, number];
}

export const OPEN = new Set<PlaceName>([
  'desert',
  'meadow',
  'sea',
  'beach',
  'coast',
  'snowfield',
  'savanna',
  'moonscape',
  'mars',
  'lake',
  'shore',
  'road',
]);

const rgb = (colour: string) =>
  [1, 3, 5].map(at => Number.parseInt(colour.slice(at, at + 2), 16)) as [number, number, number];

export async function plateOf({
  setting,
  width,
  height,
  seed,
  isStoodOn,
  isMoonless,
}: PlateWish): Promise<PlateDrawing> {
  const told = read(setting, blank(), seed);
  const frame = { width, height, composition: 'illustration' as const, seed };
  const [stranger] = read('a person', blank(), seed).people;
  const { place } = whereabouts({ ...told, things: [], people: isStoodOn ? [stranger!] : [] }, frame);
  const isSunny = told.weather !== 'rain' && (usualHours[place] ?? ['day']).includes('day');
  const sketch = {
    ...told,
    place,
    hour: told.hour ?? (isSunny ? ('day' as const) : undefined),
    people: [],
    things: [],
  };
  const part = Math.min(1, Math.sqrt(PIXELS / (width * height)));
  const canvas = new Canvas(Math.round(width * part), Math.round(height * part));
  const plan = planOf(sketch, frame);
  await paintPlace(canvas, { ...plan, palette: { ...plan.palette, isMoonless } }, frame, false);
  const isIndoors = Object.hasOwn(rooms, place);
  if (sketch.weather === 'fog' && !isIndoors)
    fog(canvas, canvas.depth * 0.6, canvas.depth * 0.5, plan.palette.sky.at(-1)!, { strength: 0.75 });
  canvas.bloom(0.35);
  const picture = (await canvas.develop({ grain: 0.006, saturation: 1.1, vignette: 0.2 })).resize(width, height, {
    fit: 'fill',
    kernel: 'lanczos3',
  });
  return {
    picture: await picture.png({ compressionLevel: 1 }).toBuffer(),
    place,
    isOpen: OPEN.has(place),
    isIndoors,
    sky: rgb(plan.palette.sky[0]!),
  };
}
