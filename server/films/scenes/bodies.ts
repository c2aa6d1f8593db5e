/*
 * Gives each role the body it starts with: its place, its pose and its first effects, taken from
 * the role's own words and the ground. Neutral values come first and later steps overwrite them,
 * so their order decides what wins. Whoever floats is returned before the ground is looked at.
 */
import { AT_END } from './depth';
import { hasRotor } from './rotors';
import type { Role, Script } from './script';
import { type Body, canFly, EDGE, isAnimal, isPerson } from './world';

/** How far down what lies below the ground is. */
export const DROPS: Partial<Record<Script['ground'], number>> = {
  bridge: 1.25,
  cliff: 1.9,
  roof: 1.9,
  bank: 0.12,
  gorge: 0.62,
};

/** Nobody sees these on the ground. */
const AFLOAT =
  /^(?:bat|dragonfly|butterfly|bee|fly|ufo|airplane|biplane|helicopter|airballoon|airship|balloon|comet|kite)$/;

/** What those were doing for whom time stands still, and where: some before whoever walks among them. */
const STOPPED = ['walk', 'wave', 'run', 'offer', 'point', 'walk', 'up', 'ponder'] as const;
const SPREAD = [-0.35, 0.42, -1.05, 1.1, -1.5, 1.62, 0.02, 0.76] as const;
/**
 * Only x repeats after eight: nth 8 has the x of nth 0, -0.35, but stands at z -2 instead of -1.
 * From nth 16 on, x and z both come round again.
 */
export const stilled = (nth: number) => ({
  x: SPREAD[nth % SPREAD.length]!,
  z: nth === 4 || nth === 5 ? 1.2 : nth > 5 ? -2 : -1,
  side: (nth % 3 ? -1 : 1) as 1 | -1,
});

/** How somebody stands, sits or lies before anything is done. */
export function bodyOf(role: Role, ground: Script['ground']): Body {
  const { isSitting, isAsleep, mount, name } = role;
  const body: Body = {
    x: 0,
    y: 0,
    z: 0,
    side: 1,
    look: {},
    pace: 0,
    isSeated: isSitting ?? false,
    turn: 0,
    wide: 1,
    high: 1,
    seen: 1,
    flames: role.isAflame ? 1 : 0,
    shine: name !== 'person' && (name === 'candle' || /\bglowing\b/.test(role.told)) ? 0.45 : 0,
    broken: 0,
    open: 0,
    smoke: 0,
    ...(role.isAtEnd && { far: AT_END }),
  };
  if (hasRotor(name)) body.look.less = ['rotor'];
  if (name === 'chandelier') Object.assign(body, { y: 1.3, z: -0.5 });
  // Windows are in the wall.
  if (name === 'window') Object.assign(body, { y: 0.55, z: -1 });
  // Kneeling goes before a mount: a person told as kneeling gets no mount in their look, and the
  // steps for sleeping, standing still and cheering are passed over as well.
  if (/\bkneeling\b/.test(role.told) && isPerson(role)) body.look.pose = 'kneel';
  else if (mount) body.look.mount = mount;
  else if (isPerson(role)) {
    const isOnSeat = isSitting && role.on !== undefined;
    // Sleep without a seat is lying, even for somebody who sits; sitting without one is resting.
    body.look.pose = isOnSeat ? (isAsleep ? 'slump' : 'sit') : isAsleep ? 'lie' : isSitting ? 'rest' : 'stand';
    if (isAsleep) body.look.feel = 'asleep';
    if (role.isStill) body.look = { pose: STOPPED[(role.nth ?? 0) % STOPPED.length], feel: 'calm' };
    // "The cheering crowd"
    if (/\b(?:cheering|celebrating|applauding|clapping)\b/.test(role.told))
      Object.assign(body, { look: { pose: /cheer|celebr/.test(role.told) ? 'up' : 'clap', feel: 'laugh' }, pace: 1.3 });
  } else if (isAnimal(role)) body.look.gait = isAsleep ? 'sleep' : isSitting ? 'sit' : 'stand';
  // The string of a balloon hangs down.
  if (role.isFloating) return { ...body, y: /^balloons?$/.test(name) ? 0.15 : 0.72, z: 1 };
  // At most one of these branches sets the height, replacing what a window or chandelier got
  // above. In the air a flyer is at 0.4 and the rest at 0.3; over roofs those who cannot fly go on
  // to the last test.
  if ((ground === 'air' || ground === 'roofs') && canFly(role)) body.y = 0.4;
  else if (ground === 'below') body.y = 0.5;
  else if (ground === 'air') body.y = 0.3;
  else if (
    ground === 'cliff' &&
    /^(?:whale|shark|dolphin|fish|octopus|octopuskraken|ship|rowboat|sailboat)$/.test(name)
  )
    Object.assign(body, { x: EDGE + 1.4, y: -DROPS.cliff! - 0.13 * role.high, under: -DROPS.cliff!, z: 1 });
  else if (ground === 'water' && (mount || !isPerson(role))) {
    body.under = 0;
    // Taller things sink deeper: a height of 2 gives -0.26, while anyone mounted gets -0.091
    // whatever their height.
    body.y = -0.13 * (mount ? 0.7 : role.high);
  } else if (!mount && AFLOAT.test(name)) body.y = 0.9;
  return body;
}
