import sharp from 'sharp';
import type { PoseName } from '../../assets/src/world/body';
import { Canvas } from '../../assets/src/world/light';
import type { Build } from '../../assets/src/world/people';
import { drawn, inRows, type Placed, type Scene, type View } from './arranging';
import { isWhole } from './arranging/whole';
import { cropped } from './cropping';
import { skullOf } from './dressing';
import { flashes, grown, swarm } from './effects';
import { movers } from './habits';
import { type Frame, isInSky, LOOKS, PIXELS, paintPlace, planOf, relight } from './painting';
import type { PlaceName } from './places';
import type { Sketch } from './reading';
import { painted as rooms } from './rooms';
import { heldIn, type ThingName } from './things';

/** Somebody or something that can move, cut out of a picture at so many moments of what they do again and again. */
export interface Actor {
  moments: Uint8Array[];
  /** The same seen from other sides, and in whatever else they do, by the names of these views. */
  views?: Partial<Record<string, Uint8Array[]>>;
  /** Which of the people it is, in the order in which they are told of. */
  nth?: number;
  /** Where somebody stands, how tall they are in widths of the picture, and how they are built. */
  stature?: { x: number; tall: number; build?: Build };
  /** Where they are seen, and what bears them, by parts of the picture's sides. */
  left: number;
  top: number;
  width: number;
  height: number;
  foot: number;
  /** "person", or what the drawing is called. */
  name: string;
  isFree: boolean;
  isAfloat: boolean;
  /** It lies on something. */
  isLoose: boolean;
}

/** A picture taken apart: what stays where it is, and whoever stands before it. */
export interface Stage {
  ground: Uint8Array;
  /** Nothing tall stands near: what is far away hardly passes when somebody goes along. */
  isOpen: boolean;
  /** Nothing falls from a ceiling. */
  isIndoors?: boolean;
  actors: Actor[];
}

const MOMENTS = 8;
/** Somebody as they are seen for a while, at so many moments: all of them where nothing is said. */
export interface Aspect extends Omit<View, 'held'> {
  count?: number;
  /** What is in their hand. */
  holds?: ThingName;
}

