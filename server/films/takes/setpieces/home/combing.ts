/*
 * Draws one figure seated and another behind, brushing or braiding the hair until `done` ends the
 * work. The sitter is posed first, because the head position it returns steers the other's hands,
 * the tress, the frame and the glow. The standing figure is then split into layers, so that the
 * sitter fits between its body and its foremost part.
 */
import { held } from '../../holding';
import { disc, line, mix, type Point, rect, shine, times } from '../../kit';
import { postures } from '../../postures';
import type { Scene, Shown } from '../../stage';
import { clockOf, isUpright } from '../kit';
import { near } from './furnishings';

/** One sits, the other stands behind with a brush or a ribbon: few things are done so gently. */
export function combing(scene: Scene): Shown {
  const { by, to, beat, from } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const [one, other] = [by[0]!, to[0]!];
  const braids = /\b(?:braid\w*|plait\w*)\b/i.test(told);
  const done = from(0.66, 0.78);
  // Runs from 0 to 1 again and again, and shrinks to 0 as `done` grows: at clock 1 it is 0.62, or
  // 0.31 with `done` at a half.
  const stroke = ((clock * 0.62) % 1) * (1 - done);
  // Enlarges small sitters only: a `high` of 0.5 gives 1.4, and 0.7 or more gives 1.
  const size = Math.max(1, 0.7 / other.high);
  const seat = -170;
  const sits = other.act({
    x: 50,
    y: seat,
    scale: size,
    isAloft: true,
    pose: {
      isAloft: true,
      legs: postures.sit().legs,
      arms: [
        [30, 70],
        [4, 60],
      ],
      face: done > 0.4 ? 'laugh' : Math.sin(clock * 0.9) > 0 ? 'tender' : 'shut',
      gaze: 0.4,
      nod: 3 * Math.sin(clock * 1.2) - 3 * stroke,
    },
  });
  const [hx, hy] = sits.head;
  const tone = other.look?.described?.hairColour ?? '#5A3A28';
  // Passes down beside the head and swings out by 14 halfway, at `hx - 66`, `hy + 60`.
  const hand: Point = [hx - 52 - 14 * Math.sin(stroke * Math.PI), mix(hy - 50, hy + 170, stroke)];
  // Whoever is under 500 tall is raised, so 400 stands at y -30. The brush goes once the hands
  // come to rest, and for braids it is never there.
  const stands = one.act({
    x: -92,
    y: 10 - Math.max(0, 500 - one.tall) * 0.4,
    isAloft: true,
    hands:
      done > 0.5
        ? [
            [hx - 10, hy + 110],
            [hx - 50, hy + 120],
          ]
        : [[hx - 60, hy + 40], hand],
    holds: braids || done > 0.5 ? undefined : [undefined, held({ name: 'hairbrush' }, { size: 1.2, turn: 100 })],
    pose: { face: 'tender', nod: 12, gaze: 0.7, lean: 5 },
  });
  const [behind, body, before] = stands.layers!();
  // The braid grows from three discs (8 × 0.35, rounded up) to eight. They lie 23 apart, so the
  // bows at 184 sit one step below the last.
  const long = braids ? mix(0.35, 1, from(0.1, 0.66)) : 1;
  const tress = braids
    ? times(Math.ceil(8 * long), i =>
        disc(hx - 50 + (i % 2 ? 7 : -7), hy + 40 + i * 23, 19 - i * 0.9, tone, 17 - i * 0.7),
      ) + (done > 0 ? disc(hx - 62, hy + 40 + 184, 13, '#E8485E') + disc(hx - 38, hy + 40 + 184, 13, '#E8485E') : '')
    : '';
  const wide = isUpright(scene) ? 205 : 330;
  return near(
    scene,
    behind! +
      body! +
      rect(-40, -166, 190, 30, '#A8703E', 12) +
      line('M-20 -140V40M130 -140V40', '#7A4E30', 17) +
      sits.drawing +
      tress +
      before!,
    { left: -wide, right: wide, top: Math.min(stands.head[1], hy) - 130, low: 20 },
    { glow: shine(hx, hy, 300, '#FFE2B0', 0.28) },
  );
}
