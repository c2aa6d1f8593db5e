import sharp from 'sharp';
import type { Actor, Stage } from '../drawing/painting';
import type { Deed } from './deeds';
import type { Layer } from './lens';
import type { Spot } from './spot';

/** Pictures taken apart, and what their people do in so many seconds. */
export interface Play extends Stage {
  deeds: readonly Deed[];
  /** Whether the camera goes along with them, or around them: then the ground passes. */
  going?: 'along' | 'around';
}

/** How somebody is moved from where they stand: across and down by parts of the picture's height, turned in degrees. */
interface Move {
  x: number;
  y: number;
  turn: number;
  wide: number;
  high: number;
  seen: number;
}

interface Moment {
  /** In seconds, and by parts of the shot. */
  time: number;
  part: number;
  /** Of the whole film. */
  total: number;
  isLoop: boolean;
}

const REST: Move = { x: 0, y: 0, turn: 0, wide: 1, high: 1, seen: 1 };

/** How often a second something is done again. */
const PACE: Partial<Record<Deed, number>> = { go: 1.7, walk: 1.05, dance: 0.9, fight: 1.2, land: 1.6, rise: 1.8 };
const IDLE = 0.5;
/** How much of the ground passes in a second, in widths. */
const PASSING: Partial<Record<Deed, number>> = { go: 0.42, walk: 0.16 };
const AROUND = 0.11;

const within = (value: number, from: number, to: number) => Math.min(1, Math.max(0, (value - from) / (to - from)));
const eased = (value: number) => value * value * (3 - 2 * value);
const bounce = (value: number) => Math.abs(Math.sin(value * Math.PI));

/** A pace at which everything is where it was when the film ends. */
const whole = (pace: number, { total, isLoop }: Moment) =>
  isLoop ? Math.max(1, Math.round(pace * total)) / total : pace;

function moveOf(deed: Deed | undefined, actor: Actor, index: number, stays: boolean, moment: Moment): Move {
  const { part, time } = moment;
  const round = (pace: number, shift = 0) => Math.sin((time * whole(pace, moment) + shift) * 2 * Math.PI);
  const { height, foot, isFree, isAfloat } = actor;
  const side = index % 2 ? -1 : 1;
  switch (deed) {
    case 'go':
    case 'walk': {
      const step = bounce(time * whole(PACE[deed]!, moment) * 2);
      const reach = deed === 'go' ? 0.42 : 0.24;
      return {
        ...REST,
        x: stays ? 0 : (part - 0.5) * 2 * reach,
        y: isFree || isAfloat ? 0.012 * round(0.4) : -0.018 * step,
      };
    }
    case 'dance':
      return {
        ...REST,
        x: 0.03 * round(0.45, index / 2),
        y: -0.03 * bounce(time * whole(0.9, moment) * 2),
        turn: 4 * round(0.45, index / 2),
      };
    case 'jump': {
      const leap = bounce(time * whole(0.7, moment));
      const bent = 1 - within(leap, 0, 0.25);
      return {
        ...REST,
        y: -Math.min(0.45 * height, actor.top * 0.8) * leap,
        high: 1 - 0.12 * bent,
        wide: 1 + 0.08 * bent,
      };
    }
    case 'fall': {
      const down = eased(within(part, 0.3, 0.42));
      return { ...REST, turn: -84 * down, x: 0.04 * down, y: -0.02 * Math.sin(within(part, 0.42, 0.5) * Math.PI) };
    }
    case 'slide': {
      const down = eased(within(part, 0.22, 0.32));
      const away = within(part, 0.3, 0.95) ** 1.6;
      return { ...REST, turn: -80 * down, x: 0.55 * away, y: 0.07 * away };
    }
    case 'land': {
      const left = 1 - eased(within(part, 0.02, 0.55));
      const bent = Math.sin(within(part, 0.53, 0.68) * Math.PI);
      return { ...REST, y: -(foot + 0.1) * left, x: -0.22 * left, high: 1 - 0.07 * bent, turn: 6 * left };
    }
    case 'rise':
      return {
        ...REST,
        y: -(foot + 0.3) * within(part, 0.2, 1) ** 2,
        x: 0.004 * Math.sin(time * 60) * within(part, 0.05, 0.2),
      };
    case 'knock':
      return {
        ...REST,
        turn: 9 * Math.sin(within(part, 0.22, 0.5) * Math.PI),
        x: 0.03 * Math.sin(within(part, 0.22, 0.5) * Math.PI),
      };
    case 'fight':
      return {
        ...REST,
        x: side * 0.05 * Math.max(0, round(0.6, index / 2)),
        turn: side * 4 * Math.max(0, round(0.6, index / 2)),
      };
    case 'shake':
      return { ...REST, x: 0.003 * round(7, index / 3) };
    case 'vanish':
      return { ...REST, seen: 1 - eased(within(part, 0.35, 0.85)) };
    case 'appear':
      return { ...REST, seen: eased(within(part, 0.1, 0.55)) };
    case 'grow': {
      const size = 0.45 + 0.55 * eased(within(part, 0.1, 0.85));
      return { ...REST, wide: size, high: size };
    }
  }
  if (isAfloat) return { ...REST, y: 0.006 * round(0.35), turn: 1.6 * round(0.25, 0.2) };
  if (isFree) return { ...REST, y: 0.012 * round(0.3, index / 3) };
  // Animals look about them, and pick something up.
  const nod = actor.name === 'person' ? 0 : Math.max(0, round(0.4, index / 3)) ** 3;
  return { ...REST, high: 1 + 0.006 * round(0.3, index / 3), turn: 5 * nod };
}