const OPEN = new Set<PlaceName>([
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

interface Acting {
  isGoing?: boolean;
  /** Animals are seen from the side. */
  isSideways?: boolean;
  /** Of these people there are more than were drawn. */
  isMany?: boolean;
  /** What moves in it, though it never does elsewhere. */
  movers?: readonly string[];
  /** What somebody has to do with, however large. */
  props?: readonly string[];
  /** Whoever does something with their whole body sits on nothing. */
  isAfoot?: boolean;
  /** Whoever leaves the water is seen whole. */
  isDry?: boolean;
  /** All that people do is in `views`. */
  isPosed?: boolean;
  /** How much of people has to be seen, from the head down: 1 is all of them. */
  shown?: number;
  stance?: PoseName;
  /** How those stand who do something else than the first one. */
  othersStance?: PoseName;
  /** From where else people are seen, and what else they do. */
  views?: Readonly<Record<string, Aspect>>;
}

const [TROOP, MOST] = [6, 7];
function crowded(sketch: Sketch, crowd: NonNullable<Sketch['crowd']>): Sketch {
  const people = [...sketch.people, ...crowd].slice(0, MOST);
  const held = crowd.flatMap((one, i) =>
    one.with ? [{ ...one.with, isHeld: true, of: sketch.people.length + i }] : [],
  );
  return { ...sketch, people, things: [...sketch.things, ...held] };
}

/** Whoever goes moves their legs, and whoever does something is seen whole. */
function readied(given: Sketch, { isGoing, isSideways, isMany, isAfoot, stance, othersStance }: Acting): Sketch {
  const { crowd, seat: ridden, ...plain } = given;
  const seat = isAfoot ? undefined : ridden;
  const rest = { ...plain, ...(seat && { seat }) };
  // Whoever else is there acts as well.
  const group = isMany ? Array.from({ length: TROOP }, (_, i) => rest.people[i % rest.people.length]!) : rest.people;
  const told = crowd ? crowded(rest, crowd) : { ...rest, people: rest.people.length ? group : [] };
  const things = isGoing || isSideways ? told.things.map(one => ({ gait: 'run' as const, ...one })) : told.things;
  const pose = stance ?? (isGoing ? 'walk' : undefined);
  if (!pose || !told.people.length || told.seat) return { ...told, things };
  const people = told.people.map((one, i) => (i && othersStance ? { ...one, pose: othersStance } : one));
  return { ...told, people, things, isNear: false, pose: !stance && told.pose ? told.pose : pose };
}

/** The same picture for a film, in which they all can move; none where nobody stands free in it. */
export async function stageOf(told: Sketch, frame: Frame, acting: Acting = {}): Promise<Stage | undefined> {
  const sketch = readied(told, acting);
  const { width, height, composition, seed, ground, isPortrait } = frame;
  const whole = isWhole(sketch, composition);
  if (isPortrait || (sketch.people.length && !whole)) return undefined;
  const part = Math.min(1, Math.sqrt(PIXELS / (width * height)));
  const [across, down] = [Math.round(width * part), Math.round(height * part)];
  const canvas = new Canvas(across, down);
  const plan = planOf(sketch, frame);
  const scene: Scene = { canvas, seed, ...plan, areHandsFree: Boolean(acting.stance) };
  const free = { ...sketch, things: sketch.things.filter(one => !isInSky(one.name, sketch, plan.place)) };
  const all = closer(inRows(free, scene), canvas.depth, sketch.seat ? 1 : acting.shown).map(one =>
    flown(one, canvas.depth),
  );
  const canMove = ({ isFar, isPerson, unit }: Placed) =>
    Boolean(
      isPerson ||
        unit.isTaken ||
        movers.has(unit.name) ||
        acting.movers?.includes(unit.name) ||
        (!isFar && skullOf(unit.name)),
    );
  const isGround = (one: Placed) => Boolean(one.isFar) && !canMove(one) && !acting.props?.includes(one.unit.name);
  if (!acting.stance && !all.some(one => canMove(one) || one.unit.loose.length || one.unit.name === 'campfire'))
    return undefined;
  await paintPlace(canvas, plan, frame, false);
  if (ground || frame.scene) relight(canvas, sketch);
  if (sketch.isStormy) flashes(canvas, seed, sketch.isFarStorm);
  if (sketch.field) grown(canvas, sketch.field, plan.lit, seed);
  if (sketch.swarm) swarm(canvas, sketch.swarm, plan.lit, seed);
  // What is near can be taken, built or passed.
  for (const one of all.filter(one => isGround(one) || one.unit.loose.length))
    drawn(one, scene, { canvas, only: one.unit.loose.length ? -1 : undefined });
  if (!ground) canvas.bloom(0.35);
  const saturation = sketch.look ? LOOKS[sketch.look] : 1.1;
  const film = { grain: 0.006, saturation, vignette: ground ? 0.1 : 0.3 };
  const plate = (await canvas.develop(film)).resize(width, height, { fit: 'fill', kernel: 'lanczos3' });

  const actors: Actor[] = [];
  for (const one of all) {
    const { isFree = false, isAfloat = false, unit } = one;
    const facts = { isFree, isAfloat, foot: one.foot / canvas.depth };
    if (isGround(one)) continue;
    if (canMove(one) || !unit.loose.length) {
      const name = one.isPerson || unit.isTaken ? 'person' : unit.name;
      const most = sketch.people.length > 4 ? MOMENTS / 2 : MOMENTS;
      const count = !canMove(one) ? 1 : one.isPerson && acting.isPosed ? 2 : most;
      const views = one.isPerson ? viewsOf(sketch, acting.views) : undefined;
      const { face } = unit;
      const nth = face ? sketch.people.indexOf(face) : -1;
      const stature = face && { x: one.x, tall: one.scale * (face.size ?? 1), build: face.build };
      const cut = await cutFrom(scene, acting.isDry ? { ...one, isAfloat: false } : one, { count, saturation, views });
      actors.push({ ...cut, ...facts, name, isLoose: false, ...(stature && { stature }), ...(nth >= 0 && { nth }) });
    } else
      for (const [i, name] of unit.loose.entries()) {
        const count = movers.has(name) ? MOMENTS : 1;
        actors.push({ ...(await cutFrom(scene, one, { count, saturation, only: i })), ...facts, name, isLoose: true });
      }
  }
  return {
    ground: await plate.png({ compressionLevel: 1 }).toBuffer(),
    isOpen: !frame.scene && OPEN.has(plan.place),
    isIndoors: !frame.scene && Object.hasOwn(rooms, plan.place),
    actors,
  };
}

/** Whoever flies through a film has room around them. */
const FLOWN = 0.5;
function flown(one: Placed, depth: number): Placed {
  const high = one.unit.high * one.scale;
  if (!one.isFree || !(one.isPerson || one.unit.isTaken) || high <= FLOWN * depth) return one;
  return { ...one, scale: (one.scale * FLOWN * depth) / high, foot: 0.74 * depth };
}

/** Room above the heads, by parts of the picture's height. */
const ABOVE = 0.07;
/** How much of it an animal takes that is seen whole. */
const LARGE = 0.72;
const LOWEST = 0.96;
const TALL = 0.84;

/** So many stand behind each other. */
const CROWD = 4;
/** How tall the nearest of a crowd are. */
const NEAR = 0.66;
function thronged(all: Placed[], people: Placed[], depth: number): Placed[] {
  const tallest = Math.max(...people.map(one => one.unit.high));
  const size = (NEAR * depth) / tallest;
  const placed = people.map((one, i) => {
    const isBack = i % 2 === 0;
    const x = 0.1 + (0.8 * i) / (people.length - 1);
    return { ...one, x, scale: size * (isBack ? 0.8 : 1), foot: depth * (isBack ? 0.84 : 0.96) };
  });
  return [...all.filter(one => !people.includes(one)), ...placed.toSorted((a, b) => a.foot - b.foot)];
}

/** What is done with hands and faces is seen from near by: their feet are below the picture then. */
function closer(all: Placed[], depth: number, wanted = 1): Placed[] {
  const near = all.filter(one => !one.isFar);
  const people = near.filter(({ isPerson, isFree }) => isPerson && !isFree);
  /** Without the room for a hand that is raised. */
  const highOf = ({ unit: { face, high } }: Placed) =>
    face ? Math.min(high, (face.build === 'child' ? 0.72 : 1.06) * (face.size ?? 1)) : high;
  if (people.length > CROWD) return thronged(all, people, depth);
  // A child beside a grown-up is seen as well.
  const highs = people.map(one => highOf(one) * one.scale);
  const apart = people.length > 1 ? 1 - Math.min(...highs) / Math.max(...highs) : 0;
  const shown = apart > 0.2 ? Math.min(1, Math.max(wanted, apart + 0.45)) : wanted;
  if (shown >= 1 || !near.length) return all;
  const [tallest, floor] = [
    Math.max(...(people.length ? people : near).map(one => highOf(one) * one.scale)),
    (people[0] ?? near[0]!).foot,
  ];
  const [from, to] = [
    Math.min(...near.map(one => one.x - (one.unit.wide * one.scale) / 2)),
    Math.max(...near.map(one => one.x + (one.unit.wide * one.scale) / 2)),
  ];
  const room = people.length ? 1 - ABOVE : LARGE;
  const size = Math.max(1, Math.min((room * depth) / (shown * tallest), 0.94 / (to - from)));
  const isLoose = near.some(one => one.isFree || one.isAfloat);
  const foot = people.length ? ABOVE * depth + tallest * size : isLoose ? floor : Math.max(floor, 0.92 * depth);
  // The whole of them stays in the middle.
  const middle = (from + to) / 2;
  return all.map(one => {
    if (!near.includes(one)) return one;
    // What is large beside people stays in the picture, too.
    const own = one.isPerson ? size : Math.min(size, Math.max(1, (TALL * depth) / (one.unit.high * one.scale)));
    const high = one.unit.high * one.scale * own;
    // What hangs in the air hangs in the middle of it.
    const below = one.isFree && !people.length ? (depth + high) / 2 : foot + (one.foot - floor) * size;
    // Whatever they have to do with stays in the picture.
    return {
      ...one,
      scale: one.scale * own,
      x: 0.5 + (one.x - middle) * size,
      foot: one.isPerson ? below : Math.min(below, LOWEST * depth),
    };
  });
}

/** So much is left free around somebody, in pixels. */
const MARGIN = 3;

interface Cut {
  count: number;
  saturation: number;
  only?: number;
  views?: readonly (readonly [string, View & { count?: number }])[];
}

/** What people have in their hand in a film looks as it was described. */
const viewsOf = ({ things }: Sketch, views: Acting['views'] = {}) =>
  Object.entries(views).map(([name, { holds, ...view }]) => {
    const told = things.find(one => one.name === holds);
    const held = holds && heldIn(told ?? { name: holds });
    return [name, { ...view, held }] as const;
  });

async function cutFrom(scene: Scene, one: Placed, { count, saturation, only, views = [] }: Cut) {
  const { width, height } = scene.canvas;
  const wanted = [
    ...Array.from({ length: count }, (_, i) => ({ phase: i / count, name: '', view: undefined })),
    ...views.flatMap(([name, { count: own = count, ...view }]) =>
      Array.from({ length: own }, (_, i) => ({ phase: i / own, name, view })),
    ),
  ];
  const shots = wanted.map(({ phase, view }) => {
    const canvas = new Canvas(width, height);
    const masks = drawn({ ...one, isFar: true }, { ...scene, canvas }, { canvas, phase, only, view });
    return { canvas, alpha: canvas.united(masks) };
  });
  const [rows, columns] = [new Set<number>(), new Set<number>()];
  for (const { alpha } of shots)
    alpha.forEach((value, i) => {
      if (value < 0.02) return;
      rows.add(Math.floor(i / width));
      columns.add(i % width);
    });
  const [left, top] = [Math.max(0, Math.min(...columns) - MARGIN), Math.max(0, Math.min(...rows) - MARGIN)];
  const wide = Math.min(width, Math.max(...columns) + MARGIN) - left;
  const high = Math.min(height, Math.max(...rows) + MARGIN) - top;
  const moments = await Promise.all(
    shots.map(async ({ canvas, alpha }) => {
      const data = await cropped(canvas, alpha, { left, top, width: wide, height: high }, saturation);
      return sharp(data, { raw: { width: wide, height: high, channels: 4 } })
        .png({ compressionLevel: 1 })
        .toBuffer();
    }),
  );
  const named = (name = '') => moments.filter((_, i) => wanted[i]!.name === name);
  return {
    moments: named(),
    ...(views.length && { views: Object.fromEntries(views.map(([name]) => [name, named(name)])) }),
    left: left / width,
    top: top / height,
    width: wide / width,
    height: high / height,
  };
}
