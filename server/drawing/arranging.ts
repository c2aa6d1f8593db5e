import type { CompositionType } from '@/types/media';
import type { PoseName } from '../../assets/src/world/body';
import type { Feeling } from '../../assets/src/world/feelings';
import { type Canvas, dice, light, type Mask } from '../../assets/src/world/light';
import type { Build, Wear } from '../../assets/src/world/people';
import { type Lit, place as put, stand, standWhole } from '../../assets/src/world/portrait';
import type { Turn } from '../../assets/src/world/turns';
import { actingOf, type Doing } from './acts/acting';
import type { Posture } from './acts/postures';
import { skullOf } from './dressing';
import { borne, broad, handheld, raised, rims, seats, tallOf, topOf, vessels, whereOf } from './habits';
import { INK } from './kinds/strokes';
import { drawPair, sizeOfPair } from './pairs';
import type { Palette, PlaceName } from './places';
import type { Sketch, Somebody, Thing } from './reading';
import { boxOf, type Thing as Drawn, heldIn, lay, shade } from './things';
import type { TogetherName } from './together';

export interface Scene {
  canvas: Canvas;
  lit: Lit;
  palette: Palette;
  place: PlaceName;
  seed: number;
  /** A portrait: people are seen from close by. */
  isClose: boolean;
  /** What people do something with stands beside them, so that it can move. */
  areHandsFree?: boolean;
  /** People can be seen to the knees, so that their faces are. */
  isCropped?: boolean;
}

/** Something that has its own place in a row: its size is measured in grown people. */
interface Unit {
  wide: number;
  high: number;
  where: ReturnType<typeof whereOf>;
  /** Only what rises above the water is seen. */
  isDeep?: boolean;
  /** Somebody who can be cut off at the knees. */
  isUpright?: boolean;
  /** `scale` says how many widths of the picture somebody is tall. */
  draw: (x: number, foot: number, scale: number, on: Sheet) => Mask[];
  /** What the drawing is called. */
  name: string;
  /** Somebody sits on it. */
  isTaken?: boolean;
  /** What lies on it, and can be moved alone. */
  loose: Drawn['name'][];
  face?: Somebody;
}

/** What is drawn on, at a moment of what everybody does. */
export interface Sheet {
  canvas: Canvas;
  phase?: number;
  /** Only this one of the things that lie on another; or that other without any, for -1. */
  only?: number;
  /** Seen from another side, or standing otherwise than in the picture. */
  view?: View;
}

export interface View {
  turn?: Turn;
  pose?: PoseName;
  feel?: Feeling;
  /** Drawn in the hand, around 0, 0. */
  held?: string;
  /** What is on the head, or that there is nothing. */
  wears?: Wear | 'nothing';
}

const heightOf = ({ name, isToy }: Pick<Thing, 'name' | 'isToy'>) => (isToy ? 0.16 : tallOf(name));

/** Large and small things come closer to each other than they are, or nobody would see the mouse. */
const measured = ({ name, gait, isToy, size = 1 }: Thing, power: number) =>
  heightOf({ name, isToy }) ** power * (gait === 'sleep' || gait === 'lie' ? 0.55 : 1) * size;