/** What is pushed off falls beside what it stood on, and stays there. */
function fallOf({ foot, top, height }: Actor, { part }: Moment): Move {
  const time = within(part, 0.36, 0.62);
  const floor = Math.max(0, foot - (top + height));
  const left = within(part, 0.62, 0.7);
  return {
    ...REST,
    x: 0.3 * eased(within(part, 0.34, 0.66)),
    y: floor * time * time - 0.03 * Math.sin(left * Math.PI),
    turn: 110 * time,
  };
}

interface Ready extends Omit<Actor, 'moments'> {
  pictures: Buffer[];
  pixels: { width: number; height: number };
}

/** Gets a play ready: what it answers draws everybody into a copy of their ground, as they are at a moment. */
export async function rehearsed(play: Play, ground: Layer, width: number, height: number) {
  const { actors, deeds, going } = play;
  const ready: Ready[] = await Promise.all(
    actors.map(async ({ moments, ...actor }) => {
      const pixels = {
        width: Math.max(2, Math.round(actor.width * width)),
        height: Math.max(2, Math.round(actor.height * height)),
      };
      const pictures = await Promise.all(
        moments.map(moment =>
          sharp(moment)
            .resize({ ...pixels, fit: 'fill' })
            .ensureAlpha()
            .raw()
            .toBuffer(),
        ),
      );
      return { ...actor, pictures, pixels };
    }),
  );
  const isKnocked = deeds.includes('knock');
  const victim = isKnocked ? ready.findLast(({ isLoose, pictures }) => isLoose && pictures.length === 1) : undefined;
  const able = ready.filter(one => one !== victim && one.pictures.length > 1);
  const isShared = (deed: Deed) => deed !== 'fire' && deed !== 'knock';
  const main = deeds.find(isShared);
  const pace = deeds.map(deed => PASSING[deed]).find(Boolean);

  return (moment: Moment): { layer: Layer; spot: Spot } => {
    let spot: Spot | undefined;
    const { time, part, isLoop } = moment;
    // In a loop whoever walks stays in the picture.
    const speed = going === 'around' ? AROUND : going || isLoop ? pace : undefined;
    const copy = speed
      ? passed(ground, width, height, widthsAt(speed, moment) * width, play.isOpen)
      : Buffer.from(ground.data);
    const layer = { ...ground, data: copy };
    for (const one of ready) {
      const index = able.indexOf(one);
      // One thing after another: whoever slips first, slides then.
      const turn = deeds.filter(isShared);
      const deed =
        index < 0 ? undefined : deeds.includes('knock') && index === 0 ? 'knock' : (turnAt(turn, part) ?? main);
      const move =
        one === victim
          ? fallOf({ ...one, moments: [] }, moment)
          : moveOf(deed, { ...one, moments: [] }, Math.max(0, index), Boolean(speed), moment);
      const beat = whole((deed && PACE[deed]) ?? IDLE, moment);
      const count = one.pictures.length;
      const picture = one.pictures[Math.floor((time * beat + index / 3 + 1) * count) % count]!;
      lay(layer, picture, one, move, width, height);
      // The camera looks at the face of whoever it is about.
      spot ??= {
        x: one.left + one.width / 2 + (move.x * height) / width,
        y: one.top + move.y + one.height * (Math.abs(move.turn) > 45 ? 0.8 : 0.2),
      };
      if (index === 0 && deeds.includes('fire')) blaze(layer, one, move, moment, width, height);
    }
    return { layer, spot: spot ?? { x: 0.5, y: 0.5 } };
  };
}

