/*
 * Plays what those who act do with face, voice, arms and stance, by changing their beings in
 * place. `part` says how far the act has come, and most changes wait for their own stretch of it.
 * New poses are spread over the old ones, so whatever a play doesn't name is kept. Where somebody
 * is dealt with by a special case, the loop goes on to the next one, or the general steps below
 * would overwrite it.
 */
import { facesUs } from '../../../../art/creatures/kinds';
import { table } from '../../../../kit/table';
import { speaking } from '../../people/miens';
import { drawnOf } from '../drawn';
import { done, mix } from '../kit';
import { faceIn, feltIn } from '../moods';
import { isPosture, postures } from '../postures';
import { type Acting, aim, comes, isAlive, looksAt, type Play, passing, reaches, sways } from './acting';
import { type Being, wideOf } from './being';
import { nodsOff } from './nodding';

/** What people do with their faces, words and arms in a picture that goes on. */

function facesCamera(one: Being) {
  const { thing } = one.one;
  if (!thing) return;
  const [side, front] = [drawnOf(thing), drawnOf({ ...thing, gait: 'face' })].map(({ box }) => box.height) as [
    number,
    number,
  ];
  // The scale makes up for the different height of the front view: with a side view 200 high and a
  // front view 100 high, 1 becomes 2.4, so it ends up a fifth taller than before.
  [one.as, one.scale, one.turn] = [{ ...one.as, gait: 'face' }, (one.scale * 1.2 * side) / front, 0];
}

export const looking: Play = acting => {
  const { by, beat, part } = acting;
  const other = aim(acting);
  for (const one of by) {
    // A cat that looks at us does so with all of its face.
    if (beat.pose === 'camera' && !one.one.isPerson && facesUs(one.one.name)) {
      // Its head and chest are as tall as all of it was.
      if (part > 0.12) facesCamera(one);
      continue;
    }
    if (other && other !== one) looksAt(acting, one, other);
    else {
      // A negative nod lifts the head and a positive one lowers it; without a way it stays level.
      const up = beat.way === 'up' ? -16 : beat.way === 'down' ? 18 : 0;
      const on = done(part, 0, 0.3);
      one.pose = { ...one.pose, nod: up * on, gaze: up ? 0.3 : (one.flip ? 0.5 : 0.8) * on };
    }
    const face = faceIn({ mood: acting.scene.mood, beat }, one.pose.face);
    // A feeling in the beat itself goes before the face found from the mood.
    if (one.one.isPerson && part > 0.4) one.pose = { ...one.pose, face: beat.feel ? feltIn(beat) : face };
  }
};

const BREATH = /\b(?:breath|breathes?|breathing|inhales?|exhales?)\b/i;
export const feeling: Play = acting => {
  const { by, to, beat, part, seconds } = acting;
  for (const one of by) {
    if (to[0]) looksAt(acting, one, to[0]);
    // Whoever has a `cut`, like the sleepers behind the shared table, must not reach the next
    // case, which would make them sit down. Those asleep from the start lie on the wood at once.
    if (beat.feel === 'asleep' && one.cut !== undefined) {
      nodsOff(one, one.one.part.isAsleep ? 1 : done(part, 0.1, 0.55), seconds);
      continue;
    }
    // Here a standing person sits down and anything else lies down. Whoever lies already doesn't
    // nod.
    if (beat.feel === 'asleep') {
      if (one.one.isPerson && one.stance === 'stand') one.stance = 'sit';
      one.pose = { ...one.pose, face: 'shut', nod: (one.stance === 'lie' ? 0 : 16) * done(part, 0, 0.5), gaze: 0.3 };
      if (!one.one.isPerson) one.stance = 'lie';
      continue;
    }
    if (one.one.isPerson && BREATH.test(beat.told ?? '')) {
      // In, and slowly out again.
      const full = Math.sin(Math.PI * done(part, 0.05, 0.95)) ** 2;
      // `full` goes from 0 to 1 and back, so head and back tilt and return without a jump.
      one.pose = { ...one.pose, face: part > 0.12 && part < 0.9 ? 'shut' : 'calm', nod: -11 * full, lean: -4 * full };
      continue;
    }
    const face = feltIn(beat);
    const isLaughing = /laugh|grin|cheer/.test(face);
    // Before 0.18 the spread adds nothing and the earlier face stays. Tears get the running
    // seconds so that they can move.
    one.pose = {
      ...one.pose,
      ...(part > 0.18 && { face, felt: done(part, 0.18, 0.34) }),
      lean: isLaughing ? 3 * sways(acting, 0.5) : (one.pose.lean ?? 0),
      ...(/crying|sobbing/.test(face) && { wept: seconds }),
    };
    // Comes after the pose above so that these arms win; somebody who is only crying keeps their
    // own.
    if (/sobbing|weep/.test(face)) one.pose = { ...one.pose, arms: postures.weep(seconds, done(part, 0.1, 0.4)).arms };
    if (!one.one.isPerson) one.turn = 3 * sways(acting, 0.6);
  }
};