function unitOf(
  thing: Thing,
  scene: Scene,
  power: number,
  above: Thing[] = [],
  riders: Somebody[] = [],
  held: readonly string[] = [],
  looksLeft = false,
): Unit {
  const { lit } = scene;
  const box = boxOf(thing);
  // Whatever carries a dragon is no small heap, unless somebody says so.
  const isSmall = (thing.size ?? 1) < 1 && above.length === 1;
  const tall = Math.max(measured(thing, power), ...above.map(one => measured(one, power) * (isSmall ? 0.2 : 0.55)));
  // Beside people a long boat would leave them no room.
  const high = power > 0.9 && !riders.length ? Math.min(tall, (1.7 * box.height) / box.width) : tall;
  const ridden = riders.length ? seats[thing.name] : undefined;
  // Whoever rides is as tall as everybody, and their board no longer than it is.
  const per = ridden && !ridden.within && box.height < 150 ? 0.95 / ridden.tall : high / box.height;
  const seat = seats[thing.name];
  const isIn = above.some(one => one.isIn) && rims[thing.name] !== undefined;
  const isVessel = isIn && vessels.has(thing.name);
  const hidden = isVessel ? ['steam', 'eggs', 'chopsticks'] : above.length ? ['pieces', 'bird'] : [];
  // A shell has lost its upper half.
  const isHatched = isVessel && thing.name === 'egg';
  const base = hidden.length
    ? { ...thing, less: [...(thing.less ?? []), ...hidden], ...(isHatched && { cut: rims.egg }) }
    : thing;
  const top = isIn ? rims[thing.name]! : thing.less?.includes('shell') ? 104 : (topOf(thing.name) ?? box.y + 6);
  const upright = { at: [0, top] as const, tall: (0.95 * box.height) / tallOf(thing.name), pose: 'ease' as const };
  const sitter =
    riders.length > 0 &&
    (thing.isStage
      ? upright
      : (seat ?? { at: [0, top] as const, tall: Math.min(820, Math.max(470, upright.tall)), pose: 'sit' as const }));
  const resting = above.map(one => {
    const own = boxOf(one);
    if (one.how === 'held') {
      const small = (box.height * per * (heightOf(one) < 0.3 && !handheld.has(one.name) ? 0.42 : 0.56)) / own.height;
      return { one, box: own, high: Math.min(small, (box.width * per * 0.7) / own.width) * own.height };
    }
    // Whatever shares a desk finds room on it.
    const room = (box.width * per * (isVessel ? 0.56 : 0.92)) / above.length;
    const carried = seat && skullOf(one.name) ? seat.tall * (heightOf(one) < 0.25 ? 0.32 : 0.5) * per : 0;
    // A dragon on a tower is seen as one.
    if (thing.name === 'cage')
      return { one, box: own, high: Math.min(0.56 * high, (box.width * per * 0.7 * own.height) / own.width) };
    const near = thing.name === 'viaduct' ? 0.9 : tallOf(thing.name) >= 1.3 ? 0.5 : 0.85;
    const fair = Math.max(
      carried,
      high * Math.min(isSmall ? 2.6 : 0.9, (measured(one, near) / measured(thing, near)) * 1.15),
    );
    return {
      one,
      box: own,
      high: Math.min(
        fair,
        ((above.length > 1 || own.width > own.height * 2 ? room : room * (isSmall ? 3.6 : 1.25)) / own.width) *
          own.height,
      ),
    };
  });
  const up = Math.max(
    0,
    sitter
      ? box.y -
          (sitter.at[1] - sitter.tall * (sitter.pose && ['guard', 'hold', 'ease'].includes(sitter.pose) ? 1.04 : 0.62))
      : 0,
    ...resting.map(({ one, high }) => (one.how === 'held' ? 0 : box.y - (top - high / per))),
  );
  // What is in a mouth stands out before it.
  const out = Math.max(
    0,
    ...resting.map(({ one, box: own, high }) =>
      one.how === 'held' && heightOf(one) < 0.3 && skullOf(thing.name, thing.gait)
        ? (own.width * high) / own.height
        : 0,
    ),
  );
  return {
    wide: box.width * per + out * 1.5,
    high: high + up * per,
    isDeep: thing.isSwimming && !riders.length,
    where:
      thing.isBuried || thing.turn
        ? 'ground'
        : thing.isAloft
          ? 'sky'
          : thing.isSwimming && isWet(scene.place)
            ? 'water'
            : whereOf(thing.name),
    name: thing.name,
    isTaken: riders.length > 0,
    loose: riders.length ? [] : above.map(({ name }) => name),
    draw(x, foot, scale, { canvas, phase, only }) {
      const size = per * scale * 1000;
      const side = looksLeft ? -1 : 1;
      const spot = {
        x: x * 1000 - side * (box.x + box.width / 2) * size,
        y: foot * 1000 - (box.y + box.height) * size,
        scale: size,
        flip: looksLeft,
      };
      const at = (dx: number, dy: number) => ({ x: (spot.x + dx * size) / 1000, y: (spot.y + dy * size) / 1000 });
      const sit = () => {
        if (!sitter) return [];
        const tall = (sitter.tall * size) / 1000;
        const pose: PoseName = sitter.pose === 'ease' && held.some(Boolean) ? 'hold' : (sitter.pose ?? 'ride');
        const lift = pose === 'sit' ? 0.23 : pose === 'ride' ? 0.45 : 0;
        const apart = Math.min(120, (box.width * 0.8) / riders.length);
        return riders.map((face, i) => {
          const hip = at(sitter.at[0] + (i - (riders.length - 1) / 2) * apart, sitter.at[1]);
          const spot = { x: hip.x, foot: hip.y + lift * tall, tall };
          return standWhole(canvas, { face, held: held[i], pose, phase, isPlated: true, ...spot }, lit);
        });
      };
      const rest = () =>
        resting.flatMap(({ one, box: own, high }, i) => {
          if (only !== undefined && i !== only) return [];
          const each = (high / own.height) * scale * 1000;
          const skull = one.how === 'held' && heightOf(one) < 0.3 ? skullOf(thing.name, thing.gait) : undefined;
          const isSide = skull && 'isSide' in skull && skull.isSide;
          const { x: px, y: py } = isSide
            ? at(
                skull.x + skull.r * 1.5 + (one.name === 'firebreath' ? (own.width * each) / size / 2 : 0),
                skull.y + skull.r * 0.2,
              )
            : one.how === 'held'
              ? at(box.x + box.width / 2, box.y + box.height)
              : at(((i - (resting.length - 1) / 2) * box.width * (isVessel ? 0.56 : 0.92)) / resting.length, top);
          const foot =
            py * 1000 +
            (isSide
              ? own.height * each * 0.9
              : isIn
                ? own.height * each * (isVessel ? 0.3 : thing.name === 'cage' ? 0 : 0.45)
                : 0);
          const place = {
            x: px * 1000 - (own.x + own.width / 2) * each,
            y: foot - (own.y + own.height) * each,
            scale: each,
          };
          const thingLaid = lay(canvas, { ...one, phase }, place, lit);
          if (one.how !== 'lifted') return [thingLaid];
          // Whatever has no arms gets some.
          const hands = [-1, 1].map(side => {
            const [from, to] = [
              at(box.x + box.width * (0.5 + side * 0.4), box.y + box.height * 0.55),
              { x: px + side * own.width * each * 0.00022, y: (foot - own.height * each * 0.45) / 1000 },
            ];
            const out = from.x + side * box.width * size * 0.00022;
            return `M${from.x * 1000} ${from.y * 1000}Q${out * 1000} ${(from.y + to.y) * 500} ${to.x * 1000} ${to.y * 1000}`;
          });
          const arms = `<g fill="none" stroke-linecap="round"><path d="${hands.join('')}" stroke="${INK}" stroke-width="${24 * size}"/><path d="${hands.join('')}" stroke="${thing.colour ?? '#8AAE5A'}" stroke-width="${12 * size}"/></g>`;
          return [thingLaid, put(canvas, arms, { x, y: at(0, 0).y, size: scale }, lit)];
        });
      if (only !== undefined && only >= 0) return rest();
      const isWithin = seat?.within;
      const isHidden = isIn && !isVessel;
      const earth = thing.isBuried
        ? ([
            groundAt(canvas, x, foot - (box.height * size * 0.1) / 1000),
            groundAt(canvas, x, foot + (box.height * size * 0.2) / 1000),
          ] as const)
        : undefined;
      return [
        ...(isWithin ? sit() : []),
        ...(isHidden ? rest() : []),
        lay(canvas, { ...base, phase }, thing.isBuried ? { ...spot, y: spot.y + box.height * size * 0.16 } : spot, lit),
        ...(earth ? [mound(canvas, x, foot, box.width * size, box.height * size, earth)] : []),
        ...(isWithin ? [] : sit()),
        ...(isHidden ? [] : rest()),
        ...(isVessel ? [lay(canvas, { ...base, phase, cut: top }, spot, lit)] : []),
      ];
    },
  };
}