/** Several deeds share the time of a shot. */
const turnAt = (deeds: readonly Deed[], part: number) =>
  deeds[Math.min(deeds.length - 1, Math.floor(part * deeds.length))];

/** A loop passes its ground and the mirrored one whole. */
const widthsAt = (speed: number, { time, total, isLoop, part }: Moment) =>
  isLoop ? 2 * Math.max(1, Math.round((speed * total) / 2)) * part : speed * time;

/** Where the ground begins that passes, and how little of the way what lies behind it takes. */
const [HORIZON, FAR] = [0.58, 0.06];

/** The ground, so many pixels further on: behind its end it goes on as in a mirror. */
function passed(
  { data, width: w, height: h, left, top }: Layer,
  width: number,
  height: number,
  by: number,
  isOpen: boolean,
) {
  const copy = Buffer.alloc(data.length);
  const round = 2 * width;
  for (let row = 0; row < h; row++) {
    const near = isOpen ? FAR + (1 - FAR) * within((row - top) / height, HORIZON, 1) : 1;
    const way = (((by * near - left) % round) + round) % round;
    for (let x = 0; x < w; x++) {
      const at = ((x + way) % round) | 0;
      const from = left + (at < width ? at : round - 1 - at);
      const [to, source] = [(row * w + x) * 3, (row * w + from) * 3];
      copy[to] = data[source]!;
      copy[to + 1] = data[source + 1]!;
      copy[to + 2] = data[source + 2]!;
    }
  }
  return copy;
}

