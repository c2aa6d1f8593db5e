import { Canvas } from '../../assets/src/world/light';
import type { Build } from '../../assets/src/world/people';
import { table } from '../kit/table';
import { drawn, type Placed, type Scene, type View } from './arranging';
import { unitOfPerson } from './arranging/figures';
import { unitOf } from './arranging/things';
import type { Unit } from './arranging/unit';
import { cropped } from './cropping';
import { skullOf } from './dressing';
import { gripOf } from './grips';
import { tallOf, topOf, whereOf } from './habits';
import { handyOf, isOnlyHandy } from './handy';
import { graspOf } from './holding';
import type { Gait } from './kinds/index';
import { modelOf } from './models';
import { planOf } from './painting';
import { blank, read, type Somebody, type Thing } from './reading';
import { painted as rooms } from './rooms';
import { boxOf, heldIn, type ThingName } from './things';

/** Somebody or something of a film, drawn alone in every way in which they will be seen. */
export interface Puppet {
  /** "person", or what the drawing is called. */
  name: string;
  build?: Build;
  looks: Record<string, Shape[]>;
}

/** A cut-out picture, four bytes a pixel. */
export interface Shape {
  data: Uint8Array;
  width: number;
  height: number;
  /** The middle of what it stands on, in pixels, and how many of these a grown person is tall. */
  x: number;
  y: number;
  unit: number;
}

/** One way in which somebody is seen. */
export interface Look extends Omit<View, 'held'> {
  /** What is in their hand. */
  holds?: string;
  /** How an animal stands. */
  gait?: Gait;
  /** Without its fire, or whatever else is a part of it. */
  less?: string[];
  isLit?: boolean;
  /** Behind so many of its windows. */
  lamps?: Thing['lamps'];
  /** What they ride or sit in. */
  mount?: string;
  /** At so many moments of what they do again and again. */
  count?: number;
}

export interface PuppetWish {
  told: string;
  /** Where and when it is: the light falls on everybody alike. */
  setting: string;
  /** Pixels that a grown person is tall, at most. */
  unit: number;
  seed: number;
  /** What they may have in their hand, as it was described. */
  props: readonly string[];
  /** Of several of a kind, which it is: they are told apart by their clothes. */
  nth?: number;
  /** They are seen from quite near by. */
  isNear?: boolean;
  looks: Readonly<Record<string, Look>>;
}

const COLOURS = ['#3E6AA8', '#A8443E', '#4A8A5A', '#8A5AB0', '#C08A3A', '#3A8A94'];
const VARIED =
  /^(?:car|sportscar|convertible|truck|bus|van|motorcycle|bicycle|tractor|sailboat|airballoon|airplane|biplane|kite|balloon)$/;
/** Pixels across or down, at most: a castle needs no more than a knight, and a face that fills the picture does. */
const [LARGEST, FINEST] = [620, 1300];
const MARGIN = 3;

export interface SizesWish {
  told: readonly string[];
  setting: string;
  seed: number;
}

export interface Sizes {
  /** In grown people. */
  sizes: readonly { wide: number; high: number; top?: number }[];
  /** Whether all of it happens in a room. */
  isIndoors: boolean;
}

/** How large each of them will be, before anybody is drawn; `known` are those who were drawn before. */
export function sizesOf({ told, setting, seed }: SizesWish, known: readonly (Somebody | undefined)[] = []): Sizes {
  const scene = sceneOf('', seed);
  const sizes = told.map((one, i) => {
    const { face, thing } = known[i] ? { face: known[i], thing: undefined } : modelOf(one, seed);
    const { wide, high } = face
      ? unitOfPerson(face, 'stand', {}, scene, false)
      : thing
        ? unitOf(sized(thing), scene, 0.9)
        : { wide: 0.5, high: 1 };
    const at = thing && topOf(thing.name);
    const box = thing && boxOf(thing);
    // How high something stands on it, by parts of its height.
    return { wide, high, ...(box && at !== undefined && { top: (box.y + box.height - at) / box.height }) };
  });
  return { sizes, isIndoors: Object.hasOwn(rooms, read(setting).place ?? '') };
}