/** One hand goes along with what they say, before their chest. */
export const telling = (seconds: number): NonNullable<Being['pose']['arms']> => [
  [12, 5],
  [-30 + 7 * Math.sin(seconds * 3.1), -116 + 24 * Math.sin(seconds * 4.3)],
];

export const saying: Play = acting => {
  const { by, to, part, seconds, beat } = acting;
  for (const one of by) {
    if (to[0]) looksAt(acting, one, to[0]);
    if (!one.one.isPerson) {
      // Without a person's face to move, it tips a little while it speaks, to the side that its
      // flip decides.
      one.turn = (one.flip ? 1 : -1) * 7 * passing(part);
      continue;
    }
    const isOn = part > 0.06 && part < 0.94;
    const arms = telling(seconds);
    // Outside the spoken stretch `miming` is cleared so that the lips rest. Whoever lies down or
    // holds something keeps their arms as they are.
    one.pose = {
      ...one.pose,
      face: faceIn({ mood: acting.scene.mood, beat }, one.pose.face ?? 'calm'),
      miming: isOn ? { lips: speaking(seconds, /shout|scream|yell|angr/.test(beat.told ?? '')) } : undefined,
      ...(isOn && one.stance !== 'lie' && !holdsAny(acting, one) && { arms }),
    };
  }
};
const holdsAny = ({ beings }: Acting, one: Being) => beings.some(({ heldBy }) => heldBy === one.id);

/** Arms around each other, and a kiss if that is what it is. */
export const hugging: Play = acting => {
  const { by, to, beat, part } = acting;
  // A second one in `by` is the partner; only without one is the first of `to` taken.
  const [one, other = to[0]] = by;
  if (!one || !other) return;
  const own = comes(acting, one, other);
  const near = done(own, 0, 0.5);
  const side = one.x <= other.x ? -1 : 1;
  // Two people with a `high` of 1 stand 84 apart. The factor never falls below 0.6, so a small one
  // at 0.5 still keeps 50.4 and doesn't stand inside the other.
  const gap = (one.one.isPerson && other.one.isPerson ? 84 : 40 + wideOf(other) * 0.4) * Math.max(one.one.high, 0.6);
  one.x = mix(one.x, other.x + side * gap, near);
  one.flip = side > 0;
  other.flip = side < 0;
  const { seen } = acting.drawn();
  const isKiss = beat.pose === 'kiss' || beat.pose === 'lingering';
  for (const [a, b] of [
    [one, other],
    [other, one],
  ] as const) {
    if (!a.one.isPerson) continue;
    const [x, y] = seen(b.id).head;
    // The hands aim 26 past the middle of the other, on the far side, and much further below the
    // head for a person than for anything else.
    reaches(a, [x + (a.flip ? -1 : 1) * 26, y + (b.one.isPerson ? 130 : 30)], done(own, 0.2, 0.6), 'both', 34);
    a.pose = {
      ...a.pose,
      gaze: 0.9,
      nod: isKiss ? 4 : 9,
      lean: 5 * near,
      ...(part > 0.4 && { face: isKiss ? 'kiss' : 'tender' }),
    };
  }
};

const RESTING = table<Readonly<Record<string, Being['stance']>>>({ sit: 'sit', lie: 'lie', kneel: 'kneel' });
export const posing: Play = acting => {
  const { by, to, beat, part, seconds, ties } = acting;
  const pose = beat.pose ?? '';
  for (const one of by) {
    const tie = ties.find(({ one: id, how }) => id === one.id && how === 'on');
    // A tie names the seat first; otherwise the first of `to` serves, unless it is alive, for then
    // it is somebody to look at.
    const seat = tie ? acting.beings[tie.at] : to[0] && !isAlive(to[0]) ? to[0] : undefined;
    const rest = RESTING[pose];
    if (rest && one.stance !== rest) {
      const own = seat ? comes(acting, one, seat) : part;
      // The stance changes only after 0.3 of the way, so nobody sits down before they have come
      // nearer to the seat.
      if (own < 0.3) continue;
      one.stance = rest;
      if (seat && rest !== 'kneel') one.on = { at: seat.id, spot: tie?.spot, along: 0 };
      // Legs and arms left over from walking would not fit the new stance, so they are cleared.
      one.pose = { ...one.pose, legs: undefined, arms: undefined, lean: 0 };
      continue;
    }
    if (to[0] && !seat) looksAt(acting, one, to[0]);
    if (one.one.isPerson && isPosture(pose) && part < 1)
      one.pose = { ...one.pose, ...postures[pose](seconds, passing(part)) };
  }
};

export const rising: Play = ({ by, part }) => {
  for (const one of by) {
    if (part < 0.3) continue;
    one.stance = 'stand';
    // Whoever has fallen is on their feet again.
    const up = done(part, 0.3, 0.65);
    [one.turn, one.y] = [one.turn * (1 - up), one.y * (1 - up)];
    // Shut eyes open as they get up; any other face is kept.
    const face = one.pose.face === 'shut' ? 'calm' : one.pose.face;
    one.pose = { ...one.pose, face, nod: 0 };
    one.on = undefined;
  }
};