/** Draws a cut-out picture, moved around the middle of its feet. */
function lay(layer: Layer, picture: Buffer, actor: Ready, move: Move, width: number, height: number) {
  const { pixels, left, top, foot, isFree, isAfloat, isLoose } = actor;
  const { x, y, turn, wide, high, seen } = move;
  if (seen <= 0) return;
  const { data } = layer;
  const [middle, sole] = [left * width + pixels.width / 2, top * height + pixels.height];
  const [px, py] = [layer.left + middle + x * height, layer.top + sole + y * height];
  if (!isFree && !isAfloat && !isLoose) {
    const apart = Math.max(0, 1 + y * 2);
    shadow(layer, px, layer.top + foot * height, pixels.width * 0.42 * apart, 0.5 * seen * apart);
  }
  const angle = (turn * Math.PI) / 180;
  const [cos, sin] = [Math.cos(angle), Math.sin(angle)];
  const reach = Math.hypot(pixels.width / 2, pixels.height) * Math.max(wide, high) + 2;
  const [fromX, toX] = [Math.max(0, Math.floor(px - reach)), Math.min(layer.width - 1, Math.ceil(px + reach))];
  const [fromY, toY] = [Math.max(0, Math.floor(py - reach)), Math.min(layer.height - 1, Math.ceil(py + reach))];
  const w = pixels.width;
  for (let row = fromY; row <= toY; row++) {
    for (let column = fromX; column <= toX; column++) {
      const [dx, dy] = [column - px, row - py];
      const u = (dx * cos + dy * sin) / wide + w / 2;
      const v = (dy * cos - dx * sin) / high + pixels.height;
      const [ux, vy] = [Math.floor(u), Math.floor(v)];
      if (ux < 0 || vy < 0 || ux >= w - 1 || vy >= pixels.height - 1) continue;
      const [fx, fy] = [u - ux, v - vy];
      const a = (vy * w + ux) * 4;
      const parts = [(1 - fx) * (1 - fy), fx * (1 - fy), (1 - fx) * fy, fx * fy] as const;
      const at = [a, a + 4, a + w * 4, a + w * 4 + 4] as const;
      let alpha = 0;
      for (let i = 0; i < 4; i++) alpha += picture[at[i]! + 3]! * parts[i]!;
      if (alpha < 1) continue;
      const to = (row * layer.width + column) * 3;
      const cover = (alpha / 255) * seen;
      for (let c = 0; c < 3; c++) {
        let colour = 0;
        for (let i = 0; i < 4; i++) colour += picture[at[i]! + c]! * picture[at[i]! + 3]! * parts[i]!;
        data[to + c] = data[to + c]! * (1 - cover) + (colour / alpha) * cover;
      }
    }
  }
}

function shadow({ data, width, height }: Layer, x: number, y: number, wide: number, strength: number) {
  const high = wide * 0.17;
  for (let row = Math.max(0, Math.floor(y - high)); row <= Math.min(height - 1, y + high); row++)
    for (let column = Math.max(0, Math.floor(x - wide)); column <= Math.min(width - 1, x + wide); column++) {
      const apart = Math.hypot((column - x) / wide, (row - y) / high);
      if (apart >= 1) continue;
      const left = 1 - strength * Math.min(1, (1 - apart) * 1.6);
      for (let c = 0, i = (row * width + column) * 3; c < 3; c++, i++) data[i] = data[i]! * left;
    }
}

const FLAMES = 46;

/** Fire from the mouth of whoever looks to the right. */
function blaze(
  layer: Layer,
  { left, top, pixels }: Ready,
  { x, y }: Move,
  { part, time }: Moment,
  width: number,
  height: number,
) {
  const power = Math.min(within(part, 0.45, 0.55), 1 - within(part, 0.88, 0.96));
  if (power <= 0) return;
  const [mx, my] = [
    layer.left + left * width + pixels.width * 0.93 + x * height,
    layer.top + top * height + pixels.height * 0.3 + y * height,
  ];
  const reach = pixels.width * 0.9 * power;
  for (let i = 0; i < FLAMES; i++) {
    const age = (i / FLAMES + time * 1.9) % 1;
    const off = Math.sin(i * 12.9898 + Math.floor(i / FLAMES + time * 1.9) * 4.1) * age;
    const radius = pixels.height * (0.03 + 0.13 * age);
    const heat = (1 - age) * power;
    glow(
      layer,
      mx + reach * age,
      my + pixels.height * (0.16 * age + off * 0.13),
      radius,
      [255, 90 + 140 * heat, 40 * heat],
      0.75 * (1 - age * 0.7),
    );
  }
}

function glow(
  { data, width, height }: Layer,
  x: number,
  y: number,
  radius: number,
  colour: readonly number[],
  strength: number,
) {
  for (let row = Math.max(0, Math.floor(y - radius)); row <= Math.min(height - 1, y + radius); row++)
    for (let column = Math.max(0, Math.floor(x - radius)); column <= Math.min(width - 1, x + radius); column++) {
      const near = 1 - Math.hypot(column - x, row - y) / radius;
      if (near <= 0) continue;
      const share = Math.min(1, near * 1.4) * strength;
      for (let c = 0, i = (row * width + column) * 3; c < 3; c++, i++)
        data[i] = data[i]! + (colour[c]! - data[i]!) * share;
    }
}
