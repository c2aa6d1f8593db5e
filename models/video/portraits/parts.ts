/*
 * Computes, for each frame of a portrait video, where the movable parts of the picture are and how
 * far their actions have come. The text is first resolved into movements, which get steps in the
 * order of the sentence; the steps spread their starts over the video. Each frame then lays idle
 * motion on the unused parts, if the video is lively, and the described movements on the others.
 * All positions are blended from the resting position, so a progress of zero means an unmoved
 * part.
 */
import type { ItemShift } from '../../../art/heads/personMovementTypes';
import type { MovablePart } from '../../../art/lib/movableParts';
import type { PicturePartsState } from '../../artist/movedPicture';
import { easeInOut, progressWithin } from '../easing';
import { parseVideoEffects } from '../videoEffects';
import { LIGHT as LIGHT_PART_PATTERN } from './abilities';
import type { PortraitVideoSettings } from './clauses';
import { findPicturePartMovements, GENERAL_MOTION_PATTERN } from './partMovements';
import type { MovableParts } from './partsInClause';
import { interpolateNumbers, oscillate, REST_POSITION } from './poseMovements';

/** Time in which all parts of a loop return to their start, as shares of the video. */
const CLOSING = [0.8, 0.97] as const;
/**
 * Share of the video that passes before the first movement starts, so that the picture is seen at
 * rest.
 */
const FIRST = 0.05;

/**
 * Length of one repetition: the squared sine below starts at 0, peaks after 0.8 seconds and is
 * back at 0 after 1.6.
 */
const REPETITION_SECONDS = 1.6;

/**
 * The first matching row wins. The last row returns an empty shift on purpose, since its parts
 * would otherwise get the default sway. Light runs on the share of the video and not on seconds,
 * so it completes exactly one turn.
 */
const IDLE_MOVEMENTS: readonly (readonly [RegExp, (part: number, seconds: number) => ItemShift])[] = [
  [/^(?:boat|ship|duck|pod|barge|ferry)$/, (_, s) => ({ turn: 3 * oscillate(s, 2.5), y: 7 * oscillate(s, 1.67) })],
  [/^(?:light|beam)$/, part => ({ narrow: Math.cos(part * 2 * Math.PI) })],
  [/^(?:steam|smoke)$/, (_, s) => ({ x: 10 * oscillate(s, 2.5), narrow: 1 + 0.2 * oscillate(s, 1.67) })],
  [/^(?:bird|crane)$/, (_, s) => ({ x: 12 * oscillate(s, 5), y: 14 * oscillate(s, 2.5) })],
  [/^(?:train|car|tram)$/, (_, s) => ({ y: 2 * oscillate(s, 0.4) })],
  [/^snow$/, (_, s) => ({ x: 12 * oscillate(s, 5) })],
  [/^(?:eye|house|card|mouth|moon|rain|string|vase|sword|bubble|curtain|robe)$/, () => ({})],
];
/**
 * Parts with abilities of their own skip the rows for names that match the light pattern, and get
 * no default sway either.
 */
const findIdleMovement = ({ names, able }: MovablePart) =>
  IDLE_MOVEMENTS.find(([said]) =>
    names.some(name => said.test(name) && !(able && LIGHT_PART_PATTERN.test(name))),
  )?.[1] ?? ((_: number, s: number): ItemShift => (able ? {} : { turn: 1.6 * oscillate(s, 2.5) }));

const MEANWHILE = /\b(?:while|whilst|as|meanwhile|at the same time)\b/i;

/**
 * "The duck is swimming" describes a state, so it runs alongside the previous movement unless
 * "then" comes before it.
 */
const SIMULTANEOUS_STATE = /\b(?:is|are) (?:\p{L}+ly )?\p{L}+ing\b/iu;

/** Movements at the same time have the same step. */
function stepsOf(text: string, doings: readonly { clause: string }[]) {
  // `at` is a cursor behind the last clause, so a repeated clause is found at its next occurrence.
  let [step, at] = [0, 0];
  return doings.map(({ clause }, i) => {
    // A clause that isn't found gives -1, and the maximum then keeps the cursor from moving
    // backwards.
    const next = Math.max(at, text.indexOf(clause, at));
    const between = text.slice(at, next);
    // After a comma, the next movement begins before the previous one ends, as in "the boat goes by, the duck gets out
    // of its way".
    if (
      i > 0 &&
      !MEANWHILE.test(between.replace(/\bas (?:\w+ )?\w+ as\b/gi, '')) &&
      (!SIMULTANEOUS_STATE.test(clause) || /\bthen\b/i.test(between))
    )
      step += /^\s*,\s*$/.test(between) ? 0.5 : 1;
    at = next + clause.length;
    return step;
  });
}

/** A part that leaves the picture begins slowly, so that it stays visible for most of the video. */
const isLeaving = (shift: ItemShift) => Math.abs(shift.x ?? 0) > 300;
/**
 * Drawings of a horse that leaves alternate at this rate, seven changes a second.
 */
const STRIDES_A_SECOND = 7;

const CLOSEST_CAMERA_MOMENT = 0.4;

