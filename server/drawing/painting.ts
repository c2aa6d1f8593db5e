import sharp from 'sharp';
import type { CompositionType } from '@/types/media';
import { covers } from '../../assets/src/world/covers';
import { Canvas, clamp, dice, light, type Mask } from '../../assets/src/world/light';
import { type Lit, stand } from '../../assets/src/world/portrait';
import { air, fog, silhouette } from '../../assets/src/world/scenery';
import { shape } from '../../assets/src/world/shapes';
import { type HourName, type Palette, type PlaceName, palettes, setting, tinted, usualHours } from './places';
import type { Sketch } from './reading';
import { lay } from './things';

export interface Frame {
  width: number;
  height: number;
  composition: CompositionType;
  seed: number;
  /** A place of the sample world, or a picture, instead of one that is described. */
  scene?: string;
  ground?: Buffer;
}

/** Drawn at this many pixels, whatever the size: what is painted softly loses nothing when it grows. */
const PIXELS = 430_000;

/** Where something is that was described without its place. */
function groundsFor({ people, things, outlines }: Sketch, isClose: boolean): readonly PlaceName[] {
  if (outlines.includes('rocket')) return ['space'];
  if (outlines.length) return ['mountains', 'desert', 'meadow'];
  if (isClose && people.length + things.length) return ['studio', 'studio', 'room', 'meadow', 'sea'];
  return ['meadow', 'forest', 'mountains', 'sea', 'temple', 'village'];
}
const drifts: Partial<Record<string, string>> = {
  snow: '#FFFFFF',
  rain: '#DCEAFF',
  embers: '#FFA048',
  petals: '#FFC0D4',
  leaves: '#E0662E',
  fireflies: '#F4FF9A',
  dust: '#FFF0C8',
};

interface Plan {
  place: PlaceName;
  palette: Palette;
  lit: Lit;
  isClose: boolean;
}

function planOf(sketch: Sketch, { composition, seed, scene }: Frame): Plan {
  const pick = <T>(list: readonly T[]) => list[seed % list.length]!;
  const isClose = composition === 'foreground' || composition === 'appearance';
  const place = sketch.place ?? pick(groundsFor(sketch, isClose));
  const hour = sketch.hour ?? pick<HourName>(usualHours[place] ?? ['day', 'dusk', 'dawn', 'night']);
  const palette = sketch.accent ? tinted(palettes[hour], sketch.accent) : palettes[hour];
  const lit: Lit = scene
    ? covers[scene]!.lit
    : { key: palette.key, shadow: palette.shadow, from: seed % 2 ? 'left' : 'right', open: 0.9, rim: 0.9 };
  return { place, palette, lit, isClose };
}

/** The place, out of focus where somebody stands close before it. */
async function paintPlace(canvas: Canvas, plan: Plan, frame: Frame, isSoft: boolean) {
  const { scene, ground, seed } = frame;
  if (scene) covers[scene]!.scene(canvas, canvas.depth, canvas.width > canvas.height ? 0.56 : 1);
  else if (ground) await paintPicture(canvas, ground);
  else setting(canvas, plan.place, plan.palette, seed);
  if (!isSoft || ground) return;
  for (let c = 0; c < 3; c++) {
    const channel = canvas.mask(() => 0).map((_, i) => canvas.data[i * 3 + c]!);
    canvas.blur(channel, 0.022).forEach((value, i) => {
      canvas.data[i * 3 + c] = value * 0.86;
    });
  }
}

async function paintPicture(canvas: Canvas, file: Buffer) {
  const { width, height, data } = canvas;
  const pixels = await sharp(file)
    .rotate()
    .resize(width, height, { fit: 'cover' })
    .flatten({ background: '#1A1628' })
    .toColourspace('srgb')
    .raw()
    .toBuffer();
  const channels = pixels.length / (width * height);
  for (let i = 0; i < width * height; i++)
    for (let c = 0; c < 3; c++) {
      const value = clamp((pixels[i * channels + Math.min(c, channels - 1)]! / 255 - 0.45) / 1.08 + 0.45, 0, 0.97);
      data[i * 3 + c] = unfilmed(value ** 2.2);
    }
}

/** The light that the film turns into this much on the picture. */
const unfilmed = (y: number) => {
  const [a, b, c] = [2.51 - 2.43 * y, 0.03 - 0.59 * y, -0.14 * y];
  return (-b + Math.sqrt(Math.max(0, b * b - 4 * a * c))) / (2 * a);
};