/**
 * A picture has a ring as large as a fist, or nobody would find it. A film comes near to it: so much smaller is what is
 * for the hand there.
 */
const SMALLER = table<Readonly<Record<string, number>>>(
  Object.fromEntries(
    (
      [
        [0.55, 'ring coin gem pearl candy cherry strawberry die acorn nut blueberry'],
        [0.62, 'key egg cookie pocketwatch whistle lighter compass medal raspberry plum'],
        [
          0.7,
          'phone glove apple tomato lemon oranges pear peach onion potato cup glass donut toast muffin sandwich shell bell whisky',
        ],
      ] as const
    ).flatMap(([size, names]) => names.split(' ').map(name => [name, size])),
  ),
);

/** An apple is smaller than a head. */
const sized = (thing: Thing): Thing => {
  const usual = tallOf(thing.name) === 0.2 && whereOf(thing.name) === 'table' && !skullOf(thing.name) ? 0.66 : 1;
  return { ...thing, size: (thing.size ?? 1) * (SMALLER[thing.name] ?? usual) };
};

function sceneOf(setting: string, seed: number): Scene {
  const place = { ...read(setting, blank(), seed), people: [], things: [] };
  const frame = { width: 320, height: 180, composition: 'illustration' as const, seed };
  return { canvas: new Canvas(8, 8), seed, ...planOf(place, frame), areHandsFree: true };
}

/** `known` is whoever it is, if they were drawn before. */
export async function puppetOf(
  { told, setting, unit, seed, nth, looks, props, isNear }: PuppetWish,
  known?: Somebody,
): Promise<Puppet | null> {
  const { face, thing: plain } = known ? { face: known, thing: undefined } : modelOf(told, seed);
  if (!face && !plain) return null;
  // Of two cars nobody would know which is ahead.
  const isVaried = plain && nth && !plain.colour && VARIED.test(plain.name);
  const thing = isVaried ? { ...plain, colour: COLOURS[(nth - 1) % COLOURS.length]! } : plain;
  const somebody = face && (nth ? { ...face, colour: COLOURS[nth % COLOURS.length]! } : face);
  const scene = sceneOf(setting, seed);
  const things = props.flatMap(one => modelOf(one, seed).thing ?? []);
  const held = (name: string | undefined) => heldAs(name, things);
  const shapes = await Promise.all(
    Object.entries(looks).map(async ([name, look]) => {
      const own = unitFor(somebody, thing, look, scene, held);
      const all = Array.from({ length: look.count ?? 1 }, (_, i) =>
        shapeOf(own, scene, [unit, isNear ? FINEST : LARGEST], look, i, held),
      );
      return [name, await Promise.all(all)] as const;
    }),
  );
  return { name: face ? 'person' : thing!.name, build: face?.build, looks: Object.fromEntries(shapes) };
}

type Held = (name: string | undefined) => string;

function unitFor(
  face: Somebody | undefined,
  thing: Thing | undefined,
  { gait, less, isLit, lamps, holds, mount }: Look,
  scene: Scene,
  held: Held,
): Unit {
  const vehicle = mount ? modelOf(mount, scene.seed).thing : undefined;
  if (vehicle)
    return unitOf({ ...vehicle, gait: gait ?? 'run' }, scene, 1, [], face ? [face] : [], [{ held: held(holds) }]);
  if (face) return unitOfPerson(face, 'stand', {}, scene, false);
  const own = { ...sized(thing!), ...(gait && { gait }), ...(isLit && { isLit }), ...(lamps && { lamps }) };
  if (!less) return unitOf(own, scene, 0.9);
  // Without its flame a candle is shorter, and not larger.
  const size = (own.size ?? 1) * (boxOf({ ...own, less }).height / boxOf(own).height);
  return unitOf({ ...own, less, size }, scene, 0.9);
}