/** What lies on the ground there, before anything stands on it. */
function groundAt({ data, width, height }: Canvas, x: number, foot: number): [number, number, number] {
  const at = (Math.min(height - 1, Math.round((foot + 0.01) * width)) * width + Math.round(x * width)) * 3;
  return [data[at]!, data[at + 1]!, data[at + 2]!];
}

/** Sand or snow that has covered the lower part of something. */
function mound(
  canvas: Canvas,
  x: number,
  foot: number,
  wide: number,
  high: number,
  [upper, lower]: readonly [[number, number, number], [number, number, number]],
) {
  const [cx, y] = [x * 1000, foot * 1000];
  const [w, top] = [wide * 0.62, y - high * 0.32];
  const heap = `M${cx - w} ${y + high * 0.2}C${cx - w * 0.7} ${y - high * 0.05} ${cx - w * 0.5} ${top + high * 0.04} ${cx - w * 0.16} ${top + high * 0.12}C${cx + w * 0.1} ${top + high * 0.2} ${cx + w * 0.3} ${top - high * 0.06} ${cx + w * 0.56} ${top + high * 0.1}C${cx + w * 0.8} ${y - high * 0.1} ${cx + w * 0.9} ${y} ${cx + w} ${y + high * 0.2}Z`;
  const mask = canvas.shape(`<path d="${heap}"/>`);
  canvas.paint(mask, (_, v) => {
    const down = Math.min(1, Math.max(0, (v * 1000 - top) / (high * 0.5)));
    return [0, 1, 2].map(k => upper[k]! * 1.1 * (1 - down) + lower[k]! * down) as [number, number, number];
  });
  return mask;
}

/** Somebody or something that stands behind another, and is seen above it, or beside it. */
function behindOf(back: Unit, front: Unit, isBeside: boolean): Unit {
  const apart = isBeside ? Math.min(back.wide, front.wide) * 0.4 : 0;
  const wide = Math.max(back.wide, front.wide) + apart;
  const step = 0.06;
  return {
    ...front,
    wide,
    high: Math.max(back.high + step, front.high),
    loose: [],
    draw: (x, foot, scale, sheet) => [
      ...back.draw(x - (isBeside ? (wide - back.wide) / 2 : 0) * scale, foot - step * scale, scale, sheet),
      ...front.draw(x + (isBeside ? (wide - front.wide) / 2 : 0) * scale, foot, scale, sheet),
    ],
  };
}

/** Nobody sits on air. */
function stoolFor(canvas: Canvas, x: number, foot: number, scale: number, lit: Lit) {
  const stump = { name: 'stump' } as const;
  const box = boxOf(stump);
  const size = (0.23 * scale * 1000) / box.height;
  return lay(
    canvas,
    stump,
    { x: x * 1000 - (box.x + box.width / 2) * size, y: foot * 1000 - (box.y + box.height) * size, scale: size },
    lit,
  );
}

/** Everybody under one umbrella. */
function covered(row: Unit[], cover: Unit, part: number): Unit {
  // They stand close together.
  const gap = -0.24 * Math.min(...row.map(one => one.wide));
  const across = row.reduce((sum, one) => sum + one.wide + gap, -gap);
  const wide = across * 1.2;
  const size = wide / cover.wide;
  const tall = cover.high * size;
  // The lower part of an umbrella is its handle.
  const high = Math.max(tall, Math.max(...row.map(one => one.high)) + tall * part);
  return {
    ...row[0]!,
    wide,
    high,
    loose: [],
    draw(x, foot, scale, sheet) {
      const masks = cover.draw(x, foot - (high - tall) * scale, scale * size, sheet);
      let left = x - (across * scale) / 2;
      for (const one of row) {
        masks.push(...one.draw(left + (one.wide * scale) / 2, foot, scale, sheet));
        left += (one.wide + gap) * scale;
      }
      return masks;
    },
  };
}

/** Somebody in the air above what they jump over. */
function leaping(jumper: Unit, row: Unit[]): Unit {
  const across = row.reduce((sum, one) => sum + one.wide, 0);
  const up = Math.max(...row.map(one => one.high)) * 1.12;
  return {
    ...jumper,
    wide: Math.max(across, jumper.wide),
    high: up + jumper.high,
    loose: [],
    draw(x, foot, scale, sheet) {
      let left = x - (across * scale) / 2;
      const masks = row.flatMap(one => {
        left += one.wide * scale;
        return one.draw(left - (one.wide * scale) / 2, foot, scale, sheet);
      });
      return [...masks, ...jumper.draw(x, foot - up * scale, scale, sheet)];
    },
  };
}

/** Whoever stands like this is known without their feet. */
const UPRIGHT = new Set<Posture>(
  'stand ease reach hold eat point wave carry work ponder offer hug drape waltz bear'.split(' ') as Posture[],
);

/** Hats that need room above them. */
const HIGH = new Set<Wear>(['cook', 'tophat', 'pointedHat', 'tricorn', 'beanie', 'brimmed', 'crown']);
const BOTH = new Set<Posture>(['hold', 'carry', 'lift', 'reach', 'up']);
/** What these are about is between them, and in nobody's hand. */
const PLAYED = new Set<TogetherName>(['tug', 'play', 'teach']);

