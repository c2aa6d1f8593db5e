import { isAlive, isCreature } from '../doers';
import { type Angle, gliding, type Look } from './angle';
import type { Beat, Deed, Ground, Script } from './script';
import { worldAt } from './staging';
import { isOfLand } from './upheavals';
import { type Body, canFly, handOf, isAnimal, isPerson, type World, widthOf } from './world';

/** What hands do is seen from near by: nobody needs the legs of whoever opens a letter, and all need the letter. */

const HANDS = new Set(
  `take give place open close leaf kindle snuff work eat perform wield pour tear speak feel greet don doff hug toast cradle
  break tip burn burst glow drop shelter pair`.split(/\s+/) as Deed[],
);
/** Whoever does these is seen as a whole, and doesn't go anywhere by that. */
const STAYING = new Set(
  'turn dance appear vanish become grow wake pose fume shake shed untie look sink fight strike climb'.split(
    ' ',
  ) as Deed[],
);
/** Where a picture of somebody ends, by parts of their height: for what they do, and for how they look. */
const [WAIST, CHEST] = [0.4, 0.62];
/** They need all of themselves for it. */
const LOW = /^(?:kneel|lie|rest|work|lotus|doze|play|sit)$/;
const LYING = /^(?:kneel|lie|work|lotus|doze|bow)$/;
/** So much nearer it comes at most, to hands and to faces. */
const [NEAREST, FACE] = [2.2, 3.6];
/** What is much smaller than people is seen from nearer. */
const [TINY, TINIEST] = [0.5, 3.4];
/** So far from their middle reaches what somebody does with their hands. */
const AROUND = 1.1;
/** Room around them, in grown people. */
const [ASIDE, ABOVE] = [0.36, 0.2];

/** As much as has to be seen of what they stand on or in. */
const BELOW: Partial<Record<Ground, number>> = {
  flat: 0,
  below: 0,
  deck: 0,
  balcony: 0,
  bridge: 0.45,
  roof: 0.2,
  water: 0.25,
  slope: 0.4,
};

interface Frame {
  left: number;
  right: number;
  top: number;
  low: number;
  isFace?: boolean;
}

/** All of it is in somebody's face. */
const isInFace = ({ deed, pose, way }: Beat) =>
  deed === 'feel' ||
  (deed === 'wake' && pose === 'stand') ||
  (deed === 'turn' && !pose) ||
  (deed === 'hug' && (pose === 'kiss' || way === 'into'));

export function ontoHands(angle: Angle, script: Script, start: readonly Body[], total: number, ratio: number): Angle {
  const { path, unit, base, half } = angle;
  // A window fills the picture as it is.
  // What the ground does is seen with it.
  if (!(script.ground in BELOW) || /\bwindowsill\b/.test(script.setting) || script.beats.some(isOfLand)) return angle;
  const aims = path.map((look, i): Look => {
    const frame = frameAt(
      script,
      worldAt(script, start, (i / (path.length - 1)) * total, total, half),
      i / (path.length - 1),
    );
    if (!frame) return look;
    const { isFace } = frame;
    const [wide, high] = [
      frame.right - frame.left + (isFace ? 0.1 : ASIDE),
      frame.top - frame.low + (isFace ? 0 : ABOVE),
    ];
    // Where nothing is done, it slowly comes nearer.
    const slowly = script.beats.length ? 1 : 0.8 + (0.2 * i) / path.length;
    // There is more of the sea than of a boat.
    const around = script.ground === 'water' ? 0.66 : 1;
    const most = isFace ? FACE : high - ABOVE < TINY ? TINIEST : NEAREST;
    const zoom = slowly * around * Math.min(most, ratio / wide / unit, 1 / high / unit);
    const middle = (frame.top + frame.low) / 2 + (isFace ? 0 : 0.02);
    return zoom > look.zoom
      ? { ...look, zoom, x: (frame.left + frame.right) / 2, row: base - (middle - look.y) * unit }
      : look;
  });
  return gliding(angle, aims, script.isIndoors);
}

