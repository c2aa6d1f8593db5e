/*
 * Plays one person leaping through a window, for leaving and for coming in alike, with a single
 * drawing of run, leap and landing beyond. Which way they go is read from the words of the beat
 * and from who was seen before, not from the deed, so both entries share one player. The table at
 * the end hands over a scene when its lone doer is a person and its first target is a window.
 */
import { stride, swung } from '../../people/actor';
import { done, line, mix, rect } from '../kit';
import type { Scene, Shown } from '../stage';
import type { Deeds } from '.';

/** Through a window: away from us where we are inside with them, and towards us where we stand in the street. */

/** Its sill above the ground, and half as wide and as high as it is. */
const [SILL, WIDE, HIGH] = [-130, 175, 430];

function throughWindow(scene: Scene): Shown {
  const { by, before, beat, time, isIndoors, isNight } = scene;
  const one = by[0]!;
  const wasThere = before.some(earlier => earlier.by.includes(beat.by[0]!));
  // Indoors, somebody already seen in an earlier beat, or told to go "out", leaves us; outside,
  // the word "in" or "into" sends them away from us.
  const isTowardsUs = isIndoors
    ? !wasThere && !/\bout\b/.test(beat.told ?? '')
    : !/\b(?:in|into)\b/.test(beat.told ?? '');
  // Coming towards us is the same leap run backwards: at time 0.25 part is 0.75, so they are still
  // beyond the sill and have yet to cross it.
  const part = isTowardsUs ? 1 - time : time;
  const [run, leap, beyond] = [done(part, 0, 0.42), done(part, 0.36, 0.62), done(part, 0.62, 0.95)];
  const step = run * 1.6;
  const { drawing } = one.act({
    x: mix(mix(-470, -150, run), 0, leap),
    y: mix(mix(0, SILL - 10, leap), 620, beyond),
    scale: mix(1, 0.82, leap),
    flip: isTowardsUs,
    isAloft: leap > 0,
    pose:
      leap > 0.05
        ? {
            lean: 16 * (1 - beyond),
            legs: [
              [78, -20],
              [20, -46],
            ],
            arms: [
              [96, 110],
              [60, 84],
            ],
          }
        : { lean: 8, legs: stride(step, 34), arms: swung(step, 40) },
  });
  const [wall, frame] = isNight ? ['#4A4660', '#D8D2E0'] : ['#C9A88A', '#F6F0E4'];
  const top = SILL - HIGH;
  const house = isIndoors
    ? ''
    : rect(-1400, -1500, 2800, 1500, wall) +
      [-3, -2, -1, 0].map(i => line(`M-1400 ${i * 210 - 60}H1400`, '#00000018', 6)).join('');
  const outside = isIndoors
    ? rect(-WIDE, top, 2 * WIDE, HIGH, isNight ? '#20305E' : '#A9DCF2') +
      rect(-WIDE, SILL - 90, 2 * WIDE, 90, isNight ? '#1C3A3A' : '#7CBF6A')
    : rect(-WIDE, top, 2 * WIDE, HIGH, isNight ? '#F2C46A' : '#5A4A56');
  const shutter = (side: number) =>
    rect(side * (WIDE + 62) - 62, top - 8, 124, HIGH + 16, isIndoors ? '#E6EEF2' : '#5A7A64', 8);
  // Once they are beyond, the figure is clipped to the opening and lies under the frame; until
  // then it is painted last, in front of the wall.
  const opening =
    outside +
    (beyond > 0
      ? `<clipPath id="opening"><rect x="${-WIDE}" y="${top}" width="${2 * WIDE}" height="${HIGH}"/></clipPath><g clip-path="url(#opening)">${drawing}</g>`
      : '');
  const border =
    line(`M${-WIDE} ${SILL}V${top}H${WIDE}V${SILL}`, frame, 20) +
    rect(-WIDE - 34, SILL - 8, 2 * WIDE + 68, 30, frame, 6);
  return {
    drawing: house + shutter(-1) + shutter(1) + opening + border + (beyond > 0 ? '' : drawing),
    isAlone: true,
    view: { x: 0, y: -330, zoom: 1.12 },
  };
}

const isWindow = ({ by, to }: Scene) =>
  by.length === 1 && by[0]!.isPerson && /^(?:window|nightwindow)$/.test(to[0]?.name ?? '');

export const readers: Deeds = {
  exit: [{ when: isWindow, play: throughWindow }],
  enter: [{ when: isWindow, play: throughWindow }],
};