export function computePositionsOfPictureParts(
  all: MovableParts,
  text: string,
  { seconds, rate, isLoop, isStill }: PortraitVideoSettings,
): PicturePartsState[] {
  // Steps and stages are counted after this filter, so staying parts take no time from the others
  // and still count as idle.
  const doings = findPicturePartMovements(text, all, isLoop).filter(one => !one.isStaying);
  const steps = stepsOf(text, doings);
  // Steps never decrease, so the last is the highest. Two movements joined by a comma have steps 0
  // and 0.5, thus 1.5 stages, and start at 0.05 and about 0.28 of the video. Without movements it
  // is 1.
  const stages = (steps.at(-1) ?? 0) + 1;
  const busy = new Set(doings.flatMap(({ parts }) => parts));
  const isLively =
    isLoop || GENERAL_MOTION_PATTERN.test(text) || !doings.length || parseVideoEffects(text).air !== undefined;
  const count = Math.max(2, Math.round(seconds * rate));
  const isNear = !isLoop && !isStill && !isLively && busy.size > 0 && parseVideoEffects(text).camera === 'drift';
  const near = { parts: [...busy], does: doings.flatMap(({ able = [] }) => able.map(({ so }) => so)) };
  return Array.from({ length: count }, (_, frame) => {
    // Never reaches 1: in a loop, the frame after the last one is the first.
    const part = frame / count;
    const now = part * seconds;
    // In a loop this falls from 1 to 0 between 0.8 and 0.97 and takes all described progress back
    // with it, so the end meets the start.
    const open = isLoop ? 1 - easeInOut(progressWithin(part, ...CLOSING)) : 1;
    const shifts: Record<number, ItemShift> = {};
    const others: Record<number, number> = {};
    const meets: Record<number, number> = {};
    const done: Record<string, number> = {};
    for (const [i, own] of all.entries()) {
      if (!isLively || busy.has(i) || own.isWithin) continue;
      shifts[i] = findIdleMovement(own)(part, now);
      const usual = own.able?.find(one => one.isPassing);
      // The offset of a third per index keeps neighbouring parts from acting in unison, and the
      // first tenth of the video fades the action in.
      if (usual)
        done[usual.so] =
          Math.sin((now / REPETITION_SECONDS + i / 3) * Math.PI) ** 2 * easeInOut(progressWithin(part, 0, 0.1)) * open;
      if (own.able) done.seconds = now;
    }
    for (const [i, { parts, able, shift, isPassing, isOther, isBlinking, isComing, isMeeting }] of doings.entries()) {
      // Movements begin in the order of the text. Those that repeat, such as blinking, begin at once.
      const from = FIRST + (isPassing && !able ? 0 : (steps[i]! / stages) * 0.7);
      // Next movement that differs. If the same part does it, the current movement ends; otherwise it continues.
      const then = doings.findIndex((one, k) => steps[k]! > steps[i]! && one.able?.[0]?.so !== able?.[0]?.so);
      // `then` can't be 0, because a later step is needed, so the comparison only rules out -1.
      const isOwn = then > 0 && doings[then]!.parts.some(one => parts.includes(one));
      const isOver = able && then > 0 && (isOwn || !isPassing);
      // If the same part goes on to something else, this movement ends exactly when that starts.
      // Otherwise it gets at least 0.42 of the video.
      const next = isOver ? Math.max(FIRST + (steps[then]! / stages) * 0.7, isOwn ? 0 : from + 0.42) : 1;
      const passed = progressWithin(part, from, isPassing ? from + 0.1 : Math.min(0.97, next, from + 0.88));
      const to = shift?.(Math.max(0, part - from) * seconds);
      const isGone = Boolean(to && !isPassing && !isComing && isLeaving(to));
      const gone = (isGone ? passed ** 2 : easeInOut(passed)) * open;
      // An arriving part runs backwards, from its shifted place to rest.
      const way = isComing ? 1 - gone : gone;
      for (const one of able ?? []) {
        const again = Math.sin((Math.max(0, part - from) * seconds * Math.PI) / REPETITION_SECONDS) ** 2;
        const far = one.isPassing ? way * again * (1 - progressWithin(part, next - 0.05, next)) : way;
        // Several movements can share an ability; the maximum stops one that hasn't begun from
        // resetting it to 0.
        done[one.so] = Math.max(done[one.so] ?? 0, far);
        done.seconds = now;
      }
      for (const one of parts) {
        // A later movement replaces only the values it names, so a part can keep a turn from an
        // earlier one.
        if (to) shifts[one] = { ...shifts[one], ...along(to, way) };
        if (isComing && passed > 0) others[one] = 1;
        if (isMeeting) meets[one] = way;
        if (isGone && passed > 0 && all[one]!.names.includes('horse'))
          others[one] = Math.floor(now * STRIDES_A_SECOND) % 2;
        // Blinking shows the usual state for the first 0.2 of every 1.2 seconds.
        if (isOther && (!isBlinking || Math.floor(now * 5) % 6 > 0))
          others[one] = easeInOut(progressWithin(way, 0.1, 0.5));
      }
    }
    return {
      ...(isLively && { time: part }),
      shifts,
      ...(Object.values(others).some(Boolean) && { others }),
      ...(Object.keys(meets).length && { meets }),
      ...(Object.keys(done).length && { now: done }),
      ...(isNear && { near: { ...near, far: easeInOut(progressWithin(part, 0, CLOSEST_CAMERA_MOMENT)) } }),
    };
  });
}

/**
 * Blends each named value from rest to its target; values the shift doesn't name stay absent.
 */
const along = (shift: ItemShift, way: number): ItemShift =>
  Object.fromEntries(
    (Object.entries(shift) as [keyof ItemShift, number][]).map(([name, to]) => [
      name,
      interpolateNumbers(REST_POSITION[name], to, way),
    ]),
  );
