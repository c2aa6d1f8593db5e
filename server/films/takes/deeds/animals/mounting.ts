/*
 * Plays an animal that runs up to a thing, jumps and stays sitting on it. leapingOnto expects a
 * goal in "to" other than the animal itself, which isOnto checks beforehand. The height of the
 * seat comes from seatOf.
 */
import { isDrawn } from '../../../../../art/things/drawn';
import { topOf } from '../../../../../art/things/habits';
import { drawnOf } from '../../drawn';
import { framed, isClose } from '../../framing';
import { mix } from '../../kit';
import type { Player, Scene, Shown } from '../../stage';
import { sitting, stepOf } from './bodies';

/** Up onto a table, an altar or a wall; and there it sits as if it had always been there. */
export function leapingOnto(scene: Scene): Shown {
  const { by, to, time, seconds } = scene;
  const [one] = by as [Player, ...Player[]];
  const goal = to.find(each => each !== one)!;
  const size = Math.max(one.tall, one.wide);
  // The goal is shrunk to 2.6 times the animal at most: for a size of 40, a wall of 300 is drawn
  // 104 high.
  const high = Math.min(goal.tall, size * 2.6);
  const scale = high / goal.tall;
  const wide = goal.wide * scale;
  const level = high * seatOf(goal);
  const start = -wide * 0.5 - size * 1.5;
  const run = Math.min(1, time / 0.28);
  // The jump lasts from 0.3 to 0.56 of the scene and starts where the run ended, so x doesn't
  // skip.
  const part = Math.min(1, Math.max(0, (time - 0.3) / 0.26));
  const x = time < 0.3 ? mix(start - size, start + size * 0.4, run) : mix(start + size * 0.4, 0, part);
  const y = -level * part - 4 * part * (1 - part) * size * 0.5;
  const isUp = part >= 1;
  const put = isUp
    ? { x, y, isAloft: true, as: { gait: sitting(one), phase: 0 } as const }
    : part > 0
      ? { x, y, isAloft: true, turn: mix(-38, 8, part), as: { gait: 'run' as const, phase: 0.5 } }
      : stepOf(one, x + time * seconds * 60, true, { x });
  const view = framed(scene, {
    left: start - size * 0.4,
    right: wide * 0.5 + size * 0.3,
    high: high + one.tall * 1.3,
    fill: 0.9,
    push: isUp ? 0.12 : 0,
  });
  return { drawing: goal.draw({ scale }) + one.draw(put), view, isNear: isClose(view), isAlone: true };
}

/** How high one sits on it, by parts of its height: there are candles on an altar. */
function seatOf({ thing, name }: Player) {
  if (name === 'altar') return 0.66;
  const top = isDrawn(name) ? topOf(name) : undefined;
  if (top === undefined || !thing) return 0.97;
  const { box } = drawnOf(thing);
  // With a box from -100 to 0 and a top at -80, the seat is at 0.8.
  return Math.min(0.98, Math.max(0.3, (box.y + box.height - top) / box.height));
}

export const isOnto = ({ by, to, beat }: Scene) =>
  by.length === 1 &&
  to.some(one => one !== by[0] && !one.isPerson) &&
  (beat.way === 'onto' || /\b(?:on|onto|up on)\b/.test(beat.told ?? ''));