const BUILDS: Record<Build, number> = { slim: 1.02, strong: 1.05, stout: 0.96, old: 0.94, child: 0.7 };

function unitOfPerson(
  face: Somebody,
  pose: Posture | undefined,
  held: string,
  { lit, place }: Scene,
  flip: boolean,
  isFlying = false,
  worn: { perched?: string; slung?: string; isPair?: boolean } = {},
): Unit {
  return {
    wide:
      pose === 'dive'
        ? 1.3 * (face.size ?? 1)
        : pose === 'bear'
          ? 0.66
          : (face.size ?? 1) > 1
            ? 0.44 * face.size!
            : held && pose === 'reach'
              ? 0.36
              : 0.44,
    high:
      pose === 'dive'
        ? 0.86
        : BUILDS[face.build ?? 'slim'] * (face.size ?? 1) +
          (face.wear?.some(one => HIGH.has(one)) ? 0.12 : 0) +
          (pose === 'up' ? 0.14 : held && pose === 'reach' ? (face.build === 'child' ? 0.03 : 0.18) : 0),
    isUpright: UPRIGHT.has(pose ?? 'stand') && !isFlying,
    where: isFlying ? 'sky' : 'ground',
    name: 'person',
    loose: [],
    face,
    draw: (x, foot, scale, { canvas, phase, view }) => [
      ...(pose === 'sit' || pose === 'doze' ? [stoolFor(canvas, x, foot, scale, lit)] : []),
      standWhole(
        canvas,
        {
          face: seenAs(face, view),
          pose: view?.pose ?? (pose as PoseName | undefined) ?? (held ? 'hold' : face.isLively ? 'ease' : 'stand'),
          x,
          foot,
          tall: scale * (face.size ?? 1),
          flip,
          held: view?.held ?? held,
          ...worn,
          isPlated: true,
          phase,
          // They look at what is in the window.
          turn: view?.turn ?? (place === 'shopfront' && !pose && !held ? 'behind' : undefined),
        },
        lit,
      ),
      // Glass is seen from all sides.
      ...(view?.turn === 'behind' && face.wear?.includes('glassHelmet')
        ? [put(canvas, glassOver(x, foot, scale * (face.size ?? 1)), { x, y: foot - scale, size: scale * 0.3 }, lit)]
        : []),
    ],
  };
}

/** Everybody who does the same, with what they do it to. */
function unitOfAct(people: Somebody[], act: Doing, { lit }: Scene): Unit {
  const { wide, high, draw, isUpright, isAfloat } = actingOf(people, act);
  return {
    wide,
    high,
    isUpright,
    where: isAfloat ? 'water' : 'ground',
    name: 'person',
    loose: [],
    draw: (x, foot, scale, { canvas, phase }) => draw(canvas, x, foot, scale, lit, phase),
  };
}

/** What is taken off when somebody uncovers their head. */
const HEADWEAR = new Set<Wear>(
  'hood crown cap pointedHat mask helmet glassHelmet cook tricorn brimmed nurse tophat beanie'.split(' ') as Wear[],
);
const seenAs = (face: Somebody, view?: View): Somebody => ({
  ...face,
  ...(view?.feel && { mouth: view.feel }),
  ...(view?.wears && {
    wear: [...(face.wear ?? []).filter(one => !HEADWEAR.has(one)), ...(view.wears === 'nothing' ? [] : [view.wears])],
  }),
});

const glassOver = (x: number, foot: number, tall: number) =>
  `<g transform="translate(${x * 1000} ${foot * 1000}) scale(${tall})"><rect x="-84" y="-760" width="168" height="230" rx="26" fill="#DDE4EE" stroke="${INK}" stroke-width="8"/><circle cx="0" cy="-920" r="146" fill="#CFEAFF" fill-opacity="0.3" stroke="${INK}" stroke-width="9"/><path d="M-96 -970C-80 -1010 -50 -1034 -20 -1040" fill="none" stroke="#FFFFFF" stroke-width="14" stroke-linecap="round"/></g>`;

const isWet = (place: PlaceName) => place === 'lake' || place === 'sea' || place === 'fishingvillage';

/** What stands far behind whoever is seen from close by. */
const isBehind = (one: Thing) => heightOf(one) * Math.min(1, one.size ?? 1) >= 1.2;
const isAbove = ({ name }: Thing) => whereOf(name) === 'heaven';

const isHandy = (one: Thing) => heightOf(one) < 0.3 || handheld.has(one.name);

/** People are seen whole where they do something, or where something that stands beside them is. */
export const isWhole = (
  { people, things, place, pose, seat, station, isActing, isNear, isDressed, act }: Sketch,
  composition: CompositionType,
) =>
  people.length > 0 &&
  composition !== 'appearance' &&
  (!isNear || (composition === 'illustration' && Boolean(people[0]!.isLively) && things.some(isHandy))) &&
  Boolean(
    pose ||
      act ||
      place === 'shopfront' ||
      seat ||
      station ||
      people.some(({ beast, isGhost, isBones, fin }) => beast || isGhost || isBones || fin) ||
      (composition === 'illustration' && (isActing || isDressed || place || people.length > 1 || things.length > 0)) ||
      things.some(one => heightOf(one) >= 0.3 && whereOf(one.name) !== 'heaven'),
  );

/** Everybody and everything that stands before the place; the answer is where they are. */
export function arrange(sketch: Sketch, scene: Scene, whole: boolean): Mask {
  const masks =
    whole || !sketch.people.length
      ? inRows(sketch, scene).flatMap(one => drawn(one, scene))
      : inPortrait(sketch, scene);
  const sum = new Float32Array(scene.canvas.width * scene.canvas.height);
  for (const mask of masks)
    mask.forEach((value, i) => {
      if (value > sum[i]!) sum[i] = value;
    });
  return sum;
}

