/*
 * Draws somebody walking down a staircase towards a friend who waits at its foot and whose face
 * changes on the way. One ramp moves the walker along the steps, and later ones time the friend's
 * wonder or tears. Stairs, walker, rail and friend are painted in that order, so the walker passes
 * behind the banister.
 */
import { shade } from '../../../../../art/lib/colour';
import type { MienName } from '../../../people/miens';
import { fill, line, mix, type Point, rect, shine, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { clockOf, going, isUpright } from '../kit';
import { near } from './furnishings';

/** Somebody comes down the stairs, and whoever waits at their foot has forgotten all they wanted to say. */

const [HIGH, DEEP, COUNT] = [46, 74, 11];
/**
 * Counted from the bottom, with x growing to the right and y shrinking upwards: with left at -40,
 * step 2 is at 108, -62. Stairs and rail both build on it, so they stay in line.
 */
const step = (i: number, left: number): Point => [left + i * DEEP, 30 - i * HIGH];

function flight(left: number) {
  const tone = '#B0764A';
  return times(COUNT, i => {
    const [x, y] = step(i, left);
    // Each block runs on to the right beneath the steps above it, so the staircase is solid and
    // has no gaps under the treads.
    return (
      rect(x, y - HIGH, DEEP * (COUNT - i) + 400, HIGH + 2, shade(tone, i % 2 ? 0.06 : 0)) +
      rect(x - 8, y - HIGH - 6, DEEP + 16, 13, '#F0DCB8', 4) +
      rect(x + 2, y - HIGH + 6, DEEP, 5, shade(tone, 0.2))
    );
  });
}
const rail = (left: number) =>
  times(COUNT, i => {
    const [x, y] = step(i, left);
    return line(`M${x + 36} ${y - HIGH}v-160`, '#FFF6E6', 11);
  }) +
  line(`M${left + 20} ${-180}L${left + 36 + COUNT * DEEP} ${-180 - COUNT * HIGH}`, '#7A4630', 22) +
  rect(left - 8, -214, 40, 240, '#7A4630', 8) +
  fill(`M${left - 18} -214H${left + 42}L${left + 12} -254Z`, '#94583C');

export function descending(scene: Scene): Shown {
  const { by, to, beat, from } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const one = by[0]!;
  const [friend] = to;
  const cries = /\b(?:cr(?:y|ies|ying)|tears?|tearing|weeps?|sobs?)\b/i.test(told);
  const down = from(0.08, 0.62);
  const left = isUpright(scene) ? -60 : -40;
  const start = 5.4;
  const at = mix(start, 1.4, down);
  // x glides while y drops by whole steps, so the feet stand on a tread and don't slide down a
  // slope. At the end at is 1.4, floor(2.4) is 2, and y is 30 - 92 = -62.
  const foot: Point = [left + at * DEEP + 20, 30 - Math.floor(at + 1) * HIGH];
  const moved = from(0.24, 0.34);
  const face: MienName =
    moved < 0.4
      ? 'calm'
      : cries
        ? from(0.56, 0.62) > 0.5
          ? 'moved'
          : 'love'
        : from(0.54, 0.6) > 0.5
          ? 'shocked'
          : 'love';
  // The stride is driven by down and not by the clock, so the legs keep pace with the way covered.
  // Once down is 1 a standing pose takes over.
  const walker =
    down < 1
      ? going(one, { x: foot[0], y: foot[1], flip: true, isAloft: true }, down * 900, false, {
          face: 'glad',
          gaze: 0.7,
          nod: 6,
        }).drawing
      : one.draw({
          x: foot[0],
          y: foot[1],
          flip: true,
          isAloft: true,
          pose: { face: 'laugh', gaze: 0.8, nod: 5, lean: 2 * Math.sin(clock * 2), wind: 0.1, wave: clock },
        });
  const x = isUpright(scene) ? -178 : -230;
  // Stays undefined if nobody waits, and the picture is then drawn without them. The tears grow
  // from scene time 0.56, just as the face begins to change.
  const waits = friend?.act({
    x,
    y: 50,
    hands:
      moved > 0.5 && friend.isPerson
        ? [undefined, cries ? [x + 34, 50 - friend.tall * 0.8] : [x - 10, 50 - friend.tall * 0.92]]
        : undefined,
    pose: {
      face,
      gaze: 0.9,
      nod: mix(-13, -6, down),
      wept: cries ? Math.max(0, scene.time - 0.56) * 7 : 0,
      lean: -3 * moved,
    },
  });
  const wide = isUpright(scene) ? 290 : 430;
  return near(
    scene,
    flight(left) + walker + rail(left) + (waits?.drawing ?? ''),
    { left: -wide, right: wide, top: isUpright(scene) ? -720 : -640, low: 80 },
    { glow: shine(foot[0], foot[1] - 330, 300, '#FFF0C0', 0.3) },
  );
}