/** Whoever has to be seen just then, and how much of them; nothing while somebody does more than that. */
function frameAt({ beats, ground }: Script, world: World, part: number): Frame | undefined {
  const first = Math.min(...beats.map(({ from }) => from));
  const now = beats.filter(({ from, till }) => from <= Math.max(part, first) && (part < till || till === 1));
  /** A small bird is seen with the hand above which it flies. */
  const isSmall = (id: number) => world.roles[id]!.high < 0.6 && canFly(world.roles[id]!);
  const isHatching = ({ deed, to = [] }: Beat) => deed === 'exit' && to.some(id => world.roles[id]!.name === 'egg');
  const isNear = (beat: Beat) =>
    HANDS.has(beat.deed) ||
    beat.tool === 'spit' ||
    STAYING.has(beat.deed) ||
    isHatching(beat) ||
    (/^(?:exit|land|hover)$/.test(beat.deed) && beat.by.every(isSmall)) ||
    !beat.by.length;
  if ((beats.length && !now.length) || !now.every(isNear)) return undefined;
  // Nobody needs the frame of a swing.
  const rolesOf = ({ deed, by, to = [], what }: Beat) => [
    ...by,
    ...to,
    ...(what === undefined || deed === 'pair' ? [] : [what]),
  ];
  // What it was taken from has had its part.
  const isTaken = ({ deed, by, what }: Beat) =>
    /^(?:take|wield)$/.test(deed) && what !== undefined && world.bodies[what]!.held === by[0];
  const busy = new Set(now.flatMap(beat => rolesOf(isTaken(beat) ? { ...beat, to: [] } : beat)));
  // A tree on a book is seen with the book, a cat or a candle with the piano, and a cake without its table.
  const resting = now.length ? [] : world.roles.flatMap(({ name }, id) => (isAlive(name) ? id : []));
  for (const id of [...busy, ...resting]) {
    const base = world.roles[id]!.on;
    // Two on a bench are seen from near by.
    if (base === undefined || now.some(({ deed }) => deed === 'pair')) continue;
    const [role, { high, name }] = [world.roles[id]!, world.roles[base]!];
    // A cat on a gravestone is seen with all of that.
    const isPerched = (isAnimal(role) || name === 'piano') && !isAlive(name) && high < 1.8;
    const isPart = high < 0.5 || isAlive(role.name) || role.isFloating;
    if (isPerched || (isPart && !/^(?:table|desk)$/.test(name))) busy.add(base);
  }
  /** Where it was is what happens. */
  const gone = new Set(now.flatMap(({ deed, by }) => (/^(?:burst|vanish)$/.test(deed) ? by : [])));
  /** Whatever was told of and nobody touches, but no seats and tables. */
  const isIdle = (id: number) =>
    !beats.some(beat => rolesOf(beat).includes(id)) && !world.roles.some(({ on, isHung }) => on === id && !isHung);
  const isLarge = (id: number) => world.roles[id]!.high > 1 && beats.some(beat => rolesOf(beat).includes(id));
  // The grave over which somebody cries is seen first, and then their face.
  const hasSight = world.roles.some(
    ({ name, high, isHidden, isBackdrop }, id) =>
      high > 0.6 &&
      !isAlive(name) &&
      !isHidden &&
      !isBackdrop &&
      world.bodies[id]!.held === undefined &&
      !beats.some(beat => rolesOf(beat).includes(id)) &&
      !world.roles.some(({ on }) => on === id),
  );
  // Whose umbrella it is matters more than the bus stop.
  const areTogether = now.some(
    ({ deed, from, till }) => deed === 'pair' || (deed === 'shelter' && part > from + 0.4 * (till - from)),
  );
  const isEarly = now.every(({ from, till }) => part < from + 0.35 * (till - from));
  const isPerched = resting.some(id => !isPerson(world.roles[id]!) && world.roles[id]!.on !== undefined);
  // Whoever else was asked for is there as well.
  const hasOthers = world.roles.some(
    ({ name, isHidden, isBackdrop, isCrowd }, id) =>
      isCreature(name) &&
      !isHidden &&
      !isBackdrop &&
      !isCrowd &&
      world.bodies[id]!.held === undefined &&
      world.bodies[id]!.seen > 0.5 &&
      !beats.some(beat => rolesOf(beat).includes(id)),
  );
  // So is the broken cup.
  const isOver = now.some(({ deed, to = [] }) => deed === 'feel' && to.some(id => !isAlive(world.roles[id]!.name)));
  // A baby that is all bundle has to be seen as a whole.
  const haveFaces = now.every(({ by }) => by.every(id => isAlive(world.roles[id]!.name)));
  const isFace = haveFaces && now.every(isInFace) && !hasOthers && !((hasSight || isOver) && isEarly) && !isPerched;
  /** Nobody wants to see the feet of those among whom something small is. */
  const isDwarfed = busy.size > 0 && [...busy].every(id => world.roles[id]!.high < 0.6);
  // What is done with a comb is done with hands.
  const isStill = (beat: Beat) => beat.deed === 'pose' && beat.tool !== undefined && beat.pose !== 'kneel';
  const whole = new Set(
    now.flatMap(beat =>
      beat.pose === 'drill' ||
      (beat.deed === 'pair' && /^(?:spun|laced|swing)$/.test(beat.pose ?? '')) ||
      (STAYING.has(beat.deed) && beat.deed !== 'look' && !isFace && !isStill(beat))
        ? beat.by
        : [],
    ),
  );
  /** It is there to be read. */
  const isWritten = (id: number) => world.roles[id]!.name === 'writing';
  const frames = world.bodies.flatMap((body, id): Frame | readonly [] => {
    const role = world.roles[id]!;
    const isThere =
      (body.seen > 0.05 || gone.has(id)) &&
      !role.isHidden &&
      (!role.isBackdrop || isWritten(id)) &&
      (!role.isCrowd || busy.has(id) || (isDwarfed && (role.nth ?? 0) < 2));
    if (
      !isThere ||
      !(isWritten(id) || busy.has(id) || isCreature(role.name) || (isIdle(id) && !areTogether) || isLarge(id))
    )
      return [];
    // Nobody looks at a grave who may look at a face.
    if (isFace && !isAlive(role.name) && !isWritten(id)) return [];
    if (body.held !== undefined) {
      const hand = handOf(world, body.held);
      return { left: hand.x - 0.1, right: hand.x + 0.1, top: hand.y + 0.1, low: hand.y - 0.1 };
    }
    const isBurst = now.some(({ deed, by }) => deed === 'burst' && by.includes(id));
    const wide = isBurst ? Math.max(2.4, role.wide) : isPerson(role) ? widthOf(role) : role.wide * body.wide;
    const isUpright =
      isPerson(role) &&
      !whole.has(id) &&
      role.high > 0.5 &&
      !role.mount &&
      !LOW.test(body.look.pose ?? '') &&
      !body.isSeated;
    // Nobody sees a candle go out whose flame isn't in the picture.
    const above = role.name === 'candle' ? 0.14 : 0;
    const high = above + (isBurst ? Math.max(1.4, role.high) : role.high * body.high * (1 + 0.4 * body.flames));
    // Heads, with a little air above them.
    if (isFace && isPerson(role) && !role.mount && !LYING.test(body.look.pose ?? '')) {
      // Children have larger heads, and there is more room above them.
      const isChild = role.high < 0.8;
      const [top, low] =
        body.look.pose === 'rest' ? [0.72, 0.2] : body.isSeated ? [0.8, 0.4] : isChild ? [0.96, 0.54] : [1.03, CHEST];
      const half = 0.2 * high;
      return { left: body.x - half, right: body.x + half, top: body.y + top * high, low: body.y + low * high };
    }
    return {
      left: body.x - wide / 2,
      right: body.x + wide / 2,
      top: body.y + high,
      // Nor does anybody need the legs of whoever sits and writes.
      low: body.y + (isUpright || (body.isSeated && isPerson(role) && !whole.has(id)) ? WAIST * high : 0),
    };
  });
  if (!frames.length) return undefined;
  // Whoever pokes a giant is seen with as much of him as that takes.
  // Nor does anybody need all of a table on which a ring is put.
  const [poker] = now.length === 1 && /^(?:work|place)$/.test(now[0]!.deed) ? now[0]!.by : [];
  if (poker !== undefined)
    for (const frame of frames) {
      const { x } = world.bodies[poker]!;
      const around = now[0]!.deed === 'place' ? 0.7 : AROUND;
      const [left, right] = [Math.max(frame.left, x - around), Math.min(frame.right, x + around)];
      if (left < right) Object.assign(frame, { left, right, top: Math.min(frame.top, 1.2) });
    }
  const all = frames.reduce((a, b) => ({
    left: Math.min(a.left, b.left),
    right: Math.max(a.right, b.right),
    top: Math.max(a.top, b.top),
    low: Math.min(a.low, b.low),
  }));
  return { ...all, low: all.low - BELOW[ground]!, isFace };
}