/** Where the ground is that things stand on, in parts of the height. */
const GROUND: Partial<Record<PlaceName, number>> = {
  tabletop: 0.83,
  road: 0.9,
  street: 0.92,
  sea: 0.84,
  lake: 0.76,
  city: 0.9,
  fishingvillage: 0.88,
  shipdeck: 0.9,
  windowsill: 0.84,
  harbour: 0.93,
  rooftop: 0.93,
  icerink: 0.9,
};

/** Out there one sees far: a tent in the desert is small. */
const WIDE = new Set<PlaceName>([
  'desert',
  'wheatfield',
  'lavenderfield',
  'fishingvillage',
  'meadow',
  'sea',
  'beach',
  'coast',
  'lake',
  'shore',
  'mountains',
  'village',
  'snowfield',
  'savanna',
  'night',
  'forest',
]);

/** Nothing has a ground to stand on there. */
const DRIFTING = new Set<PlaceName>(['space', 'underwater', 'clouds']);

/** Somebody or something where they stand in a picture. */
export interface Placed {
  unit: Unit;
  x: number;
  foot: number;
  scale: number;
  /** In the air, or in the water: nothing bears them. */
  isFree?: boolean;
  isAfloat?: boolean;
  /** Far away, or too large to go anywhere. */
  isFar?: boolean;
  isPerson?: boolean;
}

/** Draws them, with their shadow, or as deep in the water as they are. */
export function drawn({ unit, x, foot, scale, isFree, isAfloat, isFar }: Placed, scene: Scene, sheet?: Sheet): Mask[] {
  const { canvas, palette } = scene;
  if (!isFree && !isAfloat && !isFar) shade(canvas, x, foot - 0.004, unit.wide * scale * 0.56);
  const masks = unit.draw(x, foot, scale, sheet ?? scene);
  if (isAfloat && !isFree) sink(canvas, masks, foot, unit.high * scale * (unit.isDeep ? 4 : 1), palette);
  return masks;
}

/** Nothing yet: whoever carries something on the way holds both hands before them. */
const READY = '<g/>';

/** Others who are there as well, a little further off. */
function crowd(
  { seed, lit, canvas: { depth } }: Scene,
  others: NonNullable<Sketch['crowd']>,
  ground: number,
  isBackdrop: boolean,
): Placed[] {
  const random = dice(seed + 3);
  const poses: PoseName[] = ['ease', 'wave', 'stand', 'up', 'ponder', 'eat'];
  return others.map((face, i) => ({
    unit: {
      wide: 0.4,
      high: 1,
      where: 'ground',
      name: 'person',
      loose: [],
      draw: (x, foot, scale, { canvas, phase }) => [
        standWhole(
          canvas,
          {
            face,
            x,
            foot,
            tall: scale,
            pose: face.with ? (raised.has(face.with.name) ? 'reach' : 'hold') : poses[i % poses.length]!,
            held: face.with && heldIn(face.with),
            flip: x > 0.5,
            phase,
          },
          { ...lit, gain: 0.5, rim: 0.2 },
        ),
      ],
    },
    x: 0.06 + (i * 0.88) / (others.length - 1) + (random() - 0.5) * 0.05,
    foot: ground - 0.07 - (i % 2) * 0.03,
    scale: ((isBackdrop ? 0.42 : 0.3) + random() * 0.05) * Math.min(1, depth * 0.9),
    isFar: true,
  }));
}