const WITH_HANDLE = /^(?:fist|fork|pole|aim|lamp|bag)$/;
/** These go on beyond whoever has them. */
const FREE = /^(?:balloons?|kite|surfboard|wateringcan)$/;
/** There is no room for more beside them. */
const LONGEST = table<Readonly<Record<string, number>>>({ flag: 700, fishingrod: 620 });
/** What is out burns no more, and an umbrella is shut: "candle!". */
function heldAs(look: string | undefined, things: readonly Thing[]) {
  if (!look) return '';
  if (isOnlyHandy(look)) return handyOf(look);
  const [name, isOut] = [look.replace('!', '') as ThingName, look.endsWith('!')];
  const thing: Thing = { ...(things.find(one => one.name === name) ?? { name }), ...(isOut && { less: ['flame'] }) };
  // By its handle, and as long as it is.
  const { way, row } = gripOf(name);
  if (WITH_HANDLE.test(way) && !FREE.test(name))
    return graspOf(thing, false, { way, row: [LONGEST[name] ?? row[0], ...row.slice(1)] as unknown as typeof row })
      .drawing;
  const drawing = heldIn(thing);
  if (name in SMALLER) return `<g transform="scale(${SMALLER[name]})">${drawing}</g>`;
  if (name !== 'umbrella') return drawing;
  // Shut it is no wider than its stick; open it is above their head.
  return `<g transform="${isOut ? 'scale(0.16 1)' : 'rotate(-12) translate(0 -205) scale(1.4)'}">${drawing}</g>`;
}

async function shapeOf(
  unit: Unit,
  scene: Scene,
  [wanted, largest]: readonly [unit: number, largest: number],
  { count = 1, holds, gait: _, less: __, isLit: ___, lamps: ____, mount: _____, ...view }: Look,
  i: number,
  held: Held,
): Promise<Shape> {
  const isPerson = unit.name === 'person' && !unit.isTaken;
  // With room for arms, and for whoever lies down.
  const [wide, high] = isPerson ? [2.1 * Math.max(1, unit.high), 1.5 * unit.high] : [unit.wide * 1.3, unit.high * 1.3];
  // Nothing can be drawn on no pixels at all.
  const size = Math.min(Math.max(8, wanted || 8), largest / Math.max(wide, high));
  const [width, height] = [Math.ceil(wide * size) + 2 * MARGIN, Math.ceil(high * size) + 2 * MARGIN];
  const canvas = new Canvas(width, height);
  const foot = height - Math.ceil(0.14 * high * size);
  const placed: Placed = { unit, x: 0.5, foot: foot / width, scale: size / width, isFar: true, isPerson };
  const phase = count > 1 ? i / count : undefined;
  const own = isPerson ? { ...view, held: held(holds) } : undefined;
  const masks = drawn(placed, { ...scene, canvas }, { canvas, phase, view: own });
  const alpha = canvas.united(masks);
  const rows = boundsOf(height, row => alpha.subarray(row * width, (row + 1) * width).some(value => value > 0.02));
  const columns = boundsOf(width, column => {
    for (let at = column; at < alpha.length; at += width) if (alpha[at]! > 0.02) return true;
    return false;
  });
  // Whoever lies does so on the ground.
  const y = view.pose === 'lie' ? rows.to - rows.from - 2 : foot - rows.from;
  const part = { width: columns.to - columns.from, height: rows.to - rows.from };
  const data = await cropped(canvas, alpha, { ...part, left: columns.from, top: rows.from });
  return { data, ...part, x: width / 2 - columns.from, y, unit: size };
}

/** From the first to the last of them of which this is true. */
function boundsOf(count: number, isFull: (at: number) => boolean) {
  let [from, to] = [0, count - 1];
  while (from < to && !isFull(from)) from++;
  while (to > from && !isFull(to)) to--;
  return { from: Math.max(0, from - 1), to: Math.min(count, to + 2) };
}