/** Everybody and everything that stands before the place; the answer is where they are. */
function paintSubjects(canvas: Canvas, sketch: Sketch, { lit, palette, isClose }: Plan, seed: number): Mask {
  const h = canvas.depth;
  const isWide = h < 0.85;
  const random = dice(seed + 5);
  const masks: Mask[] = [];
  const { people, things, outlines } = sketch;
  const tall = isWide ? h * 0.9 : 1;
  const dark = people.length ? palette.middle : palette.near;
  for (const [i, name] of outlines.entries()) {
    const size = (people.length ? 0.34 : (name === 'dragon' ? 0.46 : 0.6) / (1 + i * 0.6)) * tall;
    const isAirborne = name === 'bird' || name === 'dragon';
    const x = people.length ? (i % 2 ? 0.84 : 0.18) : 0.5 + (i % 2 ? -0.27 : i * 0.13);
    const y = isAirborne ? h * 0.42 : h * (people.length ? 0.6 : 0.82);
    const rim = {
      rim: lit.key,
      from: [lit.from === 'left' ? -1 : 1, -0.7] as [number, number],
      strength: 1.5,
      width: 0.011,
    };
    const count = name === 'bird' ? 7 : 1;
    let drawing = '';
    for (let k = 0; k < count; k++)
      drawing +=
        count > 1
          ? shape(name, random(), h * (0.1 + random() * 0.3), 0.2 * size + random() * 0.2)
          : shape(name, x, y, size, random() > 0.5);
    masks.push(silhouette(canvas, drawing, dark, rim));
  }
  const crowd = people.length;
  const size =
    (isClose ? [0.58, 0.42, 0.34] : [0.44, 0.36, 0.3])[Math.max(0, crowd - 1)]! * (isWide ? Math.min(1, h * 1.2) : 1);
  const middle = (isClose ? 0.47 : 0.6) * h + (isWide ? 0 : 0.02);
  const spots = [[0.5], [0.3, 0.71], [0.5, 0.17, 0.84]][crowd - 1] ?? [];
  for (const i of [...people.keys()].reverse()) {
    const x = crowd === 1 && !isClose && isWide ? 0.34 : spots[i]!;
    const face = people[i]!;
    masks.push(
      stand(
        canvas,
        face,
        { x, y: middle + (i === 2 ? 0.1 : i * 0.05), size: size * (i ? 0.94 : 1), flip: x > 0.55 },
        lit,
      ),
    );
  }
  const shown = things.slice(0, 3);
  for (const [i, { name, colour }] of shown.entries()) {
    const isAlone = !people.length;
    const big = isAlone ? [0.6, 0.42, 0.34][shown.length - 1]! : 0.3;
    const x = isAlone ? [[0.5], [0.3, 0.7], [0.5, 0.2, 0.8]][shown.length - 1]![i]! : [0.7, 0.26, 0.5][i]!;
    const y = isAlone ? h * 0.56 : Math.min(h - 0.14, middle + size * 1.25);
    masks.push(lay(canvas, name, { x, y, size: big * Math.min(1, h * 0.95) }, lit, colour));
  }
  const whole = new Float32Array(canvas.width * canvas.height);
  for (const mask of masks)
    mask.forEach((value, i) => {
      if (value > whole[i]!) whole[i] = value;
    });
  return whole;
}

const LOOKS = { grey: 0, sepia: 0.12 };

/** A picture of what the sketch says. Cut out, only those who stand in it are left. */
export async function paint(sketch: Sketch, frame: Frame, { isCutOut = false, scale = 1 } = {}) {
  const { width, height, composition, seed, ground, scene } = frame;
  const part = Math.min(1, Math.sqrt(PIXELS / (width * height))) * scale;
  const canvas = new Canvas(Math.max(16, Math.round(width * part)), Math.max(16, Math.round(height * part)));
  const plan = planOf(sketch, frame);
  const isBare = composition === 'background' && !isCutOut;
  const hasSubject = !isBare && sketch.people.length + sketch.things.length > 0;
  const shown = {
    ...sketch,
    ...(isBare && { people: [], things: [] }),
    // The ship behind a pirate belongs to the background.
    ...(isCutOut && hasSubject && { outlines: [] }),
  };
  await paintPlace(canvas, plan, frame, plan.isClose && hasSubject);
  if (ground || scene) relight(canvas, sketch);
  const drift = sketch.weather && drifts[sketch.weather];
  const count = plan.isClose ? 60 : 130;
  if (drift) air(canvas, sketch.weather as 'snow', drift, { count, seed });
  const mask = paintSubjects(canvas, shown, plan, seed);
  if (isCutOut) return cutOut(canvas, mask, width, height);
  if (sketch.weather === 'fog')
    fog(canvas, canvas.depth * 0.6, canvas.depth * 0.4, plan.palette.sky.at(-1)!, { strength: 0.7 });
  if (drift) air(canvas, sketch.weather as 'snow', drift, { count: count / 3, seed: seed + 9 });
  if (!ground) canvas.bloom(0.35);
  const saturation = sketch.look ? LOOKS[sketch.look] : 1.1;
  const picture = (await canvas.develop({ grain: 0.006, saturation, vignette: ground ? 0.1 : 0.3 })).resize(
    width,
    height,
    { fit: 'fill', kernel: 'lanczos3' },
  );
  return sketch.look === 'sepia' ? picture.tint('#C89A62') : picture;
}

/** What an hour and a colour do to a picture that is already there. */
function relight(canvas: Canvas, { hour, accent }: Sketch) {
  const tints: Record<HourName, [string, number]> = {
    day: ['#FFFDF0', 1.25],
    dawn: ['#FFD2C0', 1.15],
    dusk: ['#FF9A6A', 1.2],
    night: ['#5A78E0', 0.75],
    grey: ['#A8B8CC', 0.9],
  };
  const [tint, power] = hour ? tints[hour] : ['#FFFFFF', 1];
  const colour = light(tint, power);
  const tone = accent ? light(accent) : null;
  const strongest = tone ? Math.max(...tone, 0.01) : 1;
  for (let i = 0; i < canvas.data.length; i++) {
    const own = tone ? 0.55 + 0.75 * (tone[i % 3]! / strongest) : 1;
    canvas.data[i] = canvas.data[i]! * colour[i % 3]! * own;
  }
}

async function cutOut(canvas: Canvas, mask: Mask, width: number, height: number) {
  const raw = { width: canvas.width, height: canvas.height };
  const colour = await (await canvas.develop({ vignette: 0, grain: 0.004 })).raw().toBuffer();
  const alpha = Buffer.from(mask.map(value => Math.round(value * 255)));
  const whole = await sharp(colour, { raw: { ...raw, channels: 3 } })
    .joinChannel(alpha, { raw: { ...raw, channels: 1 } })
    .png()
    .toBuffer();
  return sharp(whole).resize(width, height, { fit: 'fill', kernel: 'lanczos3' });
}