/** Everybody and everything in rows, those that are painted first before the others. */
export function inRows(sketch: Sketch, scene: Scene): Placed[] {
  const { canvas, place } = scene;
  const h = canvas.depth;
  const { people, seat, pose } = sketch;
  const things = sketch.things.map(one =>
    isWet(place) && whereOf(one.name) === 'water' && !one.gait ? { ...one, gait: 'sit' as const } : one,
  );
  const power = people.length ? 0.95 : 0.62;
  const left = [...things];
  const take = (test: (one: Thing) => boolean, most = 9) => {
    const found = left.filter(test).slice(0, most);
    for (const one of found) left.splice(left.indexOf(one), 1);
    return found;
  };
  const all: Placed[] = [];
  const isBase = (one: Thing) => things.some(({ on }) => on === one.name);
  const [cover] = take(one => Boolean(one.isOver), 1);
  const hurdles = take(one => Boolean(one.isHurdle));
  // A second moon stands over the land as the first does.
  const isMoonlit = Boolean(sketch.isPlace) && things.every(({ name }) => name === 'moon');
  const isInAir = !people.length && things.every(isAbove) && !isMoonlit;
  const above = isInAir
    ? []
    : take(
        one => isAbove(one) && !isBase(one) && one.name !== seat && (things.length + people.length > 1 || isMoonlit),
      );
  for (const [i, one] of above.entries())
    all.push({ unit: unitOf(one, scene, 0), x: i % 2 ? 0.2 : 0.8, foot: h * 0.29, scale: 0.22, isFar: true });

  const pair = people.length === 2 && !scene.areHandsFree ? sketch.together : undefined;
  const seated = seat ? left.find(({ name }) => name === seat) : undefined;
  const mount = pair ? undefined : seated;
  const bench = pair && seated && take(one => one === seated, 1)[0];
  // A bench is for everybody, a horse for one.
  const riders = mount
    ? people.slice(
        0,
        seats[mount.name]?.within
          ? 2
          : seats[mount.name] || /chair$|^(?:throne|suitcase|barrel|toilet|swing|stump)$/.test(mount.name)
            ? 1
            : 3,
      )
    : [];
  const isArmed = pose === 'guard';
  const station = take(one => one.name === sketch.station, 1)[0];
  // Whoever sits at a table has what they need on it.
  const isTable = station && (station.name === 'table' || station.name === 'desk');
  if (isTable)
    for (const [i, one] of left.entries())
      if (!one.on && !one.isAloft && heightOf(one) < 0.4 && !isAbove(one)) left[i] = { ...one, on: station.name };
  const isRaised = people.map(() => false);
  const isBorne = people.map(() => false);
  const isInBoth = people.map(() => false);
  const isPair = people.map(() => false);
  const found = pair && PLAYED.has(pair) ? take(one => !one.on && heightOf(one) < 0.3 && !isAbove(one), 3) : [];
  const matter: Thing[] = found.length || pair !== 'play' ? found : [{ name: 'cards' }];
  const worn = people.map((_, i) => {
    const own = (how: 'isPerched' | 'isSlung') => {
      const [one] = take(
        one =>
          (Boolean(one[how]) ||
            (how === 'isSlung' && one.name === 'backpack' && !one.isHeld && !one.on && !one.isBeside)) &&
          (one.of ?? 0) === i,
        1,
      );
      return one && heldIn(one, false, how === 'isPerched');
    };
    return { perched: own('isPerched'), slung: own('isSlung') };
  });
  const isBusy = sketch.act !== undefined && !scene.areHandsFree;
  const carried = people.map(({ dress }, i) => {
    if (scene.areHandsFree) return READY;
    if (isBusy) return '';
    const isOwn = (one: Thing) =>
      one !== mount &&
      !one.isBeside &&
      (one.of ?? 0) === i &&
      (heightOf(one) < 0.3 || handheld.has(one.name)) &&
      !one.on &&
      whereOf(one.name) !== 'water';
    const [own = take(isOwn, 1)[0]] = take(one => Boolean(one.isHeld) && (one.of ?? 0) === i, 1);
    if (own && people.length === 1 && !broad.has(own.name))
      isPair[i] = take(one => one.name === own.name && !one.on && !one.isBeside, 1).length > 0;
    isRaised[i] = Boolean(own && raised.has(own.name));
    isBorne[i] = Boolean(own && borne.has(own.name) && people[i]!.isLively);
    isInBoth[i] = Boolean(own && broad.has(own.name) && people[i]!.isLively && (!pose || BOTH.has(pose)));
    if (!own && pair === 'mend' && i === 0 && people[1]!.machine) return heldIn({ name: 'hammer' });
    const isSmall = people[i]!.isLively && people[i]!.build === 'child' && own && tallOf(own.name) < 0.7;
    if (isSmall) return `<g transform="scale(0.62)">${heldIn(own, own.isHeld, isInBoth[i])}</g>`;
    if (own && pose === 'lean') return `<g transform="scale(1.25 -1.25) translate(0 -150)">${heldIn(own)}</g>`;
    return own ? heldIn(own, own.isHeld, isInBoth[i]) : isArmed && dress === 'armour' ? heldIn({ name: 'sword' }) : '';
  });
  // What is large stands behind what is small.
  const hasSmall = left.some(one => !one.on && heightOf(one) <= 0.75 && !one.isAloft && !isAbove(one));
  const behind =
    people.length || hasSmall
      ? take(
          one =>
            (isBehind(one) || (isBusy && heightOf(one) >= 0.7 && !skullOf(one.name))) &&
            one.name !== mount?.name &&
            !one.on &&
            !isBase(one) &&
            !(one.behind && !people.length),
        )
      : [];
  const ground = h * (GROUND[place] ?? 0.87);
  if (sketch.crowd && !scene.areHandsFree) all.push(...crowd(scene, sketch.crowd, ground, people.length > 0));
  let largest = 9;
  for (const [i, one] of behind.entries()) {
    const unit = unitOf(one, scene, 0.8, [], [], [], true);
    const part = sketch.isPlace && !people.length ? 0.66 : 1;
    const scale = part * Math.min((0.74 * h) / unit.high, (behind.length > 1 ? 0.6 : 0.84) / unit.wide);
    const isAloft = unit.where === 'sky' || unit.where === 'space';
    all.push({
      unit,
      x: i % 2 ? 0.31 : Math.min(0.6, 0.98 - (unit.wide * scale) / 2),
      foot: isAloft ? h * 0.42 : ground - h * 0.03,
      scale,
      isFar: true,
    });
    if (!isAloft) largest = Math.min(largest, Math.max(0.46, scale * 1.2));
  }

  const units: Unit[] = [];
  const bases = take(one => !one.on);
  const backs = new Map<Unit, string>();
  for (const base of bases) {
    const own = take(one => one.on === base.name);
    // Each of three penguins has a stick.
    const above = own.length ? own : things.filter(one => one.on === base.name && one.how === 'held').slice(0, 1);
    const looksBack =
      Boolean(base.isTurned) ||
      (Boolean(sketch.isFacing) && people.length > 0 && base !== mount && skullOf(base.name) !== undefined);
    const unit = unitOf(base, scene, power, above, base === mount ? riders : [], carried, looksBack);
    units.push(unit);
    if (base.behind) backs.set(unit, base.behind);
  }
  // The wheel of a ship hides nobody.
  const atStation =
    station &&
    unitOf(
      { ...station, size: station.name === 'wheel' || isTable ? 0.7 : 1 },
      scene,
      power,
      take(one => one.on === station.name).map(one => ({ ...one, size: (one.size ?? 1) * (isTable ? 0.55 : 1) })),
    );
  for (const one of left) units.push(unitOf(one, scene, power));
  const others = people.slice(riders.length);
  const figures = others.map((face, i) =>
    unitOfPerson(
      face,
      face.pose && pose !== 'ride' && !station
        ? face.pose
        : pose === 'ride'
          ? undefined
          : isTable && pose !== 'stand' && pose !== 'doze'
            ? 'sit'
            : pose === 'kneel' && i > 0
              ? 'stand'
              : station && pose === 'sit' && others.length === 1
                ? 'hold'
                : isInBoth[i + people.length - others.length] && pose !== 'lift'
                  ? 'carry'
                  : (pose ??
                    (isRaised[i + people.length - others.length]
                      ? 'reach'
                      : isBorne[i + people.length - others.length]
                        ? 'bear'
                        : undefined)),
      carried[i + people.length - others.length] ?? '',
      scene,
      i > 0 && others.length > 1,
      sketch.isFlying,
      { ...worn[i + people.length - others.length], isPair: isPair[i + people.length - others.length] },
    ),
  );
  for (const [back, name] of backs) {
    const front = units.findIndex(one => one.name === name && one !== back && !backs.has(one));
    if (front < 0) continue;
    units[front] = behindOf(back, units[front]!, true);
    units.splice(units.indexOf(back), 1);
  }
  if (pair)
    figures.splice(0, 2, {
      ...sizeOfPair(pair),
      ...(people.some(({ size }) => (size ?? 1) > 1.3) && { high: 1.6, wide: 1.25 }),
      where: 'ground',
      name: 'person',
      loose: [],
      isUpright: !bench && !['tug', 'fight', 'punch', 'wrestle', 'play', 'propose', 'kneel'].includes(pair),
      draw: (x, foot, scale, { canvas, phase }) =>
        drawPair(
          canvas,
          {
            name: pair,
            faces: [people[0]!, people[1]!],
            held: carried,
            things: matter,
            seat: bench,
            sizes: people.map(({ size }) => size ?? 1),
          },
          { x, foot, scale, phase },
          scene.lit,
          at => stoolFor(canvas, at, foot, scale, scene.lit),
        ),
    });
  // Everybody rides a horse of their own, and a king and a queen have two thrones.
  const hasOwn = (name: Drawn['name']) => units.findIndex(one => one.name === name && !one.isTaken);
  if (mount && !seats[mount.name]?.within && (pose === 'ride' || hasOwn(mount.name) >= 0))
    for (const [i, face] of others.entries()) {
      const spare = hasOwn(mount.name);
      if ((face.pose && face.pose !== pose) || (pose !== 'ride' && spare < 0)) continue;
      figures[i] = unitOf(mount, scene, power, [], [face]);
      if (spare >= 0) units.splice(spare, 1);
    }
  if (isBusy) {
    const by = sketch.act!.by ?? others.length;
    figures.splice(0, by, unitOfAct(others.slice(0, by), sketch.act!, scene));
  }
  const [first, second] = figures;
  if (atStation && first && second) {
    // Their knees are under the table.
    atStation.wide *= 0.8;
    units.unshift(first, atStation, second, ...figures.slice(2));
  } else if (atStation && first) {
    figures[0] = behindOf(first, atStation, false);
    units.unshift(figures[0]);
  } else units.unshift(...figures);

  const [jumper] = units;
  if (hurdles.length && jumper)
    units[0] = leaping(
      jumper,
      hurdles.map(one => unitOf(one, scene, power)),
    );
  if (cover && units.length)
    units.splice(
      0,
      units.length,
      covered(
        [...units],
        unitOf(people.length ? cover : { ...cover, name: 'canopy' }, scene, power),
        people.length ? 0.46 : 0.7,
      ),
    );

  if (sketch.isChased) units.reverse();
  const middle = units.findIndex(({ name }) => name === sketch.between);
  if (middle >= 0) units.splice(Math.floor((units.length - 1) / 2), 0, ...units.splice(middle, 1));
  const gap = 0.06;
  const widthOf = (row: Unit[]) => row.reduce((sum, unit) => sum + unit.wide + gap, -gap);
  // Many things stand in two rows, the taller ones behind.
  const half = Math.floor(units.length / 2);
  const byHeight = units.toSorted((a, b) => b.high - a.high);
  const rows =
    units.length > 3 && figures.length < 4 && !things.some(({ side }) => side) && h > 0.85 && !atStation
      ? [byHeight.slice(0, half), byHeight.slice(half)]
      : [units];
  const tallest = Math.max(...units.map(unit => unit.high));
  const room = Math.min(
    h * 0.8,
    ground - h * (sketch.speech ? 0.3 : sketch.lines && !sketch.isTitledBelow ? 0.26 : 0.08),
  );
  // A ring goes around all of it.
  if (sketch.isRound && units.length)
    largest = (0.46 * Math.min(1, h)) / Math.max(...units.map(unit => Math.max(unit.high, unit.wide)));
  // What stands in a wide land is small in it.
  if (sketch.isPlace && !people.length && units.length)
    largest = Math.min(
      largest,
      ((WIDE.has(place) ? 0.3 : 0.46) * h) / Math.max(...units.map(unit => Math.max(unit.high, unit.wide * 0.8))),
    );
  const wide = Math.max(...rows.map(widthOf)) * (sketch.sheet && above.length ? 1.25 : 1);
  const scale = Math.min(0.86 / wide, (units.length === 1 && !people.length ? room * 0.76 : room) / tallest, largest);
  // Whoever stands there alone, or with one other, is seen to the knees.
  const isCropped =
    Boolean(scene.isCropped) &&
    h > 0.5 &&
    !DRIFTING.has(place) &&
    !behind.some(one => skullOf(one.name)) &&
    units.length > 0 &&
    units.length < 3 &&
    units.every(one => one.isUpright);
  const hasChild = people.length > 1 && people.some(({ build }) => build === 'child');
  const headroom = sketch.speech ? 0.34 : sketch.lines && !sketch.isTitledBelow ? 0.24 : 0.11;
  const near = Math.min(
    0.9 / wide,
    ((0.95 - headroom) * h) / (tallest * (sketch.isNear ? 0.46 : hasChild ? 0.84 : 0.68)),
  );
  // Whoever fits in to the feet stands on the ground, and not above it.
  const isCut = isCropped && h * headroom + tallest * near > h * 0.99;
  const size = isCut ? near : scale;
  for (const [i, row] of rows.entries()) {
    const floor = isCut ? h * headroom + tallest * size : rows.length > 1 ? ground + (i ? 0.035 : -0.075) * h : ground;
    const centre = behind.length === 1 && units.length === 1 && pose !== 'dive' ? 0.24 : 0.5;
    let x = Math.max(0.04, centre - (widthOf(row) * size) / 2);
    for (const unit of row) {
      const middle = x + (unit.wide * size) / 2;
      x += (unit.wide + gap) * size;
      const isAfloat = unit.where === 'water' || (unit.where === 'under' && isWet(place));
      const isFree = DRIFTING.has(place) || (!isAfloat && ['sky', 'under', 'heaven', 'space'].includes(unit.where));
      // Below what stands in the sky.
      const high =
        h *
        ((people.length ? 0.34 : sketch.sheet && above.length ? 0.6 : 0.46) +
          (rows.length > 1 ? (i ? 0.14 : -0.14) : 0));
      const quay = place === 'harbour' && unit.where === 'water' ? h * (0.72 + (row.indexOf(unit) % 2) * 0.05) : floor;
      // Nobody's head is above the picture.
      const foot = isFree
        ? Math.min(floor, Math.max(high + (unit.high * size) / 2, unit.high * size + 0.04 * h))
        : quay;
      all.push({ unit, x: middle, foot, scale: size, isFree, isAfloat, isPerson: figures.includes(unit) });
    }
  }
  return all;
}

/** What swims stands a little way in the water. */
function sink(canvas: Canvas, masks: Mask[], foot: number, high: number, palette: Palette) {
  const line = foot - high * 0.1;
  const tone = light(palette.middle);
  for (const mask of masks) {
    const wet = canvas
      .mask((x, y) => (y > line + Math.sin(x * 60) * 0.003 ? 1 : 0))
      .map((value, i) => value * mask[i]!);
    canvas.paint(wet, tone, 0.8);
  }
  canvas.shine(
    canvas
      .mask((x, y) => Math.exp(-(((y - line - Math.sin(x * 60) * 0.003) / 0.005) ** 2)))
      .map((value, i) => value * Math.max(0, ...masks.map(mask => mask[i]!))),
    light(palette.key),
    0.6,
  );
}

function inPortrait({ people: all, things, isDressed, isNear }: Sketch, scene: Scene): Mask[] {
  const people = all.slice(0, 3);
  const { canvas, lit, isClose, seed } = scene;
  const h = canvas.depth;
  const isWide = h < 0.85;
  const masks: Mask[] = [];
  const behind = things.filter(one => isBehind(one) || isAbove(one));
  for (const [i, one] of behind.entries()) {
    const unit = unitOf(one, scene, 0.6);
    const size = isAbove(one) ? 0.2 : Math.min(0.5, (0.46 * h) / unit.high, 0.56 / unit.wide);
    masks.push(
      ...unit.draw(
        i % 2 ? 0.82 : 0.2,
        h * (isAbove(one) || unit.where === 'sky' ? 0.24 : 0.66),
        isAbove(one) ? size / unit.high : size,
        scene,
      ),
    );
  }
  const crowd = people.length;
  const isAlone = crowd === 1 && !things.length;
  const size =
    (isClose || isNear || isAlone ? [0.58, 0.42, 0.34] : [0.44, 0.36, 0.3])[crowd - 1]! *
    (isWide ? Math.min(1, h * (isClose ? 1.2 : 1.05)) : 1) *
    (isDressed ? 0.86 : 1);
  // A pointed hat needs the room above.
  const isHigh = people.some(({ wear }) => wear?.includes('pointedHat'));
  const middle =
    (isClose || isNear || isAlone ? 0.47 : isWide ? 0.5 : 0.6) * h +
    (isWide ? 0 : 0.02) +
    (isHigh && isClose ? 0.1 * h : 0) -
    (isDressed && !isHigh ? 0.05 * h : 0);
  const spots = [[0.5], [0.3, 0.71], [0.5, 0.17, 0.84]][crowd - 1] ?? [];
  for (const i of [...people.keys()].reverse()) {
    const x = crowd === 1 && !isClose && isWide ? 0.34 : spots[i]!;
    masks.push(
      stand(
        canvas,
        people[i]!,
        { x, y: middle + (i === 2 ? 0.1 : i * 0.05), size: size * (i ? 0.94 : 1), flip: x > 0.55 },
        lit,
      ),
    );
  }
  const random = dice(seed);
  for (const [i, one] of things
    .filter(one => !behind.includes(one))
    .slice(0, 3)
    .entries()) {
    const box = boxOf(one);
    const big = 0.3 * Math.min(1, h * 0.95) * (0.98 + random() * 0.04);
    const scale = (big * 1000) / Math.max(box.height, box.width * 0.9, 240);
    const isShared = crowd === 2 && behind.length + i < 2;
    const x = isShared ? [0.2, 0.8][one.of ?? 0]! : [0.7, 0.26, 0.5][i]!;
    const y = Math.min(h - 0.14, middle + size * 1.25);
    masks.push(
      lay(
        canvas,
        one,
        { x: x * 1000 - (box.x + box.width / 2) * scale, y: y * 1000 - (box.y + box.height / 2) * scale, scale },
        lit,
      ),
    );
  }
  return masks;
}
